// One pass: transforms of a fixed length N in every lane of a vector.
//
// All steps between elements arrive at run time: one function serves every plan. The backward transform is the forward
// one that counts its inputs or outputs from the other end, so it needs no code of its own, only tables with other
// signs.
#pragma once

#include "dft/engine/small/networks.h"

// A function that runs passes takes in everything it calls. In a full unit the compiler would leave some lambdas
// outside, at half the speed.
#define QBR_PASS __attribute__((noinline, flatten))

// Keeps the compiler from working out every multiple of a step before the loop: it has eight registers, and would fetch
// each multiple from memory. Inside the loop they cost an addition each, next to idle units. Constant steps are left
// alone.
#define QBR_STEP(s) \
  if (!__builtin_constant_p(s)) asm("" : "+r"(s))

namespace qbr::dft::engine {

namespace detail {
using namespace qbr::detail;
// a - b in the real lanes, a + b in the imaginary ones: a + i*s, if b is s with its parts exchanged.
template <class P>
QBR_INLINE P subtract_add(P a, P b) {
  if constexpr (std::is_same_v<P, vec<float, 4>>) return (P)_mm_addsub_ps((__m128)a, (__m128)b);
  else if constexpr (std::is_same_v<P, vec<double, 2>>) return (P)_mm_addsub_pd((__m128d)a, (__m128d)b);
  else if constexpr (std::is_same_v<P, vec<float, 8>>) return (P)_mm256_addsub_ps((__m256)a, (__m256)b);
  else return (P)_mm256_addsub_pd((__m256d)a, (__m256d)b);
}
}  // namespace detail

// Complex numbers in a full vector.
template <class R>
constexpr int wide = full_lanes<R> / 2;

template <class T>
QBR_INLINE T* at_byte(T* p, int offset) {
  using byte = std::conditional_t<std::is_const_v<T>, const char, char>;
  return reinterpret_cast<T*>(reinterpret_cast<byte*>(p) + offset);
}

// Where element k of a transform lies, in bytes: `base` from the pointer, and from there k * step, or `zero` for k = 0.
struct places {
  int base, zero, step;
};

// Output k is c - i*s and output N-k is c + i*s. For i*s the parts of s change places; the signs come from steps that
// add in one part and subtract in the other, of which one exists only as a fused step.
// `of_sine` may change i*s on the way.
template <int N, class Load, class Store, class OfSine = std::identity>
QBR_INLINE void transform(Load load, Store store, OfSine of_sine = {}) {
  using P = decltype(load(0));
  network<N>::run(indexed(load), [&](int k, P c, auto... sine) QBR_ALWAYS_INLINE {
    if constexpr (sizeof...(sine) == 0) store(k, c);
    else {
      P s = of_sine(detail::swapped_parts((sine, ...)));
      P one = broadcast<lanes_of<P>>(scalar_of<P>(1));
      store(k, detail::fma_add_subtract(c, one, s));
      store(N - k, detail::subtract_add(c, s));
    }
  });
}

// The factors of one element in all lanes.
template <class R>
struct alignas(32) turn {
  complex<R> factors[wide<R>];

