// What happens to each element on its way from one place to another.
#pragma once

#include "trans/trans.h"

namespace qbr::trans {

// factor * x, conjugated first where `sign` is 0 - 0i. A complex product splits its factor or the element.
template <class T, bool splits_factor = std::is_same_v<real_of<T>, float>>
struct multiplied {
  T factor, sign;
  template <class V>
  QBR_INLINE V operator()(V x) const {
    constexpr int n = lanes_of<V>;
    if constexpr (!is_complex<T>) return broadcast<n>(factor) * x;
    else if constexpr (n == 1) return of(factor, {x.re, flip_sign(x.im, sign.im)});
    else return of(broadcast<n>(factor), flip_sign(x, broadcast<n>(sign)));
  }

 private:
  template <class V>
  static QBR_INLINE V of(V factor, V x) {
    if constexpr (splits_factor) return product(factor, x);
    else return product(x, factor);
  }
};
// Bits are moved, but for the sign of the imaginary part.
template <class T>
struct moved {
  T sign;
  template <class V>
  QBR_INLINE V operator()(V x) const {
    if constexpr (!is_complex<T>) return x;
    else if constexpr (lanes_of<V> == 1) return {x.re, flip_sign(x.im, sign.im)};
    else return flip_sign(x, broadcast<lanes_of<V>>(sign));
  }
};
template <class T>
T sign_of(operation op) {
  if constexpr (is_complex<T>) return {0, op.conjugated ? -real_of<T>(0) : 0};
  else return 0;
}

}  // namespace qbr::trans
