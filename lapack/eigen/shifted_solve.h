// Systems of one or two equations: a block from the diagonal of a matrix, less an eigenvalue. They may be singular; a
// pivot that is too small is replaced.
#pragma once

#include <algorithm>

#include "lapack/machine.h"
#include "simd/complex.h"

namespace qbr::lapack::eigen {

// (A - w * I) * X = scale * B with a real A; T is double, or complex<double> as w may be.
template <class T>
struct shifted_system {
  int rows;
  const double* a;
  int down, right;  // from element to element of A
  T w;
  double smallest;  // pivot
  T b[2];
};
template <class T>
struct solution {
  T x[2];
  double scale;  // below 1 where x would leave the range
  double size;   // of the largest element, |re| + |im|

  void multiply(double factor) {
    x[0] = factor * x[0], x[1] = factor * x[1];
    scale *= factor, size *= factor;
  }
};

namespace detail {

constexpr double least_pivot = 2 * safe_minimum<double>, largest_quotient = 1 / least_pivot;

// The scale that keeps value / divisor in range.
inline double scale_for(double value, double divisor) {
  return divisor < 1 && value > 1 && value > largest_quotient * divisor ? 1 / value : 1;
}

inline double safe_quotient(double p, double q) {
  return p / q;
}
// Both are brought to the middle of the range first. They come by address: on the stack of a 32-bit process a double
// complex argument is copied at once, and waits for the two parts that were just written.
inline complex<double> safe_quotient(const complex<double>& dividend, const complex<double>& divisor) {
  complex<double> p = load<1>(&dividend), q = load<1>(&divisor);
  constexpr double high = std::numeric_limits<double>::max() / 2, low = 0x1p-143, up = 0x1p107;
  const double top = std::max(magnitude(p.re), magnitude(p.im)), bottom = std::max(magnitude(q.re), magnitude(q.im));
  double scale = 1;
  if (top >= high) p = 0.5 * p, scale = 2;
  if (bottom >= high) q = 0.5 * q, scale *= 0.5;
  if (top <= low) p = up * p, scale /= up;
  if (bottom <= low) q = up * q, scale *= up;
  const bool turned = !(magnitude(q.re) >= magnitude(q.im));
  if (turned) std::swap(q.re, q.im);
  const double ratio = q.im / q.re, inverse = 1 / fma(q.im, ratio, q.re);
  auto part = [=](double u, double v) {
    if (ratio == 0) return fma(q.im, v / q.re, u) * inverse;
    const double product = v * ratio;
    return (product != 0 ? u + product : fma(v, ratio, u)) * inverse;
  };
  if (turned) return {part(p.im, p.re) * scale, -part(p.re, -p.im) * scale};
  return {part(p.re, p.im) * scale, part(p.im, -p.re) * scale};
}

// Two equations with the elements g of a matrix by columns, the first of which is the pivot.
template <class T>
struct elimination;

template <>
struct elimination<double> {
  double inverse, right, factor, pivot, pivot_size;

  elimination(const double (&g)[4], double smallest)
      : inverse(1 / g[0]), right(g[2]), factor(inverse * g[1]), pivot(fma(-right, factor, g[3])) {
    if (magnitude(pivot) < smallest) pivot = smallest;
    pivot_size = magnitude(pivot);
  }
  double without_first(double b1, double b2) const { return fma(-factor, b1, b2); }
  double first(double b1, double x2) const { return fma(-x2, right, b1) * inverse; }
};

template <>
struct elimination<complex<double>> {
  complex<double> inverse, right, factor, pivot;  // `right` has been divided by the first pivot
  double pivot_size;

  // Only the elements on the diagonal of the original block are complex.
  elimination(const complex<double> (&g)[4], double smallest) {
    const complex<double> first = g[0];
    if (first.im != 0) {
      if (magnitude(first.re) > magnitude(first.im)) {
        const double ratio = first.im / first.re;
        inverse.re = 1 / (first.re * fma(ratio, ratio, 1));
        inverse.im = -ratio * inverse.re;
      } else {
        const double ratio = first.re / first.im;
        inverse.im = -1 / (first.im * fma(ratio, ratio, 1));
        inverse.re = -ratio * inverse.im;
      }
      factor = g[1].re * inverse;
      right = g[2].re * inverse;
      pivot = {fma(-g[2].re, factor.re, g[3].re), fma(-g[2].re, factor.im, g[3].im)};
    } else {
      inverse = {1 / first.re, 0};
      factor = inverse.re * g[1];
      right = inverse.re * g[2];
      pivot = {fma(-g[2].re, factor.re, fma(g[2].im, factor.im, g[3].re)),
               fma(-g[2].re, factor.im, -(g[2].im * factor.re))};
    }
    pivot_size = size_of(pivot);
    if (pivot_size < smallest) pivot = {smallest, 0};
  }
  complex<double> without_first(complex<double> b1, complex<double> b2) const {
    return {fma(-factor.re, b1.re, fma(factor.im, b1.im, b2.re)),
            fma(-factor.re, b1.im, fma(-factor.im, b1.re, b2.im))};
  }
  complex<double> first(complex<double> b1, complex<double> x2) const {
    return {fma(b1.re, inverse.re, right.im * x2.im) - fma(inverse.im, b1.im, right.re * x2.re),
            fma(inverse.re, b1.im, -(right.re * x2.im)) + fma(b1.re, inverse.im, -(right.im * x2.re))};
  }
};

}  // namespace detail

template <class T>
solution<T> solve(const shifted_system<T>& s) {
  using namespace detail;
  const double smallest = std::max(s.smallest, least_pivot);
  const T corner = element<T>(*s.a) - s.w;
  if (s.rows == 1) {
    const T divisor = size_of(corner) < smallest ? element<T>(smallest) : corner;
    const double scale = scale_for(size_of(s.b[0]), size_of(divisor));
    const T x = safe_quotient(scale * s.b[0], divisor);
    return {{x, {}}, scale, size_of(x)};
  }
  const T g[4] = {corner, element<T>(s.a[s.down]), element<T>(s.a[s.right]), element<T>(s.a[s.down + s.right]) - s.w};
  int largest = 0;
  for (int i = 1; i < 4; ++i)
    if (size_of(g[i]) > size_of(g[largest])) largest = i;
  const double most = size_of(g[largest]);
  if (most < smallest) {  // as if it were that number on the diagonal
    const double size = std::max(size_of(s.b[0]), size_of(s.b[1])), scale = scale_for(size, smallest),
                 factor = scale / smallest;
    return {{factor * s.b[0], factor * s.b[1]}, scale, factor * size};
  }
  const elimination<T> e({g[largest], g[largest ^ 1], g[largest ^ 2], g[largest ^ 3]}, smallest);
  const T b1 = s.b[largest & 1], b2 = e.without_first(b1, s.b[~largest & 1]);
  const double bound = std::max(size_of(b1) * (e.pivot_size * size_of(e.inverse)), size_of(b2));
  const double scale = bound > 1 && e.pivot_size < 1 && bound >= largest_quotient * e.pivot_size ? 1 / bound : 1;
  const T x2 = safe_quotient(scale * b2, e.pivot), x1 = e.first(scale * b1, x2);
  solution<T> result{{x1, x2}, scale, std::max(size_of(x1), size_of(x2))};
  if (largest & 2) std::swap(result.x[0], result.x[1]);
  if (result.size > 1 && most > 1 && result.size > largest_quotient / most) result.multiply(most / largest_quotient);
  return result;
}

}  // namespace qbr::lapack::eigen
