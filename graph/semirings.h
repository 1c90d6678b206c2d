// What an element of x adds to one of y, by way of a matrix value or, with a pattern alone, without.
#pragma once

#include "graph/values.h"

namespace qbr::graph {

struct plus_times {
  static constexpr i32 none = 0;  // of a row without entries
  template <class T, class V>
  QBR_INLINE static T add(T y, V x, V a) {
    if constexpr (std::is_same_v<T, fp32> && std::is_same_v<V, fp32>) return fma(x, a, y);
    else return plus(y, as<T>(times(x, a)));
  }
  // In the wider type of both: floats meet an integer sum before they lose their fraction.
  template <class T, class V>
  QBR_INLINE static T add(T y, V x) {
    if constexpr (std::is_floating_point_v<V> && !(std::is_same_v<T, fp32> && std::is_same_v<V, fp32>))
      return as<T>(V(y) + x);
    else return plus(y, as<T>(x));
  }
};

struct min_plus {
  static constexpr i32 none = INT32_MAX;
  template <class V>
  QBR_INLINE static i32 add(i32 y, V x, V a) {
    return add(y, plus(as<i32>(x), as<i32>(a)));
  }
  template <class V>
  QBR_INLINE static i32 add(i32 y, V x) {
    const i32 term = as<i32>(x);
    return term < y ? term : y;
  }
};

}  // namespace qbr::graph
