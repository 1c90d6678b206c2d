// Blocks of columns, copied whole. Where rows lie a power of two apart, a column has few places in the caches, and its
// cache lines are gone before their neighbours come to use.
#pragma once

#include "dft/engine/roads/strand.h"

namespace qbr::dft::engine {

// Lines this far apart share too few sets of the caches.
template <class R>
bool crowded(int step) {
  return step * sizeof(complex<R>) % 1024 == 0;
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
template <int Pieces = 1, class R>
QBR_PASS void put_lines(const complex<R>* lines, int count, complex<R>* y, int step, int distance = 0) {
  constexpr int width = line_columns<R>, half = width / 2;
  for (; count > 0; --count, lines += width, y += step)
    unrolled<Pieces>([&](auto p) QBR_ALWAYS_INLINE {
      const auto a = load<width>(&lines[p * distance].re), b = load<width>(&lines[p * distance + half].re);
      store(&y[p * width].re, a);
      store(&y[p * width + half].re, b);
    });
}

}  // namespace qbr::dft::engine
