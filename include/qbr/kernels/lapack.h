/* Factors, solves, eigenvalues and singular values: the kernels below qbr/lapack.h, and relatives that have no public
 * routine. Programs link with -lqbr_avx2.
 *
 * Names end like those of LAPACK, whose arguments they take, all by address; matrices lie by columns. The letter of the
 * element type is s, d, c or z. What is called `small` serves any order, and is made for small ones. `info` is 0 after
 * success. Of option letters only the first one counts, in either case. Beyond what is said below nothing is checked.
 * An argument called `unused` is not read and may be null.
 *
 * Where there are `work` and `lwork`, an lwork of -1 only asks: work[0] then tells how many elements work needs.
 *
 *   const int n = 3, lwork = 9;                   eigenvalues wr + i * wi, no vectors
 *   qbr_lapack_ps_avx2_dgeev_small("N", "N", &n, a, &n, wr, wi, 0, &n, 0, &n, work, &lwork, &info);
 */
#ifndef QBR_KERNELS_LAPACK_H
#define QBR_KERNELS_LAPACK_H

#include "../types.h"

/* ---- Eigenvalues and singular values ---- */

/* Eigenvalues wr + i * wi of a matrix without symmetry, and with V for jobvl or jobvr its left or right eigenvectors,
 * of length 1: a column for a real one; for a pair, first the one with the positive wi, the real and the imaginary part
 * of the first's vector. info is the number of eigenvalues up to the last one that was not found. A is overwritten. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgeev_small(const char* jobvl, const char* jobvr, const int* n, double* a,
                                                     const int* lda, double* wr, double* wi, double* vl,
                                                     const int* ldvl, double* vr, const int* ldvr, double* work,
                                                     const int* lwork, int* info);
/* A = U * S * V^H for the square of order min(m, n) in the corner of A, whose diagonal becomes s, the largest first.
 * With Y for jobu u gets the first ncu columns of U, with Y for jobvt vt the first nrvt rows of V^H: at least min(m, n)
 * of them. With N nothing happens to them; with any other letter, y and n among them, they take the products u * U and
 * V^H * vt. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgesvd_square_small(const char* jobu, const char* jobvt, const int* m,
                                                             const int* n, float* a, const int* lda, float* s,
                                                             const int* ncu, float* u, const int* ldu, const int* nrvt,
                                                             float* vt, const int* ldvt, float* unused,
                                                             const int* unused2, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgesvd_square_small(const char* jobu, const char* jobvt, const int* m,
                                                             const int* n, double* a, const int* lda, double* s,
                                                             const int* ncu, double* u, const int* ldu, const int* nrvt,
                                                             double* vt, const int* ldvt, double* unused,
                                                             const int* unused2, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgesvd_square_small(const char* jobu, const char* jobvt, const int* m,
                                                             const int* n, qbr_complex_float* a, const int* lda,
                                                             float* s, const int* ncu, qbr_complex_float* u,
                                                             const int* ldu, const int* nrvt, qbr_complex_float* vt,
                                                             const int* ldvt, qbr_complex_float* unused,
                                                             const int* unused2, float* unused3, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgesvd_square_small(const char* jobu, const char* jobvt, const int* m,
                                                             const int* n, qbr_complex_double* a, const int* lda,
                                                             double* s, const int* ncu, qbr_complex_double* u,
                                                             const int* ldu, const int* nrvt, qbr_complex_double* vt,
                                                             const int* ldvt, qbr_complex_double* unused,
                                                             const int* unused2, double* unused3, int* info);

/* ---- Cholesky factors: A = L * L^H from the lower triangle, U^H * U from the upper one, in place ---- */

