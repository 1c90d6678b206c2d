#include "blas/gemm/level3.h"

#include "bench/measure.h"

namespace qbr::bench {
namespace {

const bool added = for_each_element([]<class T>(T one) {
  for (int n : {64, 250, 1000}) {
    auto add = [&](const std::string& kind, cost c, auto run) {
      measure<T>(name("blas/%", kind, '/', n), c, [=](stopwatch& time) {
        const array<T> a(n * n, one), b(a);
        array<T> c(n * n);
        time([&] { run(a.data(), b.data(), c.data()); });
      });
    };
    add("gemm", multiply_adds<T>(n, n, n),
        [=](auto a, auto b, auto c) { gemm::gemm(view::n, view::n, n, n, n, one, a, n, b, n, T{}, c, n); });
    for (side s : {side::left, side::right})
      add(name("symm/", s), multiply_adds<T>(n, n, n),
          [=](auto a, auto b, auto c) { gemm::symm(s, triangle::lower, n, n, one, a, n, b, n, T{}, c, n); });
    add("syrk", multiply_adds<T>(0.5, n, n, n + 1),
        [=](auto a, auto, auto c) { gemm::syrk(triangle::lower, view::n, n, n, one, a, n, T{}, c, n); });
    add("syr2k", multiply_adds<T>(n, n, n + 1),
        [=](auto a, auto b, auto c) { gemm::syr2k(triangle::lower, view::n, n, n, one, a, n, b, n, T{}, c, n); });
  }

  // The triangle is the identity: the numbers on its other side stay what they are.
  for (side s : {side::left, side::right})
    for (auto [order, others] : {std::pair{64, 1000}, {107, 1000}, {1000, 1000}, {500, 1}, {500, 4}}) {
      const int m = s == side::left ? order : others, n = s == side::left ? others : order;
      auto add = [&](const char* routine, auto run) {
        measure<T>(name("blas/%", routine, '/', s, '/', m, 'x', n), multiply_adds<T>(0.5, order, order, others),
                   [=](stopwatch& time) {
                     array<T> a(order * order), b(m * n, one);
                     for (int i = 0; i < order; ++i) a[i * (order + 1)] = one;
                     time([&] { run(s, triangle::lower, view::n, false, m, n, one, a.data(), order, b.data(), m); });
                   });
      };
      add("trmm", gemm::trmm<T>);
      add("trsm", gemm::trsm<T>);
    }
});

}  // namespace
}  // namespace qbr::bench
