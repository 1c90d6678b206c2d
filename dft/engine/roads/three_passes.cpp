// Lines that fill the second cache: two passes down the columns, one along the rows.
#include <algorithm>

#include "dft/engine/roads/last_pass.h"
#include "dft/engine/roads/road.h"
#include "dft/engine/roads/strand.h"
#include "dft/engine/roads/tiles.h"

namespace qbr::dft::engine {

namespace {

template <class R>
class three_passes_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int, direction way, R scale, const road_plan& p) {
    way_ = way;
    rows_ = p.rows;
    columns_ = p.columns;
    if (!down_.plan(p.down, way) || !last_.plan(rows_, columns_, way, scale)) return false;
    this->work_elements_ = down_.work_elements() + area_of_lines() + rows_ * pitch<R>;
    return true;
  }

  void run(const element* from, element* to, element* work) const override {
    constexpr int width = line_columns<R>;
    const strand_factors down = down_.factors();
    element* const lines = work + down_.work_elements();
    element* const between = lines + area_of_lines();
    const bool fetch = crowded<R>(columns_);
    for (int c = 0; c < columns_; c += width) {
      c = std::min(c, columns_ - width);
      if (fetch) fetch_lines(from + c, columns_, down, lines);
      for (int i = 0; i < width; i += cell)
        if (fetch) down_.run(lines + i, width, width, between + c + i, pitch<R>, work);
        else down_.run(from + c + i, columns_, 0, between + c + i, pitch<R>, work);
    }
    if (!crowded<R>(rows_)) return last_.run(between, to, 1, 0, 0);
    const places outputs = counted<R>(way_, columns_, width);
    const int distance = columns_ * width;
    for (int k = 0; k < rows_; k += together * width) {
      for (int p = 0; p < together; ++p) last_.run(k + p * width, width, between, lines + p * distance, outputs);
      put_lines<together>(lines, columns_, to + k, rows_, distance);
    }
  }

 private:
  // Results of so many cache lines leave together. Floats, in half the memory, are quicker one by one.
  static constexpr int together = sizeof(R) == 8 ? pieces : 1;

  int area_of_lines() const { return std::max(rows_ + down_.factors().first, together * columns_) * line_columns<R>; }

  direction way_{};
  int rows_ = 0, columns_ = 0;
  strand<R> down_;
  last_pass<R> last_;
};

}  // namespace

QBR_DEFINE_ROAD(three_passes, three_passes_road)

}  // namespace qbr::dft::engine
