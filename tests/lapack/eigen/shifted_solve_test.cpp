/*
 * Checks the solver of (A - w * I) * y = scale * b for one or two equations, with real and complex
 * shifts. Random systems are judged by putting the solution back into the equations, singular and
 * nearly singular ones by exact expected values. The complex division has its own table of
 * operands at the ends of the range.
 */
#include "lapack/eigen/shifted_solve.h"

#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

using lapack::eigen::shifted_system;
using lapack::eigen::solution;

template <class T>
class ShiftedSolve : public testing::Test {};
using shifts = testing::Types<double, complex<double>>;
TYPED_TEST_SUITE(ShiftedSolve, shifts);

// Whichever of the four elements is the largest.
TYPED_TEST(ShiftedSolve, solves_one_and_two_equations) {
  using T = TypeParam;
  random_values random;
  for (int round = 0; round < 200; ++round)
    for (int rows : {1, 2})
      for (bool transposed : {false, true}) {
        double a[4];
        for (double& element : a) element = random.real_value<double>();
        // Swapping the two strides makes the same four numbers read as the transpose.
        const int down = transposed ? 2 : 1, right = transposed ? 1 : 2;
        const shifted_system<T> s{
            rows, a, down, right, random.real_value<T>(), 0, {random.real_value<T>(), random.real_value<T>()}};
        const solution<T> y = solve(s);
        EXPECT_EQ(y.scale, 1);
        double size = 0;
        for (int i = 0; i < rows; ++i) {
          T sum = product(-s.w, y.x[i]);
          for (int j = 0; j < rows; ++j) sum = sum + a[i * down + j * right] * y.x[j];
          // Nearly singular systems have large solutions, so the bound grows with y.size. As scale
          // is 1, b is compared unscaled.
          EXPECT_LE(modulus(sum - s.b[i]), 1e-14 * (1 + 50 * y.size)) << rows;
          size = std::max(size, size_of(y.x[i]));
        }
        EXPECT_EQ(size, y.size);
      }
}

// A - I with a pivot that is replaced, and solutions that would leave the range.
TYPED_TEST(ShiftedSolve, singular_systems_have_finite_solutions) {
  using T = TypeParam;
  const struct {
    int rows;
    double a[4], smallest, b[2], x[2], scale;
  } cases[] = {
      {1, {1}, 0x1p-30, {3}, {0x3p30}, 1},
      {1, {1 + 0x1p-52}, 0, {0x1p1000}, {0x1p52}, 0x1p-1000},
      {2, {1, 0, 0, 1}, 0x1p-30, {1, -3}, {0x1p30, -0x3p30}, 1},
      {2, {1, 0, 2, 1}, 0.5, {4, 1}, {2, 2}, 1},
      {2, {3, 0, 0, 1 + 0x1p-50}, 0, {2, 4}, {1, 0x1p52}, 1},
      {2, {3, 0, 0, 1}, 0, {2, 4}, {0x1p-1022, 2}, 0x1p-1022},
  };
  for (const auto& c : cases) {
    const solution<T> y = solve(
        shifted_system<T>{c.rows, c.a, 1, 2, element<T>(1), c.smallest, {element<T>(c.b[0]), element<T>(c.b[1])}});
    EXPECT_EQ(c.scale, y.scale);
    for (int i = 0; i < c.rows; ++i) EXPECT_TRUE(same_value(element<T>(c.x[i]), y.x[i])) << real_part(y.x[i]);
  }
}

TEST(SafeQuotient, holds_wherever_the_result_does) {
  const double most = 0x1p1023, least = 0x1p-1074;
  // Squares of most overflow and those of least vanish, though the quotients are ordinary numbers.
  // The last one is 2^23 / (1 + i) = 2^22 * (1 - i).
  const struct {
    complex<double> p, q, expected;
  } cases[] = {
      {{1, 2}, {0, 1}, {2, -1}},
      {{most, most}, {most, most}, {1, 0}},
      {{least, -least}, {least, least}, {0, -1}},
      {{1, 0}, {0, 0x1p-1000}, {0, -0x1p1000}},
      {{most, 0}, {0x1p1000, 0x1p1000}, {0x1p22, -0x1p22}},
  };
  for (const auto& c : cases) {
    const complex<double> result = lapack::eigen::detail::safe_quotient(c.p, c.q);
    EXPECT_TRUE(same_value(c.expected, result)) << testing::PrintToString(result);
  }
}

}  // namespace
}  // namespace qbr::test
