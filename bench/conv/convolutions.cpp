#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "conv/direct.h"

namespace qbr::bench {
namespace {

// All results that take the whole of x, a square in two dimensions. W is the type of the arithmetic.
template <class T, class W>
void direct_sums(benchmark::State& state) {
  const int rank = int(state.range(0)), n = int(state.range(1)), all = rank == 1 ? 6000 : 300;
  const std::vector<int> nx(rank, n), ny(rank, all), nz(rank, all - n + 1), start(rank, n - 1), decimation(rank, 1);
  const int sx[] = {1, n}, sy[] = {1, all}, sz[] = {1, all - n + 1};
  std::vector<T> x(rank == 1 ? n : n * n, element<T>(1)), y(rank == 1 ? all : all * all, element<T>(1)), z(y.size());
  const conv::problem<T> p{true,
                           rank,
                           {x.data(), nx.data(), sx},
                           {y.data(), ny.data(), sy},
                           {z.data(), nz.data(), sz},
                           start.data(),
                           decimation.data()};
  for (auto _ : state) {
    conv::direct<T, W>(p);
    benchmark::ClobberMemory();
  }
  report_operations<W>(state, (is_complex<T> ? 8. : 2.) * x.size() * nz[0] * (rank == 1 ? 1 : nz[1]));
}

#define MEASURE(name, T, W)                   \
  BENCHMARK(direct_sums<T, W>)                \
      ->Name("conv/direct/" name)             \
      ->ArgNames({"rank", "terms on a side"}) \
      ->Args({1, 5})                          \
      ->Args({1, 16})                         \
      ->Args({1, 500})                        \
      ->Args({2, 3})                          \
      ->Args({2, 11});
MEASURE("s", float, float)
MEASURE("d", double, double)
MEASURE("s_in_double", float, double)
MEASURE("c", complex<float>, complex<float>)
MEASURE("z", complex<double>, complex<double>)

}  // namespace
}  // namespace qbr::bench
