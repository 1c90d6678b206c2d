// Transforms of lines without a descriptor. An FFT of n complex numbers counts as 5 n log2(n) operations.
#include "dft/engine/plan.h"

#include <cmath>

#include "bench/measure.h"

namespace qbr::bench {
namespace {

using dft::forward, dft::packing;

// Single lines share one lambda, which prepares the plan before the timer starts; columns of a
// square are registered apart, as they need a plan with other flags.
const bool added = for_each_real([]<class R>(R) {
  for (int n : {4, 8, 16, 31, 64, 100, 256, 1000, 1009, 1024, 4096, 10000, 65536, 1 << 20}) {
    auto add = [=](const char* what, cost c, auto run) {
      measure<R>(name("dft/", what, "/%/", n), c, [=](stopwatch& time) {
        // Transforms write to y and leave x alone, so each repetition sees the same input.
        array<complex<R>> x(n + 1, {R(0.5), R(-0.25)}), y(n + 1);
        dft::plan<R> plan;
        plan.prepare(n);
        time([&] { run(plan, x.data(), y.data()); });
      });
    };
    // A multiply-add counts as two operations, so 2.5 stands for the usual 5: 25600 multiply-adds
    // at n = 1024.
    add("line/complex", multiply_adds<R>(2.5, n, std::log2(n)),
        [](auto& plan, auto* x, auto* y) { plan.run(forward, x, y); });
    add("line/real", multiply_adds<R>(1.25, n, std::log2(n)),
        [](auto& plan, auto* x, auto* y) { plan.run_real(&x->re, &y->re, packing::ccs); });
    // Planning has no agreed number of operations, so only its time is given. The plan is prepared
    // anew on an object that already has one.
    add("line/plan", time_only, [=](auto& plan, auto*, auto*) { plan.prepare(n); });
  }
  for (int n : {16, 64, 100, 512})
    measure<R>(name("dft/line/columns/%/", n, 'x', n), multiply_adds<R>(2.5, n, n, std::log2(n)), [=](stopwatch& time) {
      array<complex<R>> x(n * n, {R(0.5), R(-0.25)}), y(n * n);
      dft::plan<R> plan;
      plan.prepare(n, dft::complex_forward | dft::many_lines);
      time([&] { plan.run(forward, n, {&x[0].re, &x[0].im, 2 * n, 2}, {&y[0].re, &y[0].im, 2 * n, 2}); });
    });
});

}  // namespace
}  // namespace qbr::bench
