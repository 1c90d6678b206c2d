// What decides the last bit of a merge.
#include <algorithm>
#include <cstring>
#include <vector>

#include "tests/graph/exports.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

// A number this large takes a one only when that has met another one before.
TEST(graph_merges, add_in_their_order) {
  const int gained[] = {0, 2, 4, 4, 4, 4, 6, 0, 8, 0, 0};
  auto check = [&]<class V>(V large) {
    for (int parts = 1; parts <= 11; ++parts) {
      const std::vector<V> ones(parts * 33, 1);
      std::vector<V> y(33, large);
      kernel<int, i32, i64, V>("merge_plus")(i64(0), i64(33), i64(33), i32(parts), +ones.data(), y.data());
      EXPECT_EQ(y, std::vector<V>(33, large + gained[parts - 1])) << parts;
    }
  };
  check(0x1p24f);
  check(0x1p53);
}

// What stands before a NaN is forgotten: all of it, or with many parts an eighth.
TEST(graph_merges, take_the_least_behind_a_nan) {
  auto check = []<class V>(V nan) {
    const struct {
      int parts, nan_at;
      V least;
    } cases[] = {{2, 0, 1},   {2, 1, nan},   {15, 3, 1},    {16, 3, -5},
                 {16, 7, -5}, {16, 15, nan}, {17, 16, nan}, {18, 16, 1}};
    for (auto [parts, nan_at, least] : cases) {
      std::vector<V> y(33, -5), partial(parts * 33, 1);
      std::fill_n(partial.begin() + nan_at * 33, 33, nan);
      kernel<int, i32, i64, V>("merge_min")(i64(0), i64(33), i64(33), i32(parts), +partial.data(), y.data());
      EXPECT_SAME_VALUES(std::vector<V>(33, least), y) << parts << " parts, " << nan_at;
    }
  };
  check(std::numeric_limits<fp32>::quiet_NaN());
  check(std::numeric_limits<fp64>::quiet_NaN());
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
