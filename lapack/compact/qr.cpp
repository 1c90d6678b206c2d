// A = Q * R by Householder reflectors H = I - tau * v * v^H, one column after the other: R on and above the diagonal, v
// below it without its leading 1. A lane whose column needs no reflector gets tau = 0 and keeps the column.
#include "lapack/compact/batch.h"

namespace qbr::compact {
namespace {

template <arithmetic A, class S>
struct reflector {
  using V = typename S::value;
  using R = typename S::part;
  using Q = quotients_of<A, S>;
  static constexpr bool plain = A == arithmetic::plain;

  mask_of<R> none;  // lanes without a reflector
  V diagonal, tau;
  V divisor;  // of the column below; complex: its reciprocal

  // squares: the sum below the diagonal element alpha
  QBR_INLINE reflector(V alpha, R squares) {
    const R zero{}, one = zero + 1;
    R norm = Q::root(squares), re, im = zero;
    if constexpr (is_complex<V>) re = alpha.re, im = alpha.im;
    else re = alpha;
    none = (norm == zero) & (im == zero);
    R length = plain ? plain_length(alpha, norm, squares) : scaled_length(alpha, norm);
    R beta = plain ? -with_sign(length, re) : re >= zero ? -magnitude(length) : magnitude(length);
    // No lane divides by a zero that it does not mean.
    R by = none ? one : beta;
    R tau_re = none ? zero : Q::quotient(beta - re, by);
    if constexpr (is_complex<V>) {
      tau = {tau_re, none ? zero : Q::quotient(-im, by)};
      diagonal = {none ? re : beta, none ? im : zero};
      V d{none ? one : re - beta, none ? zero : im};
      divisor = plain ? plain_reciprocal(d) : scaled_reciprocal(d);
    } else {
      tau = tau_re;
      diagonal = none ? alpha : beta;
      divisor = none ? one : re - beta;
    }
  }

  QBR_INLINE V scale(V x) const {
    if constexpr (is_complex<V>) {
      V y = plain ? product(x, divisor) : product(divisor, x);
      return {none ? x.re : y.re, none ? x.im : y.im};
    } else {
      return none ? x : Q::quotient(x, divisor);
    }
  }

 private:
  // |(alpha, column)| from squares, and from quotients by the largest part.
  static QBR_INLINE R plain_length(V alpha, R norm, R squares) {
    if constexpr (is_complex<V>) return root(fma(norm, norm, fma(alpha.re, alpha.re, alpha.im * alpha.im)));
    else return root(fma(alpha, alpha, squares));
  }
  static QBR_INLINE R scaled_length(V alpha, R norm) {
    const R zero{}, one = zero + 1;
    norm = magnitude(norm);
    if constexpr (is_complex<V>) {
      R re = magnitude(alpha.re), im = magnitude(alpha.im);
      R most = re > im ? re : im;
      most = most > norm ? most : norm;
      R by = most == zero ? one : most;
      R x = Q::quotient(re, by), y = Q::quotient(im, by), z = Q::quotient(norm, by);
      return most == zero ? re + im + norm : most * Q::root(fma(z, z, fma(x, x, y * y)));
    } else {
      R size = magnitude(alpha), most = size > norm ? size : norm, least = size < norm ? size : norm;
      R ratio = Q::quotient(least, least == zero ? one : most);
      return least == zero ? most : most * Q::root(fma(ratio, ratio, one));
    }
  }
};

// The steps of a reflector, each rounded as its arithmetic asks.
template <arithmetic A, class S>
struct steps {
  using V = typename S::value;
  using R = typename S::part;
  static constexpr bool plain = A == arithmetic::plain;

