#include "blas/level2/column_sweeps.h"
#include "blas/level2/corner_triangle.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

// The terms of a row of op(A) inside a square at the diagonal, in order of their distance from it: `count` products of
// a and x, the first of which is x alone in a unit triangle.
template <bool Transposed, class R>
QBR_INLINE R sum_beside_diagonal(int count, bool unit, const R* a, const R* x, bool) {
  if (unit) {
    R sum = x[0];
    for (int d = 1; d < count; ++d) sum = !Transposed && count < 4 ? fma(a[d], x[d], sum) : sum + a[d] * x[d];
    return sum;
  }
  if (count == 1) return a[0] * x[0];
  R sum = fma(a[0], x[0], a[1] * x[1]);
  if (count == 3) return Transposed ? sum + a[2] * x[2] : fma(a[2], x[2], sum);
  return count == 4 ? sum + (a[2] * x[2] + a[3] * x[3]) : sum;
}
// Four single complex terms may begin beside the diagonal and end with it.
template <bool Transposed, class R>
QBR_INLINE complex<R> sum_beside_diagonal(int count, bool unit, const complex<R>* a, const complex<R>* x,
                                          bool diagonal_last) {
  complex<R> diagonal = unit ? x[0] : product(a[0], x[0]);
  if (count == 1) return diagonal;
  diagonal_last = diagonal_last && !Transposed && count == 4 && std::is_same_v<R, float>;
  complex<R> sum = product(a[1], x[1]);
  if (!diagonal_last) sum = diagonal + sum;
  for (int d = 2; d < count; ++d) sum = sum + product(a[d], x[d]);
  return diagonal_last ? sum + diagonal : sum;
}

// x := op(A) * x for a triangle that stays in the cache, four columns at a time; those that are left lie at the corner.
template <view Op, class T>
void multiply_small(const corner_triangle<T>& t, bool unit, strided<T> x) {
  constexpr bool transposed = Op != view::n;
  constexpr int lanes = full_lanes<T>;
  bool side_by_side = x.contiguous();
  strided<T> from_corner = t.by_position(x);
  const int next = t.upper ? 1 : -1, step = next * t.lda;

  auto columns_from = [&](auto count, int p) {
    constexpr int K = count;
    T old[K], sums[K];
    for (int k = 0; k < K; ++k) old[k] = from_corner[p + k];
    const T* square = &t(p, p);
#pragma GCC unroll 4
    for (int k = 0; k < K; ++k) {
      int terms = transposed ? k + 1 : K - k;
      T a[K]{}, v[K];
      for (int d = 0; d < terms; ++d) {
        int other = transposed ? k - d : k + d;
        v[d] = old[other];
        if (d > 0 || !unit) a[d] = transposed ? square[other * next + k * step] : square[k * next + other * step];
        if (Op == view::c) a[d] = conj(a[d]);
      }
      sums[k] = sum_beside_diagonal<transposed>(terms, unit, a, v, t.upper ? unit : !(unit && side_by_side));
    }
    const T* first = t.rectangle(p, 1);
    strided<T> rows = x.from(t.rows(p));
    if constexpr (!transposed) {
      columns<K, T> group{first, step, {}};
      for (int k = 0; k < K; ++k) group.factor[k] = old[k];
      int whole = is_complex<T> ? p / lanes * lanes : p & ~3;
      add_columns(p, side_by_side ? whole : 0, group, rows);
    } else if constexpr (K == 1 && !is_complex<T>) {
      constexpr sum_shape shape = is_double<T> ? sum_shape{4, 4, 16} : sum_shape{8, 2, 16};
      sums[0] = dot_column<shape>(sums[0], p, first, strided<const T>(rows));
    } else {
      dot_columns(sums, p, p / lanes * lanes, first, step, strided<const T>(rows), [](auto sum, auto aik, auto xi) {
        if constexpr (Op == view::c) return sum + product_conj(xi, aik);
        else if constexpr (is_complex<T>) return sum + product(xi, aik);
        else return is_double<T> || lanes_of<decltype(xi)> != 1 ? fma(aik, xi, sum) : sum + aik * xi;
      });
    }
    for (int k = 0; k < K; ++k) from_corner[p + k] = sums[k];
  };

  // Strided real sums go column by column.
  int lone = transposed && !is_complex<T> && !side_by_side ? t.n : t.n % 4;
  if (transposed) {
    for (int p = t.n - 4; p >= lone; p -= 4) columns_from(lane_count<4>{}, p);
    for (int p = lone - 1; p >= 0; --p) columns_from(lane_count<1>{}, p);
  } else {
    for (int p = 0; p < lone; ++p) columns_from(lane_count<1>{}, p);
    for (int p = lone; p < t.n; p += 4) columns_from(lane_count<4>{}, p);
  }
}

