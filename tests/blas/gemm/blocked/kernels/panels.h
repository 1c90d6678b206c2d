// Where an element of a packed panel lies, and the exact sums that kernels form from panels.
#pragma once

#include "blas/gemm/blocked/kernels/block_sizes.h"
#include "simd/complex.h"

namespace qbr::test {

struct place {
  int index;        // in the panel
  int group_lines;  // rows or columns in the element's group
};

// Line `line` (a row of A, a column of B) at step `step` of a panel whose whole groups have `full` lines.
inline place in_panel(int line, int step, int lines, int depth, int full) {
  for (int first = 0;;) {
    int group = full;
    if (lines - first < full)
      for (group = 1; 2 * group <= lines - first;) group *= 2;
    if (line < first + group) return {first * depth + step * group + line - first, group};
    first += group;
  }
}

template <class T>
place in_a(int row, int step, int m, int k) {
  return in_panel(row, step, m, k, gemm::block_sizes<T>.mr);
}
template <class T>
place in_b(int step, int col, int n, int k) {
  return in_panel(col, step, n, k, gemm::block_sizes<T>.nr);
}

namespace detail {
template <class R, class A, class B>
R chained(int first, int end, bool split, A a, B b) {
  R even = 0, odd = 0;
  int p = first;
  if (split) {
    for (; end - p >= 4; p += 4) {
      even = fma(a(p + 2), b(p + 2), fma(a(p), b(p), even));
      odd = fma(a(p + 3), b(p + 3), fma(a(p + 1), b(p + 1), odd));
    }
    even += odd;
  }
  for (; p < end; ++p) even = fma(a(p), b(p), even);
  return even;
}
}  // namespace detail

// The sum of a(p) * b(p) over some steps: one fused chain for each product of parts. Split: one chain for the even and
// one for the odd steps, as far as there are four at a time.
template <class T, class A, class B>
T panel_sum(int first, int end, bool split, A a, B b) {
  using R = real_of<T>;
  if constexpr (is_complex<T>) {
    auto sum = [=](R T::*part_a, R T::*part_b) {
      return detail::chained<R>(
          first, end, split, [=](int p) { return a(p).*part_a; }, [=](int p) { return b(p).*part_b; });
    };
    return {sum(&T::re, &T::re) - sum(&T::im, &T::im), sum(&T::im, &T::re) + sum(&T::re, &T::im)};
  } else {
    return detail::chained<R>(first, end, split, a, b);
  }
}

}  // namespace qbr::test
