// Short rows of neighbours: whole transforms as one row of steps, with a row in each lane.
#pragma once

#include "dft/engine/passes/pass.h"

namespace qbr::dft::engine {

#define QBR_FOR_EACH_ROW(M) M(2) M(3) M(4) M(5) M(6) M(7) M(8) M(9) M(10) M(11) M(12) M(13) M(14) M(15) M(16)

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
template <int N, class V, class R>
QBR_INLINE void store_rows(const V* v, R* y, int distance) {
  constexpr int h = 16 / sizeof(R);
  if constexpr (lanes_of<V> == 1 || N < h) {
#pragma GCC unroll 64
    for (int j = 0; j < N; ++j) store_strided(y + j, distance, v[j]);
  } else {
    unrolled<(N + h - 1) / h>([&](auto i) QBR_ALWAYS_INLINE {
      constexpr int j = i * h + h > N ? N - h : i * h;
      V square[h];
      unrolled<h>([&](auto q) QBR_ALWAYS_INLINE { square[q] = v[j + q]; });
      transpose(square);
      unrolled<h>([&](auto q) QBR_ALWAYS_INLINE {
        R* row = y + q * distance + j;
        if constexpr (lanes_of<V> == h) store(row, square[q]);
        else store(row, lower_half(square[q])), store(row + h * distance, upper_half(square[q]));
      });
    });
  }
}

// One complex number in the first lanes of a vector.
template <class R>
QBR_INLINE auto load_number(const complex<R>* p) {
  if constexpr (std::is_same_v<R, double>) return load<2>(&p->re);
  else return (vec<float, 4>)seed<2>(load<1>((const double*)p));
}
template <class R, class V>
QBR_INLINE void store_number(complex<R>* p, V v) {
  if constexpr (std::is_same_v<R, float>) store((double*)p, ((vec<double, 2>)v)[0]);
  else store(&p->re, v);
}

template <int N, class V, class R>
QBR_INLINE void real_rows(const R* x, int x_distance, R* y, int y_distance) {
  constexpr int outputs = N / 2 * 2 + 2;
  V in[N], out[outputs];
  load_rows<N>(x, x_distance, in);
  out[1] = V{};
  out[N / 2 * 2 + 1] = V{};
  // From the last to the first, so that output k is c + i*s.
  const auto reversed = indexed([&](int j) QBR_ALWAYS_INLINE { return in[j ? N - j : 0]; });
  network<N>::run(reversed, [&](int k, V c, auto... sine) QBR_ALWAYS_INLINE {
    const int place = 2 * k > N ? N - k : k;
    out[2 * place] = c;
    if constexpr (sizeof...(sine) == 1) out[2 * place + 1] = 2 * k > N ? -(sine, ...) : (sine, ...);
  });
  store_rows<outputs>(out, y, y_distance);
}
// The way back: with the sums of R-I at k and R+I at N-k, output j is c+s and output N-j is c-s.
template <int N, class V, class R>
QBR_INLINE void rows_to_real(const R* x, int x_distance, R* y, int y_distance) {
  constexpr int inputs = N / 2 * 2 + 2;
  V in[inputs], out[N];
  load_rows<inputs>(x, x_distance, in);
  network<N>::run(indexed([&](int k) QBR_ALWAYS_INLINE {
                    if (k == 0 || 2 * k == N) return in[2 * k];
                    const int place = 2 * k > N ? N - k : k;
                    return 2 * k > N ? V(in[2 * place] + in[2 * place + 1]) : V(in[2 * place] - in[2 * place + 1]);
                  }),
                  [&](int k, V c, auto... sine) QBR_ALWAYS_INLINE {
                    if constexpr (sizeof...(sine) == 0) out[k] = c;
                    else out[k] = c + (sine, ...), out[N - k] = c - (sine, ...);
                  });
  store_rows<N>(out, y, y_distance);
}

}  // namespace detail

