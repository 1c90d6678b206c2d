// The last or first 32 columns of matrices in and beyond the caches.
#include "lapack/updates/end_block.h"

#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "frame/core.h"

namespace qbr::bench {
namespace {

constexpr int nb = 32;

template <class T>
void add_benchmarks(const std::string& type) {
  auto add = [&](std::string name, bool by_operations, auto run) {
    auto body = [=](benchmark::State& state) {
      const int n = int(state.range(0));
      lapack::end_block block(state.range(1) == 0, n, nb);
      auto before = core::cbwr_get.exchange(state.range(2) ? [](int) { return 1; } : [](int) { return 0; });
      std::vector<T> a(n * n), x(n * nb, element<T>(1)), y(n * nb, element<T>(1));
      for (auto _ : state) {
        run(block, x.data(), y.data(), a.data());
        benchmark::ClobberMemory();
      }
      core::cbwr_get.exchange(before);
      const double elements = double(n) * nb - nb * nb / 2;
      if (by_operations) report_operations<T>(state, elements * 2 * nb * (is_complex<T> ? 8 : 2));
      else report_bytes(state, (name == "hemv_nb" ? 1 : 2) * elements * sizeof(T));
    };
    benchmark::RegisterBenchmark((name + '/' + type).c_str(), body)
        ->ArgNames({"n", "lower", "fast"})
        ->ArgsProduct({{200, 2000}, {0, 1}, {0, 1}});
  };
  T one = element<T>(1);
  add("hemv_nb", false, [=](auto block, T* x, T* y, T* a) { lapack::hemv_nb(block, one, a, block.n, x, one, y); });
  add("her2_nb", false, [=](auto block, T* x, T* y, T* a) { lapack::her2_nb(block, one, x, y, a, block.n); });
  add("her2k_nb", true,
      [=](auto block, T* x, T* y, T* a) { lapack::her2k_nb(block, nb, x, block.n, y, block.n, a, block.n); });
}

const bool added = add_for_each_element([]<class T>(const char* type) { add_benchmarks<T>(type); });

}  // namespace
}  // namespace qbr::bench
