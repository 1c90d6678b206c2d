/*
 * Checks the conversions of half precision against its formula, then the matrix and vector
 * products of two 16-bit formats against plain loops. The typed tests reach a format through a
 * struct of static functions: `operand` makes an input, `value` reads a result, `element` gives a
 * number the form a result is stored in, and `sum` repeats the order of summation. Matrices hold
 * whole numbers, so order doesn't matter there; vectors hold real values, so the model has to
 * match each rounding.
 */
#include <cfenv>

#include "blas/gemm/variants/short_floats.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/support/core_replacement.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

using gemm::bfloat16, gemm::half;

// The formula of half precision, by its fields.
float value_of_half(uint16_t h) {
  const int exponent = h >> 10 & 31, fraction = h & 1023;
  // Exponent 0 has no implied leading bit but the scale of exponent 1, so the numbers go on
  // without a gap from 1023 * 2^-24 to 1024 * 2^-24.
  const float size = exponent == 31  ? (fraction ? NAN : INFINITY)
                     : exponent == 0 ? std::ldexp(float(fraction), -24)
                                     : std::ldexp(float(fraction + 1024), exponent - 25);
  return h & 0x8000 ? -size : size;
}

TEST(HalfPrecision, every_number_and_back) {
  // Steps of eight fill a whole vector, so that each pattern passes through the scalar and the
  // vector conversion.
  for (int h = 0; h < 1 << 16; h += 8) {
    vec<uint16_t, 8> x;
    for (int l = 0; l < 8; ++l) x[l] = h + l;
    const auto wide = half::widen(x);
    for (int l = 0; l < 8; ++l) {
      const float want = value_of_half(h + l);
      const float one = half::widen(uint16_t(h + l));
      if (want != want) {
        EXPECT_TRUE(one != one && wide[l] != wide[l]);
        continue;
      }
      EXPECT_SAME_BITS(want, one);
      EXPECT_SAME_BITS(want, float(wide[l]));
      // The value came from a half, so there is nothing to round and both ways have to return the
      // same pattern.
      EXPECT_EQ(half::truncate(want), h + l);
      EXPECT_EQ(half::narrow(want), h + l);
      EXPECT_EQ(half::narrow(wide)[l], h + l);
    }
  }
}

TEST(HalfPrecision, roundings) {
  struct {
    float x;
    // Halves between 2048 and 4096 are 2 apart: 2051 is cut to 2050 (0x6801), while the nearest is
    // a tie that goes to the even 2052 (0x6802). From 65520 on the nearest is infinity, but
    // truncation stays at 65504 (0x7bff) until 65536. -2^-25 is a tie between zero and the
    // smallest number and becomes -0.
    int truncated, nearest;
  } cases[] = {{2051, 0x6801, 0x6802},        {1 + 3 * 0x1p-12f, 0x3c00, 0x3c01}, {65520, 0x7bff, 0x7c00},
               {65535.9f, 0x7bff, 0x7c00},    {-65536, 0xfc00, 0xfc00},           {0x1p-15f, 0x200, 0x200},
               {1.5f * 0x1p-20f, 0x18, 0x18}, {-0x1p-25f, 0x8000, 0x8000},        {0x1.8p-25f, 0, 1}};
  for (auto c : cases) {
    EXPECT_EQ(half::truncate(c.x), c.truncated) << c.x;
    EXPECT_EQ(half::narrow(c.x), c.nearest) << c.x;
    EXPECT_EQ(half::truncate(broadcast<8>(c.x))[7], c.truncated) << c.x;
  }
}

// Neither for a result of zero, nor for what C holds where it is not read.
TEST(HalfPrecision, products_raise_no_exception) {
  const int n = 8, step = 1;
  const uint16_t one = 0x3c00, zero = 0, a[n * n]{}, x[n]{};
  uint16_t y[n]{}, c[n * n];
  // The fraction's top bit is clear, so arithmetic on this NaN would raise FE_INVALID and betray a
  // read of C, which beta = 0 forbids.
  std::fill_n(c, n * n, 0x7d01);  // signalling
  std::feclearexcept(FE_ALL_EXCEPT);
  qbr_blas_avx2_xhgemv("N", &n, &n, &one, a, &n, x, &step, &one, y, &step);
  EXPECT_FALSE(std::fetestexcept(FE_INVALID));
  qbr_blas_avx2_xhgemm("N", "N", &n, &n, &n, &one, a, &n, a, &n, &zero, c, &n);
  EXPECT_FALSE(std::fetestexcept(FE_INVALID));
}

