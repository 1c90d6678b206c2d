// Vectors of 16 and 32 bytes: loads and stores of every kind, arithmetic. simd/lanes.h moves and adds up their lanes.
//
// `vec<R, N>` is a compiler vector type, so + - * / and `mask ? x : y` come with it. `vec<R, 1>` is the plain
// number: a function written for vectors serves the last few elements too.
//
// Every rounding is part of this library's contract. A fused step is written `fma(a, b, c)`; everything else rounds
// after each operation. Write `fma(-a, b, c)` for a fused subtraction, and never negate the result of an fma: the
// compiler folds the minus into the instruction, and an exact zero comes out with the wrong sign.
#pragma once

#include <immintrin.h>

#include <cstdint>
#include <cstring>
#include <type_traits>
#include <utility>

// Whatever returns a float or double must be inlined: an ordinary return passes through an x87 register, which
// changes signalling NaNs.
#define QBR_INLINE inline __attribute__((always_inline))

namespace qbr {

namespace detail {
template <class R, int N>
struct vector_type {
  static_assert(N * sizeof(R) == 16 || N * sizeof(R) == 32, "vectors have 16 or 32 bytes");
  typedef R type __attribute__((vector_size(N * sizeof(R))));
};
template <class R>
struct vector_type<R, 1> {
  using type = R;
};
template <class V, class = void>
struct vector_traits {
  using scalar = V;
  static constexpr int lanes = 1;
};
template <class V>
struct vector_traits<V, std::void_t<decltype(std::declval<V&>()[0] + 0)>> {
  using scalar = std::remove_cvref_t<decltype(std::declval<V&>()[0])>;
  static constexpr int lanes = sizeof(V) / sizeof(scalar);
};
template <int Bytes>
using signed_integer =
    std::conditional_t<Bytes == 1, int8_t,
                       std::conditional_t<Bytes == 2, int16_t, std::conditional_t<Bytes == 4, int32_t, int64_t>>>;
}  // namespace detail

template <class R, int N>
using vec = typename detail::vector_type<R, N>::type;

template <class V>
using scalar_of = typename detail::vector_traits<V>::scalar;
template <class V>
constexpr int lanes_of = detail::vector_traits<V>::lanes;

// The integers that a comparison of V yields, lane by lane: 0 or -1.
template <class V>
using mask_of = vec<detail::signed_integer<sizeof(scalar_of<V>)>, lanes_of<V>>;

// Elements of R in a 32-byte vector.
template <class R>
constexpr int full_lanes = 32 / sizeof(R);

// The number of lanes as an argument, so that one generic lambda serves vectors and single elements:
// `[&](auto lanes, int i) { return load<lanes>(x + i); }`
template <int N>
using lane_count = std::integral_constant<int, N>;

// ---- Loads and stores: any address, also one that is no multiple of the element's size ----

template <int N, class R>
QBR_INLINE vec<R, N> load(const R* p) {
  vec<R, N> v;
  std::memcpy(&v, p, sizeof v);
  return v;
}

template <class R, class V>
QBR_INLINE void store(R* p, V v) {
  static_assert(std::is_same_v<R, scalar_of<V>>);
  std::memcpy(p, &v, sizeof v);
}

namespace detail {
template <class V, class R, int... Lane>
QBR_INLINE V repeat(R s, std::integer_sequence<int, Lane...>) {
  return V{(void(Lane), s)...};
}
}  // namespace detail

template <int N, class R>
QBR_INLINE vec<R, N> broadcast(R s) {
  if constexpr (N == 1) return s;
  else return detail::repeat<vec<R, N>>(s, std::make_integer_sequence<int, N>{});
}

// s in lane 0, +0 in the others.
template <int N, class R>
QBR_INLINE vec<R, N> seed(R s) {
  if constexpr (N == 1) return s;
  else return vec<R, N>{s};
}

template <class V>
QBR_INLINE V lane_numbers() {
  V v{};
  for (int l = 0; l < lanes_of<V>; ++l) v[l] = l;
  return v;
}

namespace detail {
template <class V>
QBR_INLINE mask_of<V> first_lanes(int k) {
  using I = scalar_of<mask_of<V>>;
  if constexpr (sizeof(I) == 8) {  // compared in halves: a 64-bit integer reaches a vector only through memory
    using halves = vec<int32_t, 2 * lanes_of<V>>;
    return (mask_of<V>)(lane_numbers<halves>() / 2 < broadcast<lanes_of<halves>>(k));
  } else {
    return lane_numbers<mask_of<V>>() < broadcast<lanes_of<V>>(I(k));
  }
}
}  // namespace detail

// The first k lanes; the others are +0, and their memory is not touched. 4- and 8-byte elements.
template <int N, class R>
QBR_INLINE vec<R, N> load_first(const R* p, int k) {
  using V = vec<R, N>;
  auto mask = detail::first_lanes<V>(k);
  if constexpr (sizeof(V) == 32 && sizeof(R) == 8) return (V)_mm256_maskload_epi64((const long long*)p, (__m256i)mask);
  else if constexpr (sizeof(V) == 32) return (V)_mm256_maskload_epi32((const int*)p, (__m256i)mask);
  else if constexpr (sizeof(R) == 8) return (V)_mm_maskload_epi64((const long long*)p, (__m128i)mask);
  else return (V)_mm_maskload_epi32((const int*)p, (__m128i)mask);
}

template <class R, class V>
QBR_INLINE void store_first(R* p, int k, V v) {
  static_assert(std::is_same_v<R, scalar_of<V>>);
  auto mask = detail::first_lanes<V>(k);
  if constexpr (sizeof(V) == 32 && sizeof(R) == 8) _mm256_maskstore_epi64((long long*)p, (__m256i)mask, (__m256i)v);
  else if constexpr (sizeof(V) == 32) _mm256_maskstore_epi32((int*)p, (__m256i)mask, (__m256i)v);
  else if constexpr (sizeof(R) == 8) _mm_maskstore_epi64((long long*)p, (__m128i)mask, (__m128i)v);
  else _mm_maskstore_epi32((int*)p, (__m128i)mask, (__m128i)v);
}

namespace detail {
template <class V, class R, class Place, int... Lane>
QBR_INLINE V collect(const R* p, Place place, std::integer_sequence<int, Lane...>) {
  return V{load<1>(p + place(Lane))...};
}
}  // namespace detail

// Lane l at p[l * step]; the step may be negative.
template <int N, class R>
QBR_INLINE vec<R, N> load_strided(const R* p, int step) {
  return detail::collect<vec<R, N>>(
      p, [=](int l) { return l * step; }, std::make_integer_sequence<int, N>{});
}

template <class R, class V>
QBR_INLINE void store_strided(R* p, int step, V v) {
  static_assert(std::is_same_v<R, scalar_of<V>>);
  if constexpr (lanes_of<V> == 1) store(p, v);
  else {
#pragma GCC unroll 8
    for (int l = 0; l < lanes_of<V>; ++l) store(p + l * step, v[l]);
  }
}

// Floats as doubles.
template <int N>
QBR_INLINE vec<double, N> load_widened(const float* p, int step) {
  return detail::collect<vec<double, N>>(
      p, [=](int l) { return l * step; }, std::make_integer_sequence<int, N>{});
}
template <int N>
QBR_INLINE vec<double, N> load_widened(const float* p) {
  if constexpr (N == 4) return __builtin_convertvector(load<4>(p), vec<double, 4>);
  else return load_widened<N>(p, 1);
}

// Lane l at p[index[l]].
template <int N, class R>
QBR_INLINE vec<R, N> gather(const R* p, const int32_t* index) {
  return detail::collect<vec<R, N>>(
      p, [=](int l) { return index[l]; }, std::make_integer_sequence<int, N>{});
}

// ---- Arithmetic ----

// a * b + c, rounded once.
template <class V>
QBR_INLINE V fma(V a, V b, std::type_identity_t<V> c) {
  using R = scalar_of<V>;
  static_assert(std::is_same_v<R, float> || std::is_same_v<R, double>);
  // Scalars go through assembly: the intrinsics clear the upper lanes before each step, and std::fma followed by a
  // minus is folded into an instruction that gives an exact zero the wrong sign.
  if constexpr (std::is_same_v<V, float>) asm("vfmadd231ss %2, %1, %0" : "+x"(c) : "x"(a), "xm"(b));
  else if constexpr (std::is_same_v<V, double>) asm("vfmadd231sd %2, %1, %0" : "+x"(c) : "x"(a), "xm"(b));
  else if constexpr (std::is_same_v<V, vec<float, 4>>) c = (V)_mm_fmadd_ps((__m128)a, (__m128)b, (__m128)c);
  else if constexpr (std::is_same_v<V, vec<double, 2>>) c = (V)_mm_fmadd_pd((__m128d)a, (__m128d)b, (__m128d)c);
  else if constexpr (std::is_same_v<V, vec<float, 8>>) c = (V)_mm256_fmadd_ps((__m256)a, (__m256)b, (__m256)c);
  else c = (V)_mm256_fmadd_pd((__m256d)a, (__m256d)b, (__m256d)c);
  return c;
}

// c - a * b, rounded once: the bits of fma(-a, b, c) without a step for the sign of a single number.
template <class V>
QBR_INLINE V fnma(V a, V b, std::type_identity_t<V> c) {
  if constexpr (std::is_same_v<V, float>) asm("vfnmadd231ss %2, %1, %0" : "+x"(c) : "x"(a), "xm"(b));
  else if constexpr (std::is_same_v<V, double>) asm("vfnmadd231sd %2, %1, %0" : "+x"(c) : "x"(a), "xm"(b));
  else c = fma(-a, b, c);
  return c;
}

// One factor for all lanes.
template <class V>
requires(lanes_of<V> > 1) QBR_INLINE V fma(scalar_of<V> a, V b, std::type_identity_t<V> c) {
  return fma(broadcast<lanes_of<V>>(a), b, c);
}

// fma with a full vector of first factors that stays in memory. The compiler would load it into a register of its own
// when several fmas use it; a loop that needs all eight registers for other things then runs at half its speed.
template <class R, class V>
QBR_INLINE V fma_from(const R* a, V b, std::type_identity_t<V> c) {
  static_assert(std::is_same_v<R, scalar_of<V>> && sizeof(V) == 32);
  struct anywhere {
    R lanes[full_lanes<R>];
  };
  if constexpr (std::is_same_v<R, float>) asm("vfmadd231ps %2, %1, %0" : "+x"(c) : "x"(b), "m"(*(const anywhere*)a));
  else asm("vfmadd231pd %2, %1, %0" : "+x"(c) : "x"(b), "m"(*(const anywhere*)a));
  return c;
}

// Lane by lane where the mask is set, else the other; both are evaluated.
template <class V>
QBR_INLINE V select(mask_of<V> mask, V yes, V no) {
  return mask ? yes : no;
}

// Bit l tells whether lane l of the mask is set. Lanes of 4 and 8 bytes.
template <class M>
QBR_INLINE int lane_bits(M mask) {
  constexpr bool wide = sizeof(scalar_of<M>) == 8;
  if constexpr (sizeof(M) == 32) return wide ? _mm256_movemask_pd((__m256d)mask) : _mm256_movemask_ps((__m256)mask);
  else return wide ? _mm_movemask_pd((__m128d)mask) : _mm_movemask_ps((__m128)mask);
}

template <class V>
QBR_INLINE V root(V v) {
  using R = scalar_of<V>;
  if constexpr (std::is_same_v<V, float>) return __builtin_sqrtf(v);
  else if constexpr (std::is_same_v<V, double>) return __builtin_sqrt(v);
  else if constexpr (std::is_same_v<V, long double>) return __builtin_sqrtl(v);
  else if constexpr (sizeof(V) == 16 && std::is_same_v<R, float>) return (V)_mm_sqrt_ps((__m128)v);
  else if constexpr (sizeof(V) == 16) return (V)_mm_sqrt_pd((__m128d)v);
  else if constexpr (std::is_same_v<R, float>) return (V)_mm256_sqrt_ps((__m256)v);
  else return (V)_mm256_sqrt_pd((__m256d)v);
}

namespace detail {
// Bits of a vector or of a plain number as integers; plain numbers never meet an x87 register on the way.
template <class V>
QBR_INLINE mask_of<V> bits(V v) {
  mask_of<V> b;
  std::memcpy(&b, &v, sizeof b);
  return b;
}
template <class V>
QBR_INLINE V from_bits(mask_of<V> b) {
  V v;
  std::memcpy(&v, &b, sizeof v);
  return v;
}
template <class V>
QBR_INLINE mask_of<V> sign_bits() {
  using I = scalar_of<mask_of<V>>;
  return broadcast<lanes_of<V>>(I(I(1) << (8 * sizeof(I) - 1)));
}
}  // namespace detail

template <class V>
QBR_INLINE V magnitude(V v) {
  if constexpr (std::is_same_v<V, float>) return __builtin_fabsf(v);
  if constexpr (std::is_same_v<V, double>) return __builtin_fabs(v);
  return detail::from_bits<V>(detail::bits(v) & ~detail::sign_bits<V>());
}

// The magnitude of `size` with the sign of `sign`.
template <class V>
QBR_INLINE V with_sign(V size, V sign) {
  if constexpr (std::is_same_v<V, float>) return __builtin_copysignf(size, sign);
  if constexpr (std::is_same_v<V, double>) return __builtin_copysign(size, sign);
  auto mask = detail::sign_bits<V>();
  return detail::from_bits<V>((detail::bits(size) & ~mask) | (detail::bits(sign) & mask));
}

// Flips the sign of v where `sign` is negative, NaN and zero included.
template <class V>
QBR_INLINE V flip_sign(V v, V sign) {
  return detail::from_bits<V>(detail::bits(v) ^ (detail::bits(sign) & detail::sign_bits<V>()));
}

// The processor's 12-bit estimates of 1/v and 1/sqrt(v); single precision only.
template <class V>
QBR_INLINE V reciprocal_estimate(V v) {
  static_assert(std::is_same_v<scalar_of<V>, float>);
  if constexpr (lanes_of<V> == 1) return _mm_cvtss_f32(_mm_rcp_ss(_mm_set_ss(v)));
  else if constexpr (lanes_of<V> == 4) return (V)_mm_rcp_ps((__m128)v);
  else return (V)_mm256_rcp_ps((__m256)v);
}
template <class V>
QBR_INLINE V reciprocal_root_estimate(V v) {
  static_assert(std::is_same_v<scalar_of<V>, float>);
  if constexpr (lanes_of<V> == 1) return _mm_cvtss_f32(_mm_rsqrt_ss(_mm_set_ss(v)));
  else if constexpr (lanes_of<V> == 4) return (V)_mm_rsqrt_ps((__m128)v);
  else return (V)_mm256_rsqrt_ps((__m256)v);
}

// Elements before the next 32-byte boundary, or `no_boundary` when p does not stand on a multiple of the element.
constexpr int no_boundary = -1;
template <class T>
QBR_INLINE int rows_to_boundary(const T* p) {
  auto address = reinterpret_cast<uintptr_t>(p);
  return address % sizeof(T) ? no_boundary : int(-address % 32 / sizeof(T));
}

}  // namespace qbr
