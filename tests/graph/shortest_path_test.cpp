// A shortest path with nothing but exported functions.
#include <algorithm>
#include <vector>

#include "tests/graph/exports.h"

namespace qbr::test {
namespace {

struct roads {
  std::vector<i32> start{0}, to, length;
  int towns() const { return int(start.size()) - 1; }
};

// Each town's distance to `end`. A town that cannot be reached stays "far": the greatest number to which the longest
// road can be added without wrapping.
std::vector<i32> distances(const roads& r, int end) {
  const i32 far = INT32_MAX - *std::max_element(r.length.begin(), r.length.end());
  std::vector<i32> distance(r.towns(), far), before;
  distance[end] = 0;
  while (before != distance) {
    before = distance;
    kernel<int, i32, i32, i32>("mxv_min_plus_i32_min")(i64(0), i64(r.towns()), distance.data(), +before.data(),
                                                       +r.length.data(), +r.start.data(), +r.to.data());
  }
  return distance;
}

TEST(graph_example, shortest_path) {
  // 0 -7- 1 -1- 2, 0 -2- 3 -3- 1, 4 on its own
  roads r;
  const std::vector<std::pair<i32, i32>> roads_of[] = {
      {{1, 7}, {3, 2}}, {{0, 7}, {2, 1}, {3, 3}}, {{1, 1}}, {{0, 2}, {1, 3}}, {}};
  for (auto& town : roads_of) {
    for (auto [to, length] : town) r.to.push_back(to), r.length.push_back(length);
    r.start.push_back(i32(r.to.size()));
  }
  const std::vector<i32> distance = distances(r, 2);
  EXPECT_EQ(distance, (std::vector<i32>{6, 1, 0, 4, INT32_MAX - 7}));
  std::vector<int> path{0};
  while (path.back() != 2) {
    const int town = path.back();
    int e = r.start[town];
    while (distance[r.to[e]] + r.length[e] != distance[town]) ++e;
    path.push_back(r.to[e]);
  }
  EXPECT_EQ(path, (std::vector<int>{0, 3, 1, 2}));
}

}  // namespace
}  // namespace qbr::test
