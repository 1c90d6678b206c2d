/*
 * Times gem2v, which takes one matrix and yields two result vectors, within the second-level cache
 * and far beyond the caches.
 */
#include <cmath>
#include <vector>

#include "bench/ceiling.h"
#include "blas/level2/level2.h"

namespace qbr::level2 {
namespace {

template <class T>
void two_products(benchmark::State& state) {
  // 128 << 10 kB of doubles give n = 4096.
  int n = int(std::sqrt(state.range(0) * 1024.0 / sizeof(T)));
  std::vector<T> a(size_t(n) * n, element<T>(1)), x(n, element<T>(1)), y1(n), y2(n);
  strided<const T> xs(x.data(), 1);
  for (auto _ : state) {
    // One vector can serve as both inputs, as it is only read; the results need storage of their
    // own.
    gem2v(n, n, element<T>(1), a.data(), n, xs, xs, element<T>(1), strided(y1.data(), 1), strided(y2.data(), 1));
    benchmark::ClobberMemory();
  }
  // Counts the matrix once for both results.
  bench::report_bytes(state, double(n) * n * sizeof(T));
}
BENCHMARK(two_products<float>)->Name("gem2v/s")->ArgName("kB")->Arg(200)->Arg(128 << 10);
BENCHMARK(two_products<double>)->Name("gem2v/d")->ArgName("kB")->Arg(200)->Arg(128 << 10);
BENCHMARK(two_products<complex<float>>)->Name("gem2v/c")->ArgName("kB")->Arg(200)->Arg(128 << 10);
BENCHMARK(two_products<complex<double>>)->Name("gem2v/z")->ArgName("kB")->Arg(200)->Arg(128 << 10);

}  // namespace
}  // namespace qbr::level2
