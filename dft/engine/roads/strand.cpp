/*
 * Takes up to a cell of columns through two passes: the first leaves its outputs in the work area,
 * one row for each k1, and the second turns each row and joins it into y. All of x has been read
 * before y is written.
 */
#include "dft/engine/roads/strand.h"

namespace qbr::dft::engine {

template <class R>
bool strand<R>::plan(strand_factors f, direction way) {
  factors_ = f;
  way_ = way;
  first_ = pass_of_length<R, pass_kind::columns>(f.first);
  middle_ = pass_of_length<R, pass_kind::turned_columns>(f.middle);
  turns_ = table<common_turn<R>>(f.length());
  if (!turns_) return false;
  // Row k turns its element j by k * j / f.length() of a circle: with 4 * 8, row 3 ends at 21/32.
  for (int k = 0; k < f.first; ++k) make_turns(turns_ + k * f.middle, f.middle, k, f.length(), way);
  return true;
}

// Element j = j1 * middle + j2, output k = k1 + first * k2.
template <class R>
void strand<R>::run(const element* x, int step, int gap, element* y, int y_step, int y_gap, element* work,
                    int columns) const {
  const auto [first, middle] = factors_;
  const int size = sizeof(element);
  first_({{0, 0, (middle * step + gap) * size}, counted<R>(way_, first, row()), columns, nullptr}, x, work, middle,
         step, cell);
  middle_({{0, 0, cell * size}, counted<R>(way_, middle, first * y_step + y_gap), columns, turns_.get()}, work, y,
          first, row(), y_step);
}

template class strand<double>;
template class strand<float>;

}  // namespace qbr::dft::engine
