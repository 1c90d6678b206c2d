// With both vectors in the first-level cache, two loads and a store a step allow half of the arithmetic.
#include <vector>

#include "bench/ceiling.h"
#include "blas/level1/level1.h"

namespace qbr::bench {
namespace {

template <class T>
void axpy_in_cache(benchmark::State& state) {
  // Bytes of one vector, so 400 gives 100 floats or 50 doubles.
  int n = int(state.range(0) / sizeof(T));
  std::vector<T> x(n), y(n);
  for (auto _ : state) {
    // x holds zeros, so y keeps its values however many iterations run.
    axpy(n, element<T>(0.5), strided<const T>(x.data(), 1), strided(y.data(), 1));
    // The result lies in memory: this makes the compiler assume that y is read, so the stores must
    // happen.
    benchmark::ClobberMemory();
  }
  report_operations<T>(state, (is_complex<T> ? 8.0 : 2.0) * n);
}
BENCHMARK(axpy_in_cache<float>)->Arg(400)->Arg(8000);
BENCHMARK(axpy_in_cache<double>)->Arg(400)->Arg(8000);
BENCHMARK(axpy_in_cache<complex<float>>)->Arg(400)->Arg(8000);
BENCHMARK(axpy_in_cache<complex<double>>)->Arg(400)->Arg(8000);

template <class T>
void axpy_streaming(benchmark::State& state) {
  int n = (128 << 20) / sizeof(T);
  std::vector<T> x(n), y(n);
  for (auto _ : state) axpy(n, element<T>(0.5), strided<const T>(x.data(), 1), strided(y.data(), 1));
  // Three streams, x read, y read and y written: 3 * 128 MiB for each iteration.
  report_bytes(state, 3.0 * n * sizeof(T));
}
BENCHMARK(axpy_streaming<float>);
BENCHMARK(axpy_streaming<double>);
BENCHMARK(axpy_streaming<complex<float>>);
BENCHMARK(axpy_streaming<complex<double>>);

}  // namespace
}  // namespace qbr::bench
