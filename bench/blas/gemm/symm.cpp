/*
 * Times the symmetric product of square matrices with the symmetric operand on either side, at
 * three orders and for the element types of `QBR_FOR_EACH_ELEMENT`.
 */
#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/level3.h"

namespace qbr::bench {
namespace {

template <class T>
void symm(benchmark::State& state) {
  const int n = state.range(0);
  const side s = state.range(1) ? side::right : side::left;
  std::vector<T> a(n * n, element<T>(0.5)), b(n * n, element<T>(0.25)), c(n * n);
  for (auto _ : state) {
    // Beta is zero, so an iteration does not build on the C of the one before.
    gemm::symm(s, triangle::lower, n, n, element<T>(1), a.data(), n, b.data(), n, element<T>(0), c.data(), n);
    benchmark::ClobberMemory();
  }
  report_operations<T>(state, (is_complex<T> ? 8.0 : 2.0) * n * n * n);
}

#define MEASURE(p, T) BENCHMARK(symm<T>)->Name("gemm/symm/" #p)->ArgsProduct({{64, 250, 1000}, {0, 1}});
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
