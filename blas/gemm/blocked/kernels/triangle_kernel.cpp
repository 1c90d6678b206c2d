/*
 * Adds to or stores in one triangle of C, diagonal included, the product of packed A and packed B.
 * Each group of rows is split where the diagonal crosses it. Columns wholly inside the triangle go
 * straight to C through micro_kernel, while the crossed ones are first computed into a local
 * array, from which the triangle's part is copied. So the elements of C beyond the diagonal stay
 * untouched.
 */
#include <algorithm>

#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "simd/complex.h"

namespace qbr::gemm {

template <class T, result Result, triangle U, bool Hermitian>
void triangle_kernel(int m, int n, int k, const T* a, const T* b, T* c, int ldc, int diag) {
  constexpr int mr = block_sizes<T>.mr, nr = block_sizes<T>.nr;
  // Rows and columns are cut between the groups of their panels only, so that no sum changes its order.
  for (int i = 0; i < m; i += mr, a += mr * k, c += mr, diag += mr) {
    int rows = std::min(mr, m - i);
    // The diagonal runs through the columns from `left` to `right`.
    int left = std::min(std::max(diag, 0) / nr * nr, n);
    // Row r of the group meets the diagonal in column diag + r. With nr 2, diag 3 and 4 rows these
    // are columns 3 to 6, which widen to left 2 and right 8.
    int right = std::min((std::max(diag + rows, 0) + nr - 1) / nr * nr, n);
    if constexpr (U == triangle::upper)
      micro_kernel<T, Result>(rows, n - right, k, a, b + right * k, c + right * ldc, ldc);
    else micro_kernel<T, Result>(rows, left, k, a, b, c, ldc);

    // When mr is a multiple of nr, the widened columns number at most mr + nr, as the 6 of the
    // example above.
    T products[mr * (mr + nr)];
    micro_kernel<T, result::store>(rows, right - left, k, a, b + left * k, products, mr);
    T* from = products;
    for (int j = left; j < right; ++j, from += mr) {
      T* to = c + j * ldc;
      int diagonal = j - diag;
      int first = U == triangle::upper ? 0 : std::max(diagonal, 0);
      int end = U == triangle::upper ? std::min(diagonal + 1, rows) : rows;
      // Both imaginary parts are cleared before the loop, so the diagonal comes out real when
      // adding too. In some columns the diagonal lies outside these rows.
      if constexpr (Hermitian)
        if (first <= diagonal && diagonal < end) to[diagonal].im = from[diagonal].im = 0;  // whatever they hold
      for (int r = first; r < end; ++r) to[r] = Result == result::add ? to[r] + from[r] : from[r];
    }
  }
}

#define INSTANTIATE_FORM(T, Result, U, Hermitian) \
  template void triangle_kernel<T, Result, U, Hermitian>(int, int, int, const T*, const T*, T*, int, int);
// The Hermitian form names the member im, so real elements can't have it.
#define INSTANTIATE_KIND(T, Hermitian)                           \
  INSTANTIATE_FORM(T, result::add, triangle::upper, Hermitian)   \
  INSTANTIATE_FORM(T, result::add, triangle::lower, Hermitian)   \
  INSTANTIATE_FORM(T, result::store, triangle::upper, Hermitian) \
  INSTANTIATE_FORM(T, result::store, triangle::lower, Hermitian)
#define INSTANTIATE(p, T) INSTANTIATE_KIND(T, false)
QBR_FOR_EACH_ELEMENT(INSTANTIATE)
#define INSTANTIATE_HERMITIAN(p, T) INSTANTIATE_KIND(T, true)
QBR_FOR_EACH_COMPLEX(INSTANTIATE_HERMITIAN)

}  // namespace qbr::gemm
