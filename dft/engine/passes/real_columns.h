// Short lines of reals side by side, to half spectra of complex values and back.
#pragma once

#include "dft/engine/passes/short_rows.h"

namespace qbr::dft::engine {

namespace detail {

template <int N, class V, class R>
QBR_INLINE void to_spectra(const R* x, int x_step, R* y, int y_step) {
  constexpr int w = lanes_of<V>;
  auto put = [=](int k, V re, V im) QBR_ALWAYS_INLINE {
    store(reinterpret_cast<complex<R>*>(y + k * y_step), complex<V>{re, im});
  };
  // From the last to the first, so that output k is c + i*s.
  network<N>::run(indexed([=](int j) QBR_ALWAYS_INLINE { return load<w>(x + (j ? N - j : 0) * x_step); }),
                  [=](int k, V c, auto... sine) QBR_ALWAYS_INLINE {
                    if constexpr (sizeof...(sine) == 0) put(k, c, V{});
                    else if (2 * k > N) put(N - k, c, -(sine, ...));
                    else put(k, c, (sine, ...));
                  });
}
// With the sums of R-I at k and R+I at N-k, output j is c+s and output N-j is c-s.
template <int N, class V, class R>
QBR_INLINE void to_reals(const R* x, int x_step, R* y, int y_step) {
  constexpr int w = lanes_of<V>;
  auto get = [=](int k)
                 QBR_ALWAYS_INLINE { return load_parts<w>(reinterpret_cast<const complex<R>*>(x + k * x_step)); };
  network<N>::run(indexed([=](int k) QBR_ALWAYS_INLINE {
                    const complex<V> v = get(2 * k > N ? N - k : k);
                    return k == 0 || 2 * k == N ? v.re : 2 * k > N ? V(v.re + v.im) : V(v.re - v.im);
                  }),
                  [=](int k, V c, auto... sine) QBR_ALWAYS_INLINE {
                    if constexpr (sizeof...(sine) == 0) store(y + k * y_step, c);
                    else store(y + k * y_step, V(c + (sine, ...))), store(y + (N - k) * y_step, V(c - (sine, ...)));
                  });
}

template <int N, bool Back, class R>
QBR_PASS void run_columns(const R* x, int x_step, R* y, int y_step, int count) {
  constexpr int w = full_lanes<R>, in = Back ? 2 : 1, out = 3 - in;
  for (; count > 0; count -= w, x += w * in, y += w * out) {
    if (count < w) x -= (w - count) * in, y -= (w - count) * out;  // some columns come twice
    if constexpr (Back) to_reals<N, vec<R, w>>(x, x_step, y, y_step);
    else to_spectra<N, vec<R, w>>(x, x_step, y, y_step);
  }
}

}  // namespace detail

// Element j of line l lies at x[j*x_step + l], and a complex one takes two places. x and y share no memory. There are
// as many lines as a full vector has lanes, at least.
template <class R>
using real_columns_function = void (*)(const R* x, int x_step, R* y, int y_step, int count);

// Null where there is none, as beyond this length.
constexpr int longest_real_column = 128;
template <class R>
__attribute__((visibility("hidden"))) real_columns_function<R> real_columns_of_length(int n, bool back);

// Defines it.
// clang-format off
#define QBR_FOR_EACH_LONGER_COLUMN(M)                                                             \
  M(18) M(20) M(21) M(22) M(24) M(25) M(26) M(27) M(28) M(30) M(32) M(36) M(40) M(45) M(48) M(50) \
  M(60) M(64) M(72) M(80) M(96) M(100) M(128)
// clang-format on
#define QBR_COLUMNS_CASE(N) \
  case N:                   \
    return back ? detail::run_columns<N, true, number> : detail::run_columns<N, false, number>;
#define QBR_REAL_COLUMNS(R)                                                                        \
  template <>                                                                                      \
  real_columns_function<R> real_columns_of_length<R>(int n, bool back) {                           \
    using number = R;                                                                              \
    switch (n) { QBR_FOR_EACH_ROW(QBR_COLUMNS_CASE) QBR_FOR_EACH_LONGER_COLUMN(QBR_COLUMNS_CASE) } \
    return nullptr;                                                                                \
  }

}  // namespace qbr::dft::engine
