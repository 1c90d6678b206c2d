/* Poisson and Helmholtz problems, -laplacian(u) + q u = f, on rectangles, boxes and spheres, and the sine and cosine
 * transforms below them.
 *
 *   qbr_problem_words words = {0};                a square with given values on all sides
 *   double reals[QBR_PLANE_REALS(NX, NY)];
 *   void *transform = NULL;
 *   qbr_pdepl_d_init_helmholtz_2d(&zero, &one, &zero, &one, &nx, &ny, "DDDD", &q, &words, reals, &stat);
 *   qbr_pdepl_d_commit_helmholtz_2d(f, left, right, lower, upper, &transform, &words, reals, &stat);
 *   if (stat >= 0) qbr_pdepl_d_helmholtz_2d(f, left, right, lower, upper, &transform, &words, reals, &stat);
 *   qbr_pdepl_free_helmholtz_2d(&transform, &words, &stat);
 *
 * Each has four steps: init only notes what it is, commit checks that and makes the handles, then come the solve or any
 * number of transforms, then free, after a failure, too. Fill f before commit, which checks it, and changes that of a
 * problem. For each further f of a problem commit and solve again; several may be committed before they are solved.
 * Arguments go by address. `stat` tells the outcome of each call: 0, 1 after a warning, a negative value after a
 * failure, which stderr also explains.
 *
 * For each problem the program keeps two records from step to step: `words`, which must be all zeros before init, and
 * the array `reals`. Messages name their elements as those of arrays: words[3]. Threads may work at the same time, each
 * on a problem of its own.
 */
#ifndef QBR_POISSON_H
#define QBR_POISSON_H

#include "types.h"

/* After init a program may change how errors and warnings are told: 0 not at all, 1 on stderr, -1 in a log file of the
 * working directory, which on spheres takes errors only. The `state` of transforms is explained below, the rest is the
 * library's. */
typedef struct {
  int length, errors, warnings, unused[2], type, state, more[4];
} qbr_transform_words;
typedef struct {
  int state, errors, warnings, more[122];
} qbr_problem_words;

/* How many elements `reals` must have. Spheres take as many as planes. */
#define QBR_TRANSFORM_REALS(n) (5 * (n) / 2 + 2)
#define QBR_PLANE_REALS(nx, ny) (5 * (nx) / 2 + (ny) + 11)
#define QBR_BOX_REALS(nx, ny) (5 * ((nx) + (ny)) / 2 + 11)
#define QBR_UNEVEN_BOX_REALS(nx, ny, nz) (5 * ((ny) + (nz)) / 2 + (nx) + 14)

/* ---- Transforms of f[0] .. f[n], n at least 2, in place. Forward f becomes F, backward F becomes f:
 *
 *   type 0  f[i] = sum of F[k] sin(i k pi / n)                     i, k = 1 .. n-1   f[0] and f[n] must be 0
 *        1  f[i] = sum of F[k] cos(i k pi / n)                     i, k = 0 .. n     F[0] and F[n] count half
 *        2  f[i] = sum of F[k] cos(i (2k+1) pi / 2n)               i, k = 0 .. n-1   f[n] must be 0
 *        3  f[i] = sum of F[k] sin(i (2k-1) pi / 2n)               i, k = 1 .. n     f[0] must be 0
 *        4  f[i] = sum of F[k] cos((2i+1) (2k+1) pi / 4n)          i, k = 0 .. n-1
 *        5  f[i] = sum of F[k] sin((2i+1) (2k+1) pi / 4n)          i, k = 0 .. n-1
 *
 * Types 0 and 1, and 2 and 3 backward, lose almost as many digits as n has: a line of a million floats keeps two.
 *
 * After a warning set words.state to 0 to go on. ---- */

