// Blocks of columns, copied whole. Where rows lie a power of two apart, a column has few places in the caches, and its
// cache lines are gone before their neighbours come to use.
#pragma once

#include <algorithm>

#include "dft/engine/roads/strand.h"

namespace qbr::dft::engine {

// Lines this far apart share too few sets of the caches.
template <class R>
bool crowded(int step) {
  return step * sizeof(complex<R>) % 1024 == 0;
}

// Rows of such copies, with the free places between them.
inline int rows_with_gaps(strand_factors f) {
  return f.length() + std::max(f.first, f.middle);
}

// Neighbours that come and go together then.
constexpr int pieces = 4;

// Copies `Pieces` neighbouring cache lines of each row to arrays of their own, `distance` elements apart; after every
// `middle` rows one place stays free.
template <int Pieces = 1, class R>
QBR_PASS void fetch_lines(const complex<R>* x, int step, strand_factors f, complex<R>* lines, int distance = 0) {
  constexpr int width = line_columns<R>, half = width / 2;
  for (int i = 0; i < f.first; ++i, lines += width)
    for (int j = 0; j < f.middle; ++j, lines += width, x += step)
      unrolled<Pieces>([&](auto p) QBR_ALWAYS_INLINE {
        const auto a = load<width>(&x[p * width].re), b = load<width>(&x[p * width + half].re);
        store(&lines[p * distance].re, a);
        store(&lines[p * distance + half].re, b);
      });
}
// The way back. Here the free places come after every f.first rows, as a strand leaves them.
template <int Pieces = 1, class R>
QBR_PASS void put_lines(const complex<R>* lines, strand_factors f, complex<R>* y, int step, int distance = 0) {
  constexpr int width = line_columns<R>, half = width / 2;
  for (int i = 0; i < f.middle; ++i, lines += width)
    for (int j = 0; j < f.first; ++j, lines += width, y += step)
      unrolled<Pieces>([&](auto p) QBR_ALWAYS_INLINE {
        const auto a = load<width>(&lines[p * distance].re), b = load<width>(&lines[p * distance + half].re);
        store(&y[p * width].re, a);
        store(&y[p * width + half].re, b);
      });
}

}  // namespace qbr::dft::engine
