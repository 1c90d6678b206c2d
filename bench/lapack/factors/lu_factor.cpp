/*
 * Times LU with pivoting on a random matrix, which each round copies back before it is factored in
 * place.
 */
#include "bench/lapack/matrices.h"

namespace qbr::bench {
namespace {

using lapack::dense;

template <class T>
void getrf_small(benchmark::State& state) {
  const int n = state.range(0);
  const std::vector<T> a = square<T>(n);
  std::vector<T> factor(n * n);
  std::vector<int> ipiv(n);
  int info;
  for (auto _ : state) {
    std::copy(a.begin(), a.end(), factor.begin());
    dense<T>::getrf_small(&n, &n, factor.data(), &n, ipiv.data(), &info);
  }
  // For order 100 and real elements this reports 2 / 3 * 100^3, about 666,667 operations.
  report_cube<T>(state, 1.0 / 3);
}
#define MEASURE(p, T) BENCHMARK(getrf_small<T>)->Arg(2)->Arg(3)->Arg(4)->Arg(5)->Arg(8)->Arg(16)->Arg(32)->Arg(100);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
