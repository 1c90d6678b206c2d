// The letters of a graph kernel's name, and the arrays that they describe.
#pragma once

#include "frame/export.h"
#include "simd/unrolled.h"
#include "simd/vector.h"

namespace qbr::graph {

// A name ends in the types of row starts, of indices and of values: .._def_i64_i32_fp32_avx2. A boolean is a byte that
// counts with its whole value, 0 to 255.
using bl = uint8_t;
using fp32 = float;
using fp64 = double;
using i32 = int32_t;
using i64 = int64_t;

// Values that are only moved have one type a size.
template <class V>
using moved = std::conditional_t<sizeof(V) == 8, i64, std::conditional_t<sizeof(V) == 4, i32, bl>>;

#define QBR_GRAPH_OF_VALUES(M, R, C) M(R, C, bl) M(R, C, fp32) M(R, C, fp64) M(R, C, i32) M(R, C, i64)
#define QBR_GRAPH_OF_TYPES(M)      \
  QBR_GRAPH_OF_VALUES(M, i32, i32) \
  QBR_GRAPH_OF_VALUES(M, i32, i64) QBR_GRAPH_OF_VALUES(M, i64, i32) QBR_GRAPH_OF_VALUES(M, i64, i64)
#define QBR_GRAPH_NAME(name, R, C, V) qbr_graph_##name##_def_##R##_##C##_##V##_avx2

// Row starts or indices of 4 or 8 bytes. They count what lies in memory, so in a 32-bit process the lower half of a
// 64-bit one says it all.
struct places {
  const i32* lower;
  int step;
  template <class I>
  places(const I* first) : lower(reinterpret_cast<const i32*>(first)), step(sizeof(I) / 4) {}
  QBR_INLINE i32 operator[](int i) const { return load<1>(lower + i * step); }
  QBR_INLINE int between(int i) const { return int(unsigned((*this)[i + 1]) - unsigned((*this)[i])); }
};

// Calls line(k, e, count) for each row or column of a part: its number and its entries, which lie one behind the other.
// Its starts may count from anywhere.
template <class Line>
QBR_INLINE int for_each_line(i64 begin, i64 end, places starts, Line line) {
  i64 n = end - begin;
  for (int k = 0, e = 0; k < n; ++k) {
    int count = starts.between(k);
    if (count < 0) count = 0;
    line(k, e, count);
    e += count;
  }
  return 0;
}

}  // namespace qbr::graph
