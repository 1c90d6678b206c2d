#include "bench/ceiling.h"
#include "blas/compact/exports.h"
#include "frame/core/blas.h"

namespace qbr::bench {
namespace {

using namespace compact;

template <class T>
void compact_gemm(benchmark::State& state) {
  int n = state.range(0), nm = state.range(1), transa = state.range(2);
  uint64_t count = uint64_t(nm) * n * n;
  core::buffer<T> a(count), b(count), c(count);
  for (auto* x : {a.data(), b.data()}) std::fill_n(x, count, element<T>(0.5));
  auto numbers = [](T* x) { return (real_of<T>*)x; };
  for (auto _ : state)
    exports<T>::gemm(column_major, transa, not_transposed, n, n, n, element<T>(1), numbers(a), n, numbers(b), n, T{},
                     numbers(c), n, format_256, nm);
  report_operations<T>(state, double(count) * n * (is_complex<T> ? 8 : 2));
}
void cases(benchmark::internal::Benchmark* b) {
  b->ArgNames({"order", "matrices", "transa"});
  b->Args({4, 64, not_transposed})->Args({8, 64, not_transposed})->Args({16, 16, not_transposed});
  b->Args({8, 64, transposed})->Args({8, 10000, not_transposed});
}
BENCHMARK(compact_gemm<float>)->Apply(cases);
BENCHMARK(compact_gemm<double>)->Apply(cases);
BENCHMARK(compact_gemm<complex<float>>)->Apply(cases);
BENCHMARK(compact_gemm<complex<double>>)->Apply(cases);

// The same 10,000 products one by one, for comparison.
void gemm_matrix_by_matrix(benchmark::State& state) {
  constexpr int n = 8, nm = 10000;
  core::buffer<double> a(nm * n * n), b(nm * n * n), c(nm * n * n);
  for (auto* x : {a.data(), b.data()}) std::fill_n(x, nm * n * n, 0.5);
  for (auto _ : state)
    for (int k = 0; k < nm * n * n; k += n * n) core::gemm('N', 'N', n, n, n, 1.0, a + k, n, b + k, n, 0.0, c + k, n);
  report_operations<double>(state, 2.0 * nm * n * n * n);
}
BENCHMARK(gemm_matrix_by_matrix);

}  // namespace
}  // namespace qbr::bench
