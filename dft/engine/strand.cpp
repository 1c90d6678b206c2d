/*
 * Transforms four neighbouring columns at once, each of length first * middle, in two passes with
 * a work area between them. A plan picks the two pass functions and fills the table of turns that
 * the second pass applies, so it must have succeeded before a run. A run goes from the input to
 * the work area, may multiply that by the caller's turns, and goes on to the output.
 */
#include "dft/engine/strand.h"

#include <cmath>

namespace qbr::dft::engine {

complex<long double> root(long long j, long long n, direction way) {
  // The remainder keeps the angle within one turn, so a large product j * k costs no digits.
  const long double angle = 2 * 3.14159265358979323846264338327950288L * (j % n) / n;
  return {std::cos(angle), way == direction::forward ? -std::sin(angle) : std::sin(angle)};
}

template <class R>
turn<R> turn_of(long long j, long long k, long long n, direction way, R scale) {
  turn<R> t;
  for (int l = 0; l < wide<R>; ++l) {
    const auto r = root(j * (k + l), n, way);
    // The sine gets opposite signs in the two places because turn_cells multiplies it with swapped
    // parts: re * c - im * s and im * c + re * s.
    t.c[2 * l] = t.c[2 * l + 1] = R(scale * r.re);
    t.s[2 * l] = R(-scale * r.im);
    t.s[2 * l + 1] = R(scale * r.im);
  }
  return t;
}
template turn<double> turn_of(long long, long long, long long, direction, double);
template turn<float> turn_of(long long, long long, long long, direction, float);

template <class R>
bool strand<R>::plan(strand_factors f, direction way) {
  factors_ = f;
  way_ = way;
  first_ = pass_of_length<R, pass_kind::columns>(f.first);
  middle_ = pass_of_length<R, pass_kind::turned_columns>(f.middle);
  turns_ = table<common_turn<R>>(f.length());
  if (!turns_) return false;
  common_turn<R>* t = turns_;
  for (int k = 0; k < f.first; ++k)
    for (int j = 0; j < f.middle; ++j) {
      const auto r = root(k * j, f.length(), way);
      *t++ = {R(r.re), 0, {R(-r.im), R(r.im)}};
    }
  return true;
}

// Multiplies `count` vectors, `cell` elements apart, by one turn.
template <class R>
QBR_INLINE void turn_cells(complex<R>* x, int count, const turn<R>& t) {
  constexpr int n = full_lanes<R>;
  const auto c = load<n>(t.c), s = load<n>(t.s);
  for (; count > 0; --count, x += cell) {
    const auto v = load<n>(&x->re);
    store(&x->re, fma(v, c, s * detail::swapped_parts(v)));
  }
}

// Element j = j1 * middle + j2, output k = k1 + first * k2.
template <class R>
void strand<R>::run(const element* x, int step, int gap, element* y, int y_step, const turn<R>* turns,
                    element* work) const {
  const auto [first, middle] = factors_;
  const int size = sizeof(element);
  first_({counted<R>(way_, first, middle * step + gap), {0, 0, row() * size}, cell, nullptr}, x, work, middle, step,
         cell);
  // Output k1 + first * k2 needs turn k1 whatever k2 is, so row k1 can be turned before the middle
  // pass.
  if (turns)
    for (int c = 0; c < cell; c += wide<R>)
      for (int k = 0; k < first; ++k, ++turns) turn_cells(work + k * row() + c, middle, *turns);
  middle_({{0, 0, cell * size}, counted<R>(way_, middle, first * y_step), cell, turns_.get()}, work, y, first, row(),
          y_step);
}

template class strand<double>;
template class strand<float>;

}  // namespace qbr::dft::engine
