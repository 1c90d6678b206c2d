// Tridiagonal systems along x, whose steps differ. Single precision.
#pragma once

#include "core/pde/lines.h"
#include "core/pde/tridiagonal.h"
#include "frame/records/pde.h"

namespace qbr::pde {

// Row 0 is taken out: `response` is what the others do when it is 1, and its own balance is the sum over all rows.
template <class R>
bool solve_uneven_cycle(const row* rows, int n, const strip<R>& s) {
  const int modes = s.modes;
  core::buffer<R> response(uint64_t(n) * modes);
  core::buffer<row> inner(n);
  if (!response || !inner) return false;
  const strip<R> others{modes, s.lambda, false, s.row(1), s.pitch}, answers{modes, s.lambda, false, response, modes};
  std::copy(rows + 1, rows + n, inner.data());
  std::fill(response.data(), response + n * modes, R(0));
  if (n > 1) {
    // Seen from the rows left, row 0 is a zero at both ends: the first needs its coupling in
    // `excess`, the last has it in `next`.
    inner[0].excess += rows[0].next;
    for (int k = 0; k < modes; ++k) {
      // Added, not assigned: with n = 2, row 1 borders row 0 on both sides and gets both
      // couplings.
      answers.row(1)[k] += R(rows[0].next);
      answers.row(n - 1)[k] += R(rows[n - 1].next);
    }
  }
  if (!solve_modes(inner.data(), n - 1, answers.from_row(1))) return false;
  for (int k = 0; k < modes; ++k) {
    response[k] = 1;
    // The matrix is symmetric and takes the response to 0 in all rows but row 0, where lambda *
    // weight is left. So response times right side gives u[0] * lambda * weight. This needs the
    // right side before the last solve overwrites it.
    double right = 0, weight = 0;
    for (int j = 0; j < n; ++j) {
      right += double(s.row(j)[k]) * answers.row(j)[k];
      weight += rows[j].weight * answers.row(j)[k];
    }
    if (s.singular && k == 0) {
      // Now the right side times the response sums to 0, as a solution requires; the free constant
      // is set by u[0] = 0.
      for (int j = 0; j < n; ++j) *s.row(j) -= R(right / weight * rows[j].weight);
      s.g[0] = 0;
    } else {
      s.g[k] = R(right / (s.lambda[k] * weight));
    }
  }
  if (!solve_modes(inner.data(), n - 1, others)) return false;
  for (int j = 1; j < n; ++j)
    for (int k = 0; k < modes; ++k) s.row(j)[k] = fma(s.g[k], answers.row(j)[k], s.row(j)[k]);
  return true;
}

// `inverse` holds the reciprocal steps; lines have `stored` points, the first of them at `first_value`.
template <class R>
bool solve_uneven_lines(pair sides, int threads, int n, const R* inverse, const R* lambda, int lines, bool singular,
                        R* grid, int stored, int first_value) {
  const bool lower_given = has_given_lower_side(sides), upper_given = has_given_upper_side(sides), cycle = sides == pp;
  // With n = 8 and both sides given, 7 rows are unknown. `skipped` is 1 if the block starts with
  // the given point, 0 if that isn't stored.
  const int count = cycle ? n : n + 1 - lower_given - upper_given, skipped = lower_given - first_value;
  if (count < 1) return true;
  core::buffer<row> rows(count);
  if (!rows) return false;
  auto step = [&](int i) { return 1 / double(inverse[i]); };
  for (int j = 0; j < count; ++j) {
    const int i = j + lower_given;  // between steps i-1 and i
    const bool lower_end = i == 0 && !cycle, upper_end = i == n;
    // In a cycle the step before point 0 is the last one, n - 1.
    const double before = lower_end ? 0 : step(i ? i - 1 : n - 1), behind = upper_end ? 0 : step(i);
    // Each equation is multiplied by half the steps around its point, which keeps couplings
    // symmetric: steps 0.5 and 0.25 give weight 0.375.
    rows[j] = {upper_end ? 0.0 : double(inverse[i]), (before + behind) / 2, 0};
  }
  if (lower_given) rows[0].excess = inverse[0];

  return run_all(threads, lines, 64, [&](int first, int modes) {
    core::buffer<R> block(uint64_t(modes) * stored);
    if (!block) return false;
    R* from = grid + first * stored;
    // Turned, so that neighbouring lines become the modes of a strip and x runs over its rows.
    copy_turned(modes, stored, from, stored, block.data(), modes);
    if (cycle && stored > n)
      for (int k = 0; k < modes; ++k) block[k] = R(0.5) * (block[k] + block[n * modes + k]);
    const strip<R> s{modes, lambda + first, singular && first == 0, block + skipped * modes, modes};
    for (int j = 0; j < count; ++j) {
      // Commit has halved the right side on sides with given slopes.
      const int i = j + lower_given;
      // The right side needs the same factor as its row.
      const R length = R(rows[j].weight * (!cycle && (i == 0 || i == n) ? 2 : 1));
      for (int k = 0; k < modes; ++k) s.row(j)[k] *= length;
    }
    if (!(cycle ? solve_uneven_cycle(rows.data(), n, s) : solve_modes(rows.data(), count, s))) return false;
    if (cycle && stored > n) std::copy(block.data(), block + modes, block + n * modes);
    // Skipped rows and given end points return unchanged.
    copy_turned(stored, modes, block.data(), modes, from, stored);
    return true;
  });
}

}  // namespace qbr::pde
