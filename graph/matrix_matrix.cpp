// C := A * B, each row the sum of the rows of B that a row of A names.
#include "graph/semirings.h"
#include "graph/sort.h"

namespace qbr::graph {
namespace {

// Multiplies sparse matrices in two phases, with S defining how values are combined. First
// count_entries finds the number of distinct columns in each row of the result; then multiply
// fills the rows at c_starts, which must be the running sums of these counts. Both recognize
// columns by `marks`, an array indexed by column that is not cleared between rows. Within
// multiply, add_row merges one row of B after the other into the open row, which is sorted when
// complete.
template <class S>
constexpr bool every_value_same = !S::takes_a && !S::takes_b;

// A value that the semiring doesn't take may not exist.
template <class T, bool taken, class V>
QBR_INLINE T value_of(const V* values, int i) {
  if constexpr (taken) return as<T>(values[i]);
  else return T();
}

// The row that is being built. A column is in it when its mark is the row's own one plus a place: marks of earlier rows
// are lower and need no clearing.
template <class T, class C>
struct open_row {
  // Points, like `values`, at the part of C that belongs to this row; nothing is allocated.
  C* columns;
  T* values;
  // With mark 110, the column at place 2 is marked 112. If the row has 5 entries, the next one
  // starts at 115, above all marks used so far.
  i64 *marks, mark;
  // Places below `filled` are in use; `room` is the length that c_starts gives the row.
  int filled, room;
};

// Adds entries q to last - 1 of a row of B. None of their columns is there yet if First.
template <bool First, class S, class T, class C, class V>
[[gnu::noinline]] void add_row(open_row<T, C>& row, const V* a, int p, const C* b_columns, const V* b, int q,
                               int last) {
  // Local copies spare reading the fields again after each store. Only `filled` changes, and it
  // goes back at the end.
  T* const values = row.values;
  i64* const marks = row.marks;
  const i64 mark = row.mark;
  int filled = row.filled;
  for (; q < last; ++q) {
    const C column = b_columns[q];
    i64& its_mark = marks[int(column)];
    // The lower half alone rules out most.
    if (const int place = int(unsigned(its_mark) - unsigned(mark));
        !First && unsigned(place) < unsigned(filled) && its_mark == mark + place) {
      // The difference of the marks is the place, so the sum is found without a search.
      const T its_a = value_of<T, S::takes_a>(a, p), its_b = value_of<T, S::takes_b>(b, q);
      values[place] = S::add(values[place], its_a, its_b);
    } else if (filled < row.room) {
      // A new column goes to the next free place, and its mark records that place for later rows
      // of B.
      row.columns[filled] = column;
      const T its_a = value_of<T, S::takes_a>(a, p), its_b = value_of<T, S::takes_b>(b, q);
      values[filled] = S::first(its_a, its_b);
      its_mark = mark + filled++;
    }
  }
  row.filled = filled;
}

// `base` must put the new marks above all old ones in the array. With zeroed marks, base 0 and a
// row that starts at 0, a new column would seem to be at place 0 already. Calls that run at the
// same time need separate marks.
template <class S, class T, class C, class V>
[[gnu::noinline]] int multiply(i64 begin, i64 end, places a_starts, places a_columns, const V* a, places b_starts,
                               const C* b_columns, const V* b, places c_starts, C* c_columns, T* c, i64* marks,
                               i64 base) {
  if (begin >= end) return 0;
  for (int i = int(begin); i < end; ++i) {
    const int start = c_starts[i], count = c_starts.between(i), first = a_starts[i], last = a_starts[i + 1];
    open_row<T, C> row{c_columns + start, c + start, marks, base + start, 0, count};
    for (int p = first; p < last; ++p) {
      const int k = a_columns[p], q = b_starts[k], behind = b_starts[k + 1];
      // The first row of B meets an empty row, so no mark needs a test, provided that its columns
      // are distinct. The marks are still set.
      if (p == first) add_row<true, S>(row, a, p, b_columns, b, q, behind);
      else add_row<false, S>(row, a, p, b_columns, b, q, behind);
      // Once all columns are found and the values don't depend on A or B, further rows of B can't
      // change anything. Other semirings must go on adding.
      if (every_value_same<S> && row.filled >= count) break;
    }
    // Columns stand in the order in which they were found. Values move along with them unless all
    // are the same. The sort covers `count` entries, not `filled`, so the starts must come from
    // exact counts.
    if constexpr (every_value_same<S>) sort_distinct(count, pairs<C, no_values>{row.columns, nullptr});
    else sort_distinct(count, pairs<C, moved<T>>{row.columns, (moved<T>*)row.values});
  }
  return 0;
}

// Looks only at the pattern, never at values. The marks must hold none of the numbers begin + 1 to
// end beforehand; zeros will do.
template <class R>
[[gnu::noinline]] int count_entries(i64 begin, i64 end, places a_starts, places a_columns, places b_starts,
                                    places b_columns, R* counts, i64* marks) {
  for (i64 row = begin; row < end; ++row) {
    int count = 0;
    for (int p0 = a_starts[int(row)], p = p0; p < a_starts[int(row) + 1]; ++p) {
      int k = a_columns[p];
      for (int q = b_starts[k]; q < b_starts[k + 1]; ++q) {
        i64& mark = marks[b_columns[q]];
        // Everything in the first row of B counts, later only columns not yet marked for this row:
        // {1, 4} and {4, 6} give 2 + 1 = 3.
        count += p == p0 || mark != row + 1;
        mark = row + 1;
      }
    }
    // Shifted by one, so that running sums turn counts into starts: 3 and 2 become 0, 3, 5.
    // Element 0 is not written here.
    counts[row + 1] = count;
  }
  return 0;
}

}  // namespace

// Where S takes no values, W is bl whatever V is, so one instance of `multiply` serves all value
// types; a and b are then not read.
#define PRODUCT(S, T, R, C, V)                                                                                      \
  QBR_EXPORT int QBR_GRAPH_NAME(mxm_gus_phase2_##S##_##T, R, C, V)(                                                 \
      i64 begin, i64 end, const R* a_starts, const C* a_columns, const V* a, const R* b_starts, const C* b_columns, \
      const V* b, const R* c_starts, C* c_columns, T* c, i64* marks, i64 base) {                                    \
    using W = std::conditional_t<every_value_same<S>, bl, V>;                                                       \
    return multiply<S, T, C, W>(begin, end, a_starts, a_columns, (const W*)a, b_starts, b_columns, (const W*)b,     \
                                c_starts, c_columns, c, marks, base);                                               \
  }
// Phase 1 exists once for all semirings, since the pattern of the result doesn't depend on how
// values are combined.
#define EXPORT(R, C, V)                                                                                             \
  PRODUCT(any_pair, bl, R, C, V)                                                                                    \
  PRODUCT(plus_first, fp32, R, C, V)                                                                                \
  PRODUCT(plus_second, fp32, R, C, V)                                                                               \
  PRODUCT(plus_times, fp32, R, C, V)                                                                                \
  PRODUCT(plus_times, i32, R, C, V)                                                                                 \
  PRODUCT(plus_times, i64, R, C, V)                                                                                 \
  QBR_EXPORT int QBR_GRAPH_NAME(mxm_gus_phase1, R, C, V)(i64 begin, i64 end, const R* a_starts, const C* a_columns, \
                                                         const R* b_starts, const C* b_columns, R* counts,          \
                                                         i64* marks) {                                              \
    return count_entries(begin, end, a_starts, a_columns, b_starts, b_columns, counts, marks);                      \
  }
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