/* info is the number of the first pivot that is not above 0: what lies before it is finished. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_spotrf_small(const char* uplo, const int* n, float* a, const int* lda,
                                                      int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dpotrf_small(const char* uplo, const int* n, double* a, const int* lda,
                                                      int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cpotrf_small(const char* uplo, const int* n, qbr_complex_float* a,
                                                      const int* lda, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zpotrf_small(const char* uplo, const int* n, qbr_complex_double* a,
                                                      const int* lda, int* info);
/* The same for the lower (l) or the upper (u) triangle, with the core library's products. info is written only where a
 * pivot fails. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_spotrf_l_small(const char* unused, const int* n, float* a, const int* lda,
                                                        int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dpotrf_l_small(const char* unused, const int* n, double* a, const int* lda,
                                                        int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cpotrf_l_small(const char* unused, const int* n, qbr_complex_float* a,
                                                        const int* lda, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zpotrf_l_small(const char* unused, const int* n, qbr_complex_double* a,
                                                        const int* lda, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_spotrf_u_small(const char* unused, const int* n, float* a, const int* lda,
                                                        int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dpotrf_u_small(const char* unused, const int* n, double* a, const int* lda,
                                                        int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cpotrf_u_small(const char* unused, const int* n, qbr_complex_float* a,
                                                        const int* lda, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zpotrf_u_small(const char* unused, const int* n, qbr_complex_double* a,
                                                        const int* lda, int* info);

/* ---- A = P * L * U, in place: L without its ones below the diagonal, U on it and above ---- */

/* With exchanges of rows. info is the number of the first zero pivot. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgetrf_small(const int* m, const int* n, float* a, const int* lda, int* ipiv,
                                                      int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgetrf_small(const int* m, const int* n, double* a, const int* lda, int* ipiv,
                                                      int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgetrf_small(const int* m, const int* n, qbr_complex_float* a, const int* lda,
                                                      int* ipiv, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgetrf_small(const int* m, const int* n, qbr_complex_double* a, const int* lda,
                                                      int* ipiv, int* info);
/* What the pivots from `first` up to `end` of this factor, counted from 0, do to n columns that lie behind them: m rows
 * change places and take the products of those pivots. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgetrf_follow(const int* m, const int* n, const int* first, const int* end,
                                                       const float* a, const int* lda, const int* ipiv, float* c,
                                                       const int* ldc);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgetrf_follow(const int* m, const int* n, const int* first, const int* end,
                                                       const double* a, const int* lda, const int* ipiv, double* c,
                                                       const int* ldc);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgetrf_follow(const int* m, const int* n, const int* first, const int* end,
                                                       const qbr_complex_float* a, const int* lda, const int* ipiv,
                                                       qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgetrf_follow(const int* m, const int* n, const int* first, const int* end,
                                                       const qbr_complex_double* a, const int* lda, const int* ipiv,
                                                       qbr_complex_double* c, const int* ldc);
/* Solves op(A) * X = B with this factor; X takes the place of B. info is the negative position of a bad argument. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgetrs_small(const char* trans, const int* n, const int* nrhs, const float* a,
                                                      const int* lda, const int* ipiv, float* b, const int* ldb,
                                                      int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgetrs_small(const char* trans, const int* n, const int* nrhs, const double* a,
                                                      const int* lda, const int* ipiv, double* b, const int* ldb,
                                                      int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgetrs_small(const char* trans, const int* n, const int* nrhs,
                                                      const qbr_complex_float* a, const int* lda, const int* ipiv,
                                                      qbr_complex_float* b, const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgetrs_small(const char* trans, const int* n, const int* nrhs,
                                                      const qbr_complex_double* a, const int* lda, const int* ipiv,
                                                      qbr_complex_double* b, const int* ldb, int* info);
/* Without exchanges. info has to be 0 before; it becomes the number of the first zero pivot. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgetrfnp_small(const int* m, const int* n, float* a, const int* lda,
                                                        int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgetrfnp_small(const int* m, const int* n, double* a, const int* lda,
                                                        int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgetrfnp_small(const int* m, const int* n, qbr_complex_float* a,
                                                        const int* lda, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgetrfnp_small(const int* m, const int* n, qbr_complex_double* a,
                                                        const int* lda, int* info);
/* With exchanges of rows and columns. It never stops: a pivot that is too small is replaced, and info is the number of
 * the last one. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgetc2(const int* n, float* a, const int* lda, int* ipiv, int* jpiv,
                                                int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgetc2(const int* n, double* a, const int* lda, int* ipiv, int* jpiv,
                                                int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgetc2(const int* n, qbr_complex_float* a, const int* lda, int* ipiv,
                                                int* jpiv, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgetc2(const int* n, qbr_complex_double* a, const int* lda, int* ipiv,
                                                int* jpiv, int* info);
/* The inverse from the factor of getrf_small, and from that of getrfnp_small. info is the number of the first zero on
 * U's diagonal. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgetri_small(const int* n, float* a, const int* lda, const int* ipiv,
                                                      float* work, const int* lwork, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgetri_small(const int* n, double* a, const int* lda, const int* ipiv,
                                                      double* work, const int* lwork, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgetri_small(const int* n, qbr_complex_float* a, const int* lda,
                                                      const int* ipiv, qbr_complex_float* work, const int* lwork,
                                                      int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgetri_small(const int* n, qbr_complex_double* a, const int* lda,
                                                      const int* ipiv, qbr_complex_double* work, const int* lwork,
                                                      int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgetrinp_small(const int* n, float* a, const int* lda, float* work,
                                                        const int* lwork, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgetrinp_small(const int* n, double* a, const int* lda, double* work,
                                                        const int* lwork, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgetrinp_small(const int* n, qbr_complex_float* a, const int* lda,
                                                        qbr_complex_float* work, const int* lwork, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgetrinp_small(const int* n, qbr_complex_double* a, const int* lda,
                                                        qbr_complex_double* work, const int* lwork, int* info);

/* ---- Other factors ---- */

