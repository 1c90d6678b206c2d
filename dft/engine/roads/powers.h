// Primes after a number with small factors. With inputs in the order of the powers of a generator g, outputs in that of
// the powers of 1/g, a transform is a cyclic convolution of prime - 1 numbers, but for number 0.
#pragma once

namespace qbr::dft::engine {

// The least number whose powers are all numbers from 1 to prime - 1.
inline int generator(int prime) {
  for (int g = 2;; ++g) {
    int order = 1;
    for (int p = g; p != 1; p = p * g % prime) ++order;
    if (order == prime - 1) return g;
  }
}

}  // namespace qbr::dft::engine
