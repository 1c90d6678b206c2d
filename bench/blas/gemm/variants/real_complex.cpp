#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/variants/exports.h"

namespace qbr::bench {
namespace {

template <class T>
void gemm(benchmark::State& state) {
  const int n = state.range(0), rows = state.range(1);
  const T one = element<T>(1), zero{};
  std::vector<real_of<T>> a(n * n, 0.5);
  std::vector<T> b(n * n, one), c(n * n);
  for (auto _ : state)
    gemm::real_complex_exports<T>::gemm("N", "N", &rows, &n, &n, &one, a.data(), &n, b.data(), &n, &zero, c.data(), &n);
  report_operations<T>(state, 4.0 * rows * n * n);
}

template <class T>
void gemv(benchmark::State& state) {
  const int m = state.range(0), n = state.range(1), step = 1;
  const T one = element<T>(1);
  std::vector<real_of<T>> a(m * n, 0.5);
  std::vector<T> x(std::max(m, n), one), y(std::max(m, n));
  for (auto _ : state)
    gemm::real_complex_exports<T>::gemv(state.range(2) ? "T" : "N", &m, &n, &one, a.data(), &m, x.data(), &step, &one,
                                        y.data(), &step);
  report_bytes(state, double(m) * n * sizeof(real_of<T>));
}

// With three rows or columns the operands are not packed.
#define MEASURE(p, T)                                                                                       \
  BENCHMARK(gemm<T>)->Name("gemm/real_by_complex/" #p)->Args({64, 64})->Args({1000, 1000})->Args({400, 3}); \
  BENCHMARK(gemv<T>)->Name("gemm/real_by_complex/gemv/" #p)->ArgsProduct({{2000}, {2000, 3}, {0, 1}});
QBR_FOR_EACH_COMPLEX(MEASURE)

}  // namespace
}  // namespace qbr::bench
