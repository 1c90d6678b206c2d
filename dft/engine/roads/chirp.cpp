// Lengths with a large prime: the transform is a convolution with a chirp, exp(-pi*i*j*j/n).
#include <algorithm>
#include <climits>

#include "dft/engine/line.h"
#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

namespace {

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
class chirp_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan&) {
    const int m = length_of_convolution<R>(2 * n - 1);
    if (m == 0) return false;
    n_ = n;
    chirp_ = table<element>(n + wide<R>);
    spectrum_ = table<element>(m);
    if (!chirp_ || !spectrum_ || !line_.plan(m)) return false;
    std::fill_n(spectrum_.get(), m, element{0, 0});
    make_chirp<R>(chirp_, n, way);
    for (int j = 0; j < n; ++j) spectrum_[j] = spectrum_[j ? m - j : 0] = (scale / m) * conj(chirp_[j]);
    if (!line_.run(spectrum_, spectrum_)) return false;
    for (int k = 0; k < m; ++k) spectrum_[k] = conj(spectrum_[k]);
    this->work_elements_ = row_of(m) + line_.work_elements();
    return true;
  }

  void run(const element* from, element* to, element* work) const override {
    const int m = line_.length();
    element* const rest = work + row_of(m);
    multiply<false, R>(from, chirp_, work, n_);
    std::fill(work + n_, work + m, element{0, 0});
    line_.run(1, work, 0, work, 0, rest);
    // The way back is one there for conjugate numbers.
    multiply<true, R>(work, spectrum_, work, m);
    line_.run(1, work, 0, work, 0, rest);
    multiply<true, R>(work, chirp_, to, n_);
  }

 private:
  int n_ = 0;
  line<R> line_;                     // of the convolution
  table<element> chirp_, spectrum_;  // the latter conjugate
};

}  // namespace

QBR_DEFINE_ROAD(chirp, chirp_road)

}  // namespace qbr::dft::engine
