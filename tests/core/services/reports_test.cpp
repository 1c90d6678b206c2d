/*
 * Checks the clock against std::chrono, the warning about a missing work buffer, and two service
 * functions that are reached through core::function by their exported names.
 */
#include <gtest/gtest.h>

#include <chrono>
#include <thread>

#include "frame/core.h"

namespace qbr::test {
namespace {

TEST(core, the_clock_counts_seconds) {
  const auto before = std::chrono::steady_clock::now();
  const double start = core::dsecnd();
  std::this_thread::sleep_for(std::chrono::milliseconds(20));
  const double seconds = core::dsecnd() - start;
  const std::chrono::duration<double> most = std::chrono::steady_clock::now() - before;
  EXPECT_GE(seconds, 0.01);
  // Measured around both readings of the clock, so a sleep that takes far longer than 20 ms does
  // no harm.
  EXPECT_LT(seconds, most.count() + 0.01);
}

TEST(core, says_which_routine_lacks_its_work_buffer) {
  testing::internal::CaptureStderr();
  // Writes nothing: the captured text below holds the line for DGEMM alone.
  EXPECT_EQ(core::check_ptr_and_warn("", "DSYMM"), 0);
  EXPECT_NE(core::check_ptr_and_warn(nullptr, "DGEMM"), 0);
  EXPECT_EQ(testing::internal::GetCapturedStderr(),
            "qbr: no memory for the work buffer of DGEMM, which runs slower without it\n");
}

// No kernel of this module calls these.
TEST(core, answers_other_modules) {
  static constinit core::function<int(const void*, const char*)> check_ptr{"qbr_serv_check_ptr"};
  static constinit core::function<int(const char*, const char*, int, int)> lsame{"qbr_serv_lsame"};
  EXPECT_NE(check_ptr(nullptr, "DGEMM"), 0);
  EXPECT_EQ(check_ptr("", "DGEMM"), 0);
  // Case makes no difference, and the letters after the first do not count: "No" matches "n".
  EXPECT_NE(lsame("No", "n", 1, 1), 0);
  EXPECT_EQ(lsame("No", "T", 1, 1), 0);
}

}  // namespace
}  // namespace qbr::test
