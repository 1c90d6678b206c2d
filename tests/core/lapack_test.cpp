#include <gtest/gtest.h>

#include "frame/public.h"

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
  reported(8, "DGETRS", [&] { qbr_lapack_dgetrs("N", &n, &n, a, &n, pivots, a, &less, &info); });
  reported(1, "DDTTRFB", [&] { qbr_lapack_ddttrfb(&minus, a, a, a, &info); });
  reported(1, "DDTTRSB", [&] { qbr_lapack_ddttrsb("X", &n, &n, a, a, a, a, &n, &info); });
}

TEST(public_lapack, solves_tridiagonal_systems) {
  const int n = 3, one = 1;
  double dl[] = {1, 1}, d[] = {2, 4, 2}, du[] = {2, 4}, b[] = {4, 9, 3}, turned[] = {3, 7, 6};
  int info = 77;
  qbr_lapack_ddttrfb(&n, dl, d, du, &info);
  EXPECT_EQ(info, 0);
  qbr_lapack_ddttrsb("N", &n, &one, dl, d, du, b, &n, &info);
  qbr_lapack_ddttrsb("T", &n, &one, dl, d, du, turned, &n, &info);
  for (int i = 0; i < n; ++i) {
    EXPECT_DOUBLE_EQ(b[i], 1) << i;
    EXPECT_DOUBLE_EQ(turned[i], 1) << i;
  }
}

}  // namespace
}  // namespace qbr::test
