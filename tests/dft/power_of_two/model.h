// The kernels of power-of-two transforms number by number, each as one plain loop: what they must give to the bit.
#pragma once

#include <vector>

#include "simd/complex.h"
#include "tests/support/circle.h"

namespace qbr::test::power_of_two {

// Computes what the kernels must give, one complex number at a time. Forward loops work from the
// longest butterflies to the shortest and leave bit-reversed order; backward loops take that order
// and go the other way. Turns are (cos, -sin) and come from records of four or six numbers, from a
// getter by place, or from constant_turn. Results are compared to the bit, so the order of sums
// and products, the roundings between precisions and the signs of zero are part of the model: an
// algebraically equal rewrite can break the tests.
template <class R>
using numbers = std::vector<complex<R>>;

// ---- Layouts ----

template <class R>
numbers<R> read(const R* x, int n, bool split) {
  numbers<R> z(n);
  constexpr int b = 16 / sizeof(R);
  for (int p = 0; p < n; ++p)
    z[p] =
        split ? complex<R>{x[p / b * 2 * b + p % b], x[p / b * 2 * b + b + p % b]} : complex<R>{x[2 * p], x[2 * p + 1]};
  return z;
}
template <class R>
void write(const numbers<R>& z, R* x, bool split) {
  // A vector of 16 bytes holds b numbers. In the split layout b real parts are followed by their b
  // imaginary parts: for floats, number 5 has its parts at 9 and 13.
  constexpr int b = 16 / sizeof(R);
  for (int p = 0; p < int(z.size()); ++p)
    if (split) x[p / b * 2 * b + p % b] = z[p].re, x[p / b * 2 * b + b + p % b] = z[p].im;
    else x[2 * p] = z[p].re, x[2 * p + 1] = z[p].im;
}

// Mirrors the lowest `bits` bits and drops higher ones: 1 over 3 bits gives 4. Over 0 bits the
// result is 0.
inline unsigned reversed(unsigned x, int bits) {
  unsigned r = 0;
  for (int b = 0; b < bits; ++b) r |= (x >> b & 1) << (bits - 1 - b);
  return r;
}

// Multiplies by c + i s. As tables store s as -sin, this is the turn of the forward direction.
template <class R>
complex<R> on(complex<R> z, R c, R s) {
  return {z.re * c - z.im * s, z.im * c + z.re * s};
}
// Multiplies by the conjugate c - i s, which undoes `on` up to rounding.
template <class R>
complex<R> back(complex<R> z, R c, R s) {
  return {z.re * c + z.im * s, z.im * c - z.re * s};
}
template <class R>
complex<R> times(complex<R> z, R f) {
  return {z.re * f, z.im * f};
}

// ---- Passes of two stages over the start of a transform; `turns` are records of four ----

template <class R>
void forward_start(complex<R>* x, int length, const R* turns, int stages, R scale) {
  // The scale goes in once, in whichever pass comes first. When that pass has two stages there is
  // one group, so the branch of group 0 alone has to know about it.
  int groups = 1;
  bool first = true;
  // An odd number of stages begins with a single one. For length 256 and 3 stages, halves of 128
  // are joined first, then 2 groups with quarters of 32.
  if (stages % 2) {
    for (int j = 0; j < length / 2; ++j) {
      auto u = x[j], v = x[j + length / 2];
      x[j] = times(u + v, scale), x[j + length / 2] = times(u - v, scale);
    }
    groups = 2, --stages, first = false;
  }
  for (; stages > 0; stages -= 2, groups *= 4, first = false) {
    int s = length / groups / 4;
    for (int g = 0; g < groups; ++g)
      for (int j = 0; j < s; ++j) {
        complex<R>* a = x + 4 * s * g + j;
        complex<R>&a0 = a[0], &a1 = a[s], &a2 = a[2 * s], &a3 = a[3 * s];
        // v and w arrive by value, so both are computed from the old numbers before either place
        // is overwritten.
        auto set = [](complex<R>& p, complex<R>& q, complex<R> v, complex<R> w) { p = v, q = w; };
        if (g == 0) {
          R f = first ? scale : 1;
          set(a0, a2, times(a0 + a2, f), times(a0 - a2, f));
          set(a1, a3, times(a1 + a3, f), times(a1 - a3, f));
          set(a0, a1, a0 + a1, a0 - a1);
          set(a2, a3, {a2.re + a3.im, a2.im - a3.re}, {a2.re - a3.im, a2.im + a3.re});
        } else if (g == 1) {
          // Group 1 turns by a quarter, an exact swap of parts, and by an eighth, which needs one
          // constant. Single precision finds it in the otherwise unused record 0, double precision
          // in record 1.
          const R c = turns[sizeof(R) == 4 ? 0 : 6];
          set(a0, a2, {a0.re + a2.im, a0.im - a2.re}, {a0.re - a2.im, a0.im + a2.re});
          set(a1, a3, {a1.re + a3.im, a1.im - a3.re}, {a1.re - a3.im, a1.im + a3.re});
          // Adds before it multiplies. The general branch with record 1 would round both products,
          // and could differ in the last bit.
          R s = (a1.re + a1.im) * c, d = (a1.im - a1.re) * c;
          set(a0, a1, {a0.re + s, a0.im + d}, {a0.re - s, a0.im - d});
          s = (a3.re + a3.im) * c, d = (a3.im - a3.re) * c;
          set(a2, a3, {a2.re + d, a2.im - s}, {a2.re - d, a2.im + s});
        } else {
          // The first pair turns the upper half of the group; the second turns the quarters.
          const R* t = turns + 4 * g;
          auto w = on(a2, t[0], t[1]);
          set(a0, a2, a0 + w, a0 - w);
          w = on(a3, t[0], t[1]);
          set(a1, a3, a1 + w, a1 - w);
          w = on(a1, t[2], t[3]);
          set(a0, a1, a0 + w, a0 - w);
          // a3 is turned by -i times the second pair, so no third turn is stored.
          w = {a3.re * t[3] + a3.im * t[2], a3.im * t[3] - a3.re * t[2]};
          set(a2, a3, a2 + w, a2 - w);
        }
      }
  }
}

// Undoes forward_start without dividing by the length; `span` is the distance between the numbers
// joined first. With span 32 and 3 stages, 2 groups with quarters of 32 are followed by one stage
// with halves of 128.
template <class R>
void backward_start(complex<R>* x, int span, const R* turns, int stages, R scale) {
  int s = span, groups = (1 << stages) / 4;
  for (; stages > 1; stages -= 2, groups /= 4, s *= 4)
    for (int g = 0; g < groups; ++g)
      for (int j = 0; j < s; ++j) {
        complex<R>* a = x + 4 * s * g + j;
        complex<R> a0 = a[0], a1 = a[s], a2 = a[2 * s], a3 = a[3 * s], b0 = a0 + a1, b1 = a0 - a1, b2 = a2 + a3, b3;
        // True in the last pass of an even number of stages, which has one group, so the other
        // branch needs no scale. An odd number puts the scale into the single stage at the end.
        R f = stages == 2 ? scale : 1;
        if (g == 0) {
          // i times (a2 - a3), written as swapped differences without a multiplication.
          b3 = {a3.im - a2.im, a2.re - a3.re};
          a[0] = times(b0 + b2, f), a[s] = times(b1 + b3, f);
          a[2 * s] = times(b0 - b2, f), a[3 * s] = times(b1 - b3, f);
        } else {
          const R* t = turns + 4 * g;
          b1 = back(b1, t[2], t[3]);
          auto d2 = a2 - a3;
          // One product for the conjugate of the second turn and the factor i together.
          b3 = {d2.re * t[3] - d2.im * t[2], d2.re * t[2] + d2.im * t[3]};
          a[0] = b0 + b2, a[2 * s] = back(b0 - b2, t[0], t[1]);
          a[s] = b1 + b3, a[3 * s] = back(b1 - b3, t[0], t[1]);
        }
      }
  if (stages == 1)
    for (int j = 0; j < s; ++j) {
      auto u = x[j], v = x[j + s];
      x[j] = times(u + v, scale), x[j + s] = times(u - v, scale);
    }
}

// ---- The same over a later run ----

template <class R>
void forward_join(complex<R>* x, int length, const R* turns, int stages, int run) {
  // Like forward_start, but for a run further in, where the first turns are not 1 either. It has
  // no shortcuts and no scale, and needs run >= 1, as short record 0 holds no turns.
  int groups = 1;
  if (stages % 2) {
    // The single stage uses record `run`; the groups after it use 2 * run and 2 * run + 1. Run 3
    // thus reads record 3, then 6 and 7.
    for (int t = 0; t < length / 2; ++t) {
      auto u = x[t], w = on(x[t + length / 2], turns[4 * run], turns[4 * run + 1]);
      x[t] = u + w, x[t + length / 2] = u - w;
    }
    groups = 2, --stages;
  }
  for (; stages; stages -= 2, groups *= 4) {
    int q = length / groups / 4;
    for (int g = 0; g < groups; ++g) {
      const R* r = turns + 4 * (run * groups + g);
      for (int t = 0; t < q; ++t) {
        complex<R>*a = x + 4 * q * g + t, a0 = a[0], a1 = a[q], a2 = a[2 * q], a3 = a[3 * q];
        auto w = on(a2, r[0], r[1]);
        // The difference is taken first, since a0 is overwritten by the sum right after.
        a2 = a0 - w, a0 = a0 + w;
        w = on(a3, r[0], r[1]);
        a3 = a1 - w, a1 = a1 + w;
        w = on(a1, r[2], r[3]);
        a[0] = a0 + w, a[q] = a0 - w;
        w = on(a3, r[3], -r[2]);
        a[2 * q] = a2 + w, a[3 * q] = a2 - w;
      }
    }
  }
}
// Takes the stages of forward_join in reverse order, with the turn after the butterfly and
// conjugated. Group g of a pass reads the same record as in the forward direction.
template <class R>
void backward_join(complex<R>* x, int span, const R* turns, int stages, int run) {
  int h = span, groups = (1 << stages) / 4;
  for (; stages > 1; stages -= 2, groups /= 4, h *= 4)
    for (int g = 0; g < groups; ++g) {
      const R* r = turns + 4 * (run * groups + g);
      for (int t = 0; t < h; ++t) {
        complex<R>*a = x + 4 * h * g + t, a0 = a[0], a1 = a[h], a2 = a[2 * h], a3 = a[3 * h];
        auto b0 = a0 + a1, b1 = back(a0 - a1, r[2], r[3]), b2 = a2 + a3, f = a2 - a3;
        complex<R> b3 = {f.re * r[3] - f.im * r[2], f.re * r[2] + f.im * r[3]};
        a[0] = b0 + b2, a[2 * h] = back(b0 - b2, r[0], r[1]), a[h] = b1 + b3, a[3 * h] = back(b1 - b3, r[0], r[1]);
      }
    }
  // What is left of an odd number of stages: one stage over the whole run, with the run's own
  // record.
  if (stages)
    for (int t = 0; t < h; ++t) {
      auto u = x[t], v = x[t + h];
      x[t] = u + v, x[t + h] = back(u - v, turns[4 * run], turns[4 * run + 1]);
    }
}

// ---- Blocks; `table` holds records of six, `fixed` the single constants h, cos and -sin of a sixteenth, four times
// each ----

template <class W>
void butterfly(complex<W>* a0, complex<W>* a1, complex<W>* a2, complex<W>* a3, complex<W> t0, complex<W> u,
               complex<W> v) {
  // Expects its turns done: t0 is the turned a2, u and v are the sum and difference of the turned
  // a1 and a3. The last two results are b1 - i v and b1 + i v. a0 is read before anything is
  // written.
  auto b0 = *a0 + t0, b1 = *a0 - t0;
  *a0 = b0 + u, *a1 = b0 - u, *a2 = {b1.re + v.im, b1.im - v.re}, *a3 = {b1.re - v.im, b1.im + v.re};
}

// Groups 0 to 3 of the first block, with turns of 0, 1/8, 1/16 and 3/16 of the circle for a1. The
// cosine h of an eighth and the cosine and negated sine of a sixteenth are enough, because 3/16
// swaps the last two.
template <class W>
void forward_fixed(int g, complex<W>* p0, complex<W>* p1, complex<W>* p2, complex<W>* p3, W h, W c8, W m8) {
  complex<W> a1 = *p1, a2 = *p2, a3 = *p3, t0{}, u{}, v{};
  // Mixing a1 and a3 before multiplying gives u and v directly, with fewer products than turning
  // the two apart. The rounding differs from the general path for the same reason.
  W s1 = a1.re + a3.im, s2 = a1.im + a3.re, d1 = a1.re - a3.im, d2 = a1.im - a3.re;
  if (g == 0) t0 = a2, u = a1 + a3, v = a1 - a3;
  if (g == 1) t0 = {a2.im, -a2.re}, u = {h * (s1 + d2), h * (d2 - s1)}, v = {h * (s2 + d1), h * (s2 - d1)};
  if (g == 2)
    t0 = {h * (a2.re + a2.im), h * (a2.im - a2.re)}, u = {s1 * c8 - s2 * m8, d1 * m8 + d2 * c8},
    v = {d1 * c8 - d2 * m8, s2 * c8 + s1 * m8};
  // `0 - x` and `-x` are not interchangeable: for a zero x the first gives +0 and the second -0.
  if (g == 3)
    t0 = {h * (a2.im - a2.re), 0 - h * (a2.re + a2.im)}, u = {d2 * c8 - d1 * m8, -(s2 * m8 + s1 * c8)},
    v = {s2 * c8 - s1 * m8, -(d1 * c8 + d2 * m8)};
  butterfly(p0, p1, p2, p3, t0, u, v);
}

// Transforms block j of 2^q numbers. For q = 9 a single stage comes first, then passes with
// quarters of 64, 16 and 4, and last the groups of four neighbours; the last pass has its own loop
// because it is rounded differently.
template <class R>
void forward_block(complex<R>* x, int q, const R* table, const R* fixed, int j) {
  constexpr bool single = sizeof(R) == 4;
  int n = 1 << q, groups = 1, left = q;
  if (q % 2) {
    for (int t = 0; t < n / 2; ++t) {
      auto u = x[t], v = x[t + n / 2], w = j ? on(v, table[6 * j], table[6 * j + 1]) : v;
      x[t] = u + w, x[t + n / 2] = u - w;
    }
    groups = 2, --left;
  }
  for (; left > 2; left -= 2, groups *= 4) {
    int s = n / groups / 4;
    for (int g = 0; g < groups; ++g)
      for (int t = 0; t < s; ++t) {
        complex<R>*a = x + 4 * s * g + t, *b = a + s, *c = b + s, *d = c + s;
        const R* r = table + 6 * (j * groups + g);
        // In block 0 the first groups use the constants: four groups in single precision, two in
        // double. Group 0 has to, since record 0 holds no turns.
        if (!j && g < (single ? 4 : 2))
          forward_fixed<R>(g, a, b, c, d, single ? fixed[0] : table[4], single ? fixed[4] : 0, single ? fixed[8] : 0);
        else {
          auto t0 = on(*c, r[0], r[1]), t1 = on(*b, r[2], r[3]), t2 = on(*d, r[4], r[5]);
          butterfly(a, b, c, d, t0, t1 + t2, t1 - t2);
        }
      }
  }
  // The last pass computes in double and rounds on storing, so single-precision results carry
  // fewer roundings than in the passes above. For R = double nothing changes.
  for (int g = 0; g < n / 4; ++g) {
    complex<double> a[4];
    for (int k = 0; k < 4; ++k) a[k] = {x[4 * g + k].re, x[4 * g + k].im};
    const R* r = table + 6 * (j * (n / 4) + g);
    // Here constants serve two groups in both precisions. The two zeros are harmless, as groups 0
    // and 1 do not use them.
    if (!j && g < 2) forward_fixed<double>(g, a, a + 1, a + 2, a + 3, single ? table[8] : table[4], 0, 0);
    else {
      auto t0 = on<double>(a[2], r[0], r[1]), t1 = on<double>(a[1], r[2], r[3]), t2 = on<double>(a[3], r[4], r[5]);
      // The turned a2 is rounded to R before the sums, while the other two turned numbers stay in
      // double until the end.
      t0 = {R(t0.re), R(t0.im)};
      butterfly(a, a + 1, a + 2, a + 3, t0, t1 + t2, t1 - t2);
    }
    for (int k = 0; k < 4; ++k) x[4 * g + k] = {R(a[k].re), R(a[k].im)};
  }
}

template <class W, class R>
void backward_group(complex<W>* p0, complex<W>* p1, complex<W>* p2, complex<W>* p3, int fixed_group, W h, W c8, W m8,
                    const R* r) {
  // All four inputs are copied first, because the results go back to the same places.
  complex<W> a0 = *p0, a1 = *p1, a2 = *p2, a3 = *p3, s01 = a0 + a1, d01 = a0 - a1, s23 = a2 + a3, d23 = a2 - a3;
  complex<W> u2 = s01 - s23, u1 = {d01.re - d23.im, d01.im + d23.re}, u3 = {d01.re + d23.im, d01.im - d23.re};
  *p0 = s01 + s23;
  // The butterfly comes before the turns here. A negative fixed_group stands for the general case
  // with a record: its first pair belongs to p2, the second to p1, the third to p3.
  if (fixed_group < 0) *p2 = back<W>(u2, r[0], r[1]), *p1 = back<W>(u1, r[2], r[3]), *p3 = back<W>(u3, r[4], r[5]);
  if (fixed_group == 0) *p2 = u2, *p1 = u1, *p3 = u3;
  if (fixed_group == 1)
    *p2 = {-u2.im, u2.re}, *p1 = {h * (u1.re - u1.im), h * (u1.re + u1.im)},
    *p3 = {-h * (u3.re + u3.im), h * (u3.re - u3.im)};
  // c8 and m8 matter from here on, that is for groups 2 and 3, which callers choose in single
  // precision alone.
  if (fixed_group == 2)
    *p2 = {h * (u2.re - u2.im), h * (u2.re + u2.im)}, *p1 = {u1.re * c8 + u1.im * m8, u1.im * c8 - u1.re * m8},
    *p3 = {-(u3.re * m8 + u3.im * c8), u3.re * c8 - u3.im * m8};
  if (fixed_group == 3)
    *p2 = {-h * (u2.re + u2.im), h * (u2.re - u2.im)}, *p1 = {-(u1.re * m8 + u1.im * c8), u1.re * c8 - u1.im * m8},
    *p3 = {-(u3.re * c8 + u3.im * m8), u3.re * m8 - u3.im * c8};
}

template <class R>
void backward_block(complex<R>* x, int q, const R* table, const R* fixed, int j) {
  constexpr bool single = sizeof(R) == 4;
  int n = 1 << q, left = q - 2;
  // The zeros for double precision are not used, since there the fixed groups end at 1.
  R h = single ? fixed[0] : table[4], c8 = single ? fixed[4] : 0, m8 = single ? fixed[8] : 0;
  for (int g = 0; g < n / 4; ++g) {
    complex<double> a[4];
    for (int k = 0; k < 4; ++k) a[k] = {x[4 * g + k].re, x[4 * g + k].im};
    // Unlike the last forward pass, this pass takes four fixed groups in single precision. It runs
    // in double and rounds once per number on storing.
    backward_group<double>(a, a + 1, a + 2, a + 3, !j && g < (single ? 4 : 2) ? g : -1, h, c8, m8,
                           table + 6 * (j * (n / 4) + g));
    for (int k = 0; k < 4; ++k) x[4 * g + k] = {R(a[k].re), R(a[k].im)};
  }
  // Neighbours are done, so quarters grow from 4. For q = 9 they are 4, 16 and 64, and a single
  // stage over halves of 256 remains.
  int s = 4;
  for (; left > 1; left -= 2, s *= 4) {
    int groups = n / (4 * s);
    for (int g = 0; g < groups; ++g)
      for (int t = 0; t < s; ++t) {
        complex<R>* a = x + 4 * s * g + t;
        backward_group<R>(a, a + s, a + 2 * s, a + 3 * s, !j && g < (single ? 4 : 2) ? g : -1, h, c8, m8,
                          table + 6 * (j * groups + g));
      }
  }
  if (left)
    for (int t = 0; t < n / 2; ++t) {
      auto u = x[t], v = x[t + n / 2];
      x[t] = u + v, x[t + n / 2] = j ? back(u - v, table[6 * j], table[6 * j + 1]) : u - v;
    }
}

// ---- Turns by place; get(length, k) is the stored (cos, -sin) of k/length of the circle ----

template <class R, class Get>
void forward_places(complex<R>* x, int length, int stages, Get get) {
  // One stage at a time, with the turn after the difference. Blocks must keep at least 4 numbers
  // in every stage, as n / 4 is a divisor below.
  for (int s = 0, n = length; s < stages; ++s, n /= 2)
    for (int b = 0; b < length; b += n)
      for (int j = 0; j < n / 2; ++j) {
        // Only a quarter of the circle is stored. The second half of the differences uses the turn
        // a quarter earlier, with a factor -i worked into the swapped products.
        auto u = x[b + j], v = x[b + j + n / 2], d = u - v, t = get(n, j % (n / 4));
        x[b + j] = u + v;
        if (j < n / 4) x[b + j + n / 2] = {d.re * t.re - d.im * t.im, d.im * t.re + d.re * t.im};
        else x[b + j + n / 2] = {d.im * t.re + d.re * t.im, d.im * t.im - d.re * t.re};
      }
}
template <class R, class Get>
void backward_places(complex<R>* x, int length, int stages, Get get, R scale = 1) {
  // Begins with blocks twice as long as those the forward stages leave; with 0 stages the loop
  // does not run. The first block must have at least 4 numbers here too.
  for (int n = length >> stages << 1; n <= length; n *= 2)
    for (int b = 0; b < length; b += n)
      for (int j = 0; j < n / 2; ++j) {
        auto u = x[b + j], d = x[b + j + n / 2], t = get(n, j % (n / 4));
        complex<R> v = {d.re * t.re + d.im * t.im, d.im * t.re - d.re * t.im};
        if (j >= n / 4) v = {d.re * t.im - d.im * t.re, d.im * t.im + d.re * t.re};
        // The scale is applied in every stage, so a scale other than 1 fits a call with a single
        // stage.
        x[b + j] = times(u + v, scale), x[b + j + n / 2] = times(u - v, scale);
      }
}

// (cos, -sin) of k/n of the circle, from angles of at most an eighth of it.
template <class R>
complex<R> constant_turn(int n, int k) {
  // Splits k into whole quarters and a rest, and mirrors a rest beyond an eighth, which swaps sine
  // and cosine. For n = 16 and k = 3 the angle used is 1/16, and the result is its (sin, -cos).
  int quarter = 4 * k / n, j = k - quarter * n / 4;
  const bool mirrored = 8 * j > n;
  const auto small = on_circle(2 * 3.14159265358979323846264338327950288L * (mirrored ? n / 4 - j : j) / n);
  R c = R(mirrored ? small.im : small.re), s = R(mirrored ? small.re : small.im);
  // Subtracting from 0 keeps a zero sine at +0, where a plain minus would give -0.
  complex<R> turns[] = {{c, 0 - s}, {0 - s, 0 - c}, {0 - c, s}, {s, c}};
  return turns[quarter % 4];
}

// A whole transform in passes of two stages, turned after the butterfly. An odd k spends one stage
// by place first: k = 9 goes on with lengths 256, 64 and 16 and ends in groups of four, k = 10
// starts at 1024.
template <class R>
void forward_whole(complex<R>* x, int k, R scale) {
  int n = 1 << k, g = n;
  if (k % 2) forward_places(x, n, 1, constant_turn<R>), g /= 2;
  for (; g >= 16; g /= 4)
    for (int b = 0; b < n; b += g)
      for (int j = 0; j < g / 4; ++j) {
        complex<R>* p = x + b + j;
        auto a = p[0], e = p[g / 4], c = p[g / 2], d = p[3 * g / 4], s1 = a + c, d1 = a - c, s2 = e + d, d2 = e - d;
        auto w1 = constant_turn<R>(g, j), w2 = constant_turn<R>(g, 2 * j), w3 = constant_turn<R>(g, 3 * j);
        // The second quarter gets the double turn because results are left in bit-reversed order.
        p[0] = s1 + s2, p[g / 4] = on(s1 - s2, w2.re, w2.im);
        p[g / 2] = on<R>({d1.re + d2.im, d1.im - d2.re}, w1.re, w1.im);
        p[3 * g / 4] = on<R>({d1.re - d2.im, d1.im + d2.re}, w3.re, w3.im);
      }
  // Lengths of 4 need no turns, so the scale is the one product of this pass.
  for (complex<R>* e = x; e < x + n; e += 4) {
    auto s0 = e[0] + e[2], s1 = e[1] + e[3], d0 = e[0] - e[2], d1 = e[1] - e[3];
    e[0] = times(s0 + s1, scale), e[1] = times(s0 - s1, scale);
    e[2] = times({d0.re + d1.im, d0.im - d1.re}, scale), e[3] = times({d0.re - d1.im, d0.im + d1.re}, scale);
  }
}
template <class R>
void backward_whole(complex<R>* x, int k, R scale) {
  int n = 1 << k, r = k - 2, g = 4;
  // Single precision scales in the last pass and double in the first. The place matters for the
  // bits, and k must be at least 3 so that a later pass exists.
  R early = sizeof(R) == 4 ? 1 : scale, late = sizeof(R) == 4 ? scale : 1;
  for (complex<R>* p = x; p < x + n; p += 4) {
    complex<double> e[4];
    for (int i = 0; i < 4; ++i) e[i] = {p[i].re, p[i].im};
    auto s0 = e[0] + e[1], d0 = e[0] - e[1], s1 = e[2] + e[3], d1 = e[2] - e[3];
    complex<double> y[4] = {s0 + s1, {d0.re - d1.im, d0.im + d1.re}, s0 - s1, {d0.re + d1.im, d0.im - d1.re}};
    // Sums are made in double, rounded to R, and scaled after that.
    for (int i = 0; i < 4; ++i) p[i] = times({R(y[i].re), R(y[i].im)}, early);
  }
  for (; r > 1; r -= 2, g *= 4)
    for (int b = 0; b < n; b += 4 * g)
      for (int j = 0; j < g; ++j) {
        complex<R>* p = x + b + j;
        auto w1 = constant_turn<R>(4 * g, j), w2 = constant_turn<R>(4 * g, 2 * j), w3 = constant_turn<R>(4 * g, 3 * j);
        // Input is in bit-reversed order, so the second quarter takes the double turn and the
        // third the single one, before the butterfly.
        auto a = p[0], q = back(p[g], w2.re, w2.im), h = back(p[2 * g], w1.re, w1.im), t = back(p[3 * g], w3.re, w3.im);
        auto s1 = a + q, d1 = a - q, s2 = h + t, d2 = h - t;
        // Marks the last pass of an even k; for an odd k the single stage at the end takes the
        // late scale.
        R f = r == 2 ? late : 1;
        p[0] = times(s1 + s2, f), p[2 * g] = times(s1 - s2, f);
        p[g] = times({d1.re - d2.im, d1.im + d2.re}, f), p[3 * g] = times({d1.re + d2.im, d1.im - d2.re}, f);
      }
  if (r) backward_places(x, n, 1, constant_turn<R>, late);
}

}  // namespace qbr::test::power_of_two
