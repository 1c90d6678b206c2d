#include <cmath>
#include <vector>

#include "bench/ceiling.h"
#include "blas/level2/level2.h"

namespace qbr::level2 {
namespace {

template <class T>
void triangular_product(benchmark::State& state) {
  int n = int(std::sqrt(state.range(2) * 1024.0 / sizeof(T)));
  std::vector<T> a(size_t(n) * n), x(n, element<T>(1));
  for (auto _ : state) {
    trmv(triangle(state.range(0)), view(state.range(1)), true, n, a.data(), n, strided(x.data(), 1));
    benchmark::ClobberMemory();
  }
  bench::report_bytes(state, double(n) * n / 2 * sizeof(T));
}
void sizes(benchmark::internal::Benchmark* b) {
  b->ArgNames({"lower", "op", "kB"})->ArgsProduct({{0, 1}, {int(view::n), int(view::t)}, {200, 128 << 10}});
}
BENCHMARK(triangular_product<float>)->Name("trmv/s")->Apply(sizes);
BENCHMARK(triangular_product<double>)->Name("trmv/d")->Apply(sizes);
BENCHMARK(triangular_product<complex<float>>)->Name("trmv/c")->Apply(sizes);
BENCHMARK(triangular_product<complex<double>>)->Name("trmv/z")->Apply(sizes);

}  // namespace
}  // namespace qbr::level2
