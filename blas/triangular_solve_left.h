// Triangular systems op(A) * X = B, solved in place on operands as the caller stores them. For real elements view::c
// means view::t.
#pragma once

#include <algorithm>

#include "blas/column_updates.h"
#include "simd/sums.h"

namespace qbr {

// What a solve does with elements where the system is not transposed
template <class T>
struct column_steps {
  // So many solved values go into the other rows at once.
  static constexpr int width = solved_at_once;
  // y less the products of `terms` columns, which are lda apart, with x
  static void subtract_columns(int rows, int terms, const T* a, int lda, strided<const T> x, T* y) {
    qbr::subtract_columns(rows, terms, a, lda, x, y);
  }
  static T divide(T x, T pivot) { return divided(x, pivot); }
};

// Transposed systems need sums, too. Complex types have steps of their own: callers differ in the last bits.
template <class R>
struct real_solve_steps : column_steps<R> {
  static constexpr sum_shape shape = std::is_same_v<R, float> ? sum_shape{8, 2, 16} : sum_shape{4, 4, 16, true};
  // The start less the sum of a_i * x_i; with view::c, of conj(a_i) * x_i.
  static R subtract_products(view, R start, int n, const R* a, const R* x) {
    return staged_sum<shape>(start, n, [=](auto lanes, int i) {
      return factors{-load<lanes>(a + i), load<lanes>(x + i)};
    });
  }
};

namespace detail {
// Two accumulators of each sum, which fill the registers; in the end they are one.
template <sum_shape S, int Columns, class R, class V>
QBR_INLINE void add_two_accumulators(int n, const R* a, const R* x, int ld, V (&sums)[Columns]) {
  V others[Columns]{};
  for (const R* const end = a + n; a < end; a += S.block, x += S.block) {
    const V first = -load<S.lanes>(a);
#pragma GCC unroll 4
    for (int j = 0; j < Columns; ++j) sums[j] = fma_from(x + j * ld, first, sums[j]);
    asm("" : "+r"(a), "+x"(sums[Columns - 1]));  // the other factor takes the register of the first
    const V second = -load<S.lanes>(a + S.lanes);
#pragma GCC unroll 4
    for (int j = 0; j < Columns; ++j) others[j] = fma_from(x + j * ld + S.lanes, second, others[j]);
  }
#pragma GCC unroll 4
  for (int j = 0; j < Columns; ++j) sums[j] = sums[j] + others[j];
}

// The first stage of `staged_sum` for some values, each less the products of a with its own x.
template <sum_shape S, int Columns, class R>
QBR_INLINE void subtract_blocks(int n, const R* a, const R* x, R* values, int ld) {
  vec<R, S.lanes> sums[Columns];
#pragma GCC unroll 4
  for (int j = 0; j < Columns; ++j) sums[j] = seed<S.lanes>(values[j * ld]);
  add_two_accumulators<S>(n, a, x, ld, sums);
  if constexpr (S.accumulators == 4) {
    vec<R, S.lanes> others[Columns]{};
    add_two_accumulators<S>(n, a + 2 * S.lanes, x + 2 * S.lanes, ld, others);
#pragma GCC unroll 4
    for (int j = 0; j < Columns; ++j) sums[j] = sums[j] + others[j];
  }
#pragma GCC unroll 4
  for (int j = 0; j < Columns; ++j) values[j * ld] = sum_halves(sums[j]);
}

// The same for any number of values, as far as `a` fills blocks. Returns how many of its elements are done.
template <class Steps, class R>
[[gnu::noinline]] int subtract_whole_blocks(int n, const R* a, int columns, const R* x, R* values, int ld) {
  constexpr int at_once = 3;
  const int whole = n / Steps::shape.block * Steps::shape.block;
  for (; columns >= at_once; columns -= at_once, x += at_once * ld, values += at_once * ld)
    subtract_blocks<Steps::shape, at_once>(whole, a, x, values, ld);
  for (; columns > 0; --columns, x += ld, values += ld)
    *values = Steps::subtract_products(view::t, *values, whole, a, x);
  return whole;
}

// Four values of floats, each less all n products of a with its own x. What whole blocks leave over are up to 15 steps
// that wait for one another: the values take them side by side.
template <class Steps>
QBR_INLINE vec<float, 4> subtract_side_by_side(int n, const float* a, const float* x, const float* values, int ld) {
  int i = n / Steps::shape.block * Steps::shape.block;
  vec<float, 4> sums = load_strided<4>(values, ld);
  if (i > 0)
#pragma GCC unroll 4
    for (int j = 0; j < 4; ++j) sums[j] = Steps::subtract_products(view::t, sums[j], i, a, x + j * ld);
  for (; n - i >= 4; i += 4) {
    vec<float, 4> rows[4];
#pragma GCC unroll 4
    for (int j = 0; j < 4; ++j) rows[j] = load<4>(x + i + j * ld);
    transpose(rows);
#pragma GCC unroll 4
    for (int r = 0; r < 4; ++r) sums = sums - broadcast<4>(a[i + r]) * rows[r];
  }
  for (; i < n; ++i) sums = sums - broadcast<4>(a[i]) * load_strided<4>(x + i, ld);
  return sums;
}
}  // namespace detail

// Row k of some columns, which are ldb apart: each element, less the products of a with the n elements of its own
// column from row `first` on, goes through `finish`. MayBeLong: long rows of many columns go through vectors together.
constexpr int long_row = 64;
template <class Steps, bool MayBeLong = true, class T, class Finish>
QBR_INLINE void finish_row(view v, int first, int n, const T* a, int k, int columns, T* b, int ldb, Finish finish) {
  if constexpr (MayBeLong && !is_complex<T>)
    if (n >= long_row && columns > 1) {
      const int done = detail::subtract_whole_blocks<Steps>(n, a, columns, b + first, b + k, ldb);
      first += done, n -= done, a += done;
    }
  const int own = k - first;
  T* x = b + first;
  if constexpr (std::is_same_v<T, float>)
    for (; n >= 4 && columns >= 4; columns -= 4, x += 4 * ldb) {
      const auto sums = detail::subtract_side_by_side<Steps>(n, a, x, x + own, ldb);
#pragma GCC unroll 4
      for (int j = 0; j < 4; ++j) x[own + j * ldb] = finish(sums[j]);
    }
  for (; columns > 0; --columns, x += ldb) x[own] = finish(Steps::subtract_products(v, x[own], n, a, x));
}

namespace detail {
// `step` leads from each row to the next one to be solved.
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
}  // namespace detail

// A system that is not transposed
template <class Steps, class T>
void solve_by_columns(triangle u, bool unit, int m, int n, const T* a, int lda, T* b, int ldb) {
  const int step = u == triangle::lower ? 1 : -1, first = step > 0 ? 0 : m - 1;
  (unit ? detail::solve_by_columns<Steps, true, T>
        : detail::solve_by_columns<Steps, false, T>)(step, m, n, a + first * (lda + 1), lda, b + first, ldb);
}

namespace detail {
// Rows of a transposed system, each with one solved element more than the last. Short rows have a function of their
// own: what long ones need would cost them registers.
template <class Steps, bool MayBeLong, class T>
[[gnu::noinline]] void solve_by_rows(triangle u, view v, bool unit, int solved, int end, int m, int columns, const T* a,
                                     int lda, T* b, int ldb) {
  for (; solved < end; ++solved) {
    const int k = u == triangle::upper ? solved : m - 1 - solved, first = u == triangle::upper ? 0 : k + 1;
    const T* column = a + k * lda;
    finish_row<Steps, MayBeLong>(v, first, solved, column + first, k, columns, b, ldb, [=](T x) {
      return unit ? x : Steps::divide(x, v == view::c ? conj(column[k]) : column[k]);
    });
  }
}
}  // namespace detail

// No value is tested and no step is left out, so that infinities and NaNs reach everything that they touch. Columns go
// through a row together: their chains of dependent steps run side by side.
template <class Steps, class T>
void triangular_solve_left(triangle u, view v, bool unit, int m, int n, const T* a, int lda, T* b, int ldb) {
  if (v == view::n) return solve_by_columns<Steps>(u, unit, m, n, a, lda, b, ldb);
  const int short_rows = std::min(m, long_row);
  for (int columns; n > 0; n -= columns, b += columns * ldb) {
    columns = n < 24 ? n : 12;  // few enough for the cache, and never too few to run side by side
    detail::solve_by_rows<Steps, false>(u, v, unit, 0, short_rows, m, columns, a, lda, b, ldb);
    if (short_rows < m) detail::solve_by_rows<Steps, true>(u, v, unit, short_rows, m, m, columns, a, lda, b, ldb);
  }
}

}  // namespace qbr
