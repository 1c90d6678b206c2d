#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/variants/exports.h"

namespace qbr::bench {
namespace {

template <class A, class B, auto Multiply>
void integer_gemm(benchmark::State& state) {
  const int n = state.range(0);
  const float one = 1, zero = 0;
  const A offset_a = 0;
  const std::make_signed_t<B> offset_b = 0;
  const int32_t offset = 0;
  std::vector<A> a(n * n, 1);
  std::vector<B> b(n * n, 1);
  std::vector<int32_t> c(n * n);
  for (auto _ : state)
    Multiply("N", "N", "F", &n, &n, &n, &one, a.data(), &n, &offset_a, b.data(), &n, &offset_b, &zero, c.data(), &n,
             &offset);
  report_operations<std::conditional_t<sizeof(A) == 1, float, double>>(state, 2.0 * n * n * n);
}
BENCHMARK(integer_gemm<int8_t, uint8_t, gemm::qbr_blas_avx2_xgemm_s8u8s32>)->Name("gemm/s8u8s32")->Arg(64)->Arg(1000);
BENCHMARK(integer_gemm<int16_t, int16_t, gemm::qbr_blas_avx2_xgemm_s16s16s32>)
    ->Name("gemm/s16s16s32")
    ->Arg(64)
    ->Arg(1000);

void bytes_gemv(benchmark::State& state) {
  const int n = 4000, step = 1;
  const float one = 1;
  std::vector<uint8_t> a(n * n, 1), x(n, 1);
  std::vector<int32_t> y(n);
  for (auto _ : state)
    gemm::qbr_blas_avx2_xgemv_s8u8s32(nullptr, nullptr, &n, &n, &one, a.data(), &n, nullptr, x.data(), nullptr, nullptr,
                                      &one, y.data(), &step, nullptr, 1);
  report_bytes(state, double(n) * n);
}
BENCHMARK(bytes_gemv)->Name("gemm/s8u8s32/gemv");

}  // namespace
}  // namespace qbr::bench
