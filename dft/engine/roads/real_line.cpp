#include "dft/engine/roads/real_line.h"

#include <algorithm>

#include "dft/engine/passes/short_real_lines.h"

namespace qbr::dft::engine {

template <class R>
int real_line<R>::rows_of_passes(int n, double least) {
  constexpr int w = wide<R>;
  int best = 0;
  for (int a = 2 * w - 2; a <= std::min(32, n / (2 * w)); ++a) {
    const int b = n / a;
    if (n % a != 0 || b < 2 * w || !real_passes_of<R>(a).first || !real_passes_of<R>(b).first) continue;
    const double cost = (b + 2 * w - 1) / (2 * w) * (costs_of(a).first * 5 / 4 + 10) +
                        (a / 2 + w) / w * costs_of(b).last * 11 / 10 + 80;
    if (cost < least) best = a, least = cost;
  }
  return best;
}

template <class R>
bool real_line<R>::plan(int n, direction way) {
  n_ = n;
  way_ = way;
  work_elements_ = 0;
  const bool there = way == forward;
  whole_ = real_rows_of_length<R>(n, !there);
  if (whole_) return true;
  if (const auto line = short_real_of_length<R>(n, !there); line.run) {
    whole_ = line.run;
    const auto f = line.factors;
    return f.rows == 0 || plan_turns(f.half(), short_rows_together<R>(f.rows), f.columns);
  }
  constexpr int w = wide<R>;
  const double halves = n % 2 ? never : best_road<R>(n / 2).cost + n / (4 * w) * (w == 2 ? 22 : 17) + 260;
  const int rows = rows_of_passes(n, halves);
  if (rows) return plan_passes(rows, n / rows);
  if (n % 2 == 0) return plan_halves();
  const road_plan other = best_road<R>(n);
  // Of the other ways, real numbers take more than half.
  if (n <= longest_summed && cost_of_sums<R>(n) < other.cost + 800) {
    road_ = there ? &real_line::sums_there : &real_line::sums_back;
    return sums_.plan(n, way);
  }
  if (other.road == road_plan::powers) return plan_powers(n - 1);
  if (smallest_factor(n) == n && n <= longest_by_powers) return plan_powers(length_of_convolution<R>(2 * n - 3));
  if (other.road == road_plan::chirp) return plan_chirp();
  return plan_parts();
}

template <class R>
void real_line<R>::run(int count, const R* from, int from_distance, R* to, int to_distance, element* work) const {
  if (whole_) return whole_(turns_, from, from_distance, to, to_distance, count);
  for (; count > 0; --count, from += from_distance, to += to_distance) (this->*road_)(from, to, work);
}
template <class R>
bool real_line<R>::run_with_work(const R* from, R* to) const {
  return with_work<element>(work_elements_, [&](element* work) QBR_ALWAYS_INLINE { (this->*road_)(from, to, work); });
}

// ---- Odd lines with a large prime: a convolution of which a half spectrum needs three quarters ----

template <class R>
bool real_line<R>::plan_chirp() {
  const bool there = way_ == forward;
  const int half = n_ / 2 + 1;
  road_ = there ? &real_line::chirp_there : &real_line::chirp_back;
  if (!chirp_.plan(n_, there ? n_ : half, there ? half : n_, way_, there ? 1 : 2)) return false;
  work_elements_ = chirp_.work_elements();
  return true;
}
template <class R>
QBR_PASS void real_line<R>::chirp_there(const R* from, R* to, element* work) const {
  const element* const factors = chirp_.factors();
  for (int j = 0; j < n_; ++j) work[j] = from[j] * factors[j];
  chirp_.run(work);
  multiply<true, R>(work, factors, reinterpret_cast<element*>(to), n_ / 2 + 1);
  to[1] = 0;
}
// Outputs are the real parts of what the first half alone gives, twice; number 0 counts once.
template <class R>
QBR_PASS void real_line<R>::chirp_back(const R* from, R* to, element* work) const {
  const element* const factors = chirp_.factors();
  multiply<false, R>(reinterpret_cast<const element*>(from), factors, work, n_ / 2 + 1);
  work[0] = {from[0] / 2, 0};
  chirp_.run(work);
  for (int j = 0; j < n_; ++j) to[j] = factors[j].re * work[j].re + factors[j].im * work[j].im;
}

// ---- Two passes, with half of the rows in between ----

// Between the passes, `together` rows fill a vector. They hold conjugate values, so that they turn the other way.
template <class R>
bool real_line<R>::plan_turns(int rows, int together, int last) {
  const int groups = (rows + together - 1) / together;
  turns_ = table<turn<R>>(groups * last);
  if (!turns_) return false;
  for (int g = 0; g < groups; ++g)
    make_turns<R>(turns_ + g * last, last, {0, 0, double(std::min(g * together, rows - together)), 1}, n_,
                  opposite(way_));
  return true;
}
template <class R>
bool real_line<R>::plan_passes(int first, int last) {
  first_ = first;
  last_ = last;
  columns_ = real_passes_of<R>(first);
  rows_ = real_passes_of<R>(last);
  const int rows = first / 2 + 1;
  work_elements_ = rows * pitch<R>;
  if (!plan_turns(rows, wide<R>, last)) return false;
  road_ = way_ == forward ? &real_line::passes_there : &real_line::passes_back;
  return true;
}
template <class R>
void real_line<R>::passes_there(const R* from, R* to, element* work) const {
  columns_.first(from, last_ * sizeof(R), work, last_);
  rows_.last(work, turns_, reinterpret_cast<element*>(to), first_, first_ / 2 + 1);
  if (n_ % 2 == 0) to[n_ + 1] = 0;  // it may have been rounded
}
template <class R>
void real_line<R>::passes_back(const R* from, R* to, element* work) const {
  rows_.first_back(reinterpret_cast<const element*>(from), first_, turns_, work, first_ / 2 + 1);
  columns_.last_back(work, to, last_ * sizeof(R), last_);
}

// ---- Long even lines: one of half as many complex numbers, z[j] = x[2j] + i*x[2j+1] ----

// Joins elements k and h-k for 0 < k < h = n/2. With a = Z[k] and b = conj(Z[h-k]),
//   X[k] = (a + b + t) / 2,  X[h-k] = conj(a + b - t) / 2,  t = -i * exp(-2*pi*i*k/n) * (a - b),
// and the way back has the same form with the conjugate factor and without the halves. x and y may be the same.
template <class R>
QBR_PASS void join_halves(const complex<R>* x, complex<R>* y, int h, const turn<R>* t) {
  constexpr int w = wide<R>;
  int k = 1, last = h - 1;
  for (; last - k + 1 >= w; k += w, last -= w, ++t) {
    const auto a = load<w>(x + k).parts, b = reverse(load<w>(x + last - w + 1)).parts;
    const auto one = broadcast<2 * w>(R(1));
    const auto sum = detail::fma_add_subtract(a, one, b), turned_difference = turned(detail::subtract_add(a, b), *t);
    store(&y[k].re, sum + turned_difference);
    const complexes<R, w> other{sum - turned_difference};
    store(&y[last - w + 1].re, conj(reverse(other)).parts);
  }
  for (int l = 0; k <= last; ++k, --last, ++l) {
    const complex<R> a = x[k], b = conj(x[last]), sum = a + b, turn = t->factors[l];
    const complex<R> turned_difference = product(turn, a - b);
    y[k] = sum + turned_difference;
    y[last] = conj(sum - turned_difference);
  }
}

template <class R>
bool real_line<R>::plan_halves() {
  const int groups = n_ / 4 / wide<R> + 1;
  turns_ = table<turn<R>>(groups);
  if (!turns_) return false;
  // A quarter of a turn more than k / n.
  make_turns<R>(turns_, groups, {n_ + 4.0, 4, 4 * wide<R>, 0}, 4.0 * n_, way_);
  const bool there = way_ == forward;
  road_ = there ? &real_line::halves_there : &real_line::halves_back;
  if (!line_.plan(n_ / 2, way_, there ? R(0.5) : R(1))) return false;
  work_elements_ = line_.work_elements();
  return true;
}
template <class R>
void real_line<R>::halves_there(const R* from, R* to, element* work) const {
  const int h = n_ / 2;
  element* y = reinterpret_cast<element*>(to);
  line_.run(1, reinterpret_cast<const element*>(from), 0, y, 0, work);
  const element first = y[0];
  join_halves<R>(y, y, h, turns_);
  y[0] = {2 * (first.re + first.im), 0};
  y[h] = {2 * (first.re - first.im), 0};
}
template <class R>
void real_line<R>::halves_back(const R* from, R* to, element* work) const {
  const int h = n_ / 2;
  const element* x = reinterpret_cast<const element*>(from);
  element* z = reinterpret_cast<element*>(to);
  const element ends{x[0].re, x[h].re};
  join_halves<R>(x, z, h, turns_);
  z[0] = {ends.re + ends.im, ends.re - ends.im};
  line_.run(1, z, 0, z, 0, work);
}

template class real_line<double>;
template class real_line<float>;

}  // namespace qbr::dft::engine
