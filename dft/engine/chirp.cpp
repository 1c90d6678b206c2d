// Lengths with a large prime: the transform is a convolution with a chirp, exp(-pi*i*j*j/n).
#include <algorithm>

#include "dft/engine/line.h"
#include "dft/engine/roads.h"

namespace qbr::dft::engine {

template <class R>
bool line<R>::plan_chirp() {
  int m = 0;
  double least = never;
  for (int i = 2 * n_ - 1; i <= 2 * n_ + n_ / 2 + 16; ++i) {
    int other = i;
    for (int p : {2, 3, 5, 7})
      while (other % p == 0) other /= p;
    const double cost = other == 1 ? best_road<R>(i).cost : never;
    if (cost < least) least = cost, m = i;
  }
  if (m == 0) return false;
  there_ = keep<line>();
  back_ = keep<line>();
  chirp_ = table<element>(n_ + wide<R>);
  spectrum_ = table<element>(m + wide<R>);
  if (!there_ || !back_ || !chirp_ || !spectrum_ || !there_->plan(m) || !back_->plan(m, direction::backward))
    return false;
  for (int k = 0; k < m; ++k) spectrum_[k] = {0, 0};
  for (int j = 0; j < n_; ++j) {
    const auto r = root((long long)j * j, 2LL * n_, way_);
    chirp_[j] = {R(r.re), R(r.im)};
    spectrum_[j] = spectrum_[j ? m - j : 0] = {R(scale_ / m * r.re), R(-scale_ / m * r.im)};
  }
  if (!there_->run(spectrum_, spectrum_)) return false;
  work_elements_ = row_of(m) + std::max(there_->work_elements(), back_->work_elements());
  road_ = &line::run_chirp;
  return true;
}

// y := x * z, element by element.
template <class R>
QBR_PASS void multiply(const complex<R>* x, const complex<R>* z, complex<R>* y, int n) {
  constexpr int w = wide<R>;
  int i = 0;
  for (; i + w <= n; i += w) store(&y[i].re, product(load<w>(z + i), load<w>(x + i)).parts);
  for (; i < n; ++i) store(y + i, product(z[i], x[i]));
}

template <class R>
void line<R>::run_chirp(const element* from, element* to, element* work) const {
  const int n = n_, m = there_->length();
  element* const rest = work + row_of(m);
  multiply<R>(from, chirp_, work, n);
  std::fill(work + n, work + m, element{0, 0});
  there_->run(1, work, 0, work, 0, rest);
  multiply<R>(work, spectrum_, work, m);
  back_->run(1, work, 0, work, 0, rest);
  multiply<R>(work, chirp_, to, n);
}

template bool line<double>::plan_chirp();
template bool line<float>::plan_chirp();

}  // namespace qbr::dft::engine