  // Each in both parts of an element, for as many elements as P holds. Loads repeat them for nothing, where the
  // compiler would load once and then move lanes.
  template <class P = vec<R, full_lanes<R>>>
  QBR_INLINE P cosines() const {
    P v;
    if constexpr (std::is_same_v<R, double>) asm("vmovddup %1, %0" : "=x"(v) : "m"(*this));
    else asm("vmovsldup %1, %0" : "=x"(v) : "m"(*this));
    return v;
  }
  template <class P = vec<R, full_lanes<R>>>
  QBR_INLINE P sines() const {
    P v;
    if constexpr (std::is_same_v<R, double>) asm("vpermilpd $15, %1, %0" : "=x"(v) : "m"(*this));
    else asm("vmovshdup %1, %0" : "=x"(v) : "m"(*this));
    return v;
  }
};
template <class R, class P>
QBR_INLINE P turned(P v, const turn<R>& t) {
  return detail::fma_subtract_add(t.template cosines<P>(), v, t.template sines<P>() * detail::swapped_parts(v));
}

// One factor for all lanes.
template <class R>
struct alignas(4 * sizeof(R)) common_turn {
  R c, unused;
  complex<R> s;
};
template <class R, class P>
QBR_INLINE P turned(P v, const common_turn<R>& t) {
  return fma(v, broadcast<full_lanes<R>>(t.c), load_repeated<wide<R>>(&t.s).parts * detail::swapped_parts(v));
}

namespace detail {
// Elements 0 .. N-1 of as many rows as V has lanes, N at least half as many.
template <int N, class V, class R>
QBR_INLINE void load_rows(const R* x, int distance, V* v) {
  constexpr int h = 16 / sizeof(R);
  if constexpr (lanes_of<V> == 1 || N < h) {
#pragma GCC unroll 64
    for (int j = 0; j < N; ++j) v[j] = load_strided<lanes_of<V>>(x + j, distance);
  } else {
    unrolled<(N + h - 1) / h>([&](auto i) QBR_ALWAYS_INLINE {
      constexpr int j = i * h + h > N ? N - h : i * h;
      V square[h];
      unrolled<h>([&](auto q) QBR_ALWAYS_INLINE {
        const R* row = x + q * distance + j;
        square[q] = qbr::join(load<h>(row), load<h>(row + h * distance));
      });
      transpose(square);
      unrolled<h>([&](auto q) QBR_ALWAYS_INLINE { v[j + q] = square[q]; });
    });
  }
}
}  // namespace detail

// The transform of elements that are neighbours in rows of a work area, with a row in each of W lanes, turned on their
// way in. A few floats come in squares of elements, which takes fewer steps than one by one.
template <int N, int W, class R, class Store>
QBR_INLINE void transform_turned(const complex<R>* x, int distance, const turn<R>* t, Store store) {
  if constexpr (std::is_same_v<R, float> && W == wide<R> && N <= 16) {
    vec<double, W> in[N];
    detail::load_rows<N>(reinterpret_cast<const double*>(x), distance, in);
    transform<N>([&](int j) QBR_ALWAYS_INLINE { return turned((vec<R, 2 * W>)in[j], t[j]); }, store);
  } else {
    transform<N>([=](int j) QBR_ALWAYS_INLINE { return turned(load_strided<W>(x + j, distance).parts, t[j]); }, store);
  }
}

// What lies in the lanes, and what turns the elements on their way in.
enum class pass_kind {
  columns,         // neighbours; nothing
  turned_columns,  // neighbours; N common_turns for each block
  rows             // rows of a work area, whose elements are neighbours; N turns for each vector of rows
};

// Elements between rows of a work area that go through such a pass: whole cache lines, and never a power of two, which
// would slow each other's loads.
template <class R>
constexpr int pitch = 68;

// What stays the same from call to call, so that short transforms need not hand it on again.
struct pass {
  places in, out;
  int columns;
  const void* turns;
};

// Element j of column c in block b is read `in` and c + b*next_in elements from x, and written `out` and c + b*next_out
// elements from y. At least a full vector of columns: the last vector overlaps the one before if need be, so that x and
// y must not share memory unless the vector divides the columns.
template <class R>
using pass_function = void (*)(const pass& p, const complex<R>* x, complex<R>* y, int blocks, int next_in,
                               int next_out);

template <int N, class R, pass_kind Kind>
QBR_PASS void run_pass(const pass& p, const complex<R>* x, complex<R>* y, int blocks, int next_in, int next_out) {
  places in = p.in, out = p.out;
  const int columns = p.columns;
  x = at_byte(x, in.base);
  y = at_byte(y, out.base);
  constexpr int w = wide<R>;
  if constexpr (Kind == pass_kind::rows) {
    for (; blocks > 0; --blocks, x += next_in, y += next_out) {
      const turn<R>* t = static_cast<const turn<R>*>(p.turns);
      const complex<R>* from = x;
      complex<R>* to = y;
      for (int left = columns; left > 0; left -= w, from += w * pitch<R>, t += N, to += w) {
        if (left < w) from -= (w - left) * pitch<R>, to -= w - left;
        QBR_STEP(out.step);
        transform_turned<N, w>(from, pitch<R>, t,
                               [=](int k, auto v) { store(&at_byte(to, k ? k * out.step : out.zero)->re, v); });
      }
    }
  } else {
    const common_turn<R>* t = static_cast<const common_turn<R>*>(p.turns);
    for (; blocks > 0; --blocks, x += next_in, y += next_out) {
      const complex<R>* from = x;
      complex<R>* to = y;
      for (int left = columns; left > 0; left -= w, from += w, to += w) {
        if (left < w) from -= w - left, to -= w - left;
        QBR_STEP(in.step);
        QBR_STEP(out.step);
        transform<N>(
            [=](int j) {
              // Without a name: the compiler would keep a named vector in memory.
              const R* number = &at_byte(from, j ? j * in.step : in.zero)->re;
              if constexpr (Kind == pass_kind::columns) return load<2 * w>(number);
              else return j ? turned(load<2 * w>(number), t[j]) : load<2 * w>(number);
            },
            [=](int k, auto v) { store(&at_byte(to, k ? k * out.step : out.zero)->re, v); });
      }
      if constexpr (Kind == pass_kind::turned_columns) t += N;
    }
  }
}

}  // namespace qbr::dft::engine
