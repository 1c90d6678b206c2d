// Threads that work on one product together: where they meet, and who does which rows.
#pragma once

#include <atomic>

#include "blas/gemm/packed/packed_a.h"

namespace qbr::gemm {

struct team_member {
  int index, count;  // index 0 leads
  team_barrier* barrier;

  bool leads() const { return index == 0; }

  // Returns when every member has come here. What one of them wrote before, all see afterwards.
  void meet() const {
    if (count < 2) return;
    std::atomic_ref<uint64_t> arrived(barrier->arrived), generation(barrier->generation);
    uint64_t everyone = generation.load() + count - 1;
    if (leads()) {
      wait(arrived, everyone);
      generation.store(everyone);
    } else {
      arrived.fetch_add(1);
      wait(generation, everyone);
    }
  }

  // This member's part: whole blocks, as many for each as can be. The last one also gets what fills no block, and who
  // is no member nothing.
  range part(int total, int block = 1) const {
    int members = std::max(count, 1), blocks = total / block, each = blocks / members, more = blocks % members;
    if (index < 0 || index >= members) return {0, 0};
    int first = block * (each * index + std::min(index, more)), length = block * (each + (index < more));
    return {first, index == members - 1 ? total : first + length};
  }

 private:
  static void wait(const std::atomic_ref<uint64_t>& number, uint64_t target) {
    constexpr int spins = 5000;
    for (int i = 0; number.load() < target; ++i)
      if (i < spins) _mm_pause();
      else core::thread_yield();
  }
};

// A place for one packing. Callers know the distance between two.
template <class T>
struct slot {
  packed_a_state<T> state;
  char unused[7 * sizeof(packed_a_state<T>)];
};

// A stage reads only what it needs, as with gemm_arguments.
template <class T>
struct team_arguments {
  slot<T>** array;
  const int *slot_number, *slots;
  const int *region, *regions;  // of the shared buffer for op(B); groups that compute at once have one each
  team_member member;
};

}  // namespace qbr::gemm
