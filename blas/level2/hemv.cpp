#include "blas/level2/column_sweeps.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

// What columns j, ... of the triangle and their mirror image add to y. Contiguous: x and y have a step of 1.
template <int K, bool Contiguous, class T>
void add_columns_and_rows(triangle u, int n, int j, T alpha, const T* a, int lda, strided<const T> x, strided<T> y) {
  bool upper = u == triangle::upper;
  const T* diagonal = a + j * lda + j;
  // Rows of these columns outside of the square at the diagonal.
  int from = upper ? 0 : j + K, m = upper ? j : n - from;
  columns<K, T> group{a + j * lda + from, lda, {}};
  for (int k = 0; k < K; ++k) group.factor[k] = product(x[j + k], alpha);

  auto add = [](auto sum, auto aik, auto xi) { return sum + product_conj(xi, aik); };
  T sums[K]{};
  for (int k = 0; k < K; ++k)
    for (int i = upper ? 0 : k + 1; i < (upper ? k : K); ++i) sums[k] = add(sums[k], diagonal[i + k * lda], x[j + i]);
  constexpr int block = (K == 1 ? 2 : 1) * full_lanes<T>;
  int whole = (K == 1 && !Contiguous) || y.step == 0 ? 0 : m / block * block;
  add_and_dot_columns<Contiguous>(sums, m, whole, group, x.from(from), y.from(from), add);

  for (int i = 0; i < K; ++i) {
    T sum = y[j + i], t = group.factor[i];
    real_of<T> d = diagonal[i + i * lda].re;
    auto add_diagonal = [&] { sum = {fma(d, t.re, sum.re), fma(d, t.im, sum.im)}; };
    bool diagonal_first = upper && !(Contiguous && i == 0);
    if (diagonal_first) add_diagonal();
    for (int k = upper ? i + 1 : 0; k < (upper ? K : i); ++k)
      sum = sum + scaled(group.factor[k], diagonal[i + k * lda]);
    if (!diagonal_first) add_diagonal();
    y[j + i] = sum + product(alpha, sums[i]);
  }
}

template <bool Contiguous, class T>
void add_product(triangle u, int n, T alpha, const T* a, int lda, strided<const T> x, strided<T> y) {
  int j = 0;
  for (; n - j >= 4; j += 4) add_columns_and_rows<4, Contiguous>(u, n, j, alpha, a, lda, x, y);
  for (; j < n; ++j) add_columns_and_rows<1, Contiguous>(u, n, j, alpha, a, lda, x, y);
}

template <class T>
void multiply_many(triangle u, int n, T alpha, const T* a, int lda, strided<const T> x, T beta, strided<T> y) noexcept {
  times_beta(n, beta, y);
  if (is_zero(alpha)) return;
  const near_copy of_x(n, x);
  const near_copy of_y(n, y);
  if (x.contiguous() && y.contiguous()) add_product<true>(u, n, alpha, a, lda, x, y);
  else add_product<false>(u, n, alpha, a, lda, x, y);
}

}  // namespace

template <class T>
QBR_INLINE void hemv(triangle u, int n, T alpha, const T* a, int lda, std::type_identity_t<strided<const T>> x, T beta,
                     strided<T> y) {
  if (n <= 0 || (is_zero(alpha) && is_one(beta))) return;
  if (n <= 10) multiply_few(stored_triangle<T>::full(u, n, a, lda), alpha, x, beta, y);
  else multiply_many(u, n, alpha, a, lda, x, beta, y);
}

#define EXPORT(p, T)                                                                                                  \
  template void hemv(triangle, int, T, const T*, int, strided<const T>, T, strided<T>);                               \
  QBR_EXPORT void qbr_blas_avx2_##p##hemv(const char* uplo, const int* n, const T* alpha, const T* a, const int* lda, \
                                          const T* x, const int* incx, const T* beta, T* y, const int* incy) {        \
    hemv(triangle_of(uplo), *n, *alpha, a, *lda, strided(x, *n, *incx), *beta, strided(y, *n, *incy));                \
  }
QBR_FOR_EACH_COMPLEX(EXPORT)

}  // namespace qbr::level2
