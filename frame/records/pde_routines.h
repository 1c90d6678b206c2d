// Every routine for trigonometric transforms and Poisson problems, once for both modules: kernels export
// qbr_pdepl_avx2_d_helmholtz_2d, and qbr_pdepl_d_helmholtz_2d of the core library hands over to it.
//
// M(result, family, name, parameters, arguments); commits and solves of Poisson problems go to COMMIT and SOLVE, which
// take the same.
#pragma once

#include "frame/public.h"
#include "frame/records/pde.h"

// Keeps the whole set of routines as one macro table. A user of QBR_FOR_EACH_PDE_ROUTINE passes
// three macros of its own and gets each routine as one expansion, from which it can make a
// declaration, a definition or a call that hands over. The smaller macros supply the parameter
// lists in pieces, and the argument lists repeat by hand the names which those pieces declare. A
// changed piece therefore needs the same change in each argument list that uses it, in the same
// order, because calls pass by position.
#define QBR_TRIG_STATE(R) transform_words *words, R *reals, int32_t *stat
#define QBR_TRIG_LINE(R) R *f, void **handle, QBR_TRIG_STATE(R)
// The letter p is pasted in front of the name: d gives d_init_trig_transform. The parameter
// `nothing` is the result type of the init routine alone; the other three return int32_t.
#define QBR_TRIG_TRANSFORMS(M, p, R, nothing)                                                            \
  M(nothing, pdett, p##_init_trig_transform, (const int32_t* n, const int32_t* type, QBR_TRIG_STATE(R)), \
    (n, type, words, reals, stat))                                                                       \
  M(int32_t, pdett, p##_commit_trig_transform, (QBR_TRIG_LINE(R)), (f, handle, words, reals, stat))      \
  M(int32_t, pdett, p##_forward_trig_transform, (QBR_TRIG_LINE(R)), (f, handle, words, reals, stat))     \
  M(int32_t, pdett, p##_backward_trig_transform, (QBR_TRIG_LINE(R)), (f, handle, words, reals, stat))
// Takes no reals, so nothing in it depends on the precision. The name has no type letter and is
// listed once, outside QBR_TRIG_TRANSFORMS, which is expanded twice and would produce it twice.
#define QBR_TRIG_FREE(M, name) \
  M(int32_t, pdett, name, (void** handle, transform_words* words, int32_t* stat), (handle, words, stat))

// Like the other pieces, this expands to several parameters with bare commas between them. It may
// only stand inside the parentheses of a parameter list, which keep the list one single argument
// of M.
#define QBR_PROBLEM_STATE(R) problem_words *words, R *reals, int32_t *stat
// Where a problem begins and ends along each axis; on a sphere, both angles.
#define QBR_SPAN_2D(R) const R *ax, const R *bx, const R *ay, const R *by
// The z pair comes after x and y, so a list for three dimensions begins with the one for two.
#define QBR_SPAN_3D(R) QBR_SPAN_2D(R), const R *az, const R *bz
// A grid, and the values on its lower and upper side across each axis.
#define QBR_GRID_2D(R) R *f, QBR_SPAN_2D(R)
// With R = double this makes seven parameters: f, then ax, bx, ay, by, az and bz, the order in
// which QBR_SOLVE_3D passes them on.
#define QBR_GRID_3D(R) R *f, QBR_SPAN_3D(R)

// Takes a complete name instead of a type letter, because the nonuniform variant uses the same
// list under a name that doesn't fit the pattern of QBR_PROBLEMS. An init gets the bounds of the
// region but neither f nor values on its sides.
#define QBR_INIT_3D(M, name, R)                                                                              \
  M(void, pdepl, name,                                                                                       \
    (QBR_SPAN_3D(R), const int32_t* nx, const int32_t* ny, const int32_t* nz, const char* sides, const R* q, \
     QBR_PROBLEM_STATE(R)),                                                                                  \
    (ax, bx, ay, by, az, bz, nx, ny, nz, sides, q, words, reals, stat))
// M is whatever the caller hands in: QBR_PROBLEMS uses this once with COMMIT and once with SOLVE,
// since both take the same parameters in three dimensions. The two handles come between the grid
// and the state.
#define QBR_SOLVE_3D(M, name, R)                                                            \
  M(void, pdepl, name, (QBR_GRID_3D(R), void** first, void** second, QBR_PROBLEM_STATE(R)), \
    (f, ax, bx, ay, by, az, bz, first, second, words, reals, stat))
// One precision of all the problems: plane, box, then the two on a sphere. Inits and messages go
// to M, so a user that treats commits and solves like the rest can pass one macro three times. The
// number of handles differs: helmholtz_2d and sph_np have one, helmholtz_3d and sph_p two, and the
// routines that free them have to match. QBR_PRINT_MESSAGE may be defined further down, as macros
// are looked up when they are expanded.
#define QBR_PROBLEMS(M, COMMIT, SOLVE, p, R)                                                                     \
  M(void, pdepl, p##_init_helmholtz_2d,                                                                          \
    (QBR_SPAN_2D(R), const int32_t* nx, const int32_t* ny, const char* sides, const R* q, QBR_PROBLEM_STATE(R)), \
    (ax, bx, ay, by, nx, ny, sides, q, words, reals, stat))                                                      \
  COMMIT(void, pdepl, p##_commit_helmholtz_2d, (QBR_GRID_2D(R), void** x, QBR_PROBLEM_STATE(R)),                 \
         (f, ax, bx, ay, by, x, words, reals, stat))                                                             \
  SOLVE(void, pdepl, p##_helmholtz_2d, (QBR_GRID_2D(R), void** x, QBR_PROBLEM_STATE(R)),                         \
        (f, ax, bx, ay, by, x, words, reals, stat))                                                              \
  QBR_INIT_3D(M, p##_init_helmholtz_3d, R)                                                                       \
  QBR_SOLVE_3D(COMMIT, p##_commit_helmholtz_3d, R)                                                               \
  QBR_SOLVE_3D(SOLVE, p##_helmholtz_3d, R)                                                                       \
  M(void, pdepl, p##_init_sph_np,                                                                                \
    (QBR_SPAN_2D(R), const int32_t* nx, const int32_t* ny, const R* q, QBR_PROBLEM_STATE(R)),                    \
    (ax, bx, ay, by, nx, ny, q, words, reals, stat))                                                             \
  COMMIT(void, pdepl, p##_commit_sph_np, (R * f, void** handle, QBR_PROBLEM_STATE(R)),                           \
         (f, handle, words, reals, stat))                                                                        \
  SOLVE(void, pdepl, p##_sph_np, (R * f, void** handle, QBR_PROBLEM_STATE(R)), (f, handle, words, reals, stat))  \
  M(void, pdepl, p##_init_sph_p,                                                                                 \
    (QBR_SPAN_2D(R), const int32_t* nx, const int32_t* ny, const R* q, QBR_PROBLEM_STATE(R)),                    \
    (ax, bx, ay, by, nx, ny, q, words, reals, stat))                                                             \
  COMMIT(void, pdepl, p##_commit_sph_p, (R * f, void** sines, void** cosines, QBR_PROBLEM_STATE(R)),             \
         (f, sines, cosines, words, reals, stat))                                                                \
  SOLVE(void, pdepl, p##_sph_p, (R * f, void** sines, void** cosines, QBR_PROBLEM_STATE(R)),                     \
        (f, sines, cosines, words, reals, stat))                                                                 \
  QBR_PRINT_MESSAGE(M, p##_pl_print_diagnostics_c, R)                                                            \
  QBR_PRINT_MESSAGE(M, p##_pl_print_diagnostics_f, R)
// Both names, ending in _c and _f, get the same parameters. The state is const here, unlike in the
// other routines, and `length` is passed by value while `code` comes by pointer.
#define QBR_PRINT_MESSAGE(M, name, R)                                                                    \
  M(void, pdepl, name,                                                                                   \
    (const int32_t* code, const problem_words* words, const R* reals, const char* text, int32_t length), \
    (code, words, reals, text, length))
// For problems with one handle: helmholtz_2d and sph_np. Neither reals nor a type letter occur, so
// one routine serves both precisions.
#define QBR_FREE_PROBLEM(M, name) \
  M(void, pdepl, name, (void** handle, problem_words* words, int32_t* stat), (handle, words, stat))
// For problems with two handles, in the order in which commit and solve take them: helmholtz_3d
// and sph_p.
#define QBR_FREE_BOTH(M, name) \
  M(void, pdepl, name, (void** first, void** second, problem_words* words, int32_t* stat), (first, second, words, stat))

// Expands to 44 routines: 26 through M, 9 through COMMIT and 9 through SOLVE. A line added here
// reaches every user of the table, so each of them must be able to cope with the new name. The
// nonuniform commit is spelled out because `mesh` stands between reals and stat, which
// QBR_PROBLEM_STATE can't express; its init and solve use the common lists.
#define QBR_FOR_EACH_PDE_ROUTINE(M, COMMIT, SOLVE)                                                                    \
  QBR_TRIG_TRANSFORMS(M, s, float, void)                                                                              \
  QBR_TRIG_TRANSFORMS(M, d, double, void)                                                                             \
  QBR_TRIG_FREE(M, free_trig_transform)                                                                               \
  QBR_PROBLEMS(M, COMMIT, SOLVE, s, float)                                                                            \
  QBR_PROBLEMS(M, COMMIT, SOLVE, d, double)                                                                           \
  QBR_INIT_3D(M, s_init_helmholtz_nonuniform_3d, float)                                                               \
  COMMIT(                                                                                                             \
      void, pdepl, s_commit_helmholtz_nonuniform_3d,                                                                  \
      (QBR_GRID_3D(float), void** z, void** y, problem_words* words, float* reals, const float* mesh, int32_t* stat), \
      (f, ax, bx, ay, by, az, bz, z, y, words, reals, mesh, stat))                                                    \
  QBR_SOLVE_3D(SOLVE, s_helmholtz_nonuniform_3d, float)                                                               \
  QBR_FREE_PROBLEM(M, free_helmholtz_2d)                                                                              \
  QBR_FREE_BOTH(M, free_helmholtz_3d)                                                                                 \
  QBR_FREE_PROBLEM(M, free_sph_np)                                                                                    \
  QBR_FREE_BOTH(M, free_sph_p)