// x := op(A) * x. Beside the triangles at the diagonal, op(A) takes its factors from `old`: x itself, in an order in
// which nothing is overwritten too early, or a copy.
template <class T>
void multiply(const corner_triangle<T>& t, view op, bool unit, strided<T> x, strided<const T> old) {
  constexpr int block = std::is_same_v<T, double> || std::is_same_v<T, complex<float>> ? 64 : 32;
  auto run = with_view<T>(op, []<view Op>() { return multiply_small<Op, T>; });
  if (t.n <= block) return run(t, unit, x);
  for_each_block(t.n, block, op == view::n, [&](int p, int count) {
    int columns = t.columns(p, count), rows = t.rows(p);
    auto add_rectangle = [&](int from, int to) {
      gemv(op, p, count, element<T>(1), t.rectangle(p, count), t.lda, old.from(from), element<T>(1), x.from(to));
    };
    if (op == view::n && p > 0) add_rectangle(columns, rows);
    run(t.diagonal(p, count), unit, x.from(columns));
    if (op != view::n && p > 0) add_rectangle(rows, columns);
  });
}

}  // namespace

template <class T>
QBR_INLINE void trmv(triangle u, view op, bool unit, int n, const T* a, int lda, strided<T> x) {
  if (n <= 20) return multiply_few(stored_triangle<T>::full(u, n, a, lda), op, unit, x);
  const near_copy of_x(n, x);
  multiply({u == triangle::upper, n, a, lda}, op, unit, x, strided<const T>(x));
}

template <class T>
void trmv_share(triangle u, view op, bool unit, int n, const T* a, int lda, strided<T> x, int m, const T* old) {
  if (n <= 0) return;
  int rest = n - m, step = op == view::n ? lda : 1;
  bool triangle_first = (u == triangle::upper) == (op == view::n);
  int at_triangle = triangle_first ? 0 : rest, at_rest = triangle_first ? m : 0;
  multiply({u == triangle::upper, m, a + at_triangle * step, lda}, op, unit, x, strided<const T>(old + at_triangle, 1));
  gemv(op, op == view::n ? m : rest, op == view::n ? rest : m, element<T>(1), a + at_rest * step, lda,
       strided<const T>(old + at_rest, 1), element<T>(1), x);
}

#define EXPORT(p, T)                                                                                                  \
  template void trmv(triangle, view, bool, int, const T*, int, strided<T>);                                           \
  template void trmv_share(triangle, view, bool, int, const T*, int, strided<T>, int, const T*);                      \
  QBR_EXPORT void qbr_blas_avx2_x##p##trmv(const char* uplo, const char* trans, const char* diag, const int* n,       \
                                           const T* a, const int* lda, T* x, const int* incx) {                       \
    trmv(triangle_of(uplo), view_of(trans), is_unit(diag), *n, a, *lda, strided(x, *n, *incx));                       \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_x##p##trmv_in_thread(const char* uplo, const char* trans, const char* diag,           \
                                                     const int* n, const T* a, const int* lda, T* x, const int* incx, \
                                                     const int* m, const T* old) {                                    \
    trmv_share(triangle_of(uplo), view_of(trans), is_unit(diag), *n, a, *lda, strided(x, *m, *incx), *m, old);        \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::level2