/* A = Q * R. R replaces the upper triangle of A, and below it min(m, n) reflectors H = I - tau * v * v^H keep their
 * vectors v without the leading ones. Q is H1 * H2 * ..: Q^H * b takes H1^H first.
 *
 * Least squares need neither: with b as column n + 1 of A, its first n elements become the x that brings A * x nearest
 * to b.
 *
 *   qbr_lapack_ps_avx2_dgeqrf_small(&m, &n_plus_1, a, &m, tau, work, &lwork, &info);
 *   qbr_blas_dtrsv("U", "N", "N", &n, a, &m, a + n * m, &one); */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgeqrf_small(const int* m, const int* n, float* a, const int* lda, float* tau,
                                                      float* work, const int* lwork, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgeqrf_small(const int* m, const int* n, double* a, const int* lda,
                                                      double* tau, double* work, const int* lwork, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgeqrf_small(const int* m, const int* n, qbr_complex_float* a, const int* lda,
                                                      qbr_complex_float* tau, qbr_complex_float* work, const int* lwork,
                                                      int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgeqrf_small(const int* m, const int* n, qbr_complex_double* a, const int* lda,
                                                      qbr_complex_double* tau, qbr_complex_double* work,
                                                      const int* lwork, int* info);
/* A symmetric indefinite A = L * D * L^T or U * D * U^T from its lower (l) or upper (u) triangle, with exchanges. D has
 * blocks of one and two rows: ipiv[k] > 0 is the row that changed places with row k, a block of its own; two equal
 * negative ones belong to a block of two rows, whose inner row changed places. info is the number of the first column
 * that was zero. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_ssytrf_l_small(const char* unused, const int* n, float* a, const int* lda,
                                                        int* ipiv, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dsytrf_l_small(const char* unused, const int* n, double* a, const int* lda,
                                                        int* ipiv, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_ssytrf_u_small(const char* unused, const int* n, float* a, const int* lda,
                                                        int* ipiv, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dsytrf_u_small(const char* unused, const int* n, double* a, const int* lda,
                                                        int* ipiv, int* info);

/* ---- Tridiagonal systems. dl, d and du are the diagonals from the lowest to the highest, b has nrhs columns, and the
 * solution takes its place. ---- */

/* Factors a general matrix and solves, with exchanges of adjacent rows. On return d, du and dl hold the three diagonals
 * of U. info is the row of a pivot that is zero; b is not solved then. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgtsv_small(const int* n, const int* nrhs, float* dl, float* d, float* du,
                                                     float* b, const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgtsv_small(const int* n, const int* nrhs, double* dl, double* d, double* du,
                                                     double* b, const int* ldb, int* info);
/* Solves with the factor of a general matrix: ipiv[i] is i + 1 where row i was not exchanged. itrans is 0 for A, 1 for
 * the transposed, else for the conjugate transposed matrix. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgtts2(const int* itrans, const int* n, const int* nrhs, const float* dl,
                                                const float* d, const float* du, const float* du2, const int* ipiv,
                                                float* b, const int* ldb);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgtts2(const int* itrans, const int* n, const int* nrhs, const double* dl,
                                                const double* d, const double* du, const double* du2, const int* ipiv,
                                                double* b, const int* ldb);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgtts2(const int* itrans, const int* n, const int* nrhs,
                                                const qbr_complex_float* dl, const qbr_complex_float* d,
                                                const qbr_complex_float* du, const qbr_complex_float* du2,
                                                const int* ipiv, qbr_complex_float* b, const int* ldb);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgtts2(const int* itrans, const int* n, const int* nrhs,
                                                const qbr_complex_double* dl, const qbr_complex_double* d,
                                                const qbr_complex_double* du, const qbr_complex_double* du2,
                                                const int* ipiv, qbr_complex_double* b, const int* ldb);
/* Solves with the factor L * D * L^H of a positive definite matrix. iuplo is 1 where e lies above the diagonal. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sptts2(const int* n, const int* nrhs, const float* d, const float* e, float* b,
                                                const int* ldb);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dptts2(const int* n, const int* nrhs, const double* d, const double* e,
                                                double* b, const int* ldb);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cptts2(const int* iuplo, const int* n, const int* nrhs, const float* d,
                                                const qbr_complex_float* e, qbr_complex_float* b, const int* ldb);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zptts2(const int* iuplo, const int* n, const int* nrhs, const double* d,
                                                const qbr_complex_double* e, qbr_complex_double* b, const int* ldb);
/* For matrices that need no exchanges, from both ends at once: dttrfb factors, xdttrsb solves with the factor, dtsvb
 * does both. info is the row of a pivot that is zero or NaN. For a transposed system (trans T or C) xdttrsb takes the
 * factor with dl and du in each other's place. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sdttrfb(const int* n, float* dl, float* d, const float* du, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_ddttrfb(const int* n, double* dl, double* d, const double* du, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cdttrfb(const int* n, qbr_complex_float* dl, qbr_complex_float* d,
                                                 const qbr_complex_float* du, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zdttrfb(const int* n, qbr_complex_double* dl, qbr_complex_double* d,
                                                 const qbr_complex_double* du, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_xsdttrsb(const char* trans, const int* n, const int* nrhs, const float* dl,
                                                  const float* d, const float* du, float* b, const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_xddttrsb(const char* trans, const int* n, const int* nrhs, const double* dl,
                                                  const double* d, const double* du, double* b, const int* ldb,
                                                  int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_xcdttrsb(const char* trans, const int* n, const int* nrhs,
                                                  const qbr_complex_float* dl, const qbr_complex_float* d,
                                                  const qbr_complex_float* du, qbr_complex_float* b, const int* ldb,
                                                  int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_xzdttrsb(const char* trans, const int* n, const int* nrhs,
                                                  const qbr_complex_double* dl, const qbr_complex_double* d,
                                                  const qbr_complex_double* du, qbr_complex_double* b, const int* ldb,
                                                  int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sdtsvb(const int* n, const int* nrhs, float* dl, float* d, const float* du,
                                                float* b, const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_ddtsvb(const int* n, const int* nrhs, double* dl, double* d, const double* du,
                                                double* b, const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cdtsvb(const int* n, const int* nrhs, qbr_complex_float* dl,
                                                qbr_complex_float* d, const qbr_complex_float* du, qbr_complex_float* b,
                                                const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zdtsvb(const int* n, const int* nrhs, qbr_complex_double* dl,
                                                qbr_complex_double* d, const qbr_complex_double* du,
                                                qbr_complex_double* b, const int* ldb, int* info);

/* ---- Norms: M the largest modulus, O or 1 the largest sum of a column, I that of a row, F or E the root of the sum of
 * squares; 0 for any other letter. `work` has an element for each row. Of general matrices only the norm I needs it.
 * ---- */

/* Any matrix */
QBR_API float QBR_CALL qbr_lapack_ps_avx2_xslange(const char* norm, const int* m, const int* n, const float* a,
                                                  const int* lda, float* work);
QBR_API double QBR_CALL qbr_lapack_ps_avx2_xdlange(const char* norm, const int* m, const int* n, const double* a,
                                                   const int* lda, double* work);
QBR_API float QBR_CALL qbr_lapack_ps_avx2_xclange(const char* norm, const int* m, const int* n,
                                                  const qbr_complex_float* a, const int* lda, float* work);
QBR_API double QBR_CALL qbr_lapack_ps_avx2_xzlange(const char* norm, const int* m, const int* n,
                                                   const qbr_complex_double* a, const int* lda, double* work);
/* Symmetric and Hermitian ones, of which one triangle is read: the lower one unless uplo says U */
QBR_API float QBR_CALL qbr_lapack_ps_avx2_xslansy(const char* norm, const char* uplo, const int* n, const float* a,
                                                  const int* lda, float* work);
QBR_API double QBR_CALL qbr_lapack_ps_avx2_xdlansy(const char* norm, const char* uplo, const int* n, const double* a,
                                                   const int* lda, double* work);
QBR_API float QBR_CALL qbr_lapack_ps_avx2_xclansy(const char* norm, const char* uplo, const int* n,
                                                  const qbr_complex_float* a, const int* lda, float* work);
QBR_API double QBR_CALL qbr_lapack_ps_avx2_xzlansy(const char* norm, const char* uplo, const int* n,
                                                   const qbr_complex_double* a, const int* lda, double* work);
QBR_API float QBR_CALL qbr_lapack_ps_avx2_xclanhe(const char* norm, const char* uplo, const int* n,
                                                  const qbr_complex_float* a, const int* lda, float* work);
QBR_API double QBR_CALL qbr_lapack_ps_avx2_xzlanhe(const char* norm, const char* uplo, const int* n,
                                                   const qbr_complex_double* a, const int* lda, double* work);

/* ---- Rotations and reflectors H = I - tau * v * v^H ---- */

/* Applies m - 1 plane rotations from the left, one after the other. Rotation k replaces its upper row x and lower row y
 * with c * x + s * y and c * y - s * x. The last letters tell which rows these are, k and k + 1 (v), the first and
 * k + 1 (t), or k and the last (b), and whether the first rotation (f) or the last one (b) begins. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slasr_lvf(const int* m, const int* n, const float* c, const float* s, float* a,
                                                   const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slasr_lvb(const int* m, const int* n, const float* c, const float* s, float* a,
                                                   const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slasr_ltf(const int* m, const int* n, const float* c, const float* s, float* a,
                                                   const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slasr_ltb(const int* m, const int* n, const float* c, const float* s, float* a,
                                                   const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slasr_lbf(const int* m, const int* n, const float* c, const float* s, float* a,
                                                   const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slasr_lbb(const int* m, const int* n, const float* c, const float* s, float* a,
                                                   const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlasr_lvf(const int* m, const int* n, const double* c, const double* s,
                                                   double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlasr_lvb(const int* m, const int* n, const double* c, const double* s,
                                                   double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlasr_ltf(const int* m, const int* n, const double* c, const double* s,
                                                   double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlasr_ltb(const int* m, const int* n, const double* c, const double* s,
                                                   double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlasr_lbf(const int* m, const int* n, const double* c, const double* s,
                                                   double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlasr_lbb(const int* m, const int* n, const double* c, const double* s,
                                                   double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_clasr_lvf(const int* m, const int* n, const float* c, const float* s,
                                                   qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_clasr_lvb(const int* m, const int* n, const float* c, const float* s,
                                                   qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_clasr_ltf(const int* m, const int* n, const float* c, const float* s,
                                                   qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_clasr_ltb(const int* m, const int* n, const float* c, const float* s,
                                                   qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_clasr_lbf(const int* m, const int* n, const float* c, const float* s,
                                                   qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_clasr_lbb(const int* m, const int* n, const float* c, const float* s,
                                                   qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zlasr_lvf(const int* m, const int* n, const double* c, const double* s,
                                                   qbr_complex_double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zlasr_lvb(const int* m, const int* n, const double* c, const double* s,
                                                   qbr_complex_double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zlasr_ltf(const int* m, const int* n, const double* c, const double* s,
                                                   qbr_complex_double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zlasr_ltb(const int* m, const int* n, const double* c, const double* s,
                                                   qbr_complex_double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zlasr_lbf(const int* m, const int* n, const double* c, const double* s,
                                                   qbr_complex_double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zlasr_lbb(const int* m, const int* n, const double* c, const double* s,
                                                   qbr_complex_double* a, const int* lda);
/* x[i], y[i] := c[i] * x[i] + s[i] * y[i], c[i] * y[i] - conj(s[i]) * x[i] */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slartv(const int* n, float* x, const int* incx, float* y, const int* incy,
                                                const float* c, const float* s, const int* incc);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlartv(const int* n, double* x, const int* incx, double* y, const int* incy,
                                                const double* c, const double* s, const int* incc);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_clartv(const int* n, qbr_complex_float* x, const int* incx,
                                                qbr_complex_float* y, const int* incy, const float* c,
                                                const qbr_complex_float* s, const int* incc);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zlartv(const int* n, qbr_complex_double* x, const int* incx,
                                                qbr_complex_double* y, const int* incy, const double* c,
                                                const qbr_complex_double* s, const int* incc);
/* [x y] := [x y] * H and [x y z] := [x y z] * H with v = (1, v2) and (1, v2, v3). The vectors' elements lie side by
 * side. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_srot2(const int* n, float* x, const int* unused, float* y, const int* unused2,
                                               const float* tau, const float* v2);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_drot2(const int* n, double* x, const int* unused, double* y,
                                               const int* unused2, const double* tau, const double* v2);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_crot2(const int* n, qbr_complex_float* x, const int* unused,
                                               qbr_complex_float* y, const int* unused2, const qbr_complex_float* tau,
                                               const qbr_complex_float* v2);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zrot2(const int* n, qbr_complex_double* x, const int* unused,
                                               qbr_complex_double* y, const int* unused2, const qbr_complex_double* tau,
                                               const qbr_complex_double* v2);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_srot3(const int* n, float* x, const int* unused, float* y, const int* unused2,
                                               float* z, const int* unused3, const float* tau, const float* v2,
                                               const float* v3);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_drot3(const int* n, double* x, const int* unused, double* y,
                                               const int* unused2, double* z, const int* unused3, const double* tau,
                                               const double* v2, const double* v3);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_crot3(const int* n, qbr_complex_float* x, const int* unused,
                                               qbr_complex_float* y, const int* unused2, qbr_complex_float* z,
                                               const int* unused3, const qbr_complex_float* tau,
                                               const qbr_complex_float* v2, const qbr_complex_float* v3);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zrot3(const int* n, qbr_complex_double* x, const int* unused,
                                               qbr_complex_double* y, const int* unused2, qbr_complex_double* z,
                                               const int* unused3, const qbr_complex_double* tau,
                                               const qbr_complex_double* v2, const qbr_complex_double* v3);
/* C := H * C for the side L, else C * H; no element of v is taken for granted. `work` has an element for each column of
 * C, or row on the right side. Orders of H up to 10 do without it. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlarfx(const char* side, const int* m, const int* n, const double* v,
                                                const double* tau, double* c, const int* ldc, double* work);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_clarfx(const char* side, const int* m, const int* n,
                                                const qbr_complex_float* v, const qbr_complex_float* tau,
                                                qbr_complex_float* c, const int* ldc, qbr_complex_float* work);
/* A := A * H1 * H2, or A * H1^H * H2^H for complex elements, with m rows and n + 1 columns, n > 1. A column of v holds
 * tau and then the vector behind its 1, which belongs to column 1 of A (from 0) for H1 and to column 0 for H2. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dapply_2hv(double* a, const double* v, const int* n, const int* m,
                                                    const int* lda, const int* ldv);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zapply_2hv(qbr_complex_double* a, const qbr_complex_double* v, const int* n,
                                                    const int* m, const int* lda, const int* ldv);

/* ---- Steps of larger routines ---- */

/* Finds root i (from 1) of 1 / rho + sum(z^2 / (d^2 - sigma^2)) = 0. d ascends; `delta` and `work` get d - sigma and
 * d + sigma, or 1 where n is 1. info is 1 if it does not converge. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slasd4(const int* n, const int* i, const float* d, const float* z,
                                                float* delta, const float* rho, float* sigma, float* work, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlasd4(const int* n, const int* i, const double* d, const double* z,
                                                double* delta, const double* rho, double* sigma, double* work,
                                                int* info);
/* The k singular values d and vectors u, vt of a merged problem from those of its halves with nl and nr rows, u2 and
 * vt2. Their columns and rows come in groups: one that belongs to both halves, then ctot[0] of the upper half, ctot[1]
 * of the lower one and ctot[2] of both; idxc[j] is the place of number j in dsigma and z, from 1. q is a work matrix.
 * info is that of lasd4 or the negative position of a bad argument. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slasd3(const int* nl, const int* nr, const int* sqre, const int* k, float* d,
                                                float* q, const int* ldq, float* dsigma, float* u, const int* ldu,
                                                const float* u2, const int* ldu2, float* vt, const int* ldvt,
                                                float* vt2, const int* ldvt2, const int* idxc, const int* ctot,
                                                float* z, int* info);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlasd3(const int* nl, const int* nr, const int* sqre, const int* k, double* d,
                                                double* q, const int* ldq, double* dsigma, double* u, const int* ldu,
                                                const double* u2, const int* ldu2, double* vt, const int* ldvt,
                                                double* vt2, const int* ldvt2, const int* idxc, const int* ctot,
                                                double* z, int* info);
/* Operations that keep to an end block of a symmetric or Hermitian matrix: the last nb columns of a stored upper
 * triangle or the first nb of a lower one. Vectors have a step of 1. Here y := beta * y + alpha * A * x, where A has
 * only its rows and columns of the block and zeros elsewhere. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_ssymv_nb(const char* uplo, const int* n, const int* nb, const float* alpha,
                                                  const float* a, const int* lda, const float* x, const int* unused,
                                                  const float* beta, float* y);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dsymv_nb(const char* uplo, const int* n, const int* nb, const double* alpha,
                                                  const double* a, const int* lda, const double* x, const int* unused,
                                                  const double* beta, double* y);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_chemv_nb(const char* uplo, const int* n, const int* nb,
                                                  const qbr_complex_float* alpha, const qbr_complex_float* a,
                                                  const int* lda, const qbr_complex_float* x, const int* unused,
                                                  const qbr_complex_float* beta, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zhemv_nb(const char* uplo, const int* n, const int* nb,
                                                  const qbr_complex_double* alpha, const qbr_complex_double* a,
                                                  const int* lda, const qbr_complex_double* x, const int* unused,
                                                  const qbr_complex_double* beta, qbr_complex_double* y);
/* The same block of A := alpha * x * y^H + conj(alpha) * y * x^H + A */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_ssyr2_nb(const char* uplo, const int* n, const int* nb, const float* alpha,
                                                  const float* x, const int* unused, const float* y, const int* unused2,
                                                  float* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dsyr2_nb(const char* uplo, const int* n, const int* nb, const double* alpha,
                                                  const double* x, const int* unused, const double* y,
                                                  const int* unused2, double* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cher2_nb(const char* uplo, const int* n, const int* nb,
                                                  const qbr_complex_float* alpha, const qbr_complex_float* x,
                                                  const int* unused, const qbr_complex_float* y, const int* unused2,
                                                  qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zher2_nb(const char* uplo, const int* n, const int* nb,
                                                  const qbr_complex_double* alpha, const qbr_complex_double* x,
                                                  const int* unused, const qbr_complex_double* y, const int* unused2,
                                                  qbr_complex_double* a, const int* lda);
/* The same block of C := C - A * B^H - B * A^H. A and B have k columns. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_ssyr2k_nb(const char* uplo, const char* unused, const int* n, const int* k,
                                                   const int* nb, const float* unused2, const float* a, const int* lda,
                                                   const float* b, const int* ldb, const float* unused3, float* c,
                                                   const int* ldc);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dsyr2k_nb(const char* uplo, const char* unused, const int* n, const int* k,
                                                   const int* nb, const double* unused2, const double* a,
                                                   const int* lda, const double* b, const int* ldb,
                                                   const double* unused3, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cher2k_nb(const char* uplo, const char* unused, const int* n, const int* k,
                                                   const int* nb, const qbr_complex_float* unused2,
                                                   const qbr_complex_float* a, const int* lda,
                                                   const qbr_complex_float* b, const int* ldb,
                                                   const qbr_complex_float* unused3, qbr_complex_float* c,
                                                   const int* ldc);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zher2k_nb(const char* uplo, const char* unused, const int* n, const int* k,
                                                   const int* nb, const qbr_complex_double* unused2,
                                                   const qbr_complex_double* a, const int* lda,
                                                   const qbr_complex_double* b, const int* ldb,
                                                   const qbr_complex_double* unused3, qbr_complex_double* c,
                                                   const int* ldc);
/* A := alpha * x * x^T + A, A a packed symmetric matrix. Letters other than U name the lower triangle. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cspr(const char* uplo, const int* n, const qbr_complex_float* alpha,
                                              const qbr_complex_float* x, const int* incx, qbr_complex_float* a);
/* B := alpha * A + beta * B in one triangle of m by n matrices, also where beta is 0. In lacpy3 B has only this
 * triangle, column after column. Letters other than U and L name none. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slacpy2(const char* uplo, const int* m, const int* n, const float* a,
                                                 const int* lda, const float* alpha, float* b, const int* ldb,
                                                 const float* beta);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlacpy2(const char* uplo, const int* m, const int* n, const double* a,
                                                 const int* lda, const double* alpha, double* b, const int* ldb,
                                                 const double* beta);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_clacpy2(const char* uplo, const int* m, const int* n,
                                                 const qbr_complex_float* a, const int* lda,
                                                 const qbr_complex_float* alpha, qbr_complex_float* b, const int* ldb,
                                                 const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zlacpy2(const char* uplo, const int* m, const int* n,
                                                 const qbr_complex_double* a, const int* lda,
                                                 const qbr_complex_double* alpha, qbr_complex_double* b, const int* ldb,
                                                 const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_slacpy3(const char* uplo, const int* m, const int* n, const float* a,
                                                 const int* lda, const float* alpha, float* b, const float* beta);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dlacpy3(const char* uplo, const int* m, const int* n, const double* a,
                                                 const int* lda, const double* alpha, double* b, const double* beta);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_clacpy3(const char* uplo, const int* m, const int* n,
                                                 const qbr_complex_float* a, const int* lda,
                                                 const qbr_complex_float* alpha, qbr_complex_float* b,
                                                 const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zlacpy3(const char* uplo, const int* m, const int* n,
                                                 const qbr_complex_double* a, const int* lda,
                                                 const qbr_complex_double* alpha, qbr_complex_double* b,
                                                 const qbr_complex_double* beta);

/* ---- Batches of small matrices in packs, which qbr/kernels/blas.h describes and makes. info is always 0. ---- */

/* A = L * L^H or U^H * U, A = L * U without exchanges, the inverse from that, A = Q * R. All arrays hold whole packs,
 * tau too, with min(m, n) elements in each; places without a matrix may hold anything afterwards. */
QBR_API void QBR_CALL qbr_lapack_ps_avx2_spotrf_compact_ps(const int* layout, const int* uplo, const int* n, float* ap,
                                                           const int* ldap, int* info, const int* format,
                                                           const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dpotrf_compact_ps(const int* layout, const int* uplo, const int* n, double* ap,
                                                           const int* ldap, int* info, const int* format,
                                                           const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cpotrf_compact_ps(const int* layout, const int* uplo, const int* n, float* ap,
                                                           const int* ldap, int* info, const int* format,
                                                           const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zpotrf_compact_ps(const int* layout, const int* uplo, const int* n, double* ap,
                                                           const int* ldap, int* info, const int* format,
                                                           const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgetrfnp_compact_ps(const int* layout, const int* m, const int* n, float* ap,
                                                             const int* ldap, int* info, const int* format,
                                                             const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgetrfnp_compact_ps(const int* layout, const int* m, const int* n, double* ap,
                                                             const int* ldap, int* info, const int* format,
                                                             const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgetrfnp_compact_ps(const int* layout, const int* m, const int* n, float* ap,
                                                             const int* ldap, int* info, const int* format,
                                                             const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgetrfnp_compact_ps(const int* layout, const int* m, const int* n, double* ap,
                                                             const int* ldap, int* info, const int* format,
                                                             const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgetrinp_compact_ps(const int* layout, const int* n, float* ap,
                                                             const int* ldap, float* work, const int* lwork, int* info,
                                                             const int* format, const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgetrinp_compact_ps(const int* layout, const int* n, double* ap,
                                                             const int* ldap, double* work, const int* lwork, int* info,
                                                             const int* format, const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgetrinp_compact_ps(const int* layout, const int* n, float* ap,
                                                             const int* ldap, float* work, const int* lwork, int* info,
                                                             const int* format, const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgetrinp_compact_ps(const int* layout, const int* n, double* ap,
                                                             const int* ldap, double* work, const int* lwork, int* info,
                                                             const int* format, const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_sgeqrf_compact_ps(const int* layout, const int* m, const int* n, float* ap,
                                                           const int* ldap, float* tau, float* work, const int* lwork,
                                                           int* info, const int* format, const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_dgeqrf_compact_ps(const int* layout, const int* m, const int* n, double* ap,
                                                           const int* ldap, double* tau, double* work, const int* lwork,
                                                           int* info, const int* format, const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_cgeqrf_compact_ps(const int* layout, const int* m, const int* n, float* ap,
                                                           const int* ldap, float* tau, float* work, const int* lwork,
                                                           int* info, const int* format, const int* nm);
QBR_API void QBR_CALL qbr_lapack_ps_avx2_zgeqrf_compact_ps(const int* layout, const int* m, const int* n, double* ap,
                                                           const int* ldap, double* tau, double* work, const int* lwork,
                                                           int* info, const int* format, const int* nm);

#endif
