// Transforms of a prime length up to some hundred: each output is a sum over all inputs.
//
// With inputs in the order of the powers of a generator g, the cosines and sines of one output are those of the next
// one, moved by one place: a single row of them serves all outputs.
#pragma once

#include "dft/engine/memory.h"
#include "dft/engine/roads/choice.h"

namespace qbr::dft::engine {

// Of numbers with one part or two.
template <class R, int Parts>
class prime_sums {
 public:
  // Lanes of a vector hold the parts of the cosine sum of an output, then those of its sine sum, then the same of the
  // output before.
  static constexpr int lanes = full_lanes<R>, together = lanes / (2 * Parts);
  using vector = vec<R, lanes>;

  bool plan(int prime);
  int prime() const { return prime_; }
  int half() const { return prime_ / 2; }
  // What belongs together: inputs j and prime - j, and the outputs of sums t.
  int input(int q) const { return order_[q]; }
  int output(int t) const { return places_[t]; }

  // `pairs` are the parts of x[j] + x[prime-j] and x[j] - x[prime-j] for input(0), input(1) .., repeated in all lanes.
  // Calls put(t, v) with the sums t + together - 1 .. t, of which those from half() on mean nothing; each starts with
  // `start`.
  template <class Put>
  QBR_INLINE void run(const vector* pairs, vector start, Put put) const {
    int t = 0;
    for (; t + 6 * together <= half(); t += 6 * together) outputs<6>(t, pairs, start, put);
    for (; t + 3 * together <= half(); t += 3 * together) outputs<3>(t, pairs, start, put);
    for (; t < half(); t += together) outputs<1>(t, pairs, start, put);
  }

 private:
  struct factors {
    R cosine[Parts], sine[Parts];
  };
  template <int Vectors, class Put>
  QBR_INLINE void outputs(int first, const vector* pairs, vector start, Put put) const {
    vector sums[Vectors];
    unrolled<Vectors>([&](auto i) QBR_ALWAYS_INLINE { sums[i] = start; });
    const R* row = factors_[half() - first].cosine;
    for (int q = 0; q < half(); ++q, row += 2 * Parts)
      unrolled<Vectors>([&](auto i)
                            QBR_ALWAYS_INLINE { sums[i] = fma(load<lanes>(row - lanes * i), pairs[q], sums[i]); });
    unrolled<Vectors>([&](auto i) QBR_ALWAYS_INLINE { put(first + i * together, sums[i]); });
  }

  int prime_ = 0;
  uint8_t order_[longest_summed / 2], places_[longest_summed / 2];  // g^q and g^-q
  table<factors> factors_;                                          // of g^q from q = 1 - together - prime/2 on
};

}  // namespace qbr::dft::engine
