// Back substitution with an upper triangular matrix of three diagonals: d, du and du2.
#pragma once

#include "lapack/arithmetic.h"
#include "lapack/tridiagonal/columns.h"

namespace qbr::lapack {

// For all rows of b, from the last up. element(x) makes an entry of the matrix ready for a row of b; divide(i, x) is
// x / d(i).
template <class T, class Columns, class Element, class Divide>
QBR_INLINE void solve_upper_band(int n, strided<const T> du, strided<const T> du2, Columns b, Element element,
                                 Divide divide) {
  auto next = divide(n - 1, b[n - 1]);
  b.set(n - 1, next);
  if (n == 1) return;
  auto x = divide(n - 2, subtract_product(next, element(du[n - 2]), b[n - 2]));
  b.set(n - 2, x);
  for (int i = n - 3; i >= 0; --i) {
    auto sum = subtract_product(next, element(du2[i]), subtract_product(x, element(du[i]), b[i]));
    next = x;
    b.set(i, x = divide(i, sum));
  }
}

}  // namespace qbr::lapack
