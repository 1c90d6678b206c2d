#include "blas/elementwise.h"
#include "blas/gemm/columns/steps.h"
#include "blas/gemm/direct/columns_in_lanes.h"
#include "blas/gemm/direct/elimination.h"
#include "blas/gemm/direct/real_dots.h"
#include "blas/gemm/direct/whole_operation.h"
#include "blas/triangular_solve_left.h"
#include "simd/extended_precision.h"

namespace qbr::gemm {

namespace {

// One column, or one in each lane; x[i] is row i of them all. Where single precision updates columns of complex
// numbers, it splits the factor that all rows share, but for the last rows; double precision splits the others.
template <class T, class Row>
void solve_columns(triangle u, view v, bool unit, int m, const T* a, int lda, int columns, Row* x) {
  constexpr bool single_complex = std::is_same_v<T, complex<float>>;
  auto same = [](T y) {
    if constexpr (is_complex<T>) return in_all_lanes<Row>(y);
    else return broadcast<lanes_of<Row>>(y);
  };
  auto divide = [&](Row& y, T pivot) {
    if constexpr (std::is_same_v<Row, T>) y = quotient(y, pivot);
    else if constexpr (is_complex<T>)
      for (int l = 0; l < columns; ++l) {
        const T q = quotient(T{y.re[l], y.im[l]}, pivot);
        y.re[l] = q.re, y.im[l] = q.im;
      }
    else y = y / pivot;
  };
  const bool downwards = (u == triangle::lower) == (v == view::n);
  for (int step = 0; step < m; ++step) {
    const int k = downwards ? step : m - 1 - step;
    const T* column = a + k * lda;
    const range others = u == triangle::upper ? range{0, k} : range{k + 1, m};
    if (v == view::n) {
      if (!unit) divide(x[k], column[k]);
      const Row solved = x[k];
      const int split_solved = single_complex ? others.first + (others.count() & ~7) : others.first;
      for (int i = others.first; i < split_solved; ++i) x[i] = subtract_product(solved, same(column[i]), x[i]);
      for (int i = split_solved; i < others.last; ++i) x[i] = subtract_product(same(column[i]), solved, x[i]);
    } else {
      const T* c = column + others.first;
      const Row* y = x + others.first;
      if constexpr (is_complex<T>)
        x[k] = staged_sums<sum_shape{full_lanes<T>, 1, 8}>(
            x[k], others.count(), [=](Row sum, int i, bool) { return sum - product(y[i], same(seen_as(v, c[i]))); });
      else
        x[k] = staged_sums<alone<T>>(x[k], others.count(), [=](Row sum, int i, bool fused) {
          return fused ? fnma(same(c[i]), y[i], sum) : sum - c[i] * y[i];
        });
      if (!unit) divide(x[k], seen_as(v, column[k]));
    }
  }
}

template <class T>
void solve_left(triangle u, view v, bool unit, int m, int n, const T* a, int lda, T* b, int ldb) {
  using lanes = columns_in_lanes<T>;
  constexpr int most = std::is_same_v<T, double> ? 16 : 128;
  if constexpr (!is_complex<T>)
    if (v == view::n) return solve_in_order(u, unit, m, n, a, lda, b, ldb);
  if (m > most) {
    if constexpr (!is_complex<T>) triangular_solve_left<real_solve_steps<T>>(u, v, unit, m, n, a, lda, b, ldb);
    else
      for (int j = 0; j < n; ++j) solve_columns(u, v, unit, m, a, lda, 1, b + j * ldb);
    return;
  }
  typename lanes::row x[most];
  for (int j = 0; j < n; j += lanes::width, b += lanes::width * ldb) {
    const int columns = std::min(lanes::width, n - j);
    const lanes l(columns, ldb);
    for (int i = 0; i < m; ++i) x[i] = l.read(b + i);
    solve_columns(u, v, unit, m, a, lda, columns, x);
    for (int i = 0; i < m; ++i) l.write(b + i, x[i]);
  }
}

// A triangular matrix on the right: column j of B * op(A), and of the solution of X * op(A) = B, takes columns of B
// from one side of it, `count` of them from `first` on, each with its element of column j of op(A), yet to be
// conjugated.
template <class T>
struct column_terms {
  int first, step, count;
  strided<const T> factors;

