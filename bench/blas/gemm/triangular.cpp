/*
 * Times the triangular product and solve for orders from 64 to 1000. The routine and the side are
 * template arguments, so one body serves both routines; `sizes` gives the order and the length of
 * the other side of B.
 */
#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/level3.h"

namespace qbr::bench {
namespace {

// The triangle is the identity: the numbers on its other side stay what they are.
template <class T, auto Run, side S>
void triangular(benchmark::State& state) {
  const int order = state.range(0), others = state.range(1);
  // B is 64 x 1000 on the left and 1000 x 64 on the right for order 64 with 1000 others.
  const int m = S == side::left ? order : others, n = S == side::left ? others : order;
  std::vector<T> a(order * order), b(m * n, element<T>(1));
  // Element i * (order + 1) is the i-th diagonal entry. With ones there B keeps its value, so
  // repeated in-place calls neither grow nor shrink it.
  for (int i = 0; i < order; ++i) a[i * (order + 1)] = element<T>(1);
  for (auto _ : state) {
    Run(S, triangle::lower, view::n, false, m, n, element<T>(1), a.data(), order, b.data(), m);
    benchmark::ClobberMemory();
  }
  report_operations<T>(state, (is_complex<T> ? 4.0 : 1.0) * order * order * others);
}

void sizes(benchmark::internal::Benchmark* b) {
  for (int order : {64, 107, 1000}) b->Args({order, 1000});
  // With 1 or 4 lines B is far smaller than the triangle it meets.
  for (int lines : {1, 4}) b->Args({500, lines});
}

#define MEASURE(p, T)                                                                              \
  BENCHMARK(triangular<T, gemm::trsm<T>, side::left>)->Name("gemm/trsm/left/" #p)->Apply(sizes);   \
  BENCHMARK(triangular<T, gemm::trsm<T>, side::right>)->Name("gemm/trsm/right/" #p)->Apply(sizes); \
  BENCHMARK(triangular<T, gemm::trmm<T>, side::left>)->Name("gemm/trmm/left/" #p)->Apply(sizes);   \
  BENCHMARK(triangular<T, gemm::trmm<T>, side::right>)->Name("gemm/trmm/right/" #p)->Apply(sizes);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
