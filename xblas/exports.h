// The exported extended-precision products y := alpha * op(A) * x + beta * y, for the core library. Each exists with x
// as one vector (gemv_x), and with x in two parts, head and tail (gemv2_x).
//
// Codes: trans 111 as stored, 112 transposed, 113 and conjugated; uplo 121 upper, 122 lower; prec, the precision of the
// sums, 211 single, 212 and 213 double, 214 twice the digits of double, but never less than the elements have. What is
// not understood changes nothing.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

// M(name, matrix, vectors, parameters); `matrix` makes the matrix out of the first parameters.
#define QBR_XBLAS_PAIR(M, name, T, matrix, ...)                                                                  \
  M(name##_x, matrix, (x),                                                                                       \
    (__VA_ARGS__, const T* alpha, const T* a, const int* lda, const T* x, const int* incx, const T* beta, T* y,  \
     const int* incy, const int* prec))                                                                          \
  M(name##2_x, matrix, (head_x, tail_x),                                                                         \
    (__VA_ARGS__, const T* alpha, const T* a, const int* lda, const T* head_x, const T* tail_x, const int* incx, \
     const T* beta, T* y, const int* incy, const int* prec))

#define QBR_XBLAS_OF_EACH_ELEMENT(M, p, T)                                                                             \
  QBR_XBLAS_PAIR(M, p##gemv, T, general(*trans, *m, *n, a, *lda), const int* trans, const int* m, const int* n)        \
  QBR_XBLAS_PAIR(M, p##gbmv, T, band(*trans, *m, *n, *kl, *ku, a, *lda), const int* trans, const int* m, const int* n, \
                 const int* kl, const int* ku)                                                                         \
  QBR_XBLAS_PAIR(M, p##symv, T, symmetric(*uplo, *n, a, *lda), const int* uplo, const int* n)
#define QBR_XBLAS_OF_EACH_COMPLEX(M, p, T) \
  QBR_XBLAS_PAIR(M, p##hemv, T, hermitian(*uplo, *n, a, *lda), const int* uplo, const int* n)

#define QBR_FOR_EACH_XBLAS_PRODUCT(M)                   \
  QBR_XBLAS_OF_EACH_ELEMENT(M, s, float)                \
  QBR_XBLAS_OF_EACH_ELEMENT(M, d, double)               \
  QBR_XBLAS_OF_EACH_ELEMENT(M, c, qbr::complex<float>)  \
  QBR_XBLAS_OF_EACH_ELEMENT(M, z, qbr::complex<double>) \
  QBR_XBLAS_OF_EACH_COMPLEX(M, c, qbr::complex<float>)  \
  QBR_XBLAS_OF_EACH_COMPLEX(M, z, qbr::complex<double>)

#define QBR_DECLARE(name, matrix, vectors, parameters) QBR_EXPORT void qbr_xblas_avx2_blas_##name parameters;
QBR_FOR_EACH_XBLAS_PRODUCT(QBR_DECLARE)
#undef QBR_DECLARE
