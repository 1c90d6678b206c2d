// Columns a power of two apart push each other out of the first cache.
#pragma once

#include <algorithm>
#include <type_traits>

#include "frame/core.h"
#include "simd/cache_lines.h"
#include "simd/element.h"

namespace qbr::lapack {

// Moves a matrix with many such columns to memory of its own, where they are an odd number of cache lines apart, for as
// long as this lives. `few` stay where they are with a distance of 4096 bytes, twice as many with 2048, and so on. More
// than 32 MB, which the process may need, stay as well, as everything does without memory. Constant elements are not
// written back.
template <class T>
class spaced {
 public:
  spaced(int rows, int columns, T*& a, int& ld, int few = 12) : rows_(rows), columns_(columns) { move(a, ld, few); }
  // Of a square matrix one triangle only: the other one may be in use elsewhere.
  spaced(triangle u, int order, T*& a, int& ld)
      : rows_(order), columns_(order), upper_only_(u == triangle::upper), lower_only_(u == triangle::lower) {
    move(a, ld, 22);
  }
  ~spaced() {
    if (own_) move_back();
  }

 private:
  using element = std::remove_const_t<T>;

  QBR_INLINE void move(T*& a, int& ld, int few) {
    if (columns_ <= few || !a || rows_ <= 0) return;
    const bool crowded = columns_ > lines_kept<T>(ld, few) && ld * sizeof(T) % 128 == 0;
    if (crowded && uint64_t(rows_) * columns_ * sizeof(T) <= 32 << 20) take(a, ld);
    if (own_) a = own_, ld = own_ld_;
  }
  [[gnu::noinline]] void take(T* a, int ld) {
    a_ = a, ld_ = ld;
    own_ld_ = (rows_ * sizeof(T) / 128 * 128 + 192) / sizeof(T);
    own_ = core::buffer<element>(uint64_t(own_ld_) * columns_).release();
    if (own_) copy(a, ld, own_, own_ld_);
  }
  [[gnu::noinline]] void move_back() {
    if constexpr (!std::is_const_v<T>) copy(own_, own_ld_, a_, ld_);
    core::deallocate(own_);
  }
  void copy(const T* from, int ld_from, element* to, int ld_to) const {
    for (int j = 0; j < columns_; ++j) {
      const int first = lower_only_ ? j : 0, last = upper_only_ ? j + 1 : rows_;
      std::copy_n(from + first + j * ld_from, last - first, to + first + j * ld_to);
    }
  }

  const int rows_, columns_;
  const bool upper_only_ = false, lower_only_ = false;
  element* own_ = nullptr;
  T* a_;
  int ld_, own_ld_;
};

}  // namespace qbr::lapack
