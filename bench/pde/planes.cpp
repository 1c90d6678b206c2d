#include <cmath>
#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "pde/exports.h"

namespace qbr::bench {
namespace {

// Solves on n x n intervals, as shares of two real Fourier transforms of each row: 5 n log(n) operations.
template <class R, class Init, class Step>
void add_benchmarks(const std::string& precision, Init* init, Step* commit, Step* solve) {
  for (const char* sides : {"DDDD", "NNNN", "PPPP", "DNDN"}) {
    auto measure = [=](benchmark::State& state) {
      const int n = int(state.range(0));
      std::vector<R> f((n + 1) * (n + 1)), zeros(n + 1), reals(QBR_PLANE_REALS(n, n));
      pde::problem_words words{};
      const R low = 0, high = 1, q = 1;
      R* z = zeros.data();
      void* handle = nullptr;
      int32_t stat;
      init(&low, &high, &low, &high, &n, &n, sides, &q, &words, reals.data(), &stat);
      words.threads = 1;
      commit(f.data(), z, z, z, z, &handle, &words, reals.data(), &stat);
      for (auto _ : state) {
        solve(f.data(), z, z, z, z, &handle, &words, reals.data(), &stat);
        benchmark::ClobberMemory();
      }
      qbr_pdepl_avx2_free_helmholtz_2d(&handle, &words, &stat);
      report_operations<R>(state, 5.0 * n * n * std::log2(n));
    };
    benchmark::RegisterBenchmark((std::string("poisson_plane/") + sides + '/' + precision).c_str(), measure)
        ->ArgName("n")
        ->Arg(64)
        ->Arg(1023);
  }
}

const bool added = [] {
#define ADD(p, R)                                                                                         \
  add_benchmarks<R>(#p, qbr_pdepl_avx2_##p##_init_helmholtz_2d, qbr_pdepl_avx2_##p##_commit_helmholtz_2d, \
                    qbr_pdepl_avx2_##p##_helmholtz_2d);
  QBR_FOR_EACH_REAL(ADD)
#undef ADD
  return true;
}();

}  // namespace
}  // namespace qbr::bench
