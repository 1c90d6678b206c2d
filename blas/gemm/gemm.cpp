// The general product, and the choice of its road. Each road rounds in its own way: every number by which this file
// chooses decides last bits.
#include <algorithm>

#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/direct/whole_operation.h"
#include "blas/gemm/level3.h"
#include "blas/gemm/small/gemm_complex.h"
#include "blas/gemm/small/gemm_real.h"
#include "blas/gemm/small/short_depth.h"
#include "blas/gemm/small/thin_complex.h"
#include "blas/gemm/small/tiny_product.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

// Small and thin real products: they do not earn back what packing costs.
template <class T>
bool is_thin(view va, int m, int n, int k, T beta) {
  // These two shapes count as thin however large n is.
  if (std::is_same_v<T, double> && m == k && (m == 9 || m == 12) && is_zero(beta)) return true;
  // The 64-bit product cannot overflow where that of two ints could. For m = 200, n = 11 and k =
  // 5, 2200 / 211 gives 10, so the next line decides and says no, though n < 24 would say yes
  // further down.
  if (std::is_same_v<T, double> && k <= 128 && m > 100 && int64_t(m) * n / (int64_t(m) + n) <= 10)
    return n <= 10 && k <= 10;
  return va == view::n ? m < 72 || n < 24 : m < 56 || n < 56;
}

}  // namespace

// The first road that fits takes the call and returns, so the order of the tests is part of the
// result: moving one changes which sizes reach those after it, and with that the last bits.
template <class T>
void gemm(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
          int ldc) {
  if (m <= 0 || n <= 0) return;
  if (k <= 0) alpha = T{};  // infinite factors do not count either
  // With alpha zero no shorter road is tried, and the call goes straight to the driver at the end.
  if (!is_zero(alpha)) {
    if (std::max({m, n, k}) <= largest_tiny<T>) {
      if constexpr (std::is_same_v<T, float>)
        if (va != view::n && vb == view::n && k > 1) [[unlikely]]
          return tiny_dots(m, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
      // Each column gets the full range of rows, as the whole of C is updated.
      return tiny_product(va, vb, n, k, alpha, a, lda, b, ldb, beta, c, ldc, [=](int) { return range{0, m}; });
    }
    if constexpr (!is_complex<T>)
      if (is_thin(va, m, n, k, beta)) return small_real_gemm(va, vb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
    if constexpr (is_complex<T>) {
      const int most = std::max({m, n, k});
      if (most <= 10 && std::min(m, n) >= 3)
        return gemm_short_depth(va, vb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
      // A single row has a lower limit: m = 1 and n = 9 goes on to the packing test unless it was
      // tiny.
      if (most <= (m > 1 ? largest_small_depth : 8))
        return small_complex_gemm(va, vb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
    }
    // With A transposed and B not, the rows of C decide whether packing is worth it, otherwise its
    // columns.
    bool packing_pays = va != view::n && vb == view::n ? m >= block_sizes<T>.min_m : n >= block_sizes<T>.min_n;
    if (!packing_pays) return gemm_direct(va, vb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
    if constexpr (is_complex<T>)
      if (is_thin_complex(va, m, n, alpha))
        return thin_complex_gemm(va, vb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
  }
  const char *transa = letter_of(va), *transb = letter_of(vb);
  op_desc<T> op = describe_operation(op_gemm, {.transa = transa, .transb = transb}, alpha, beta);
  matrix_desc op_a = describe_matrix(transa, m, k, a, lda), op_b = describe_matrix(transb, k, n, b, ldb),
              result = describe_matrix(nullptr, m, n, c, ldc);
  // The descriptors and info live in this call's frame, so the driver must be done with them when
  // it returns.
  kernel_info<T> info = initialize_kernel_info(op, op_a, op_b);
  info.driver(&op, &op_a, &op_b, &result, nullptr, &info);
}

// All scalars come by pointer and are read before any test, so each must be valid even when m or n
// is zero.
#define EXPORT_GEMM(p, T)                                                                                        \
  template void gemm(view, view, int, int, int, T, const T*, int, const T*, int, T, T*, int);                    \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemm(const char* transa, const char* transb, const int* m, const int* n,   \
                                           const int* k, const T* alpha, const T* a, const int* lda, const T* b, \
                                           const int* ldb, const T* beta, T* c, const int* ldc) {                \
    gemm(view_of(transa), view_of(transb), *m, *n, *k, *alpha, a, *lda, b, *ldb, *beta, c, *ldc);                \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_GEMM)

}  // namespace qbr::gemm
