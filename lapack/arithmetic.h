// Elementary steps that factorizations and solves share.
#pragma once

#include "blas/column_updates.h"

namespace qbr::lapack {

// 1 / pivot. Of a real single complex pivot +0 becomes -0 in the imaginary part.
template <class T>
QBR_INLINE T reciprocal(T pivot) {
  if constexpr (std::is_same_v<T, complex<float>>) {
    const double re = pivot.re, im = pivot.im, square = re * re + im * im;
    return {float(re / square), float(-im / square)};
  } else {
    return divided(element<T>(1), pivot);
  }
}

}  // namespace qbr::lapack
