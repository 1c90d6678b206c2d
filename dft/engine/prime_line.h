// Lines of a prime length up to some hundred: each output is a sum over all inputs.
//
// With inputs in the order of the powers of a generator g, the cosines and sines of one output are those of the next
// one, moved by one place: a single row of them serves all outputs.
#pragma once

#include "dft/engine/memory.h"
#include "dft/engine/roots.h"

namespace qbr::dft::engine {

template <class R>
class prime_line {
 public:
  static constexpr int shortest = 17, longest = 109;
  static bool suits(int n);

  bool plan(int prime, direction way, R scale);
  void run(const complex<R>* from, complex<R>* to) const;

 private:
  static constexpr int lanes = full_lanes<R>, together = lanes / 4;  // outputs in one vector

  struct factors {
    R cosine, same_cosine, sine, same_sine;
  };
  template <int Vectors>
  void outputs(int first, const vec<R, lanes>* pairs, vec<R, lanes> start, complex<R>* to) const;

  int prime_ = 0;
  R scale_ = 1;
  uint8_t order_[longest / 2], places_[longest / 2 + 1];  // g^q and g^-q
  table<factors> factors_;                                // of g^q from q = -prime/2 on
};

}  // namespace qbr::dft::engine
