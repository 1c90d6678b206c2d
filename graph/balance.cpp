// Parts of rows with about as many entries each.
#include "graph/types.h"

namespace qbr::graph {
namespace {

// Part k gets the rows bounds[k] up to bounds[k + 1]. Many rows: halving finds each cut. Few: a walk, which cuts when
// the target is reached, not passed. Sums have the type of the starts, which may count more than memory holds: the
// multiplications of each row, for one.
template <class R>
[[gnu::noinline]] int balance(i64 rows, i32 parts, const R* starts, i64* bounds, i64* empty_rows) {
  if (parts < 1) return 0;
  using U = std::make_unsigned_t<R>;
  auto between = [=](int i, int j) { return R(U(starts[j]) - U(starts[i])); };
  const int n = int(rows);
  int cuts = 0;
  R target = between(0, n) / parts;
  bounds[0] = 0;
  if (parts > 1 && 20ll * parts >= rows) {
    R sum = 0;
    for (int i = 0; i < n && cuts < parts; ++i) {
      sum += between(i, i + 1);
      if (sum < target) continue;
      bounds[++cuts] = i;
      sum = between(i, i + 1);
      if (cuts < parts) target = between(i, n) / (parts - cuts);
    }
    if (cuts) --cuts;  // the last cut is no bound: the rows behind it join the part before it
  } else {
    for (int base = 0, low = 1; cuts < parts - 1; base = low - 1) {
      int high = n + 1;
      while (low < high) {
        int middle = low + (high - low) / 2;
        if (between(base, middle) > target) high = middle;
        else low = middle + 1;
      }
      bounds[++cuts] = low - 1;
      target = between(low - 1, n) / (parts - cuts);
    }
  }
  while (cuts < parts) bounds[++cuts] = rows;
  if (empty_rows) {
    int empty = 0;
    for (int i = 0; i < n; ++i) empty += !between(i, i + 1);
    *empty_rows = empty;
  }
  return 0;
}

}  // namespace

#define EXPORT(R, C, V)                                                                                             \
  QBR_EXPORT int QBR_GRAPH_NAME(compute_work_balancing, R, C, V)(i64 rows, i32 parts, const R* starts, i64* bounds, \
                                                                 i64* empty) {                                      \
    return balance(rows, parts, starts, bounds, empty);                                                             \
  }
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
