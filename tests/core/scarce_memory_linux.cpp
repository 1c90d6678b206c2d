#include <gtest/gtest.h>
#include <sys/resource.h>

#include <fstream>
#include <thread>

#include "frame/core.h"

namespace qbr::test {
namespace {

#ifndef __SANITIZE_ADDRESS__  // which ends the process where memory does
TEST(core, kept_blocks_give_way_to_a_request) {
  void* blocks[12];
  for (void*& block : blocks) block = core::allocate(12 << 20, 128);
  for (void* block : blocks) core::deallocate(block);
  rlimit before, little;
  getrlimit(RLIMIT_AS, &before);
  little = before;
  uint64_t pages = 0;
  std::ifstream("/proc/self/statm") >> pages;
  little.rlim_cur = rlim_t(pages * 4096 + (1 << 20));  // hardly more than the process has
  setrlimit(RLIMIT_AS, &little);
  void* block = core::allocate(14 << 20, 4096);
  setrlimit(RLIMIT_AS, &before);
  EXPECT_TRUE(block);
  core::deallocate(block);
}

// No thread keeps one for itself.
TEST(core, blocks_that_cost_much_by_their_alignment_serve_all_threads) {
  const uint32_t size = 99991, alignment = 4 << 20;
  void* const block = core::allocate(size, alignment);
  core::deallocate(block);
  void* next = nullptr;
  std::thread([&] { core::deallocate(next = core::allocate(size, alignment)); }).join();
  EXPECT_EQ(next, block);
}
#endif

}  // namespace
}  // namespace qbr::test
