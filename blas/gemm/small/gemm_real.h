// Small and thin real products on operands as the caller stores them: no packing, no work buffer.
#pragma once

#include "simd/element.h"

namespace qbr::gemm {

// What is wanted of C. Where it is a triangle, of an order up to 48, what lies beside it need not be set.
enum class part { whole, upper, lower };

// C := alpha * op(A) * op(B) + beta * C, the cases alpha 0 and k 0 included; beta 0 never reads C.
//
// Each element of C is one fused chain over ascending k, times alpha, then added to beta * C; k is cut into blocks of
// about 256 (96 with B transposed), which add up one after the other. float and double.
template <class R>
void small_real_gemm(view va, view vb, int m, int n, int k, R alpha, const R* a, int lda, const R* b, int ldb, R beta,
                     R* c, int ldc, part wanted = part::whole);

}  // namespace qbr::gemm
