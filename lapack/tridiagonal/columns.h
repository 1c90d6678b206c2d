// Right-hand sides of a tridiagonal system. A solve goes through the rows of some adjacent columns at once, one lane
// for each: their chains of dependent steps run side by side.
#pragma once

#include "blas/strided.h"
#include "frame/core.h"

namespace qbr::lapack {

template <int N, class T>
struct columns {
  static constexpr int count = N;
  strided<T> first;  // the first column
  int step;          // from column to column

  QBR_INLINE vec<T, N> operator[](int i) const { return load_strided<N>(&first[i], step); }
  QBR_INLINE void set(int i, vec<T, N> v) const { store_strided(&first[i], step, v); }
  // The same n rows, the last one first.
  columns upside_down(int n) const { return {{&first[n - 1], -first.step}, step}; }
};

// Groups of four columns, then the rest one by one: solve(columns).
template <class T, class Solve>
void for_column_groups(int nrhs, T* b, int ldb, Solve solve) {
  constexpr int lanes = full_lanes<T> < 4 ? full_lanes<T> : 4;
  int j = 0;
  for (const int grouped = nrhs / 4 * 4; j < grouped; j += lanes) solve(columns<lanes, T>{{b + j * ldb, 1}, ldb});
  for (; j < nrhs; ++j) solve(columns<1, T>{{b + j * ldb, 1}, ldb});
}

// From four columns on it pays to divide once for all: solve(columns, reciprocals) gets the n values of reciprocal(i).
// With fewer columns, or without memory, it gets them one by one and null.
template <class T, class Reciprocal, class Solve>
void solve_with_reciprocals(int n, int nrhs, T* b, int ldb, Reciprocal reciprocal, Solve solve) {
  if (nrhs >= 4) {
    core::buffer<decltype(reciprocal(0))> reciprocals(n);
    if (reciprocals) {
      for (int i = 0; i < n; ++i) reciprocals[i] = reciprocal(i);
      return for_column_groups(nrhs, b, ldb, [&](auto columns) { solve(columns, reciprocals.data()); });
    }
  }
  for (int j = 0; j < nrhs; ++j) solve(columns<1, T>{{b + j * ldb, 1}, ldb}, nullptr);
}

}  // namespace qbr::lapack