struct bfloat16_calls {
  using format = bfloat16;
  using result = float;
  // Keeps sign, exponent and 7 bits of fraction and drops the rest: 3 is 0x40400000 and becomes
  // 0x4040.
  static uint16_t operand(float x) { return uint32_t(detail::bits(x)) >> 16; }
  static float value(float x) { return x; }
  static float element(float x) { return x; }
  static void gemm_call(const char* ta, const char* tb, int m, int n, int k, float alpha, const uint16_t* a, int lda,
                        const uint16_t* b, int ldb, float beta, float* c, int ldc) {
    qbr_blas_avx2_xgemm_bf16bf16f32(ta, tb, nullptr, &m, &n, &k, &alpha, a, &lda, nullptr, b, &ldb, nullptr, &beta, c,
                                    &ldc);
  }
  static void gemv_call(const char* t, int m, int n, float alpha, const uint16_t* a, int lda, const uint16_t* x,
                        int incx, float beta, float* y, int incy) {
    qbr_blas_avx2_xgemv_bf16bf16f32(t, &m, &n, &alpha, a, &lda, x, &incx, &beta, y, &incy);
  }
  // Even and odd terms apart.
  static float sum(int n, float alpha, const float* a, const float* x, float y) {
    // y starts the even sum. For n = 5 it takes terms 0 and 2, the odd sum 1 and 3; then the two
    // are joined and term 4 comes last. A product of two operands has at most 16 significant bits,
    // which a float holds, so rounding is left to fma.
    float even = y, odd = 0;
    for (int p = 0; p < n / 2 * 2; p += 2)
      even = fma(alpha, a[p] * x[p], even), odd = fma(alpha, a[p + 1] * x[p + 1], odd);
    // With a single term there is no odd sum, and adding its 0 would turn a y of -0 into +0.
    if (n > 1) even += odd;
    return n % 2 ? fma(alpha, a[n - 1] * x[n - 1], even) : even;
  }
};

struct half_calls {
  using format = half;
  using result = uint16_t;
  static uint16_t operand(float x) { return half::narrow(x); }
  static float value(uint16_t x) { return half::widen(x); }
  static uint16_t element(float x) { return half::truncate(x); }
  static void gemm_call(const char* ta, const char* tb, int m, int n, int k, float alpha, const uint16_t* a, int lda,
                        const uint16_t* b, int ldb, float beta, uint16_t* c, int ldc) {
    const uint16_t f = operand(alpha), g = operand(beta);
    qbr_blas_avx2_xhgemm(ta, tb, &m, &n, &k, &f, a, &lda, b, &ldb, &g, c, &ldc);
  }
  static void gemv_call(const char* t, int m, int n, float alpha, const uint16_t* a, int lda, const uint16_t* x,
                        int incx, float beta, uint16_t* y, int incy) {
    const uint16_t f = operand(alpha), g = operand(beta);
    qbr_blas_avx2_xhgemv(t, &m, &n, &f, a, &lda, x, &incx, &g, y, &incy);
  }
  static float sum(int n, float alpha, const float* a, const float* x, float y) {
    // Unlike in bfloat16, alpha stays out of the loop: the terms are summed from zero and enter y
    // in one last fused step.
    float terms = 0;
    for (int p = 0; p < n; ++p) terms = fma(a[p], x[p], terms);
    return fma(alpha, terms, y);
  }
};

template <class Calls>
class ShortProducts : public testing::Test {};
using formats = testing::Types<bfloat16_calls, half_calls>;
TYPED_TEST_SUITE(ShortProducts, formats);

