#include <string>
#include <vector>

#include "bench/ceiling.h"
#include "lapack/auxiliary.h"

namespace qbr::bench {
namespace {

// All elements of v are 1 and tau is 2 divided by their number: real reflectors, which keep the size of what they meet.
template <class T>
T tau_of(int order) {
  return element<T>(real_of<T>(2) / order);
}

// A reflector takes a multiplication and an addition for its sums and another two for the update.
template <class T>
constexpr double operations_each = is_complex<T> ? 16 : 4;

template <class T>
void add_larfx(const std::string& name, bool left) {
  auto measure = [=](benchmark::State& state) {
    const int order = int(state.range(0)), others = 64, m = left ? order : others, n = left ? others : order;
    const T tau = tau_of<T>(order);
    std::vector<T> v(order, element<T>(1)), c(m * n, element<T>(1));
    for (auto _ : state) {
      lapack::auxiliary<T>::larfx(left ? "L" : "R", &m, &n, v.data(), &tau, c.data(), &m, nullptr);
      benchmark::ClobberMemory();
    }
    report_operations<T>(state, operations_each<T> * m * n);
  };
  benchmark::RegisterBenchmark(name.c_str(), measure)->ArgName("order")->Arg(2)->Arg(3)->Arg(4)->Arg(7)->Arg(10);
}

template <class T>
void add_2hv(const std::string& name) {
  auto measure = [](benchmark::State& state) {
    const int m = int(state.range(0)), n = int(state.range(1));
    std::vector<T> v(2 * n, element<T>(1)), a((n + 1) * m, element<T>(1));
    v[0] = v[n] = tau_of<T>(n);
    for (auto _ : state) {
      lapack::auxiliary<T>::apply_2hv(a.data(), v.data(), &n, &m, &m, &n);
      benchmark::ClobberMemory();
    }
    report_operations<T>(state, 2 * operations_each<T> * m * n);
  };
  benchmark::RegisterBenchmark(name.c_str(), measure)->ArgNames({"m", "n"})->Args({48, 48})->Args({500, 100});
}

template <class T>
void add_rot3(const std::string& name) {
  benchmark::RegisterBenchmark(name.c_str(), [](benchmark::State& state) {
    const int n = 200;
    const T tau = tau_of<T>(3), one = element<T>(1);
    std::vector<T> x(n, one), y(n, one), z(n, one);
    for (auto _ : state) {
      lapack::auxiliary<T>::rot3(&n, x.data(), nullptr, y.data(), nullptr, z.data(), nullptr, &tau, &one, &one);
      benchmark::ClobberMemory();
    }
    report_operations<T>(state, operations_each<T> * 3 * n);
  });
}

const bool added = [] {
  add_larfx<double>("larfx_left/d", true);
  add_larfx<double>("larfx_right/d", false);
  add_larfx<complex<float>>("larfx_left/c", true);
  add_larfx<complex<float>>("larfx_right/c", false);
  add_2hv<double>("apply_2hv/d");
  add_2hv<complex<double>>("apply_2hv/z");
#define ADD(p, T) add_rot3<T>("rot3/" #p);
  QBR_FOR_EACH_ELEMENT(ADD)
  return true;
}();

}  // namespace
}  // namespace qbr::bench
