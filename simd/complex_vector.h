// Several complex elements in a vector: how they are loaded, stored and moved. Arithmetic is in simd/complex.h.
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

// *p in all lanes: vectors of complex elements in one instruction, where broadcast builds them from two numbers.
template <int N, class T>
QBR_INLINE vec<T, N> load_repeated(const T* p) {
  if constexpr (!is_complex<T> || N == 1) return broadcast<N>(*p);
  else if constexpr (std::is_same_v<T, complex<float>>)
    return {(vec<float, 2 * N>)broadcast<N>(load<1>((const double*)p))};
  else return {(vec<double, 2 * N>)_mm256_broadcast_pd((const __m128d*)p)};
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
// So that one template serves real elements too.
template <int N, class R>
requires(!is_complex<R>) QBR_INLINE vec<R, N> load_parts(const R* p) {
  return load<N>(p);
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
  if constexpr (std::is_same_v<R, double>)
    return {(vec<R, 2 * N>)_mm256_permute2f128_pd((__m256d)v.parts, (__m256d)v.parts, 1)};
  else return {(vec<R, 2 * N>)reverse((vec<double, N>)v.parts)};
}
template <class V>
QBR_INLINE complex<V> reverse(complex<V> v) {
  return {reverse(v.re), reverse(v.im)};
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

}  // namespace qbr
