// Lines beyond the first cache.
//
// Columns often lie a power of two apart, so that a handful of their cache lines fill a set of every cache. Each line
// is therefore read once and written once, whole and in order; in between its columns live in a small area.
#include <algorithm>

#include "dft/engine/line.h"
#include "dft/engine/roads.h"
#include "dft/engine/tiles.h"

namespace qbr::dft::engine {

namespace {

constexpr size_t reach_of_caches = 4 << 20;

// Lines this far apart share too few sets of the caches.
template <class R>
bool crowded(int step) {
  return step * sizeof(complex<R>) % 1024 == 0;
}

}  // namespace

// Between the strands and what follows, element j of row k turns by exp(-2*pi*i*j*k/n). With k = k1 + first * k2 that
// is a turn for k1, in the strand, and one for k2: two small tables instead of a large one.
template <class R>
bool line<R>::make_sweep_turns() {
  constexpr int width = line_columns<R>;
  const int first = down_.factors().first;
  turns_ = table<turn<R>>((columns_ + width - 1) / width * first * width / wide<R>);
  if (!turns_) return false;
  turn<R>* t = turns_;
  for (int c = 0; c < columns_; c += width)
    for (int l = 0; l < width; l += wide<R>)
      make_turns<R>(t, first, {0, 0, double(std::min(c, columns_ - width) + l), 1}, n_, way_, scale_), t += first;
  return true;
}

template <class R>
bool line<R>::plan_strand(strand_factors f, int last) {
  road_ = &line::run_three_passes;
  if (!down_.plan(f, way_)) return false;
  const int rows = f.length();
  work_elements_ = down_.work_elements() + (rows + f.first) * line_columns<R> + rows * pitch<R>;
  return plan_last(rows, last);
}

// Two passes down the columns, one along the rows.
template <class R>
void line<R>::run_three_passes(const element* from, element* to, element* work) const {
  constexpr int width = line_columns<R>;
  const int rows = rows_, columns = columns_;
  const strand_factors down = down_.factors();
  element* const lines = work + down_.work_elements();
  element* const between = lines + (rows + down.first) * width;
  const bool fetch = crowded<R>(columns);
  for (int c = 0; c < columns; c += width) {
    c = std::min(c, columns - width);
    if (fetch) fetch_lines(from + c, columns, down, lines);
    for (int i = 0; i < width; i += cell)
      if (fetch) down_.run(lines + i, width, width, between + c + i, pitch<R>, nullptr, work);
      else down_.run(from + c + i, columns, 0, between + c + i, pitch<R>, nullptr, work);
  }
  if (!crowded<R>(rows)) {
    last_(rows_pass_, between, to, 1, 0, 0);
    return;
  }
  const places outputs = counted<R>(way_, columns, width);
  for (int k = 0; k < rows; k += width) {
    last_({{}, outputs, width, turns_ + k / wide<R> * columns}, between + k * pitch<R>, lines, 1, 0, 0);
    put_lines(lines, columns, to + k, rows);
  }
}

// ---- Beyond the caches: two sweeps over memory, each down the columns, with the array turned round in between ----

template <class R>
bool line<R>::plan_long(strand_factors down, int columns) {
  rows_ = down.length();
  columns_ = columns;
  road_ = &line::run_long;
  constexpr int width = line_columns<R>;
  turns_of_middle_ = table<turn<R>>((columns_ + width - 1) / width * down.middle * width / wide<R>);
  if (!turns_of_middle_ || !down_.plan(down, way_) || !make_sweep_turns()) return false;
  turn<R>* t = turns_of_middle_;
  for (int c = 0; c < columns_; c += width)
    for (int l = 0; l < width; l += wide<R>)
      make_turns<R>(t, down.middle, {0, 0, double(std::min(c, columns_ - width) + l) * down.first, double(down.first)},
                    n_, way_),
          t += down.middle;
  work_elements_ = area_of_strands() + 2 * area_of_lines() + size_t(columns_) * row_of(rows_) +
                   (there_ ? there_->work_elements() : 0);
  return true;
}
template <class R>
size_t line<R>::area_of_strands() const {
  return std::max(down_.work_elements(), across_.work_elements());
}
template <class R>
size_t line<R>::area_of_lines() const {
  return size_t(std::max(rows_ + down_.factors().first, columns_ + across_.factors().first)) * line_columns<R>;
}

// Columns of lines, turned once more, become rows of y.
template <class R>
QBR_PASS void turn_round(const complex<R>* lines, strand_factors f, const turn<R>* t, complex<R>* y, int row) {
  constexpr int w = wide<R>, width = line_columns<R>;
  for (int c = 0; c < width; c += w)
    for (int m = 0; m < f.middle; ++m, ++t) {
      const auto cos = t->cosines(), sin = t->sines();
      for (int k = 0; k < f.first; k += w) {
        k = std::min(k, f.first - w);
        const complex<R>* from = lines + (m * f.first + k) * width + c;
        complexes<R, w> square[w];
        for (int i = 0; i < w; ++i) {
          const auto v = load<w>(from + i * width).parts;
          square[i] = {detail::fma_subtract_add(cos, v, sin * detail::swapped_parts(v))};
        }
        transpose(square);
        for (int i = 0; i < w; ++i) store(&y[(c + i) * row + m * f.first + k].re, square[i].parts);
      }
    }
}

template <class R>
void line<R>::run_long(const element* from, element* to, element* work) const {
  constexpr int width = line_columns<R>;
  const strand_factors down = down_.factors(), across = across_.factors();
  const int rows = rows_, columns = columns_;
  element* const lines = work + area_of_strands();
  element* const results = lines + area_of_lines();
  element* const rest = results + area_of_lines();
  // Out of the reach of all caches, the array between the sweeps is `to`, unless the last columns of the second sweep
  // overlap others. Within their reach one with longer rows is quicker.
  const bool large = size_t(n_) * sizeof(element) > reach_of_caches,
             by_way_of_to = large && from != to && rows % width == 0;
  const int row = by_way_of_to ? rows : row_of(rows);
  element* const between = by_way_of_to ? to : rest + (there_ ? there_->work_elements() : 0);
  const turn<R>*t = turns_, *u = turns_of_middle_;
  const bool fetch_first = crowded<R>(columns), fetch_second = crowded<R>(row);
  for (int c = 0; c < columns; c += width, u += down.middle * width / wide<R>) {
    c = std::min(c, columns - width);
    if (fetch_first) fetch_lines(from + c, columns, down, lines);
    for (int i = 0; i < width; i += cell, t += down.first * cell / wide<R>)
      if (fetch_first) down_.run(lines + i, width, width, results + i, width, t, work);
      else down_.run(from + c + i, columns, 0, results + i, width, t, work);
    turn_round(results, down, u, between + c * row, row);
  }
  for (int k = 0; k < rows; k += width) {
    k = std::min(k, rows - width);
    if (there_) {  // too long for a strand: column by column
      for (int i = 0; i < width; ++i) {
        for (int j = 0; j < columns; ++j) lines[j] = between[k + i + size_t(j) * row];
        there_->run(1, lines, 0, lines, 0, rest);
        for (int j = 0; j < columns; ++j) results[j * width + i] = lines[j];
      }
    } else {
      if (fetch_second) fetch_lines(between + k, row, across, lines);
      for (int i = 0; i < width; i += cell)
        if (fetch_second) across_.run(lines + i, width, width, results + i, width, nullptr, work);
        else across_.run(between + k + i, row, 0, results + i, width, nullptr, work);
    }
    put_lines(results, columns, to + k, rows);
  }
}

#define QBR_LONG_LINE(R)                                   \
  template bool line<R>::plan_strand(strand_factors, int); \
  template bool line<R>::plan_long(strand_factors, int);
QBR_LONG_LINE(double)
QBR_LONG_LINE(float)

}  // namespace qbr::dft::engine
