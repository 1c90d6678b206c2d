// Rows that are turned, each number by its place, before a pass joins them.
#pragma once

#include "dft/engine/passes/layout.h"
#include "dft/engine/passes/memory.h"

namespace qbr::dft::engine {

template <class R>
class turned_rows {
 public:
  // Element k of row r turns by exp(-2*pi*i*r*k/n).
  bool plan(int rows, int columns, int n, direction way) {
    rows_ = rows;
    columns_ = columns;
    const int groups = vectors<R>(columns);
    turns_ = table<turn<R>>(rows * groups);
    for (int r = 0; turns_ && r < rows; ++r)
      make_turns<R>(turns_ + r * groups, groups, {0, double(r), double(r * wide<R>), 0}, n, way);
    return turns_;
  }
  int distance() const { return row_of(columns_); }
  int elements() const { return rows_ * distance(); }
  // Whole vectors, with zeros behind the last column.
  int whole_columns() const { return vectors<R>(columns_) * wide<R>; }

  QBR_PASS void run(complex<R>* rows) const {
    constexpr int w = wide<R>;
    const turn<R>* t = turns_;
    for (int r = 0; r < rows_; ++r, rows += distance()) {
      int k = 0;
      for (; k + w <= columns_; k += w, ++t) store(&rows[k].re, turned(load<2 * w>(&rows[k].re), *t));
      if (k < columns_) store(&rows[k].re, turned(load_first<2 * w>(&rows[k].re, 2 * (columns_ - k)), *t++));
    }
  }

 private:
  int rows_ = 0, columns_ = 0;
  table<turn<R>> turns_;
};

}  // namespace qbr::dft::engine
