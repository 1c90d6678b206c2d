// Short lines of real numbers, to half spectra and back.
//
// Most have their columns in the lanes of one vector: a transform goes down the columns, then one across the lanes.
// Twice an odd number is two transforms of half the length, side by side; of primes every output is a sum.
#pragma once

#include "dft/engine/passes/columns_line.h"
#include "dft/engine/passes/sums_line.h"

namespace qbr::dft::engine {

// `count` lines, each at its distance from the last, in real numbers. x and y may be the same if the distances agree:
// everything is read before anything is written. `turns` are for some of the longer lines.
template <class R>
using real_lines_function = void (*)(const turn<R>* turns, const R* x, int x_distance, R* y, int y_distance, int count);

namespace detail {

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

// Twice an odd number: the differences of opposite numbers, in the first lane, give the odd outputs, their sums the
// even ones.
template <int Half, class R>
struct halves_line {
  static constexpr int N = 2 * Half, lanes = 16 / sizeof(R), together = N > 16 ? 1 : full_lanes<R>;
  using V = vec<R, lanes>;
  using element = complex<R>;

  // Of numbers 2*j and 2*j + Half.
  template <class Get>
  static QBR_INLINE auto rows(Get get) {
    return indexed([=](int j) QBR_ALWAYS_INLINE { return detail::subtract_add(get(2 * j), get((2 * j + Half) % N)); });
  }
  // Where they have output k.
  static constexpr int odd_output(int k) { return k % 2 ? k : k + Half; }
  static constexpr int even_output(int k) { return k % 2 ? k + Half : k; }

  static QBR_INLINE void store_parts(element* odd, element* even, V re, V im) {
    constexpr std::make_integer_sequence<int, lanes> all_lanes;
    const V lower = detail::interleaved<false>(re, im, all_lanes);
    if constexpr (lanes == 2) store(&odd->re, lower), store(&even->re, detail::interleaved<true>(re, im, all_lanes));
    else detail::store_two(odd, even, lower);
  }

  static QBR_INLINE void there(const R* x, R* to) {
    element* const y = reinterpret_cast<element*>(to);
    network<Half>::run(rows([=](int j) QBR_ALWAYS_INLINE { return broadcast<lanes>(load<1>(x + j)); }),
                       [=](int k, V c, auto... sine) QBR_ALWAYS_INLINE {
                         int odd = odd_output(k), even = even_output(k);
                         V s{};
                         if constexpr (sizeof...(sine) == 1) {  // c - i*s, or its conjugate before the middle
                           const bool odd_behind = odd > Half, even_behind = even > Half;
                           s = flip_sign((sine, ...),
                                         detail::alternate<V>(odd_behind ? 0 : -R(0), even_behind ? 0 : -R(0)));
                           if (odd_behind) odd = N - odd;
                           if (even_behind) even = N - even;
                         }
                         store_parts(y + odd, y + even, c, s);
                       });
  }
  static QBR_INLINE void back(const R* from, R* y) {
    const element* const x = reinterpret_cast<const element*>(from);
    // R-I at k, R+I at N-k; see rows_to_real.
    const auto sums = [=](int k) QBR_ALWAYS_INLINE {
      const element* const p = x + (k > Half ? N - k : k);
      const V re = broadcast<lanes>(load<1>(&p->re)), im = broadcast<lanes>(load<1>(&p->im));
      return k % Half == 0 ? re : k > Half ? V(re + im) : V(re - im);
    };
    network<Half>::run(rows(sums), [=](int k, V c, auto... sine) QBR_ALWAYS_INLINE {
      const int odd = odd_output(k), even = even_output(k);
      const V sum = V((c + ... + sine)), difference = V((c - ... - sine));
      store(y + odd, sum[0]), store(y + even, sum[1]);
      if (sizeof...(sine) == 1) store(y + N - odd, difference[0]), store(y + N - even, difference[1]);
    });
  }
};

// The numbers of a line one after the other, in the first lane of many.
template <int N, class R>
struct plain_line {
  static constexpr int together = full_lanes<R>;
  static QBR_INLINE void there(const R* x, R* y) { detail::real_rows<N, R>(x, 0, y, 0); }
  static QBR_INLINE void back(const R* x, R* y) { detail::rows_to_real<N, R>(x, 0, y, 0); }
};

// The steps of a single line. `together` is how many go side by side, with the same bits, if there are that many.
template <int N, class R>
constexpr auto steps_of_line() {
  constexpr bool single = std::is_same_v<R, float>;
  if constexpr (single && N % 8 == 0 && N > 16) return columns_line<N / 8, 8, R>();
  else if constexpr (N % 4 == 0 && N > 4) return columns_line<N / 4, 4, R>();
  else if constexpr (N % 2 == 0 && N > 4) return halves_line<N / 2, R>();
  else if constexpr (N % 3 == 0 && N > 3) return columns_line<N / 3, 3, R>();
  else if constexpr (N > 7) return sums_line<N, R>();
  else return plain_line<N, R>();
}

template <int N, bool Back, class R>
QBR_PASS void run_side_by_side(const turn<R>* turns, const R* x, int x_distance, R* y, int y_distance, int count);

template <int N, bool Back, class R>
QBR_PASS void run_real_lines(const turn<R>* turns, const R* x, int x_distance, R* y, int y_distance, int count) {
  using steps = decltype(steps_of_line<N, R>());
  if constexpr (steps::together > 1)
    if (count >= steps::together) return run_side_by_side<N, Back, R>(turns, x, x_distance, y, y_distance, count);
  for (; count > 0; --count, x += x_distance, y += y_distance)
    if constexpr (Back) steps::back(x, y);
    else steps::there(x, y);
}
// Several in the lanes side by side, with the same bits.
template <int N, bool Back, class R>
QBR_PASS void run_side_by_side(const turn<R>* turns, const R* x, int x_distance, R* y, int y_distance, int count) {
  constexpr int w = decltype(steps_of_line<N, R>())::together;
  for (; count >= w; count -= w, x += w * x_distance, y += w * y_distance)
    if constexpr (w == 2) {
      using steps = columns_line<N / 4, 4, R, 2>;
      if constexpr (Back) steps::back(x, y, x_distance, y_distance);
      else steps::there(x, y, x_distance, y_distance);
    } else if constexpr (Back) detail::rows_to_real<N, vec<R, w>>(x, x_distance, y, y_distance);
    else detail::real_rows<N, vec<R, w>>(x, x_distance, y, y_distance);
  if (count > 0) run_real_lines<N, Back, R>(turns, x, x_distance, y, y_distance, count);
}

// ---- Other lengths: two passes in one function, in which every step is known ----

// n = rows * columns. Between the passes there are rows/2 + 1 rows, of which `together` fill a vector.
struct short_real_factors {
  int rows = 0, columns = 0;
  int half() const { return rows / 2 + 1; }
};
template <class R>
constexpr int short_rows_together(int rows) {
  return rows / 2 + 1 < wide<R> ? 2 : wide<R>;
}

template <int Rows, int Columns, class R>
struct short_real_line {
  static constexpr int w = wide<R>, half = Rows / 2 + 1, together = short_rows_together<R>(Rows);
  static constexpr int lanes = Columns < full_lanes<R> ? w : full_lanes<R>;
  static constexpr int row = (Columns + w - 1) / w * w + 32 / sizeof(R) / 2;
  using element = complex<R>;

