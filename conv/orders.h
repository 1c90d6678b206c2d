// In which order the direct method adds up. Part of its results, to the last bit.
//
// Outputs 4b to 4b + 3 (in a grid: along the second dimension) are a block, while all four exist. They add up together
// what all of them take, and each one alone what is left before and behind.
#pragma once

#include "simd/sums.h"

namespace qbr::conv {

// Whose parts a complex product splits.
enum class split { x, y };

template <split by, class V>
QBR_INLINE V product_of(V x, V y) {
  if constexpr (by == split::x) return product(x, y);
  else return product(y, x);
}

struct line_order {
  int lanes;        // sums of what a block shares: term j goes to sum j mod `lanes`
  bool fused_rest;  // the last terms of these, which are fewer
  sum_shape alone;  // five or more terms of one output
  split shared = split::y, shared_rest = split::y, single = split::y;
};

constexpr sum_shape double_sum{4, 8, 32, true}, single_sum{8, 8, 64, true}, complex_sum{4, 1, 32, true};

// T is the type of the data and W that of the arithmetic. `unit`: both operands lie side by side.
template <class T, class W>
constexpr line_order order_of_line(bool convolution, bool unit, bool decimated) {
  const split other = convolution && !unit ? split::x : split::y, single = convolution ? split::x : split::y;
  if constexpr (std::is_same_v<W, double>) {
    if (unit || convolution || std::is_same_v<T, float>) return {4, true, double_sum};
    return {2, true, {2, 8, 16}};
  } else if constexpr (std::is_same_v<W, float>) {
    if (unit) return {8, false, single_sum};
    if (convolution) return {8, true, {8, 8, 64, true, all, true}};
    return {4, true, {1, 2, 2, false, 0, false, true}};
  } else if constexpr (std::is_same_v<W, complex<double>>) {
    return {2, false, one_by_one, other, other, single};
  } else {
    if (convolution) return {4, false, complex_sum, other, other, single};
    if (!unit) return {4, false, one_by_one};
    return {4, false, complex_sum, decimated ? split::y : split::x};
  }
}

// In a grid all that a block shares goes to one running sum, and complex products split x. What is left goes to such
// sums row by row, where products split y.
template <class T, class W>
constexpr sum_shape order_of_row(bool unit) {
  if constexpr (std::is_same_v<W, double>) {
    return unit || std::is_same_v<T, float> ? double_sum : sum_shape{2, 8, 16};
  } else if constexpr (std::is_same_v<W, float>) {
    return unit ? single_sum : sum_shape{1, 2, 2, false, 0, false, true};
  } else if constexpr (!std::is_same_v<T, W>) {
    return one_by_one;
  } else {
    return unit && std::is_same_v<W, complex<float>> ? complex_sum : chains;
  }
}

}  // namespace qbr::conv
