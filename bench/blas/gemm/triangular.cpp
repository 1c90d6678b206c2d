#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/level3.h"

namespace qbr::bench {
namespace {

// With 1000 lines on the other side of the triangle, which is the identity: the numbers stay what they are.
template <class T, auto Run, side S>
void triangular(benchmark::State& state) {
  const int order = state.range(0), others = 1000;
  const int m = S == side::left ? order : others, n = S == side::left ? others : order;
  std::vector<T> a(order * order), b(m * n, element<T>(1));
  for (int i = 0; i < order; ++i) a[i * (order + 1)] = element<T>(1);
  for (auto _ : state) {
    Run(S, triangle::lower, view::n, false, m, n, element<T>(1), a.data(), order, b.data(), m);
    benchmark::ClobberMemory();
  }
  report_operations<T>(state, (is_complex<T> ? 4.0 : 1.0) * order * order * others);
}

#define MEASURE(p, T)                                                                                              \
  BENCHMARK(triangular<T, gemm::trsm<T>, side::left>)->Name("gemm/trsm/left/" #p)->Arg(64)->Arg(107)->Arg(1000);   \
  BENCHMARK(triangular<T, gemm::trsm<T>, side::right>)->Name("gemm/trsm/right/" #p)->Arg(64)->Arg(107)->Arg(1000); \
  BENCHMARK(triangular<T, gemm::trmm<T>, side::left>)->Name("gemm/trmm/left/" #p)->Arg(64)->Arg(107)->Arg(1000);   \
  BENCHMARK(triangular<T, gemm::trmm<T>, side::right>)->Name("gemm/trmm/right/" #p)->Arg(64)->Arg(107)->Arg(1000);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
