// Triangular systems op(A) * X = B, solved in place on operands as the caller stores them. For real elements view::c
// means view::t.
#pragma once

#include "blas/elementwise.h"
#include "simd/sums.h"

namespace qbr {

// What the solve does with elements. Complex types have steps of their own: callers differ in the last bits.
template <class R>
struct real_solve_steps {
  // y -= x * a
  static void subtract_column(int n, const R* a, R x, R* y) {
    update_each(n, strided<const R>(a, 1), strided<R>(y, 1),
                [=](auto ai, auto yi) { return fnma(broadcast<lanes_of<decltype(ai)>>(x), ai, yi); });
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

// No value is tested and no step is left out, so that infinities and NaNs reach everything that they touch.
template <class Steps, class T>
void triangular_solve_left(triangle u, view v, bool unit, int m, int n, const T* a, int lda, T* b, int ldb) {
  const bool downwards = (u == triangle::lower) == (v == view::n);
  for (int j = 0; j < n; ++j, b += ldb)
    for (int step = 0; step < m; ++step) {
      const int k = downwards ? step : m - 1 - step;
      const T* column = a + k * lda;
      const int first = u == triangle::upper ? 0 : k + 1, count = u == triangle::upper ? k : m - 1 - k;
      if (v == view::n) {
        if (!unit) b[k] = Steps::divide(b[k], column[k]);
        Steps::subtract_column(count, column + first, b[k], b + first);
      } else {
        const T rest = Steps::subtract_products(v, b[k], count, column + first, b + first);
        b[k] = unit ? rest : Steps::divide(rest, v == view::c ? conj(column[k]) : column[k]);
      }
    }
}

}  // namespace qbr
