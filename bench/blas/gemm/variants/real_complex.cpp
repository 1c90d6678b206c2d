/*
 * Times products of a real matrix with a complex matrix or vector, in single and double precision.
 */
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"

namespace qbr::bench {
namespace {

QBR_BY_PRECISION(gemm, qbr_blas_avx2_x, sc, dz, gemm)
QBR_BY_PRECISION(gemv, qbr_blas_avx2_, sc, dz, gemv)

const bool added = for_each_complex([]<class T>(T one) {
  using R = real_of<T>;
  // Goes into the names: a four-byte real gives "sc", otherwise it is "dz".
  const char* types = sizeof(R) == 4 ? "sc" : "dz";

  // With three rows or columns the operands are not packed.
  for (auto [m, n] : {std::pair{64, 64}, {1000, 1000}, {3, 400}})
    measure<T>(name("blas/", types, "gemm/", m, 'x', n, 'x', n), multiply_adds<T>(0.5, m, n, n), [=](stopwatch& time) {
      const T zero{};
      // A is real, so an element product takes two real multiplications instead of four, hence the
      // cost factor 0.5.
      const array<R> a(n * n, 1);
      const array<T> b(n * n, one);
      array<T> c(n * n);
      time([&] { gemm<T>("N", "N", &m, &n, &n, &one, a.data(), &n, b.data(), &n, &zero, c.data(), &n); });
    });
  for (const char* trans : {"n", "t"})
    for (auto [m, n] : {std::pair{2000, 2000}, {2000, 3}})
      measure<T>(name("blas/", types, "gemv/", trans, '/', m, 'x', n), elements<R>(m, n), [=](stopwatch& time) {
        const int step = 1;
        const array<R> a(m * n, 1);
        // Both vectors get m elements, enough for either view: at 2000 x 3 the plain product reads
        // 3 of x and the transposed one writes 3 of y.
        const array<T> x(m, one);
        array<T> y(m);
        time([&] { gemv<T>(trans, &m, &n, &one, a.data(), &m, x.data(), &step, &one, y.data(), &step); });
      });
});

}  // namespace
}  // namespace qbr::bench