  static QBR_PASS void run(const turn<R>* turns, const R* x, int x_distance, R* y, int y_distance, int count) {
    alignas(32) char room[half * row * sizeof(element)];
    element* const work = reinterpret_cast<element*>(room);
    for (; count > 0; --count, x += x_distance, y += y_distance) {
      first_real_pass<Rows, lanes>(x, Columns * int(sizeof(R)), work, row, Columns);
      last_real_pass<Columns, together>(work, row, turns, reinterpret_cast<element*>(y), Rows, half);
      if (Rows * Columns % 2 == 0) y[Rows * Columns + 1] = 0;  // it may have been rounded
    }
  }
  static QBR_PASS void back(const turn<R>* turns, const R* x, int x_distance, R* y, int y_distance, int count) {
    alignas(32) char room[half * row * sizeof(element)];
    element* const work = reinterpret_cast<element*>(room);
    for (; count > 0; --count, x += x_distance, y += y_distance) {
      first_pass_to_real<Columns, together>(reinterpret_cast<const element*>(x), Rows, turns, work, row, half);
      last_pass_to_real<Rows, lanes>(work, row, y, Columns * int(sizeof(R)), Columns);
    }
  }
};

// ---- Those that exist ----

// clang-format off
#define QBR_FOR_EACH_UNROLLED_LINE(M)                                                                                \
  M(17) M(18) M(19) M(20) M(21) M(22) M(23) M(24) M(25) M(26) M(27) M(28) M(29) M(30) M(31) M(32) M(33) M(36)        \
  M(39) M(40) M(44) M(45) M(48) M(52) M(56) M(60) M(64) M(68) M(72) M(80) M(84) M(88) M(96) M(100) M(104) M(108)     \
  M(112) M(120) M(128) M(144) M(160) M(192) M(200) M(256)
// Length, rows, columns.
#define QBR_FOR_EACH_SHORT_REAL_LINE(M)                                                                              \
  M(35, 7, 5) M(42, 7, 6) M(49, 7, 7) M(50, 10, 5) M(54, 6, 9) M(55, 11, 5) M(63, 7, 9) M(65, 13, 5)                 \
  M(75, 15, 5) M(125, 25, 5)
// clang-format on

template <class R>
struct short_real {
  real_lines_function<R> run = nullptr;
  short_real_factors factors{};  // of those with turns
};
template <class R>
short_real<R> short_real_of_length(int n, bool back);
// Specializations with nothing but plain numbers in their name would leave the module without the attribute.
template <class R>
__attribute__((visibility("hidden"))) real_lines_function<R> real_rows_of_length(int n, bool back);

// Define them.
#define QBR_REAL_LINE_CASE(N) \
  case N:                     \
    return {back ? run_real_lines<N, true, row_number> : run_real_lines<N, false, row_number>};
#define QBR_SHORT_REAL_CASE(N, rows, columns)                  \
  case N: {                                                    \
    using steps = short_real_line<rows, columns, row_number>;  \
    return {back ? steps::back : steps::run, {rows, columns}}; \
  }
#define QBR_SHORT_REAL_LINES(R)                                                                                     \
  template <>                                                                                                       \
  short_real<R> short_real_of_length<R>(int n, bool back) {                                                         \
    using row_number = R;                                                                                           \
    switch (n) { QBR_FOR_EACH_UNROLLED_LINE(QBR_REAL_LINE_CASE) QBR_FOR_EACH_SHORT_REAL_LINE(QBR_SHORT_REAL_CASE) } \
    return {};                                                                                                      \
  }
#define QBR_REAL_ROWS(R)                                                      \
  template <>                                                                 \
  real_lines_function<R> real_rows_of_length<R>(int n, bool back) {           \
    using row_number = R;                                                     \
    switch (n) { QBR_REAL_LINE_CASE(1) QBR_FOR_EACH_ROW(QBR_REAL_LINE_CASE) } \
    return nullptr;                                                           \
  }

}  // namespace qbr::dft::engine
