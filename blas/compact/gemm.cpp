// C := alpha * op(A) * op(B) + beta * C for the full packs of a batch.
//
// Strips of a whole vector and smaller ones have roundings of their own.
#include "blas/compact/pack.h"
#include "blas/compact/scaling.h"
#include "blas/strided_parts.h"
#include "frame/export.h"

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

// The same element of matrices from several packs that are smaller than a vector
template <class T, int Width>
struct packs_together {
  using real = real_of<T>;
  static constexpr int lanes = full_lanes<real>, count = lanes / Width;
  using part = vec<real, lanes>;
  using value = complex<part>;
  static constexpr bool whole = false;

  real* first;
  int down, across, apart;

  packs_together() = default;
  // `count` packs, or one in all places
  packs_together(operand<real> x, bool turned, int pack, bool several) {
    const int element = 2 * Width, line = element * x.ld;
    first = x.first + pack * line * x.lines;
    down = turned ? line : element, across = turned ? element : line;
    apart = several ? line * x.lines : 0;
  }

  QBR_INLINE value operator()(int i, int j) const {
    const real* p = first + i * down + j * across;
    if constexpr (Width == 1) return load_parts_strided<lanes>((const T*)p, apart / 2);
    else {
      auto both = [p, apart = apart](int from) { return join(load<Width>(p + from), load<Width>(p + from + apart)); };
      return {both(0), both(Width)};
    }
  }
  QBR_INLINE void set(int i, int j, value x) const {
    real* p = first + i * down + j * across;
    if constexpr (Width == 1) store_parts_strided((T*)p, apart / 2, x);
    else {
      store(p, lower_half(x.re)), store(p + Width, lower_half(x.im));
      store(p + apart, upper_half(x.re)), store(p + apart + Width, upper_half(x.im));
    }
  }
};

// Packs smaller than a vector add up all depths apart from C: in as many sums as a vector has lanes, then half to half,
// and the depths that are left one by one, with a product of another rounding.
template <conjugated K, class S, class R, class A, class B>
QBR_INLINE typename S::value sum_of_depths(const matrix_product<complex<R>>& p, A a, B b, int i, int j) {
  using V = typename S::value;
  constexpr int several = full_lanes<R>;
  const V alpha = in_all_lanes<V>(p.alpha);
  const int in_blocks = p.k / several * several;
  V total{};
  if (in_blocks > 0) {
    // One sum after the other, so that it is in registers.
    auto sum_from = [&](int first) QBR_ALWAYS_INLINE {
      V sum{};
      for (int l = first; l < in_blocks; l += several) {
        auto term = multiply_depth<K>(a(i, l), b(l, j));
        sum = product(alpha, V{term.re, term.im}) + sum;
      }
      return sum;
    };
    V half[2];
    for (int first = 0; first < 2; ++first) {
      half[first] = sum_from(first) + sum_from(first + several / 2);
      if (several == 8) half[first] = half[first] + (sum_from(first + 2) + sum_from(first + 6));
    }
    total = half[0] + half[1];
  }
  // conj(x) * y, whose signs come in after all rounding: so it is the same number in every rounding mode.
  auto conj_times = [](V x, V y) { return V{fma(x.re, y.re, x.im * y.im), fms(x.re, y.im, x.im * y.re)}; };
  for (int l = in_blocks; l < p.k; ++l) {
    const V x = a(i, l), y = b(l, j);
    if (K == conjugated::both || (K == conjugated::b && turns(p.transa))) {
      const V term = conj_times(alpha, K == conjugated::both ? product(y, x) : conj_times(x, y));
      total = {total.re + term.re, total.im - term.im};
    } else {
      const V term = K == conjugated::none ? product(y, x) : K == conjugated::a ? conj_times(x, y) : conj_times(y, x);
      total = product(alpha, term) + total;
    }
  }
  return total;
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

template <int Width, class T, class R>
__attribute__((flatten, noinline)) void multiply_small_packs(const matrix_product<T>& p, operand<R> a, operand<R> b,
                                                             operand<R> c, bool turned_a, bool turned_b, int packs) {
  using some = packs_together<T, Width>;
  for (int i = 0; i < packs;) {
    const bool several = packs - i >= some::count;
    multiply(some{}, p, some(a, turned_a, i, several), some(b, turned_b, i, several), some(c, false, i, several));
    i += several ? some::count : 1;
  }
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
  auto read = [](const real_of<T>* first) { return const_cast<real_of<T>*>(first); };
  operand<real_of<T>> A{read(a), lda, ta ? m : k}, B{read(b), ldb, tb ? k : n}, C{c, ldc, n};
  auto multiply_strip = [&](auto strip, int pack, int lane) {
    auto b = tb ? B.rows(strip, pack, lane).generic() : B.columns(strip, pack, lane).generic();
    auto c = C.columns(strip, pack, lane);
    if (ta) multiply(strip, p, A.rows(strip, pack, lane), b, c);
    else multiply(strip, p, A.columns(strip, pack, lane), b, c);
  };
  if constexpr (!is_complex<T>) {
    full_packs<T>(format, nm, multiply_strip);
  } else if (!full_wide_packs<T>(format, nm, multiply_strip)) {
    constexpr int half = full_lanes<real_of<T>> / 2;
    if (format == format_128) multiply_small_packs<half>(p, A, B, C, ta, tb, nm / half);
    else multiply_small_packs<1>(p, A, B, C, ta, tb, nm);
  }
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
