#include <algorithm>
#include <numeric>
#include <vector>

#include "tests/graph/exports.h"

namespace qbr::test {
namespace {

using list = std::vector<i32>;
using long_list = std::vector<i64>;

TEST(graph_balance, gives_parts_as_many_entries) {
  const struct {
    list lengths;
    int parts;
    long_list bounds;
  } cases[] = {{list(40, 1), 2, {0, 19, 40}},
               {list(41, 1), 2, {0, 20, 41}},
               {list(100, 1), 3, {0, 33, 66, 100}},
               {list(100, 30000000), 4, {0, 25, 50, 75, 100}},
               {list(10, 0), 4, {0, 0, 1, 2, 10}},
               {{5, 5, 5}, 4, {0, 0, 1, 3, 3}},
               {{3, 3, 3, 0, 0, 0, 0, 0}, 3, {0, 0, 1, 8}},
               {{}, 3, {0, 0, 0, 0}},
               {list(5, 1), 1, {0, 5}}};
  for_each_type([&]<class R, class C, class V>() {
    for (auto& c : cases)
      for (R first : {0, 1, 1000}) {
        if (std::accumulate(c.lengths.begin(), c.lengths.end(), i64(first)) > std::numeric_limits<R>::max()) continue;
        std::vector<R> start{first};
        for (int l : c.lengths) start.push_back(start.back() + l);
        long_list bounds(c.parts + 1, -1);
        i64 empty = -1;
        kernel<int, R, C, V>("compute_work_balancing")(i64(c.lengths.size()), i32(c.parts), +start.data(),
                                                       bounds.data(), &empty);
        EXPECT_EQ(bounds, c.bounds) << first;
        EXPECT_EQ(empty, std::count(c.lengths.begin(), c.lengths.end(), 0));
      }
  });
}

}  // namespace
}  // namespace qbr::test
