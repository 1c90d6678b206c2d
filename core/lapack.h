// The public LAPACK of qbr_core.1: Fortran conventions, every argument by address, matrices by columns.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

#define QBR_DECLARE_LAPACK(p, T)                                                                                      \
  /* A = P * L * U with exchanges of rows, and the solve with this factor */                                          \
  QBR_EXPORT void qbr_lapack_##p##getrf(const int* m, const int* n, T* a, const int* lda, int* ipiv, int* info);      \
  QBR_EXPORT void qbr_lapack_##p##getrs(const char* trans, const int* n, const int* nrhs, const T* a, const int* lda, \
                                        const int* ipiv, T* b, const int* ldb, int* info);                            \
  /* Solves with a tridiagonal matrix, its transposed or conjugate transposed kind, as dttrfb has factored it */      \
  QBR_EXPORT void qbr_lapack_##p##dttrsb(const char* trans, const int* n, const int* nrhs, const T* dl, const T* d,   \
                                         const T* du, T* b, const int* ldb, int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_LAPACK)
