#include <cmath>
#include <vector>

#include "bench/ceiling.h"
#include "blas/level2/level2.h"

namespace qbr::level2 {
namespace {

template <class T>
void hermitian_product(benchmark::State& state) {
  int n = int(std::sqrt(state.range(1) * 1024.0 / sizeof(T)));
  std::vector<T> a(size_t(n) * n, element<T>(1)), x(n, element<T>(1)), y(n);
  for (auto _ : state) {
    auto multiply = [&] {
      if constexpr (is_complex<T>) return hemv<T>;
      else return symv<T>;
    }();
    multiply(triangle(state.range(0)), n, element<T>(1), a.data(), n, strided<const T>(x.data(), 1), element<T>(1),
             strided(y.data(), 1));
    benchmark::ClobberMemory();
  }
  bench::report_bytes(state, double(n) * n / 2 * sizeof(T));
}
void sizes(benchmark::internal::Benchmark* b) {
  b->ArgNames({"lower", "kB"})->ArgsProduct({{0, 1}, {200, 128 << 10}});
}
BENCHMARK(hermitian_product<float>)->Name("symv/s")->Apply(sizes);
BENCHMARK(hermitian_product<double>)->Name("symv/d")->Apply(sizes);
BENCHMARK(hermitian_product<complex<float>>)->Name("hemv/c")->Apply(sizes);
BENCHMARK(hermitian_product<complex<double>>)->Name("hemv/z")->Apply(sizes);

}  // namespace
}  // namespace qbr::level2
