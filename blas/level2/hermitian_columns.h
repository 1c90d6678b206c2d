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

// The same with a single one, of any type, whose sum it returns. Contiguous: x and y have a step of 1.
template <bool Contiguous, class T>
QBR_INLINE T add_and_dot_column(int i, int last, const T* a, T factor, strided<const T> x, strided<T> y) {
  constexpr int lanes = full_lanes<T>;
  constexpr sum_shape shape = is_complex<T> ? Contiguous ? sum_shape{lanes, 1, 2 * lanes} : sum_shape{1, 1, 1}
                              : Contiguous ? sum_shape{lanes, 2, 16, true, all, true}
                                            : sum_shape{1, 2, 2, false, is_double<T> ? all : 0, false, true};
  auto add = [=](auto lanes, int i) QBR_ALWAYS_INLINE {
    // Double complex bands beyond the caches gain a quarter from this, other elements nothing.
    if (Contiguous && is_double_complex<T>) _mm_prefetch((const char*)(a + i) + 2048, _MM_HINT_T0);
    const auto ai = load<lanes>(a + i);
    const auto yi = Contiguous ? load<lanes>(y.first + i) : load<lanes>(y, i);
    const auto sum = add_scaled(broadcast<lanes>(factor), ai, yi);
    // Where x is loaded decides whether the column's sum stays in its register, which is up to half of the time.
    constexpr bool x_before_y = !Contiguous && !is_complex<T>;
    vec<T, lanes> xi;
    if (x_before_y) xi = load<lanes>(x, i);
    if (Contiguous) store(y.first + i, sum);
    else store(y, i, sum);
    if (!x_before_y) xi = Contiguous ? load<lanes>(x.first + i) : load<lanes>(x, i);
    return term<view::c>(ai, xi);
  };
  return staged_sum<shape>(T{}, last, add, i);
}

// y += alpha * A * x, column by column.
template <class T>
void add_product_by_columns(const stored_triangle<T>& a, T alpha, std::type_identity_t<strided<const T>> x,
                            strided<T> y);

}  // namespace qbr::level2
