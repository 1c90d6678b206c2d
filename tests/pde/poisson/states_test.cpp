// What a problem's state makes its steps do, and what they do without memory.
#include <limits>
#include <vector>

#include "frame/core/pde.h"
#include "frame/core/real_line.h"
#include "tests/pde/routines.h"
#include "tests/support/core_replacement.h"
#include "tests/support/guarded.h"

// The core library's steps as they are part of the tests: here their memory can fail.
#define STEPS(p, sides)                                                                                       \
  extern "C" void qbr_pdepl_##p##_ft_2d_##sides(pde_step_rec*), qbr_pdepl_##p##_lu_2d_##sides(pde_step_rec*), \
      qbr_pdepl_##p##_inv_ft_2d_##sides(pde_step_rec*);
STEPS(d, dd)
STEPS(d, pp)
#define UNEVEN_STEPS(sides)                                                                                \
  extern "C" void qbr_pdepl_s_ft_3d_y_##sides(pde_step_rec*), qbr_pdepl_s_ft_3d_z_##sides(pde_step_rec*),  \
      qbr_pdepl_s_lu_nonuniform_3d_##sides(pde_step_rec*), qbr_pdepl_s_inv_ft_3d_z_##sides(pde_step_rec*), \
      qbr_pdepl_s_inv_ft_3d_y_##sides(pde_step_rec*);
UNEVEN_STEPS(dd)
UNEVEN_STEPS(pp)

namespace qbr::test {
namespace {

// A square of ones with the value 1 on its lower side across y, all others 0.
class square {
 public:
  // Four intervals along each axis give 5 by 5 stored points and 5 values per side. The step is
  // 1/4 and its square 0.0625, a power of two that scales the ones without rounding.
  explicit square(const char* sides, double q = 0)
      : f_(25, 1), zeros_(5, 0), ones_(5, 1), reals_(QBR_PLANE_REALS(4, 4)) {
    const int n = 4;
    const double low = 0, high = 1;
    qbr_pdepl_avx2_d_init_helmholtz_2d(&low, &high, &low, &high, &n, &n, sides, &q, &words, reals_, &stat);
    words.errors = words.warnings = 0;
    // One thread keeps the order of memory requests the same from run to run, which the tests that
    // fail a numbered request rely on.
    words.threads = 1;
  }
  ~square() {
    qbr_pdepl_avx2_free_helmholtz_2d(&handle_, &words, &stat);
    EXPECT_EQ(stat, 0);
    EXPECT_FALSE(handle_);
  }
  int commit() { return run(qbr_pdepl_avx2_d_commit_helmholtz_2d); }
  int solve() { return run(qbr_pdepl_avx2_d_helmholtz_2d); }
  // The first unknown.
  double corner() const { return f_[6]; }
  pde::problem_reals<double>& reals() { return pde::problem_reals<double>::of(reals_); }

  pde::problem_words words{};
  int32_t stat = 0;

