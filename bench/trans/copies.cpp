/*
 * Times scaled copies, transposed copies in place and sums of two matrices, for the four element
 * types. The number of passes over a matrix links cost and data: 2 for one read and one written, 3
 * for a sum that reads two and writes a third. The lambdas share one signature and ignore the
 * pointers they do not need.
 */
#include "bench/measure.h"
#include "frame/public.h"

namespace qbr::bench {
namespace {

// Square matrices that the first cache holds, and others that exceed all caches
template <class T>
void add(const char* routine, const char* trans, int passes, auto run) {
  for (int n : {48, 5000})
    measure<T>(name("trans/%", routine, '/', trans, '/', n), elements<T, ceiling::copying>(passes, n, n),
               [=](stopwatch& time) {
                 // The elements are zeros, so the copy in place can double them in every repeat
                 // without overflow. y stays empty unless there are three passes.
                 array<T> a(n * n), b(a), y(passes == 3 ? n * n : 0);
                 time([&] { run(*trans, n, a.data(), b.data(), y.data()); });
               });
}

// The copies run with four operations, the other two routines with "t" alone. `op` belongs to the
// second matrix of the sum; the first goes in with 'N'.
#define MEASURE(p, T)                                                                                                  \
  for (const char* trans : {"n", "t", "r", "c"})                                                                       \
    add<T>("omatcopy", trans, 2,                                                                                       \
           [](char op, int n, T* a, T* b, T*) { qbr_trans_##p##omatcopy('C', op, n, n, element<T>(2), a, n, b, n); }); \
  add<T>("imatcopy", "t", 2,                                                                                           \
         [](char op, int n, T* a, T*, T*) { qbr_trans_##p##imatcopy('C', op, n, n, element<T>(2), a, n, n); });        \
  add<T>("omatadd", "t", 3, [](char op, int n, T* a, T* b, T* y) {                                                     \
    qbr_trans_##p##omatadd('C', 'N', op, n, n, element<T>(2), a, n, element<T>(1), b, n, y, n);                        \
  });
const bool added = [] {
  QBR_FOR_EACH_ELEMENT(MEASURE)
  return true;
}();

}  // namespace
}  // namespace qbr::bench
