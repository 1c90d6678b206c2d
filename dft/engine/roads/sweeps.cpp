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
  void run(const element* from, element* to, element* work) const override {
    const table_between t = between(from, to, work);
    sweep_down(0, columns_, from, t, work);
    sweep_across(0, rows_, t, to, work);
  }
  void run_shared(const element* from, element* to, element* work, const team&) const override;

 private:
  // The array between the sweeps, with so many elements to a row.
  struct table_between {
    element* rows;
    int row;
  };
  table_between between(const element* from, element* to, element* work) const;
  // Columns first to last of each sweep, in an area of own_elements().
  void sweep_down(int first, int end, const element* from, table_between, element* work) const;
  void sweep_across(int first, int end, table_between, element* to, element* work) const;

  bool plan_turns(table<turn<R>>&, int count, int step, int n, direction way, R scale);
  size_t area_of_strands() const { return std::max(down_.work_elements(), across_.work_elements()); }
  size_t area_of_lines() const {
    return size_t(std::max({rows_with_gaps(down_.factors()), rows_with_gaps(across_.factors()), columns_})) *
           line_columns<R>;
  }
  size_t own_elements() const {
    return area_of_strands() + 2 * pieces * area_of_lines() + (row_ ? row_->work_elements() : 0);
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
  this->work_elements_ = own_elements() + size_t(columns_) * row_of(rows_);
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

// Out of the reach of all caches it is `to`, unless the last columns of the second sweep overlap others. Within their
// reach one with longer rows is quicker.
template <class R>
auto sweeps_road<R>::between(const element* from, element* to, element* work) const -> table_between {
  const bool large = size_t(rows_) * columns_ * sizeof(element) > reach_of_caches;
  if (large && from != to && rows_ % line_columns<R> == 0) return {to, rows_};
  return {work + own_elements(), row_of(rows_)};
}

template <class R>
void sweeps_road<R>::sweep_down(int first, int end, const element* from, table_between t, element* work) const {
  constexpr int width = line_columns<R>, vectors = width / wide<R>;
  const strand_factors down = down_.factors();
  element* const lines = work + area_of_strands();
  element* const results = lines + pieces * area_of_lines();
  const int columns = columns_, distance = int(area_of_lines());
  const bool fetch = crowded<R>(columns);
  for (int group = first / width; group * width < end; ++group) {
    const int c = std::min(group * width, columns - width), piece = c / width % pieces;
    if (fetch && piece == 0) fetch_lines<pieces>(from + c, columns, down, lines, distance);
    const element* own = lines + piece * distance;
    for (int i = 0; i < width; i += cell)
      if (fetch) down_.run(own + i, width, width, results + i, width, width, work);
      else down_.run(from + c + i, columns, 0, results + i, width, width, work);
    turn_round(results, down, turns_of_first_ + group * vectors * down.first,
               turns_of_middle_ + group * vectors * down.middle, t.rows + c * t.row, t.row);
  }
}

template <class R>
void sweeps_road<R>::sweep_across(int first, int end, table_between t, element* to, element* work) const {
  constexpr int width = line_columns<R>;
  const strand_factors across = across_.factors();
  element* const lines = work + area_of_strands();
  element* const results = lines + pieces * area_of_lines();
  element* const rest = results + pieces * area_of_lines();
  const int rows = rows_, columns = columns_, distance = int(area_of_lines());
  const bool fetch = crowded<R>(t.row);
  // Crowded cache lines come and go with their neighbours: as many columns as `pieces` lines hold.
  const bool put_together = crowded<R>(rows);
  for (int k = first; k < end; k += width) {
    k = std::min(k, rows - width);
    const int piece = k / width % pieces;
    element* const found = put_together ? results + piece * distance : results;
    if (row_) {  // too long for a strand: column by column
      for (int i = 0; i < width; ++i) {
        for (int j = 0; j < columns; ++j) lines[j] = t.rows[k + i + size_t(j) * t.row];
        row_->run(1, lines, 0, lines, 0, rest);
        for (int j = 0; j < columns; ++j) found[j * width + i] = lines[j];
      }
    } else {
      if (fetch && piece == 0) fetch_lines<pieces>(t.rows + k, t.row, across, lines, distance);
      const element* own = lines + piece * distance;
      for (int i = 0; i < width; i += cell)
        if (fetch) across_.run(own + i, width, width, found + i, width, width, work);
        else across_.run(t.rows + k + i, t.row, 0, found + i, width, width, work);
    }
    const strand_factors outputs = row_ ? strand_factors{columns, 1} : across;
    if (!put_together) put_lines(results, outputs, to + k, rows);
    else if (piece == pieces - 1) put_lines<pieces>(results, outputs, to + k - piece * width, rows, distance);
  }
}

template <class R>
void sweeps_road<R>::run_shared(const element* from, element* to, element* work, const team& helpers) const {
  if (helpers.threads < 2) return run(from, to, work);
  const core::buffer<element> areas(uint64_t(helpers.threads) * own_elements());
  if (!areas) return run(from, to, work);
  const table_between t = between(from, to, work);
  auto sweep = [&](int columns, auto part) {
    std::atomic<int> next{0};
    share(&helpers, columns, pieces * line_columns<R>, [&](int first, int end) {
      part(first, end, areas + next++ * own_elements());
      return int(done);
    });
  };
  sweep(columns_, [&](int first, int end, element* area) { sweep_down(first, end, from, t, area); });
  sweep(rows_, [&](int first, int end, element* area) { sweep_across(first, end, t, to, area); });
}

}  // namespace

QBR_DEFINE_ROAD(sweeps, sweeps_road)

}  // namespace qbr::dft::engine
