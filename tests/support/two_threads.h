// The same work on two threads at once.
#pragma once

#include <algorithm>
#include <atomic>
#include <chrono>
#include <thread>

#include "core/threads.h"

namespace qbr::test {

// Calls f() here and on one of the library's own threads at once. False if that does not come; where there is none,
// both calls are made here.
template <class F>
bool run_on_two_threads(const F& f) {
  const auto latest = std::chrono::steady_clock::now() + std::chrono::seconds(20);
  std::atomic<int> there{0};
  run_pieces(2, [&](int) {
    for (++there; there < std::min(2, thread_count()) && std::chrono::steady_clock::now() < latest;)
      std::this_thread::yield();
    f();
  });
  return std::chrono::steady_clock::now() < latest;
}

}  // namespace qbr::test
