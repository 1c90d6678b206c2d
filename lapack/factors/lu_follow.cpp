// The columns behind a panel of LU factors, for callers who share them among threads.
#include "frame/export.h"
#include "lapack/factors/lu_panels.h"

#define EXPORT(p, T)                                                                                                 \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrf_follow(const int* m, const int* n, const int* width, const T* panel, \
                                                       const int* lda, const int* ipiv, T* c, const int* ldc) {      \
    for (int j = 0; j < *n; ++j)                                                                                     \
      for (int k = 0; k < *width; ++k) std::swap(c[k + j * *ldc], c[ipiv[k] - 1 + j * *ldc]);                        \
    qbr::lapack::follow_panel(*m, *n, *width, panel, *lda, c, *ldc);                                                 \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
