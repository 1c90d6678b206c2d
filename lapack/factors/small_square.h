// A copy of a small square matrix in registers.
#pragma once

#include "simd/unrolled.h"

namespace qbr::lapack {

// It stays there only while every loop over it is unrolled and no index is computed.
template <int order, class T>
struct square {
  T columns[order][order];

  QBR_INLINE square(const T* a, int lda) {
#pragma GCC unroll 8
    for (int j = 0; j < order; ++j)
#pragma GCC unroll 8
      for (int i = 0; i < order; ++i) columns[j][i] = a[i + j * lda];
  }
  QBR_INLINE void store(T* a, int lda) const {
#pragma GCC unroll 8
    for (int j = 0; j < order; ++j)
#pragma GCC unroll 8
      for (int i = 0; i < order; ++i) a[i + j * lda] = columns[j][i];
  }
  QBR_INLINE T& operator()(int i, int j) {
    return columns[j][i];
  }
};

}  // namespace qbr::lapack
