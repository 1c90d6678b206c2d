/*
 * Multiplies x in place by a triangle stored with a leading dimension, or by its transpose.
 * Positions count from the corner where the columns are shortest, the first row of an upper
 * triangle or the last of a lower one. Large triangles are cut into blocks at the diagonal, which
 * go four columns at a time, and rectangles beside them, which gemv adds. The work moves away from
 * the corner, or towards it in transposed products, so that factors are read before they are
 * overwritten. A second entry computes one thread's share from a separate copy of the old
 * elements.
 */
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
  // The caller leaves a[0] at zero in a unit triangle, so x[0] has to start the sum by itself.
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
template <bool Transposed, class R, int N>
QBR_INLINE complexes<R, N> sum_beside_diagonal(int count, bool unit, const complexes<R, N>* a, const complexes<R, N>* x,
                                               bool diagonal_last) {
  // Only with four single complex terms and no transposing can the diagonal come last, as a[1] *
  // x[1] + a[2] * x[2] + a[3] * x[3] + diagonal. In other cases it leads, whatever the caller
  // asked for.
  const auto diagonal = unit ? x[0] : product(a[0], x[0]);
  if (count == 1) return diagonal;
  diagonal_last = diagonal_last && !Transposed && count == 4 && std::is_same_v<R, float>;
  auto sum = product(a[1], x[1]);
  if (!diagonal_last) sum = diagonal + sum;
  for (int d = 2; d < count; ++d) sum = sum + product(a[d], x[d]);
  return diagonal_last ? sum + diagonal : sum;
}

// Transposed products of strided real vectors go column by column. This is for columns with so many rows beside the
// diagonal that some of them go in vectors.
constexpr int long_column = 16;
template <bool Upper, class R>
[[gnu::noinline]] void multiply_long_columns(int n, const R* a, int lda, bool unit, strided<R> x) {
  constexpr sum_shape shape = is_double<R> ? sum_shape{4, 4, long_column} : sum_shape{8, 2, long_column};
  // Here p is the number of rows beside the diagonal. The longest column goes first, because its
  // rows include the elements of the shorter ones, which must still be old. The last 16 columns
  // are left for multiply_corner, which has to run afterwards.
  for (int p = n - 1; p >= long_column; --p) {
    const int j = Upper ? p : n - 1 - p, first = Upper ? 0 : j + 1;
    const R* column = a + j * lda;
    const strided<R> rows = x.from(first);
    x[j] = staged_sum<shape>(unit ? x[j] : column[j] * x[j], p, [=](auto lanes, int i) QBR_ALWAYS_INLINE {
      return factors{load<lanes>(column + first + i), load<lanes>(rows, i)};
    });
  }
}

