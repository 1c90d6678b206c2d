// Vectors as callers pass them: a first element and a step.
#pragma once

#include "simd/complex.h"

namespace qbr {

template <class T>
struct strided {
  T* first;  // the logically first element, whatever the sign of the step
  int step;

  strided(T* first, int step) : first(first), step(step) {}
  // From an array of n elements at p: with a negative step the walk starts at the far end.
  strided(T* p, int n, int step) : first(step < 0 && n > 0 ? p + (1 - n) * step : p), step(step) {}
  // Read access to what may also be written.
  template <class U, class = std::enable_if_t<std::is_same_v<const U, T> && !std::is_const_v<U>>>
  strided(strided<U> other) : first(other.first), step(other.step) {}

  bool contiguous() const { return step == 1; }
  T& operator[](int i) const { return first[i * step]; }
  strided from(int i) const { return {first + i * step, step}; }
  // The same n elements, those with the lowest address first.
  strided upwards(int n) const { return step < 0 && n > 0 ? strided(first + (n - 1) * step, -step) : *this; }
};

// Elements i, i + 1, ... of the vector, as many as there are lanes.
template <int N, class T>
QBR_INLINE vec<std::remove_const_t<T>, N> load(strided<T> x, int i) {
  return load_strided<N>(const_cast<const std::remove_const_t<T>*>(x.first) + i * x.step, x.step);
}
template <class T, class V>
QBR_INLINE void store(strided<T> x, int i, V v) {
  store_strided(x.first + i * x.step, x.step, v);
}

}  // namespace qbr
