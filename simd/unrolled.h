// Loops of a fixed length, whose body gets its index as a constant: what depends on it is chosen at compile time, and
// arrays of vectors that it indexes stay in registers.
#pragma once

#include <utility>

#include "simd/vector.h"

// For lambdas in hot loops: `[&](auto i) QBR_ALWAYS_INLINE { ... }`
#define QBR_ALWAYS_INLINE __attribute__((always_inline))

namespace qbr {

// Calls body(0), body(1) .. with constants.
template <int N, class Body>
QBR_INLINE void unrolled(Body body) {
  [&]<int... I>(std::integer_sequence<int, I...>) QBR_ALWAYS_INLINE {
    (body(std::integral_constant<int, I>{}), ...);
  }
  (std::make_integer_sequence<int, N>{});
}

// Calls body(n) with a constant if n is in 1 .. Most, to unroll small orders. False for a larger n.
template <int Most, class Body>
QBR_INLINE bool unrolled_order(int n, Body body) {
  unrolled<Most>([&](auto less_one) {
    if (less_one + 1 == n) body(std::integral_constant<int, less_one + 1>{});
  });
  return n <= Most;
}

}  // namespace qbr