// x := op(A) * x for a triangle that stays in the cache, four columns at a time; those that are left lie at the corner.
template <bool Upper, view Op, class T>
QBR_INLINE void multiply_small(int n, const T* a, int lda, bool unit, strided<T> x) {
  constexpr bool transposed = Op != view::n;
  constexpr int lanes = full_lanes<T>;
  auto multiply_corner = [=](int columns) QBR_ALWAYS_INLINE {
    constexpr triangle u = Upper ? triangle::upper : triangle::lower;
    const int first = Upper ? 0 : n - columns;
    multiply_few(stored_triangle<T>::full(u, columns, a + first * (lda + 1), lda), Op, unit, x.from(first));
  };
  if constexpr (transposed && !is_complex<T>)
    if (!x.contiguous()) {
      if (n > long_column) multiply_long_columns<Upper>(n, a, lda, unit, x);
      return multiply_corner(std::min(n, long_column));
    }

  // With n = 10 two columns are left at the corner. Without transposing they go first, and the
  // blocks at p = 2 and 6 then add to their finished rows. Transposed, the blocks go at p = 6 and
  // 2, and the corner waits until they have read its old elements.
  const int lone = n % 4;
  if (!transposed && lone) multiply_corner(lone);
  for (int done = lone; done < n; done += 4) {
    const int p = transposed ? n + lone - 4 - done : done;  // rows beside the square at the diagonal
    const int j = Upper ? p : n - 4 - p;
    const T* square = a + j * (lda + 1);
    const strided<T> xj = x.from(j), rows = x.from(Upper ? 0 : j + 4);
    // k counts from the corner, so k = 0 is row j of an upper square but row j + 3 of a lower one.
    // The arrays old and sums use this numbering, and the results go back through place.
    auto place = [](int k) { return Upper ? k : 3 - k; };
    in_register<T> old[4], sums[4];
#pragma GCC unroll 4
    for (int k = 0; k < 4; ++k) old[k] = held(&xj[place(k)]);
#pragma GCC unroll 4
    for (int k = 0; k < 4; ++k) {
      const int terms = transposed ? k + 1 : 4 - k;
      in_register<T> aij[4]{}, xi[4];
#pragma GCC unroll 4
      for (int d = 0; d < terms; ++d) {
        // Without transposing, k = 1 has three terms: row 1 with columns 1, 2 and 3 in an upper
        // square, row 2 with columns 2, 1 and 0 in a lower one.
        const int other = transposed ? k - d : k + d, row = place(transposed ? other : k);
        xi[d] = old[other];
        // The stored diagonal of a unit triangle is not read.
        if (d > 0 || !unit) aij[d] = held(square + row + place(transposed ? k : other) * lda);
        if (Op == view::c) aij[d] = conj(aij[d]);
      }
      sums[k] = sum_beside_diagonal<transposed>(terms, unit, aij, xi, Upper ? unit : !(unit && x.contiguous()));
    }
    // A lower group begins at its last column and steps backwards, so that column k belongs to
    // old[k] and sums[k] in both triangles.
    columns<4, T> group{a + (Upper ? j * lda : (j + 3) * lda + j + 4), Upper ? lda : -lda, {}};
    if constexpr (transposed) {
      dot_columns(sums, p, p / lanes * lanes, group, strided<const T>(rows),
                  [](auto sum, auto aik, auto xi) QBR_ALWAYS_INLINE {
                    constexpr bool fused = is_double<T> || lanes_of<decltype(sum)> == full_lanes<T>;
                    return detail::add_terms<fused>(sum, term<Op>(aik, xi));
                  });
    } else {
#pragma GCC unroll 4
      for (int k = 0; k < 4; ++k) group.factor[k] = in_two(old[k]);
      constexpr int together = is_complex<T> ? lanes : 4;
      int i = 0;
      if (x.contiguous())
        for (; i <= p - together; i += together)
          store(rows.first + i, group.add_all(i, load<together>(rows.first + i)));
      for (; i < p; ++i) {
        if constexpr (!is_complex<T>) {
          rows[i] = group.add_all_singly(i, rows[i]);
        } else {
          auto sum = held(&rows[i]);
#pragma GCC unroll 4
          for (int k = 0; k < 4; ++k) sum = add_scaled(old[k], held(group[k] + i), sum);
          put(&rows[i], sum);
        }
      }
    }
#pragma GCC unroll 4
    for (int k = 0; k < 4; ++k) put(&xj[place(k)], sums[k]);
  }
  if (transposed && lone) multiply_corner(lone);
}
template <class T>
QBR_INLINE void multiply_small(triangle u, view op, bool unit, int n, const T* a, int lda, strided<T> x) {
  with_triangle<T>(u == triangle::upper, op,
                   [=]<bool Upper, view Op>() QBR_ALWAYS_INLINE { multiply_small<Upper, Op>(n, a, lda, unit, x); });
}
template <class T>
[[gnu::noinline]] void multiply_block(const corner_triangle<T>& t, view op, bool unit, strided<T> x) {
  multiply_small(t.upper ? triangle::upper : triangle::lower, op, unit, t.n, t.a, t.lda, x);
}

