#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "lapack/auxiliary.h"

namespace qbr::bench {
namespace {

// Two halves of the same order, where nothing is left out. Only the products with their vectors count.
template <class R>
void add_lasd3(const std::string& name) {
  auto measure = [](benchmark::State& state) {
    const int half = int(state.range(0)), one = 1, groups[] = {0, 0, 2 * half}, n = 2 * half + 1, m = n + 1;
    std::vector<R> u(n * n), u2(n * n, R(1)), vt(m * m), vt2(m * m, R(1)), q(n * n), d(n), dsigma(n), z(n);
    std::vector<int> places(n);
    for (int j = 0; j < n; ++j) places[j] = j + 1;
    int info;
    for (auto _ : state) {
      for (int j = 0; j < n; ++j) dsigma[j] = R(j), z[j] = 1;
      lapack::auxiliary<R>::lasd3(&half, &half, &one, &n, d.data(), q.data(), &n, dsigma.data(), u.data(), &n,
                                  u2.data(), &n, vt.data(), &m, vt2.data(), &m, places.data(), groups, z.data(), &info);
    }
    report_operations<R>(state, 4.0 * n * n * n);
  };
  benchmark::RegisterBenchmark(name.c_str(), measure)->ArgName("half")->Arg(50)->Arg(300);
}

const bool added = [] {
  add_lasd3<float>("lasd3/s");
  add_lasd3<double>("lasd3/d");
  return true;
}();

}  // namespace
}  // namespace qbr::bench