// Small whole numbers: exact in every order, and in both formats. Without memory too.
TYPED_TEST(ShortProducts, whole_matrices) {
  using C = TypeParam;
  using Y = typename C::result;
  struct {
    int m, n, k, failing_request;
  } cases[] = {{1, 1, 1, 0}, {13, 9, 0, 0}, {9, 17, 12, 0}, {70, 60, 30, 0}, {9, 17, 12, 1}, {11, 8, 5, 2}};
  random_values random;
  auto value = [](uint16_t x) { return C::format::widen(x); };
  for (auto s : cases)
    for (const char* ta : {"N", "t", "C"})
      for (const char* tb : {"n", "T", "C"})
        for (float alpha : {0, 1, 3})
          for (float beta : {0, 1, 2}) {
            const bool n_a = (*ta & ~32) == 'N', n_b = (*tb & ~32) == 'N';
            auto operand = [&](int, int) { return C::operand(random.whole_value<float>()); };
            const test_matrix<uint16_t> a(n_a ? s.m : s.k, n_a ? s.k : s.m, operand),
                b(n_b ? s.k : s.n, n_b ? s.n : s.k, operand);
            // With beta = 0, C holds NaN, so a result that had read it would not pass.
            test_matrix<Y> c(
                s.m, s.n, [&](int, int) { return beta ? C::element(random.whole_value<float>()) : C::element(NAN); });
            test_matrix<Y> expected = c;
            for (int j = 0; j < s.n; ++j)
              for (int i = 0; i < s.m; ++i) {
                float sum = 0;
                for (int p = 0; p < s.k; ++p) sum += value(n_a ? a(i, p) : a(p, i)) * value(n_b ? b(p, j) : b(j, p));
                // The beta term is left out at zero, because 0 * NaN is NaN.
                expected(i, j) = C::element(alpha * sum + (beta ? beta * C::value(c(i, j)) : 0));
              }
            failing_memory memory(s.failing_request);
            C::gemm_call(ta, tb, s.m, s.n, s.k, alpha, a.data(), a.ld, b.data(), b.ld, beta, c.data(), c.ld);
            EXPECT_EQ(memory.held(), 0);
            // Compared as floats, so that the sign of a zero does not count.
            for (int j = 0; j < s.n; ++j)
              for (int i = 0; i < s.m; ++i) EXPECT_EQ(C::value(c(i, j)), C::value(expected(i, j)));
          }
}

TYPED_TEST(ShortProducts, vectors_in_the_stated_order) {
  using C = TypeParam;
  using Y = typename C::result;
  random_values random;
  auto operand = [&](int, int) { return C::operand(random.real_value<float>()); };
  auto value = [](uint16_t x) { return C::format::widen(x); };
  for (auto [m, n] : {std::pair{1, 1}, {2, 9}, {9, 2}, {27, 14}, {8, 17}})
    for (bool turned : {false, true})
      for (int incx : {1, -2})
        for (int incy : {1, -3})
          for (float beta : {0.f, 1.f, 0.75f}) {
            const int results = turned ? n : m, terms = turned ? m : n;
            const float alpha = 1.25;
            const test_matrix<uint16_t> a(m, n, operand), x(std::abs(incx) * (terms - 1) + 1, 1, operand);
            test_matrix<Y> y(std::abs(incy) * (results - 1) + 1, 1,
                             [&](int, int) { return C::element(random.real_value<float>()); }),
                expected = y;
            for (int r = 0; r < results; ++r) {
              std::vector<float> factors(terms), values(terms);
              for (int p = 0; p < terms; ++p) {
                factors[p] = value(turned ? a(p, r) : a(r, p));
                // A negative step starts at the far end: with 9 terms at step -2, term 0 lies at
                // 16 and term 8 at 0.
                values[p] = value(x(incx < 0 ? (p - terms + 1) * incx : p * incx, 0));
              }
              Y& e = expected(incy < 0 ? (r - results + 1) * incy : r * incy, 0);
              // y is scaled and brought to its format first, then read back for the sum, so a half
              // is rounded twice. A beta of 1 skips this, and a beta of 0 ignores the old value.
              if (beta != 1) e = C::element(beta == 0 ? 0 : beta * C::value(e));
              e = C::element(C::sum(terms, alpha, factors.data(), values.data(), C::value(e)));
            }
            C::gemv_call(turned ? "c" : "N", m, n, alpha, a.data(), a.ld, x.data(), incx, beta, y.data(), incy);
            // Takes in the gaps between the elements, which must be left as they were.
            EXPECT_TRUE(y == expected) << m << " x " << n << ' ' << turned << incx << incy << ' ' << beta;
          }
}

}  // namespace
}  // namespace qbr::test
