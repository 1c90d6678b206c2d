/*
 * Times the matrix-matrix routines of the public BLAS interface, which takes sizes and scalars by
 * address. One loop covers the products and symmetric updates on square matrices, a second one the
 * triangular product and solve on both sides. In both, a local `add` builds the operands and
 * receives the routine to run.
 */
#include "bench/measure.h"
#include "frame/public.h"

namespace qbr::bench {
namespace {

QBR_BY_ELEMENT(gemm, qbr_blas_, gemm)
QBR_BY_ELEMENT(symm, qbr_blas_, symm)
QBR_BY_ELEMENT(syrk, qbr_blas_, syrk)
QBR_BY_ELEMENT(syr2k, qbr_blas_, syr2k)
QBR_BY_ELEMENT(trmm, qbr_blas_, trmm)
QBR_BY_ELEMENT(trsm, qbr_blas_, trsm)

const bool added = for_each_element([]<class T>(T one) {
  for (int n : {64, 250, 1000}) {
    auto add = [&](const std::string& kind, cost c, auto run) {
      // The body captures by copy, so it holds its own `n` and `run` and does not depend on the
      // loop variables.
      measure<T>(name("blas/%", kind, '/', n), c, [=](stopwatch& time) {
        const array<T> a(n * n, one), b(a);
        array<T> c(n * n);
        const T zero{};
        time([&] { run(a.data(), b.data(), c.data(), &zero); });
      });
    };
    add("gemm", multiply_adds<T>(n, n, n),
        [=](auto a, auto b, auto c, auto zero) { gemm<T>("N", "N", &n, &n, &n, &one, a, &n, b, &n, zero, c, &n); });
    // BLAS goes by the first letter, so the word serves both as argument and as part of the name.
    for (const char* side : {"left", "right"})
      add(name("symm/", side), multiply_adds<T>(n, n, n),
          [=](auto a, auto b, auto c, auto zero) { symm<T>(side, "L", &n, &n, &one, a, &n, b, &n, zero, c, &n); });
    // One triangle with its diagonal has n * (n + 1) / 2 entries of n multiply-adds each; `syr2k`
    // below forms two products and needs twice that.
    add("syrk", multiply_adds<T>(0.5, n, n, n + 1),
        [=](auto a, auto, auto c, auto zero) { syrk<T>("L", "N", &n, &n, &one, a, &n, zero, c, &n); });
    add("syr2k", multiply_adds<T>(n, n, n + 1),
        [=](auto a, auto b, auto c, auto zero) { syr2k<T>("L", "N", &n, &n, &one, a, &n, b, &n, zero, c, &n); });
  }

  // The triangle is the identity: the numbers on its other side stay what they are.
  for (side s : {side::left, side::right})
    for (auto [order, others] : {std::pair{64, 1000}, {107, 1000}, {1000, 1000}, {500, 1}, {500, 4}}) {
      const int m = s == side::left ? order : others, n = s == side::left ? others : order;
      auto add = [&](const char* routine, auto run) {
        measure<T>(name("blas/%", routine, '/', s, '/', m, 'x', n), multiply_adds<T>(0.5, order, order, others),
                   [=](stopwatch& time) {
                     array<T> a(order * order), b(m * n, one);
                     // Steps of order + 1 walk the diagonal: 0, 65, 130 for order 64. The last "N"
                     // below declares a non-unit diagonal, so these ones have to be stored.
                     for (int i = 0; i < order; ++i) a[i * (order + 1)] = one;
                     const char* const letter = s == side::left ? "L" : "R";
                     time([&] { run(letter, "L", "N", "N", &m, &n, &one, a.data(), &order, b.data(), &m); });
                   });
      };
      // Both routines share one argument list, so the same `add` serves them.
      add("trmm", trmm<T>);
      add("trsm", trsm<T>);
    }
});

}  // namespace
}  // namespace qbr::bench
