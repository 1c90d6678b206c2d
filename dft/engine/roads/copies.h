// How lines anywhere in memory become rows of neighbours.
#pragma once

#include <algorithm>

#include "dft/engine/passes/pass.h"
#include "dft/engine/roads/lines.h"
#include "trans/tile_copy.h"

namespace qbr::dft::engine {

// `count` rows of complex numbers, `row` apart.
template <class R>
lines<R> rows_at(complex<R>* p, int row) {
  // Steps and distances of `lines` count real numbers, so those in complex elements are doubled.
  return {&p->re, &p->im, 2, 2 * row};
}

namespace detail {

// Columns become rows: squares of w numbers turned round in the registers.
template <int w, class R>
QBR_PASS void turn_columns(int n, int count, lines<const R> x, lines<R> y) {
  // The last square of each direction is moved back to end at the edge: for n = 10 and w = 4, j is
  // 0, 4 and 6. So n and count must be at least w. Some numbers are read and written twice, which
  // is why y must not lie over x.
  for (int l = 0; l < count; l += w) {
    l = std::min(l, count - w);
    for (int j = 0; j < n; j += w) {
      j = std::min(j, n - w);
      // Each load takes one element of w neighbouring lines. After the transposition, register i
      // holds w neighbours of line l + i.
      const R* from = x.re + j * x.step + l * 2;
      R* to = y.re + j * 2 + l * y.distance;
      complexes<R, w> square[w];
      unrolled<w>([&](auto i) QBR_ALWAYS_INLINE { square[i] = {load<2 * w>(from + i * x.step)}; });
      transpose(square);
      unrolled<w>([&](auto i) QBR_ALWAYS_INLINE { store(to + i * y.distance, square[i].parts); });
    }
  }
}
template <class R>
QBR_PASS void copy_numbers(int n, int count, const lines<const R>& from, const lines<R>& to) {
  using whole = unit<complex<R>>;
  const lines<const R> x = from;  // in registers: stores might change what is read through an address
  const lines<R> y = to;
  // Lines that follow each other without a gap on both sides become a single one: 3 lines of 100
  // numbers, a distance of 200 and a step of 2, are one of 300.
  if (x.distance == n * x.step && y.distance == n * y.step) n *= std::exchange(count, 1);
  const bool joined = x.joined() && y.joined();
  for (int l = 0; l < count; ++l)
#pragma GCC unroll 4
    for (int j = 0, at = l * x.distance, there = l * y.distance; j < n; ++j, at += x.step, there += y.step)
      if (joined) {  // a vector that is loaded right after would wait for two stores
        copy_unit(reinterpret_cast<const whole*>(x.re + at), reinterpret_cast<whole*>(y.re + there));
      } else {
        // Both parts are read before either is written, so an element may be copied onto itself.
        const R re = x.re[at], im = x.im[at];
        y.re[there] = re;
        y.im[there] = im;
      }
}
// Neighbours, joined or taken apart.
template <class R>
QBR_PASS void join_parts(int n, const R* re, const R* im, complex<R>* y) {
  // Whole vectors first, then the rest singly: with w = 4, 10 numbers are two vectors and two
  // single ones.
  constexpr int w = full_lanes<R>;
  int j = 0;
  for (; j + w <= n; j += w) store(y + j, complex<vec<R, w>>{load<w>(re + j), load<w>(im + j)});
  for (; j < n; ++j) store(y + j, {re[j], im[j]});
}
template <class R>
QBR_PASS void split_parts(int n, const complex<R>* x, R* re, R* im) {
  constexpr int w = full_lanes<R>;
  int j = 0;
  for (; j + w <= n; j += w) {
    const auto v = load_parts<w>(x + j);
    store(re + j, v.re);
    store(im + j, v.im);
  }
  for (; j < n; ++j) re[j] = x[j].re, im[j] = x[j].im;
}

}  // namespace detail

// Copies `count` lines of n numbers.
template <class R>
void copy(int n, int count, const lines<const R>& x, const lines<R>& y) {
  // Squares need both n and count to be at least their side; narrow blocks take squares of 2, and
  // a single line or number falls through to the loops below. The last two cases differ in which
  // loop is inside: the one with the shorter step in x.
  constexpr int w = wide<R>, few = 2;
  const int least = std::min(n, count);
  if (least >= few && x.are_columns() && y.are_rows())
    return least >= w ? detail::turn_columns<w>(n, count, x, y) : detail::turn_columns<few>(n, count, x, y);
  // The same turn seen from the other side: elements count as lines and lines as elements, so n
  // and count change places as well.
  if (least >= few && x.are_rows() && y.are_columns())
    return least >= w ? detail::turn_columns<w>(count, n, x.turned(), y.turned())
                      : detail::turn_columns<few>(count, n, x.turned(), y.turned());
  if (x.are_rows() && y.are_rows()) {
    // 2 * n, since a row of n complex numbers is that many reals.
    for (int l = 0; l < count; ++l) std::copy_n(x.re + l * x.distance, 2 * n, y.re + l * y.distance);
  } else if (!x.joined() && x.step == 1 && y.are_rows()) {
    // Parts in arrays of their own, with neighbours next to each other, can be loaded as whole
    // vectors.
    for (int l = 0; l < count; ++l)
      detail::join_parts(n, x.re + l * x.distance, x.im + l * x.distance,
                         reinterpret_cast<complex<R>*>(y.re + l * y.distance));
  } else if (!y.joined() && y.step == 1 && x.are_rows()) {
    for (int l = 0; l < count; ++l)
      detail::split_parts(n, reinterpret_cast<const complex<R>*>(x.re + l * x.distance), y.re + l * y.distance,
                          y.im + l * y.distance);
  } else if (count > 1 && x.distance < x.step) detail::copy_numbers(count, n, x.turned(), y.turned());
  else detail::copy_numbers(n, count, x, y);
}

}  // namespace qbr::dft::engine
