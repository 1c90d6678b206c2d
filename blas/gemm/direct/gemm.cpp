#include "blas/gemm/direct/gemm_complex.h"
#include "blas/gemm/direct/gemm_real.h"
#include "blas/gemm/direct/whole_operation.h"

namespace qbr::gemm {

template <class T>
void gemm_direct(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
                 int ldc) {
  if constexpr (is_complex<T>) {
    // Here no element of C is a dot product when A is transposed and B conjugated too.
    const bool by_columns = va == view::n || (va == view::t && vb == view::c);
    gemm_complex(va, vb, n, k, alpha, a, lda, b, ldb, beta, c, ldc, by_columns, [=](int) { return range{0, m}; });
  } else {
    gemm_real(va != view::n, vb != view::n, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
  }
}

#define INSTANTIATE(p, T) \
  template void gemm_direct(view, view, int, int, int, T, const T*, int, const T*, int, T, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
