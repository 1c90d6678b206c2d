/*
 * Asks the library which register block it picks for each element type and kind of work, and
 * compares the answer with a table. The mapping fills a blk_info from a core record, and the
 * adjust function found in that blk_info is then called on it twice.
 */
#include <gtest/gtest.h>

#include "frame/records/gemm.h"
#include "tests/support/exports.h"

namespace qbr::test {
namespace {

using gemm::blk_info;

// The core library says what kind of work it has; the register block follows from that alone.
TEST(KernelClass, for_each_kind_of_work) {
  // Each line count is the mr before it rounded up to a power of two: 24 gives 32, while 16 stays
  // 16.
  struct {
    const char* type;
    int32_t mr, nr, mr_lines;
    int32_t unpacked_mr, unpacked_nr, unpacked_mr_lines;
  } types[] = {
      {"s", 24, 2, 32, 16, 6, 16}, {"d", 12, 2, 16, 8, 6, 8}, {"c", 12, 1, 16, 8, 3, 8}, {"z", 6, 1, 8, 4, 3, 4}};
  // Kind -1 must be mapped like 0 and 2, not refused.
  struct {
    int32_t kind, kernel_class;
  } cases[] = {{0, 2}, {1, 4}, {2, 2}, {3, 32}, {5, 16}, {-1, 2}};
  for (auto& t : types) {
    const std::string name = std::string("qbr_blas_avx2_") + t.type + "gemm_";
    EXPECT_EQ(find_kernel<int32_t()>(name + "api_support")(), 4);
    const auto map = find_kernel<int32_t(const int32_t*, blk_info*)>(name + "map_thread_to_kernel");
    for (auto c : cases) {
      const bool unpacked = c.kernel_class == gemm::class_unpacked;
      const int32_t mr = unpacked ? t.unpacked_mr : t.mr;
      int32_t core_record[20] = {};
      core_record[19] = c.kind;
      blk_info blk;
      // The mapping returns 0 for class_unpacked and 1 for the other classes.
      EXPECT_EQ(map(core_record, &blk), !unpacked);
      EXPECT_EQ(blk.kernel_class, c.kernel_class);
      EXPECT_EQ(blk.mr, mr) << t.type;
      EXPECT_EQ(blk.nr, unpacked ? t.unpacked_nr : t.nr) << t.type;
      EXPECT_EQ(blk.mr_lines, unpacked ? t.unpacked_mr_lines : t.mr_lines) << t.type;
      EXPECT_EQ(blk.loop_order, 4);
      // No row of the table has an mr of 48, so adjust must put the mapped value back and return
      // 0. The second call finds nothing to change and returns 1.
      blk.mr = 48;
      EXPECT_EQ(blk.adjust(&blk), 0);
      EXPECT_EQ(blk.mr, mr);
      EXPECT_EQ(blk.adjust(&blk), 1);
    }
  }
}

TEST(KernelClass, versions) {
  for (auto [kernels, version] : {std::pair{"kernel", 2}, {"bkernel", 1}, {"hkernel", 1}, {"ikernel", 1}})
    EXPECT_EQ(find_kernel<int32_t()>(std::string("qbr_blas_avx2_get_") + kernels + "_api_version")(), version);
}

}  // namespace
}  // namespace qbr::test
