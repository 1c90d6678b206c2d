#include <gtest/gtest.h>

#include "frame/library_search.h"
#include "frame/records/gemm.h"

namespace qbr::test {
namespace {

using gemm::blk_info;

// The core library says what kind of work it has; the register block follows from that alone.
TEST(KernelClass, for_each_kind_of_work) {
  void* module = load_library(kernel_module);
  auto map = reinterpret_cast<int32_t (*)(const int32_t*, blk_info*)>(
      find_function(module, "qbr_blas_avx2_zgemm_map_thread_to_kernel"));
  struct {
    int32_t kind, kernel_class, mr, nr, mr_lines, fitted;
  } cases[] = {{0, 2, 6, 1, 8, 1},  {1, 4, 6, 1, 8, 1},  {2, 2, 6, 1, 8, 1},
               {3, 32, 6, 1, 8, 1}, {5, 16, 4, 3, 4, 0}, {-1, 2, 6, 1, 8, 1}};
  for (auto c : cases) {
    int32_t core_record[20] = {};
    core_record[19] = c.kind;
    blk_info blk;
    EXPECT_EQ(map(core_record, &blk), c.fitted);
    EXPECT_EQ(blk.kernel_class, c.kernel_class);
    EXPECT_EQ(blk.mr, c.mr);
    EXPECT_EQ(blk.nr, c.nr);
    EXPECT_EQ(blk.mr_lines, c.mr_lines);
    EXPECT_EQ(blk.loop_order, 4);
    blk.mr = 24;
    EXPECT_EQ(blk.adjust(&blk), 0);
    EXPECT_EQ(blk.mr, c.mr);
    EXPECT_EQ(blk.adjust(&blk), 1);
  }
}

}  // namespace
}  // namespace qbr::test
