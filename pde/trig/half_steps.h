// Types 2 and 3: cosines and sines between whole and half steps. The two directions undo each other, times 2n.
//
// x[0 .. n-1] are the values that take part; running sums keep their order.
#pragma once

#include <algorithm>

#include "pde/trig/loops.h"
#include "pde/trig/tables.h"

namespace qbr::pde {

namespace detail {

constexpr int sum_block = 16;  // frequencies

// Cosine and sine of k pi/2n for k = 1, 3 .. and k = 2, 4 .., from 2m+1 on. The tables have them all as sines.
template <int N, class R>
struct quarter_turns {
  complex<vec<R, N>> odd, even;

  QBR_INLINE quarter_turns(trig_tables<R> t, int n, int m) : even(load_parts<N>(t.turns + m)) {
    odd.im = load<N>(t.halves + m);
    if (n % 2 == 0) odd.re = reverse(load<N>(t.halves + n / 2 - m - N));
    else odd.re = reverse(load_parts<N>(t.turns + n / 2 - m - N).im);
  }
};

// x[j] := x[0] + 2 * sum of x[k] cos(pi k (j + 1/2)/n), k > 0; odd outputs times `sign`.
//
// x[k] and x[n-k] are turned by pi/4 - k pi/2n; frequency m of the result then has outputs 2m-1 and 2m. The way back
// through halves_to_cosines would divide by its sines, and lose as many digits as n has.
template <class R>
int quarter_turned(R* x, int n, trig_tables<R> t, core::real_line<R>& line, R sign) {
  auto turned = [](auto& a, auto& b, auto w) QBR_ALWAYS_INLINE {
    const auto sum = w.re + w.im, difference = w.re - w.im, c = a;
    a = fma(sum, a, -(difference * b));
    b = fma(difference, c, sum * b);
  };
  // Pairs (x[2m+1], x[2m+2]) from below meet (x[n-2m-2], x[n-2m-1]) from above.
  auto lower = reinterpret_cast<complex<R>*>(x + 1), upper = reinterpret_cast<complex<R>*>(x + n);
  auto step = [&](auto lanes, int m) QBR_ALWAYS_INLINE {
    const quarter_turns<lanes, R> w(t, n, m);
    auto a = load_parts<lanes>(lower + m), b = reverse(load_parts<lanes>(upper - m - lanes));
    turned(a.re, b.im, w.odd);
    turned(a.im, b.re, w.even);
    store(lower + m, a);
    store(upper - m - lanes, reverse(b));
  };
  const int turns = (n - 1) / 2;
  in_vectors<R>(turns / 2, step);
  if (turns % 2) turned(x[turns], x[n - turns], quarter_turns<1, R>(t, n, turns / 2).odd);
  if (n % 2 == 0) x[n / 2] *= R(M_SQRT2);
  if (!line.forward(x)) return bad_transform;

  const R last = x[1];
  const complex<R>* z = frequencies(x, n);
  auto results = reinterpret_cast<complex<R>*>(x + 1);
  in_vectors<R>(frequency_count(n), [=](auto lanes, int k) QBR_ALWAYS_INLINE {
    const auto v = load_parts<lanes>(z + k);
    store(results + k, complex<vec<R, lanes>>{sign * (v.re - v.im), v.re + v.im});
  });
  if (n % 2 == 0) x[n - 1] = sign * last;
  return 0;
}

}  // namespace detail

// x[m] := 2 * sum of x[j] cos(pi m (j + 1/2)/n)
template <class R>
int halves_to_cosines(R* x, int n, trig_tables<R> t, core::real_line<R>& line) {
  from_both_ends(x, n, [=](int i, auto& a, auto& b) QBR_ALWAYS_INLINE {
    auto p = 2 * load<lanes_of<std::remove_reference_t<decltype(a)>>>(t.halves + i) * (a - b), s = a + b;
    a = s + p;
    b = s - p;
  });
  if (n % 2) x[n / 2] *= 2;
  if (!line.forward(x)) return bad_transform;

  // Turned a block at a time, so that the next turns run beside the sum.
  complex<R>* z = frequencies(x, n);
  R sum = n % 2 ? 0 : R(0.5) * x[1];
  for (int end = frequency_count(n); end > 0;) {
    const int begin = std::max(0, end - detail::sum_block);
    turn(z + begin, t.turns + begin, end - begin, mirrored_up);
    for (int k = end - 1; k >= begin; --k) {
      const R above = sum;
      sum += z[k].im;
      z[k] = n % 2 ? complex<R>{sum, z[k].re} : complex<R>{z[k].re, above};
    }
    end = begin;
  }
  if (n % 2 == 0) x[1] = sum;
  return 0;
}

// x[m] := 2 * sum of x[j] sin(pi (m + 1) (j + 1/2)/n)
template <class R>
int halves_to_sines(R* x, int n, trig_tables<R> t, core::real_line<R>& line) {
  from_both_ends(x, n, [=](int i, auto& a, auto& b) QBR_ALWAYS_INLINE {
    auto p = 2 * load<lanes_of<std::remove_reference_t<decltype(a)>>>(t.halves + i) * (a + b), d = a - b;
    a = p + d;
    b = p - d;
  });
  if (n % 2) x[n / 2] *= 4;
  if (!line.forward(x)) return bad_transform;

  complex<R>* z = frequencies(x, n);
  auto results = reinterpret_cast<complex<R>*>(x + 1);
  const R alternating = x[1];
  R sum = x[0] *= R(0.5);
  for (int begin = 0, count = frequency_count(n); begin < count; begin += detail::sum_block) {
    const int end = std::min(count, begin + detail::sum_block);
    turn(z + begin, t.turns + begin, end - begin, mirrored_up);
    for (int k = begin; k < end; ++k) results[k] = {z[k].im, sum += z[k].re};
  }
  if (n % 2 == 0) x[n - 1] = alternating;
  return 0;
}

// x[j] := x[0] + 2 * sum of x[k] cos(pi k (j + 1/2)/n), k > 0
template <class R>
int cosines_to_halves(R* x, int n, trig_tables<R> t, core::real_line<R>& line) {
  return detail::quarter_turned(x, n, t, line, R(1));
}

// x[j] := 2 * sum of x[k] sin(pi (k + 1) (j + 1/2)/n), k < n-1, +- x[n-1]
template <class R>
int sines_to_halves(R* x, int n, trig_tables<R> t, core::real_line<R>& line) {
  turn_round(x, n);
  return detail::quarter_turned(x, n, t, line, R(-1));
}

}  // namespace qbr::pde
