// Bands and packed triangles for tests.
#pragma once

#include "tests/support/matrix.h"

namespace qbr::test {

// The diagonals of `a` from `above` over to `below` the main one. Every other element holds NaN.
template <class T>
test_matrix<T> band_of(const test_matrix<T>& a, int below, int above) {
  test_matrix<T> band(below + above + 1, a.cols);
  for (int j = 0; j < a.cols; ++j)
    for (int i = std::max(0, j - above); i < std::min(a.rows, j + below + 1); ++i) band(above + i - j, j) = a(i, j);
  return band;
}

// One triangle, column behind column.
template <class T>
guarded<T> packed(triangle u, const test_matrix<T>& a) {
  guarded<T> elements(a.cols * (a.cols + 1) / 2);
  T* next = elements.data();
  for (int j = 0; j < a.cols; ++j)
    for (int i = u == triangle::upper ? 0 : j; i < (u == triangle::upper ? j + 1 : a.cols); ++i) *next++ = a(i, j);
  return elements;
}

}  // namespace qbr::test
