#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "blas/level1/level1.h"

namespace qbr::bench {
namespace {

// Vectors of 8 KB, which lie in the first-level cache, and of 128 MB. `passes` is how often a vector is read or
// written.
template <class T>
void add_benchmarks(const std::string& type) {
  auto add = [&](std::string name, int passes, auto run) {
    auto measure = [=](benchmark::State& state) {
      int n = int(state.range(0) * 1024 / sizeof(T));
      std::vector<T> x(n), y(n);
      for (auto _ : state) {
        run(n, strided<const T>(x.data(), 1), strided(y.data(), 1));
        benchmark::ClobberMemory();
      }
      report_bytes(state, double(passes) * n * sizeof(T));
    };
    benchmark::RegisterBenchmark((name + '/' + type).c_str(), measure)->ArgName("kB")->Arg(8)->Arg(128 << 10);
  };
  add("axpy", 3, [](int n, auto x, auto y) { axpy(n, element<T>(0.5), x, y); });
  add("dot", 2, [](int n, auto x, auto y) { benchmark::DoNotOptimize(dotu<T>(n, x, y)); });
  add("asum", 1, [](int n, auto x, auto) { benchmark::DoNotOptimize(asum(n, x)); });
  add("nrm2", 1, [](int n, auto x, auto) { benchmark::DoNotOptimize(nrm2(n, x)); });
  add("iamax", 1, [](int n, auto x, auto) { benchmark::DoNotOptimize(iamax(n, x)); });
}

const bool added = add_for_each_element([]<class T>(const char* type) { add_benchmarks<T>(type); });

}  // namespace
}  // namespace qbr::bench
