// Cosines and sines of whole parts of a turn, at compile time.
#pragma once

namespace qbr::dft::engine {

namespace detail {
// cos or sin of 2*pi*x, |x| <= 1/8, by its series; long double leaves more than enough digits for a double.
consteval long double series(long double x, bool odd) {
  constexpr long double turn = 6.283185307179586476925286766559005768L;
  const long double angle = turn * x, square = angle * angle;
  long double term = odd ? angle : 1, sum = 0;
  for (int n = odd ? 1 : 0; n < 30; n += 2) {
    sum += term;
    term *= -square / ((n + 1) * (n + 2));
  }
  return sum;
}
}  // namespace detail

// cos(2*pi*m/n), for any m.
consteval double cosine(int m, int n) {
  m = (m % n + n) % n;
  if (2 * m > n) m = n - m;                         // cos(-a) = cos(a)
  if (4 * m > n) return -cosine(n - 2 * m, 2 * n);  // cos(pi - a) = -cos(a)
  if (8 * m > n) return double(detail::series((n - 4.0L * m) / (4.0L * n), true));
  return double(detail::series(m / (long double)n, false));
}
consteval double sine(int m, int n) {
  return cosine(4 * m - n, 4 * n);
}

}  // namespace qbr::dft::engine
