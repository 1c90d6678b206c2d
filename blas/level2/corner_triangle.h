// Upper and lower triangles as one: both are counted from the corner where their columns are shortest.
#pragma once

#include "blas/strided.h"

namespace qbr::level2 {

// Position 0 is the first row and column of an upper triangle, the last ones of a lower triangle. So the column at
// position p has p elements beside the diagonal, in the rows at positions 0 to p - 1.
template <class T>
struct corner_triangle {
  bool upper;
  int n;
  const T* a;
  int lda;

  const T& operator()(int row, int column) const {
    const T* corner = upper ? a : a + (n - 1) * (lda + 1);
    return corner[(upper ? 1 : -1) * (row + column * lda)];
  }

  // The vector's elements by position.
  strided<T> by_position(strided<T> x) const { return upper ? x : strided<T>(&x[n - 1], -x.step); }

  // Of `count` columns from position p on: where they begin in memory, and so do the vector's elements that belong to
  // them; the same of the p rows that all of them have beside the triangle at the diagonal.
  int columns(int p, int count) const { return upper ? p : n - p - count; }
  int rows(int p) const { return upper ? 0 : n - p; }
  const T* rectangle(int p, int count) const { return a + rows(p) + columns(p, count) * lda; }
  corner_triangle diagonal(int p, int count) const { return {upper, count, a + columns(p, count) * (lda + 1), lda}; }
};

// Calls f(position, count) for blocks of `size` columns, from the corner or towards it. The last one may be shorter.
template <class F>
QBR_INLINE void for_each_block(int n, int size, bool from_corner, F f) {
  for (int done = 0; done < n; done += size) {
    int count = n - done < size ? n - done : size;
    f(from_corner ? done : n - done - count, count);
  }
}

}  // namespace qbr::level2
