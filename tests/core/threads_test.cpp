#include "core/threads.h"

#include <gtest/gtest.h>

#include <atomic>
#include <thread>
#include <vector>

#include "tests/support/guarded.h"
#include "tests/support/system.h"

namespace qbr::test {
namespace {

// True if every piece ran once.
bool all_pieces_run(int count) {
  std::vector<std::atomic<int>> runs(count);
  run_pieces(count, [&](int i) { ++runs[i]; });
  for (auto& ran : runs)
    if (ran != 1) return false;
  return true;
}

TEST(threads, run_every_piece_once) {
  for (int count : {0, 1, 2, 100}) EXPECT_TRUE(all_pieces_run(count)) << count;
  std::atomic<int> whole{0};
  run_pieces(10, [&](int) { whole += all_pieces_run(10); });  // calls within calls
  EXPECT_EQ(whole, 10);
  std::vector<std::thread> callers;
  for (int i = 0; i < 4; ++i)
    callers.emplace_back([&] {
      for (int round = 0; round < 50; ++round) whole += all_pieces_run(20);
    });
  for (std::thread& caller : callers) caller.join();
  EXPECT_EQ(whole, 10 + 4 * 50);
}

TEST(threads, work_in_a_forked_process) {
  if (emulated()) GTEST_SKIP() << "the emulator starts no threads after a fork";
  EXPECT_TRUE(all_pieces_run(20));
  EXPECT_TRUE(in_forked_process([] { return all_pieces_run(20); }).value_or(true));
}

}  // namespace
}  // namespace qbr::test
