// Problems on boxes whose discrete solution is known to the last digit: a product of waves, each an eigenfunction of
// the second difference between its sides, and a quadratic along each axis, which brings data to the sides.
#include <algorithm>
#include <cfenv>
#include <cmath>
#include <cstring>
#include <limits>
#include <string>
#include <vector>

#include "core/pde/pieces.h"
#include "tests/pde/routines.h"
#include "tests/support/guarded.h"

namespace qbr::test {
namespace {

using pde::problem_words;

// A pair of sides is an index into this table, the first letter for the lower side and the second
// for the upper; the indices below 3 have a D somewhere.
constexpr const char* letters[] = {"DD", "DN", "ND", "NN", "PP"};
constexpr int periodic = 4;

struct box_case {
  int dims, n[3], pair[3];
  double q;
  bool uneven = false, reduced = false;  // steps along x differ; the grid holds unknowns only

  // Constants solve it without a right side.
  bool is_singular() const {
    // NN and PP leave the solution open to a shift by a constant. One axis with a D, or a q other
    // than 0, is enough to fix it.
    for (int a = 0; a < dims; ++a)
      if (pair[a] < 3) return false;
    return q == 0;
  }
};

std::ostream& operator<<(std::ostream& out, const box_case& c) {
  for (int a = 0; a < c.dims; ++a) out << c.n[a] << letters[c.pair[a]] << ' ';
  return out << "q " << c.q << (c.uneven ? " uneven" : "") << (c.reduced ? " unknowns only" : "");
}

// The factors of the solution along one axis.
struct axis {
  int n = 0, pair = 0;
  double curve = 0, slope = 0;                 // of the quadratic
  std::vector<double> x{0}, wave{1}, bent{0};  // and minus the wave's second difference

  // Serves as the third axis of a plane: wave 1 leaves the products alone, bent 0 and a quadratic
  // of 0 add nothing, and index 0 is the only one.
  axis() = default;
  axis(int n, int pair, double length, double curve, double slope, bool uneven)
      : n(n),
        pair(pair),
        curve(pair == periodic ? 0 : curve),
        slope(pair == periodic ? 0 : slope),
        x(n + 1),
        wave(n + 1),
        bent(n + 1) {
    // Weights run 1, 2, 1.5 and start again; dividing by their sum makes the last x the length
    // whatever n is.
    auto weight = [=](int i) { return uneven ? 1 + 0.5 * (i * 5 % 3) : 1; };
    double sum = 0;
    for (int i = 0; i < n; ++i) sum += weight(i);
    for (int i = 0; i < n; ++i) x[i + 1] = x[i] + weight(i) * length / sum;
    // The wave makes a full turn on a periodic axis, a quarter turn with a single D side and a
    // half turn otherwise. For DN with n 8 the phase is pi / 16, so the sine reaches its top at i
    // 8, where its slope must be 0.
    const double phase = M_PI / n *
                         (pair == periodic         ? 2
                          : pair == 1 || pair == 2 ? 0.5
                                                   : 1),
                 h = length / n, eigenvalue = std::pow(2 * std::sin(phase / 2) / h, 2);
    for (int i = 0; i <= n; ++i) {
      const double t = phase * i, l = x[n];
      if (uneven) {  // parabolas are exact on every mesh
        // Each parabola is 0 on D sides and has slope 0 on N sides. Its second derivative is -2,
        // hence the bent of 2 below. NN and periodic axes get a constant.
        wave[i] = pair == 0   ? x[i] * (l - x[i])
                  : pair == 1 ? x[i] * (2 * l - x[i])
                  : pair == 2 ? l * l - x[i] * x[i]
                              : 1;
        bent[i] = pair < 3 ? 2 : 0;
      } else {
        wave[i] = pair == periodic ? std::cos(t) + 0.5 * std::sin(t) : pair < 2 ? std::sin(t) : std::cos(t);
        bent[i] = eigenvalue * wave[i];
      }
    }
  }
  double quadratic(int i) const { return curve * x[i] * x[i] + slope * x[i]; }
};

// The points that are stored.
struct box_points {
  int first[3] = {}, count[3] = {1, 1, 1};

