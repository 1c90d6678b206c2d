// y := A * x by rows over any and times: one entry of a row stands for it, the first. A row without entries gets 0,
// which says that there is none.
#include "graph/values.h"

namespace qbr::graph {
namespace {

template <bool Values, class T, class V>
[[gnu::noinline]] int take_first(i64 begin, i64 end, T* y, const V* x, const V* values, places starts, places columns) {
  return for_each_line(begin, end, starts, [=](int k, int e, int count) {
    if (!count) y[k] = 0;
    else if constexpr (Values) y[k] = as<T>(times(values[e], x[columns[e]]));
    else y[k] = as<T>(x[columns[e]]);
  });
}

}  // namespace

#define ROWS(T, Values, suffix, R, C, V)                                                           \
  QBR_EXPORT int QBR_GRAPH_NAME(mxv_any_times_##T##suffix, R, C, V)(                               \
      i64 begin, i64 end, T * y, const V* x, const V* values, const R* starts, const C* columns) { \
    return take_first<Values>(begin, end, y, x, values, starts, columns);                          \
  }
#define EXPORT(R, C, V)                 \
  ROWS(fp32, true, , R, C, V)           \
  ROWS(fp32, false, _nomatval, R, C, V) \
  ROWS(i32, true, , R, C, V)            \
  ROWS(i32, false, _nomatval, R, C, V)
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
