// Elementary steps that factorizations and solves share, with their roundings: real numbers take y - a * x in one
// fused step; a complex product is rounded before it is subtracted.
#pragma once

#include "simd/complex.h"

namespace qbr::lapack {

// y - a * x; a complex product splits a.
template <class V>
QBR_INLINE V subtract_product(V a, V x, V y) {
  if constexpr (is_complex<scalar_of<V>>) return y - product(a, x);
  else return fnma(a, x, y);
}

// The same with the split of `scaled`: of a in single precision, of x in double.
template <class V>
QBR_INLINE V subtract_scaled(V a, V x, V y) {
  if constexpr (is_complex<scalar_of<V>>) return y - scaled(a, x);
  else return fnma(a, x, y);
}

}  // namespace qbr::lapack
