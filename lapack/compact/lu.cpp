// A = L * U without pivoting: U on and above the diagonal, L without its unit diagonal below.
#include "lapack/compact/batch.h"

namespace qbr::compact {
namespace {

// x - l * u. Real lanes round once, in the fused step. The two complex forms take the factors in
// opposite orders, so callers must keep l and u in their places.
template <arithmetic A, class V>
QBR_INLINE V subtract(V x, V l, V u) {
  if constexpr (!is_complex<V>) return fma(-l, u, x);
  else if constexpr (A == arithmetic::plain) return subtract_product(x, l, u);
  else return x - product(u, l);
}

// Row j of U, then column j of L.
template <arithmetic A, class S, class M>
void factor(M a, int m, int n) {
  using V = typename S::value;
  // Nothing to the right or below is updated ahead of time: an element gets all its j terms when
  // its row or column is reached. With rows (4, 2) and (2, 5), step 0 keeps 4 and 2 and stores 2 /
  // 4 = 0.5 below; step 1 stores 5 - 0.5 * 2 = 4.
  for (int j = 0; j < std::min(m, n); ++j) {
    auto left = a.from(j, 0), above = a.from(0, j);
    // Row 0 of U is row 0 of A, so the first step has no sum. The column below still needs its
    // division by the pivot.
    if (j)
      each_sum(
          a.from(j, j).transposed(), n - j, j, above.transposed(), left, as_it_is,
          [](V x, V u, V l) { return subtract<A>(x, l, u); }, as_it_is);
    // The last row has no column of L below it. With m < n its part of U is complete by now.
    if (j + 1 == m) break;
    V r = reciprocal<A, S>(a(j, j));
    // The pivot's reciprocal is applied once, to the finished sum. It has to be read after the row
    // step, which gives the pivot its final value.
    each_sum(
        a.from(j + 1, j), m - j - 1, j, a.from(j + 1, 0), above.transposed(), as_it_is,
        [](V x, V l, V u) { return subtract<A>(x, l, u); },
        [&](V x) { return A == arithmetic::plain ? product(x, r) : product(r, x); });
  }
}

// ---- Square matrices up to order 5 in the plain arithmetic, unrolled ----

// Element (i, j) less its terms.
template <class M>
requires(!is_complex<typename M::value>) QBR_INLINE auto small_sum(M a, int i, int j) {
  auto x = a(i, j);
  // Element (i, j) has min(i, j) terms: (3, 1) has only l(3, 0) * u(0, 1). They lie in earlier
  // rows of U and columns of L, which must be final by then.
  for (int k = 0; k < std::min(i, j); ++k) x = fma(-a(i, k), a(k, j), x);
  return x;
}
// Complex ones start with the last term, and three terms or four run in chains of their own.
template <class M>
requires is_complex<typename M::value> QBR_INLINE auto small_sum(M a, int i, int j) {
  using C = typename M::value;
  using V = real_of<C>;
  // Four places are enough, as orders up to 5 have at most four terms.
  C x = a(i, j), l[4], u[4];
  int terms = std::min(i, j);
  // Must come before the last term is read, which would otherwise be at index -1.
  if (terms == 0) return x;
#pragma GCC unroll 6
  for (int k = 0; k < terms; ++k) l[k] = a(i, k), u[k] = a(k, j);
  // The two products in the imaginary part of the last term.
  C ll = l[terms - 1], uu = u[terms - 1];
  // The side of the diagonal decides which of the two products is taken in first; the exact sum is
  // the same, only the rounding differs.
  V l1 = i >= j ? ll.re : ll.im, u1 = i >= j ? uu.im : uu.re, l2 = i >= j ? ll.im : ll.re, u2 = i >= j ? uu.re : uu.im;
  if (terms == 1) return C{fma(-ll.re, uu.re, fma(ll.im, uu.im, x.re)), fma(-l2, u2, -fma(l1, u1, -x.im))};
  if (terms == 2) {
    V re = fma(l[0].im, u[0].im, -fma(ll.re, uu.re, -fma(ll.im, uu.im, x.re)));
    V im = fma(l[0].im, u[0].re, fma(l2, u2, fma(l1, u1, -x.im)));
    return C{fma(-l[0].re, u[0].re, re), fma(-l[0].re, u[0].im, -im)};
  }
  if (terms == 3) {
    V p = fma(l[0].im, u[0].im, fma(l[1].im, u[1].im, fma(ll.im, uu.im, x.re)));
    V q = fma(l[0].re, u[0].re, fma(l[1].re, u[1].re, ll.re * uu.re));
    V r = fma(l[0].re, u[0].im, fma(l[1].re, u[1].im, l2 * u2));
    V s = fma(l[0].im, u[0].re, fma(l[1].im, u[1].re, fma(l1, u1, -x.im)));
    return C{p - q, -r - s};
  }
  // Only element (4, 4) of order 5 gets here. The terms are summed in two halves, and x enters the
  // one with the last two terms.
  V re_last = fma(l[2].im, u[2].im, l[3].im * u[3].im) - fma(l[2].re, u[2].re, fma(l[3].re, u[3].re, -x.re));
  V re_first = fma(l[0].im, u[0].im, l[1].im * u[1].im) - fma(l[0].re, u[0].re, l[1].re * u[1].re);
  V im_last = -fma(l[2].re, u[2].im, fma(l[3].im, u[3].re, -x.im)) - fma(l[2].im, u[2].re, l[3].re * u[3].im);
  V im_first = fma(l[0].re, u[0].im, l[1].re * u[1].im) + fma(l[0].im, u[0].re, l[1].im * u[1].re);
  return C{re_last + re_first, im_last - im_first};
}

template <int N, class M>
void factor_small(M a) {
  using V = typename M::value;
  unrolled<N>([&](auto j) {
    unrolled<N - j>([&](auto c) { a.set(j, j + c, small_sum(a, j, j + c)); });
    V pivot = a(j, j);
    if constexpr (is_complex<V>) {
      V r = plain_reciprocal(pivot);
      unrolled<N - 1 - j>([&](auto i) { a.set(j + 1 + i, j, product(small_sum(a, j + 1 + i, j), r)); });
    } else if constexpr (j < N - 2) {
      V r = 1 / pivot;
      unrolled<N - 1 - j>([&](auto i) { a.set(j + 1 + i, j, r * small_sum(a, j + 1 + i, j)); });
    } else if constexpr (j == N - 2) {
      // A single element below the pivot is divided directly, with one rounding instead of the two
      // of a reciprocal and a product.
      a.set(j + 1, j, small_sum(a, j + 1, j) / pivot);
    }
  });
}

template <class T>
void getrfnp(int layout, int m, int n, real_of<T>* ap, int ldap, int* info, int format, int nm) {
  *info = 0;
  each_matrix<T>(layout, format, nm, m, n, ap, ldap, [&](auto kind, auto strip, auto a, int, int) {
    if constexpr (kind() == arithmetic::plain)
      if (m == n && unrolled_order<5>(n, [&](auto n) { factor_small<n>(a); })) return;
    // Takes whatever the unrolled code does not: other arithmetics, larger orders and matrices
    // that are not square, such as 3 by 5.
    factor<kind(), decltype(strip)>(a, m, n);
  });
}

#define EXPORT_LU(p, T)                                                                                     \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrfnp_compact_ps(const int* layout, const int* m, const int* n, \
                                                             real_of<T>* ap, const int* ldap, int* info,    \
                                                             const int* format, const int* nm) {            \
    getrfnp<T>(*layout, *m, *n, ap, *ldap, info, *format, *nm);                                             \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_LU)

}  // namespace
}  // namespace qbr::compact
