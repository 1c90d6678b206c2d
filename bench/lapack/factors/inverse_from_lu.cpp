/*
 * Times the inversion of a matrix from its LU factors. The factors are made up rather than
 * computed, and copied anew each round because the inverse replaces them.
 */
#include "bench/lapack/matrices.h"

namespace qbr::bench {
namespace {

template <class T>
void getri_small(benchmark::State& state) {
  const int n = state.range(0), lwork = n;
  std::vector<T> factor = square<T>(n), a(n * n), work(n);
  for (int i = 0; i < n; ++i) factor[i + i * n] = element<T>(n);
  std::vector<int> ipiv(n);
  // One-based rows, all within the matrix: 5, 5, 4, 4, 3 for n = 5.
  for (int i = 0; i < n; ++i) ipiv[i] = n - i / 2;
  int info;
  for (auto _ : state) {
    std::copy(factor.begin(), factor.end(), a.begin());
    lapack::dense<T>::getri_small(&n, a.data(), &n, ipiv.data(), work.data(), &lwork, &info);
  }
  report_cube<T>(state, 2.0 / 3);
}
#define MEASURE(p, T) BENCHMARK(getri_small<T>)->Arg(2)->Arg(3)->Arg(4)->Arg(5)->Arg(8)->Arg(16)->Arg(32)->Arg(100);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
