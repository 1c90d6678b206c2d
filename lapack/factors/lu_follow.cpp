// The columns behind some pivots of LU factors, for callers who share them among threads.
#include "frame/export.h"
#include "frame/shared/row_exchanges.h"
#include "lapack/factors/lu_panels.h"

// Brings the columns c up to date with the pivots from first to end - 1, counted from 0, of
// factors in a. The exchanges come first and take c from its row 0, because ipiv counts rows of
// the whole matrix; the elimination then starts at row first of c and at the diagonal element of a
// in that row.
#define EXPORT(p, T)                                                                                                 \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrf_follow(const int* m, const int* n, const int* first, const int* end, \
                                                       const T* a, const int* lda, const int* ipiv, T* c,            \
                                                       const int* ldc) {                                             \
    qbr::exchange_rows(*n, c, *ldc, ipiv, *first, *end);                                                             \
    qbr::lapack::follow_panel(*m - *first, *n, *end - *first, a + *first * (*lda + 1), *lda, c + *first, *ldc);      \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