 private:
  template <class Step>
  int run(Step step) {
    // Commit and solve take the same arguments. The side values go in as lower and upper x, then
    // lower and upper y, so the ones are on the side y = 0.
    step(f_, zeros_, zeros_, ones_, zeros_, &handle_, &words, reals_, &stat);
    return stat;
  }
  guarded<double> f_, zeros_, ones_, reals_;
  void* handle_ = nullptr;
};

TEST(poisson, a_program_may_say_which_q_decides_the_mean) {
  for (double tolerance : {1e-4, 1e-6}) {
    square s("nnnn", 1e-4);
    EXPECT_EQ(s.commit(), 0);
    // Set after the commit, so it is solve that compares. q counts times the squared step, 1e-4 /
    // 16 = 6.25e-6: below a tolerance of 1e-4 it is taken for 0 and solve answers 1, above 1e-6
    // solve answers 0.
    s.reals().tolerance = tolerance;
    EXPECT_EQ(s.solve(), tolerance == 1e-4);  // in units of the grid q is 6e-6
  }
}

TEST(poisson, states_leave_out_parts_of_a_commit) {
  // The accepted states have digits 0 or 9, and a 9 leaves a part out: in the hundreds the scaling
  // by the squared step, in the tens the given sides, in the units the set-up. The others are
  // refused and the corner keeps its value.
  constexpr struct {
    int state, result;
    bool scales, takes_boundaries;
  } cases[] = {{0, 0, true, true},           {9, 0, true, true},         {90, 0, true, false},
               {99, 0, true, false},         {900, 0, false, true},      {909, 0, false, true},
               {990, 0, false, false},       {999, 0, false, false},     {1, -10000, false, false},
               {-100, -10000, false, false}, {919, -10000, false, false}};
  for (auto& c : cases) {
    square s("dDdD");
    // A 9 in the units relies on an earlier set-up. State 990 provides it without scaling or
    // sides, so the corner shows the work of the second commit alone.
    if (c.state % 10 == 9) {
      s.words.state = 990;
      s.commit();
    }
    s.words.state = c.state;
    EXPECT_EQ(s.commit(), c.result) << c.state;
    EXPECT_EQ(s.words.state, c.result) << c.state;
    // The corner starts as 1. Scaling makes it 0.0625, and the side next to it with the value 1
    // adds 1: state 0 gives 1.0625, 900 gives 2 and 990 gives 1.
    EXPECT_EQ(s.corner(), (c.scales ? 0.0625 : 1) + c.takes_boundaries) << c.state;
  }
}

TEST(poisson, wrong_problems_are_turned_down) {
  constexpr double least = std::numeric_limits<double>::denorm_min();  // too little for four steps
  const struct {
    const char* sides;
    int stat;
    // Applied between init and commit, so commit has to find the mistake itself.
    void (*change)(square&);
  } cases[] = {{"DDDD", 0, [](square&) {}},
               {"DXDD", -100, [](square&) {}},
               {"PDDD", -100, [](square&) {}},
               {"DDNP", -100, [](square&) {}},
               {"DDDD", -100, [](square& s) { s.words.intervals[0] = 0; }},
               {"DDDD", -100, [](square& s) { s.reals().steps[0] = -1; }},
               {"DDDD", -100, [](square& s) { s.reals().steps[1] = 0; }},
               {"DDDD", -2, [](square& s) { s.reals().steps[0] = least; }},
               {"DDDD", -100, [](square& s) { s.words.state = pde::next_right_side, s.reals().steps[1] = 0; }},
               {"DDDD", -100, [](square& s) { s.words.state = pde::next_right_side, s.words.flags = 16; }}};
  for (auto& c : cases) {
    square s(c.sides);
    c.change(s);
    const int i = int(&c - cases);
    EXPECT_EQ(s.commit(), c.stat) << i;
    // After a commit that failed, solve answers -10000 whatever the reason was.
    EXPECT_EQ(s.solve(), c.stat ? -10000 : 0) << i;
  }
}

TEST(poisson, solves_notice_what_has_changed_since_the_commit) {
  square s("DDDD");
  EXPECT_EQ(s.commit(), 0);
  // Only one of the two y sides becomes periodic, a pair that commit turns down as well.
  s.words.sides[1][0] = pde::periodic;
  EXPECT_EQ(s.solve(), -100);
  s.words.sides[1][0] = pde::dirichlet;
  // The state goes back to what a good commit leaves, so the -100 is due to the intervals alone.
  s.words.state = s.words.intervals[1] = 0;
  EXPECT_EQ(s.solve(), -100);
}

TEST(poisson, transforms_that_cannot_be_set_up_leave_nothing_behind) {
  for (const char* sides : {"DDDD", "PPPP"}) {
    // The 1 reports that no transform was made. The destructor of square then checks that the
    // release still succeeds and the handle is null.
    replaced create(core::detail::real_line_functions<double>::create,
                    [](void**, const float*, const int*, const int*, const int*) -> int { return 1; });
    square s(sides);
    EXPECT_EQ(s.commit(), -1000) << sides;
    EXPECT_EQ(s.solve(), -10000) << sides;
  }
}

// Ones between two meridians, or all round between two parallels.
class belt {
 public:
  explicit belt(bool all_round) : all_round_(all_round), f_(25, 1), reals_(QBR_PLANE_REALS(4, 4)) {
    const int n = 4;
    const double low = 1, high = 2, q = 0;
    (all_round ? init_p<double> : init_np<double>)(&low, &high, &low, &high, &n, &n, &q, &words, reals_, &stat_);
    words.errors = words.warnings = 0;
  }
  ~belt() {
    // Also runs after a release that failed, and must then complete it.
    EXPECT_EQ(release(), 0);
    EXPECT_FALSE(first_ || second_);
  }
  // Writes the state anew each time, since an earlier step may have left an error code there; 0
  // asks for the full commit.
  int commit(int state = 0) {
    words.state = state;
    if (all_round_) commit_p<double>(f_, &first_, &second_, &words, reals_, &stat_);
    else commit_np<double>(f_, &first_, &words, reals_, &stat_);
    return stat_;
  }
  int solve() {
    if (all_round_) solve_p<double>(f_, &first_, &second_, &words, reals_, &stat_);
    else solve_np<double>(f_, &first_, &words, reals_, &stat_);
    return stat_;
  }
  int release() {
    if (all_round_) qbr_pdepl_avx2_free_sph_p(&first_, &second_, &words, &stat_);
    else qbr_pdepl_avx2_free_sph_np(&first_, &words, &stat_);
    return stat_;
  }

