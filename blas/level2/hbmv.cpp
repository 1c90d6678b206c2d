#include "blas/level2/column_sweeps.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/hermitian_columns.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

// What column j and its mirror image add to y. Contiguous: x and y have a step of 1.
template <bool Contiguous, class T>
void add_column_and_row(const stored_triangle<T>& a, int j, T alpha, strided<const T> x, strided<T> y) {
  constexpr int lanes = full_lanes<T>;
  constexpr sum_shape shape = is_complex<T> ? Contiguous ? sum_shape{lanes, 1, 2 * lanes} : sum_shape{1, 1, 1}
                              : Contiguous ? sum_shape{lanes, 2, 16, true, all, true}
                                            : sum_shape{1, 2, 2, false, is_double<T> ? all : 0, false, true};
  auto [first, last] = a.rows_of(j);
  columns<1, T> column{a.column(j) + first, 0, {scaled(alpha, x[j])}};
  strided<const T> x_rows = x.from(first);
  strided<T> y_rows = y.from(first);
  T sum = staged_sum<shape>(T{}, last - first, [=](auto lanes, int i) {
    auto xi = Contiguous ? load<lanes>(x_rows.first + i) : load<lanes>(x_rows, i);
    // Double complex bands beyond the caches gain a quarter from this, other elements nothing.
    if (Contiguous && sizeof(T) == 16) _mm_prefetch((const char*)(column[0] + i) + 2048, _MM_HINT_T0);
    auto sum = column.add(0, i, Contiguous ? load<lanes>(y_rows.first + i) : load<lanes>(y_rows, i));
    auto mirrored = term<view::c>(load<lanes>(column[0] + i), xi);
    if (Contiguous) store(y_rows.first + i, sum);
    else store(y_rows, i, sum);
    return mirrored;
  });
  real_of<T> diagonal = *(const real_of<T>*)(a.column(j) + j);  // its imaginary part is not read
  T yj = multiply_add(diagonal, column.factor[0], y[j]);
  y[j] = add_scaled(alpha, sum, yj);
}

// The same for real columns j and j + 1 together.
template <class R>
void add_pair_and_rows(const stored_triangle<R>& a, int j, R alpha, strided<const R> x, strided<R> y) {
  const R* column[] = {a.column(j), a.column(j + 1)};
  const R factor[] = {alpha * x[j], alpha * x[j + 1]};
  const range left = a.rows_of(j), right = a.rows_of(j + 1),
              both{a.upper ? right.first : j + 2, a.upper ? j : left.last};

  // The element that couples the columns goes to y through the sum of the first, and directly from the second. In the
  // middle of a band, where one column has a row more than the other, it goes through both sums.
  const R coupling = a.column(j + a.upper)[j + !a.upper];
  const bool middle = left.last - left.first == right.last - right.first;
  R sums[] = {coupling * x[j + 1], middle ? coupling * x[j] : 0};
  if (middle) {
    int longer = !a.upper, i = a.upper ? left.first : right.last - 1;
    sums[longer] = fma(column[longer][i], x[i], sums[longer]);
    y[i] = fma(column[longer][i], factor[longer], y[i]);
  }
  int m = both.last - both.first;
  columns<2, R> group{column[0] + both.first, int(column[1] - column[0]), {factor[0], factor[1]}};
  add_and_dot_columns<true>(
      sums, m, m / full_lanes<R> * full_lanes<R>, group, x.from(both.first), y.from(both.first),
      [](auto sum, auto aik, auto xi) { return lanes_of<decltype(xi)> != 1 ? fma(aik, xi, sum) : sum + aik * xi; });
  for (int k = 0; k < 2; ++k) {
    R sum = y[j + k];
    if (k && !middle) sum = fma(coupling, factor[0], sum);
    sum = fma(column[k][j + k], factor[k], sum);
    y[j + k] = fma(alpha, sums[k], sum);
  }
}

template <class T>
constexpr int few_diagonals = is_complex<T> ? 4 : 20;

template <class T>
void multiply_many(triangle u, int n, int width, T alpha, const T* a, int lda, strided<const T> x, T beta,
                   strided<T> y) noexcept {
  const near_copy of_x(is_zero(alpha) ? 0 : n, x);
  const near_copy of_y(n, y);
  const auto matrix = stored_triangle<T>::band(u, n, width, a, lda);
  if (width < few_diagonals<T>) return multiply_few(matrix, alpha, x, beta, y);
  times_beta(n, beta, y);
  if (!is_zero(alpha)) add_product_by_columns(matrix, alpha, x, y);
}

}  // namespace

template <class T>
void add_product_by_columns(const stored_triangle<T>& a, T alpha, std::type_identity_t<strided<const T>> x,
                            strided<T> y) {
  const bool contiguous = x.contiguous() && y.contiguous();
  int j = 0;
  if constexpr (!is_complex<T>)
    if (contiguous && a.width > 0) {
      // No pair lies partly in the middle of a band. The columns that end a lower one stay alone.
      auto add_pairs = [&](int end) {
        for (; j + 1 < end; j += 2) add_pair_and_rows(a, j, alpha, x, y);
        if (j < end) add_column_and_row<true>(a, j++, alpha, x, y);
      };
      add_pairs(a.upper ? std::min(a.width, a.n) : a.n - a.width);
      if (a.upper) add_pairs(a.n);
    }
  if (contiguous)
    for (; j < a.n; ++j) add_column_and_row<true>(a, j, alpha, x, y);
  else
    for (; j < a.n; ++j) add_column_and_row<false>(a, j, alpha, x, y);
}

template <class T>
QBR_INLINE void hbmv(triangle u, int n, int width, T alpha, const T* a, int lda,
                     std::type_identity_t<strided<const T>> x, T beta, strided<T> y) {
  if (n <= 0 || (is_zero(alpha) && is_one(beta))) return;
  if (n <= 20 || (width < few_diagonals<T> && !crowded(n, x) && !crowded(n, y)))
    multiply_few(stored_triangle<T>::band(u, n, width, a, lda), alpha, x, beta, y);
  else multiply_many(u, n, width, alpha, a, lda, x, beta, y);
}

#define EXPORT(name, T)                                                                                          \
  template void add_product_by_columns(const stored_triangle<T>&, T, strided<const T>, strided<T>);              \
  template void hbmv(triangle, int, int, T, const T*, int, strided<const T>, T, strided<T>);                     \
  QBR_EXPORT void qbr_blas_avx2_##name(const char* uplo, const int* n, const int* k, const T* alpha, const T* a, \
                                       const int* lda, const T* x, const int* incx, const T* beta, T* y,         \
                                       const int* incy) {                                                        \
    hbmv(triangle_of(uplo), *n, *k, *alpha, a, *lda, strided(x, *n, *incx), *beta, strided(y, *n, *incy));       \
  }
EXPORT(ssbmv, float)
EXPORT(dsbmv, double)
EXPORT(chbmv, complex<float>)
EXPORT(zhbmv, complex<double>)

}  // namespace qbr::level2
