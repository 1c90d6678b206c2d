#include "bench/ceiling.h"
#include "frame/core.h"
#include "lapack/compact/exports.h"
#include "lapack/exports.h"

namespace qbr::bench {
namespace {

using namespace compact;

// Upper triangular matrices: an LU factorization leaves them as they are, so it can be repeated.
template <class T>
struct upper_triangles : core::buffer<real_of<T>> {
  upper_triangles(int n, int nm) : core::buffer<real_of<T>>(uint64_t(nm) * n * n * numbers) {
    for (int k = 0; k < nm * n * n * numbers; ++k) {
      int element = k / (numbers * width) % (n * n);
      this->data()[k] = element % n <= element / n ? 1.25 : 0;
    }
  }
  static constexpr int numbers = is_complex<T> ? 2 : 1, width = full_lanes<real_of<T>>;
};

template <class T>
void compact_lu(benchmark::State& state) {
  int n = state.range(0), nm = state.range(1), info;
  upper_triangles<T> a(n, nm);
  for (auto _ : state) factorizations<T>::lu(&column_major, &n, &n, a, &n, &info, &format_256, &nm);
  report_operations<T>(state, (is_complex<T> ? 8 : 2) / 3.0 * nm * n * n * n);
}

// Of identities.
template <class T>
void compact_cholesky(benchmark::State& state) {
  int n = state.range(0), nm = state.range(1), info;
  upper_triangles<T> a(n, nm);
  for (int k = 0; k < nm * n * n * a.numbers; ++k) {
    int element = k / a.width / a.numbers % (n * n);
    a[k] = element / n == element % n && k / a.width % a.numbers == 0;
  }
  for (auto _ : state) factorizations<T>::cholesky(&column_major, &lower, &n, a, &n, &info, &format_256, &nm);
  report_operations<T>(state, (is_complex<T> ? 8 : 2) / 6.0 * nm * n * n * n);
}

// Of upper triangles below a row of zeros.
template <class T>
void compact_qr(benchmark::State& state) {
  int n = state.range(0), nm = state.range(1), info, size = 0;
  upper_triangles<T> a(n, nm), tau(n, nm), work(n, nm);
  for (auto _ : state) factorizations<T>::qr(&column_major, &n, &n, a, &n, tau, work, &size, &info, &format_256, &nm);
  report_operations<T>(state, (is_complex<T> ? 8 : 2) * 2 / 3.0 * nm * n * n * n);
}

template <class T>
void compact_inverse(benchmark::State& state) {
  int n = state.range(0), nm = state.range(1), info, size = 0;
  upper_triangles<T> a(n, nm), work(n, nm);
  for (int k = 0; k < nm * n * n * a.numbers; ++k) a[k] = a[k] ? 1 : 0;  // Jordan
  for (auto _ : state) factorizations<T>::inverse(&column_major, &n, a, &n, work, &size, &info, &format_256, &nm);
  report_operations<T>(state, (is_complex<T> ? 8 : 2) * 2 / 3.0 * nm * n * n * n);
}
// The same 10,000 factorizations one by one, for comparison.
void lu_matrix_by_matrix(benchmark::State& state) {
  int n = 8, nm = 10000, pivots[8], info;
  core::buffer<double> a(nm * n * n);
  for (int k = 0; k < nm * n * n; ++k) a[k] = k % n <= k / n % n ? 1.25 : 0;
  for (auto _ : state)
    for (int k = 0; k < nm; ++k) lapack::dense<double>::getrf_small(&n, &n, a + k * n * n, &n, pivots, &info);
  report_operations<double>(state, 2 / 3.0 * nm * n * n * n);
}
BENCHMARK(lu_matrix_by_matrix);

void cases(benchmark::internal::Benchmark* b) {
  b->ArgNames({"order", "matrices"})->Args({3, 64})->Args({4, 64})->Args({8, 64})->Args({16, 16})->Args({8, 10000});
}
BENCHMARK(compact_lu<float>)->Apply(cases);
BENCHMARK(compact_lu<double>)->Apply(cases);
BENCHMARK(compact_lu<complex<float>>)->Apply(cases);
BENCHMARK(compact_lu<complex<double>>)->Apply(cases);
BENCHMARK(compact_cholesky<float>)->Apply(cases);
BENCHMARK(compact_cholesky<double>)->Apply(cases);
BENCHMARK(compact_cholesky<complex<double>>)->Apply(cases);
BENCHMARK(compact_qr<float>)->Apply(cases);
BENCHMARK(compact_qr<double>)->Apply(cases);
BENCHMARK(compact_qr<complex<double>>)->Apply(cases);
BENCHMARK(compact_inverse<float>)->Apply(cases);
BENCHMARK(compact_inverse<double>)->Apply(cases);
BENCHMARK(compact_inverse<complex<double>>)->Apply(cases);

}  // namespace
}  // namespace qbr::bench
