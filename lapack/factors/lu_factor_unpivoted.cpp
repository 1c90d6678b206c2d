// A = L * U without exchanges, in place: L below the diagonal without its ones, U on it and above.
//
// info is 0 when the caller says so: it gets the number of the first zero pivot, and the factorization goes on behind
// it.
#include "blas/elementwise.h"
#include "lapack/arithmetic.h"
#include "lapack/exports.h"
#include "lapack/factors/division_by_ratio.h"
#include "lapack/factors/lu_panels.h"
#include "lapack/factors/small_square.h"
#include "lapack/factors/term_order.h"

namespace qbr::lapack {
namespace {

template <class T>
void factor(int m, int n, T* a, int lda, int* info) {
  eliminate(m, n, a, lda, [=](int k) {
    T* below = a + k * (lda + 1) + 1;
    const T pivot = below[-1];
    if (is_zero(pivot)) {
      if (*info == 0) *info = k + 1;
    } else if constexpr (is_complex<T>) {
      for (int i = 0; i < m - k - 1; ++i) below[i] = quotient_by_ratio(below[i], pivot);
    } else {
      update_each(m - k - 1, strided(below, 1), [=](auto x) { return x / broadcast<lanes_of<decltype(x)>>(pivot); });
    }
  });
}

// Orders 1 to 5 with bounds that the compiler knows. A zero in the first place is told whatever info holds, and order 1
// clears it.
template <int order, class T>
void factor_fixed(T* a, int lda, int* info) {
  square<order, T> c(a, lda);
  const T corner = c(order - 1, order - 1);
  if (order == 1) *info = 0;
#pragma GCC unroll 8
  for (int k = 0; k < order; ++k) {
    if constexpr (!is_complex<T> && order == 5)
      if (k == 4)  // adds up its terms in two groups
        c(4, 4) = subtract_terms<term_order{4, 2, {2, 0, 3, 1}}>(corner, [&](int t) {
          return factors{c(4, t), c(t, 4)};
        });
    if (is_zero(c(k, k))) {
      if (k == 0 || *info == 0) *info = k + 1;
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

}  // namespace
}  // namespace qbr::lapack

#define EXPORT(p, T)                                                                                        \
  void qbr_lapack_ps_avx2_##p##getrfnp_small(const int* m, const int* n, T* a, const int* lda, int* info) { \
    auto fixed = [=](auto order) { qbr::lapack::factor_fixed<order>(a, *lda, info); };                      \
    if (*m != *n || !qbr::unrolled_order<5>(*n, fixed)) qbr::lapack::factor(*m, *n, a, *lda, info);         \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
