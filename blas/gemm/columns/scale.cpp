/*
 * Exported entry points, one for each element type, that take every argument by pointer and hand
 * the values to scale_block, which works in place.
 */
#include "blas/gemm/columns/scale.h"

#include "frame/export.h"

namespace qbr::gemm {

#define EXPORT_SCALE(p, T)                                                                                          \
  QBR_EXPORT void qbr_blas_avx2_##p##gemm_mscale(const int* m, const int* n, const T* beta, T* c, const int* ldc) { \
    scale_block(*m, *n, *beta, c, *ldc);                                                                            \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_SCALE)

}  // namespace qbr::gemm
