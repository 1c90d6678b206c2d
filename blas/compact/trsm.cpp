// op(A) * X = alpha * B or X * op(A) = alpha * B for the full packs of a batch, with X in the place of B.
//
// Every case is L * X = B with L lower triangular, row after row of X: steps between elements turn the operands, and
// run backwards where the triangle is the upper one.
#include "blas/compact/arithmetic.h"
#include "blas/compact/pack.h"
#include "blas/compact/scaling.h"
#include "frame/export.h"

namespace qbr::compact {
namespace {

template <class T>
struct triangular_system {
  int unknowns, right_sides;
  bool transposed_a, lower_a, unit;  // after the exchange of rows and columns in a row-major call
  scaling<T> alpha;
};

// y - a * x, with a conjugated or not.
template <bool Conjugated, class S, class V>
QBR_INLINE V subtract(V y, V a, V x) {
  if constexpr (!is_complex<V>) {
    return fma(-a, x, y);
  } else if constexpr (std::is_same_v<typename S::real, float> && S::whole) {
    if constexpr (!Conjugated) return subtract_product(y, a, x);
    else return {fma(-a.re, x.re, -fma(a.im, x.im, -y.re)), fma(-a.re, x.im, fma(a.im, x.re, y.im))};
  } else {
    if constexpr (Conjugated) a = conj(a);
    return {fma(a.im, x.im, -fma(a.re, x.re, -y.re)), fma(-a.im, x.re, -fma(a.re, x.im, -y.im))};
  }
}

// Divides by the diagonal element d: each number with A on the left, by one reciprocal with A on the right.
template <bool Left, bool Conjugated, class S, class V>
QBR_INLINE auto division_by(V d, [[maybe_unused]] bool transposed_a) {
  if constexpr (!is_complex<V>) {
    if constexpr (Left) return [=](V x) { return x / d; };
    else return [r = 1 / d](V x) { return r * x; };
  } else {
    using Q = quotients<std::is_same_v<typename S::real, float> && S::whole>;
    auto square = fma(d.re, d.re, d.im * d.im);
    auto over_square = [=](V x) { return V{Q::quotient(x.re, square), Q::quotient(x.im, square)}; };
    V factor = Conjugated ? d : conj(d);
    if constexpr (!Left) return [r = over_square(factor)](V x) { return product(r, x); };
    else
      return [=](V x) {
        V y = product(factor, x);
        if (!S::whole && !Conjugated && transposed_a) y.re = fma(d.im, x.im, d.re * x.re);
        return over_square(y);
      };
  }
}

// l is lower triangular, x(t, r) unknown t of right side r.
template <bool Left, bool Conjugated, class T, class S, class X>
void substitute(const triangular_system<T>& p, matrix<S> l, X x) {
  using V = typename S::value;
  // X * A = B comes upon the columns of A in their own order, whatever the triangle.
  bool by_columns = !Left && !p.transposed_a;
  for (int t = 0; t < p.unknowns; ++t) {
    auto row = x.from(t, 0).transposed(), solved = x.transposed();
    auto factors = l.from(t, 0);
    if (by_columns && p.lower_a) {
      solved = x.upside_down(t).transposed();
      factors = factors.transposed().upside_down(t).transposed();
    }
    auto divide = division_by<Left, Conjugated, S>(p.unit ? in_all_lanes<V>(element<T>(1)) : l(t, t), p.transposed_a);
    auto finish = [&](V x) { return p.unit ? x : divide(x); };
    if (is_complex<T> || !S::whole || !by_columns || p.lower_a) {
      auto add = [](V y, V x, V a) { return subtract<Conjugated, S>(y, a, x); };
      each_sum(row, p.right_sides, t, solved, factors, p.alpha, add, finish);
      continue;
    }
    // Here whole vectors add up four products before they subtract them.
    if constexpr (!is_complex<T>) {
      auto subtract_some = [&]<int N>(lane_count<N>, int s) {
        each_partial_sum<N>(row, p.right_sides, x.from(s, 0).upside_down(N).transposed(),
                            factors.from(0, s).transposed().upside_down(N).transposed(),
                            [](V y, V sum) { return y - sum; });
      };
      for (int r = 0; r < p.right_sides; ++r) row.set(r, 0, p.alpha(row(r, 0)));
      int s = 0;
      for (; t - s >= 4; s += 4) subtract_some(lane_count<4>{}, s);
      if (t & 2) subtract_some(lane_count<2>{}, s);
      if (t & 1) subtract_some(lane_count<1>{}, t - 1);
      for (int r = 0; r < p.right_sides; ++r) row.set(r, 0, finish(row(r, 0)));
    }
  }
}

template <class T>
void trsm(int layout, int side, int uplo, int transa, int diag, int m, int n, T alpha, const real_of<T>* a, int lda,
          real_of<T>* b, int ldb, int format, int nm) {
  bool by_rows = layout == row_major;
  if (by_rows) std::swap(m, n);
  bool on_left = side == (by_rows ? right : left), lower_a = uplo == (by_rows ? upper : lower);
  bool conjugated = is_complex<T> && transa == conjugate_transposed;
  bool transposed_a = transa == transposed || transa == conjugate_transposed;
  bool solves = !is_zero(alpha) && (transa == not_transposed || transposed_a) && (diag == unit || diag == non_unit);
  int order = on_left ? m : n;
  if (m <= 0 || n <= 0 || ldb < m || (solves && lda < order)) return;

  triangular_system<T> p{order, on_left ? n : m, transposed_a, lower_a, diag == unit, scaling(alpha)};
  operand<const real_of<T>> A{a, lda, order};
  operand<real_of<T>> B{b, ldb, n};
  bool turned = on_left == transposed_a;
  full_packs<T>(format, nm, [&](auto strip, int pack, int lane) {
    auto x = B.columns(strip, pack, lane);
    if (!solves) {
      for (int j = 0; j < n; ++j)
        for (int i = 0; i < m; ++i) x.set(i, j, p.alpha(x(i, j)));
      return;
    }
    auto l = A.columns(strip, pack, lane).generic();
    if (turned) l = l.transposed();
    auto solve = [&]<bool Left>(std::bool_constant<Left>, auto x) {
      if (turned == lower_a) {  // an upper triangle, seen from its last element
        l = l.upside_down(order).transposed().upside_down(order).transposed();
        x = x.upside_down(order);
      }
      if constexpr (is_complex<T>)
        if (conjugated) return substitute<Left, true>(p, l, x);
      substitute<Left, false>(p, l, x);
    };
    if (on_left) solve(std::true_type{}, x.generic());
    else solve(std::false_type{}, x.transposed());
  });
}

#define EXPORT_TRSM(p, T)                                                                                              \
  QBR_EXPORT void qbr_blas_avx2_x##p##trsm_compact(int layout, int side, int uplo, int transa, int diag, int m, int n, \
                                                   T alpha, const real_of<T>* a, int lda, real_of<T>* b, int ldb,      \
                                                   int format, int nm) {                                               \
    trsm(layout, side, uplo, transa, diag, m, n, alpha, a, lda, b, ldb, format, nm);                                   \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_TRSM)

}  // namespace
}  // namespace qbr::compact
