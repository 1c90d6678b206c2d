// Updates of a matrix by the products of vectors.
#pragma once

#include <algorithm>

#include "blas/strided.h"
#include "simd/unrolled.h"

namespace qbr::level2 {

// What is updated: element (i, j) lies at column(j)[i]. Of a triangle, `rows - columns` more rows lie above the upper
// columns or below the lower ones when it is one thread's share of a larger one.
template <class T>
struct updated_matrix {
  enum { general, upper, lower } shape;
  T* a;
  int lda;  // 0: a packed triangle
  int rows, columns;

  static updated_matrix of(triangle u, T* a, int lda, int n, int more) {
    return {u == triangle::upper ? upper : lower, a, lda, n + more, n};
  }
  T* column(int j) const {
    if (lda) return a + j * lda;
    return a + (shape == upper ? j * (j + 1) : j * (2 * columns - j - 1)) / 2;
  }
  int diagonal(int j) const { return shape == upper ? rows - columns + j : j; }
  // The diagonal of a complex triangle is no part of the rows: it stays real.
  int from(int j) const { return shape == lower ? j + is_complex<T> : 0; }
  int to(int j) const { return shape == upper ? diagonal(j) + !is_complex<T> : rows; }
};

// Rows of K columns. All share what `row` loads of the vectors.
template <int K, int Lanes, class T, class Factors, class Row, class F>
QBR_INLINE void update_rows(T* const* columns, const Factors* factors, int from, int to, Row row, F f) {
  if (from >= to) return;
  auto step = [=](auto lanes, int i) QBR_ALWAYS_INLINE {
    auto terms = row(lanes, i);
#pragma GCC unroll 4
    for (int k = 0; k < K; ++k) store(columns[k] + i, f(factors[k], terms, load<lanes>(columns[k] + i)));
  };
  const int rest = from + ((to - from) & -Lanes);
  for (int i = from; i < rest; i += Lanes) step(lane_count<Lanes>{}, i);
  for (int i = rest; i < to; ++i) step(lane_count<1>{}, i);
}

// a(i, j) := f(factors of column j, row(i), a(i, j)) for all columns for which `prepare(j, factors)` says so. K of them
// are done together in the rows that all have, if none is left out.
template <int K, class Factors, class T, class Prepare, class Row, class F>
void update_columns(updated_matrix<T> a, Prepare prepare, Row row, F f) {
  if constexpr (K == 1) {
    for (int j = 0; j < a.columns; ++j)
      if (Factors factors; prepare(j, factors)) {
        T* column = a.column(j);
        update_rows<1, std::min(full_lanes<T>, 4)>(&column, &factors, a.from(j), a.to(j), row, f);
      }
  } else {
    constexpr int lanes = full_lanes<T>;
    for (int j = 0; j < a.columns; j += K) {
      Factors factors[K];
      T* columns[K];
      bool updated[K], every = true;
      unrolled<K>([&](auto k) QBR_ALWAYS_INLINE {
        columns[k] = a.column(j + k);
        updated[k] = j + k < a.columns && prepare(j + k, factors[k]);
        every &= updated[k];
      });
      int from = a.from(j + K - 1), to = a.to(j);
      if (every && from < to) {
        update_rows<K, lanes>(columns, factors, from, to, row, f);
        if (a.shape == a.general) continue;
      } else {
        from = to = a.rows;
      }
      for (int k = 0; k < K; ++k)
        if (updated[k]) {
          int first = a.from(j + k), last = a.to(j + k);
          update_rows<1, lanes>(columns + k, factors + k, first, std::min(from, last), row, f);
          update_rows<1, lanes>(columns + k, factors + k, std::max(to, first), last, row, f);
        }
    }
  }
}

// The same column by column and element by element, which is quicker for a few rows.
template <class Factors, class T, class Prepare, class F>
QBR_INLINE void update_few(const updated_matrix<T>& a, const Prepare& prepare, const F& f) {
  for (int j = 0; j < a.columns; ++j)
    if (Factors factors; prepare(j, factors)) {
      T* column = a.column(j);
      for (int i = a.from(j), end = a.to(j); i < end; ++i) column[i] = f(factors, i, column[i]);
    }
}

constexpr int long_columns = 24, long_triangle = 128;  // from so many rows on, several columns go together

// Whether single columns take less time than several together: where they are short, unless loads from each would wait
// for what was just stored to the same place in the page before.
template <class T>
bool one_by_one(const updated_matrix<T>& a) {
  return a.rows < (a.shape == a.general ? long_columns : long_triangle) &&
         (a.lda == 0 || a.lda * sizeof(T) % 4096 != 0);
}

}  // namespace qbr::level2
