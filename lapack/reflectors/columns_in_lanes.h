// A few neighbouring columns of a matrix, one in each lane of a vector: they take the same steps together.
#pragma once

#include <algorithm>
#include <bit>

#include "simd/complex.h"
#include "simd/unrolled.h"

namespace qbr::lapack {

template <class T>
class columns_in_lanes {
 public:
  static constexpr int width = full_lanes<T>;
  using row = vec<T, width>;

  columns_in_lanes() = default;
  // The last column stands in for those that are missing.
  columns_in_lanes(int columns, int ld) {
#pragma GCC unroll 8
    for (int l = 0; l < width; ++l) at_[l] = std::min(l, columns - 1) * ld;
  }

  // Neighbouring rows, the first one at `from` in the first column
  template <int Rows>
  QBR_INLINE void read(const T* from, row (&rows)[Rows]) const {
    unrolled<Rows / square>([&](auto part) QBR_ALWAYS_INLINE {
      constexpr int first = part * square;
      units turned[square];
#pragma GCC unroll 4
      for (int l = 0; l < square; ++l)
        turned[l] = join(piece(from + first + at_[l]), piece(from + first + at_[l + square]));
      if constexpr (square > 1) transpose(turned);
#pragma GCC unroll 4
      for (int l = 0; l < square; ++l) rows[first + l] = std::bit_cast<row>(turned[l]);
    });
#pragma GCC unroll 4
    for (int r = Rows / square * square; r < Rows; ++r) rows[r] = gather<width>(from + r, at_);
  }

  template <int Rows>
  QBR_INLINE void write(T* to, const row (&rows)[Rows]) const {
    unrolled<Rows / square>([&](auto part) QBR_ALWAYS_INLINE {
      constexpr int first = part * square;
      units turned[square];
#pragma GCC unroll 4
      for (int l = 0; l < square; ++l) turned[l] = std::bit_cast<units>(rows[first + l]);
      if constexpr (square > 1) transpose(turned);
#pragma GCC unroll 4
      for (int l = 0; l < square; ++l) {
        store((unit*)(to + first + at_[l]), lower_half(turned[l]));
        store((unit*)(to + first + at_[l + square]), upper_half(turned[l]));
      }
    });
#pragma GCC unroll 4
    for (int r = Rows / square * square; r < Rows; ++r) {
      const units all = std::bit_cast<units>(rows[r]);
#pragma GCC unroll 8
      for (int l = 0; l < width; ++l) store((unit*)(to + r + at_[l]), all[l]);
    }
  }

 private:
  // Sixteen bytes of each column go at once, and the halves of the lanes are turned apart. A complex<float> moves as a
  // double.
  static constexpr int square = width / 2;
  using unit = std::conditional_t<is_complex<T>, double, T>;
  using units = vec<unit, full_lanes<unit>>;
  static QBR_INLINE auto piece(const T* p) {
    return load<full_lanes<unit> / 2>((const unit*)p);
  }

  int32_t at_[width];
};

}  // namespace qbr::lapack
