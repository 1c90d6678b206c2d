#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/variants/exports.h"

namespace qbr::bench {
namespace {

// The share counts the operations of four real products, so that it compares with that of the ordinary one.
template <class T>
void gemm3m(benchmark::State& state) {
  const int n = state.range(0);
  const T one = element<T>(1), zero{};
  std::vector<T> a(n * n, element<T>(0.5)), b(n * n, element<T>(0.25)), c(n * n);
  for (auto _ : state) {
    gemm::gemm3m_exports<T>::multiply("N", "T", &n, &n, &n, &one, a.data(), &n, b.data(), &n, &zero, c.data(), &n);
    benchmark::ClobberMemory();
  }
  report_operations<T>(state, 8.0 * n * n * n);
}

#define MEASURE(p, T) BENCHMARK(gemm3m<T>)->Name("gemm/3m/" #p)->Arg(64)->Arg(250)->Arg(1000);
QBR_FOR_EACH_COMPLEX(MEASURE)

}  // namespace
}  // namespace qbr::bench
