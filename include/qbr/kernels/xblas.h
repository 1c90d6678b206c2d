/* Products of matrices and vectors with sums in a precision of the caller's choice. They have no public routine:
 * programs link with -lqbr_avx2.
 *
 * All compute y := alpha * op(A) * x + beta * y. Arguments go by address, matrices lie by columns, and the letter of
 * the element type is s, d, c or z. Each exists with x as one vector (gemv_x) and with x in two parts, which are added
 * without rounding: head_x + tail_x (gemv2_x). Codes:
 *
 *   trans   111 as stored, 112 transposed, 113 and conjugated
 *   uplo    121 upper triangle, 122 lower
 *   prec    211 single, 212 and 213 double, 214 twice the digits of double, but never less than the elements have
 *
 * Sizes, steps and precisions that make no sense change nothing; trans and uplo are not always checked. Where beta is
 * 0, gemv does not read y, nor do symv_x and hemv_x with an alpha of 1: elsewhere a NaN in it stays.
 */
#ifndef QBR_KERNELS_XBLAS_H
#define QBR_KERNELS_XBLAS_H

#include "../types.h"

/* Any matrix */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_sgemv_x(const int* trans, const int* m, const int* n, const float* alpha,
                                                  const float* a, const int* lda, const float* x, const int* incx,
                                                  const float* beta, float* y, const int* incy, const int* prec);
/* With columns side by side, element (i, j) lies at a[i + j * lda], both counted from 0, so lda
   must be at least m. With lda 4, row 1 of column 2 is a[1 + 2 * 4] = a[9]. A prec of 211 cannot
   go below the elements' own double, so only 214 buys more digits here. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_dgemv_x(const int* trans, const int* m, const int* n, const double* alpha,
                                                  const double* a, const int* lda, const double* x, const int* incx,
                                                  const double* beta, double* y, const int* incy, const int* prec);
/* For complex elements the codes 112 and 113 differ: a stored 1 + 2i enters the sums as it is with
   112 and as 1 - 2i with 113. alpha and beta are complex too, so a plain real factor needs an
   imaginary part of 0. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_cgemv_x(const int* trans, const int* m, const int* n,
                                                  const qbr_complex_float* alpha, const qbr_complex_float* a,
                                                  const int* lda, const qbr_complex_float* x, const int* incx,
                                                  const qbr_complex_float* beta, qbr_complex_float* y, const int* incy,
                                                  const int* prec);
/* trans decides the lengths: x has n elements and y has m with 111, the other way round with 112
   and 113. For m = 2 and n = 3, 111 reads three of x and 112 reads two. Steps count whole complex
   elements, so three elements with a step of 2 span five places. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_zgemv_x(const int* trans, const int* m, const int* n,
                                                  const qbr_complex_double* alpha, const qbr_complex_double* a,
                                                  const int* lda, const qbr_complex_double* x, const int* incx,
                                                  const qbr_complex_double* beta, qbr_complex_double* y,
                                                  const int* incy, const int* prec);
/* Two parts can hold an x that no single float can, such as 1 + 2^-30. With the row (1, -1) and x
   = (1 + 2^-30, 1), sums in double give 2^-30, where an x rounded to float beforehand would give
   0. The one incx serves both arrays, so they must be laid out alike. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_sgemv2_x(const int* trans, const int* m, const int* n, const float* alpha,
                                                   const float* a, const int* lda, const float* head_x,
                                                   const float* tail_x, const int* incx, const float* beta, float* y,
                                                   const int* incy, const int* prec);
/* Here the tail calls for prec 214: beside a head of 1, a tail of 2^-60 is beyond the 53 bits of a
   double sum. y still holds doubles, so the extra digits protect the sums from cancellation and
   are rounded off when the result is stored. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_dgemv2_x(const int* trans, const int* m, const int* n, const double* alpha,
                                                   const double* a, const int* lda, const double* head_x,
                                                   const double* tail_x, const int* incx, const double* beta, double* y,
                                                   const int* incy, const int* prec);
/* Code 113 conjugates the matrix only, never either part of x. With a = i and x = i, 111 gives i *
   i = -1, and 113 gives -i * i = 1. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_cgemv2_x(const int* trans, const int* m, const int* n,
                                                   const qbr_complex_float* alpha, const qbr_complex_float* a,
                                                   const int* lda, const qbr_complex_float* head_x,
                                                   const qbr_complex_float* tail_x, const int* incx,
                                                   const qbr_complex_float* beta, qbr_complex_float* y, const int* incy,
                                                   const int* prec);
/* This form suits residuals in iterative refinement: with b in y, alpha -1 and beta 1, y becomes b
   - A * (head_x + tail_x). For A = 3, b = 3, head 1 and tail 2^-60, prec 214 gives -3 * 2^-60,
   whereas the head alone would give 0 and hide the error. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_zgemv2_x(const int* trans, const int* m, const int* n,
                                                   const qbr_complex_double* alpha, const qbr_complex_double* a,
                                                   const int* lda, const qbr_complex_double* head_x,
                                                   const qbr_complex_double* tail_x, const int* incx,
                                                   const qbr_complex_double* beta, qbr_complex_double* y,
                                                   const int* incy, const int* prec);
/* A band of kl diagonals below and ku above the main one */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_sgbmv_x(const int* trans, const int* m, const int* n, const int* kl,
                                                  const int* ku, const float* alpha, const float* a, const int* lda,
                                                  const float* x, const int* incx, const float* beta, float* y,
                                                  const int* incy, const int* prec);
