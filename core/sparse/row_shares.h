// Rows of a result shared out to threads.
#pragma once

#include <algorithm>

#include "core/threads.h"
#include "frame/core/sparse.h"

namespace qbr::sparse {

// Products of entries that make up row i of A * B.
inline uint64_t products_in_row(int i, const core::sparse_operand& a, const core::sparse_operand& b) {
  uint64_t products = 0;
  for (int p = a.start[i] - a.base; p < a.end[i] - a.base; ++p) {
    const int k = a.index[p] - a.base;
    products += b.end[k] - b.start[k];
  }
  return products;
}

// Ranges of rows with about the same work, and a block of memory for each. There are fewer where the blocks are large
// or memory is short, and none without any. How rows are shared changes no result.
class row_shares {
 public:
  static constexpr int smallest = 1 << 15;  // in products

  // work(i) is what row i costs, in products, and a share at least `least`.
  template <class Work>
  row_shares(int rows, uint64_t bytes_each, Work work, int least = smallest) {
    // To add up twice what the rows cost would take as long as a quick sum of matrices.
    constexpr int most_groups = 128;
    const int group = rows / most_groups + 1;
    int groups = 0;
    uint64_t before[most_groups], all = 0;
    for (int i = 0; i < rows;) {
      before[groups++] = all;
      for (const int end = std::min(i + group, rows); i < end; ++i) all += work(i);
    }
    const int wanted = int(std::clamp<uint64_t>(all / least, 1, std::min(thread_count(), most)));
    for (; count_ < wanted && count_ * bytes_each < room; ++count_) {
      memory_[count_] = bytes_each > UINT32_MAX ? nullptr : core::allocate(uint32_t(bytes_each), 64);
      if (!memory_[count_]) break;
    }
    for (int s = 1; s < count_; ++s) {
      const uint64_t border = all * s / count_;
      const int last = int(std::upper_bound(before, before + groups, border) - before) - 1;
      int i = last * group;
      for (uint64_t sum = before[last]; i < rows && sum < border; ++i) sum += work(i);
      first_[s] = i;
    }
    first_[count_] = rows;
  }
  row_shares(const row_shares&) = delete;
  ~row_shares() {
    for (int s = 0; s < count_; ++s) core::deallocate(memory_[s]);
  }
  bool exist() const { return count_ > 0; }

  // body(first, last, memory)
  template <class Body>
  void run(Body body) const {
    run_pieces(count_, [&](int s) { body(first_[s], first_[s + 1], memory_[s]); });
  }

 private:
  static constexpr int most = 16;
  static constexpr uint64_t room = 256 << 20;  // the result needs some, too
  int count_ = 0;
  int first_[most + 1]{};
  void* memory_[most];
};

}  // namespace qbr::sparse
