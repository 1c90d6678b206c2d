/* Dense vectors and matrices: the kernels below qbr/blas.h, and relatives that have no public routine. Programs link
 * with -lqbr_avx2.
 *
 * What has the name of a BLAS routine takes its arguments, all by address; matrices lie by columns, as qbr/blas.h
 * describes. The letter of the element type is s, d, c or z; an x before it means nothing. Nothing is checked: an
 * argument that makes no sense does what it will. An argument called `unused` is not read and may be null. All kernels
 * run on the calling thread, and may run in several at once.
 */
#ifndef QBR_KERNELS_BLAS_H
#define QBR_KERNELS_BLAS_H

#include "../types.h"
#include "blas_parts.h" /* for programs that drive parts of these products on their own */

/* ---- Vectors. x and y must not overlap, unless they are the same elements or one of the steps is zero. ---- */

/* x and y change places */
QBR_API void QBR_CALL qbr_blas_avx2_xsswap(const int* n, float* x, const int* incx, float* y, const int* incy);
/* A vector of n elements with step incx spans 1 + (n - 1) * |incx| places: n = 3 with a step of 2
   exchanges x[0], x[2] and x[4] and needs room for 5 numbers. What lies between them keeps its
   value, so rows of a matrix by columns can be exchanged with lda as the step. */
QBR_API void QBR_CALL qbr_blas_avx2_xdswap(const int* n, double* x, const int* incx, double* y, const int* incy);
/* Steps count complex elements, not the floats in them. With incx = 2 the second element begins
   four floats behind the first, and the real and imaginary part of an element move together. */
QBR_API void QBR_CALL qbr_blas_avx2_xcswap(const int* n, qbr_complex_float* x, const int* incx, qbr_complex_float* y,
                                           const int* incy);
/* The two vectors may be the same elements, and then nothing changes. Vectors that are shifted
   against each other are ruled out, because an exchange would pick up elements that it has already
   replaced. */
QBR_API void QBR_CALL qbr_blas_avx2_xzswap(const int* n, qbr_complex_double* x, const int* incx, qbr_complex_double* y,
                                           const int* incy);
/* y := x */
QBR_API void QBR_CALL qbr_blas_avx2_xscopy(const int* n, const float* x, const int* incx, float* y, const int* incy);
/* A zero step for x is the way to fill a vector: with n = 4, incx = 0 and incy = 1 the one number
   at x goes to y[0] to y[3]. This is why the overlap rule above makes an exception for zero steps. */
QBR_API void QBR_CALL qbr_blas_avx2_xdcopy(const int* n, const double* x, const int* incx, double* y, const int* incy);
/* The vectors must not be shifted pieces of one array. Moving elements by one place within an
   array would read places that the copy may already have written, so such a move needs a buffer in
   between. */
QBR_API void QBR_CALL qbr_blas_avx2_xccopy(const int* n, const qbr_complex_float* x, const int* incx,
                                           qbr_complex_float* y, const int* incy);
/* By the BLAS convention a vector with a negative step is still given by its lowest address, and
   its first element is the one at the far end. With n = 3, incx = 1 and incy = -1 this gives y[2]
   = x[0], y[1] = x[1] and y[0] = x[2], a reversed copy. */
QBR_API void QBR_CALL qbr_blas_avx2_xzcopy(const int* n, const qbr_complex_double* x, const int* incx,
                                           qbr_complex_double* y, const int* incy);
/* x := alpha * x, for every alpha: an infinity times zero is a NaN */
QBR_API void QBR_CALL qbr_blas_avx2_xsscal(const int* n, const float* alpha, float* x, const int* incx);
/* A zero alpha is multiplied like other numbers, so it does not clear a vector that holds an
   infinity or a NaN: 0 * infinity leaves a NaN behind. To clear memory with unknown contents, copy
   a zero with a step of 0 instead. */
QBR_API void QBR_CALL qbr_blas_avx2_xdscal(const int* n, const double* alpha, double* x, const int* incx);
/* Each new part mixes both old ones: re = ar * xr - ai * xi and im = ar * xi + ai * xr. With alpha
   = i the element 3 + 4i becomes -4 + 3i. An infinity in one part can therefore turn up as a NaN
   in the other. */
QBR_API void QBR_CALL qbr_blas_avx2_xcscal(const int* n, const qbr_complex_float* alpha, qbr_complex_float* x,
                                           const int* incx);
/* alpha is an address like the other arguments and is a full complex number here. It must not be
   an element of x itself, since that element changes during the run while later ones still need
   the old factor. */
QBR_API void QBR_CALL qbr_blas_avx2_xzscal(const int* n, const qbr_complex_double* alpha, qbr_complex_double* x,
                                           const int* incx);
/* Here alpha is one real number, and the two parts of an element are scaled independently: 3 + 4i
   times 2 gives 6 + 8i with two products instead of the four of a complex factor. Given the
   address of a complex number it would use the real part and ignore the other. */
QBR_API void QBR_CALL qbr_blas_avx2_xcsscal(const int* n, const float* alpha, qbr_complex_float* x, const int* incx);
/* n still counts complex elements, although the factor is a double. For a step of 1 the result is
   that of a real scaling of 2 * n doubles. */
QBR_API void QBR_CALL qbr_blas_avx2_xzdscal(const int* n, const double* alpha, qbr_complex_double* x, const int* incx);
/* y := alpha * x + y. A zero alpha touches nothing, not even a NaN in x. */
QBR_API void QBR_CALL qbr_blas_avx2_xsaxpy(const int* n, const float* alpha, const float* x, const int* incx, float* y,
                                           const int* incy);
/* With alpha = 2, x = (1, 2, 3) and y = (10, 20, 30) y becomes (12, 24, 36). Mind the difference
   from the scaling routines above: there a zero factor still meets the NaNs of its vector, here it
   leaves y as it was. */
QBR_API void QBR_CALL qbr_blas_avx2_xdaxpy(const int* n, const double* alpha, const double* x, const int* incx,
                                           double* y, const int* incy);
/* Neither vector is conjugated. A caller that needs conj(x) has to conjugate a copy first, as
   there is no argument for it. */
QBR_API void QBR_CALL qbr_blas_avx2_xcaxpy(const int* n, const qbr_complex_float* alpha, const qbr_complex_float* x,
                                           const int* incx, qbr_complex_float* y, const int* incy);
/* x is read and y is both read and written, so y has to hold numbers before the call. For a result
   that starts from nothing, clear y first or use the form with beta below. */
QBR_API void QBR_CALL qbr_blas_avx2_xzaxpy(const int* n, const qbr_complex_double* alpha, const qbr_complex_double* x,
                                           const int* incx, qbr_complex_double* y, const int* incy);
/* y := alpha * x + beta * y */
QBR_API void QBR_CALL qbr_blas_avx2_xsaxpby(const int* n, const float* alpha, const float* x, const int* incx,
                                            const float* beta, float* y, const int* incy);
/* beta stands between the step of x and the address of y. With alpha = 2, beta = 3, x = 5 and y =
   7 the result is 31; with alpha = 0 it is 21, so in contrast to axpy a zero alpha does not mean
   that y stays as it is. */
QBR_API void QBR_CALL qbr_blas_avx2_xdaxpby(const int* n, const double* alpha, const double* x, const int* incx,
                                            const double* beta, double* y, const int* incy);
/* Both factors are complex numbers given by address. beta must not lie inside y, where the run
   would overwrite it while later elements still depend on it. */
QBR_API void QBR_CALL qbr_blas_avx2_xcaxpby(const int* n, const qbr_complex_float* alpha, const qbr_complex_float* x,
                                            const int* incx, const qbr_complex_float* beta, qbr_complex_float* y,
                                            const int* incy);
/* This does in one walk over the vectors what a scaling of y by beta and an axpy after it do in
   two, and rounding can differ slightly between the two ways. */
QBR_API void QBR_CALL qbr_blas_avx2_xzaxpby(const int* n, const qbr_complex_double* alpha, const qbr_complex_double* x,
                                            const int* incx, const qbr_complex_double* beta, qbr_complex_double* y,
                                            const int* incy);
/* x . y */
QBR_API float QBR_CALL qbr_blas_avx2_xsdot(const int* n, const float* x, const int* incx, const float* y,
                                           const int* incy);
/* Sums of floating-point numbers depend on their order in the last bits. Callers and tests should
   therefore compare the result with a tolerance and not bit by bit with a plain loop. A BLAS dot
   product of no elements is 0. */
QBR_API double QBR_CALL qbr_blas_avx2_xddot(const int* n, const double* x, const int* incx, const double* y,
                                            const int* incy);
/* *result := x . y, and conj(x) . y */
QBR_API void QBR_CALL qbr_blas_avx2_xcdotu(qbr_complex_float* result, const int* n, const qbr_complex_float* x,
                                           const int* incx, const qbr_complex_float* y, const int* incy);
/* The result goes through the first argument, which moves n to the second place. This avoids
   relying on how a compiler returns a complex value from a function. Nothing is conjugated: x = 1
   + 2i and y = 3 + 4i give -5 + 10i. */
QBR_API void QBR_CALL qbr_blas_avx2_xzdotu(qbr_complex_double* result, const int* n, const qbr_complex_double* x,
                                           const int* incx, const qbr_complex_double* y, const int* incy);
/* It is x that is conjugated, so the order of the vectors matters: x = 1 + 2i and y = 3 + 4i give
   (1 - 2i) * (3 + 4i) = 11 - 2i, and exchanging them gives 11 + 2i. With x as both vectors the
   result is the squared length, a real number. */
QBR_API void QBR_CALL qbr_blas_avx2_xcdotc(qbr_complex_float* result, const int* n, const qbr_complex_float* x,
                                           const int* incx, const qbr_complex_float* y, const int* incy);
/* *result should be a place outside both vectors. It is written, while x and y are read. */
QBR_API void QBR_CALL qbr_blas_avx2_xzdotc(qbr_complex_double* result, const int* n, const qbr_complex_double* x,
                                           const int* incx, const qbr_complex_double* y, const int* incy);
/* x . y with products and sum in double; the second one adds it to `start` */
QBR_API double QBR_CALL qbr_blas_avx2_xdsdot(const int* n, const float* x, const int* incx, const float* y,
                                             const int* incy);
/* The double sum keeps small terms that floats would lose. With start = -1e8, x = (1e8, 1) and y =
   (1, 1) the double sum is 1, whereas 1e8 + 1 in single precision rounds back to 1e8 and would
   leave 0. By the BLAS definition the value is rounded to a float after the last addition. */
QBR_API float QBR_CALL qbr_blas_avx2_xsdsdot(const int* n, const float* start, const float* x, const int* incx,
                                             const float* y, const int* incy);
/* The sum of |x|, with |re| + |im| for complex elements */
QBR_API float QBR_CALL qbr_blas_avx2_xsasum(const int* n, const float* x, const int* incx);
/* The numbers enter without their signs, so (1, -2, 3) gives 6. In contrast to the length of a
   vector no squares are formed, and there is nothing to scale against their overflow. */
QBR_API double QBR_CALL qbr_blas_avx2_xdasum(const int* n, const double* x, const int* incx);
/* The element 3 - 4i counts as 7 and not as its modulus 5, which spares a square root for each
   element. The sum is therefore not the sum of moduli but lies between that and sqrt(2) times
   that. */
QBR_API float QBR_CALL qbr_blas_avx2_xscasum(const int* n, const qbr_complex_float* x, const int* incx);
/* The result is a real double, although the elements are complex. As a bound it serves well, but
   code that needs true moduli has to compute them on its own. */
QBR_API double QBR_CALL qbr_blas_avx2_xdzasum(const int* n, const qbr_complex_double* x, const int* incx);
/* The length of x. It overflows only where the result does. */
QBR_API float QBR_CALL qbr_blas_avx2_xsnrm2(const int* n, const float* x, const int* incx);
/* A plain sum of squares would not do: for x = (3e200, 4e200) the squares are near 1e401, beyond
   the range of a double, while the length 5e200 is well within it. Whoever changes this kernel
   must keep such input from overflowing on the way. */
QBR_API double QBR_CALL qbr_blas_avx2_xdnrm2(const int* n, const double* x, const int* incx);
/* Here the true modulus counts, unlike in the sum above: the one element 3 + 4i has the length 5,
   not 7. In single precision the range matters early, since the square of 3e20 already exceeds the
   largest float, about 3.4e38. */
QBR_API float QBR_CALL qbr_blas_avx2_xscnrm2(const int* n, const qbr_complex_float* x, const int* incx);
/* The length is that of the 2 * n real and imaginary parts taken as one real vector, which is why
   the result is a plain double. */
QBR_API double QBR_CALL qbr_blas_avx2_xdznrm2(const int* n, const qbr_complex_double* x, const int* incx);
/* |re| + |im| */
QBR_API float QBR_CALL qbr_blas_avx2_scabs1(const qbr_complex_float* x);
/* This measures one number, with no count and no step. It is the same measure by which the
   searches below compare complex elements, so it gives the value of the element that they found. */
QBR_API double QBR_CALL qbr_blas_avx2_dcabs1(const qbr_complex_double* x);
/* The place, from 1, of the element with the largest and the smallest |x|, which is |re| + |im| for complex elements. A
 * NaN goes before all others. 0 for no elements or a step below 1. */
QBR_API int QBR_CALL qbr_blas_avx2_xisamax(const int* n, const float* x, const int* incx);
/* The place counts elements of the vector and not numbers in memory. For x = (1, -5, 3) the result
   is 2, which is x[1] in C. With incx = 2 a result of 3 means x[4], in general x[(place - 1) *
   incx]. */
