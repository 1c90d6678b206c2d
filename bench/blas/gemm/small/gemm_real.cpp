/*
 * Times the small real product over square orders in both views, then over long shapes with few
 * columns or few rows and two larger ones.
 */
#include "blas/gemm/small/gemm_real.h"

#include "bench/measure.h"

namespace qbr::bench {
namespace {

const bool added = for_each_real([]<class R>(R one) {
  auto add = [=](int m, int n, int k, view v) {
    measure<R>(name("blas/%gemm/small/", v, '/', m, 'x', n, 'x', k), multiply_adds<R>(m, n, k), [=](stopwatch& time) {
      const array<R> a(m * k, one), b(k * n, one);
      array<R> c(m * n);
      time([&] {
        // A is stored k x m when transposed, so its leading dimension follows the view.
        gemm::small_real_gemm(v, view::n, m, n, k, one, a.data(), v == view::t ? k : m, b.data(), k, R(0), c.data(), m);
      });
    });
  };
  for (view v : {view::n, view::t})
    for (int n : {4, 7, 8, 10, 16, 64}) add(n, n, n, v);
  // The count of columns alone varies here, the count of rows in the next line.
  for (int columns : {1, 2, 3, 4, 7, 20}) add(2000, columns, 200, view::n);
  for (int rows : {1, 2, 3, 4}) add(rows, 1000, 256, view::n);
  add(64, 1000, 256, view::n);
  add(50, 1000, 200, view::t);
});

}  // namespace
}  // namespace qbr::bench
