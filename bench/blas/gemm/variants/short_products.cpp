#include <vector>

#include "bench/ceiling.h"
#include "blas/gemm/variants/exports.h"

namespace qbr::bench {
namespace {

constexpr uint16_t one_half = 0x3c00, one_bfloat = 0x3f80;

void bfloat16_gemm(benchmark::State& state) {
  const int n = state.range(0);
  const float one = 1, zero = 0;
  std::vector<uint16_t> a(n * n, one_bfloat), b(n * n, one_bfloat);
  std::vector<float> c(n * n);
  for (auto _ : state)
    gemm::qbr_blas_avx2_xgemm_bf16bf16f32("N", "N", nullptr, &n, &n, &n, &one, a.data(), &n, nullptr, b.data(), &n,
                                          nullptr, &zero, c.data(), &n);
  report_operations<float>(state, 2.0 * n * n * n);
}
void half_gemm(benchmark::State& state) {
  const int n = state.range(0);
  const uint16_t zero = 0;
  std::vector<uint16_t> a(n * n, one_half), b(n * n, one_half), c(n * n);
  for (auto _ : state)
    gemm::qbr_blas_avx2_xhgemm("N", "N", &n, &n, &n, &one_half, a.data(), &n, b.data(), &n, &zero, c.data(), &n);
  report_operations<float>(state, 2.0 * n * n * n);
}
BENCHMARK(bfloat16_gemm)->Name("gemm/bfloat16/gemm")->Arg(64)->Arg(1000);
BENCHMARK(half_gemm)->Name("gemm/half/gemm")->Arg(64)->Arg(1000);

void bfloat16_gemv(benchmark::State& state) {
  const int n = 2000, step = 1;
  const float one = 1;
  std::vector<uint16_t> a(n * n, one_bfloat), x(n, one_bfloat);
  std::vector<float> y(n);
  for (auto _ : state)
    gemm::qbr_blas_avx2_xgemv_bf16bf16f32(state.range(0) ? "T" : "N", &n, &n, &one, a.data(), &n, x.data(), &step, &one,
                                          y.data(), &step);
  report_bytes(state, 2.0 * n * n);
}
void half_gemv(benchmark::State& state) {
  const int n = 2000, step = 1;
  std::vector<uint16_t> a(n * n, one_half), x(n, one_half), y(n);
  for (auto _ : state)
    gemm::qbr_blas_avx2_xhgemv(state.range(0) ? "T" : "N", &n, &n, &one_half, a.data(), &n, x.data(), &step, &one_half,
                               y.data(), &step);
  report_bytes(state, 2.0 * n * n);
}
BENCHMARK(bfloat16_gemv)->Name("gemm/bfloat16/gemv")->Arg(0)->Arg(1);
BENCHMARK(half_gemv)->Name("gemm/half/gemv")->Arg(0)->Arg(1);

}  // namespace
}  // namespace qbr::bench
