// Cholesky factors whose products are formed by the core library, which may spread them over threads.
#include "frame/core/blas.h"
#include "frame/export.h"
#include "lapack/factors/cholesky_pivot.h"

namespace qbr::lapack {
namespace {

template <class T>
void conjugate(int n, T* x, int step) {
  if constexpr (is_complex<T>)
    for (int i = 0; i < n; ++i) x[i * step] = conj(x[i * step]);
}

// Returns 0, or the 1-based number of the first pivot that is not above 0.
template <triangle U, class T>
int factor(int n, T* a, int lda) {
  constexpr bool lower = U == triangle::lower;
  // Along row j of L, which is column j of U, and down column j of L.
  const int along = lower ? lda : 1, down = lower ? 1 : lda;
  for (int j = 0; j < n; ++j) {
    T *x = a + j * down, *diagonal = x + j * along;
    const real_of<T> squares = real_part(core::dotc<T>(j, x, along, x, along));
    if (!take_root(real_part(*diagonal) - squares, *diagonal)) return j + 1;
    const int rest = n - j - 1;
    if (rest == 0) break;
    conjugate(j, x, along);
    const T minus_one = -element<T>(1);
    core::gemv<T>(lower ? 'N' : 'T', lower ? rest : j, lower ? j : rest, minus_one, x + down, lda, x, along,
                  element<T>(1), diagonal + down, down);
    conjugate(j, x, along);
    core::scale(rest, 1 / real_part(*diagonal), diagonal + down, down);
  }
  return 0;
}

}  // namespace
}  // namespace qbr::lapack

// info is written only where a pivot fails, and the letter is not read.
#define EXPORT(p, T, triangle_letter, which)                                                               \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##potrf_##triangle_letter##_small(const char*, const int* n, T* a, \
                                                                          const int* lda, int* info) {     \
    if (int failed = qbr::lapack::factor<qbr::triangle::which>(*n, a, *lda)) *info = failed;               \
  }
#define EXPORT_BOTH(p, T) EXPORT(p, T, l, lower) EXPORT(p, T, u, upper)
QBR_FOR_EACH_ELEMENT(EXPORT_BOTH)
