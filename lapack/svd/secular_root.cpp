// Each step solves a simpler equation, which stands for the whole one near the last sigma. Nothing is fused here.
#include <algorithm>

#include "blas/elementwise.h"
#include "frame/core/lapack.h"
#include "frame/export.h"
#include "lapack/machine.h"
#include "lapack/svd/secular.h"

namespace qbr::lapack {
namespace {

// The starting point counts as the first iteration, so the loops begin at 2.
constexpr int last_iteration = 400;

template <class R>
R square(R x) {
  return x * x;
}

// (a - s) / 2c and (a + s) / 2c with s = sqrt(a*a - 4*b*c), without a difference of near numbers.
template <class R>
R minus_root(R a, R b, R c) {
  // Both functions solve c*x*x - a*x + b = 0: a = 5, b = 6, c = 1 gives s = 1 and here 12 / 6 = 2,
  // in plus_root 6 / 2 = 3. The magnitude keeps s real if rounding makes the difference negative.
  const R s = root(magnitude(a * a - 4 * b * c));
  return a <= 0 ? (a - s) / (2 * c) : 2 * b / (a + s);
}
template <class R>
R plus_root(R a, R b, R c) {
  const R s = root(magnitude(a * a - 4 * b * c));
  return a >= 0 ? (a + s) / (2 * c) : 2 * b / (a - s);
}

// The equation at sigma = d[origin] + tau. Both arrays begin as distances from the origin and then take every step with
// sigma: a final sigma would have lost their last digits.
template <class R>
struct equation {
  const int n;
  const R *const d, *const z, inverse_rho;
  R *const differences, *const sums;

  int origin = 0;
  R tau = 0, sigma = 0;
  R below = 0, below_slope = 0, above = 0, above_slope = 0;  // the poles on both sides of the origin
  R value = 0, slope = 0, error = 0;                         // all of it, and a measure for its rounding errors

  // At the origin the two poles cancel exactly, so its difference is -shift with all digits.
  void start(int at, R shift) {
    origin = at;
    tau = shift;
    sigma = d[at] + shift;
    in_vectors<R>(n, [=, this](auto lanes, int j) {
      const auto dj = load<lanes>(d + j);
      store(sums + j, (d[at] + dj) + shift);
      store(differences + j, (dj - d[at]) - shift);
    });
  }
  // sigma, tau and both arrays must change together; value and slopes are stale until the next
  // evaluation.
  void move(R step) {
    in_vectors<R>(n, [=, this](auto lanes, int j) {
      store(sums + j, load<lanes>(sums + j) + step);
      store(differences + j, load<lanes>(differences + j) - step);
    });
    sigma = sigma + step;
    tau = tau + step;
  }

  // The step of sigma that changes its square by so much
  R step_for(R change) const {
    // With sigma = 3 and change = 7 the new square is 16 and the step 7 / (4 + 3) = 1, found
    // without subtracting two near roots.
    const R next = square(sigma) + change;
    return next > 0 ? change / (root(next) + sigma) : change / sigma;
  }

  R gap(int j) const { return sums[j] * differences[j]; }  // d^2 - sigma^2
  R term(int j) const { return square(z[j]) / gap(j); }
  R ratio(int j) const { return z[j] / gap(j); }

  void add_poles() {
    below = below_slope = above = above_slope = error = 0;
    // Both sums run towards the origin and leave its own pole out. Below it the terms are
    // negative, and so is the error: terms -1 and -2 give the sums -1 and -3 and the error -4.
    // Hence the magnitude before positive terms follow.
    for (int j = 0; j < origin; ++j) add_pole(j, below, below_slope);
    error = magnitude(error);
    for (int j = n - 1; j > origin; --j) add_pole(j, above, above_slope);
  }
  bool solved() const { return magnitude(value) <= error * rounding_error<R>; }

