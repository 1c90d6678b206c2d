#include "blas/level2/column_sweeps.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/hermitian_columns.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "frame/export.h"
#include "simd/unrolled.h"

namespace qbr::level2 {
namespace {

// y += alpha * A * x for a real A, two columns at a time: in an upper triangle the left one first, in a lower one the
// right one. The element that couples them goes to the sum of the other.
template <bool Upper, class R>
QBR_INLINE void add_pairs_of_columns(int n, R alpha, const R* a, const R* x, R* y) {
  int j = 0;
  for (; j + 1 < n; j += 2) {
    const R *left = Upper ? a : a - j, *right = left + (Upper ? j + 1 : n - j - 1);  // where row 0 would lie
    const R *first = Upper ? left : right, *second = Upper ? right : left;
    const int at_first = j + !Upper, at_second = j + Upper;
    const R coupling = second[at_first], factor[] = {alpha * x[at_first], alpha * x[at_second]};
    const R y_first = fma(coupling, factor[1], fma(first[at_first], factor[0], y[at_first]));
    const R y_second = fma(second[at_second], factor[1], y[at_second]);
    R sums[] = {0, coupling * x[at_first]};
    add_and_dot_pair(Upper ? 0 : j + 2, Upper ? j : n, first, second, factor, x, y, sums);
    y[at_first] = fma(alpha, sums[0], y_first);
    y[at_second] = fma(alpha, sums[1], y_second);
    a = right + (Upper ? j + 2 : n);
  }
  if (j == n) return;
  const R factor = alpha * x[j], sum = Upper ? add_and_dot_column<true, R>(0, j, a, factor, {x, 1}, {y, 1}) : 0;
  y[j] = fma(alpha, sum, fma(a[Upper ? j : 0], factor, y[j]));
}

// What K complex columns from j on and their mirror image add to y. Contiguous: x and y have a step of 1.
//
// Single and double precision, either triangle and both kinds of steps have an order of their own, in which they add
// the terms of an element.
template <int K, bool Upper, bool Contiguous, class T>
QBR_INLINE void add_columns_and_rows(const stored_triangle<T>& a, int j, T alpha, strided<const T> x, strided<T> y) {
  constexpr int lanes = full_lanes<T>;
  const T* column[K];
  T factor[K], sums[K]{};
#pragma GCC unroll 4
  for (int k = 0; k < K; ++k) column[k] = a.column(j + k), factor[k] = product(x[j + k], alpha);

  // Elements of y take the columns one by one in whole vectors, and in the lower single triangle where steps are not 1;
  // elsewhere they take the sum of them.
  const bool one_by_one = !is_double<T> && !Upper && !Contiguous;
  // A single row outside of the square at the diagonal, or a vector of them
  const int first = Upper ? 0 : j + K, m = Upper ? j : a.n - first;
  auto add_row = [=](auto lanes, int i, auto add_to_sum) QBR_ALWAYS_INLINE {
    constexpr bool vector = lanes != 1;
    i += first;
    auto xi = Contiguous ? load<lanes>(x.first + i) : load<lanes>(x, i);
    auto yi = Contiguous ? load<lanes>(y.first + i) : load<lanes>(y, i);
    auto sum = vector || one_by_one ? yi : decltype(yi){};
#pragma GCC unroll 4
    for (int p = 0; p < K; ++p) {
      int k = is_double<T> && K > 1 && p < 2 ? !p : p;  // the second column goes first
      auto aik = load<lanes>(column[k] + i);
      sum = sum + scaled(broadcast<lanes>(factor[k]), aik);
      bool split_x = vector || is_double<T> || (K > 1 && !Upper);
      add_to_sum(k, split_x ? product_conj(xi, aik) : conj_product(aik, xi));
    }
    if (!vector && !one_by_one) sum = sum + yi;
    if (Contiguous) store(y.first + i, sum);
    else store(y, i, sum);
  };
  // Elements in the square: what column k adds to row i, and what the mirror image of row i adds to the sum of column k
  auto stored = [=](int i, int k) { return product(column[k][j + i], factor[k]); };
  auto mirrored = [=](int i, int k) {
    T aik = column[k][j + i], xi = x[j + i];
    return is_double<T> ? product_conj(xi, aik) : conj_product(aik, xi);
  };
  auto add_diagonal = [=](int i, T sum) { return multiply_add(column[i][j + i].re, factor[i], sum); };

  if (!Upper)
#pragma GCC unroll 4
    for (int k = 0; k < K; ++k)
      for (int i = k + 1; i < K; ++i) sums[k] = sums[k] + mirrored(i, k);
  if constexpr (K > 1) {
    sum_rows(sums, m, Contiguous ? m / lanes * lanes : 0,
             [=](auto lanes, auto& to, int i) { add_row(lanes, i, [&](int k, auto term) { to[k] = to[k] + term; }); });
  } else {
    constexpr sum_shape shape = Contiguous ? sum_shape{lanes, 2, 2 * lanes} : sum_shape{1, 1, 1};
    sums[0] = staged_sum<shape>(sums[0], m, [=](auto lanes, int i) {
      vec<T, lanes> term;
      add_row(lanes, i, [&](int, auto t) { term = t; });
      return term;
    });
  }

#pragma GCC unroll 4
  for (int i = 0; i < K; ++i) {
    T &yi = y[j + i], sum = sums[i];
    if (Upper) {
      T others{};
      for (int l = 1; l < i; ++l) others = others + mirrored(l, i);
      if (i > 0) sum = Contiguous ? (others + mirrored(0, i)) + sum : (others + sum) + mirrored(0, i);
      auto add_others = [&] {
        for (int k = i + 1; k < K; ++k) yi = yi + stored(i, k);
      };
      if (i == 0 && Contiguous) add_others();
      if (i == 0 && is_double<T>) yi = yi + scaled(sum, alpha);
      yi = add_diagonal(i, yi);
      if (i > 0) add_others();
      if (i > 0 || !is_double<T>) yi = yi + scaled(sum, alpha);
      if (i == 0 && !Contiguous) add_others();
    } else {
      bool y_first = one_by_one || i == 0;
      T row = y_first ? yi : T{};
      for (int k = 0; k < i; ++k) row = row + stored(i, k);
      row = add_diagonal(i, row);
      yi = (y_first ? row : row + yi) + scaled(sum, alpha);
    }
  }
}

// Groups of four columns, of two in a lower double complex triangle with other steps than 1, and single ones at the
// end.
template <bool Upper, bool Contiguous, class T>
void add_product(const stored_triangle<T>& a, const T& alpha, const strided<const T>& x, const strided<T>& y) {
  int j = 0;
  if (is_double<T> && !Contiguous && !Upper)
    for (; a.n - j >= 2; j += 2) add_columns_and_rows<2, Upper, Contiguous>(a, j, alpha, x, y);
  for (; a.n - j >= 4; j += 4) add_columns_and_rows<4, Upper, Contiguous>(a, j, alpha, x, y);
  for (; j < a.n; ++j) add_columns_and_rows<1, Upper, Contiguous>(a, j, alpha, x, y);
}

template <class T>
void multiply_many(triangle u, int n, T alpha, const T* a, strided<const T> x, T beta, strided<T> y) noexcept {
  times_beta(n, beta, y);
  if (is_zero(alpha)) return;
  const near_copy of_x(n, x);
  const near_copy of_y(n, y);
  const auto matrix = stored_triangle<T>::packed(u, n, a);
  if constexpr (!is_complex<T>) add_product_by_columns(matrix, alpha, x, y);
  else
    with_shape(matrix.upper, [&]<bool Upper>() {
      if (x.contiguous() && y.contiguous()) add_product<Upper, true>(matrix, alpha, x, y);
      else add_product<Upper, false>(matrix, alpha, x, y);
    });
}

}  // namespace

template <class T>
QBR_INLINE void hpmv(triangle u, int n, T alpha, const T* a, std::type_identity_t<strided<const T>> x, T beta,
                     strided<T> y) {
  if (n <= 0 || (is_zero(alpha) && is_one(beta))) return;
  if constexpr (!is_complex<T>)
    if (x.contiguous() && y.contiguous()) {
      times_beta_in_few(n, beta, y);
      if (is_zero(alpha)) return;
      return with_shape(u == triangle::upper, [&]<bool Upper>() QBR_ALWAYS_INLINE {
        add_pairs_of_columns<Upper>(n, alpha, a, x.first, y.first);
      });
    }
  // Vectors pay earlier where they hold complex elements that lie side by side.
  const int few = x.contiguous() && y.contiguous() ? (is_double<T> ? 10 : 8) : is_complex<T> && !is_double<T> ? 15 : 20;
  if (n <= few) multiply_few(stored_triangle<T>::packed(u, n, a), alpha, x, beta, y);
  else multiply_many(u, n, alpha, a, x, beta, y);
}

#define EXPORT(name, T)                                                                                        \
  template void hpmv(triangle, int, T, const T*, strided<const T>, T, strided<T>);                             \
  QBR_EXPORT void qbr_blas_avx2_##name(const char* uplo, const int* n, const T* alpha, const T* a, const T* x, \
                                       const int* incx, const T* beta, T* y, const int* incy) {                \
    hpmv(triangle_of(uplo), *n, *alpha, a, strided(x, *n, *incx), *beta, strided(y, *n, *incy));               \
  }
EXPORT(sspmv, float)
EXPORT(dspmv, double)
EXPORT(chpmv, complex<float>)
EXPORT(zhpmv, complex<double>)

}  // namespace qbr::level2
