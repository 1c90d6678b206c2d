// y := A * x by columns: each entry acts on its row of y.
#include "graph/semirings.h"

namespace qbr::graph {
namespace {

// Scatters column k, scaled by x[k], over the rows its entries name. y is updated in place and not
// reset here, so the caller must fill it with the start of S first. Different columns may hit the
// same row, so concurrent calls on one y would lose updates; each thread needs its own.
template <class S, bool Values, class T, class V>
[[gnu::noinline]] int multiply_columns(i64 begin, i64 end, T* y, const V* x, const V* values, places starts,
                                       places rows) {
  return for_each_line(begin, end, starts, [=](int k, int e, int count) {
    V xk = x[k];
    for (int j = e; j < e + count; ++j) {
      T& target = y[rows[j]];
      // With integers, x[k] = 3 and an entry 2 turn a target of 10 into 16 under plus_times and
      // into 5 under min_plus.
      if constexpr (Values) target = S::add(target, xk, values[j]);
      else target = S::add(target, xk);
    }
  });
}

}  // namespace

#define COLUMNS(S, T, suffix, Values, R, C, V)                                                                         \
  QBR_EXPORT int QBR_GRAPH_NAME(mxv_csc_##S##_##T##suffix, R, C, V)(i64 begin, i64 end, T * y, const V* x,             \
                                                                    const V* values, const R* starts, const C* rows) { \
    return multiply_columns<S, Values>(begin, end, y, x, values, starts, rows);                                        \
  }
#define SEMIRING(S, T, R, C, V) COLUMNS(S, T, , true, R, C, V) COLUMNS(S, T, _nomatval, false, R, C, V)
#define EXPORT(R, C, V)               \
  SEMIRING(plus_times, fp32, R, C, V) \
  SEMIRING(plus_times, i32, R, C, V)  \
  SEMIRING(min_plus, i32, R, C, V)    \
  SEMIRING(any_times, fp32, R, C, V)  \
  SEMIRING(any_times, i32, R, C, V)
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
