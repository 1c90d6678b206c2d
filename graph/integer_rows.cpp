// y := A * x by rows into integers, over plus and times, min and plus, any and times. One entry at a time: the time
// goes into fetching x, and vectors are slower below some sixty entries in a row.
#include "graph/semirings.h"

namespace qbr::graph {
namespace {

template <class S, bool Values, bool Join, class V>
[[gnu::noinline]] int multiply_rows(i64 begin, i64 end, i32* y, const V* x, const V* values, places starts,
                                    places columns) {
  return for_each_line(begin, end, starts, [=](int k, int e, int count) {
    i32 result = S::none;
    for (int i = e; i < e + count; ++i) {
      if constexpr (Values) result = S::add(result, x[columns[i]], values[i]);
      else result = S::add(result, x[columns[i]]);
    }
    y[k] = Join ? S::add(y[k], result) : result;
  });
}

// One entry of a row stands for it: its first. A row without entries gets 0, which says that there is none.
template <bool Values, class T, class V>
[[gnu::noinline]] int take_first(i64 begin, i64 end, T* y, const V* x, const V* values, places starts, places columns) {
  return for_each_line(begin, end, starts, [=](int k, int e, int count) {
    if (!count) y[k] = 0;
    else if constexpr (Values) y[k] = as<T>(times(values[e], x[columns[e]]));
    else y[k] = as<T>(x[columns[e]]);
  });
}

}  // namespace

#define ROWS(call, T, name, R, C, V)                                                                   \
  QBR_EXPORT int QBR_GRAPH_NAME(name, R, C, V)(i64 begin, i64 end, T * y, const V* x, const V* values, \
                                               const R* starts, const C* columns) {                    \
    return call(begin, end, y, x, values, starts, columns);                                            \
  }
#define EXPORT(R, C, V)                                                                      \
  ROWS((multiply_rows<plus_times, true, false>), i32, mxv_plus_times_i32, R, C, V)           \
  ROWS((multiply_rows<plus_times, false, false>), i32, mxv_plus_times_i32_nomatval, R, C, V) \
  ROWS((multiply_rows<min_plus, true, false>), i32, mxv_min_plus_i32, R, C, V)               \
  ROWS((multiply_rows<min_plus, true, true>), i32, mxv_min_plus_i32_min, R, C, V)            \
  ROWS((multiply_rows<min_plus, false, false>), i32, mxv_min_plus_i32_nomatval, R, C, V)     \
  ROWS((multiply_rows<min_plus, false, true>), i32, mxv_min_plus_i32_nomatval_min, R, C, V)  \
  ROWS(take_first<true>, fp32, mxv_any_times_fp32, R, C, V)                                  \
  ROWS(take_first<false>, fp32, mxv_any_times_fp32_nomatval, R, C, V)                        \
  ROWS(take_first<true>, i32, mxv_any_times_i32, R, C, V)                                    \
  ROWS(take_first<false>, i32, mxv_any_times_i32_nomatval, R, C, V)
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
