// Which road suits a length.
#pragma once

#include "dft/engine/roads/strand.h"

namespace qbr::dft::engine {

constexpr double never = 1e300;

struct road_plan {
  enum {
    chirp,         // a convolution, for lengths with a large prime
    plane,         // rows of a length with a larger prime, and a pass down the columns
    sums,          // every output as a sum over all inputs, for some odd lengths
    powers,        // a convolution of one number less, for some other primes
    whole,         // one row of steps
    two_passes,    // rows * columns, both in the first cache
    three_passes,  // a strand down the columns, then a pass along the rows
    sweeps,        // a strand down the columns and one across, beyond the caches
    split,         // a strand down the columns, and a line of its own along each row
    halves,        // of even real lines: one of half as many complex numbers
    parts          // of odd real lines: one for each row, joined by a pass
  } road = chirp;
  double cost = never;  // in tenths of a nanosecond, more or less
  int rows = 0, columns = 0;
  strand_factors down{}, across{};
};
template <class R>
road_plan best_road(int n);
// Of lines of real numbers. For powers, there are so many columns as the convolution has numbers.
template <class R>
road_plan best_real_road(int n);

// Passes of longer lengths have no steps of their own.
constexpr int longest_pass = 64;

// Odd lengths up to here may be transformed as sums over all inputs.
constexpr int longest_summed = 109;

// Primes up to here may be transformed in the order of a generator's powers. More would take long to plan.
constexpr int longest_by_powers = 1 << 18;

// The quickest of the next lengths with small factors, or 0.
template <class R>
int length_of_convolution(int least);

// The quickest way down four columns of length n, and its cost.
template <class R>
double best_strand(int n, strand_factors& f);

// What a vector of columns costs in a first and in a last pass; zero where there is none.
struct pass_costs {
  int first, last;
};
pass_costs costs_of(int n);

}  // namespace qbr::dft::engine
