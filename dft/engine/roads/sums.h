// Transforms of odd lengths up to some hundred: each output is a sum over all inputs.
//
// Inputs j and n-j enter as their sum and their difference. With c for all those sums times cosines and s for all those
// differences times sines, output k is c + i*s and output n-k is c - i*s. Neighbouring outputs stand in the lanes.
#pragma once

#include "dft/engine/passes/memory.h"
#include "dft/engine/roads/choice.h"

namespace qbr::dft::engine {

template <class R>
class odd_sums {
 public:
  // n odd, from 17 to longest_summed. False if there is no memory.
  bool plan(int n, direction way);

  // `to` may be `from`.
  void run(const complex<R>* from, complex<R>* to, R scale) const;
  // Real numbers to half a spectrum, by a plan for the way forward, and back by one for the way back.
  void run_real(const R* from, R* to) const;
  void run_to_real(const R* from, R* to) const;

 private:
  int n_ = 0;
  table<vec<R, full_lanes<R>>> factors_;
};

}  // namespace qbr::dft::engine
