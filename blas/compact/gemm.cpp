// C := alpha * op(A) * op(B) + beta * C for the full packs of a batch.
//
// Strips of a whole vector and smaller ones have roundings of their own.
#include "blas/compact/exports.h"
#include "blas/compact/pack.h"
#include "blas/compact/scaling.h"

namespace qbr::compact {
namespace {

inline bool turns(int trans) {
  return trans == transposed || trans == conjugate_transposed;
}

// A call column by column: a row-major one is its transpose, with m and n, A and B exchanged.
template <class T>
struct matrix_product {
  int m, n, k;
  int transa, transb;
  T alpha;
  scaling<T> beta;
};

template <class S, class R, class A, class B, class C>
void multiply(S, const matrix_product<R>& p, A a, B b, C c) {
  using V = typename S::value;
  V alpha = in_all_lanes<V>(p.alpha);
  auto add = [&](V x, V a, V b) {
    if constexpr (S::whole) return fma(a, alpha * b, x);
    else return fma(b, alpha * a, x);
  };
  if (!S::whole || !turns(p.transa) || turns(p.transb)) {
    for (int j = 0; j < p.n; ++j) each_sum(c.from(0, j), p.m, p.k, a, b.from(0, j).transposed(), p.beta, add, as_it_is);
    return;
  }
  // Where A alone is transposed, the products of four depths are added up before alpha comes in, the last one first.
  for (int j = 0; j < p.n; ++j) {
    auto x = c.from(0, j);
    auto y = b.from(0, j).transposed();
    auto add_sum = [&](V x, V sum) { return fma(alpha, sum, x); };
    for (int i = 0; i < p.m; ++i) x.set(i, 0, p.beta(x(i, 0)));
    int l = 0;
    if (p.k <= 0) continue;
    for (; p.k - l >= 4; l += 4) each_partial_sum<4>(x, p.m, a.from(0, l), y.from(0, l), add_sum);
    if (p.k & 2) each_partial_sum<2>(x, p.m, a.from(0, l), y.from(0, l), add_sum);
    if (p.k & 1) each_sum(x, p.m, 1, a.from(0, p.k - 1), y.from(0, p.k - 1), as_it_is, add, as_it_is);
  }
}

// ---- Complex matrices ----

enum class conjugated { none, a, b, both };

// The product of one depth. With a conjugated factor the opposite of the imaginary part is a step of its own: another
// sign for a zero than by turning it.
template <class V>
struct depth_product {
  V re, im, minus_im;
};
template <conjugated K, class V>
QBR_INLINE depth_product<V> multiply_depth(complex<V> a, complex<V> b) {
  if constexpr (K == conjugated::none) {
    auto p = product(b, a);
    return {p.re, p.im, V{}};
  } else if constexpr (K == conjugated::b) {
    return multiply_depth<conjugated::a>(b, a);
  } else {
    V cross = a.re * b.im;
    if constexpr (K == conjugated::a)
      return {fma(b.im, a.im, a.re * b.re), fma(-a.im, b.re, cross), fma(a.im, b.re, -cross)};
    else return {fma(b.re, a.re, -(a.im * b.im)), fma(-a.im, b.re, -cross), fma(a.im, b.re, cross)};
  }
}

template <conjugated K, class V>
QBR_INLINE complex<V> add_depth(complex<V> x, depth_product<V> p, complex<V> alpha) {
  constexpr bool one = K == conjugated::a || K == conjugated::b;
  return {K == conjugated::none ? fma(p.re, alpha.re, -fma(p.im, alpha.im, -x.re))
                                : fma(alpha.im, p.minus_im, fma(p.re, alpha.re, x.re)),
          one ? fma(alpha.im, p.re, fma(alpha.re, p.im, x.im)) : fma(p.im, alpha.re, fma(alpha.im, p.re, x.im))};
}

// Smaller strips add up all depths apart from C: in as many sums as a vector has lanes, then half to half, and the
// depths that are left one by one, with a product of another rounding.
template <conjugated K, class S, class R, class A, class B>
typename S::value sum_of_depths(const matrix_product<complex<R>>& p, A a, B b, int i, int j) {
  using V = typename S::value;
  constexpr int several = full_lanes<R>;
  V alpha = in_all_lanes<V>(p.alpha), sum[several] = {};
  int l = 0;
  for (; p.k - l >= several; l += several)
    for (int s = 0; s < several; ++s) {
      auto term = multiply_depth<K>(a(i, l + s), b(l + s, j));
      sum[s] = product(alpha, V{term.re, term.im}) + sum[s];
    }
  for (int half = several / 2; half > 0; half /= 2)
    for (int s = 0; s < half; ++s) sum[s] = sum[s] + sum[s + half];
  for (; l < p.k; ++l) {
    V x = a(i, l), y = b(l, j), term;
    if constexpr (K == conjugated::none) term = product(y, x);
    else if constexpr (K == conjugated::a) term = product(conj(x), y);
    else if constexpr (K == conjugated::both) term = conj(product(y, x));
    else term = turns(p.transa) ? conj(product(conj(x), y)) : product(conj(y), x);
    sum[0] = product(alpha, term) + sum[0];
  }
  return sum[0];
}

template <conjugated K, class S, class R, class A, class B, class C>
void multiply_case(S, const matrix_product<complex<R>>& p, A a, B b, C c) {
  using V = typename S::value;
  if constexpr (S::whole) {
    V alpha = in_all_lanes<V>(p.alpha);
    auto add = [&](V x, V a, V b) { return add_depth<K>(x, multiply_depth<K>(a, b), alpha); };
    for (int j = 0; j < p.n; ++j) each_sum(c.from(0, j), p.m, p.k, a, b.from(0, j).transposed(), p.beta, add, as_it_is);
  } else {
    for (int j = 0; j < p.n; ++j)
      for (int i = 0; i < p.m; ++i) {
        V x = p.beta(c(i, j));
        c.set(i, j, p.k > 0 ? sum_of_depths<K, S>(p, a, b, i, j) + x : x);
      }
  }
}

template <class S, class R, class A, class B, class C>
void multiply(S strip, const matrix_product<complex<R>>& p, A a, B b, C c) {
  bool conjugates_a = p.transa == conjugate_transposed, conjugates_b = p.transb == conjugate_transposed;
  if (conjugates_a && conjugates_b) multiply_case<conjugated::both>(strip, p, a, b, c);
  else if (conjugates_a) multiply_case<conjugated::a>(strip, p, a, b, c);
  else if (conjugates_b) multiply_case<conjugated::b>(strip, p, a, b, c);
  else multiply_case<conjugated::none>(strip, p, a, b, c);
}

// ----

template <class T>
void gemm(int layout, int transa, int transb, int m, int n, int k, T alpha, const real_of<T>* a, int lda,
          const real_of<T>* b, int ldb, T beta, real_of<T>* c, int ldc, int format, int nm) {
  if (layout == row_major) {
    std::swap(m, n);
    std::swap(transa, transb);
    std::swap(a, b);
    std::swap(lda, ldb);
  }
  matrix_product<T> p{m, n, k, transa, transb, alpha, scaling(beta)};
  bool ta = turns(transa), tb = turns(transb);
  if (m <= 0 || n <= 0 || ldc < m || (k <= 0 && p.beta.keeps())) return;
  if (k > 0 && (lda < (ta ? k : m) || ldb < (tb ? n : k))) return;
  operand<const real_of<T>> A{a, lda, ta ? m : k}, B{b, ldb, tb ? k : n};
  operand<real_of<T>> C{c, ldc, n};
  full_packs<T>(format, nm, [&](auto strip, int pack, int lane) {
    auto b = tb ? B.rows(strip, pack, lane).generic() : B.columns(strip, pack, lane).generic();
    auto c = C.columns(strip, pack, lane);
    if (ta) multiply(strip, p, A.rows(strip, pack, lane), b, c);
    else multiply(strip, p, A.columns(strip, pack, lane), b, c);
  });
}

#define EXPORT_GEMM(p, T)                                                                                              \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemm_compact(int layout, int transa, int transb, int m, int n, int k, T alpha,   \
                                                   const real_of<T>* a, int lda, const real_of<T>* b, int ldb, T beta, \
                                                   real_of<T>* c, int ldc, int format, int nm) {                       \
    gemm(layout, transa, transb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc, format, nm);                            \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_GEMM)

}  // namespace
}  // namespace qbr::compact
