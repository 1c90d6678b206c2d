// Merges the private vectors of several threads into y, element by element, in one pass over y.
#include "graph/values.h"

namespace qbr::graph {

// Element i and its neighbours in each private vector.
template <class V, int N>
struct partials {
  // Points at element i of private vector 0; the same element of vector p lies p * stride elements
  // further on.
  const V* first;
  // Counted in elements, not bytes. The product with p is formed in int, so (count - 1) * stride
  // has to fit.
  i32 stride;
  int count;
  QBR_INLINE vec<V, N> operator[](int p) const { return load<N>(first + p * stride); }
  // Takes the vectors from `from` to the last in ascending order; y comes back unchanged if none
  // is left.
  template <class F>
  QBR_INLINE vec<V, N> fold(vec<V, N> y, int from, F f) const {
#pragma GCC unroll 8  // with a load for each of them the processor foresees how vectors go on
    for (int p = from; p < count; ++p) y = f(y, (*this)[p]);
    return y;
  }
};

struct latest {  // that is not zero; -0 is, NaN is not
  template <class V, int N>
  QBR_INLINE static vec<V, N> merge(vec<V, N> y, partials<V, N> p) {
    // The highest-numbered vector with a nonzero element wins: y = 5 with 0, 7, 0 gives 7, and
    // with zeros alone it stays 5.
    return p.fold(y, 0, [](auto r, auto v) { return v != 0 ? v : r; });
  }
};

struct least {
  template <class V, int N>
  QBR_INLINE static vec<V, N> merge(vec<V, N> y, partials<V, N> p) {
    if constexpr (sizeof(V) == 1) {
      // A logical and: the first zero replaces r, and no later value brings it back. Any nonzero
      // byte counts as true.
      auto all_set = p.fold(y, 0, [](auto r, auto v) { return v != 0 ? r : v; });
      // A vector comparison sets all bits of a true lane; the mask makes that 1.
      return (vec<V, N>)(all_set != 0) & 1;
    } else {
      auto step = [](auto r, auto v) { return r < v ? r : v; };  // equal zeros and NaN: the newcomer
      int rest = 0;
      // With 21 vectors the strands take 0 to 15 in two rounds, and the fold at the end takes 16
      // to 20.
      if (std::is_floating_point_v<V> && p.count >= 16) {  // eight strands, then these by halves
        // Each strand may start from y, since meeting y several times does not change a minimum. A
        // sum could not be split like this.
        vec<V, N> strand[8] = {y, y, y, y, y, y, y, y};
        for (; rest < (p.count & -16); rest += 8)
          unrolled<8>([&](auto s) QBR_ALWAYS_INLINE { strand[s] = step(strand[s], p[rest + s]); });
        // Strands 0 to 3 take in 4 to 7, then 0 and 1 take in 2 and 3, then 0 takes in 1.
        for (int half = 4; half; half /= 2)
          for (int s = 0; s < half; ++s) strand[s] = step(strand[s], strand[s + half]);
        y = strand[0];
      }
      return p.fold(y, rest, step);
    }
  }
};

struct total {
  template <class V, int N>
  QBR_INLINE static vec<V, N> merge(vec<V, N> y, partials<V, N> p) {
    auto add = [](auto a, auto b) {
      if constexpr (std::is_floating_point_v<V>) return sum_in_order(a, b);
      else return plus(a, b);
    };
    if constexpr (sizeof(V) == 1) {
      auto any_set = p.fold(y, 0, [](auto r, auto v) { return r | v; });
      return (vec<V, N>)(any_set != 0) & 1;
    } else if constexpr (std::is_integral_v<V>) {
      return p.fold(y, 0, add);
    } else {
      // Float addition is not associative, so the grouping for each count is part of the result.
      // For 2 to 5 vectors the partials are added up first and y comes last.
      const int n = p.count;
      if (2 <= n && n <= 5) return add(p.fold(p[0], 1, add), y);
      auto pair = [&](int first) QBR_ALWAYS_INLINE { return add(p[first], p[first + 1]); };
      // That is ((y + p0) + (p1 + p2)) + ((p3 + p4) + p5).
      if (n == 6) return add(add(add(y, p[0]), pair(1)), add(pair(3), p[5]));
      if (n == 7 || n == 9) {
        const auto seven = add(add(add(y, p[0]), pair(1)), add(pair(3), pair(5)));
        return n == 7 ? seven : add(seven, pair(7));
      }
      // One vector, eight, and ten or more are added to y one after the other.
      return p.fold(y, 0, add);
    }
  }
};

template <class Monoid, class V>
[[gnu::noinline]] int merge(i64 begin, i64 end, i64 stride, i32 count, const V* buffers, V* y) {
  // With no vectors or an empty range y is left untouched.
  if (count < 1 || begin >= end) return 0;
  auto run = [=](auto parts) QBR_ALWAYS_INLINE {
    auto step = [=](auto lanes, int i) QBR_ALWAYS_INLINE {
      store(y + i,
            Monoid::template merge<V, lanes>(load<lanes>(y + i), partials<V, lanes>{buffers + i, i32(stride), parts}));
    };
    int i = int(begin), n = int(end);
    // Whole vectors first, then single elements. The private vectors are only read.
    for (; n - i >= full_lanes<V>; i += full_lanes<V>) step(lane_count<full_lanes<V>>{}, i);
    for (; i < n; ++i) step(lane_count<1>{}, i);
  };
  // Exactly one run may happen: y is updated in place, and a second pass would add every partial
  // again under plus.
  if (!unrolled_order<4>(count, run)) run(count);  // few threads are the everyday case
  return 0;
}

#define MERGE(name, M, R, C, V)                                                                                     \
  QBR_EXPORT int QBR_GRAPH_NAME(merge_##name, R, C, V)(i64 begin, i64 end, i64 stride, i32 count, const V* buffers, \
                                                       V* y) {                                                      \
    return merge<M>(begin, end, stride, count, buffers, y);                                                         \
  }
#define EXPORT(R, C, V) MERGE(any, latest, R, C, V) MERGE(min, least, R, C, V) MERGE(plus, total, R, C, V)
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
