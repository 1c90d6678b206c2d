// One column less the products of a matrix with a few solved values: the inner loop of factorizations and solves.
#pragma once

#include "blas/strided.h"

namespace qbr {

namespace detail {
// Some vectors of y, the last of them with `last` elements, stay in registers while they take all terms.
template <int Vectors, bool Whole, class T, class Step>
QBR_INLINE void add_columns(int last, int terms, const T* a, int lda, const T* x, int incx, T* y, const Step& step) {
  constexpr int lanes = full_lanes<T>;
  auto load_part = [=](const T* p, int v) {
    if constexpr (Whole) return load<lanes>(p + v * lanes);
    else return v < Vectors - 1 ? load<lanes>(p + v * lanes) : load_first<lanes>(p + v * lanes, last);
  };
  vec<T, lanes> sums[Vectors];
#pragma GCC unroll 8
  for (int v = 0; v < Vectors; ++v) sums[v] = load_part(y, v);
  for (int k = 0; k < terms; ++k, a += lda) {
    auto factor = broadcast<lanes>(x[k * incx]);
#pragma GCC unroll 8
    for (int v = 0; v < Vectors; ++v) sums[v] = step(load_part(a, v), factor, sums[v]);
  }
#pragma GCC unroll 8
  for (int v = 0; v < Vectors; ++v)
    if (Whole || v < Vectors - 1) store(y + v * lanes, sums[v]);
    else store_first(y + v * lanes, last, sums[v]);
}

template <class T, class Step>
void add_columns(int rows, int terms, const T* a, int lda, const T* x, int incx, T* y, const Step& step) {
  constexpr int lanes = full_lanes<T>;
  for (; rows >= 4 * lanes; rows -= 4 * lanes, a += 4 * lanes, y += 4 * lanes)
    add_columns<4, true>(lanes, terms, a, lda, x, incx, y, step);
  if (rows <= 0) return;
  const int last = (rows - 1) % lanes + 1;
  switch ((rows - 1) / lanes) {
    case 0:
      return add_columns<1, false>(last, terms, a, lda, x, incx, y, step);
    case 1:
      return add_columns<2, false>(last, terms, a, lda, x, incx, y, step);
    case 2:
      return add_columns<3, false>(last, terms, a, lda, x, incx, y, step);
    case 3:
      return add_columns<4, false>(last, terms, a, lda, x, incx, y, step);
  }
}
}  // namespace detail

// y_i := step(a_i0, x_0, y_i), then with a_i1, x_1 and so on, for `rows` elements of the columns that begin at a and
// are lda apart. The call is made without structs: those would go through memory and keep it waiting.
template <class T, class Step>
QBR_INLINE void add_columns(int rows, int terms, const T* a, int lda, strided<const T> x, T* y, const Step& step) {
  detail::add_columns(rows, terms, a, lda, x.first, x.step, y, step);
}

// y_i less the products, one after the other
template <class T>
void subtract_columns(int rows, int terms, const T* a, int lda, strided<const T> x, T* y) {
  add_columns(rows, terms, a, lda, x, y, [](auto ai, auto xk, auto yi) { return subtract_product(ai, xk, yi); });
}

// The first one to four rows of a triangular system, without the other rows. `row` leads from each to the next in both
// operands, `column` from column to column. divide(x, pivot) finishes each value; the pivot goes by address, so that a
// unit diagonal is not read.
constexpr int solved_at_once = 4;

namespace detail {
template <int Rows, class T, class Divide>
QBR_INLINE void solve_fixed_rows(const T* a, int row, int column, T* x, Divide divide) {
  T solved[Rows];
#pragma GCC unroll 4
  for (int i = 0; i < Rows; ++i) {
    solved[i] = x[i * row];
#pragma GCC unroll 4
    for (int k = 0; k < i; ++k) solved[i] = subtract_product(a[i * row + k * column], solved[k], solved[i]);
    x[i * row] = solved[i] = divide(solved[i], &a[i * (row + column)]);
  }
}
}  // namespace detail

template <class T, class Divide>
QBR_INLINE void solve_rows(int rows, const T* a, int row, int column, T* x, Divide divide) {
  switch (rows) {
    case 1:
      return detail::solve_fixed_rows<1>(a, row, column, x, divide);
    case 2:
      return detail::solve_fixed_rows<2>(a, row, column, x, divide);
    case 3:
      return detail::solve_fixed_rows<3>(a, row, column, x, divide);
    case 4:
      return detail::solve_fixed_rows<4>(a, row, column, x, divide);
  }
}

}  // namespace qbr
