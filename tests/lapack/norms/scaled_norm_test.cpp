/*
 * Checks that scaled_norm of a vector and hypotenuse of two numbers agree on exact lengths where
 * squares would leave the range, and on zeros, infinities and NaN.
 */
#include "lapack/norms/scaled_norm.h"

#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

TEST(ScaledNorm, ends_of_the_range) {
  const double infinity = std::numeric_limits<double>::infinity(), nan = std::numeric_limits<double>::quiet_NaN();
  // NaN wins over infinity here, unlike in std::hypot.
  const struct {
    double x, y, length;
  } cases[] = {
      {3, -4, 5},
      {0, 0, 0},
      {0, -7, 7},
      {0x3p1000, 0x4p1000, 0x5p1000},
      {0x3p-1070, 0x4p-1070, 0x5p-1070},
      {nan, 1, nan},
      {1, nan, nan},
      {nan, 0, nan},
      {0, nan, nan},
      {infinity, 1, infinity},
      {1, infinity, infinity},
      {infinity, -infinity, infinity},
      {infinity, nan, nan},
      {nan, infinity, nan},
  };
  for (const auto& c : cases) {
    // The zero in between must not change the length.
    const double x[] = {c.x, 0, c.y};
    EXPECT_TRUE(same_value(c.length, lapack::scaled_norm<true, double>(3, strided(x, 1)))) << c.x << ", " << c.y;
    EXPECT_TRUE(same_value(c.length, lapack::hypotenuse(c.x, c.y))) << c.x << ", " << c.y;
  }
}

}  // namespace
}  // namespace qbr::test
