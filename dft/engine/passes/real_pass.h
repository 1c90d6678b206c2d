// Passes for lines of real numbers: half of the work of complex ones, since half of every spectrum follows from the
// rest.
//
// The first pass puts real columns into the lanes, twice as many. Its results for rows k and N-k are conjugate, so the
// second pass sees N/2 + 1 rows. The way back runs the two in the other order.
#pragma once

#include "dft/engine/passes/pass.h"

namespace qbr::dft::engine {

namespace detail {
template <class V>
QBR_INLINE V lower_halves(V a, V b) {
  return (V)_mm256_permute2f128_pd((__m256d)a, (__m256d)b, 0x20);
}
template <class V>
QBR_INLINE V upper_halves(V a, V b) {
  return (V)_mm256_permute2f128_pd((__m256d)a, (__m256d)b, 0x31);
}
// a0 b0 a1 b1 ..
template <class V>
QBR_INLINE void interleave(V a, V b, V& first, V& second) {
  V even, odd;
  if constexpr (lanes_of<V> == 4)
    even = (V)_mm256_unpacklo_pd((__m256d)a, (__m256d)b), odd = (V)_mm256_unpackhi_pd((__m256d)a, (__m256d)b);
  else even = (V)_mm256_unpacklo_ps((__m256)a, (__m256)b), odd = (V)_mm256_unpackhi_ps((__m256)a, (__m256)b);
  first = lower_halves(even, odd);
  second = upper_halves(even, odd);
}
// The real parts of two vectors of complex numbers, or the imaginary ones.
template <bool Imaginary, class V>
QBR_INLINE V parts_of_two(V first, V second) {
  const V a = lower_halves(first, second), b = upper_halves(first, second);
  if constexpr (lanes_of<V> == 4)
    return Imaginary ? (V)_mm256_unpackhi_pd((__m256d)a, (__m256d)b) : (V)_mm256_unpacklo_pd((__m256d)a, (__m256d)b);
  else return (V)_mm256_shuffle_ps((__m256)a, (__m256)b, Imaginary ? 0b11011101 : 0b10001000);
}
}  // namespace detail

// `count` real columns, at least a full vector of them; row k of the work area gets the conjugate of output k.
template <int N, class R>
QBR_PASS void first_real_pass(const R* x, int step, complex<R>* work, int count) {
  constexpr int w = full_lanes<R>;
  using V = vec<R, w>;
  for (; count > 0; count -= w, x += w, work += w) {
    if (count < w) x -= w - count, work -= w - count;
    QBR_STEP(step);
    const char* column = reinterpret_cast<const char*>(x);
    network<N>::run(indexed([=](int j) { return load<w>(reinterpret_cast<const R*>(column + j * step)); }),
                    [=](int k, V c, auto... sine) {
                      V s{}, first, second;
                      if constexpr (sizeof...(sine) == 1) s = 2 * k > N ? -(sine, ...) : (sine, ...);
                      detail::interleave(c, s, first, second);
                      complex<R>* to = work + (2 * k > N ? N - k : k) * pitch<R>;
                      store(&to->re, first);
                      store(&to[w / 2].re, second);
                    });
  }
}

// Output m of row k is output m*step - k of the line, or its conjugate lies at (N-m)*step + k.
template <int N, class R>
QBR_PASS void last_real_pass(const complex<R>* work, const turn<R>* t, complex<R>* y, int step, int rows) {
  constexpr int w = wide<R>;
  step *= sizeof *y;
  complex<R>* down = y - (w - 1);
  for (; rows > 0; rows -= w, work += w * pitch<R>, t += N, y += w, down -= w) {
    if (rows < w) work -= (w - rows) * pitch<R>, y -= w - rows, down += w - rows;
    QBR_STEP(step);
    transform<N>([=](int n) { return turned(load_strided<w>(work + n, pitch<R>).parts, t[n]); },
                 [=](int m, auto v) {
                   const complexes<R, w> z{v};
                   if (m > 0 && 2 * m <= N) store(&at_byte(down, m * step)->re, reverse(z).parts);
                   else store(&at_byte(y, (m ? N - m : 0) * step)->re, conj(z).parts);
                 });
  }
}

// The way back: rows from a half spectrum. Of its first and last number only the real parts count if they are real ones
// by rights; they come from copies, whatever stands in memory.
template <int N, class R>
QBR_PASS void first_pass_to_real(const complex<R>* x, int step, const turn<R>* t, complex<R>* work, int rows) {
  constexpr int w = wide<R>, half = N / 2;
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
  for (; rows > 0; rows -= w, work += w * pitch<R>, t += N, x += w, down -= w, zero = x) {
    if (rows < w) work -= (w - rows) * pitch<R>, x -= w - rows, down += w - rows, zero = x;
    // Where number n/2 is in the first row or the last one.
    const complex<R>* middle = at_byte(N % 2 ? x : down, half * step);
    if (N % 2 ? last_in_last_row && rows <= w : zero != x) middle = reinterpret_cast<const complex<R>*>(last_copy);
    QBR_STEP(step);
    transform<N>(
        [=](int m) {
          if (m == 0) return conj(load<w>(zero)).parts;
          if (2 * m == N) return reverse(load<w>(middle)).parts;
          if (2 * m == N + 1) return conj(load<w>(middle)).parts;
          if (2 * m < N) return reverse(load<w>(at_byte(down, m * step))).parts;
          return conj(load<w>(at_byte(x, (N - m) * step))).parts;
        },
        [=](int n, auto v) {
          const int place = n ? N - n : 0;
          store_strided(work + place, pitch<R>, complexes<R, w>{turned(v, t[place])});
        });
  }
}
// Real columns from N/2 + 1 rows: with the sums of R+I at k and R-I at N-k, output j is c+s and output N-j is c-s.
template <int N, class R>
QBR_PASS void last_pass_to_real(const complex<R>* work, R* y, int step, int count) {
  constexpr int w = full_lanes<R>;
  using V = vec<R, w>;
  for (; count > 0; count -= w, y += w, work += w) {
    if (count < w) y -= w - count, work -= w - count;
    QBR_STEP(step);
    char* column = reinterpret_cast<char*>(y);
    auto put = [=](int k, V v) { store(reinterpret_cast<R*>(column + k * step), v); };
    network<N>::run(indexed([=](int k) {
                      const complex<R>* from = work + (2 * k > N ? N - k : k) * pitch<R>;
                      const V first = load<w>(&from->re), second = load<w>(&from[w / 2].re);
                      const V re = detail::parts_of_two<false>(first, second);
                      if (k == 0 || 2 * k == N) return re;
                      const V im = detail::parts_of_two<true>(first, second);
                      return 2 * k > N ? re - im : re + im;
                    }),
                    [=](int k, V c, auto... sine) {
                      if constexpr (sizeof...(sine) == 0) put(k, c);
                      else put(k, c + (sine, ...)), put(N - k, c - (sine, ...));
                    });
  }
}

// ---- Those that exist, by their length; null for others ----

#define QBR_FOR_EACH_REAL_PASS(M) M(3) M(4) M(5) M(6) M(7) M(8) M(9) M(10) M(12) M(15) M(16) M(20) M(24) M(25) M(32)

template <class R>
struct real_passes {
  void (*first)(const R* x, int step, complex<R>* work, int count);
  void (*last)(const complex<R>* work, const turn<R>* t, complex<R>* y, int step, int rows);
  void (*first_back)(const complex<R>* x, int step, const turn<R>* t, complex<R>* work, int rows);
  void (*last_back)(const complex<R>* work, R* y, int step, int count);
};
template <class R>
real_passes<R> real_passes_of(int n);

}  // namespace qbr::dft::engine
