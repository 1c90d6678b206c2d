// Rows in blocks that share one list of columns: their bounds, their sizes, their contents.
#include <algorithm>
#include <limits>

#include "frame/core.h"
#include "graph/types.h"

namespace qbr::graph {

// A row joins a block when its first column, last column and length lie nearer than `tolerance` to those of the
// block's first row. Empty rows are blocks of their own; before the first entry there is no block.
template <class R, class C>
[[gnu::noinline]] int cut_blocks(i64 rows, places starts, const C* columns, R* blocks, i64* count, i64 tolerance) {
  // Only the ends and the length of a row are compared, never the columns between them.
  struct shape {
    i64 first, last, length;
  };
  // Strictly less: a tolerance of 1 accepts only equal numbers, and 0 accepts nothing, which makes
  // every row with entries a block.
  auto near = [=](i64 a, i64 b) { return std::abs(a - b) < tolerance; };
  int n = 0;
  shape head{};
  bool head_empty = true;
  for (int i = 0; i < rows; ++i) {
    int length = starts.between(i);
    bool empty = length <= 0;
    // Empty rows in succession share one block, and leading ones open none. Lengths 0, 0, 3, 0, 0
    // give the bounds 2, 3, 5 and a count of 2.
    if (empty && (n == 0 || head_empty)) continue;
    shape own{};
    // Relies on ascending columns: the first and last entry then hold the lowest and highest
    // column.
    if (!empty) own = {columns[starts[i]], columns[starts[i + 1] - 1], length};
    if (!empty && !head_empty && near(own.first, head.first) && near(own.last, head.last) &&
        near(own.length, head.length))
      continue;
    blocks[n++] = i;
    head = own, head_empty = empty;
  }
  // The end of the last block. `blocks` therefore needs room for rows + 1 bounds; without any
  // entry it gets just this one, and the count is 0.
  blocks[n] = R(rows);
  *count = n;
  return 0;
}

// The columns of both ascending lists, each once, at most `room` of them.
template <class C>
QBR_INLINE int unite(const C* a, int na, const C* b, int nb, C* out, int room) {
  int i = 0, j = 0, n = 0;
  while (n < room && (i < na || j < nb)) {
    // Equal columns set both flags, so the column is written once and both lists move on: {1, 4}
    // and {4, 6} give 1, 4, 6.
    bool from_a = j >= nb || (i < na && a[i] <= b[j]), from_b = i >= na || (j < nb && b[j] <= a[i]);
    out[n++] = from_a ? a[i] : b[j];
    i += from_a, j += from_b;
  }
  return n;
}
// The united columns of several rows, in one of two buffers.
template <class C>
QBR_INLINE const C* unite_rows(int rows, places starts, const C* columns, C* one, C* other, int room, int& length) {
  // Starts as a pointer into the matrix itself. If no later row has entries, nothing is copied and
  // the result points there, not into a buffer.
  const C* list = columns + starts[0];
  length = std::clamp(starts.between(0), 0, room);
  for (int r = 1; r < rows; ++r) {
    if (starts.between(r) <= 0) continue;
    length = unite(list, length, columns + starts[r], starts.between(r), one, room);
    list = one;
    // The next union reads the list just written, so it must write to the other buffer.
    std::swap(one, other);
  }
  return list;
}

// Fails where memory does, which includes blocks with more values than R can count. Then nothing is written: where
// there could be too many, they are counted first.
template <class R, class C>
[[gnu::noinline]] int measure_blocks(i64 rows, places starts, const C* columns, const R* blocks, i64 count, i64 margin,
                                     R* column_starts, R* value_starts, i64* most_values, i64* most_columns,
                                     i64* most_rows) {
  int longest = 0;
  for (int i = 0; i < rows; ++i) longest = std::max(longest, starts.between(i));
  // Unions of several rows stop at this many columns, which is also what each buffer holds.
  const i64 room = longest + 2 * margin;
  const uint64_t size = room ? room : 1;
  const core::block<C> one(size, 4096), other(size, 4096);
  if (!one || !other) return 1;
  auto height_of = [=](int b) { return int(blocks[b + 1]) - int(blocks[b]); };
  auto width_of = [&](int b) {
    const int first = int(blocks[b]), height = height_of(b);
    int width = 0;
    // A view of the starts that begins at the block's first row, so that unite_rows can count its
    // rows from 0.
    places block{starts};
    block.lower += first * starts.step;
    // In blocks from cut_blocks, an empty first row means that all rows are empty; the width stays
    // 0.
    if (starts.between(first) > 0)
      unite_rows<C>(height, block, columns, one, other, height == 1 ? INT32_MAX : int(room), width);
    return width;
  };
  // Sums in 64 bits, before anything is stored as R.
  auto too_many = [=](auto width) {
    i64 sum = 0;
    for (int b = 0; b < count; ++b) sum += i64(width(b)) * height_of(b);
    return sum > std::numeric_limits<R>::max();
  };
  // A cheap upper limit: a block can't have more columns than entries. Three rows of 4 entries
  // with room 10 count as 10 columns, 30 values. Only if these limits add up to too much are the
  // rows united for an exact count.
  auto at_most = [=](int b) { return std::min<i64>(room, starts[int(blocks[b + 1])] - starts[int(blocks[b])]); };
  if (too_many(at_most) && too_many(width_of)) return 1;
  i64 values = 0, widest = 0, highest = 0;
  // Both arrays become running sums. Blocks of 2 rows by 3 columns and 4 rows by 2 columns give
  // column starts 0, 3, 5 and value starts 0, 6, 14.
  column_starts[0] = value_starts[0] = 0;
  for (int b = 0; b < count; ++b) {
    const int width = width_of(b), height = height_of(b);
    column_starts[b + 1] = column_starts[b] + width;
    value_starts[b + 1] = R(value_starts[b] + i64(width) * height);
    values = std::max(values, i64(width) * height), widest = std::max<i64>(widest, width),
    highest = std::max<i64>(highest, height);
  }
  *most_values = values, *most_columns = widest, *most_rows = highest;
  return 0;
}

// Writes one block as a dense array, column after column, and its columns to `list`. Here `starts`
// must begin at the block's first row, and `one` and `other` need room for `width` columns each if
// there are several rows.
template <class C, class W>
[[gnu::noinline]] int fill_block(i64 rows, i64 width, places starts, const C* columns, const W* values, C* one,
                                 C* other, C* list, W* block) {
  int n = int(rows), w = int(width);
  if (w <= 0) return 0;
  // A single row is dense already and needs neither buffer, but it must have at least w entries.
  if (n == 1) {
    std::copy_n(columns + starts[0], w, list);
    std::copy_n(values + starts[0], w, block);
    return 0;
  }
  int length;
  const C* united = unite_rows(n, starts, columns, one, other, w, length);
  std::copy_n(united, length, list);
  // Places for which a row has no entry stay zero.
  std::fill_n(block, i64(n) * w, W(0));
  for (int r = 0; r < n; ++r)
    for (int e = starts[r], p = 0; e < starts[r + 1]; ++e) {
      while (p < length && list[p] != columns[e]) ++p;
      // Columns ascend, so once one lies behind the list, the rest of the row does too. For the
      // same reason p never goes back within a row.
      if (p == length) break;
      // With n = 2 and the list 1, 4, 6, column 4 of row 1 has p = 1 and goes to 1 * 2 + 1 = 3.
      block[p * n + r] = values[e];
    }
  return 0;
}

// The three are used in this order: the bounds of the first are input to the second, whose widths
// and starts say how large each block is for the third.
#define EXPORT(R, C, V)                                                                                           \
  QBR_EXPORT int QBR_GRAPH_NAME(vbsr_compute_row_blocking, R, C, V)(i64 rows, const R* starts, const C* columns,  \
                                                                    R* blocks, i64* count, i64 tolerance) {       \
    return cut_blocks(rows, starts, columns, blocks, count, tolerance);                                           \
  }                                                                                                               \
  QBR_EXPORT int QBR_GRAPH_NAME(vbsr_compute_ia_arrays, R, C, V)(                                                 \
      i64 rows, const R* starts, const C* columns, const R* blocks, i64 count, i64 margin, R* column_starts,      \
      R* value_starts, i64* most_values, i64* most_columns, i64* most_rows) {                                     \
    return measure_blocks(rows, starts, columns, blocks, count, margin, column_starts, value_starts, most_values, \
                          most_columns, most_rows);                                                               \
  }                                                                                                               \
  QBR_EXPORT int QBR_GRAPH_NAME(vbsr_fill_block, R, C, V)(i64 rows, i64 width, const R* starts, const C* columns, \
                                                          const V* values, C* one, C* other, C* list, V* block) { \
    using W = moved<V>;                                                                                           \
    return fill_block(rows, width, starts, columns, (const W*)values, one, other, list, (W*)block);               \
  }
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
