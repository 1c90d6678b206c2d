// Searches and sorts lists of indices for callers.
#include "graph/sorted_lists.h"

#include "graph/sort.h"

namespace qbr::graph {
namespace {

// Returns 1 if the key is in the list and 0 if not; *position is written in both cases. The list
// must be sorted.
template <class C>
[[gnu::noinline]] int search(C key, C n, const C* list, C* position) {
  int p;
  // A zero or negative n means an empty list. A positive one has to fit in an int, as do the
  // counts of the sorts below.
  bool found = find(key, n > 0 ? int(n) : 0, list, p);
  *position = p;
  return found;
}

}  // namespace

// The sorts work in place. The variants with values carry each value along with its key, while
// those for keys alone pass no_values and a null pointer. sort1 returns 0 whatever happens; the
// others pass on what the routine called returns. R appears in the exported names only.
#define EXPORT(R, C, V)                                                                           \
  QBR_EXPORT int QBR_GRAPH_NAME(binary_search, R, C, V)(C key, C n, const C* list, C* position) { \
    return search(key, n, list, position);                                                        \
  }                                                                                               \
  QBR_EXPORT int QBR_GRAPH_NAME(sort1, R, C, V)(i64 n, C * keys) {                                \
    sort_distinct(int(n), pairs<C, no_values>{keys, nullptr});                                    \
    return 0;                                                                                     \
  }                                                                                               \
  QBR_EXPORT int QBR_GRAPH_NAME(sort2, R, C, V)(i64 n, C * keys, V * values) {                    \
    return sort(int(n), pairs<C, moved<V>>{keys, (moved<V>*)values});                             \
  }                                                                                               \
  QBR_EXPORT int QBR_GRAPH_NAME(insertion_sort1, R, C, V)(i64 n, C * keys) {                      \
    return insertion_sort(int(n), pairs<C, no_values>{keys, nullptr});                            \
  }                                                                                               \
  QBR_EXPORT int QBR_GRAPH_NAME(insertion_sort2, R, C, V)(i64 n, C * keys, V * values) {          \
    return insertion_sort(int(n), pairs<C, moved<V>>{keys, (moved<V>*)values});                   \
  }
QBR_GRAPH_OF_TYPES(EXPORT)

}  // namespace qbr::graph