QBR_API int QBR_CALL qbr_blas_avx2_xidamax(const int* n, const double* x, const int* incx);
/* The measure can prefer another element than the modulus would: 3 + 4i counts 7 and wins against
   6 with its 6, although its modulus is 5. For choosing a pivot this is good enough, since the two
   measures differ by a factor of sqrt(2) at most. */
QBR_API int QBR_CALL qbr_blas_avx2_xicamax(const int* n, const qbr_complex_float* x, const int* incx);
/* Test the result before using it as an index. 0 stands for an empty vector or a step below 1, and
   subtracting 1 without a test leads to the place in front of the array. */
QBR_API int QBR_CALL qbr_blas_avx2_xizamax(const int* n, const qbr_complex_double* x, const int* incx);
/* NaNs go first in this search as well. One look at the element found therefore tells whether the
   vector holds a NaN at all: if the element is a number, there is none. */
QBR_API int QBR_CALL qbr_blas_avx2_xisamin(const int* n, const float* x, const int* incx);
QBR_API int QBR_CALL qbr_blas_avx2_xidamin(const int* n, const double* x, const int* incx);
/* Steps and places count complex elements, and the smallest sum of |re| + |im| wins: of 3 + 3i
   with 6 and 5i with 5 it is the second, although its modulus is larger. */
QBR_API int QBR_CALL qbr_blas_avx2_xicamin(const int* n, const qbr_complex_float* x, const int* incx);
/* A negative step gives 0 here and in the other searches, whereas the routines that follow BLAS
   elsewhere in this section take it as a walk backwards. */
QBR_API int QBR_CALL qbr_blas_avx2_xizamin(const int* n, const qbr_complex_double* x, const int* incx);
/* x, y := c * x + s * y, c * y - conj(s) * x */
QBR_API void QBR_CALL qbr_blas_avx2_xsrot(const int* n, float* x, const int* incx, float* y, const int* incy,
                                          const float* c, const float* s);
/* Both new values come from the old pair, so x has to be kept until y is done. With c = 0.6 and s
   = 0.8 the pair (3, 4) becomes (1.8 + 3.2, 2.4 - 2.4) = (5, 0), which are the c and s that the
   rotation routine below finds for this pair. */
QBR_API void QBR_CALL qbr_blas_avx2_xdrot(const int* n, double* x, const int* incx, double* y, const int* incy,
                                          const double* c, const double* s);
/* c is real and s complex. The conjugate in the second line keeps the rotation unitary as long as
   c * c + |s|^2 = 1. For x = 1 and y = i, c = 1 / sqrt(2) and s = -i / sqrt(2) give x = sqrt(2)
   and y = 0. */
QBR_API void QBR_CALL qbr_blas_avx2_xcrot(const int* n, qbr_complex_float* x, const int* incx, qbr_complex_float* y,
                                          const int* incy, const float* c, const qbr_complex_float* s);
/* c and s are not checked against each other. If the sum of their squares differs from 1, the pair
   is scaled as well as turned, and many such rotations in a row let the error grow. */
QBR_API void QBR_CALL qbr_blas_avx2_xzrot(const int* n, qbr_complex_double* x, const int* incx, qbr_complex_double* y,
                                          const int* incy, const double* c, const qbr_complex_double* s);
/* With a real s the conjugate has no effect, and real and imaginary parts turn independently of
   each other. For steps of 1 this equals the real rotation of 2 * n floats. */
QBR_API void QBR_CALL qbr_blas_avx2_xcsrot(const int* n, qbr_complex_float* x, const int* incx, qbr_complex_float* y,
                                           const int* incy, const float* c, const float* s);
/* The types of c and s are what sets this apart from the form above: here both are single doubles.
   A complex s passed by its address would silently lose its imaginary part. */
QBR_API void QBR_CALL qbr_blas_avx2_xzdrot(const int* n, qbr_complex_double* x, const int* incx, qbr_complex_double* y,
                                           const int* incy, const double* c, const double* s);
/* The rotation that takes (a, b) to (r, 0); a := r. The real ones write to b, too. */
QBR_API void QBR_CALL qbr_blas_avx2_srotg(float* a, float* b, float* c, float* s);
/* For a = 3 and b = 4 it yields a = 5, c = 0.6 and s = 0.8. By the BLAS definition b receives a
   single number from which c and s can be recovered later, so a caller that still needs the old b
   must save it first. The results then go to the rotation above for the rest of the two rows. */
QBR_API void QBR_CALL qbr_blas_avx2_drotg(double* a, double* b, double* c, double* s);
/* b is only read here, so after the call it still holds the element that the rotation is to
   remove. The caller sets it to zero or rotates it along with the others. c is real, s complex. */
QBR_API void QBR_CALL qbr_blas_avx2_crotg(qbr_complex_float* a, const qbr_complex_float* b, float* c,
                                          qbr_complex_float* s);
/* a is input and output at once: before the call the first element of the pair, after it r. It
   must not lie in the vectors that are rotated afterwards, or the rotation would be applied to it
   a second time. */
QBR_API void QBR_CALL qbr_blas_avx2_zrotg(qbr_complex_double* a, const qbr_complex_double* b, double* c,
                                          qbr_complex_double* s);

/* (x, y) := H * (x, y) for a modified rotation H. param has 5 elements: a flag, h11, h21, h12, h22. With the flag -2 H
 * is the identity, with other negative ones [h11 h12; h21 h22], with 0 [1 h12; h21 1], else [h11 1; -1 h22]. */
QBR_API void QBR_CALL qbr_blas_avx2_xsrotm(const int* n, float* x, const int* incx, float* y, const int* incy,
                                           const float* param);
/* The four numbers of H lie by columns, so h21 is param[2] and h12 is param[3]. With the flag 0,
   h21 = -0.5 and h12 = 0.25 the pair (2, 4) becomes (2 + 0.25 * 4, -0.5 * 2 + 4) = (3, 3), and
   param[1] and param[4] play no part, as their ones are implied. */
QBR_API void QBR_CALL qbr_blas_avx2_xdrotm(const int* n, double* x, const int* incx, double* y, const int* incy,
                                           const double* param);
/* The H that turns (sqrt(d1) * x1, sqrt(d2) * y1) into (r, 0). Where there is none, everything becomes zero. */
QBR_API void QBR_CALL qbr_blas_avx2_srotmg(float* d1, float* d2, float* x1, const float* y1, float* param);
/* Call this first and hand its param to the routine above for the remaining elements. d1, d2 and
   x1 are replaced by their new values, y1 is read. Keeping the weights d1 and d2 outside the rows
   is what lets a chain of such rotations do without square roots. */
QBR_API void QBR_CALL qbr_blas_avx2_drotmg(double* d1, double* d2, double* x1, const double* y1, double* param);

/* ---- Vectors that name the places of their elements, counted from 1 ---- */

/* y[places] := alpha * x + y[places] */
QBR_API void QBR_CALL qbr_blas_avx2_saxpyi(const int* n, const float* alpha, const float* x, const int* places,
                                           float* y);
/* n counts the elements that are stored, not the length of y. With alpha = 10, x = (1, 2) and
   places = (2, 5) it adds 10 to y[1] and 20 to y[4]. The Sparse BLAS asks for distinct places, as
   a repeated one may lose an addition where several are done at once. */
QBR_API void QBR_CALL qbr_blas_avx2_daxpyi(const int* n, const double* alpha, const double* x, const int* places,
                                           double* y);
/* Places count complex elements from 1, so the place 3 is y[2], four floats behind the start. x
   itself has no gaps, and there is no argument for a step. */
QBR_API void QBR_CALL qbr_blas_avx2_caxpyi(const int* n, const qbr_complex_float* alpha, const qbr_complex_float* x,
                                           const int* places, qbr_complex_float* y);
/* The places need no order, but ascending ones walk through y in one direction, which is kinder to
   the cache. None of them is compared with the length of y, which the routine does not know. */
QBR_API void QBR_CALL qbr_blas_avx2_zaxpyi(const int* n, const qbr_complex_double* alpha, const qbr_complex_double* x,
                                           const int* places, qbr_complex_double* y);
/* x . y[places] */
QBR_API float QBR_CALL qbr_blas_avx2_sdoti(const int* n, const float* x, const int* places, const float* y);
/* Elements that x does not store count as zeros, so the work depends on n and not on the length of
   y. With x = (2, 3), places = (4, 1) and y = (5, 6, 7, 8) the result is 2 * 8 + 3 * 5 = 31. */
QBR_API double QBR_CALL qbr_blas_avx2_ddoti(const int* n, const double* x, const int* places, const double* y);
/* *result := x . y[places], and conj(x) . y[places] */
QBR_API void QBR_CALL qbr_blas_avx2_cdotui(qbr_complex_float* result, const int* n, const qbr_complex_float* x,
                                           const int* places, const qbr_complex_float* y);
/* As in the dense forms the result goes through the first argument. y is read at the listed places
   and nowhere else, so the rest of it need not even be set. */
QBR_API void QBR_CALL qbr_blas_avx2_zdotui(qbr_complex_double* result, const int* n, const qbr_complex_double* x,
                                           const int* places, const qbr_complex_double* y);
/* The stored elements of x are the conjugated ones, not those picked from y. For a conjugated y,
   conjugate the result of this form. */
QBR_API void QBR_CALL qbr_blas_avx2_cdotci(qbr_complex_float* result, const int* n, const qbr_complex_float* x,
                                           const int* places, const qbr_complex_float* y);
/* With one place p and x = i the result is -i * y[p - 1], while the form without conjugation gives
   i * y[p - 1]. */
QBR_API void QBR_CALL qbr_blas_avx2_zdotci(qbr_complex_double* result, const int* n, const qbr_complex_double* x,
                                           const int* places, const qbr_complex_double* y);
/* x := y[places]; the second one clears these elements of y */
QBR_API void QBR_CALL qbr_blas_avx2_sgthr(const int* n, const float* y, float* x, const int* places);
/* The long vector y comes before the short x and the places come last, whereas the scattering
   routines below take x, places, y. Two pointers of the same type exchanged by mistake are not
   noticed by the compiler. */
QBR_API void QBR_CALL qbr_blas_avx2_dgthr(const int* n, const double* y, double* x, const int* places);
/* Gathering packs the chosen elements of y closely in the order of the list. With places = (5, 2)
   the first element of x is y[4] and the second y[1]. */
QBR_API void QBR_CALL qbr_blas_avx2_cgthr(const int* n, const qbr_complex_float* y, qbr_complex_float* x,
                                          const int* places);
/* x needs room for n elements and must not overlap y, since an element written early could be one
   that is still to be gathered. */
QBR_API void QBR_CALL qbr_blas_avx2_zgthr(const int* n, const qbr_complex_double* y, qbr_complex_double* x,
                                          const int* places);
/* y is not const here, because the gathered elements become zero in it. A work vector that was
   zero before it was filled at these places is thus zero again, at a cost that depends on n and
   not on its length. */
QBR_API void QBR_CALL qbr_blas_avx2_sgthrz(const int* n, float* y, float* x, const int* places);
/* With y = (5, 6, 7) and places = (3, 1) x becomes (7, 5) and y (0, 6, 0). List each place once: a
   second mention could find the zero that the first one left. */
QBR_API void QBR_CALL qbr_blas_avx2_dgthrz(const int* n, double* y, double* x, const int* places);
/* Together with a scatter this makes a round trip: scatter a sparse row into a work vector, update
   it there, and collect it with this routine, which leaves the work vector ready for the next row. */
QBR_API void QBR_CALL qbr_blas_avx2_cgthrz(const int* n, qbr_complex_float* y, qbr_complex_float* x, const int* places);
/* Elements outside the list are not cleared. If an update has filled places that the list lacks,
   they stay in y and would leak into the next use of it. */
QBR_API void QBR_CALL qbr_blas_avx2_zgthrz(const int* n, qbr_complex_double* y, qbr_complex_double* x,
                                           const int* places);
/* y[places] := x */
QBR_API void QBR_CALL qbr_blas_avx2_ssctr(const int* n, const float* x, const int* places, float* y);
/* This replaces the elements and adds nothing to them: x = (7, 9) and places = (3, 1) give y[2] =
   7 and y[0] = 9, and y[1] stays. For sums use the axpy form with an alpha of 1. */
QBR_API void QBR_CALL qbr_blas_avx2_dsctr(const int* n, const double* x, const int* places, double* y);
/* A place that occurs twice gets one of its two values, and which one depends on the order of the
   writes. Lists for scattering should therefore hold distinct places. */
QBR_API void QBR_CALL qbr_blas_avx2_csctr(const int* n, const qbr_complex_float* x, const int* places,
                                          qbr_complex_float* y);
/* Scattering undoes a gathering with the same list, so the two can move a set of elements out of a
   vector and back again after a change. */
QBR_API void QBR_CALL qbr_blas_avx2_zsctr(const int* n, const qbr_complex_double* x, const int* places,
                                          qbr_complex_double* y);
/* x, y[places] := c * x + s * y[places], c * y[places] - s * x */
QBR_API void QBR_CALL qbr_blas_avx2_sroti(const int* n, float* x, const int* places, float* y, const float* c,
                                          const float* s);
/* Both new values need the old pair, as in the dense rotation. Elements of y outside the list are
   left alone, whereas a dense rotation with zeros in x would still multiply them by c. The result
   is a full rotation, then, if y has no other nonzero elements than the listed ones. */
QBR_API void QBR_CALL qbr_blas_avx2_droti(const int* n, double* x, const int* places, double* y, const double* c,
                                          const double* s);

/* ---- A matrix and vectors ---- */

