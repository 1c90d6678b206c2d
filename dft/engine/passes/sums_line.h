// Short lines of real numbers in which every output is a sum over all inputs.
#pragma once

#include <algorithm>

#include "dft/engine/passes/real_pass.h"

namespace qbr::dft::engine {

// An odd number of them, from 9 on. Inputs come in pairs j and N-j, outputs stand in the lanes.
template <int N, class R>
struct sums_line {
  static constexpr int together = 1;
  static constexpr int half = N / 2, lanes = sizeof(R) == 4 && half >= 8 ? 8 : 4;
  static constexpr int vectors = (half + lanes) / lanes;  // for outputs 0 .. half
  using V = vec<R, lanes>;

  // The first output of a vector; the last two overlap.
  static constexpr int output(int vector) { return std::min(vector * lanes, half + 1 - lanes); }

  template <class = std::make_integer_sequence<int, half * vectors * lanes>>
  struct factors;
  template <int... I>
  struct factors<std::integer_sequence<int, I...>> {
    static constexpr int turns(int i) {
      return (i / (vectors * lanes) + 1) * (output(i / lanes % vectors) + i % lanes) % N;
    }
    alignas(32) static constexpr R cosines[] = {R(cosine(turns(I), N))...}, sines[] = {R(sine(turns(I), N))...};
  };

  // Calls put(k, c, s) for vectors of outputs from number k on: c is `zero` and the sum of a(q) times cosines, s that
  // of b(q) times sines, for pairs q < half.
  template <int First = 0, class A, class B, class Put>
  static QBR_INLINE void add_up(V zero, A a, B b, Put put) {
    constexpr int left = vectors - First, together = left == 4 ? 2 : std::min(left, 3);
    V c[together], s[together]{};
    for (V& v : c) v = zero;
    unrolled<half>([&](auto q) QBR_ALWAYS_INLINE {
      constexpr int row = (q * vectors + First) * lanes;
      const V even = a(q), odd = b(q);
      unrolled<together>([&](auto i) QBR_ALWAYS_INLINE {
        c[i] = fma(even, load<lanes>(factors<>::cosines + row + i * lanes), c[i]);
        s[i] = fma(odd, load<lanes>(factors<>::sines + row + i * lanes), s[i]);
      });
    });
    unrolled<together>([&](auto i) QBR_ALWAYS_INLINE { put(output(First + i), c[i], s[i]); });
    if constexpr (left > together) add_up<First + together>(zero, a, b, put);
  }

  static QBR_INLINE void there(const R* x, R* y) {
    alignas(32) R even[half + lanes], odd[half + lanes];
    unrolled<(half + lanes - 1) / lanes>([&](auto i) QBR_ALWAYS_INLINE {
      constexpr int q = std::max(std::min(i * lanes, half - lanes), 0);
      const V a = load<lanes>(x + 1 + q), b = reverse(load<lanes>(x + N - lanes - q));
      store(even + q, a + b), store(odd + q, b - a);
    });
    add_up(
        broadcast<lanes>(x[0]), [&](int q) QBR_ALWAYS_INLINE { return broadcast<lanes>(even[q]); },
        [&](int q) QBR_ALWAYS_INLINE { return broadcast<lanes>(odd[q]); },
        [=](int k, V c, V s) QBR_ALWAYS_INLINE {  // output k is c + i*s
          detail::store_joined(reinterpret_cast<complex<R>*>(y) + k, c, s);
        });
  }
  static QBR_INLINE void back(const R* x, R* y) {
    alignas(32) R twice[2 * half];
    unrolled<(2 * half + lanes - 1) / lanes>([&](auto i) QBR_ALWAYS_INLINE {
      constexpr int q = std::min(i * lanes, 2 * half - lanes);
      const V v = load<lanes>(x + 2 + q);
      store(twice + q, v + v);
    });
    add_up(
        broadcast<lanes>(x[0]), [&](int q) QBR_ALWAYS_INLINE { return broadcast<lanes>(twice[2 * q]); },
        [&](int q) QBR_ALWAYS_INLINE { return broadcast<lanes>(twice[2 * q + 1]); },
        [=](int j, V c, V s) QBR_ALWAYS_INLINE {  // outputs j and N-j are c-s and c+s
          store(y + j, c - s);
          const V rest = reverse(c + s);
          if (j > 0) store(y + N + 1 - lanes - j, rest);
          else store(y + N - lanes, window<lanes - 1>(rest, rest));  // the next vector has the first of these
        });
  }
};

}  // namespace qbr::dft::engine
