// C := factor * C on a block. A zero factor clears without reading; one multiplies like any other, so test for it
// before.
#pragma once

#include <algorithm>

#include "blas/level1/level1.h"

namespace qbr::gemm {

template <class T>
void scale_block(int m, int n, T factor, T* c, int ldc) {
  for (int j = 0; j < n; ++j, c += ldc) {
    if (is_zero(factor)) std::fill_n(c, std::max(m, 0), T{});
    else scal<T>(m, factor, strided<T>(c, 1));
  }
}

}  // namespace qbr::gemm