QBR_API void QBR_CALL qbr_pdett_s_init_trig_transform(const int* n, const int* type, qbr_transform_words* words,
                                                      float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdett_d_init_trig_transform(const int* n, const int* type, qbr_transform_words* words,
                                                      double* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_s_commit_trig_transform(float* f, void** handle, qbr_transform_words* words,
                                                       float* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_d_commit_trig_transform(double* f, void** handle, qbr_transform_words* words,
                                                       double* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_s_forward_trig_transform(float* f, void** handle, qbr_transform_words* words,
                                                        float* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_d_forward_trig_transform(double* f, void** handle, qbr_transform_words* words,
                                                        double* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_s_backward_trig_transform(float* f, void** handle, qbr_transform_words* words,
                                                         float* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_d_backward_trig_transform(double* f, void** handle, qbr_transform_words* words,
                                                         double* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_free_trig_transform(void** handle, qbr_transform_words* words, int* stat);

/* ---- Problems on a rectangle: init, commit, solve, free.
 *
 * The grid has nx intervals from ax to bx and ny from ay to by. `sides` has a letter for each side, ax, bx, ay, by: D
 * given values, N given outward slopes, P periodic, which takes both. f has (nx + 1) * (ny + 1) elements,
 * f[i + j * (nx + 1)], and becomes u; where values are given it is not read, and the two ends of a periodic direction
 * count half each. That solves the usual difference equations, with five points or in a box seven: the error falls
 * almost with the square of the steps. Commit and solve take as ax .. by what is given on the sides: at ax and bx ny +
 * 1 values, at ay and by nx + 1. Periodic ones may be null. The handle is that of x: a direction with a handle has at
 * least 2 intervals, or 4 if it is periodic.
 *
 * With stat 1 of the solve there is no unique solution: u has the mean 0, and solves the equations of f less a number
 * if there is no other way. That of commit warns of a q below 0, where there may be none. ---- */

QBR_API void QBR_CALL qbr_pdepl_s_init_helmholtz_2d(const float* ax, const float* bx, const float* ay, const float* by,
                                                    const int* nx, const int* ny, const char* sides, const float* q,
                                                    qbr_problem_words* words, float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_init_helmholtz_2d(const double* ax, const double* bx, const double* ay,
                                                    const double* by, const int* nx, const int* ny, const char* sides,
                                                    const double* q, qbr_problem_words* words, double* reals,
                                                    int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_commit_helmholtz_2d(float* f, const float* ax, const float* bx, const float* ay,
                                                      const float* by, void** x, qbr_problem_words* words, float* reals,
                                                      int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_commit_helmholtz_2d(double* f, const double* ax, const double* bx, const double* ay,
                                                      const double* by, void** x, qbr_problem_words* words,
                                                      double* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_helmholtz_2d(float* f, const float* ax, const float* bx, const float* ay,
                                               const float* by, void** x, qbr_problem_words* words, float* reals,
                                               int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_helmholtz_2d(double* f, const double* ax, const double* bx, const double* ay,
                                               const double* by, void** x, qbr_problem_words* words, double* reals,
                                               int* stat);
QBR_API void QBR_CALL qbr_pdepl_free_helmholtz_2d(void** handle, qbr_problem_words* words, int* stat);

/* ---- Problems in a box, with six letters, and f[i + (nx + 1) * (j + (ny + 1) * k)]. The values on a side lie in the
 * same order, x before y before z. The handles are those of x and y. ---- */

QBR_API void QBR_CALL qbr_pdepl_s_init_helmholtz_3d(const float* ax, const float* bx, const float* ay, const float* by,
                                                    const float* az, const float* bz, const int* nx, const int* ny,
                                                    const int* nz, const char* sides, const float* q,
                                                    qbr_problem_words* words, float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_init_helmholtz_3d(const double* ax, const double* bx, const double* ay,
                                                    const double* by, const double* az, const double* bz, const int* nx,
                                                    const int* ny, const int* nz, const char* sides, const double* q,
                                                    qbr_problem_words* words, double* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_commit_helmholtz_3d(float* f, const float* ax, const float* bx, const float* ay,
                                                      const float* by, const float* az, const float* bz, void** first,
                                                      void** second, qbr_problem_words* words, float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_commit_helmholtz_3d(double* f, const double* ax, const double* bx, const double* ay,
                                                      const double* by, const double* az, const double* bz,
                                                      void** first, void** second, qbr_problem_words* words,
                                                      double* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_helmholtz_3d(float* f, const float* ax, const float* bx, const float* ay,
                                               const float* by, const float* az, const float* bz, void** first,
                                               void** second, qbr_problem_words* words, float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_helmholtz_3d(double* f, const double* ax, const double* bx, const double* ay,
                                               const double* by, const double* az, const double* bz, void** first,
                                               void** second, qbr_problem_words* words, double* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_free_helmholtz_3d(void** first, void** second, qbr_problem_words* words, int* stat);

/* ---- The same where the steps along x differ: commit takes all nx of them in `mesh`. The handles are those of z and
 * y, and free_helmholtz_3d releases them. ---- */

QBR_API void QBR_CALL qbr_pdepl_s_init_helmholtz_nonuniform_3d(const float* ax, const float* bx, const float* ay,
                                                               const float* by, const float* az, const float* bz,
                                                               const int* nx, const int* ny, const int* nz,
                                                               const char* sides, const float* q,
                                                               qbr_problem_words* words, float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_commit_helmholtz_nonuniform_3d(float* f, const float* ax, const float* bx,
                                                                 const float* ay, const float* by, const float* az,
                                                                 const float* bz, void** z, void** y,
                                                                 qbr_problem_words* words, float* reals,
                                                                 const float* mesh, int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_helmholtz_nonuniform_3d(float* f, const float* ax, const float* bx, const float* ay,
                                                          const float* by, const float* az, const float* bz,
                                                          void** first, void** second, qbr_problem_words* words,
                                                          float* reals, int* stat);

/* ---- Problems on a sphere of radius 1, with the longitude as x and the angle from the pole as y, in radians, and with
 * f as on a rectangle. A part between two meridians (np) or, with an even nx, what goes all round (p), from pole to
 * pole or between two parallels; u is 0 on all edges. ---- */

QBR_API void QBR_CALL qbr_pdepl_s_init_sph_np(const float* ax, const float* bx, const float* ay, const float* by,
                                              const int* nx, const int* ny, const float* q, qbr_problem_words* words,
                                              float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_init_sph_p(const float* ax, const float* bx, const float* ay, const float* by,
                                             const int* nx, const int* ny, const float* q, qbr_problem_words* words,
                                             float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_init_sph_np(const double* ax, const double* bx, const double* ay, const double* by,
                                              const int* nx, const int* ny, const double* q, qbr_problem_words* words,
                                              double* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_init_sph_p(const double* ax, const double* bx, const double* ay, const double* by,
                                             const int* nx, const int* ny, const double* q, qbr_problem_words* words,
                                             double* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_commit_sph_np(float* f, void** handle, qbr_problem_words* words, float* reals,
                                                int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_commit_sph_p(float* f, void** sines, void** cosines, qbr_problem_words* words,
                                               float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_commit_sph_np(double* f, void** handle, qbr_problem_words* words, double* reals,
                                                int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_commit_sph_p(double* f, void** sines, void** cosines, qbr_problem_words* words,
                                               double* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_sph_np(float* f, void** handle, qbr_problem_words* words, float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_s_sph_p(float* f, void** sines, void** cosines, qbr_problem_words* words, float* reals,
                                        int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_sph_np(double* f, void** handle, qbr_problem_words* words, double* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_d_sph_p(double* f, void** sines, void** cosines, qbr_problem_words* words,
                                        double* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_free_sph_np(void** handle, qbr_problem_words* words, int* stat);
QBR_API void QBR_CALL qbr_pdepl_free_sph_p(void** first, void** second, qbr_problem_words* words, int* stat);

/* Write the message with that number, as the other routines do. Its parts count array elements from 0 (c) or 1 (f);
 * `text` and `length` are not read. */
QBR_API void QBR_CALL qbr_pdepl_s_pl_print_diagnostics_c(const int* code, const qbr_problem_words* words,
                                                         const float* reals, const char* text, int length);
QBR_API void QBR_CALL qbr_pdepl_s_pl_print_diagnostics_f(const int* code, const qbr_problem_words* words,
                                                         const float* reals, const char* text, int length);
QBR_API void QBR_CALL qbr_pdepl_d_pl_print_diagnostics_c(const int* code, const qbr_problem_words* words,
                                                         const double* reals, const char* text, int length);
QBR_API void QBR_CALL qbr_pdepl_d_pl_print_diagnostics_f(const int* code, const qbr_problem_words* words,
                                                         const double* reals, const char* text, int length);

#endif
