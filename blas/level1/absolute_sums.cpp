/*
 * Adds up absolute values, counting |re| + |im| for a complex element. Contiguous elements are
 * treated as a plain run of real numbers in contiguous_sum, and others go through staged_sum with
 * a shape fixed by the type. The two add in different orders, so their last bits can differ.
 */
#include "blas/level1/level1.h"
#include "frame/export.h"
#include "simd/sums.h"

namespace qbr {

namespace {

template <class R>
R contiguous_sum(int n, const R* x) {
  constexpr int lanes = full_lanes<R>;
  vec<R, lanes> sums[4]{};
  auto term = [=](int i) { return magnitude(load<lanes>(x + i)); };
  int i = 0;
  for (; n - i >= 4 * lanes; i += 4 * lanes)
#pragma GCC unroll 4
    for (int g = 0; g < 4; ++g) sums[g] += term(i + g * lanes);
  // Fewer than four vectors are left here. With 8 lanes, 61 numbers go as 32, 16, 8 and a last
  // partial vector of 5.
  if (n - i >= 2 * lanes) sums[0] += term(i), sums[1] += term(i + lanes), i += 2 * lanes;
  if (n - i >= lanes) sums[0] += term(i), i += lanes;
  sums[0] += magnitude(load_first<lanes>(x + i, n - i));
  return sum_neighbours((sums[0] + sums[1]) + (sums[2] + sums[3]));
}

}  // namespace

template <class T>
QBR_INLINE real_of<T> asum(int n, strided<const T> x) {
  using R = real_of<T>;
  if (n <= 0) return 0;
  auto parts = reinterpret_cast<const R*>(x.first);
  // Real and imaginary parts alternate in memory, so n complex elements are 2 * n numbers to add.
  if (x.contiguous()) return contiguous_sum(is_complex<T> ? 2 * n : n, parts);
  constexpr sum_shape shape = std::is_same_v<R, double> ? sum_shape{4, 4, 16, true}
                              : is_complex<T>           ? sum_shape{4, 2, 8}
                                                        : sum_shape{8, 2, 16};
  return staged_sum<shape>(R(0), n, [=](auto lanes, int i) {
    if constexpr (is_complex<T>) {
      // Both parts are walked separately, at twice the step because it now counts real numbers.
      strided re(parts, 2 * x.step), im(parts + 1, 2 * x.step);
      return magnitude(load<lanes>(re, i)) + magnitude(load<lanes>(im, i));
    } else {
      return magnitude(load<lanes>(x, i));
    }
  });
}

#define EXPORT(name, T)                                                                    \
  template real_of<T> asum(int, strided<const T>);                                         \
  QBR_EXPORT real_of<T> qbr_blas_avx2_x##name(const int* n, const T* x, const int* incx) { \
    return asum(*n, strided(x, *n, *incx));                                                \
  }
EXPORT(sasum, float)
EXPORT(dasum, double)
EXPORT(scasum, complex<float>)
EXPORT(dzasum, complex<double>)

}  // namespace qbr
