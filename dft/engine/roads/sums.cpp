// Transforms of odd lengths up to some hundred: each output is a sum over all inputs.
//
// Inputs j and n-j enter as their sum and their difference. With c for all those sums times cosines and s for all those
// differences times sines, output k is c + i*s and output n-k is c - i*s. Neighbouring outputs stand in the lanes.
#include <algorithm>

#include "dft/engine/passes/pass.h"
#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

namespace {

template <class R>
using vector = vec<R, full_lanes<R>>;

// Inputs 1 and n-1, 2 and n-2 .. as pairs of numbers.
template <class R>
struct pairs {
  // Whole vectors up to the last pair: what is written across two cache lines takes long to come back.
  alignas(32) complex<R> room[longest_summed / 2 + full_lanes<R>];
  complex<R>* const first;

  explicit pairs(int half) : first(room + (-half & (full_lanes<R> - 1))) {}
};

// The sum of step(q), a vector made of `Pairs` pairs from number q on, over all of them. Some pairs come twice, but
// count once.
template <int Pairs, class Step>
QBR_INLINE auto sum_of_pairs(int half, Step step) {
  auto first = step(0);
  int q = half % Pairs;
  auto sum = keep_lanes(first, 0, q * (lanes_of<decltype(first)> / Pairs));
  for (; q < half; q += Pairs) sum += step(q);
  return sum;
}
// Of complex numbers.
template <class V>
QBR_INLINE complex<scalar_of<V>> sum_of_numbers(V v) {
  const auto folded = fold(v);
  if constexpr (lanes_of<V> == 4) return {folded[0], folded[1]};
  else return {folded[0] + folded[2], folded[1] + folded[3]};
}

// Calls block(vectors, last, factors) for up to three vectors of outputs at a time: the outputs up to number `last`.
// `factors` are that many vectors of cosines and as many of sines for each pair of inputs.
template <class V, class Block>
QBR_INLINE void in_blocks(int half, V* factors, Block block) {
  int last = half;
  auto next = [&](auto vectors) QBR_ALWAYS_INLINE {
    block(vectors, last, factors);
    last -= vectors * lanes_of<V>;
    factors += 2 * vectors * half;
  };
  while (last > 2 * lanes_of<V>) next(lane_count<3>{});
  if (last > lanes_of<V>) next(lane_count<2>{});
  else if (last > 0) next(lane_count<1>{});
}
// The first output of vector i of a block. The vector with output 1 is full like the others: some outputs come twice.
template <class R>
QBR_INLINE int first_output(int last, int i) {
  return std::max(last - (i + 1) * full_lanes<R>, 0) + 1;
}

// The first numbers of all pairs times their factors, and the second ones times theirs, for each output.
template <int Vectors, class R>
QBR_INLINE void add_up(int half, const complex<R>* pairs, const vector<R>* re_factors, const vector<R>* im_factors,
                       complex<vector<R>>* sums) {
  vector<R> re[Vectors]{}, im[Vectors]{};
#pragma GCC unroll 1
  for (; half > 0; --half, ++pairs, re_factors += 2 * Vectors, im_factors += 2 * Vectors) {
    const auto pair = load_repeated<wide<R>>(pairs).parts;
    const auto x = detail::real_parts(pair), y = detail::imaginary_parts(pair);
    unrolled<Vectors>([&](auto i) QBR_ALWAYS_INLINE { re[i] = fma_from(&re_factors[i][0], x, re[i]); });
    unrolled<Vectors>([&](auto i) QBR_ALWAYS_INLINE { im[i] = fma_from(&im_factors[i][0], y, im[i]); });
  }
  unrolled<Vectors>([&](auto i) QBR_ALWAYS_INLINE { sums[i] = {re[i], im[i]}; });
}
// The sums of real inputs: put(k, c, s) for vectors of outputs from number k on.
template <class R, class Put>
QBR_INLINE void add_up_reals(int half, R zero, const complex<R>* pairs, const vector<R>* factors, Put put) {
  in_blocks(half, factors, [&](auto vectors, int last, const vector<R>* f) QBR_ALWAYS_INLINE {
    complex<vector<R>> sums[vectors];
    add_up<vectors>(half, pairs, f, f + vectors, sums);
    unrolled<vectors>([&](auto i) QBR_ALWAYS_INLINE { put(first_output<R>(last, i), sums[i].re + zero, sums[i].im); });
  });
}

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

template <class R>
bool odd_sums<R>::plan(int n, direction way) {
  constexpr int w = full_lanes<R>;
  const int half = n / 2;
  n_ = n;
  factors_ = table<vector<R>>(2 * half * ((half + w - 1) / w));
  if (!factors_) return false;
  common_turn<R> turns[longest_summed * (w + 1) / 2];  // several rounds: no lane needs a remainder
  make_turns(turns, n, 1, n, way);
  for (int m = n; m < n * (w + 1) / 2; ++m) turns[m] = turns[m - n];
  in_blocks(half, factors_.get(), [&](auto vectors, int last, vector<R>* factors) {
    for (int i = 0; i < vectors; ++i) {
      const int k = first_output<R>(last, i);
      vector<R>* to = factors + i;
      for (int q = 1, m = k; q <= half; ++q, m = m + k < n ? m + k : m + k - n, to += 2 * vectors) {
        to[0] = load_strided<w>(&turns[m].c, 4 * q);
        to[vectors] = load_strided<w>(&turns[m].s.im, 4 * q);
      }
    }
  });
  return true;
}

template <class R>
QBR_PASS void odd_sums<R>::run_real(const R* from, R* to) const {
  constexpr int w = full_lanes<R>;
  const int n = n_, half = n / 2;
  const pairs<R> inputs(half);
  const R zero = from[0];
  const auto total = sum_of_pairs<w>(half, [&](int q) QBR_ALWAYS_INLINE {
    const auto x = load<w>(from + 1 + q), y = reverse(load<w>(from + n - w - q)), sum = x + y;
    store(inputs.first + q, complex<vector<R>>{sum, x - y});
    return sum;
  });
  to[0] = zero + sum_halves(total);
  to[1] = 0;
  add_up_reals<R>(half, zero, inputs.first, factors_.get(), [=](int k, vector<R> c, vector<R> s) QBR_ALWAYS_INLINE {
    store(reinterpret_cast<complex<R>*>(to) + k, complex<vector<R>>{c, s});
  });
}

template <class R>
QBR_PASS void odd_sums<R>::run_to_real(const R* from, R* to) const {
  constexpr int w = full_lanes<R>;
  const int n = n_, half = n / 2;
  const pairs<R> inputs(half);
  const R zero = from[0];
  const auto total = sum_of_pairs<w / 2>(half, [&](int q) QBR_ALWAYS_INLINE {
    const auto v = load<w>(from + 2 + 2 * q), twice = v + v;
    store(&inputs.first[q].re, twice);
    return twice;
  });
  to[0] = zero + sum_of_numbers(total).re;
  add_up_reals<R>(half, zero, inputs.first, factors_.get(), [=](int j, vector<R> c, vector<R> s) QBR_ALWAYS_INLINE {
    store(to + j, c - s);
    store(to + n - w + 1 - j, reverse(c + s));
  });
}

template <class R>
QBR_PASS void odd_sums<R>::run(const complex<R>* from, complex<R>* to, R scale) const {
  constexpr int w = full_lanes<R>;
  const int n = n_, half = n / 2;
  const pairs<R> added(half), subtracted(half);
  const complex<R> zero = scale * from[0];
  const auto total = sum_of_pairs<w / 2>(half, [&](int q) QBR_ALWAYS_INLINE {
    const auto x = load<w / 2>(from + 1 + q), y = reverse(load<w / 2>(from + n - w / 2 - q)), sum = scale * (x + y);
    store(added.first + q, sum);
    store(subtracted.first + q, scale * (x - y));
    return sum.parts;
  });
  to[0] = zero + sum_of_numbers(total);
  in_blocks(half, factors_.get(), [&](auto vectors, int last, const vector<R>* factors) QBR_ALWAYS_INLINE {
    complex<vector<R>> c[vectors], s[vectors];
    add_up<vectors>(half, added.first, factors, factors, c);
    asm("" : "+m"(c));  // it waits in memory: the next sums need all registers
    add_up<vectors>(half, subtracted.first, factors + vectors, factors + vectors, s);
    unrolled<vectors>([&](auto i) QBR_ALWAYS_INLINE {
      const int k = first_output<R>(last, i);
      const complex<vector<R>> even{c[i].re + zero.re, c[i].im + zero.im}, odd = times_i(s[i]);
      store(to + k, even + odd);
      store(to + n - w + 1 - k, reverse(even - odd));
    });
  });
}

template <class R>
class sums_road : public road<complex<R>> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan&) {
    scale_ = scale;
    return sums_.plan(n, way);
  }
  void run(const element* from, element* to, element*) const override { sums_.run(from, to, scale_); }

 private:
  R scale_ = 1;
  odd_sums<R> sums_;
};

template <class R>
class real_sums_road : public road<R> {
 public:
  bool plan(int n, direction way, const road_plan&) {
    way_ = way;
    return sums_.plan(n, way);
  }
  void run(const R* from, R* to, complex<R>*) const override {
    if (way_ == forward) sums_.run_real(from, to);
    else sums_.run_to_real(from, to);
  }

 private:
  direction way_{};
  odd_sums<R> sums_;
};

}  // namespace

QBR_DEFINE_ROAD(sums, sums_road)
QBR_DEFINE_REAL_ROAD(real_sums, real_sums_road)

}  // namespace qbr::dft::engine