/* y := alpha * op(A) * x + beta * y */
QBR_API void QBR_CALL qbr_blas_avx2_xsgemv(const char* trans, const int* m, const int* n, const float* alpha,
                                           const float* a, const int* lda, const float* x, const int* incx,
                                           const float* beta, float* y, const int* incy);
/* m and n describe A as it is stored, whatever trans says. For m = 3 and n = 2, N takes 2 elements
   of x and yields 3 of y, and T the reverse. Element (i, j), counted from 0, is a[i + j * lda], so
   lda must be at least m. */
QBR_API void QBR_CALL qbr_blas_avx2_xdgemv(const char* trans, const int* m, const int* n, const double* alpha,
                                           const double* a, const int* lda, const double* x, const int* incx,
                                           const double* beta, double* y, const int* incy);
/* T transposes and C also conjugates, and for a complex A they give different results. By the BLAS
   convention y need not be set when beta is zero. */
QBR_API void QBR_CALL qbr_blas_avx2_xcgemv(const char* trans, const int* m, const int* n,
                                           const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                           const qbr_complex_float* x, const int* incx, const qbr_complex_float* beta,
                                           qbr_complex_float* y, const int* incy);
/* y must overlap neither A nor x: parts of the result are written while other rows or columns
   still need the input. Steps and lda count complex elements. */
QBR_API void QBR_CALL qbr_blas_avx2_xzgemv(const char* trans, const int* m, const int* n,
                                           const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                           const qbr_complex_double* x, const int* incx, const qbr_complex_double* beta,
                                           qbr_complex_double* y, const int* incy);
/* The same with a band of kl diagonals below and ku above the main one */
QBR_API void QBR_CALL qbr_blas_avx2_sgbmv(const char* trans, const int* m, const int* n, const int* kl, const int* ku,
                                          const float* alpha, const float* a, const int* lda, const float* x,
                                          const int* incx, const float* beta, float* y, const int* incy);
/* Column j of A lies in column j of the array, shifted so that the main diagonal forms row ku:
   element (i, j), from 0, is a[ku + i - j + j * lda], and lda is at least kl + ku + 1. For kl = 1,
   ku = 2 and lda = 4 the element (1, 3) is a[0 + 12]. */
QBR_API void QBR_CALL qbr_blas_avx2_dgbmv(const char* trans, const int* m, const int* n, const int* kl, const int* ku,
                                          const double* alpha, const double* a, const int* lda, const double* x,
                                          const int* incx, const double* beta, double* y, const int* incy);
/* The array has corners that stand for no element. With ku = 2 the first two places of column 0
   would belong to rows -2 and -1. BLAS does not refer to them, so they may be left unset. */
QBR_API void QBR_CALL qbr_blas_avx2_cgbmv(const char* trans, const int* m, const int* n, const int* kl, const int* ku,
                                          const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                          const qbr_complex_float* x, const int* incx, const qbr_complex_float* beta,
                                          qbr_complex_float* y, const int* incy);
/* C conjugates the band as well as transposing it. kl and ku keep the meaning they have for the
   stored A, and are not exchanged for a transposed one. */
QBR_API void QBR_CALL qbr_blas_avx2_zgbmv(const char* trans, const int* m, const int* n, const int* kl, const int* ku,
                                          const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                          const qbr_complex_double* x, const int* incx, const qbr_complex_double* beta,
                                          qbr_complex_double* y, const int* incy);
/* y1 := alpha * A * x1 + beta * y1 and y2 := alpha * A^H * x2 + beta * y2, in one walk over A */
QBR_API void QBR_CALL qbr_blas_avx2_sgem2vu(const int* m, const int* n, const float* alpha, const float* a,
                                            const int* lda, const float* x1, const int* incx1, const float* x2,
                                            const int* incx2, const float* beta, float* y1, const int* incy1, float* y2,
                                            const int* incy2);
/* The vectors have crossed lengths: x1 and y2 have n elements, x2 and y1 have m. alpha and beta
   serve both products. For large matrices the gain is that A comes from memory once instead of
   twice. For real elements A^H is simply the transpose. */
QBR_API void QBR_CALL qbr_blas_avx2_dgem2vu(const int* m, const int* n, const double* alpha, const double* a,
                                            const int* lda, const double* x1, const int* incx1, const double* x2,
                                            const int* incx2, const double* beta, double* y1, const int* incy1,
                                            double* y2, const int* incy2);
/* The second product uses conj(A), the first one A as it is. Both results are written during the
   same walk, so y1 and y2 must not overlap each other or the inputs. */
QBR_API void QBR_CALL qbr_blas_avx2_cgem2vc(const int* m, const int* n, const qbr_complex_float* alpha,
                                            const qbr_complex_float* a, const int* lda, const qbr_complex_float* x1,
                                            const int* incx1, const qbr_complex_float* x2, const int* incx2,
                                            const qbr_complex_float* beta, qbr_complex_float* y1, const int* incy1,
                                            qbr_complex_float* y2, const int* incy2);
/* The second product does not see the result of the first, since x2 is an argument of its own. An
   algorithm that needs A^H * (A * x) has to call twice, with y1 of the first call as its x2. */
QBR_API void QBR_CALL qbr_blas_avx2_zgem2vc(const int* m, const int* n, const qbr_complex_double* alpha,
                                            const qbr_complex_double* a, const int* lda, const qbr_complex_double* x1,
                                            const int* incx1, const qbr_complex_double* x2, const int* incx2,
                                            const qbr_complex_double* beta, qbr_complex_double* y1, const int* incy1,
                                            qbr_complex_double* y2, const int* incy2);
/* y := alpha * A * x + beta * y with one triangle of a symmetric or Hermitian A, full, a band of k diagonals beside the
 * main one, or packed */
QBR_API void QBR_CALL qbr_blas_avx2_xssymv(const char* uplo, const int* n, const float* alpha, const float* a,
                                           const int* lda, const float* x, const int* incx, const float* beta, float* y,
                                           const int* incy);
/* Each stored element beside the diagonal counts twice, once for its own row and once for the
   mirrored one. For the upper triangle of [2 1; 1 3] with lda = 2 these are a[0] = 2, a[2] = 1 and
   a[3] = 3; x = (1, 1) gives (3, 4), and a[1] is free for other data. */
QBR_API void QBR_CALL qbr_blas_avx2_xdsymv(const char* uplo, const int* n, const double* alpha, const double* a,
                                           const int* lda, const double* x, const int* incx, const double* beta,
                                           double* y, const int* incy);
/* The mirrored elements are conjugated, which is what makes A Hermitian. By the BLAS definition
   the imaginary parts on the diagonal count as zero whatever stands there. */
QBR_API void QBR_CALL qbr_blas_avx2_chemv(const char* uplo, const int* n, const qbr_complex_float* alpha,
                                          const qbr_complex_float* a, const int* lda, const qbr_complex_float* x,
                                          const int* incx, const qbr_complex_float* beta, qbr_complex_float* y,
                                          const int* incy);
/* uplo says which triangle is stored. With the wrong letter the kernel reads the other triangle
   without notice and gives a result that looks plausible, so test callers with a matrix whose
   unused half is filled with NaNs. */
QBR_API void QBR_CALL qbr_blas_avx2_zhemv(const char* uplo, const int* n, const qbr_complex_double* alpha,
                                          const qbr_complex_double* a, const int* lda, const qbr_complex_double* x,
                                          const int* incx, const qbr_complex_double* beta, qbr_complex_double* y,
                                          const int* incy);
QBR_API void QBR_CALL qbr_blas_avx2_ssbmv(const char* uplo, const int* n, const int* k, const float* alpha,
                                          const float* a, const int* lda, const float* x, const int* incx,
                                          const float* beta, float* y, const int* incy);
/* For the upper triangle element (i, j), from 0, is a[k + i - j + j * lda], for the lower one a[i
   - j + j * lda]. With k = 1 and lda = 2 the upper (1, 2) is a[0 + 4] and the lower (2, 1) is a[1
   + 2]. lda must be at least k + 1. */
QBR_API void QBR_CALL qbr_blas_avx2_dsbmv(const char* uplo, const int* n, const int* k, const double* alpha,
                                          const double* a, const int* lda, const double* x, const int* incx,
                                          const double* beta, double* y, const int* incy);
/* k counts the diagonals on one side of the main one, so A has 2 * k + 1 of them while the array
   holds k + 1. The others follow by conjugating the stored ones. */
QBR_API void QBR_CALL qbr_blas_avx2_chbmv(const char* uplo, const int* n, const int* k, const qbr_complex_float* alpha,
                                          const qbr_complex_float* a, const int* lda, const qbr_complex_float* x,
                                          const int* incx, const qbr_complex_float* beta, qbr_complex_float* y,
                                          const int* incy);
/* Each column has at most k + 1 stored elements, so the work grows with n * (k + 1) and not with
   the square of n. With k = n - 1 the band is the whole triangle and nothing is gained. */
QBR_API void QBR_CALL qbr_blas_avx2_zhbmv(const char* uplo, const int* n, const int* k, const qbr_complex_double* alpha,
                                          const qbr_complex_double* a, const int* lda, const qbr_complex_double* x,
                                          const int* incx, const qbr_complex_double* beta, qbr_complex_double* y,
                                          const int* incy);
QBR_API void QBR_CALL qbr_blas_avx2_sspmv(const char* uplo, const int* n, const float* alpha, const float* a,
                                          const float* x, const int* incx, const float* beta, float* y,
                                          const int* incy);
/* The columns of the triangle follow one another without gaps, n * (n + 1) / 2 elements in all, so
   there is no lda. From 0, upper (i, j) is a[i + j * (j + 1) / 2], lower a[i + j * (2 * n - j - 1)
   / 2]. For n = 3 both the upper (1, 2) and the lower (2, 1) are a[4]. */
QBR_API void QBR_CALL qbr_blas_avx2_dspmv(const char* uplo, const int* n, const double* alpha, const double* a,
                                          const double* x, const int* incx, const double* beta, double* y,
                                          const int* incy);
/* Upper and lower packings of the same matrix have the same length but another order, so uplo must
   be that of the packing. For n = 3 a[2] is element (1, 1) of an upper triangle and (2, 0) of a
   lower one. */
QBR_API void QBR_CALL qbr_blas_avx2_chpmv(const char* uplo, const int* n, const qbr_complex_float* alpha,
                                          const qbr_complex_float* a, const qbr_complex_float* x, const int* incx,
                                          const qbr_complex_float* beta, qbr_complex_float* y, const int* incy);
/* As the columns differ in length, a piece of a packed matrix is not itself a packed matrix, apart
   from the first columns of an upper or the last ones of a lower triangle. */
QBR_API void QBR_CALL qbr_blas_avx2_zhpmv(const char* uplo, const int* n, const qbr_complex_double* alpha,
                                          const qbr_complex_double* a, const qbr_complex_double* x, const int* incx,
                                          const qbr_complex_double* beta, qbr_complex_double* y, const int* incy);
/* x := op(A) * x for a triangular A, full, a band or packed */
QBR_API void QBR_CALL qbr_blas_avx2_xstrmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                           const float* a, const int* lda, float* x, const int* incx);
/* The product replaces x, so the order of the rows matters: for an upper A and N, row i needs the
   old x[i] and those behind it, and the rows must be done from the top. For a lower A it is the
   reverse. With the diag U the diagonal counts as ones and is not read. */
QBR_API void QBR_CALL qbr_blas_avx2_xdtrmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                           const double* a, const int* lda, double* x, const int* incx);
/* Transposing turns an upper matrix into a lower one, so the direction of the walk follows from
   uplo and trans together and not from either of them alone. */
QBR_API void QBR_CALL qbr_blas_avx2_xctrmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                           const qbr_complex_float* a, const int* lda, qbr_complex_float* x,
                                           const int* incx);
/* The other triangle of the array is not part of A. It may hold something else, as after a
   factorization that keeps L below and U above the diagonal of one array. */
QBR_API void QBR_CALL qbr_blas_avx2_xztrmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                           const qbr_complex_double* a, const int* lda, qbr_complex_double* x,
                                           const int* incx);
QBR_API void QBR_CALL qbr_blas_avx2_stbmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const int* k, const float* a, const int* lda, float* x, const int* incx);
/* The band is stored as in the symmetric band products above, with the main diagonal in row k of
   the array for an upper and in row 0 for a lower A. With the diag U this row is still there but
   is not read. */
QBR_API void QBR_CALL qbr_blas_avx2_dtbmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const int* k, const double* a, const int* lda, double* x, const int* incx);
/* x needs no copy even though it is input and output: an element depends on at most k neighbours
   on one side, and the walk goes so that these are still the old ones. */
QBR_API void QBR_CALL qbr_blas_avx2_ctbmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const int* k, const qbr_complex_float* a, const int* lda,
                                          qbr_complex_float* x, const int* incx);
/* C for trans conjugates the diagonal as well as the rest, unless diag says that it consists of
   ones. */
QBR_API void QBR_CALL qbr_blas_avx2_ztbmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const int* k, const qbr_complex_double* a, const int* lda,
                                          qbr_complex_double* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_avx2_stpmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const float* a, float* x, const int* incx);
/* A packed triangle has the layout of the packed symmetric products above. With a diagonal of ones
   its places still exist in the packing, and leaving them out would shift what follows. */
QBR_API void QBR_CALL qbr_blas_avx2_dtpmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const double* a, double* x, const int* incx);
/* For n = 2, upper and N, x becomes (a[0] * x[0] + a[1] * x[1], a[2] * x[1]). The first line comes
   first, because the second one destroys the x[1] that it needs. */