  // `later`: those on the right of column j. They come from left to right, or `backwards`.
  column_terms(view v, bool later, bool backwards, int j, int n, const T* a, int lda)
      : first(later ? (backwards ? n - 1 : j + 1) : (backwards ? j - 1 : 0)),
        step(backwards ? -1 : 1),
        count(later ? n - 1 - j : j),
        factors(v == view::n ? strided<const T>(a + first + j * lda, step)
                             : strided<const T>(a + j + first * lda, step * lda)) {}
};

// Some rows of a column less its terms. The factors are split, or the elements of B. What the inner loop would ask for
// each term is a constant there: a question costs the sums their registers.
template <bool SplitFactors, class T>
QBR_INLINE void subtract_terms(view v, range r, int terms, const T* b, int ldb, strided<const T> factors, T* column) {
  auto subtract = [&](auto conjugated) QBR_ALWAYS_INLINE {
    add_columns(r.count(), terms, b + r.first, ldb, factors, column + r.first, [=](auto x, auto f, auto y) {
      if constexpr (conjugated) f = conj(f);
      return SplitFactors ? subtract_product(f, x, y) : subtract_product(x, f, y);
    });
  };
  if (is_complex<T> && v == view::c) subtract(std::true_type{});
  else subtract(std::false_type{});
}

template <class T>
void solve_right(triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  const bool later = (u == triangle::upper) != (v == view::n);
  for (int step = 0; step < n; ++step) {
    const int j = later ? n - 1 - step : step;
    T* column = b + j * ldb;
    if (v == view::n && !is_one(alpha)) scale_block(m, 1, alpha, column, ldb);

    const column_terms<T> t(v, later, later && v != view::n, j, n, a, lda);
    const T* from = b + t.first * ldb;
    const int across = t.step * ldb;
    if (!std::is_same_v<T, complex<float>> || v == view::n) {
      subtract_terms<std::is_same_v<T, complex<float>>>(v, {0, m}, t.count, from, across, t.factors, column);
    } else {
      // Each solved column goes into two others at a time; where one is left over, its last rows begin earlier.
      const int eights = m & ~7, fours = m & ~3;
      subtract_terms<true>(v, {0, eights}, t.count, from, across, t.factors, column);
      for (int q = 0; q < t.count && eights < fours; ++q) {
        const int k = t.first + q * t.step;
        const bool left_over = u == triangle::upper ? k % 2 && j == k - 1 : (n - 1 - k) % 2 && j == n - 1;
        const T* solved = from + q * across;
        const strided<const T> factor = t.factors.from(q);
        if (left_over) subtract_terms<false>(v, {eights, fours}, 1, solved, 0, factor, column);
        else subtract_terms<true>(v, {eights, fours}, 1, solved, 0, factor, column);
      }
      subtract_terms<false>(v, {fours, m}, t.count, from, across, t.factors, column);
    }

    if (unit) continue;
    const T pivot = seen_as(v, a[j + j * lda]);
    if constexpr (is_complex<T>)
      for (int i = 0; i < m; ++i) column[i] = quotient(column[i], pivot);
    else update_each(m, strided<T>(column, 1), [=](auto x) { return x / pivot; });
  }
  // The columns have taken each other as they were before alpha.
  if (v != view::n && !is_one(alpha)) scale_block(m, n, alpha, b, ldb);
}

}  // namespace

template <class T>
void trsm_direct(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  if (m <= 0 || n <= 0) return;
  if (is_zero(alpha)) return scale_block(m, n, alpha, b, ldb);
  if (s == side::right) return with_exact_quotients<T>([=] { solve_right(u, v, unit, m, n, alpha, a, lda, b, ldb); });
  // A factor of one still spoils the infinities of complex numbers.
  if ((is_complex<T> && v != view::n) || !is_one(alpha)) scale_block(m, n, alpha, b, ldb);
  with_exact_quotients<T>([=] { solve_left(u, v, unit, m, n, a, lda, b, ldb); });
}

#define INSTANTIATE(p, T) template void trsm_direct(side, triangle, view, bool, int, int, T, const T*, int, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