// x := op(A) * x. Beside the triangles at the diagonal, op(A) takes its factors from `old`: x itself, in an order in
// which nothing is overwritten too early, or a copy.
template <class T>
void multiply(const corner_triangle<T>& t, view op, bool unit, strided<T> x, strided<const T> old) {
  // Elements of eight bytes go in blocks of 64, float and complex<double> in blocks of 32.
  constexpr int block = std::is_same_v<T, double> || std::is_same_v<T, complex<float>> ? 64 : 32;
  if (t.n <= block) return multiply_block(t, op, unit, x);
  for_each_block(t.n, block, op == view::n, [&](int p, int count) {
    int columns = t.columns(p, count), rows = t.rows(p);
    auto add_rectangle = [&](int from, int to) {
      gemv(op, p, count, element<T>(1), t.rectangle(p, count), t.lda, old.from(from), element<T>(1), x.from(to));
    };
    // This takes the block's elements as factors, so it must come before multiply_block overwrites
    // them, as old may be x itself. A transposed rectangle adds to the block's own elements
    // instead and has to wait until they are multiplied. At the corner p is 0, and there is no
    // rectangle.
    if (op == view::n && p > 0) add_rectangle(columns, rows);
    multiply_block(t.diagonal(p, count), op, unit, x.from(columns));
    if (op != view::n && p > 0) add_rectangle(rows, columns);
  });
}

}  // namespace

template <class T>
void trmv(triangle u, view op, bool unit, int n, const T* a, int lda, strided<T> x) {
  const near_copy of_x(n, x);
  multiply({u == triangle::upper, n, a, lda}, op, unit, x, strided<const T>(x));
}

// Computes m elements of the product from n old ones, with a triangle of size m and a rectangle
// for the other n - m. On entry x must hold the old elements of the share, because the triangle
// works in place; old must stay unchanged. With n = 10, m = 4, an upper triangle and view::n, the
// triangle takes columns 0 to 3, and the rectangle starts at a + 4 * lda and old + 4.
template <class T>
void trmv_share(triangle u, view op, bool unit, int n, const T* a, int lda, strided<T> x, int m, const T* old) {
  if (n <= 0) return;
  int rest = n - m, step = op == view::n ? lda : 1;
  bool triangle_first = (u == triangle::upper) == (op == view::n);
  int at_triangle = triangle_first ? 0 : rest, at_rest = triangle_first ? m : 0;
  multiply({u == triangle::upper, m, a + at_triangle * step, lda}, op, unit, x, strided<const T>(old + at_triangle, 1));
  // This has to follow the triangle, which would otherwise multiply the added sums as well.
  gemv(op, op == view::n ? m : rest, op == view::n ? rest : m, element<T>(1), a + at_rest * step, lda,
       strided<const T>(old + at_rest, 1), element<T>(1), x);
}

// Up to n = 20 the product is done without near_copy and without blocks. In the threaded entry x
// has m elements, while n counts those of old.
#define EXPORT(p, T)                                                                                                  \
  template void trmv(triangle, view, bool, int, const T*, int, strided<T>);                                           \
  template void trmv_share(triangle, view, bool, int, const T*, int, strided<T>, int, const T*);                      \
  QBR_EXPORT void qbr_blas_avx2_x##p##trmv(const char* uplo, const char* trans, const char* diag, const int* n,       \
                                           const T* a, const int* lda, T* x, const int* incx) {                       \
    const triangle u = triangle_of(uplo);                                                                             \
    const strided<T> of_x(x, *n, *incx);                                                                              \
    if (*n <= 20) multiply_small(u, view_of(trans), is_unit(diag), *n, a, *lda, of_x);                                \
    else trmv(u, view_of(trans), is_unit(diag), *n, a, *lda, of_x);                                                   \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_x##p##trmv_in_thread(const char* uplo, const char* trans, const char* diag,           \
                                                     const int* n, const T* a, const int* lda, T* x, const int* incx, \
                                                     const int* m, const T* old) {                                    \
    trmv_share(triangle_of(uplo), view_of(trans), is_unit(diag), *n, a, *lda, strided(x, *m, *incx), *m, old);        \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::level2
