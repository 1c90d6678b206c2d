// A = Q * R, column by column: R on the diagonal and above, the reflectors whose product is Q below.
#include <algorithm>

#include "frame/export.h"
#include "lapack/reflectors/reflector.h"

namespace qbr::lapack {
namespace {

// Column k is turned into a reflector, which updates the columns to its right before the next one
// is begun, so every column has met all earlier reflectors when its turn comes.
template <class T>
void factor(int m, int n, T* a, int lda, T* tau) {
  for (int k = 0; k < std::min(m, n); ++k) {
    T* column = a + k + k * lda;
    tau[k] = make_reflector<!is_complex<T>>(*column, m - k - 1, column + 1);
    // The leading 1 of the reflector has no place of its own in the matrix. It stands on the
    // diagonal during the call, and R's element comes back afterwards.
    const T diagonal = std::exchange(*column, element<T>(1));
    apply_reflector(m - k, n - k - 1, column, conj(tau[k]), column + lda, lda);
    *column = diagonal;
  }
}

}  // namespace
}  // namespace qbr::lapack

// With lwork = -1 the matrix stays as it is and work[0] just reports max(1, n).
#define EXPORT(p, T)                                                                                            \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##geqrf_small(const int* m, const int* n, T* a, const int* lda, T* tau, \
                                                      T* work, const int* lwork, int* info) {                   \
    *info = 0;                                                                                                  \
    if (*lwork != -1) {                                                                                         \
      if (*m == *n && *n <= 0) return;                                                                          \
      qbr::lapack::factor(*m, *n, a, *lda, tau);                                                                \
    }                                                                                                           \
    *work = qbr::element<T>(std::max(1, *n));                                                                   \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
