/*
 * Computes b = beta * b + alpha * a over one triangle, or a trapezoid if m and n differ, column by
 * column. Both exported forms share add_triangle, and the step between the target's columns tells
 * it whether they lie in a full or a packed array.
 */
#include <algorithm>

#include "blas/elementwise.h"
#include "frame/export.h"

namespace qbr::lapack {
namespace {

// The target's columns lie ldb apart or, with ldb 0, one after another without the elements outside of the triangle.
template <class T>
void add_triangle(const char* uplo, int m, int n, const T* a, int lda, T alpha, T* b, int ldb, T beta) {
  const bool upper = is_letter(uplo, 'U');
  // Any other letter leaves b untouched.
  if (!upper && !is_letter(uplo, 'L')) return;
  for (int j = 0; j < n; ++j) {
    // With m = 3 and n = 5, upper columns have 1, 2, 3, 3 and 3 rows, lower ones 3, 2, 1, 0 and 0.
    // Without the max, the last would count -1.
    const int from = upper ? 0 : j, rows = std::max(upper ? std::min(j + 1, m) : m - j, 0);
    update_each(rows, strided<const T>(a + from + j * lda, 1), strided<T>(ldb ? b + from + j * ldb : b, 1),
                [=](auto ai, auto bi) {
                  // The target is read for a zero beta too, so it must hold finite numbers
                  // beforehand: 0 times a NaN is still NaN.
                  if constexpr (is_complex<T>) return scaled(beta, bi) + scaled(alpha, ai);
                  else return fma(beta, bi, alpha * ai);
                });
    if (ldb == 0) b += rows;
  }
}

}  // namespace
}  // namespace qbr::lapack

// The second form passes 0 for ldb, which selects the packed target; a caller of the first form
// gets the same by passing 0.
#define EXPORT(p, T)                                                                                       \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lacpy2(const char* uplo, const int* m, const int* n, const T* a, \
                                                 const int* lda, const T* alpha, T* b, const int* ldb,     \
                                                 const T* beta) {                                          \
    qbr::lapack::add_triangle(uplo, *m, *n, a, *lda, *alpha, b, *ldb, *beta);                              \
  }                                                                                                        \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lacpy3(const char* uplo, const int* m, const int* n, const T* a, \
                                                 const int* lda, const T* alpha, T* b, const T* beta) {    \
    qbr::lapack::add_triangle(uplo, *m, *n, a, *lda, *alpha, b, 0, *beta);                                 \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
