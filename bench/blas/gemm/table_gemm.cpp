#include "blas/gemm/table_gemm.h"

#include <vector>

#include "bench/ceiling.h"

namespace qbr::bench {
namespace {

// Arguments: m, n, k, and whether A is transposed.
template <class R>
void table(benchmark::State& state) {
  const int m = state.range(0), n = state.range(1), k = state.range(2);
  const auto va = state.range(3) ? view::t : view::n;
  std::vector<R> a(m * k, R(0.5)), b(k * n, R(0.25)), c(m * n);
  for (auto _ : state) {
    gemm::table_gemm(va, view::n, m, n, k, R(1), a.data(), state.range(3) ? k : m, b.data(), k, R(state.range(4)),
                     c.data(), m);
    benchmark::ClobberMemory();
  }
  report_operations<R>(state, 2.0 * m * n * k);
}

void shapes(benchmark::internal::Benchmark* b) {
  for (int order : {4, 5, 7, 8, 10, 16, 32, 64})
    for (int transposed : {0, 1, 0})
      for (int beta : {0, 1}) b->Args({order, order, order, transposed, beta});
  b->Args({64, 1000, 256, 0, 0})->Args({2000, 1, 200, 0, 0})->Args({2000, 3, 200, 0, 0})->Args({2000, 20, 200, 0, 0});
  b->Args({1, 1000, 256, 0, 0})->Args({4, 1000, 256, 0, 0})->Args({50, 1000, 200, 1, 0})->Args({1000, 3, 200, 1, 0});
}

BENCHMARK(table<float>)->Apply(shapes);
BENCHMARK(table<double>)->Apply(shapes);

}  // namespace
}  // namespace qbr::bench