QBR_API void QBR_CALL qbr_blas_avx2_ctpmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const qbr_complex_float* a, qbr_complex_float* x, const int* incx);
/* Without an lda the packing can belong to a matrix of order n alone. To multiply by the leading
   part of an upper triangle a smaller n is enough, as its columns come first. */
QBR_API void QBR_CALL qbr_blas_avx2_ztpmv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const qbr_complex_double* a, qbr_complex_double* x, const int* incx);
/* Solves op(A) * x = b; x holds b before. A zero on the diagonal is not looked for. */
QBR_API void QBR_CALL qbr_blas_avx2_xstrsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                           const float* a, const int* lda, float* x, const int* incx);
/* It finds one unknown after the other. For an upper A = [2 1; 0 4] and b = (4, 8) the last is
   x[1] = 8 / 4 = 2, then x[0] = (4 - 1 * 2) / 2 = 1. A zero on the diagonal ends in infinities or
   NaNs in x, so a caller who cannot rule it out has to test the diagonal first. */
QBR_API void QBR_CALL qbr_blas_avx2_xdtrsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                           const double* a, const int* lda, double* x, const int* incx);
/* This undoes the matching product above: multiplying x by op(A) and solving with the same uplo,
   trans and diag gives x back, up to rounding. */
QBR_API void QBR_CALL qbr_blas_avx2_xctrsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                           const qbr_complex_float* a, const int* lda, qbr_complex_float* x,
                                           const int* incx);
/* The right side is lost, since x takes its place. Keep a copy if the residual b - op(A) * x is to
   be computed afterwards. */
QBR_API void QBR_CALL qbr_blas_avx2_xztrsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                           const qbr_complex_double* a, const int* lda, qbr_complex_double* x,
                                           const int* incx);
QBR_API void QBR_CALL qbr_blas_avx2_stbsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const int* k, const float* a, const int* lda, float* x, const int* incx);
/* Each unknown depends on at most k others that are already known, so the work grows with n * k.
   The diagonal is row k of the array for an upper A and row 0 for a lower one; a wrong uplo thus
   divides by the wrong diagonal. */
QBR_API void QBR_CALL qbr_blas_avx2_dtbsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const int* k, const double* a, const int* lda, double* x, const int* incx);
/* For a factor L and then its conjugate transpose, call twice with the same uplo and a, first with
   the trans N and then with C. The order matters, as the second solution builds on the first. */
QBR_API void QBR_CALL qbr_blas_avx2_ctbsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const int* k, const qbr_complex_float* a, const int* lda,
                                          qbr_complex_float* x, const int* incx);
/* One call solves for one right side. Several right sides take as many calls, each with its own x. */
QBR_API void QBR_CALL qbr_blas_avx2_ztbsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const int* k, const qbr_complex_double* a, const int* lda,
                                          qbr_complex_double* x, const int* incx);
QBR_API void QBR_CALL qbr_blas_avx2_stpsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const float* a, float* x, const int* incx);
/* For n = 2 and a lower A with N the packing is (a11, a21, a22), and x becomes x[0] = b[0] / a[0]
   and then x[1] = (b[1] - a[1] * x[0]) / a[2]. */
QBR_API void QBR_CALL qbr_blas_avx2_dtpsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const double* a, double* x, const int* incx);
/* With the diag U no division takes place, so a zero or an unset number at the places of the
   diagonal does no harm. */
QBR_API void QBR_CALL qbr_blas_avx2_ctpsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const qbr_complex_float* a, qbr_complex_float* x, const int* incx);
/* A nearly singular A is not reported either. The sign of it is a solution with very large
   elements, and judging that is left to the caller. */
QBR_API void QBR_CALL qbr_blas_avx2_ztpsv(const char* uplo, const char* trans, const char* diag, const int* n,
                                          const qbr_complex_double* a, qbr_complex_double* x, const int* incx);
/* A := alpha * x * y^T + A, and with conj(y) */
QBR_API void QBR_CALL qbr_blas_avx2_xsger(const int* m, const int* n, const float* alpha, const float* x,
                                          const int* incx, const float* y, const int* incy, float* a, const int* lda);
/* Element (i, j) grows by alpha * x[i] * y[j], with m elements of x and n of y. For alpha = 2, x =
   (1, 2) and y = (3, 4) the four elements grow by 6, 12, 8 and 16, by columns. A is added to and
   must hold numbers before the call. */
QBR_API void QBR_CALL qbr_blas_avx2_xdger(const int* m, const int* n, const double* alpha, const double* x,
                                          const int* incx, const double* y, const int* incy, double* a, const int* lda);
/* y enters as it is. With x = 1 and y = i this form adds alpha * i, the one with conj(y) below
   adds -alpha * i. For a symmetric update take this one. */
QBR_API void QBR_CALL qbr_blas_avx2_xcgeru(const int* m, const int* n, const qbr_complex_float* alpha,
                                           const qbr_complex_float* x, const int* incx, const qbr_complex_float* y,
                                           const int* incy, qbr_complex_float* a, const int* lda);
/* Rows m to lda - 1 of each column are outside the matrix and keep their values, so A may be a
   block within a larger array. */
QBR_API void QBR_CALL qbr_blas_avx2_xzgeru(const int* m, const int* n, const qbr_complex_double* alpha,
                                           const qbr_complex_double* x, const int* incx, const qbr_complex_double* y,
                                           const int* incy, qbr_complex_double* a, const int* lda);
/* The conjugate of y is formed on the way, and the vector itself stays as it is. With y = x and a
   real alpha the update is Hermitian, but both triangles are written; the routines below spare one
   of them. */
QBR_API void QBR_CALL qbr_blas_avx2_xcgerc(const int* m, const int* n, const qbr_complex_float* alpha,
                                           const qbr_complex_float* x, const int* incx, const qbr_complex_float* y,
                                           const int* incy, qbr_complex_float* a, const int* lda);
/* x and y must not be a row or column of the updated block, as they would change while the rest of
   the block still depends on them. In an elimination the pivot row and column lie beside it, which
   is fine. */
QBR_API void QBR_CALL qbr_blas_avx2_xzgerc(const int* m, const int* n, const qbr_complex_double* alpha,
                                           const qbr_complex_double* x, const int* incx, const qbr_complex_double* y,
                                           const int* incy, qbr_complex_double* a, const int* lda);
/* One triangle of A := alpha * x * x^H + A, full or packed. The diagonal becomes real. */
QBR_API void QBR_CALL qbr_blas_avx2_xssyr(const char* uplo, const int* n, const float* alpha, const float* x,
                                          const int* incx, float* a, const int* lda);
/* Of the n * n elements n * (n + 1) / 2 change: 10 for n = 4. The other triangle is not brought up
   to date, so code that later reads the full matrix has to mirror it first. */
QBR_API void QBR_CALL qbr_blas_avx2_xdsyr(const char* uplo, const int* n, const double* alpha, const double* x,
                                          const int* incx, double* a, const int* lda);
/* alpha is a real number even though A is complex, because a complex one would spoil the Hermitian
   form: alpha * x * x^H has alpha * |x[i]|^2 on its diagonal, and that has to be real. */
QBR_API void QBR_CALL qbr_blas_avx2_cher(const char* uplo, const int* n, const float* alpha, const qbr_complex_float* x,
                                         const int* incx, qbr_complex_float* a, const int* lda);
/* For x = (1, i) and alpha = 2 the upper element (0, 1) grows by 2 * 1 * conj(i) = -2i and the
   lower (1, 0) by 2i, so the two triangles are conjugates and either one is enough. */
QBR_API void QBR_CALL qbr_blas_avx2_zher(const char* uplo, const int* n, const double* alpha,
                                         const qbr_complex_double* x, const int* incx, qbr_complex_double* a,
                                         const int* lda);
/* The triangle lies in packed order here, and column j of an upper one starts at a[j * (j + 1) /
   2]. The update runs through the array from one end to the other without gaps. */
QBR_API void QBR_CALL qbr_blas_avx2_sspr(const char* uplo, const int* n, const float* alpha, const float* x,
                                         const int* incx, float* a);
/* The packing must use the same uplo in the update and in whatever reads it later, such as the
   packed products and solvers above. */
QBR_API void QBR_CALL qbr_blas_avx2_dspr(const char* uplo, const int* n, const double* alpha, const double* x,
                                         const int* incx, double* a);
/* With a negative alpha the update takes x * x^H away again. Rounding can then leave a slightly
   negative number on a diagonal that should be zero, which matters before a Cholesky
   factorization. */
QBR_API void QBR_CALL qbr_blas_avx2_chpr(const char* uplo, const int* n, const float* alpha, const qbr_complex_float* x,
                                         const int* incx, qbr_complex_float* a);
/* Since the diagonal becomes real, imaginary parts that were there before are dropped and cannot
   be used to store anything else. */
QBR_API void QBR_CALL qbr_blas_avx2_zhpr(const char* uplo, const int* n, const double* alpha,
                                         const qbr_complex_double* x, const int* incx, qbr_complex_double* a);
/* One triangle of A := alpha * x * y^H + conj(alpha) * y * x^H + A, full or packed */
QBR_API void QBR_CALL qbr_blas_avx2_xssyr2(const char* uplo, const int* n, const float* alpha, const float* x,
                                           const int* incx, const float* y, const int* incy, float* a, const int* lda);
/* Element (i, j) grows by alpha * (x[i] * y[j] + y[i] * x[j]). For alpha = 1, x = (1, 2) and y =
   (3, 4) these are 6 at (0, 0), 10 at (0, 1) and 16 at (1, 1). Exchanging x and y changes nothing
   but rounding. */
QBR_API void QBR_CALL qbr_blas_avx2_xdsyr2(const char* uplo, const int* n, const double* alpha, const double* x,
                                           const int* incx, const double* y, const int* incy, double* a,
                                           const int* lda);
/* alpha may be complex here, since its conjugate in the second term makes this term the conjugate
   transpose of the first. Their sum is Hermitian and has a real diagonal. */
QBR_API void QBR_CALL qbr_blas_avx2_cher2(const char* uplo, const int* n, const qbr_complex_float* alpha,
                                          const qbr_complex_float* x, const int* incx, const qbr_complex_float* y,
                                          const int* incy, qbr_complex_float* a, const int* lda);
/* Exchanging x and y gives the same update if alpha is conjugated at the same time. For a real
   alpha the order does not matter. */
QBR_API void QBR_CALL qbr_blas_avx2_zher2(const char* uplo, const int* n, const qbr_complex_double* alpha,
                                          const qbr_complex_double* x, const int* incx, const qbr_complex_double* y,
                                          const int* incy, qbr_complex_double* a, const int* lda);
QBR_API void QBR_CALL qbr_blas_avx2_sspr2(const char* uplo, const int* n, const float* alpha, const float* x,
                                          const int* incx, const float* y, const int* incy, float* a);
/* One call with x and y replaces two general updates and touches half as many elements. With y = x
   it does the same as the update with one vector and twice the alpha. */
QBR_API void QBR_CALL qbr_blas_avx2_dspr2(const char* uplo, const int* n, const double* alpha, const double* x,
                                          const int* incx, const double* y, const int* incy, double* a);
QBR_API void QBR_CALL qbr_blas_avx2_chpr2(const char* uplo, const int* n, const qbr_complex_float* alpha,
                                          const qbr_complex_float* x, const int* incx, const qbr_complex_float* y,
                                          const int* incy, qbr_complex_float* a);
/* Both vectors have n elements, while the packing has n * (n + 1) / 2. x and y must lie outside
   it, as each of their elements is needed for many columns. */
QBR_API void QBR_CALL qbr_blas_avx2_zhpr2(const char* uplo, const int* n, const qbr_complex_double* alpha,
                                          const qbr_complex_double* x, const int* incx, const qbr_complex_double* y,
                                          const int* incy, qbr_complex_double* a);

/* ---- Shares of them, for programs that bring threads of their own ---- */

/* Adds to y what columns `first` to `last` of a symmetric A, counted from 1, and the rows that mirror them have for it;
 * `stores`: writes it to that part of y which they reach. */
QBR_API void QBR_CALL qbr_blas_avx2_xssymv_kernel(const char* uplo, const int* n, const int* first, const int* last,
                                                  const float* alpha, const float* a, const int* lda, const float* x,
                                                  const int* stores, float* y);
/* There is no beta, so somebody has to scale y beforehand. Columns of an upper A reach rows 1 to
   `last`, those of a lower one rows `first` to n, so shares overlap in y. Threads that run at once
   thus need a y each, which are added up afterwards. As columns differ in length, equal counts of
   them are not equal work. */
QBR_API void QBR_CALL qbr_blas_avx2_xdsymv_kernel(const char* uplo, const int* n, const int* first, const int* last,
                                                  const double* alpha, const double* a, const int* lda, const double* x,
                                                  const int* stores, double* y);
/* x := op(A) * old for some rows: x has m elements of the vector, which nobody has changed yet, `old` a copy of the n
 * elements that they depend on, and a those m rows of op(A) without the zeros in front or behind. */
QBR_API void QBR_CALL qbr_blas_avx2_xstrmv_in_thread(const char* uplo, const char* trans, const char* diag,
                                                     const int* n, const float* a, const int* lda, float* x,
                                                     const int* incx, const int* m, const float* old);
/* Because the rows are computed from the copy, shares may run in any order and at once. For an
   upper A of order 6 and N, rows 3 and 4 depend on elements 3 to 6: m = 2, n = 4, `old` is a copy
   of these four, and a begins at element (3, 3). The copy has to be complete before the first
   share writes to x. */
QBR_API void QBR_CALL qbr_blas_avx2_xdtrmv_in_thread(const char* uplo, const char* trans, const char* diag,
                                                     const int* n, const double* a, const int* lda, double* x,
                                                     const int* incx, const int* m, const double* old);
