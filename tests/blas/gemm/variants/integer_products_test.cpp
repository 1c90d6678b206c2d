/*
 * Checks products of 16-bit and 8-bit integers that give 32-bit results. One typed test runs for
 * words and bytes, which supply the operand types and the routine, and compares with sums formed
 * in 64 bits. The other tests use fixed numbers for rounding and limits, and for the saturation of
 * pairs in the byte matrix by vector product.
 */
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/support/core_replacement.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

struct words {
  using A = int16_t;
  using B = int16_t;
  using offset = int16_t;
  static constexpr auto multiply = qbr_blas_avx2_xgemm_s16s16s32;
};
struct bytes {
  using A = int8_t;
  using B = uint8_t;
  using offset = int8_t;
  static constexpr auto multiply = qbr_blas_avx2_xgemm_s8u8s32;
};

// Rounds halves away from zero: 1.5 becomes 2 and -1.5 becomes -2. The limits are applied before
// the conversion, because converting a double outside the range of int32_t is undefined.
int32_t rounded(double x) {
  x = x >= 0 ? std::min(x + 0.5, 2147483647.0) : std::max(x - 0.5, -2147483648.0);
  return int32_t(x);
}

template <class Types>
class IntegerGemm : public testing::Test {};
using operand_types = testing::Types<words, bytes>;
TYPED_TEST_SUITE(IntegerGemm, operand_types);

// Operands of all sizes, the extremes among them: every sum is exact. Without memory too.
TYPED_TEST(IntegerGemm, exact_sums) {
  using A = typename TypeParam::A;
  using B = typename TypeParam::B;
  using O = typename TypeParam::offset;
  struct {
    int m, n, k;
  } shapes[] = {{1, 1, 1}, {5, 3, 0}, {9, 12, 33}, {33, 34, 300}, {260, 20, 129}};
  random_values random;
  auto any = [&]<class E>(E) {
    using limits = std::numeric_limits<E>;
    const int kind = random.between(0, 3);
    return E(kind == 0 ? limits::min() : kind == 1 ? limits::max() : random.between(limits::min(), limits::max()));
  };
  for (auto s : shapes)
    for (const char* ta : {"N", "t", "C"})
      for (const char* tb : {"n", "T", "c"})
        for (const char* kind : {"F", "r", "C"})
          for (bool memory : {true, false}) {
            // Clearing bit 32 makes an ASCII letter upper case, so 'n' and 'N' count alike.
            const bool n_a = (*ta & ~32) == 'N', n_b = (*tb & ~32) == 'N';
            const test_matrix<A> a(n_a ? s.m : s.k, n_a ? s.k : s.m, [&](int, int) { return any(A()); });
            const test_matrix<B> b(n_b ? s.k : s.n, n_b ? s.n : s.k, [&](int, int) { return any(B()); });
            const O ao = any(O()), bo = any(O());
            // alpha is a power of two and beta is 0, 1/2 or 1, so the double arithmetic below is
            // exact and rounding happens once, in rounded.
            const float alpha = std::ldexp(1.f, -random.between(0, 20)), beta = random.between(0, 2) / 2.f;
            test_matrix<int32_t> c(s.m, s.n, [&](int, int) { return random.between(-1000, 1000); });
            // The result offset is one number for "F", one per column for "r" and one per row for
            // "C".
            const guarded<int32_t> oc(*kind == 'F' ? 1 : *kind == 'r' ? s.n : s.m, 0);
            for (int32_t& x : oc) x = random.between(-100000, 100000);
            test_matrix<int32_t> expected = c;
            for (int j = 0; j < s.n; ++j)
              for (int i = 0; i < s.m; ++i) {
                int64_t sum = 0;
                // Offsets are added to the elements before multiplying. The factors can reach
                // -65536 each, and their product 2^32 needs the cast to 64 bits.
                for (int p = 0; p < s.k; ++p)
                  sum += int64_t((n_a ? a(i, p) : a(p, i)) + ao) * ((n_b ? b(p, j) : b(j, p)) + bo);
                const double scaled = double(alpha) * double(sum);
                expected(i, j) = rounded(double(oc[*kind == 'F'   ? 0
                                                   : *kind == 'r' ? j
                                                                  : i]) +
                                         (beta == 0 ? scaled : double(beta) * c(i, j) + scaled));
              }
            if (memory) {
              TypeParam::multiply(ta, tb, kind, &s.m, &s.n, &s.k, &alpha, a.data(), &a.ld, &ao, b.data(), &b.ld, &bo,
                                  &beta, c.data(), &c.ld, oc.data());
            } else {
              // Every allocation fails while none exists; the result must not change.
              replaced none(core::allocate, [](uint32_t, uint32_t) -> void* { return nullptr; });
              TypeParam::multiply(ta, tb, kind, &s.m, &s.n, &s.k, &alpha, a.data(), &a.ld, &ao, b.data(), &b.ld, &bo,
                                  &beta, c.data(), &c.ld, oc.data());
            }
            ASSERT_TRUE(c == expected) << s.m << ' ' << s.n << ' ' << s.k << ta << tb << kind << memory;
          }
}

