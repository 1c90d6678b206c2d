#include <gtest/gtest.h>

#include "frame/public.h"

namespace qbr::test {
namespace {

// One unknown between four given values: their mean, and a sixteenth of its right side.
TEST(public_poisson, solves_from_start_to_end) {
  const int n = 2;
  const double low = 0, high = 1, q = 0, x0[] = {9, 1, 9}, x1[] = {9, 2, 9}, y0[] = {9, 3, 9}, y1[] = {9, 5, 9};
  double f[9] = {}, reals[QBR_PLANE_REALS(n, n)];
  qbr_problem_words words{};
  void* transform = nullptr;
  int32_t stat;
  qbr_pdepl_d_init_helmholtz_2d(&low, &high, &low, &high, &n, &n, "DDDD", &q, &words, reals, &stat);
  for (double right_side : {0, 16}) {
    f[4] = right_side;
    qbr_pdepl_d_commit_helmholtz_2d(f, x0, x1, y0, y1, &transform, &words, reals, &stat);
    EXPECT_EQ(stat, 0);
    qbr_pdepl_d_helmholtz_2d(f, x0, x1, y0, y1, &transform, &words, reals, &stat);
    EXPECT_EQ(stat, 0);
    EXPECT_DOUBLE_EQ(f[4], 2.75 + right_side / 16);
  }
  words.errors = 0;
  qbr_pdepl_d_helmholtz_2d(f, x0, x1, y0, y1, &transform, &words, reals, &stat);
  EXPECT_LT(stat, 0) << "without a commit";
  qbr_pdepl_free_helmholtz_2d(&transform, &words, &stat);
  EXPECT_EQ(stat, 0);
}

}  // namespace
}  // namespace qbr::test
