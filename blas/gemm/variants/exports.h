// Products for special operands, as callers reach them.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

namespace qbr::gemm {

// Complex products by three real ones.
template <class T>
struct gemm3m_exports;

#define QBR_DECLARE_GEMM3M(p, T)                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemm3m(const char* transa, const char* transb, const int* m, const int* n,   \
                                             const int* k, const T* alpha, const T* a, const int* lda, const T* b, \
                                             const int* ldb, const T* beta, T* c, const int* ldc);                 \
  template <>                                                                                                      \
  struct gemm3m_exports<T> {                                                                                       \
    static constexpr auto multiply = qbr_blas_avx2_x##p##gemm3m;                                                   \
  };
QBR_FOR_EACH_COMPLEX(QBR_DECLARE_GEMM3M)
#undef QBR_DECLARE_GEMM3M

}  // namespace qbr::gemm
