// Where an element of a packed panel lies, and the exact sums that kernels form from panels.
#pragma once

#include "blas/gemm/precision.h"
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
  return in_panel(row, step, m, k, gemm::precision<T>.mr);
}
template <class T>
place in_b(int step, int col, int n, int k) {
  return in_panel(col, step, n, k, gemm::precision<T>.nr);
}

}  // namespace qbr::test
