// Types 0 and 1: sines and cosines between whole steps. Each is its own inverse, times 2n.
#pragma once

#include "pde/trig/loops.h"
#include "pde/trig/tables.h"

namespace qbr::pde {

namespace detail {

template <class V>
QBR_INLINE V even_lanes_of(V v, V others) {
  return select<V>((lane_numbers<mask_of<V>>() & 1) == 0, v, others);
}

// The last two lanes in all pairs of lanes.
template <class V>
QBR_INLINE V last_pair(V v) {
  if constexpr (lanes_of<V> == 4) return __builtin_shufflevector(v, v, 2, 3, 2, 3);
  else return __builtin_shufflevector(v, v, 6, 7, 6, 7, 6, 7, 6, 7);
}

// Each pair of values (v, w) of a line becomes put(v, w, sum), where `sum` has the terms up to this pair, or up to the
// one before. Pairs stay as they lie in memory: lanes with terms hold them, all others hold 0.
template <class R, class Terms, class Put>
QBR_INLINE void sum_up(R* x, int values, R first, Terms terms, Put put) {
  constexpr int lanes = full_lanes<R>;
  using V = vec<R, lanes>;
  V sum = broadcast<lanes>(first);
  auto step = [&](V v) QBR_ALWAYS_INLINE {
    V t = terms(v);
    t += window<lanes - 2>(V{}, t);
    if constexpr (lanes > 4) t += window<lanes - 4>(V{}, t);
    const V result = put(v, sum + window<lanes - 2>(V{}, t), sum + t);
    sum += last_pair(t);
    return result;
  };
  int i = 0;
  for (; i + lanes <= values; i += lanes) store(x + i, step(load<lanes>(x + i)));
  if (i < values) store_first(x + i, values - i, step(load_first<lanes>(x + i, values - i)));
}

}  // namespace detail

// f[k] := 2 * sum of f[j] sin(pi j k/n), 0 < j, k < n. f[0] becomes 0, f[n] stays.
template <class R>
int sines(R* f, int n, trig_tables<R> t, core::real_line<R>& line) {
  const R* sine = &t.turns->re;
  f[0] = 0;
  from_both_ends(f + 1, n - 1, [=](int i, auto& a, auto& b) QBR_ALWAYS_INLINE {
    auto w = load<lanes_of<std::remove_reference_t<decltype(a)>>>(sine + i);
    auto p = 2 * w * (a + b), d = a - b;
    a = p + d;
    b = p - d;
  });
  if (n % 2 == 0) f[n / 2] *= 4 * sine[n / 2 - 1];
  if (!line.forward(f)) return bad_transform;

  const R first = R(0.5) * f[0];
  f[0] = 0;
  R* pairs = &frequencies(f, n)->re;
  using V = vec<R, full_lanes<R>>;
  // From (cosine, -sine) to (sine, sum of cosines); for odd n the sum comes first, without the last cosine.
  if (n % 2 == 0) {
    f[1] = first;
    detail::sum_up(
        pairs, n - 2, first,
        [](V v) QBR_ALWAYS_INLINE { return detail::even_lanes_of(V{}, qbr::detail::swapped_parts(v)); },
        [](V v, V, V sum) QBR_ALWAYS_INLINE { return detail::even_lanes_of(-qbr::detail::swapped_parts(v), sum); });
  } else {
    detail::sum_up(
        pairs, n - 1, first, [](V v) QBR_ALWAYS_INLINE { return detail::even_lanes_of(v, V{}); },
        [](V v, V below, V) QBR_ALWAYS_INLINE { return detail::even_lanes_of(below, -v); });
  }
  return 0;
}

// f[k] := f[0] +- f[n] + 2 * sum of f[j] cos(pi j k/n), 0 < j < n, 0 <= k <= n
template <class R>
int cosines(R* f, int n, trig_tables<R> t, core::real_line<R>& line) {
  constexpr int lanes = full_lanes<R>;
  R first = f[0] - f[n];  // becomes the result at 1
  f[0] += f[n];
  vec<R, lanes> first_in_lanes{};
  from_both_ends(f + 1, n - 1, [&](int i, auto& a, auto& b) QBR_ALWAYS_INLINE {
    constexpr int width = lanes_of<std::remove_reference_t<decltype(a)>>;
    auto w = load_parts<width>(t.turns + i);
    auto d = 2 * (a - b), s = a + b;
    a = fnma(w.im, d, s);
    b = fma(w.im, d, s);
    if constexpr (width == 1) first = fma(w.re, d, first);
    else first_in_lanes = fma(w.re, d, first_in_lanes);
  });
  first += sum_halves(first_in_lanes);
  if (n % 2 == 0) f[n / 2] *= 2;
  if (!line.forward(f)) return bad_transform;

  if (n % 2 == 0) f[n] = f[1];
  using V = vec<R, lanes>;
  // From (cosine, -sine) to (cosine, sum of sines).
  detail::sum_up(
      &frequencies(f, n)->re, 2 * frequency_count(n), first,
      [](V v) QBR_ALWAYS_INLINE { return detail::even_lanes_of(V{}, -v); },
      [](V v, V, V sum) QBR_ALWAYS_INLINE { return detail::even_lanes_of(v, sum); });
  if (n % 2) std::memmove(f + 2, f + 1, (n - 1) * sizeof(R));
  f[1] = first;
  return 0;
}

}  // namespace qbr::pde
