#include <cmath>
#include <vector>

#include "bench/ceiling.h"
#include "blas/level2/level2.h"

namespace qbr::level2 {
namespace {

// A unit triangle of zeros leaves the vector as it is.
template <class T, bool Solve>
void run(benchmark::State& state) {
  int n = int(std::sqrt(state.range(2) * 1024.0 / sizeof(T)));
  std::vector<T> a(size_t(n) * n), x(n, element<T>(1));
  auto work = Solve ? trsv<T> : trmv<T>;
  for (auto _ : state) {
    work(triangle(state.range(0)), view(state.range(1)), true, n, a.data(), n, strided(x.data(), 1));
    benchmark::ClobberMemory();
  }
  bench::report_bytes(state, double(n) * n / 2 * sizeof(T));
}
void sizes(benchmark::internal::Benchmark* b) {
  b->ArgNames({"lower", "op", "kB"})->ArgsProduct({{0, 1}, {int(view::n), int(view::t)}, {200, 128 << 10}});
}
#define MEASURE(p, T)                                       \
  BENCHMARK(run<T, false>)->Name("trmv/" #p)->Apply(sizes); \
  BENCHMARK(run<T, true>)->Name("trsv/" #p)->Apply(sizes);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::level2
