// Elementary steps that factorizations and solves share.
#pragma once

#include "blas/column_updates.h"

namespace qbr::lapack {

// x / pivot. Complex elements do not leave the range early, and a zero pivot makes them NaN.
template <class T>
QBR_INLINE T divided(T x, T pivot) {
  if constexpr (std::is_same_v<T, complex<double>>) return quotient_by_reciprocal(x, pivot);
  else return quotient(x, pivot);
}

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
