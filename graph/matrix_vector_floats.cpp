// y := A * x and y := y + A * x by rows into floats, over plus and times.
#include "graph/values.h"
#include "simd/sums.h"

namespace qbr::graph {
namespace {

// Lane l is x at the place that entry i + l names. Bytes become integers.
template <int N, class V>
QBR_INLINE auto gather(const V* x, places columns, int i) {
  using E = std::conditional_t<std::is_integral_v<V>, i32, V>;
  // One lane gives a plain scalar, so the terms built on it need a case for scalars as well as for
  // vectors.
  if constexpr (N == 1) return E(x[columns[i]]);
  else {
    return [=]<int... L>(std::integer_sequence<int, L...>) QBR_ALWAYS_INLINE {
      return vec<E, N>{E(x[columns[i + L]])...};
    }
    (std::make_integer_sequence<int, N>{});
  }
}

// The result has as many lanes as v. What is neither fp32 nor fp64 is taken for i32 in the last
// two cases, so i64 must not come here; sum_of_row deals with it beforehand.
template <class W>
QBR_INLINE auto as_floats(W v) {
  using V = scalar_of<W>;
  if constexpr (lanes_of<W> == 1) return fp32(v);
  else if constexpr (std::is_same_v<V, fp32>) return v;
  else if constexpr (std::is_same_v<V, fp64>) return (vec<fp32, 4>)_mm256_cvtpd_ps((__m256d)v);
  else if constexpr (sizeof(W) == 32) return (vec<fp32, 8>)_mm256_cvtepi32_ps((__m256i)v);
  else return (vec<fp32, 4>)_mm_cvtepi32_ps((__m128i)v);
}

// How a row is added up in single precision
template <class R, class C, class V>
constexpr sum_shape order_with_values() {
  // A float sum depends on the order of its additions, so another shape can change the last bits
  // of a result.
  constexpr bool long_starts = sizeof(R) == 8, long_indices = sizeof(C) == 8;
  if (std::is_same_v<V, bl> && long_starts) return {8, 2, 16, false, 0};
  if (std::is_same_v<V, bl> && long_indices) return {4, 1, 4, false, 0};
  return {4, 2, 8, false, std::is_same_v<V, fp32> && long_starts ? all : 0};
}
constexpr sum_shape order_of_pattern{8, 2, 16};

template <bool Values, class R, class C, class V>
QBR_INLINE fp32 sum_of_row(int first, int end, const V* x, const V* values, places columns) {
  // Terms are multiplied as 64-bit integers and rounded to float one by one, strictly in the order
  // of the entries.
  if constexpr (std::is_same_v<V, i64>) {
    fp32 sum = 0;
    for (int i = first; i < end; ++i) {
      i64 v = x[columns[i]];
      if constexpr (Values) v = times(v, values[i]);
      sum += fp32(v);
    }
    return sum;
  } else if constexpr (Values) {
    // Terms are indexed by the position in the whole matrix, not in the row: sums start at `first`
    // and stop before `end`.
    auto terms = [=](auto lanes, int i) QBR_ALWAYS_INLINE {
      const auto xs = gather<lanes>(x, columns, i), entries = load_values<lanes>(values + i);
      // Floats are handed on as two factors, not yet multiplied. Other types are multiplied first
      // and rounded to float after that.
      if constexpr (std::is_same_v<V, fp32>) return factors{xs, entries};
      else return as_floats(times(xs, entries));
    };
    return staged_sum<order_with_values<R, C, V>()>(0.f, end, terms, first);
  } else if constexpr (std::is_same_v<V, fp64>) {
    // Four doubles fill a 32-byte vector, so eight lanes take two gathers.
    auto terms = [=](auto lanes, int i) QBR_ALWAYS_INLINE {
      if constexpr (lanes == 1) return doubles<1>{x[columns[i]]};
      else if constexpr (lanes == 4) return doubles<4>{gather<4>(x, columns, i)};
      else return doubles<8>{gather<4>(x, columns, i), gather<4>(x, columns, i + 4)};
    };
    // The whole sixteens of the row come first, the rest in a narrower shape. With first = 100 and
    // end = 137, 37 & -16 is 32, so middle is 132 and five entries remain.
    const int middle = first + ((end - first) & -16);
    // The inner sum runs first and its result is the start of the outer one, so a row shorter than
    // sixteen goes through the outer one alone.
    return staged_sum<sum_shape{4, 1, 4}>(staged_sum<order_of_pattern>(0.f, middle, terms, first), end, terms, middle);
  } else {
    auto terms = [=](auto lanes, int i) QBR_ALWAYS_INLINE { return as_floats(gather<lanes>(x, columns, i)); };
    return staged_sum<order_of_pattern>(0.f, end, terms, first);
  }
}

// Every row is summed from zero, and the old y[k] joins last if Add is set. Otherwise y[k] is
// overwritten and need not be initialised. A row writes its own element only, so disjoint ranges
// can run at the same time.
template <bool Values, bool Add, class R, class C, class V>
[[gnu::noinline]] int multiply_rows(i64 begin, i64 end, fp32* y, const V* x, const V* values, places starts,
                                    const C* columns) {
  return for_each_line(begin, end, starts, [=](int k, int e, int count) {
    fp32 sum = sum_of_row<Values, R, C>(e, e + count, x, values, columns);
    y[k] = Add ? sum_in_order(sum, y[k]) : sum;
  });
}
// Row starts matter to the order in a few types only.
template <bool Values, class V, class R>
using order_starts = std::conditional_t<Values && (std::is_same_v<V, fp32> || std::is_same_v<V, bl>), R, i32>;

}  // namespace

// order_starts replaces R by i32 where the width of the row starts has no effect on the shape, so
// these variants share one instance of multiply_rows.
#define ROWS(suffix, Values, Add, R, C, V)                                                                    \
  QBR_EXPORT int QBR_GRAPH_NAME(mxv_plus_times_fp32##suffix, R, C, V)(                                        \
      i64 begin, i64 end, fp32 * y, const V* x, const V* values, const R* starts, const C* columns) {         \
    return multiply_rows<Values, Add, order_starts<Values, V, R>>(begin, end, y, x, values, starts, columns); \
  }
#define EXPORT(R, C, V)        \
  ROWS(, true, false, R, C, V) \
  ROWS(_plus, true, true, R, C, V) ROWS(_nomatval, false, false, R, C, V) ROWS(_nomatval_plus, false, true, R, C, V)
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
