/*
 * Multiplies a matrix by to / from and expects exact results even where that ratio overflows or
 * underflows.
 */
#include "lapack/norms/rescale.h"

#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

TEST(Rescale, reaches_products_whose_ratio_is_out_of_range) {
  // In the second case the ratio is 2^-2000, below the range of double, yet 3 * 2^1000 must become
  // 3 * 2^-1000.
  const struct {
    double from, to, before, after;
  } cases[] = {
      {0x1p-500, 0x1p-459, 3, 0x3p41},
      {0x1p1000, 0x1p-1000, 0x3p1000, 0x3p-1000},
      {0x1p-1070, 0x1p1000, 0x3p-1074, 0x3p996},
      {2, 0, 3, 0},
      {std::numeric_limits<double>::infinity(), 1, 3, 0},
  };
  for (const auto& c : cases) {
    const test_matrix<double> a = filled<double>(17, 2, 3, [&](int, int) { return c.before; });
    lapack::rescale(c.from, c.to, a.rows, a.cols, a.memory.data(), a.ld);
    EXPECT_TRUE(equal(filled<double>(17, 2, 3, [&](int, int) { return c.after; }), a)) << c.from << " to " << c.to;
  }
}

}  // namespace
}  // namespace qbr::test
