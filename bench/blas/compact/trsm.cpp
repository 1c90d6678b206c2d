#include "bench/ceiling.h"
#include "blas/compact/exports.h"
#include "frame/core.h"

namespace qbr::bench {
namespace {

using namespace compact;

template <class T>
void compact_trsm(benchmark::State& state) {
  int n = state.range(0), nm = state.range(1), side = state.range(2), uplo = state.range(3);
  int count = nm * n * n, parts = is_complex<T> ? 2 : 1, width = full_lanes<real_of<T>>;
  core::buffer<real_of<T>> a(count * parts), b(count * parts);
  for (int k = 0; k < count * parts; ++k) a[k] = b[k] = k / width % parts == 0;  // ones
  for (auto _ : state)
    exports<T>::trsm(column_major, side, uplo, not_transposed, non_unit, n, n, element<T>(1), a, n, b, n, format_256,
                     nm);
  report_operations<T>(state, double(count) * n * (is_complex<T> ? 4 : 1));
}
void cases(benchmark::internal::Benchmark* b) {
  b->ArgNames({"order", "matrices", "side", "uplo"});
  for (int side : {left, right})
    for (int uplo : {upper, lower}) b->Args({8, 64, side, uplo});
  b->Args({4, 64, left, lower})->Args({16, 16, left, lower})->Args({8, 10000, left, lower});
}
BENCHMARK(compact_trsm<float>)->Apply(cases);
BENCHMARK(compact_trsm<double>)->Apply(cases);
BENCHMARK(compact_trsm<complex<float>>)->Apply(cases);
BENCHMARK(compact_trsm<complex<double>>)->Apply(cases);

}  // namespace
}  // namespace qbr::bench
