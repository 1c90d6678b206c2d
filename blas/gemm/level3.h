// Level-3 BLAS as kernels call it: arguments in the order of BLAS, as values. Each takes the fastest road for its size.
#pragma once

#include "simd/element.h"

namespace qbr::gemm {

// C := alpha * op(A) * op(B) + beta * C
template <class T>
void gemm(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
          int ldc);

}  // namespace qbr::gemm
