// Steps that compact kernels share, lane by lane. Which product of a complex one is rounded first, and what comes first
// in a chain of fused steps, decides last bits and the signs of zeros.
#pragma once

#include <limits>

#include "simd/complex.h"

namespace qbr::compact {

// Quotients and roots, correctly rounded or from the processor's estimates with one step of refinement. Of a zero or an
// infinity the estimated reciprocal is NaN; the estimated root of what is smaller than the normal numbers is zero.
template <bool Estimated>
struct quotients {
  template <class V>
  static QBR_INLINE V reciprocal(V b) {
    if constexpr (Estimated) {
      V r = reciprocal_estimate(b);
      return r * fma(-b, r, V{} + 2);
    } else {
      return 1 / b;
    }
  }
  template <class V>
  static QBR_INLINE V quotient(V a, V b) {
    if constexpr (Estimated) return a * reciprocal(b);
    else return a / b;
  }
  template <class V>
  static QBR_INLINE V root(V s) {
    if constexpr (Estimated) {
      V y = magnitude(s) >= std::numeric_limits<float>::min() ? reciprocal_root_estimate(s) : V{};
      V g = s * y;
      return g * fma(y, g, V{} - 3) * -0.5f;
    } else {
      return qbr::root(s);
    }
  }
};

// 1 / a from the squares of its parts, which can leave the range of numbers.
template <class V>
QBR_INLINE complex<V> plain_reciprocal(complex<V> a) {
  V square = fma(a.re, a.re, a.im * a.im);
  return {a.re / square, (V{} - a.im) / square};
}

// 1 / a by the quotient of its parts, good over the whole range.
template <class V>
QBR_INLINE complex<V> scaled_reciprocal(complex<V> a) {
  auto re_leads = magnitude(a.re) >= magnitude(a.im);
  V large = re_leads ? a.re : a.im, small = re_leads ? a.im : a.re, one = V{} + 1;
  V ratio = small / large, sum = fma(small, ratio, large);
  return {(re_leads ? one : ratio) / sum, (re_leads ? -ratio : -one) / sum};
}

// y + m * x in two fused steps a part.
template <class V>
QBR_INLINE complex<V> add_product(complex<V> y, complex<V> m, complex<V> x) {
  return {fma(m.re, x.re, -fma(m.im, x.im, -y.re)), fma(m.im, x.re, fma(m.re, x.im, y.im))};
}
// y - m * x likewise.
template <class V>
QBR_INLINE complex<V> subtract_product(complex<V> y, complex<V> m, complex<V> x) {
  return {fma(-m.re, x.re, fma(m.im, x.im, y.re)), fma(-m.im, x.re, -fma(m.re, x.im, -y.im))};
}

}  // namespace qbr::compact
