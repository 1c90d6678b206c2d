#include <gtest/gtest.h>
#include <immintrin.h>
#include <setjmp.h>
#include <signal.h>
#include <sys/syscall.h>
#include <unistd.h>

#include <atomic>
#include <chrono>
#include <thread>

#include "frame/export.h"
#include "frame/library_search.h"
#include "tests/support/guarded.h"
#include "tests/support/system.h"
#include "tests/support/two_threads.h"

namespace qbr::test {

// The loader calls this when it looks for the function below, as it calls what makes the static objects of a module:
// meanwhile no other thread finds anything.
extern "C" {
static void (*work_for_loader())() {
  run_pieces(50, [](int) {
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
    find_function(nullptr, "main");
  });
  return [] {};
}
}
QBR_JUMP __attribute__((ifunc("work_for_loader"))) void found_after_work();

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
  const auto before = signal(SIGTRAP, [](int) { ++traps; });
  EXPECT_TRUE(run_on_two_threads([] { asm volatile("int3"); }));
  signal(SIGTRAP, before);
  EXPECT_EQ(traps, 2);
}

// It lies on every stack.
thread_local volatile char large[1 << 20];

TEST(threads, start_in_programs_with_large_thread_local_arrays) {
  EXPECT_TRUE(run_on_two_threads([] { large[0] = 1; }));
}

TEST(threads, hand_on_exceptions_that_the_program_catches) {
  if (emulated()) GTEST_SKIP() << "the emulator raises none";
  static sigjmp_buf caught;
  const auto before = signal(SIGFPE, [](int) { siglongjmp(caught, 1); });
  if (sigsetjmp(caught, 1) == 0) {
    _mm_setcsr(_mm_getcsr() & ~_MM_MASK_DIV_ZERO);
    run_on_two_threads([] {
      volatile double x = 0;
      x = 1 / x;
    });
    ADD_FAILURE() << "the program got none";
  }
  signal(SIGFPE, before);
  EXPECT_TRUE(run_on_two_threads([] {})) << "they no longer work";
}

TEST(threads, work_for_modules_that_are_being_loaded) {
  start_threads();
  EXPECT_TRUE(find_function(nullptr, "found_after_work"));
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
