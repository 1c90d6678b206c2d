// Matrices far beyond the caches: each element is read and written once.
#include <vector>

#include "bench/ceiling.h"
#include "blas/level2/level2.h"

namespace qbr::bench {
namespace {

constexpr int n = 3000;

template <class T>
void update(benchmark::State& state, double elements, auto run) {
  std::vector<T> a(n * n), x(n, element<T>(1)), y(n, element<T>(1));
  for (auto _ : state) run(strided<const T>(x.data(), 1), strided<const T>(y.data(), 1), a.data());
  report_bytes(state, 2.0 * elements * sizeof(T));
}
template <class T>
void ger(benchmark::State& state) {
  update<T>(state, double(n) * n, [](auto x, auto y, T* a) { level2::geru(n, n, element<T>(0.5), x, y, a, n); });
}
template <class T>
void her(benchmark::State& state) {
  update<T>(state, 0.5 * n * n, [](auto x, auto, T* a) { level2::her(triangle::lower, n, 0.5, x, a, n); });
}
template <class T>
void her2(benchmark::State& state) {
  update<T>(state, 0.5 * n * n,
            [](auto x, auto y, T* a) { level2::her2(triangle::upper, n, element<T>(0.5), x, y, a, n); });
}
#define MEASURE(p, T) \
  BENCHMARK(ger<T>);  \
  BENCHMARK(her<T>);  \
  BENCHMARK(her2<T>);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
