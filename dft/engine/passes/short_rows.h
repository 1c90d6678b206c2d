// Short rows of neighbours: whole transforms as one row of steps, with a row in each lane.
#pragma once

#include "dft/engine/passes/direction.h"
#include "dft/engine/passes/pass.h"

namespace qbr::dft::engine {

#define QBR_FOR_EACH_ROW(M) M(2) M(3) M(4) M(5) M(6) M(7) M(8) M(9) M(10) M(11) M(12) M(13) M(14) M(15) M(16)
// Lengths whose single lines lose little by it, while several gain much.
#define QBR_FOR_EACH_LONGER_ROW(M) M(18) M(20) M(24) M(32)

namespace detail {

// The way back of load_rows.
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

// What run_rows gets as p.
template <class R>
constexpr R row_signs[] = {1, -1};
template <class R>
constexpr pass pass_of_rows(direction way) {
  return {{}, {}, 0, &row_signs<R>[way == backward]};
}

// Null where there is none.
template <class R>
pass_function<R> rows_of_length(int n);

// Defines it.
#define QBR_ROWS_CASE(N) \
  case N:                \
    return run_rows<N, row_number>;
#define QBR_ROWS(R)                                                                       \
  template <>                                                                             \
  pass_function<R> rows_of_length<R>(int n) {                                             \
    using row_number = R;                                                                 \
    switch (n) { QBR_FOR_EACH_ROW(QBR_ROWS_CASE) QBR_FOR_EACH_LONGER_ROW(QBR_ROWS_CASE) } \
    return nullptr;                                                                       \
  }

}  // namespace qbr::dft::engine
