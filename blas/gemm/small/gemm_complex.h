// Small complex products without packing.
#pragma once

#include "simd/element.h"

namespace qbr::gemm {

constexpr int largest_small_depth = 32;

// C := alpha * op(A) * op(B) + beta * C for a depth of 1 to largest_small_depth. complex<float> and complex<double>.
template <class T>
void small_complex_gemm(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb,
                        T beta, T* c, int ldc);

}  // namespace qbr::gemm
