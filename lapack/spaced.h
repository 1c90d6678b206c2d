// Columns a power of two apart push each other out of the first cache.
#pragma once

#include <algorithm>

#include "frame/core.h"

namespace qbr::lapack {

// Moves a matrix with more than `few` such columns to memory of its own, where they are further apart, for as long as
// this lives. The cache holds 8; where they are read only once or twice, a copy pays from 12 on. Without memory the
// matrix stays where it is.
template <class T>
class spaced {
 public:
  spaced(int rows, int columns, T*& a, int& ld, int few = 8) {
    if (columns <= few || ld * sizeof(T) % 512 || !a || rows <= 0) return;
    move(rows, columns, a, ld);
    if (own_) a = own_, ld = own_ld_;
  }
  ~spaced() {
    if (own_) move_back();
  }

 private:
  [[gnu::noinline]] void move(int rows, int columns, T* a, int ld) {
    rows_ = rows, columns_ = columns, a_ = a, ld_ = ld;
    own_ld_ = (rows * sizeof(T) / 128 * 128 + 192) / sizeof(T);  // an odd number of cache lines
    own_ = core::buffer<T>(uint64_t(own_ld_) * columns).release();
    if (own_) copy(a, ld, own_, own_ld_);
  }
  [[gnu::noinline]] void move_back() {
    copy(own_, own_ld_, a_, ld_);
    core::deallocate(own_);
  }
  void copy(const T* from, int ld_from, T* to, int ld_to) const {
    for (int j = 0; j < columns_; ++j) std::copy_n(from + j * ld_from, rows_, to + j * ld_to);
  }

  T* own_ = nullptr;
  T* a_;
  int rows_, columns_, ld_, own_ld_;
};

}  // namespace qbr::lapack
