// Cosines and sines with nearly all digits of long double: those of some systems and emulators have fewer.
#pragma once

#include <cmath>

#include "simd/element.h"

namespace qbr::test {

// Of angles up to a million.
inline complex<long double> on_circle(long double angle) {
  // Whole turns go in two steps, the first without rounding.
  const long double turns = std::rint(angle / 6.283185307179586L);
  angle = (angle - turns * 0x1.921fb5444p2L) - turns * 0x2.d18469898cc51701b8p-38L;
  complex<long double> sum{0, 0};
  long double term = 1;
  for (int k = 0; k < 36; term *= angle / ++k) (k % 2 ? sum.im : sum.re) += k & 2 ? -term : term;
  return sum;
}

}  // namespace qbr::test
