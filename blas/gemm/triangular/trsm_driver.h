// Triangular solves of small order, and of any with pivots whose reciprocals overflow.
#pragma once

#include <limits>

#include "simd/complex.h"

namespace qbr::gemm {

// The solution of op(A) * X = alpha * B or X * op(A) = alpha * B, in place in B. One diagonal block of A after the
// other is solved and its part taken out of the rest by GEMM.
template <class T>
void trsm_driver(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb);

// One diagonal block; `work` holds base_solve_work(order) elements.
template <class T>
void trsm_base_solve(side s, triangle u, view v, bool unit, int m, int n, const T* a, int lda, T* b, int ldb, T* work);
constexpr int lines_at_once = 16;
constexpr int base_solve_work(int order) {
  return order * (order + lines_at_once);
}

// The reciprocal of a subnormal number may be infinite.
template <class T>
bool has_subnormal_diagonal(int n, const T* a, int lda) {
  auto subnormal = [](auto x) { return x != 0 && magnitude(x) < std::numeric_limits<decltype(x)>::min(); };
  for (int i = 0; i < n; ++i, a += lda + 1) {
    if constexpr (is_complex<T>) {
      if (subnormal(a->re) || subnormal(a->im)) return true;
    } else if (subnormal(*a)) {
      return true;
    }
  }
  return false;
}

}  // namespace qbr::gemm
