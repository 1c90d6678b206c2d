// Triangular systems for many right-hand sides at once: the elements of one unknown lie side by side.
#pragma once

#include <algorithm>

#include "simd/complex.h"
#include "simd/unrolled.h"

namespace qbr::gemm {

// Solves for the next `Rows` unknowns. Unknown k, counted in the order of solving, has its `lines` elements from
// x + k * step on, and `earlier` of them are solved. Each of the others takes the solved ones in that order, then
//   x_i := finish(&a_ii, x_i + sum of a_ik * x_k)
// a_ik is a[i * Row + k * Row * Rows] for the i-th of these rows: they are one group of a packed A, whose rows are
// solved from the first to the last (Row is 1) or from the last to the first (-1).
//
// The lines count in whole vectors.
template <int Rows, int Row, class T, class Finish>
void substitute(int earlier, const T* a, int lines, T* x, int step, Finish finish) {
  constexpr int lanes = full_lanes<T>;
  using V = vec<T, lanes>;
  constexpr int position = Row * Rows;
  constexpr int most = 6;  // unknowns at a time, so that they stay in registers
  for (int l = 0; l < lines; l += lanes, x += lanes)
    unrolled<(Rows + most - 1) / most>([&](auto block) QBR_ALWAYS_INLINE {
      constexpr int first = block * most, count = std::min(most, Rows - first);
      const T *factor = a + first * Row, *solved = x;
      T* own = x + (earlier + first) * step;
      V y[count];
      auto take = [&](auto from, V value) QBR_ALWAYS_INLINE {
        [[maybe_unused]] V turned;
        if constexpr (is_complex<T>) turned = times_i(value);
        unrolled<count - from>([&](auto r) QBR_ALWAYS_INLINE {
          constexpr int i = from + r;
          const T f = factor[i * Row];
          if constexpr (is_complex<T>) y[i] = multiply_add(f.im, turned, multiply_add(f.re, value, y[i]));
          else y[i] = fma(f, value, y[i]);
        });
        factor += position;
      };
      unrolled<count>([&](auto i) QBR_ALWAYS_INLINE { y[i] = load<lanes>(own + i * step); });
      for (int k = earlier + first; k > 0; --k, solved += step) take(lane_count<0>{}, load<lanes>(solved));
      unrolled<count>([&](auto i) QBR_ALWAYS_INLINE {
        y[i] = finish(factor + i * Row, y[i]);
        store(own + i * step, y[i]);
        take(lane_count<i + 1>{}, y[i]);
      });
    });
}

}  // namespace qbr::gemm
