// The ways to transform a line, and which of them suits a length.
#pragma once

#include "dft/engine/strand.h"

namespace qbr::dft::engine {

constexpr double never = 1e300;

struct road_plan {
  enum {
    chirp,         // a convolution, for lengths with a large prime
    doubles,       // a line of doubles, for floats that fill no vector
    plane,         // rows of a length with a larger prime, and a pass down the columns
    prime,         // every output as a sum over all inputs
    whole,         // one row of steps
    two_passes,    // rows * columns, both in the first cache
    three_passes,  // a strand down the columns, then a pass along the rows
    sweeps,        // a strand down the columns and one across, beyond the caches
    split          // a strand down the columns, and a line of its own along each row
  } road = chirp;
  double cost = never;  // in tenths of a nanosecond, more or less
  int rows = 0, columns = 0;
  strand_factors down{}, across{};
};
template <class R>
road_plan best_road(int n);

// The quickest way down four columns of length n, and its cost.
template <class R>
double best_strand(int n, strand_factors& f);

// What a vector of columns costs in a first and in a last pass; zero where there is none.
struct pass_costs {
  int first, last;
};
pass_costs costs_of(int n);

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

}  // namespace qbr::dft::engine
