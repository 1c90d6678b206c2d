#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/exports.h"

namespace qbr::bench {
namespace {

template <class T>
void rank_one(benchmark::State& state) {
  const int n = state.range(0), step = state.range(1), one = 1;
  const T factor = element<T>(1);
  std::vector<T> x(n * step, element<T>(0.5)), y(n, element<T>(0.25)), c(n * n);
  for (auto _ : state) {
    gemm::exports<T>::rank_one("N", "N", &n, &n, &factor, x.data(), &step, y.data(), &one, &factor, c.data(), &n);
    benchmark::ClobberMemory();
  }
  report_bytes(state, 2.0 * n * n * sizeof(T));
}

#define MEASURE(p, T) BENCHMARK(rank_one<T>)->Name("gemm/rank_one/" #p)->ArgsProduct({{50, 4000}, {1, 3}});
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
