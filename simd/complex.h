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

#include "simd/element.h"

namespace qbr {

// N complex elements, parts interleaved as in memory. load and store of simd/vector.h serve them as they are.
template <class R, int N>
struct complexes {
  vec<R, 2 * N> parts;
};

namespace detail {
template <class R, int N>
struct vector_type<complex<R>, N> {
  using type = complexes<R, N>;
};
template <class R>
struct vector_type<complex<R>, 1> {
  using type = complex<R>;
};
template <class R, int N>
struct vector_traits<complexes<R, N>> {
  using scalar = complex<R>;
  static constexpr int lanes = N;
};

template <class P>
QBR_INLINE P swapped_parts(P v) {
  if constexpr (lanes_of<P> == 2) return __builtin_shufflevector(v, v, 1, 0);
  else if constexpr (lanes_of<P> == 4) return __builtin_shufflevector(v, v, 1, 0, 3, 2);
  else return __builtin_shufflevector(v, v, 1, 0, 3, 2, 5, 4, 7, 6);
}
template <class P>
QBR_INLINE P real_parts(P v) {
  if constexpr (lanes_of<P> == 2) return __builtin_shufflevector(v, v, 0, 0);
  else if constexpr (lanes_of<P> == 4) return __builtin_shufflevector(v, v, 0, 0, 2, 2);
  else return __builtin_shufflevector(v, v, 0, 0, 2, 2, 4, 4, 6, 6);
}
template <class P>
QBR_INLINE P imaginary_parts(P v) {
  if constexpr (lanes_of<P> == 2) return __builtin_shufflevector(v, v, 1, 1);
  else if constexpr (lanes_of<P> == 4) return __builtin_shufflevector(v, v, 1, 1, 3, 3);
  else return __builtin_shufflevector(v, v, 1, 1, 3, 3, 5, 5, 7, 7);
}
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
// (re, im, re, im, ...)
template <class P>
QBR_INLINE P alternate(scalar_of<P> re, scalar_of<P> im) {
  if constexpr (lanes_of<P> == 2) return P{re, im};
  else if constexpr (lanes_of<P> == 4) return P{re, im, re, im};
  else return P{re, im, re, im, re, im, re, im};
}
}  // namespace detail

// One element goes part by part: a copy of 16 bytes would have to wait for two halves that were just written.
template <int N, class R>
QBR_INLINE vec<complex<R>, N> load(const complex<R>* p) {
  vec<complex<R>, N> v;
  if constexpr (N == 1) v = {load<1>(&p->re), load<1>(&p->im)};
  else std::memcpy(&v, p, sizeof v);
  return v;
}
template <class R>
QBR_INLINE void store(complex<R>* p, complex<R> v) {
  store(&p->re, v.re);
  store(&p->im, v.im);
}

template <int N, class R>
QBR_INLINE vec<complex<R>, N> broadcast(complex<R> s) {
  if constexpr (N == 1) return s;
  else return {detail::alternate<vec<R, 2 * N>>(s.re, s.im)};
}

// s in lane 0, +0 in the others.
template <int N, class R>
QBR_INLINE vec<complex<R>, N> seed(complex<R> s) {
  if constexpr (N == 1) return s;
  else return {vec<R, 2 * N>{s.re, s.im}};
}

// *p in all lanes, in one instruction; broadcast builds it from two numbers.
template <int N, class R>
QBR_INLINE complexes<R, N> load_repeated(const complex<R>* p) {
  using P = vec<R, 2 * N>;
  if constexpr (std::is_same_v<R, float>) return {(P)broadcast<N>(load<1>((const double*)p))};
  else return {(P)_mm256_broadcast_pd((const __m128d*)p)};
}

template <int N, class R>
QBR_INLINE complexes<R, N> load_first(const complex<R>* p, int k) {
  return {load_first<2 * N>(&p->re, 2 * k)};
}
template <class R, int N>
QBR_INLINE void store_first(complex<R>* p, int k, complexes<R, N> v) {
  store_first(&p->re, 2 * k, v.parts);
}

// N real numbers, each in both parts of an element.
template <int N, class R>
QBR_INLINE vec<complex<R>, N> load_doubled(const R* p) {
  if constexpr (N == 1) return {load<1>(p), load<1>(p)};
  else if constexpr (N == 2) return {__builtin_shufflevector(load<2>(p), load<2>(p), 0, 0, 1, 1)};
  else return {__builtin_shufflevector(load<4>(p), load<4>(p), 0, 0, 1, 1, 2, 2, 3, 3)};
}

// N elements with their real and imaginary parts in vectors of their own.
template <int N, class R>
QBR_INLINE complex<vec<R, N>> load_parts(const complex<R>* p) {
  if constexpr (N == 1) return load<1>(p);
  else {
    static_assert(N == full_lanes<R>);
    auto quarter = [=](int q) { return load<N / 2>(&p[q * N / 4].re); };
    auto even = join(quarter(0), quarter(2)), odd = join(quarter(1), quarter(3));
    if constexpr (N == 4)
      return {__builtin_shufflevector(even, odd, 0, 4, 2, 6), __builtin_shufflevector(even, odd, 1, 5, 3, 7)};
    else
      return {__builtin_shufflevector(even, odd, 0, 2, 8, 10, 4, 6, 12, 14),
              __builtin_shufflevector(even, odd, 1, 3, 9, 11, 5, 7, 13, 15)};
  }
}
template <class R, class V>
requires(lanes_of<V> == full_lanes<R>) QBR_INLINE void store(complex<R>* p, complex<V> v) {
  constexpr int n = lanes_of<V>;
  V even, odd;
  if constexpr (n == 4) {
    even = __builtin_shufflevector(v.re, v.im, 0, 4, 2, 6);
    odd = __builtin_shufflevector(v.re, v.im, 1, 5, 3, 7);
  } else {
    even = __builtin_shufflevector(v.re, v.im, 0, 8, 1, 9, 4, 12, 5, 13);
    odd = __builtin_shufflevector(v.re, v.im, 2, 10, 3, 11, 6, 14, 7, 15);
  }
  store(&p[0].re, lower_half(even));
  store(&p[n / 4].re, lower_half(odd));
  store(&p[n / 2].re, upper_half(even));
  store(&p[3 * n / 4].re, upper_half(odd));
}

// Element l at p[index[l]].
template <int N, class R>
QBR_INLINE vec<complex<R>, N> gather(const complex<R>* p, const int32_t* index) {
  if constexpr (N == 1) return load<1>(p + *index);
  else if constexpr (std::is_same_v<R, double>) return {join(load<2>(&p[index[0]].re), load<2>(&p[index[1]].re))};
  else return {(vec<R, 2 * N>)gather<N>((const double*)p, index)};
}

// Element l at p[l * step].
template <int N, class R>
QBR_INLINE vec<complex<R>, N> load_strided(const complex<R>* p, int step) {
  if constexpr (N == 1) return load<1>(p);
  else if constexpr (std::is_same_v<R, double>) return {join(load<2>(&p->re), load<2>(&p[step].re))};
  else return {(vec<R, 2 * N>)load_strided<N>((const double*)p, step)};  // a pair of floats moves as one double
}
template <class R, int N>
QBR_INLINE void store_strided(complex<R>* p, int step, complexes<R, N> v) {
  if constexpr (std::is_same_v<R, double>) {
    store(&p->re, lower_half(v.parts));
    store(&p[step].re, upper_half(v.parts));
  } else {
    store_strided((double*)p, step, (vec<double, N>)v.parts);
  }
}
template <class R>
QBR_INLINE void store_strided(complex<R>* p, int, complex<R> v) {
  store(p, v);
}

template <class R, int N>
QBR_INLINE complexes<R, N> reverse(complexes<R, N> v) {
  if constexpr (std::is_same_v<R, double>) return {join(upper_half(v.parts), lower_half(v.parts))};
  else return {(vec<R, 2 * N>)reverse((vec<double, N>)v.parts)};
}
template <class R, int N>
QBR_INLINE complexes<R, N> keep_lanes(complexes<R, N> v, int from, int to) {
  return {keep_lanes(v.parts, 2 * from, 2 * to)};
}

// Turns a square of as many vectors as each has elements round its diagonal.
template <class R, int N>
QBR_INLINE void transpose(complexes<R, N> (&square)[N]) {
  if constexpr (std::is_same_v<R, double>) {
    static_assert(N == 2);
    auto upper = join(upper_half(square[0].parts), upper_half(square[1].parts));
    square[0].parts = join(lower_half(square[0].parts), lower_half(square[1].parts));
    square[1].parts = upper;
  } else {
    vec<double, N> pairs[N];
#pragma GCC unroll 4
    for (int i = 0; i < N; ++i) pairs[i] = (vec<double, N>)square[i].parts;
    transpose(pairs);
#pragma GCC unroll 4
    for (int i = 0; i < N; ++i) square[i].parts = (vec<R, 2 * N>)pairs[i];
  }
}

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
  return {fma(split.re, whole.re, -(split.im * whole.im)), fma(split.re, whole.im, split.im * whole.re)};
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

}  // namespace qbr
