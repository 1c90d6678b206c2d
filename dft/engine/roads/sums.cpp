#include "dft/engine/roads/prime_sums.h"

#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

// Powers of g run through all numbers from 1 to prime - 1.
static bool generates(int g, int prime) {
  int order = 1;
  for (int p = g; p != 1; p = p * g % prime) ++order;
  return order == prime - 1;
}

template <class R, int Parts>
bool prime_sums<R, Parts>::plan(int prime) {
  prime_ = prime;
  factors_ = table<factors>(2 * half() + together - 1);
  if (!factors_) return false;
  common_turn<R> turns[longest_summed];
  make_turns(turns, prime, 1, prime, direction::backward);
  int g = 2;
  while (!generates(g, prime)) ++g;
  std::fill_n(factors_.get(), together - 1, factors{});
  // g^half is -1.
  for (int q = 0, power = 1; q < half(); ++q, power = power * g % prime) {
    order_[q] = uint8_t(power);
    places_[q ? half() - q : 0] = uint8_t(q ? prime - power : 1);
    const R c = turns[power].c, s = turns[power].s.im;
    factors &there = factors_[together - 1 + half() + q], &back = factors_[together - 1 + q];
    for (int i = 0; i < Parts; ++i) there.cosine[i] = back.cosine[i] = c, there.sine[i] = s, back.sine[i] = -s;
  }
  return true;
}
template class prime_sums<double, 1>;
template class prime_sums<float, 1>;

namespace {

template <class R>
class sums_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int prime, direction way, R scale, const road_plan&) {
    backward_ = way == direction::backward;
    scale_ = scale;
    return sums_.plan(prime);
  }
  void run(const element* from, element* to, element*) const override;

 private:
  bool backward_ = false;
  R scale_ = 1;
  prime_sums<R, 2> sums_;
};

template <class R>
QBR_PASS void sums_road<R>::run(const element* from, element* to, element*) const {
  using V = typename prime_sums<R, 2>::vector;
  using pair = vec<R, 4>;
  constexpr int together = prime_sums<R, 2>::together;
  auto repeated = [](pair v) {
    if constexpr (together == 1) return v;
    else return join(v, v);
  };
  const int prime = sums_.prime(), half = sums_.half();
  const complex<R> zero = scale_ * from[0];
  const V start = repeated(pair{zero.re, zero.im, 0, 0});
  V pairs[longest_summed / 2], total = start;
  for (int q = 0; q < half; ++q) {
    const int j = sums_.input(q);
    const complex<R> a = scale_ * load<1>(from + j), b = scale_ * load<1>(from + prime - j);
    pairs[q] = repeated(pair{a.re + b.re, a.im + b.im, a.re - b.re, a.im - b.im});
    total += pairs[q];
  }
  to[0] = {total[0], total[1]};
  auto put = [&](int t, auto v) {  // output k is c - i*s, output n-k is c + i*s
    if (t == half) return;
    const int k = backward_ ? prime - sums_.output(t) : sums_.output(t);
    to[k] = {v[0] + v[3], v[1] - v[2]};
    to[prime - k] = {v[0] - v[3], v[1] + v[2]};
  };
  sums_.run(pairs, start, [&](int t, V v) {
    if constexpr (together == 1) put(t, v);
    else put(t, upper_half(v)), put(t + 1, lower_half(v));
  });
}

}  // namespace

QBR_DEFINE_ROAD(sums, sums_road)

}  // namespace qbr::dft::engine