  explicit box_points(const box_case& c) {
    for (int a = 0; a < c.dims; ++a) {
      const int p = c.pair[a], lower_given = p < 2, upper_given = p == 0 || p == 2;
      first[a] = c.reduced && lower_given;
      // For n 9 a reduced DD axis keeps 8 points from index 1, an NN axis all 10, and a periodic
      // one 9, since its last point repeats the first.
      count[a] = c.n[a] + 1 - (c.reduced ? lower_given + (upper_given || p == periodic) : 0);
    }
  }
  int all() const { return count[0] * count[1] * count[2]; }
};

// Carries one problem through init, commit, solve and free. commit fills f_ with the right side,
// solve turns f_ into the solution in place and error reads it there, so they must be called in
// this order.
template <class R>
class box_problem {
 public:
  explicit box_problem(const box_case& c)
      : c_(c),
        points_(c),
        f_(points_.all()),
        reals_(c.dims == 2 ? QBR_PLANE_REALS(c.n[0], c.n[1])
               : c.uneven  ? QBR_UNEVEN_BOX_REALS(c.n[0], c.n[1], c.n[2])
                           : QBR_BOX_REALS(c.n[0], c.n[1])) {
    constexpr double lengths[] = {1, 1.5, 0.7}, curves[] = {0.3, -0.4, 0.2}, slopes[] = {0.5, 0.25, -0.6};
    std::string sides;
    for (int a = 0; a < c.dims; ++a) {
      axes_[a] = axis(c.n[a], c.pair[a], lengths[a], curves[a], slopes[a], c.uneven && a == 0);
      sides += letters[c.pair[a]];
    }
    for (int i = 0; i < c.n[0]; ++i) mesh_.push_back(float(axes_[0].x[i + 1] - axes_[0].x[i]));
    // This needs a loop of its own: values_on calls solution, which reads all three axes. The
    // order, lower before upper for x, then y, then z, is the one in which call passes them on.
    for (int a = 0; a < c.dims; ++a)
      for (int side : {0, 1}) values_.push_back(values_on(a, side));
    words_.reduced = c.reduced;
    const R zero = 0, q = R(c.q), ends[] = {R(axes_[0].x.back()), R(axes_[1].x.back()), R(axes_[2].x.back())};
    const int* n = c.n;
    int32_t stat;
    if (c.dims == 2) init_2d<R>(&zero, ends, &zero, ends + 1, n, n + 1, sides.c_str(), &q, &words_, reals_, &stat);
    else
      init_3d<R>(&zero, ends, &zero, ends + 1, &zero, ends + 2, n, n + 1, n + 2, sides.c_str(), &q, &words_, reals_,
                 &stat);
    words_.errors = words_.warnings = 0;
  }
  ~box_problem() {
    int32_t stat;
    if (c_.dims == 2) qbr_pdepl_avx2_free_helmholtz_2d(&handles_[0], &words_, &stat);
    else qbr_pdepl_avx2_free_helmholtz_3d(&handles_[0], &handles_[1], &words_, &stat);
    EXPECT_EQ(stat, 0);
  }
  problem_words& words() { return words_; }
  const guarded<R>& result() const { return f_; }

