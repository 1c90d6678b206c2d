/*
 * Checks LAPACK entry points by pointer arguments: a bad argument must be reported on stderr and
 * as a negative info with the data left alone, and tridiagonal systems must be solved for the
 * types in element_types. The solves read the factors that dttrfb leaves in dl, d and du, so it
 * has to come first. info starts at 77 to show whether a routine sets it.
 */
#include <array>
#include <limits>

#include "frame/public.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

TEST(public_lapack, info_is_the_position_of_an_illegal_argument_and_nothing_is_written) {
  const int n = 2, less = 1, minus = -1;
  const double untouched[] = {1, 2, 3, 4};
  double a[] = {1, 2, 3, 4};
  int pivots[2], info = 77;
  auto reported = [&](int position, const char* routine, auto run) {
    testing::internal::CaptureStderr();
    run();
    EXPECT_EQ(testing::internal::GetCapturedStderr(),
              "qbr: parameter " + std::to_string(position) + " of " + routine + " has an illegal value\n");
    EXPECT_EQ(info, -position);
    EXPECT_TRUE(std::equal(a, a + 4, untouched));
  };
  reported(4, "DGETRF", [&] { qbr_lapack_dgetrf(&n, &n, a, &less, pivots, &info); });
  // a is passed both as the factors and as the right sides, so the one comparison with untouched
  // covers both.
  reported(8, "DGETRS", [&] { qbr_lapack_dgetrs("N", &n, &n, a, &n, pivots, a, &less, &info); });
  reported(1, "DDTTRFB", [&] { qbr_lapack_ddttrfb(&minus, a, a, a, &info); });
  reported(1, "DDTTRSB", [&] { qbr_lapack_ddttrsb("X", &n, &n, a, a, a, a, &n, &info); });
}

QBR_BY_ELEMENT(dttrfb, qbr_lapack_, dttrfb)
QBR_BY_ELEMENT(dttrsb, qbr_lapack_, dttrsb)

template <class T>
class public_tridiagonal : public testing::Test {};
TYPED_TEST_SUITE(public_tridiagonal, element_types);

TYPED_TEST(public_tridiagonal, systems_are_solved) {
  using T = TypeParam;
  const int n = 3, one = 1;
  auto elements = [](auto... x) { return std::array{element<T>(x)...}; };
  // The matrix has the rows 2 2 0, 1 4 4 and 0 1 2. Its row sums 4, 9, 3 make b and its column
  // sums 3, 7, 6 make turned, so both solutions are all ones.
  auto dl = elements(1, 1), d = elements(2, 4, 2), du = elements(2, 4), b = elements(4, 9, 3),
       turned = elements(3, 7, 6);
  int info = 77;
  dttrfb<T>(&n, dl.data(), d.data(), du.data(), &info);
  EXPECT_EQ(info, 0);
  dttrsb<T>("N", &n, &one, dl.data(), d.data(), du.data(), b.data(), &n, &info);
  dttrsb<T>("T", &n, &one, dl.data(), d.data(), du.data(), turned.data(), &n, &info);
  const auto near = 4 * std::numeric_limits<real_of<T>>::epsilon();
  for (int i = 0; i < n; ++i) {
    EXPECT_LE(modulus(b[i] - element<T>(1)), near) << i;
    EXPECT_LE(modulus(turned[i] - element<T>(1)), near) << i;
  }
}

}  // namespace
}  // namespace qbr::test
