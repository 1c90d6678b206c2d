// Vectors whose elements lie far apart, like a row of a matrix.
#pragma once

#include <algorithm>

#include "blas/level1/level1.h"
#include "frame/core.h"

namespace qbr::level2 {

// The first cache has no more than this, and no more places for any one line.
constexpr int cache_size = 64 << 10, cache_line = 64, places = 16;

// Whether elements may share few lines of the cache, as they do a power of two apart: whatever walks over them again
// and again would fetch them each time.
template <class T>
QBR_INLINE bool far_apart(int n, strided<T> x) {
  constexpr int few = cache_line / sizeof(T);
  return (x.step >= few || x.step <= -few) && n > places;
}

// If they do, calls run(copy), writes the copy back and returns true. Ask far_apart first: others then need not even
// put together what `run` captures.
template <class T, class F>
[[gnu::cold, gnu::noinline]] bool done_nearby(int n, strided<T> x, const F& run) {
  const uint32_t step = x.step * sizeof(T);
  if (uint64_t(n) * std::max<uint32_t>(step & -step, cache_line) <= cache_size) return false;
  using element = std::remove_const_t<T>;
  const core::buffer<element> memory(2 * uint64_t(n));
  if (!memory) return false;
  const strided<element> near(memory, 2);  // steps of 1 would change the order of sums
  copy<element>(n, x, near);
  run(near);
  if constexpr (!std::is_const_v<T>) copy<element>(n, near, x);
  return true;
}

}  // namespace qbr::level2
