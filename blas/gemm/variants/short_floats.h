// Numbers of 16 bits, whose arithmetic is done in single precision. One at a time or eight in a vector.
#pragma once

#include <limits>

#include "simd/vector.h"

namespace qbr::gemm {

template <class V>
using widened = vec<float, lanes_of<V>>;
template <class V>
using narrowed = vec<uint16_t, lanes_of<V>>;

// The upper half of a single-precision number.
struct bfloat16 {
  template <class V>
  static QBR_INLINE widened<V> widen(V x) {
    if constexpr (lanes_of<V> == 1) return detail::from_bits<float>(int32_t(uint32_t(x) << 16));
    else return (widened<V>)(__builtin_convertvector(x, vec<uint32_t, lanes_of<V>>) << 16);
  }
  // The first and the second number of each pair.
  static QBR_INLINE vec<float, 8> widen_lower(vec<uint32_t, 8> pairs) { return (vec<float, 8>)(pairs << 16); }
  static QBR_INLINE vec<float, 8> widen_upper(vec<uint32_t, 8> pairs) { return (vec<float, 8>)(pairs & 0xffff0000); }
};

// IEEE half precision.
struct half {
  template <class V>
  static QBR_INLINE widened<V> widen(V x) {
    if constexpr (lanes_of<V> == 1) {
      vec<float, 4> wide;
      asm("vcvtph2ps %1, %0" : "=x"(wide) : "x"(_mm_cvtsi32_si128(x)));
      return wide[0];
    } else {
      widened<V> wide;
      asm("vcvtph2ps %1, %0" : "=x"(wide) : "x"(x));
      return wide;
    }
  }

  static QBR_INLINE vec<float, 8> widen_lower(vec<uint32_t, 8> pairs) {
    return widen(__builtin_convertvector(pairs, vec<uint16_t, 8>));
  }
  static QBR_INLINE vec<float, 8> widen_upper(vec<uint32_t, 8> pairs) { return widen_lower(pairs >> 16); }

  // Halves go to the even neighbour, whatever the rounding mode.
  template <class V>
  static QBR_INLINE narrowed<V> narrow(V x) {
    return convert<0>(x);
  }
  // Towards zero, but 65536 and more become infinite.
  template <class V>
  static QBR_INLINE narrowed<V> truncate(V x) {
    const V infinite = with_sign(broadcast<lanes_of<V>>(std::numeric_limits<float>::infinity()), x);
    return convert<3>(select<V>(magnitude(x) >= broadcast<lanes_of<V>>(65536.f), infinite, x));
  }

 private:
  template <int Rounding, class V>
  static QBR_INLINE narrowed<V> convert(V x) {
    vec<uint16_t, 8> narrow;
    if constexpr (lanes_of<V> == 1) {
      asm("vcvtps2ph %2, %1, %0" : "=x"(narrow) : "x"(x), "i"(Rounding));
      return narrow[0];
    } else {
      asm("vcvtps2ph %2, %1, %0" : "=x"(narrow) : "x"(x), "i"(Rounding));
      return narrow;
    }
  }
};

}  // namespace qbr::gemm
