// A = P * L * U with exchanges of rows, in place: L below the diagonal without its ones, U on it and above.
#include "blas/elementwise.h"
#include "frame/export.h"
#include "frame/shared/row_exchanges.h"
#include "lapack/arithmetic.h"
#include "lapack/factors/lu_panels.h"
#include "lapack/factors/lu_short.h"
#include "lapack/factors/small_square.h"
#include "lapack/machine.h"
#include "simd/extended_precision.h"

namespace qbr::lapack {
namespace {

// The first largest of n > 0 elements. A NaN is never larger, and none is larger than a NaN in the first place.
template <class T>
int largest(int n, const T* x) {
  constexpr int lanes = full_lanes<T>;
  // Behind the last element there are zeros, which are not larger than anything.
  auto sizes = [=](int i) { return size_of(n - i < lanes ? load_first<lanes>(x + i, n - i) : load<lanes>(x + i)); };
  constexpr int parts = lanes_of<decltype(sizes(0))>;
  auto larger = [](auto a, auto b) { return a > b ? a : b; };
  auto best = broadcast<parts>(size_of(x[0]));
  for (int i = 0; i < n; i += lanes) best = larger(sizes(i), best);
  auto half = larger(upper_half(best), lower_half(best));
  auto most = half[0];
#pragma GCC unroll 4
  for (int l = 1; l < parts / 2; ++l) most = larger(half[l], most);
  for (int i = 0; i < n; i += lanes)
    if (int found = lane_bits(sizes(i) == broadcast<parts>(most))) return i + __builtin_ctz(found) * lanes / parts;
  return 0;
}

template <class T>
void divide_column(int n, T pivot, T* x) {
  if (size_of(pivot) > safe_minimum<real_of<T>>) {
    const T inverse = reciprocal(pivot);
    update_each(n, strided(x, 1), [=](auto xi) { return scaled(broadcast<lanes_of<decltype(xi)>>(inverse), xi); });
  } else {
    for (int i = 0; i < n; ++i) x[i] = divided(x[i], pivot);
  }
}

// Returns 0, or the 1-based number of the first pivot that is zero. The factorization goes on behind it.
template <class T>
int factor(int m, int n, T* a, int lda, int* ipiv) {
  // Few columns exchange a row at once. Many take the exchanges of a panel one after the other: where lda is a power of
  // two, the elements of a row would drive each other out of the cache.
  const bool many = n >= 128;
  int info = 0;
  auto finish_column = [&](int k, int first, int last) {
    T* column = a + k * lda;
    const int pivot = k + largest(m - k, column + k);
    ipiv[k] = pivot + 1;
    if (is_zero(column[pivot])) {
      if (info == 0) info = k + 1;
      return;
    }
    if (pivot != k)
      for (int j = many ? first : 0; j < (many ? last : n); ++j) std::swap(a[k + j * lda], a[pivot + j * lda]);
    divide_column(m - k - 1, column[k], column + k + 1);
  };
  eliminate(m, n, a, lda, finish_column, [=](int from, int to, int first, int last) {
    if (many) exchange_rows(last - first, a + first * lda, lda, ipiv, from, to);
  });
  return info;
}

// The same with bounds that the compiler knows.
template <int order, class T>
int factor(T* a, int lda, int* ipiv) {
  square<order, T> c(a, lda);
  int info = 0;
#pragma GCC unroll 8
  for (int k = 0; k < order; ++k) {
    int pivot = k;
    auto size = size_of(c(k, k));
#pragma GCC unroll 8
    for (int i = k + 1; i < order; ++i)
      if (size_of(c(i, k)) > size) size = size_of(c(i, k)), pivot = i;
    ipiv[k] = pivot + 1;
#pragma GCC unroll 8
    for (int i = k + 1; i < order; ++i)
      if (pivot == i)
#pragma GCC unroll 8
        for (int j = 0; j < order; ++j) std::swap(c(k, j), c(i, j));
    // The last multiplier of up to four real rows is a quotient, whatever the pivot.
    const bool inverted = is_complex<T> || order > 4 || k < order - 2;
    if (is_zero(c(k, k))) {
      if (info == 0) info = k + 1;
    } else if (inverted && size > safe_minimum<real_of<T>>) {
      const T inverse = reciprocal(c(k, k));
#pragma GCC unroll 8
      for (int i = k + 1; i < order; ++i) c(i, k) = scaled(inverse, c(i, k));
    } else {
#pragma GCC unroll 8
      for (int i = k + 1; i < order; ++i) c(i, k) = divided(c(i, k), c(k, k));
    }
#pragma GCC unroll 8
    for (int j = k + 1; j < order; ++j)
#pragma GCC unroll 8
      for (int i = k + 1; i < order; ++i) c(i, j) = subtract_product(c(i, k), c(k, j), c(i, j));
  }
  c.store(a, lda);
  return info;
}

template <int Rows, class T>
int factor_short(int m, int n, T* a, int lda, int* ipiv) {
  short_columns<Rows, true, T> c(m, n, a, lda);
  int info = 0;
  for (int k = 0; k < std::min(m, n); ++k) {
    const int row = c.pivot_row(k);
    ipiv[k] = c.move_to(k, row) + 1;
    const T pivot = c(row, k);
    if (size_of(pivot) > safe_minimum<real_of<T>>) {
      const T inverse = reciprocal(pivot);
      c.eliminate(k, row, a, lda, [=](auto x) { return scaled(broadcast<lanes_of<decltype(x)>>(inverse), x); });
      continue;
    }
    if (!is_zero(pivot))
      for (int i = k + 1; i < m; ++i) c(c.row(i), k) = divided(c(c.row(i), k), pivot);
    else if (info == 0) info = k + 1;
    c.eliminate(k, row, a, lda, [](auto x) { return x; });
  }
  c.store_multipliers(a, lda);
  return info;
}

template <class T>
int factor_any(int m, int n, T* a, int lda, int* ipiv) {
  constexpr int unrolled = 5;  // beyond, registers are too few for a gain
  int info = 0;
  auto fixed = [&](auto order) { info = factor<order>(a, lda, ipiv); };
  if (m == n && unrolled_order<unrolled>(n, fixed)) return info;
  constexpr int most = most_short_rows<T>;
  if (std::max(m, n) > most) return factor(m, n, a, lda, ipiv);
  return (m > 8 ? factor_short<most, T> : factor_short<8, T>)(m, n, a, lda, ipiv);
}

}  // namespace
}  // namespace qbr::lapack

#define EXPORT(p, T)                                                                                               \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrf_small(const int* m, const int* n, T* a, const int* lda, int* ipiv, \
                                                      int* info) {                                                 \
    *info = qbr::with_exact_quotients<T>([=] { return qbr::lapack::factor_any(*m, *n, a, *lda, ipiv); });          \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
