// Parts of rows with about as many entries each.
#include "graph/types.h"

namespace qbr::graph {
namespace {

// Part k gets the rows bounds[k] up to bounds[k + 1]. Many rows: halving finds each cut. Few: a walk, which cuts when
// the target is reached, not passed.
[[gnu::noinline]] int balance(i64 rows, i32 parts, places starts, i64* bounds, i64* empty_rows) {
  if (parts < 1) return 0;
  const int n = int(rows), first = starts[0];
  auto entries_before = [=](int i) { return int(unsigned(starts[i]) - unsigned(first)); };
  int total = entries_before(n), target = total / parts, cuts = 0;
  bounds[0] = 0;
  if (parts > 1 && 20ll * parts >= rows) {
    for (int i = 0, sum = 0; i < n && cuts < parts; ++i) {
      sum += starts.between(i);
      if (sum < target) continue;
      bounds[++cuts] = i;
      sum = starts.between(i);
      if (cuts < parts) target = (total - entries_before(i)) / (parts - cuts);
    }
    if (cuts) --cuts;  // the last cut is no bound: the rows behind it join the part before it
  } else {
    for (int base = 0, low = 1; cuts < parts - 1;) {
      int high = n + 1;
      while (low < high) {
        int middle = low + (high - low) / 2;
        if (entries_before(middle) - base > target) high = middle;
        else low = middle + 1;
      }
      bounds[++cuts] = low - 1;
      base = entries_before(low - 1);
      target = (total - base) / (parts - cuts);
    }
  }
  while (cuts < parts) bounds[++cuts] = rows;
  if (empty_rows) {
    int empty = 0;
    for (int i = 0; i < n; ++i) empty += !starts.between(i);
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
