/*
 * Times triangular products and solves, full and packed, in place on a vector of ones. One
 * template covers the four routines through two flags, and a macro registers it for each element
 * type with both triangles, two views and three sizes.
 */
#include <cmath>
#include <vector>

#include "bench/ceiling.h"
#include "blas/level2/level2.h"

namespace qbr::level2 {
namespace {

// A unit triangle of zeros leaves the vector as it is.
template <class T, bool Solve, bool Packed>
void run(benchmark::State& state) {
  // The kilobytes are those of the whole square: 200 kB of doubles give n = 160, of which the
  // triangle's 12800 elements, 100 kB, are counted as read.
  int n = int(std::sqrt(state.range(2) * 1024.0 / sizeof(T)));
  std::vector<T> a(size_t(n) * n), x(n, element<T>(1));
  triangle u = triangle(state.range(0));
  view op = view(state.range(1));
  strided elements(x.data(), 1);
  for (auto _ : state) {
    // <T> is spelled out because both arms of the conditional must be functions of one type.
    if (Packed) (Solve ? tpsv<T> : tpmv<T>)(u, op, true, n, a.data(), elements);
    else (Solve ? trsv<T> : trmv<T>)(u, op, true, n, a.data(), n, elements);
    benchmark::ClobberMemory();
  }
  bench::report_bytes(state, double(n) * n / 2 * sizeof(T));
}
void sizes(benchmark::internal::Benchmark* b) {
  b->ArgNames({"lower", "op", "kB"})->ArgsProduct({{0, 1}, {int(view::n), int(view::t)}, {1, 200, 128 << 10}});
}
#define MEASURE(p, T)                                              \
  BENCHMARK(run<T, false, false>)->Name("trmv/" #p)->Apply(sizes); \
  BENCHMARK(run<T, true, false>)->Name("trsv/" #p)->Apply(sizes);  \
  BENCHMARK(run<T, false, true>)->Name("tpmv/" #p)->Apply(sizes);  \
  BENCHMARK(run<T, true, true>)->Name("tpsv/" #p)->Apply(sizes);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::level2
