// Elementary steps that factorizations and solves share.
#pragma once

#include "blas/column_updates.h"

namespace qbr::lapack {

// sum + a * x with the split of `scaled`: fused for real numbers, the product of complex ones rounded first.
template <class V>
QBR_INLINE V add_scaled(V a, V x, V sum) {
  if constexpr (is_complex<scalar_of<V>>) return sum + scaled(a, x);
  else return fma(a, x, sum);
}

// The same as subtract_product with the split of `scaled`: of a in single precision, of x in double.
template <class V>
QBR_INLINE V subtract_scaled(V a, V x, V y) {
  if constexpr (is_complex<scalar_of<V>>) return y - scaled(a, x);
  else return fnma(a, x, y);
}

// One factor for all lanes.
template <class V>
requires(lanes_of<V> > 1) QBR_INLINE V add_scaled(scalar_of<V> a, V x, V sum) {
  return add_scaled(broadcast<lanes_of<V>>(a), x, sum);
}
template <class V>
requires(lanes_of<V> > 1) QBR_INLINE V subtract_scaled(scalar_of<V> a, V x, V y) {
  return subtract_scaled(broadcast<lanes_of<V>>(a), x, y);
}

// x / pivot. Complex elements do not leave the range early, and a zero pivot makes them NaN.
template <class T>
QBR_INLINE T divided(T x, T pivot) {
  if constexpr (std::is_same_v<T, complex<double>>) return quotient_by_reciprocal(x, pivot);
  else return quotient(x, pivot);
}

template <class T>
QBR_INLINE T reciprocal(T pivot) {
  return divided(element<T>(1), pivot);
}

// What pivots are compared by; for complex elements in the lanes of both parts.
template <class V>
QBR_INLINE auto size_of(V x) {
  if constexpr (!is_complex<scalar_of<V>>) return magnitude(x);
  else if constexpr (lanes_of<V> == 1) return magnitude(x.re) + magnitude(x.im);
  else return magnitude(x.parts) + magnitude(detail::swapped_parts(x.parts));
}

}  // namespace qbr::lapack
