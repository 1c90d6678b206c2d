// The convolution with a chirp, exp(-pi*i*j*j/n), that a transform of n numbers is, whatever the factors of n.
#pragma once

#include "dft/engine/roads/line.h"

namespace qbr::dft::engine {

// y := x * z, element by element, or conj(x) * z.
template <bool Conjugate, class R>
QBR_PASS void multiply(const complex<R>* x, const complex<R>* z, complex<R>* y, int n) {
  constexpr int w = wide<R>;
  auto one = [](auto z, auto x) QBR_ALWAYS_INLINE { return Conjugate ? product_conj(z, x) : product(z, x); };
  int i = 0;
  for (; i + w <= n; i += w) store(&y[i].re, one(load<w>(z + i), load<w>(x + i)).parts);
  for (; i < n; ++i) store(y + i, one(z[i], x[i]));
}

// The quickest of the next lengths with small factors, or 0.
template <class R>
int length_of_convolution(int least);

template <class R>
class chirp_convolution {
 public:
  using element = complex<R>;

  // Of a transform whose inputs from `inputs` on are zero and whose first outputs only are wanted.
  bool plan(int n, int inputs, int outputs, direction way, R scale);

  // Inputs and outputs are multiplied by it.
  const element* factors() const { return chirp_; }
  // In place: inputs times factors become outputs that are still to be multiplied, conjugate.
  void run(element* work) const {
    element* const rest = work + row_of(line_.length());
    std::fill(work + inputs_, work + line_.length(), element{0, 0});
    line_.run(1, work, 0, work, 0, rest);
    // The way back is one there for conjugate numbers.
    multiply<true, R>(work, spectrum_, work, line_.length());
    line_.run(1, work, 0, work, 0, rest);
  }
  size_t work_elements() const { return row_of(line_.length()) + line_.work_elements(); }

 private:
  int inputs_ = 0;
  line<R> line_;
  table<element> chirp_, spectrum_;  // the latter conjugate
};

}  // namespace qbr::dft::engine
