/*
 * Registers timings of axpy, dot, asum, nrm2 and iamax at two lengths for each element type. A
 * shared lambda allocates two vectors for each of them and passes them as strided views.
 */
#include "bench/measure.h"
#include "blas/level1/level1.h"

namespace qbr::bench {
namespace {

// Vectors that lie in the first-level cache, and far beyond all caches
const bool added = for_each_element([]<class T>(T one) {
  for (int n : {1000, 10000000}) {
    auto add = [=](const char* routine, int vectors, auto run) {
      measure<T>(name("blas/%", routine, '/', n), elements<T>(vectors, n), [=](stopwatch& time) {
        array<T> x(n), y(n);
        time([&] { run(strided<const T>(x.data(), 1), strided(y.data(), 1)); });
      });
    };
    // The 2 is the number of vectors that count in the cost; routines that read x alone pass 1 and
    // ignore y.
    add("axpy", 2, [=](auto x, auto y) { axpy(n, one, x, y); });
    add("dot", 2, [=](auto x, auto y) { dotu<T>(n, x, y); });
    add("asum", 1, [=](auto x, auto) { asum(n, x); });
    add("nrm2", 1, [=](auto x, auto) { nrm2(n, x); });
    add("iamax", 1, [=](auto x, auto) { iamax(n, x); });
  }
});

}  // namespace
}  // namespace qbr::bench
