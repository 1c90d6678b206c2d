// Dot products, sums, norms and searches. Two vectors in the first-level cache allow half of the arithmetic.
#include <vector>

#include "bench/ceiling.h"
#include "blas/level1/level1.h"

namespace qbr::bench {
namespace {

template <class T>
void dot_in_cache(benchmark::State& state) {
  // The argument is the size of one vector in bytes: 8000 gives 2000 floats, 1000 doubles or 500
  // complex doubles.
  int n = int(state.range(0) / sizeof(T));
  std::vector<T> x(n), y(n);
  strided<const T> xs(x.data(), 1), ys(y.data(), 1);
  // Keeps the otherwise unused result alive, so that the compiler can't drop the call.
  for (auto _ : state) benchmark::DoNotOptimize(dotu(n, xs, ys));
  // A real step is one multiplication and one addition, a complex one four of each.
  report_operations<T>(state, (is_complex<T> ? 8.0 : 2.0) * n);
}
BENCHMARK(dot_in_cache<float>)->Arg(400)->Arg(8000);
BENCHMARK(dot_in_cache<double>)->Arg(400)->Arg(8000);
BENCHMARK(dot_in_cache<complex<float>>)->Arg(400)->Arg(8000);
BENCHMARK(dot_in_cache<complex<double>>)->Arg(400)->Arg(8000);

template <class T>
void dot_streaming(benchmark::State& state) {
  // 128 << 20 bytes for each vector are 33554432 floats, which still fits an int.
  int n = (128 << 20) / sizeof(T);
  std::vector<T> x(n), y(n);
  strided<const T> xs(x.data(), 1), ys(y.data(), 1);
  for (auto _ : state) benchmark::DoNotOptimize(dotu(n, xs, ys));
  // Both vectors are read and nothing is written, hence the factor two. Starting with 2.0 makes
  // the whole product a double.
  report_bytes(state, 2.0 * n * sizeof(T));
}
BENCHMARK(dot_streaming<float>);
BENCHMARK(dot_streaming<double>);
BENCHMARK(dot_streaming<complex<float>>);
BENCHMARK(dot_streaming<complex<double>>);

// Bytes a second against the copy from memory: the vector fits in the second-level cache.
template <class T>
void of_one_vector(benchmark::State& state, auto run) {
  // The same bytes for each type: 50000 floats or 25000 doubles.
  int n = 200000 / sizeof(T);
  std::vector<T> x(n);
  strided<const T> xs(x.data(), 1);
  for (auto _ : state) benchmark::DoNotOptimize(run(n, xs));
  report_bytes(state, double(n) * sizeof(T));
}
// Pastes the routine's name into the benchmark's, so that MEASURE(asum) defines and registers
// asum_in_cache. The lambda lets the argument x choose the element type when the routine is
// called.
#define MEASURE(name)                                                  \
  template <class T>                                                   \
  void name##_in_cache(benchmark::State& state) {                      \
    of_one_vector<T>(state, [](int n, auto x) { return name(n, x); }); \
  }                                                                    \
  BENCHMARK(name##_in_cache<float>);                                   \
  BENCHMARK(name##_in_cache<double>);                                  \
  BENCHMARK(name##_in_cache<complex<float>>);                          \
  BENCHMARK(name##_in_cache<complex<double>>);
MEASURE(asum)
MEASURE(nrm2)
MEASURE(iamax)

}  // namespace
}  // namespace qbr::bench
