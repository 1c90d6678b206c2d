// Complex division by the ratio of the divisor's parts: nothing is squared, so that the range of the element's own type
// is enough. The larger part, the real one where they are equal, divides the other.
#pragma once

#include "simd/complex.h"

namespace qbr::lapack {

template <class R>
QBR_INLINE complex<R> quotient_by_ratio(complex<R> x, complex<R> divisor) {
  const bool real_larger = magnitude(divisor.re) >= magnitude(divisor.im);
  const R larger = real_larger ? divisor.re : divisor.im, smaller = real_larger ? divisor.im : divisor.re;
  const R ratio = smaller / larger, denominator = fma(smaller, ratio, larger);
  if (real_larger) return {fma(x.im, ratio, x.re) / denominator, fnma(x.re, ratio, x.im) / denominator};
  return {fma(x.re, ratio, x.im) / denominator, fma(x.im, ratio, -x.re) / denominator};
}

// 1 / divisor. Fused, an imaginary part of +0 becomes -0; else it stays.
template <bool Fused, class R>
QBR_INLINE complex<R> reciprocal_by_ratio(complex<R> divisor) {
  const bool real_larger = magnitude(divisor.re) >= magnitude(divisor.im);
  const R larger = real_larger ? divisor.re : divisor.im, smaller = real_larger ? divisor.im : divisor.re;
  const R ratio = smaller / larger;
  const R denominator = Fused ? fma(smaller, ratio, larger) : larger + ratio * smaller;
  if (real_larger) return {1 / denominator, (Fused ? -ratio : 0 - ratio) / denominator};
  return {(Fused ? ratio : 0 + ratio) / denominator, -1 / denominator};
}

// So that one template serves real elements too.
template <class V>
requires(!is_complex<scalar_of<V>>) QBR_INLINE V quotient_by_ratio(V x, V divisor) {
  return x / divisor;
}
template <bool, class R>
requires(!is_complex<R>) QBR_INLINE R reciprocal_by_ratio(R divisor) {
  return 1 / divisor;
}

}  // namespace qbr::lapack
