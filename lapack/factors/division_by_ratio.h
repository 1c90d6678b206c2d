// Complex division by the ratio of the divisor's parts: nothing is squared, so that the range of the element's own type
// is enough. The larger part, the real one where they are equal, divides the other.
#pragma once

#include "simd/complex.h"

namespace qbr::lapack {

// A real divisor has no parts.
template <class T>
class ratio_divisor {
 public:
  explicit QBR_INLINE ratio_divisor(T divisor) : divisor_(divisor) {}
  template <class V>
  QBR_INLINE V divide(V x) const {
    return x / broadcast<lanes_of<V>>(divisor_);
  }

 private:
  T divisor_;
};
template <class R>
class ratio_divisor<complex<R>> {
 public:
  explicit QBR_INLINE ratio_divisor(complex<R> divisor) : real_larger_(magnitude(divisor.re) >= magnitude(divisor.im)) {
    const R larger = real_larger_ ? divisor.re : divisor.im, smaller = real_larger_ ? divisor.im : divisor.re;
    ratio_ = smaller / larger;
    denominator_ = fma(smaller, ratio_, larger);
  }
  QBR_INLINE complex<R> divide(complex<R> x) const {
    if (real_larger_) return {fma(x.im, ratio_, x.re) / denominator_, fnma(x.re, ratio_, x.im) / denominator_};
    return {fma(x.re, ratio_, x.im) / denominator_, fma(x.im, ratio_, -x.re) / denominator_};
  }
  template <int N>
  QBR_INLINE complexes<R, N> divide(complexes<R, N> x) const {
    const complexes<R, N> ratio{broadcast<2 * N>(ratio_)};
    const auto sum = real_larger_ ? fma(swap_parts(x).parts, conj(ratio).parts, x.parts)
                                  : fma(x.parts, ratio.parts, conj(swap_parts(x)).parts);
    return {sum / broadcast<2 * N>(denominator_)};
  }

 private:
  bool real_larger_;
  R ratio_, denominator_;
};

template <class T>
QBR_INLINE T quotient_by_ratio(T x, T divisor) {
  return ratio_divisor(divisor).divide(x);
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
template <bool, class R>
requires(!is_complex<R>) QBR_INLINE R reciprocal_by_ratio(R divisor) {
  return 1 / divisor;
}

}  // namespace qbr::lapack
