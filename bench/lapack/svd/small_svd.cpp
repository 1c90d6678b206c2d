/*
 * Times the singular values of a random square matrix, alone or with both sets of vectors. The
 * kernel uses up its input, so each round copies it back first.
 */
#include "bench/lapack/matrices.h"

namespace qbr::bench {
namespace {

template <class T>
void gesvd_square_small(benchmark::State& state) {
  const int n = state.range(0);
  const char* job = state.range(1) ? "Y" : "N";
  const std::vector<T> matrix = square<T>(n);
  std::vector<T> a(n * n), u(n * n), vt(n * n);
  std::vector<real_of<T>> s(n);
  int info;
  for (auto _ : state) {
    std::copy(matrix.begin(), matrix.end(), a.begin());
    // Complex elements need one more pointer before `info`, so the two calls cannot be one.
    if constexpr (is_complex<T>)
      lapack::dense<T>::gesvd_square_small(job, job, &n, &n, a.data(), &n, s.data(), &n, u.data(), &n, &n, vt.data(),
                                           &n, nullptr, nullptr, nullptr, &info);
    else
      lapack::dense<T>::gesvd_square_small(job, job, &n, &n, a.data(), &n, s.data(), &n, u.data(), &n, &n, vt.data(),
                                           &n, nullptr, nullptr, &info);
  }
  // The same count with and without vectors, so the two rates compare as times do.
  report_cube<T>(state, 4);
}
#define MEASURE(p, T) \
  BENCHMARK(gesvd_square_small<T>)->ArgNames({"order", "vectors"})->ArgsProduct({{1, 2, 3, 4, 5, 8, 16, 32}, {0, 1}});
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
