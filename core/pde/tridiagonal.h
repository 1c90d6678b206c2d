// Solves across a grid: one symmetric tridiagonal system for each mode, all with the same couplings.
//
//   row.next[j-1] * (u[j] - u[j-1]) + row.next[j] * (u[j] - u[j+1]) + (lambda * weight + excess) * u[j] = g[j]
//
// u is 0 before the first row and behind the last one. Pivots are kept as what they exceed the coupling by: a sum of
// positive terms, where the usual difference loses all digits of smooth modes in single precision.
#pragma once

#include <algorithm>
#include <cmath>
#include <cstddef>

#include "frame/core.h"
#include "simd/element.h"
#include "simd/unrolled.h"

namespace qbr::pde {

struct row {
  double next;    // coupling to the row behind it, or to a zero behind the last one
  double weight;  // of lambda
  double excess;  // coupling to a zero before the first row included
};

// Neighbouring modes: row j of mode k lies at g[k + j*pitch].
template <class R>
struct strip {
  int modes;
  const R* lambda;
  bool singular;  // mode 0 has no unique solution
  R* g;
  ptrdiff_t pitch;

  R* row(int j) const { return g + j * pitch; }
  strip from_row(int j) const { return {modes, lambda, singular, row(j), pitch}; }
  strip part(int first, int count) const { return {count, lambda + first, singular && first == 0, g + first, pitch}; }
};
// Narrow enough for threads and caches, wide enough for the memory's rows.
constexpr int strip_width = 256;

// `ratios` takes one row less than there are, `pivots` one row.
template <class R>
void solve_rows(const row* rows, int count, const strip<R>& s, R* ratios, R* pivots) {
  const R* lambda = s.lambda;
  const ptrdiff_t pitch = s.pitch;
  R* g = s.g;
  R* ratio = ratios;
  for (int j = 0; j < count; ++j, g += pitch) {
    const R next = R(rows[j].next), weight = R(rows[j].weight), excess = R(rows[j].excess);
    const R before = j ? R(rows[j - 1].next) : 0;
    const R* ratio_before = ratio - s.modes;
    const bool first = j == 0, last = j == count - 1;
    in_vectors<R>(s.modes, [=](auto lanes, int k) QBR_ALWAYS_INLINE {
      using V = vec<R, lanes>;
      V excess_of_pivot = fma(broadcast<lanes>(weight), load<lanes>(lambda + k), broadcast<lanes>(excess));
      V u = load<lanes>(g + k);
      if (!first) {
        excess_of_pivot = fma(load<lanes>(ratio_before + k), load<lanes>(pivots + k), excess_of_pivot);
        u = fma(broadcast<lanes>(before), load<lanes>(g - pitch + k), u);
      }
      const V inverse = 1 / (next + excess_of_pivot);
      store(g + k, u * inverse);
      if (!last) {
        store(pivots + k, excess_of_pivot);
        store(ratio + k, next * inverse);
      }
    });
    if (!last) ratio += s.modes;
  }
  g -= pitch;
  for (int j = count - 2; j >= 0; --j) {
    ratio -= s.modes;
    g -= pitch;
    in_vectors<R>(s.modes, [=](auto lanes, int k) QBR_ALWAYS_INLINE {
      store(g + k, fma(load<lanes>(ratio + k), load<lanes>(g + pitch + k), load<lanes>(g + k)));
    });
  }
}

// Modes below this lambda have rows whose pivot may vanish. Just below 0 all pivots stay near their couplings.
inline double least_safe_lambda(const row* rows, int count) {
  double next = HUGE_VAL, weight = 0;
  for (int j = 0; j < count; ++j) {
    if (j) next = std::min(next, rows[j - 1].next);
    weight += rows[j].weight;
  }
  double least = -next / (4 * count * weight);
  for (int j = 0; j < count; ++j)
    if (rows[j].excess < 0) least = std::max(least, -rows[j].excess / rows[j].weight);
  return least;
}

// One mode in double precision, with exchanges of rows where a pivot may vanish. A singular one loses what no solution
// can have, and gets the solution that ends with 0. False without memory.
template <class R>
bool solve_mode(const row* rows, int count, double lambda, bool singular, R* g, ptrdiff_t pitch) {
  if (!singular && lambda >= least_safe_lambda(rows, count)) {
    core::buffer<double> u(2 * count);
    if (!u) return false;
    for (int j = 0; j < count; ++j) u[j] = g[j * pitch];
    solve_rows(rows, count, strip<double>{1, &lambda, false, u, 1}, u + count, u + 2 * count - 1);
    for (int j = 0; j < count; ++j) g[j * pitch] = R(u[j]);
    return true;
  }
  struct equation {
    double u, u1, u2, right;  // of this unknown and the two behind it
  };
  core::buffer<equation> e(count);
  if (!e) return false;
  double right = 0, weight = 0;
  for (int j = 0; j < count; ++j) {
    const double before = j ? rows[j - 1].next : 0;
    e[j] = {before + rows[j].next + lambda * rows[j].weight + rows[j].excess, -rows[j].next, 0, g[j * pitch]};
    right += e[j].right;
    weight += rows[j].weight;
  }
  e[count - 1].u1 = 0;
  if (singular) {
    for (int j = 0; j < count; ++j) e[j].right -= right / weight * rows[j].weight;
    e[count - 1].u += 1;
  }
  for (int j = 0; j + 1 < count; ++j) {
    // The next row still has this unknown: moved one place to compare.
    equation a = e[j], b = e[j + 1];
    double below = -rows[j].next;
    if (std::abs(below) > std::abs(a.u)) {
      e[j] = {below, b.u, b.u1, b.right};
      b = {a.u1, a.u2, 0, a.right};
      below = a.u;
      a = e[j];
    }
    const double factor = below / a.u;
    e[j + 1] = {b.u - factor * a.u1, b.u1 - factor * a.u2, b.u2, b.right - factor * a.right};
  }
  double u1 = 0, u2 = 0;
  for (int j = count - 1; j >= 0; --j) {
    const double u = (e[j].right - e[j].u1 * u1 - e[j].u2 * u2) / e[j].u;
    g[j * pitch] = R(u);
    u2 = u1;
    u1 = u;
  }
  return true;
}

// False without memory.
template <class R>
bool solve_modes(const row* rows, int count, const strip<R>& s) {
  if (count < 1) return true;
  const R least = R(std::max(0.0, least_safe_lambda(rows, count)));  // below 0, terms of a pivot cancel
  core::buffer<R> work(uint64_t(s.modes) * count);
  if (!work) return false;
  auto needs_care = [&](int k) { return (s.singular && k == 0) || s.lambda[k] < least; };
  for (int k = 0; k < s.modes;) {
    if (needs_care(k)) {
      if (!solve_mode(rows, count, s.lambda[k], s.singular && k == 0, s.g + k, s.pitch)) return false;
      ++k;
      continue;
    }
    int to = k + 1;
    while (to < s.modes && !needs_care(to)) ++to;
    solve_rows(rows, count, s.part(k, to - k), work.data(), work + (to - k) * (count - 1));
    k = to;
  }
  return true;
}

}  // namespace qbr::pde
