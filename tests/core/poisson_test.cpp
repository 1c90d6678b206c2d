/*
 * Takes Helmholtz solvers and trigonometric transforms through init, commit, solve and free, on
 * problems whose solution on the grid is known beforehand. The right sides come from the
 * difference formula itself, so results may be off by rounding but not by the coarseness of the
 * grid. words, reals and the transform handles carry state from step to step, and the solution
 * replaces the right side in f. Later tests interleave commits and solves on one state, and public
 * routines with kernels.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <string>

#include "frame/public.h"
#include "qbr/kernels/poisson.h"

namespace qbr::test {
namespace {

QBR_BY_REAL(init, qbr_pdett_, _init_trig_transform)
QBR_BY_REAL(commit, qbr_pdett_, _commit_trig_transform)
QBR_BY_REAL(forward, qbr_pdett_, _forward_trig_transform)
QBR_BY_REAL(backward, qbr_pdett_, _backward_trig_transform)
// The kernels' second names
QBR_BY_REAL(second_init, qbr_pdett_avx2__, _init_trig_transform)
QBR_BY_REAL(second_commit, qbr_pdett_avx2__, _commit_trig_transform)
QBR_BY_REAL(second_forward, qbr_pdett_avx2__, _forward_trig_transform)
QBR_BY_REAL(second_backward, qbr_pdett_avx2__, _backward_trig_transform)
QBR_BY_REAL(init_2d, qbr_pdepl_, _init_helmholtz_2d)
QBR_BY_REAL(commit_2d, qbr_pdepl_, _commit_helmholtz_2d)
QBR_BY_REAL(solve_2d, qbr_pdepl_, _helmholtz_2d)
QBR_BY_REAL(init_3d, qbr_pdepl_, _init_helmholtz_3d)
QBR_BY_REAL(commit_3d, qbr_pdepl_, _commit_helmholtz_3d)
QBR_BY_REAL(solve_3d, qbr_pdepl_, _helmholtz_3d)
QBR_BY_REAL(init_np, qbr_pdepl_, _init_sph_np)
QBR_BY_REAL(commit_np, qbr_pdepl_, _commit_sph_np)
QBR_BY_REAL(solve_np, qbr_pdepl_, _sph_np)
QBR_BY_REAL(init_p, qbr_pdepl_, _init_sph_p)
QBR_BY_REAL(commit_p, qbr_pdepl_, _commit_sph_p)
QBR_BY_REAL(solve_p, qbr_pdepl_, _sph_p)
QBR_BY_REAL(write_from_0, qbr_pdepl_, _pl_print_diagnostics_c)
QBR_BY_REAL(write_from_1, qbr_pdepl_, _pl_print_diagnostics_f)

template <class R>
class public_poisson_routines : public testing::Test {};
using real_types = testing::Types<float, double>;
TYPED_TEST_SUITE(public_poisson_routines, real_types);

// No two arguments are alike: each must come to its place. The second differences of the solution are 2, 4 and 6.
TYPED_TEST(public_poisson_routines, solve_problems_in_boxes) {
  using R = TypeParam;
  constexpr int nx = 2, ny = 3, nz = 4;
  // The steps are 1 / 2 = 0.5 in x, 3 / 3 = 1 in y and 8 / 4 = 2 in z, so a swapped axis changes
  // the result. mesh repeats the even x step, so the uneven solver must find the same solution.
  const R x[] = {0, 1}, y[] = {1, 4}, z[] = {2, 10}, mesh[] = {0.5, 0.5}, q = 3;
  R f[(nx + 1) * (ny + 1) * (nz + 1)], sides[6][(ny + 1) * (nz + 1)], reals[QBR_UNEVEN_BOX_REALS(nx, ny, nz)];
  const auto& [x0, x1, y0, y1, z0, z1] = sides;
  qbr_problem_words words;
  void *first, *second;
  int stat;
  auto over_points = [&](int planes, auto body) {
    for (int k = 0, at = 0; k < planes; ++k)
      for (int j = 0; j <= ny; ++j)
        for (int i = 0; i <= nx; ++i) body(f[at++], i, j, k, R(i * i + 2 * j * j + 3 * k * k));
  };
  // Has to run before each init, since the last solve left its result in f. The right side is q *
  // u less the second differences over the squared steps: in the plane bends is 2 / 0.25 + 4 / 1 =
  // 12, and in space 6 / 4 more. At i = j = 1, k = 0, u is 3 and the plane's right side is 3 * 3 -
  // 12 = -3.
  auto start = [&](int planes, R bends) {
    words = {};
    over_points(planes, [&](R& right, int i, int j, int k, R u) {
      right = q * u - bends;
      // i % nx is 0 at both ends, and i / nx then tells which. The three conditions are not
      // exclusive, as a point on an edge belongs to several sides.
      if (i % nx == 0) sides[i / nx][j + k * (ny + 1)] = u;
      if (j % ny == 0) sides[2 + j / ny][i + k * (nx + 1)] = u;
      if (k % nz == 0) sides[4 + k / nz][i + j * (nx + 1)] = u;
    });
  };
  auto expect_solution = [&](int planes) {
    EXPECT_EQ(stat, 0);
    over_points(planes, [&](R result, int i, int j, int k, R u) { EXPECT_NEAR(result, u, 1e-4) << i << j << k; });
  };

  start(1, 2 / 0.25 + 4);
  init_2d<R>(x, x + 1, y, y + 1, &nx, &ny, "DDDD", &q, &words, reals, &stat);
  commit_2d<R>(f, x0, x1, y0, y1, &first, &words, reals, &stat);
  solve_2d<R>(f, x0, x1, y0, y1, &first, &words, reals, &stat);
  expect_solution(1);
  qbr_pdepl_free_helmholtz_2d(&first, &words, &stat);
  EXPECT_EQ(stat, 0);

  start(nz + 1, 2 / 0.25 + 4 + 6 / 4.);
  init_3d<R>(x, x + 1, y, y + 1, z, z + 1, &nx, &ny, &nz, "DDDDDD", &q, &words, reals, &stat);
  commit_3d<R>(f, x0, x1, y0, y1, z0, z1, &first, &second, &words, reals, &stat);
  solve_3d<R>(f, x0, x1, y0, y1, z0, z1, &first, &second, &words, reals, &stat);
  expect_solution(nz + 1);
  qbr_pdepl_free_helmholtz_3d(&first, &second, &words, &stat);
  EXPECT_EQ(stat, 0);

  if constexpr (std::is_same_v<R, float>) {
    start(nz + 1, 2 / 0.25 + 4 + 6 / 4.);
    qbr_pdepl_s_init_helmholtz_nonuniform_3d(x, x + 1, y, y + 1, z, z + 1, &nx, &ny, &nz, "DDDDDD", &q, &words, reals,
                                             &stat);
    qbr_pdepl_s_commit_helmholtz_nonuniform_3d(f, x0, x1, y0, y1, z0, z1, &first, &second, &words, reals, mesh, &stat);
    qbr_pdepl_s_helmholtz_nonuniform_3d(f, x0, x1, y0, y1, z0, z1, &first, &second, &words, reals, &stat);
    expect_solution(nz + 1);
    qbr_pdepl_free_helmholtz_3d(&first, &second, &words, &stat);
    EXPECT_EQ(stat, 0);
  }
}

// The only parallel between two with zeros is the equator. On it the solution is 1, but for the ends of a part.
TYPED_TEST(public_poisson_routines, solve_problems_on_spheres) {
  using R = TypeParam;
  constexpr int halves = 2, part = 3, around = 4;
  const R zero = 0, three = 3, round = R(2 * M_PI), north = R(M_PI / 4), south = R(3 * M_PI / 4), q = 3;
  // The part of the difference along a meridian, for 1 on the equator and 0 on both neighbours.
  // The sines half a step to either side are equal, hence the 2, and the sine at the equator is 1.
  const double step = M_PI / 4, across = 2 * std::sin(M_PI / 2 - step / 2) / (step * step);
  R f[(halves + 1) * (around + 1)], reals[QBR_PLANE_REALS(around, halves)];
  qbr_problem_words words{};
  void *first, *second;
  int stat;
  auto expect_ones = [&](int begin, int end) {
    EXPECT_EQ(stat, 0);
    for (int i = begin; i < end; ++i) EXPECT_NEAR(f[i], 1, 1e-6) << i;
  };

  // A part of the circle has zeros at its ends. Its step is 3 / 3 = 1, so at either inner point,
  // between a 1 and a 0, the difference along the equator adds 2 - 1 - 0 = 1. Rows have 4 points,
  // which puts the inner ones at 5 and 6.
  std::fill(std::begin(f), std::end(f), R(across + 1 + q));
  init_np<R>(&zero, &three, &north, &south, &part, &halves, &q, &words, reals, &stat);
  commit_np<R>(f, &first, &words, reals, &stat);
  solve_np<R>(f, &first, &words, reals, &stat);
  expect_ones(part + 2, 2 * part + 1);
  qbr_pdepl_free_sph_np(&first, &words, &stat);
  EXPECT_EQ(stat, 0);

  // Round the full circle nothing changes along the equator, so the 1 drops out. Rows now have 5
  // points, and 5 to 9 must all be 1, the last being the first meridian again.
  std::fill(std::begin(f), std::end(f), R(across + q));
  words = {};
  init_p<R>(&zero, &round, &north, &south, &around, &halves, &q, &words, reals, &stat);
  commit_p<R>(f, &first, &second, &words, reals, &stat);
  solve_p<R>(f, &first, &second, &words, reals, &stat);
  expect_ones(around + 1, 2 * around + 2);
  qbr_pdepl_free_sph_p(&first, &second, &words, &stat);
  EXPECT_EQ(stat, 0);
}

// A constant line has one wave.
TYPED_TEST(public_poisson_routines, transform_lines_there_and_back) {
  using R = TypeParam;
  auto expect_wave = [](auto init, auto commit, auto forward, auto backward, auto release) {
    const int n = 3, type = 1;
    R f[] = {1, 1, 1, 1}, reals[QBR_TRANSFORM_REALS(n)];
    qbr_transform_words words;
    void* handle;
    int stat;
    init(&n, &type, &words, reals, &stat);
    EXPECT_EQ(commit(f, &handle, &words, reals, &stat), 0);
    EXPECT_EQ(forward(f, &handle, &words, reals, &stat), 0);
    // The ends count half: 2 / 3 * (0.5 + 1 + 1 + 0.5) = 2 for the constant wave, while the others
    // cancel. The way back halves the 2 to 1.
    for (int k = 0; k <= n; ++k) EXPECT_NEAR(f[k], k ? 0 : 2, 1e-6);
    EXPECT_EQ(backward(f, &handle, &words, reals, &stat), 0);
    for (R x : f) EXPECT_NEAR(x, 1, 1e-6);
    EXPECT_EQ(release(&handle, &words, &stat), 0);
  };
  expect_wave(init<R>, commit<R>, forward<R>, backward<R>, qbr_pdett_free_trig_transform);
  expect_wave(second_init<R>, second_commit<R>, second_forward<R>, second_backward<R>,
              qbr_pdett_avx2__free_trig_transform);
}

TYPED_TEST(public_poisson_routines, write_messages) {
  const int no_x_span = 3;
  const TypeParam reals[] = {-0.25};
  qbr_problem_words words{};
  words.errors = 1;
  // Both writers get the same data, but one counts places from 0 and the other from 1.
  for (bool from_0 : {true, false}) {
    testing::internal::CaptureStderr();
    (from_0 ? write_from_0<TypeParam> : write_from_1<TypeParam>)(&no_x_span, &words, reals, "", 0);
    const std::string text = testing::internal::GetCapturedStderr();
    EXPECT_NE(text.find("-0.25"), text.npos) << text;
    EXPECT_NE(text.find(from_0 ? "reals[0]" : "reals(1)"), text.npos) << text;
  }
}

// One unknown between four given values: their mean, and a sixteenth of its right side. There are three of these.
class square {
 public:
  square() {
    const double low = 0, high = 1, q = 0;
    qbr_pdepl_d_init_helmholtz_2d(&low, &high, &low, &high, &n, &n, "DDDD", &q, &words_, reals_, &stat_);
    words_.errors = 0;
    // Index 4 is the middle of 3 by 3 points. With step 0.5, (4 * u - sum) / 0.25 equals the right
    // side, so u is sum / 4 plus a sixteenth of it, and 16 * i adds exactly i.
    for (int i = 0; i < 3; ++i) f_[i][4] = 16 * i;
  }
  // Runs also for a square that was never committed, so the release has to report 0 then too.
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
    // Only the middle entries border the unknown: (1 + 2 + 3 + 5) / 4 = 2.75. The corners hold 9,
    // so that using one would show.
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

// The commits still waiting for a solve number 1, 2, 1, 2, 1, 0 after the six steps. Solves may
// lag behind commits, but one too many must fail with a negative stat.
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

// Right side 0 goes from a kernel's commit to a public solve, and 1 the other way. The state is
// overwritten with 9 after the kernel's commit, and the steps that follow must still succeed.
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
  // With zero for q on the whole sphere, a constant can be added to any solution, so the public
  // solves below report 1, not 0 or a negative failure.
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
