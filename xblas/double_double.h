// Numbers of about 106 binary digits: the sum of two doubles, of which the second is at most half a unit in the last
// place of the first. V is double or a vector of them; each lane has the bits of the single number.
#pragma once

#include "simd/complex.h"

namespace qbr::xblas {

template <class V>
struct double_double {
  V head, tail;
};

namespace detail {
// a + b and what its rounding lost.
template <class V>
QBR_INLINE double_double<V> exact_sum(V a, V b) {
  V sum = a + b, of_b = sum - a;
  return {sum, (b - of_b) + (a - (sum - of_b))};
}
// The same where a is not the smaller one.
template <class V>
QBR_INLINE double_double<V> ordered_sum(V a, V b) {
  V sum = a + b;
  return {sum, b - (sum - a)};
}
}  // namespace detail

template <class V>
QBR_INLINE double_double<V> operator+(double_double<V> a, double_double<V> b) {
  auto heads = detail::exact_sum(a.head, b.head), tails = detail::exact_sum(a.tail, b.tail);
  auto sum = detail::ordered_sum(heads.head, heads.tail + tails.head);
  return detail::ordered_sum(sum.head, tails.tail + sum.tail);
}
template <class V>
QBR_INLINE double_double<V> operator+(double_double<V> a, V b) {
  auto heads = detail::exact_sum(a.head, b);
  auto sum = detail::ordered_sum(heads.head, heads.tail + a.tail);
  return detail::ordered_sum(sum.head, sum.tail);
}
template <class V>
QBR_INLINE double_double<V> operator-(double_double<V> a, double_double<V> b) {
  return a + double_double<V>{-b.head, -b.tail};
}

// a * b, nothing lost.
template <class V>
QBR_INLINE double_double<V> exact_product(V a, V b) {
  V p = a * b;
  return {p, fma(a, b, -p)};
}
template <class V>
QBR_INLINE complex<double_double<V>> exact_product(complex<V> a, complex<V> b) {
  return {exact_product(a.re, b.re) - exact_product(a.im, b.im), exact_product(a.re, b.im) + exact_product(a.im, b.re)};
}

// The same where a and b hold no more digits than floats.
template <class V>
QBR_INLINE V exact_short_product(V a, V b) {
  return a * b;
}
template <class V>
QBR_INLINE complex<double_double<V>> exact_short_product(complex<V> a, complex<V> b) {
  return {detail::exact_sum(a.re * b.re, -(a.im * b.im)), detail::exact_sum(a.re * b.im, a.im * b.re)};
}

using qbr::product;
template <class V>
QBR_INLINE double_double<V> product(double_double<V> a, V b) {
  auto heads = exact_product(a.head, b);
  auto sum = detail::ordered_sum(heads.head, a.tail * b);
  return detail::ordered_sum(sum.head, sum.tail + heads.tail);
}
template <class V>
QBR_INLINE complex<double_double<V>> product(complex<double_double<V>> a, complex<V> b) {
  return {product(a.re, b.re) - product(a.im, b.im), product(a.im, b.re) + product(a.re, b.im)};
}

}  // namespace qbr::xblas