/* A band is packed by columns: element (i, j) lies at a[ku + i - j + j * lda], and lda must be at
   least kl + ku + 1. With kl = ku = 1 and lda = 3, element (2, 1) is a[1 + 2 - 1 + 3] = a[5].
   Places such as a[0], above the first row, stand for no element. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_dgbmv_x(const int* trans, const int* m, const int* n, const int* kl,
                                                  const int* ku, const double* alpha, const double* a, const int* lda,
                                                  const double* x, const int* incx, const double* beta, double* y,
                                                  const int* incy, const int* prec);
/* m, n, kl and ku describe the matrix as stored, whatever trans says. Do not exchange kl and ku
   for 112 or 113, or the elements would be looked up on the wrong diagonals. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_cgbmv_x(const int* trans, const int* m, const int* n, const int* kl,
                                                  const int* ku, const qbr_complex_float* alpha,
                                                  const qbr_complex_float* a, const int* lda,
                                                  const qbr_complex_float* x, const int* incx,
                                                  const qbr_complex_float* beta, qbr_complex_float* y, const int* incy,
                                                  const int* prec);
/* Unlike in gemv, lda may be far below m, since it spans the diagonals and not the rows. A square
   matrix of size 1000 with kl = ku = 1 needs an lda of 3, thus 3000 elements in place of a
   million. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_zgbmv_x(const int* trans, const int* m, const int* n, const int* kl,
                                                  const int* ku, const qbr_complex_double* alpha,
                                                  const qbr_complex_double* a, const int* lda,
                                                  const qbr_complex_double* x, const int* incx,
                                                  const qbr_complex_double* beta, qbr_complex_double* y,
                                                  const int* incy, const int* prec);
/* At most kl + ku + 1 elements of a row lie in the band, which bounds the terms of each sum with
   trans 111. With kl = 1 and ku = 2 that is four elements, or eight products when both parts of x
   are counted. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_sgbmv2_x(const int* trans, const int* m, const int* n, const int* kl,
                                                   const int* ku, const float* alpha, const float* a, const int* lda,
                                                   const float* head_x, const float* tail_x, const int* incx,
                                                   const float* beta, float* y, const int* incy, const int* prec);
/* Fill y before the call even if beta is 0. The band routines still multiply it, and 0 times NaN
   is NaN, so leftovers in fresh memory can spoil the result. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_dgbmv2_x(const int* trans, const int* m, const int* n, const int* kl,
                                                   const int* ku, const double* alpha, const double* a, const int* lda,
                                                   const double* head_x, const double* tail_x, const int* incx,
                                                   const double* beta, double* y, const int* incy, const int* prec);
/* The main diagonal lies in row ku of the packed array, not in row 0. For an upper band with kl =
   0 and ku = 2, element (0, 0) is a[2], and each further diagonal element comes lda places later. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_cgbmv2_x(const int* trans, const int* m, const int* n, const int* kl,
                                                   const int* ku, const qbr_complex_float* alpha,
                                                   const qbr_complex_float* a, const int* lda,
                                                   const qbr_complex_float* head_x, const qbr_complex_float* tail_x,
                                                   const int* incx, const qbr_complex_float* beta, qbr_complex_float* y,
                                                   const int* incy, const int* prec);
/* With kl = ku = 0 and lda = 1 the array is just the diagonal, and element i of y becomes alpha *
   a[i] * (head_x[i] + tail_x[i]) + beta * y[i] for steps of 1. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_zgbmv2_x(const int* trans, const int* m, const int* n, const int* kl,
                                                   const int* ku, const qbr_complex_double* alpha,
                                                   const qbr_complex_double* a, const int* lda,
                                                   const qbr_complex_double* head_x, const qbr_complex_double* tail_x,
                                                   const int* incx, const qbr_complex_double* beta,
                                                   qbr_complex_double* y, const int* incy, const int* prec);
/* One triangle of a symmetric or Hermitian matrix */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_ssymv_x(const int* uplo, const int* n, const float* alpha, const float* a,
                                                  const int* lda, const float* x, const int* incx, const float* beta,
                                                  float* y, const int* incy, const int* prec);
