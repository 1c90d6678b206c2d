// The last pass of a line of rows * columns numbers: element j of row k turns by exp(-2*pi*i*j*k/n), then the rows are
// transformed.
#pragma once

#include "dft/engine/passes/layout.h"
#include "dft/engine/passes/memory.h"
#include "dft/engine/passes/passes.h"

namespace qbr::dft::engine {

template <class R>
class last_pass {
 public:
  bool plan(int rows, int columns, direction way, R scale) {
    run_ = pass_of_length<R, pass_kind::rows>(columns);
    columns_ = columns;
    turns_ = table<turn<R>>(vectors<R>(rows) * columns);
    if (!turns_) return false;
    pass_ = {{}, counted<R>(way, columns, rows), rows, turns_.get()};
    turn<R>* t = turns_;
    for (int k = 0; k < rows; k += wide<R>, t += columns)
      make_turns<R>(t, columns, {0, 0, double(std::min(k, rows - wide<R>)), 1}, double(rows) * columns, way, scale);
    return true;
  }

  const pass& steps() const { return pass_; }

  // Output m of row k goes to to[k + m*rows].
  QBR_INLINE void run(const complex<R>* work, complex<R>* to, int count, int next_in, int next_out) const {
    run_(pass_, work, to, count, next_in, next_out);
  }
  // Some rows only; their outputs m lie side by side, `step` elements from those for m+1.
  void run(int first_row, int rows, const complex<R>* work, complex<R>* to, places outputs) const {
    run_({{}, outputs, rows, turns_ + first_row / wide<R> * columns_}, work + first_row * pitch<R>, to, 1, 0, 0);
  }

 private:
  pass_function<R> run_ = nullptr;
  int columns_ = 0;
  pass pass_{};
  table<turn<R>> turns_;
};

}  // namespace qbr::dft::engine
