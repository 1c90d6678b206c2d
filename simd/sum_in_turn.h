// Sums that take one term after the other, where the terms of several are quicker formed together.
#pragma once

#include "simd/held.h"
#include "simd/sums.h"

namespace qbr {

// start and the terms from number i to n - 1, as staged_sum takes them.
template <class T, class Terms>
QBR_INLINE T sum_in_turn(T start, int n, Terms terms, int i = 0) {
  if constexpr (is_complex<T>) {
    constexpr int lanes = full_lanes<T>;
    auto sum = in_one(start);
    for (; n - i >= lanes; i += lanes) {
      const auto v = terms(lane_count<lanes>{}, i).parts;
      for (auto half : {lower_half(v), upper_half(v)}) {
        if constexpr (lanes == 2) sum.parts = sum.parts + half;
        else {
          constexpr decltype(half) zero{};
          sum.parts = sum.parts + __builtin_shufflevector(half, zero, 0, 1, 4, 5);
          sum.parts = sum.parts + __builtin_shufflevector(half, zero, 2, 3, 4, 5);
        }
      }
    }
    start = in_two(sum);
  }
  return staged_sum<one_by_one>(start, n, terms, i);
}

}  // namespace qbr