 private:
  void add_pole(int j, R& sum, R& sum_slope) {
    const R t = ratio(j);
    sum = sum + z[j] * t;
    sum_slope = sum_slope + t * t;
    error = error + sum;
  }
};

// Above all poles
template <class R>
bool find_last_root(equation<R>& e, R rho) {
  const int last = e.n - 1, before = e.n - 2;
  const R d = e.d[last], d1 = e.d[before], weight = square(e.z[last]), weight1 = square(e.z[before]);
  const R distance = (d - d1) * (d + d1), half = rho * R(0.5);

  // The first trial has the square d^2 + rho / 2, the middle of the range for a z of length 1: d =
  // 1 and rho = 6 give the shift 3 / (1 + 2) = 1 and sigma = 2.
  e.start(last, half / (d + root(d * d + half)));
  R others = 0;
  // All poles but the last two count as constant from here, which leaves a quadratic equation for
  // sigma^2 - d^2.
  for (int j = 0; j < before; ++j) others = others + e.term(j);
  const R rest = e.inverse_rho + others;
  const R change = plus_root((-(rest * distance) + weight1) + weight, -(weight * distance), rest);
  R tau = change / (root(d * d + change) + d);
  if (!((rest + e.term(before)) + e.term(last) > 0)) {
    const R r = root(d * d + rho);
    // If this model is not yet positive at sigma^2 = d^2 + rho, its root lies no lower, and that
    // upper end is taken.
    if (!(weight1 / ((r + d1) * ((d - d1) + rho / (r + d))) + weight / rho < rest)) tau = rho / (r + d);
  }
  e.start(last, tau);

  auto evaluate = [&] {
    e.add_poles();
    const R t = e.ratio(last);
    // The last pole is the origin, which add_poles skips; as nothing lies above it, its term takes
    // that place.
    e.above = t * e.z[last];
    e.above_slope = t * t;
    e.slope = e.below_slope + e.above_slope;
    e.error = ((8 * -(e.above + e.below) + e.error) - e.above) + e.inverse_rho;
    e.value = (e.inverse_rho + e.above) + e.below;
  };
  evaluate();
  for (int iteration = 2; iteration <= last_iteration; ++iteration) {
    if (e.solved()) return true;
    const bool first = iteration == 2;
    const R gap = e.gap(last), gap1 = e.gap(before), product = gap1 * gap;
    R c = (e.value - gap1 * e.below_slope) - gap * e.above_slope;
    if (first) c = magnitude(c);
    R change = first && c == 0 ? rho - square(e.sigma)
                               : plus_root((gap1 + gap) * e.value - product * e.slope, product * e.value, c);
    // The value grows with sigma, so a step must have the opposite sign; otherwise Newton's step
    // replaces it.
    if (e.value * change > 0) change = -(e.value / e.slope);
    // change - gap is the new sigma^2 - d^2. The first step is cut to rho, later ones are halved
    // if they would reach the pole.
    if (first && change - gap > rho) change = gap + rho;
    if (!first && change - gap <= 0) change = change * R(0.5);
    e.move(e.step_for(change));
    evaluate();
  }
  return false;
}

// Between poles i and i + 1; the nearer one is the origin.
template <class R>
class inner_root {
 public:
  inner_root(equation<R>& e, int i) : e(e), i(i), next(i + 1) {}

  bool find() {
    start();
    evaluate();
    const R without_origin = (e.inverse_rho + e.above) + e.below;
    bool three_poles = e.origin > 0 && e.origin < e.n - 1 && (from_left ? without_origin < 0 : without_origin > 0);
    for (int iteration = 2; iteration <= last_iteration; ++iteration) {
      if (e.solved()) return true;
      // Between two poles the value rises with tau, so its sign tells which bound moves closer.
      if (e.value <= 0) low = std::max(low, e.tau);
      else high = std::min(high, e.tau);
      R change;
      // Once the solver with three poles fails, the one with two takes over for good.
      three_poles = three_poles && solve_with_three_poles(iteration, change);
      if (!three_poles) change = solve_with_two_poles();
      move(e.step_for(e.value * change >= 0 ? -(e.value / e.slope) : change));
      const R before = e.value;
      evaluate();
      // From iteration 3 on the model changes when a step stays on the same side and gains less
      // than a factor of ten: from 8 to 2 it does, from 8 to 0.5 it does not.
      const R tenth = magnitude(before) / 10;
      if (iteration == 2) middle_way = (from_left ? -e.value : e.value) > tenth;
      else if (e.value * before > 0 && magnitude(e.value) > tenth) middle_way = !middle_way;
    }
    return false;
  }

