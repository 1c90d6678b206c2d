/*
 * Plans a line once and then runs it in one of three ways: as one row of steps, as two passes
 * through a work area, or on a road of its own for all other lengths. plan() leaves its decision
 * in whole_, first_, rows_ and road_, and the run functions only read these, so plan() has to
 * succeed first.
 */
#include "dft/engine/roads/line.h"

#include <algorithm>

#include "dft/engine/passes/short_lines.h"
#include "dft/engine/passes/short_rows.h"

namespace qbr::dft::engine {

namespace {
// Lines of one number.
template <class R>
void copy_numbers(const pass&, const complex<R>* x, complex<R>* y, int count, int x_distance, int y_distance) {
  // Has the signature of a pass, so that length 1 needs no case of its own. The scale is left to
  // run_rows.
  for (; count > 0; --count, x += x_distance, y += y_distance) *y = *x;
}

// Lengths of one row or two passes don't come here. The default also takes the plan that best_road
// returns when it has found nothing.
template <class R>
kept<road<complex<R>>> make_road(int n, direction way, R scale, const road_plan& p) {
  switch (p.road) {
    case road_plan::three_passes:
      return three_passes(n, way, scale, p);
    case road_plan::sweeps:
    case road_plan::split:
      return sweeps(n, way, scale, p);
    case road_plan::plane:
      return plane(n, way, scale, p);
    case road_plan::sums:
      return sums(n, way, scale, p);
    case road_plan::powers:
      return powers(n, way, scale, p);
    default:
      return chirp(n, way, scale, p);
  }
}
}  // namespace

template <class R>
bool line<R>::plan(int n, direction way, R scale) {
  // All that the run functions test is set anew, so a line can be planned again for another
  // length.
  n_ = n;
  scale_ = scale;
  rows_ = 0;
  first_ = nullptr;
  road_.reset();
  whole_ = n == 1 ? copy_numbers<R> : rows_of_length<R>(n);
  steps_.turns = pass_of_rows<R>(way).turns;
  // alone_ bypasses run_rows and with it the multiplication, so it is set only if there is none.
  alone_ = scale == 1 ? whole_ : nullptr;
  if (whole_) return true;
  const road_plan p = best_road<R>(n);
  if (p.road != road_plan::two_passes) {
    road_ = make_road(n, way, scale, p);
    return road_ != nullptr;
  }
  rows_ = p.rows;
  if (!last_.plan(p.rows, p.columns, way, scale)) return false;
  scale_ = 1;  // the turns have it
  alone_ = whole_ = short_line_of_length<R>(n);
  steps_ = last_.steps();
  // With fewer columns than a vector holds, first_ stays null, and run() sends any number of lines
  // through whole_.
  if (p.columns >= wide<R>) first_ = pass_of_length<R, pass_kind::columns>(p.rows);
  // Neighbours in a column are p.columns elements apart in the input; in the work area each row
  // starts a pitch after the last.
  columns_ = {{0, 0, p.columns * int(sizeof(element))}, counted<R>(way, p.rows, pitch<R>), p.columns, nullptr};
  return true;
}

// Element j = columns * j1 + j2, output k = k1 + rows * k2.
template <class R>
QBR_INLINE void line<R>::run_two_passes(int count, const element* from, int from_distance, element* to, int to_distance,
                                        element* work) const {
  // Each line has its own area of rows_ * pitch, filled by the first pass and read by the last.
  const int area = rows_ * pitch<R>;
  first_(columns_, from, work, count, from_distance, area);
  last_.run(work, to, count, area, to_distance);
}

template <class R>
void line<R>::run(int count, const element* from, int from_distance, element* to, int to_distance,
                  element* work) const {
  // Several lines take the two passes even where whole_ exists, if there is a first pass.
  if (whole_ && (count == 1 || !first_)) return run_rows(count, from, from_distance, to, to_distance);
  // With 8 rows, 4 lines go together; on a road, rows_ is 0 and it is one. The count may end below
  // zero.
  const int together = lines_together();
  for (; count > 0; count -= together, from += together * from_distance, to += together * to_distance)
    if (road_) road_->run(from, to, work);
    else run_two_passes(std::min(count, together), from, from_distance, to, to_distance, work);
}
template <class R>
void line<R>::run_rows(int count, const element* from, int from_distance, element* to, int to_distance) const {
  whole_(steps_, from, to, count, from_distance, to_distance);
  if (scale_ == 1) return;
  for (; count > 0; --count, to += to_distance)
    for (int k = 0; k < n_; ++k) to[k] = scale_ * to[k];
}
template <class R>
bool line<R>::run_with_work(const element* from, element* to) const {
  if (whole_) return run_rows(1, from, 0, to, 0), true;
  // Room for one line is enough, as only one is run.
  const size_t elements = road_ ? road_->work_elements() : rows_ * pitch<R>;
  return with_work<element>(elements, [&](element* work) QBR_ALWAYS_INLINE {
    if (road_) road_->run(from, to, work);
    else run_two_passes(1, from, 0, to, 0, work);
  });
}

template class line<double>;
template class line<float>;

}  // namespace qbr::dft::engine
