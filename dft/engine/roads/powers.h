// Primes after a number with small factors. With inputs in the order of the powers of a generator g, outputs in that of
// the powers of 1/g, a transform is a cyclic convolution of prime - 1 numbers, but for number 0.
#pragma once

#include "dft/engine/passes/memory.h"

namespace qbr::dft::engine {

// From 1 = g^0 on; g is the least number whose powers are all numbers from 1 to prime - 1. Null without memory.
inline table<int> powers_of_generator(int prime) {
  table<int> powers(prime - 1);
  for (int g = 2, count = 0; powers && count < prime - 1; ++g) {
    count = 0;
    int power = 1;
    do powers[count++] = power, power = power * g % prime;
    while (power != 1);
  }
  return powers;
}

}  // namespace qbr::dft::engine
