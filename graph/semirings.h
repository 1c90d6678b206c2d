// The semirings of all products: `add` gives a result its next term. This has two values or, where one side is a
// pattern alone, that of the other.
//
// Products of two matrices begin each result with its `first` term, and read no values that the semiring doesn't take.
#pragma once

#include "graph/values.h"

namespace qbr::graph {

struct plus_times {
  static constexpr i32 none = 0;  // of a row without entries
  static constexpr bool takes_a = true, takes_b = true;
  template <class T>
  QBR_INLINE static T first(T a, T b) {
    return times(a, b);
  }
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

// The last term is the result.
struct any_times {
  template <class T, class V>
  QBR_INLINE static T add(T, V x, V a) {
    return as<T>(times(x, a));
  }
  template <class T, class V>
  QBR_INLINE static T add(T, V x) {
    return as<T>(x);
  }
};

struct plus_first {
  static constexpr bool takes_a = true, takes_b = false;
  template <class T>
  QBR_INLINE static T first(T a, T) {
    return a;
  }
  template <class T>
  QBR_INLINE static T add(T c, T a, T) {
    return sum_in_order(a, c);
  }
};

struct plus_second {
  static constexpr bool takes_a = false, takes_b = true;
  template <class T>
  QBR_INLINE static T first(T, T b) {
    return b;
  }
  template <class T>
  QBR_INLINE static T add(T c, T, T b) {
    return sum_in_order(b, c);
  }
};

struct any_pair {
  static constexpr bool takes_a = false, takes_b = false;
  template <class T>
  QBR_INLINE static T first(T, T) {
    return 1;
  }
  template <class T>
  QBR_INLINE static T add(T c, T, T) {
    return c;
  }
};

}  // namespace qbr::graph
