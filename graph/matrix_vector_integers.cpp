// y := A * x by rows into integers, over plus and times or min and plus. One entry at a time: the time goes into
// fetching x, and vectors are slower below some sixty entries in a row.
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

}  // namespace

#define ROWS(S, Values, Join, suffix, R, C, V)                                                                        \
  QBR_EXPORT int QBR_GRAPH_NAME(mxv_##S##_i32##suffix, R, C, V)(i64 begin, i64 end, i32 * y, const V* x,              \
                                                                const V* values, const R* starts, const C* columns) { \
    return multiply_rows<S, Values, Join>(begin, end, y, x, values, starts, columns);                                 \
  }
#define EXPORT(R, C, V)                              \
  ROWS(plus_times, true, false, , R, C, V)           \
  ROWS(plus_times, false, false, _nomatval, R, C, V) \
  ROWS(min_plus, true, false, , R, C, V)             \
  ROWS(min_plus, true, true, _min, R, C, V)          \
  ROWS(min_plus, false, false, _nomatval, R, C, V)   \
  ROWS(min_plus, false, true, _nomatval_min, R, C, V)
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
