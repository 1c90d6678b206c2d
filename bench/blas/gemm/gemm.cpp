/*
 * Times the general product of square matrices at a small and a large order for four element
 * types, building the operands once and repeating the call.
 */
#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/level3.h"

namespace qbr::bench {
namespace {

template <class T>
void gemm(benchmark::State& state) {
  const int n = state.range(0);
  std::vector<T> a(n * n, element<T>(0.5)), b(n * n, element<T>(0.25)), c(n * n);
  for (auto _ : state) {
    gemm::gemm(view::n, view::n, n, n, n, element<T>(1), a.data(), n, b.data(), n, element<T>(0), c.data(), n);
    benchmark::ClobberMemory();
  }
  // There are n * n entries with n multiply-adds each; for n = 64 in a real type that makes
  // 524,288 operations.
  report_operations<T>(state, (is_complex<T> ? 8.0 : 2.0) * n * n * n);
}

BENCHMARK(gemm<float>)->Arg(64)->Arg(1000);
BENCHMARK(gemm<double>)->Arg(64)->Arg(1000);
BENCHMARK(gemm<complex<float>>)->Arg(64)->Arg(1000);
BENCHMARK(gemm<complex<double>>)->Arg(64)->Arg(1000);

}  // namespace
}  // namespace qbr::bench
