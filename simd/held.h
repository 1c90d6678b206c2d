// Single elements in loops over sparse matrices and short columns.
//
// What a row of a solve has just stored, the next one often needs at once, and memory would hand it out late. So the
// element solved last also stays in a register, and a row that names it takes it from there. That product is written
// twice, for the register and for memory: an operand that can come from either would wait for a copy.
#pragma once

#include "simd/complex_vector.h"

namespace qbr {

// One element. load<1> and store copy bytes, and a 32-bit compiler then takes a double through two integers where its
// value can come from two branches: the next load waits for both halves.
template <class T>
QBR_INLINE T get(const T* p) {
  if constexpr (is_complex<T>) return {p->re, p->im};
  else return *p;
}
template <class T>
QBR_INLINE void put(T* p, T v) {
  if constexpr (is_complex<T>) p->re = v.re, p->im = v.im;
  else *p = v;
}

// The same with a complex number in one register: half the instructions of two numbers side by side.
template <class T>
using in_register = typename std::conditional_t<!is_complex<T>, std::type_identity<T>,
                                                std::type_identity<complexes<real_of<T>, 16 / sizeof(T)>>>::type;
template <class T>
QBR_INLINE in_register<T> held(const T* p) {
  if constexpr (!is_complex<T>) return *p;
  else if constexpr (sizeof(T) == 16) return {load<2>(&p->re)};
  else return {(vec<float, 4>)_mm_loadl_epi64((const __m128i*)p)};
}
template <class R, int N>
QBR_INLINE void put(complex<R>* p, complexes<R, N> v) {
  if constexpr (N == 1) store(&p->re, v.parts);
  else _mm_storel_epi64((__m128i*)p, (__m128i)v.parts);
}
// There and back.
template <class T>
QBR_INLINE in_register<T> in_one(T v) {
  if constexpr (!is_complex<T>) return v;
  else if constexpr (sizeof(T) == 16) return {vec<double, 2>{v.re, v.im}};
  else return {vec<float, 4>{v.re, v.im, 0, 0}};
}
template <class V>
QBR_INLINE scalar_of<V> in_two(V v) {
  if constexpr (is_complex<scalar_of<V>>) return {v.parts[0], v.parts[1]};
  else return v;
}

// Where row 0 would lie if rows are numbered from `base`. The empty statement keeps the compiler from taking the base
// off again at every entry.
template <class T>
QBR_INLINE T* row_zero(T* first, int base, int step = 1) {
  T* zero = first - base * step;
  asm("" : "+r"(zero));
  return zero;
}

}  // namespace qbr
