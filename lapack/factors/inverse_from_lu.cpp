// The inverse of a matrix from its LU factor, in place: U is inverted, L is solved with from the right, and exchanges
// of rows become exchanges of columns.
//
// After a factorization with exchanges every step rounds; after one without, products are fused.
#include <algorithm>

#include "blas/column_updates.h"
#include "blas/elementwise.h"
#include "frame/export.h"
#include "lapack/factors/division_by_ratio.h"
#include "lapack/factors/short_column.h"
#include "lapack/factors/small_square.h"

namespace qbr::lapack {
namespace {

template <bool Pivoted>
struct steps {
  template <class V>
  static QBR_INLINE V multiply(V a, V x) {
    return Pivoted ? rounded_product(a, x) : product(a, x);
  }
  // y + a * x while U is inverted
  template <class V>
  static QBR_INLINE V add(V a, V x, V y) {
    if constexpr (Pivoted) return y + rounded_product(a, x);
    else if constexpr (is_complex<scalar_of<V>>) return y + scaled(x, a);
    else return fma(a, x, y);
  }
  // y - a * x while L is solved with. The minus sign is that of x, also where a zero comes out.
  template <class V>
  static QBR_INLINE V subtract(V a, V x, V y) {
    if constexpr (Pivoted) return y + rounded_product(-x, a);
    else return multiply_add(-x, a, y);
  }
};

// `multipliers` has room for those of one column of L, at their row numbers.
template <bool Pivoted, class T>
void invert(int n, T* a, int lda, T* multipliers) {
  using step = steps<Pivoted>;
  for (int j = 0; j < n; ++j) {
    T* x = a + j * lda;
    x[j] = reciprocal_by_ratio<!Pivoted>(x[j]);
    // The column times what is inverted already, a few elements at a time: those above take their products first.
    for (int first = 0; first < j; first += solved_at_once) {
      const int next = std::min(first + solved_at_once, j);
      add_columns(first, next - first, a + first * lda, lda, strided<const T>(x + first, 1), x,
                  [](auto a, auto x, auto y) { return step::add(a, x, y); });
      for (int k = first; k < next; ++k) {
        const T value = x[k], *column = a + k * lda;
        for (int i = first; i < k; ++i) x[i] = step::add(column[i], value, x[i]);
        x[k] = step::multiply(column[k], value);
      }
    }
    update_each(j, strided(x, 1),
                [factor = -x[j]](auto xi) { return step::multiply(xi, broadcast<lanes_of<decltype(xi)>>(factor)); });
  }
  for (int j = n - 2; j >= 0; --j) {
    T* x = a + j * lda;
    std::copy(x + j + 1, x + n, multipliers + j + 1);
    std::fill(x + j + 1, x + n, T{});
    constexpr int at_once = 12;  // of more columns, a cache line would be gone before its next rows are read
    for (int k = j + 1; k < n; k += at_once)
      add_columns(n, std::min(at_once, n - k), a + k * lda, lda, strided<const T>(multipliers + k, 1), x,
                  [](auto a, auto l, auto y) { return step::subtract(a, l, y); });
  }
}

// The same for columns that are kept in whole vectors.
template <int Rows, bool Pivoted, class T>
void invert_short(int n, T* a, int lda, T* multipliers) {
  if (n < 1) __builtin_unreachable();  // smaller orders are unrolled
  using step = steps<Pivoted>;
  using column = short_column<Rows, T>;
  constexpr auto everywhere = [](T x) { return broadcast<column::lanes>(x); };
  column columns[Rows], diagonal{};
  typename column::part sums[column::vectors];
  for (int j = 0; j < n; ++j) {
    columns[j].read(n, a + j * lda);
    diagonal.rows[j] = reciprocal_by_ratio<!Pivoted>(columns[j].rows[j]);
  }
  std::copy(columns[0].rows + 1, columns[0].rows + n, multipliers + 1);
  for (int j = 0; j < n; ++j) {
    column& x = columns[j];
    column::each([&](int v) { sums[v] = step::multiply(diagonal[v], x[v]); });
    for (int k = 1; k < j; ++k)
      column::each([&](int v) {
        const auto sum = step::add(columns[k][v], everywhere(x.rows[k]), sums[v]);
        sums[v] = column::choose(column::numbers(v) < k, sum, sums[v]);
      });
    x.rows[j] = diagonal.rows[j];
    column::each([&](int v) {
      x.set(v, column::choose(column::numbers(v) < j, step::multiply(sums[v], everywhere(-diagonal.rows[j])), x[v]));
    });
  }
  for (int j = n - 2; j >= 0; --j) {
    column& x = columns[j];
    column::each([&](int v) { sums[v] = column::keep(column::numbers(v) <= j, x[v]); });
    for (int k = j + 1; k < n; ++k)
      column::each([&](int v) { sums[v] = step::subtract(columns[k][v], everywhere(x.rows[k]), sums[v]); });
    column::each([&](int v) { x.set(v, sums[v]); });
  }
  for (int j = 0; j < n; ++j) columns[j].write(n, a + j * lda);
}

// The same with bounds that the compiler knows.
template <int order, bool Pivoted, class T>
void invert_fixed(T* a, int lda) {
  using step = steps<Pivoted>;
  square<order, T> c(a, lda);
#pragma GCC unroll 8
  for (int j = 0; j < order; ++j) {
    c(j, j) = reciprocal_by_ratio<!Pivoted>(c(j, j));
#pragma GCC unroll 8
    for (int k = 0; k < j; ++k) {
      const T value = c(k, j);
#pragma GCC unroll 8
      for (int i = 0; i < k; ++i) c(i, j) = step::add(c(i, k), value, c(i, j));
      c(k, j) = step::multiply(c(k, k), value);
    }
#pragma GCC unroll 8
    for (int i = 0; i < j; ++i) c(i, j) = step::multiply(c(i, j), -c(j, j));
  }
#pragma GCC unroll 8
  for (int j = order - 2; j >= 0; --j) {
    T l[order];
#pragma GCC unroll 8
    for (int k = j + 1; k < order; ++k) l[k] = c(k, j), c(k, j) = T{};
#pragma GCC unroll 8
    for (int k = j + 1; k < order; ++k)
#pragma GCC unroll 8
      for (int i = 0; i < order; ++i) c(i, j) = step::subtract(c(i, k), l[k], c(i, j));
    if constexpr (order == 2 && !Pivoted && !is_complex<T>) c(1, 0) = c(1, 1) * -l[1];  // a zero keeps its sign
  }
  c.store(a, lda);
}

// ipiv is null after a factorization without exchanges. Returns 0, or the 1-based number of the first zero on U's
// diagonal; the factor stays as it is then.
template <bool Pivoted, class T>
int invert(int n, T* a, int lda, const int* ipiv, T* work) {
  for (int i = 0; i < n; ++i)
    if (is_zero(a[i * (lda + 1)])) return i + 1;
  constexpr int most = is_complex<T> ? 3 : 6, local = 6;
  if (!unrolled_order<most>(n, [=](auto order) { invert_fixed<order, Pivoted>(a, lda); })) {
    T few[local], *multipliers = n > local ? work : few;  // callers of small orders may have no room for them
    // A double complex column takes too many vectors for a gain.
    constexpr int most_short = std::is_same_v<T, complex<double>> ? 0 : most_short_rows<T>;
    if (n > most_short || n < 6) invert<Pivoted>(n, a, lda, multipliers);
    else if constexpr (most_short > 0)
      (n > 8 ? invert_short<most_short, Pivoted, T> : invert_short<8, Pivoted, T>)(n, a, lda, multipliers);
  }
  if constexpr (Pivoted)
    for (int j = n - 2; j >= 0; --j)
      if (const int p = ipiv[j] - 1; p != j) std::swap_ranges(a + j * lda, a + j * lda + n, a + p * lda);
  return 0;
}

template <bool Pivoted, class T>
void answer(int n, T* a, int lda, const int* ipiv, T* work, int lwork, int* info) {
  if (lwork != -1 && n != 0) *info = invert<Pivoted>(n, a, lda, ipiv, work);
  work[0] = element<T>(std::max(n, 1));
}

}  // namespace
}  // namespace qbr::lapack

#define EXPORT(p, T)                                                                                                   \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getri_small(const int* n, T* a, const int* lda, const int* ipiv, T* work,    \
                                                      const int* lwork, int* info) {                                   \
    qbr::lapack::answer<true>(*n, a, *lda, ipiv, work, *lwork, info);                                                  \
  }                                                                                                                    \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrinp_small(const int* n, T* a, const int* lda, T* work, const int* lwork, \
                                                        int* info) {                                                   \
    qbr::lapack::answer<false, T>(*n, a, *lda, nullptr, work, *lwork, info);                                           \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
