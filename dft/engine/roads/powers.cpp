// Primes after a number with small factors. With inputs in the order of the powers of a generator g, outputs in that of
// the powers of 1/g, a transform is a cyclic convolution of prime - 1 numbers, but for number 0.
#include <algorithm>

#include "dft/engine/roads/convolution.h"
#include "dft/engine/roads/line.h"
#include "dft/engine/roads/real_line.h"

namespace qbr::dft::engine {

namespace {

// At [g^q]: q, from 0 for 1 on; g is the least number whose powers are all numbers from 1 to prime - 1. Null without
// memory.
table<int> places_of_powers(int prime) {
  table<int> places(prime);
  for (int g = 2, count = 0; places && count < prime - 1; ++g) {
    count = 0;
    int power = 1;
    do places[power] = count++, power = power * g % prime;
    while (power != 1);
  }
  return places;
}

template <class R>
class powers_road : public road<complex<R>> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan&) {
    const int m = n - 1;
    scale_ = scale;
    places_ = places_of_powers(n);
    spectrum_ = table<element>(m);
    const table<common_turn<R>> turns(n);
    if (!places_ || !spectrum_ || !turns || !line_.plan(m)) return false;
    make_turns(turns.get(), n, 1, n, way);
    for (int k = 1; k < n; ++k)
      spectrum_[places_[k] ? m - places_[k] : 0] = (scale / m) * element{turns[k].c, turns[k].s.im};
    if (!line_.run(spectrum_, spectrum_)) return false;
    for (int k = 0; k < m; ++k) spectrum_[k] = conj(spectrum_[k]);
    this->work_elements_ = row_of(n) + line_.work_elements();
    return true;
  }

  void run(const element* from, element* to, element* work) const override {
    const int m = line_.length();
    const int* const places = places_;
    element* const rest = work + row_of(m + 1);
    const element first = scale_ * from[0];
    for (int j = 1; j <= m; ++j) store(work + places[j], load<1>(from + j));
    line_.run(1, work, 0, work, 0, rest);
    to[0] = first + scale_ * work[0];
    // The way back is one there for conjugate numbers.
    multiply<true, R>(work, spectrum_, work, m);
    line_.run(1, work, 0, work, 0, rest);
    store(work + m, load<1>(work));  // those of the powers of 1/g lie the other way round
    for (int k = 1; k <= m; ++k) store(to + k, first + conj(load<1>(work + (m - places[k]))));
  }

 private:
  R scale_ = 1;
  line<R> line_;
  table<int> places_;
  table<element> spectrum_;  // conjugate
};

// Of real numbers the convolution gives c + s for each cosine sum c and sine sum s, which are even and odd. It has n-1
// numbers, or, if those have large factors, it is part of a longer one, around which both ends of the period stand.
template <class R>
class real_powers_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, const road_plan& p) {
    const int m = n - 1, length = p.columns;
    n_ = n;
    way_ = way;
    places_ = places_of_powers(n);
    spectrum_ = table<element>(row_of(length / 2 + 1));
    const table<common_turn<R>> turns(n);
    if (!places_ || !spectrum_ || !turns || !there_.plan(length, forward) || !back_.plan(length, backward))
      return false;
    make_turns(turns.get(), n, 1, n, backward);
    R* const factors = &spectrum_.get()->re;
    std::fill_n(factors, length, R(0));
    for (int k = 1; k < n; ++k) {
      const int q = places_[k];
      factors[q ? length - q : 0] = factors[q ? m - q : 0] = (turns[k].c + turns[k].s.im) / R(length);
    }
    this->work_elements_ = row_of(length / 2 + 1) + std::max(there_.work_elements(), back_.work_elements());
    return there_.run(factors, factors);
  }
  void run(const R* from, R* to, element* work) const override {
    const int n = n_, m = n - 1;
    const int* const places = places_;
    R* const x = &work->re;
    const R first = from[0];
    if (way_ == forward) {
      for (int j = 1; j < n; ++j) x[places[j]] = from[j];
      to[0] = first + convolve(work);
      to[1] = 0;
      for (int k = 1; k <= n / 2; ++k) {
        const R sum = x[m - places[k]], difference = x[m - places[n - k]];
        to[2 * k] = first + (sum + difference) / 2;
        to[2 * k + 1] = (difference - sum) / 2;
      }
    } else {
      for (int k = 1; k <= n / 2; ++k) {
        const R re = from[2 * k], im = from[2 * k + 1];
        x[places[k]] = re - im;
        x[places[n - k]] = re + im;
      }
      to[0] = first + convolve(work);
      for (int j = 1; j < n; ++j) to[j] = first + x[m - places[j]];
    }
  }

 private:
  // In place; returns the sum of what was there. Result 0 also follows the last one, as above.
  R convolve(element* work) const {
    const int length = there_.length(), half = length / 2, row = row_of(half + 1);
    R* const x = &work->re;
    std::fill(x + n_ - 1, x + length, R(0));
    there_.run(1, x, 0, x, 0, work + row);
    const R sum = x[0];
    multiply<false, R>(work, spectrum_, work, half + 1);
    back_.run(1, x, 0, x, 0, work + row);
    x[n_ - 1] = x[0];
    return sum;
  }

  int n_ = 0;
  direction way_{};
  real_line<R> there_, back_;  // of the convolution
  table<int> places_;
  table<element> spectrum_;
};

}  // namespace

QBR_DEFINE_ROAD(powers, powers_road)
QBR_DEFINE_REAL_ROAD(real_powers, real_powers_road)

}  // namespace qbr::dft::engine
