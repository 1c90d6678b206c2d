// One walk that turns a matrix round its diagonal, whatever happens to the elements on their way.
#pragma once

#include <algorithm>

#include "simd/halves.h"
#include "simd/unrolled.h"

namespace qbr {

// put(lanes, j, i, v) for v = take(lanes, i, j), 0 <= i < lines and 0 <= j < length, each element once. `take` returns
// half a vector from position j of line i, the other half from half_lanes lines further (load_halves); `put` gets what
// lies side by side in line j of the result, from position i on. Half the lanes: only the first half; one: one element.
//
// Lines of the result are written in strips of 128 bytes, while the source is read along its own lines. Those that
// collide go by way of a block without gaps, in strips of 256 bytes: memory is slow to change between such lines.
// Elements of less than 4 bytes make squares so large that strips of them would only be long code.
template <class T, class Take, class Put>
QBR_INLINE void turned(int lines, int length, Take take, Put put, bool lines_collide = false) {
  constexpr int half = half_lanes<T>, strip = half > 4 ? 1 : 4;
  constexpr lane_count<2 * half> whole;
  auto square_to = [=](auto lanes, int i, int j, auto to) QBR_ALWAYS_INLINE {
    vec<T, lanes> v[half];
#pragma GCC unroll 16
    for (int k = 0; k < half; ++k) v[k] = take(lanes, i + k, j);
    turn_halves(v);
#pragma GCC unroll 16
    for (int k = 0; k < half; ++k) to(lanes, j + k, i, v[k]);
  };
  auto square = [=](auto lanes, int i, int j) QBR_ALWAYS_INLINE { square_to(lanes, i, j, put); };
  auto single = [=](int i, int j) QBR_ALWAYS_INLINE { put(lane_count<1>{}, j, i, take(lane_count<1>{}, i, j)); };

  const int in_squares = length - length % half;
  int i = 0;
  if (lines_collide) {
    constexpr int run = 2 * strip * whole, width = strip * whole;
    alignas(64) T block[width * run];
    for (; lines - i >= run; i += run)
      for (int first = 0; first < in_squares; first += width) {
        const int end = std::min(first + width, in_squares);
        auto place = [=, b = block](int j, int l) QBR_ALWAYS_INLINE { return b + (j - first) * run + l - i; };
        for (int l = i; l < i + run; l += whole)
          for (int j = first; j < end; j += half)
            square_to(whole, l, j, [=](auto, int p, int q, auto v) QBR_ALWAYS_INLINE { store(place(p, q), v); });
        for (int j = first; j < end; ++j)
          for (int l = i; l < i + run; l += whole) put(whole, j, l, load<whole>(place(j, l)));
      }
  }
  for (; lines - i >= strip * whole; i += strip * whole)
    for (int j = 0; j < in_squares; j += half)
#pragma GCC unroll 4
      for (int s = 0; s < strip; ++s) square(whole, i + s * whole, j);
  for (; lines - i >= whole; i += whole)
    for (int j = 0; j < in_squares; j += half) square(whole, i, j);
  if (half > 1 && lines - i >= half) {
    for (int j = 0; j < in_squares; j += half) square(lane_count<half>{}, i, j);
    i += half;
  }
  for (int j = in_squares; j < length; ++j)
    for (int l = 0; l < i; ++l) single(l, j);
  for (; i < lines; ++i)
    for (int j = 0; j < length; ++j) single(i, j);
}

}  // namespace qbr
