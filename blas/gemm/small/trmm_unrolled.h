// Products with a triangular matrix of order 10 at most, in place: the quickest ones for many lines of B.
#pragma once

#include "simd/element.h"

namespace qbr::gemm {

constexpr int largest_unrolled = 10;

// B := alpha * op(A) * B, or alpha * B * op(A) with A on the right. The other dimension has no limit. alpha is already
// in the elements of A when they meet B; a zero alpha clears B and reads nothing. With a unit diagonal and alpha 1, the
// line of B that only meets its 1 is not written. float and double.
template <class R>
void trmm_unrolled(side s, triangle u, view v, bool unit, int m, int n, R alpha, const R* a, int lda, R* b, int ldb);

}  // namespace qbr::gemm
