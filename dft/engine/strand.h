// Transforms down neighbouring columns, in two passes inside the first cache.
#pragma once

#include "dft/engine/memory.h"
#include "dft/engine/passes/passes.h"

namespace qbr::dft::engine {

enum class direction { forward, backward };  // exp(-2*pi*i*j*k/n), exp(+2*pi*i*j*k/n)

constexpr direction opposite(direction way) {
  return way == direction::forward ? direction::backward : direction::forward;
}

// exp(-2*pi*i*j/n), or its conjugate.
complex<long double> root(long long j, long long n, direction way);

// The factors of neighbouring elements: lane l gets scale * exp(-2*pi*i*j*(k+l)/n), or its conjugate.
template <class R>
turn<R> turn_of(long long j, long long k, long long n, direction way, R scale = 1);

// The places of `count` elements, `step` complex numbers apart, in the order in which this direction counts.
template <class R>
places counted(direction way, int count, int step) {
  const int bytes = step * int(sizeof(complex<R>));
  if (way == direction::forward) return {0, 0, bytes};
  return {count * bytes, -count * bytes, -bytes};
}

// Columns that go through both passes together: a cache line of doubles.
constexpr int cell = 4;

struct strand_factors {
  int first = 0, middle = 0;
  int length() const { return first * middle; }
};

template <class R>
class strand {
 public:
  using element = complex<R>;

  bool plan(strand_factors f, direction way);

  // Transforms x[c], x[c + step] .. for c < cell into y[c], y[c + y_step] ..; the work area holds work_elements().
  // After every factors().middle inputs `gap` more elements are left out.
  // Output k is multiplied by turn k % first of `turns`, which has first of them for each vector of columns; null:
  // by 1.
  void run(const element* x, int step, int gap, element* y, int y_step, const turn<R>* turns, element* work) const;

  int length() const { return factors_.length(); }
  strand_factors factors() const { return factors_; }
  size_t work_elements() const { return factors_.first * row(); }

 private:
  int row() const { return factors_.middle * cell + 4; }

  strand_factors factors_;
  direction way_{};
  pass_function<R> first_ = nullptr, middle_ = nullptr;
  table<common_turn<R>> turns_;
};

}  // namespace qbr::dft::engine
