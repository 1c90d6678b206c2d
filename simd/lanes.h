// What happens between the lanes of a vector: halves, orders, sums, transposed squares.
#pragma once

#include "simd/vector.h"

namespace qbr {

template <class V>
QBR_INLINE V reverse(V v) {
  constexpr int n = lanes_of<V>;
  if constexpr (n == 1) return v;
  else if constexpr (n == 2) return __builtin_shufflevector(v, v, 1, 0);
  else if constexpr (n == 4) return __builtin_shufflevector(v, v, 3, 2, 1, 0);
  else return __builtin_shufflevector(v, v, 7, 6, 5, 4, 3, 2, 1, 0);
}

namespace detail {
// Lanes First, First + Step .. of (lower, upper).
template <int First, int Step, class V, int... Lane>
QBR_INLINE V lanes_of_both(V lower, V upper, std::integer_sequence<int, Lane...>) {
  return __builtin_shufflevector(lower, upper, (First + Step * Lane)...);
}
}  // namespace detail

// As many lanes from lane `First` of (lower, upper) on; every second one from the first on.
template <int First, class V>
QBR_INLINE V window(V lower, V upper) {
  return detail::lanes_of_both<First, 1>(lower, upper, std::make_integer_sequence<int, lanes_of<V>>{});
}
template <class V>
QBR_INLINE V every_second(V lower, V upper) {
  return detail::lanes_of_both<0, 2>(lower, upper, std::make_integer_sequence<int, lanes_of<V>>{});
}

// Lanes from <= l < to; the others become +0 by selection, whatever they hold.
template <class V>
QBR_INLINE V keep_lanes(V v, int from, int to) {
  return detail::from_bits<V>(detail::bits(v) & detail::first_lanes<V>(to) & ~detail::first_lanes<V>(from));
}

template <class V>
QBR_INLINE auto lower_half(V v) {
  vec<scalar_of<V>, lanes_of<V> / 2> h;
  std::memcpy(&h, &v, sizeof h);
  return h;
}
template <class V>
QBR_INLINE auto upper_half(V v) {
  using R = scalar_of<V>;
  static_assert(sizeof(V) == 32);
  if constexpr (std::is_same_v<R, double>) return (vec<R, 2>)_mm256_extractf128_pd((__m256d)v, 1);
  else if constexpr (std::is_same_v<R, float>) return (vec<R, 4>)_mm256_extractf128_ps((__m256)v, 1);
  else return (vec<R, lanes_of<V> / 2>)_mm256_extracti128_si256((__m256i)v, 1);
}
template <class H>
QBR_INLINE auto join(H lower, H upper) {
  using V = vec<scalar_of<H>, 2 * lanes_of<H>>;
  if constexpr (std::is_integral_v<scalar_of<H>>) return (V)_mm256_set_m128i((__m128i)upper, (__m128i)lower);
  else return (V)_mm256_set_m128((__m128)upper, (__m128)lower);
}

// The upper half of the lanes added to the lower half. Four floats have no smaller vector: see sum_halves.
template <class V>
QBR_INLINE auto fold(V v) {
  if constexpr (sizeof(V) == 32) return lower_half(v) + upper_half(v);
  else {
    static_assert(lanes_of<V> == 2);
    return v[0] + v[1];
  }
}

// Folds until one lane is left: (l0+l2) + (l1+l3) for four.
template <class V>
QBR_INLINE scalar_of<V> sum_halves(V v) {
  if constexpr (lanes_of<V> == 1) return v;
  else if constexpr (std::is_same_v<V, vec<float, 4>>) return (v[0] + v[2]) + (v[1] + v[3]);
  else return sum_halves(fold(v));
}

// (l0+l1) + (l2+l3) for four lanes; ((l0+l1) + (l4+l5)) + ((l2+l3) + (l6+l7)) for eight.
template <class V>
QBR_INLINE scalar_of<V> sum_neighbours(V v) {
  if constexpr (lanes_of<V> == 1) return v;
  else if constexpr (lanes_of<V> == 8) return ((v[0] + v[1]) + (v[4] + v[5])) + ((v[2] + v[3]) + (v[6] + v[7]));
  else if constexpr (lanes_of<V> == 4) return (v[0] + v[1]) + (v[2] + v[3]);
  else return v[0] + v[1];
}

// (l0+l1) + (l2+l3) for four lanes; ((l0+l1) + (l2+l3)) + ((l4+l5) + (l6+l7)) for eight.
template <class V>
QBR_INLINE scalar_of<V> sum_pairs(V v) {
  if constexpr (lanes_of<V> == 8) return sum_neighbours(lower_half(v)) + sum_neighbours(upper_half(v));
  else return sum_neighbours(v);
}
// The same of four 32-byte vectors at once, side by side.
template <class V>
QBR_INLINE auto sum_pairs(V a, V b, V c, V d) {
  if constexpr (lanes_of<V> == 8) {
    auto ab = _mm256_hadd_ps((__m256)a, (__m256)b), cd = _mm256_hadd_ps((__m256)c, (__m256)d);
    V sums = (V)_mm256_hadd_ps(ab, cd);
    return lower_half(sums) + upper_half(sums);
  } else {
    V ab = (V)_mm256_hadd_pd((__m256d)a, (__m256d)b), cd = (V)_mm256_hadd_pd((__m256d)c, (__m256d)d);
    return join(lower_half(ab), lower_half(cd)) + join(upper_half(ab), upper_half(cd));
  }
}

namespace detail {
// In each half of 16 bytes, the lower or upper elements of a and b in turn.
template <bool Upper, class V, int... Lane>
QBR_INLINE V interleaved(V a, V b, std::integer_sequence<int, Lane...>) {
  constexpr int n = sizeof...(Lane), half = 16 / sizeof(scalar_of<V>), first = Upper ? half / 2 : 0;
  return __builtin_shufflevector(a, b, (Lane % 2 * n + Lane / half * half + first + Lane % half / 2)...);
}
// Turns the squares in the halves. Each round makes neighbours of what lies half the vectors apart.
template <int Round = 1, class V>
QBR_INLINE void transpose_halves(V* square) {
  constexpr int n = 16 / sizeof(scalar_of<V>);
  constexpr std::make_integer_sequence<int, lanes_of<V>> all_lanes;
  V turned[n];
#pragma GCC unroll 8
  for (int i = 0; i < n / 2; ++i) {
    turned[2 * i] = interleaved<false>(square[i], square[i + n / 2], all_lanes);
    turned[2 * i + 1] = interleaved<true>(square[i], square[i + n / 2], all_lanes);
  }
#pragma GCC unroll 16
  for (int i = 0; i < n; ++i) square[i] = turned[i];
  if constexpr (2 * Round < n) transpose_halves<2 * Round>(square);
}
}  // namespace detail

// Turns a square of as many vectors as each has lanes round its diagonal. With half as many 32-byte vectors, the halves
// of the lanes are two squares.
template <class V, int N>
QBR_INLINE void transpose(V (&square)[N]) {
  constexpr int half = 16 / sizeof(scalar_of<V>);
  static_assert(N == half || N == lanes_of<V>);
  detail::transpose_halves(square);
  if constexpr (N > half) {
    detail::transpose_halves(square + half);
#pragma GCC unroll 16
    for (int i = 0; i < half; ++i) {
      V lower = join(lower_half(square[i]), lower_half(square[i + half]));
      square[i + half] = join(upper_half(square[i]), upper_half(square[i + half]));
      square[i] = lower;
    }
  }
}

}  // namespace qbr
