// Products of a real matrix with complex operands, on operands as their callers store them.
#pragma once

#include <algorithm>
#include <limits>

#include "blas/gemm/variants/parts.h"
#include "simd/masks.h"
#include "simd/sums.h"

namespace qbr::gemm {

// The sum of a[l] * x[l], onto `start`.
template <sum_shape S, class R>
complex<R> real_by_complex_sum(complex<R> start, int n, const R* a, strided<const complex<R>> x) {
  return staged_sum<S>(start, n, [=](auto lanes, int l) {
    return real_factors{load_doubled<lanes>(a + l), load<lanes>(x, l)};
  });
}

// y(i) += a(i, l) * factor(l) for all l in ascending order, one fused step a part for each. `row` and `column` lead
// from one element of A to the next.
template <class R, class Factor>
void add_real_columns(int rows, int columns, const R* a, int row, int column, Factor factor, strided<complex<R>> y) {
  constexpr int most = 64, full = full_lanes<R>;
  using V = vec<R, full>;
  complex<R> factors[most];
  for (int first = 0; first < columns; first += most, a += most * column) {
    const int count = std::min(most, columns - first);
    for (int l = 0; l < count; ++l) factors[l] = factor(first + l);
    auto add = [&](complex<V> sum, auto load_rows) {
      for (int l = 0; l < count; ++l) {
        const V al = load_rows(a + l * column);
        sum.re = fma(al, broadcast<full>(factors[l].re), sum.re);
        sum.im = fma(al, broadcast<full>(factors[l].im), sum.im);
      }
      return sum;
    };
    int i = 0;
    for (; rows - i >= full && y.contiguous(); i += full)
      store(&y[i], add(load_parts<full>(&y[i]), [=](const R* p) {
        return row == 1 ? load<full>(p + i) : load_strided<full>(p + i * row, row);
      }));
    // The last rows, and those of a strided y, take as many lanes as there are; one where y is a single element.
    for (int left; i < rows; i += left) {
      left = y.step ? std::min(full, rows - i) : 1;
      complex<R> some[full]{};
      for (int r = 0; r < left; ++r) some[r] = y[i + r];
      store(some, add(load_parts<full>(some), [=](const R* p) {
              if (row == 1) return load_first_quietly<full>(p + i, left);
              V al = broadcast<full>(std::numeric_limits<R>::quiet_NaN());
              for (int r = 0; r < left; ++r) al[r] = p[(i + r) * row];
              return al;
            }));
      for (int r = 0; r < left; ++r) y[i + r] = some[r];
    }
  }
}

}  // namespace qbr::gemm
