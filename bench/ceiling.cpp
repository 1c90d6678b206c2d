/*
 * Measures the two ceilings that the benchmarks are compared with and holds their main function.
 * Each ceiling is measured on first use and kept in a static variable; main asks for both before
 * it runs the benchmarks, so this work can't fall into a timed loop.
 */
#include "bench/ceiling.h"

#include <algorithm>
#include <chrono>
#include <vector>

#include "bench/peak.h"

namespace qbr::bench {

namespace {

// The shortest of 20 rounds, as disturbances from other processes only lengthen a round.
double seconds(auto work) {
  double best = 1e9;
  for (int round = 0; round < 20; ++round) {
    auto start = std::chrono::steady_clock::now();
    work();
    best = std::min(best, std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count());
  }
  return best;
}

}  // namespace

double multiply_add_ceiling(bool single_precision) {
  static const double doubles = peak();
  // A vector has twice as many lanes for floats as for doubles, so one measurement serves both.
  return single_precision ? 2 * doubles : doubles;
}

double streaming_ceiling() {
  static const double rate = [] {
    std::vector<char> from(128 << 20, 1), to(128 << 20, 2);
    return 2.0 * from.size() / seconds([&] {
             // The size is a multiple of 32, so the last load and store end exactly at the end.
             for (size_t i = 0; i < from.size(); i += 32) store(&to[i], load<32>(&from[i]));
             // Without this the compiler could drop the stores, since nothing reads them.
             asm volatile("" ::"r"(to.data()) : "memory");
           });
  }();
  return rate;
}

}  // namespace qbr::bench

// A share is no rate: it needs no "/s".
class shares : public benchmark::ConsoleReporter {
 public:
  shares() : ConsoleReporter(OO_Tabular) {}

 private:
  void ReportRuns(const std::vector<Run>& runs) override {
    std::vector<Run> plain = runs;
    for (Run& run : plain)
      for (auto& [name, counter] : run.counters) counter.flags = benchmark::Counter::kDefaults;
    ConsoleReporter::ReportRuns(plain);
  }
};

int main(int count, char** words) {
  benchmark::Initialize(&count, words);
  if (benchmark::ReportUnrecognizedArguments(count, words)) return 1;
  std::printf("ceilings: %.1f Gflop/s single, %.1f Gflop/s double, %.1f GB/s\n",
              qbr::bench::multiply_add_ceiling(true) / 1e9, qbr::bench::multiply_add_ceiling(false) / 1e9,
              qbr::bench::streaming_ceiling() / 1e9);
  shares reporter;
  benchmark::RunSpecifiedBenchmarks(&reporter);
}
