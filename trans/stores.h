// Stores of results that are too large for the cache.
#pragma once

#include "simd/halves.h"
#include "simd/unrolled.h"

namespace qbr::trans {

// A result of this size in bytes would push everything else out of the cache, and each of its lines would be read
// before it is written.
constexpr int64_t large_result = 4 << 20;
// Smaller shares of a large matrix stay in the cache.
constexpr int64_t large_share = 256 << 10;

// Whether lines so far apart push each other out of the caches, and loads wait for stores to other lines.
template <class T>
bool collide(int ld) {
  return ld * sizeof(T) % 2048 == 0;
}

// Vectors need a boundary of 32 bytes; single elements are stored as usual. An _mm_sfence() belongs behind the last
// one.
template <class T, class V>
QBR_INLINE void store_past_cache(T* p, V v) {
  if constexpr (sizeof(V) < 32) store(p, v);
  else if constexpr (is_complex<T>) _mm256_stream_ps((float*)p, (__m256)v.parts);
  else _mm256_stream_ps((float*)p, (__m256)v);
}

template <class T>
QBR_INLINE auto usual_stores(T* b, int ldb) {
  return [=](auto, int j, int i, auto v) QBR_ALWAYS_INLINE { store(b + j * ldb + i, v); };
}

// Calls copy(first, end, put) for runs of positions in all lines of the result. Where stores past the cache pay, lines
// begin on the same place of a cache line, and a first run ends at its boundary.
template <class T, class Copy>
QBR_INLINE void with_stores(int lines, int length, T* b, int ldb, Copy copy) {
  const int head = int(-reinterpret_cast<uintptr_t>(b) % 64 / sizeof(T));
  const bool past_cache = int64_t(lines) * ldb * int(sizeof(T)) >= large_result &&
                          int64_t(lines) * length * int(sizeof(T)) >= large_share && ldb * sizeof(T) % 64 == 0 &&
                          reinterpret_cast<uintptr_t>(b) % sizeof(T) == 0 && head < length;
  if (!past_cache) return copy(0, length, usual_stores(b, ldb));
  if (head) copy(0, head, usual_stores(b, ldb));
  copy(head, length, [=](auto, int j, int i, auto v) QBR_ALWAYS_INLINE { store_past_cache(b + j * ldb + i, v); });
  _mm_sfence();
}

}  // namespace qbr::trans
