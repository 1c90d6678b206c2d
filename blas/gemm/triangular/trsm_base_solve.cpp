/*
 * Solves one diagonal block of a triangular system in place in B, mainly by substitution on a
 * packed copy of the triangle. trsm_base_solve cuts B into whole pieces for solve_pieces and
 * leaves the edges to trsm_direct. solve_pieces packs the factor into `work`, then sets the
 * diagonal, then substitutes, and needs that order. A solve from the right runs as the transposed
 * system from the left.
 */
#include "blas/gemm/kernels/kernel_set.h"
#include "blas/gemm/kernels/panel.h"
#include "blas/gemm/triangular/substitution.h"
#include "blas/gemm/triangular/trsm_driver.h"
#include "blas/gemm/whole_operation.h"
#include "blas/turned_copy.h"

namespace qbr::gemm {

namespace {

// The left factor of a system: its negative, packed in groups of rows, with what finishes an unknown on the diagonal.
template <class T>
struct packed_triangle {
  bool upper;
  int order;
  T* factors;

  void pack(view v, const T* a, int lda) const {
    auto run = pack_triangular<T, side::left, triangle::lower>;
    if (upper) run = pack_triangular<T, side::left, triangle::upper>;
    run(v, order, order, a, lda, 0, element<T>(-1), factors);
  }
  template <class F>
  void set_diagonal(F value) const {
    // A group begins at first * order and holds `rows` numbers for each step, so the pivot of
    // unknown i lies i steps in. With order 8 and groups of 4, i = 5 gives 4 * 8 + 5 * 4 + 1 = 53.
    for_each_group<precision<T>.mr>(order, [&](int rows, int first) {
      for (int i = first; i < first + rows; ++i) factors[first * order + i * rows + i - first] = value(i);
    });
  }

  // The lines of unknown i begin at x + i * step.
  template <class Finish>
  void solve(int lines, T* x, int step, Finish finish) const {
    auto downwards = [&](auto rows, int i) { substitute<rows, 1>(i, factors + i * order, lines, x, step, finish); };
    auto upwards = [&](auto rows, int i) {
      // Backwards, the walk starts at the last number of the group and the last unknown, with
      // order - end unknowns solved already.
      const int end = i + rows;
      substitute<rows, -1>(order - end, factors + end * order - 1, lines, x + (order - 1) * step, -step, finish);
    };
    constexpr int mr = precision<T>.mr;
    if (upper) for_each_group_backwards<mr>(order, upwards);
    else for_each_group<mr>(order, downwards);
  }
};

// Solves for `order` unknowns in `lines` lines, both whole pieces.
template <class T>
void solve_pieces(side s, bool upper, view v, bool unit, bool subnormal, int order, int lines, const T* a, int lda,
                  T* b, int ldb, T* work) {
  const bool left = s == side::left;
  const packed_triangle<T> triangle{upper, order, work};
  // On the right the system stands transposed.
  triangle.pack(left ? v : v == view::n ? view::t : view::n, a, lda);
  // The transpose of a conjugate transpose is the plain conjugate, so A is packed as it stands and
  // conjugated here. set_diagonal comes later and conjugates its pivots itself.
  if constexpr (is_complex<T>)
    if (!left && v == view::c)
      for (int i = 0; i < order * order; ++i) work[i] = conj(work[i]);

  auto solve = [=](auto finish) {
    T* turned = work + order * order;
    auto same = [](auto x) { return x; };
    for (int l = 0; l < lines; l += lines_at_once) {
      const int count = std::min(lines_at_once, lines - l);
      if (left) {
        // Turning puts the values of one unknown side by side, as they already lie in the rows of
        // B when solving from the right. The copy sits behind the order * order factors.
        copy_turned(count, order, b + l * ldb, ldb, same, turned, lines_at_once);
        triangle.solve(count, turned, lines_at_once, finish);
        copy_turned(order, count, turned, lines_at_once, same, b + l * ldb, ldb);
      } else {
        triangle.solve(count, b + l, ldb, finish);
      }
    }
  };
  auto pivot = [=](int i) { return a[i * (lda + 1)]; };
  if constexpr (!is_complex<T>) {
    // A subnormal pivot is stored as it is and divided by; other pivots are inverted once and
    // multiplied.
    triangle.set_diagonal([=](int i) { return unit ? 1 : subnormal ? pivot(i) : 1 / pivot(i); });
    if (subnormal) solve([](const T* d, auto y) { return y / *d; });
    else solve([](const T* d, auto y) { return *d * y; });
  } else if (unit) {
    solve([](const T*, auto y) { return y; });
  } else {
    triangle.set_diagonal([=](int i) {
      T d = pivot(i), one{1, 0};
      if (v == view::c) d.im = 0 - d.im;
      return std::is_same_v<real_of<T>, float> ? quotient(one, d) : quotient_by_reciprocal(one, d);
    });
    solve([](const T* d, auto y) { return rounded_product(broadcast<lanes_of<decltype(y)>>(*d), y); });
  }
}

}  // namespace

template <class T>
void trsm_base_solve(side s, triangle u, view v, bool unit, int m, int n, const T* a, int lda, T* b, int ldb, T* work) {
  // `upper` means that the last unknown is solved first. A lower A seen transposed is upper from
  // the left, but not from the right.
  const bool left = s == side::left, upper = left == ((u == triangle::upper) == (v == view::n));
  const bool subnormal = !unit && has_subnormal_diagonal(left ? m : n, a, lda);
  const T one = element<T>(1);
  auto solve_directly = [=](int m, int n, const T* a, T* b) {
    if (m > 0 && n > 0) trsm_direct(s, u, v, unit, m, n, one, a, lda, b, ldb);
  };
  if (is_complex<T> && subnormal) return solve_directly(m, n, a, b);
  if (!left) {
    const int rows = m - m % precision<T>.solve_lines;
    if (rows > 0) solve_pieces(s, upper, v, unit, subnormal, n, rows, a, lda, b, ldb, work);
    return solve_directly(m - rows, n, a, b + rows);
  }

  // If m = 13 and solve_unknowns were 4, rest would be 1: an upper system solves rows 1 to 12 and
  // then row 0, a lower one rows 0 to 11 and then row 12.
  const int cols = n - n % precision<T>.solve_lines, rest = m % precision<T>.solve_unknowns, order = m - rest;
  // The rows that are solved first, and the rest
  const int first = upper ? rest : 0, last = upper ? 0 : order;
  if (order > 0 && cols > 0) {
    solve_pieces(s, upper, v, unit, subnormal, order, cols, a + first * (lda + 1), lda, b + first, ldb, work);
    // The rest may be solved only after the known unknowns, times this part of op(A), are taken
    // out of it.
    const T* link = v == view::n ? a + last + first * lda : a + first + last * lda;
    if (rest > 0) gemm_direct(v, view::n, rest, cols, order, -one, link, lda, b + first, ldb, one, b + last, ldb);
  }
  solve_directly(rest, cols, a + last * (lda + 1), b + last);
  solve_directly(m, n - cols, a, b + cols * ldb);
}

#define INSTANTIATE(p, T) \
  template void trsm_base_solve(side, triangle, view, bool, int, int, const T*, int, T*, int, T*);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
