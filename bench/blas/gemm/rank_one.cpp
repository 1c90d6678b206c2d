/*
 * Times a rank-one update of a square matrix, with x contiguous or strided and y contiguous.
 */
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"

namespace qbr::bench {
namespace {

QBR_BY_ELEMENT(gemmger, qbr_blas_avx2_x, gemmger)

const bool added = for_each_element([]<class T>(T factor) {
  for (int n : {50, 4000})
    for (int step : {1, 3})
      measure<T>(name("blas/%gemmger/", n, "/step_", step), elements<T>(n, n), [=](stopwatch& time) {
        const int one = 1;
        // x needs room for its stride: n = 50 at step 3 reads up to element 147, within 150.
        const array<T> x(n * step, factor), y(n, factor);
        array<T> c(n * n);
        time([&] { gemmger<T>("N", "N", &n, &n, &factor, x.data(), &step, y.data(), &one, &factor, c.data(), &n); });
      });
});

}  // namespace
}  // namespace qbr::bench
