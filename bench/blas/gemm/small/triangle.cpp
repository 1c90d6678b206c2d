/*
 * Times the small triangular product and solve on both sides, for few and for many lines, with a
 * lower triangle that is the identity.
 */
#include "blas/gemm/small/triangle.h"

#include "bench/measure.h"

namespace qbr::bench {
namespace {

const bool added = for_each_element([]<class T>(T one) {
  for (side s : {side::left, side::right})
    for (int order : {2, 4, 7, 10, 24})
      for (int others : {10, 200}) {
        const int m = s == side::left ? order : others, n = s == side::left ? others : order;
        auto add = [=](const char* routine, auto run) {
          // The triangle counts with its diagonal: 10 entries for order 4, so 100 multiply-adds
          // with 10 others.
          measure<T>(name("blas/%", routine, "/small/", s, '/', m, 'x', n),
                     multiply_adds<T>(0.5, order, order + 1, others), [=](stopwatch& time) {
                       array<T> a(order * order), b(m * n, one);
                       // The `false` below asks for the stored diagonal, so it must hold ones:
                       // with zeros the solve would divide by zero.
                       for (int i = 0; i < order; ++i) a[i * (order + 1)] = one;
                       time([&] { run(s, triangle::lower, view::n, false, m, n, one, a.data(), order, b.data(), m); });
                     });
        };
        add("trmm", gemm::trmm_small<T>);
        add("trsm", gemm::trsm_small<T>);
      }
});

}  // namespace
}  // namespace qbr::bench
