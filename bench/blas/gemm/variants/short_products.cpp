/*
 * Times products on 16-bit elements, in half and bfloat formats, by calling the kernels'
 * BLAS-style entry points directly. A single helper allocates the operands, fills the inputs with
 * the bit pattern of one and times the call. An initializer registers matrix products and
 * matrix-vector products with it as the program starts.
 */
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"

namespace qbr::bench {
namespace {

// Bit patterns, as uint16_t has no arithmetic of its own for these formats: 0x3c00 holds 15 in the
// exponent field, the bias of half, and 0x3f80 is the upper half of the float 0x3f800000.
constexpr uint16_t half_one = 0x3c00, half_zero = 0, bfloat_one = 0x3f80;
constexpr float one = 1, zero = 0;
constexpr int step = 1;

template <class T>
void add(const std::string& routine, int n, cost c, uint16_t number, auto run) {
  measure<float>(name("blas/", routine, '/', n), c, [=](stopwatch& time) {
    const array<uint16_t> a(n * n, number), b(a);
    // T is the type of the result, float for the bf16bf16f32 routines. Matrix-vector products use
    // just the first n of the n * n elements here and in b.
    array<T> c(n * n);
    time([&] { run(a.data(), b.data(), c.data()); });
  });
}

const bool added = [] {
  for (int n : {64, 1000}) {
    add<float>("gemm_bf16bf16f32", n, multiply_adds<float>(n, n, n), bfloat_one, [=](auto a, auto b, auto c) {
      qbr_blas_avx2_xgemm_bf16bf16f32("N", "N", nullptr, &n, &n, &n, &one, a, &n, nullptr, b, &n, nullptr, &zero, c,
                                      &n);
    });
    add<uint16_t>("hgemm", n, multiply_adds<float>(n, n, n), half_one, [=](auto a, auto b, auto c) {
      qbr_blas_avx2_xhgemm("N", "N", &n, &n, &n, &half_one, a, &n, b, &n, &half_zero, c, &n);
    });
  }
  const int n = 4000;
  for (const char* trans : {"n", "t"}) {
    add<float>(name("gemv_bf16bf16f32/", trans), n, elements<uint16_t>(n, n), bfloat_one, [=](auto a, auto x, auto y) {
      qbr_blas_avx2_xgemv_bf16bf16f32(trans, &n, &n, &one, a, &n, x, &step, &one, y, &step);
    });
    add<uint16_t>(name("hgemv/", trans), n, elements<uint16_t>(n, n), half_one, [=](auto a, auto x, auto y) {
      qbr_blas_avx2_xhgemv(trans, &n, &n, &half_one, a, &n, x, &step, &half_one, y, &step);
    });
  }
  return true;
}();

}  // namespace
}  // namespace qbr::bench
