/*
 * Times the complex product of small depth for square results of order 3 to 10, with A plain or
 * transposed.
 */
#include "blas/gemm/small/short_depth.h"

#include "bench/measure.h"

namespace qbr::bench {
namespace {

const bool added = for_each_complex([]<class T>(T) {
  for (view v : {view::n, view::t})
    for (int m : {3, 4, 8, 10})
      for (int k : {2, 4, 10})
        measure<T>(name("blas/%gemm/short_depth/", v, '/', m, 'x', m, 'x', k), multiply_adds<T>(m, m, k),
                   [=](stopwatch& time) {
                     // Ten by ten is the largest size, at leading dimension 10. A call adds i * (1
                     // + i) * (1 - i) * k = 2ki to an entry of C: 8i for k = 4.
                     const array<T> a(100, T{1, 1}), b(100, T{1, -1});
                     array<T> c(100);
                     time([&] {
                       gemm::gemm_short_depth<T>(v, view::n, m, m, k, T{0, 1}, a.data(), 10, b.data(), 10, T{1, 0},
                                                 c.data(), 10);
                     });
                   });
});

}  // namespace
}  // namespace qbr::bench
