// The public LAPACK of qbr_core.1: Fortran conventions, every argument by address, matrices by columns. info is 0, the
// negated position of an illegal argument, or the 1-based place of a pivot that is 0.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

// getrf factors A = P * L * U with exchanges of rows, getrs solves with this factor.
//
// dttrfb and dttrsb do the same for a tridiagonal matrix that needs no exchanges. Its diagonals are dl, d and du, from
// the lowest to the highest; only du is still the same in the factor.
#define QBR_DECLARE_LAPACK(p, T)                                                                                    \
  QBR_JUMP void qbr_lapack_##p##getrf(const int* m, const int* n, T* a, const int* lda, int* ipiv, int* info);      \
  QBR_JUMP void qbr_lapack_##p##getrs(const char* trans, const int* n, const int* nrhs, const T* a, const int* lda, \
                                      const int* ipiv, T* b, const int* ldb, int* info);                            \
  QBR_JUMP void qbr_lapack_##p##dttrfb(const int* n, T* dl, T* d, const T* du, int* info);                          \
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
