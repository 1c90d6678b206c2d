// Passes for lines of real numbers: half of the work of complex ones, since half of every spectrum follows from the
// rest.
//
// The first pass puts real columns into the lanes, twice as many. Its results for rows k and N-k are conjugate, so the
// second pass sees N/2 + 1 rows. The way back runs the two in the other order.
#pragma once

#include "dft/engine/passes/short_rows.h"

namespace qbr::dft::engine {

namespace detail {
// Complex numbers from their real and imaginary parts. Vectors go to memory and come from there half by half, which
// takes no steps between the halves.
template <class R, class V>
QBR_INLINE void store_joined(complex<R>* p, V re, V im) {
  constexpr std::make_integer_sequence<int, lanes_of<V>> all_lanes;
  constexpr int half = 8 / sizeof(R);  // numbers in 16 bytes
  const V lower = interleaved<false>(re, im, all_lanes), upper = interleaved<true>(re, im, all_lanes);
  if constexpr (sizeof(V) == 16) {
    store(&p->re, lower);
    store(&p[half].re, upper);
  } else {
    store(&p->re, lower_half(lower));
    store(&p[half].re, lower_half(upper));
    store(&p[2 * half].re, upper_half(lower));
    store(&p[3 * half].re, upper_half(upper));
  }
}
template <int N, class R>
QBR_INLINE complex<vec<R, N>> load_apart(const complex<R>* p) {
  constexpr std::make_integer_sequence<int, N> all_lanes;
  constexpr int half = 8 / sizeof(R), lanes = 2 * half;
  if constexpr (N == lanes) {
    const auto a = load<N>(&p->re), b = load<N>(&p[half].re);
    return {lanes_of_both<0, 2>(a, b, all_lanes), lanes_of_both<1, 2>(a, b, all_lanes)};
  } else {
    const auto a = qbr::join(load<lanes>(&p->re), load<lanes>(&p[2 * half].re));
    const auto b = qbr::join(load<lanes>(&p[half].re), load<lanes>(&p[3 * half].re));
    if constexpr (N == 4)
      return {(vec<R, N>)_mm256_unpacklo_pd((__m256d)a, (__m256d)b),
              (vec<R, N>)_mm256_unpackhi_pd((__m256d)a, (__m256d)b)};
    else
      return {(vec<R, N>)_mm256_shuffle_ps((__m256)a, (__m256)b, 0b10001000),
              (vec<R, N>)_mm256_shuffle_ps((__m256)a, (__m256)b, 0b11011101)};
  }
}
}  // namespace detail

// `count` real columns, at least a vector of them; row k of the work area gets the conjugate of output k. Here and
// below its rows are `row` elements apart.
template <int N, int Lanes, class R>
QBR_INLINE void first_real_pass(const R* x, int step, complex<R>* work, int row, int count) {
  constexpr int w = Lanes;
  using V = vec<R, w>;
  for (; count > 0; count -= w, x += w, work += w) {
    if (count < w) x -= w - count, work -= w - count;
    QBR_STEP(step);
    const char* column = reinterpret_cast<const char*>(x);
    network<N>::run(
        indexed([=](int j) QBR_ALWAYS_INLINE { return load<w>(reinterpret_cast<const R*>(column + j * step)); }),
        [=](int k, V c, auto... sine) QBR_ALWAYS_INLINE {
          V s{};
          if constexpr (sizeof...(sine) == 1) s = 2 * k > N ? -(sine, ...) : (sine, ...);
          detail::store_joined(work + (2 * k > N ? N - k : k) * row, c, s);
        });
  }
}

// Output m of row k is output m*step - k of the line, or its conjugate lies at (N-m)*step + k.
template <int N, int Rows, class R>
QBR_INLINE void last_real_pass(const complex<R>* work, int row, const turn<R>* t, complex<R>* y, int step, int rows) {
  constexpr int w = Rows;
  step *= sizeof *y;
  complex<R>* down = y - (w - 1);
  for (; rows > 0; rows -= w, work += w * row, t += N, y += w, down -= w) {
    if (rows < w) work -= (w - rows) * row, y -= w - rows, down += w - rows;
    QBR_STEP(step);
    transform_turned<N, w>(work, row, t, [=](int m, auto v) QBR_ALWAYS_INLINE {
      const complexes<R, w> z{v};
      if (m > 0 && 2 * m <= N) store(&at_byte(down, m * step)->re, reverse(z).parts);
      else store(&at_byte(y, (m ? N - m : 0) * step)->re, conj(z).parts);
    });
  }
}

// The way back: rows from a half spectrum. Of its first and last number only the real parts count if they are real ones
// by rights; they come from copies, whatever stands in memory.
template <int N, int Rows, class R>
QBR_INLINE void first_pass_to_real(const complex<R>* x, int step, const turn<R>* t, complex<R>* work, int row,
                                   int rows) {
  constexpr int w = Rows, half = N / 2;
  using V = vec<R, 2 * w>;
  const complex<R>* const last = x + N * step / 2 - (w - 1);
  const auto first_numbers = load<2 * w>(&x->re), last_numbers = load<2 * w>(&last->re);
  const auto lane = lane_numbers<mask_of<V>>();
  alignas(32) R first_copy[2 * w], last_copy[2 * w];
  store(first_copy, select<V>(lane != 1, first_numbers, V{}));
  store(last_copy, N * step % 2 ? last_numbers : select<V>(lane != 2 * w - 1, last_numbers, V{}));
  const bool last_in_last_row = N % 2 == 1 && step % 2 == 0;
  step *= sizeof *x;
  const complex<R>* down = x - (w - 1);
  const complex<R>* zero = reinterpret_cast<const complex<R>*>(first_copy);
  for (; rows > 0; rows -= w, work += w * row, t += N, x += w, down -= w, zero = x) {
    if (rows < w) work -= (w - rows) * row, x -= w - rows, down += w - rows, zero = x;
    // Where number n/2 is in the first row or the last one.
    const complex<R>* middle = at_byte(N % 2 ? x : down, half * step);
    if (N % 2 ? last_in_last_row && rows <= w : zero != x) middle = reinterpret_cast<const complex<R>*>(last_copy);
    QBR_STEP(step);
    [[maybe_unused]] vec<double, w> numbers[N];
    transform<N>(
        [=](int m) QBR_ALWAYS_INLINE {
          if (m == 0) return conj(load<w>(zero)).parts;
          if (2 * m == N) return reverse(load<w>(middle)).parts;
          if (2 * m == N + 1) return conj(load<w>(middle)).parts;
          if (2 * m < N) return reverse(load<w>(at_byte(down, m * step))).parts;
          return conj(load<w>(at_byte(x, (N - m) * step))).parts;
        },
        [&](int n, auto v) QBR_ALWAYS_INLINE {
          const int place = n ? N - n : 0;
          const complexes<R, w> z{turned(v, t[place])};
          if constexpr (std::is_same_v<R, float>) numbers[place] = (vec<double, w>)z.parts;
          else store_strided(work + place, row, z);
        });
    // Single floats would go to memory one by one, and the next pass would wait before it reads several at once.
    if constexpr (std::is_same_v<R, float>) detail::store_rows<N>(numbers, (double*)work, row);
  }
}
// Real columns from N/2 + 1 rows: with the sums of R+I at k and R-I at N-k, output j is c+s and output N-j is c-s.
template <int N, int Lanes, class R>
QBR_INLINE void last_pass_to_real(const complex<R>* work, int row, R* y, int step, int count) {
  constexpr int w = Lanes;
  using V = vec<R, w>;
  for (; count > 0; count -= w, y += w, work += w) {
    if (count < w) y -= w - count, work -= w - count;
    QBR_STEP(step);
    char* column = reinterpret_cast<char*>(y);
    auto put = [=](int k, V v) QBR_ALWAYS_INLINE { store(reinterpret_cast<R*>(column + k * step), v); };
    network<N>::run(indexed([=](int k) QBR_ALWAYS_INLINE {
                      const auto v = detail::load_apart<w>(work + (2 * k > N ? N - k : k) * row);
                      if (k == 0 || 2 * k == N) return v.re;
                      return 2 * k > N ? v.re - v.im : v.re + v.im;
                    }),
                    [=](int k, V c, auto... sine) QBR_ALWAYS_INLINE {
                      if constexpr (sizeof...(sine) == 0) put(k, c);
                      else put(k, c + (sine, ...)), put(N - k, c - (sine, ...));
                    });
  }
}

// ---- Whole passes, by their length; null where there is none ----

#define QBR_FOR_EACH_REAL_PASS(M) \
  M(3) M(4) M(5) M(6) M(7) M(8) M(9) M(10) M(11) M(12) M(13) M(14) M(15) M(16) M(18) M(20) M(21) M(24) M(25) M(27) M(32)

template <class R>
struct real_passes {
  void (*first)(const R* x, int step, complex<R>* work, int count);
  void (*last)(const complex<R>* work, const turn<R>* t, complex<R>* y, int step, int rows);
  void (*first_back)(const complex<R>* x, int step, const turn<R>* t, complex<R>* work, int rows);
  void (*last_back)(const complex<R>* work, R* y, int step, int count);
};
template <class R>
real_passes<R> real_passes_of(int n);

template <int N, class R>
struct real_pass {
  static QBR_PASS void first(const R* x, int step, complex<R>* work, int count) {
    first_real_pass<N, full_lanes<R>>(x, step, work, pitch<R>, count);
  }
  static QBR_PASS void last(const complex<R>* work, const turn<R>* t, complex<R>* y, int step, int rows) {
    last_real_pass<N, wide<R>>(work, pitch<R>, t, y, step, rows);
  }
  static QBR_PASS void first_back(const complex<R>* x, int step, const turn<R>* t, complex<R>* work, int rows) {
    first_pass_to_real<N, wide<R>>(x, step, t, work, pitch<R>, rows);
  }
  static QBR_PASS void last_back(const complex<R>* work, R* y, int step, int count) {
    last_pass_to_real<N, full_lanes<R>>(work, pitch<R>, y, step, count);
  }
};

// Defines them.
#define QBR_REAL_PASS_CASE(N)                                                \
  case N: {                                                                  \
    using steps = real_pass<N, row_number>;                                  \
    return {steps::first, steps::last, steps::first_back, steps::last_back}; \
  }
#define QBR_REAL_PASSES(R)                                    \
  template <>                                                 \
  real_passes<R> real_passes_of<R>(int n) {                   \
    using row_number = R;                                     \
    switch (n) { QBR_FOR_EACH_REAL_PASS(QBR_REAL_PASS_CASE) } \
    return {};                                                \
  }

}  // namespace qbr::dft::engine
