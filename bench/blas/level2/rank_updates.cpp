// Matrices far beyond the caches: each element is read and written once.
#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "blas/level2/level2.h"

namespace qbr::bench {
namespace {

// n * n is 9 million, well within an int; that is 36 MB of floats and 144 MB of complex doubles.
constexpr int n = 3000;

template <class T>
void add_benchmarks(const std::string& type) {
  auto add = [&](std::string name, double elements, auto run) {
    // Captures by value, because the benchmark runs long after this function and its locals are
    // gone.
    benchmark::RegisterBenchmark((name + '/' + type).c_str(), [=](benchmark::State& state) {
      std::vector<T> a(n * n), x(n, element<T>(1)), y(n, element<T>(1));
      for (auto _ : state) run(strided<const T>(x.data(), 1), strided<const T>(y.data(), 1), a.data());
      report_bytes(state, 2 * elements * sizeof(T));
    });
  };
  T alpha = element<T>(0.5);
  add("ger", n * n, [=](auto x, auto y, T* a) { level2::geru(n, n, alpha, x, y, a, n); });
  // Only a triangle is updated, 4.5 million elements. The factor is a real 0.5 for complex types
  // too, where her2 takes alpha as a T.
  add("her", n * n / 2, [=](auto x, auto, T* a) { level2::her(triangle::lower, n, 0.5, x, a, n); });
  add("her2", n * n / 2, [=](auto x, auto y, T* a) { level2::her2(triangle::upper, n, alpha, x, y, a, n); });
}

const bool added = add_for_each_element([]<class T>(const char* type) { add_benchmarks<T>(type); });

}  // namespace
}  // namespace qbr::bench
