// Lines that fill the second cache: two passes down the columns, one along the rows.
#include <algorithm>

#include "dft/engine/roads/last_pass.h"
#include "dft/engine/roads/road.h"
#include "dft/engine/roads/strand.h"
#include "dft/engine/roads/tiles.h"
#include "simd/cache_lines.h"

namespace qbr::dft::engine {

namespace {

template <class R>
class three_passes_road : public road<complex<R>> {
 public:
  using element = complex<R>;

  bool plan(int, direction way, R scale, const road_plan& p) {
    way_ = way;
    rows_ = p.rows;
    columns_ = p.columns;
    if (!down_.plan(p.down, way) || !last_.plan(rows_, columns_, way, scale)) return false;
    // run() cuts the work area up in this order: the strand's own part, the lines, then the array
    // between the passes.
    this->work_elements_ = down_.work_elements() + area_of_lines() + rows_ * pitch<R>;
    return true;
  }

  // The passes down the columns read `from` to its end before the last pass writes `to`, so the
  // two may be one array.
  void run(const element* from, element* to, element* work) const override {
    constexpr int width = line_columns<R>;
    const strand_factors down = down_.factors();
    element* const lines = work + down_.work_elements();
    element* const between = lines + area_of_lines();
    // A copy costs more here than lines that an older processor loses.
    const bool fetch = crowded<R>(columns_) || down.first > lines_kept<element>(down.middle * columns_, 12);
    for (int c = 0; c < columns_; c += width) {
      // The last block moves back to stay whole: with 10 columns and a width of 4, c is 0, 4, 6,
      // and columns 6 and 7 are done twice. This needs at least `width` columns.
      c = std::min(c, columns_ - width);
      if (fetch) fetch_lines(from + c, columns_, down, lines);
      for (int i = 0; i < width; i += cell)
        if (fetch) down_.run(lines + i, width, width, between + c + i, pitch<R>, 0, work);
        else down_.run(from + c + i, columns_, 0, between + c + i, pitch<R>, 0, work);
    }
    if (!crowded<R>(rows_)) return last_.run(between, to, 1, 0, 0);
    const places outputs = counted<R>(way_, columns_, width);
    const int distance = columns_ * width;
    // Crowded rows are a multiple of 1024 bytes, such as 64 complex doubles, so groups of four
    // cache lines come out even and k needs no clamp.
    for (int k = 0; k < rows_; k += pieces * width) {
      for (int p = 0; p < pieces; ++p) last_.run(k + p * width, width, between, lines + p * distance, outputs);
      put_lines<pieces>(lines, {columns_, 1}, to + k, rows_, distance);
    }
  }

 private:
  // Used twice, so the larger need counts: fetched columns with their gaps, later four pieces of
  // outputs.
  int area_of_lines() const { return std::max(rows_with_gaps(down_.factors()), pieces * columns_) * line_columns<R>; }

  direction way_{};
  int rows_ = 0, columns_ = 0;
  strand<R> down_;
  last_pass<R> last_;
};

}  // namespace

QBR_DEFINE_ROAD(three_passes, three_passes_road)

}  // namespace qbr::dft::engine
