#include "bench/ceiling.h"
#include "blas/gemm/kernels/kernel_set.h"
#include "frame/core.h"

namespace qbr::bench {
namespace {

// One block of a large product: m rows of A, all in the second-level cache or beyond, against n columns of B.
template <class T>
void micro_kernel(benchmark::State& state) {
  int m = int(state.range(0)), n = int(state.range(1)), k = int(state.range(2));
  core::buffer<T> a(m * k), b(k * n), c(m * n);
  std::fill_n(a.data(), m * k, element<T>(1));
  std::fill_n(b.data(), k * n, element<T>(2));
  std::fill_n(c.data(), m * n, T{});
  for (auto _ : state) gemm::micro_kernel<T, gemm::result::add>(m, n, k, a.data(), b.data(), c.data(), m);
  report_operations<T>(state, (is_complex<T> ? 8.0 : 2.0) * m * n * k);
}

#define MEASURE(p, T)                 \
  BENCHMARK(micro_kernel<T>)          \
      ->Name("gemm/micro_kernel/" #p) \
      ->Args({960, 192, 192})         \
      ->Args({64, 64, 64})            \
      ->Args({47, 5, 256});
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
