/*
 * Times `table_gemm` for real types, over square orders in both views and over some long shapes.
 * `shapes` supplies the sizes and the view flag in the order in which the benchmark body reads
 * them.
 */
#include "blas/gemm/table_gemm.h"

#include <vector>

#include "bench/ceiling.h"

namespace qbr::bench {
namespace {

// Arguments: m, n, k, and whether A is transposed.
template <class R>
void table_gemm(benchmark::State& state) {
  const int m = state.range(0), n = state.range(1), k = state.range(2);
  const bool transposed = state.range(3);
  std::vector<R> a(m * k, R(0.5)), b(k * n, R(0.25)), c(m * n);
  for (auto _ : state) {
    // The leading dimension of A is k when transposed: 200 for the 50 x 1000 x 200 case, whose A
    // is stored 200 x 50.
    gemm::table_gemm(transposed ? view::t : view::n, view::n, m, n, k, R(1), a.data(), transposed ? k : m, b.data(), k,
                     R(0), c.data(), m);
    benchmark::ClobberMemory();
  }
  report_operations<R>(state, 2.0 * m * n * k);
}

void shapes(benchmark::internal::Benchmark* b) {
  for (int order : {4, 7, 8, 10, 16, 64})
    for (int transposed : {0, 1}) b->Args({order, order, order, transposed});
  // Long columns, few of them: A is 2000 x 200 here, 400,000 elements.
  for (int columns : {1, 2, 3, 20}) b->Args({2000, columns, 200, 0});
  b->Args({4, 1000, 256, 0})->Args({64, 1000, 256, 0})->Args({50, 1000, 200, 1});
}

BENCHMARK(table_gemm<float>)->Apply(shapes);
BENCHMARK(table_gemm<double>)->Apply(shapes);

}  // namespace
}  // namespace qbr::bench
