#include <cmath>
#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "pde/exports.h"

namespace qbr::bench {
namespace {

// As shares of a real Fourier transform's 2.5 n log(n) operations.
template <class R, class Init, class Step>
void add_benchmarks(const std::string& precision, Init* init, Step* commit, Step* forward) {
  for (int type = 0; type < 6; ++type) {
    auto measure = [=](benchmark::State& state) {
      const int n = int(state.range(0));
      std::vector<R> f(n + 1), reals(QBR_TRANSFORM_REALS(n));
      pde::transform_words words;
      void* handle = nullptr;
      int32_t stat;
      init(&n, &type, &words, reals.data(), &stat);
      words.raw = 1;
      commit(f.data(), &handle, &words, reals.data(), &stat);
      for (auto _ : state) {
        forward(f.data(), &handle, &words, reals.data(), &stat);
        benchmark::ClobberMemory();
      }
      qbr_pdett_avx2_free_trig_transform(&handle, &words, &stat);
      report_operations<R>(state, 2.5 * n * std::log2(n));
    };
    benchmark::RegisterBenchmark(("trig_transform/" + std::to_string(type) + '/' + precision).c_str(), measure)
        ->ArgName("n")
        ->Arg(64)
        ->Arg(1024);
  }
}

const bool added = [] {
#define ADD(p, R)                                                                                             \
  add_benchmarks<R>(#p, qbr_pdett_avx2_##p##_init_trig_transform, qbr_pdett_avx2_##p##_commit_trig_transform, \
                    qbr_pdett_avx2_##p##_forward_trig_transform);
  QBR_FOR_EACH_REAL(ADD)
#undef ADD
  return true;
}();

}  // namespace
}  // namespace qbr::bench
