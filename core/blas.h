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
  M(void, p##axpby, x##p##axpby,                                                                                    \
    (const int* n, const T* alpha, const T* x, const int* incx, const T* beta, T* y, const int* incy),              \
    (n, alpha, x, incx, beta, y, incy))                                                                             \
  M(int, i##p##amax, xi##p##amax, (const int* n, const T* x, const int* incx), (n, x, incx))                        \
  M(int, i##p##amin, xi##p##amin, (const int* n, const T* x, const int* incx), (n, x, incx))                        \
  M(void, p##axpyi, p##axpyi, (const int* n, const T* alpha, const T* x, const int* places, T* y),                  \
    (n, alpha, x, places, y))                                                                                       \
  M(void, p##gthr, p##gthr, (const int* n, const T* y, T* x, const int* places), (n, y, x, places))                 \
  M(void, p##gthrz, p##gthrz, (const int* n, T* y, T* x, const int* places), (n, y, x, places))                     \
  M(void, p##sctr, p##sctr, (const int* n, const T* x, const int* places, T* y), (n, x, places, y))                 \
  M(void, p##gemv, x##p##gemv,                                                                                      \
    (const char* trans, const int* m, const int* n, const T* alpha, const T* a, const int* lda, const T* x,         \
     const int* incx, const T* beta, T* y, const int* incy),                                                        \
    (trans, m, n, alpha, a, lda, x, incx, beta, y, incy))                                                           \
  M(void, p##gbmv, p##gbmv,                                                                                         \
    (const char* trans, const int* m, const int* n, const int* kl, const int* ku, const T* alpha, const T* a,       \
     const int* lda, const T* x, const int* incx, const T* beta, T* y, const int* incy),                            \
    (trans, m, n, kl, ku, alpha, a, lda, x, incx, beta, y, incy))                                                   \
  QBR_BLAS_BAND_TRIANGLE(M, p##tbmv, T)                                                                             \
  QBR_BLAS_BAND_TRIANGLE(M, p##tbsv, T)                                                                             \
  QBR_BLAS_PACKED_TRIANGLE(M, p##tpmv, T)                                                                           \
  QBR_BLAS_PACKED_TRIANGLE(M, p##tpsv, T)                                                                           \
  M(void, p##gemm, x##p##gemm,                                                                                      \
    (const char* transa, const char* transb, const int* m, const int* n, const int* k, const T* alpha, const T* a,  \
     const int* lda, const T* b, const int* ldb, const T* beta, T* c, const int* ldc),                              \
    (transa, transb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc))

#define QBR_BLAS_BAND_TRIANGLE(M, name, T)                                                                          \
  M(void, name, name,                                                                                               \
    (const char* uplo, const char* trans, const char* diag, const int* n, const int* k, const T* a, const int* lda, \
     T* x, const int* incx),                                                                                        \
    (uplo, trans, diag, n, k, a, lda, x, incx))
#define QBR_BLAS_PACKED_TRIANGLE(M, name, T)                                                                  \
  M(void, name, name,                                                                                         \
    (const char* uplo, const char* trans, const char* diag, const int* n, const T* a, T* x, const int* incx), \
    (uplo, trans, diag, n, a, x, incx))
#define QBR_BLAS_RANK_ONE(M, name, T)                                                                            \
  M(void, name, x##name,                                                                                         \
    (const int* m, const int* n, const T* alpha, const T* x, const int* incx, const T* y, const int* incy, T* a, \
     const int* lda),                                                                                            \
    (m, n, alpha, x, incx, y, incy, a, lda))
// Products with a symmetric or Hermitian matrix
#define QBR_BLAS_SYMMETRIC_PRODUCTS(M, full, kernel, band, packed, T)                                              \
  M(void, full, kernel,                                                                                            \
    (const char* uplo, const int* n, const T* alpha, const T* a, const int* lda, const T* x, const int* incx,      \
     const T* beta, T* y, const int* incy),                                                                        \
    (uplo, n, alpha, a, lda, x, incx, beta, y, incy))                                                              \
  M(void, band, band,                                                                                              \
    (const char* uplo, const int* n, const int* k, const T* alpha, const T* a, const int* lda, const T* x,         \
     const int* incx, const T* beta, T* y, const int* incy),                                                       \
    (uplo, n, k, alpha, a, lda, x, incx, beta, y, incy))                                                           \
  M(void, packed, packed,                                                                                          \
    (const char* uplo, const int* n, const T* alpha, const T* a, const T* x, const int* incx, const T* beta, T* y, \
     const int* incy),                                                                                             \
    (uplo, n, alpha, a, x, incx, beta, y, incy))
#define QBR_BLAS_TRIANGLE_UPDATES(M, full, kernel, packed, T, R)                                                      \
  M(void, full, kernel,                                                                                               \
    (const char* uplo, const int* n, const R* alpha, const T* x, const int* incx, T* a, const int* lda),              \
    (uplo, n, alpha, x, incx, a, lda))                                                                                \
  M(void, full##2, kernel##2,                                                                                         \
    (const char* uplo, const int* n, const T* alpha, const T* x, const int* incx, const T* y, const int* incy, T* a,  \
     const int* lda),                                                                                                 \
    (uplo, n, alpha, x, incx, y, incy, a, lda))                                                                       \
  M(void, packed, packed, (const char* uplo, const int* n, const R* alpha, const T* x, const int* incx, T* a),        \
    (uplo, n, alpha, x, incx, a))                                                                                     \
  M(void, packed##2, packed##2,                                                                                       \
    (const char* uplo, const int* n, const T* alpha, const T* x, const int* incx, const T* y, const int* incy, T* a), \
    (uplo, n, alpha, x, incx, y, incy, a))
// Routines with real results or factors: `name` is their letters, s for single, sc for single complex.
#define QBR_BLAS_SUMS(M, name, T, R)                                                         \
  M(R, name##asum, x##name##asum, (const int* n, const T* x, const int* incx), (n, x, incx)) \
  M(R, name##nrm2, x##name##nrm2, (const int* n, const T* x, const int* incx), (n, x, incx))
#define QBR_BLAS_ROTATION(M, name, T, R, S)                                                                    \
  M(void, name, x##name, (const int* n, T* x, const int* incx, T* y, const int* incy, const R* c, const S* s), \
    (n, x, incx, y, incy, c, s))
#define QBR_BLAS_REAL(M, p, R)                                                                               \
  QBR_BLAS_RANK_ONE(M, p##ger, R)                                                                            \
  QBR_BLAS_SYMMETRIC_PRODUCTS(M, p##symv, x##p##symv, p##sbmv, p##spmv, R)                                   \
  QBR_BLAS_TRIANGLE_UPDATES(M, p##syr, x##p##syr, p##spr, R, R)                                              \
  QBR_BLAS_SUMS(M, p, R, R)                                                                                  \
  QBR_BLAS_ROTATION(M, p##rot, R, R, R)                                                                      \
  M(void, p##rotm, x##p##rotm, (const int* n, R* x, const int* incx, R* y, const int* incy, const R* param), \
    (n, x, incx, y, incy, param))                                                                            \
  M(void, p##rotg, p##rotg, (R * a, R * b, R * c, R * s), (a, b, c, s))                                      \
  M(void, p##rotmg, p##rotmg, (R * d1, R * d2, R * x1, const R* y1, R* param), (d1, d2, x1, y1, param))      \
  M(R, p##dot, x##p##dot, (const int* n, const R* x, const int* incx, const R* y, const int* incy),          \
    (n, x, incx, y, incy))                                                                                   \
  M(R, p##doti, p##doti, (const int* n, const R* x, const int* places, const R* y), (n, x, places, y))       \
  M(void, p##roti, p##roti, (const int* n, R* x, const int* places, R* y, const R* c, const R* s),           \
    (n, x, places, y, c, s))
#define QBR_BLAS_COMPLEX_DOT(M, p, kind, T)                                                                        \
  M(void, p##dot##kind, x##p##dot##kind,                                                                           \
    (T * result, const int* n, const T* x, const int* incx, const T* y, const int* incy),                          \
    (result, n, x, incx, y, incy))                                                                                 \
  M(void, p##dot##kind##i, p##dot##kind##i, (T * result, const int* n, const T* x, const int* places, const T* y), \
    (result, n, x, places, y))
#define QBR_BLAS_COMPLEX(M, p, r, T, R)                                                                          \
  QBR_BLAS_RANK_ONE(M, p##geru, T)                                                                               \
  QBR_BLAS_RANK_ONE(M, p##gerc, T)                                                                               \
  QBR_BLAS_SYMMETRIC_PRODUCTS(M, p##hemv, p##hemv, p##hbmv, p##hpmv, T)                                          \
  QBR_BLAS_TRIANGLE_UPDATES(M, p##her, p##her, p##hpr, T, R)                                                     \
  QBR_BLAS_COMPLEX_DOT(M, p, u, T)                                                                               \
  QBR_BLAS_COMPLEX_DOT(M, p, c, T)                                                                               \
  QBR_BLAS_SUMS(M, r##p, T, R)                                                                                   \
  QBR_BLAS_ROTATION(M, p##rot, T, R, T)                                                                          \
  QBR_BLAS_ROTATION(M, p##r##rot, T, R, R)                                                                       \
  M(void, p##rotg, p##rotg, (T * a, const T* b, R* c, T* s), (a, b, c, s))                                       \
  M(void, p##r##scal, x##p##r##scal, (const int* n, const R* alpha, T* x, const int* incx), (n, alpha, x, incx)) \
  M(R, r##cabs1, r##cabs1, (const T* x), (x))

#define QBR_FOR_EACH_BLAS_ROUTINE(M)                                                                         \
  QBR_BLAS_OF_EACH_ELEMENT(M, s, float)                                                                      \
  QBR_BLAS_OF_EACH_ELEMENT(M, d, double)                                                                     \
  QBR_BLAS_OF_EACH_ELEMENT(M, c, qbr::complex<float>)                                                        \
  QBR_BLAS_OF_EACH_ELEMENT(M, z, qbr::complex<double>)                                                       \
  QBR_BLAS_REAL(M, s, float)                                                                                 \
  QBR_BLAS_REAL(M, d, double)                                                                                \
  QBR_BLAS_COMPLEX(M, c, s, qbr::complex<float>, float)                                                      \
  QBR_BLAS_COMPLEX(M, z, d, qbr::complex<double>, double)                                                    \
  M(double, dsdot, xdsdot, (const int* n, const float* x, const int* incx, const float* y, const int* incy), \
    (n, x, incx, y, incy))                                                                                   \
  M(float, sdsdot, xsdsdot,                                                                                  \
    (const int* n, const float* start, const float* x, const int* incx, const float* y, const int* incy),    \
    (n, start, x, incx, y, incy))

#define QBR_DECLARE(result, name, kernel, parameters, arguments) QBR_EXPORT result qbr_blas_##name parameters;
QBR_FOR_EACH_BLAS_ROUTINE(QBR_DECLARE)
#undef QBR_DECLARE
