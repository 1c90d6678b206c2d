/*
 * Times the eigenvalues of one random matrix, with or without right eigenvectors. The kernel
 * destroys its input, so every round starts by copying the matrix back, and the time includes that
 * copy.
 */
#include "bench/lapack/matrices.h"

namespace qbr::bench {
namespace {

void dgeev_small(benchmark::State& state) {
  // Also the length of `work`, so the two change together.
  const int n = state.range(0), lwork = 4 * n;
  const char* job = state.range(1) ? "V" : "N";
  const std::vector<double> matrix = square<double>(n);
  std::vector<double> a(n * n), v(n * n), wr(n), wi(n), work(lwork);
  int info;
  for (auto _ : state) {
    std::copy(matrix.begin(), matrix.end(), a.begin());
    qbr_lapack_ps_avx2_dgeev_small("N", job, &n, a.data(), &n, wr.data(), wi.data(), nullptr, &n, v.data(), &n,
                                   work.data(), &lwork, &info);
  }
  report_cube<double>(state, state.range(1) ? 13 : 5);  // as is usual for this algorithm
}
BENCHMARK(dgeev_small)->ArgNames({"order", "vectors"})->ArgsProduct({{2, 3, 4, 8, 16, 32, 64, 100}, {0, 1}});

}  // namespace
}  // namespace qbr::bench
