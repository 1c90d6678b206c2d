#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "lapack/auxiliary.h"

namespace qbr::bench {
namespace {

// A rotation costs six operations for each number of a row.
template <class T>
void add_benchmarks(const std::string& type) {
  using A = lapack::auxiliary<T>;
  auto add = [&](std::string name, auto run) {
    auto measure = [=](benchmark::State& state) {
      using R = real_of<T>;
      const int m = int(state.range(0)), n = int(state.range(1));
      std::vector<R> c(m, R(0.8)), s(m, R(0.6));
      std::vector<T> a(m * n, element<T>(1));
      for (auto _ : state) {
        run(&m, &n, c.data(), s.data(), a.data(), &m);
        benchmark::ClobberMemory();
      }
      report_operations<T>(state, 6.0 * (m - 1) * n * sizeof(T) / sizeof(R));
    };
    benchmark::RegisterBenchmark((name + '/' + type).c_str(), measure)
        ->ArgNames({"m", "n"})
        ->Args({64, 64})
        ->Args({64, 7})
        ->Args({1000, 1000});
  };
  add("lasr_lvf", A::lasr_lvf);
  add("lasr_ltb", A::lasr_ltb);
}

const bool added = add_for_each_element([]<class T>(const char* type) { add_benchmarks<T>(type); });

}  // namespace
}  // namespace qbr::bench
