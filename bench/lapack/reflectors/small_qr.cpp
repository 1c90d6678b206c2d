/*
 * Times the QR factorization of a random square matrix. The factors replace the matrix, so each
 * round copies it back first, within the measured time.
 */
#include "bench/lapack/matrices.h"

namespace qbr::bench {
namespace {

template <class T>
void geqrf_small(benchmark::State& state) {
  // The workspace is one element for each column, and `work` below has just that length.
  const int n = state.range(0), lwork = n;
  const std::vector<T> a = square<T>(n);
  std::vector<T> factor(n * n), tau(n), work(n);
  int info;
  for (auto _ : state) {
    std::copy(a.begin(), a.end(), factor.begin());
    lapack::dense<T>::geqrf_small(&n, &n, factor.data(), &n, tau.data(), work.data(), &lwork, &info);
  }
  // About 1,333,333 operations for order 100 and real elements.
  report_cube<T>(state, 2.0 / 3);
}
#define MEASURE(p, T)       \
  BENCHMARK(geqrf_small<T>) \
      ->ArgName("order")    \
      ->Arg(2)              \
      ->Arg(3)              \
      ->Arg(4)              \
      ->Arg(5)              \
      ->Arg(8)              \
      ->Arg(16)             \
      ->Arg(32)             \
      ->Arg(64)             \
      ->Arg(100);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
