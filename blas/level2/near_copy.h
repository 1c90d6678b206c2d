// Vectors whose elements lie far apart, like a row of a matrix.
#pragma once

#include "blas/level1/level1.h"
#include "frame/core.h"
#include "simd/cache_lines.h"

namespace qbr::level2 {

// Whether elements share few lines of the first cache, as they do a power of two apart: whatever walks over them again
// and again fetches them each time.
template <class T>
QBR_INLINE bool crowded(int n, strided<T> x) {
  constexpr int places = 16;  // no cache has more
  constexpr int in_a_line = 64 / sizeof(T);
  if ((-in_a_line < x.step && x.step < in_a_line) || n <= places) return false;
  return n > lines_kept<T>(x.step, places);
}

// `near_copy of_x(n, x);` makes such an x a copy of its elements up to the end of the scope, where they are written
// back. Other vectors stay what they are, and so does this one if there is no memory.
//
// Functions around it are `noexcept` where cleaning up after an exception would cost their loops a register.
template <class T>
class near_copy {
 public:
  QBR_INLINE near_copy(int n, strided<T>& x) : n_(n), original_(x), copy_(nullptr) {
    if (crowded(n, x)) [[unlikely]]
      if ((copy_ = made(n, x))) x = {copy_, step};
  }
  near_copy(const near_copy&) = delete;
  QBR_INLINE ~near_copy() {
    if (copy_) [[unlikely]]
      end(n_, copy_, original_);
  }

 private:
  using element = std::remove_const_t<T>;
  static constexpr int step = 2;  // 1 would change the order of sums

  [[gnu::noinline]] static element* made(int n, strided<T> x) {
    core::buffer<element> memory(step * uint64_t(n));
    if (memory) copy<element>(n, x, strided<element>(memory, step));
    return memory.release();
  }
  [[gnu::noinline]] static void end(int n, element* near, strided<T> x) {
    if constexpr (!std::is_const_v<T>) copy<T>(n, strided<const T>(near, step), x);
    core::deallocate(near);
  }

  const int n_;
  const strided<T> original_;
  element* copy_;
};

}  // namespace qbr::level2