/* n is the longer count here and m the number of rows, the reverse of what the order of the
   arguments may suggest. x has the step incx, `old` has no argument for one. */
QBR_API void QBR_CALL qbr_blas_avx2_xctrmv_in_thread(const char* uplo, const char* trans, const char* diag,
                                                     const int* n, const qbr_complex_float* a, const int* lda,
                                                     qbr_complex_float* x, const int* incx, const int* m,
                                                     const qbr_complex_float* old);
/* m rows of a triangle form a small triangle beside a rectangle. Its diagonal is where diag
   applies, so the shares have to be cut along the diagonal and not at an arbitrary column. */
QBR_API void QBR_CALL qbr_blas_avx2_xztrmv_in_thread(const char* uplo, const char* trans, const char* diag,
                                                     const int* n, const qbr_complex_double* a, const int* lda,
                                                     qbr_complex_double* x, const int* incx, const int* m,
                                                     const qbr_complex_double* old);
/* Updates n columns of a triangle, with `more` rows above the upper or below the lower ones */
QBR_API void QBR_CALL qbr_blas_avx2_xssyr_in_thread(const char* uplo, const int* n, const float* alpha, const float* x,
                                                    const int* incx, float* a, const int* lda, const int* more);
/* Columns of different shares do not meet, so threads need no copies and no lock. For an upper
   triangle of order 10, columns 5 to 8 have n = 4 and `more` = 4 rows above their own small
   triangle; for a lower one `more` = 2 rows lie below it. `more` = 0 leaves just the small
   triangle. */
QBR_API void QBR_CALL qbr_blas_avx2_xdsyr_in_thread(const char* uplo, const int* n, const double* alpha,
                                                    const double* x, const int* incx, double* a, const int* lda,
                                                    const int* more);
/* Both vectors are shared by the threads and are only read. Shares with equal n differ in work,
   because `more` differs; for an upper triangle the columns further right cost more. */
QBR_API void QBR_CALL qbr_blas_avx2_xssyr2_in_thread(const char* uplo, const int* n, const float* alpha, const float* x,
                                                     const int* incx, const float* y, const int* incy, float* a,
                                                     const int* lda, const int* more);
/* Here, too, each element of the triangle must belong to exactly one share. A column given to two
   threads would get the update twice or lose part of it. */
QBR_API void QBR_CALL qbr_blas_avx2_xdsyr2_in_thread(const char* uplo, const int* n, const double* alpha,
                                                     const double* x, const int* incx, const double* y, const int* incy,
                                                     double* a, const int* lda, const int* more);

/* ---- Matrices ---- */

/* C := alpha * op(A) * op(B) + beta * C */
QBR_API void QBR_CALL qbr_blas_avx2_xsgemm(const char* transa, const char* transb, const int* m, const int* n,
                                           const int* k, const float* alpha, const float* a, const int* lda,
                                           const float* b, const int* ldb, const float* beta, float* c, const int* ldc);
/* op(A) is m by k and op(B) k by n, so with T for transa the stored A is k by m and lda at least
   k. For 1 by 1 matrices with A = 2, B = 3, alpha = 10, beta = 1 and C = 5 the result is 65. By
   the BLAS convention C need not be set when beta is zero. */
QBR_API void QBR_CALL qbr_blas_avx2_xdgemm(const char* transa, const char* transb, const int* m, const int* n,
                                           const int* k, const double* alpha, const double* a, const int* lda,
                                           const double* b, const int* ldb, const double* beta, double* c,
                                           const int* ldc);
/* C for transa conjugates and transposes, and there is no letter for conjugating alone in standard
   BLAS. The two letters are independent, so op(A) may be conjugated and op(B) plain. */
QBR_API void QBR_CALL qbr_blas_avx2_xcgemm(const char* transa, const char* transb, const int* m, const int* n,
                                           const int* k, const qbr_complex_float* alpha, const qbr_complex_float* a,
                                           const int* lda, const qbr_complex_float* b, const int* ldb,
                                           const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc);
/* C must not overlap A or B, even when the shapes agree: its elements are written while rows and
   columns of the inputs are still to be read. An update in place is possible for triangular
   matrices, with the routines further below. */
QBR_API void QBR_CALL qbr_blas_avx2_xzgemm(const char* transa, const char* transb, const int* m, const int* n,
                                           const int* k, const qbr_complex_double* alpha, const qbr_complex_double* a,
                                           const int* lda, const qbr_complex_double* b, const int* ldb,
                                           const qbr_complex_double* beta, qbr_complex_double* c, const int* ldc);
/* The same by three real products for a complex one: faster from some 50 rows and columns on, and less accurate where
 * real and imaginary parts differ much in size */
QBR_API void QBR_CALL qbr_blas_avx2_xcgemm3m(const char* transa, const char* transb, const int* m, const int* n,
                                             const int* k, const qbr_complex_float* alpha, const qbr_complex_float* a,
                                             const int* lda, const qbr_complex_float* b, const int* ldb,
                                             const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc);
/* A usual way: P = re A * re B, Q = im A * im B and R = (re A + im A) * (re B + im B) give P - Q
   and R - P - Q. For (1 + 2i) * (3 + 4i) these are 3, 8 and 21, hence -5 + 10i. If the imaginary
   part is tiny, it is the difference of large numbers and loses digits. */
QBR_API void QBR_CALL qbr_blas_avx2_xzgemm3m(const char* transa, const char* transb, const int* m, const int* n,
                                             const int* k, const qbr_complex_double* alpha, const qbr_complex_double* a,
                                             const int* lda, const qbr_complex_double* b, const int* ldb,
                                             const qbr_complex_double* beta, qbr_complex_double* c, const int* ldc);
/* The same for a real A and complex B and C; y := alpha * op(A) * x + beta * y for a real A */
QBR_API void QBR_CALL qbr_blas_avx2_xscgemm(const char* transa, const char* transb, const int* m, const int* n,
                                            const int* k, const qbr_complex_float* alpha, const float* a,
                                            const int* lda, const qbr_complex_float* b, const int* ldb,
                                            const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc);
/* A lies as plain doubles, and lda counts them, while ldb and ldc count complex elements. Since a
   real A does not mix real and imaginary parts of B, half of the real products of a full complex
   one are enough. For transa T and C mean the same. */
QBR_API void QBR_CALL qbr_blas_avx2_xdzgemm(const char* transa, const char* transb, const int* m, const int* n,
                                            const int* k, const qbr_complex_double* alpha, const double* a,
                                            const int* lda, const qbr_complex_double* b, const int* ldb,
                                            const qbr_complex_double* beta, qbr_complex_double* c, const int* ldc);
/* The matrix has half the size of a complex one, but alpha, beta and both vectors are complex.
   trans decides as in gemv which vector has m and which n elements. */
QBR_API void QBR_CALL qbr_blas_avx2_scgemv(const char* trans, const int* m, const int* n,
                                           const qbr_complex_float* alpha, const float* a, const int* lda,
                                           const qbr_complex_float* x, const int* incx, const qbr_complex_float* beta,
                                           qbr_complex_float* y, const int* incy);
/* Apart from alpha and beta the real parts of y depend on those of x alone, and the imaginary
   parts likewise. It is two real products that share one walk over A. */
QBR_API void QBR_CALL qbr_blas_avx2_dzgemv(const char* trans, const int* m, const int* n,
                                           const qbr_complex_double* alpha, const double* a, const int* lda,
                                           const qbr_complex_double* x, const int* incx, const qbr_complex_double* beta,
                                           qbr_complex_double* y, const int* incy);
/* Of C one triangle only */
QBR_API void QBR_CALL qbr_blas_avx2_xsgemmt(const char* uplo, const char* transa, const char* transb, const int* n,
                                            const int* k, const float* alpha, const float* a, const int* lda,
                                            const float* b, const int* ldb, const float* beta, float* c,
                                            const int* ldc);
/* This serves where the product is known to be symmetric although its factors differ, as in A * (D
   * A^T) with a diagonal D. C has order n, op(A) is n by k and op(B) k by n. For n = 100 it
   computes 5050 elements instead of 10000 and leaves the other triangle as it was. */
QBR_API void QBR_CALL qbr_blas_avx2_xdgemmt(const char* uplo, const char* transa, const char* transb, const int* n,
                                            const int* k, const double* alpha, const double* a, const int* lda,
                                            const double* b, const int* ldb, const double* beta, double* c,
                                            const int* ldc);
/* Whether the full product is symmetric is not tested. If it is not, the triangle is still that of
   op(A) * op(B), and mirroring it gives a wrong matrix. */
QBR_API void QBR_CALL qbr_blas_avx2_xcgemmt(const char* uplo, const char* transa, const char* transb, const int* n,
                                            const int* k, const qbr_complex_float* alpha, const qbr_complex_float* a,
                                            const int* lda, const qbr_complex_float* b, const int* ldb,
                                            const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc);
/* uplo comes first and there is no m, as C is square. The remaining arguments stand in the order
   of gemm. */
QBR_API void QBR_CALL qbr_blas_avx2_xzgemmt(const char* uplo, const char* transa, const char* transb, const int* n,
                                            const int* k, const qbr_complex_double* alpha, const qbr_complex_double* a,
                                            const int* lda, const qbr_complex_double* b, const int* ldb,
                                            const qbr_complex_double* beta, qbr_complex_double* c, const int* ldc);
/* C := alpha * x * y^T + beta * C. With C for transa or transb x or y is conjugated; x[0] is first for any step. */
QBR_API void QBR_CALL qbr_blas_avx2_xsgemmger(const char* transa, const char* transb, const int* m, const int* n,
                                              const float* alpha, const float* x, const int* incx, const float* y,
                                              const int* incy, const float* beta, float* c, const int* ldc);
/* Unlike the rank one updates above this has a beta and can replace C. A negative step goes down
   from the given address: with incx = -1 the elements are x[0], x[-1] and so on, so pass the
   address of the highest one, where BLAS would expect the lowest. */
QBR_API void QBR_CALL qbr_blas_avx2_xdgemmger(const char* transa, const char* transb, const int* m, const int* n,
                                              const double* alpha, const double* x, const int* incx, const double* y,
                                              const int* incy, const double* beta, double* c, const int* ldc);
/* The letters cannot transpose anything here, since m and n fix the roles of x and y; of them C
   alone has an effect. With C for transb and a beta of 1 it is the conjugated update of A above. */
QBR_API void QBR_CALL qbr_blas_avx2_xcgemmger(const char* transa, const char* transb, const int* m, const int* n,
                                              const qbr_complex_float* alpha, const qbr_complex_float* x,
                                              const int* incx, const qbr_complex_float* y, const int* incy,
                                              const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc);
/* With C for both letters C grows by alpha * conj(x) * y^H, while alpha itself is not conjugated. */
QBR_API void QBR_CALL qbr_blas_avx2_xzgemmger(const char* transa, const char* transb, const int* m, const int* n,
                                              const qbr_complex_double* alpha, const qbr_complex_double* x,
                                              const int* incx, const qbr_complex_double* y, const int* incy,
                                              const qbr_complex_double* beta, qbr_complex_double* c, const int* ldc);
/* C := alpha * A * B + beta * C, or B * A for the side R, with one triangle of a symmetric or Hermitian A */
QBR_API void QBR_CALL qbr_blas_avx2_xssymm(const char* side, const char* uplo, const int* m, const int* n,
                                           const float* alpha, const float* a, const int* lda, const float* b,
                                           const int* ldb, const float* beta, float* c, const int* ldc);
/* A is m by m for the side L and n by n for R, and lda follows from that, while B and C are m by n
   in both cases. An element of A beside the diagonal is used for two rows or columns, and the
   other triangle need not be filled. */
QBR_API void QBR_CALL qbr_blas_avx2_xdsymm(const char* side, const char* uplo, const int* m, const int* n,
                                           const double* alpha, const double* a, const int* lda, const double* b,
                                           const int* ldb, const double* beta, double* c, const int* ldc);
/* Symmetric here means A = A^T without a conjugate, also for complex elements. A Hermitian matrix
   passed to this routine gives a wrong result without notice. */
QBR_API void QBR_CALL qbr_blas_avx2_xcsymm(const char* side, const char* uplo, const int* m, const int* n,
                                           const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                           const qbr_complex_float* b, const int* ldb, const qbr_complex_float* beta,
                                           qbr_complex_float* c, const int* ldc);
/* With the side R the product is B * A, and exchanging the sides is not the same as transposing
   the arguments: for that B and C would have to be transposed as well. */
QBR_API void QBR_CALL qbr_blas_avx2_xzsymm(const char* side, const char* uplo, const int* m, const int* n,
                                           const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                           const qbr_complex_double* b, const int* ldb, const qbr_complex_double* beta,
                                           qbr_complex_double* c, const int* ldc);
/* Elements from the missing triangle are the conjugates of their mirror images. That is the
   difference from the symmetric form above, whose argument list is the same. */
QBR_API void QBR_CALL qbr_blas_avx2_xchemm(const char* side, const char* uplo, const int* m, const int* n,
                                           const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                           const qbr_complex_float* b, const int* ldb, const qbr_complex_float* beta,
                                           qbr_complex_float* c, const int* ldc);
/* C is general and gets all of its m by n elements, as the product of a Hermitian matrix with
   another one has no symmetry of its own. */
QBR_API void QBR_CALL qbr_blas_avx2_xzhemm(const char* side, const char* uplo, const int* m, const int* n,
                                           const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                           const qbr_complex_double* b, const int* ldb, const qbr_complex_double* beta,
                                           qbr_complex_double* c, const int* ldc);
