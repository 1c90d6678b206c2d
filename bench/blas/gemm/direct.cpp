/*
 * Measures the direct routines for products, symmetric products and triangular solves with Google
 * Benchmark. The `BENCHMARK` lines pair a template and element type with a function that lists
 * argument sets; a run decodes them from `state.range`, prepares the operands once and repeats the
 * call. The operation count reported at the end is that of a single call.
 */
#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/whole_operation.h"

namespace qbr::bench {
namespace {

// Arguments: m, n, k, and whether A is transposed.
template <class T>
void gemm_direct(benchmark::State& state) {
  const int m = state.range(0), n = state.range(1), k = state.range(2);
  const bool transposed = state.range(3);
  std::vector<T> a(m * k, element<T>(0.5)), b(k * n, element<T>(0.25)), c(m * n);
  for (auto _ : state) {
    // A transposed A is stored k x m, so its leading dimension is k: for 5 x 200 x 200 that is
    // 200, not 5. Beta is one, so C accumulates over the iterations.
    gemm::gemm_direct(transposed ? view::t : view::n, view::n, m, n, k, element<T>(-1), a.data(), transposed ? k : m,
                      b.data(), k, element<T>(1), c.data(), m);
    // Makes the compiler assume that memory is read here, so the writes to C can't be dropped.
    benchmark::ClobberMemory();
  }
  // A complex multiply-add is four real multiplications and four additions, a real one is one of
  // each.
  report_operations<T>(state, (is_complex<T> ? 8.0 : 2.0) * m * n * k);
}

void shapes(benchmark::internal::Benchmark* b) {
  for (int order : {4, 7, 8, 12, 16, 40})
    for (int transposed : {0, 1}) b->Args({order, order, order, transposed});
  b->Args({1000, 1, 100, 0})->Args({5, 200, 200, 1})->Args({1, 200, 200, 1});
}

BENCHMARK(gemm_direct<float>)->Apply(shapes);
BENCHMARK(gemm_direct<double>)->Apply(shapes);
BENCHMARK(gemm_direct<complex<float>>)->Apply(shapes);
BENCHMARK(gemm_direct<complex<double>>)->Apply(shapes);

// The order of both matrices, and the side of the symmetric one.
template <class T>
void symm_direct(benchmark::State& state) {
  const int n = state.range(0);
  std::vector<T> a(n * n, element<T>(0.5)), b = a, c = a;
  for (auto _ : state) {
    gemm::symm_direct<T, false>(state.range(1) ? side::right : side::left, triangle::upper, n, n, element<T>(1),
                                a.data(), n, b.data(), n, element<T>(0), c.data(), n);
    benchmark::ClobberMemory();
  }
  report_operations<T>(state, (is_complex<T> ? 8.0 : 2.0) * n * n * n);
}

void small_orders(benchmark::internal::Benchmark* b) {
  b->ArgsProduct({{3, 4, 5, 7, 9}, {0, 1}});
}

// Order, other size, side and view of the triangle.
template <class T>
void trsm_direct(benchmark::State& state) {
  const int order = state.range(0), others = state.range(1);
  const side s = state.range(2) ? side::right : side::left;
  // The triangle sits on side `s`: order 80 with 8 others makes B 80 x 8 on the left and 8 x 80 on
  // the right.
  const int m = s == side::left ? order : others, n = s == side::left ? others : order;
  // The zero matrix acts as the identity, since `true` below asks for an implied unit diagonal. B
  // therefore keeps its ones however often the solve runs in place.
  std::vector<T> a(order * order), b(m * n, element<T>(1));
  for (auto _ : state) {
    gemm::trsm_direct(s, triangle::lower, state.range(3) ? view::t : view::n, true, m, n, element<T>(1), a.data(),
                      order, b.data(), m);
    benchmark::ClobberMemory();
  }
  // Half the work of a full product: order 16 with 8 others counts 2048 operations in a real type.
  report_operations<T>(state, (is_complex<T> ? 4.0 : 1.0) * order * order * others);
}

void triangles(benchmark::internal::Benchmark* b) {
  b->ArgsProduct({{3, 7, 16, 80}, {8, 40}, {0, 1}, {0, 1}});
}

BENCHMARK(trsm_direct<float>)->Apply(triangles);
BENCHMARK(trsm_direct<double>)->Apply(triangles);
BENCHMARK(trsm_direct<complex<float>>)->Apply(triangles);
BENCHMARK(trsm_direct<complex<double>>)->Apply(triangles);
BENCHMARK(symm_direct<float>)->Apply(small_orders);
BENCHMARK(symm_direct<double>)->Apply(small_orders);
BENCHMARK(symm_direct<complex<float>>)->Apply(small_orders);
BENCHMARK(symm_direct<complex<double>>)->Apply(small_orders);

}  // namespace
}  // namespace qbr::bench