TEST(IntegerProducts, results_are_rounded_and_kept_within_32_bits) {
  struct {
    // 1 * 3 * 0.5 = 1.5 gives 2. 30000 * 10000 * 10 = 3e9 stops at the largest int32_t, and a NaN
    // gives the smallest.
    int16_t a, b;
    float alpha;
    int32_t result;
  } cases[] = {{1, 3, 0.5, 2},         {1, -3, 0.5, -2}, {30000, 10000, 10, 2147483647}, {30000, -10000, 10, INT32_MIN},
               {1, 1, NAN, INT32_MIN}, {0, 5, 1, 0}};
  const int one = 1;
  const int16_t no_offset = 0;
  const int32_t no_result_offset = 0;
  for (auto c : cases) {
    // With beta = 0 this 77 must leave no trace in the result.
    int32_t result = 77;
    const float beta = 0;
    qbr_blas_avx2_xgemm_s16s16s32("N", "N", "F", &one, &one, &one, &c.alpha, &c.a, &one, &no_offset, &c.b, &one,
                                  &no_offset, &beta, &result, &one, &no_result_offset);
    EXPECT_EQ(result, c.result);
  }
}

// Pairs saturate at 16 bits, but not among the last k mod 4 products, nor with other factors than 1.
TEST(IntegerProducts, bytes_times_a_vector) {
  // Rows of a lie one after another, k bytes each. y starts with sevens, and has one element even
  // if incy or m is 0. a_is_unsigned says which operand's bytes are unsigned; the other's are
  // signed.
  auto run = [](int m, int k, float alpha, float beta, std::vector<uint8_t> a, std::vector<uint8_t> x, int incy,
                int a_is_unsigned) {
    std::vector<int32_t> y(std::max(1, (m - 1) * incy + 1), 7);
    const int lda = k;
    qbr_blas_avx2_xgemv_s8u8s32(nullptr, nullptr, &m, &k, &alpha, a.data(), &lda, nullptr, x.data(), nullptr, nullptr,
                                &beta, y.data(), &incy, nullptr, a_is_unsigned);
    return y;
  };
  using bytes = std::vector<uint8_t>;
  using results = std::vector<int32_t>;
  EXPECT_EQ(run(1, 2, 1, 1, {200, 200}, {100, 100}, 1, 1), results{40007});
  // 200 * 100 + 200 * 100 = 40000 is cut to 32767, and 7 is added. With k = 2 above, the pair
  // belongs to the rest and stays 40000; with beta = 0.5 below, 40000 + 3.5 rounds to 40004.
  EXPECT_EQ(run(1, 4, 1, 1, {200, 200, 0, 0}, {100, 100, 0, 0}, 1, 1), results{32774});
  EXPECT_EQ(run(1, 4, 1, 0.5, {200, 200, 0, 0}, {100, 100, 0, 0}, 1, 1), results{40004});
  EXPECT_EQ(run(1, 3, 1, 0, {255, 2, 3}, {255, 1, 1}, 1, 1), results{-250});
  EXPECT_EQ(run(1, 3, 1, 0, {255, 2, 3}, {255, 1, 1}, 1, 0), results{-250});
  EXPECT_EQ(run(1, 1, 1, 0, {255}, {2}, 1, 0), results{-2});
  EXPECT_EQ(run(2, 1, 1, 1, {1, 2}, {3}, 3, 1), (results{10, 7, 7, 13}));
  // With incy = 0 both rows write the same element, and the last one stays: 7 + 2 * 3 = 13. With
  // no rows, even beta = 0 leaves y alone.
  EXPECT_EQ(run(2, 1, 1, 1, {1, 2}, {3}, 0, 1), results{13});
  EXPECT_EQ(run(0, 1, 1, 0, {1}, {3}, 0, 1), results{7});
  for (int k : {31, 32, 35, 44, 71}) {
    bytes a(k), x(k);
    int sum = 0;
    // Values wrap to bytes when stored, so the sum reads them back, x as signed. Here pairs stay
    // far below the 16-bit limit.
    for (int i = 0; i < k; ++i) a[i] = i * 7, x[i] = i % 11 - 5, sum += a[i] * int8_t(x[i]);
    EXPECT_EQ(run(1, k, 1, 0, a, x, 1, 1), results{sum});
    // Without saturation, whichever side has the signs
    a[2] = a[3] = 255, x[2] = x[3] = 128;
    sum = 0;
    for (int i = 0; i < k; ++i) sum += a[i] * int8_t(x[i]);
    // The pair 2 * 255 * -128 = -65280 doesn't fit 16 bits, but with alpha = 2 the sum must be
    // exact.
    EXPECT_EQ(run(1, k, 2, 0, a, x, 1, 1), results{2 * sum});
    EXPECT_EQ(run(1, k, 2, 0, x, a, 1, 0), results{2 * sum});
  }
}

}  // namespace
}  // namespace qbr::test
