// A = G * G^H of positive definite matrices, with G in the place of the lower triangle or its transpose in that of the
// upper one. The transpose is not conjugated: so one algorithm serves both, on the transposed view.
#include "lapack/compact/batch.h"

namespace qbr::compact {
namespace {

// s - x * conj(y). An upper triangle is rounded in a way of its own in the plain arithmetic.
template <arithmetic A, bool Upper, class V>
QBR_INLINE V subtract(V s, V x, V y) {
  if constexpr (!is_complex<V>) return A == arithmetic::plain && Upper ? s - x * y : fma(-x, y, s);
  else if constexpr (A == arithmetic::careful)
    return {fma(-x.im, y.im, fma(-x.re, y.re, s.re)), fma(x.re, y.im, fma(-x.im, y.re, s.im))};
  else if constexpr (Upper) return {s.re - fma(x.re, y.re, x.im * y.im), s.im - fma(-x.re, y.im, x.im * y.re)};
  else return {fma(-x.re, y.re, fma(-x.im, y.im, s.re)), fma(-x.im, y.re, fma(x.re, y.im, s.im))};
}

// d - |y|^2 for the diagonal, whose imaginary part stays.
template <arithmetic A, class V>
QBR_INLINE V subtract_square(V d, V y) {
  if constexpr (!is_complex<V>) return A == arithmetic::plain ? d - y * y : fma(-y, y, d);
  else if constexpr (A == arithmetic::plain) return {d.re - fma(y.re, y.re, y.im * y.im), d.im};
  else return {fma(-y.im, y.im, fma(-y.re, y.re, d.re)), d.im};
}

// The diagonal element from its sum.
template <arithmetic A, class S>
struct pivot {
  using V = typename S::value;
  V sum, diagonal;

  QBR_INLINE explicit pivot(V sum) : sum(sum) {
    if constexpr (!is_complex<V>) diagonal = quotients_of<A, S>::root(sum);
    else if constexpr (A == arithmetic::plain) diagonal = {root(sum.re), real_of<V>{}};
    else diagonal = {quotients<std::is_same_v<typename S::real, float>>::root(sum.re), sum.im};
  }
  // What the column below is multiplied by
  QBR_INLINE V factor() const {
    if constexpr (!is_complex<V>) return quotients_of<A, S>::reciprocal(diagonal);
    else if constexpr (A == arithmetic::plain) return {diagonal.re / sum.re, real_of<V>{}};
    else return scaled_reciprocal(diagonal);
  }
  static QBR_INLINE V multiply(V factor, V x) {
    if constexpr (is_complex<V> && A == arithmetic::plain) return {factor.re * x.re, factor.re * x.im};
    else return product(factor, x);
  }
};

template <arithmetic A, bool Upper, class S, class M>
void factor(M g, int n) {
  using V = typename S::value;
  for (int j = 0; j < n; ++j) {
    auto row = g.from(j, 0);
    V sum = g(j, j);
    for (int k = 0; k < j; ++k) sum = subtract_square<A>(sum, row(0, k));
    pivot<A, S> p(sum);
    g.set(j, j, p.diagonal);
    if (j + 1 == n) break;
    const V factor = p.factor();
    each_sum(g.from(j + 1, j), n - j - 1, j, g.from(j + 1, 0), row, as_it_is, subtract<A, Upper, V>,
             [&](V x) { return p.multiply(factor, x); });
  }
}

// ---- Up to order 5 in the plain arithmetic, unrolled ----

// Element (i, j) less its terms; on the diagonal only the real part counts.
template <class M>
requires(!is_complex<typename M::value>) QBR_INLINE auto small_sum(M g, int i, int j) {
  auto s = g(i, j);
#pragma GCC unroll 6
  for (int k = 0; k < j; ++k) s = fma(-g(i, k), g(j, k), s);
  return s;
}
// Complex ones start with the last term; from three terms on the squares of real and imaginary parts go apart.
template <class M>
requires is_complex<typename M::value> QBR_INLINE auto small_sum(M g, int i, int j) {
  using C = typename M::value;
  using V = real_of<C>;
  C s = g(i, j), x[4], y[4];
#pragma GCC unroll 6
  for (int k = 0; k < j; ++k) x[k] = g(i, k), y[k] = g(j, k);
  if (j < 3) {
#pragma GCC unroll 6
    for (int k = j - 1; k >= 0; --k) s = subtract<arithmetic::plain, false>(s, x[k], y[k]);
    return s;
  }
  if (j == 3) {
    V re = s.re, im = s.im;
#pragma GCC unroll 6
    for (int k = 2; k >= 0; --k) re = fma(-x[k].im, y[k].im, re), im = fma(x[k].re, y[k].im, im);
    return C{re - fma(x[0].re, y[0].re, fma(x[1].re, y[1].re, x[2].re * y[2].re)),
             im - fma(x[0].im, y[0].re, fma(x[1].im, y[1].re, x[2].im * y[2].re))};
  }
  V last = fma(-y[2].im, y[2].im, -(y[3].im * y[3].im)) - fma(y[2].re, y[2].re, fma(y[3].re, y[3].re, -s.re));
  V first = fma(-y[0].im, y[0].im, -(y[1].im * y[1].im)) - fma(y[0].re, y[0].re, y[1].re * y[1].re);
  return C{last + first, s.im};
}

template <int N, class S, class M>
void factor_small(M g) {
  unrolled<N>([&](auto j) {
    pivot<arithmetic::plain, S> p(small_sum(g, j, j));
    g.set(j, j, p.diagonal);
    const auto factor = p.factor();
    unrolled<N - 1 - j>([&](auto i) {
      auto s = small_sum(g, j + 1 + i, j);
      if constexpr (!is_complex<typename S::value> && j == N - 2) g.set(N - 1, j, s / p.diagonal);
      else g.set(j + 1 + i, j, p.multiply(factor, s));
    });
  });
}

template <class T>
void potrf(int layout, int uplo, int n, real_of<T>* ap, int ldap, int* info, int format, int nm) {
  *info = 0;
  each_matrix<T>(layout, format, nm, n, n, ap, ldap, [&](auto kind, auto strip, auto a, int, int) {
    using S = decltype(strip);
    auto run = [&]<bool Upper>(std::bool_constant<Upper>, auto g) {
      if constexpr (kind() == arithmetic::plain)
        if (unrolled_order<5>(n, [&](auto n) { factor_small<n, S>(g); })) return;
      factor<kind(), Upper, S>(g, n);
    };
    if (uplo == upper) run(std::true_type{}, a.transposed());
    else run(std::false_type{}, a);
  });
}

#define EXPORT_CHOLESKY(p, T)                                                                                \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##potrf_compact_ps(const int* layout, const int* uplo, const int* n, \
                                                           real_of<T>* ap, const int* ldap, int* info,       \
                                                           const int* format, const int* nm) {               \
    potrf<T>(*layout, *uplo, *n, ap, *ldap, info, *format, *nm);                                             \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_CHOLESKY)

}  // namespace
}  // namespace qbr::compact
