/* LU factors of dense matrices, and solves with them. Conventions are those of blas.h. Least squares, Cholesky factors,
 * inverses, eigenvalues and singular values are in kernels/lapack.h.
 *
 * `info` is 0, -i where argument i is illegal, which is also reported and leaves everything as it was, or i where pivot
 * i is 0: then the factors are complete, but there is nothing to solve with. All routines may run in several threads at
 * once.
 */
#ifndef QBR_LAPACK_H
#define QBR_LAPACK_H

#include "types.h"

/* A = P * L * U: the factors take A's place. ipiv has min(m, n) elements: row i changed places with row ipiv[i],
 * counted from 1. */
QBR_API void QBR_CALL qbr_lapack_sgetrf(const int* m, const int* n, float* a, const int* lda, int* ipiv, int* info);
QBR_API void QBR_CALL qbr_lapack_dgetrf(const int* m, const int* n, double* a, const int* lda, int* ipiv, int* info);
QBR_API void QBR_CALL qbr_lapack_cgetrf(const int* m, const int* n, qbr_complex_float* a, const int* lda, int* ipiv,
                                        int* info);
QBR_API void QBR_CALL qbr_lapack_zgetrf(const int* m, const int* n, qbr_complex_double* a, const int* lda, int* ipiv,
                                        int* info);
/* Solves op(A) * X = B with these factors; B becomes X. */
QBR_API void QBR_CALL qbr_lapack_sgetrs(const char* trans, const int* n, const int* nrhs, const float* a,
                                        const int* lda, const int* ipiv, float* b, const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_dgetrs(const char* trans, const int* n, const int* nrhs, const double* a,
                                        const int* lda, const int* ipiv, double* b, const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_cgetrs(const char* trans, const int* n, const int* nrhs, const qbr_complex_float* a,
                                        const int* lda, const int* ipiv, qbr_complex_float* b, const int* ldb,
                                        int* info);
QBR_API void QBR_CALL qbr_lapack_zgetrs(const char* trans, const int* n, const int* nrhs, const qbr_complex_double* a,
                                        const int* lda, const int* ipiv, qbr_complex_double* b, const int* ldb,
                                        int* info);

/* The same for a tridiagonal matrix that needs no exchanges. Its diagonals are dl, d and du, from the lowest to the
 * highest, with n - 1, n and n - 1 elements; the factors take the place of dl and d. They end at a pivot that is 0 or
 * NaN, whose row info names. */
QBR_API void QBR_CALL qbr_lapack_sdttrfb(const int* n, float* dl, float* d, const float* du, int* info);
QBR_API void QBR_CALL qbr_lapack_ddttrfb(const int* n, double* dl, double* d, const double* du, int* info);
QBR_API void QBR_CALL qbr_lapack_cdttrfb(const int* n, qbr_complex_float* dl, qbr_complex_float* d,
                                         const qbr_complex_float* du, int* info);
QBR_API void QBR_CALL qbr_lapack_zdttrfb(const int* n, qbr_complex_double* dl, qbr_complex_double* d,
                                         const qbr_complex_double* du, int* info);
QBR_API void QBR_CALL qbr_lapack_sdttrsb(const char* trans, const int* n, const int* nrhs, const float* dl,
                                         const float* d, const float* du, float* b, const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_ddttrsb(const char* trans, const int* n, const int* nrhs, const double* dl,
                                         const double* d, const double* du, double* b, const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_cdttrsb(const char* trans, const int* n, const int* nrhs, const qbr_complex_float* dl,
                                         const qbr_complex_float* d, const qbr_complex_float* du, qbr_complex_float* b,
                                         const int* ldb, int* info);
QBR_API void QBR_CALL qbr_lapack_zdttrsb(const char* trans, const int* n, const int* nrhs, const qbr_complex_double* dl,
                                         const qbr_complex_double* d, const qbr_complex_double* du,
                                         qbr_complex_double* b, const int* ldb, int* info);

/* Root i (1 or 2) of the secular equation 1/rho + sum(z^2 / (d^2 - sigma^2)) = 0 with two poles 0 <= d[0] < d[1]. delta
 * and work get d - sigma and d + sigma. */
QBR_API void QBR_CALL qbr_lapack_slasd5(const int* i, const float* d, const float* z, float* delta, const float* rho,
                                        float* sigma, float* work);
QBR_API void QBR_CALL qbr_lapack_dlasd5(const int* i, const double* d, const double* z, double* delta,
                                        const double* rho, double* sigma, double* work);
/* The zero t nearest to 0 of c + sum(weights / (poles - t)) with three poles. It lies between the last two or, where
 * origin_left is 0, between the first two. `value` is that at 0; info is 0 unless it fails. `iteration` and c are not
 * read. */
QBR_API void QBR_CALL qbr_lapack_slaed6(const int* iteration, const int* origin_left, const float* c,
                                        const float* poles, const float* weights, const float* value, float* t,
                                        int* info);
QBR_API void QBR_CALL qbr_lapack_dlaed6(const int* iteration, const int* origin_left, const double* c,
                                        const double* poles, const double* weights, const double* value, double* t,
                                        int* info);

#endif
