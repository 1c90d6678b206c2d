// Real lines side by side, anywhere in memory, and their half spectra.
#pragma once

#include "dft/engine/copies.h"
#include "dft/engine/real_line.h"

namespace qbr::dft::engine {

template <class R>
class many_real_lines {
 public:
  using element = complex<R>;

  // As for a real line.
  bool plan(int n, direction way = direction::forward, R scale = 1);

  // The imaginary parts of real lines are not looked at. x and y may be the same if the distances agree.
  void run(int count, lines<const R> x, lines<R> y, element* work) const;

  const real_line<R>& row() const { return row_; }  // the plan for one row of neighbours
  int length() const { return row_.length(); }
  size_t work_elements() const { return copied_row() + row_.work_elements(); }

 private:
  int copied_row() const { return (length() / 2 + 8) / 8 * 8; }

  direction way_{};
  real_line<R> row_;
};

}  // namespace qbr::dft::engine
