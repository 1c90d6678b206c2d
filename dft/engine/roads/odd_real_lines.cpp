// Odd real lines by way of shorter ones.
#include <algorithm>

#include "dft/engine/roads/powers.h"
#include "dft/engine/roads/real_line.h"
#include "trans/tile_copy.h"

namespace qbr::dft::engine {

// ---- Primes: a cyclic convolution of reals ----

// It gives c + s for each cosine sum c and sine sum s, which are even and odd. It has n-1 numbers, or, if those have
// large factors, it is part of a longer one, around which both ends of the period stand.
template <class R>
bool real_line<R>::plan_powers(int length) {
  const int m = n_ - 1;
  part_ = keep<real_line>();
  part_back_ = keep<real_line>();
  powers_ = powers_of_generator(n_);
  spectrum_ = table<element>(row_of(length / 2 + 1));
  const table<common_turn<R>> turns(n_);
  if (!part_ || !part_back_ || !powers_ || !spectrum_ || !turns || !part_->plan(length, forward) ||
      !part_back_->plan(length, backward))
    return false;
  // Turned backward whatever way_ is, since the same c + s serve both ways; powers_there and
  // powers_back see to the signs themselves.
  make_turns(turns.get(), n_, 1, n_, backward);
  R* const factors = &spectrum_.get()->re;
  std::fill_n(factors, length, R(0));
  // The factor for g^q stands q places before 0, going round, and again q places before m. With n
  // = 7 and length 16, q = 1 goes to 15 and 5. Both are one place if length is m; else they stay
  // apart only from length 2m - 1 on.
  for (int q = 0; q < m; ++q) {
    const common_turn<R>& t = turns[powers_[q]];
    factors[q ? length - q : 0] = factors[q ? m - q : 0] = (t.c + t.s.im) / R(length);
  }
  work_elements_ = row_of(length / 2 + 1) + std::max(part_->work_elements(), part_back_->work_elements());
  road_ = way_ == forward ? &real_line::powers_there : &real_line::powers_back;
  // The factors are replaced by their spectrum and are already divided by length, so a run needs
  // no scaling.
  return part_->run(factors, factors);
}
// Replaces the m reals at the start of work by their convolution with the factors, and puts their
// sum behind them at x[m]. That place exists even if length is m, as the spectrum takes length + 2
// reals.
template <class R>
void real_line<R>::convolve(element* work) const {
  const int length = part_->length(), half = length / 2, row = row_of(half + 1);
  R* const x = &work->re;
  std::fill(x + n_ - 1, x + length, R(0));
  part_->run(1, x, 0, x, 0, work + row);
  // Number 0 of the spectrum is the sum, to be read before the product overwrites it.
  const R sum = x[0];
  multiply<false, R>(work, spectrum_, work, half + 1);
  part_back_->run(1, x, 0, x, 0, work + row);
  x[n_ - 1] = sum;
}
template <class R>
void real_line<R>::powers_there(const R* from, R* to, element* work) const {
  const int m = n_ - 1, half = n_ / 2;
  R* const x = &work->re;
  const R first = from[0];
  for (int q = 0; q < m; ++q) x[q] = from[powers_[q]];
  convolve(work);
  to[0] = first + x[m];
  to[1] = 0;
  // g^half is -1, so places q and q + half belong to outputs k and n - k, which share c and differ
  // in the sign of s. With n = 7 and g = 3, q = 1 gives k = 5, so output 2 is stored, with +s.
  for (int q = 0; q < half; ++q) {
    const int k = powers_[q ? m - q : 0];
    const R c = first + (x[q] + x[q + half]) / 2, s = (x[q] - x[q + half]) / 2;
    to[2 * std::min(k, n_ - k)] = c;
    to[2 * std::min(k, n_ - k) + 1] = k > half ? s : -s;
  }
}
template <class R>
void real_line<R>::powers_back(const R* from, R* to, element* work) const {
  const int m = n_ - 1, half = n_ / 2;
  R* const x = &work->re;
  const R first = from[0];
  // Inputs k and n - k are conjugates. With re - im at one and re + im at the other, c + s and c -
  // s add up to 2 (re c - im s), the real number wanted.
  for (int q = 0; q < half; ++q) {
    const int k = powers_[q], place = 2 * std::min(k, n_ - k);
    const R re = from[place], im = k > half ? -from[place + 1] : from[place + 1];
    x[q] = re - im;
    x[q + half] = re + im;
  }
  convolve(work);
  to[0] = first + x[m];
  for (int q = 0; q < m; ++q) to[powers_[q ? m - q : 0]] = first + x[q];
}

// ---- Other odd lines: one of every first-th number for each of the first ones, turned and joined by a pass ----

// y[-k] := conj(x[k]).
template <class R>
QBR_PASS void copy_mirrored(const complex<R>* x, int n, complex<R>* y) {
  constexpr int w = wide<R>;
  for (; n >= w; n -= w, x += w, y -= w) store(&y[1 - w].re, conj(reverse(load<w>(x))).parts);
  for (; n > 0; --n) store(y--, conj(load<1>(x++)));
}

template <class R>
bool real_line<R>::plan_parts() {
  // Few parts are best if two passes do the rest.
  for (int a = 3; a * a <= n_; a += 2) {
    if (n_ % a != 0 || !pass_of_length<R, pass_kind::columns>(a)) continue;
    first_ = a;
    if (rows_of_passes(n_ / a, never)) break;
  }
  last_ = n_ / first_;
  const int half = last_ / 2 + 1, row = row_of(half), groups = vectors<R>(half);
  part_ = keep<real_line>();
  turns_ = table<turn<R>>(first_ * groups);
  if (!part_ || !turns_ || !part_->plan(last_, way_)) return false;
  // Number k of row r is turned by r * k parts of n. The table has no gaps between rows, and
  // turn_parts counts on that.
  for (int r = 0; r < first_; ++r)
    make_turns<R>(turns_ + r * groups, groups, {0, double(r), double(r * wide<R>), 0}, n_, way_);
  join_parts_ = pass_of_length<R, pass_kind::columns>(first_);
  // Whole vectors are joined, so columns may be more than half; both runs clear the places beyond
  // it.
  steps_ = {counted<R>(way_, first_, row), {0, 0, row * int(sizeof(element))}, groups * wide<R>, nullptr};
  work_elements_ = first_ * row + part_->work_elements();
  road_ = way_ == forward ? &real_line::parts_there : &real_line::parts_back;
  return true;
}
template <class R>
QBR_PASS void real_line<R>::turn_parts(element* work) const {
  const turn<R>* t = turns_;
  for (int r = 0; r < first_; ++r, work += row_of(last_ / 2 + 1))
    for (int k = 0; k < steps_.columns; k += wide<R>, ++t)
      store(&work[k].re, turned(load<2 * wide<R>>(&work[k].re), *t));
}
template <class R>
void real_line<R>::parts_there(const R* from, R* to, element* work) const {
  const int half = last_ / 2 + 1, row = row_of(half);
  R* const reals = &work->re;
  read_tile(from, first_, 1, first_, last_, reals, 2 * row);
  part_->run(first_, reals, 2 * row, reals, 2 * row, work + first_ * row);
  for (int r = 0; r < first_; ++r) std::fill(work + r * row + half, work + r * row + steps_.columns, element{0, 0});
  turn_parts(work);
  join_parts_(steps_, work, work, 1, 0, 0);
  // Output k of row m is output k + m*last of the line, or its conjugate is output (first-m)*last - k.
  element* y = reinterpret_cast<element*>(to);
  // With 3 parts of 5, rows 0 and 1 give outputs 0 to 2 and 5 to 7. Row 2 holds 10 to 12, of which
  // 11 and 12 are the conjugates of 4 and 3; its number 0 is skipped, as output 5 is there
  // already.
  for (int m = 0; m <= first_ / 2; ++m, work += row, y += last_) std::copy_n(work, half, y);
  for (y -= last_; y > reinterpret_cast<element*>(to); y -= last_, work += row)
    copy_mirrored(work + 1, half - 1, y - 1);
  to[1] = 0;
}
template <class R>
void real_line<R>::parts_back(const R* from, R* to, element* work) const {
  const int half = last_ / 2 + 1, row = row_of(half);
  const element* x = reinterpret_cast<const element*>(from);
  element* spectrum = work;
  for (int m = 0; m < first_; ++m, spectrum += row) {
    const bool upper = 2 * m > first_;
    const element* own = x + (upper ? first_ - m : m) * last_;
    if (upper) copy_mirrored(own - (half - 1), half, spectrum + (half - 1));
    else std::copy_n(own, half, spectrum);
    std::fill(spectrum + half, spectrum + steps_.columns, element{0, 0});
  }
  // The imaginary part of output 0 counts as zero; left in place, it would be spread by the pass
  // over number 0 of the rows.
  work->im = 0;
  join_parts_(steps_, work, work, 1, 0, 0);
  turn_parts(work);
  R* const reals = &work->re;
  part_->run(first_, reals, 2 * row, reals, 2 * row, work + first_ * row);
  write_tile(to, first_, 1, first_, last_, reals, 2 * row);
}

#define QBR_ODD_LINES(R)                        \
  template bool real_line<R>::plan_powers(int); \
  template bool real_line<R>::plan_parts();
QBR_ODD_LINES(double)
QBR_ODD_LINES(float)

}  // namespace qbr::dft::engine
