// The orders of simd/sums.h, one number at a time.
#pragma once

#include <vector>

#include "simd/sums.h"

namespace qbr::test {

// `add(sum, i, fused)` returns the sum with term i.
template <class T, class Add>
T staged_model(sum_shape s, T start, int n, Add add) {
  T sum = start;
  auto by_halves = [](std::vector<T> lanes) {
    for (size_t half = lanes.size() / 2; half; half /= 2)
      for (size_t l = 0; l < half; ++l) lanes[l] = lanes[l] + lanes[l + half];
    return lanes[0];
  };
  int i = 0;
  if (n >= s.block) {
    std::vector<T> lanes(s.lanes * s.accumulators);
    lanes[0] = sum;
    for (; n - i >= s.block; i += s.block)
      for (int t = 0; t < s.block; ++t) {
        T& lane = lanes[t % int(lanes.size())];
        lane = add(lane, i + t, t / s.lanes < s.fused);
      }
    for (int count = s.accumulators; count > 1; count /= 2)  // neighbours first: (0+1) + (2+3)
      for (int a = 0; a < count / 2; ++a)
        for (int l = 0; l < s.lanes; ++l)
          lanes[a * s.lanes + l] = lanes[2 * a * s.lanes + l] + lanes[(2 * a + 1) * s.lanes + l];
    lanes.resize(s.lanes);
    sum = by_halves(lanes);
  }
  if (s.whole_vectors && n - i >= s.lanes) {
    std::vector<T> lanes(s.lanes);
    lanes[0] = sum;
    for (; n - i >= s.lanes; i += s.lanes)
      for (int l = 0; l < s.lanes; ++l) lanes[l] = add(lanes[l], i + l, s.fused_whole);
    sum = by_halves(lanes);
  }
  for (; i < n; ++i) sum = add(sum, i, s.fused_rest);
  return sum;
}

// `slots` is the number of accumulators times their lanes; `add(sum, i)` returns the sum with term i.
template <class T, class Add>
T halving_model(int slots, int n, Add add) {
  std::vector<T> sums(slots);
  int i = 0;
  for (; n - i >= slots; i += slots)
    for (int s = 0; s < slots; ++s) sums[s] = add(sums[s], i + s);
  for (int half = slots / 2; half; half /= 2) {
    for (int s = 0; s < half; ++s) sums[s] = sums[s] + sums[s + half];
    if (n - i >= half)
      for (int s = 0; s < half; ++s) sums[s] = add(sums[s], i++);
  }
  return sums[0];
}

}  // namespace qbr::test
