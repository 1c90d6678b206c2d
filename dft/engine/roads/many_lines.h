// Complex lines side by side, of any length, anywhere in memory.
#pragma once

#include "dft/engine/roads/copies.h"
#include "dft/engine/roads/line.h"

namespace qbr::dft::engine {

template <class R>
class many_lines {
 public:
  using element = complex<R>;

  // As for a line. Lines side by side are quicker if they are planned for.
  bool plan(int n, direction way, bool side_by_side);

  // x and y may be the same; else they must not overlap. A plan never changes. Where memory is short, lines go one by
  // one, to the same numbers.
  void run(int count, const lines<const R>& x, const lines<R>& y, element* work, bool one_by_one = false) const;

  const line<R>& row() const { return row_; }  // the plan for one row of neighbours
  int length() const { return row_.length(); }
  size_t work_elements() const { return work_elements_; }
  size_t work_elements_for_one(const lines<const R>& x, const lines<R>& y) const;

 private:
  int run_columns(int count, const element* x, int x_step, element* y, int y_step, element* work) const;
  template <int Pieces>
  int run_tiles(int count, const element* x, int x_step, element* y, int y_step, element* work) const;
  bool crowded(int step) const;
  void run_short(int columns, const element* x, int x_step, element* y, int y_step) const;
  void run_rest(int columns, const element* x, int x_step, element* y, int y_step, element* work) const;
  void run_copies(int count, const lines<const R>& x, const lines<R>& y, element* work, int together) const;

  line<R> row_;
  direction way_{};
  // Down columns: one pass, or a strand, or neither.
  pass_function<R> short_column_ = nullptr;
  strand<R> column_;
  size_t work_elements_ = 0;
};

}  // namespace qbr::dft::engine
