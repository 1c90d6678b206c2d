// Where numbers lie in work areas.
#pragma once

#include "dft/engine/passes/roots.h"

namespace qbr::dft::engine {

// Columns that share a cache line.
template <class R>
constexpr int line_columns = 64 / sizeof(complex<R>);

// Vectors that hold so many columns.
template <class R>
constexpr int vectors(int columns) {
  return (columns + wide<R> - 1) / wide<R>;
}

// Elements from one row to the next in an array beyond the first cache: an odd number of cache lines.
constexpr int row_of(int elements) {
  return ((elements + 7) / 8 | 1) * 8;
}

// The places of `count` elements, `step` complex numbers apart, in the order in which this direction counts.
template <class R>
places counted(direction way, int count, int step) {
  const int bytes = step * int(sizeof(complex<R>));
  if (way == forward) return {0, 0, bytes};
  return {count * bytes, -count * bytes, -bytes};
}

}  // namespace qbr::dft::engine
