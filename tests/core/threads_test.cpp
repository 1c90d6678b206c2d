/*
 * Checks run_pieces and what its threads share with the caller: pieces run once even from nested
 * and simultaneous calls, the caller's floating-point settings hold in them, and their exceptions
 * come back to it. It also covers complaints, which are limited to one per job, and use after a
 * fork.
 */
#include "core/threads.h"

#include <gtest/gtest.h>

#include <atomic>
#include <cfenv>
#include <thread>
#include <vector>

#include "tests/support/guarded.h"
#include "tests/support/system.h"
#include "tests/support/two_threads.h"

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
  // Each of 10 pieces starts a job of 10 pieces itself and adds 1 if that went well.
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

// Denormal numbers and roundings depend on them.
TEST(threads, have_the_floating_point_settings_of_the_caller) {
  // Threads that exist before the settings change cannot inherit them at their start; they must
  // get them with the job.
  EXPECT_TRUE(all_pieces_run(20));  // they exist already
  const unsigned before = _mm_getcsr(), other = before | _MM_FLUSH_ZERO_ON | _MM_ROUND_UP;
  std::atomic<int> same{0};
  _mm_setcsr(other);
  // The mask leaves out the exception flags, which calculations may raise at any time.
  EXPECT_TRUE(run_on_two_threads([&] { same += ((_mm_getcsr() ^ other) & ~_MM_EXCEPT_MASK) == 0; }));
  _mm_setcsr(before);
  EXPECT_EQ(same, 2);
}

TEST(threads, note_their_exceptions_for_the_caller_and_forget_them) {
  auto noted_after_dividing_by = [caller = std::this_thread::get_id()](long double by) {
    std::feclearexcept(FE_ALL_EXCEPT);
    EXPECT_TRUE(run_on_two_threads([=] {
      // The caller divides by 1 when there is another thread, so a flag it finds afterwards must
      // have come from that one.
      volatile long double x = std::this_thread::get_id() == caller && thread_count() > 1 ? 1 : by;
      x = 1 / x;
    }));
    return bool(std::fetestexcept(FE_DIVBYZERO));
  };
  EXPECT_TRUE(noted_after_dividing_by(0));
  // Fails if a thread still had the flag of the call before.
  EXPECT_FALSE(noted_after_dividing_by(1));
}

TEST(threads, complain_once_about_what_shared_work_lacks) {
  if (thread_count() == 1) GTEST_SKIP() << "nothing is shared";
  std::atomic<int> complaints{0};
  for (int job = 0; job < 2; ++job) run_pieces(20, [&](int) { complaints += may_complain(); });
  // One for each of the two jobs, however many of the 20 pieces ask.
  EXPECT_EQ(complaints, 2);
  EXPECT_TRUE(may_complain() && may_complain());  // about calls without pieces
}

TEST(threads, work_in_a_forked_process) {
  if (emulated()) GTEST_SKIP() << "the emulator starts no threads after a fork";
  // Makes the threads exist before the fork, which copies just the calling thread into the child.
  EXPECT_TRUE(all_pieces_run(20));
  EXPECT_TRUE(in_forked_process([] { return all_pieces_run(20); }).value_or(true));
}

}  // namespace
}  // namespace qbr::test
