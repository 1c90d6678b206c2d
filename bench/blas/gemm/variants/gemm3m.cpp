/*
 * Times the complex product `gemm3m` with B transposed, on square matrices of three orders.
 */
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"

namespace qbr::bench {
namespace {

QBR_BY_COMPLEX(gemm3m, qbr_blas_avx2_x, gemm3m)

// Three real products in place of four.
const bool added = for_each_complex([]<class T>(T one) {
  // The cost counts three quarters of an ordinary product: 196,608 multiply-adds for n = 64.
  for (int n : {64, 250, 1000})
    measure<T>(name("blas/%gemm3m/", n), multiply_adds<T>(0.75, n, n, n), [=](stopwatch& time) {
      const T zero{};
      const array<T> a(n * n, one), b(a);
      array<T> c(n * n);
      time([&] { gemm3m<T>("N", "T", &n, &n, &n, &one, a.data(), &n, b.data(), &n, &zero, c.data(), &n); });
    });
});

}  // namespace
}  // namespace qbr::bench
