// What decides the last bit of a merge.
#include <algorithm>
#include <cstring>
#include <vector>

#include "tests/graph/exports.h"

namespace qbr::test {
namespace {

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
