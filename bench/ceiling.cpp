#include "bench/ceiling.h"

#include <algorithm>
#include <chrono>
#include <vector>

namespace qbr::bench {

namespace {

double seconds(auto work) {
  double best = 1e9;
  for (int round = 0; round < 20; ++round) {
    auto start = std::chrono::steady_clock::now();
    work();
    best = std::min(best, std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count());
  }
  return best;
}

template <class R>
double multiply_adds() {
  constexpr int rounds = 1000000, steps = 4;
  constexpr int n = full_lanes<R>;
  auto x = broadcast<n>(R(0.5));
  double time = seconds([&] {
    for (int i = 0; i < rounds; ++i) {
      // Eight registers hold too few sums to hide the latency of a step, so new ones start while the last ones finish.
      vec<R, n> a = x, b = x, c = x, d = x;
      asm volatile("" : "+x"(a), "+x"(b), "+x"(c), "+x"(d));
#pragma GCC unroll 4
      for (int k = 0; k < steps; ++k) {
        a = fma(x, x, a), b = fma(x, x, b), c = fma(x, x, c), d = fma(x, x, d);
        asm volatile("" : "+x"(a), "+x"(b), "+x"(c), "+x"(d));
      }
    }
  });
  return 4.0 * steps * rounds * n * 2 / time;
}

}  // namespace

double multiply_add_ceiling(bool single_precision) {
  static const double single = multiply_adds<float>(), twice = multiply_adds<double>();
  return single_precision ? single : twice;
}

double streaming_ceiling() {
  static const double rate = [] {
    std::vector<char> from(128 << 20, 1), to(128 << 20, 2);
    return 2.0 * from.size() / seconds([&] {
             for (size_t i = 0; i < from.size(); i += 32) store(&to[i], load<32>(&from[i]));
             asm volatile("" ::"r"(to.data()) : "memory");
           });
  }();
  return rate;
}

}  // namespace qbr::bench

int main(int count, char** words) {
  benchmark::Initialize(&count, words);
  if (benchmark::ReportUnrecognizedArguments(count, words)) return 1;
  std::printf("ceilings: %.1f Gflop/s single, %.1f Gflop/s double, %.1f GB/s\n",
              qbr::bench::multiply_add_ceiling(true) / 1e9, qbr::bench::multiply_add_ceiling(false) / 1e9,
              qbr::bench::streaming_ceiling() / 1e9);
  benchmark::RunSpecifiedBenchmarks();
}
