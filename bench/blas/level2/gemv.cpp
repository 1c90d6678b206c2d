/*
 * Times gemv on square matrices of ones for four element types, three views and two sizes. The
 * result is the matrix's bytes for each second as a share of the streaming ceiling.
 */
#include "bench/ceiling.h"
#include "blas/level2/level2.h"

#include <cmath>
#include <vector>

namespace qbr::level2 {
namespace {

// Square matrices of so many kilobytes: inside the second-level cache, and far beyond all caches.
template <class T>
void product(benchmark::State& state) {
  view op = view(state.range(0));
  // 200 kB of doubles give sqrt(204800 / 8) = 160 rows.
  int n = int(std::sqrt(state.range(1) * 1024.0 / sizeof(T)));
  std::vector<T> a(size_t(n) * n, element<T>(1)), x(n, element<T>(1)), y(n);
  for (auto _ : state) {
    // With a factor of one for y, a call has to read y as well as write it.
    gemv(op, n, n, element<T>(1), a.data(), n, strided<const T>(x.data(), 1), element<T>(1), strided(y.data(), 1));
    benchmark::ClobberMemory();
  }
  // The vectors are left out: at n = 160 they add 320 elements to 25600.
  bench::report_bytes(state, double(n) * n * sizeof(T));
}
void sizes(benchmark::internal::Benchmark* b) {
  b->ArgNames({"op", "kB"});
  for (int kilobytes : {200, 128 << 10})
    for (view op : {view::n, view::t, view::c}) b->Args({int(op), kilobytes});
}
BENCHMARK(product<float>)->Name("gemv/s")->Apply(sizes);
BENCHMARK(product<double>)->Name("gemv/d")->Apply(sizes);
BENCHMARK(product<complex<float>>)->Name("gemv/c")->Apply(sizes);
BENCHMARK(product<complex<double>>)->Name("gemv/z")->Apply(sizes);

}  // namespace
}  // namespace qbr::level2
