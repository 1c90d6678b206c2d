/*
 * Turns real lines into half spectra or back. plan must come first, as run takes length and
 * direction from it. Lines of neighbours go straight to row_, others one by one through a row in
 * work.
 */
#include "dft/engine/many_real_lines.h"

namespace qbr::dft::engine {

template <class R>
bool many_real_lines<R>::plan(int n, direction way, R scale) {
  way_ = way;
  return row_.plan(n, way, scale);
}

template <class R>
void many_real_lines<R>::run(int count, lines<const R> x, lines<R> y, element* work) const {
  const bool there = way_ == direction::forward;
  if (there ? x.step == 1 && y.are_rows() : x.are_rows() && y.step == 1)
    return row_.run(count, x.re, x.distance, y.re, y.distance, work);
  // Others are copied to a row of neighbours.
  const int n = length();
  R* row = &work->re;
  for (int l = 0; l < count; ++l, x = x.from_line(1), y = y.from_line(1)) {
    if (there)
      for (int j = 0; j < n; ++j) row[j] = x.re[j * x.step];
    else copy(n / 2 + 1, 1, x, rows_at(work, 0));
    // In place: the row takes n/2 + 1 complex numbers, rounded up to eights (9 become 16 for n =
    // 16), and row_ works behind them.
    row_.run(1, row, 0, row, 0, work + copied_row());
    if (there) copy<R>(n / 2 + 1, 1, rows_at(work, 0), y);
    else
      for (int j = 0; j < n; ++j) y.re[j * y.step] = row[j];
  }
}

template class many_real_lines<double>;
template class many_real_lines<float>;

}  // namespace qbr::dft::engine
