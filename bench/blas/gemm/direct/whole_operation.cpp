/*
 * Times the direct routines for products, symmetric products and triangular solves, for the
 * element types that `for_each_element` supplies. Initialising `added` registers the whole grid of
 * sides, views and sizes; operands are built outside the lambda given to `time`.
 */
#include "blas/gemm/direct/whole_operation.h"

#include "bench/measure.h"

namespace qbr::bench {
namespace {

const bool added = for_each_element([]<class T>(T one) {
  auto add_gemm = [=](int m, int n, int k, view v) {
    measure<T>(name("blas/%gemm/direct/", v, '/', m, 'x', n, 'x', k), multiply_adds<T>(m, n, k), [=](stopwatch& time) {
      const array<T> a(m * k, one), b(k * n, one);
      array<T> c(m * n);
      time([&] {
        // Without transposition A is m x k with leading dimension m; transposed it is stored k x
        // m.
        gemm::gemm_direct(v, view::n, m, n, k, one, a.data(), v == view::t ? k : m, b.data(), k, T{}, c.data(), m);
      });
    });
  };
  for (view v : {view::n, view::t})
    for (int n : {4, 7, 8, 12, 16, 40}) add_gemm(n, n, n, v);
  add_gemm(1000, 1, 100, view::n);
  add_gemm(5, 200, 200, view::t);
  add_gemm(1, 200, 200, view::t);

  for (side s : {side::left, side::right}) {
    for (int n : {3, 4, 5, 7, 9})
      measure<T>(name("blas/%symm/direct/", s, '/', n), multiply_adds<T>(n, n, n), [=](stopwatch& time) {
        const array<T> a(n * n, one), b(a);
        array<T> c(a);
        time([&] {
          gemm::symm_direct<T, false>(s, triangle::upper, n, n, one, a.data(), n, b.data(), n, T{}, c.data(), n);
        });
      });
    for (view v : {view::n, view::t})
      for (int order : {3, 7, 16, 80})
        for (int others : {8, 40}) {
          // `order` belongs to the triangle: 3 with 40 others gives 3 x 40 on the left, 40 x 3 on
          // the right.
          const int m = s == side::left ? order : others, n = s == side::left ? others : order;
          measure<T>(
              name("blas/%trsm/direct/", s, '/', v, '/', m, 'x', n), multiply_adds<T>(0.5, order, order, others),
              [=](stopwatch& time) {
                // Zeros are enough for an identity, as `true` below asks for an implied unit
                // diagonal; B keeps its ones through repeated solves.
                const array<T> a(order * order);
                array<T> b(m * n, one);
                time([&] { gemm::trsm_direct(s, triangle::lower, v, true, m, n, one, a.data(), order, b.data(), m); });
              });
        }
  }
});

}  // namespace
}  // namespace qbr::bench
