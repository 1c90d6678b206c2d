/*
 * Transforms neighbouring columns of real numbers into half spectra, or such spectra back into
 * real numbers, by one network of fixed length. The lookup at the end turns a length and a
 * direction into a function, or null if the length has no case. That function takes as many
 * columns at a time as a full vector holds, then the rest singly.
 */
#include "dft/real_columns.h"

#include "dft/engine/passes/short_rows.h"

namespace qbr::dft {

namespace {

using engine::indexed, engine::network;

template <int N, class V, class R>
QBR_INLINE void to_spectra(const R* x, int x_step, R* y, int y_step) {
  constexpr int w = lanes_of<V>;
  auto put = [=](int k, V re, V im) QBR_ALWAYS_INLINE {
    store(reinterpret_cast<complex<R>*>(y + k * y_step), complex<V>{re, im});
  };
  // From the last to the first, so that output k is c + i*s.
  network<N>::run(indexed([=](int j) QBR_ALWAYS_INLINE { return load<w>(x + (j ? N - j : 0) * x_step); }),
                  [=](int k, V c, auto... sine) QBR_ALWAYS_INLINE {
                    // Outputs 0 and N/2 have no sine, so their imaginary part is zero. A network
                    // may name a pair by its upper output: for N = 13, put(12, c, s) is stored at
                    // 1 with the sine negated.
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
                    // Over k and N-k the cosines add up to 2R and the sines to -2I, so c+s is the
                    // sum over the full spectrum, without a factor 1/N. Imaginary parts at 0 and
                    // N/2 are ignored.
                    return k == 0 || 2 * k == N ? v.re : 2 * k > N ? V(v.re + v.im) : V(v.re - v.im);
                  }),
                  [=](int k, V c, auto... sine) QBR_ALWAYS_INLINE {
                    if constexpr (sizeof...(sine) == 0) store(y + k * y_step, c);
                    else store(y + k * y_step, V(c + (sine, ...))), store(y + (N - k) * y_step, V(c - (sine, ...)));
                  });
}

template <int N, bool Back, class R>
QBR_PASS void run_columns(const R* x, int x_step, R* y, int y_step, int count) {
  // A spectrum has two numbers for each column and a real row one, so the two sides advance
  // differently.
  constexpr int w = full_lanes<R>, in = Back ? 2 : 1, out = 3 - in;
  auto run = [&](auto v) QBR_ALWAYS_INLINE {
    if constexpr (Back) to_reals<N, decltype(v)>(x, x_step, y, y_step);
    else to_spectra<N, decltype(v)>(x, x_step, y, y_step);
  };
  for (; count >= w; count -= w, x += w * in, y += w * out) run(vec<R, w>{});
  for (; count > 0; --count, x += in, y += out) run(vec<R, 1>{});
}

}  // namespace

#define COLUMNS_CASE(N) \
  case N:               \
    return back ? run_columns<N, true, number> : run_columns<N, false, number>;
// The case macro receives only N, so it finds the type through the name number.
#define COLUMNS(R)                                                       \
  template <>                                                            \
  real_columns_function<R> real_columns_of_length<R>(int n, bool back) { \
    using number = R;                                                    \
    switch (n) { QBR_FOR_EACH_ROW(COLUMNS_CASE) }                        \
    return nullptr;                                                      \
  }
COLUMNS(float)
COLUMNS(double)

}  // namespace qbr::dft
