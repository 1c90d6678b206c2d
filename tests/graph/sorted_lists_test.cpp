/*
 * Checks searching, sorting and intersecting lists of indices, partly through exported kernels and
 * partly through the templates of the library's own headers. Results are compared with the
 * standard algorithms, and where equal keys are involved, values that travel with the keys show
 * which went where.
 */
#include "graph/sorted_lists.h"

#include <algorithm>
#include <vector>

#include "graph/sort.h"
#include "tests/graph/exports.h"

namespace qbr::test {
namespace {

using list = std::vector<i32>;

TEST(graph_lists, search_and_sort) {
  for_each_type([]<class R, class C, class V>() {
    // The largest key is 9 * large, which still fits because 16 * large would be the first to
    // reach the sign bit.
    const C large = C(1) << (8 * sizeof(C) - 5);  // keys differ in their highest bits only
    const std::vector<C> sorted{1 * large, 2 * large, 2 * large, 2 * large, 2 * large, 2 * large, 2 * large, 3 * large};
    C position;
    auto search = kernel<int, R, C, V>("binary_search");
    // Positions count from one: the last key, at index 7, gives 8. For the key that is there six
    // times, at places 2 to 7, exactly 4 is expected.
    EXPECT_EQ(search(2 * large, C(8), +sorted.data(), &position), 1);
    EXPECT_EQ(position, 4);
    EXPECT_EQ(search(3 * large, C(8), +sorted.data(), &position), 1);
    EXPECT_EQ(position, 8);
    // A key below all others is not found and leaves position 0.
    EXPECT_EQ(search(-large, C(8), +sorted.data(), &position), 0);
    EXPECT_EQ(position, 0);

    // Where equal keys end shows in their values.
    const struct {
      const char* name;
      list keys;
      std::vector<V> order;
    } cases[] = {{"sort", {1, 1, 1, 1}, {1, 2, 3, 4}},
                 {"sort", {1, 1, 1, 1, 1, 1}, {6, 5, 4, 3, 2, 1}},
                 {"sort", {3, 1, 3, 1, 3, 1, 3}, {6, 4, 2, 7, 1, 5, 3}},
                 {"insertion_sort", {3, 1, 3, 1, 3, 1, 3, 0, 9, -2}, {10, 8, 2, 4, 6, 1, 3, 5, 7, 9}}};
    for (auto& c : cases) {
      std::vector<C> keys, alone, ascending;
      std::vector<V> values;
      // A value is the place its key had, counted from one. Four equal keys stay in order, while
      // six come out reversed, so the kernels' exact exchanges are fixed here, not just a sorted
      // result.
      for (i32 k : c.keys) keys.push_back(k * large), values.push_back(V(keys.size()));
      ascending = alone = keys;
      std::sort(ascending.begin(), ascending.end());
      kernel<int, R, C, V>(c.name + std::string("1"))(i64(alone.size()), alone.data());
      EXPECT_EQ(alone, ascending) << c.name;
      kernel<int, R, C, V>(c.name + std::string("2"))(i64(keys.size()), keys.data(), values.data());
      EXPECT_EQ(keys, ascending) << c.name;
      EXPECT_EQ(values, c.order) << c.name;
    }
  });
}

// Long lists are searched by halving, until both have become short.
TEST(graph_lists, common_indices_of_long_lists) {
  // The steps are 2 and 1800, 1200 and 3, 3 and 4. The last pair, for example, has the multiples
  // of 12 below 60000 in common, 5000 in all.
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

TEST(graph_lists, keys_far_apart_are_sorted) {
  list keys;
  // The odd factor keeps the 200 keys distinct when the product wraps, and some become negative as
  // i32.
  for (int i = 0; i < 200; ++i) keys.push_back(i32(i * 0x9e3779b9u));
  graph::sort_distinct(200, graph::pairs<i32, graph::no_values>{keys.data(), nullptr});
  EXPECT_TRUE(std::is_sorted(keys.begin(), keys.end()));
}

// None is lost, and each keeps its value. In the longest list each key alone is there too often to be sorted at once.
TEST(graph_lists, equal_keys_are_sorted) {
  constexpr int few = graph::few_keys, many = graph::many_keys<i32, i32>;
  for (int n : {3, few, few + 1, many, many + 1, 6 * many}) {
    list keys, values;
    // The last digit repeats the key and the rest is the old place: i = 3 has key 21 % 5 = 1 and
    // value 31. So the checks below can tell a value that left its key from one that was lost or
    // doubled.
    for (int i = 0; i < n; ++i) keys.push_back(i * 7 % 5), values.push_back(10 * i + keys[i]);
    graph::sort_distinct(n, graph::pairs<i32, i32>{keys.data(), values.data()});
    EXPECT_TRUE(std::is_sorted(keys.begin(), keys.end()));
    for (int i = 0; i < n; ++i) EXPECT_EQ(values[i] % 10, keys[i]);
    std::sort(values.begin(), values.end());
    for (int i = 0; i < n; ++i) EXPECT_EQ(values[i] / 10, i);
  }
}

}  // namespace
}  // namespace qbr::test
