// What products and solves with bands consist of: a column's rows are added to a vector or summed with one. Packed
// triangles treat those columns so that are left over from their blocks.
#pragma once

#include "blas/level1/level1.h"
#include "blas/level2/column_sweeps.h"
#include "blas/level2/stored_matrix.h"

namespace qbr::level2 {

// A solved element: sum / diagonal, or by its conjugate. That of a unit triangle is not read.
template <view Op, class T>
QBR_INLINE T divide(T sum, const T& diagonal, bool unit) {
  return unit ? sum : quotient(sum, Op == view::c ? conj(diagonal) : diagonal);
}

// y += factor * column. Chained: each part takes its two products in two fused steps, as by axpy.
template <bool Chained = false, class T>
QBR_INLINE void add_column(int m, T factor, const T* column, strided<T> y) {
  update_each(m, strided<const T>(column, 1), y,
              [=](auto a, auto yi) { return Chained ? multiply_add(factor, a, yi) : add_scaled(factor, a, yi); });
}

// Solves A * x = b column by column, the longest first. Each solved element is subtracted from the rows of its column.
template <bool Chained = false, class T>
void solve_by_columns(const stored_triangle<T>& a, bool unit, strided<T> x) {
  for (int p = 0; p < a.n; ++p) {
    int j = a.column_number(p, !a.upper);
    auto [first, last] = a.rows_of(j);
    const T* column = a.column(j);
    x[j] = divide<view::n>(x[j], column[j], unit);
    add_column<Chained>(last - first, -x[j], column + first, x.from(first));
  }
}

// How a column's sum with a vector is formed: where steps differ from 1, in a column by itself, in the first and the
// second one of a pair.
enum class place { apart, alone, first, second };
template <class T>
constexpr sum_shape order_of(place p, bool fused_pairs) {
  constexpr int lanes = full_lanes<T>;
  if (is_complex<T>) return {lanes, 1, p >= place::first && is_double<T> ? 4 : 8};
  if (p <= place::alone) return {lanes, 16 / lanes, 16, p == place::alone && is_double<T>};
  if (p == place::first) return {lanes, 2, 16, true, all, fused_pairs};
  return {lanes, 1, 16, true, fused_pairs ? 8 / lanes : 0, fused_pairs};
}

// start + column times x in the order of its place
template <bool FusedPairs = false, class T, class Times>
QBR_INLINE T dot_column(place p, T start, int m, const T* column, strided<const T> x, Times times) {
  // A few terms follow one by one in all places. Double complex ones gain nothing from a loop of their own.
  if (sizeof(T) < 16 && m < 4) {
    for (int i = 0; i < m; ++i) start = detail::add_terms<false>(start, times(load<1>(column + i), load<1>(&x[i])));
    return start;
  }
  auto sum = [=]<place P>() QBR_ALWAYS_INLINE {
    const strided<const T> rows(x.first, P == place::apart ? x.step : 1);
    return dot_column<order_of<T>(P, FusedPairs)>(start, m, column, rows, times);
  };
  switch (p) {
    case place::apart:
      return sum.template operator()<place::apart>();
    case place::alone:
      return sum.template operator()<place::alone>();
    case place::first:
      return sum.template operator()<place::first>();
    default:
      return sum.template operator()<place::second>();
  }
}

// column times x, or conj(column), as level 1 sums it
template <view Op, class T>
QBR_INLINE T dot_by_level1(int m, const T* column, strided<const T> x) {
  return Op == view::c ? dotc(m, strided(column, 1), x) : dotu(m, strided(column, 1), x);
}

// start + column times x, the rows two by two. The column may run backwards.
template <view Op, class T>
QBR_INLINE T dot_row_pairs(T start, int m, strided<const T> column, strided<const T> x) {
  constexpr sum_shape shape = is_complex<T> ? sum_shape{2, 1, 4} : sum_shape{full_lanes<T>, 2, 16, true};
  T sum = staged_sum<shape>(start, m / 2, [=](auto lanes, int pair) QBR_ALWAYS_INLINE {
    auto row = [=](strided<const T> v, int i)
                   QBR_ALWAYS_INLINE { return load<lanes>(strided<const T>(&v[i], 2 * v.step), pair); };
    if constexpr (is_complex<T>) return term<Op>(row(column, 0), row(x, 0)) + term<Op>(row(column, 1), row(x, 1));
    else return fma(row(column, 0), row(x, 0), row(column, 1) * row(x, 1));
  });
  return m % 2 ? add_fused_term<Op>(sum, column[m - 1], x[m - 1]) : sum;
}

constexpr int narrow = 16;  // a band with fewer elements beside the diagonal

// With so many diagonals beside the main one, solves take plain loops. Vectors are worth more where the elements of x
// lie side by side.
template <class T>
constexpr int few_to_solve(triangle u, view op, int n, bool contiguous) {
  if (is_complex<T>) return op == view::n && contiguous ? 9 : 20;
  if (!contiguous || n < 40) return 40;
  return op == view::n ? 15 : u == triangle::upper ? 19 : 40;
}

// x[0], x[step], ..; Contiguous: the step is 1.
template <int N, bool Contiguous, class T>
QBR_INLINE vec<T, N> load_from(const T* x, int step) {
  return Contiguous ? load<N>(x) : load_strided<N>(x, step);
}

}  // namespace qbr::level2
