// Secular equations with two and three poles. They are solved in the next wider type: squares stay in the range, and
// roots are accurate however close the poles lie.
#include <cmath>
#include <limits>

#include "frame/public.h"
#include "simd/extended_precision.h"

namespace {

using qbr::wider;

// The solutions t of a + u / (low - t) + v / (high - t) = 0 with low < high and u, v >= 0: the one between the poles,
// and the other one. `start` is low * high times the left side at 0, or what is left of it where 0 is a pole.
template <class W>
struct two_poles {
  W a, b, c, spread;  // a*t^2 - b*t + c = 0

  two_poles(W a, W low, W u, W high, W v, W start) : a(a), b(a * (low + high) + u + v), c(start) {
    const W difference = a * (high - low) - u + v;
    spread = std::sqrt(difference * difference + 4 * u * v);
  }
  W between() const { return b <= 0 ? (b - spread) / (2 * a) : 2 * c / (b + spread); }
  W beyond() const { return b >= 0 ? (b + spread) / (2 * a) : 2 * c / (b - spread); }
};

template <class R>
void lasd5(int i, const R* d, const R* z, R* delta, R rho, R* sigma, R* work) {
  using W = wider<R>;
  const W a = 1 / W(rho), u = W(z[0]) * z[0], v = W(z[1]) * z[1], distance = (W(d[1]) - d[0]) * (W(d[1]) + d[0]);
  // The root's square is counted from that of the nearer pole.
  const two_poles<W> from_low(a, 0, u, distance, v, u * distance), from_high(a, -distance, u, 0, v, -distance * v);
  W origin = d[1], square = i == 2 ? from_high.beyond() : from_high.between();
  if (i == 1 && from_low.between() <= distance / 2) origin = d[0], square = from_low.between();
  const W step = square / (origin + std::sqrt(origin * origin + square));
  *sigma = R(origin + step);
  for (int j = 0; j < 2; ++j) {
    delta[j] = R(d[j] - origin - step);
    work[j] = R(d[j] + origin + step);
  }
}

// Each step solves an equation with the two poles around the root. The middle one also stands for the third pole: it
// has its slope at the last t. The constant term is not needed: at 0 the whole is worth `value`, and where large terms
// cancel each other this is more exact.
template <class R>
void laed6(bool origin_left, const R* poles, const R* weights, R value, R* result, int* info) {
  using W = wider<R>;
  const int low = origin_left ? 1 : 0, high = low + 1, third = origin_left ? 0 : 2;
  W t = 0, now, size;
  for (int iteration = 0; iteration < 50; ++iteration) {
    W gaps[3];
    now = value, size = std::fabs(now);
    for (int k = 0; k < 3; ++k) {
      gaps[k] = poles[k] - t;
      const W term = t * weights[k] / poles[k] / gaps[k];
      now += term, size += std::fabs(term);
    }
    const W ratio = gaps[1] / gaps[third], share = weights[third] * ratio * ratio;
    const W u = weights[low] + (low == 1 ? share : 0), v = weights[high] + (high == 1 ? share : 0);
    const W rest = now - u / gaps[low] - v / gaps[high];
    const W step = two_poles<W>(rest, gaps[low], u, gaps[high], v, gaps[low] * gaps[high] * now).between();
    t += step;
    // Steps shrink to their square, measured by the distance to the nearest pole, down to the last digits of t.
    const W nearest = std::fmin(std::fabs(gaps[low]), std::fabs(gaps[high]));
    if (std::fabs(step) <= std::numeric_limits<R>::epsilon() * std::fmax(nearest, std::fabs(t))) {
      *result = R(t);
      *info = 0;
      return;
    }
  }
  // Or only down to what rounding errors of large terms allow.
  *info = !(std::fabs(now) <= std::numeric_limits<R>::epsilon() * size);
  if (*info == 0) *result = R(t);
}

}  // namespace

#define SECULAR(p, R)                                                                                           \
  QBR_EXPORT void qbr_lapack_##p##lasd5(const int* i, const R* d, const R* z, R* delta, const R* rho, R* sigma, \
                                        R* work) {                                                              \
    qbr::in_extended_precision([=] { lasd5(*i, d, z, delta, *rho, sigma, work); });                             \
  }                                                                                                             \
  QBR_EXPORT void qbr_lapack_##p##laed6(const int*, const int* origin_left, const R*, const R* poles,           \
                                        const R* weights, const R* value, R* t, int* info) {                    \
    qbr::in_extended_precision([=] { laed6(*origin_left != 0, poles, weights, *value, t, info); });             \
  }
QBR_FOR_EACH_REAL(SECULAR)
