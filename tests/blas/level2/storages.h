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

// One triangle, column behind column.
template <class T>
guarded<T> packed(triangle u, const test_matrix<T>& a) {
  guarded<T> elements(a.cols * (a.cols + 1) / 2);
  T* next = elements.data();
  for (int j = 0; j < a.cols; ++j)
    for (int i = u == triangle::upper ? 0 : j; i < (u == triangle::upper ? j + 1 : a.cols); ++i) *next++ = a(i, j);
  return elements;
}

#define QBR_DECLARE_KERNEL(result, name, kernel, parameters, arguments, ...) \
  extern "C" result qbr_blas_avx2_##kernel parameters;
QBR_FOR_EACH_BLAS_ROUTINE(QBR_DECLARE_KERNEL)
#undef QBR_DECLARE_KERNEL

template <class T>
struct exported;
#define QBR_EXPORTED(p, h, full, T)                         \
  template <>                                               \
  struct exported<T> {                                      \
    static constexpr auto gbmv = qbr_blas_avx2_##p##gbmv;   \
    static constexpr auto hemv = qbr_blas_avx2_##full;      \
    static constexpr auto hbmv = qbr_blas_avx2_##p##h##bmv; \
    static constexpr auto hpmv = qbr_blas_avx2_##p##h##pmv; \
    static constexpr auto tbmv = qbr_blas_avx2_##p##tbmv;   \
    static constexpr auto tbsv = qbr_blas_avx2_##p##tbsv;   \
    static constexpr auto tpmv = qbr_blas_avx2_##p##tpmv;   \
    static constexpr auto tpsv = qbr_blas_avx2_##p##tpsv;   \
  };
QBR_EXPORTED(s, s, xssymv, float)
QBR_EXPORTED(d, s, xdsymv, double)
QBR_EXPORTED(c, h, chemv, complex<float>)
QBR_EXPORTED(z, h, zhemv, complex<double>)
#undef QBR_EXPORTED

}  // namespace qbr::test
