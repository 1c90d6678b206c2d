// Copies of a matrix that turn it round its diagonal: squares that fit the registers, then single elements.
#pragma once

#include "simd/turned.h"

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

// to[l + p * to_ld] := value(from[p + l * from_ld])
template <class T, class F>
void copy_turned(int lines, int steps, const T* from, int from_ld, F value, T* to, int to_ld) {
  turned<T>(
      lines, steps,
      [=](auto lanes, int l, int p)
          QBR_ALWAYS_INLINE { return value(load_halves<lanes>(from + p + l * from_ld, half_lanes<T> * from_ld)); },
      [=](auto, int p, int l, auto v) QBR_ALWAYS_INLINE { store(to + l + p * to_ld, v); });
}

template <class T>
QBR_INLINE void copy_turned(int lines, int steps, const T* from, int from_ld, T* to, int to_ld) {
  copy_turned(
      lines, steps, from, from_ld, [](auto v) QBR_ALWAYS_INLINE { return v; }, to, to_ld);
}

}  // namespace qbr
