/*
 * Times complex products of small depth through `gemm_short_depth`, and one size through the
 * general `gemm` for comparison. The flag `General` picks the routine at compile time, while the
 * sizes and the view of A come from the benchmark arguments.
 */
#include "blas/gemm/kdim.h"

#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/level3.h"

namespace qbr::gemm {
namespace {

// alpha * op(A) * B, m x m x k, added to C or, on the general road, to -C.
template <class T, bool General>
void small_product(benchmark::State& state) {
  int m = int(state.range(0)), k = int(state.range(1));
  view va = state.range(2) ? view::t : view::n;
  // Room for 10 x 10 at the fixed leading dimension 10, the largest size registered.
  std::vector<T> a(100, T{1, 1}), b(100, T{1, -1}), c(100);
  for (auto _ : state) {
    // An entry of alpha * A * B is i * (1 + i) * (1 - i) * k = 2ki. With k = 10 and beta -1, C
    // switches between 20i and 0; the short road has beta 1 and keeps adding.
    if constexpr (General) gemm<T>(va, view::n, m, m, k, T{0, 1}, a.data(), 10, b.data(), 10, T{-1, 0}, c.data(), 10);
    else gemm_short_depth<T>(va, view::n, m, m, k, T{0, 1}, a.data(), 10, b.data(), 10, T{1, 0}, c.data(), 10);
    benchmark::ClobberMemory();
  }
  bench::report_operations<T>(state, 8.0 * m * m * k);
}

void sizes(benchmark::internal::Benchmark* b) {
  b->ArgNames({"m", "k", "transposed"});
  for (int transposed : {0, 1})
    for (int m : {3, 4, 8, 10})
      for (int k : {2, 4, 10}) b->Args({m, k, transposed});
}
BENCHMARK(small_product<complex<float>, false>)->Name("gemm_short_depth/c")->Apply(sizes);
BENCHMARK(small_product<complex<double>, false>)->Name("gemm_short_depth/z")->Apply(sizes);
BENCHMARK(small_product<complex<float>, true>)->Name("gemm_short_depth/general/c")->Args({10, 10, 0});
BENCHMARK(small_product<complex<double>, true>)->Name("gemm_short_depth/general/z")->Args({10, 10, 0});

}  // namespace
}  // namespace qbr::gemm