/* One triangle of C := alpha * A * A^T + beta * C, or A^T * A for the trans T; Hermitian ones take A^H */
QBR_API void QBR_CALL qbr_blas_avx2_xssyrk(const char* uplo, const char* trans, const int* n, const int* k,
                                           const float* alpha, const float* a, const int* lda, const float* beta,
                                           float* c, const int* ldc);
/* n is the order of C and k the other side of A: A is n by k for N and k by n for T, and the same
   A thus needs n and k exchanged. For N and the column A = (1, 2), with n = 2 and k = 1, the
   product is [1 2; 2 4], of which one triangle is written. */
QBR_API void QBR_CALL qbr_blas_avx2_xdsyrk(const char* uplo, const char* trans, const int* n, const int* k,
                                           const double* alpha, const double* a, const int* lda, const double* beta,
                                           double* c, const int* ldc);
/* Even for complex elements this is A * A^T without a conjugate. Standard BLAS takes N and T here
   and leaves C to the Hermitian form. */
QBR_API void QBR_CALL qbr_blas_avx2_xcsyrk(const char* uplo, const char* trans, const int* n, const int* k,
                                           const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                           const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc);
/* alpha and beta are complex, as no real diagonal has to be kept. This is the quick way to tell it
   from the Hermitian form, where both are real. */
QBR_API void QBR_CALL qbr_blas_avx2_xzsyrk(const char* uplo, const char* trans, const int* n, const int* k,
                                           const qbr_complex_double* alpha, const qbr_complex_double* a, const int* lda,
                                           const qbr_complex_double* beta, qbr_complex_double* c, const int* ldc);
/* alpha and beta are single floats, because complex ones would make the diagonal complex. trans is
   N for A * A^H or C for A^H * A. */
QBR_API void QBR_CALL qbr_blas_avx2_xcherk(const char* uplo, const char* trans, const int* n, const int* k,
                                           const float* alpha, const qbr_complex_float* a, const int* lda,
                                           const float* beta, qbr_complex_float* c, const int* ldc);
/* The diagonal of A * A^H consists of sums of |a|^2 and is real and not negative. This triangle is
   what a Cholesky factorization expects, with the same uplo. */
QBR_API void QBR_CALL qbr_blas_avx2_xzherk(const char* uplo, const char* trans, const int* n, const int* k,
                                           const double* alpha, const qbr_complex_double* a, const int* lda,
                                           const double* beta, qbr_complex_double* c, const int* ldc);
/* One triangle of C := alpha * A * B^T + alpha * B * A^T + beta * C, or A^T * B + B^T * A; Hermitian ones take
 * conj(alpha) in the second term */
QBR_API void QBR_CALL qbr_blas_avx2_xssyr2k(const char* uplo, const char* trans, const int* n, const int* k,
                                            const float* alpha, const float* a, const int* lda, const float* b,
                                            const int* ldb, const float* beta, float* c, const int* ldc);
/* For alpha = 1, n = 2, k = 1 and N, A = (1, 2) and B = (3, 4) give [6 10; 10 16]. A and B have
   the same shape, n by k for N and k by n for T. */
QBR_API void QBR_CALL qbr_blas_avx2_xdsyr2k(const char* uplo, const char* trans, const int* n, const int* k,
                                            const double* alpha, const double* a, const int* lda, const double* b,
                                            const int* ldb, const double* beta, double* c, const int* ldc);
/* The second term has the same alpha as the first, not its conjugate, and nothing is conjugated,
   so the result is symmetric and not Hermitian. */
QBR_API void QBR_CALL qbr_blas_avx2_xcsyr2k(const char* uplo, const char* trans, const int* n, const int* k,
                                            const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                            const qbr_complex_float* b, const int* ldb, const qbr_complex_float* beta,
                                            qbr_complex_float* c, const int* ldc);
/* With B = A the result is that of the form with one matrix and twice the alpha, at about twice
   the cost. */
QBR_API void QBR_CALL qbr_blas_avx2_xzsyr2k(const char* uplo, const char* trans, const int* n, const int* k,
                                            const qbr_complex_double* alpha, const qbr_complex_double* a,
                                            const int* lda, const qbr_complex_double* b, const int* ldb,
                                            const qbr_complex_double* beta, qbr_complex_double* c, const int* ldc);
/* alpha is complex but beta is a single float. The two types differ for a reason: conj(alpha) in
   the second term balances the first, while a complex beta would have no partner and would spoil
   the real diagonal of C. */
QBR_API void QBR_CALL qbr_blas_avx2_xcher2k(const char* uplo, const char* trans, const int* n, const int* k,
                                            const qbr_complex_float* alpha, const qbr_complex_float* a, const int* lda,
                                            const qbr_complex_float* b, const int* ldb, const float* beta,
                                            qbr_complex_float* c, const int* ldc);
/* Exchanging A and B gives the same C if alpha is replaced by its conjugate. The unused triangle
   of C is not changed, not even by beta. */
QBR_API void QBR_CALL qbr_blas_avx2_xzher2k(const char* uplo, const char* trans, const int* n, const int* k,
                                            const qbr_complex_double* alpha, const qbr_complex_double* a,
                                            const int* lda, const qbr_complex_double* b, const int* ldb,
                                            const double* beta, qbr_complex_double* c, const int* ldc);
/* B := alpha * op(A) * B, or alpha * B * op(A) for the side R, with a triangular A; the second one takes it packed */
QBR_API void QBR_CALL qbr_blas_avx2_xstrmm(const char* side, const char* uplo, const char* transa, const char* diag,
                                           const int* m, const int* n, const float* alpha, const float* a,
                                           const int* lda, float* b, const int* ldb);
/* B is input and output, so there is no ldc and no beta. A is m by m for the side L and n by n for
   R. For L each column of B is treated like the x of a triangular matrix times vector product, and
   for R each row. */
QBR_API void QBR_CALL qbr_blas_avx2_xdtrmm(const char* side, const char* uplo, const char* transa, const char* diag,
                                           const int* m, const int* n, const double* alpha, const double* a,
                                           const int* lda, double* b, const int* ldb);
/* To keep the old B, copy it first and work on the copy. To add the result to another matrix, a
   second step is needed. */
QBR_API void QBR_CALL qbr_blas_avx2_xctrmm(const char* side, const char* uplo, const char* transa, const char* diag,
                                           const int* m, const int* n, const qbr_complex_float* alpha,
                                           const qbr_complex_float* a, const int* lda, qbr_complex_float* b,
                                           const int* ldb);
/* With the diag U and an A that is the lower half of a factored array, the diagonal belongs to the
   other factor. diag is what keeps it from being used here. */
QBR_API void QBR_CALL qbr_blas_avx2_xztrmm(const char* side, const char* uplo, const char* transa, const char* diag,
                                           const int* m, const int* n, const qbr_complex_double* alpha,
                                           const qbr_complex_double* a, const int* lda, qbr_complex_double* b,
                                           const int* ldb);
QBR_API void QBR_CALL qbr_blas_avx2_xsptrmm(const char* side, const char* uplo, const char* transa, const char* diag,
                                            const int* m, const int* n, const float* alpha, const float* ap, float* b,
                                            const int* ldb);
/* ap holds a triangle of order m for the side L and n for R, packed by columns as in the products
   with vectors. For the order 3 these are 6 numbers, and upper (1, 2) is ap[4]. */
QBR_API void QBR_CALL qbr_blas_avx2_xdptrmm(const char* side, const char* uplo, const char* transa, const char* diag,
                                            const int* m, const int* n, const double* alpha, const double* ap,
                                            double* b, const int* ldb);
/* Solves op(A) * X = alpha * B, or X * op(A) = alpha * B for the side R. X takes the place of B. */
QBR_API void QBR_CALL qbr_blas_avx2_xstrsm(const char* side, const char* uplo, const char* transa, const char* diag,
                                           const int* m, const int* n, const float* alpha, const float* a,
                                           const int* lda, float* b, const int* ldb);
/* alpha scales the right sides before they are solved for. For the side L with A = [2 1; 0 4],
   alpha = 2 and the column (2, 4), the system has (4, 8) on its right and the solution is (1, 2).
   As with one vector, a zero on the diagonal gives infinities or NaNs. */
QBR_API void QBR_CALL qbr_blas_avx2_xdtrsm(const char* side, const char* uplo, const char* transa, const char* diag,
                                           const int* m, const int* n, const double* alpha, const double* a,
                                           const int* lda, double* b, const int* ldb);
/* For the side L the n columns of B are independent of one another, and for R its m rows. They can
   be shared among threads along that direction, with the same A, but not along the other. */
QBR_API void QBR_CALL qbr_blas_avx2_xctrsm(const char* side, const char* uplo, const char* transa, const char* diag,
                                           const int* m, const int* n, const qbr_complex_float* alpha,
                                           const qbr_complex_float* a, const int* lda, qbr_complex_float* b,
                                           const int* ldb);
/* It undoes the product with the same letters: multiplying by op(A) with alpha and solving with 1
   / alpha gives B back, up to rounding. */
QBR_API void QBR_CALL qbr_blas_avx2_xztrsm(const char* side, const char* uplo, const char* transa, const char* diag,
                                           const int* m, const int* n, const qbr_complex_double* alpha,
                                           const qbr_complex_double* a, const int* lda, qbr_complex_double* b,
                                           const int* ldb);
/* C := beta * C */
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_mscale(const int* m, const int* n, const float* beta, float* c,
                                                 const int* ldc);
/* Scaling apart from the product helps where one product is cut into several along k: scale C
   once, then add the partial products with a beta of 1. Repeating beta in each of them would apply
   it too often: with three parts and beta = 0.5 the old C would shrink to an eighth. */
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_mscale(const int* m, const int* n, const double* beta, double* c,
                                                 const int* ldc);
/* Each of the n columns has m elements, and what lies between m and ldc is not part of C. A wrong
   ldc therefore scales other data in the same array. */
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_mscale(const int* m, const int* n, const qbr_complex_float* beta,
                                                 qbr_complex_float* c, const int* ldc);
/* beta is complex, and a real factor is given with an imaginary part of zero. It must be an object
   outside C. */
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_mscale(const int* m, const int* n, const qbr_complex_double* beta,
                                                 qbr_complex_double* c, const int* ldc);

/* ---- Short numbers: bfloat16 (bf16), half precision (h), bytes (s8, u8) and 16-bit integers (s16) ---- */

/* C := alpha * op(A) * op(B) + beta * C, and y := alpha * op(A) * x + beta * y. Those of bfloat16 have results in
 * single precision. */
QBR_API void QBR_CALL qbr_blas_avx2_xgemm_bf16bf16f32(const char* transa, const char* transb, const char* unused,
                                                      const int* m, const int* n, const int* k, const float* alpha,
                                                      const unsigned short* a, const int* lda,
                                                      const unsigned short* unused2, const unsigned short* b,
                                                      const int* ldb, const unsigned short* unused3, const float* beta,
                                                      float* c, const int* ldc);
/* A bfloat16 is the upper half of a float: 1.0 is 0x3F80, with 8 bits for the exponent and 7 for
   the fraction. It thus has the range of a float but two to three decimal digits. alpha, beta and
   y are floats, so the sums keep more than the input had. */
QBR_API void QBR_CALL qbr_blas_avx2_xgemv_bf16bf16f32(const char* trans, const int* m, const int* n, const float* alpha,
                                                      const unsigned short* a, const int* lda, const unsigned short* x,
                                                      const int* incx, const float* beta, float* y, const int* incy);
/* alpha and beta are half precision numbers as well, given by their bits. 1.0 is 0x3C00; the
   integer 1 in its place would mean 2^-24. C is half precision, too, and its largest finite number
   is 65504, so large sums end as infinities. */
QBR_API void QBR_CALL qbr_blas_avx2_xhgemm(const char* transa, const char* transb, const int* m, const int* n,
                                           const int* k, const unsigned short* alpha, const unsigned short* a,
                                           const int* lda, const unsigned short* b, const int* ldb,
                                           const unsigned short* beta, unsigned short* c, const int* ldc);
/* Elements, factors and results share the C type unsigned short with bfloat16 above. The compiler
   cannot tell them apart, and a mixed-up call computes with the wrong format. */
QBR_API void QBR_CALL qbr_blas_avx2_xhgemv(const char* trans, const int* m, const int* n, const unsigned short* alpha,
                                           const unsigned short* a, const int* lda, const unsigned short* x,
                                           const int* incx, const unsigned short* beta, unsigned short* y,
                                           const int* incy);
/* C := alpha * (op(A) + ao) * (op(B) + bo) + beta * C + oc, rounded once and kept within 32 bits. oc is one number for
 * the offsetc F, a column for C, a row for R. */
QBR_API void QBR_CALL qbr_blas_avx2_xgemm_s8u8s32(const char* transa, const char* transb, const char* offsetc,
                                                  const int* m, const int* n, const int* k, const float* alpha,
                                                  const signed char* a, const int* lda, const signed char* ao,
                                                  const unsigned char* b, const int* ldb, const signed char* bo,
                                                  const float* beta, int* c, const int* ldc, const int* oc);
/* The offsets are added before the product: a = 10 with ao = -2 and b = 5 with bo = 1 make 8 * 6 =
   48. With alpha = 0.5, beta = 1, an old c of 6 and oc = 3 this gives 33. For the offsetc C, oc
   has m entries, for R it has n. Results beyond 32 bits stop at the nearest limit. */
QBR_API void QBR_CALL qbr_blas_avx2_xgemm_s16s16s32(const char* transa, const char* transb, const char* offsetc,
                                                    const int* m, const int* n, const int* k, const float* alpha,
                                                    const short* a, const int* lda, const short* ao, const short* b,
                                                    const int* ldb, const short* bo, const float* beta, int* c,
                                                    const int* ldc, const int* oc);
