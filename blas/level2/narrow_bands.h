// Bands of a few diagonals. Each element of a result has its terms in the order that it has in a wide band, which is
// walked column by column.
#pragma once

#include "blas/level1/part_sums.h"
#include "blas/level2/band_columns.h"

namespace qbr::level2 {

constexpr int narrow = 16;  // a band with fewer elements beside the diagonal

// x[0], x[step], ..; Contiguous: the step is 1.
template <int N, bool Contiguous, class T>
QBR_INLINE vec<T, N> load_from(const T* x, int step) {
  return Contiguous ? load<N>(x) : load_strided<N>(x, step);
}

// Sums that are added up as by level 1, one in each lane
template <class V>
struct level1_sums {
  part_sums<V> parts;

  friend QBR_INLINE level1_sums operator+(level1_sums a, level1_sums b) { return {a.parts + b.parts}; }
};
// The sum of a(i) * x(i), or with conj(a). Contiguous: as where both vectors have a step of 1.
template <view Op, bool Contiguous, class A, class X>
QBR_INLINE auto sum_by_level1(int m, A a, X x) {
  using V = decltype(a(0));
  using sums = level1_sums<V>;
  constexpr int most = Contiguous ? 2 * full_lanes<scalar_of<V>> : 2;
  auto add = [=](sums s, int i) QBR_ALWAYS_INLINE { return sums{add_products(s.parts, a(i), x(i))}; };
  sums total{};
  if (m < 4) {
    if (m > 0) total = add(total, 0);
    if (m > 1) total = total + add(sums{}, 1);
    if (m > 2) total = add(total, 2);
  } else {
    total = m < most ? halving_sum<most / 2, sums>(m, add) : halving_sum<most, sums>(m, add);
  }
  return finished<Op == view::c>(total.parts);
}

}  // namespace qbr::level2
