/* Dense vectors and matrices: the BLAS, under the names qbr_blas_dgemm and so on, with s for float, d double, c and z
 * complex elements.
 *
 * Every argument goes by address. Letters may have either case:
 *
 *   trans     op(A) is N A itself, T transposed, C transposed and conjugated
 *   uplo      the triangle that counts, U upper, L lower: the other one is neither read nor written
 *   diag      its diagonal: N as stored, U all ones
 *   side      where A stands in a product: L on the left, R on the right
 *
 * Matrices lie by columns:
 *
 *   full      element (i, j) is a[i + j * lda], and lda is at least the number of rows
 *   band      a[ku + i - j + j * lda] with ku diagonals above the main one; lda is at least the number of diagonals. Of
 *             one triangle with k diagonals beside the main one, ku is k for the upper and 0 for the lower.
 *   packed    one triangle, column after column, n (n + 1) / 2 elements
 *
 * One that lies by rows is its transposed by columns: C := A * B for such matrices is C^T := B^T * A^T, with B as the
 * first operand and n before m. The diagonal of a Hermitian matrix counts as real.
 *
 * x with the step incx has the elements x[0], x[incx] ..; with a negative step it begins at its end, but scal does
 * nothing, and sums of magnitudes and places of elements are 0. Where beta is 0 the result need not be set before. The
 * result of a product must not overlap its operands. An illegal argument is reported by its position (services.h), and
 * nothing is written. All routines may run in several threads at once.
 */
#ifndef QBR_BLAS_H
#define QBR_BLAS_H

#include "types.h"

