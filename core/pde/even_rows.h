// Tridiagonal systems across a grid of even steps, and round a cycle.
#pragma once

#include "core/pde/tridiagonal.h"
#include "frame/records/pde.h"

namespace qbr::pde {

// Even steps round a cycle of n rows fall apart into an even and an odd part: rows 0 .. n/2, and the others from the
// last one back.
template <class R>
bool solve_even_cycle(int n, strip<R> s) {
  const int pairs = (n - 1) / 2, even = n / 2 + 1;
  core::buffer<row> rows(even);
  if (!rows) return false;
  // Each row becomes the sum with its mirror image, the image becomes the difference; both times `factor`.
  auto fold = [&](R factor) {
    for (int j = 1; j <= pairs; ++j) {
      R *a = s.row(j), *b = s.row(n - j);
      in_vectors<R>(s.modes, [=](auto lanes, int k) QBR_ALWAYS_INLINE {
        const auto x = load<lanes>(a + k), y = load<lanes>(b + k);
        store(a + k, factor * (x + y));
        store(b + k, factor * (x - y));
      });
    }
  };
  // Rows that are their own mirror image count half.
  auto halve = [&](R* f) {
    for (int k = 0; k < s.modes; ++k) f[k] *= R(0.5);
  };
  fold(R(0.5));
  std::fill(rows.data(), rows + even, row{1, 1, 0});
  rows[0].weight = 0.5;
  rows[even - 1].next = 0;
  halve(s.g);
  if (n % 2 == 0) {
    rows[even - 1].weight = 0.5;
    halve(s.row(n / 2));
  }
  if (!solve_modes(rows.data(), even, s)) return false;

  std::fill(rows.data(), rows + even, row{1, 1, 0});
  rows[0].excess = 1;
  if (n % 2 && pairs) rows[pairs - 1].next = 2;  // the zero lies half a step away
  const strip<R> odd{s.modes, s.lambda, false, s.row(n - 1), -s.pitch};
  if (!solve_modes(rows.data(), pairs, odd)) return false;
  fold(R(1));
  return true;
}

// Rows from a lower side to an upper one, n even steps apart; `first_row` is the one that the strip starts with. Commit
// has halved the right side on sides with given slopes.
template <class R>
bool solve_between_sides(pair sides, int n, const strip<R>& s, int first_row) {
  const bool lower_given = has_given_lower_side(sides), upper_given = has_given_upper_side(sides);
  const int count = n + 1 - lower_given - upper_given;
  if (count < 1) return true;
  core::buffer<row> rows(count);
  if (!rows) return false;
  std::fill(rows.data(), rows + count, row{1, 1, 0});
  if (lower_given) rows[0].excess = 1;
  else rows[0].weight = 0.5;
  if (!upper_given) {
    rows[count - 1].next = 0;
    rows[count - 1].weight = 0.5;
  }
  return solve_modes(rows.data(), count, s.from_row(lower_given - first_row));
}

}  // namespace qbr::pde
