// Lengths a*b without a common factor, b a prime of some size: with the elements in another order the line is a plane
// of a rows, whose two transforms need no turns in between.
#include "dft/engine/line.h"
#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

namespace {

template <class R>
class plane_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan& p) {
    n_ = n;
    rows_ = p.rows;
    if (!row_.plan(p.columns, way, scale)) return false;
    const int distance = row_of(p.columns);
    down_ = pass_of_length<R, pass_kind::columns>(rows_);
    pass_ = {counted<R>(way, rows_, distance), {0, 0, distance * int(sizeof(element))}, distance, nullptr};
    this->work_elements_ = rows_ * distance + row_.work_elements();
    return true;
  }

  void run(const element* from, element* to, element* work) const override {
    const int columns = row_.length(), distance = row_of(columns);
    for (int i = 0; i < rows_; ++i) {  // element i*columns + j*rows
      element* own = work + i * distance;
      for (int j = 0, place = i * columns; j < columns; ++j, place += rows_) {
        if (place >= n_) place -= n_;
        store(own + j, load<1>(from + place));
      }
      std::fill(own + columns, own + distance, element{0, 0});
    }
    row_.run(rows_, work, distance, work, distance, work + rows_ * distance);
    down_(pass_, work, work, 1, 0, 0);
    const element* own = work;  // output k is in row k % rows and column k % columns
    for (int k = 0, i = 0, j = 0; k < n_; ++k) {
      store(to + k, load<1>(own + j));
      own += distance;
      if (++i == rows_) i = 0, own = work;
      if (++j == columns) j = 0;
    }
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
