// Shares of rows, search, sort, blocks of similar rows, and what decides the last bit of a merge.
#include <algorithm>
#include <cstring>
#include <numeric>
#include <vector>

#include "graph/sort.h"
#include "graph/sorted_lists.h"
#include "tests/graph/exports.h"

namespace qbr::test {
namespace {

using list = std::vector<i32>;
using long_list = std::vector<i64>;

TEST(graph_helpers, share_out_rows_with_as_many_entries) {
  auto shares = [](const list& lengths, int parts, i64 first) {
    long_list start{first}, bounds(parts + 1, -1);
    for (int l : lengths) start.push_back(start.back() + l);
    i64 empty = -1;
    kernel<int, i64, i32, fp32>("compute_work_balancing")(i64(lengths.size()), i32(parts), +start.data(), bounds.data(),
                                                          &empty);
    EXPECT_EQ(empty, std::count(lengths.begin(), lengths.end(), 0));
    return bounds;
  };
  struct {
    list lengths;
    int parts;
    long_list bounds;
  } cases[] = {{list(40, 1), 2, {0, 19, 40}},
               {list(41, 1), 2, {0, 20, 41}},
               {list(100, 1), 3, {0, 33, 66, 100}},
               {list(10, 0), 4, {0, 0, 1, 2, 10}},
               {{5, 5, 5}, 4, {0, 0, 1, 3, 3}},
               {{3, 3, 3, 0, 0, 0, 0, 0}, 3, {0, 0, 1, 8}},
               {{}, 3, {0, 0, 0, 0}},
               {list(5, 1), 1, {0, 5}}};
  for (auto& c : cases)
    for (i64 first : {0, 1, 1000}) EXPECT_EQ(shares(c.lengths, c.parts, first), c.bounds) << first;
}

TEST(graph_helpers, search_and_sort) {
  const list sorted{1, 2, 2, 2, 2, 2, 2, 3};
  i32 position;
  auto search = kernel<int, i32, i32, bl>("binary_search");
  EXPECT_EQ(search(i32(2), i32(8), +sorted.data(), &position), 1);
  EXPECT_EQ(position, 4);
  EXPECT_EQ(search(i32(0), i32(8), +sorted.data(), &position), 0);
  EXPECT_EQ(position, 0);

  // Where equal keys end shows in their values.
  struct {
    const char* name;
    list keys, order;
  } cases[] = {{"sort2", {1, 1, 1, 1}, {1, 2, 3, 4}},
               {"sort2", {1, 1, 1, 1, 1, 1}, {6, 5, 4, 3, 2, 1}},
               {"sort2", {3, 1, 3, 1, 3, 1, 3}, {6, 4, 2, 7, 1, 5, 3}},
               {"insertion_sort2", {3, 1, 3, 1, 3, 1, 3, 0, 9, -2}, {10, 8, 2, 4, 6, 1, 3, 5, 7, 9}}};
  for (auto& c : cases) {
    list values;
    for (size_t i = 1; i <= c.keys.size(); ++i) values.push_back(i32(i));
    kernel<int, i32, i32, i32>(c.name)(i64(c.keys.size()), c.keys.data(), values.data());
    EXPECT_TRUE(std::is_sorted(c.keys.begin(), c.keys.end())) << c.name;
    EXPECT_EQ(values, c.order) << c.name;
  }
  long_list keys{5, -3, 9, 0, 2, 2, 7};
  kernel<int, i32, i64, fp32>("sort1")(i64(keys.size()), keys.data());
  EXPECT_TRUE(std::is_sorted(keys.begin(), keys.end()));
}

TEST(graph_helpers, blocks_of_similar_rows) {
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

TEST(graph_helpers, blocks_with_more_values_than_can_be_counted_fail) {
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

TEST(graph_helpers, products_of_sparse_vectors) {
  const list indices{1, 4, 7}, x{2, 3, 5}, start{0, 0, 3, 3, 3, 5, 5, 5, 5}, column{0, 4, 7, 1, 2},
      value{10, 20, 30, 6, 7};
  list result(3, -1);
  kernel<int, i32, i32, i32>("plus_times_int32_sparse_dot")(i64(3), +indices.data(), +x.data(), +start.data(),
                                                            +column.data(), +value.data(), result.data());
  EXPECT_EQ(result, (list{210, 12, 0}));

  const list block_list{1, 3}, block{2, 0, 5, 7}, b_start{0, 0, 2, 2, 3}, b_column{1, 3, 3}, b_value{10, 100, 4},
      out_start{0, 2, 3}, out_column{1, 3, 3};
  list cursor(2), sums(2);
  result.assign(3, -1);
  kernel<int, i32, i32, i32>("plus_times_int32_vbsr_sparse_dot")(
      i64(2), i64(2), +block_list.data(), +block.data(), +b_start.data(), +b_column.data(), +b_value.data(),
      cursor.data(), sums.data(), +out_start.data(), +out_column.data(), result.data());
  EXPECT_EQ(result, (list{520, 20, 28}));
}

// Each row of a block has the products that it has alone.
TEST(graph_helpers, products_of_blocks_with_many_rows) {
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
      for (int r = 0; r <= height; ++r) out_start.push_back(R(2 * r)), out_column.insert(out_column.end(), {0, 1});
      list sums(height), out(2 * height);
      kernel<int, R, C, V>("plus_times_int32_vbsr_sparse_dot")(
          i64(2), i64(height), +columns.data(), +block.data(), +start.data(), +column.data(), +value.data(),
          cursor.data(), sums.data(), +out_start.data(), +out_column.data(), out.data());
      return out;
    };
    const list together = multiply(rows, block);
    for (int r = 0; r < rows; ++r)
      EXPECT_EQ(multiply(1, {block[r], block[rows + r]}), (list{together[2 * r], together[2 * r + 1]}));
  });
}

TEST(graph_helpers, long_rows_of_products_ascend) {
  const int n = 503;
  const list a_start{0, 1}, a_column{0}, b_start{0, n}, start{0, n};
  const std::vector<fp32> a{1};
  std::vector<fp32> b;
  list b_column, column(n);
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

// Long lists are searched by halving, until both have become short.
TEST(graph_helpers, common_indices_of_long_lists) {
  for (auto [na, nb] : {std::pair{30000, 50}, {50, 30000}, {20000, 20000}}) {
    const int step_a = 60000 / na, step_b = 90000 / nb;
    list a(na), b(nb), found, expected;
    for (int i = 0; i < na; ++i) a[i] = i * step_a;
    for (int i = 0; i < nb; ++i) b[i] = i * step_b;
    graph::for_each_common(a.data(), na, b.data(), nb, [&](int i, int j) {
      EXPECT_EQ(a[i], b[j]);
      found.push_back(a[i]);
    });
    std::set_intersection(a.begin(), a.end(), b.begin(), b.end(), std::back_inserter(expected));
    EXPECT_EQ(found, expected);
  }
}

TEST(graph_helpers, keys_far_apart_are_sorted) {
  list keys;
  for (int i = 0; i < 200; ++i) keys.push_back(i32(i * 0x9e3779b9u));
  graph::sort_distinct(200, graph::pairs<i32, graph::no_values>{keys.data(), nullptr});
  EXPECT_TRUE(std::is_sorted(keys.begin(), keys.end()));
}

// None is lost, and each keeps its value.
TEST(graph_helpers, equal_keys_are_sorted) {
  for (int n : {3, 100, 1000, 10000}) {
    list keys, values;
    for (int i = 0; i < n; ++i) keys.push_back(i * 7 % 5), values.push_back(10 * i + keys[i]);
    graph::sort_distinct(n, graph::pairs<i32, i32>{keys.data(), values.data()});
    EXPECT_TRUE(std::is_sorted(keys.begin(), keys.end()));
    for (int i = 0; i < n; ++i) EXPECT_EQ(values[i] % 10, keys[i]);
    std::sort(values.begin(), values.end());
    for (int i = 0; i < n; ++i) EXPECT_EQ(values[i] / 10, i);
  }
}

// 2^24 takes a one only when it has met another one before.
TEST(graph_merges, add_in_their_order) {
  const float large = 1 << 24;
  const int gained[] = {0, 2, 4, 4, 4, 4, 6, 0, 8, 0, 0};
  for (int parts = 1; parts <= 11; ++parts) {
    const std::vector<fp32> ones(parts * 33, 1);
    std::vector<fp32> y(33, large);
    kernel<int, i32, i64, fp32>("merge_plus")(i64(0), i64(33), i64(33), i32(parts), +ones.data(), y.data());
    EXPECT_EQ(y, std::vector<fp32>(33, large + gained[parts - 1])) << parts;
  }
}

TEST(graph_helpers, whole_numbers_wrap) {
  list sums(9, INT32_MAX);
  kernel<int, i32, i32, i32>("merge_plus")(i64(0), i64(9), i64(9), i32(1), +list(9, 1).data(), sums.data());
  EXPECT_EQ(sums, list(9, INT32_MIN));
  const list start{0, 9}, columns(9, 0), values(9, 1 << 16), x{(1 << 16) + 1};
  fp32 y = -1;
  kernel<int, i32, i32, i32>("mxv_plus_times_fp32")(i64(0), i64(1), &y, +x.data(), +values.data(), +start.data(),
                                                    +columns.data());
  EXPECT_EQ(y, 9 << 16);
}

// Of two NaN, the left operand's digits survive: those of y with one part, of the first part with two. They are the
// larger ones, which is what an emulator goes by.
TEST(graph_merges, keep_the_first_nan) {
  const uint32_t digits[] = {0x7fc00011, 0x7fc00022};
  fp32 lost, kept;
  std::memcpy(&lost, digits, sizeof lost), std::memcpy(&kept, digits + 1, sizeof kept);
  for (int parts : {1, 2}) {
    std::vector<fp32> y(33, parts == 1 ? kept : lost), partial(33 * parts, 1);
    std::fill_n(partial.begin(), 33, parts == 1 ? lost : kept);
    kernel<int, i32, i64, fp32>("merge_plus")(i64(0), i64(33), i64(33), i32(parts), +partial.data(), y.data());
    for (fp32& sum : y) EXPECT_EQ(std::memcmp(&sum, &kept, sizeof sum), 0) << parts;
  }
}

}  // namespace
}  // namespace qbr::test
