/* Poisson and Helmholtz problems, and the sine and cosine transforms below them: the kernels behind qbr/poisson.h,
 * which describes steps, records and sizes and has the same functions. But a program that takes any step of these sets
 * words.state to 9 before it commits a further right side: else the result is wrong. Programs link with -lqbr_avx2.
 */
#ifndef QBR_KERNELS_POISSON_H
#define QBR_KERNELS_POISSON_H

#include "../poisson.h"

/* ---- Transforms of f[0] .. f[n], in place: init, commit, any number of transforms, free ---- */

QBR_API void QBR_CALL qbr_pdett_avx2_s_init_trig_transform(const int* n, const int* type, qbr_transform_words* words,
                                                           float* reals, int* stat);
/* Takes n and type by address, so a caller needs variables and cannot pass a literal. With n = 8
   the transforms later run over f[0] to f[8], which is 9 values, so f must hold n + 1. Nothing is
   returned here; the outcome has to be read from stat. */
QBR_API void QBR_CALL qbr_pdett_avx2_d_init_trig_transform(const int* n, const int* type, qbr_transform_words* words,
                                                           double* reals, int* stat);
/* First step that takes f and the handle. Neither n nor type is passed again, so what init was
   told has to arrive through words and reals: hand over the same two that init filled. */
QBR_API int QBR_CALL qbr_pdett_avx2_s_commit_trig_transform(float* f, void** handle, qbr_transform_words* words,
                                                            float* reals, int* stat);
/* The words and the handle have the same types in both precisions, so the compiler objects to a
   mix of s and d steps only through f and reals. Keep one letter from init to the last transform. */
QBR_API int QBR_CALL qbr_pdett_avx2_d_commit_trig_transform(double* f, void** handle, qbr_transform_words* words,
                                                            double* reals, int* stat);
/* The result replaces the input in f, so copy f first if it is needed afterwards. The parameters
   are the same as those of commit, and calling one in place of the other compiles without a
   complaint. */