/* y := alpha * A * x + beta * y, where A has m rows of k bytes, lda apart. Either A or x is unsigned, the other signed.
 * Where alpha is 1 and beta 0 or 1, pairs of products must stay within 16 bits. */
QBR_API void QBR_CALL qbr_blas_avx2_xgemv_s8u8s32(const void* unused, const void* unused2, const int* m, const int* k,
                                                  const float* alpha, const unsigned char* a, const int* lda,
                                                  const void* unused3, const unsigned char* x, const void* unused4,
                                                  const void* unused5, const float* beta, int* y, const int* incy,
                                                  const void* unused6, int a_is_unsigned);

/* ---- Operands prepared once for many products. They are plain matrices by columns, for products with N and, where the
 * element type allows it, an alpha of 1. ---- */

/* The bytes that this takes for the A (m by k) or B (k by n) that `identifier` names */
QBR_API unsigned QBR_CALL qbr_blas_avx2_sgemm_pack_get_size(const char* identifier, const int* m, const int* n,
                                                            const int* k);
/* Ask for the size, allocate, pack, then multiply. m, n and k are those of the later product, even
   though an operand depends on two of them. For A with m = 100 and k = 50 the matrix alone takes
   100 * 50 * 8 = 40000 bytes. */
QBR_API unsigned QBR_CALL qbr_blas_avx2_dgemm_pack_get_size(const char* identifier, const int* m, const int* n,
                                                            const int* k);
/* The result counts bytes, not elements, of which each half precision number has two. Divide by
   that before using it for an array of unsigned short. */
QBR_API unsigned QBR_CALL qbr_blas_avx2_hgemm_pack_get_size(const char* identifier, const int* m, const int* n,
                                                            const int* k);
/* identifier names the operand by a letter, A or B, and the sizes differ: m by k for the one, k by
   n for the other. Take the same letter here and in the packing. */
QBR_API unsigned QBR_CALL qbr_blas_avx2_gemm_bf16bf16f32_pack_get_size(const char* identifier, const int* m,
                                                                       const int* n, const int* k);
/* The result is unsigned, so it cannot report an error by a negative number. A product of sizes
   beyond its range has no correct answer here. */
QBR_API unsigned QBR_CALL qbr_blas_avx2_gemm_s8u8s32_pack_get_size(const char* identifier, const int* m, const int* n,
                                                                   const int* k);
/* Each element takes two bytes, as in the half precision form, so operands of the same shape need
   the same number of bytes for their elements. */
QBR_API unsigned QBR_CALL qbr_blas_avx2_gemm_s16s16s32_pack_get_size(const char* identifier, const int* m, const int* n,
                                                                     const int* k);
/* to := alpha * op(from). The short numbers of 8 and 16 bits leave alpha to the product; half precision does not. */
QBR_API void QBR_CALL qbr_blas_avx2_xsgemm_pack(const char* identifier, const char* trans, const int* m, const int* n,
                                                const int* k, const float* alpha, const float* from, const int* from_ld,
                                                float* to, const int* to_ld);
/* `from` has the shape before op: for A and T it is k by m, while `to` is m by k. Since alpha is
   already in the packed matrix, the product must be called with 1. If both operands are packed,
   let one of them carry alpha: a 2 in both would give 4. */
QBR_API void QBR_CALL qbr_blas_avx2_xdgemm_pack(const char* identifier, const char* trans, const int* m, const int* n,
                                                const int* k, const double* alpha, const double* from,
                                                const int* from_ld, double* to, const int* to_ld);
/* alpha is read as the bits of a half precision number, 0x3C00 for 1.0. The multiplied elements
   are rounded to half precision when they are stored, so a small alpha can cost digits that an
   alpha in the product would have kept. */
QBR_API void QBR_CALL qbr_blas_avx2_xhgemm_pack(const char* identifier, const char* trans, const int* m, const int* n,
                                                const int* k, const unsigned short* alpha, const unsigned short* from,
                                                const int* from_ld, unsigned short* to, const int* to_ld);
/* With no alpha here, the elements pass into `to` without rounding, and alpha goes to the product.
   trans is used up, however: call the product with N for this operand, or it will be transposed
   twice. */
QBR_API void QBR_CALL qbr_blas_avx2_xgemm_bf16bf16f32_pack(const char* identifier, const char* trans, const int* m,
                                                           const int* n, const int* k, const unsigned short* unused,
                                                           const unsigned short* from, const int* from_ld,
                                                           unsigned short* to, const int* to_ld);
/* Both operands are passed as unsigned char, although the product reads A as signed char. Packing
   moves bytes without computing, so a cast is enough. The offsets ao and bo do not appear here and
   belong to the product, together with alpha. */
QBR_API void QBR_CALL qbr_blas_avx2_xgemm_s8u8s32_pack(const char* identifier, const char* trans, const int* m,
                                                       const int* n, const int* k, const unsigned char* unused,
                                                       const unsigned char* from, const int* from_ld, unsigned char* to,
                                                       const int* to_ld);
/* The product takes its operands as short, this routine as unsigned short. The cast does not
   change the bits: -2 is stored as 65534 and is read as -2 again. */
QBR_API void QBR_CALL qbr_blas_avx2_xgemm_s16s16s32_pack(const char* identifier, const char* trans, const int* m,
                                                         const int* n, const int* k, const unsigned short* unused,
                                                         const unsigned short* from, const int* from_ld,
                                                         unsigned short* to, const int* to_ld);

/* op(A) packed once for several products, stage by stage: 0 makes the handle, 1 packs op(A) with alpha, 2 computes
 * C := alpha * op(A) * op(B) + beta * C, 3 forgets the packing, 4 releases the handle. The other arguments are those
 * of gemm. Returns 0, or 1 where the packing did not serve; the product is complete even then. */
QBR_API int QBR_CALL qbr_blas_avx2_xsgemm_internal(const char* transa, const char* transb, const int* m, const int* n,
                                                   const int* k, const float* alpha, const float* a, const int* lda,
                                                   const float* b, const int* ldb, const float* beta, float* c,
                                                   const int* ldc, const int* stage_number, void** handle);
/* Order of calls: 0, then 1, then 2 as often as needed, 3 before another A, 4 at the end. Do not
   repeat a product because it returned 1: it is complete, and with a beta of 1 a second call would
   add it twice. A changed A has to be packed again before it counts. */
QBR_API int QBR_CALL qbr_blas_avx2_xdgemm_internal(const char* transa, const char* transb, const int* m, const int* n,
                                                   const int* k, const double* alpha, const double* a, const int* lda,
                                                   const double* b, const int* ldb, const double* beta, double* c,
                                                   const int* ldc, const int* stage_number, void** handle);
/* B and C may differ from one product to the next, while op(A) is what the packing holds. It pays
   where one A meets many B, and not for a single product. */
QBR_API int QBR_CALL qbr_blas_avx2_xcgemm_internal(const char* transa, const char* transb, const int* m, const int* n,
                                                   const int* k, const qbr_complex_float* alpha,
                                                   const qbr_complex_float* a, const int* lda,
                                                   const qbr_complex_float* b, const int* ldb,
                                                   const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc,
                                                   const int* stage_number, void** handle);
/* The handle lives in the variable whose address is passed, so the same variable must go to each
   stage. Releasing it is a stage of its own: forgetting the packing with 3 does not do that. */
QBR_API int QBR_CALL qbr_blas_avx2_xzgemm_internal(const char* transa, const char* transb, const int* m, const int* n,
                                                   const int* k, const qbr_complex_double* alpha,
                                                   const qbr_complex_double* a, const int* lda,
                                                   const qbr_complex_double* b, const int* ldb,
                                                   const qbr_complex_double* beta, qbr_complex_double* c,
                                                   const int* ldc, const int* stage_number, void** handle);

/* Where the threads of a group meet. It begins with zeros. */
typedef struct qbr_team_barrier qbr_team_barrier;
/* A group shares one such object, and its members pass the same address. Groups that run at once
   need one each, since arrivals of one group would otherwise be counted for the other. An
   initializer of {0} gives the zeros it has to begin with. */
struct qbr_team_barrier {
  qbr_uint64 arrived;
  /* These bytes put the next counter 8 + 56 = 64 bytes behind the first, so the two never share a
     cache line of 64 bytes, wherever the object lies. Threads that read one are then not slowed by
     writes to the other. Changing the type of a counter means adapting this number. */
  char unused[56];
  qbr_uint64 generation;
};
/* The same for threads that work together: member 0 .. size - 1 of a group, each with the same arguments. Stage 0 makes
 * an array of `slots` packings, each of which serves any group. Groups that compute at once have a region each. */
QBR_API int QBR_CALL qbr_blas_avx2_xsgemm_internal_team(const char* transa, const char* transb, const int* m,
                                                        const int* n, const int* k, const float* alpha, const float* a,
                                                        const int* lda, const float* b, const int* ldb,
                                                        const float* beta, float* c, const int* ldc,
                                                        const int* stage_number, void** array, const int* slot_number,
                                                        const int* slots, const int* region, const int* regions,
                                                        const int* member, const int* size, qbr_team_barrier* barrier);
/* Four threads as two groups of two: `regions` = 2, `size` = 2, a `region` for each group, and
   `member` 0 and 1 within each. slot_number chooses the packing, so groups can share one or use
   different ones. All members of a group must make the same calls in the same order, as a barrier
   waits until all `size` have arrived. */
QBR_API int QBR_CALL qbr_blas_avx2_xdgemm_internal_team(const char* transa, const char* transb, const int* m,
                                                        const int* n, const int* k, const double* alpha,
                                                        const double* a, const int* lda, const double* b,
                                                        const int* ldb, const double* beta, double* c, const int* ldc,
                                                        const int* stage_number, void** array, const int* slot_number,
                                                        const int* slots, const int* region, const int* regions,
                                                        const int* member, const int* size, qbr_team_barrier* barrier);
/* member is what differs between the threads of a group. Two threads with the same number would do
   the same part twice and leave another undone. */
QBR_API int QBR_CALL qbr_blas_avx2_xcgemm_internal_team(
    const char* transa, const char* transb, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* a, const int* lda, const qbr_complex_float* b, const int* ldb,
    const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc, const int* stage_number, void** array,
    const int* slot_number, const int* slots, const int* region, const int* regions, const int* member, const int* size,
    qbr_team_barrier* barrier);
/* `region` keeps groups apart that compute at the same time. This is separate from the packing:
   one slot may serve several groups, but one region must not. */
QBR_API int QBR_CALL qbr_blas_avx2_xzgemm_internal_team(
    const char* transa, const char* transb, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* a, const int* lda, const qbr_complex_double* b, const int* ldb,
    const qbr_complex_double* beta, qbr_complex_double* c, const int* ldc, const int* stage_number, void** array,
    const int* slot_number, const int* slots, const int* region, const int* regions, const int* member, const int* size,
    qbr_team_barrier* barrier);

/* ---- Products made for one problem ---- */

/* An object for C := alpha * op(A) * op(B) + beta * C with everything fixed but the matrices' addresses. Returns 0, or
 * 2 where it made none. Matrices lie by rows or columns for the layout R or C. Where there is no layout they lie by
 * columns, and by rows with the letters O, U and V for transa, which then stand for N, T and C. */
QBR_API int QBR_CALL qbr_blas_avx2_jit_create_xsgemm(void** slot, const char* layout, const char* transa,
                                                     const char* transb, const int* m, const int* n, const int* k,
                                                     const float* alpha, const int* lda, const int* ldb,
                                                     const float* beta, const int* ldc);
/* For the layout R element (i, j) is a[i * lda + j], and lda is at least the length of a row.
   alpha, beta and the leading dimensions are part of the object, so another value of one of them
   needs another object. Test the status before using the slot. */
QBR_API int QBR_CALL qbr_blas_avx2_jit_create_xdgemm(void** slot, const char* layout, const char* transa,
                                                     const char* transb, const int* m, const int* n, const int* k,
                                                     const double* alpha, const int* lda, const int* ldb,
                                                     const double* beta, const int* ldc);
/* The object pays where the same small shape occurs many times, since it is made once. Made anew
   for each product, the cost of making it comes on top. */
QBR_API int QBR_CALL qbr_blas_avx2_jit_create_xcgemm(void** slot, const char* layout, const char* transa,
                                                     const char* transb, const int* m, const int* n, const int* k,
                                                     const qbr_complex_float* alpha, const int* lda, const int* ldb,
                                                     const qbr_complex_float* beta, const int* ldc);
/* *slot receives the object. An object that was there before is not mentioned in the arguments, so
   release it first or its address is lost. */
QBR_API int QBR_CALL qbr_blas_avx2_jit_create_xzgemm(void** slot, const char* layout, const char* transa,
                                                     const char* transb, const int* m, const int* n, const int* k,
                                                     const qbr_complex_double* alpha, const int* lda, const int* ldb,
                                                     const qbr_complex_double* beta, const int* ldc);
QBR_API int QBR_CALL qbr_blas_avx2_qbr_jit_create_sgemm(void** slot, const char* transa, const char* transb,
                                                        const int* m, const int* n, const int* k, const float* alpha,
                                                        const int* lda, const int* ldb, const float* beta,
                                                        const int* ldc);
/* The letter of transa alone sets the layout, for B and C as well as for A. U, for example, means
   matrices by rows with a transposed A. There is no other argument that would show it, so look for
   these letters when a result seems transposed. */
