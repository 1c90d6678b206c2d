// Transforms of lines. Operations are counted as 5*n*log2(n) for complex numbers and half of that for real ones.
#include "dft/engine/plan.h"

#include <cmath>
#include <vector>

#include "bench/ceiling.h"

namespace qbr::bench {
namespace {

using dft::forward, dft::packing;

// Data and plan for one line of n elements, shared by the benchmarks below.
template <class R>
struct lines {
  int n;
  std::vector<complex<R>> x, y;
  dft::line<R> plan;

  // The n + 1 elements also hold the result of a real transform, which has n / 2 + 1 complex
  // numbers.
  explicit lines(benchmark::State& state) : n(int(state.range(0))), x(n + 1, {R(0.5), R(-0.25)}), y(n + 1) {
    // After SkipWithError the caller's loop makes no iterations, so a plan that failed is never
    // run.
    if (!plan.plan(n)) state.SkipWithError("no memory");
  }
};

template <class R>
void complex_line(benchmark::State& state) {
  lines<R> l(state);
  for (auto _ : state) l.plan.run(forward, l.x.data(), l.y.data());
  // At n = 1024 this is 5 * 1024 * 10 = 51200 operations.
  report_operations<R>(state, 5 * l.n * std::log2(l.n));
}
template <class R>
void real_line(benchmark::State& state) {
  lines<R> l(state);
  for (auto _ : state) l.plan.run_real(&l.x[0].re, &l.y[0].re, packing::complex_values);
  report_operations<R>(state, 2.5 * l.n * std::log2(l.n));
}
template <class R>
void plan_of_line(benchmark::State& state) {
  lines<R> l(state);
  // The constructor has already made a plan, so each iteration plans again on the same object.
  for (auto _ : state) l.plan.plan(l.n);
}

// Columns of a square.
template <class R>
void columns(benchmark::State& state) {
  const int n = int(state.range(0));
  std::vector<complex<R>> x(n * n, {R(0.5), R(-0.25)}), y(n * n);
  dft::line<R> plan;
  if (!plan.plan(n, dft::complex_forward | dft::many_lines)) state.SkipWithError("no memory");
  // Steps are counted in R, as real and imaginary parts alternate: at n = 16, 32 leads to the next
  // row and 2 to the next column.
  for (auto _ : state) plan.run(forward, n, {&x[0].re, &x[0].im, 2 * n, 2}, {&y[0].re, &y[0].im, 2 * n, 2});
  // n lines of n elements each; 5.0 comes first so that the product is computed in double.
  report_operations<R>(state, 5.0 * n * n * std::log2(n));
}
BENCHMARK(columns<double>)->Arg(16)->Arg(64)->Arg(100)->Arg(512);
BENCHMARK(columns<float>)->Arg(16)->Arg(64)->Arg(100)->Arg(512);

void lengths(benchmark::internal::Benchmark* b) {
  // 31 and 1009 are primes, which can't be split into smaller factors like the powers of two and
  // ten beside them.
  for (int n : {4, 8, 16, 31, 64, 100, 256, 1000, 1009, 1024, 4096, 10000, 65536, 1 << 20}) b->Arg(n);
}
BENCHMARK(complex_line<double>)->Apply(lengths);
BENCHMARK(complex_line<float>)->Apply(lengths);
BENCHMARK(real_line<double>)->Apply(lengths);
BENCHMARK(real_line<float>)->Apply(lengths);
BENCHMARK(plan_of_line<double>)->Apply(lengths);

}  // namespace
}  // namespace qbr::bench