  // Both return the status.
  int commit() {
    // The right side is minus the second differences of the solution plus q times it. The product
    // of waves yields one term for each axis, the quadratics yield minus twice their curves.
    over_points([&](R& f, int i, int j, int k) {
      const auto& [x, y, z] = axes_;
      // A signaling NaN raises FE_INVALID when arithmetic touches it, so the check after the call
      // shows whether a given point was used.
      if (is_given(i, j, k)) f = std::numeric_limits<R>::signaling_NaN();  // no right side belongs there
      else
        f = R(x.bent[i] * y.wave[j] * z.wave[k] + x.wave[i] * (y.bent[j] * z.wave[k] + y.wave[j] * z.bent[k]) -
              2 * (x.curve + y.curve + z.curve) + c_.q * solution(i, j, k));
    });
    // Filling f_ may itself have raised flags; only those of the commit count.
    std::feclearexcept(FE_ALL_EXCEPT);
    const int status = call(commit_2d<R>, commit_3d<R>, [&](float* f, auto& v, int32_t* stat) {
      qbr_pdepl_avx2_s_commit_helmholtz_nonuniform_3d(f, v[0], v[1], v[2], v[3], v[4], v[5], &handles_[0], &handles_[1],
                                                      &words_, reals_, mesh_.data(), stat);
    });
    EXPECT_FALSE(std::fetestexcept(FE_INVALID)) << c_;
    return status;
  }
  int solve() {
    std::feclearexcept(FE_ALL_EXCEPT);
    const int status = call(solve_2d<R>, solve_3d<R>, [&](float* f, auto& v, int32_t* stat) {
      qbr_pdepl_avx2_s_helmholtz_nonuniform_3d(f, v[0], v[1], v[2], v[3], v[4], v[5], &handles_[0], &handles_[1],
                                               &words_, reals_, stat);
    });
    EXPECT_FALSE(std::fetestexcept(FE_INVALID | FE_DIVBYZERO)) << c_;
    return status;
  }

  // The largest one, as a share of the largest value. Singular problems have the mean 0.
  double error() {
    double mean = 0, most = 0, error = 0;
    // A singular problem fixes its solution only up to a constant, so the known one is shifted to
    // a plain mean of 0 over the stored points before it is compared.
    if (c_.is_singular()) over_points([&](R&, int i, int j, int k) { mean += solution(i, j, k) / f_.size(); });
    over_points([&](R& f, int i, int j, int k) {
      const double u = solution(i, j, k);
      most = std::max(most, std::abs(u));
      // std::max would pass over a NaN, so values that are not finite count as an error of 1e9.
      // This also catches a given point that still holds the NaN from commit.
      error = std::max(error, std::isfinite(f) ? std::abs(f - (u - mean)) : 1e9);
    });
    return error / most;
  }

 private:
  double solution(int i, int j, int k) const {
    const auto& [x, y, z] = axes_;
    return x.wave[i] * y.wave[j] * z.wave[k] + x.quadratic(i) + y.quadratic(j) + z.quadratic(k);
  }
  bool is_given(int i, int j, int k) const {
    const int at[] = {i, j, k};
    for (int a = 0; a < c_.dims; ++a)
      for (int side : {0, 1})
        if (at[a] == side * c_.n[a] && letters[c_.pair[a]][side] == 'D') return true;
    return false;
  }
  template <class Body>
  void over_points(Body body) {
    R* f = f_;
    for (int k = 0; k < points_.count[2]; ++k)
      for (int j = 0; j < points_.count[1]; ++j)
        for (int i = 0; i < points_.count[0]; ++i)
          body(*f++, i + points_.first[0], j + points_.first[1], k + points_.first[2]);
  }
  // Solutions where they are given, else outward slopes. Nothing of periodic sides may be read.
  guarded<R> values_on(int a, int side) {
    const axis& across = axes_[a];
    if (across.pair == periodic) return guarded<R>(0);
    // b and c are the other two axes in rising order, b running fastest: for a 1 they are x and z.
    // In a plane the z count is 1, so a side is a single line.
    const int b = a == 0, c = a == 2 ? 1 : 2, end = side * across.n;
    guarded<R> values(points_.count[b] * points_.count[c]);
    for (int j = 0; j < points_.count[c]; ++j)
      for (int i = 0; i < points_.count[b]; ++i) {
        int at[3] = {};
        at[a] = end;
        at[b] = i + points_.first[b];
        at[c] = j + points_.first[c];
        // The wave has slope 0 on a side without given values, so only the quadratic counts. Along
        // x, with length 1, the slopes are 2 * 0.3 + 0.5 = 1.1 at the upper side and -0.5 at the
        // lower.
        const double slope = (2 * across.curve * across.x[end] + across.slope) * (side ? 1 : -1);
        values[i + j * points_.count[b]] = R(letters[across.pair][side] == 'D' ? solution(at[0], at[1], at[2]) : slope);
      }
    return values;
  }
  // The routine for uneven steps takes floats, so uneven cases must have R float: with double
  // nothing is called and the status stays 0.
  template <class Plane, class Box, class Uneven>
  int call(Plane plane, Box box, Uneven uneven) {
    int32_t stat = 0;
    R* v[6] = {};
    for (size_t i = 0; i < values_.size(); ++i) v[i] = values_[i];
    if (c_.dims == 2) plane(f_, v[0], v[1], v[2], v[3], &handles_[0], &words_, reals_, &stat);
    else if (!c_.uneven)
      box(f_, v[0], v[1], v[2], v[3], v[4], v[5], &handles_[0], &handles_[1], &words_, reals_, &stat);
    else if constexpr (std::is_same_v<R, float>) uneven(f_, v, &stat);
    return stat;
  }

