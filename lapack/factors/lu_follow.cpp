// The columns behind some pivots of LU factors, for callers who share them among threads.
#include "frame/export.h"
#include "lapack/factors/lu_panels.h"

#define EXPORT(p, T)                                                                                                 \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrf_follow(const int* m, const int* n, const int* first, const int* end, \
                                                       const T* a, const int* lda, const int* ipiv, T* c,            \
                                                       const int* ldc) {                                             \
    for (int j = 0; j < *n; ++j)                                                                                     \
      for (int k = *first; k < *end; ++k) std::swap(c[k + j * *ldc], c[ipiv[k] - 1 + j * *ldc]);                     \
    qbr::lapack::follow_panel(*m - *first, *n, *end - *first, a + *first * (*lda + 1), *lda, c + *first, *ldc);      \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
