/*
 * Multiplies sparse vectors, and blocks of them, by chosen rows of a sparse matrix and compares
 * the 32-bit sums. Small cases are worked out by hand; a block with more rows is compared with its
 * own rows multiplied one at a time.
 */
#include <vector>

#include "tests/graph/exports.h"

namespace qbr::test {
namespace {

using list = std::vector<i32>;

TEST(graph_sparse_dot, products_of_sparse_vectors) {
  for_each_type([]<class R, class C, class V>() {
    // Row 1 holds columns 0, 4 and 7, of which x has the last two: 3 * 20 + 5 * 30 = 210. Row 4
    // gives 2 * 6 = 12. Row 7 is empty and must still overwrite the -1.
    const std::vector<C> indices{1, 4, 7}, column{0, 4, 7, 1, 2};
    const std::vector<R> start{0, 0, 3, 3, 3, 5, 5, 5, 5};
    const std::vector<V> x{2, 3, 5}, value{10, 20, 30, 6, 7};
    list result(3, -1);
    kernel<int, R, C, V>("plus_times_int32_sparse_dot")(i64(3), +indices.data(), +x.data(), +start.data(),
                                                        +column.data(), +value.data(), result.data());
    EXPECT_EQ(result, (list{210, 12, 0}));
  });

  // The block holds both rows' numbers for index 1, then for index 3. Row 0 is thus 2 and 5: 2 *
  // 10 + 5 * 100 = 520 and 5 * 4 = 20. Row 1 asks for column 3 only: 7 * 4 = 28.
  const list block_list{1, 3}, block{2, 0, 5, 7}, b_start{0, 0, 2, 2, 3}, b_column{1, 3, 3}, b_value{10, 100, 4},
      out_start{0, 2, 3}, out_column{1, 3, 3};
  list cursor(2), sums(2), result(3, -1);
  kernel<int, i32, i32, i32>("plus_times_int32_vbsr_sparse_dot")(
      i64(2), i64(2), +block_list.data(), +block.data(), +b_start.data(), +b_column.data(), +b_value.data(),
      cursor.data(), sums.data(), +out_start.data(), +out_column.data(), result.data());
  EXPECT_EQ(result, (list{520, 20, 28}));
}

// Each row of a block has the products that it has alone.
TEST(graph_sparse_dot, products_of_blocks_with_many_rows) {
  for_each_type([]<class R, class C, class V>() {
    constexpr int rows = 9;
    const std::vector<C> columns{0, 1};
    const std::vector<R> start{0, 2, 4};
    const std::vector<C> column{0, 1, 0, 1};
    const std::vector<V> value{V(3), V(2.5), V(-7), V(1000000000)};
    std::vector<V> block;
    for (int i = 0; i < 2 * rows; ++i) block.push_back(V(i * 1.3));
    auto multiply = [&](int height, const std::vector<V>& block) {
      std::vector<R> out_start;
      std::vector<C> out_column, cursor(height);
      // Every row asks for both columns, so the results of row r are at 2 * r and 2 * r + 1.
      for (int r = 0; r <= height; ++r) out_start.push_back(R(2 * r)), out_column.insert(out_column.end(), {0, 1});
      list sums(height), out(2 * height);
      kernel<int, R, C, V>("plus_times_int32_vbsr_sparse_dot")(
          i64(2), i64(height), +columns.data(), +block.data(), +start.data(), +column.data(), +value.data(),
          cursor.data(), sums.data(), +out_start.data(), +out_column.data(), out.data());
      return out;
    };
    const list together = multiply(rows, block);
    // Row r has its first number at r and its second one a whole column of the block later.
    for (int r = 0; r < rows; ++r)
      EXPECT_EQ(multiply(1, {block[r], block[rows + r]}), (list{together[2 * r], together[2 * r + 1]}));
  });
}

}  // namespace
}  // namespace qbr::test
