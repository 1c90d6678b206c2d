// Complex products of a few terms, too small to pay for packing.
#pragma once

#include "simd/element.h"

namespace qbr::gemm {

// C := beta * C + alpha * op(A) * op(B), complex, with 3 to 10 rows and columns and a depth k of 0 to 10.
//
// Each element adds its k products in ascending order: onto C where alpha is 1, else by themselves, and alpha times
// their sum onto C.
template <class T>
void gemm_short_depth(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta,
                      T* c, int ldc);

}  // namespace qbr::gemm
