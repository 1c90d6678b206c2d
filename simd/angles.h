// Cosines and sines, off by less than 1e-16. Every system gets the same bits; its own functions differ in the last one.
#pragma once

#include "simd/element.h"
#include "simd/unrolled.h"

namespace qbr {

namespace detail {

constexpr double half_pi = 0x1.921fb54442d18p0, half_pi_rest = 0x1.1a62633145c07p-54;
// A sum with it rounds to whole numbers, which are then its last bits.
constexpr double to_whole = 0x1.8p52;

// For as long as it lives, whatever the program has set.
class nearest_rounding {
 public:
  nearest_rounding() { _mm_setcsr(before_ & ~_MM_ROUND_MASK); }
  ~nearest_rounding() { _mm_setcsr(before_); }
  nearest_rounding(const nearest_rounding&) = delete;

 private:
  const unsigned before_ = _mm_getcsr();
};

// 1/first! - z/(first+2)! + ..
template <int First, int Terms, class V>
QBR_INLINE V angle_series(V z) {
  constexpr auto inverse_factorial = [](int k) {
    long double v = 1;
    for (; k > 1; --k) v /= k;
    return double(v);
  };
  constexpr auto term = [=](int i) { return (i % 2 ? -1 : 1) * inverse_factorial(First + 2 * i); };
  V sum = broadcast<lanes_of<V>>(term(Terms - 1));
  unrolled<Terms - 1>([&](auto i) { sum = fma(sum, z, broadcast<lanes_of<V>>(term(Terms - 2 - i))); });
  return sum;
}

// Of `quarters` quarter turns, angle and low together. The angle is at most half a quarter turn, and low what it lacks.
template <class V>
QBR_INLINE complex<V> cosine_and_sine(mask_of<V> quarters, V angle, V low) {
  const V z = angle * angle, half = 0.5 * z, one = broadcast<lanes_of<V>>(1.0);
  const V sine = angle + fma(low, one - half, -(angle * z) * angle_series<3, 8>(z));
  const V cosine = one - half, lost = (one - cosine) - half;
  const V small = fma(-0.5 * angle, angle, half) + fma(-angle, low, lost);
  const V cos = cosine + fma(z * z, angle_series<4, 7>(z), small);
  // Sines and cosines change places after each quarter, signs after every second.
  const auto odd = -(quarters & 1);
  const auto sign = [](auto q) { return from_bits<V>((q & 2) << 62); };
  const V c = select<V>(odd, sine, cos), s = select<V>(odd, cos, sine);
  return {flip_sign(c, sign(quarters + 1)), flip_sign(s, sign(quarters))};
}

}  // namespace detail

// Of whole parts of a turn: 2*pi*m/n for m = 0 .. n-1.
class circle {
 public:
  explicit circle(double n) : n_(n), quarters_(4 / n), inverse_(1 / n) {}

  template <class V>
  QBR_INLINE complex<V> operator()(V m) const {
    auto all = [](double v) { return broadcast<lanes_of<V>>(v); };
    // The angle is a whole number of quarter turns and at most half a one, rest/n.
    const V shifted = fma(m, all(quarters_), all(detail::to_whole));
    const V rest = fma(all(-n_), shifted - all(detail::to_whole), 4 * m);
    const V part = rest * all(inverse_), part_rest = fma(all(-n_), part, rest) * all(inverse_);
    const V angle = part * all(detail::half_pi);
    const V low = fma(part, all(detail::half_pi), -angle) +
                  fma(part, all(detail::half_pi_rest), part_rest * all(detail::half_pi));
    return detail::cosine_and_sine(detail::bits(shifted), angle, low);
  }

 private:
  detail::nearest_rounding mode_;
  double n_, quarters_, inverse_;
};

// Of angles up to a million. Loops keep one: to set how the processor rounds takes nearly as long as an angle.
class radians {
 public:
  QBR_INLINE complex<double> operator()(double x) const {
    constexpr double quarters_per_radian = 0x1.45f306dc9c883p-1;
    const double shifted = fma(x, quarters_per_radian, detail::to_whole), quarters = shifted - detail::to_whole;
    const double part = fma(-quarters, detail::half_pi, x), rest = -quarters * detail::half_pi_rest;
    const double angle = part + rest;
    return detail::cosine_and_sine(detail::bits(shifted), angle, (part - angle) + rest);
  }

 private:
  detail::nearest_rounding mode_;
};
QBR_INLINE complex<double> cosine_and_sine(double x) {
  return radians()(x);
}
QBR_INLINE double sine(double x) {
  return cosine_and_sine(x).im;
}

}  // namespace qbr
