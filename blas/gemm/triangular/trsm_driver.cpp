/*
 * Solves triangular systems of larger order by blocks, in place in B. trsm_driver scales B by
 * alpha, cuts its independent lines into pieces and hands each to block_solve::run. That solves a
 * diagonal block, by itself with smaller blocks or by trsm_base_solve, and subtracts its share
 * from the unsolved part with gemm before going on. All base solves share one work area.
 */
#include "blas/gemm/triangular/trsm_driver.h"

#include <algorithm>

#include "blas/gemm/drivers/drivers.h"
#include "blas/gemm/level3.h"
#include "blas/gemm/scale.h"
#include "blas/gemm/whole_operation.h"
#include "frame/core.h"

namespace qbr::gemm {

namespace {

// A size in doubles, as many bytes in elements of another type.
template <class T>
constexpr int scaled_size(int doubles) {
  // 256 doubles are 2048 bytes, which makes 512 floats or 128 elements of complex<double>.
  return doubles * 8 / int(sizeof(T));
}

// Orders of the diagonal blocks, and of the smaller ones inside them.
struct block_orders {
  int outer, inner;
};

template <class T>
block_orders blocks_for(side s, int m, int n) {
  constexpr auto size = scaled_size<T>;
  const int order = s == side::left ? m : n;
  if (order < size(256)) return {size(256), size(256)};
  if (order < size(s == side::left ? 4096 : 512)) return {size(128), size(128)};
  if (s == side::right && (order < size(2048) || (order < size(4096) && m < size(200)))) return {size(128), size(32)};
  return {size(512), size(128)};
}

template <class T>
struct block_solve {
  side s;
  triangle u;
  view v;
  bool unit;
  int lda, ldb, inner;
  T* work;

  // `order` unknowns, each with `others` values, in blocks of that size.
  void run(int size, int order, int others, const T* a, T* b) const {
    const bool left = s == side::left, backwards = left == ((u == triangle::upper) == (v == view::n));
    const int step = left ? 1 : ldb;
    for (int solved = 0; solved < order; solved += size) {
      // With order 300 and size 128 the blocks count 128, 128 and 44. Backwards they begin at 172,
      // 44 and 0, and `next` stays 0 because the rest lies before them.
      const int count = std::min(size, order - solved), rest = order - solved - count;
      const int first = backwards ? rest : solved, next = backwards ? 0 : solved + count;
      const T* diagonal = a + first * (lda + 1);
      T *x = b + first * step, *y = b + next * step;
      // The nested run has blocks of at most `inner`, so it does not nest again, and `work` need
      // only suffice for that order.
      if (count > inner) run(inner, count, others, diagonal, x);
      else trsm_base_solve(s, u, v, unit, left ? count : others, left ? others : count, diagonal, lda, x, ldb, work);
      if (rest == 0) return;
      // The part of op(A) that leads from these unknowns to the rest
      const T* link = left == (v == view::n) ? a + next + first * lda : a + first + next * lda;
      const T one = element<T>(1);
      if (left) gemm(v, view::n, rest, others, count, -one, link, lda, x, ldb, one, y, ldb);
      else gemm(view::n, v, others, rest, count, -one, x, ldb, link, lda, one, y, ldb);
    }
  }
};

}  // namespace

template <class T>
void trsm_driver(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  if (m <= 0 || n <= 0) return;
  if (is_zero(alpha)) return scale_block(m, n, alpha, b, ldb);
  const bool left = s == side::left;
  const int order = left ? m : n, others = left ? n : m;
  const block_orders blocks = blocks_for<T>(s, m, n);
  core::buffer<T> work(base_solve_work(std::min(order, blocks.inner)));
  // This test must precede the scaling of B: trsm_direct applies alpha itself and would otherwise
  // do it twice.
  if (core::check_ptr_and_warn(work.data(), routine_name<T>(op_trsm)))
    return trsm_direct(s, u, v, unit, m, n, alpha, a, lda, b, ldb);
  if (!is_one(alpha)) scale_block(m, n, alpha, b, ldb);
  const block_solve<T> solve{s, u, v, unit, lda, ldb, blocks.inner, work.data()};
  constexpr int width = scaled_size<T>(512);
  // Lines do not depend on each other, so each piece is solved to the end before the next.
  for (int i = 0; i < others; i += width)
    solve.run(blocks.outer, order, std::min(width, others - i), a, b + i * (left ? ldb : 1));
}

#define INSTANTIATE(p, T) template void trsm_driver(side, triangle, view, bool, int, int, T, const T*, int, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