// `count` rows, each at its distance from the last. x and y may be the same if the distances agree: everything is read
// before anything is written. p.turns is the address of a number; backward if it is negative.
template <int N, class R>
QBR_PASS void run_rows(const pass& p, const complex<R>* x, complex<R>* y, int count, int x_distance, int y_distance) {
  constexpr int w = wide<R>;
  const R sign = *static_cast<const R*>(p.turns);
  auto turn = [&](auto s) QBR_ALWAYS_INLINE { return flip_sign(s, broadcast<lanes_of<decltype(s)>>(sign)); };
  for (; count >= w; count -= w, x += w * x_distance, y += w * y_distance)
    if constexpr (std::is_same_v<R, double>) {
      transform<N>([&](int j) QBR_ALWAYS_INLINE { return load_strided<w>(x + j, x_distance).parts; },
                   [&](int k, auto v) QBR_ALWAYS_INLINE { store_strided(y + k, y_distance, complexes<R, w>{v}); },
                   turn);
    } else {  // a pair of floats moves as one double
      vec<double, w> in[N], out[N];
      detail::load_rows<N>((const double*)x, x_distance, in);
      transform<N>([&](int j) QBR_ALWAYS_INLINE { return (vec<R, 2 * w>)in[j]; },
                   [&](int k, auto v) QBR_ALWAYS_INLINE { out[k] = (vec<double, w>)v; }, turn);
      detail::store_rows<N>(out, (double*)y, y_distance);
    }
  for (; count > 0; --count, x += x_distance, y += y_distance)
    transform<N>([&](int j) QBR_ALWAYS_INLINE { return detail::load_number(x + j); },
                 [&](int k, auto v) QBR_ALWAYS_INLINE { detail::store_number(y + k, v); }, turn);
}

// The same for real numbers, to half spectra or back. Distances in real numbers; `turns` are for longer lines.
template <class R>
using real_rows_function = void (*)(const turn<R>* turns, const R* x, int x_distance, R* y, int y_distance, int count);

template <int N, bool Back, class R>
QBR_PASS void run_real_rows(const turn<R>*, const R* x, int x_distance, R* y, int y_distance, int count) {
  auto run = [&](auto v) QBR_ALWAYS_INLINE {
    if constexpr (Back) detail::rows_to_real<N, decltype(v)>(x, x_distance, y, y_distance);
    else detail::real_rows<N, decltype(v)>(x, x_distance, y, y_distance);
  };
  constexpr int w = full_lanes<R>;
  for (; count >= w; count -= w, x += w * x_distance, y += w * y_distance) run(vec<R, w>{});
  for (; count > 0; --count, x += x_distance, y += y_distance) run(R{});
}

// Null where there is none.
template <class R>
pass_function<R> rows_of_length(int n);
// Specializations with nothing but plain numbers in their name would leave the module without the attribute.
template <class R>
__attribute__((visibility("hidden"))) real_rows_function<R> real_rows_of_length(int n, bool back);

// Define them.
#define QBR_ROWS_CASE(N) \
  case N:                \
    return run_rows<N, row_number>;
#define QBR_ROWS(R)                                \
  template <>                                      \
  pass_function<R> rows_of_length<R>(int n) {      \
    using row_number = R;                          \
    switch (n) { QBR_FOR_EACH_ROW(QBR_ROWS_CASE) } \
    return nullptr;                                \
  }
#define QBR_REAL_ROWS_CASE(N) \
  case N:                     \
    return back ? run_real_rows<N, true, row_number> : run_real_rows<N, false, row_number>;
#define QBR_REAL_ROWS(R)                                                      \
  template <>                                                                 \
  real_rows_function<R> real_rows_of_length<R>(int n, bool back) {            \
    using row_number = R;                                                     \
    switch (n) { QBR_REAL_ROWS_CASE(1) QBR_FOR_EACH_ROW(QBR_REAL_ROWS_CASE) } \
    return nullptr;                                                           \
  }

}  // namespace qbr::dft::engine
