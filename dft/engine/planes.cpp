// Lengths a*b without a common factor, b a prime of some size: with the elements in another order the line is a plane
// of a rows, whose two transforms need no turns in between.
#include <numeric>

#include "dft/engine/line.h"
#include "dft/engine/roads.h"

namespace qbr::dft::engine {

template <class R>
bool line<R>::plan_plane(int rows, int columns) {
  rows_ = rows;
  columns_ = columns;
  there_ = keep<line>();
  if (!there_ || !there_->plan(columns, way_, scale_)) return false;
  const int row = row_of(columns);
  first_ = nullptr;
  last_ = pass_of_length<R, pass_kind::columns>(rows);
  columns_pass_ = {counted<R>(way_, rows, row), {0, 0, row * int(sizeof(element))}, row, nullptr};
  work_elements_ = rows * row + there_->work_elements();
  road_ = &line::run_plane;
  return true;
}

template <class R>
void line<R>::run_plane(const element* from, element* to, element* work) const {
  const int rows = rows_, columns = columns_, row = row_of(columns);
  for (int i = 0; i < rows; ++i) {  // element i*columns + j*rows
    element* own = work + i * row;
    for (int j = 0, place = i * columns; j < columns; ++j, place += rows) {
      if (place >= n_) place -= n_;
      store(own + j, load<1>(from + place));
    }
    std::fill(own + columns, own + row, element{0, 0});
  }
  there_->run(rows, work, row, work, row, work + rows * row);
  last_(columns_pass_, work, work, 1, 0, 0);
  const element* own = work;  // output k is in row k % rows and column k % columns
  for (int k = 0, i = 0, j = 0; k < n_; ++k) {
    store(to + k, load<1>(own + j));
    own += row;
    if (++i == rows) i = 0, own = work;
    if (++j == columns) j = 0;
  }
}

template bool line<double>::plan_plane(int, int);
template bool line<float>::plan_plane(int, int);

}  // namespace qbr::dft::engine
