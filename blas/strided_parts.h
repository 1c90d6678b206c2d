// Complex elements at equal distances, with their real and imaginary parts in vectors of their own. The lanes have an
// order that only these two functions know.
#pragma once

#include "simd/complex.h"

namespace qbr {

template <int N, class R>
QBR_INLINE complex<vec<R, N>> load_parts_strided(const complex<R>* p, int step) {
  const auto a = load_strided<N / 2>(p, step).parts, b = load_strided<N / 2>(p + N / 2 * step, step).parts;
  if constexpr (N == 4) return {__builtin_shufflevector(a, b, 0, 4, 2, 6), __builtin_shufflevector(a, b, 1, 5, 3, 7)};
  else
    return {__builtin_shufflevector(a, b, 0, 2, 8, 10, 4, 6, 12, 14),
            __builtin_shufflevector(a, b, 1, 3, 9, 11, 5, 7, 13, 15)};
}

template <class R, class V>
QBR_INLINE void store_parts_strided(complex<R>* p, int step, complex<V> v) {
  constexpr int half = lanes_of<V> / 2;
  complexes<R, half> a, b;
  if constexpr (half == 2)
    a = {__builtin_shufflevector(v.re, v.im, 0, 4, 2, 6)}, b = {__builtin_shufflevector(v.re, v.im, 1, 5, 3, 7)};
  else
    a = {__builtin_shufflevector(v.re, v.im, 0, 8, 1, 9, 4, 12, 5, 13)},
    b = {__builtin_shufflevector(v.re, v.im, 2, 10, 3, 11, 6, 14, 7, 15)};
  store_strided(p, step, a);
  store_strided(p + half * step, step, b);
}

}  // namespace qbr
