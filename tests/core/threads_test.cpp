#include "core/threads.h"

#include <gtest/gtest.h>

#include <atomic>
#include <chrono>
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

// Denormal numbers and roundings depend on them.
TEST(threads, have_the_floating_point_settings_of_the_caller) {
  EXPECT_TRUE(all_pieces_run(20));  // they exist already
  const unsigned before = _mm_getcsr(), other = before | _MM_FLUSH_ZERO_ON | _MM_ROUND_UP;
  unsigned found[50];
  _mm_setcsr(other);
  run_pieces(50, [&](int i) {
    found[i] = _mm_getcsr();
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
  });
  _mm_setcsr(before);
  for (unsigned settings : found) EXPECT_EQ(settings & ~_MM_EXCEPT_MASK, other & ~_MM_EXCEPT_MASK);
}

TEST(threads, raise_their_exceptions_for_the_caller_and_forget_them) {
  if (thread_count() == 1) GTEST_SKIP() << "there is only one";
  auto divide_on_two_threads = [](double by) {
    std::atomic<int> there{0};
    run_pieces(2, [&](int) {
      for (++there; there < 2;) std::this_thread::yield();
      volatile double x = by;
      x = 1 / x;
      volatile long double y = by;
      y = 1 / y;
    });
  };
  const unsigned settings = _mm_getcsr() & ~_MM_EXCEPT_MASK;
  _mm_setcsr(settings & ~_MM_MASK_DIV_ZERO);  // a helper that raised one itself would end the process
  divide_on_two_threads(0);
  EXPECT_TRUE(_mm_getcsr() & _MM_EXCEPT_DIV_ZERO);
  _mm_setcsr(settings);
  uint16_t before;
  asm volatile("fnclex; fnstcw %0" : "=m"(before));
  const uint16_t trapping = before & ~_MM_EXCEPT_DIV_ZERO;
  asm volatile("fldcw %0" ::"m"(trapping));
  divide_on_two_threads(1);
  asm volatile("fldcw %0" ::"m"(before));
}

TEST(threads, work_in_a_forked_process) {
  if (emulated()) GTEST_SKIP() << "the emulator starts no threads after a fork";
  EXPECT_TRUE(all_pieces_run(20));
  EXPECT_TRUE(in_forked_process([] { return all_pieces_run(20); }).value_or(true));
}

}  // namespace
}  // namespace qbr::test
