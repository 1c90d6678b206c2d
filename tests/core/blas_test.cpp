#include <climits>

#include "frame/core/blas.h"
#include "frame/public.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

TEST(public_blas, arguments_and_results_arrive) {
  complex<float> x[] = {{1, 2}, {0, 0}, {3, 0}}, y[] = {{0, 1}, {2, 0}};
  EXPECT_SAME_BITS((complex<float>{8, 1}), core::dotc(2, x, 2, y, 1));
  const int two = 2, one = 1;
  EXPECT_EQ(qbr_blas_scnrm2(&two, y, &one), std::sqrt(5.0f));
  core::axpy(2, complex<float>{0, 1}, x, 2, y, -1);
  EXPECT_SAME_BITS((complex<float>{0, 4}), y[0]);
  EXPECT_SAME_BITS((complex<float>{0, 1}), y[1]);
  double a[] = {1, 0, 0, 1}, v[] = {-3, 4};
  EXPECT_EQ(core::iamax(2, v, 1), 2);
  core::geru(2, 2, 2.0, v, 1, v, 1, a, 2);
  EXPECT_EQ(a[2], -24);
}

TEST(public_blas, scales_and_adds_magnitudes_in_steps_forward_only) {
  const int n = 3, back = -1;
  const double two = 2;
  double x[] = {1, 2, 3};
  qbr_blas_dscal(&n, &two, x, &back);
  EXPECT_EQ(x[0], 1);
  EXPECT_EQ(qbr_blas_dasum(&n, x, &back), 0);
}

// What the routine writes about its arguments.
template <class Routine, class... Arguments>
std::string complaint(Routine routine, Arguments... arguments) {
  testing::internal::CaptureStderr();
  routine(arguments...);
  return testing::internal::GetCapturedStderr();
}

TEST(public_blas, the_first_illegal_argument_is_reported_and_nothing_written) {
  const int n = 2, less = 1, minus = -1, zero = 0, one = 1;
  const double alpha = 1, a[] = {1, 2, 3, 4}, untouched[] = {5, 6, 7, 8};
  double c[] = {5, 6, 7, 8};
  auto message = [](int position, const char* name) {
    return "qbr: parameter " + std::to_string(position) + " of " + name + " has an illegal value\n";
  };
  EXPECT_EQ(complaint(qbr_blas_dsyr2, "L", &minus, &alpha, a, &zero, a, &one, c, &n), message(2, "DSYR2"));
  EXPECT_EQ(complaint(qbr_blas_dgemv, "x", &n, &n, &alpha, a, &n, a, &one, &alpha, c, &one), message(1, "DGEMV"));
  EXPECT_EQ(complaint(qbr_blas_dtrsv, "u", "n", "n", &n, a, &less, c, &one), message(6, "DTRSV"));
  EXPECT_EQ(complaint(qbr_blas_dsyrk, "U", "T", &n, &n, &alpha, a, &less, &alpha, c, &less), message(7, "DSYRK"));
  EXPECT_EQ(complaint(qbr_blas_zsyrk, "U", "C", &n, &n, nullptr, nullptr, &n, nullptr, nullptr, &n),
            message(2, "ZSYRK"));
  EXPECT_EQ(complaint(qbr_blas_dtrsm, "L", "U", "N", "X", &n, &n, &alpha, a, &n, c, &n), message(4, "DTRSM"));
  const int most = INT_MAX;  // diagonals, which with the middle one are more than an int can count
  EXPECT_EQ(complaint(qbr_blas_dtbmv, "L", "N", "N", &n, &most, a, &one, c, &one), message(7, "DTBMV"));
  EXPECT_TRUE(std::equal(c, c + 4, untouched));
  EXPECT_EQ(complaint(qbr_blas_dtrsm, "L", "U", "N", "U", &n, &n, &alpha, a, &n, c, &n), "");
  EXPECT_EQ(c[0], 5 - 3 * 6);
}

}  // namespace
}  // namespace qbr::test
