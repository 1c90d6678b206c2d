/*
 * Times solves with given LU factors, plain or conjugate transposed, for one or 16 right-hand
 * sides. The factors are only read, so each round refills just b, which the solution overwrites.
 */
#include "bench/lapack/matrices.h"

namespace qbr::bench {
namespace {

template <class T>
void getrs_small(benchmark::State& state) {
  const int n = state.range(0), nrhs = state.range(1);
  const char* trans = state.range(2) ? "C" : "N";
  std::vector<T> factor = square<T>(n), b(n * nrhs);
  for (int i = 0; i < n; ++i) factor[i + i * n] = element<T>(n);
  std::vector<int> ipiv(n);
  for (int i = 0; i < n; ++i) ipiv[i] = n - i / 2;
  int info;
  for (auto _ : state) {
    std::fill(b.begin(), b.end(), element<T>(1));
    lapack::dense<T>::getrs_small(trans, &n, &nrhs, factor.data(), &n, ipiv.data(), b.data(), &n, &info);
  }
  // Order 100 with 16 columns makes 320,000 operations for real elements and four times as many
  // for complex ones.
  report_operations<T>(state, (is_complex<T> ? 8.0 : 2.0) * n * n * nrhs);
}
#define MEASURE(p, T)                                \
  BENCHMARK(getrs_small<T>)                          \
      ->ArgNames({"order", "columns", "transposed"}) \
      ->ArgsProduct({{2, 4, 7, 8, 16, 100}, {1, 16}, {0, 1}});
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
