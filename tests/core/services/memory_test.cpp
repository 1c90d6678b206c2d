/*
 * Exercises the allocator: alignment, reuse of released blocks, requests too large to meet,
 * cleared memory, and use in a forked child. Blocks are filled with known bytes before they go
 * back, so that overlapping or uncleared memory shows when it is read later.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <atomic>
#include <cstring>
#include <thread>

#include "frame/core.h"
#include "tests/support/guarded.h"
#include "tests/support/system.h"

namespace qbr::test {
namespace {

TEST(core, memory_is_aligned_and_released_blocks_serve_again) {
  for (uint32_t alignment : {1u, 64u, 128u, 4096u, 4194304u}) {
    void* block = core::allocate(100, alignment);
    ASSERT_TRUE(block);
    EXPECT_EQ(reinterpret_cast<uintptr_t>(block) % alignment, 0u);
    std::memset(block, 1, 100);
    core::deallocate(block);
  }
  void* nothing = core::allocate(0, 128);
  EXPECT_TRUE(nothing);
  core::deallocate(nothing);
  for (int round = 0; round < 20; ++round) {  // more blocks than are kept
    void* blocks[12];
    // Block i is filled with the byte i to its very end; if two blocks overlapped, a later fill
    // would change the last byte of an earlier one.
    for (int i = 0; i < 12; ++i) std::memset(blocks[i] = core::allocate(1000 * (i + 1), 128), i, 1000 * (i + 1));
    for (int i = 0; i < 12; ++i) EXPECT_EQ(static_cast<char*>(blocks[i])[1000 * (i + 1) - 1], i);
    for (void* block : blocks) core::deallocate(block);
  }
  // In 32 bits the first size has no room for its alignment, and 0x10000 * 0x10001 would wrap to
  // 0x10000; 2^61 doubles take 2^64 bytes, which wraps to 0 in 64.
  EXPECT_FALSE(core::allocate(0xfffffff0u, 4096));
  EXPECT_FALSE(core::calloc(0x10000, 0x10001, 64));
  EXPECT_FALSE(core::buffer<double>(uint64_t(1) << 61));
}

TEST(core, cleared_memory_holds_zeros_wherever_it_has_served) {
  constexpr int count = 3000, size = 4;
  for (int round = 0; round < 3; ++round) {
    auto* block = static_cast<char*>(core::calloc(count, size, 64));
    ASSERT_TRUE(block);
    EXPECT_EQ(std::count(block, block + count * size, 0), count * size);
    // Leaves ones behind, so that a later round fails if it gets this block uncleared.
    std::memset(block, 1, count * size);
    core::free(block);
  }
}

#ifndef __SANITIZE_ADDRESS__  // which has locks of its own that a fork may leave behind
TEST(core, memory_serves_in_a_process_forked_beside_busy_threads) {
  if (emulated()) GTEST_SKIP() << "the emulator has such locks, too";
  std::atomic<bool> done{false};
  auto use = [] { core::deallocate(core::allocate(500000, 64)); };
  std::thread other([&] {
    while (!done) use();
  });
  // The child has no copy of the other thread, which may have been inside the allocator at the
  // fork.
  for (int i = 0; i < 20; ++i) EXPECT_EQ(in_forked_process([=] { return use(), 0; }).value_or(0), 0);
  done = true;
  other.join();
}
#endif

}  // namespace
}  // namespace qbr::test
