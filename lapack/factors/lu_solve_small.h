// Real solves of orders 1 to 7 with an LU factor: a column at a time in registers, with every loop unrolled.
#pragma once

#include "lapack/factors/small_square.h"
#include "lapack/factors/term_order.h"

namespace qbr::lapack {

// Rows of orders 5 to 7 that do not take their terms one after the other. Rows and terms count from 0.
constexpr term_order lower_row(int order, int row) {
  if (row == 3 && order >= 5) return descending(2, 0);
  if (row == 4 && order >= 6) return {4, 1, {0, 3, 2, 1}};
  if (row == 5) return order == 7 ? descending(4, 0) : ascending(0, 4);
  if (row == 6) return {6, 3, {5, 3, 1, 4, 2, 0}};
  return ascending(0, row - 1);
}
constexpr term_order transposed_upper_row(int row) {
  if (row == 4) return {4, 2, {2, 0, 3, 1}};
  if (row == 6) return {6, 3, {5, 3, 1, 4, 2, 0}};
  return ascending(0, row - 1);
}
constexpr term_order transposed_lower_row(int order, int row) {
  if (order == 7 && row == 0) return {6, 3, {1, 3, 5, 2, 4, 6}};
  return ascending(row + 1, order - 1);
}

// Overwrites x with the solution of L * U * x, or of the transposed product.
template <int order, bool Transposed, class R>
QBR_INLINE void solve_column(square<order, R>& a, R* x) {
  auto subtract = [&]<term_order terms>(int row) {
    return subtract_terms<terms>(x[row], [&](int k) { return factors{Transposed ? a(k, row) : a(row, k), x[k]}; });
  };
  unrolled<order>([&](auto row) {
    if constexpr (Transposed) x[row] = subtract.template operator()<transposed_upper_row(row)>(row) / a(row, row);
    else x[row] = subtract.template operator()<lower_row(order, row)>(row);
  });
  unrolled<order>([&](auto i) {
    constexpr int row = order - 1 - i;
    if constexpr (Transposed) x[row] = subtract.template operator()<transposed_lower_row(order, row)>(row);
    else x[row] = subtract.template operator()<descending(order - 1, row + 1)>(row) / a(row, row);
  });
}

}  // namespace qbr::lapack
