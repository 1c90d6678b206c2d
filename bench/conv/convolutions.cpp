#include <vector>

#include "bench/ceiling.h"
#include "conv/by_transforms.h"
#include "conv/direct.h"
#include "frame/core/transform.h"

namespace qbr::bench {
namespace {

// On this thread alone, but for large transforms.
[[maybe_unused]] const auto threads =
    core::do_parallel.exchange([](auto piece, void* context) { piece(0, 1, context); });

// All results that take the whole of x, which has as many elements on each side as the second argument says.
template <class T>
struct example {
  int rank, n, all = rank == 1 ? 6000 : 300;
  std::vector<int> nx = sides(n), ny = sides(all), nz = sides(all - n + 1), start = sides(n - 1), decimation = sides(1);
  int sx[2] = {1, n}, sy[2] = {1, all}, sz[2] = {1, all - n + 1};
  std::vector<T> x = elements(n), y = elements(all), z = elements(all);

  std::vector<int> sides(int length) const { return std::vector<int>(rank, length); }
  std::vector<T> elements(int side) const { return std::vector<T>(rank == 1 ? side : side * side, element<T>(1)); }
  conv::problem<T> view() {
    return {true,
            rank,
            {x.data(), nx.data(), sx},
            {y.data(), ny.data(), sy},
            {z.data(), nz.data(), sz},
            start.data(),
            decimation.data()};
  }
  double operations() const { return (is_complex<T> ? 8. : 2.) * x.size() * nz[0] * (rank == 1 ? 1 : nz[1]); }
};

// W is the type of the arithmetic.
template <class T, class W>
void direct_sums(benchmark::State& state) {
  example<T> e{int(state.range(0)), int(state.range(1))};
  for (auto _ : state) {
    conv::direct<T, W>(e.view());
    benchmark::ClobberMemory();
  }
  report_operations<W>(state, e.operations());
}

// As a share of what direct sums could reach, which may be more than 1.
template <class T>
void transforms(benchmark::State& state) {
  example<T> e{int(state.range(0)), int(state.range(1))};
  for (auto _ : state) {
    conv::by_transforms<T, T>(e.view());
    benchmark::ClobberMemory();
  }
  report_operations<T>(state, e.operations());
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

#define MEASURE_TRANSFORMS(p, T)              \
  BENCHMARK(transforms<T>)                    \
      ->Name("conv/by_transforms/" #p)        \
      ->ArgNames({"rank", "terms on a side"}) \
      ->Args({1, 64})                         \
      ->Args({1, 500})                        \
      ->Args({2, 11})                         \
      ->Args({2, 50});
QBR_FOR_EACH_ELEMENT(MEASURE_TRANSFORMS)

}  // namespace
}  // namespace qbr::bench