 private:
  equation<R>& e;
  const int i, next;
  R distance, low, high;      // between the squares of both poles; bounds of tau
  bool from_left, tiny_pole;  // whether the origin is pole i, and whether it is almost 0
  bool middle_way = false;    // whether the model's poles share the slopes of all others, or keep their own weights

  void start() {
    const R d = e.d[i], dn = e.d[next], weight = square(e.z[i]), weight_next = square(e.z[next]);
    distance = (dn - d) * (dn + d);
    // The middle is that of the squares: d = 1 and dn = 7 give sqrt(25) = 5, a shift of 24 / 6 =
    // 4.
    const R half = distance * R(0.5), middle = root((d * d + dn * dn) * R(0.5));
    e.start(i, half / (middle + d));
    R below = 0, above = 0;
    for (int j = 0; j < i; ++j) below = below + e.term(j);
    for (int j = e.n - 1; j > next; --j) above = above + e.term(j);
    const R c = (e.inverse_rho + below) + above;

    // A positive value in the middle puts the root in the left half. tau is then positive, counted
    // from pole i; otherwise it is negative, counted from the next one.
    from_left = (c + e.term(i)) + e.term(next) > 0;
    R tau;
    if (from_left) {
      const R change = minus_root((c * distance + weight) + weight_next, weight * distance, c);
      tau = change / (root(d * d + change) + d);
      low = 0, high = half / (middle + d);
    } else {
      const R change = -plus_root((c * distance - weight) - weight_next, -(weight_next * distance), c);
      tau = change / (root(magnitude(dn * dn + change)) + dn);
      low = -(half / (middle + dn)), high = 0;
    }
    const R small = root(rounding_error<R>);
    tiny_pole = from_left && d <= small * dn && magnitude(e.z[i]) <= small && d > 0;
    if (tiny_pole) tau = std::min(10 * d, high);
    e.start(from_left ? i : next, tau);
  }

  void evaluate() {
    e.add_poles();
    const R t = e.ratio(e.origin), own = e.z[e.origin] * t;
    e.slope = (e.below_slope + e.above_slope) + t * t;
    e.value = ((e.inverse_rho + e.above) + e.below) + own;
    e.error = ((8 * (e.above - e.below) + e.error) + (e.inverse_rho + e.inverse_rho)) + 3 * magnitude(own);
  }

  R solve_with_two_poles() const {
    const R gap = e.gap(i), gap_next = e.gap(next), product = gap * gap_next;
    R below = e.below_slope, above = e.above_slope, c;
    if (middle_way) {
      (from_left ? below : above) += square(e.ratio(e.origin));
      c = (e.value - gap * below) - gap_next * above;
    } else if (from_left) {
      // The origin's pole keeps its true weight, and the other one stands for the slopes of all
      // the rest.
      c = (e.value - gap_next * e.slope) + square(e.z[i] / gap) * distance;
    } else {
      c = (e.value - gap * e.slope) - square(e.z[next] / gap_next) * distance;
    }
    R a = (gap + gap_next) * e.value - product * e.slope;
    if (c != 0) return minus_root(a, product * e.value, c);
    // Without c the equation is linear. If a has cancelled as well, it is formed again from
    // squares and slopes, which cannot cancel.
    if (a == 0) {
      if (middle_way) a = square(gap) * below + square(gap_next) * above;
      else a = square(e.z[e.origin]) + square(from_left ? gap_next : gap) * (below + above);
    }
    return product * e.value / a;
  }

