// Products of spectra, which convolutions are made of.
#pragma once

#include "dft/engine/passes/pass.h"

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

}  // namespace qbr::dft::engine
