// Symmetric and Hermitian matrices, whole and as callers store them.
#pragma once

#include "tests/support/matrix.h"

namespace qbr::test {

template <class T>
struct symmetric_matrix {
  test_matrix<T> whole, stored;  // the other triangle of the second holds NaN, and Hermitian diagonals' imaginary parts

  template <class Value>
  symmetric_matrix(triangle u, bool hermitian, int n, Value value) : whole(n, n), stored(n, n) {
    for (int j = 0; j < n; ++j)
      for (int i = 0; i <= j; ++i) {
        T x = value(i, j), mirrored = hermitian ? conj(x) : x;
        if (u == triangle::lower) std::swap(x, mirrored);
        whole(i, j) = x;
        whole(j, i) = mirrored;
        (u == triangle::upper ? stored(i, j) : stored(j, i)) = u == triangle::upper ? x : mirrored;
        if constexpr (is_complex<T>)
          if (hermitian && i == j) whole(i, i).im = 0, stored(i, i).im = unread<T>().im;
      }
  }
};

}  // namespace qbr::test
