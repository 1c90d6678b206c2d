// alpha * op(A) + B for two sparse matrices in the same format.
#include <numeric>

#include "core/sparse/own_rows.h"
#include "core/sparse/row_shares.h"
#include "core/sparse/staged_result.h"
#include "frame/records/sparse_products.h"

namespace qbr::sparse {

namespace {

// Left without a definition here: the types that QBR_FOR_EACH_ELEMENT lists get theirs from
// KERNELS below, and another one would not compile.
template <class T>
struct kernel;
// Two ways to add a row: merge walks two ascending rows side by side, join takes them in any order
// but needs a marker with one int per column. The create functions wrap finished arrays in a
// handle, one for each storage format.
#define KERNELS(p, T)                                                                                                 \
  template <>                                                                                                         \
  struct kernel<T> {                                                                                                  \
    using K = sparse_kernels<T>;                                                                                      \
    static inline constinit bound_function<typename K::merge_rows> merge{kernels,                                     \
                                                                         "qbr_sparse_" #p "_add_sorted_ker_i4_avx2"}; \
    static inline constinit bound_function<typename K::join_rows> join{kernels,                                       \
                                                                       "qbr_sparse_" #p "_add_unsorted_ker_i4_avx2"}; \
    static constexpr auto create_rows = qbr_sparse_##p##_create_csr_i4;                                               \
    static constexpr auto create_columns = qbr_sparse_##p##_create_csc_i4;                                            \
    static constexpr auto create_blocks = qbr_sparse_##p##_create_bsr_i4;                                             \
  };
QBR_FOR_EACH_ELEMENT(KERNELS)

// The arrays of a new matrix until a handle owns them.
struct new_arrays {
  void* values = nullptr;
  int32_t *index = nullptr, *start = nullptr;
  // Every early return of add ends here, so what was made by then is freed. After a success the
  // pointers have been set to null, and nothing happens.
  ~new_arrays() {
    for (void* array : {values, (void*)index, (void*)start})
      if (array) core::free(array);
  }
};

// Columns that at least one of two ascending rows has. Those of b count from `shift` less.
int count_merged(const int* a, const int* a_end, const int* b, const int* b_end, int shift) {
  // All of a's count, then those of b that a lacks. With a = 1 4 7, b = 4 5 and shift 0, n starts
  // at 3, the 4 is found and the 5 is not, which makes 4.
  int n = int(a_end - a);
  for (; b < b_end; ++b) {
    while (a < a_end && *a < *b + shift) ++a;
    // The test for the end comes first, as a may be used up while b goes on.
    n += a == a_end || *a != *b + shift;
  }
  return n;
}

// Whether both have the same entries, one line behind the other.
bool are_alike(int lines, const compressed_matrix& a, const compressed_matrix& b) {
  // The starts are compared first: once they agree, both have equally many entries, and the second
  // comparison can't run past b's. The same columns in another order don't count as alike.
  return a.base == b.base && a.three_arrays && b.three_arrays && std::equal(a.start, a.start + lines + 1, b.start) &&
         std::equal(a.index + a.start[0] - a.base, a.index + a.start[lines] - a.base, b.index + b.start[0] - b.base);
}

template <class T>
int32_t add(int32_t op, handle* a, T alpha, handle* b, handle** out) {
  if (!a || !b || !out) return null_pointer;
  if (!is_operation(op) || a->element != element_code<T> || b->element != element_code<T>) return bad_value;
  if (a->storage != b->storage || a->storage == coo) return unsupported;
  // Only A is turned. From here on its turned form stands in for it, so the sizes compared below
  // are those of op(A).
  if (op != plain)
    if (int32_t failed = qbr_sparse_transposeMatrix_i4(a, op)) return failed;
  const compressed_matrix *const pa = op == plain ? a->matrix : a->turned, *const pb = b->matrix;
  if (!pa || !pb) return broken_handle;
  const compressed_matrix &ma = *pa, &mb = *pb;
  if (lack_arrays(all_at_once, ma, mb)) return null_pointer;
  if (ma.block != mb.block) return unsupported;
  if (ma.rows != mb.rows || ma.columns != mb.columns) return bad_value;

  // From here on a line is a column for csc and a row otherwise, or a row of blocks, so one code
  // serves all three formats.
  const bool by_columns = a->storage == csc;
  const int lines = by_columns ? mb.columns : mb.rows, others = by_columns ? mb.rows : mb.columns;
  const int size = mb.block, numbers = size * size, layout = ma.blocks_by_columns & mb.blocks_by_columns;
  // The result counts from 1 only if both operands do: 1 & 0 gives 0. The layout of the blocks is
  // settled the same way.
  const int base = ma.base & mb.base;
  const T *const va = values_for<T>(ma, op), *const vb = static_cast<const T*>(mb.values);
  auto ascends = [=](const compressed_matrix& m) { return rows_are(lines, operand_of(m), std::less<>()); };
  const bool alike = are_alike(lines, ma, mb), ordered = ascends(ma) && (alike || ascends(mb));
  const bool at_once = alike && ordered;  // all lines add up as a single one
  // Marks are quicker, but cost by columns. Only rows in any order need them.
  const bool marked = !ordered || (!at_once && uint64_t(others / 8) <= lines + count_entries(lines, operand_of(ma)) +
                                                                           count_entries(lines, operand_of(mb)));
  // With 8000 columns, ordered rows are marked once lines and entries together reach 1000.
  // Unordered rows are marked in any case, so fill finds memory for its marker whenever it joins.
  const row_shares shares(
      lines, marked ? uint64_t(others) * sizeof(int) : 0,
      [&](int i) { return uint64_t(ma.end[i] - ma.start[i] + mb.end[i] - mb.start[i]) * numbers; },
      at_once ? 16 * row_shares::smallest : row_shares::smallest);
  if (!shares.exist()) return no_memory;

  new_arrays c;
  auto count = [&](int* counts) {
    // Like starts give the counts without a look at the entries: 0 2 5 becomes 0 2 3.
    if (at_once) return void(std::adjacent_difference(ma.start, ma.start + lines + 1, counts));
    shares.run([=, &ma, &mb](int first, int last, void* memory) {
      if (!marked) {
        // Moved back by the base, so that the values in start and end serve as subscripts
        // unchanged.
        const int *const ia = ma.index - ma.base, *const ib = mb.index - mb.base;
        for (int i = first; i < last; ++i)
          counts[i + 1] =
              count_merged(ia + ma.start[i], ia + ma.end[i], ib + mb.start[i], ib + mb.end[i], ma.base - mb.base);
        return;
      }
      int* const marker = static_cast<int*>(memory);
      std::fill_n(marker, others, 0);
      // A column is marked with the number of the row plus one. Marks of earlier rows never match,
      // so the marker is cleared once per share and not for each row, and 0 means not seen yet.
      for (int i = first; i < last; ++i) {
        int n = ma.end[i] - ma.start[i];
        for (int p = ma.start[i] - ma.base; p < ma.end[i] - ma.base; ++p) marker[ma.index[p] - ma.base] = i + 1;
        // Entries of b are tested but not marked, so a column that b repeats and a lacks counts
        // each time.
        for (int q = mb.start[i] - mb.base; q < mb.end[i] - mb.base; ++q) n += marker[mb.index[q] - mb.base] != i + 1;
        counts[i + 1] = n;
      }
    });
  };
  auto fill = [&](const new_entries<T>& to) {
    shares.run([=, &ma, &mb](int first, int last, void* memory) {
      int* const marker = static_cast<int*>(memory);
      if (!ordered) std::fill_n(marker, others, 0);
      for (int i = first, next; i < last; i = next) {
        // As one line, all of a share runs from its first start to its last end. That works
        // because alike operands have no gaps between lines and show the same column at every
        // step, even where a new line begins.
        next = at_once ? last : i + 1;
        // Places from 0 in each matrix. If start is 6 and the base 1, the entry is at 5, and with
        // blocks of 2 by 2 its numbers begin at 20.
        const int p = ma.start[i] - ma.base, q = mb.start[i] - mb.base, at = to.start[i] - base;
        auto run = [&](auto& row, auto... more) {
          row(size, others, ma.base, mb.base, base, ma.blocks_by_columns, mb.blocks_by_columns, layout,
              operand_row<T>{ma.start + i, ma.end + next - 1, ma.index + p, va + p * numbers},
              operand_row<T>{mb.start + i, mb.end + next - 1, mb.index + q, vb + q * numbers}, to.index + at,
              to.values + at * numbers, alpha, more...);
        };
        // Rows that were counted with marks may still be merged here: the order alone decides.
        ordered ? run(kernel<T>::merge) : run(kernel<T>::join, marker);
      }
    });
  };
  // Both callbacks must agree on the length of each line, since fill writes where the starts made
  // from the counts tell it to.
  if (int32_t failed = make_result<T>(all_at_once, lines, base, numbers, {&c.values, &c.index, &c.start}, count, fill))
    return failed;

  handle* h = nullptr;
  T* const values = static_cast<T*>(c.values);
  // The lines follow each other without gaps, so the array of starts, one further on, also serves
  // as that of the ends.
  const int32_t failed =
      a->storage == csr ? kernel<T>::create_rows(&h, base, mb.rows, mb.columns, c.start, c.start + 1, c.index, values)
      : a->storage == csc
          ? kernel<T>::create_columns(&h, base, mb.rows, mb.columns, c.start, c.start + 1, c.index, values)
          : kernel<T>::create_blocks(&h, base, layout ? qbr::sparse::by_columns : by_rows, mb.rows, mb.columns, size,
                                     c.start, c.start + 1, c.index, values);
  // The arrays still belong to c here and are freed with it; *out stays as it was.
  if (failed) return failed;
  h->matrix->owns_arrays = 1;
  // The handle owns the arrays now. Without this, c would free them on return and leave the handle
  // with dangling pointers.
  c.values = c.index = c.start = nullptr;
  *out = h;
  return success;
}

}  // namespace

}  // namespace qbr::sparse

using namespace qbr::sparse;

#define EXPORT(p, T)                                                                            \
  QBR_EXPORT int qbr_sparse_##p##_add_i4(int op, handle* a, T alpha, handle* b, handle** out) { \
    return add<T>(op, a, alpha, b, out);                                                        \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
