// The public LAPACK of qbr_core.1: Fortran conventions, every argument by address, matrices by columns.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

#define QBR_DECLARE_LAPACK(p, T)                                                                                    \
  /* A = P * L * U with exchanges of rows, and the solve with this factor */                                        \
  QBR_JUMP void qbr_lapack_##p##getrf(const int* m, const int* n, T* a, const int* lda, int* ipiv, int* info);      \
  QBR_JUMP void qbr_lapack_##p##getrs(const char* trans, const int* n, const int* nrhs, const T* a, const int* lda, \
                                      const int* ipiv, T* b, const int* ldb, int* info);                            \
  /* Solves with a tridiagonal matrix, its transposed or conjugate transposed kind, as dttrfb has factored it */    \
  QBR_JUMP void qbr_lapack_##p##dttrsb(const char* trans, const int* n, const int* nrhs, const T* dl, const T* d,   \
                                       const T* du, T* b, const int* ldb, int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_LAPACK)

// The secular equation 1/rho + sum(z^2 / (d^2 - sigma^2)) = 0 with two poles; that with three poles between two of
// them.
#define QBR_DECLARE_SECULAR(p, R)                                                                                 \
  QBR_EXPORT void qbr_lapack_##p##lasd5(const int* i, const R* d, const R* z, R* delta, const R* rho, R* sigma,   \
                                        R* work);                                                                 \
  QBR_EXPORT void qbr_lapack_##p##laed6(const int* iteration, const int* origin_left, const R* c, const R* poles, \
                                        const R* weights, const R* value, R* t, int* info);
QBR_FOR_EACH_REAL(QBR_DECLARE_SECULAR)
