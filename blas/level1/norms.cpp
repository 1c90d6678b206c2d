// Euclidean norms. The squares are added in a type whose range holds them all, so nothing is ever scaled.
#include "blas/level1/level1.h"
#include "frame/export.h"
#include "simd/extended_precision.h"
#include "simd/sums.h"

namespace qbr {

namespace {

// The root of the sum of squares. Real and imaginary parts are summed apart and come together last.
template <class T>
QBR_INLINE wider<real_of<T>> length(int n, strided<const T> x) {
  using R = real_of<T>;
  using W = wider<R>;
  constexpr int parts = is_complex<T> ? 2 : 1;
  auto p = reinterpret_cast<const R*>(x.first);
  if (!x.contiguous()) {
    W sums[2] = {0, 0};
    for (int i = 0; i < n; ++i, p += x.step * parts)
      for (int k = 0; k < parts; ++k) sums[k] += W(p[k]) * p[k];
    return root(sums[0] + sums[1]);
  }
  if constexpr (std::is_same_v<R, float>) {
    return root(halving_sum<4, vec<double, 4>>(n * parts, [=](auto sum, int i) {
      auto v = load_widened<lanes_of<decltype(sum)>>(p + i);
      return fma(v, v, sum);
    }));
  } else {
    return root(halving_sum<4, W>(n * parts, [=](W sum, int i) { return sum + W(p[i]) * p[i]; }));
  }
}

}  // namespace

template <class T>
QBR_INLINE real_of<T> nrm2(int n, strided<const T> x) {
  if (n <= 0) return 0;
  x = x.upwards(n);
  if constexpr (std::is_same_v<real_of<T>, float>) return float(length(n, x));
  else return double(in_extended_precision([=] { return length(n, x); }));
}

#define EXPORT(name, T)                                                                    \
  template real_of<T> nrm2(int, strided<const T>);                                         \
  QBR_EXPORT real_of<T> qbr_blas_avx2_x##name(const int* n, const T* x, const int* incx) { \
    return nrm2(*n, strided(x, *n, *incx));                                                \
  }
EXPORT(snrm2, float)
EXPORT(dnrm2, double)
EXPORT(scnrm2, complex<float>)
EXPORT(dznrm2, complex<double>)

}  // namespace qbr
