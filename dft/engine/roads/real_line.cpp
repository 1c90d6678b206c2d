/*
 * Picks how a real line of length n is transformed, and runs it. plan() first looks for one
 * function for whole lines, then for one for short lines, which may need turns, and leaves other
 * lengths to a road, of which the one defined here works in two passes. A plan that succeeds sets
 * either whole_ or road_, and the runs branch on that, so none may come before it. Only a road
 * uses a work area.
 */
#include "dft/engine/roads/real_line.h"

#include <algorithm>

#include "dft/engine/passes/layout.h"
#include "dft/engine/passes/real_pass.h"

namespace qbr::dft::engine {

namespace {

// Two passes have half of the rows in between, of which `together` fill a vector. They hold conjugate values, so that
// they turn the other way.
template <class R>
table<turn<R>> turns_between(int rows, int together, int columns, double n, direction way) {
  const int groups = (rows + together - 1) / together;
  table<turn<R>> turns(groups * columns);
  // The last group is moved back to end with the last row and may overlap the one before: 6 rows,
  // 4 together, give groups from rows 0 and 2.
  for (int g = 0; turns && g < groups; ++g)
    make_turns<R>(turns + g * columns, columns, {0, 0, double(std::min(g * together, rows - together)), 1}, n,
                  opposite(way));
  return turns;
}

// Forward, the first pass goes down the columns of from into work, the second from there into to,
// with turns; backward the two go in reverse. work holds only half() rows, as the others would be
// conjugates of these.
template <class R>
class two_passes_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, const road_plan& p) {
    way_ = way;
    rows_ = p.rows;
    columns_ = p.columns;
    down_ = real_passes_of<R>(rows_);
    along_ = real_passes_of<R>(columns_);
    turns_ = turns_between<R>(half(), wide<R>, columns_, n, way);
    this->work_elements_ = half() * pitch<R>;
    return turns_;
  }
  void run(const R* from, R* to, element* work) const override {
    if (way_ == forward) {
      down_.first(from, columns_ * sizeof(R), work, columns_);
      along_.last(work, turns_, reinterpret_cast<element*>(to), rows_, half());
      if (const int n = rows_ * columns_; n % 2 == 0) to[n + 1] = 0;  // it may have been rounded
    } else {
      along_.first_back(reinterpret_cast<const element*>(from), rows_, turns_, work, half());
      down_.last_back(work, to, columns_ * sizeof(R), columns_);
    }
  }

 private:
  int half() const { return rows_ / 2 + 1; }

  direction way_{};
  int rows_ = 0, columns_ = 0;
  real_passes<R> down_{}, along_{};
  table<turn<R>> turns_;
};

template <class R>
kept<road<R>> make_road(int n, direction way, const road_plan& p) {
  switch (p.road) {
    case road_plan::two_passes:
      return two_real_passes<R>(n, way, p);
    case road_plan::halves:
      return halves<R>(n, way, p);
    case road_plan::sums:
      return real_sums<R>(n, way, p);
    case road_plan::powers:
      return real_powers<R>(n, way, p);
    case road_plan::parts:
      return parts<R>(n, way, p);
    default:
      return real_chirp<R>(n, way, p);
  }
}

}  // namespace

QBR_DEFINE_REAL_ROAD(two_real_passes, two_passes_road)

template <class R>
bool real_line<R>::plan(int n, direction way) {
  const bool back = way == backward;
  n_ = n;
  // A road of an earlier plan must go, or work_elements() would still ask for its area.
  road_.reset();
  whole_ = real_rows_of_length<R>(n, back);
  if (whole_) return true;
  if (const auto line = short_real_of_length<R>(n, back); line.run) {
    whole_ = line.run;
    const auto f = line.factors;
    // Only lengths split into rows have turns, and for those the plan fails if the table is null.
    if (f.rows) turns_ = turns_between<R>(f.half(), short_rows_together<R>(f.rows), f.columns, n, way);
    return !f.rows || turns_;
  }
  road_ = make_road<R>(n, way, best_real_road<R>(n));
  return road_ != nullptr;
}

template <class R>
void real_line<R>::run(int count, const R* from, int from_distance, R* to, int to_distance, complex<R>* work) const {
  // whole_ takes all the lines in one call and does without work; a road uses the same work for
  // one line after another.
  if (whole_) return whole_(turns_, from, from_distance, to, to_distance, count);
  for (; count > 0; --count, from += from_distance, to += to_distance) road_->run(from, to, work);
}
template <class R>
bool real_line<R>::run_with_work(const R* from, R* to) const {
  return with_work<complex<R>>(road_->work_elements(),
                               [&](complex<R>* work) QBR_ALWAYS_INLINE { road_->run(from, to, work); });
}

template class real_line<double>;
template class real_line<float>;

}  // namespace qbr::dft::engine