  bool solve_with_three_poles(int iteration, R& change) const {
    const int o = e.origin;
    const R gaps[] = {e.gap(o - 1), e.gap(o), e.gap(o + 1)}, below = e.below_slope, above = e.above_slope;
    R c = (e.inverse_rho + e.below) + e.above, weights[] = {square(e.z[o - 1]), square(e.z[o]), square(e.z[o + 1])};
    if (middle_way) {
      c = (c - gaps[0] * below) - gaps[2] * above;
      weights[0] = square(gaps[0]) * below;
      weights[2] = square(gaps[2]) * above;
    } else {  // the outer pole on the origin's side keeps its weight, the other one stands for all that are left
      const int own = from_left ? 0 : 2, other = 2 - own;
      const R d = e.d[o - 1 + own], d_other = e.d[o - 1 + other], t = square(e.z[o - 1 + own] / gaps[own]);
      c = (c - gaps[other] * (below + above)) - ((d - d_other) * (d + d_other)) * t;
      // The kept pole's slope is taken from its side, but not below 0: below = 5, t = 3 and above
      // = 1 leave 3, while t = 6 leaves 1.
      const R left_over =
          from_left ? (t > below ? above : (below - t) + above) : (t > above ? below : below + (above - t));
      weights[other] = square(gaps[other]) * left_over;
    }
    const int left = from_left;
    int failed = 0;
    core::secular<R>::laed6(&iteration, &left, &c, gaps, weights, &e.value, &change, &failed);
    return !failed;
  }

  // Not out of the bounds, and not onto the pole: there every error is infinite, so that the equation seems solved.
  void move(R step) {
    const R tau = e.tau, moved = tau + step;
    if (moved > high || moved < low || moved == 0) {
      // The step becomes half the way to the bound on the root's side: tau = 1, high = 4 and a
      // negative value give 1.5. Beside a tiny pole the geometric mean is the goal, here 2.
      const R bound = e.value < 0 ? high : low;
      step = (bound - tau) * R(0.5);
      if (tiny_pole && (e.value < 0 ? tau > 0 : low > 0)) step = root(tau * bound) - tau;
    }
    e.move(step);
  }
};

}  // namespace

template <class R>
bool find_secular_root(int n, int i, const R* d, const R* z, R* differences, R rho, R& sigma, R* sums) {
  // For a single pole both arrays get 1 instead of the distances.
  if (n == 1) {
    sigma = root(d[0] * d[0] + (rho * z[0]) * z[0]);
    differences[0] = sums[0] = 1;
    return true;
  }
  if (n == 2) {
    const int number = i + 1;
    core::secular<R>::lasd5(&number, d, z, differences, &rho, &sigma, sums);
    return true;
  }
  // The equation works in the caller's arrays, so they and sigma show the last step even if the
  // search fails. The last root has no pole above it and takes a search of its own.
  equation<R> e{n, d, z, 1 / rho, differences, sums};
  const bool found = i == n - 1 ? find_last_root(e, rho) : inner_root<R>(e, i).find();
  sigma = e.sigma;
  return found;
}

// The explicit instantiation lets other files link to the template. lasd4 counts i from 1, and
// info is 1 without convergence.
#define EXPORT(p, R)                                                                                          \
  template bool find_secular_root(int, int, const R*, const R*, R*, R, R&, R*);                               \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lasd4(const int* n, const int* i, const R* d, const R* z, R* delta, \
                                                const R* rho, R* sigma, R* work, int* info) {                 \
    *info = !find_secular_root(*n, *i - 1, d, z, delta, *rho, *sigma, work);                                  \
  }
QBR_FOR_EACH_REAL(EXPORT)

}  // namespace qbr::lapack
