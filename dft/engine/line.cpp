/*
 * Plans and runs transforms of single lines by the road that best_road names for their length. A
 * plan leaves one of three things, which a run tests in this order: a function for the whole line,
 * a first pass where two passes do, or a member function for other roads. Callers with many lines
 * bring their own work area; for one line it is taken here. plan() has to succeed before any run,
 * as the passes read its tables and nested plans.
 */
#include "dft/engine/line.h"

#include <algorithm>

#include "dft/engine/roads.h"

namespace qbr::dft::engine {

namespace {
// Lines of one number.
template <class R>
void copy_numbers(const complex<R>* x, complex<R>* y, R, int count, int x_distance, int y_distance) {
  for (; count > 0; --count, x += x_distance, y += y_distance) *y = *x;
}
}  // namespace

template <class R>
bool line<R>::plan(int n, direction way, R scale) {
  n_ = n;
  way_ = way;
  scale_ = scale;
  work_elements_ = 0;
  // Runs test whole_ and first_ before road_, so values left by an earlier plan would win over the
  // new road.
  whole_ = nullptr;
  first_ = nullptr;
  side_by_side_ = rows_of_length<R>(n);
  sign_ = way == direction::forward ? 1 : -1;
  there_.reset();
  const road_plan p = best_road<R>(n);
  bool ready = true;
  switch (n == 1 ? road_plan::whole : p.road) {
    case road_plan::whole:
      whole_ = n == 1 ? copy_numbers<R> : side_by_side_;
      return true;
    case road_plan::two_passes:
      ready = plan_passes(p.rows, p.columns);
      break;
    case road_plan::three_passes:
      ready = plan_strand(p.down, p.columns);
      break;
    case road_plan::sweeps:
      // across_ gets no scale, because the turns made in plan_long for the first sweep already
      // carry it.
      ready = across_.plan(p.across, way) && plan_long(p.down, p.columns);
      break;
    case road_plan::split:
      there_ = keep<line>();
      ready = there_ && there_->plan(p.columns, way) && plan_long(p.down, p.columns);
      break;
    case road_plan::doubles:
      doubles_ = keep<line<double>>();
      ready = doubles_ && doubles_->plan(n, way, scale);
      // Sizes count complex<R>, and a complex<double> is as large as two complex<float>: hence the
      // outer 2. The inner one is for input and output, with the work of doubles_ behind them.
      work_elements_ = 2 * (2 * row_of(n) + (doubles_ ? doubles_->work_elements() : 0));
      road_ = &line::run_doubles;
      break;
    case road_plan::plane:
      ready = plan_plane(p.rows, p.columns);
      break;
    case road_plan::prime:
      prime_ = keep<prime_line<R>>();
      ready = prime_ && prime_->plan(n, way, scale);
      road_ = &line::run_prime;
      break;
    case road_plan::chirp:
      ready = plan_chirp();
      break;
  }
  return ready;
}

// The last pass with turns of their own for all rows: element j of row k turns by exp(-2*pi*i*j*k/n).
template <class R>
bool line<R>::plan_last(int rows, int last) {
  rows_ = rows;
  columns_ = last;
  last_ = pass_of_length<R, pass_kind::rows>(last);
  turns_ = table<turn<R>>(vectors<R>(rows) * last);
  if (!turns_) return false;
  // rows_pass_ only borrows the table that turns_ owns, so the two have to be renewed together.
  rows_pass_ = {{}, counted<R>(way_, last, rows), rows, turns_.get()};
  // The last group moves back to end with the last row: for 10 rows and wide<R> = 4, groups start
  // at 0, 4 and 6, and rows 6 and 7 have their turns twice.
  turn<R>* t = turns_;
  for (int k = 0; k < rows; k += wide<R>, t += last)
    make_turns<R>(t, last, {0, 0, double(std::min(k, rows - wide<R>)), 1}, n_, way_, scale_);
  return true;
}

template <class R>
bool line<R>::plan_passes(int first, int last) {
  first_ = pass_of_length<R, pass_kind::columns>(first);
  // Room for one line; work_elements() multiplies it by the lines that go together.
  work_elements_ = first * pitch<R>;
  columns_pass_ = {counted<R>(way_, first, last), {0, 0, pitch<R> * int(sizeof(element))}, last, nullptr};
  return plan_last(first, last);
}

// Element j = columns * j1 + j2, output k = k1 + rows * k2.
template <class R>
QBR_INLINE void line<R>::run_two_passes(int count, const element* from, int from_distance, element* to, int to_distance,
                                        element* work) const {
  const int area = rows_ * pitch<R>;
  first_(columns_pass_, from, work, count, from_distance, area);
  last_(rows_pass_, work, to, count, area, to_distance);
}

template <class R>
void line<R>::run(int count, const element* from, int from_distance, element* to, int to_distance,
                  element* work) const {
  if (whole_ || (side_by_side_ && count >= wide<R>))
    return run_rows(whole_ ? whole_ : side_by_side_, count, from, from_distance, to, to_distance);
  // With 8 rows, 32 / 8 = 4 lines go together, and 10 lines go as 4, 4 and 2. Other roads leave
  // first_ null and take one line at a time.
  const int together = lines_together();
  for (; count > 0; count -= together, from += together * from_distance, to += together * to_distance)
    if (first_) run_two_passes(std::min(count, together), from, from_distance, to, to_distance, work);
    else (this->*road_)(from, to, work);
}
template <class R>
void line<R>::run_doubles(const element* from, element* to, element* work) const {
  // Two numbers at a time, the last two again if n is odd.
  auto* const x = reinterpret_cast<complex<double>*>(work);
  auto* const y = x + row_of(n_);
  for (int j = 0; j < n_; j += 2) {
    // For n = 5 the pairs start at 0, 2 and 3, so nothing beyond the end is touched. A single
    // number never comes this way, so n - 2 is not negative.
    j = std::min(j, n_ - 2);
    store(&x[j].re, __builtin_convertvector(load<4>(&from[j].re), vec<double, 4>));
  }
  doubles_->run(1, x, 0, y, 0, y + row_of(n_));
  for (int j = 0; j < n_; j += 2) {
    j = std::min(j, n_ - 2);
    store(&to[j].re, __builtin_convertvector(load<4>(&y[j].re), vec<R, 4>));
  }
}
template <class R>
void line<R>::run_prime(const element* from, element* to, element*) const {
  prime_->run(from, to);
}
template <class R>
void line<R>::run_rows(rows_function<R> rows, int count, const element* from, int from_distance, element* to,
                       int to_distance) const {
  rows(from, to, sign_, count, from_distance, to_distance);
  if (scale_ == 1) return;
  for (; count > 0; --count, to += to_distance)
    for (int k = 0; k < n_; ++k) to[k] = scale_ * to[k];
}
// Whole lines need no work area and cannot fail; they come here only for their scale.
template <class R>
bool line<R>::run_with_work(const element* from, element* to) const {
  if (whole_) return run_rows(whole_, 1, from, 0, to, 0), true;
  return with_work<element>(work_elements_, [&](element* work) QBR_ALWAYS_INLINE {
    if (first_) run_two_passes(1, from, 0, to, 0, work);
    else (this->*road_)(from, to, work);
  });
}

// plan_last is in the list because plan_strand, defined in another source file, calls it.
#define QBR_LINE(R)                                                                    \
  template bool line<R>::plan(int, direction, R);                                      \
  template void line<R>::run(int, const element*, int, element*, int, element*) const; \
  template bool line<R>::run_with_work(const element*, element*) const;                \
  template bool line<R>::plan_last(int, int);
QBR_LINE(double)
QBR_LINE(float)

}  // namespace qbr::dft::engine
