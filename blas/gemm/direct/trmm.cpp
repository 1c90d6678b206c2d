/*
 * Multiplies B in place by a triangular matrix in full storage, giving the shared loops for either
 * side a function that finds the columns of A.
 */
#include "blas/gemm/direct/triangular_product.h"
#include "blas/gemm/direct/whole_operation.h"

namespace qbr::gemm {

template <class T>
void trmm_direct(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  auto columns = [=](int j) { return a + j * lda; };
  if (is_zero(alpha)) return scale_block(m, n, alpha, b, ldb);
  if (s == side::right) return multiply_right(u, v, unit, m, n, alpha, columns, b, ldb);
  // With A not transposed, real products pass over zeros in B; complex ones do not.
  for (int j = 0; j < n; ++j) multiply_left(u, v, unit, !is_complex<T>, m, alpha, columns, b + j * ldb);
}

#define INSTANTIATE(p, T) template void trmm_direct(side, triangle, view, bool, int, int, T, const T*, int, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
