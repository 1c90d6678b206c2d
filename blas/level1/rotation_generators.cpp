/*
 * Computes rotations that turn the second of two values into zero, plain ones with rotg and
 * modified ones with rotmg. rotg settles the cases where find_rotation would divide by zero, then
 * runs it in R if the magnitudes fit and in the wider type otherwise. rotmg works in R throughout
 * and rescales its weights instead. The results overwrite the arguments.
 */
#include <limits>

#include "blas/level1/level1.h"
#include "frame/export.h"
#include "simd/extended_precision.h"

namespace qbr {

namespace {

// Neither overflown nor so small that digits are lost.
template <class R, class V>
bool in_range(V x) {
  return x >= 2 * std::numeric_limits<R>::min() && x <= std::numeric_limits<R>::max();
}

// The intermediate steps are in W.
template <class W, class R>
void find_rotation(R a, R b, R& r, R& c, R& s) {
  W scale = magnitude(a) + W(magnitude(b)), x = a / scale, y = b / scale;
  W length = scale * root(x * x + y * y);
  // The length takes the sign of the larger value, or that of b if a is not larger. For a = -4 and
  // b = 3 it is -5, so c = 0.8 and s = -0.6.
  if ((magnitude(a) > magnitude(b) ? a : b) < 0) length = -length;
  c = R(a / length);
  s = R(b / length);
  r = R(length);
}

// a must not be zero, as its size divides. It comes by copy, so r may be the same variable. For a
// = 3i and b = 4, the scale is 7 and the length 5, which gives c = 0.6, s = 0.8i and r = 5i.
template <class W, class R>
void find_rotation(complex<W> a, complex<W> b, complex<R>& r, R& c, complex<R>& s) {
  W size = root(a.re * a.re + a.im * a.im), scale = root(b.re * b.re + b.im * b.im) + size;
  auto square = [=](W part) { return part / scale * (part / scale); };
  W length = scale * root(square(a.re) + square(a.im) + square(b.re) + square(b.im));
  W re = a.re / size, im = a.im / size;
  c = R(size / length);
  s = {R((re * b.re + im * b.im) / length), R((im * b.re - re * b.im) / length)};
  r = {R(length * re), R(length * im)};
}

}  // namespace

template <class R>
void rotg(R& a, R& b, R& c, R& s) {
  R scale = magnitude(a) + magnitude(b), r = 0, again = 0;
  if (scale == 0) {
    c = 1, s = 0;
  } else {
    if (in_range<R>(scale)) find_rotation<R>(a, b, r, c, s);
    else in_extended_precision([&] { find_rotation<wider<R>>(a, b, r, c, s); });
    // c and s can be had again from this one number: it is s, 1 / c, or 1 where c is 0. For a = 3
    // and b = 4, c = 0.6 and b becomes about 1.67.
    again = magnitude(a) > magnitude(b) ? s : magnitude(b) >= magnitude(a) && c != 0 ? 1 / c : R(1);
  }
  a = r, b = again;
}

template <class R>
void rotg(complex<R>& a, complex<R> b, R& c, complex<R>& s) {
  using W = wider<R>;  // R may have no room for squares of what it holds
  auto square = [](complex<R> v) { return W(v.re) * v.re + W(v.im) * v.im; };
  const W a2 = square(a), b2 = square(b);
  // An a whose square vanishes in R is nothing beside a b that is so much larger.
  constexpr R eps = std::numeric_limits<R>::epsilon(), larger = std::numeric_limits<R>::min() / (eps * eps);
  // For float, larger is 2^-126 / 2^-46 = 2^-80 while a2 is below 2^-150, so c would be under
  // 2^-35.
  if (is_zero(a) || (a2 < W(std::numeric_limits<R>::denorm_min()) / 2 && !(b2 < larger))) {
    c = 0, s = {1, 0}, a = b;
  } else if (in_range<R>(a2) && b2 <= std::numeric_limits<R>::max()) {
    // b2 needs no lower bound: beside an a2 in range, a square of b that vanishes does not alter
    // the length.
    find_rotation<R>(a, b, a, c, s);
  } else {
    in_extended_precision([&] { find_rotation<W>(complex<W>{a.re, a.im}, complex<W>{b.re, b.im}, a, c, s); });
  }
}

template <class R>
void rotmg(R& d1, R& d2, R& x1, R y1, modified_rotation<R>& h) {
  // d1 and d2 are kept between 1/step^2 and step^2. The inverses are decimal numbers near the powers of two.
  constexpr bool single = std::is_same_v<R, float>;
  constexpr R step = 4096, step2 = step * step;
  constexpr R inverse = single ? R(0.000244141f) : R(0x1p-12), inverse2 = single ? R(0x1p-24) : R(5.960464477539e-8);
  auto give_up = [&] {
    h = {-1, 0, 0, 0, 0};
    d1 = d2 = x1 = 0;
  };
  if (d1 < 0) return give_up();
  R p2 = d2 * y1;
  if (p2 == 0) {
    h.flag = -2;
    return;
  }
  R p1 = d1 * x1, q2 = p2 * y1, q1 = x1 * p1;
  modified_rotation<R> g{};
  // u = 1 + q2 / q1 stays above 0 because q2 is the smaller in magnitude. For d1 = d2 = 1, x1 = 2
  // and y1 = 1, h21 = -0.5, h12 = 0.5, u = 1.25 and x1 becomes 2.5.
  if (magnitude(q1) > magnitude(q2)) {
    R t = y1 / p1;
    g.h21 = -(t * d1), g.h12 = t * d2;
    R u = fma(-g.h21, g.h12, R(1)), w = 1 / u;
    x1 = u * x1, d1 = w * d1, d2 = w * d2;
  } else if (q2 < 0) {
    return give_up();
  } else {
    g.flag = 1;
    R t = x1 / p2;
    g.h11 = t * d1, g.h22 = t * d2;
    R u = fma(g.h22, g.h11, R(1)), w = 1 / u;
    x1 = y1 * u;
    std::swap(d1, d2);
    d1 = w * d1, d2 = w * d2;
  }
  // These could not be brought back into range.
  constexpr R most = std::numeric_limits<R>::max();
  // An infinite weight stays infinite however often it is multiplied, so the loops in rescale
  // would not end.
  if (d1 < 0 || d1 > most || magnitude(d2) > most) return give_up();

  // A factor of step^-2 on d and of step on its row cancel out in d times the row's square. Zero
  // is skipped, as no factor moves it into range. Elements that the flag implied are written out
  // first, since scaling makes them differ from 1. For float, d1 = 2^25 becomes 2 while x1, h11
  // and h12 grow 4096-fold.
  auto rescale = [&](R& d, auto&... row) {
    if (d == 0 || (inverse2 < magnitude(d) && magnitude(d) < step2)) return;
    if (g.flag == 0) g.h11 = g.h22 = 1;
    if (g.flag == 1) g.h12 = 1, g.h21 = -1;
    g.flag = -1;
    if (magnitude(d) >= step2) do
        d *= inverse2, ((row *= step), ...);
      while (magnitude(d) >= step2);
    else do
        d *= step2, ((row *= inverse), ...);
      while (magnitude(d) <= inverse2);
  };
  rescale(d1, x1, g.h11, g.h12);
  rescale(d2, g.h21, g.h22);
  h.flag = g.flag;
  // Elements that the flag implies are not stored; the caller's memory keeps what it had there.
  if (g.flag != 0) h.h11 = g.h11, h.h22 = g.h22;
  if (g.flag != 1) h.h21 = g.h21, h.h12 = g.h12;
}

#define EXPORT_REAL(p, R)                                                                \
  template void rotg(R&, R&, R&, R&);                                                    \
  template void rotmg(R&, R&, R&, R, modified_rotation<R>&);                             \
  QBR_EXPORT void qbr_blas_avx2_##p##rotg(R* a, R* b, R* c, R* s) {                      \
    rotg(*a, *b, *c, *s);                                                                \
  }                                                                                      \
  QBR_EXPORT void qbr_blas_avx2_##p##rotmg(R* d1, R* d2, R* x1, const R* y1, R* param) { \
    rotmg(*d1, *d2, *x1, *y1, *reinterpret_cast<modified_rotation<R>*>(param));          \
  }
QBR_FOR_EACH_REAL(EXPORT_REAL)

#define EXPORT_COMPLEX(p, C)                                                       \
  template void rotg(C&, C, real_of<C>&, C&);                                      \
  QBR_EXPORT void qbr_blas_avx2_##p##rotg(C* a, const C* b, real_of<C>* c, C* s) { \
    rotg(*a, *b, *c, *s);                                                          \
  }
QBR_FOR_EACH_COMPLEX(EXPORT_COMPLEX)

}  // namespace qbr
