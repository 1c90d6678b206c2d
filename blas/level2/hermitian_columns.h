// The product of a vector and a symmetric or Hermitian matrix in any storage, column by column.
#pragma once

#include "blas/level2/column_sweeps.h"
#include "blas/level2/stored_matrix.h"

namespace qbr::level2 {

// Rows i .. last - 1 of two real columns, times their factors, added to y, and times x to their sums. Columns begin in
// row 0.
template <class R>
QBR_INLINE void add_and_dot_pair(int i, int last, const R* a, const R* b, const R (&factor)[2], const R* x, R* y,
                                 R (&sums)[2]) {
  constexpr int lanes = full_lanes<R>;
  auto add = [=](auto lanes, int i, auto& to_a, auto& to_b) QBR_ALWAYS_INLINE {
    const auto xi = load<lanes>(x + i), ai = load<lanes>(a + i), bi = load<lanes>(b + i);
    const auto yi = fma(broadcast<lanes>(factor[0]), ai, load<lanes>(y + i));
    store(y + i, fma(broadcast<lanes>(factor[1]), bi, yi));
    to_a = lanes == 1 ? to_a + ai * xi : fma(ai, xi, to_a);
    to_b = lanes == 1 ? to_b + bi * xi : fma(bi, xi, to_b);
  };
  if (last - i >= lanes) {
    auto to_a = seed<lanes>(sums[0]), to_b = seed<lanes>(sums[1]);
    for (; last - i >= lanes; i += lanes) add(lane_count<lanes>{}, i, to_a, to_b);
    sums[0] = sum_halves(to_a), sums[1] = sum_halves(to_b);
  }
  for (; i < last; ++i) add(lane_count<1>{}, i, sums[0], sums[1]);
}

// The same with a single one, whose sum it returns.
template <class R>
QBR_INLINE R add_and_dot_column(int i, int last, const R* a, R factor, const R* x, R* y) {
  constexpr int lanes = full_lanes<R>;
  auto add = [=](auto lanes, int i) QBR_ALWAYS_INLINE {
    const auto ai = load<lanes>(a + i);
    store(y + i, fma(broadcast<lanes>(factor), ai, load<lanes>(y + i)));
    return factors{ai, load<lanes>(x + i)};
  };
  return staged_sum<sum_shape{lanes, 2, 16, true, all, true}>(R(0), last, add, i);
}

// y += alpha * A * x, column by column.
template <class T>
void add_product_by_columns(const stored_triangle<T>& a, T alpha, std::type_identity_t<strided<const T>> x,
                            strided<T> y);

}  // namespace qbr::level2
