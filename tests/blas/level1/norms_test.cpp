/*
 * Checks Euclidean norms bit for bit against sums of squares in a wider type, and that they
 * overflow just when the result does. The digits must not depend on the precision the caller has
 * given the x87 unit.
 */
#include <cmath>

#include "tests/blas/level1/vectors.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

template <class T>
constexpr auto nrm2 = by_element<T>(qbr_blas_avx2_xsnrm2, qbr_blas_avx2_xdnrm2, qbr_blas_avx2_xscnrm2,
                                    qbr_blas_avx2_xdznrm2);

uint16_t x87_setting() {
  uint16_t word;
  asm volatile("fnstcw %0" : "=m"(word));
  return word;
}
void set_x87(uint16_t word) {
  asm volatile("fldcw %0" ::"m"(word));
}

template <class T>
void check_order(int slots) {
  using R = real_of<T>;
  using W = wider<R>;
  constexpr int parts = is_complex<T> ? 2 : 1;
  for (int step : {1, -1, 2})
    with_vectors<T>({step, 1}, [=](int n, strided<T> x, auto) {
      auto p = reinterpret_cast<const R*>(x.upwards(n).first);
      W sum = halving_model<W>(step == 2 ? parts : slots, n * parts, [=](W sum, int i) {
        // Index i runs over reals: for complex numbers at step 2, i = 5 is the imaginary part of
        // element 2, at p[9].
        W v = p[i / parts * parts * std::abs(step) + i % parts];
        return sum + v * v;
      });
      R expected = R(std::sqrt(sum));
      // The digits of a sum do not depend on how the caller has set the x87 unit.
      uint16_t before = x87_setting(), few_digits = emulated() ? before : before & ~0x300;
      // Clearing 0x300 leaves the unit 24-bit significands. The expected value is computed before
      // that, and the old setting returns before anything is compared.
      set_x87(few_digits);
      R norm = call(nrm2<T>, n, x);
      uint16_t after = x87_setting();
      set_x87(before);
      EXPECT_EQ(after, few_digits);
      EXPECT_SAME_BITS(expected, norm) << step;
    });
}

TEST(norms, keep_their_order_and_digits) {
  check_order<float>(16);
  check_order<double>(4);
  check_order<complex<float>>(16);
  check_order<complex<double>>(4);
}

TEST(norms, overflow_only_with_the_result) {
  auto norm = [](auto x) { return call(nrm2<decltype(x)>, 1, strided(&x, 1)); };
  EXPECT_EQ(norm(complex<float>{3, 4}), 5);
  // The squares are beyond float, their root is not; with 3e38 twice, the root 4.24e38 is too.
  EXPECT_NEAR(norm(complex<float>{2e38, 1e38}), 2.236068e38, 1e33);
  EXPECT_EQ(norm(complex<float>{3e38, 3e38}), INFINITY);
  EXPECT_EQ(norm(1e300), 1e300);
  EXPECT_EQ(norm(complex<double>{3e-300, 4e-300}), 5e-300);
  EXPECT_EQ(norm(5e-324), 5e-324);
}

}  // namespace
}  // namespace qbr::test
