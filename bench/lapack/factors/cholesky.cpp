/*
 * Times the Cholesky factorization of either triangle, with a fresh copy of the matrix in every
 * timed round.
 */
#include "bench/lapack/matrices.h"

namespace qbr::bench {
namespace {

template <class T>
void potrf_small(benchmark::State& state) {
  const int n = state.range(0);
  const char* uplo = state.range(1) ? "U" : "L";
  // With n on the diagonal this is positive definite: order 2 has the eigenvalues 1.5 and 2.5.
  std::vector<T> a(n * n, element<T>(real_of<T>(0.5))), factor(n * n);
  for (int i = 0; i < n; ++i) a[i + i * n] = element<T>(n);
  int info;
  for (auto _ : state) {
    std::copy(a.begin(), a.end(), factor.begin());
    lapack::dense<T>::potrf_small(uplo, &n, factor.data(), &n, &info);
  }
  report_cube<T>(state, 1.0 / 6);
}
#define MEASURE(p, T) \
  BENCHMARK(potrf_small<T>)->ArgNames({"order", "upper"})->ArgsProduct({{2, 3, 5, 6, 8, 16, 32, 100}, {0, 1}});
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
