// Lengths with a larger prime: a shorter line of every rows-th number for each of the first ones, turned and joined by
// a pass.
#include "dft/engine/roads/copies.h"
#include "dft/engine/roads/line.h"
#include "dft/engine/roads/road.h"
#include "dft/engine/roads/turned_rows.h"

namespace qbr::dft::engine {

namespace {

template <class R>
class plane_road : public road<complex<R>> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan& p) {
    if (!line_.plan(p.columns, way, scale) || !turned_.plan(p.rows, p.columns, n, way)) return false;
    join_ = pass_of_length<R, pass_kind::columns>(p.rows);
    steps_ = {
        {0, 0, turned_.distance() * int(sizeof(element))}, counted<R>(way, p.rows, p.columns), p.columns, nullptr};
    this->work_elements_ = turned_.elements() + line_.work_elements();
    rows_ = p.rows;
    return true;
  }

  void run(const element* from, element* to, element* work) const override {
    const int row = turned_.distance();
    copy<R>(line_.length(), rows_, {&from->re, &from->im, 2 * rows_, 2}, rows_at(work, row));
    line_.run(rows_, work, row, work, row, work + turned_.elements());
    turned_.run(work);
    join_(steps_, work, to, 1, 0, 0);
  }

 private:
  int rows_ = 0;
  line<R> line_;
  turned_rows<R> turned_;
  pass_function<R> join_ = nullptr;
  pass steps_{};
};

}  // namespace

QBR_DEFINE_ROAD(plane, plane_road)

}  // namespace qbr::dft::engine
