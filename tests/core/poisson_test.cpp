#include <gtest/gtest.h>

#include <cmath>

#include "frame/public.h"
#include "qbr/kernels/poisson.h"

namespace qbr::test {
namespace {

// One unknown between four given values: their mean, and a sixteenth of its right side. There are three of these.
class square {
 public:
  square() {
    const double low = 0, high = 1, q = 0;
    qbr_pdepl_d_init_helmholtz_2d(&low, &high, &low, &high, &n, &n, "DDDD", &q, &words_, reals_, &stat_);
    words_.errors = 0;
    for (int i = 0; i < 3; ++i) f_[i][4] = 16 * i;
  }
  ~square() {
    qbr_pdepl_free_helmholtz_2d(&transform_, &words_, &stat_);
    EXPECT_EQ(stat_, 0);
  }
  int commit(int i) { return run(qbr_pdepl_d_commit_helmholtz_2d, i); }
  int solve(int i) { return run(qbr_pdepl_d_helmholtz_2d, i); }
  int commit_by_kernel(int i) { return run(qbr_pdepl_avx2_d_commit_helmholtz_2d, i); }
  int solve_by_kernel(int i) { return run(qbr_pdepl_avx2_d_helmholtz_2d, i); }
  void set_state(int state) { words_.state = state; }
  void expect_solutions() const {
    for (int i = 0; i < 3; ++i) EXPECT_DOUBLE_EQ(f_[i][4], 2.75 + i);
  }

 private:
  template <class Step>
  int run(Step step, int i) {
    const double x0[] = {9, 1, 9}, x1[] = {9, 2, 9}, y0[] = {9, 3, 9}, y1[] = {9, 5, 9};
    step(f_[i], x0, x1, y0, y1, &transform_, &words_, reals_, &stat_);
    return stat_;
  }

  static constexpr int n = 2;
  double f_[3][9] = {};
  double reals_[QBR_PLANE_REALS(n, n)];
  qbr_problem_words words_{};
  void* transform_ = nullptr;
  int32_t stat_;
};

TEST(public_poisson, solves_each_right_side_that_was_committed) {
  square s;
  EXPECT_EQ(s.commit(0), 0);
  EXPECT_EQ(s.commit(1), 0);
  EXPECT_EQ(s.solve(0), 0);
  EXPECT_EQ(s.commit(2), 0);
  EXPECT_EQ(s.solve(1), 0);
  EXPECT_EQ(s.solve(2), 0);
  s.expect_solutions();
  EXPECT_LT(s.solve(0), 0) << "without a commit";
  EXPECT_LT(square().solve(0), 0) << "without a first commit";
}

TEST(public_poisson, shares_its_steps_with_kernels) {
  square s;
  EXPECT_EQ(s.commit_by_kernel(0), 0);
  s.set_state(9);
  EXPECT_EQ(s.commit(1), 0);
  EXPECT_EQ(s.solve(0), 0);
  EXPECT_EQ(s.commit(2), 0);
  EXPECT_EQ(s.solve_by_kernel(1), 0);
  EXPECT_EQ(s.solve(2), 0);
  s.expect_solutions();
}

// A kernel's solve without unique solution leaves the state of public commits.
TEST(public_poisson, solves_what_kernels_committed_on_a_sphere) {
  const double zero = 0, round = 2 * M_PI, pole = M_PI;
  const int n = 4;
  double f[3][25] = {}, reals[QBR_PLANE_REALS(n, n)];
  qbr_problem_words words{};
  void *first, *second;
  int32_t stat;
  qbr_pdepl_d_init_sph_p(&zero, &round, &zero, &pole, &n, &n, &zero, &words, reals, &stat);
  words.errors = words.warnings = 0;
  qbr_pdepl_d_commit_sph_p(f[0], &first, &second, &words, reals, &stat);
  for (int i : {1, 2}) {
    words.state = 9;
    qbr_pdepl_avx2_d_commit_sph_p(f[i], &first, &second, &words, reals, &stat);
  }
  qbr_pdepl_avx2_d_sph_p(f[0], &first, &second, &words, reals, &stat);
  for (int i : {1, 2}) {
    qbr_pdepl_d_sph_p(f[i], &first, &second, &words, reals, &stat);
    EXPECT_EQ(stat, 1) << i;
  }
  qbr_pdepl_free_sph_p(&first, &second, &words, &stat);
  EXPECT_EQ(stat, 0);
}

}  // namespace
}  // namespace qbr::test
