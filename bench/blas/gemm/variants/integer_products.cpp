/*
 * Times products of 8-bit and 16-bit integers with 32-bit results, and one 8-bit matrix-vector
 * product. `add_gemm` takes the operand types as template arguments and the kernel as a value; the
 * initialiser of `added` calls it for two type pairs and then registers the vector case itself.
 */
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"

namespace qbr::bench {
namespace {

template <class A, class B>
void add_gemm(const char* routine, auto multiply) {
  // The cost is in billions of operations: n = 1000 gives 2.
  for (int n : {64, 1000})
    measure<float>(name("blas/", routine, '/', n), cost{2e-9 * n * n * n, "Gop/s", ceiling::none},
                   [=](stopwatch& time) {
                     const float one = 1, zero = 0;
                     const A offset_a = 0;
                     // The offset of B is signed even when B is not: int8_t for uint8_t.
                     const std::make_signed_t<B> offset_b = 0;
                     const int32_t offset = 0;
                     const array<A> a(n * n, 1);
                     const array<B> b(n * n, 1);
                     array<int32_t> c(n * n);
                     time([&] {
                       // "F" asks for one fixed offset for the whole of C, hence the single
                       // `offset`.
                       multiply("N", "N", "F", &n, &n, &n, &one, a.data(), &n, &offset_a, b.data(), &n, &offset_b,
                                &zero, c.data(), &n, &offset);
                     });
                   });
}

const bool added = [] {
  add_gemm<int8_t, uint8_t>("gemm_s8u8s32", qbr_blas_avx2_xgemm_s8u8s32);
  add_gemm<int16_t, int16_t>("gemm_s16s16s32", qbr_blas_avx2_xgemm_s16s16s32);
  const int n = 8000;
  measure<float>(name("blas/gemv_s8u8s32/", n), elements<uint8_t>(n, n), [=](stopwatch& time) {
    const int step = 1;
    const float one = 1;
    // At one byte per element the matrix takes 64 MB.
    const array<uint8_t> a(n * n, 1), x(n, 1);
    array<int32_t> y(n);
    time([&] {
      qbr_blas_avx2_xgemv_s8u8s32(nullptr, nullptr, &n, &n, &one, a.data(), &n, nullptr, x.data(), nullptr, nullptr,
                                  &one, y.data(), &step, nullptr, 1);
    });
  });
  return true;
}();

}  // namespace
}  // namespace qbr::bench
