/*
 * Compares cosine_and_sine with reference points on the circle for small and large angles of both
 * signs, changing the rounding mode each time. The old mode returns before the comparison, which
 * allows an error of 2^-53.
 */
#include "simd/angles.h"

#include <gtest/gtest.h>

#include "tests/support/circle.h"

namespace qbr::test {
namespace {

TEST(angles, have_right_sines_and_cosines) {
  const unsigned before = _mm_getcsr();
  for (int i = -4000; i <= 4000; ++i) {
    const double x = i * (i % 3 ? 0.00173 : 17.3);
    _mm_setcsr(before | (i & 3) << 13);  // any rounding
    const auto [c, s] = cosine_and_sine(x);
    _mm_setcsr(before);
    const auto expected = on_circle(x);
    EXPECT_NEAR(c - expected.re, 0, 0x1p-53) << x;
    EXPECT_NEAR(s - expected.im, 0, 0x1p-53) << x;
  }
  EXPECT_EQ(sine(0), 0);
}

}  // namespace
}  // namespace qbr::test
