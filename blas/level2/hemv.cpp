/*
 * Computes y := alpha * A * x + beta * y for a Hermitian matrix of which one triangle is read.
 * Once y is scaled by beta, groups of four columns and single ones at the end add themselves,
 * times alpha * x, to y. In the same pass the conjugates of their elements gather in one sum per
 * column, which alpha multiplies last. Orders below eight take plain loops instead, which hold
 * back the sums of an upper triangle's first four columns in the same way.
 */
#include "blas/level2/column_sweeps.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

// What columns j, ... of the triangle and their mirror image add to y. Contiguous: x and y have a step of 1.
template <int K, bool Upper, bool Contiguous, class T>
QBR_INLINE void add_columns_and_rows(int n, int j, T alpha, const T* a, int lda, strided<const T> x, strided<T> y) {
  // Rows of these columns outside of the square at the diagonal.
  const int from = Upper ? 0 : j + K, m = Upper ? j : n - from;
  columns<K, T> group{a + j * lda + from, lda, {}};
  in_register<T> sums[K];
  const strided<const T> xs = x.from(j);
  const strided<T> ys = y.from(j);
  auto add_diagonal = [&](int k) QBR_ALWAYS_INLINE {
    ys[k] = multiply_add(a[(j + k) * lda + j + k].re, group.factor[k], ys[k]);
  };
#pragma GCC unroll 4
  // The square at the diagonal comes first; column k has its rows 0 .. k - 1 in an upper triangle,
  // k + 1 .. K - 1 in a lower one. For j = 4, K = 4 and n = 10, the sweep after it gets rows 0 to
  // 3 or rows 8 and 9.
  for (int k = 0; k < K; ++k) {
    group.factor[k] = product(xs[k], alpha);
    // Here y[j] takes its diagonal term after those of the group's other columns. The order
    // affects rounding, and add_small_product keeps the same one.
    if (!(Upper && Contiguous && k == 0)) add_diagonal(k);
    const int first = Upper ? 0 : k + 1;
    sums[k] = in_one(add_and_dot(Upper ? k : K - first, group.factor[k], a + (j + k) * lda + j + first, xs.from(first),
                                 ys.from(first)));
  }
  if (Upper && Contiguous) add_diagonal(0);
  constexpr int block = (K == 1 ? 2 : 1) * full_lanes<T>;
  // Rows that go in whole vectors: with 4 lanes and m = 13, 12 for four columns but 8 for a single
  // one. With a step of 0 all elements of y are the same one, and a vector store would lose
  // additions.
  const int whole = (K == 1 && !Contiguous) || y.step == 0 ? 0 : m / block * block;
  add_and_dot_columns<Contiguous>(sums, m, whole, group, x.from(from), y.from(from),
                                  [](auto sum, auto aik, auto xi) { return sum + product_conj(xi, aik); });
#pragma GCC unroll 4
  // The sums hold products with x alone, so alpha comes in here; the factors above already include
  // it.
  for (int k = 0; k < K; ++k) put(&ys[k], held(&ys[k]) + product(in_one(alpha), sums[k]));
}

template <bool Upper, bool Contiguous, class T>
void add_product(int n, const T& alpha, const T* a, int lda, const strided<const T>& x, const strided<T>& y) {
  int j = 0;
  for (; n - j >= 4; j += 4) add_columns_and_rows<4, Upper, Contiguous>(n, j, alpha, a, lda, x, y);
  for (; j < n; ++j) add_columns_and_rows<1, Upper, Contiguous>(n, j, alpha, a, lda, x, y);
}

template <class T>
void multiply_many(triangle u, int n, const T& alpha, const T* a, int lda, strided<const T> x, const T& beta,
                   strided<T> y) {
  // beta counts even if alpha is zero, but then neither A nor x may be read; so scaling comes
  // before the test and the copies after it.
  times_beta(n, beta, y);
  if (is_zero(alpha)) return;
  const near_copy of_x(n, x);
  const near_copy of_y(n, y);
  with_shape(u == triangle::upper, [&]<bool Upper>() {
    if (x.contiguous() && y.contiguous()) add_product<Upper, true>(n, alpha, a, lda, x, y);
    else add_product<Upper, false>(n, alpha, a, lda, x, y);
  });
}

// The same for less than eight columns: plain loops that need no set-up. The sums of the first four columns of an upper
// triangle follow when all four have been added.
template <bool Upper, class T>
QBR_INLINE void add_small_product(int n, T alpha, const T* a, int lda, strided<const T> x, strided<T> y) {
  const bool contiguous = x.contiguous() && y.contiguous();
  int j = 0;
  const T* column = a;
  if (Upper && n >= 4) {
    T sums[4];
#pragma GCC unroll 4
    for (; j < 4; ++j, column += lda) {
      const T factor = product(x[j], alpha);
      sums[j] = add_and_dot(j, factor, column, x, y);
      if (j > 0 || !contiguous) y[j] = multiply_add(column[j].re, factor, y[j]);
    }
    // Columns 1 to 3 have added to y[0] by now, so its diagonal term can follow.
    if (contiguous) y[0] = multiply_add(a->re, product(x[0], alpha), y[0]);
#pragma GCC unroll 4
    for (int k = 0; k < 4; ++k) y[k] = y[k] + product(alpha, sums[k]);
    if (is_double<T> && contiguous) {
      for (; j < n; ++j) add_columns_and_rows<1, true, true>(n, j, alpha, a, lda, x, y);
      return;
    }
  }
  // Begins at column 4 after the block above, else at 0; `column` has moved along with j. The last
  // column of a lower triangle has no rows below, so only its diagonal counts.
  for (; j < n; ++j, column += lda) {
    const T factor = product(x[j], alpha);
    const int first = Upper ? 0 : j + 1;
    const T sum = add_and_dot(Upper ? j : n - first, factor, column + first, x.from(first), y.from(first));
    y[j] = multiply_add(column[j].re, factor, y[j]) + product(alpha, sum);
  }
}

}  // namespace

template <class T>
QBR_INLINE void hemv(triangle u, int n, T alpha, const T* a, int lda, std::type_identity_t<strided<const T>> x, T beta,
                     strided<T> y) {
  if (n <= 0 || (is_zero(alpha) && is_one(beta))) return;
  if (n < 8) {
    times_beta_in_few(n, beta, y);
    if (is_zero(alpha)) return;
    return with_shape(u == triangle::upper,
                      [&]<bool Upper>() QBR_ALWAYS_INLINE { add_small_product<Upper>(n, alpha, a, lda, x, y); });
  }
  multiply_many(u, n, alpha, a, lda, x, beta, y);
}

// The template's body is only here, so it is instantiated for callers that see just its
// declaration.
#define EXPORT(p, T)                                                                                                  \
  template void hemv(triangle, int, T, const T*, int, strided<const T>, T, strided<T>);                               \
  QBR_EXPORT void qbr_blas_avx2_##p##hemv(const char* uplo, const int* n, const T* alpha, const T* a, const int* lda, \
                                          const T* x, const int* incx, const T* beta, T* y, const int* incy) {        \
    hemv(triangle_of(uplo), *n, *alpha, a, *lda, strided(x, *n, *incx), *beta, strided(y, *n, *incy));                \
  }
QBR_FOR_EACH_COMPLEX(EXPORT)

}  // namespace qbr::level2
