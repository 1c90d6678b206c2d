/*
 * Times the small triangular product for real types on both sides, with orders up to 10.
 */
#include "blas/gemm/triangular/trmm_small.h"

#include <vector>

#include "bench/ceiling.h"

namespace qbr::bench {
namespace {

template <class R>
void trmm_small(benchmark::State& state) {
  const int order = state.range(0), lines = state.range(1);
  const side s = state.range(2) ? side::right : side::left;
  const int m = s == side::left ? order : lines, n = s == side::left ? lines : order;
  std::vector<R> a(order * order), b(m * n, 1);
  // An identity, so that the in-place products leave B at ones.
  for (int i = 0; i < order; ++i) a[i * (order + 1)] = 1;
  for (auto _ : state) {
    gemm::trmm_small(s, triangle::lower, view::n, false, m, n, R(1), a.data(), order, b.data(), m);
    benchmark::ClobberMemory();
  }
  // Order 4 has 10 entries in its triangle; with 10 lines that is 100 multiply-adds, or 200
  // operations.
  report_operations<R>(state, double(order) * (order + 1) * lines);
}

#define MEASURE(p, R) \
  BENCHMARK(trmm_small<R>)->Name("gemm/trmm_small/" #p)->ArgsProduct({{2, 4, 7, 10}, {10, 200}, {0, 1}});
QBR_FOR_EACH_REAL(MEASURE)

}  // namespace
}  // namespace qbr::bench
