#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "trans/trans.h"

namespace qbr::bench {
namespace {

// Square matrices that the first cache holds, and others that exceed all caches. Everything runs on this thread.
template <class T>
void add_benchmarks(const std::string& type) {
  auto add = [&](const std::string& name, int passes, auto run) {
    auto measure = [=](benchmark::State& state) {
      const int n = int(state.range(0));
      std::vector<T> a(n * n), b(n * n), y(n * n);
      for (auto _ : state) {
        run(n, a.data(), b.data(), y.data());
        benchmark::ClobberMemory();
      }
      report_bytes(state, double(passes) * n * n * sizeof(T));
    };
    benchmark::RegisterBenchmark(("trans/" + name + '/' + type).c_str(), measure)->ArgName("n")->Arg(48)->Arg(2000);
  };
  const T one = element<T>(1), two = element<T>(2);
  auto square = [](int n) { return trans::line_shape('R', n, n); };
  for (char letter : {'N', 'T', 'C'}) {
    const auto op = trans::operation_of(letter);
    add(std::string("copy_") + letter, 2,
        [=](int n, const T* a, T* b, T*) { trans::copy(op, square(n), two, a, n, 1, b, n, 1); });
  }
  const auto turned = trans::operation_of('T'), straight = trans::operation_of('N');
  add("in_place_T", 2, [=](int n, T* a, T*, T*) { trans::copy_in_place(turned, square(n), two, a, n, n); });
  add("in_place_half_T", 1, [=](int n, T* a, T*, T*) {
    trans::copy_in_place(turned, {'R', uint32_t(n), uint32_t(n / 2)}, one, a, n / 2, n);
  });
  add("add_N_T", 3, [=](int n, const T* a, const T* b, T* y) {
    trans::add(square(n), straight, two, a, n, turned, one, b, n, y, n);
  });
}

const bool added = add_for_each_element([]<class T>(const char* type) { add_benchmarks<T>(type); });

}  // namespace
}  // namespace qbr::bench
