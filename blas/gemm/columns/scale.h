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

// The same for the elements of one triangle; diag is C's first row less its first column. Hermitian: the diagonal
// becomes real, whatever its imaginary parts were.
template <class T, bool Hermitian>
void scale_triangle(triangle u, int m, int n, T factor, T* c, int ldc, int diag) {
  for (int j = 0; j < n; ++j, c += ldc) {
    int diagonal = j - diag;
    int first = u == triangle::upper ? 0 : std::clamp(diagonal, 0, m);
    int end = u == triangle::upper ? std::clamp(diagonal + 1, 0, m) : m;
    auto make_real = [=] {
      if constexpr (Hermitian)
        if (first <= diagonal && diagonal < end) c[diagonal].im = 0;
    };
    make_real();
    scale_block(end - first, 1, factor, c + first, ldc);
    make_real();  // the product's zero can be negative
  }
}

}  // namespace qbr::gemm
