// Lines of a prime length up to some hundred: each output is a sum over all inputs.
//
// With inputs in the order of the powers of a generator g, the cosines and sines of one output are those of the next
// one, moved by one place: a single row of them serves all outputs.
#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

namespace {

// Powers of g run through all numbers from 1 to prime - 1.
bool generates(int g, int prime) {
  int order = 1;
  for (int p = g; p != 1; p = p * g % prime) ++order;
  return order == prime - 1;
}

template <class R>
class sums_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int prime, direction way, R scale, const road_plan&);
  void run(const element* from, element* to, element*) const override;

 private:
  static constexpr int lanes = full_lanes<R>, together = lanes / 4;  // outputs in one vector

  struct factors {
    R cosine, same_cosine, sine, same_sine;
  };
  template <int Vectors>
  void outputs(int first, const vec<R, lanes>* pairs, vec<R, lanes> start, element* to) const;

  int prime_ = 0;
  R scale_ = 1;
  uint8_t order_[longest_summed / 2], places_[longest_summed / 2 + 1];  // g^q and g^-q
  table<factors> factors_;                                              // of g^q from q = -prime/2 on
};

template <class R>
bool sums_road<R>::plan(int prime, direction way, R scale, const road_plan&) {
  prime_ = prime;
  scale_ = scale;
  const int half = prime / 2;
  factors_ = table<factors>(2 * half);
  if (!factors_) return false;
  common_turn<R> turns[longest_summed];
  make_turns(turns, prime, 1, prime, direction::backward);
  int g = 2;
  while (!generates(g, prime)) ++g;
  // g^half is -1.
  for (int q = 0, power = 1; q < half; ++q, power = power * g % prime) {
    order_[q] = uint8_t(power);
    places_[q ? half - q : 0] = uint8_t(q ? prime - power : 1);
    const R c = turns[power].c, s = turns[power].s.im;
    factors_[half + q] = {c, c, s, s};
    factors_[q] = {c, c, -s, -s};
  }
  if (way == direction::backward)
    for (int q = 0; q < half; ++q) places_[q] = uint8_t(prime - places_[q]);
  return true;
}

template <class R>
QBR_PASS void sums_road<R>::run(const element* from, element* to, element*) const {
  using V = vec<R, lanes>;
  using pair = vec<R, 4>;
  auto repeated = [](pair v) {
    if constexpr (together == 1) return v;
    else return join(v, v);
  };
  const int half = prime_ / 2;
  const complex<R> zero = scale_ * from[0];
  const V start = repeated(pair{zero.re, zero.im, 0, 0});
  V pairs[longest_summed / 2], total = start;  // x[j] + x[n-j], x[j] - x[n-j]
  for (int q = 0; q < half; ++q) {
    const complex<R> a = scale_ * load<1>(from + order_[q]), b = scale_ * load<1>(from + prime_ - order_[q]);
    pairs[q] = repeated(pair{a.re + b.re, a.im + b.im, a.re - b.re, a.im - b.im});
    total += pairs[q];
  }
  to[0] = {total[0], total[1]};
  int t = 0;
  for (; t + 6 * together <= half; t += 6 * together) outputs<6>(t, pairs, start, to);
  for (; t + 3 * together <= half; t += 3 * together) outputs<3>(t, pairs, start, to);
  for (; t < half; t += together) outputs<1>(t, pairs, start, to);
}

template <class R>
template <int Vectors>
QBR_INLINE void sums_road<R>::outputs(int first, const vec<R, lanes>* pairs, vec<R, lanes> start,
                                      complex<R>* to) const {
  vec<R, lanes> sums[Vectors];
  unrolled<Vectors>([&](auto i) { sums[i] = start; });
  const int half = prime_ / 2;
  const R* row = &factors_[half - first - (together - 1)].cosine;
  for (int q = 0; q < half; ++q, row += 4)
    unrolled<Vectors>([&](auto i) { sums[i] = fma(load<lanes>(row - lanes * i), pairs[q], sums[i]); });
  auto put = [&](int t, auto v) {  // output k is c - i*s, output n-k is c + i*s
    if (t == half) return;
    const int k = places_[t];
    to[k] = {v[0] + v[3], v[1] - v[2]};
    to[prime_ - k] = {v[0] - v[3], v[1] + v[2]};
  };
  unrolled<Vectors>([&](auto i) {
    const int t = first + i * together;
    if constexpr (together == 1) put(t, sums[i]);
    else put(t, upper_half(sums[i])), put(t + 1, lower_half(sums[i]));
  });
}

}  // namespace

QBR_DEFINE_ROAD(sums, sums_road)

}  // namespace qbr::dft::engine
