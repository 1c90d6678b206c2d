#include "blas/elementwise.h"
#include "blas/gemm/direct/columns.h"
#include "blas/gemm/whole_operation.h"
#include "blas/triangular_solve_left.h"

namespace qbr::gemm {

namespace {

// Single precision splits the factor that all rows share, but for the last ones; double precision splits the others.
template <class T>
struct complex_solve_steps {
  static constexpr bool single = std::is_same_v<T, complex<float>>;
  static constexpr int width = single ? 1 : 4;

  static void subtract_columns(int rows, int terms, const T* a, int lda, strided<const T> x, T* y) {
    const int whole = single ? rows & ~7 : 0;
    if constexpr (single)
      add_columns(whole, terms, a, lda, x, y, [](auto ai, auto xk, auto yi) { return yi - product(xk, ai); });
    qbr::subtract_columns(rows - whole, terms, a + whole, lda, x, y + whole);
  }
  static T subtract_products(view v, T start, int n, const T* a, const T* x) {
    return lane_sum<full_lanes<T>, 8>(
        start, n, [=](auto lanes, int i) { return -product(load<lanes>(x + i), seen_as(v, load<lanes>(a + i))); });
  }
  static T divide(T x, T pivot) { return quotient(x, pivot); }
};

// Some rows of a column less its terms. The factors are split, or the elements of B.
template <class T>
void subtract_terms(view v, bool split_factors, row_range r, int terms, const T* b, int ldb, strided<const T> factors,
                    T* column) {
  add_columns(r.size(), terms, b + r.from, ldb, factors, column + r.from, [=](auto x, auto f, auto y) {
    f = seen_as(v, f);
    return split_factors ? subtract_product(f, x, y) : subtract_product(x, f, y);
  });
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
      subtract_terms(v, std::is_same_v<T, complex<float>>, {0, m}, t.count, from, across, t.factors, column);
    } else {
      // Each solved column goes into two others at a time; where one is left over, its last rows begin earlier.
      const int eights = m & ~7, fours = m & ~3;
      subtract_terms(v, true, {0, eights}, t.count, from, across, t.factors, column);
      for (int q = 0; q < t.count; ++q) {
        const int k = t.first + q * t.step;
        const bool left_over = u == triangle::upper ? k % 2 && j == k - 1 : (n - 1 - k) % 2 && j == n - 1;
        subtract_terms(v, !left_over, {eights, fours}, 1, from + q * across, 0, t.factors.from(q), column);
      }
      subtract_terms(v, false, {fours, m}, t.count, from, across, t.factors, column);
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
  if (s == side::right) return solve_right(u, v, unit, m, n, alpha, a, lda, b, ldb);
  // A factor of one still spoils the infinities of complex numbers.
  if ((is_complex<T> && v != view::n) || !is_one(alpha)) scale_block(m, n, alpha, b, ldb);
  using Steps = std::conditional_t<is_complex<T>, complex_solve_steps<T>, real_solve_steps<real_of<T>>>;
  triangular_solve_left<Steps>(u, v, unit, m, n, a, lda, b, ldb);
}

#define INSTANTIATE(p, T) template void trsm_direct(side, triangle, view, bool, int, int, T, const T*, int, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
