// How far a matrix reaches into dense operands. Callers may have entries outside of the rows that they name, where C
// has room for them: a copy of these rows has none.
#pragma once

#include <algorithm>
#include <climits>

#include "simd/unrolled.h"
#include "simd/vector.h"

namespace qbr::spblas {

constexpr int outside = INT_MAX;

class reach {
 public:
  explicit reach(int base) : base_(base), least_(broadcast<8>(base)), most_(broadcast<8>(base - 1)) {}
  QBR_INLINE void include(const int* numbers, int count) {
    auto add = [this](vec<int, 8> n) QBR_ALWAYS_INLINE {
      asm("" : "+x"(n));  // else it is loaded twice
      least_ = n < least_ ? n : least_;
      most_ = n > most_ ? n : most_;
    };
    if (count < 8) {
      for (int k = 0; k < count; ++k) add(broadcast<8>(numbers[k]));
      return;
    }
    add(load<8>(numbers)), add(load<8>(numbers + count - 8));
    int k = -uintptr_t(numbers) % 32 / 4;  // what lies across two lines of the cache takes twice the time
    for (; count - k >= 32; k += 32) unrolled<4>([&](auto v) QBR_ALWAYS_INLINE { add(load<8>(numbers + k + v * 8)); });
    for (; count - k >= 8; k += 8) add(load<8>(numbers + k));
  }
  // How many rows it takes. `outside` where one before the first is named, which an upper triangle does not count.
  int rows(char half = 0) const {
    if (half != 'u' && lane_bits(least_ < base_)) return outside;
    int most = base_ - 1;
    for (int l = 0; l < 8; ++l) most = std::max(most, most_[l]);
    return int(std::min<int64_t>(int64_t(most) + 1 - base_, outside));
  }

 private:
  int base_;
  vec<int, 8> least_, most_;
};

}  // namespace qbr::spblas
