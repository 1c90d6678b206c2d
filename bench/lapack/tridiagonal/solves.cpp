// Solves with a tridiagonal factor. A single column is one or two chains of dependent steps, so its share of the
// ceiling is bound by their latency.
#include <vector>

#include "bench/ceiling.h"
#include "lapack/tridiagonal/exports.h"

namespace qbr::bench {
namespace {

using lapack::tridiagonal;

template <class T>
struct system {
  int n, nrhs, info;
  std::vector<T> dl, d, du, du2, b;
  std::vector<int> ipiv;
  std::vector<real_of<T>> real_d;

  explicit system(const benchmark::State& state)
      : n(state.range(0)),
        nrhs(state.range(1)),
        dl(n, element<T>(real_of<T>(0.25))),
        d(n, element<T>(1)),
        du(dl),
        du2(dl),
        b(n * nrhs, element<T>(1)),
        ipiv(n),
        real_d(n, 1) {
    for (int i = 0; i < n; ++i) ipiv[i] = i + 1;
  }
};

// Each solve takes so many multiply-adds for an element of b.
template <class T>
void run(benchmark::State& state, int multiply_adds, auto solve) {
  system<T> s(state);
  const std::vector<T> b = s.b;
  for (auto _ : state) {
    s.b = b;  // solved again and again it would leave the range of normal numbers
    solve(s);
  }
  report_operations<T>(state, (is_complex<T> ? 8.0 : 2.0) * multiply_adds * s.n * s.nrhs);
}

template <class T>
void dttrsb(benchmark::State& state) {
  run<T>(state, 3, [](system<T>& s) {
    tridiagonal<T>::dttrsb("N", &s.n, &s.nrhs, s.dl.data(), s.d.data(), s.du.data(), s.b.data(), &s.n, &s.info);
  });
}
template <class T>
void dttrfb(benchmark::State& state) {
  std::vector<T> dl, d;
  run<T>(state, 2, [&](system<T>& s) {
    dl = s.dl, d = s.d;
    tridiagonal<T>::dttrfb(&s.n, dl.data(), d.data(), s.du.data(), &s.info);
  });
}
template <class T>
void gtts2(benchmark::State& state) {
  run<T>(state, 4, [itrans = 0](system<T>& s) {
    tridiagonal<T>::gtts2(&itrans, &s.n, &s.nrhs, s.dl.data(), s.d.data(), s.du.data(), s.du2.data(), s.ipiv.data(),
                          s.b.data(), &s.n);
  });
}
template <class T>
void ptts2(benchmark::State& state) {
  run<T>(state, 3, [iuplo = 0](system<T>& s) {
    if constexpr (is_complex<T>)
      tridiagonal<T>::ptts2(&iuplo, &s.n, &s.nrhs, s.real_d.data(), s.du.data(), s.b.data(), &s.n);
    else tridiagonal<T>::ptts2(&s.n, &s.nrhs, s.d.data(), s.du.data(), s.b.data(), &s.n);
  });
}
template <class T>
void gtsv_small(benchmark::State& state) {
  std::vector<T> dl, d, du;
  run<T>(state, 4, [&](system<T>& s) {
    dl = s.dl, d = s.d, du = s.du;
    tridiagonal<T>::gtsv_small(&s.n, &s.nrhs, dl.data(), d.data(), du.data(), s.b.data(), &s.n, &s.info);
  });
}

#define MEASURE(name, T) BENCHMARK(name<T>)->Args({200, 1})->Args({200, 16});
#define MEASURE_ELEMENT(p, T) \
  MEASURE(dttrsb, T) MEASURE(gtts2, T) MEASURE(ptts2, T) BENCHMARK(dttrfb<T>)->Args({200, 1});
#define MEASURE_REAL(p, T) MEASURE(gtsv_small, T)
QBR_FOR_EACH_ELEMENT(MEASURE_ELEMENT)
QBR_FOR_EACH_REAL(MEASURE_REAL)

}  // namespace
}  // namespace qbr::bench
