// Products of a sparse vector, or of a block of rows with one list of columns, with rows of a matrix.
#include "graph/sorted_lists.h"
#include "graph/values.h"

namespace qbr::graph {

// The sum is an integer before and after each step.
template <class S, class V>
QBR_INLINE S add_product(S sum, V x, V a) {
  using T = scalar_of<V>;
  // Integers are multiplied in their own type and added with `plus`. The floating cases turn the
  // sum into a float, add the product in one fused step and convert back, so the fraction is lost
  // each time: three terms of 0.5 leave 0, where their full sum 1.5 would leave 1. Terms therefore
  // must not be regrouped.
  if constexpr (std::is_integral_v<T>) return plus(sum, S(times(x, a)));
  else if constexpr (lanes_of<V> == 1) return as<i32>(fma(x, a, V(sum)));
  else if constexpr (std::is_same_v<T, fp32>)
    return (S)_mm256_cvttps_epi32((__m256)fma(x, a, (V)_mm256_cvtepi32_ps((__m256i)sum)));
  else return (S)_mm256_cvttpd_epi32((__m256d)fma(x, a, (V)_mm256_cvtepi32_pd((__m128i)sum)));
}

// `indices` plays two parts: it names the columns in which the sparse vector has its values x, and
// the rows of the matrix to multiply with. Both x and result are packed, so x[i] belongs to column
// indices[i] and result[k] to row indices[k].
template <class C, class V>
[[gnu::noinline]] int dots(i64 count, const C* indices, const V* x, places starts, const C* columns, const V* values,
                           i32* result) {
  for (int k = 0; k < count; ++k) {
    int row = int(indices[k]), start = starts[row];
    i32 sum = 0;
    // j counts from the start of the row, hence start + j for the value. A row that shares no
    // index with the list gives 0.
    for_each_common(indices, int(count), columns + start, starts.between(row),
                    [&](int i, int j) QBR_ALWAYS_INLINE { sum = add_product(sum, x[i], values[start + j]); });
    result[k] = sum;
  }
  return 0;
}

// The block is stored by columns: the values for list[i] are the `height` elements from block + i
// * height. For each matrix row list[k] the sums of all block rows are formed together, then
// spread over the output pattern. cursor and sums are the caller's scratch space, with room for
// one element per block row.
template <class C, class V>
[[gnu::noinline]] int block_dots(i64 width, i64 height, const C* list, const V* block, places starts, const C* columns,
                                 const V* values, C* cursor, i32* sums, places out_starts, const C* out_columns,
                                 i32* out) {
  int rows = height > 0 ? int(height) : 0;
  for (int r = 0; r < rows; ++r) cursor[r] = 0;
  for (int k = 0; k < width; ++k) {
    int row = int(list[k]), start = starts[row], count = starts.between(row);
    // Nothing is written for an empty matrix row: output entries in that column keep what they
    // held, so the caller has to set them beforehand.
    if (count <= 0) continue;
    for (int r = 0; r < rows; ++r) sums[r] = 0;
    for_each_common(list, int(width), columns + start, count, [&](int i, int j) QBR_ALWAYS_INLINE {
      const auto a = load_values<1>(values + start + j);
      // One matrix entry meets a whole column of the block, which is contiguous, so several block
      // rows advance in one vector.
      in_vectors<decltype(a)>(rows, [=](auto lanes, int r) QBR_ALWAYS_INLINE {
        const auto x = load_values<lanes>(block + i * rows + r);
        store(sums + r, add_product(load<lanes>(sums + r), x, broadcast<lanes>(a)));
      });
    });
    // Each output row is scanned on from its cursor, so its columns must come in the order of the
    // list. With list 3, 5, 9 and output columns 3, 9, the search for 5 finds nothing and leaves
    // the cursor at 1, where 9 is then found. Sums without an output entry are dropped.
    for (int r = 0; r < rows; ++r)
      for (int p = out_starts[r] + int(cursor[r]); p < out_starts[r + 1]; ++p)
        if (out_columns[p] == list[k]) {
          out[p] = sums[r];
          // Kept relative to the start of the output row, so it has to fit in C only as a count
          // within one row.
          cursor[r] = C(p + 1 - out_starts[r]);
          break;
        }
  }
  return 0;
}

#define EXPORT(R, C, V)                                                                                           \
  QBR_EXPORT int QBR_GRAPH_NAME(plus_times_int32_sparse_dot, R, C, V)(                                            \
      i64 count, const C* indices, const V* x, const R* starts, const C* columns, const V* values, i32* result) { \
    return dots(count, indices, x, starts, columns, values, result);                                              \
  }                                                                                                               \
  QBR_EXPORT int QBR_GRAPH_NAME(plus_times_int32_vbsr_sparse_dot, R, C, V)(                                       \
      i64 width, i64 height, const C* list, const V* block, const R* starts, const C* columns, const V* values,   \
      C* cursor, i32* sums, const R* out_starts, const C* out_columns, i32* out) {                                \
    return block_dots(width, height, list, block, starts, columns, values, cursor, sums, out_starts, out_columns, \
                      out);                                                                                       \
  }
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
