// Triangular systems op(A) * X = B, solved in place on operands as the caller stores them. For real elements view::c
// means view::t.
#pragma once

#include <algorithm>

#include "blas/column_updates.h"
#include "simd/sums.h"

namespace qbr {

// What the solve does with elements. Complex types have steps of their own: callers differ in the last bits.
template <class R>
struct real_solve_steps {
  // So many solved values go into the other rows at once.
  static constexpr int width = 4;
  // y less the products of `terms` columns, which are lda apart, with x
  static void subtract_columns(int rows, int terms, const R* a, int lda, strided<const R> x, R* y) {
    qbr::subtract_columns(rows, terms, a, lda, x, y);
  }
  // The start less the sum of a_i * x_i; with view::c, of conj(a_i) * x_i.
  static R subtract_products(view, R start, int n, const R* a, const R* x) {
    constexpr sum_shape shape = std::is_same_v<R, float> ? sum_shape{8, 2, 16} : sum_shape{4, 4, 16, true};
    return staged_sum<shape>(start, n, [=](auto lanes, int i) {
      return factors{-load<lanes>(a + i), load<lanes>(x + i)};
    });
  }
  static R divide(R x, R pivot) { return x / pivot; }
};

// A system that is not transposed. `step` leads from each row to the next one to be solved.
template <class Steps, bool Unit, class T>
void solve_by_columns(int step, int m, int n, const T* a, int lda, T* b, int ldb) {
  for (int done = 0; done < m; done += Steps::width) {
    const int solved = std::min(Steps::width, m - done);
    const int rows = m - done - solved, first = step > 0 ? solved : 1 - solved - rows;
    const T* block = a + done * step * (lda + 1);
    for (int j = 0; j < n; ++j) {
      T* x = b + done * step + j * ldb;
      solve_rows(solved, block, step, step * lda, x,
                 [](T value, const T* pivot) { return Unit ? value : Steps::divide(value, *pivot); });
      Steps::subtract_columns(rows, solved, block + first, step * lda, strided<const T>(x, step), x + first);
    }
  }
}

// No value is tested and no step is left out, so that infinities and NaNs reach everything that they touch. All columns
// go through a row together: their chains of dependent steps run side by side.
template <class Steps, class T>
void triangular_solve_left(triangle u, view v, bool unit, int m, int n, const T* a, int lda, T* b, int ldb) {
  const bool downwards = (u == triangle::lower) == (v == view::n);
  if (v == view::n) {
    const int first = downwards ? 0 : m - 1;
    return (unit ? solve_by_columns<Steps, true, T> : solve_by_columns<Steps, false, T>)(downwards ? 1 : -1, m, n,
                                                                                         a + first * (lda + 1), lda,
                                                                                         b + first, ldb);
  }
  for (int step = 0; step < m; ++step) {
    const int k = downwards ? step : m - 1 - step;
    const T* column = a + k * lda;
    const int first = u == triangle::upper ? 0 : k + 1, count = u == triangle::upper ? k : m - 1 - k;
    for (int j = 0; j < n; ++j) {
      T* x = b + j * ldb;
      const T rest = Steps::subtract_products(v, x[k], count, column + first, x + first);
      x[k] = unit ? rest : Steps::divide(rest, v == view::c ? conj(column[k]) : column[k]);
    }
  }
}

}  // namespace qbr
