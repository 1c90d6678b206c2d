#include <algorithm>
#include <vector>

#include "tests/graph/exports.h"

namespace qbr::test {
namespace {

using list = std::vector<i32>;
using long_list = std::vector<i64>;

TEST(graph_balance, gives_parts_as_many_entries) {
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
               {list(100, 30000000), 4, {0, 25, 50, 75, 100}},
               {list(10, 0), 4, {0, 0, 1, 2, 10}},
               {{5, 5, 5}, 4, {0, 0, 1, 3, 3}},
               {{3, 3, 3, 0, 0, 0, 0, 0}, 3, {0, 0, 1, 8}},
               {{}, 3, {0, 0, 0, 0}},
               {list(5, 1), 1, {0, 5}}};
  for (auto& c : cases)
    for (i64 first : {0, 1, 1000}) EXPECT_EQ(shares(c.lengths, c.parts, first), c.bounds) << first;
}

}  // namespace
}  // namespace qbr::test
