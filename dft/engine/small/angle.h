// Cosines and sines of whole parts of a turn, at compile time.
#pragma once

namespace qbr::dft::engine {

// cos(2*pi*m/n), for any m. The series would lose digits beyond an eighth of a turn.
consteval double cosine(int m, int n) {
  constexpr long double turn = 6.283185307179586476925286766559005768L;
  m = (m % n + n) % n;
  if (2 * m > n) m = n - m;                         // cos(-a) = cos(a)
  if (4 * m > n) return -cosine(n - 2 * m, 2 * n);  // cos(pi - a) = -cos(a)
  return 8 * m > n ? __builtin_sinl(turn * (n - 4 * m) / (4 * n)) : __builtin_cosl(turn * m / n);
}
consteval double sine(int m, int n) {
  return cosine(4 * m - n, 4 * n);
}

}  // namespace qbr::dft::engine
