// Lengths a*b without a common factor, b a prime of some size: with the elements in another order the line is a plane
// of a rows, whose two transforms need no turns in between.
#include <algorithm>

#include "dft/engine/roads/line.h"
#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

namespace {

// Calls visit(k, k % a, k % b) for k < a*b, quickest if a is the smaller one.
template <class Visit>
QBR_INLINE void for_each_remainder(int a, int b, Visit visit) {
  for (int i = 0; i < a; ++i)
    for (int k = i, j = i; k < a * b; j -= b)
      for (; j < b; j += a, k += a) visit(k, i, j);
}

template <class R>
class plane_road : public road<complex<R>> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan& p) {
    n_ = n;
    rows_ = p.rows;
    if (!row_.plan(p.columns, way, scale)) return false;
    const int distance = row_of(p.columns), whole = vectors<R>(p.columns) * wide<R>;
    down_ = pass_of_length<R, pass_kind::columns>(rows_);
    pass_ = {counted<R>(way, rows_, distance), {0, 0, distance * int(sizeof(element))}, whole, nullptr};
    this->work_elements_ = rows_ * distance + row_.work_elements();
    return true;
  }

  void run(const element* from, element* to, element* work) const override {
    const int columns = row_.length(), distance = row_of(columns);
    for (int i = 0; i < rows_; ++i) {  // element i*columns + j*rows
      element* own = work + i * distance;
      int j = 0, place = i * columns;
      for (; place < n_; ++j, place += rows_) store(own + j, load<1>(from + place));
      for (place -= n_; j < columns; ++j, place += rows_) store(own + j, load<1>(from + place));
      std::fill(own + columns, own + pass_.columns, element{0, 0});
    }
    row_.run(rows_, work, distance, work, distance, work + rows_ * distance);
    down_(pass_, work, work, 1, 0, 0);
    // Output k is in row k % rows and column k % columns.
    auto put = [=](int k, int row, int column) { store(to + k, load<1>(work + row * distance + column)); };
    if (rows_ < columns) for_each_remainder(rows_, columns, put);
    else for_each_remainder(columns, rows_, [=](int k, int column, int row) { put(k, row, column); });
  }

 private:
  int n_ = 0, rows_ = 0;
  line<R> row_;
  pass_function<R> down_ = nullptr;
  pass pass_{};
};

}  // namespace

QBR_DEFINE_ROAD(plane, plane_road)

}  // namespace qbr::dft::engine
