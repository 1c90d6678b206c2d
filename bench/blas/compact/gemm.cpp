/*
 * Compares batched products of small matrices in compact format with products made by separate
 * calls. Two constants register the cases as they are initialised: the first covers the element
 * types, several orders and a transposed A, the second loops over ordinary column-major matrices
 * in double.
 */
#include "bench/measure.h"
#include "blas/compact/pack.h"
#include "frame/core/blas.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"

namespace qbr::bench {
namespace {

using namespace compact;

QBR_BY_ELEMENT(gemm, qbr_blas_avx2_x, gemm_compact)

const bool added = for_each_element([]<class T>(T one) {
  auto add = [=](int n, int matrices, int transa) {
    measure<T>(name("blas/%gemm_compact/", transa == transposed ? "t/" : "n/", n, '/', matrices, "_matrices"),
               multiply_adds<T>(matrices, n, n, n), [=](stopwatch& time) {
                 // Counted in reals: 64 matrices of order 4 hold 1024 elements, which makes 2048
                 // reals for a complex type.
                 const int count = matrices * n * n * sizeof(T) / sizeof(real_of<T>);
                 core::buffer<real_of<T>> a(count), b(count), c(count);
                 // A constant fill gives the same operands however the format orders real and
                 // imaginary parts.
                 std::fill_n(a.data(), count, 0.5);
                 std::fill_n(b.data(), count, 0.5);
                 time([&] {
                   gemm<T>(column_major, transa, not_transposed, n, n, n, one, a, n, b, n, T{}, c, n, format_256,
                           matrices);
                 });
               });
  };
  // In double, an operand of 64 matrices of order 8 takes 32 KiB, one of 10,000 about 5 MB.
  for (auto [n, matrices] : {std::pair{4, 64}, {8, 64}, {16, 16}, {8, 10000}}) add(n, matrices, not_transposed);
  add(8, 64, transposed);
});

// The same 10,000 products one by one, for comparison.
const bool also_added = [] {
  constexpr int n = 8, matrices = 10000, count = matrices * n * n;
  measure<double>(name("blas/%gemm/", n, "/one_by_one/", matrices, "_matrices"),
                  multiply_adds<double>(matrices, n, n, n), [](stopwatch& time) {
                    const array<double> a(count, 0.5), b(a);
                    array<double> c(count);
                    time([&] {
                      // `k` is an element offset, not a matrix number: 0, 64, 128 and so on.
                      for (int k = 0; k < count; k += n * n)
                        core::gemm('N', 'N', n, n, n, 1.0, &a[k], n, &b[k], n, 0.0, &c[k], n);
                    });
                  });
  return true;
}();

}  // namespace
}  // namespace qbr::bench
