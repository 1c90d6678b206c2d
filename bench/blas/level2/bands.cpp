// Bands of so many diagonals whose elements fill so many kilobytes: inside the second-level cache, and far beyond all
// caches.
#include <vector>

#include "bench/ceiling.h"
#include "blas/level2/level2.h"

namespace qbr::level2 {
namespace {

template <class T>
void product(benchmark::State& state) {
  int diagonals = int(state.range(1)), n = int(state.range(2) * 1024 / diagonals / sizeof(T)), beside = diagonals / 2;
  std::vector<T> a(size_t(n) * diagonals, element<T>(1)), x(n, element<T>(1)), y(n);
  for (auto _ : state) {
    gbmv(view(state.range(0)), n, n, beside, diagonals - 1 - beside, element<T>(1), a.data(), diagonals,
         strided<const T>(x.data(), 1), element<T>(1), strided(y.data(), 1));
    benchmark::ClobberMemory();
  }
  bench::report_bytes(state, double(n) * diagonals * sizeof(T));
}
void sizes(benchmark::internal::Benchmark* b) {
  b->ArgNames({"op", "diagonals", "kB"})->ArgsProduct({{int(view::n), int(view::t)}, {9, 101}, {200, 128 << 10}});
}
#define MEASURE(p, T) BENCHMARK(product<T>)->Name("gbmv/" #p)->Apply(sizes);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::level2
