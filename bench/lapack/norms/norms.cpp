#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "lapack/auxiliary.h"

namespace qbr::bench {
namespace {

// Matrices of 8 KB and of 32 MB.
template <class T>
void add_benchmarks(const std::string& type) {
  for (const char* norm : {"M", "O", "I", "F"})
    for (bool symmetric : {false, true}) {
      auto measure = [=](benchmark::State& state) {
        const int n = int(state.range(0));
        std::vector<T> a(n * n, element<T>(1));
        std::vector<real_of<T>> work(n);
        for (auto _ : state)
          benchmark::DoNotOptimize(symmetric ? lapack::auxiliary<T>::lansy(norm, "U", &n, a.data(), &n, work.data())
                                             : lapack::auxiliary<T>::lange(norm, &n, &n, a.data(), &n, work.data()));
        report_bytes(state, double(n) * n * sizeof(T) / (symmetric ? 2 : 1));
      };
      const int side = sizeof(T) == 4 ? 48 : sizeof(T) == 8 ? 32 : 24;
      benchmark::RegisterBenchmark(((symmetric ? "lansy_" : "lange_") + std::string(norm) + '/' + type).c_str(),
                                   measure)
          ->ArgName("n")
          ->Arg(side)
          ->Arg(64 * side);
    }
}

const bool added = add_for_each_element([]<class T>(const char* type) { add_benchmarks<T>(type); });

}  // namespace
}  // namespace qbr::bench