/* x and y change places */
QBR_API void QBR_CALL qbr_blas_sswap(const int* n, float* x, const int* incx, float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_dswap(const int* n, double* x, const int* incx, double* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_cswap(const int* n, qbr_complex_float* x, const int* incx, qbr_complex_float* y,
                                     const int* incy);
QBR_API void QBR_CALL qbr_blas_zswap(const int* n, qbr_complex_double* x, const int* incx, qbr_complex_double* y,
                                     const int* incy);
/* y := x */
QBR_API void QBR_CALL qbr_blas_scopy(const int* n, const float* x, const int* incx, float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_dcopy(const int* n, const double* x, const int* incx, double* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_ccopy(const int* n, const qbr_complex_float* x, const int* incx, qbr_complex_float* y,
                                     const int* incy);
QBR_API void QBR_CALL qbr_blas_zcopy(const int* n, const qbr_complex_double* x, const int* incx, qbr_complex_double* y,
                                     const int* incy);
/* x := alpha * x */
QBR_API void QBR_CALL qbr_blas_sscal(const int* n, const float* alpha, float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_dscal(const int* n, const double* alpha, double* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_cscal(const int* n, const qbr_complex_float* alpha, qbr_complex_float* x,
                                     const int* incx);
QBR_API void QBR_CALL qbr_blas_zscal(const int* n, const qbr_complex_double* alpha, qbr_complex_double* x,
                                     const int* incx);
QBR_API void QBR_CALL qbr_blas_csscal(const int* n, const float* alpha, qbr_complex_float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_zdscal(const int* n, const double* alpha, qbr_complex_double* x, const int* incx);
/* y := alpha * x + y */
QBR_API void QBR_CALL qbr_blas_saxpy(const int* n, const float* alpha, const float* x, const int* incx, float* y,
                                     const int* incy);
QBR_API void QBR_CALL qbr_blas_daxpy(const int* n, const double* alpha, const double* x, const int* incx, double* y,
                                     const int* incy);
QBR_API void QBR_CALL qbr_blas_caxpy(const int* n, const qbr_complex_float* alpha, const qbr_complex_float* x,
                                     const int* incx, qbr_complex_float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_zaxpy(const int* n, const qbr_complex_double* alpha, const qbr_complex_double* x,
                                     const int* incx, qbr_complex_double* y, const int* incy);
/* y := alpha * x + beta * y */
QBR_API void QBR_CALL qbr_blas_saxpby(const int* n, const float* alpha, const float* x, const int* incx,
                                      const float* beta, float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_daxpby(const int* n, const double* alpha, const double* x, const int* incx,
                                      const double* beta, double* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_caxpby(const int* n, const qbr_complex_float* alpha, const qbr_complex_float* x,
                                      const int* incx, const qbr_complex_float* beta, qbr_complex_float* y,
                                      const int* incy);
QBR_API void QBR_CALL qbr_blas_zaxpby(const int* n, const qbr_complex_double* alpha, const qbr_complex_double* x,
                                      const int* incx, const qbr_complex_double* beta, qbr_complex_double* y,
                                      const int* incy);
/* The place, from 1, of the element with the largest |re| + |im|; 0 if n or incx is below 1 */
QBR_API int QBR_CALL qbr_blas_isamax(const int* n, const float* x, const int* incx);
QBR_API int QBR_CALL qbr_blas_idamax(const int* n, const double* x, const int* incx);
QBR_API int QBR_CALL qbr_blas_icamax(const int* n, const qbr_complex_float* x, const int* incx);
QBR_API int QBR_CALL qbr_blas_izamax(const int* n, const qbr_complex_double* x, const int* incx);
/* The place, from 1, of the element with the smallest |re| + |im|, likewise */
QBR_API int QBR_CALL qbr_blas_isamin(const int* n, const float* x, const int* incx);
QBR_API int QBR_CALL qbr_blas_idamin(const int* n, const double* x, const int* incx);
QBR_API int QBR_CALL qbr_blas_icamin(const int* n, const qbr_complex_float* x, const int* incx);
QBR_API int QBR_CALL qbr_blas_izamin(const int* n, const qbr_complex_double* x, const int* incx);
/* y[places] := alpha * x + y[places]; places count from 1 */
QBR_API void QBR_CALL qbr_blas_saxpyi(const int* n, const float* alpha, const float* x, const int* places, float* y);
QBR_API void QBR_CALL qbr_blas_daxpyi(const int* n, const double* alpha, const double* x, const int* places, double* y);
QBR_API void QBR_CALL qbr_blas_caxpyi(const int* n, const qbr_complex_float* alpha, const qbr_complex_float* x,
                                      const int* places, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_blas_zaxpyi(const int* n, const qbr_complex_double* alpha, const qbr_complex_double* x,
                                      const int* places, qbr_complex_double* y);
/* x := y[places] */
QBR_API void QBR_CALL qbr_blas_sgthr(const int* n, const float* y, float* x, const int* places);
QBR_API void QBR_CALL qbr_blas_dgthr(const int* n, const double* y, double* x, const int* places);
QBR_API void QBR_CALL qbr_blas_cgthr(const int* n, const qbr_complex_float* y, qbr_complex_float* x, const int* places);
QBR_API void QBR_CALL qbr_blas_zgthr(const int* n, const qbr_complex_double* y, qbr_complex_double* x,
                                     const int* places);
/* x := y[places], which become 0 */
QBR_API void QBR_CALL qbr_blas_sgthrz(const int* n, float* y, float* x, const int* places);
QBR_API void QBR_CALL qbr_blas_dgthrz(const int* n, double* y, double* x, const int* places);
QBR_API void QBR_CALL qbr_blas_cgthrz(const int* n, qbr_complex_float* y, qbr_complex_float* x, const int* places);
QBR_API void QBR_CALL qbr_blas_zgthrz(const int* n, qbr_complex_double* y, qbr_complex_double* x, const int* places);
/* y[places] := x */
QBR_API void QBR_CALL qbr_blas_ssctr(const int* n, const float* x, const int* places, float* y);
QBR_API void QBR_CALL qbr_blas_dsctr(const int* n, const double* x, const int* places, double* y);
QBR_API void QBR_CALL qbr_blas_csctr(const int* n, const qbr_complex_float* x, const int* places, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_blas_zsctr(const int* n, const qbr_complex_double* x, const int* places,
                                     qbr_complex_double* y);
/* x . y */
QBR_API float QBR_CALL qbr_blas_sdot(const int* n, const float* x, const int* incx, const float* y, const int* incy);
QBR_API double QBR_CALL qbr_blas_ddot(const int* n, const double* x, const int* incx, const double* y, const int* incy);
/* x . y[places] */
QBR_API float QBR_CALL qbr_blas_sdoti(const int* n, const float* x, const int* places, const float* y);
QBR_API double QBR_CALL qbr_blas_ddoti(const int* n, const double* x, const int* places, const double* y);
/* *result := x . y */
QBR_API void QBR_CALL qbr_blas_cdotu(qbr_complex_float* result, const int* n, const qbr_complex_float* x,
                                     const int* incx, const qbr_complex_float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_zdotu(qbr_complex_double* result, const int* n, const qbr_complex_double* x,
                                     const int* incx, const qbr_complex_double* y, const int* incy);
/* *result := conj(x) . y */
QBR_API void QBR_CALL qbr_blas_cdotc(qbr_complex_float* result, const int* n, const qbr_complex_float* x,
                                     const int* incx, const qbr_complex_float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_zdotc(qbr_complex_double* result, const int* n, const qbr_complex_double* x,
                                     const int* incx, const qbr_complex_double* y, const int* incy);
/* *result := x . y[places] */
QBR_API void QBR_CALL qbr_blas_cdotui(qbr_complex_float* result, const int* n, const qbr_complex_float* x,
                                      const int* places, const qbr_complex_float* y);
QBR_API void QBR_CALL qbr_blas_zdotui(qbr_complex_double* result, const int* n, const qbr_complex_double* x,
                                      const int* places, const qbr_complex_double* y);
/* *result := conj(x) . y[places] */
QBR_API void QBR_CALL qbr_blas_cdotci(qbr_complex_float* result, const int* n, const qbr_complex_float* x,
                                      const int* places, const qbr_complex_float* y);
QBR_API void QBR_CALL qbr_blas_zdotci(qbr_complex_double* result, const int* n, const qbr_complex_double* x,
                                      const int* places, const qbr_complex_double* y);
/* Products and sum in double */
QBR_API double QBR_CALL qbr_blas_dsdot(const int* n, const float* x, const int* incx, const float* y, const int* incy);
/* The same, with `start` added and rounded at the end */
QBR_API float QBR_CALL qbr_blas_sdsdot(const int* n, const float* start, const float* x, const int* incx,
                                       const float* y, const int* incy);
/* The sum of |re| + |im| */
QBR_API float QBR_CALL qbr_blas_sasum(const int* n, const float* x, const int* incx);
QBR_API double QBR_CALL qbr_blas_dasum(const int* n, const double* x, const int* incx);
QBR_API float QBR_CALL qbr_blas_scasum(const int* n, const qbr_complex_float* x, const int* incx);
QBR_API double QBR_CALL qbr_blas_dzasum(const int* n, const qbr_complex_double* x, const int* incx);
/* The length of x */
QBR_API float QBR_CALL qbr_blas_snrm2(const int* n, const float* x, const int* incx);
QBR_API double QBR_CALL qbr_blas_dnrm2(const int* n, const double* x, const int* incx);
QBR_API float QBR_CALL qbr_blas_scnrm2(const int* n, const qbr_complex_float* x, const int* incx);
QBR_API double QBR_CALL qbr_blas_dznrm2(const int* n, const qbr_complex_double* x, const int* incx);
/* |re| + |im| */
QBR_API float QBR_CALL qbr_blas_scabs1(const qbr_complex_float* x);
QBR_API double QBR_CALL qbr_blas_dcabs1(const qbr_complex_double* x);
/* x, y := c * x + s * y, c * y - conj(s) * x */
QBR_API void QBR_CALL qbr_blas_srot(const int* n, float* x, const int* incx, float* y, const int* incy, const float* c,
                                    const float* s);
QBR_API void QBR_CALL qbr_blas_drot(const int* n, double* x, const int* incx, double* y, const int* incy,
                                    const double* c, const double* s);
QBR_API void QBR_CALL qbr_blas_crot(const int* n, qbr_complex_float* x, const int* incx, qbr_complex_float* y,
                                    const int* incy, const float* c, const qbr_complex_float* s);
QBR_API void QBR_CALL qbr_blas_csrot(const int* n, qbr_complex_float* x, const int* incx, qbr_complex_float* y,
                                     const int* incy, const float* c, const float* s);
QBR_API void QBR_CALL qbr_blas_zrot(const int* n, qbr_complex_double* x, const int* incx, qbr_complex_double* y,
                                    const int* incy, const double* c, const qbr_complex_double* s);
QBR_API void QBR_CALL qbr_blas_zdrot(const int* n, qbr_complex_double* x, const int* incx, qbr_complex_double* y,
                                     const int* incy, const double* c, const double* s);
/* The same for x and y[places] */
QBR_API void QBR_CALL qbr_blas_sroti(const int* n, float* x, const int* places, float* y, const float* c,
                                     const float* s);
QBR_API void QBR_CALL qbr_blas_droti(const int* n, double* x, const int* places, double* y, const double* c,
                                     const double* s);
/* The rotation that takes (a, b) to (r, 0); a := r. The real ones write to b, too. */
QBR_API void QBR_CALL qbr_blas_srotg(float* a, float* b, float* c, float* s);
QBR_API void QBR_CALL qbr_blas_drotg(double* a, double* b, double* c, double* s);
QBR_API void QBR_CALL qbr_blas_crotg(qbr_complex_float* a, const qbr_complex_float* b, float* c, qbr_complex_float* s);
QBR_API void QBR_CALL qbr_blas_zrotg(qbr_complex_double* a, const qbr_complex_double* b, double* c,
                                     qbr_complex_double* s);
/* x, y := h11 * x + h12 * y, h21 * x + h22 * y, where param is {flag, h11, h21, h12, h22}. With the flag -1 all of them
 * count, with 0 h11 and h22 are 1, with 1 h12 is 1 and h21 is -1, and with -2 nothing happens. */
QBR_API void QBR_CALL qbr_blas_srotm(const int* n, float* x, const int* incx, float* y, const int* incy,
                                     const float* param);
QBR_API void QBR_CALL qbr_blas_drotm(const int* n, double* x, const int* incx, double* y, const int* incy,
                                     const double* param);
/* Makes one for sqrt(d1) * x1 and sqrt(d2) * y1: it takes (x1, y1) to (x1, 0), with a new x1, d1 and d2 */
QBR_API void QBR_CALL qbr_blas_srotmg(float* d1, float* d2, float* x1, const float* y1, float* param);
QBR_API void QBR_CALL qbr_blas_drotmg(double* d1, double* d2, double* x1, const double* y1, double* param);
/* y := alpha * op(A) * x + beta * y, where A itself has m rows and n columns */
QBR_API void QBR_CALL qbr_blas_sgemv(const char* trans, const int* m, const int* n, const float* alpha, const float* a,
                                     const int* lda, const float* x, const int* incx, const float* beta, float* y,
                                     const int* incy);
QBR_API void QBR_CALL qbr_blas_dgemv(const char* trans, const int* m, const int* n, const double* alpha,
                                     const double* a, const int* lda, const double* x, const int* incx,
                                     const double* beta, double* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_cgemv(const char* trans, const int* m, const int* n, const qbr_complex_float* alpha,
                                     const qbr_complex_float* a, const int* lda, const qbr_complex_float* x,
                                     const int* incx, const qbr_complex_float* beta, qbr_complex_float* y,
                                     const int* incy);
QBR_API void QBR_CALL qbr_blas_zgemv(const char* trans, const int* m, const int* n, const qbr_complex_double* alpha,
                                     const qbr_complex_double* a, const int* lda, const qbr_complex_double* x,
                                     const int* incx, const qbr_complex_double* beta, qbr_complex_double* y,
                                     const int* incy);
/* The same for a band matrix with kl diagonals below and ku above the main one */
QBR_API void QBR_CALL qbr_blas_sgbmv(const char* trans, const int* m, const int* n, const int* kl, const int* ku,
                                     const float* alpha, const float* a, const int* lda, const float* x,
                                     const int* incx, const float* beta, float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_dgbmv(const char* trans, const int* m, const int* n, const int* kl, const int* ku,
                                     const double* alpha, const double* a, const int* lda, const double* x,
                                     const int* incx, const double* beta, double* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_cgbmv(const char* trans, const int* m, const int* n, const int* kl, const int* ku,
                                     const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                     const qbr_complex_float* x, const int* incx, const qbr_complex_float* beta,
                                     qbr_complex_float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_zgbmv(const char* trans, const int* m, const int* n, const int* kl, const int* ku,
                                     const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                     const qbr_complex_double* x, const int* incx, const qbr_complex_double* beta,
                                     qbr_complex_double* y, const int* incy);
/* y := alpha * A * x + beta * y for a symmetric A */
QBR_API void QBR_CALL qbr_blas_ssymv(const char* uplo, const int* n, const float* alpha, const float* a, const int* lda,
                                     const float* x, const int* incx, const float* beta, float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_dsymv(const char* uplo, const int* n, const double* alpha, const double* a,
                                     const int* lda, const double* x, const int* incx, const double* beta, double* y,
                                     const int* incy);
/* The same for a band with k diagonals beside the main one */
QBR_API void QBR_CALL qbr_blas_ssbmv(const char* uplo, const int* n, const int* k, const float* alpha, const float* a,
                                     const int* lda, const float* x, const int* incx, const float* beta, float* y,
                                     const int* incy);
QBR_API void QBR_CALL qbr_blas_dsbmv(const char* uplo, const int* n, const int* k, const double* alpha, const double* a,
                                     const int* lda, const double* x, const int* incx, const double* beta, double* y,
                                     const int* incy);
/* The same for a packed triangle */
QBR_API void QBR_CALL qbr_blas_sspmv(const char* uplo, const int* n, const float* alpha, const float* a, const float* x,
                                     const int* incx, const float* beta, float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_dspmv(const char* uplo, const int* n, const double* alpha, const double* a,
                                     const double* x, const int* incx, const double* beta, double* y, const int* incy);
/* The same for a Hermitian matrix */
QBR_API void QBR_CALL qbr_blas_chemv(const char* uplo, const int* n, const qbr_complex_float* alpha,
                                     const qbr_complex_float* a, const int* lda, const qbr_complex_float* x,
                                     const int* incx, const qbr_complex_float* beta, qbr_complex_float* y,
                                     const int* incy);
QBR_API void QBR_CALL qbr_blas_zhemv(const char* uplo, const int* n, const qbr_complex_double* alpha,
                                     const qbr_complex_double* a, const int* lda, const qbr_complex_double* x,
                                     const int* incx, const qbr_complex_double* beta, qbr_complex_double* y,
                                     const int* incy);
/* .. in a band */
QBR_API void QBR_CALL qbr_blas_chbmv(const char* uplo, const int* n, const int* k, const qbr_complex_float* alpha,
                                     const qbr_complex_float* a, const int* lda, const qbr_complex_float* x,
                                     const int* incx, const qbr_complex_float* beta, qbr_complex_float* y,
                                     const int* incy);
QBR_API void QBR_CALL qbr_blas_zhbmv(const char* uplo, const int* n, const int* k, const qbr_complex_double* alpha,
                                     const qbr_complex_double* a, const int* lda, const qbr_complex_double* x,
                                     const int* incx, const qbr_complex_double* beta, qbr_complex_double* y,
                                     const int* incy);
/* .. packed */
QBR_API void QBR_CALL qbr_blas_chpmv(const char* uplo, const int* n, const qbr_complex_float* alpha,
                                     const qbr_complex_float* a, const qbr_complex_float* x, const int* incx,
                                     const qbr_complex_float* beta, qbr_complex_float* y, const int* incy);
QBR_API void QBR_CALL qbr_blas_zhpmv(const char* uplo, const int* n, const qbr_complex_double* alpha,
                                     const qbr_complex_double* a, const qbr_complex_double* x, const int* incx,
                                     const qbr_complex_double* beta, qbr_complex_double* y, const int* incy);
/* x := op(A) * x for a triangular A */
QBR_API void QBR_CALL qbr_blas_strmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const float* a, const int* lda, float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_dtrmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const double* a, const int* lda, double* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ctrmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const qbr_complex_float* a, const int* lda, qbr_complex_float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ztrmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const qbr_complex_double* a, const int* lda, qbr_complex_double* x,
                                     const int* incx);
/* The same for a band with k diagonals beside the main one */
QBR_API void QBR_CALL qbr_blas_stbmv(const char* uplo, const char* trans, const char* diag, const int* n, const int* k,
                                     const float* a, const int* lda, float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_dtbmv(const char* uplo, const char* trans, const char* diag, const int* n, const int* k,
                                     const double* a, const int* lda, double* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ctbmv(const char* uplo, const char* trans, const char* diag, const int* n, const int* k,
                                     const qbr_complex_float* a, const int* lda, qbr_complex_float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ztbmv(const char* uplo, const char* trans, const char* diag, const int* n, const int* k,
                                     const qbr_complex_double* a, const int* lda, qbr_complex_double* x,
                                     const int* incx);
/* The same for a packed triangle */
QBR_API void QBR_CALL qbr_blas_stpmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const float* a, float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_dtpmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const double* a, double* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ctpmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const qbr_complex_float* a, qbr_complex_float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ztpmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const qbr_complex_double* a, qbr_complex_double* x, const int* incx);
/* Solves op(A) * x = b; x holds b before */
QBR_API void QBR_CALL qbr_blas_strsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const float* a, const int* lda, float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_dtrsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const double* a, const int* lda, double* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ctrsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const qbr_complex_float* a, const int* lda, qbr_complex_float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ztrsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const qbr_complex_double* a, const int* lda, qbr_complex_double* x,
                                     const int* incx);
/* The same for a band with k diagonals beside the main one */
QBR_API void QBR_CALL qbr_blas_stbsv(const char* uplo, const char* trans, const char* diag, const int* n, const int* k,
                                     const float* a, const int* lda, float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_dtbsv(const char* uplo, const char* trans, const char* diag, const int* n, const int* k,
                                     const double* a, const int* lda, double* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ctbsv(const char* uplo, const char* trans, const char* diag, const int* n, const int* k,
                                     const qbr_complex_float* a, const int* lda, qbr_complex_float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ztbsv(const char* uplo, const char* trans, const char* diag, const int* n, const int* k,
                                     const qbr_complex_double* a, const int* lda, qbr_complex_double* x,
                                     const int* incx);
/* The same for a packed triangle */
QBR_API void QBR_CALL qbr_blas_stpsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const float* a, float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_dtpsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const double* a, double* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ctpsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const qbr_complex_float* a, qbr_complex_float* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_ztpsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                     const qbr_complex_double* a, qbr_complex_double* x, const int* incx);
/* A := alpha * x * y^T + A */
QBR_API void QBR_CALL qbr_blas_sger(const int* m, const int* n, const float* alpha, const float* x, const int* incx,
                                    const float* y, const int* incy, float* a, const int* lda);
QBR_API void QBR_CALL qbr_blas_dger(const int* m, const int* n, const double* alpha, const double* x, const int* incx,
                                    const double* y, const int* incy, double* a, const int* lda);
/* A := alpha * x * y^T + A */
QBR_API void QBR_CALL qbr_blas_cgeru(const int* m, const int* n, const qbr_complex_float* alpha,
                                     const qbr_complex_float* x, const int* incx, const qbr_complex_float* y,
                                     const int* incy, qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_blas_zgeru(const int* m, const int* n, const qbr_complex_double* alpha,
                                     const qbr_complex_double* x, const int* incx, const qbr_complex_double* y,
                                     const int* incy, qbr_complex_double* a, const int* lda);
/* A := alpha * x * y^H + A */
QBR_API void QBR_CALL qbr_blas_cgerc(const int* m, const int* n, const qbr_complex_float* alpha,
                                     const qbr_complex_float* x, const int* incx, const qbr_complex_float* y,
                                     const int* incy, qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_blas_zgerc(const int* m, const int* n, const qbr_complex_double* alpha,
                                     const qbr_complex_double* x, const int* incx, const qbr_complex_double* y,
                                     const int* incy, qbr_complex_double* a, const int* lda);
/* A := alpha * x * x^T + A in one triangle */
QBR_API void QBR_CALL qbr_blas_ssyr(const char* uplo, const int* n, const float* alpha, const float* x, const int* incx,
                                    float* a, const int* lda);
QBR_API void QBR_CALL qbr_blas_dsyr(const char* uplo, const int* n, const double* alpha, const double* x,
                                    const int* incx, double* a, const int* lda);
/* A := alpha * (x * y^T + y * x^T) + A in one triangle */
QBR_API void QBR_CALL qbr_blas_ssyr2(const char* uplo, const int* n, const float* alpha, const float* x,
                                     const int* incx, const float* y, const int* incy, float* a, const int* lda);
QBR_API void QBR_CALL qbr_blas_dsyr2(const char* uplo, const int* n, const double* alpha, const double* x,
                                     const int* incx, const double* y, const int* incy, double* a, const int* lda);
/* The same as syr for a packed triangle */
QBR_API void QBR_CALL qbr_blas_sspr(const char* uplo, const int* n, const float* alpha, const float* x, const int* incx,
                                    float* a);
QBR_API void QBR_CALL qbr_blas_dspr(const char* uplo, const int* n, const double* alpha, const double* x,
                                    const int* incx, double* a);
/* The same as syr2 for a packed triangle */
QBR_API void QBR_CALL qbr_blas_sspr2(const char* uplo, const int* n, const float* alpha, const float* x,
                                     const int* incx, const float* y, const int* incy, float* a);
QBR_API void QBR_CALL qbr_blas_dspr2(const char* uplo, const int* n, const double* alpha, const double* x,
                                     const int* incx, const double* y, const int* incy, double* a);
/* A := alpha * x * x^H + A in one triangle */
QBR_API void QBR_CALL qbr_blas_cher(const char* uplo, const int* n, const float* alpha, const qbr_complex_float* x,
                                    const int* incx, qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_blas_zher(const char* uplo, const int* n, const double* alpha, const qbr_complex_double* x,
                                    const int* incx, qbr_complex_double* a, const int* lda);
/* A := alpha * x * y^H + conj(alpha) * y * x^H + A in one triangle */
QBR_API void QBR_CALL qbr_blas_cher2(const char* uplo, const int* n, const qbr_complex_float* alpha,
                                     const qbr_complex_float* x, const int* incx, const qbr_complex_float* y,
                                     const int* incy, qbr_complex_float* a, const int* lda);
QBR_API void QBR_CALL qbr_blas_zher2(const char* uplo, const int* n, const qbr_complex_double* alpha,
                                     const qbr_complex_double* x, const int* incx, const qbr_complex_double* y,
                                     const int* incy, qbr_complex_double* a, const int* lda);
/* The same as her for a packed triangle */
QBR_API void QBR_CALL qbr_blas_chpr(const char* uplo, const int* n, const float* alpha, const qbr_complex_float* x,
                                    const int* incx, qbr_complex_float* a);
QBR_API void QBR_CALL qbr_blas_zhpr(const char* uplo, const int* n, const double* alpha, const qbr_complex_double* x,
                                    const int* incx, qbr_complex_double* a);
/* The same as her2 for a packed triangle */
QBR_API void QBR_CALL qbr_blas_chpr2(const char* uplo, const int* n, const qbr_complex_float* alpha,
                                     const qbr_complex_float* x, const int* incx, const qbr_complex_float* y,
                                     const int* incy, qbr_complex_float* a);
QBR_API void QBR_CALL qbr_blas_zhpr2(const char* uplo, const int* n, const qbr_complex_double* alpha,
                                     const qbr_complex_double* x, const int* incx, const qbr_complex_double* y,
                                     const int* incy, qbr_complex_double* a);
/* C := alpha * op(A) * op(B) + beta * C, where op(A) has m rows and k columns, op(B) k rows and n columns */
QBR_API void QBR_CALL qbr_blas_sgemm(const char* transa, const char* transb, const int* m, const int* n, const int* k,
                                     const float* alpha, const float* a, const int* lda, const float* b, const int* ldb,
                                     const float* beta, float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_dgemm(const char* transa, const char* transb, const int* m, const int* n, const int* k,
                                     const double* alpha, const double* a, const int* lda, const double* b,
                                     const int* ldb, const double* beta, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_cgemm(const char* transa, const char* transb, const int* m, const int* n, const int* k,
                                     const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                     const qbr_complex_float* b, const int* ldb, const qbr_complex_float* beta,
                                     qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_zgemm(const char* transa, const char* transb, const int* m, const int* n, const int* k,
                                     const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                     const qbr_complex_double* b, const int* ldb, const qbr_complex_double* beta,
                                     qbr_complex_double* c, const int* ldc);
/* The same for the triangle `uplo` of a square C */
QBR_API void QBR_CALL qbr_blas_sgemmt(const char* uplo, const char* transa, const char* transb, const int* n,
                                      const int* k, const float* alpha, const float* a, const int* lda, const float* b,
                                      const int* ldb, const float* beta, float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_dgemmt(const char* uplo, const char* transa, const char* transb, const int* n,
                                      const int* k, const double* alpha, const double* a, const int* lda,
                                      const double* b, const int* ldb, const double* beta, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_cgemmt(const char* uplo, const char* transa, const char* transb, const int* n,
                                      const int* k, const qbr_complex_float* alpha, const qbr_complex_float* a,
                                      const int* lda, const qbr_complex_float* b, const int* ldb,
                                      const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_zgemmt(const char* uplo, const char* transa, const char* transb, const int* n,
                                      const int* k, const qbr_complex_double* alpha, const qbr_complex_double* a,
                                      const int* lda, const qbr_complex_double* b, const int* ldb,
                                      const qbr_complex_double* beta, qbr_complex_double* c, const int* ldc);
/* C := alpha * A * B + beta * C (side L) or alpha * B * A + beta * C (R) for a symmetric A */
QBR_API void QBR_CALL qbr_blas_ssymm(const char* side, const char* uplo, const int* m, const int* n, const float* alpha,
                                     const float* a, const int* lda, const float* b, const int* ldb, const float* beta,
                                     float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_dsymm(const char* side, const char* uplo, const int* m, const int* n,
                                     const double* alpha, const double* a, const int* lda, const double* b,
                                     const int* ldb, const double* beta, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_csymm(const char* side, const char* uplo, const int* m, const int* n,
                                     const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                     const qbr_complex_float* b, const int* ldb, const qbr_complex_float* beta,
                                     qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_zsymm(const char* side, const char* uplo, const int* m, const int* n,
                                     const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                     const qbr_complex_double* b, const int* ldb, const qbr_complex_double* beta,
                                     qbr_complex_double* c, const int* ldc);
/* The same for a Hermitian A */
QBR_API void QBR_CALL qbr_blas_chemm(const char* side, const char* uplo, const int* m, const int* n,
                                     const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                     const qbr_complex_float* b, const int* ldb, const qbr_complex_float* beta,
                                     qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_zhemm(const char* side, const char* uplo, const int* m, const int* n,
                                     const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                     const qbr_complex_double* b, const int* ldb, const qbr_complex_double* beta,
                                     qbr_complex_double* c, const int* ldc);
/* C := alpha * A * A^T + beta * C (trans N) or alpha * A^T * A + beta * C (T) in one triangle; k is the inner length */
QBR_API void QBR_CALL qbr_blas_ssyrk(const char* uplo, const char* trans, const int* n, const int* k,
                                     const float* alpha, const float* a, const int* lda, const float* beta, float* c,
                                     const int* ldc);
QBR_API void QBR_CALL qbr_blas_dsyrk(const char* uplo, const char* trans, const int* n, const int* k,
                                     const double* alpha, const double* a, const int* lda, const double* beta,
                                     double* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_csyrk(const char* uplo, const char* trans, const int* n, const int* k,
                                     const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                     const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_zsyrk(const char* uplo, const char* trans, const int* n, const int* k,
                                     const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                     const qbr_complex_double* beta, qbr_complex_double* c, const int* ldc);
/* C := alpha * (A * B^T + B * A^T) + beta * C (N) or with A^T * B (T) in one triangle */
QBR_API void QBR_CALL qbr_blas_ssyr2k(const char* uplo, const char* trans, const int* n, const int* k,
                                      const float* alpha, const float* a, const int* lda, const float* b,
                                      const int* ldb, const float* beta, float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_dsyr2k(const char* uplo, const char* trans, const int* n, const int* k,
                                      const double* alpha, const double* a, const int* lda, const double* b,
                                      const int* ldb, const double* beta, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_csyr2k(const char* uplo, const char* trans, const int* n, const int* k,
                                      const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                      const qbr_complex_float* b, const int* ldb, const qbr_complex_float* beta,
                                      qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_zsyr2k(const char* uplo, const char* trans, const int* n, const int* k,
                                      const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                      const qbr_complex_double* b, const int* ldb, const qbr_complex_double* beta,
                                      qbr_complex_double* c, const int* ldc);
/* C := alpha * A * A^H + beta * C (N) or alpha * A^H * A + beta * C (C) in one triangle */
QBR_API void QBR_CALL qbr_blas_cherk(const char* uplo, const char* trans, const int* n, const int* k,
                                     const float* alpha, const qbr_complex_float* a, const int* lda, const float* beta,
                                     qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_zherk(const char* uplo, const char* trans, const int* n, const int* k,
                                     const double* alpha, const qbr_complex_double* a, const int* lda,
                                     const double* beta, qbr_complex_double* c, const int* ldc);
/* C := alpha * A * B^H + conj(alpha) * B * A^H + beta * C (N) or alpha * A^H * B + .. (C) in one triangle */
QBR_API void QBR_CALL qbr_blas_cher2k(const char* uplo, const char* trans, const int* n, const int* k,
                                      const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                      const qbr_complex_float* b, const int* ldb, const float* beta,
                                      qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_blas_zher2k(const char* uplo, const char* trans, const int* n, const int* k,
                                      const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                      const qbr_complex_double* b, const int* ldb, const double* beta,
                                      qbr_complex_double* c, const int* ldc);
/* B := alpha * op(A) * B (side L) or alpha * B * op(A) (R) for a triangular A */
QBR_API void QBR_CALL qbr_blas_strmm(const char* side, const char* uplo, const char* transa, const char* diag,
                                     const int* m, const int* n, const float* alpha, const float* a, const int* lda,
                                     float* b, const int* ldb);
QBR_API void QBR_CALL qbr_blas_dtrmm(const char* side, const char* uplo, const char* transa, const char* diag,
                                     const int* m, const int* n, const double* alpha, const double* a, const int* lda,
                                     double* b, const int* ldb);
QBR_API void QBR_CALL qbr_blas_ctrmm(const char* side, const char* uplo, const char* transa, const char* diag,
                                     const int* m, const int* n, const qbr_complex_float* alpha,
                                     const qbr_complex_float* a, const int* lda, qbr_complex_float* b, const int* ldb);
QBR_API void QBR_CALL qbr_blas_ztrmm(const char* side, const char* uplo, const char* transa, const char* diag,
                                     const int* m, const int* n, const qbr_complex_double* alpha,
                                     const qbr_complex_double* a, const int* lda, qbr_complex_double* b,
                                     const int* ldb);
/* B := alpha * op(A)^-1 * B (side L) or alpha * B * op(A)^-1 (R) */
QBR_API void QBR_CALL qbr_blas_strsm(const char* side, const char* uplo, const char* transa, const char* diag,
                                     const int* m, const int* n, const float* alpha, const float* a, const int* lda,
                                     float* b, const int* ldb);
QBR_API void QBR_CALL qbr_blas_dtrsm(const char* side, const char* uplo, const char* transa, const char* diag,
                                     const int* m, const int* n, const double* alpha, const double* a, const int* lda,
                                     double* b, const int* ldb);
QBR_API void QBR_CALL qbr_blas_ctrsm(const char* side, const char* uplo, const char* transa, const char* diag,
                                     const int* m, const int* n, const qbr_complex_float* alpha,
                                     const qbr_complex_float* a, const int* lda, qbr_complex_float* b, const int* ldb);
QBR_API void QBR_CALL qbr_blas_ztrsm(const char* side, const char* uplo, const char* transa, const char* diag,
                                     const int* m, const int* n, const qbr_complex_double* alpha,
                                     const qbr_complex_double* a, const int* lda, qbr_complex_double* b,
                                     const int* ldb);

#endif