  box_case c_;
  // Declared before f_, whose size the constructor takes from it.
  box_points points_;
  axis axes_[3];
  guarded<R> f_, reals_;
  std::vector<guarded<R>> values_;
  std::vector<float> mesh_;
  problem_words words_{};
  void* handles_[2] = {};
};

// Four values against five pairs: in a run of twenty, each pair along x meets each q once.
constexpr double steps_of_q[] = {0, 0.8, 5000, -21.7};

// Each problem twice: the second right side comes to a problem that is set up.
template <class R>
void expect_solved(const box_case& c, double tolerance) {
  box_problem<R> p(c);
  if (c.q < 0) tolerance *= 3;  // q may lie beside an eigenvalue, which magnifies errors
  for (bool again : {false, true}) {
    if (again) p.words().state = pde::next_right_side;
    // The commit that sets up a problem with a negative q answers 1; the one that only brings a
    // new right side answers 0.
    EXPECT_EQ(p.commit(), c.q < 0 && !again) << c;
    EXPECT_EQ(p.solve(), c.is_singular()) << c;
    EXPECT_LT(p.error(), tolerance) << c;
  }
}

// All pairs of sides along two or three axes; q changes from one to the next.
template <class R>
void expect_all_pairs_solved(box_case c, double tolerance) {
  // pairs is read as digits in base 5. 38 is 3 + 2 * 5 + 1 * 25, which is NN along x, ND along y
  // and DN along z, with q 5000.
  for (int pairs = 0, q = 0; pairs < (c.dims == 3 ? 125 : 25); ++pairs) {
    c.pair[0] = pairs % 5;
    c.pair[1] = pairs / 5 % 5;
    c.pair[2] = pairs / 25;
    c.q = steps_of_q[q++ % 4];
    // Transforms need two intervals, twice as many for periodic lines; a grid of unknowns needs two points.
    bool possible = true;
    for (int a = 0; a < c.dims; ++a) {
      const bool transformed = c.uneven ? a > 0 : a < c.dims - 1;
      possible &= c.n[a] >= std::max(c.reduced ? 3 : 1, !transformed ? 1 : c.pair[a] == periodic ? 4 : 2);
    }
    if (possible) expect_solved<R>(c, tolerance);
  }
}

TEST(poisson, planes) {
  for (int nx : {8, 9})
    expect_all_pairs_solved<double>({2, {nx, 7}, {}, 0}, 2e-13),
        expect_all_pairs_solved<float>({2, {nx, 12}, {}, 0}, 2e-5);
}
TEST(poisson, boxes) {
  expect_all_pairs_solved<double>({3, {8, 7, 5}, {}, 0}, 2e-13);
  expect_all_pairs_solved<float>({3, {9, 6, 8}, {}, 0}, 2e-5);
}
TEST(poisson, boxes_of_unknowns) {
  expect_all_pairs_solved<float>({3, {9, 6, 8}, {}, 0, false, true}, 2e-5);
}
TEST(poisson, uneven_boxes) {
  expect_all_pairs_solved<float>({3, {7, 6, 8}, {}, 0, true}, 2e-5);
  expect_all_pairs_solved<float>({3, {7, 6, 9}, {}, 0, true, true}, 2e-5);
}

TEST(poisson, problems_without_unique_solution) {
  for (int a : {3, 4})
    for (int b : {3, 4}) {
      expect_solved<double>({2, {8, 7}, {a, b}, 0}, 2e-13);
      expect_solved<float>({3, {6, 7, 5}, {a, b, 3}, 0}, 2e-5);
      expect_solved<float>({3, {6, 7, 5}, {a, b, 4}, 0, true}, 2e-5);
    }
}

TEST(poisson, a_small_q_decides_the_mean) {
  // q is not 0, so no mean is subtracted and solve must answer 0. Dividing the mean of the right
  // side by so small a q magnifies its rounding, hence the wide tolerances.
  expect_solved<double>({2, {8, 7}, {3, 4}, 1e-9}, 1e-5);
  expect_solved<double>({3, {8, 7, 5}, {4, 3, 3}, 1e-10}, 1e-4);
}

TEST(poisson, a_few_intervals) {
  for (int n = 1; n < 5; ++n)
    for (int m = 1; m < 5; ++m) {
      expect_all_pairs_solved<double>({2, {n, m}, {}, 0}, 2e-13);
      for (int pair : {0, 1, 3, 4}) {
        if (n > 1 || pair != 4)
          expect_solved<float>({3, {m, std::max(n, pair == 4 ? 4 : 2), 4}, {pair, pair, 1}, 0.8, true}, 2e-5);
      }
    }
}

// Sides with given values leave places in the spectrum unused. With these q their equations could have no solution.
TEST(poisson, unused_modes_raise_no_exceptions) {
  // The sines along x leave the constant mode unused. Along y the step is 1.5 / 3 = 0.5 and the
  // first cosine has the eigenvalue (2 * sin(pi / 6) / 0.5)^2 = 4, which q -4 cancels.
  expect_solved<double>({2, {8, 3}, {0, 3}, -4}, 2e-13);
  expect_solved<float>({3, {3, 4, 4}, {3, 0, 3}, -1, true}, 2e-5);
}

// Smooth modes of fine grids lose their digits first.
TEST(poisson, fine_planes_in_single_precision) {
  expect_solved<float>({2, {64, 192}, {3, 3}, 1}, 2e-5);
  expect_solved<float>({2, {95, 64}, {2, 1}, 0}, 2e-5);
  expect_solved<float>({2, {8, 300}, {3, 3}, -0.01}, 2e-5);
}

// Pieces are cut by the grid alone.
TEST(poisson, threads_change_nothing) {
  for (const box_case& c :
       {box_case{2, {300, 180}, {0, 3}, 1}, {2, {110, 501}, {4, 4}, 1}, {3, {36, 37, 39}, {4, 1, 0}, 1}}) {
    box_problem<float> one(c), several(c);
    one.words().threads = 1;
    several.words().threads = 5;
    // With a single thread at work in both runs the comparison would prove nothing.
    ASSERT_GT(pde::useful_threads(5, one.result().size()), 1) << c;
    for (auto* p : {&one, &several}) {
      EXPECT_EQ(p->commit(), 0);
      EXPECT_EQ(p->solve(), 0);
    }
    EXPECT_EQ(std::memcmp(one.result(), several.result(), one.result().size() * sizeof(float)), 0) << c;
  }
}

}  // namespace
}  // namespace qbr::test
