#include <numeric>
#include <vector>

#include "frame/public.h"
#include "qbr/kernels/graph.h"
#include "tests/graph/exports.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {
namespace {

using list = std::vector<i32>;
using long_list = std::vector<i64>;

TEST(graph_blocked_rows, blocks_of_similar_rows) {
  for_each_type([]<class R, class C, class V>() {
    const std::vector<R> start{0, 0, 2, 4, 4, 4, 7, 9};
    const std::vector<C> column{1, 2, 1, 2, 5, 6, 7, 5, 6};
    const std::vector<V> value{10, 11, 20, 21, 50, 51, 52, 60, 61};
    const struct {
      long_list tolerances;
      std::vector<R> blocks, column_starts, value_starts;
      long_list most;  // values, columns and rows
      std::vector<C> columns;
      std::vector<V> values;
    } cases[] = {
        {{-1, 0}, {1, 2, 3, 5, 6, 7}, {0, 2, 4, 4, 7, 9}, {0, 2, 4, 4, 7, 9}, {3, 3, 2}, column, value},
        {{1},
         {1, 3, 5, 6, 7},
         {0, 2, 2, 5, 7},
         {0, 4, 4, 7, 9},
         {4, 3, 2},
         {1, 2, 5, 6, 7, 5, 6},
         {10, 20, 11, 21, 50, 51, 52, 60, 61}},
        {{2, INT64_MAX},
         {1, 3, 5, 7},
         {0, 2, 2, 5},
         {0, 4, 4, 10},
         {6, 3, 2},
         {1, 2, 5, 6, 7},
         {10, 20, 11, 21, 50, 60, 51, 61, 52, 0}},
    };
    for (auto& c : cases)
      for (i64 tolerance : c.tolerances) {
        const size_t count = c.blocks.size() - 1;
        std::vector<R> blocks(8), column_starts(count + 1), value_starts(count + 1);
        i64 found;
        long_list most(3);
        kernel<int, R, C, V>("vbsr_compute_row_blocking")(i64(7), +start.data(), +column.data(), blocks.data(), &found,
                                                          tolerance);
        blocks.resize(found + 1);
        ASSERT_EQ(blocks, c.blocks);
        EXPECT_EQ(0, (kernel<int, R, C, V>("vbsr_compute_ia_arrays")(
                         i64(7), +start.data(), +column.data(), +c.blocks.data(), found, i64(2), column_starts.data(),
                         value_starts.data(), &most[0], &most[1], &most[2])));
        ASSERT_EQ(column_starts, c.column_starts);
        ASSERT_EQ(value_starts, c.value_starts);
        EXPECT_EQ(most, c.most);
        std::vector<C> one(3), other(3), columns(c.columns.size());
        std::vector<V> values(c.values.size(), 9);
        for (size_t k = 0; k < count; ++k)
          kernel<int, R, C, V>("vbsr_fill_block")(
              i64(blocks[k + 1] - blocks[k]), i64(column_starts[k + 1] - column_starts[k]), start.data() + blocks[k],
              +column.data(), +value.data(), one.data(), other.data(), columns.data() + column_starts[k],
              values.data() + value_starts[k]);
        EXPECT_EQ(columns, c.columns);
        EXPECT_EQ(values, c.values);
      }
  });
}

TEST(graph_blocked_rows, blocks_with_more_values_than_can_be_counted_fail) {
  const int width = 70000, rows = 40000;
  list start(rows + 1, width), column(width), blocks{0, rows}, column_start(2, -1), value_start(2, -1);
  start[0] = 0;
  std::iota(column.begin(), column.end(), 0);
  i64 values = -1, columns = -1, height = -1;
  EXPECT_EQ(1, (kernel<int, i32, i32, fp32>("vbsr_compute_ia_arrays")(
                   i64(rows), +start.data(), +column.data(), (const i32*)blocks.data(), i64(1), i64(0),
                   column_start.data(), value_start.data(), &values, &columns, &height)));
  EXPECT_EQ((long_list{values, columns, height}), (long_list{-1, -1, -1}));
  EXPECT_EQ(column_start, list(2, -1));
  EXPECT_EQ(value_start, list(2, -1));
}

// There is nothing to unite then, for which another core library may have no address.
TEST(graph_blocked_rows, rows_without_entries) {
  static const auto obtain = core::malloc.get();
  const replaced no_bytes(core::malloc, [](uint32_t bytes, uint32_t alignment) -> void* {
    return bytes ? obtain(bytes, alignment) : nullptr;
  });
  const i32 start[3]{}, block = 2;
  i32 column_start, value_start;
  i64 most[3];
  EXPECT_EQ(0, qbr_graph_vbsr_compute_ia_arrays_def_i32_i32_fp32_avx2(2, start, nullptr, &block, 0, 0, &column_start,
                                                                      &value_start, &most[0], &most[1], &most[2]));
}

}  // namespace
}  // namespace qbr::test
