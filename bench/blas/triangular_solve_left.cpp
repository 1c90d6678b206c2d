#include "blas/triangular_solve_left.h"

#include <vector>

#include "bench/ceiling.h"

namespace qbr::bench {
namespace {

template <class T>
void solve_left(benchmark::State& state) {
  const int order = state.range(0), columns = state.range(1);
  const view v = state.range(2) ? view::t : view::n;
  std::vector<T> a(order * order, T(0)), b(order * columns, T(1));
  for (int i = 0; i < order; ++i) a[i + i * order] = 1;
  for (auto _ : state)
    triangular_solve_left<real_solve_steps<T>>(triangle::lower, v, false, order, columns, a.data(), order, b.data(),
                                               order);
  report_operations<T>(state, double(order) * order * columns);
}
#define MEASURE(p, T) \
  BENCHMARK(solve_left<T>)->ArgNames({"order", "columns", "transposed"})->ArgsProduct({{10, 24, 100}, {1, 16}, {0, 1}});
QBR_FOR_EACH_REAL(MEASURE)

}  // namespace
}  // namespace qbr::bench