/* The missing triangle is taken from its mirror image, so there is neither an m nor a trans. With
   uplo 121 and lda = 3, element (2, 0) is read as (0, 2), at a[0 + 2 * 3] = a[6]. The places below
   the diagonal may hold anything. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_dsymv_x(const int* uplo, const int* n, const double* alpha, const double* a,
                                                  const int* lda, const double* x, const int* incx, const double* beta,
                                                  double* y, const int* incy, const int* prec);
/* Symmetric here means mirrored without conjugation: a stored (0, 1) of 1 + 2i also serves as (1,
   0) unchanged, and the diagonal may be complex. For a Hermitian matrix use chemv_x, or half of
   the elements get the wrong sign in their imaginary parts. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_csymv_x(const int* uplo, const int* n, const qbr_complex_float* alpha,
                                                  const qbr_complex_float* a, const int* lda,
                                                  const qbr_complex_float* x, const int* incx,
                                                  const qbr_complex_float* beta, qbr_complex_float* y, const int* incy,
                                                  const int* prec);
/* Only an alpha of exactly 1 lets a beta of 0 ignore the old y. With alpha 2 and beta 0 a NaN left
   in y comes through, so clear y first unless alpha is known. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_zsymv_x(const int* uplo, const int* n, const qbr_complex_double* alpha,
                                                  const qbr_complex_double* a, const int* lda,
                                                  const qbr_complex_double* x, const int* incx,
                                                  const qbr_complex_double* beta, qbr_complex_double* y,
                                                  const int* incy, const int* prec);
/* The exception for an alpha of 1 belongs to symv_x and not to this form, so with beta 0 y must
   hold ordinary numbers whatever alpha is. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_ssymv2_x(const int* uplo, const int* n, const float* alpha, const float* a,
                                                   const int* lda, const float* head_x, const float* tail_x,
                                                   const int* incx, const float* beta, float* y, const int* incy,
                                                   const int* prec);
/* Each stored element off the diagonal serves two rows, once as (i, j) and once as (j, i). For n =
   3, six stored elements stand for nine, which makes 18 products with the two parts of x. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_dsymv2_x(const int* uplo, const int* n, const double* alpha, const double* a,
                                                   const int* lda, const double* head_x, const double* tail_x,
                                                   const int* incx, const double* beta, double* y, const int* incy,
                                                   const int* prec);
/* Complex products cancel within themselves, which is where a higher prec helps even for small n.
   The real part of (a + i)^2 is a * a - 1: for a = 1 + 2^-12 it is 2^-11 + 2^-24, but rounding a *
   a to single first drops the 2^-24. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_csymv2_x(const int* uplo, const int* n, const qbr_complex_float* alpha,
                                                   const qbr_complex_float* a, const int* lda,
                                                   const qbr_complex_float* head_x, const qbr_complex_float* tail_x,
                                                   const int* incx, const qbr_complex_float* beta, qbr_complex_float* y,
                                                   const int* incy, const int* prec);
/* y needs storage of its own, apart from both parts of x and from a. Elements of x are used for
   more than one row, so results written over them would enter later sums. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_zsymv2_x(const int* uplo, const int* n, const qbr_complex_double* alpha,
                                                   const qbr_complex_double* a, const int* lda,
                                                   const qbr_complex_double* head_x, const qbr_complex_double* tail_x,
                                                   const int* incx, const qbr_complex_double* beta,
                                                   qbr_complex_double* y, const int* incy, const int* prec);
/* The mirrored triangle is conjugated, and the diagonal counts as real: imaginary parts stored
   there are taken as 0. alpha and beta may still be any complex numbers. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_chemv_x(const int* uplo, const int* n, const qbr_complex_float* alpha,
                                                  const qbr_complex_float* a, const int* lda,
                                                  const qbr_complex_float* x, const int* incx,
                                                  const qbr_complex_float* beta, qbr_complex_float* y, const int* incy,
                                                  const int* prec);
/* For the diagonal 2, 3 and a stored (0, 1) of i, element (1, 0) is -i. With x = (1, 1), alpha 1
   and beta 0, y becomes (2 + i, 3 - i), where zsymv_x would give 3 + i as the second element. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_zhemv_x(const int* uplo, const int* n, const qbr_complex_double* alpha,
                                                  const qbr_complex_double* a, const int* lda,
                                                  const qbr_complex_double* x, const int* incx,
                                                  const qbr_complex_double* beta, qbr_complex_double* y,
                                                  const int* incy, const int* prec);
/* uplo must name the triangle that was really filled. The wrong code is not an error that the
   routine can notice: it would build the matrix from whatever lies in the other half. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_chemv2_x(const int* uplo, const int* n, const qbr_complex_float* alpha,
                                                   const qbr_complex_float* a, const int* lda,
                                                   const qbr_complex_float* head_x, const qbr_complex_float* tail_x,
                                                   const int* incx, const qbr_complex_float* beta, qbr_complex_float* y,
                                                   const int* incy, const int* prec);
/* In refinement with a Hermitian matrix, corrections too small to change head_x can gather in
   tail_x, as 2^-60 does beside 1. Both then go into the next residual, with alpha -1, beta 1 and b
   copied afresh into y, since each call overwrites it. */
QBR_API void QBR_CALL qbr_xblas_avx2_blas_zhemv2_x(const int* uplo, const int* n, const qbr_complex_double* alpha,
                                                   const qbr_complex_double* a, const int* lda,
                                                   const qbr_complex_double* head_x, const qbr_complex_double* tail_x,
                                                   const int* incx, const qbr_complex_double* beta,
                                                   qbr_complex_double* y, const int* incy, const int* prec);

#endif
