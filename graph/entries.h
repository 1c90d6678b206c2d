// Several entries of a row at once.
#pragma once

#include "graph/values.h"
#include "simd/lanes.h"

namespace qbr::graph {

template <class V>
constexpr bool is_byte = sizeof(V) == 1;
// Lane l is x at the place that entry i + l names. Bytes become integers, of long integers the lower halves are taken.
template <int N, class V>
QBR_INLINE auto gather(const V* x, places columns, int i) {
  if constexpr (N == 1) return x[columns[i]];
  else {
    using E = std::conditional_t<std::is_integral_v<V>, i32, V>;
    return [=]<int... L>(std::integer_sequence<int, L...>) QBR_ALWAYS_INLINE {
      return vec<E, N>{E(x[columns[i + L]])...};
    }
    (std::make_integer_sequence<int, N>{});
  }
}
template <int N, class V>
QBR_INLINE auto stored(const V* values, int i) {
  if constexpr (N == 1) return values[i];
  else if constexpr (is_byte<V>) {
    if constexpr (N == 8) return (vec<i32, 8>)_mm256_cvtepu8_epi32(_mm_loadl_epi64((const __m128i*)(values + i)));
    else return (vec<i32, 4>)_mm_cvtepu8_epi32(_mm_loadu_si32(values + i));
  } else if constexpr (std::is_same_v<V, i64>) {
    return [=]<int... L>(std::integer_sequence<int, L...>) QBR_ALWAYS_INLINE {
      return vec<i32, N>{i32(values[i + L])...};
    }
    (std::make_integer_sequence<int, N>{});
  } else return load<N>(values + i);
}

// `as` for vectors of 4-byte lanes and for four doubles.
template <class T, class W>
QBR_INLINE auto all_as(W v) {
  using V = scalar_of<W>;
  if constexpr (lanes_of<W> == 1) return as<T>(v);
  else if constexpr (std::is_same_v<T, V>) return v;
  else if constexpr (std::is_same_v<V, i32>) {
    if constexpr (sizeof(W) == 32) return (vec<fp32, 8>)_mm256_cvtepi32_ps((__m256i)v);
    else return (vec<fp32, 4>)_mm_cvtepi32_ps((__m128i)v);
  } else if constexpr (std::is_same_v<V, fp32>) return (vec<i32, 8>)_mm256_cvttps_epi32((__m256)v);
  else if constexpr (std::is_same_v<T, fp32>) return (vec<fp32, 4>)_mm256_cvtpd_ps((__m256d)v);
  else return (vec<i32, 4>)_mm256_cvttpd_epi32((__m256d)v);
}

// f of N entries; doubles go in fours.
template <class V, int N, class F>
QBR_INLINE auto in_fours(int i, F f) {
  if constexpr (std::is_same_v<V, fp64> && N == 8) return join(f(lane_count<4>{}, i), f(lane_count<4>{}, i + 4));
  else return f(lane_count<N>{}, i);
}

}  // namespace qbr::graph
