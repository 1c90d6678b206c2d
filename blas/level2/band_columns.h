// What products and solves with bands consist of: the rows that a column has inside its band are added to a vector or
// summed with one. Where all vectors have a step of 1, neighbouring columns go in pairs.
#pragma once

#include "blas/level2/column_sweeps.h"

namespace qbr::level2 {

// y += factor * column
template <class T>
QBR_INLINE void add_column(int m, T factor, const T* column, strided<T> y) {
  update_each(m, strided<const T>(column, 1), y, [=](auto a, auto yi) {
    if constexpr (is_complex<T>) return yi + scaled(factor, a);
    else return fma(factor, a, yi);
  });
}

// How a column's sum with a vector is formed: where steps differ from 1, in a column by itself, in the first and the
// second one of a pair.
enum class place { apart, alone, first, second };
template <class T>
constexpr sum_shape order_of(place p) {
  constexpr int lanes = full_lanes<T>;
  if (is_complex<T>) return {lanes, 1, p >= place::first && is_double<T> ? 4 : 8};
  if (p <= place::alone) return {lanes, 16 / lanes, 16, p == place::alone && is_double<T>};
  if (p == place::first) return {lanes, 2, 16, true};
  return {lanes, 1, 16, true, 0};
}

// a * x, or conj(a) * x
template <view Op, class T>
QBR_INLINE T times(T a, T x) {
  return product(x, Op == view::c ? conj(a) : a);
}
// The same added to a sum.
template <view Op, class T>
QBR_INLINE T add_product(T sum, T a, T x) {
  if constexpr (is_complex<T>) return sum + times<Op>(a, x);
  else return fma(a, x, sum);
}

// start + column times x, the rows two by two. The column may run backwards.
template <view Op, class T>
T dot_row_pairs(T start, int m, strided<const T> column, strided<const T> x) {
  constexpr sum_shape shape = is_complex<T> ? sum_shape{2, 1, 4} : sum_shape{full_lanes<T>, 2, 16, true};
  T sum = staged_sum<shape>(start, m / 2, [=](auto lanes, int pair) {
    auto row = [=](strided<const T> v, int i) { return load<lanes>(strided<const T>(&v[i], 2 * v.step), pair); };
    if constexpr (is_complex<T>) return term<Op>(row(column, 0), row(x, 0)) + term<Op>(row(column, 1), row(x, 1));
    else return fma(row(column, 0), row(x, 0), row(column, 1) * row(x, 1));
  });
  return m % 2 ? add_product<Op>(sum, column[m - 1], x[m - 1]) : sum;
}

}  // namespace qbr::level2