  static QBR_INLINE R add_square(R sum, V x) {
    if constexpr (!is_complex<V>) return plain ? sum + x * x : fma(x, x, sum);
    else if constexpr (plain) return sum + fma(x.re, x.re, x.im * x.im);
    else return S::whole ? fma(x.re, x.re, fma(x.im, x.im, sum)) : fma(x.im, x.im, fma(x.re, x.re, sum));
  }
  // w + v * conj(x)
  static QBR_INLINE V add_to_dot(V w, V x, V v) {
    if constexpr (!is_complex<V>) return plain ? w + v * x : fma(x, v, w);
    else return w + (plain ? product(conj(x), v) : product(v, conj(x)));
  }
  // -conj(tau) * conj(w), the factor of v
  static QBR_INLINE V factor(V tau, V w) {
    if constexpr (!is_complex<V>) return -tau * w;
    else return plain ? product(-conj(tau), conj(w)) : product(conj(w), -conj(tau));
  }
  static QBR_INLINE V update(V x, V v, V factor) {
    if constexpr (!is_complex<V>) return fma(v, factor, x);
    else return plain ? add_product(x, factor, v) : x + product(factor, v);
  }
};

// The reflector of v and tau times the columns behind v
template <arithmetic A, class S, class M, class W>
void apply_by_columns(M right, int rows, int columns, M v, typename S::value tau, W dots) {
  using V = typename S::value;
  using step = steps<A, S>;
  each_sum(
      dots, columns, rows, right.transposed(), v.transposed(), [](V) { return V{}; }, step::add_to_dot, as_it_is);
  for (int c = 0; c < columns; ++c) {
    V f = step::factor(tau, dots(c, 0));
    for (int i = 0; i < rows; ++i) right.set(i, c, step::update(right(i, c), v(i, 0), f));
  }
}

// The same for longer columns of matrices that are stored by rows: on the way down a column, a first-level cache soon
// has no place for elements that are a power of two apart.
template <arithmetic A, class S, class M, class W>
void apply_by_rows(M right, int rows, int columns, M v, typename S::value tau, W dots) {
  using V = typename S::value;
  using step = steps<A, S>;
  for (int i = 0; i < rows; i += 4)
    each_sum(
        dots, columns, std::min(4, rows - i), right.from(i, 0).transposed(), v.from(i, 0).transposed(),
        [=](V sum) { return i == 0 ? V{} : sum; }, step::add_to_dot, as_it_is);
  for (int c = 0; c < columns; ++c) dots.set(c, 0, step::factor(tau, dots(c, 0)));
  for (int i = 0; i < rows; ++i) {
    const V vi = v(i, 0);
    auto row = right.from(i, 0);
    for (int c = 0; c < columns; ++c) row.set(0, c, step::update(row(0, c), vi, dots(c, 0)));
  }
}

template <arithmetic A, class S, class M, class W>
void factor(M a, int m, int n, W tau, W dots) {
  using V = typename S::value;
  for (int j = 0; j < std::min(m, n); ++j) {
    auto v = a.from(j, j);
    int rows = m - j, columns = n - j - 1;
    typename S::part squares{};
    for (int i = 1; i < rows; ++i) squares = steps<A, S>::add_square(squares, v(i, 0));
    // A last real number needs no reflector: its square could leave the range for nothing.
    const bool kept = !is_complex<V> && rows == 1;
    const V first = v(0, 0);
    reflector<A, S> h(kept ? V{} : first, squares);
    for (int i = 1; i < rows; ++i) v.set(i, 0, h.scale(v(i, 0)));
    tau.set(j, 0, h.tau);

    v.set(0, 0, in_all_lanes<V>(element<typename S::number>(1)));
    auto right = a.from(j, j + 1);
    const bool by_rows = !std::is_same_v<decltype(a.across), int>;
    if (by_rows && rows > 8) apply_by_rows<A, S>(right, rows, columns, v, h.tau, dots);
    else apply_by_columns<A, S>(right, rows, columns, v, h.tau, dots);
    v.set(0, 0, kept ? first : h.diagonal);
  }
}

template <class T>
void geqrf(int layout, int m, int n, real_of<T>* ap, int ldap, real_of<T>* tau, real_of<T>* work, int lwork, int* info,
           int format, const int* nm) {
  *info = 0;
  *work = work_size<T>(format, n);
  if (lwork == -1) return;
  operand<real_of<T>> scalars{tau, std::min(m, n), 1}, scratch{work, 0, 0};
  each_matrix<T>(layout, format, *nm, m, n, ap, ldap, [&](auto kind, auto strip, auto a, int pack, int lane) {
    factor<kind(), decltype(strip)>(a, m, n, scalars.columns(strip, pack, lane), scratch.columns(strip, 0, lane));
  });
}

#define EXPORT_QR(p, T)                                                                                \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##geqrf_compact_ps(                                            \
      const int* layout, const int* m, const int* n, real_of<T>* ap, const int* ldap, real_of<T>* tau, \
      real_of<T>* work, const int* lwork, int* info, const int* format, const int* nm) {               \
    geqrf<T>(*layout, *m, *n, ap, *ldap, tau, work, *lwork, info, *format, nm);                        \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_QR)

}  // namespace
}  // namespace qbr::compact
