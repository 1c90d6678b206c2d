// Types 4 and 5: cosines and sines between half steps. Both directions are the same matrix, so one body serves four.
//
// The line is folded to half as many complex numbers. The nearer way, through types 2 and 3 with a running sum, loses
// all digits of single precision at some thousand elements.
#pragma once

#include <algorithm>

#include "frame/scratch.h"
#include "pde/trig/loops.h"
#include "pde/trig/tables.h"

namespace qbr::pde {

namespace detail {

// `body(i, u, v)` gets z[i] and z[count-1-i] and assigns their successors. In the middle both are the same element, and
// the first counts.
template <class R, class Body>
QBR_INLINE void to_the_middle(complex<R>* z, int count, Body body) {
  if (count < 1) return;
  from_both_ends(z, count, body);
  if (count % 2) {
    complex<R> u = z[count / 2], v = u;
    body(count / 2, u, v);
    z[count / 2] = u;
  }
}

template <int N, class R>
QBR_INLINE auto load_every_second(const complex<R>* p) {
  if constexpr (N == 1) return load<1>(p);
  else {
    const auto a = load_parts<N>(p), b = load_parts<N>(p + N);
    return complex<vec<R, N>>{every_second(a.re, b.re), every_second(a.im, b.im)};
  }
}

template <class R>
int even_quarter_steps(R* x, int n, trig_tables<R> t, core::real_line<R>& line, R sign) {
  const int h = n / 2;
  auto z = reinterpret_cast<complex<R>*>(x);
  auto quarters = reinterpret_cast<const complex<R>*>(t.quarters);

  // z[j] := (x[2j] + i x[n-1-2j]) turned down by (j + 1/4) pi/n
  to_the_middle(z, h, [=](int j, auto& u, auto& v) QBR_ALWAYS_INLINE {
    using V = decltype(u.re);
    constexpr int lanes = lanes_of<V>;
    const complex<V> p = load_parts<lanes>(quarters + j), q = reverse(load_parts<lanes>(quarters + h - lanes - j)),
                     a = turned_down(complex<V>{u.re, v.im}, complex<V>{q.im, p.re}),
                     b = turned_down(complex<V>{v.re, u.im}, complex<V>{p.im, q.re});
    u = a;
    v = b;
  });
  if (!line.forward(x)) return bad_transform;

  // The transform took even and odd elements of x for one line: from its spectrum to that of the complex line.
  z[0] = {R(0.5) * (x[0] + x[1]), R(0.5) * (x[0] - x[1])};
  to_the_middle(z + 1, h - 1, [=](int i, auto& u, auto& v) QBR_ALWAYS_INLINE {
    using V = decltype(u.re);
    const V half = V{} + R(0.5);
    const complex<V> w = load_every_second<lanes_of<V>>(t.turns + 1 + 2 * i), s = half * (u + conj(v)),
                     d = half * (u - conj(v)), o{fma(d.re, w.re, -(d.im * w.im)), fma(d.re, w.im, d.im * w.re)};
    u = {s.re - o.im, s.im + o.re};
    v = {s.re + o.im, o.re - s.im};
  });

  // z[j] turned down by j pi/n: its parts go to both ends.
  const R two = -2 * sign;
  auto part = [=](auto& u, auto& v) QBR_ALWAYS_INLINE {
    const auto im = two * v.im;
    v = {2 * v.re, two * u.im};
    u = {2 * u.re, im};
  };
  if (h > 1) z[h - 1] = turned_down(z[h - 1], t.turns[h - 2]);
  complex<R> first = z[0];
  part(first, z[h - 1]);
  z[0] = first;
  to_the_middle(z + 1, h - 2, [=](int i, auto& u, auto& v) QBR_ALWAYS_INLINE {
    constexpr int lanes = lanes_of<decltype(u.re)>;
    u = turned_down(u, load_parts<lanes>(t.turns + i));
    v = turned_down(v, reverse(load_parts<lanes>(t.turns + h - 2 - lanes - i)));
    part(u, v);
  });
  return 0;
}

// x[i] moves to place 2i + 1 and x[pairs + i] to 2i.
template <class R>
void interleave(R* x, int pairs);

// Without memory: by halves, until these fit on the stack. In a function of its own, which takes little of it.
template <class R>
__attribute__((noinline)) void interleave_halves(R* x, int pairs) {
  if (pairs <= scratch<R>::always) return interleave(x, pairs);
  const int half = pairs / 2;
  std::rotate(x + half, x + pairs, x + pairs + half);
  interleave_halves(x, half);
  interleave_halves(x + 2 * half, pairs - half);
}

template <class R>
void interleave(R* x, int pairs) {
  const scratch<R> first(pairs);
  if (!first) return interleave_halves(x, pairs);
  in_vectors<R>(pairs, [&](auto lanes, int i) QBR_ALWAYS_INLINE { store(first + i, load<lanes>(x + i)); });
  auto together = reinterpret_cast<complex<R>*>(x);
  in_vectors<R>(pairs, [&](auto lanes, int i) QBR_ALWAYS_INLINE {
    store(together + i, complex<vec<R, lanes>>{load<lanes>(x + pairs + i), load<lanes>(first + i)});
  });
}

// x[middle] and what follows it move before the others.
template <class R>
QBR_INLINE void bring_to_front(R* x, int middle, int n) {
  const scratch<R> end(n - middle);
  if (!end || n < 64) {  // few take no longer so
    std::rotate(x, x + middle, x + n);
    return;
  }
  std::copy(x + middle, x + n, end + 0);
  std::copy_backward(x, x + middle, x + n);
  std::copy_n(end + 0, n - middle, x);
}

// Odd elements change places with their mirror images. Then x[j] *= 1, -odd, -1, odd, 1 ..
template <class R>
QBR_INLINE void mirror_odd(R* x, int n, R odd) {
  static constexpr R is_odd[] = {0, 1, 0, 1, 0, 1, 0, 1}, signs[] = {1, 1, -1, -1, 1, 1, -1, -1, 1, 1, -1};
  const R *lower = signs + (odd > 0), *upper = signs + (odd < 0) + (n % 4 == 1 ? 0 : 2);
  from_both_ends(x, n, [&](int i, auto& a, auto& b) QBR_ALWAYS_INLINE {
    using V = std::remove_reference_t<decltype(a)>;
    constexpr int lanes = lanes_of<V>;
    const V c = a, d = b;
    if constexpr (lanes > 1) {
      const mask_of<V> changes = load<lanes>(is_odd) != 0;
      a = changes ? d : c;
      b = changes ? c : d;
    } else if (i % 2) std::swap(a, b);
    a *= load<lanes>(lower + i % 4);
    b *= load<lanes>(upper + i % 4);
  });
  x[n / 2] *= lower[n / 2 % 4];
}

// n odd: an odd number a stands for the angle a pi/4n, and a^2 = 1 mod 8 makes the sum one real transform of the
// elements in another order. Where odd elements and outputs change places with their mirror images, element j goes to
// 2j + 1 mod n, and frequency m, from -n/2 to n/2, to output n/2 + 4m mod n.
template <class R>
int odd_quarter_steps(R* x, int n, core::real_line<R>& line, R sign) {
  const int middle = n / 2;
  mirror_odd(x, n, n % 4 == 1 ? R(-1) : R(1));  // mirrored, signs 1, -1, -1, 1 ..
  interleave(x, middle);
  if (!line.forward(x)) return bad_transform;

  const R diagonal = R(M_SQRT2), cosine = n % 8 == 1 || n % 8 == 7 ? diagonal : -diagonal,
          sine = n % 8 < 4 ? diagonal : -diagonal;
  // To 2m mod n first: a pair keeps the output of m > 0 and gives that of -m to its mirror image.
  x[0] *= cosine;
  to_the_middle(frequencies(x, n), middle, [=](int, auto& u, auto& v) QBR_ALWAYS_INLINE {
    using V = decltype(u.re);
    const V c = V{} + cosine, a = sine * u.im, b = sine * v.im;
    const complex<V> lower{fma(c, v.re, -b), fma(c, u.re, a)};
    v = {fma(c, u.re, -a), fma(c, v.re, b)};
    u = lower;
  });
  interleave(x, middle);
  bring_to_front(x, middle + 2, n);
  mirror_odd(x, n, sign);
  return 0;
}

// Odd outputs times `sign`.
template <class R>
int quarter_steps(R* x, int n, trig_tables<R> t, core::real_line<R>& line, R sign) {
  return n % 2 ? odd_quarter_steps(x, n, line, sign) : even_quarter_steps(x, n, t, line, sign);
}

}  // namespace detail

// x[k] := 2 * sum of x[j] cos(pi (j + 1/2) (k + 1/2)/n)
template <class R>
int quarter_cosines(R* x, int n, trig_tables<R> t, core::real_line<R>& line) {
  return detail::quarter_steps(x, n, t, line, R(1));
}

// The same of sines.
template <class R>
int quarter_sines(R* x, int n, trig_tables<R> t, core::real_line<R>& line) {
  turn_round(x, n);
  return detail::quarter_steps(x, n, t, line, R(-1));
}

}  // namespace qbr::pde
