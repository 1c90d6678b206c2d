// Complex elements, one at a time or several in a vector, with the same operations on both.
//
// A complex product has two forms. They differ in the last bit of the imaginary part, so each caller names the factor
// whose parts are split:
//   product(split, whole):  re = fma(split.re, whole.re, -(split.im * whole.im))
//                           im = fma(split.re, whole.im,   split.im * whole.re)
// with the inner products rounded first.
//
// `complex<V>` over a vector type V holds real and imaginary parts in vectors of their own and works like one number.
#pragma once

#include "simd/complex_vector.h"

namespace qbr {

namespace detail {
// a * b, with c subtracted in the real lanes and added in the imaginary ones, rounded once.
template <class P>
QBR_INLINE P fma_subtract_add(P a, P b, P c) {
  if constexpr (std::is_same_v<P, vec<float, 4>>) return (P)_mm_fmaddsub_ps((__m128)a, (__m128)b, (__m128)c);
  else if constexpr (std::is_same_v<P, vec<double, 2>>) return (P)_mm_fmaddsub_pd((__m128d)a, (__m128d)b, (__m128d)c);
  else if constexpr (std::is_same_v<P, vec<float, 8>>) return (P)_mm256_fmaddsub_ps((__m256)a, (__m256)b, (__m256)c);
  else return (P)_mm256_fmaddsub_pd((__m256d)a, (__m256d)b, (__m256d)c);
}
// The other way round: added in the real lanes and subtracted in the imaginary ones.
template <class P>
QBR_INLINE P fma_add_subtract(P a, P b, P c) {
  if constexpr (std::is_same_v<P, vec<float, 4>>) return (P)_mm_fmsubadd_ps((__m128)a, (__m128)b, (__m128)c);
  else if constexpr (std::is_same_v<P, vec<double, 2>>) return (P)_mm_fmsubadd_pd((__m128d)a, (__m128d)b, (__m128d)c);
  else if constexpr (std::is_same_v<P, vec<float, 8>>) return (P)_mm256_fmsubadd_ps((__m256)a, (__m256)b, (__m256)c);
  else return (P)_mm256_fmsubadd_pd((__m256d)a, (__m256d)b, (__m256d)c);
}
}  // namespace detail

template <class R>
QBR_INLINE complex<R> operator+(complex<R> a, complex<R> b) {
  return {a.re + b.re, a.im + b.im};
}
template <class R>
QBR_INLINE complex<R> operator-(complex<R> a, complex<R> b) {
  return {a.re - b.re, a.im - b.im};
}
template <class R>
QBR_INLINE complex<R> operator-(complex<R> a) {
  return {-a.re, -a.im};
}
template <class R, int N>
QBR_INLINE complexes<R, N> operator+(complexes<R, N> a, complexes<R, N> b) {
  return {a.parts + b.parts};
}
template <class R, int N>
QBR_INLINE complexes<R, N> operator-(complexes<R, N> a, complexes<R, N> b) {
  return {a.parts - b.parts};
}
template <class R, int N>
QBR_INLINE complexes<R, N> operator-(complexes<R, N> a) {
  return {-a.parts};
}

// A real factor on both parts.
template <class R>
QBR_INLINE complex<R> operator*(std::type_identity_t<R> factor, complex<R> a) {
  return {factor * a.re, factor * a.im};
}
template <class R, int N>
QBR_INLINE complexes<R, N> operator*(std::type_identity_t<R> factor, complexes<R, N> a) {
  return {broadcast<2 * N>(factor) * a.parts};
}

// A real divisor under both parts.
template <class R>
QBR_INLINE complex<R> operator/(complex<R> a, std::type_identity_t<R> divisor) {
  return {a.re / divisor, a.im / divisor};
}

// Flips the sign of the imaginary part, also that of a zero or a NaN.
template <class R>
QBR_INLINE complex<R> conj(complex<R> a) {
  return {a.re, -a.im};
}
template <class R, int N>
QBR_INLINE complexes<R, N> conj(complexes<R, N> a) {
  return {flip_sign(a.parts, detail::alternate<vec<R, 2 * N>>(0, -R(0)))};
}
// Flips the sign of each part where that of `sign` is negative: with 0 - 0i it conjugates.
template <class R, int N>
QBR_INLINE complexes<R, N> flip_sign(complexes<R, N> v, complexes<R, N> sign) {
  return {flip_sign(v.parts, sign.parts)};
}
// So that one template serves real elements too.
template <class V>
requires(!is_complex<scalar_of<V>>) QBR_INLINE V conj(V a) {
  return a;
}

// i * a, exactly: the parts change places and the new real part its sign.
template <class R>
QBR_INLINE complex<R> times_i(complex<R> a) {
  return {-a.im, a.re};
}
template <class R, int N>
QBR_INLINE complexes<R, N> times_i(complexes<R, N> a) {
  return {flip_sign(detail::swapped_parts(a.parts), detail::alternate<vec<R, 2 * N>>(-R(0), 0))};
}

// (im, re)
template <class R, int N>
QBR_INLINE complexes<R, N> swap_parts(complexes<R, N> a) {
  return {detail::swapped_parts(a.parts)};
}

// The product of two complex numbers; see the head of this file.
template <class R>
QBR_INLINE complex<R> product(complex<R> split, complex<R> whole) {
  return {fms(split.re, whole.re, split.im * whole.im), fma(split.re, whole.im, split.im * whole.re)};
}
template <class R, int N>
QBR_INLINE complexes<R, N> product(complexes<R, N> split, complexes<R, N> whole) {
  return {detail::fma_subtract_add(detail::real_parts(split.parts), whole.parts,
                                   detail::imaginary_parts(split.parts) * detail::swapped_parts(whole.parts))};
}

// product(conj(split), whole) and product(split, conj(whole)), in vectors without a step that conjugates.
template <class R>
QBR_INLINE complex<R> conj_product(complex<R> split, complex<R> whole) {
  return product(conj(split), whole);
}
template <class R, int N>
QBR_INLINE complexes<R, N> conj_product(complexes<R, N> split, complexes<R, N> whole) {
  return {detail::fma_add_subtract(detail::real_parts(split.parts), whole.parts,
                                   detail::imaginary_parts(split.parts) * detail::swapped_parts(whole.parts))};
}
template <class R>
QBR_INLINE complex<R> product_conj(complex<R> split, complex<R> whole) {
  return product(split, conj(whole));
}
template <class R, int N>
QBR_INLINE complexes<R, N> product_conj(complexes<R, N> split, complexes<R, N> whole) {
  // The sign goes to the split factor, which a loop often keeps while the other one changes.
  auto re = flip_sign(detail::real_parts(split.parts), detail::alternate<vec<R, 2 * N>>(0, -R(0)));
  return {fma(re, whole.parts, detail::imaginary_parts(split.parts) * detail::swapped_parts(whole.parts))};
}

// So that one template serves real elements too.
template <class V>
requires(!is_complex<scalar_of<V>>) QBR_INLINE V product(V a, V x) {
  return a * x;
}

// A column or vector times one number, as nearly every kernel forms it: single precision splits the factor, double
// precision the element.
template <class C>
QBR_INLINE C scaled(C factor, C element) {
  if constexpr (!is_complex<scalar_of<C>>) return factor * element;
  else if constexpr (std::is_same_v<scalar_of<real_of<scalar_of<C>>>, float>) return product(factor, element);
  else return product(element, factor);
}
template <class V>
requires(lanes_of<V> > 1) QBR_INLINE V scaled(scalar_of<V> factor, V elements) {
  return scaled(broadcast<lanes_of<V>>(factor), elements);
}
// A real factor on both parts.
template <class V>
requires(is_complex<scalar_of<V>>) QBR_INLINE V scaled(real_of<scalar_of<V>> factor, V elements) {
  return factor * elements;
}

// sum + a * x with the split of `scaled`: fused for real numbers, the product of complex ones rounded first.
template <class V>
QBR_INLINE V add_scaled(V a, V x, V sum) {
  if constexpr (is_complex<scalar_of<V>>) return sum + scaled(a, x);
  else return fma(a, x, sum);
}

// sum - a * x likewise.
template <class V>
QBR_INLINE V subtract_scaled(V a, V x, V sum) {
  if constexpr (is_complex<scalar_of<V>>) return sum - scaled(a, x);
  else return fnma(a, x, sum);
}

// sum + a * x and sum - a * x where a is split in both precisions.
template <class V>
QBR_INLINE V add_product(V a, V x, V sum) {
  if constexpr (is_complex<scalar_of<V>>) return sum + product(a, x);
  else return fma(a, x, sum);
}
template <class V>
QBR_INLINE V subtract_product(V a, V x, V sum) {
  if constexpr (is_complex<scalar_of<V>>) return sum - product(a, x);
  else return fnma(a, x, sum);
}

// One factor for all lanes.
template <class V>
requires(lanes_of<V> > 1) QBR_INLINE V add_scaled(scalar_of<V> a, V x, V sum) {
  return add_scaled(broadcast<lanes_of<V>>(a), x, sum);
}
template <class V>
requires(lanes_of<V> > 1) QBR_INLINE V subtract_scaled(scalar_of<V> a, V x, V sum) {
  return subtract_scaled(broadcast<lanes_of<V>>(a), x, sum);
}

// The product with every step rounded.
template <class R>
QBR_INLINE complex<R> rounded_product(complex<R> a, complex<R> x) {
  return {a.re * x.re - a.im * x.im, a.re * x.im + a.im * x.re};
}
template <class R, int N>
QBR_INLINE complexes<R, N> rounded_product(complexes<R, N> a, complexes<R, N> x) {
  auto crossed = detail::imaginary_parts(a.parts) * detail::swapped_parts(x.parts);
  return {detail::real_parts(a.parts) * x.parts + flip_sign(crossed, detail::alternate<vec<R, 2 * N>>(-R(0), 0))};
}
template <class V>
requires(!is_complex<scalar_of<V>>) QBR_INLINE V rounded_product(V a, V x) {
  return a * x;
}

// a * x + y in two fused steps a part: first with the real part of a, then with its imaginary part.
template <class R>
QBR_INLINE complex<R> multiply_add(complex<R> a, complex<R> x, complex<R> y) {
  return {fma(-a.im, x.im, fma(a.re, x.re, y.re)), fma(a.im, x.re, fma(a.re, x.im, y.im))};
}
template <class R, int N>
QBR_INLINE complexes<R, N> multiply_add(complexes<R, N> a, complexes<R, N> x, complexes<R, N> y) {
  auto turned = flip_sign(detail::imaginary_parts(a.parts), detail::alternate<vec<R, 2 * N>>(-R(0), 0));
  return {fma(turned, detail::swapped_parts(x.parts), fma(detail::real_parts(a.parts), x.parts, y.parts))};
}
template <class V>
requires(!is_complex<scalar_of<V>>) QBR_INLINE V multiply_add(V a, V x, V y) {
  return fma(a, x, y);
}
template <class V>
requires(lanes_of<V> > 1) QBR_INLINE V multiply_add(scalar_of<V> a, V x, V y) {
  return multiply_add(broadcast<lanes_of<V>>(a), x, y);
}
// A real factor: one fused step a part.
template <class R>
QBR_INLINE complex<R> multiply_add(std::type_identity_t<R> a, complex<R> x, complex<R> y) {
  return {fma(a, x.re, y.re), fma(a, x.im, y.im)};
}
template <class R, int N>
QBR_INLINE complexes<R, N> multiply_add(std::type_identity_t<R> a, complexes<R, N> x, complexes<R, N> y) {
  return {fma(a, x.parts, y.parts)};
}

// The upper half of the elements added to the lower half.
template <class R, int N>
QBR_INLINE vec<complex<R>, N / 2> fold(complexes<R, N> v) {
  if constexpr (sizeof v == 16) return {v.parts[0] + v.parts[2], v.parts[1] + v.parts[3]};
  else {
    auto parts = lower_half(v.parts) + upper_half(v.parts);
    if constexpr (N == 2) return {parts[0], parts[1]};
    else return {parts};
  }
}
template <class R>
QBR_INLINE complex<R> sum_halves(complex<R> v) {
  return v;
}
template <class R, int N>
QBR_INLINE complex<R> sum_halves(complexes<R, N> v) {
  return sum_halves(fold(v));
}

// |a|, for complex elements |re| + |im|. In a vector the sum stands in the lanes of both parts.
template <class V>
QBR_INLINE V size_of(V a) {
  return magnitude(a);
}
template <class R>
QBR_INLINE R size_of(complex<R> a) {
  return magnitude(a.re) + magnitude(a.im);
}
template <class R, int N>
QBR_INLINE vec<R, 2 * N> size_of(complexes<R, N> a) {
  auto parts = magnitude(a.parts);
  return parts + detail::swapped_parts(parts);
}

// |a|, formed in the wider type and rounded once.
template <class R>
QBR_INLINE R modulus(complex<R> a) {
  wider<R> re = a.re, im = a.im, square = re * re + im * im;
  if constexpr (std::is_same_v<R, float>) return R(__builtin_sqrt(square));
  else return R(__builtin_sqrtl(square));
}

template <class V>
requires(!is_complex<scalar_of<V>>) QBR_INLINE V modulus(V a) {
  return magnitude(a);
}

// p / q as (p * conj q) / |q|^2 in the wider type, each part rounded once. Nothing is scaled and no zero is looked for.
template <class R>
QBR_INLINE complex<R> quotient(complex<R> p, complex<R> q) {
  wider<R> a = p.re, b = p.im, c = q.re, d = q.im, square = c * c + d * d;
  return {R((a * c + b * d) / square), R((b * c - a * d) / square)};
}
template <class V>
requires(!is_complex<scalar_of<V>>) QBR_INLINE V quotient(V p, V q) {
  return p / q;
}
// The same with both parts times 1 / |q|^2 in place of the two divisions; the last bit can differ.
template <class R>
QBR_INLINE complex<R> quotient_by_reciprocal(complex<R> p, complex<R> q) {
  wider<R> a = p.re, b = p.im, c = q.re, d = q.im, inverse = 1 / (c * c + d * d);
  return {R((a * c + b * d) * inverse), R((b * c - a * d) * inverse)};
}

// What solves divide by their pivots with. A zero pivot makes complex elements NaN.
template <class T>
QBR_INLINE T divided(T x, T pivot) {
  if constexpr (std::is_same_v<T, complex<double>>) return quotient_by_reciprocal(x, pivot);
  else return quotient(x, pivot);
}

}  // namespace qbr
