/*
 * Times the small triangular product and solve in one benchmark body, for the combinations of
 * order, line count, side and routine that `ArgsProduct` spans.
 */
#include "blas/gemm/triangular/small_triangle.h"

#include <vector>

#include "bench/ceiling.h"

namespace qbr::bench {
namespace {

template <class T>
void small_triangle(benchmark::State& state) {
  const int order = state.range(0), lines = state.range(1);
  const side s = state.range(2) ? side::right : side::left;
  // Both routines have the same signature, so the choice is one function pointer, made before the
  // timed loop.
  const auto run = state.range(3) ? gemm::trsm_small<T> : gemm::trmm_small<T>;
  const int m = s == side::left ? order : lines, n = s == side::left ? lines : order;
  std::vector<T> a(order * order), b(m * n, element<T>(1));
  // The identity leaves B at ones, whichever routine runs and however often.
  for (int i = 0; i < order; ++i) a[i * (order + 1)] = element<T>(1);
  for (auto _ : state) {
    run(s, triangle::lower, view::n, false, m, n, element<T>(1), a.data(), order, b.data(), m);
    benchmark::ClobberMemory();
  }
  report_operations<T>(state, double(order) * (order + 1) * lines);
}

// Five orders, two line counts, two sides and two routines make 40 cases per element type.
#define MEASURE(p, T)                   \
  BENCHMARK(small_triangle<T>)          \
      ->Name("gemm/small_triangle/" #p) \
      ->ArgsProduct({{2, 4, 7, 10, 24}, {10, 200}, {0, 1}, {0, 1}});
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
