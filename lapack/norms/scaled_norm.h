// Euclidean lengths that leave the range only where the result does.
//
// Sums of products are fused unless a caller says otherwise: some single-precision routines round every step.
#pragma once

#include "blas/strided.h"

namespace qbr::lapack {

// a * b + c
template <bool Fused = true, class V>
QBR_INLINE V add_product(V a, V b, V c) {
  if constexpr (Fused) return fma(a, b, c);
  else return c + a * b;
}

// Squares added up: their sum is scale^2 * ssq.
template <class R, bool Fused = true>
struct sum_of_squares {
  R scale = 0, ssq = 1;

  QBR_INLINE void add(R value) {
    const R size = magnitude(value);
    if (size == 0) return;
    if (size > scale) {
      const R ratio = scale / size;
      ssq = add_product<Fused>(ssq * ratio, ratio, R(1));
      scale = size;
    } else {  // two infinities are equal
      const R ratio = size == scale ? 1 : size / scale;
      ssq = add_product<Fused>(ratio, ratio, ssq);
    }
  }
  QBR_INLINE void add(complex<R> value) {
    add(value.re);
    add(value.im);
  }
  QBR_INLINE R root() const { return scale * qbr::root(ssq); }
};

template <bool Fused = true, class T>
QBR_INLINE real_of<T> scaled_norm(int n, strided<const T> x) {
  sum_of_squares<real_of<T>, Fused> sum;
  for (int i = 0; i < n; ++i) sum.add(x[i]);
  return sum.root();
}

template <bool Fused = true, class R>
QBR_INLINE R hypotenuse(R x, R y) {
  x = magnitude(x), y = magnitude(y);
  const R longer = x > y ? x : y, shorter = x > y ? y : x;
  if (shorter == 0) return longer;
  const R ratio = shorter == longer ? 1 : shorter / longer;
  return longer * root(add_product<Fused>(ratio, ratio, R(1)));
}

}  // namespace qbr::lapack
