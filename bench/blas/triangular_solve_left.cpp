/*
 * Registers timings of triangular solves from the left for real types, with small lower triangles
 * and 1 or 16 right sides.
 */
#include "blas/triangular_solve_left.h"

#include "bench/measure.h"

namespace qbr::bench {
namespace {

const bool added = for_each_real([]<class R>(R one) {
  for (view v : {view::n, view::t})
    for (int m : {10, 24, 100})
      for (int n : {1, 16})
        measure<R>(
            name("blas/%trsm/on_the_left/", v, '/', m, 'x', n), multiply_adds<R>(0.5, m, m, n), [=](stopwatch& time) {
              array<R> a(m * m), b(m * n, one);
              // The diagonal isn't declared as unit, so it must hold ones. The identity leaves b
              // unchanged for the next repetition.
              for (int i = 0; i < m; ++i) a[i + i * m] = 1;
              time([&] {
                triangular_solve_left<real_solve_steps<R>>(triangle::lower, v, false, m, n, a.data(), m, b.data(), m);
              });
            });
});

}  // namespace
}  // namespace qbr::bench
