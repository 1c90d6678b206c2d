// All block sizes of level 3. Callers outside find most of them in the records that they get.
#pragma once

#include <algorithm>

#include "simd/element.h"

namespace qbr::gemm {

struct sizes_of_type {
  int mr, nr;                    // register block: mr rows by nr columns, one step of the depth at a time
  int unpacked_mr, unpacked_nr;  // register block of the kernels on unpacked operands
  int vector_length;             // elements in 32 bytes
  int min_m, min_n;              // below these packing does not pay
  int max_mb, max_nb;            // rows and columns of a packed block at most
};

template <class T>
constexpr sizes_of_type block_sizes{};
template <>
inline constexpr sizes_of_type block_sizes<float>{24, 2, 16, 6, 8, 12, 2, 10000, 384};
template <>
inline constexpr sizes_of_type block_sizes<double>{12, 2, 8, 6, 4, 8, 2, 5000, 192};
template <>
inline constexpr sizes_of_type block_sizes<complex<float>>{12, 1, 8, 3, 4, 8, 1, 5000, 192};
template <>
inline constexpr sizes_of_type block_sizes<complex<double>>{6, 1, 4, 3, 2, 6, 1, 2500, 96};

// Depths are alike in all types. Blocks add up one after the other, so these numbers decide the last bits of long sums.
constexpr int least_depth = 128, usual_depth = 192, largest_depth = 256;

// Two blocks of about equal depth where one would be too deep, `half` that of the first.
constexpr int block_depth(int k, int half) {
  return k <= largest_depth ? std::max(k, least_depth) : k < 2 * usual_depth ? half : usual_depth;
}
// For products, packed or not: they have the same bits.
constexpr int product_depth(int k) {
  return block_depth(k, k / 2 + k % 2);
}

// Products of less depth take so many columns at a time.
constexpr int shallow_depth = 48, shallow_nb = 24;

}  // namespace qbr::gemm
