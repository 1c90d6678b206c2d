/*
 * Transforms many lines wherever they lie. Rows go straight to row_; columns take a short pass or
 * a strand in place, or go through tiles if their step crowds the cache; whatever is left is
 * copied to rows, transformed and copied back. plan() decides which of these exist and sizes one
 * work area for the largest. The ways use that area one after another, so each may overwrite what
 * the last one left.
 */
#include "dft/engine/roads/many_lines.h"

#include <algorithm>

#include "dft/engine/passes/short_rows.h"
#include "dft/engine/roads/tiles.h"
#include "simd/cache_lines.h"

namespace qbr::dft::engine {

namespace {

// In bytes; columns that reach further are fetched ahead.
constexpr int second_cache = 512 << 10;

// Elements between lines that are copied to rows of their own.
constexpr int copied_row(int n) {
  return n <= 16 ? n : row_of(n + 1);
}
// Short ones are worth a call only if they are many.
template <class R>
constexpr int copied_together(int n) {
  // For n = 8 this is 8 times line_columns, for n = 16 it is 4 times, and from 17 on once.
  return line_columns<R> * (n <= 16 ? 64 / n : 1);
}
template <class R>
bool both_are_rows(const lines<const R>& x, const lines<R>& y) {
  // The distances count real numbers and are halved for row_, so both must be even. The bitwise or
  // has an even value only if both are.
  return x.are_rows() && y.are_rows() && (x.distance | y.distance) % 2 == 0;
}

}  // namespace

template <class R>
bool many_lines<R>::plan(int n, direction way, bool side_by_side) {
  way_ = way;
  if (!row_.plan(n, way)) return false;
  // Room for a group of copied rows, followed by what row_ itself needs.
  work_elements_ = size_t(copied_row(n)) * copied_together<R>(n) + row_.work_elements();
  // Columns take the steps of rows, so that results don't depend on where lines lie nor on how many there are.
  short_column_ = rows_of_length<R>(n) ? pass_of_length<R, pass_kind::columns>(n) : nullptr;
  column_ = {};
  const strand_factors f = short_column_ ? strand_factors{1, n} : row_.factors();
  if (!short_column_) {
    // Without a strand, column_ stays empty; run_columns then does nothing and all columns are
    // copied. The strand takes the same factors as the row, as equal results need equal steps.
    if (!side_by_side || !f.first || !pass_of_length<R, pass_kind::turned_columns>(f.middle)) return true;
    if (!column_.plan(f, way)) return false;
  }
  // Tiles lie behind the work area of column_, hence the sum; copies and tiles are not in use at
  // once, hence the maximum.
  const size_t tile = rows_with_gaps(f) * line_columns<R> * pieces;
  work_elements_ = std::max(work_elements_, column_.work_elements() + tile);
  return true;
}

template <class R>
size_t many_lines<R>::work_elements_for_one(const lines<const R>& x, const lines<R>& y) const {
  // Matches a run with one_by_one: one copied row with the work area of row_ right behind it, or
  // no copy at all if both sides are rows.
  return row_.work_elements() + (both_are_rows(x, y) ? 0 : copied_row(length()));
}

template <class R>
void many_lines<R>::run(int count, const lines<const R>& x, const lines<R>& y, element* work, bool one_by_one) const {
  // The real parts of joined numbers are also the addresses of the complex ones.
  auto first = [](auto& a) {
    return reinterpret_cast<
        std::conditional_t<std::is_const_v<std::remove_pointer_t<decltype(a.re)>>, const element, element>*>(a.re);
  };
  if (both_are_rows(x, y)) return row_.run(count, first(x), x.distance / 2, first(y), y.distance / 2, work);
  int done = 0;
  // With one_by_one, the caller's area may be as small as work_elements_for_one says, which has no
  // room for tiles, so columns are left to the copies.
  if (!one_by_one && x.are_columns() && y.are_columns() && (x.step | y.step) % 2 == 0)
    done = run_columns(count, first(x), x.step / 2, first(y), y.step / 2, work);
  // Starts behind the columns that are done, which may be none or all.
  run_copies(count - done, x.from_line(done), y.from_line(done), work, one_by_one ? 1 : copied_together<R>(length()));
}

// Returns how many columns it has transformed.
template <class R>
int many_lines<R>::run_columns(int count, const element* x, int x_step, element* y, int y_step, element* work) const {
  const int n = length();
  if (!short_column_ && column_.length() == 0) return 0;
  int done = 0;
  // As many groups of tiles as fit, then single tiles. Fewer columns than one tile are left for
  // the steps below.
  if (crowded(x_step) || crowded(y_step)) {
    done = run_tiles<pieces>(count, x, x_step, y, y_step, work);
    done += run_tiles<1>(count - done, x + done, x_step, y + done, y_step, work);
  }
  if (short_column_) {
    // Whole vectors first: with vectors of 4, 11 columns are 8 and a rest of 3.
    const int columns = (count - done) / wide<R> * wide<R>, rest = count - done - columns;
    if (columns) run_short(columns, x + done, x_step, y + done, y_step);
    if (rest) run_rest(rest, x + done + columns, x_step, y + done + columns, y_step, work);
    return count;
  }
  // 64 numbers at a step of 1024 complex doubles span 1 MiB, twice the limit.
  const bool far = size_t(n) * x_step * sizeof(element) > second_cache;
  for (; done + cell <= count; done += cell) {
    if (far)  // the next columns come while these are transformed
      for (int j = 0; j < n; ++j) __builtin_prefetch(x + done + cell + j * x_step);
    column_.run(x + done, x_step, 0, y + done, y_step, 0, work);
  }
  // A rest of at least one vector still goes through the strand. A smaller one is not counted as
  // done, and run() copies it.
  if (const int rest = count - done; rest >= wide<R>) {
    column_.run(x + done, x_step, 0, y + done, y_step, 0, work, rest);
    return count;
  }
  return done;
}
// Whether cache lines of a column are gone before their neighbours come to use.
template <class R>
bool many_lines<R>::crowded(int step) const {
  // Up to 8 numbers, a column is not worth a tile at any step.
  if (length() <= 8) return false;
  // Where a long strand takes whole cache lines, those that one pass reads count; a few more are no harm.
  const bool whole_lines = !short_column_ && cell == line_columns<R> && length() > 64;
  // The first pass of a strand reads f.first numbers that are f.middle steps apart, so that
  // distance decides; otherwise the whole column at its own step does.
  const strand_factors f = column_.factors();
  return whole_lines ? f.first > lines_kept<element>(f.middle * step) : length() > lines_kept<element>(step);
}
template <class R>
void many_lines<R>::run_short(int columns, const element* x, int x_step, element* y, int y_step) const {
  // The step of the inputs is in bytes here, unlike x_step, which counts elements.
  const places inputs{0, 0, x_step * int(sizeof(element))};
  short_column_({inputs, counted<R>(way_, length(), y_step), columns, nullptr}, x, y, 1, 0, 0);
}

// Fewer columns than a vector holds, beside zeros.
template <class R>
void many_lines<R>::run_rest(int columns, const element* x, int x_step, element* y, int y_step, element* work) const {
  constexpr int w = wide<R>;
  const int n = length();
  // The work area takes n rows of one vector each, so the pass can run at full width without
  // touching memory beside the columns. Only 2 * columns real numbers are written back per row,
  // and what lies next to them in y stays as it is.
  for (int j = 0; j < n; ++j) store(&work[j * w].re, load_first<2 * w>(&x[j * x_step].re, 2 * columns));
  run_short(w, work, w, work, w);
  for (int j = 0; j < n; ++j) store_first(&y[j * y_step].re, 2 * columns, load<2 * w>(&work[j * w].re));
}

template <class R>
template <int Pieces>
int many_lines<R>::run_tiles(int count, const element* x, int x_step, element* y, int y_step, element* work) const {
  constexpr int width = line_columns<R>;
  const int n = length();
  const strand_factors f = short_column_ ? strand_factors{1, n} : column_.factors();
  const int distance = rows_with_gaps(f) * width;
  // column_ uses the start of the work area while it transforms the tiles, so they must lie behind
  // it.
  element* const lines = work + column_.work_elements();
  int done = 0;
  // Only whole groups are taken; the caller gets their number and goes on from there.
  for (; done + Pieces * width <= count; done += Pieces * width) {
    fetch_lines<Pieces>(x + done, x_step, f, lines, distance);
    for (int p = 0; p < Pieces; ++p) {
      element* own = lines + p * distance;
      // A short pass takes the full width of the tile at once, a strand one cell after another,
      // both in place.
      if (short_column_) run_short(width, own, width, own, width);
      else
        for (int i = 0; i < width; i += cell) column_.run(own + i, width, width, own + i, width, width, work);
    }
    put_lines<Pieces>(lines, short_column_ ? strand_factors{n, 1} : f, y + done, y_step, distance);
  }
  return done;
}

// All others: copied to rows, whole cache lines of columns at a time.
template <class R>
void many_lines<R>::run_copies(int count, const lines<const R>& x, const lines<R>& y, element* work,
                               int together) const {
  // Each group is read completely before any of it is written back. The work area of row_ begins
  // behind room for a full group, also when the last one is smaller: 10 lines by 4 are groups of
  // 4, 4 and 2.
  const int n = length(), row = copied_row(n);
  for (int l = 0; l < count; l += together) {
    const int group = std::min(count - l, together);
    copy(n, group, x.from_line(l), rows_at(work, row));
    row_.run(group, work, row, work, row, work + row * together);
    copy<R>(n, group, rows_at(work, row), y.from_line(l));
  }
}

template class many_lines<double>;
template class many_lines<float>;

}  // namespace qbr::dft::engine
