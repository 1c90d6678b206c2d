// Where the first cache cannot keep what it has room for.
#pragma once

#include <algorithm>
#include <bit>

#include "simd/vector.h"

namespace qbr {

// How many lines of the cache stay there that lie `step` elements apart. It has `places` for those whose distance is a
// multiple of 4096 bytes, twice as many for half of that, and so on: processors have 8 or 12.
template <class T>
QBR_INLINE constexpr int lines_kept(int step, int places = 8) {
  return places << (12 - std::clamp(std::countr_zero(step * unsigned(sizeof(T))), 6, 12));
}

}  // namespace qbr
