// Vectors whose halves come from two lines. A square that is loaded so is turned without exchanges between the halves.
#pragma once

#include "simd/complex.h"

namespace qbr {

// Elements in half a vector.
template <class T>
constexpr int half_lanes = 16 / sizeof(T);

// Half a vector from p on, the other half from `step` elements further. Fewer lanes: what lies at p.
template <int N, class T>
QBR_INLINE vec<T, N> load_halves(const T* p, int step) {
  if constexpr (N <= half_lanes<T>) return load<N>(p);
  else {
    using R = real_of<T>;
    auto both = join(load<half_lanes<R>>((const R*)p), load<half_lanes<R>>((const R*)(p + step)));
    if constexpr (is_complex<T>) return {both};
    else return both;
  }
}

// Turns the squares in both halves round their diagonals, or the only one in vectors of half the size.
template <class V, int N>
QBR_INLINE void turn_halves(V (&v)[N]) {
  using T = scalar_of<V>;
  static_assert(N == half_lanes<T>);
  if constexpr (!is_complex<T>) transpose(v);
  else if constexpr (N > 1) {  // a pair of floats moves as one double
    vec<double, lanes_of<V>> pairs[N];
#pragma GCC unroll 2
    for (int k = 0; k < N; ++k) pairs[k] = (vec<double, lanes_of<V>>)v[k].parts;
    transpose(pairs);
#pragma GCC unroll 2
    for (int k = 0; k < N; ++k) v[k].parts = (decltype(v[k].parts))pairs[k];
  }
}

}  // namespace qbr
