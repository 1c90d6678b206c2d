/*
 * Runs exported sparse matrix products on edge cases: a long row of results, a long row against
 * short columns, row starts that step back, and ranges that end before they begin. Each test looks
 * up a kernel by its types and name, hands it bare arrays that are already large enough, and
 * compares what it wrote or returned.
 */
#include <algorithm>
#include <vector>

#include "tests/graph/exports.h"

namespace qbr::test {
namespace {

using list = std::vector<i32>;
using long_list = std::vector<i64>;

TEST(graph_matrix_matrix, long_rows_of_products_ascend) {
  const int n = 503;
  const list a_start{0, 1}, a_column{0}, b_start{0, n}, start{0, n};
  const std::vector<fp32> a{1};
  std::vector<fp32> b;
  list b_column, column(n);
  // 503 is prime, so i * 7 % n gives each number below 503 once, and the factor 1000 on even i
  // spreads them without a clash: 1 gives 7, 2 gives 14000. The largest, 502000, still has its
  // place in marks and is exact as a float.
  for (int i = 0; i < n; ++i) b_column.push_back(i * 7 % n * (i % 2 ? 1 : 1000)), b.push_back(fp32(b_column.back()));
  std::vector<fp32> value(n);
  long_list marks(1000 * n, -1);
  kernel<int, i32, i32, fp32>("mxm_gus_phase2_plus_times_fp32")(
      i64(0), i64(1), +a_start.data(), +a_column.data(), +a.data(), +b_start.data(), +b_column.data(), +b.data(),
      +start.data(), column.data(), value.data(), marks.data(), i64(0));
  EXPECT_TRUE(std::is_sorted(column.begin(), column.end()));
  std::sort(b_column.begin(), b_column.end());
  EXPECT_EQ(column, b_column);
  EXPECT_TRUE(std::equal(value.begin(), value.end(), column.begin(), [](fp32 v, i32 c) { return v == fp32(c); }));
}

TEST(graph_matrix_matrix, short_columns_meet_a_long_row) {
  const int n = 1000;
  // The long row holds the even numbers up to 1998. The first column meets it at 500 and 1998,
  // which makes 2. The second has odd rows only, so its entry becomes 0, has its column turned
  // into ~1 and is the one that is counted.
  const list a_start{0, n}, b_start{0, 3, 5}, b_row{3, 500, 2 * n - 2, 1, 7}, mask_start{0, 2};
  list a_column, column{0, 1}, value{9, 9};
  for (int i = 0; i < n; ++i) a_column.push_back(2 * i);
  const fp32* const no_values = nullptr;
  EXPECT_EQ((kernel<uint64_t, i32, i32, fp32>("mxm_dot_fallback_phase2_plus_times_i32")(
                i64(0), i64(1), i32(0), +a_start.data(), +a_column.data(), no_values, +b_start.data(), +b_row.data(),
                no_values, +mask_start.data(), column.data(), value.data(), i32(1))),
            1u);
  EXPECT_EQ(value, (list{2, 0}));
  EXPECT_EQ(column, (list{0, ~1}));
}

// Rows {0, 1, 2}, {} and {2, 3}: the second ends before it begins.
TEST(graph_matrix_matrix, masked_rows_follow_each_other_where_their_starts_step_back) {
  // The second matrix has a single one in each row, so each of the 3 + 0 + 2 results is 1. They
  // fill five places without a gap, although the last row's start is 2.
  const list start{0, 3, 2, 4}, column{0, 1, 2, 3}, diagonal{0, 1, 2, 3, 4};
  const i32* const no_values = nullptr;
  list columns(5), values(5);
  kernel<uint64_t, i32, i32, i32>("mxm_dot_aliased_phase2_plus_times_i32_nomatval")(
      i32(0), i32(3), +start.data(), +column.data(), no_values, +diagonal.data(), +column.data(), no_values,
      columns.data(), values.data(), i32(0));
  EXPECT_EQ(values, list(5, 1));
}

TEST(graph_matrix_matrix, ranges_that_begin_behind_every_row_are_empty) {
  // Cut to 32 bits, this begin would be 0, and rows 0 to 2 would be read through null pointers.
  const i64 begin = i64(1) << 32, end = 3;
  const i32* const none = nullptr;
  i32* const nowhere = nullptr;
  EXPECT_EQ(0u, (kernel<uint64_t, i32, i32, i32>("mxm_dot_fallback_phase2_plus_times_i32")(
                    begin, end, i32(0), none, none, none, none, none, none, none, nowhere, nowhere, i32(1))));
  kernel<int, i32, i32, i32>("mxm_gus_phase2_plus_times_i32")(begin, end, none, none, none, none, none, none, none,
                                                              nowhere, nowhere, (i64*)nullptr, i64(0));
}

}  // namespace
}  // namespace qbr::test
