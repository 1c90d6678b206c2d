// Loops that the transforms share: over both ends of a line, and over the frequencies of its packed spectrum.
#pragma once

#include <utility>

#include "frame/core/real_line.h"
#include "frame/records/pde.h"
#include "simd/complex.h"
#include "simd/unrolled.h"

namespace qbr::pde {

// The frequencies 1 .. (n-1)/2 of a spectrum in Perm order.
template <class R>
complex<R>* frequencies(R* x, int n) {
  return reinterpret_cast<complex<R>*>(x + (n % 2 ? 1 : 2));
}
constexpr int frequency_count(int n) {
  return (n - 1) / 2;
}

// `body(i, a, b)` gets x[i] and x[n-1-i] of the first pairs and assigns their successors; in lanes where it can.
template <class T, class Body>
QBR_INLINE void from_both_ends(T* x, int n, int pairs, Body body) {
  constexpr int lanes = full_lanes<real_of<T>>;
  int i = 0;
  for (; i + lanes <= pairs; i += lanes) {
    T *lower = x + i, *upper = x + n - lanes - i;
    auto a = load_parts<lanes>(lower), b = reverse(load_parts<lanes>(upper));
    body(i, a, b);
    store(lower, a);
    store(upper, reverse(b));
  }
  for (; i < pairs; ++i) body(i, x[i], x[n - 1 - i]);
}
template <class T, class Body>
QBR_INLINE void from_both_ends(T* x, int n, Body body) {
  from_both_ends(x, n, n / 2, body);
}

template <class R>
void turn_round(R* x, int n) {
  from_both_ends(x, n, [](int, auto& a, auto& b) QBR_ALWAYS_INLINE { std::swap(a, b); });
}

// z[k] := body(z[k], turns[k])
template <class R, class Body>
QBR_INLINE void turn(complex<R>* z, const complex<R>* turns, int count, Body body) {
  in_vectors<R>(count, [=](auto lanes, int k) QBR_ALWAYS_INLINE {
    store(z + k, body(load_parts<lanes>(z + k), load_parts<lanes>(turns + k)));
  });
}

// By the angle of t downwards: z * conj(t). And conj(z) * t.
constexpr auto turned_down = [](auto z, auto t) QBR_ALWAYS_INLINE {
  return decltype(z){fma(t.re, z.re, t.im * z.im), fma(t.re, z.im, -(t.im * z.re))};
};
constexpr auto mirrored_up = [](auto z, auto t) QBR_ALWAYS_INLINE {
  return decltype(z){fma(t.re, z.re, t.im * z.im), fma(t.im, z.re, -(t.re * z.im))};
};

}  // namespace qbr::pde
