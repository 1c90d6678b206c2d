// The elimination that LU factorizations share.
#pragma once

#include <algorithm>

#include "blas/column_updates.h"
#include "blas/gemm/direct/elimination.h"

namespace qbr::lapack {

// What a finished panel of `width` columns does to n columns behind it, whose rows are exchanged already: m rows, from
// that of its first pivot on.
template <class T>
void follow_panel(int m, int n, int width, const T* panel, int lda, T* c, int ldc) {
  gemm::solve_in_order(triangle::lower, true, width, n, panel, lda, c, ldc);
  gemm::subtract_in_order(m - width, n, width, panel + width, lda, c, 1, ldc, c + width, ldc);
}

// finish_column(k, first, last) finds the pivot of column k, exchanges rows in the columns from `first` to `last` and
// divides what is below the pivot; exchange_rows(from, to, first, last) makes up for the exchanges of some pivots in
// other columns. All columns behind take the products of column k, also after a zero pivot. Some columns are finished
// before the others take theirs, each element in ascending order.
template <class T, class Finish, class Exchange>
void eliminate(int m, int n, T* a, int lda, Finish finish_column, Exchange exchange_rows) {
  const int steps = std::min(m, n);
  auto at = [=](int i, int j) { return a + i + j * lda; };
  // Of many columns, some are a panel: the others take all its products together.
  const int width = steps < 300 ? 16 : 32;
  int panel = 0, end = steps < 24 ? n : width;
  for (int first = 0; first < steps; first += solved_at_once) {
    const int next = std::min(first + solved_at_once, steps);
    for (int k = first; k < next; ++k) {
      finish_column(k, panel, end);
      for (int j = k + 1; j < next; ++j)
        subtract_columns<T>(m - k - 1, 1, at(k + 1, k), lda, {at(k, j), 1}, at(k + 1, j));
    }
    for (int j = next; j < end; ++j) {
      solve_rows(next - first, at(first, first), 1, lda, at(first, j), [](T x, const T*) { return x; });
      subtract_columns<T>(m - next, next - first, at(next, first), lda, {at(first, j), 1}, at(next, j));
    }
    if (next == end) {
      exchange_rows(panel, end, 0, panel);
      if (end < n) {
        exchange_rows(panel, end, end, n);
        follow_panel(m - panel, n - end, end - panel, at(panel, panel), lda, at(panel, end), lda);
      }
      panel = end, end = std::min(end + width, steps);
    }
  }
}

}  // namespace qbr::lapack
