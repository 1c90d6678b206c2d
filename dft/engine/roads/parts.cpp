// Odd lines of real numbers: a shorter line of every rows-th number for each of the first ones, turned and joined by a
// pass.
#include <algorithm>

#include "dft/engine/roads/real_line.h"
#include "dft/engine/roads/turned_rows.h"
#include "trans/tile_copy.h"

namespace qbr::dft::engine {

namespace {

// y[-k] := conj(x[k]).
template <class R>
QBR_PASS void copy_mirrored(const complex<R>* x, int n, complex<R>* y) {
  constexpr int w = wide<R>;
  for (; n >= w; n -= w, x += w, y -= w) store(&y[1 - w].re, conj(reverse(load<w>(x))).parts);
  for (; n > 0; --n) store(y--, conj(load<1>(x++)));
}

// Keeps no numbers of a line in itself: both ways go through the caller's work, which holds the
// rows first and behind them, from turned_.elements() on, the area of line_.
template <class R>
class parts_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, const road_plan& p) {
    way_ = way;
    rows_ = p.rows;
    if (!turned_.plan(rows_, p.columns / 2 + 1, n, way) || !line_.plan(p.columns, way)) return false;
    const int row = turned_.distance();
    join_ = pass_of_length<R, pass_kind::columns>(rows_);
    // The pass goes over whole vectors, so steps_.columns may be more than columns / 2 + 1; back()
    // clears the places beyond.
    steps_ = {counted<R>(way, rows_, row), {0, 0, row * int(sizeof(element))}, turned_.whole_columns(), nullptr};
    this->work_elements_ = turned_.elements() + line_.work_elements();
    return true;
  }
  void run(const R* from, R* to, element* work) const override {
    if (way_ == forward) there(from, to, work);
    else back(from, to, work);
  }

 private:
  void there(const R* from, R* to, element* work) const {
    const int columns = line_.length(), half = columns / 2 + 1, row = turned_.distance();
    R* const reals = &work->re;
    // Row r takes numbers r, r + rows_, r + 2 rows_ and so on. All of from is read here, before to
    // is written, so both may start at one address.
    read_tile(from, rows_, 1, rows_, columns, reals, 2 * row);
    line_.run(rows_, reals, 2 * row, reals, 2 * row, work + turned_.elements());
    turned_.run(work);
    join_(steps_, work, work, 1, 0, 0);
    // Output k of row m is output k + m*columns of the line, or its conjugate is output (rows-m)*columns - k.
    element* y = reinterpret_cast<element*>(to);
    for (int m = 0; m <= rows_ / 2; ++m, work += row, y += columns) std::copy_n(work, half, y);
    // With 5 rows of 3, the loop above has stored outputs 0, 1, 3, 4, 6 and 7. Number 1 of rows 3
    // and 4 is output 10 and 13, whose conjugates 5 and 2 fill the gaps.
    for (y -= columns; y > reinterpret_cast<element*>(to); y -= columns, work += row)
      copy_mirrored(work + 1, half - 1, y - 1);
    to[1] = 0;
  }
  void back(const R* from, R* to, element* work) const {
    const int columns = line_.length(), half = columns / 2 + 1, row = turned_.distance();
    const element* x = reinterpret_cast<const element*>(from);
    element* spectrum = work;
    for (int m = 0; m < rows_; ++m, spectrum += row) {
      // With 5 rows of 3, row 3 needs outputs 9 and 10, past the last one given, 7: they are the
      // conjugates of 6 and 5.
      const bool upper = 2 * m > rows_;
      const element* own = x + (upper ? rows_ - m : m) * columns;
      if (upper) copy_mirrored(own - (half - 1), half, spectrum + (half - 1));
      else std::copy_n(own, half, spectrum);
      std::fill(spectrum + half, spectrum + steps_.columns, element{0, 0});
    }
    work->im = 0;
    // The steps of there() in reverse: join, turn, then the shorter lines.
    join_(steps_, work, work, 1, 0, 0);
    turned_.run(work);
    R* const reals = &work->re;
    line_.run(rows_, reals, 2 * row, reals, 2 * row, work + turned_.elements());
    write_tile(to, rows_, 1, rows_, columns, reals, 2 * row);
  }

  direction way_{};
  int rows_ = 0;
  real_line<R> line_;
  turned_rows<R> turned_;
  pass_function<R> join_ = nullptr;
  pass steps_{};
};

}  // namespace

QBR_DEFINE_REAL_ROAD(parts, parts_road)

}  // namespace qbr::dft::engine
