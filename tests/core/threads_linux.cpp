#include <fenv.h>
#include <gtest/gtest.h>
#include <setjmp.h>
#include <signal.h>
#include <sys/syscall.h>
#include <unistd.h>

#include <algorithm>
#include <atomic>
#include <chrono>
#include <thread>

#include "core/threads.h"
#include "tests/support/guarded.h"
#include "tests/support/system.h"

namespace qbr::test {
namespace {

void start_threads() {
  run_pieces(20, [](int) {});
}

// A signal that no thread of the program takes at once would end it.
TEST(threads, leave_signals_to_the_program) {
  if (emulated()) GTEST_SKIP() << "the emulator gives signals to any thread";
  start_threads();
  sigset_t held_back;
  sigemptyset(&held_back);
  sigaddset(&held_back, SIGUSR1);
  pthread_sigmask(SIG_BLOCK, &held_back, nullptr);
  kill(getpid(), SIGUSR1);
  int got = 0;
  sigwait(&held_back, &got);
  EXPECT_EQ(got, SIGUSR1);
}

std::atomic<int> traps;

// One that is held back ends the process.
TEST(threads, leave_their_own_faults_to_the_program) {
  if (emulated()) GTEST_SKIP() << "the emulator gives signals to any thread";
  struct sigaction count {
  }, before;
  count.sa_handler = [](int) { ++traps; };
  sigaction(SIGTRAP, &count, &before);
  run_pieces(20, [](int) {
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
    asm volatile("int3");
  });
  sigaction(SIGTRAP, &before, nullptr);
  EXPECT_EQ(traps, 20);
}

// It lies on every stack.
thread_local volatile char large[1 << 20];

TEST(threads, start_in_programs_with_large_thread_local_arrays) {
  if (thread_count() == 1) GTEST_SKIP() << "there is only one";
  large[0] = 1;
  std::atomic<int> others{0};
  run_pieces(50, [&](int) {
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
    others += !large[0];
  });
  EXPECT_GT(others, 0);
}

TEST(threads, hand_on_exceptions_that_the_program_catches) {
  if (emulated()) GTEST_SKIP() << "the emulator raises none";
  static sigjmp_buf caught;
  const auto before = signal(SIGFPE, [](int) { siglongjmp(caught, 1); });
  if (sigsetjmp(caught, 1) == 0) {
    feenableexcept(FE_DIVBYZERO);
    run_pieces(20, [](int) {
      volatile double x = 0;
      x = 1 / x;
    });
    ADD_FAILURE() << "the program got none";
  }
  signal(SIGFPE, before);
  std::atomic<int> there{0};
  run_pieces(2, [&](int) {
    for (++there; there < std::min(2, thread_count());) std::this_thread::yield();  // for a helper
  });
}

TEST(threads, do_not_keep_a_process_alive) {
  if (emulated()) GTEST_SKIP() << "the emulator starts no threads after a fork";
  EXPECT_EQ(in_forked_process([] {
              start_threads();
              return int(syscall(SYS_exit, 0));  // of this thread alone
            }),
            0);
}

}  // namespace
}  // namespace qbr::test
