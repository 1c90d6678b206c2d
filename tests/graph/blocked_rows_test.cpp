#include <numeric>
#include <vector>

#include "tests/graph/exports.h"

namespace qbr::test {
namespace {

using list = std::vector<i32>;
using long_list = std::vector<i64>;

TEST(graph_blocked_rows, blocks_of_similar_rows) {
  const list start{0, 0, 2, 4, 4, 4, 7, 9}, column{1, 2, 1, 2, 5, 6, 7, 5, 6};
  const std::vector<fp32> value{10, 11, 20, 21, 50, 51, 52, 60, 61};
  list blocks(8), column_start(4), value_start(4);
  i64 count, values, columns, rows;
  for (auto& [tolerance, expected] : {std::pair<i64, list>{0, {1, 2, 3, 5, 6, 7}},
                                      {1, {1, 3, 5, 6, 7}},
                                      {2, {1, 3, 5, 7}},
                                      {INT64_MAX, {1, 3, 5, 7}}}) {
    kernel<int, i32, i32, fp32>("vbsr_compute_row_blocking")(i64(7), +start.data(), +column.data(), blocks.data(),
                                                             &count, i64(tolerance));
    EXPECT_EQ(list(blocks.begin(), blocks.begin() + count + 1), expected);
  }
  EXPECT_EQ(0, (kernel<int, i32, i32, fp32>("vbsr_compute_ia_arrays")(
                   i64(7), +start.data(), +column.data(), (const i32*)blocks.data(), i64(3), i64(2),
                   column_start.data(), value_start.data(), &values, &columns, &rows)));
  EXPECT_EQ(column_start, (list{0, 2, 2, 5}));
  EXPECT_EQ(value_start, (list{0, 4, 4, 10}));
  EXPECT_EQ((long_list{values, columns, rows}), (long_list{6, 3, 2}));
  list one(3), other(3), block_columns(5);
  std::vector<fp32> block(10, 9);
  for (int k = 0; k < 3; ++k)
    kernel<int, i32, i32, fp32>("vbsr_fill_block")(
        i64(blocks[k + 1] - blocks[k]), i64(column_start[k + 1] - column_start[k]), start.data() + blocks[k],
        +column.data(), +value.data(), one.data(), other.data(), block_columns.data() + column_start[k],
        block.data() + value_start[k]);
  EXPECT_EQ(block_columns, (list{1, 2, 5, 6, 7}));
  EXPECT_EQ(block, (std::vector<fp32>{10, 20, 11, 21, 50, 60, 51, 61, 52, 0}));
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

}  // namespace
}  // namespace qbr::test
