// Lengths with a large prime: a transform of n numbers, whatever the factors of n, is a convolution with a chirp,
// exp(-pi*i*j*j/n).
#include <algorithm>

#include "dft/engine/roads/convolution.h"
#include "dft/engine/roads/line.h"
#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

namespace {

template <class R>
class chirp_convolution {
 public:
  using element = complex<R>;

  // Of a transform whose inputs from `inputs` on are zero and whose first outputs only are wanted.
  bool plan(int n, int inputs, int outputs, direction way, R scale);

  // Inputs and outputs are multiplied by it.
  const element* factors() const { return chirp_; }
  // In place: inputs times factors become outputs that are still to be multiplied, conjugate.
  void run(element* work, const team& helpers) const {
    element* const rest = work + row_of(line_.length());
    std::fill(work + inputs_, work + line_.length(), element{0, 0});
    line_.run_shared(work, work, rest, helpers);
    // The way back is one there for conjugate numbers.
    multiply<true, R>(work, spectrum_, work, line_.length());
    line_.run_shared(work, work, rest, helpers);
  }
  size_t work_elements() const { return row_of(line_.length()) + line_.work_elements(); }

 private:
  int inputs_ = 0;
  line<R> line_;
  table<element> chirp_, spectrum_;  // the latter conjugate
};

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
template <class R>
class chirp_road : public road<complex<R>> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan&) {
    n_ = n;
    if (!convolution_.plan(n, n, n, way, scale)) return false;
    this->work_elements_ = convolution_.work_elements();
    return true;
  }
  void run(const element* from, element* to, element* work) const override { run_shared(from, to, work, {}); }
  void run_shared(const element* from, element* to, element* work, const team& helpers) const override {
    multiply<false, R>(from, convolution_.factors(), work, n_);
    convolution_.run(work, helpers);
    multiply<true, R>(work, convolution_.factors(), to, n_);
  }

 private:
  int n_ = 0;
  chirp_convolution<R> convolution_;
};

// Of real numbers a half spectrum needs three quarters of the convolution.
template <class R>
class real_chirp_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, const road_plan&) {
    n_ = n;
    way_ = way;
    const int half = n / 2 + 1;
    const bool there = way == forward;
    if (!convolution_.plan(n, there ? n : half, there ? half : n, way, there ? 1 : 2)) return false;
    this->work_elements_ = convolution_.work_elements();
    return true;
  }
  void run(const R* from, R* to, element* work) const override { run_shared(from, to, work, {}); }
  void run_shared(const R* from, R* to, element* work, const team& helpers) const override {
    if (way_ == forward) there(from, to, work, helpers);
    else back(from, to, work, helpers);
  }

 private:
  QBR_PASS void there(const R* from, R* to, element* work, const team& helpers) const {
    const element* const factors = convolution_.factors();
    for (int j = 0; j < n_; ++j) work[j] = from[j] * factors[j];
    convolution_.run(work, helpers);
    multiply<true, R>(work, factors, reinterpret_cast<element*>(to), n_ / 2 + 1);
    to[1] = 0;
  }
  // Outputs are the real parts of what the first half alone gives, twice; number 0 counts once.
  QBR_PASS void back(const R* from, R* to, element* work, const team& helpers) const {
    const element* const factors = convolution_.factors();
    multiply<false, R>(reinterpret_cast<const element*>(from), factors, work, n_ / 2 + 1);
    work[0] = {from[0] / 2, 0};
    convolution_.run(work, helpers);
    for (int j = 0; j < n_; ++j) to[j] = factors[j].re * work[j].re + factors[j].im * work[j].im;
  }

  int n_ = 0;
  direction way_{};
  chirp_convolution<R> convolution_;
};

}  // namespace

QBR_DEFINE_ROAD(chirp, chirp_road)
QBR_DEFINE_REAL_ROAD(real_chirp, real_chirp_road)

}  // namespace qbr::dft::engine
