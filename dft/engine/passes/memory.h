// Memory: what plans keep until they go, and what a call needs.
#pragma once

#include <memory>
#include <new>

#include "frame/core.h"
#include "simd/vector.h"

namespace qbr::dft::engine {

struct release {
  template <class T>
  void operator()(T* p) const {
    std::destroy_at(p);
    core::free(p);
  }
};

// Numbers without a value yet, at a whole cache line. Empty if there is no memory.
template <class T>
class table {
 public:
  table() = default;
  explicit table(uint64_t count)
      : data_(count > INT32_MAX / sizeof(T) ? nullptr
                                            : static_cast<T*>(core::malloc(uint32_t(count * sizeof(T)), 64))) {}
  T* get() const { return data_.get(); }
  operator T*() const { return get(); }

 private:
  std::unique_ptr<T, release> data_;
};

// One object, or null if there is no memory.
template <class T>
using kept = std::unique_ptr<T, release>;
template <class T>
kept<T> keep() {
  void* p = core::malloc(sizeof(T), 64);
  return kept<T>(p ? new (p) T : nullptr);
}

// Calls run(work) with that many numbers for the time of the call. A few lie on the stack, which takes no time. False
// if there is no memory.
template <class T, class Run>
QBR_INLINE bool with_work(size_t count, Run run) {
  constexpr size_t few = 36864 / sizeof(T), line = 64;
  if (count <= few) {
    // Aligned by hand: a frame that is aligned itself takes longer to enter.
    char room[few * sizeof(T) + line];
    run(reinterpret_cast<T*>((reinterpret_cast<uintptr_t>(room) + line - 1) / line * line));
    return true;
  }
  const core::buffer<T> work(count);
  if (work) run(work.data());
  return work;
}

}  // namespace qbr::dft::engine
