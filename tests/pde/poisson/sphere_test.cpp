// Problems on spheres have no closed discrete solution: halving the steps quarters the error.
#include <cfenv>
#include <cmath>
#include <vector>

#include "tests/pde/routines.h"
#include "tests/support/guarded.h"

namespace qbr::test {
namespace {

enum region { part, band, whole };  // the last two all round

struct sphere_case {
  region where;
  double q;
  int harmonic;  // of whole spheres
};

// A solution at longitude phi and colatitude t, and its right side.
struct values {
  double u, f;
};
// Whole spheres use spherical harmonics; the other regions use one wave along phi times one along
// t that is 0 on both end parallels. f is minus the Laplacian of u plus q times u.
values solution(const sphere_case& c, double phi, double t, const double (&ends)[4]) {
  const double sine = std::sin(t), cosine = std::cos(t);
  if (c.where == whole) {
    const double harmonics[] = {cosine, 1.5 * cosine * cosine - 0.5, sine * sine * std::cos(2 * phi + 0.3),
                                sine * (5 * cosine * cosine - 1) * std::cos(phi - 0.2), 1};
    // A harmonic of degree l has the eigenvalue l * (l + 1) under minus the Laplacian: harmonic 3
    // has degree 3, so with q 1 its f is 13 times u.
    const int degrees[] = {1, 2, 2, 3, 0}, l = degrees[c.harmonic];
    return {harmonics[c.harmonic], (l * (l + 1) + c.q) * harmonics[c.harmonic]};
  }
  // Zero on the parallels at both ends, and on the meridians of a part.
  const double k = c.where == band ? 2 : M_PI / (ends[1] - ends[0]), w = M_PI / (ends[3] - ends[2]),
               along = c.where == band ? std::cos(k * phi + 0.4) : std::sin(k * (phi - ends[0])),
               across = std::sin(w * (t - ends[2]));
  // The division by the squared sine accounts for meridians drawing together; the term with cosine
  // / sine is the first derivative along t that the Laplacian has on a sphere.
  return {along * across,
          along * ((w * w + k * k / (sine * sine) + c.q) * across - cosine / sine * w * std::cos(w * (t - ends[2])))};
}

// Solves c twice on an n by n grid, the second time with only the right side renewed, and returns
// the largest absolute error of both rounds.
template <class R>
double error_of(const sphere_case& c, int n) {
  const bool all_round = c.where != part;
  const double ends[] = {all_round ? 0 : 0.3, all_round ? 2 * M_PI : 1.9, c.where == whole ? 0 : 0.5,
                         c.where == whole ? M_PI : 2.2};
  const R corners[] = {R(ends[0]), R(ends[1]), R(ends[2]), R(ends[3])}, q = R(c.q);
  guarded<R> f((n + 1) * (n + 1)), reals(QBR_PLANE_REALS(n, n));
  std::vector<double> u(f.size());
  pde::problem_words words{};
  void *first = nullptr, *second = nullptr;
  int32_t stat;
  (all_round ? init_p<R> : init_np<R>)(corners, corners + 1, corners + 2, corners + 3, &n, &n, &q, &words, reals,
                                       &stat);
  words.warnings = 0;
  // Parts and bands have parallels with zeros, so only whole spheres with q 0 leave a constant
  // open.
  const bool singular = c.where == whole && c.q == 0;
  double error = 0;
  for (bool again : {false, true}) {
    double mean = 0;
    for (int j = 0; j <= n; ++j)
      for (int i = 0; i <= n; ++i) {
        const int at = i + j * (n + 1);
        const values v =
            solution(c, ends[0] + (ends[1] - ends[0]) * i / n, ends[2] + (ends[3] - ends[2]) * j / n, ends);
        u[at] = v.u;
        // No right side belongs to the poles, nor to sides with zeros.
        const bool on_edge = j == 0 || j == n || (!all_round && (i == 0 || i == n));
        // These places must not be used: a NaN would spread into the solution and count as 1e9
        // below, and an infinity would do the same or raise FE_INVALID in a difference or a
        // product with 0.
        f[at] = !on_edge ? R(v.f) : c.where == whole ? R(INFINITY) : R(NAN);
        if (singular) mean += v.u / f.size();
      }
    if (again) words.state = pde::next_right_side;
    std::feclearexcept(FE_ALL_EXCEPT);
    if (all_round) commit_p<R>(f, &first, &second, &words, reals, &stat);
    else commit_np<R>(f, &first, &words, reals, &stat);
    EXPECT_FALSE(std::fetestexcept(FE_INVALID));
    EXPECT_EQ(stat, c.q < 0 && !again);
    if (all_round) solve_p<R>(f, &first, &second, &words, reals, &stat);
    else solve_np<R>(f, &first, &words, reals, &stat);
    EXPECT_EQ(stat, singular);
    // A singular solution is expected to have a plain mean of 0 over the grid points, so the known
    // one is shifted by its mean, which is 0 in all other cases.
    for (size_t i = 0; i < f.size(); ++i)
      error = std::max(error, std::isfinite(f[i]) ? std::abs(f[i] - u[i] + mean) : 1e9);
  }
  if (all_round) qbr_pdepl_avx2_free_sph_p(&first, &second, &words, &stat);
  else qbr_pdepl_avx2_free_sph_np(&first, &words, &stat);
  EXPECT_EQ(stat, 0);
  return error;
}

TEST(poisson_on_spheres, converges) {
  for (const sphere_case& c : {sphere_case{part, 0, 0},
                               {part, 1, 0},
                               {part, -0.7, 0},
                               {band, 0, 0},
                               {band, 1, 0},
                               {band, -0.7, 0},
                               {whole, 0, 0},
                               {whole, 0, 1},
                               {whole, 0, 2},
                               {whole, 0, 3},
                               {whole, 1, 0},
                               {whole, 1, 3},
                               {whole, -0.7, 1},
                               {whole, -0.7, 3}}) {
    const double coarse = error_of<double>(c, 16), fine = error_of<double>(c, 32), single = error_of<float>(c, 32);
    EXPECT_LT(fine, 2e-2) << "region " << c.where << " q " << c.q << " harmonic " << c.harmonic;
    // A method of second order tends to a factor of 4; 3.5 leaves room for steps that are not yet
    // small.
    EXPECT_LT(fine, coarse / 3.5) << "region " << c.where << " q " << c.q << " harmonic " << c.harmonic;
    // Single precision may add a little rounding: with fine at 0.01 the bound is 0.01101.
    EXPECT_LT(single, 1.1 * fine + 1e-5) << "region " << c.where << " q " << c.q << " harmonic " << c.harmonic;
  }
}

TEST(poisson_on_spheres, a_small_q_decides_the_mean) {
  for (double q : {1e-14, -1e-14}) {
    // Harmonic 4 is the constant 1, whose right side is q itself. q is not 0, so solve must answer
    // 0 and bring back the 1 from a right side of 1e-14 in size.
    const sphere_case constant{whole, q, 4};
    EXPECT_LT(error_of<double>(constant, 32), 1e-13);
    EXPECT_LT(error_of<float>(constant, 32), 1e-5);
  }
}

// The means of all parallels stay in double precision from the right side to the solution.
TEST(poisson_on_spheres, equal_sources_leave_nothing) {
  const float ends[] = {0, float(2 * M_PI), float(M_PI)}, q = 0;
  const int32_t around = 4, down = 2;
  guarded<float> f((around + 1) * (down + 1), 1), reals(QBR_PLANE_REALS(around, down));
  pde::problem_words words{};
  void *first = nullptr, *second = nullptr;
  int32_t stat;
  init_p<float>(ends, ends + 1, ends, ends + 2, &around, &down, &q, &words, reals, &stat);
  words.warnings = 0;
  commit_p<float>(f, &first, &second, &words, reals, &stat);
  solve_p<float>(f, &first, &second, &words, reals, &stat);
  EXPECT_EQ(stat, 1);
  // A constant right side has no solution with q 0 until its mean is removed, and then nothing is
  // left. The bound lies far below the float epsilon near 1.2e-7, so a mean rounded to float could
  // show.
  for (float u : f) EXPECT_LT(std::abs(u), 1e-12);
  qbr_pdepl_avx2_free_sph_p(&first, &second, &words, &stat);
}

}  // namespace
}  // namespace qbr::test
