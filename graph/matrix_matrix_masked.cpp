// C<M> := A * B, each entry the product of a row of A with a column of B.
#include "graph/semirings.h"
#include "graph/sorted_lists.h"

namespace qbr::graph {

// The columns of one row, a bit for each by its lower bits: most indices that a row lacks are told apart without a
// search.
class row_filter {
 public:
  template <class C>
  void set(const C* list, int n) {
    for (int i = 0; i < n; ++i) bits_[word(list[i])] |= 1u << (unsigned(list[i]) & 31);
  }
  template <class C>
  void clear(const C* list, int n) {
    for (int i = 0; i < n; ++i) bits_[word(list[i])] = 0;
  }
  template <class C>
  QBR_INLINE bool may_have(C index) const {
    return bits_[word(index)] >> (unsigned(index) & 31) & 1;
  }

 private:
  QBR_INLINE static unsigned word(i64 index) { return unsigned(index) / 32 % 1024; }
  uint32_t bits_[1024] = {};
};

struct marked_row {
  int first, count;  // its entries
  int marked;        // as many, or -1 where the filter does not know them
  row_filter filter;
};

template <class T, class C, class V>
struct product {
  places a_starts;
  const C* a_columns;
  const V* a_values;
  places b_starts;
  const C* b_rows;
  const V* b_values;
  bool a_valued, b_valued;

  [[gnu::noinline]] T entry(const marked_row& row, int column, bool& met) const {
    int a0 = row.first, na = row.count, b0 = b_starts[column], nb = b_starts.between(column);
    T sum = 0;
    bool any = false;
    const bool search_both = nb / 16 > row.marked;  // most entries of a long column are passed over unseen
    auto run = [&](auto add) QBR_ALWAYS_INLINE {
      const C *a = a_columns + a0, *b = b_rows + b0;
      for (int i = 0, j = 0; i < na && j < nb; ++j) {
        if (search_both) {
          j = seek(a[i], j, nb, b);
          if (j == nb) break;
        } else if (!row.filter.may_have(b[j])) continue;
        i = seek(b[j], i, na, a);
        if (i < na && a[i] == b[j]) sum = add(i++, j), any = true;
      }
    };
    if (a_valued && b_valued) {
      const V *a = a_values + a0, *b = b_values + b0;
      run([=, &sum](int i, int j) QBR_ALWAYS_INLINE { return plus_times::add(sum, as<T>(a[i]), as<T>(b[j])); });
    } else if (a_valued || b_valued) {
      const V* v = a_valued ? a_values + a0 : b_values + b0;
      run([=, this, &sum](int i, int j) QBR_ALWAYS_INLINE { return plus_times::add(sum, as<T>(v[a_valued ? i : j])); });
    } else {
      run([&](int, int) QBR_ALWAYS_INLINE { return plus_times::add(sum, T(1)); });
    }
    met = any;
    return sum;
  }
};

// `mask` has the columns of the entries that are wanted. They may stand in the result already, or the part's results
// lie one behind the other (`packed`). Entries without a common index are marked by the complement of their column and
// counted, if `drop` asks for it.
template <class T, class C, class V>
[[gnu::noinline]] uint64_t multiply_masked(i64 first, i64 last, const product<T, C, V>& of, places mask_starts,
                                           const C* mask, C* columns, T* values, bool packed, bool mask_valued,
                                           bool drop) {
  if (first >= last) return 0;
  unsigned dropped = 0;
  marked_row a;
  for (int row = int(first); row < last; ++row) {
    const int begin = mask_starts[row], end = mask_starts[row + 1];
    if (begin >= end) continue;
    if (packed) columns -= begin, values -= begin;
    auto wanted = [=](int p) { return !(mask_valued && drop) || values[p] != 0; };
    a.first = of.a_starts[row], a.count = of.a_starts.between(row);
    // The row is marked unless the wanted columns have less than a sixteenth as many entries: so few are found sooner.
    int lacking = a.count / 16;
    for (int p = begin; p < end && lacking > 0; ++p)
      if (wanted(p)) lacking -= of.b_starts.between(int(mask[p]));
    a.marked = lacking > 0 ? -1 : a.count;
    a.filter.set(of.a_columns + a.first, a.marked);
    for (int p = begin; p < end; ++p) {
      bool met = false;
      if (wanted(p)) values[p] = of.entry(a, int(mask[p]), met);
      if (drop && !met) columns[p] = ~columns[p], ++dropped;
    }
    a.filter.clear(of.a_columns + a.first, a.marked);
    if (packed) columns += end, values += end;
  }
  return dropped;
}

#define ALIASED(T, suffix, valued, mask_valued, R, C, V)                                                              \
  QBR_EXPORT uint64_t QBR_GRAPH_NAME(mxm_dot_aliased_phase2_plus_times_##T##suffix, R, C, V)(                         \
      C first, C last, const R* a_starts, const C* a_columns, const V* a_values, const R* b_starts, const C* b_rows,  \
      const V* b_values, C* columns, T* values, i32 drop) {                                                           \
    using W = std::conditional_t<valued, V, bl>;                                                                      \
    return multiply_masked<T, C, W>(                                                                                  \
        first, last, {a_starts, a_columns, (const W*)a_values, b_starts, b_rows, (const W*)b_values, valued, valued}, \
        a_starts, a_columns, columns, values, true, mask_valued, drop);                                               \
  }
#define FALLBACK(T, R, C, V)                                                                                          \
  QBR_EXPORT uint64_t QBR_GRAPH_NAME(mxm_dot_fallback_phase2_plus_times_##T, R, C, V)(                                \
      i64 first, i64 last, i32 mask_valued, const R* a_starts, const C* a_columns, const V* a_values,                 \
      const R* b_starts, const C* b_rows, const V* b_values, const R* mask_starts, C* columns, T* values, i32 drop) { \
    return multiply_masked<T, C, V>(                                                                                  \
        first, last,                                                                                                  \
        {a_starts, a_columns, a_values, b_starts, b_rows, b_values, a_values != nullptr, b_values != nullptr},        \
        mask_starts, columns, columns, values, false, mask_valued, drop);                                             \
  }
#define OF_TYPE(T, R, C, V)                    \
  ALIASED(T, , true, true, R, C, V)            \
  ALIASED(T, _nomaskval, true, false, R, C, V) \
  ALIASED(T, _nomatval, false, true, R, C, V) ALIASED(T, _nomatval_nomaskval, false, false, R, C, V)
#define EXPORT(R, C, V) \
  OF_TYPE(i32, R, C, V) OF_TYPE(i64, R, C, V) FALLBACK(fp32, R, C, V) FALLBACK(i32, R, C, V) FALLBACK(i64, R, C, V)
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
