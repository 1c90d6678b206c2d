#include "blas/gemm/direct/columns.h"
#include "blas/gemm/direct/real_dots.h"
#include "blas/gemm/whole_operation.h"

namespace qbr::gemm {

namespace {

// The start and the sum of op(a) * x.
template <class T>
T add_dot(T start, view v, int n, const T* a, const T* x) {
  if constexpr (is_complex<T>)
    return lane_sum<full_lanes<T>, 8>(
        start, n, [=](auto lanes, int i) { return product(load<lanes>(x + i), seen_as(v, load<lanes>(a + i))); });
  else
    return staged_sum<alone<T>>(start, n, [=](auto lanes, int i) {
      return factors{load<lanes>(a + i), load<lanes>(x + i)};
    });
}

// One column of B, element by element: each needs those on one side of it as they were.
template <class T>
void multiply_column(triangle u, view v, bool unit, int m, T alpha, const T* a, int lda, T* b) {
  const bool downwards = (u == triangle::upper) == (v == view::n);
  for (int step = 0; step < m; ++step) {
    const int i = downwards ? step : m - 1 - step;
    const T* column = a + i * lda;
    const row_range others = u == triangle::upper ? row_range{0, i} : row_range{i + 1, m};
    auto times_diagonal = [&](T x) { return unit ? x : product(x, seen_as(v, column[i])); };
    if (v != view::n) {
      b[i] = scaled(alpha, add_dot(times_diagonal(b[i]), v, others.size(), column + others.from, b + others.from));
    } else if (is_complex<T> || !is_zero(b[i])) {  // a real zero hides even what is infinite in A
      const T t = scaled(alpha, b[i]);
      add_column(others, t, column, b);
      b[i] = times_diagonal(t);
    }
  }
}

template <class T>
void multiply_right(triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  const bool later = (u == triangle::upper) != (v == view::n);
  for (int step = 0; step < n; ++step) {
    const int j = later ? step : n - 1 - step;
    T* column = b + j * ldb;
    const T diagonal = unit ? alpha : scaled(alpha, seen_as(v, a[j + j * lda]));
    if (v == view::n || !is_one(diagonal)) scal<T>(m, diagonal, strided<T>(column, 1));
    const column_terms<T> t(v, later, !later && v != view::n, j, n, a, lda);
    add_columns(m, t.count, b + t.first * ldb, t.step * ldb, t.factors, column,
                [=](auto x, auto f, auto y) { return add_scaled(scaled(alpha, seen_as(v, f)), x, y); });
  }
}

}  // namespace

template <class T>
void trmm_direct(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  if (is_zero(alpha)) return scale_block(m, n, alpha, b, ldb);
  if (s == side::right) return multiply_right(u, v, unit, m, n, alpha, a, lda, b, ldb);
  for (int j = 0; j < n; ++j) multiply_column(u, v, unit, m, alpha, a, lda, b + j * ldb);
}

#define INSTANTIATE(p, T) template void trmm_direct(side, triangle, view, bool, int, int, T, const T*, int, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
