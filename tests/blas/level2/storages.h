// Bands and packed triangles for tests, and the module's functions that take them.
#pragma once

#include "core/blas.h"
#include "tests/support/matrix.h"

namespace qbr::test {

// The diagonals of `a` from `above` over to `below` the main one. Every other element holds NaN.
template <class T>
test_matrix<T> band_of(const test_matrix<T>& a, int below, int above) {
  test_matrix<T> band(below + above + 1, a.cols);
  for (int j = 0; j < a.cols; ++j)
    for (int i = std::max(0, j - above); i < std::min(a.rows, j + below + 1); ++i) band(above + i - j, j) = a(i, j);
  return band;
}

#define QBR_DECLARE_KERNEL(result, name, kernel, parameters, arguments) \
  extern "C" result qbr_blas_avx2_##kernel parameters;
QBR_FOR_EACH_BLAS_ROUTINE(QBR_DECLARE_KERNEL)
#undef QBR_DECLARE_KERNEL

template <class T>
struct exported;
#define QBR_EXPORTED(p, T)                                \
  template <>                                             \
  struct exported<T> {                                    \
    static constexpr auto gbmv = qbr_blas_avx2_##p##gbmv; \
  };
QBR_FOR_EACH_ELEMENT(QBR_EXPORTED)
#undef QBR_EXPORTED

}  // namespace qbr::test
