#include "dft/engine/roads/chirp.h"

#include <algorithm>
#include <climits>

#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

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

template int length_of_convolution<double>(int);
template int length_of_convolution<float>(int);

template <class R>
bool chirp_convolution<R>::plan(int n, int inputs, int outputs, direction way, R scale) {
  const int m = length_of_convolution<R>(inputs + outputs - 1), most = std::max(inputs, outputs);
  if (m == 0) return false;
  inputs_ = inputs;
  chirp_ = table<element>(most + wide<R>);
  spectrum_ = table<element>(m);
  if (!chirp_ || !spectrum_ || !line_.plan(m)) return false;
  std::fill_n(spectrum_.get(), m, element{0, 0});
  make_chirp<R>(chirp_, n, most, way);
  for (int j = 0; j < outputs; ++j) spectrum_[j] = (scale / m) * conj(chirp_[j]);
  for (int j = 1; j < inputs; ++j) spectrum_[m - j] = (scale / m) * conj(chirp_[j]);
  if (!line_.run(spectrum_, spectrum_)) return false;
  for (int k = 0; k < m; ++k) spectrum_[k] = conj(spectrum_[k]);
  return true;
}
template class chirp_convolution<double>;
template class chirp_convolution<float>;

namespace {

template <class R>
class chirp_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan&) {
    n_ = n;
    if (!convolution_.plan(n, n, n, way, scale)) return false;
    this->work_elements_ = convolution_.work_elements();
    return true;
  }
  void run(const element* from, element* to, element* work) const override {
    multiply<false, R>(from, convolution_.factors(), work, n_);
    convolution_.run(work);
    multiply<true, R>(work, convolution_.factors(), to, n_);
  }

 private:
  int n_ = 0;
  chirp_convolution<R> convolution_;
};

}  // namespace

QBR_DEFINE_ROAD(chirp, chirp_road)

}  // namespace qbr::dft::engine
