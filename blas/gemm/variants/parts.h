// Complex matrices as pairs of real ones.
#pragma once

#include <algorithm>

#include "blas/elementwise.h"

namespace qbr::gemm {

// Calls use(lanes, i, j, elements) for all elements of op(X), rows x columns: those from (i, j) on in a column, with
// their parts in vectors of their own.
template <view V, class R, class F>
void for_each_part(int rows, int columns, const complex<R>* x, int ld, F use) {
  const int at_once = V == view::n ? rows : 128;  // when X is turned, the lines of a cache must last for a column
  for (int first = 0; first < rows; first += at_once)
    for (int j = 0; j < columns; ++j)
      in_steps(std::min(at_once, rows - first), true, (const R*)nullptr, [=](auto lanes, int step) {
        const int i = first + step;
        if constexpr (V == view::n) {
          use(lanes, i, j, load_parts<lanes>(x + i + j * ld));
        } else {
          const complex<R>* p = x + j + i * ld;
          complex<vec<R, lanes>> e{load_strided<lanes>(&p->re, 2 * ld), load_strided<lanes>(&p->im, 2 * ld)};
          if constexpr (V == view::c) e.im = -e.im;
          use(lanes, i, j, e);
        }
      });
}

// The same number in every lane.
template <int Lanes, class R>
QBR_INLINE complex<vec<R, Lanes>> all_lanes(complex<R> x) {
  return {broadcast<Lanes>(x.re), broadcast<Lanes>(x.im)};
}

}  // namespace qbr::gemm
