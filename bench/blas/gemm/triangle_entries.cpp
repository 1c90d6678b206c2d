/*
 * Times the symmetric rank-k and rank-2k updates, which write one triangle of C. The depth equals
 * the order, and beta is zero, so the iterations repeat the same work.
 */
#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/level3.h"

namespace qbr::bench {
namespace {

template <class T>
void syrk(benchmark::State& state) {
  const int n = state.range(0);
  std::vector<T> a(n * n, element<T>(0.5)), c(n * n);
  for (auto _ : state) {
    gemm::syrk(triangle::lower, view::n, n, n, element<T>(1), a.data(), n, element<T>(0), c.data(), n);
    benchmark::ClobberMemory();
  }
  // The n * (n + 1) / 2 entries take n multiply-adds each: 266,240 operations for n = 64 in a real
  // type.
  report_operations<T>(state, (is_complex<T> ? 4.0 : 1.0) * n * n * (n + 1));
}

template <class T>
void syr2k(benchmark::State& state) {
  const int n = state.range(0);
  std::vector<T> a(n * n, element<T>(0.5)), b(n * n, element<T>(0.25)), c(n * n);
  for (auto _ : state) {
    gemm::syr2k(triangle::lower, view::n, n, n, element<T>(1), a.data(), n, b.data(), n, element<T>(0), c.data(), n);
    benchmark::ClobberMemory();
  }
  // Twice the count of `syrk`, since an entry sums its share of two products, A with B transposed
  // and B with A transposed.
  report_operations<T>(state, (is_complex<T> ? 8.0 : 2.0) * n * n * (n + 1));
}

#define MEASURE(p, T)                                                      \
  BENCHMARK(syrk<T>)->Name("gemm/syrk/" #p)->Arg(64)->Arg(128)->Arg(1000); \
  BENCHMARK(syr2k<T>)->Name("gemm/syr2k/" #p)->Arg(64)->Arg(128)->Arg(1000);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
