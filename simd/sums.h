// The ways in which this library adds up. The order of a sum depends on the number of terms alone, never on addresses,
// and a caller gets the same bits from every release: a new way is a new shape here, not a change of an old one.
//
// Terms come as a function `terms(lanes, i)` that returns those from number i on, `lanes` of them (a lane_count). It
// returns `factors{a, b}` where the shape decides whether their product is rounded before it is added, or the finished
// terms. The sums are always inlined, so that the function is too.
#pragma once

#include "simd/complex.h"

namespace qbr {

template <class V>
struct factors {
  V a, b;
};
template <class V>
factors(V, V) -> factors<V>;
// Complex elements b with real factors, each in both parts of an element of a (load_doubled).
template <class V>
struct real_factors {
  V a, b;
};
template <class V>
real_factors(V, V) -> real_factors<V>;

constexpr int all = 1 << 20;

// `accumulators` vectors of `lanes` lanes take the terms in blocks of `block`, vector after vector in turn, the start
// value in the first lane of all. They are added as (0+1) + (2+3), the lanes by halves. Then, where `whole_vectors`
// says so, what is left goes into one more accumulator of the same kind, and the last terms follow one by one. With
// fewer terms than a block the first stage is left out.
struct sum_shape {
  int lanes, accumulators, block;
  bool whole_vectors = false;
  // Which products are fused: those of the first `fused` vectors of a block, of the whole vectors that follow, of the
  // single terms at the end. The others are rounded before they are added.
  int fused = all;
  bool fused_whole = false;
  bool fused_rest = false;
};

namespace detail {
template <bool Fused, class V>
QBR_INLINE V add_terms(V sum, factors<V> f) {
  if constexpr (Fused) return fma(f.a, f.b, sum);
  else return sum + f.a * f.b;
}
template <bool Fused, class R, int N>
QBR_INLINE complexes<R, N> add_terms(complexes<R, N> sum, real_factors<complexes<R, N>> f) {
  return {add_terms<Fused>(sum.parts, factors{f.a.parts, f.b.parts})};
}
template <bool Fused, class R>
QBR_INLINE complex<R> add_terms(complex<R> sum, real_factors<complex<R>> f) {
  return {add_terms<Fused>(sum.re, factors{f.a.re, f.b.re}), add_terms<Fused>(sum.im, factors{f.a.im, f.b.im})};
}
template <bool, class V>
QBR_INLINE V add_terms(V sum, std::type_identity_t<V> terms) {
  return sum + terms;
}
template <int First, int Count, class V>
QBR_INLINE V add_accumulators(const V* sums) {
  if constexpr (Count == 1) return sums[First];
  else return add_accumulators<First, Count / 2>(sums) + add_accumulators<First + Count / 2, Count / 2>(sums);
}
// One block: vector number `Vector` goes to accumulator `Vector` mod their number.
template <sum_shape S, int Vector, class V, class Terms>
QBR_INLINE void add_block(V* sums, int i, Terms& terms) {
  V& sum = sums[Vector % S.accumulators];
  sum = add_terms<(Vector < S.fused)>(sum, terms(lane_count<S.lanes>{}, i + Vector * S.lanes));
  if constexpr ((Vector + 1) * S.lanes < S.block) add_block<S, Vector + 1>(sums, i, terms);
}
}  // namespace detail

template <sum_shape S, class T, class Terms>
QBR_INLINE T staged_sum(T start, int n, Terms terms) {
  static_assert(S.block % (S.lanes * S.accumulators) == 0);
  T sum = start;
  int i = 0;
  if (n >= S.block) {
    vec<T, S.lanes> sums[S.accumulators] = {seed<S.lanes>(sum)};
    for (; n - i >= S.block; i += S.block) detail::add_block<S, 0>(sums, i, terms);
    sum = sum_halves(detail::add_accumulators<0, S.accumulators>(sums));
  }
  if (S.whole_vectors && n - i >= S.lanes) {
    auto lanes = seed<S.lanes>(sum);
    for (; n - i >= S.lanes; i += S.lanes)
      lanes = detail::add_terms<S.fused_whole>(lanes, terms(lane_count<S.lanes>{}, i));
    sum = sum_halves(lanes);
  }
  for (; i < n; ++i) sum = detail::add_terms<S.fused_rest>(sum, terms(lane_count<1>{}, i));
  return sum;
}

namespace detail {
// All blocks of one stage that are left from term i on; returns where they end.
template <int Lanes, int Accumulators, int Block, int Fused, class V, class Add>
QBR_INLINE int add_blocks(V& sum, int i, int n, Add& add) {
  if (n - i < Block) return i;
  constexpr int slots = Lanes * Accumulators;
  V slot[slots]{sum};
  for (; n - i >= Block; i += Block)
#pragma GCC unroll 16
    for (int t = 0; t < Block; ++t) slot[t % slots] = add(slot[t % slots], i + t, t / Lanes < Fused);
  // Neighbouring accumulators first, then the lanes by halves.
  for (int count = Accumulators / 2; count; count /= 2)
    for (int l = 0; l < count * Lanes; ++l) {
      const int from = l / Lanes * 2 * Lanes + l % Lanes;
      slot[l] = slot[from] + slot[from + Lanes];
    }
#pragma GCC unroll 4
  for (int half = Lanes / 2; half; half /= 2)
#pragma GCC unroll 4
    for (int l = 0; l < half; ++l) slot[l] = slot[l] + slot[l + half];
  sum = slot[0];
  return i;
}
}  // namespace detail

// Many such sums at once, one in each lane of V, each in the order that it has alone. `add(sum, i, fused)` returns the
// sums with term i.
template <sum_shape S, class V, class Add>
QBR_INLINE V staged_sums(V sum, int n, Add add) {
  int i = detail::add_blocks<S.lanes, S.accumulators, S.block, S.fused>(sum, 0, n, add);
  if constexpr (S.whole_vectors) i = detail::add_blocks<S.lanes, 1, S.lanes, S.fused_whole>(sum, i, n, add);
  for (; i < n; ++i) sum = add(sum, i, S.fused_rest);
  return sum;
}

// The usual shape for complex terms: term r of a block goes to lane r mod `Lanes`; the rest one by one.
template <int Lanes, int Block, class T, class Terms>
QBR_INLINE T lane_sum(T start, int n, Terms terms) {
  return staged_sum<sum_shape{Lanes, 1, Block}>(start, n, terms);
}

namespace detail {
template <int K, class V, class Add>
QBR_INLINE auto halve(const V (&sums)[K], int i, int n, Add& add) {
  if constexpr (K > 1) {
    V half[K / 2];
#pragma GCC unroll 8
    for (int g = 0; g < K / 2; ++g) half[g] = sums[g] + sums[g + K / 2];
    constexpr int left = K / 2 * lanes_of<V>;
    if (n - i >= left) {
#pragma GCC unroll 8
      for (int g = 0; g < K / 2; ++g) half[g] = add(half[g], i + g * lanes_of<V>);
      i += left;
    }
    return halve(half, i, n, add);
  } else if constexpr (lanes_of<V> > 1) {
    using H = decltype(fold(sums[0]));
    H half[1] = {fold(sums[0])};
    if (n - i >= lanes_of<H>) {
      half[0] = add(half[0], i);
      i += lanes_of<H>;
    }
    return halve(half, i, n, add);
  } else {
    return sums[0];
  }
}
}  // namespace detail

// K accumulators of type V, +0 at the start, take the terms in turn as long as all K get a full one. Then the
// accumulators, and at last the lanes, are added half to half; after each halving the next terms go in if there are
// enough of them to fill what is left. `add(sum, i)` returns sum with the terms from number i on, one for each lane.
template <int K, class V, class Add>
QBR_INLINE auto halving_sum(int n, Add add) {
  V sums[K]{};
  int i = 0;
  for (; n - i >= K * lanes_of<V>; i += K * lanes_of<V>)
#pragma GCC unroll 8
    for (int g = 0; g < K; ++g) sums[g] = add(sums[g], i + g * lanes_of<V>);
  return detail::halve(sums, i, n, add);
}

}  // namespace qbr
