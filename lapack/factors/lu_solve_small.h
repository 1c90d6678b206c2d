// Real solves of orders 1 to 7 with an LU factor: a column at a time in registers, with every loop unrolled.
#pragma once

#include "lapack/factors/short_sums.h"
#include "lapack/factors/small_square.h"

namespace qbr::lapack {

// x[row] less its products with what the first triangle has solved, rows and terms counted from 0
template <int order, bool Transposed, class R>
QBR_INLINE R reduced(square<order, R>& a, const R* x, int row) {
  short_sums sums{[&](int k) { return factors{Transposed ? a(k, row) : a(row, k), x[k]}; }};
  R value = x[row];
  if (Transposed && row == 4) return sums.less_four(value);
  if (row == 6) return sums.less_six(value);
  if (!Transposed && order >= 5) {
    if (row == 3) return sums.subtract(-sums.add(-value, 2, 1), 0);
    if (row == 4 && order >= 6) return sums.subtract(value, 0) - sums.add(sums.product(3), 2, 1);
    if (row == 5 && order == 7) return sums.subtract(-sums.add(-value, 4, 3, 2, 1), 0);
  }
#pragma GCC unroll 8
  for (int k = 0; k < row; ++k) value = sums.subtract(value, k);
  return value;
}

// Overwrites x with the solution of L * U * x, or of the transposed product.
template <int order, bool Transposed, class R>
QBR_INLINE void solve_column(square<order, R>& a, R* x) {
  unrolled<order>([&](auto row) {
    x[row] = reduced<order, Transposed>(a, x, row);
    if (Transposed) x[row] = x[row] / a(row, row);
  });
  unrolled<order>([&](auto i) {
    constexpr int row = order - 1 - i;
    if constexpr (Transposed && order == 7 && row == 0) {  // the terms of less_six, from the last one on
      x[row] = short_sums{[&](int k) { return factors{a(6 - k, row), x[6 - k]}; }}.less_six(x[row]);
    } else {
#pragma GCC unroll 8
      for (int t = 1; t < order - row; ++t) {
        const int k = Transposed ? row + t : order - t;
        x[row] = fnma(Transposed ? a(k, row) : a(row, k), x[k], x[row]);
      }
      if (!Transposed) x[row] = x[row] / a(row, row);
    }
  });
}

}  // namespace qbr::lapack
