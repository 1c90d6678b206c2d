// Copies of a matrix that turn it round its diagonal: squares that fit the registers, then single elements.
#pragma once

#include <algorithm>

#include "simd/lanes.h"

namespace qbr {

// Turns N x N units round their diagonal. A unit is an element or a pair of them; from_ld and to_ld count elements.
template <class Unit, int N, class T, class F>
QBR_INLINE void turn_square(const T* from, int from_ld, F value, T* to, int to_ld) {
  vec<Unit, N> square[N];
#pragma GCC unroll 4
  for (int i = 0; i < N; ++i) square[i] = value(load<N>((const Unit*)(from + i * from_ld)));
  transpose(square);
#pragma GCC unroll 4
  for (int i = 0; i < N; ++i) store((Unit*)(to + i * to_ld), square[i]);
}

// Calls f(line, step) for each whole square of that side. Eight steps of a few lines make whole cache lines on one side
// of the copy; square after square along the other would fetch them again each time.
template <int Side, class F>
QBR_INLINE void for_each_square(int lines, int steps, F f) {
  for (int first = 0; steps - first >= 8; first += 8)
    for (int l = 0; lines - l >= Side; l += Side)
#pragma GCC unroll 4
      for (int p = first; p < first + 8; p += Side) f(l, p);
}

// to[l + p * to_ld] := value(from[p + l * from_ld]). The last squares of a row or column overlap those before them.
template <class T, class F>
void copy_turned(int lines, int steps, const T* from, int from_ld, F value, T* to, int to_ld) {
  constexpr int side = sizeof(T) < 4 ? 1 : std::min(4, full_lanes<T>), at_once = 64 / sizeof(T);
  if (side == 1 || std::min(lines, steps) < side) {
    for (int first = 0; first < steps; first += at_once)
      for (int l = 0; l < lines; ++l)
        for (int p = first; p < std::min(first + at_once, steps); ++p)
          store(to + l + p * to_ld, value(load<1>(from + p + l * from_ld)));
    return;
  }
  if constexpr (side > 1)
    for (int first = 0; first < steps; first += at_once)
      for (int line = 0; line < lines; line += side)
        for (int step = first; step < std::min(first + at_once, steps); step += side) {
          const int l = std::min(line, lines - side), p = std::min(step, steps - side);
          turn_square<T, side>(from + p + l * from_ld, from_ld, value, to + l + p * to_ld, to_ld);
        }
}

}  // namespace qbr
