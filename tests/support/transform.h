// Fourier transforms by their definition.
#pragma once

#include <cmath>
#include <numbers>
#include <vector>

#include "simd/element.h"

namespace qbr::test {

// Sums of x[j] * exp(sign*2*pi*i*j*k/n) for k = 0, every, 2*every ..: n*n steps are too many for a long line.
template <class R>
std::vector<complex<double>> transform(int sign, const std::vector<complex<R>>& x, int every = 1) {
  const int n = int(x.size());
  std::vector<complex<double>> y;
  std::vector<complex<long double>> roots(n);
  for (int j = 0; j < n; ++j) {
    const long double angle = sign * 2 * std::numbers::pi_v<long double> * (2 * j > n ? j - n : j) / n;
    roots[j] = {std::cos(angle), std::sin(angle)};
  }
  for (int k = 0; k < n; k += every) {
    complex<long double> sum{0, 0};
    for (int j = 0, turn = 0; j < n; ++j, turn = turn + k >= n ? turn + k - n : turn + k) {
      const long double c = roots[turn].re, s = roots[turn].im;
      sum.re += c * x[j].re - s * x[j].im;
      sum.im += c * x[j].im + s * x[j].re;
    }
    y.push_back({double(sum.re), double(sum.im)});
  }
  return y;
}

// What rounding may change in the transform of these numbers. The root of the sum of their squares is at most the
// largest result.
template <class R>
double transform_tolerance(const std::vector<complex<R>>& x) {
  double squares = 0;
  for (const auto& v : x) squares += double(v.re) * v.re + double(v.im) * v.im;
  return (sizeof(R) == 4 ? 1e-7 : 2e-16) * (4 + std::log2(x.size())) * std::sqrt(squares);
}

// The largest error so far. NaN stays, whatever follows.
inline void raise_to(double& most, double error) {
  if (error > most || error != error) most = error;
}

}  // namespace qbr::test
