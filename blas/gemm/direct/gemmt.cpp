/*
 * Adds a matrix product to one triangle of C and leaves the other untouched. The triangle becomes
 * a range of rows for each column, which the real and complex loops both follow. Real elements are
 * dot products when A is transposed, otherwise columns of A are added one after the other.
 */
#include "blas/gemm/direct/gemm_complex.h"
#include "blas/gemm/direct/real_dots.h"
#include "blas/gemm/direct/whole_operation.h"

namespace qbr::gemm {

namespace {

template <sum_shape S, class R>
R dot(int k, const R* a, strided<const R> b) {
  return staged_sum<S>(R(0), k, [=](auto lanes, int p) { return factors{load<lanes>(a + p), load<lanes>(b, p)}; });
}

// The sum for row i of a column that holds the rows from `from` to `to`.
template <class R>
R element_sum(bool tb, bool overwrite, int i, range r, int k, const R* a, strided<const R> b) {
  constexpr sum_shape chain{1, 1, 1}, second{.lanes = full_lanes<R>, .accumulators = 1, .block = 16, .fused = 1};
  if (overwrite) return tb ? dot<chain>(k, a, b) : dot<alone<R>>(k, a, b);
  // Rows count from the top of the column's range: of rows 2 to 6, rows 3 and 5 are second, 2 and
  // 4 first, and 6 has no partner.
  if ((i - r.first) % 2) return tb ? dot<second>(k, a, b) : dot<second_of_pair<R>>(k, a, b);
  return tb || i + 1 == r.last ? dot<alone<R>>(k, a, b) : dot<first_of_pair<R>>(k, a, b);
}

template <class R, class Rows>
void gemmt_real(bool ta, bool tb, int n, int k, R alpha, const R* a, int lda, const R* b, int ldb, R beta, R* c,
                int ldc, Rows rows) {
  for (int j = 0; j < n; ++j, c += ldc) {
    const range r = rows(j);
    const strided<const R> column(b + j * (tb ? 1 : ldb), tb ? ldb : 1);
    if (ta) {
      for (int i = r.first; i < r.last; ++i) {
        const R sum = alpha * element_sum(tb, beta == 0, i, r, k, a + i * lda, column);
        // A zero beta must not multiply: a NaN or infinity already in C would survive it.
        c[i] = beta == 0 ? sum : fma(beta, c[i], sum);
      }
      continue;
    }
    apply_beta(r, beta, c);
    for (int l = 0; l < k; ++l) add_column(r, alpha * column[l], a + l * lda, c);
  }
}

}  // namespace

template <class T>
void gemmt_direct(triangle u, view va, view vb, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta,
                  T* c, int ldc) {
  auto rows = [=](int j) { return triangle_rows(u, j, n); };
  // With k == 0 and another beta the product loops still run, on empty sums, because C has yet to
  // be scaled.
  if ((is_zero(alpha) || k == 0) && is_one(beta)) return;
  if (is_zero(alpha)) {
    for (int j = 0; j < n; ++j) apply_beta(rows(j), beta, c + j * ldc);
  } else if constexpr (is_complex<T>) {
    gemm_complex(va, vb, n, k, alpha, a, lda, b, ldb, beta, c, ldc, va == view::n, rows);
  } else {
    gemmt_real(va != view::n, vb != view::n, n, k, alpha, a, lda, b, ldb, beta, c, ldc, rows);
  }
}

#define INSTANTIATE(p, T) \
  template void gemmt_direct(triangle, view, view, int, int, T, const T*, int, const T*, int, T, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
