// A = L * U without exchanges, in place: L below the diagonal without its ones, U on it and above.
//
// info is 0 when the caller says so: it gets the number of the first zero pivot, and the factorization goes on behind
// it.
#include "blas/elementwise.h"
#include "frame/export.h"
#include "lapack/arithmetic.h"
#include "lapack/factors/division_by_ratio.h"
#include "lapack/factors/lu_panels.h"
#include "lapack/factors/lu_short.h"
#include "lapack/factors/short_sums.h"
#include "lapack/factors/small_square.h"

namespace qbr::lapack {
namespace {

template <class T>
void factor(int m, int n, T* a, int lda, int* info) {
  auto finish_column = [=](int k, int, int) {
    T* below = a + k * (lda + 1) + 1;
    if (!is_zero(below[-1]))
      update_each(m - k - 1, strided(below, 1),
                  [divisor = ratio_divisor(below[-1])](auto x) { return divisor.divide(x); });
    else if (*info == 0) *info = k + 1;
  };
  eliminate(m, n, a, lda, finish_column, [](int, int, int, int) {});
}

template <int Rows, class T>
void factor_short(int m, int n, T* a, int lda, int* info) {
  short_columns<Rows, false, T> c(m, n, a, lda);
  for (int k = 0; k < std::min(m, n); ++k) {
    const T pivot = c(k, k);
    if (!is_zero(pivot)) {
      c.eliminate(k, k, a, lda, [divisor = ratio_divisor(pivot)](auto x) { return divisor.divide(x); });
    } else {
      if (*info == 0) *info = k + 1;
      c.eliminate(k, k, a, lda, [](auto x) { return x; });
    }
  }
  c.store_multipliers(a, lda);
}

// Small orders with bounds that the compiler knows. Up to order 5 a zero in the first place is told whatever info
// holds, and order 1 clears it.
template <int order, class T>
void factor_fixed(T* a, int lda, int* info) {
  square<order, T> c(a, lda);
  const T corner = c(order - 1, order - 1);
  if (order == 1) *info = 0;
#pragma GCC unroll 8
  for (int k = 0; k < order; ++k) {
    if constexpr (!is_complex<T> && order == 5)
      if (k == 4)  // adds up its terms in two groups
        c(4, 4) = short_sums{[&](int t) { return factors{c(4, t), c(t, 4)}; }}.less_four(corner);
    if (is_zero(c(k, k))) {
      if ((k == 0 && order <= 5) || *info == 0) *info = k + 1;
      if (order == 2) break;
    } else {
#pragma GCC unroll 8
      for (int i = k + 1; i < order; ++i) c(i, k) = quotient_by_ratio(c(i, k), c(k, k));
    }
#pragma GCC unroll 8
    for (int j = k + 1; j < order; ++j)
#pragma GCC unroll 8
      for (int i = k + 1; i < order; ++i)
        c(i, j) = order == 2 ? multiply_add(-c(i, k), c(k, j), c(i, j)) : subtract_product(c(i, k), c(k, j), c(i, j));
  }
  c.store(a, lda);
}

template <class T>
void factor_any(int m, int n, T* a, int lda, int* info) {
  constexpr int unrolled = is_complex<T> ? 5 : 6, most = most_short_rows<T>;
  if (m == n && unrolled_order<unrolled>(n, [=](auto order) { factor_fixed<order>(a, lda, info); })) return;
  if (std::max(m, n) > most) factor(m, n, a, lda, info);
  else (m > 8 ? factor_short<most, T> : factor_short<8, T>)(m, n, a, lda, info);
}

}  // namespace
}  // namespace qbr::lapack

#define EXPORT(p, T)                                                                                                   \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrfnp_small(const int* m, const int* n, T* a, const int* lda, int* info) { \
    qbr::lapack::factor_any(*m, *n, a, *lda, info);                                                                    \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
