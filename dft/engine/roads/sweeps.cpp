// Lines beyond the caches: two sweeps over memory, each down the columns, with the array turned round in between.
//
// Columns often lie a power of two apart, so that a handful of their cache lines fill a set of every cache. Each line
// is therefore read once and written once, whole and in order; in between its columns live in a small area.
#include <algorithm>

#include "dft/engine/roads/line.h"
#include "dft/engine/roads/road.h"
#include "dft/engine/roads/strand.h"
#include "dft/engine/roads/tiles.h"

namespace qbr::dft::engine {

namespace {

constexpr size_t reach_of_caches = 4 << 20;

template <class R>
class sweeps_road : public road<complex<R>> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan& p);
  void run(const element* from, element* to, element* work) const override;

 private:
  bool plan_turns(table<turn<R>>&, int count, int step, int n, direction way, R scale);
  size_t area_of_strands() const { return std::max(down_.work_elements(), across_.work_elements()); }
  size_t area_of_lines() const {
    return size_t(std::max({rows_with_gaps(down_.factors()), rows_with_gaps(across_.factors()), columns_})) *
           line_columns<R>;
  }

  int rows_ = 0, columns_ = 0;
  strand<R> down_, across_;
  kept<line<R>> row_;  // in place of `across_` where rows are too long for a strand
  // Between the sweeps element j of row k turns by exp(-2*pi*i*j*k/n). With k = k1 + first * k2 that is a turn for k1
  // and one for k2: two small tables instead of a large one.
  table<turn<R>> turns_of_first_, turns_of_middle_;
};

template <class R>
bool sweeps_road<R>::plan(int n, direction way, R scale, const road_plan& p) {
  rows_ = p.rows;
  columns_ = p.columns;
  if (p.road == road_plan::split) {
    row_ = keep<line<R>>();
    if (!row_ || !row_->plan(columns_, way)) return false;
  } else if (!across_.plan(p.across, way)) {
    return false;
  }
  if (!down_.plan(p.down, way) || !plan_turns(turns_of_first_, p.down.first, 1, n, way, scale) ||
      !plan_turns(turns_of_middle_, p.down.middle, p.down.first, n, way, 1))
    return false;
  this->work_elements_ = area_of_strands() + 2 * pieces * area_of_lines() + size_t(columns_) * row_of(rows_) +
                         (row_ ? row_->work_elements() : 0);
  return true;
}

// For each vector of columns, as many turns as there are outputs k, `step` apart.
template <class R>
bool sweeps_road<R>::plan_turns(table<turn<R>>& turns, int count, int step, int n, direction way, R scale) {
  constexpr int width = line_columns<R>;
  turns = table<turn<R>>((columns_ + width - 1) / width * count * width / wide<R>);
  if (!turns) return false;
  turn<R>* t = turns;
  for (int c = 0; c < columns_; c += width)
    for (int l = 0; l < width; l += wide<R>, t += count) {
      const double column = std::min(c, columns_ - width) + l;
      make_turns<R>(t, count, {0, 0, column * step, double(step)}, n, way, scale);
    }
  return true;
}

// Columns of lines become rows of y. Element k1 + first * k2 turns by t[k1] and u[k2], which each vector of columns has
// its own of.
template <class R>
QBR_PASS void turn_round(const complex<R>* lines, strand_factors f, const turn<R>* t, const turn<R>* u, complex<R>* y,
                         int row) {
  constexpr int w = wide<R>, width = line_columns<R>;
  for (int c = 0; c < width; c += w, t += f.first)
    for (int m = 0; m < f.middle; ++m, ++u) {
      const auto cos = u->cosines(), sin = u->sines();
      for (int k = 0; k < f.first; k += w) {
        k = std::min(k, f.first - w);
        const complex<R>* from = lines + (m * (f.first + 1) + k) * width + c;
        complexes<R, w> square[w];
        for (int i = 0; i < w; ++i) {
          const auto v = turned(load<w>(from + i * width).parts, t[k + i]);
          square[i] = {detail::fma_subtract_add(cos, v, sin * detail::swapped_parts(v))};
        }
        transpose(square);
        for (int i = 0; i < w; ++i) store(&y[(c + i) * row + m * f.first + k].re, square[i].parts);
      }
    }
}

template <class R>
void sweeps_road<R>::run(const element* from, element* to, element* work) const {
  constexpr int width = line_columns<R>;
  const strand_factors down = down_.factors(), across = across_.factors();
  const int rows = rows_, columns = columns_;
  element* const lines = work + area_of_strands();
  element* const results = lines + pieces * area_of_lines();
  element* const rest = results + pieces * area_of_lines();
  // Out of the reach of all caches, the array between the sweeps is `to`, unless the last columns of the second sweep
  // overlap others. Within their reach one with longer rows is quicker.
  const bool large = size_t(rows) * columns * sizeof(element) > reach_of_caches,
             by_way_of_to = large && from != to && rows % width == 0;
  const int row = by_way_of_to ? rows : row_of(rows);
  element* const between = by_way_of_to ? to : rest + (row_ ? row_->work_elements() : 0);
  const turn<R>*t = turns_of_first_, *u = turns_of_middle_;
  const bool fetch_first = crowded<R>(columns), fetch_second = crowded<R>(row);
  // Crowded cache lines come and go with their neighbours: as many columns as `pieces` lines hold.
  const bool put_together = crowded<R>(rows);
  const int distance = int(area_of_lines());
  for (int c = 0; c < columns; c += width, t += down.first * width / wide<R>, u += down.middle * width / wide<R>) {
    c = std::min(c, columns - width);
    const int piece = c / width % pieces;
    if (fetch_first && piece == 0) fetch_lines<pieces>(from + c, columns, down, lines, distance);
    const element* own = lines + piece * distance;
    for (int i = 0; i < width; i += cell)
      if (fetch_first) down_.run(own + i, width, width, results + i, width, width, work);
      else down_.run(from + c + i, columns, 0, results + i, width, width, work);
    turn_round(results, down, t, u, between + c * row, row);
  }
  for (int k = 0; k < rows; k += width) {
    k = std::min(k, rows - width);
    const int piece = k / width % pieces;
    element* const found = put_together ? results + piece * distance : results;
    if (row_) {  // too long for a strand: column by column
      for (int i = 0; i < width; ++i) {
        for (int j = 0; j < columns; ++j) lines[j] = between[k + i + size_t(j) * row];
        row_->run(1, lines, 0, lines, 0, rest);
        for (int j = 0; j < columns; ++j) found[j * width + i] = lines[j];
      }
    } else {
      if (fetch_second && piece == 0) fetch_lines<pieces>(between + k, row, across, lines, distance);
      const element* own = lines + piece * distance;
      for (int i = 0; i < width; i += cell)
        if (fetch_second) across_.run(own + i, width, width, found + i, width, width, work);
        else across_.run(between + k + i, row, 0, found + i, width, width, work);
    }
    const strand_factors outputs = row_ ? strand_factors{columns, 1} : across;
    if (!put_together) put_lines(results, outputs, to + k, rows);
    else if (piece == pieces - 1) put_lines<pieces>(results, outputs, to + k - piece * width, rows, distance);
  }
}

}  // namespace

QBR_DEFINE_ROAD(sweeps, sweeps_road)

}  // namespace qbr::dft::engine
