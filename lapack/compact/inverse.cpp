// The inverse of A = L * U in the place of its factors: first that of U, then the solution X of X * L = inverse of U,
// last column first.
#include "lapack/compact/batch.h"

namespace qbr::compact {
namespace {

// y + m * x, and x * m.
template <arithmetic A, class V>
QBR_INLINE V add(V y, V m, V x) {
  if constexpr (!is_complex<V>) return fma(m, x, y);
  else if constexpr (A == arithmetic::plain) return add_product(y, m, x);
  else return y + product(m, x);
}
template <arithmetic A, class V>
QBR_INLINE V multiply(V x, V m) {
  return A == arithmetic::plain ? product(x, m) : product(m, x);
}

// `saved` keeps a column of L.
template <arithmetic A, class S, class M>
void invert(M a, int n, matrix<S, int, typename S::element> saved) {
  using V = typename S::value;
  auto add_term = [](V x, V a, V b) { return add<A>(x, a, b); };
  for (int j = 0; j < n; ++j) {
    V inverse = reciprocal<A, S>(a(j, j));
    a.set(j, j, inverse);
    for (int i = 0; i < j; ++i)
      each_sum(
          a.from(i, j), 1, j - i - 1, a.from(i, i + 1), a.from(i + 1, j).transposed(),
          [&](V x) { return multiply<A>(x, a(i, i)); }, add_term, [&](V x) { return multiply<A>(x, -inverse); });
  }
  for (int j = n - 2; j >= 0; --j) {
    for (int i = j + 1; i < n; ++i) {
      saved.set(0, i, -a(i, j));
      a.set(i, j, V{});
    }
    each_sum(a.from(0, j), n, n - j - 1, a.from(0, j + 1), saved.from(0, j + 1), as_it_is, add_term, as_it_is);
  }
}

// ---- Up to order 6 in the plain arithmetic, unrolled and without workspace ----

// Element (i, j) of the inverse of U, from left to right. `beside` are the elements of U next to its diagonal.
template <class M>
QBR_INLINE auto small_element(M a, int i, int j, const typename M::value* beside) {
  using V = typename M::value;
  V inverse = a(j, j), u = a(i, j);
  if constexpr (is_complex<V>) {
    V x = product(u, a(i, i));
#pragma GCC unroll 6
    for (int k = i + 1; k < j; ++k) x = add_product(x, a(i, k), a(k, j));
    return product(x, -inverse);
  } else {
    // Real sums are grouped by their distance from the diagonal.
    if (j - i == 1) return -(u * a(i, i)) * inverse;
    if (j - i == 2) return -fma(a(i, i), u, a(i, i + 1) * a(i + 1, j)) * inverse;
    V p = fma(a(i + 1, i + 1) * a(i + 1, j), beside[i], -u);
    if (j - i == 3) return fma(p, a(i, i), -(a(i, i + 2) * a(i + 2, j))) * inverse;
    V q = fma(-a(i, i + 2), a(i + 2, j), -(a(i, i + 3) * a(i + 3, j)));
    V sum = fma(p, a(i, i), q);
    return (j - i == 4 ? sum : -fma(a(i, i + 4), a(i + 4, j), -sum)) * inverse;
  }
}

template <int N, class M>
void invert_small(M a) {
  using V = typename M::value;
  V beside[N];
  unrolled<N>([&](auto j) {
    if constexpr (is_complex<V>) a.set(j, j, plain_reciprocal(a(j, j)));
    else a.set(j, j, 1 / a(j, j));
    if constexpr (j > 0) beside[j - 1] = a(j - 1, j);
    unrolled<j>([&](auto i) { a.set(i, j, small_element(a, i, j, beside)); });
  });
  unrolled<N - 1>([&](auto step) {
    constexpr int j = N - 2 - step;
    V l[N];
#pragma GCC unroll 6
    for (int k = j + 1; k < N; ++k) l[k] = -a(k, j);
    unrolled<N>([&](auto i) {
      // Below the diagonal a sum starts with its first product.
      V x = i > j ? product(l[j + 1], a(i, j + 1)) : a(i, j);
#pragma GCC unroll 6
      for (int k = i > j ? j + 2 : j + 1; k < N; ++k) x = add<arithmetic::plain>(x, a(i, k), l[k]);
      a.set(i, j, x);
    });
  });
}

template <class T>
void getrinp(int layout, int n, real_of<T>* ap, int ldap, real_of<T>* work, int lwork, int* info, int format,
             const int* nm) {
  *info = 0;
  *work = work_size<T>(format, n);
  if (lwork == -1) return;
  each_matrix<T>(layout, format, *nm, n, n, ap, ldap, [&](auto kind, auto strip, auto a, int, int lane) {
    using S = decltype(strip);
    if constexpr (kind() == arithmetic::plain) switch (n) {
        case 1:
          return invert_small<1>(a);
        case 2:
          return invert_small<2>(a);
        case 3:
          return invert_small<3>(a);
        case 4:
          return invert_small<4>(a);
        case 5:
          return invert_small<5>(a);
        case 6:
          return invert_small<6>(a);
      }
    invert<kind(), S>(a, n, {work + lane, 0, {}});
  });
}

#define EXPORT_INVERSE(p, T)                                                                                      \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrinp_compact_ps(const int* layout, const int* n, real_of<T>* ap,     \
                                                             const int* ldap, real_of<T>* work, const int* lwork, \
                                                             int* info, const int* format, const int* nm) {       \
    getrinp<T>(*layout, *n, ap, *ldap, work, *lwork, info, *format, nm);                                          \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_INVERSE)

}  // namespace
}  // namespace qbr::compact
