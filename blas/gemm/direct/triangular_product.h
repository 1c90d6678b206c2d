// Products with a triangular matrix, in place. `a(j)` is the place of column j of the stored triangle: element i of the
// column lies i further, in full and in packed storage.
#pragma once

#include "blas/gemm/columns/steps.h"
#include "blas/gemm/direct/real_dots.h"

namespace qbr::gemm {

// The start and the sum of op(a) * x.
template <class T>
T add_dot(T start, view v, int n, const T* a, const T* x) {
  if constexpr (is_complex<T>)
    return lane_sum<full_lanes<T>, 8>(
        start, n, [=](auto lanes, int i) { return product(load<lanes>(x + i), seen_as(v, load<lanes>(a + i))); });
  else
    return staged_sum<alone<T>>(start, n, [=](auto lanes, int i) {
      return factors{load<lanes>(a + i), load<lanes>(x + i)};
    });
}

// One column of B times a triangle on its left, element by element: each needs those on one side of it as they were.
// Where B is zero, a column of A that is not transposed can be left out, and hides what is infinite in it.
template <class T, class Columns>
void multiply_left(triangle u, view v, bool unit, bool skip_zeros, int m, T alpha, Columns a, T* b) {
  const bool downwards = (u == triangle::upper) == (v == view::n);
  for (int step = 0; step < m; ++step) {
    const int i = downwards ? step : m - 1 - step;
    const T* column = a(i);
    const range others = u == triangle::upper ? range{0, i} : range{i + 1, m};
    auto times_diagonal = [&](T x) { return unit ? x : product(x, seen_as(v, column[i])); };
    if (v != view::n) {
      b[i] = scaled(alpha, add_dot(times_diagonal(b[i]), v, others.count(), column + others.first, b + others.first));
    } else if (!skip_zeros || !is_zero(b[i])) {
      const T t = scaled(alpha, b[i]);
      add_column(others, t, column, b);
      b[i] = times_diagonal(t);
    }
  }
}

// B times a triangle on its right, column by column.
template <class T, class Columns>
void multiply_right(triangle u, view v, bool unit, int m, int n, T alpha, Columns a, T* b, int ldb) {
  const bool later = (u == triangle::upper) != (v == view::n);  // the columns that go into a column are on its right
  for (int step = 0; step < n; ++step) {
    const int j = later ? step : n - 1 - step;
    T* column = b + j * ldb;
    const T diagonal = unit ? alpha : scaled(alpha, seen_as(v, a(j)[j]));
    if (v == view::n || !is_one(diagonal)) scal<T>(m, diagonal, strided<T>(column, 1));
    const int count = later ? n - 1 - j : j;
    for (int q = 0; q < count; ++q) {
      const int k = later ? j + 1 + q : v == view::n ? q : j - 1 - q;
      const T x = v == view::n ? a(j)[k] : a(k)[j];
      add_column({0, m}, scaled(alpha, seen_as(v, x)), b + k * ldb, column);
    }
  }
}

}  // namespace qbr::gemm
