/*
 * Applies a rotation to two vectors element by element, plain with rot and modified with rotm.
 * Each lambda gets both old elements and returns both new ones, so neither result feeds the other.
 * Real plain rotations and modified ones with a full matrix share full_rotation.
 */
#include "blas/elementwise.h"
#include "blas/level1/level1.h"
#include "frame/export.h"

namespace qbr {

namespace {

// The matrix comes column by column: x becomes h11*x + h12*y and y becomes h21*x + h22*y.
template <class R>
void full_rotation(int n, strided<R> x, strided<R> y, R h11, R h21, R h12, R h22) {
  // Which product is rounded first depends on the steps.
  if (x.contiguous() && y.contiguous())
    update_both(n, x, y, [=](auto xi, auto yi) { return std::pair{fma(h12, yi, h11 * xi), fma(h22, yi, h21 * xi)}; });
  else
    update_both(n, x, y, [=](auto xi, auto yi) { return std::pair{fma(h11, xi, h12 * yi), fma(h21, xi, h22 * yi)}; });
}

}  // namespace

template <class T, class S>
QBR_INLINE void rot(int n, strided<T> x, strided<T> y, real_of<T> c, S s) {
  if constexpr (!is_complex<T>) {
    // For c = 0.6, s = 0.8, x = 3 and y = 4, the new elements are 5 and 0.
    full_rotation(n, x, y, c, -s, s, c);
  } else {
    update_both(n, x, y, [=](auto xi, auto yi) {
      return std::pair{multiply_add(c, xi, scaled(s, yi)), multiply_add(c, yi, -scaled(conj(s), xi))};
    });
  }
}

template <class R>
void rotm(int n, strided<R> x, strided<R> y, const modified_rotation<R>& h) {
  // A flag of -2 stands for the unit matrix, so both vectors stay as they are.
  if (n <= 0 || h.flag == -2) return;
  if (h.flag < 0) {
    full_rotation(n, x, y, h.h11, h.h21, h.h12, h.h22);
  } else if (h.flag == 0) {
    // The diagonal is an implied 1. h11 and h22 must not be used here, since rotmg leaves them
    // unset for this flag.
    update_both(n, x, y, [h21 = h.h21, h12 = h.h12](auto xi, auto yi) {
      return std::pair{fma(h12, yi, xi), fma(h21, xi, yi)};
    });
  } else {
    // h12 = 1 and h21 = -1 are implied, and rotmg does not store them.
    update_both(n, x, y, [h11 = h.h11, h22 = h.h22](auto xi, auto yi) {
      return std::pair{fma(h11, xi, yi), fma(h22, yi, -xi)};
    });
  }
}

// n is tested before c and s are read, so a call with n <= 0 does nothing.
#define EXPORT_ROT(name, T, S)                                                                      \
  template void rot(int, strided<T>, strided<T>, real_of<T>, S);                                    \
  QBR_EXPORT void qbr_blas_avx2_x##name(const int* n, T* x, const int* incx, T* y, const int* incy, \
                                        const real_of<T>* c, const S* s) {                          \
    if (*n > 0) rot(*n, strided(x, *n, *incx), strided(y, *n, *incy), *c, *s);                      \
  }
EXPORT_ROT(srot, float, float)
EXPORT_ROT(drot, double, double)
EXPORT_ROT(csrot, complex<float>, float)
EXPORT_ROT(zdrot, complex<double>, double)
EXPORT_ROT(crot, complex<float>, complex<float>)
EXPORT_ROT(zrot, complex<double>, complex<double>)

#define EXPORT_ROTM(p, R)                                                                                          \
  template void rotm(int, strided<R>, strided<R>, const modified_rotation<R>&);                                    \
  QBR_EXPORT void qbr_blas_avx2_x##p##rotm(const int* n, R* x, const int* incx, R* y, const int* incy,             \
                                           const R* param) {                                                       \
    rotm(*n, strided(x, *n, *incx), strided(y, *n, *incy), *reinterpret_cast<const modified_rotation<R>*>(param)); \
  }
QBR_FOR_EACH_REAL(EXPORT_ROTM)

}  // namespace qbr
