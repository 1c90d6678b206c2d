// Complex products with a few rows or columns: packing the matrix would take longer than using it.
#pragma once

#include "simd/element.h"

namespace qbr::gemm {

constexpr int most_thin_rows = 3, most_thin_columns = 2;

// Columns only where their matrix needs no factor.
template <class T>
bool is_thin_complex(view va, int m, int n, T alpha) {
  return m <= most_thin_rows || (n <= most_thin_columns && va == view::n && (is_one(alpha) || is_one(-alpha)));
}

// C := alpha * op(A) * op(B) + beta * C with the bits of packed blocks. complex<float> and complex<double>.
template <class T>
void thin_complex_gemm(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta,
                       T* c, int ldc);

}  // namespace qbr::gemm