QBR_API int QBR_CALL qbr_pdett_avx2_s_forward_trig_transform(float* f, void** handle, qbr_transform_words* words,
                                                             float* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_avx2_d_forward_trig_transform(double* f, void** handle, qbr_transform_words* words,
                                                             double* reals, int* stat);
/* Takes the same handle, words and reals as the forward transform, so one commit serves both
   directions. */
QBR_API int QBR_CALL qbr_pdett_avx2_s_backward_trig_transform(float* f, void** handle, qbr_transform_words* words,
                                                              float* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_avx2_d_backward_trig_transform(double* f, void** handle, qbr_transform_words* words,
                                                              double* reals, int* stat);
/* One function serves both precisions, because it takes neither f nor reals. For the same reason
   the storage of those two arrays stays with the caller. The handle is passed by address, as in
   the steps before. */
QBR_API int QBR_CALL qbr_pdett_avx2_free_trig_transform(void** handle, qbr_transform_words* words, int* stat);
/* The same under second names */
QBR_API int QBR_CALL qbr_pdett_avx2__s_init_trig_transform(const int* n, const int* type, qbr_transform_words* words,
                                                           float* reals, int* stat);
/* These names differ from the first set only by a second underscore after avx2. The parameter
   lists are the same, so a change to one set has to be made in the other too. */
QBR_API int QBR_CALL qbr_pdett_avx2__d_init_trig_transform(const int* n, const int* type, qbr_transform_words* words,
                                                           double* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_avx2__s_commit_trig_transform(float* f, void** handle, qbr_transform_words* words,
                                                             float* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_avx2__d_commit_trig_transform(double* f, void** handle, qbr_transform_words* words,
                                                             double* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_avx2__s_forward_trig_transform(float* f, void** handle, qbr_transform_words* words,
                                                              float* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_avx2__d_forward_trig_transform(double* f, void** handle, qbr_transform_words* words,
                                                              double* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_avx2__s_backward_trig_transform(float* f, void** handle, qbr_transform_words* words,
                                                               float* reals, int* stat);
QBR_API int QBR_CALL qbr_pdett_avx2__d_backward_trig_transform(double* f, void** handle, qbr_transform_words* words,
                                                               double* reals, int* stat);
/* Like its namesake above, it has no s or d form and goes with either precision. */
QBR_API int QBR_CALL qbr_pdett_avx2__free_trig_transform(void** handle, qbr_transform_words* words, int* stat);

/* ---- Problems on a rectangle ---- */

QBR_API void QBR_CALL qbr_pdepl_avx2_s_init_helmholtz_2d(const float* ax, const float* bx, const float* ay,
                                                         const float* by, const int* nx, const int* ny,
                                                         const char* sides, const float* q, qbr_problem_words* words,
                                                         float* reals, int* stat);
/* The eight inputs are pointers to const, even the single counts nx and ny; words, reals and stat
   are what it can write. No handle is taken yet, as that enters with commit. */
QBR_API void QBR_CALL qbr_pdepl_avx2_d_init_helmholtz_2d(const double* ax, const double* bx, const double* ay,
                                                         const double* by, const int* nx, const int* ny,
                                                         const char* sides, const double* q, qbr_problem_words* words,
                                                         double* reals, int* stat);
/* The counts, sides and q are not repeated here, so they have to come from init by way of words
   and reals. f is not const: a caller who still needs the right side afterwards should keep a
   copy. */
QBR_API void QBR_CALL qbr_pdepl_avx2_s_commit_helmholtz_2d(float* f, const float* ax, const float* bx, const float* ay,
                                                           const float* by, void** x, qbr_problem_words* words,
                                                           float* reals, int* stat);
/* Here x is the address of a void pointer. Declare the handle as void* and pass its address, since
   a pointer to some other pointer type does not convert to void** by itself. */
QBR_API void QBR_CALL qbr_pdepl_avx2_d_commit_helmholtz_2d(double* f, const double* ax, const double* bx,
                                                           const double* ay, const double* by, void** x,
                                                           qbr_problem_words* words, double* reals, int* stat);
/* Has the parameters of commit in the same order, so ax to by are passed a second time along with
   the handle, words and reals that commit was given. */
QBR_API void QBR_CALL qbr_pdepl_avx2_s_helmholtz_2d(float* f, const float* ax, const float* bx, const float* ay,
                                                    const float* by, void** x, qbr_problem_words* words, float* reals,
                                                    int* stat);
QBR_API void QBR_CALL qbr_pdepl_avx2_d_helmholtz_2d(double* f, const double* ax, const double* bx, const double* ay,
                                                    const double* by, void** x, qbr_problem_words* words, double* reals,
                                                    int* stat);
/* Returns nothing, unlike the free step of the transforms, so stat is the place to look for the
   outcome. */
QBR_API void QBR_CALL qbr_pdepl_avx2_free_helmholtz_2d(void** x, qbr_problem_words* words, int* stat);

/* ---- On a box; the second ones where the steps along x differ ---- */

QBR_API void QBR_CALL qbr_pdepl_avx2_s_init_helmholtz_3d(const float* ax, const float* bx, const float* ay,
                                                         const float* by, const float* az, const float* bz,
                                                         const int* nx, const int* ny, const int* nz, const char* sides,
                                                         const float* q, qbr_problem_words* words, float* reals,
                                                         int* stat);
/* Six pointers of one type stand in a row, then three counts of one type. The compiler cannot
   notice two of them swapped, so keep to the order ax, bx, ay, by, az, bz and nx, ny, nz. */
QBR_API void QBR_CALL qbr_pdepl_avx2_d_init_helmholtz_3d(const double* ax, const double* bx, const double* ay,
                                                         const double* by, const double* az, const double* bz,
                                                         const int* nx, const int* ny, const int* nz, const char* sides,
                                                         const double* q, qbr_problem_words* words, double* reals,
                                                         int* stat);
/* A box needs two handles where the rectangle has one. Both are void**, so a swap of x and y
   compiles; pass them in this order in commit, solve and free alike. */
QBR_API void QBR_CALL qbr_pdepl_avx2_s_commit_helmholtz_3d(float* f, const float* ax, const float* bx, const float* ay,
                                                           const float* by, const float* az, const float* bz, void** x,
                                                           void** y, qbr_problem_words* words, float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_avx2_d_commit_helmholtz_3d(double* f, const double* ax, const double* bx,
                                                           const double* ay, const double* by, const double* az,
                                                           const double* bz, void** x, void** y,
                                                           qbr_problem_words* words, double* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_avx2_s_helmholtz_3d(float* f, const float* ax, const float* bx, const float* ay,
                                                    const float* by, const float* az, const float* bz, void** x,
                                                    void** y, qbr_problem_words* words, float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_avx2_d_helmholtz_3d(double* f, const double* ax, const double* bx, const double* ay,
                                                    const double* by, const double* az, const double* bz, void** x,
                                                    void** y, qbr_problem_words* words, double* reals, int* stat);
/* Takes both handles in the order of commit, and serves float and double, having no f or reals. */
QBR_API void QBR_CALL qbr_pdepl_avx2_free_helmholtz_3d(void** x, void** y, qbr_problem_words* words, int* stat);
/* Has the same parameters as the float init for even steps. The mesh is not asked for here but at
   commit. */
QBR_API void QBR_CALL qbr_pdepl_avx2_s_init_helmholtz_nonuniform_3d(const float* ax, const float* bx, const float* ay,
                                                                    const float* by, const float* az, const float* bz,
                                                                    const int* nx, const int* ny, const int* nz,
                                                                    const char* sides, const float* q,
                                                                    qbr_problem_words* words, float* reals, int* stat);
/* The mesh stands between reals and stat, and this is the one step that takes it. The handles are
   z and y here, in that order, where the functions for even steps have x and y. */
QBR_API void QBR_CALL qbr_pdepl_avx2_s_commit_helmholtz_nonuniform_3d(float* f, const float* ax, const float* bx,
                                                                      const float* ay, const float* by, const float* az,
                                                                      const float* bz, void** z, void** y,
                                                                      qbr_problem_words* words, float* reals,
                                                                      const float* mesh, int* stat);
/* Takes no mesh, so what it needs of the mesh must be left over from commit. A different mesh
   therefore calls for another commit, and words and reals should not be refilled in between. */
QBR_API void QBR_CALL qbr_pdepl_avx2_s_helmholtz_nonuniform_3d(float* f, const float* ax, const float* bx,
                                                               const float* ay, const float* by, const float* az,
                                                               const float* bz, void** z, void** y,
                                                               qbr_problem_words* words, float* reals, int* stat);

/* ---- On a part of a sphere (np), and all round it (p) ---- */

QBR_API void QBR_CALL qbr_pdepl_avx2_s_init_sph_np(const float* ax, const float* bx, const float* ay, const float* by,
                                                   const int* n_phi, const int* n_theta, const float* q,
                                                   qbr_problem_words* words, float* reals, int* stat);
/* There is no sides argument, unlike on the rectangle and the box. The count n_phi comes before
   n_theta, and as both are const int* a swap goes unnoticed. */
QBR_API void QBR_CALL qbr_pdepl_avx2_d_init_sph_np(const double* ax, const double* bx, const double* ay,
                                                   const double* by, const int* n_phi, const int* n_theta,
                                                   const double* q, qbr_problem_words* words, double* reals, int* stat);
/* Takes f, one handle and the two records, but not ax to by again, which the Helmholtz commits do
   ask for. */
QBR_API void QBR_CALL qbr_pdepl_avx2_s_commit_sph_np(float* f, void** handle, qbr_problem_words* words, float* reals,
                                                     int* stat);
QBR_API void QBR_CALL qbr_pdepl_avx2_d_commit_sph_np(double* f, void** handle, qbr_problem_words* words, double* reals,
                                                     int* stat);
/* Same parameters as commit, so the order of the two calls rests with the caller and not with the
   compiler. */
QBR_API void QBR_CALL qbr_pdepl_avx2_s_sph_np(float* f, void** handle, qbr_problem_words* words, float* reals,
                                              int* stat);
QBR_API void QBR_CALL qbr_pdepl_avx2_d_sph_np(double* f, void** handle, qbr_problem_words* words, double* reals,
                                              int* stat);
QBR_API void QBR_CALL qbr_pdepl_avx2_free_sph_np(void** handle, qbr_problem_words* words, int* stat);
QBR_API void QBR_CALL qbr_pdepl_avx2_s_init_sph_p(const float* ax, const float* bx, const float* ay, const float* by,
                                                  const int* n_phi, const int* n_theta, const float* q,
                                                  qbr_problem_words* words, float* reals, int* stat);
/* The parameters match those of the np init, so the wrong one of the two compiles. The kinds part
   at commit, where this one takes two handles. */
QBR_API void QBR_CALL qbr_pdepl_avx2_d_init_sph_p(const double* ax, const double* bx, const double* ay,
                                                  const double* by, const int* n_phi, const int* n_theta,
                                                  const double* q, qbr_problem_words* words, double* reals, int* stat);
/* Two handles, sines first and cosines second, both void**. */
QBR_API void QBR_CALL qbr_pdepl_avx2_s_commit_sph_p(float* f, void** sines, void** cosines, qbr_problem_words* words,
                                                    float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_avx2_d_commit_sph_p(double* f, void** sines, void** cosines, qbr_problem_words* words,
                                                    double* reals, int* stat);
/* The first handle is named unused here, but its place must still be filled so that cosines stays
   third. The two handles can thus be passed just as they were to commit. */
QBR_API void QBR_CALL qbr_pdepl_avx2_s_sph_p(float* f, void** unused, void** cosines, qbr_problem_words* words,
                                             float* reals, int* stat);
QBR_API void QBR_CALL qbr_pdepl_avx2_d_sph_p(double* f, void** unused, void** cosines, qbr_problem_words* words,
                                             double* reals, int* stat);
/* Needs both handles, including the one whose place the solve step calls unused. */
QBR_API void QBR_CALL qbr_pdepl_avx2_free_sph_p(void** sines, void** cosines, qbr_problem_words* words, int* stat);

/* ---- Writes the message with that number, in the words of C or of Fortran ---- */

QBR_API void QBR_CALL qbr_pdepl_avx2_s_pl_print_diagnostics_c(const int* code, const qbr_problem_words* words,
                                                              const float* reals, const char* unused, int unused2);
/* The words and reals are const, so printing leaves the problem as it was. The number is passed by
   address, and both unused arguments must be given as well, though their names say they have no
   effect. */
QBR_API void QBR_CALL qbr_pdepl_avx2_d_pl_print_diagnostics_c(const int* code, const qbr_problem_words* words,
                                                              const double* reals, const char* unused, int unused2);
QBR_API void QBR_CALL qbr_pdepl_avx2_s_pl_print_diagnostics_f(const int* code, const qbr_problem_words* words,
                                                              const float* reals, const char* unused, int unused2);
/* The c and f forms take the same arguments, so the wording is chosen by the function's name
   alone; s or d has to match the type of reals. */
QBR_API void QBR_CALL qbr_pdepl_avx2_d_pl_print_diagnostics_f(const int* code, const qbr_problem_words* words,
                                                              const double* reals, const char* unused, int unused2);

#endif
