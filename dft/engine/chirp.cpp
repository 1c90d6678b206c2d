// Lengths with a large prime: the transform is a convolution with a chirp, exp(-pi*i*j*j/n).
#include <algorithm>
#include <climits>

#include "dft/engine/line.h"
#include "dft/engine/roads.h"

namespace qbr::dft::engine {

// The quickest of the next lengths with small factors, or 0.
template <class R>
int length_of_convolution(int least) {
  constexpr int unit = 16, most = 6;  // lengths to compare
  int best = 0, compared = 0;
  double cost = never;
  for (int i = (least + unit - 1) / unit; compared < most && i <= INT_MAX / unit / 2; ++i) {
    int other = i;
    for (int p : {2, 3, 5})
      while (other % p == 0) other /= p;
    if (other != 1) continue;
    ++compared;
    const road_plan p = best_road<R>(i * unit);
    if (p.cost < cost) cost = p.cost, best = i * unit;
  }
  return best;
}

template <class R>
bool line<R>::plan_chirp() {
  const int m = length_of_convolution<R>(2 * n_ - 1);
  if (m == 0) return false;
  there_ = keep<line>();
  chirp_ = table<element>(n_ + wide<R>);
  spectrum_ = table<element>(m + wide<R>);
  if (!there_ || !chirp_ || !spectrum_ || !there_->plan(m)) return false;
  for (int k = 0; k < m; ++k) spectrum_[k] = {0, 0};
  make_chirp<R>(chirp_, n_, way_);
  for (int j = 0; j < n_; ++j) spectrum_[j] = spectrum_[j ? m - j : 0] = (scale_ / m) * conj(chirp_[j]);
  if (!there_->run(spectrum_, spectrum_)) return false;
  for (int k = 0; k < m; ++k) spectrum_[k] = conj(spectrum_[k]);
  work_elements_ = row_of(m) + there_->work_elements();
  road_ = &line::run_chirp;
  return true;
}

// y := x * z, element by element, or conj(x) * z.
template <bool Conjugate, class R>
QBR_PASS void multiply(const complex<R>* x, const complex<R>* z, complex<R>* y, int n) {
  constexpr int w = wide<R>;
  auto one = [](auto z, auto x) QBR_ALWAYS_INLINE { return Conjugate ? product_conj(z, x) : product(z, x); };
  int i = 0;
  for (; i + w <= n; i += w) store(&y[i].re, one(load<w>(z + i), load<w>(x + i)).parts);
  for (; i < n; ++i) store(y + i, one(z[i], x[i]));
}

template <class R>
void line<R>::run_chirp(const element* from, element* to, element* work) const {
  const int n = n_, m = there_->length();
  element* const rest = work + row_of(m);
  multiply<false, R>(from, chirp_, work, n);
  std::fill(work + n, work + m, element{0, 0});
  there_->run(1, work, 0, work, 0, rest);
  // The way back is one there for conjugate numbers.
  multiply<true, R>(work, spectrum_, work, m);
  there_->run(1, work, 0, work, 0, rest);
  multiply<true, R>(work, chirp_, to, n);
}

template bool line<double>::plan_chirp();
template bool line<float>::plan_chirp();

}  // namespace qbr::dft::engine
