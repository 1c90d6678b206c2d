/*
 * Four threads add 10000 each to a plain count that only the lock protects: a lost addition leaves
 * it below 40000, and the word must end at 0.
 */
#include <gtest/gtest.h>

#include <thread>

#include "frame/core.h"

namespace qbr::test {
namespace {

TEST(core, a_lock_lets_one_thread_in) {
  int32_t word = 0, count = 0;
  std::thread threads[4];
  for (std::thread& t : threads)
    t = std::thread([&] {
      for (int i = 0; i < 10000; ++i) {
        core::guard inside(&word);
        count = count + 1;
      }
    });
  for (std::thread& t : threads) t.join();
  EXPECT_EQ(count, 40000);
  EXPECT_EQ(word, 0);
}

}  // namespace
}  // namespace qbr::test
