// What factorizations and solves do with many columns at once. Each element takes its products one after the other, in
// the order of elimination, so that its bits do not depend on how the work is cut into blocks.
#pragma once

#include "simd/element.h"

namespace qbr::gemm {

// C less A * B, with m rows, n columns and k products for each element. They come in the order of the columns of A, lda
// apart, and of the elements of a column of B, `step` apart: both can be negative.
template <class T>
void subtract_in_order(int m, int n, int k, const T* a, int lda, const T* b, int step, int ldb, T* c, int ldc);

// The solution of A * X = B, in place in B, for a triangle A of order m. Without a unit diagonal, each element ends
// with the quotient by its pivot; complex doubles want extended precision for it.
template <class T>
void solve_in_order(triangle u, bool unit, int m, int n, const T* a, int lda, T* b, int ldb);

}  // namespace qbr::gemm
