// The public BLAS of qbr_core.1: Fortran conventions, every argument by address, matrices by columns.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

// One line for each routine: its kernel, its name's middle, its parameters and how they are handed on.
// M(result, public name, kernel name, parameters, arguments)
#define QBR_BLAS_OF_EACH_ELEMENT(M, p, T)                                                                           \
  M(void, p##swap, x##p##swap, (const int* n, T* x, const int* incx, T* y, const int* incy), (n, x, incx, y, incy)) \
  M(void, p##copy, x##p##copy, (const int* n, const T* x, const int* incx, T* y, const int* incy),                  \
    (n, x, incx, y, incy))                                                                                          \
  M(void, p##scal, x##p##scal, (const int* n, const T* alpha, T* x, const int* incx), (n, alpha, x, incx))          \
  M(void, p##axpy, x##p##axpy, (const int* n, const T* alpha, const T* x, const int* incx, T* y, const int* incy),  \
    (n, alpha, x, incx, y, incy))                                                                                   \
  M(void, p##gemv, x##p##gemv,                                                                                      \
    (const char* trans, const int* m, const int* n, const T* alpha, const T* a, const int* lda, const T* x,         \
     const int* incx, const T* beta, T* y, const int* incy),                                                        \
    (trans, m, n, alpha, a, lda, x, incx, beta, y, incy))                                                           \
  M(void, p##gemm, x##p##gemm,                                                                                      \
    (const char* transa, const char* transb, const int* m, const int* n, const int* k, const T* alpha, const T* a,  \
     const int* lda, const T* b, const int* ldb, const T* beta, T* c, const int* ldc),                              \
    (transa, transb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc))

#define QBR_BLAS_RANK_ONE(M, name, T)                                                                            \
  M(void, name, x##name,                                                                                         \
    (const int* m, const int* n, const T* alpha, const T* x, const int* incx, const T* y, const int* incy, T* a, \
     const int* lda),                                                                                            \
    (m, n, alpha, x, incx, y, incy, a, lda))
#define QBR_BLAS_REAL(M, p, T)                                                                           \
  QBR_BLAS_RANK_ONE(M, p##ger, T)                                                                        \
  M(void, p##syr, x##p##syr,                                                                             \
    (const char* uplo, const int* n, const T* alpha, const T* x, const int* incx, T* a, const int* lda), \
    (uplo, n, alpha, x, incx, a, lda))                                                                   \
  M(T, p##dot, x##p##dot, (const int* n, const T* x, const int* incx, const T* y, const int* incy),      \
    (n, x, incx, y, incy))                                                                               \
  M(T, p##nrm2, x##p##nrm2, (const int* n, const T* x, const int* incx), (n, x, incx))                   \
  M(int, i##p##amax, xi##p##amax, (const int* n, const T* x, const int* incx), (n, x, incx))
#define QBR_BLAS_COMPLEX(M, p, T, R, norm, scale)                                                                    \
  QBR_BLAS_RANK_ONE(M, p##geru, T)                                                                                   \
  QBR_BLAS_RANK_ONE(M, p##gerc, T)                                                                                   \
  M(void, p##dotc, x##p##dotc, (T * result, const int* n, const T* x, const int* incx, const T* y, const int* incy), \
    (result, n, x, incx, y, incy))                                                                                   \
  M(R, norm, x##norm, (const int* n, const T* x, const int* incx), (n, x, incx))                                     \
  M(void, scale, x##scale, (const int* n, const R* alpha, T* x, const int* incx), (n, alpha, x, incx))

#define QBR_FOR_EACH_BLAS_ROUTINE(M)                                 \
  QBR_BLAS_OF_EACH_ELEMENT(M, s, float)                              \
  QBR_BLAS_OF_EACH_ELEMENT(M, d, double)                             \
  QBR_BLAS_OF_EACH_ELEMENT(M, c, qbr::complex<float>)                \
  QBR_BLAS_OF_EACH_ELEMENT(M, z, qbr::complex<double>)               \
  QBR_BLAS_REAL(M, s, float)                                         \
  QBR_BLAS_REAL(M, d, double)                                        \
  QBR_BLAS_COMPLEX(M, c, qbr::complex<float>, float, scnrm2, csscal) \
  QBR_BLAS_COMPLEX(M, z, qbr::complex<double>, double, dznrm2, zdscal)

#define QBR_DECLARE(result, name, kernel, parameters, arguments) QBR_EXPORT result qbr_blas_##name parameters;
QBR_FOR_EACH_BLAS_ROUTINE(QBR_DECLARE)
#undef QBR_DECLARE
