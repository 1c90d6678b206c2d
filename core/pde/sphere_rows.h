// Tridiagonal systems from pole to pole, or across a part of a sphere.
#pragma once

#include "core/pde/pieces.h"
#include "core/pde/tridiagonal.h"
#include "simd/angles.h"

namespace qbr::pde {

// Rows lie at start + j*step, `sines` holds their sines and `lambda` the eigenvalues along the parallels. The right
// side comes times step^2 and the row's sine; q comes times step^2.
template <class R>
struct sphere_rows {
  double start, step, q;
  const R* sines;
  const R* lambda;
  int n, modes;
  R* g;

  double between(int j) const { return sine(start + (j + 0.5) * step); }

  // Modes from `from` on, with zeros at both ends.
  bool solve(int threads, int from) const {
    for (int k = from; k < modes; ++k) g[k] = g[k + n * modes] = 0;
    if (n < 2) return true;
    core::buffer<row> rows(n);
    if (!rows) return false;
    for (int j = 1; j < n; ++j) rows[j - 1] = {between(j), 1.0 / sines[j], q * sines[j]};
    rows[0].excess += between(0);
    const strip<R> all{modes - from, lambda + from, false, g + modes + from, modes};
    return run_all(threads, all.modes, strip_width,
                   [&](int first, int count) { return solve_modes(rows.data(), n - 1, all.part(first, count)); });
  }

  // The mean along the parallels, which alone does not vanish at the poles. They have small caps, and the right side
  // there follows from its neighbours.
  bool solve_mean(bool singular) const {
    core::buffer<row> rows(n + 1);
    core::buffer<double> mean(n + 1);
    if (!rows || !mean) return false;
    const auto [cosine, sine] = cosine_and_sine(step / 2);
    const double cap = sine / std::abs(cosine) / 4;  // one step of float pi is more than pi
    for (int j = 0; j <= n; ++j) rows[j] = {j < n ? between(j) : 0, j == 0 || j == n ? cap : double(sines[j]), 0};
    auto right = [&](int j) { return double(g[j * modes]) / sines[j]; };
    double ends[2] = {};
    if (n > 3) {
      ends[0] = (4 * right(1) - right(2)) / 3;
      ends[1] = (4 * right(n - 1) - right(n - 2)) / 3;
    } else if (n > 1) {
      ends[0] = right(1);
      ends[1] = right(n - 1);
    }
    mean[0] = cap * ends[0];
    for (int j = 1; j < n; ++j) mean[j] = g[j * modes];
    mean[n] = cap * ends[1];
    if (!solve_modes(rows.data(), n + 1, strip<double>{1, &q, singular, mean.data(), 1})) return false;
    for (int j = 0; j <= n; ++j) g[j * modes] = R(mean[j]);
    return true;
  }
};

}  // namespace qbr::pde
