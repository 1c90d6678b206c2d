// Plain loops for matrices of a few rows, which vectors cannot make quicker: column by column, each taken like one that
// is left over from the groups of a larger matrix. Exports take these loops in, for a call costs as much as some rows.
#pragma once

#include "blas/level2/column_sweeps.h"
#include "blas/level2/stored_matrix.h"
#include "simd/extended_precision.h"
#include "simd/held.h"
#include "simd/unrolled.h"

namespace qbr::level2 {

// y := beta * y
template <class T>
QBR_INLINE void times_beta_in_few(int n, T beta, strided<T> y) {
  if (is_one(beta)) return;
  for (int i = 0; i < n; ++i) y[i] = is_zero(beta) ? T{} : product(y[i], beta);
}

// Calls f(j, diagonal, column, first, m) for each column of a triangle: its number, its element on the diagonal and the
// m ones beside it, which begin in row `first`. From the shortest column on or from the longest.
template <bool Upper, bool FromShortest, class T, class F>
QBR_INLINE void for_each_column(const stored_triangle<T>& a, const F& f) {
  constexpr int next = Upper == FromShortest ? 1 : -1;
  int j = next > 0 ? 0 : a.n - 1;
  const T* diagonal = a.column(j) + j;
  int step = next > 0 ? a.step_from(0) + 1 : -a.step_from(a.n - 2) - 1;
  for (int k = 0; k < a.n; ++k, j += next, diagonal += step, step += a.growth) {
    const int m = std::min(FromShortest ? k : a.n - 1 - k, a.width);
    f(j, diagonal, Upper ? diagonal - m : diagonal + 1, Upper ? j - m : j + 1, m);
  }
}

// x := op(A) * x
template <class T>
QBR_INLINE void multiply_few(const stored_triangle<T>& a, view op, bool unit, strided<T> x) {
  auto run = [&]<bool Upper, view Op>() QBR_ALWAYS_INLINE {
    auto column = [=](int j, const T* diagonal, const T* column, int first, int m) QBR_ALWAYS_INLINE {
      const strided<T> rows = x.from(first);
      T sum = x[j];
      if constexpr (Op == view::n)
        for (int i = 0; i < m; ++i) rows[i] = add_scaled(sum, column[i], rows[i]);
      if (!unit) sum = product(Op == view::c ? conj(*diagonal) : *diagonal, sum);
      if constexpr (Op != view::n) {
        auto all = in_one(sum);
        for (int i = 0; i < m; ++i) all = add_term<Op>(all, held(column + i), held(&rows[i]));
        sum = in_two(all);
      }
      x[j] = sum;
    };
    for_each_column<Upper, Op == view::n>(a, column);
  };
  with_triangle<T>(a.upper, op, run);
}

// Solves op(A) * x = b, where quotients are exact already. Transposed sums begin with what was solved first.
template <class T>
QBR_INLINE void solve_columns(const stored_triangle<T>& a, view op, bool unit, strided<T> x) {
  if (a.n <= 0) return;
  auto run = [&]<bool Upper, view Op>() QBR_ALWAYS_INLINE {
    // What the next column needs first stays in a register, for memory would be late with it: the element that was just
    // solved, or the next one without its products. Minus signs stand where it does not wait for them.
    T last = x[Upper == (Op != view::n) ? 0 : a.n - 1];
    auto column = [=, &last](int j, const T* diagonal, const T* column, int first, int m) QBR_ALWAYS_INLINE {
      const strided<T> rows = x.from(first);
      const int nearest = Upper ? m - 1 : 0;
      auto for_others = [=](auto f) QBR_ALWAYS_INLINE {
        for (int i = 1; i < m; ++i) f(Upper ? i - 1 : m - i);
      };
      T sum = last;
      if constexpr (Op != view::n) {
        auto others = held(&x[j]);
        for_others([&](int i) QBR_ALWAYS_INLINE { others = add_term<Op>(others, held(column + i), -held(&rows[i])); });
        sum = in_two(others);
        if (m > 0) sum = add_term<Op>(sum, -column[nearest], last);
      }
      if (!unit) sum = quotient(sum, Op == view::c ? conj(*diagonal) : *diagonal);
      last = sum;
      if constexpr (Op != view::n) {
        put(&x[j], in_one(sum));  // in one piece, as others read it
      } else {
        x[j] = sum;
        if (m > 0) last = add_scaled(sum, -column[nearest], rows[nearest]);
        for_others([&](int i) QBR_ALWAYS_INLINE { rows[i] = add_scaled(-sum, column[i], rows[i]); });
      }
    };
    for_each_column<Upper, Op != view::n>(a, column);
  };
  with_triangle<T>(a.upper, op, run);
}

// Solves op(A) * x = b.
template <class T>
QBR_INLINE void solve_few(const stored_triangle<T>& a, view op, bool unit, strided<T> x) {
  if constexpr (is_double_complex<T>)
    if (!unit) return in_extended_precision([=]() QBR_ALWAYS_INLINE { solve_columns(a, op, false, x); });
  solve_columns(a, op, unit, x);
}

// y += factor * column. Returns the sum of conj(column) * x.
template <class T>
QBR_INLINE T add_and_dot(int m, T factor, const T* column, strided<const T> x, strided<T> y) {
  T sum{};
  for (int i = 0; i < m; ++i) {
    const T a = column[i];
    sum = add_term<view::c>(sum, a, x[i]);
    y[i] = add_scaled(factor, a, y[i]);
  }
  return sum;
}

// y := alpha * A * x + beta * y for a symmetric or Hermitian A. The diagonal's imaginary parts are not read.
template <class T>
QBR_INLINE void multiply_few(const stored_triangle<T>& a, T alpha, strided<const T> x, T beta, strided<T> y) {
  if (is_complex<T> && a.n >= 8 && !is_one(beta)) times_beta(a.n, beta, y);  // it splits beta in groups of eight
  else times_beta_in_few(a.n, beta, y);
  if (is_zero(alpha)) return;
  with_shape(a.upper, [&]<bool Upper>() QBR_ALWAYS_INLINE {
    auto column = [=](int j, const T* diagonal, const T* column, int first, int m) QBR_ALWAYS_INLINE {
      const T factor = a.growth ? product(x[j], alpha) : scaled(alpha, x[j]);  // packed ones split x
      const T sum = add_and_dot(m, factor, column, x.from(first), y.from(first));
      y[j] = add_scaled(alpha, sum, multiply_add(*(const real_of<T>*)diagonal, factor, y[j]));
    };
    for_each_column<Upper, Upper>(a, column);
  });
}

// y := alpha * op(A) * x + beta * y; column(j) is where row 0 of column j would lie, and rows_of(j) what it has of
// them.
template <class Matrix, class T>
QBR_INLINE void multiply_few(const Matrix& a, view op, T alpha, strided<const T> x, T beta, strided<T> y) {
  times_beta_in_few(op == view::n ? a.m : a.n, beta, y);
  if (is_zero(alpha)) return;
  with_view<T>(op, [&]<view Op>() QBR_ALWAYS_INLINE {
    for (int j = 0; j < a.n; ++j) {
      const T* column = a.column(j);
      const auto [first, last] = a.rows_of(j);
      if constexpr (Op == view::n) {
        const T factor = product(x[j], alpha);
        for (int i = first; i < last; ++i) y[i] = add_scaled(factor, column[i], y[i]);
      } else {
        T sum{};
        for (int i = first; i < last; ++i) sum = add_term<Op>(sum, column[i], x[i]);
        y[j] = add_scaled(alpha, sum, y[j]);
      }
    }
  });
}

}  // namespace qbr::level2
