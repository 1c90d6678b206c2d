// The public LAPACK of qbr_core.1: Fortran conventions, every argument by address, matrices by columns.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

// Solves with a tridiagonal matrix, its transposed or conjugate transposed kind, as dttrfb has factored it.
#define QBR_DECLARE_DTTRSB(p, T)                                                                                    \
  QBR_EXPORT void qbr_lapack_##p##dttrsb(const char* trans, const int* n, const int* nrhs, const T* dl, const T* d, \
                                         const T* du, T* b, const int* ldb, int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_DTTRSB)
