/*
 * Has secular<R>::laed6 find, in float and double, where c plus three terms weights[k] / (poles[k]
 * - x) is zero between the two poles around 0. Random cases check the sign of that function on
 * both sides of the result. Two fixed cases cover a pole very near 0 and a weight that makes the
 * call report failure in info.
 */
#include <cmath>

#include "frame/core/lapack.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

template <class R>
class ThreePoles : public testing::Test {};
using real_types = testing::Types<float, double>;
TYPED_TEST_SUITE(ThreePoles, real_types);

TYPED_TEST(ThreePoles, have_a_zero_on_either_side_of_the_middle_one) {
  using R = TypeParam;
  random_values random;
  const int iteration = 3;
  for (int test = 0; test < 2000; ++test) {
    const int origin_left = test % 2;
    // Of any size, and ascending with 0 between the right two.
    auto size = [&] { return std::ldexp(1 + random.real_value<R>() / 16, random.between(-30, 0)); };
    R near = size(), poles[] = {-near - size(), -near, size()}, weights[] = {size(), size(), size()};
    // Mirrors the poles so that 0 lies between the left two: {-3, -1, 2} becomes {-2, 1, 3}, still
    // ascending.
    if (!origin_left) std::swap(poles[0], poles[2]), poles[0] = -poles[0], poles[1] = -poles[1], poles[2] = -poles[2];
    const R value = std::ldexp(random.real_value<R>(), random.between(-20, 20));
    R c = value;
    // Takes off the terms at x = 0, so that the function equals value there.
    for (int k = 0; k < 3; ++k) c -= weights[k] / poles[k];
    R t;
    int info = 77;
    core::secular<R>::laed6(&iteration, &origin_left, &c, poles, weights, &value, &t, &info);
    ASSERT_EQ(info, 0);
    const R low = poles[origin_left], high = poles[origin_left + 1];
    EXPECT_TRUE(low <= t && t <= high);
    // The sign changes where t is rounded.
    auto sign_at = [&](long double at) {
      long double sum = value;
      // The same as weights[k] / (poles[k] - at) - weights[k] / poles[k], which spares the rounded
      // c.
      for (int k = 0; k < 3; ++k) sum += at * weights[k] / poles[k] / (poles[k] - at);
      return sum;
    };
    const long double slack = 4 * std::numeric_limits<R>::epsilon() * std::fabs((long double)t);
    // The function rises between two poles, as the weights are positive. Beyond a pole its sign
    // says nothing.
    EXPECT_TRUE(t - slack <= low || sign_at(t - slack) <= 0);
    EXPECT_TRUE(t + slack >= high || sign_at(t + slack) >= 0);
  }
}

TYPED_TEST(ThreePoles, may_lie_close_to_0) {
  using R = TypeParam;
  const int one = 1, zero = 0;
  // A c that fits value would be 80000 - 79995 - 1/3 - 5/34, about 4.52; at 0.781 the terms add up
  // to -5.12 + 0.45 + 0.15 = -4.52.
  const R poles[] = {R(-5e-5), 3, 34}, weights[] = {4, 1, 5}, value = -79995;
  R t = 0;
  int info = 77;
  core::secular<R>::laed6(&one, &zero, &value, poles, weights, &value, &t, &info);
  EXPECT_EQ(info, 0);
  EXPECT_NEAR(t, 0.781, 0.001);
}

TYPED_TEST(ThreePoles, with_a_nan_have_none) {
  using R = TypeParam;
  const int one = 1;
  const R poles[] = {-2, -1, 1}, weights[] = {1, 1, unread<R>()}, c = 1;
  R t;
  int info = 77;
  core::secular<R>::laed6(&one, &one, &c, poles, weights, &c, &t, &info);
  EXPECT_NE(info, 0);
}

}  // namespace
}  // namespace qbr::test
