/*
 * Lets several threads compete for a core::guard on one word and for the write locks of the jit
 * table, then looks for traces of two threads having been inside together.
 */
#include <gtest/gtest.h>

#include <atomic>
#include <thread>

#include "frame/core/jit.h"

namespace qbr::test {
namespace {

TEST(core, a_lock_lets_one_thread_in) {
  int32_t word = 0, count = 0;
  std::thread threads[4];
  for (std::thread& t : threads)
    t = std::thread([&] {
      for (int i = 0; i < 10000; ++i) {
        core::guard inside(&word);
        // Not atomic on purpose of the test: two threads inside at once could lose an increment,
        // and the count would stay below 40000.
        count = count + 1;
      }
    });
  for (std::thread& t : threads) t.join();
  EXPECT_EQ(count, 40000);
  EXPECT_EQ(word, 0);
}

TEST(core, locks_of_the_jit_table_let_one_writer_in_from_their_first_use_on) {
  constexpr int threads = 3, buckets = 1000;
  std::atomic<int> arrived{0}, inside{0}, together{0};
  std::thread writers[threads];
  for (std::thread& t : writers)
    t = std::thread([&] {
      for (int i = 0; i < buckets; ++i) {
        // The last of the three to arrive at bucket i brings the count to 3 * (i + 1).
        for (++arrived; arrived < threads * (i + 1);) std::this_thread::yield();  // so that all come at once
        core::write_lock_jit_table(i);
        ++inside;
        std::this_thread::yield();
        // The value before the decrement is 1 if no other thread was inside.
        together += inside-- != 1;
        core::write_unlock_jit_table(i);
      }
    });
  for (std::thread& t : writers) t.join();
  EXPECT_EQ(together, 0);
}

}  // namespace
}  // namespace qbr::test
