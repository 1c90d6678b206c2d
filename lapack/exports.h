// Small dense factorizations and solves as they leave the module; `dense<T>` names them for an element type.
//
// Every argument goes by address, matrices by columns.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

// With exchanges of rows: getrf factors, getrs solves with the factor. info is the number of the first zero pivot, or
// 0; in getrs it is 0 or the negative position of a bad argument.
#define QBR_DECLARE_LU(p, T)                                                                                        \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrf_small(const int* m, const int* n, T* a, const int* lda, int* ipiv,  \
                                                      int* info);                                                   \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrs_small(const char* trans, const int* n, const int* nrhs, const T* a, \
                                                      const int* lda, const int* ipiv, T* b, const int* ldb,        \
                                                      int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_LU)

namespace qbr::lapack {

template <class T>
struct dense;
#define QBR_DENSE(p, T)                                                      \
  template <>                                                                \
  struct dense<T> {                                                          \
    static constexpr auto getrf_small = qbr_lapack_ps_avx2_##p##getrf_small; \
    static constexpr auto getrs_small = qbr_lapack_ps_avx2_##p##getrs_small; \
  };
QBR_FOR_EACH_ELEMENT(QBR_DENSE)

}  // namespace qbr::lapack