  pde::problem_reals<double>& reals() { return pde::problem_reals<double>::of(reals_); }

  pde::problem_words words{};

 private:
  bool all_round_;
  guarded<double> f_, reals_;
  void *first_ = nullptr, *second_ = nullptr;
  int32_t stat_;
};

TEST(poisson, wrong_problems_on_spheres_are_turned_down) {
  const struct {
    int stat;
    void (*change)(belt&);
  } cases[] = {{-100, [](belt& b) { b.words.intervals[0] = 0; }},
               {-100, [](belt& b) { b.words.intervals[1] = 0; }},
               {-100, [](belt& b) { b.words.warnings = 2; }},
               {-100, [](belt& b) { b.reals().steps[0] = 0; }},
               {-100, [](belt& b) { b.reals().steps[1] = -1; }},
               {-2, [](belt& b) { b.reals().steps[0] = std::numeric_limits<double>::denorm_min(); }}};
  for (bool all_round : {false, true})
    for (auto& c : cases) {
      belt b(all_round);
      c.change(b);
      const int i = int(&c - cases);
      EXPECT_EQ(b.commit(), c.stat) << i;
      EXPECT_EQ(b.solve(), -10000) << i;
    }
}

TEST(poisson, spheres_notice_what_has_changed_between_steps) {
  for (bool all_round : {false, true}) {
    belt b(all_round);
    EXPECT_EQ(b.commit(999), 0);
    EXPECT_EQ(b.solve(), -10000) << "that commit prepares nothing";
    EXPECT_EQ(b.commit(1), -10000);
    EXPECT_EQ(b.commit(), 0);
    EXPECT_EQ(b.solve(), 0);
    // A changed table end draws a 1 and not a refusal, so solve can be called again. It is not put
    // back, and so a part still answers 1 after the flags change.
    ++b.words.tables[0].last;
    EXPECT_EQ(b.solve(), 1);
    b.words.flags = 2;
    EXPECT_EQ(b.solve(), all_round ? -100 : 1);
    for (int axis : {0, 1}) {
      // The 0 in the state wipes out the outcome of the solve before, so each -100 is due to this
      // axis.
      b.words.state = b.words.intervals[axis] = 0;
      EXPECT_EQ(b.solve(), -100) << axis;
      b.words.intervals[axis] = 4;
    }
    b.reals().steps[1] = 0;
    EXPECT_EQ(b.commit(pde::next_right_side), -100);
  }
}

// Counts the calls that still succeed. It is a global because the replacing lambdas become plain
// function pointers and cannot capture. After the failure it is negative, hence true, so just one
// call fails: from 1, the first works, the second fails and a third would work again.
int before_failure;
TEST(poisson, spheres_release_a_transform_whose_twin_cannot_be_set_up) {
  // Fetched before the replacement, and static so that the lambda can use it without a capture.
  static const auto commit = core::commit_transform.get();
  const replaced failing(core::commit_transform, [](void** line) { return before_failure-- ? commit(line) : 1; });
  // All round there are two transforms, and each gets its turn to fail; a part has one, so before
  // stays 0.
  for (bool all_round : {false, true})
    for (int before = 0; before <= all_round; ++before) {
      before_failure = before;
      belt b(all_round);
      EXPECT_EQ(b.commit(), -1000) << all_round << before;
      EXPECT_EQ(b.solve(), -10000) << all_round << before;
    }
}

TEST(poisson, releases_that_fail_may_be_repeated) {
  static const auto release = core::free_transform.get();
  for (bool all_round : {false, true})
    for (int before = 0; before <= all_round; ++before) {
      before_failure = before;
      belt b(all_round);
      EXPECT_EQ(b.commit(), 0);
      // Declared after b, so it is undone first, and the destructor of b repeats the release with
      // the real function.
      const replaced failing(core::free_transform, [](void** line) { return before_failure-- ? release(line) : 1; });
      EXPECT_EQ(b.release(), -1000) << all_round << before;
    }
}

TEST(poisson, releases_may_follow_commits_that_failed) {
  const int n = 1;
  const double low = 0, high = 1, q = 0;
  double f[8]{}, zeros[4]{}, reals[QBR_BOX_REALS(n, n)];
  pde::problem_words words{};
  int32_t stat;
  // If the failing commit left these pointers as they are, the release would be handed an array on
  // the stack.
  void *first = f, *second = f;  // as a stack may leave them
  qbr_pdepl_avx2_d_init_helmholtz_3d(&low, &high, &low, &high, &low, &high, &n, &n, &n, "DDDDDD", &q, &words, reals,
                                     &stat);
  words.errors = 0;
  qbr_pdepl_avx2_d_commit_helmholtz_3d(f, zeros, zeros, zeros, zeros, zeros, zeros, &first, &second, &words, reals,
                                       &stat);
  EXPECT_EQ(stat, -1000);
  qbr_pdepl_avx2_free_helmholtz_3d(&first, &second, &words, &stat);
  EXPECT_EQ(stat, 0);

  // The same with a commit that is refused with -100 where the box gave -1000, so this way out has
  // to deal with the handles too.
  first = second = f;
  qbr_pdepl_avx2_d_init_sph_p(&low, &high, &low, &high, &n, &n, &q, &words, reals, &stat);
  words.errors = 0;
  qbr_pdepl_avx2_d_commit_sph_p(f, &first, &second, &words, reals, &stat);
  EXPECT_EQ(stat, -100);
  qbr_pdepl_avx2_free_sph_p(&first, &second, &words, &stat);
  EXPECT_EQ(stat, 0);
}

using step_function = void (*)(pde_step_rec*);

// Fails the first request, then the second and so on, with a new problem each time, until a solve
// gets by with fewer requests than the number chosen to fail; that last solve must succeed.
TEST(poisson, every_request_for_memory_may_fail) {
  using steps = core::pde_steps<double>;
  const struct {
    const char* sides;
    int pair;
    step_function forward, solve, back;
  } cases[] = {{"DDDD", 0, qbr_pdepl_d_ft_2d_dd, qbr_pdepl_d_lu_2d_dd, qbr_pdepl_d_inv_ft_2d_dd},
               {"PPPP", 4, qbr_pdepl_d_ft_2d_pp, qbr_pdepl_d_lu_2d_pp, qbr_pdepl_d_inv_ft_2d_pp}};
  for (auto& c : cases) {
    replaced a(steps::ft_2d[c.pair], c.forward), b(steps::lu_2d[c.pair], c.solve), d(steps::inv_ft_2d[c.pair], c.back);
    int request = 1;
    for (bool failed = true; failed; ++request) {
      square s(c.sides, -30);
      ASSERT_EQ(s.commit(), 1);
      // Begins after the commit, so only requests made by the solve are counted.
      failing_memory memory(request);
      s.solve();
      failed = memory.requests() >= request;
      EXPECT_EQ(s.stat, !failed ? 0 : request == 1 ? -99999 : -100) << c.sides << request;
      EXPECT_EQ(memory.held(), 0) << c.sides << request;
    }
    // The loop leaves request two above the number of requests in a full solve, so this asks for
    // at least 5 and shows that the replaced steps did ask for memory.
    EXPECT_GT(request, 6) << c.sides;
  }
}

TEST(poisson, every_request_for_memory_may_fail_on_uneven_grids) {
  using steps = core::pde_steps<float>;
  const struct {
    const char* sides;
    int pair;
    step_function y, z, solve, back_z, back_y;
  } cases[] = {{"DDDDDD", 0, qbr_pdepl_s_ft_3d_y_dd, qbr_pdepl_s_ft_3d_z_dd, qbr_pdepl_s_lu_nonuniform_3d_dd,
                qbr_pdepl_s_inv_ft_3d_z_dd, qbr_pdepl_s_inv_ft_3d_y_dd},
               {"PPPPPP", 4, qbr_pdepl_s_ft_3d_y_pp, qbr_pdepl_s_ft_3d_z_pp, qbr_pdepl_s_lu_nonuniform_3d_pp,
                qbr_pdepl_s_inv_ft_3d_z_pp, qbr_pdepl_s_inv_ft_3d_y_pp}};
  for (auto& c : cases) {
    replaced y(steps::ft_3d_y[c.pair], c.y), z(core::ft_3d_z[c.pair], c.z),
        solve(core::lu_nonuniform_3d[c.pair], c.solve), back_z(core::inv_ft_3d_z[c.pair], c.back_z),
        back_y(steps::inv_ft_3d_y[c.pair], c.back_y);
    const int n = 5;
    const float low = 0, high = 1, q = 1;
    const std::vector<float> mesh(n, 0.2f);
    int request = 1;
    for (bool failed = true; failed; ++request) {
      guarded<float> f(216, 1), zeros(36, 0), reals(QBR_UNEVEN_BOX_REALS(n, n, n));
      pde::problem_words words{};
      void *first = nullptr, *second = nullptr;
      int32_t stat;
      qbr_pdepl_avx2_s_init_helmholtz_nonuniform_3d(&low, &high, &low, &high, &low, &high, &n, &n, &n, c.sides, &q,
                                                    &words, reals, &stat);
      words.errors = 0;
      words.threads = 1;
      qbr_pdepl_avx2_s_commit_helmholtz_nonuniform_3d(f, zeros, zeros, zeros, zeros, zeros, zeros, &first, &second,
                                                      &words, reals, mesh.data(), &stat);
      ASSERT_EQ(stat, 0);
      {
        // The block ends the failing before the release below and before the next round allocates
        // its arrays.
        failing_memory memory(request);
        qbr_pdepl_avx2_s_helmholtz_nonuniform_3d(f, zeros, zeros, zeros, zeros, zeros, zeros, &first, &second, &words,
                                                 reals, &stat);
        failed = memory.requests() >= request;
        EXPECT_EQ(stat, !failed ? 0 : request == 1 ? -99999 : -100) << c.sides << request;
        EXPECT_EQ(memory.held(), 0) << c.sides << request;
      }
      qbr_pdepl_avx2_free_helmholtz_3d(&first, &second, &words, &stat);
    }
    // By the same count as for squares, a full solve here makes at least 7 requests.
    EXPECT_GT(request, 8) << c.sides;
  }
}

}  // namespace
}  // namespace qbr::test
