// A = L * D * L^T or U * D * U^T of a real symmetric matrix, in place, with the same exchanges of rows and columns. D
// has blocks of one and two rows. L is made from the first column on, U from the last one back; the other triangle is
// not touched.
#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "blas/column_updates.h"
#include "blas/range.h"
#include "frame/core/blas.h"
#include "frame/export.h"
#include "lapack/machine.h"

namespace qbr::lapack {
namespace {

// (1 + sqrt(17)) / 8 bounds the growth of elements best.
template <class R>
constexpr R growth = R(0.6403882032022076);

// The elements of column i that lie beyond its diagonal.
template <triangle U>
range beyond(int i, int n) {
  return U == triangle::lower ? range{i + 1, n} : range{0, i};
}

// Where in the vector its element of largest magnitude is, and that magnitude.
template <class R>
std::pair<int, R> largest(int n, const R* x, int step) {
  const int at = core::iamax(n, x, step) - 1;
  return {at, magnitude(x[at * step])};
}

// The row to exchange for the next pivot, and how many rows its block has; none where the column is zero. A comparison
// with a NaN is false and leads on to the next choice.
struct pivot {
  int row, rows;
};
template <triangle U, class R>
pivot choose_pivot(int k, int n, const R* a, int lda) {
  const range column = beyond<U>(k, n);
  const R own = magnitude(a[k + k * lda]);
  if (column.count() == 0) return {k, own > 0};
  auto [at, below] = largest(column.count(), a + column.first + k * lda, 1);
  const int i = column.first + at;
  if ((own > below ? own : below) == 0) return {k, 0};
  if (own >= growth<R> * below) return {k, 1};

  // Row i as far as it is not factored: one part lies along the row, the other down its own column.
  R beside = largest(std::abs(i - k), a + i + (U == triangle::lower ? k : i + 1) * lda, lda).second;
  if (const range rest = beyond<U>(i, n); rest.count() > 0) {
    const R other = largest(rest.count(), a + rest.first + i * lda, 1).second;
    if (!(beside > other)) beside = other;
  }
  if (own > 0 && own >= (growth<R> * below) * (below / beside)) return {k, 1};  // the product may vanish
  return {i, magnitude(a[i + i * lda]) >= growth<R> * beside ? 1 : 2};
}

// Returns 0, or the 1-based number of the first column that was found to be zero; the factorization goes on behind it.
template <triangle U, class R>
int factor(int n, R* a, int lda, int* ipiv) {
  constexpr bool lower = U == triangle::lower;
  constexpr int step = lower ? 1 : -1;
  auto at = [=](int i, int j) { return a + i + j * lda; };
  int info = 0;
  for (int k = lower ? 0 : n - 1, rows; lower ? k < n : k >= 0; k += rows * step) {
    const pivot chosen = choose_pivot<U>(k, n, a, lda);
    const int p = chosen.row;
    rows = std::max(chosen.rows, 1);
    const int last = k + (rows - 1) * step;  // the block's last row, which changes places with row p
    std::fill_n(ipiv + std::min(k, last), rows, rows == 2 ? -(p + 1) : p + 1);
    if (chosen.rows == 0) {
      if (info == 0) info = k + 1;
      continue;
    }
    if (p != last) {
      const range outer = beyond<U>(p, n);
      const int between = std::min(p, last) + 1;
      core::swap(outer.count(), at(outer.first, last), 1, at(outer.first, p), 1);
      core::swap(std::abs(p - last) - 1, at(between, last), 1, at(p, between), lda);
      std::swap(*at(last, last), *at(p, p));
      if (rows == 2) std::swap(*at(last, k), *at(p, k));
    }
    const range rest = beyond<U>(last, n);
    if (rest.count() == 0) continue;
    if (rows == 1) {
      R* column = at(rest.first, k);
      if (magnitude(*at(k, k)) <= safe_minimum<R> / 4) {  // has no reciprocal, but the multipliers are finite
        for (int i = 0; i < rest.count(); ++i) column[i] /= *at(k, k);
        core::syr(lower ? 'L' : 'U', rest.count(), -*at(k, k), column, 1, at(rest.first, rest.first), lda);
        continue;
      }
      const R inverse = 1 / *at(k, k);
      core::syr(lower ? 'L' : 'U', rest.count(), -inverse, column, 1, at(rest.first, rest.first), lda);
      core::scale(rest.count(), inverse, column, 1);
      continue;
    }
    const R off = *at(last, k), d_last = *at(last, last) / off, d_k = *at(k, k) / off;
    const R determinant = fma(d_last, d_k, R(-1)), scale = 1 / determinant / off;
    auto multiplier = [=](R x) { return std::isinf(scale) ? x / off / determinant : scale * x; };
    for (int j = last + step; lower ? j < n : j >= 0; j += step) {
      const R x = *at(j, k), y = *at(j, last);
      const R multipliers[] = {multiplier(fma(d_last, x, -y)), multiplier(fma(d_k, y, -x))};
      const int first = lower ? j : 0;
      subtract_columns<R>(lower ? n - j : j + 1, 2, at(first, k), step * lda, {multipliers, 1}, at(first, j));
      *at(j, k) = multipliers[0], *at(j, last) = multipliers[1];
    }
  }
  return info;
}

}  // namespace
}  // namespace qbr::lapack

#define EXPORT(p, T, letter, which)                                                                               \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##sytrf_##letter##_small(const char*, const int* n, T* a, const int* lda, \
                                                                 int* ipiv, int* info) {                          \
    *info = qbr::lapack::factor<qbr::triangle::which>(*n, a, *lda, ipiv);                                         \
  }
#define EXPORT_BOTH(p, T) EXPORT(p, T, l, lower) EXPORT(p, T, u, upper)
QBR_FOR_EACH_REAL(EXPORT_BOTH)
