// y := A * x and y := y + A * x by rows over plus and times.
#include "graph/entries.h"
#include "simd/sums.h"

namespace qbr::graph {
namespace {

// How a row is added up in single precision
template <class R, class C, class V>
constexpr sum_shape order_with_values() {
  // The shape fixes the order of the additions and with it the rounding, so results can differ in
  // their last bits if it is changed.
  constexpr bool long_starts = sizeof(R) == 8, long_indices = sizeof(C) == 8;
  if (std::is_same_v<V, bl> && long_starts) return {8, 2, 16, false, 0};
  if (std::is_same_v<V, bl> && long_indices) return {4, 1, 4, false, 0};
  return {8, 1, 8, false, std::is_same_v<V, fp32> && long_starts ? all : 0};
}
constexpr sum_shape order_of_pattern{8, 2, 16};

template <bool Values, class R, class C, class V>
QBR_INLINE fp32 sum_of_row(int count, const V* x, const V* values, places columns) {
  // Products are formed in 64-bit integers and rounded to float one at a time, in the order of the
  // entries.
  if constexpr (std::is_same_v<V, i64>) {
    fp32 sum = 0;
    for (int i = 0; i < count; ++i) {
      i64 v = x[columns[i]];
      if constexpr (Values) v = times(v, values[i]);
      sum += fp32(v);
    }
    return sum;
  } else if constexpr (Values) {
    return staged_sum<order_with_values<R, C, V>()>(0.f, count, [=](auto lanes, int i) QBR_ALWAYS_INLINE {
      // Floats go on as unmultiplied factors. The other types are multiplied in their own kind of
      // number and only the product becomes a float.
      if constexpr (std::is_same_v<V, fp32>) return factors{gather<lanes>(x, columns, i), stored<lanes>(values, i)};
      else
        return in_fours<V, lanes>(i, [=](auto n, int j) QBR_ALWAYS_INLINE {
          // A single lane is a scalar and takes the scalar route; more lanes are multiplied and
          // converted as vectors.
          if constexpr (n == 1) return fp32(times(x[columns[j]], values[j]));
          else return all_as<fp32>(gather<n>(x, columns, j) * stored<n>(values, j));
        });
    });
  } else if constexpr (std::is_same_v<V, fp64>) {
    // Doubles come in vectors of four, so eight lanes are made of two gathers.
    auto terms = [=](auto lanes, int i) QBR_ALWAYS_INLINE {
      if constexpr (lanes == 1) return doubles<1>{x[columns[i]]};
      else if constexpr (lanes == 4) return doubles<4>{gather<4>(x, columns, i)};
      else return doubles<8>{gather<4>(x, columns, i), gather<4>(x, columns, i + 4)};
    };
    // Rounds down to a multiple of sixteen: of 37 entries 32 go into the wide shape and five into
    // the narrow one.
    const int first = count & -16;
    const fp32 sum = staged_sum<order_of_pattern>(0.f, first, terms);
    // This stage counts from 0 again, hence the shift by `first`. It continues from the sum of the
    // first stage, which is its starting value.
    return staged_sum<sum_shape{4, 1, 4}>(sum, count - first,
                                          [=](auto lanes, int i) QBR_ALWAYS_INLINE { return terms(lanes, first + i); });
  } else {
    return staged_sum<order_of_pattern>(
        0.f, count, [=](auto lanes, int i) QBR_ALWAYS_INLINE { return all_as<fp32>(gather<lanes>(x, columns, i)); });
  }
}

// Hands each row to sum_of_row with pointers moved to its first entry, so that indices within the
// row start at 0. Each row writes only its own y[k], which lets disjoint ranges run side by side.
template <bool Values, bool Add, class R, class C, class V>
[[gnu::noinline]] int multiply_rows(i64 begin, i64 end, fp32* y, const V* x, const V* values, places starts,
                                    const C* columns) {
  return for_each_line(begin, end, starts, [=](int k, int e, int count) {
    // The pointer to values is moved only where they are used: a pattern may come without any, and
    // an offset from null is undefined.
    fp32 sum = sum_of_row<Values, R, C>(count, x, values + (Values ? e : 0), columns + e);
    // The row's sum is complete before the old y[k] joins it, so y[k] does not affect how the
    // terms are grouped. Without Add the old content is not read.
    y[k] = Add ? sum_in_order(sum, y[k]) : sum;
  });
}
// Row starts matter to the order in a few types only.
template <bool Values, class V, class R>
using order_starts = std::conditional_t<Values && (std::is_same_v<V, fp32> || std::is_same_v<V, bl>), R, i32>;

}  // namespace

// order_starts turns R into i32 where the shape ignores it, so that variants with either width of
// row starts share one multiply_rows.
#define ROWS(suffix, Values, Add, R, C, V)                                                                    \
  QBR_EXPORT int QBR_GRAPH_NAME(mxv_plus_times_fp32##suffix, R, C, V)(                                        \
      i64 begin, i64 end, fp32 * y, const V* x, const V* values, const R* starts, const C* columns) {         \
    return multiply_rows<Values, Add, order_starts<Values, V, R>>(begin, end, y, x, values, starts, columns); \
  }
#define EXPORT(n, R, C, V)     \
  ROWS(, true, false, R, C, V) \
  ROWS(_plus, true, true, R, C, V) ROWS(_nomatval, false, false, R, C, V) ROWS(_nomatval_plus, false, true, R, C, V)
QBR_GRAPH_OF_TYPES(EXPORT, )

}  // namespace qbr::graph
