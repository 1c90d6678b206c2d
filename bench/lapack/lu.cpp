/*
 * Times LU factorization and the solves that follow from it, each on its own made-up data. Both
 * share `square` for reproducible random matrices, and both restore within the timed loop what the
 * kernel overwrites: the matrix for the factorization, the right-hand sides for the solve.
 */
#include <vector>

#include "bench/ceiling.h"
#include "lapack/exports.h"

namespace qbr::bench {
namespace {

using lapack::dense;

// A square matrix of random elements between -1 and 1.
template <class T>
std::vector<T> square(int n) {
  std::vector<T> a(n * n);
  auto* x = reinterpret_cast<real_of<T>*>(a.data());
  unsigned bits = 1;
  // Goes through the real and imaginary parts one by one, so that complex elements are random in
  // both.
  for (size_t i = 0; i < sizeof(T) / sizeof *x * a.size(); ++i)
    x[i] = int(bits = bits * 1664525 + 1013904223) / real_of<T>(1u << 31);
  return a;
}

template <class T>
void getrf_small(benchmark::State& state) {
  const int n = state.range(0);
  const std::vector<T> a = square<T>(n);
  std::vector<T> factor = a;
  std::vector<int> ipiv(n);
  int info;
  for (auto _ : state) {
    std::copy(a.begin(), a.end(), factor.begin());
    dense<T>::getrf_small(&n, &n, factor.data(), &n, ipiv.data(), &info);
  }
  // The factor 2.0 comes before the division and the orders, so everything is computed in double:
  // no integer division, no overflow.
  report_operations<T>(state, (is_complex<T> ? 4 : 1) * 2.0 / 3 * n * n * n);
}
template <class T>
void getrs_small(benchmark::State& state) {
  const int n = state.range(0), nrhs = state.range(1);
  const char* trans = state.range(2) ? "C" : "N";
  std::vector<T> factor = square<T>(n), b(n * nrhs);
  // A diagonal of n keeps the divisions of the solve away from small random pivots.
  for (int i = 0; i < n; ++i) factor[i + i * n] = element<T>(n);
  std::vector<int> ipiv(n);
  for (int i = 0; i < n; ++i) ipiv[i] = n - i / 2;
  int info;
  // The factors and pivots stay as they are; only b needs new ones each round.
  for (auto _ : state) {
    std::fill(b.begin(), b.end(), element<T>(1));
    dense<T>::getrs_small(trans, &n, &nrhs, factor.data(), &n, ipiv.data(), b.data(), &n, &info);
  }
  report_operations<T>(state, (is_complex<T> ? 4 : 1) * 2.0 * n * n * nrhs);
}
#define MEASURE(p, T) BENCHMARK(getrf_small<T>)->Arg(2)->Arg(3)->Arg(4)->Arg(5)->Arg(8)->Arg(16)->Arg(32)->Arg(100);
QBR_FOR_EACH_ELEMENT(MEASURE)
#define MEASURE_SOLVE(p, T)                          \
  BENCHMARK(getrs_small<T>)                          \
      ->ArgNames({"order", "columns", "transposed"}) \
      ->ArgsProduct({{2, 4, 7, 8, 16, 100}, {1, 16}, {0, 1}});
QBR_FOR_EACH_ELEMENT(MEASURE_SOLVE)

}  // namespace
}  // namespace qbr::bench
