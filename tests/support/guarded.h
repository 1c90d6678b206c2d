// Arrays that end right at an unreadable page: reading or writing one element too far ends the test.
#pragma once

#include <cstddef>
#include <limits>

#include "simd/element.h"

namespace qbr::test {

// The tests run in an emulator (see tools/run), which reads masked lanes and rounds once more where the x87 unit is set
// to few digits.
bool emulated();

class guarded_bytes {
 public:
  explicit guarded_bytes(size_t bytes);
  guarded_bytes(const guarded_bytes&) = delete;
  guarded_bytes(guarded_bytes&& other) noexcept;
  ~guarded_bytes();
  void* data() const { return data_; }

 private:
  void* data_;
  void* pages_;
  size_t mapped_;
};

// What must not be read holds NaN, and what must not be written must still hold it afterwards.
template <class T>
T unread() {
  using R = real_of<T>;
  if constexpr (!std::numeric_limits<R>::has_quiet_NaN) return T(0x5a5a5a5a);
  else if constexpr (is_complex<T>) return {std::numeric_limits<R>::quiet_NaN(), std::numeric_limits<R>::quiet_NaN()};
  else return std::numeric_limits<R>::quiet_NaN();
}

template <class T>
class guarded {
 public:
  explicit guarded(size_t count, T value = unread<T>()) : bytes_(count * sizeof(T)), count_(count) {
    for (T& x : *this) x = value;
  }
  T* data() const { return static_cast<T*>(bytes_.data()); }
  operator T*() const { return data(); }
  T* begin() const { return data(); }
  T* end() const { return data() + count_; }
  size_t size() const { return count_; }

 private:
  guarded_bytes bytes_;
  size_t count_;
};

}  // namespace qbr::test
