// Transforms down neighbouring columns, in two passes inside the first cache.
#pragma once

#include "dft/engine/passes/layout.h"
#include "dft/engine/passes/memory.h"
#include "dft/engine/passes/passes.h"

namespace qbr::dft::engine {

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

  // Transforms x[c], x[c + step] .. for c < columns into y[c], y[c + y_step] ..; the work area holds work_elements().
  // There are at most a cell of columns and at least a vector. After every factors().middle inputs `gap` more elements
  // are left out, and y_gap after every factors().first outputs.
  void run(const element* x, int step, int gap, element* y, int y_step, int y_gap, element* work,
           int columns = cell) const;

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
