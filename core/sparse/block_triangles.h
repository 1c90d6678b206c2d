// Triangles of whole blocks, prepared for solves: the place of each block on the diagonal, and its factors.
#pragma once

#include "core/sparse/own_rows.h"
#include "core/sparse/prepared_triangle.h"
#include "core/sparse/strips.h"
#include "frame/core/lapack.h"
#include "frame/records/block_solve.h"

namespace qbr::sparse {

// Checks the order of the blocks in each row, factors the diagonal blocks once, and then solves
// with the triangle row by row. prepare_blocks fills a record with the places, pivots and factors,
// and plans strips from the blocks beside the diagonal; solve_prepared_blocks hands these to the
// kernel. The record holds no copy of the other blocks, so a solve needs the same matrix and the
// same direction as the preparation.
template <class T>
struct block_row;
#define QBR_BLOCK_ROW(p, T)                                                                                      \
  template <>                                                                                                    \
  struct block_row<T> {                                                                                          \
    using V = const T*;                                                                                          \
    using I = const int*;                                                                                        \
    static inline constinit bound_function<int(int unit, int place, int block, int by_columns, T alpha, V value, \
                                               I column, I bound, I order, I diagonal, V b, T*x, int base,       \
                                               const bsr::solve_record<T>*, int type, int turned)>               \
        solve_down{kernels, "qbr_sparse_" #p "_bsr_ntl_sv_ker_i4_avx2"},                                         \
        solve_up{kernels, "qbr_sparse_" #p "_bsr_ntu_sv_ker_i4_avx2"};                                           \
  };
QBR_FOR_EACH_ELEMENT(QBR_BLOCK_ROW)
#undef QBR_BLOCK_ROW

// Null unless each row has one block on the diagonal, behind all left of it and before all right of it. The record's
// words hold the places of these blocks, pivots and factors.
template <class T>
prepared_triangle* prepare_blocks(const compressed_matrix& m, bool up, int32_t variant) {
  const int n = m.rows, b = m.block, numbers = b * b;
  array<prepared_triangle> record(1);
  array<int32_t> diagonal(n), pivots(uint64_t(n) * b);
  array<T> factors(uint64_t(n) * numbers);
  const core::buffer<int32_t> start(uint64_t(n) + 1), column(count_entries(n, operand_of(m)));  // of the triangle
  // Null also stands for a lack of memory.
  if (!record || !diagonal || !pivots || !factors || !start || !column) return nullptr;
  int at = 0;
  for (int i = 0; i < n; ++i) {
    start[i] = at;
    diagonal[i] = -1;
    for (int p = m.start[i] - m.base; p < m.end[i] - m.base; ++p) {
      const int k = m.index[p] - m.base;
      // Until the diagonal block is found only k <= i may come, afterwards only k > i. Row 2 with
      // block columns 0, 2, 5 passes; 0, 5, 2 fails at the 5, and 0, 2, 2 at the second 2.
      if (diagonal[i] < 0 ? k > i : k <= i) return nullptr;
      if (k == i) diagonal[i] = p;
      else if (up ? k > i : k < i) column[at++] = k;
    }
    if (diagonal[i] < 0) return nullptr;
    T* const own = factors + ptrdiff_t(i) * numbers;
    std::copy_n(static_cast<const T*>(m.values) + ptrdiff_t(diagonal[i]) * numbers, numbers, own);
    core::factor(b, own, pivots + ptrdiff_t(i) * b);
  }
  start[n] = at;
  strip_plan* const strips = plan_strips(n, start, column, up);
  *record = {n, variant, diagonal.release(), pivots.release(), factors.release(), nullptr, strips};
  return record.release();
}

template <class T>
void solve_prepared_blocks(const prepared_triangle& s, const compressed_matrix& m, const T* values, bool up, bool unit,
                           T alpha, const T* b, T* x) {
  const bsr::solve_record<T> factors{{}, nullptr, static_cast<const T*>(s.value), s.column, nullptr, nullptr};
  const auto solve_row = up ? block_row<T>::solve_up.get() : block_row<T>::solve_down.get();
  auto solve_rows = [&](int first, int last) {
    for (int step = first; step < last; ++step) {
      // Upward a range is walked from its end, as a row needs the unknowns of those below it:
      // first 4 and last 8 give rows 7, 6, 5, 4.
      const int i = up ? first + last - 1 - step : step;
      // The row goes as an order of one entry, &i at place 0. Its bound is the row's start going
      // down and its end going up: between that and the diagonal lie the blocks of the triangle.
      solve_row(unit, 0, m.block, m.blocks_by_columns, alpha, values, m.index, up ? m.end : m.start, &i, s.start, b, x,
                m.base, &factors, block_triangular, 0);
    }
  };
  // Without strips a single call takes all rows in order.
  s.strips ? strip_run(*s.strips, solve_rows).run() : solve_rows(0, s.n);
}

}  // namespace qbr::sparse