QBR_API int QBR_CALL qbr_blas_avx2_qbr_jit_create_dgemm(void** slot, const char* transa, const char* transb,
                                                        const int* m, const int* n, const int* k, const double* alpha,
                                                        const int* lda, const int* ldb, const double* beta,
                                                        const int* ldc);
/* V conjugates and transposes an A that lies by rows. For a plain A by rows the letter is O and
   not N, which would take the same memory as columns. */
QBR_API int QBR_CALL qbr_blas_avx2_qbr_jit_create_cgemm(void** slot, const char* transa, const char* transb,
                                                        const int* m, const int* n, const int* k,
                                                        const qbr_complex_float* alpha, const int* lda, const int* ldb,
                                                        const qbr_complex_float* beta, const int* ldc);
/* Leading dimensions count complex elements along a column, or along a row with O, U or V. They
   are fixed here and are not passed again with the matrices. */
QBR_API int QBR_CALL qbr_blas_avx2_qbr_jit_create_zgemm(void** slot, const char* transa, const char* transb,
                                                        const int* m, const int* n, const int* k,
                                                        const qbr_complex_double* alpha, const int* lda, const int* ldb,
                                                        const qbr_complex_double* beta, const int* ldc);
/* Its function, which takes the object and the addresses of A, B and C */
QBR_API void(QBR_CALL* QBR_CALL qbr_blas_avx2_qbr_jit_get_sgemm_ptr(const void* object))(const void*, const float*,
                                                                                         const float*, float*);
/* Read the declaration from the inside: a function of the object that returns a pointer to void
   f(object, A, B, C). Typical use: f = get(object), then f(object, a, b, c) for many matrices. The
   object goes along with each call, so it must outlive the last one. */
QBR_API void(QBR_CALL* QBR_CALL qbr_blas_avx2_qbr_jit_get_dgemm_ptr(const void* object))(const void*, const double*,
                                                                                         const double*, double*);
/* Ask with the letter with which the object was made. The object arrives as const void *, so the
   compiler cannot notice an object for doubles whose function is called with complex floats. */
QBR_API void(QBR_CALL* QBR_CALL qbr_blas_avx2_qbr_jit_get_cgemm_ptr(const void* object))(const void*,
                                                                                         const qbr_complex_float*,
                                                                                         const qbr_complex_float*,
                                                                                         qbr_complex_float*);
/* Fetch the pointer once before a loop and not for each product. Its addresses must belong to
   matrices of the fixed shape, as nothing in the call tells their size. */
QBR_API void(QBR_CALL* QBR_CALL qbr_blas_avx2_qbr_jit_get_zgemm_ptr(const void* object))(const void*,
                                                                                         const qbr_complex_double*,
                                                                                         const qbr_complex_double*,
                                                                                         qbr_complex_double*);
/* Releases it. Returns 0, or 2 for something else than such an object. */
QBR_API int QBR_CALL qbr_blas_avx2_qbr_jit_destroy(void* object);
/* gemm by way of such objects, which the core library keeps */
QBR_API void QBR_CALL qbr_blas_avx2_qbr_sgemm_jit(const char* transa, const char* transb, const int* m, const int* n,
                                                  const int* k, const float* alpha, const float* a, const int* lda,
                                                  const float* b, const int* ldb, const float* beta, float* c,
                                                  const int* ldc);
/* The arguments are those of gemm, and the caller has no object to make or release. Since an
   object fits one problem, this suits programs that repeat a few shapes and factors, and less
   those where alpha or the sizes differ with each call. */
QBR_API void QBR_CALL qbr_blas_avx2_qbr_dgemm_jit(const char* transa, const char* transb, const int* m, const int* n,
                                                  const int* k, const double* alpha, const double* a, const int* lda,
                                                  const double* b, const int* ldb, const double* beta, double* c,
                                                  const int* ldc);
/* alpha and beta belong to the problem and not to the data. A loop that changes alpha asks for as
   many objects as it has values; scaling outside the product avoids that. */
QBR_API void QBR_CALL qbr_blas_avx2_qbr_cgemm_jit(const char* transa, const char* transb, const int* m, const int* n,
                                                  const int* k, const qbr_complex_float* alpha,
                                                  const qbr_complex_float* a, const int* lda,
                                                  const qbr_complex_float* b, const int* ldb,
                                                  const qbr_complex_float* beta, qbr_complex_float* c, const int* ldc);
/* As with gemm the matrices lie by columns unless transa has one of the row letters, and C must
   not overlap A or B. */
QBR_API void QBR_CALL qbr_blas_avx2_qbr_zgemm_jit(const char* transa, const char* transb, const int* m, const int* n,
                                                  const int* k, const qbr_complex_double* alpha,
                                                  const qbr_complex_double* a, const int* lda,
                                                  const qbr_complex_double* b, const int* ldb,
                                                  const qbr_complex_double* beta, qbr_complex_double* c,
                                                  const int* ldc);

/* ---- Batches of small matrices of one shape. A pack holds as many of them as reals fit into 16, 32 or 64 bytes:
 * where a matrix has a number, the pack has one for each of its matrices side by side, of complex ones first the real
 * parts, then the imaginary parts. Leading dimensions count elements as for one matrix, and the packs of a batch follow
 * one another: with P matrices in each, as 4 of doubles in 32 bytes, there must be room for nm matrices rounded up to a
 * multiple of P. Arguments go by value. `nm` is the number of matrices, for gemm and trsm the one rounded up: they
 * leave out a last pack that is not full. qbr/kernels/lapack.h factors and inverts them. ---- */

enum { QBR_BATCH_BY_ROWS = 101, QBR_BATCH_BY_COLUMNS = 102 };                           /* layout */
/* These numbers, like those for the layout, uplo, diag and side, are the ones that CBLAS uses, so
   its constants can be passed on. In real matrices 112 and 113 mean the same. */
enum { QBR_BATCH_PLAIN = 111, QBR_BATCH_TRANSPOSED = 112, QBR_BATCH_CONJUGATED = 113 }; /* transa: 113 does both */
/* Upper means the elements with i <= j of the matrix itself, whatever the layout. By columns the
   element (0, 1) is at lda, by rows at 1. Changing the layout of given data without changing uplo
   therefore picks the other triangle. */
enum { QBR_BATCH_UPPER = 121, QBR_BATCH_LOWER = 122 };                                  /* uplo */
/* With ONES the diagonal counts as ones and its places are not used. This fits a factor L that
   shares its array with U, whose diagonal stands there. */
enum { QBR_BATCH_STORED = 131, QBR_BATCH_ONES = 132 };                                  /* diag */
/* The side fixes the order of A: m for LEFT, n for RIGHT, with B m by n in both cases. */
enum { QBR_BATCH_LEFT = 141, QBR_BATCH_RIGHT = 142 };                                   /* side */
/* Matrices in a pack: 4, 8 or 16 for single and 2, 4 or 8 for double precision. Complex ones have
   the same counts but take twice the room. For 10 matrices of doubles, 3 by 3, in 32 bytes: P = 4,
   three packs, room for 12 matrices and with ldap = 3 for 3 * 3 * 12 = 108 doubles. */
enum { QBR_BATCH_16_BYTES = 181, QBR_BATCH_32_BYTES = 182, QBR_BATCH_64_BYTES = 183 };  /* format: size of packs */

/* Into packs, and back. Places without a matrix in the last pack get the identity. */
QBR_API void QBR_CALL qbr_blas_avx2_xsgepack_compact(int layout, int rows, int columns, const float* const* a, int lda,
                                                     float* ap, int ldap, int format, int nm);
/* `a` is an array of nm addresses, one for each matrix. By columns, element (i, j) of matrix v
   goes to ap[v / P * P * ldap * columns + (i + j * ldap) * P + v % P]. For P = 4, 3 by 3 and ldap
   = 3, element (1, 2) of matrix 5 is at 36 + 28 + 1 = 65. The identity in unused places keeps
   later solutions from dividing by zero there. */
QBR_API void QBR_CALL qbr_blas_avx2_xdgepack_compact(int layout, int rows, int columns, const double* const* a, int lda,
                                                     double* ap, int ldap, int format, int nm);
/* ap is an array of floats with two groups of P for each element. With P = 8, element (1, 0) of
   matrix 5 has its real part at ap[16 + 5] and its imaginary part P further, at ap[29]. Arithmetic
   can thus treat whole groups as real vectors, without sorting the parts. */
QBR_API void QBR_CALL qbr_blas_avx2_xcgepack_compact(int layout, int rows, int columns,
                                                     const qbr_complex_float* const* a, int lda, float* ap, int ldap,
                                                     int format, int nm);
/* nm is the true number of matrices here, not the one rounded up: `a` has no addresses for the
   others. The room in ap, however, has to follow the rounded number, times two for the imaginary
   parts. */
QBR_API void QBR_CALL qbr_blas_avx2_xzgepack_compact(int layout, int rows, int columns,
                                                     const qbr_complex_double* const* a, int lda, double* ap, int ldap,
                                                     int format, int nm);
QBR_API void QBR_CALL qbr_blas_avx2_xsgeunpack_compact(int layout, int rows, int columns, float* const* a, int lda,
                                                       const float* ap, int ldap, int format, int nm);
/* layout, ldap and format must be those of the packing. Nothing in ap records them, and another
   format would read numbers of other matrices. With the true nm, the places that were filled with
   the identity are left out. */
QBR_API void QBR_CALL qbr_blas_avx2_xdgeunpack_compact(int layout, int rows, int columns, double* const* a, int lda,
                                                       const double* ap, int ldap, int format, int nm);
/* The matrices to write to need not lie side by side, as each has its own address. They have lda,
   which may differ from ldap. */
QBR_API void QBR_CALL qbr_blas_avx2_xcgeunpack_compact(int layout, int rows, int columns, qbr_complex_float* const* a,
                                                       int lda, const float* ap, int ldap, int format, int nm);
/* Unpack after the last operation on the batch and not between them. The packed form serves the
   products, solutions and factorizations alike, and converting it back and forth costs more than
   it gives for small matrices. */
QBR_API void QBR_CALL qbr_blas_avx2_xzgeunpack_compact(int layout, int rows, int columns, qbr_complex_double* const* a,
                                                       int lda, const double* ap, int ldap, int format, int nm);
/* C := alpha * op(A) * op(B) + beta * C */
QBR_API void QBR_CALL qbr_blas_avx2_xsgemm_compact(int layout, int transa, int transb, int m, int n, int k, float alpha,
                                                   const float* a, int lda, const float* b, int ldb, float beta,
                                                   float* c, int ldc, int format, int nm);
/* Round nm up to full packs: for 10 matrices with P = 4 pass 12, since 10 would compute the first
   8 and leave the last two as they were. The surplus places hold numbers from the packing and do
   no harm. C needs packed contents, too, if beta is not zero. */
QBR_API void QBR_CALL qbr_blas_avx2_xdgemm_compact(int layout, int transa, int transb, int m, int n, int k,
                                                   double alpha, const double* a, int lda, const double* b, int ldb,
                                                   double beta, double* c, int ldc, int format, int nm);
/* alpha and beta are passed by value as complex numbers, while the packed arrays are floats. lda,
   ldb and ldc still count elements of one matrix: for 3 by 3 without gaps they are 3, and neither
   P nor the factor 2 enters. */
QBR_API void QBR_CALL qbr_blas_avx2_xcgemm_compact(int layout, int transa, int transb, int m, int n, int k,
                                                   qbr_complex_float alpha, const float* a, int lda, const float* b,
                                                   int ldb, qbr_complex_float beta, float* c, int ldc, int format,
                                                   int nm);
/* All matrices of the batch share one shape, one pair of factors and one choice of transa and
   transb. What differs in one of these has to go into a batch of its own. */
QBR_API void QBR_CALL qbr_blas_avx2_xzgemm_compact(int layout, int transa, int transb, int m, int n, int k,
                                                   qbr_complex_double alpha, const double* a, int lda, const double* b,
                                                   int ldb, qbr_complex_double beta, double* c, int ldc, int format,
                                                   int nm);
/* Solves op(A) * X = alpha * B or X * op(A) = alpha * B. X takes the place of B. */
QBR_API void QBR_CALL qbr_blas_avx2_xstrsm_compact(int layout, int side, int uplo, int transa, int diag, int m, int n,
                                                   float alpha, const float* a, int lda, float* b, int ldb, int format,
                                                   int nm);
/* Pack A and B with the same format and nm, solve with nm rounded up, then unpack B with the true
   nm. A diagonal zero in one matrix spoils the solution of that matrix with infinities or NaNs;
   the others in its pack are computed in places of their own. */
QBR_API void QBR_CALL qbr_blas_avx2_xdtrsm_compact(int layout, int side, int uplo, int transa, int diag, int m, int n,
                                                   double alpha, const double* a, int lda, double* b, int ldb,
                                                   int format, int nm);
/* CONJUGATED takes A^H, the form needed after a Cholesky factorization: first a solution with L
   PLAIN, then one with L CONJUGATED, both with LOWER. B stays packed between the two. */
QBR_API void QBR_CALL qbr_blas_avx2_xctrsm_compact(int layout, int side, int uplo, int transa, int diag, int m, int n,
                                                   qbr_complex_float alpha, const float* a, int lda, float* b, int ldb,
                                                   int format, int nm);
/* alpha applies to the right sides of the whole batch and should be 1 in all but one call where
   several solutions follow one another, or it will be applied repeatedly. */
QBR_API void QBR_CALL qbr_blas_avx2_xztrsm_compact(int layout, int side, int uplo, int transa, int diag, int m, int n,
                                                   qbr_complex_double alpha, const double* a, int lda, double* b,
                                                   int ldb, int format, int nm);

#endif
