/*
 * Tests LU factorization without row exchanges. Known factors have to come back exactly, zero
 * pivots must not stop the elimination, and random matrices are compared bit for bit with a
 * step-by-step model. The routine does not always write its status, so the helper takes the value
 * to start from and returns what is left of it.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/lapack/factored.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(getrfnp, qbr_lapack_ps_avx2_, getrfnp_small)

template <class T>
class LuUnpivoted : public testing::Test {};
TYPED_TEST_SUITE(LuUnpivoted, element_types);

template <class T>
int factor(const test_matrix<T>& a, int info) {
  getrfnp<T>(&a.rows, &a.cols, a.memory, &a.ld, &info);
  return info;
}

TYPED_TEST(LuUnpivoted, finds_exact_factors) {
  using T = TypeParam;
  random_values random;
  for (auto [m, n] :
       {std::pair(0, 3), {0, 0}, {2, 5}, {5, 2}, {1, 1}, {2, 2}, {3, 3}, {4, 4}, {5, 5}, {6, 6}, {19, 19}})
    for (int round = 0; round < 4; ++round) {
      SCOPED_TRACE(testing::Message() << m << " x " << n);
      factored<T> expected(m, n, false, random, round % 2);
      EXPECT_EQ(factor(expected.a, 77), m == 1 && n == 1 ? 0 : 77);  // only order 1 clears it
      EXPECT_TRUE(equal(expected.factor, expected.a));
    }
}

TYPED_TEST(LuUnpivoted, goes_on_behind_a_zero_pivot) {
  using T = TypeParam;
  for (int n = 1; n <= 7; ++n)
    for (int zero = 0; zero < n; ++zero)
      for (int info : {0, 7}) {
        // The column below the zero is not divided, but multiplies the row beside it.
        test_matrix<T> a = filled<T>(n, n, 0, [&](int i, int j) {
          // For n = 3 and zero = 0 the rows are 0 1 1, 4 2 0 and 4 0 2.
          return element<T>(i == j ? (i == zero ? 0 : 2) : j == zero && i > zero ? 4 : i == zero && j > zero ? 1 : 0);
        });
        // A status of 0 is replaced by the position of the zero pivot. A status of 7 survives,
        // unless the very first pivot is zero and the order is at most 5.
        const int told = info == 0 || (zero == 0 && n <= 5) ? zero + 1 : info;
        EXPECT_EQ(factor(a, info), told) << "order " << n << ", zero at " << zero;
        // A zero in the last place has no row or column behind it to check.
        if (zero == n - 1) continue;
        EXPECT_TRUE(is_zero(a(zero + 1, zero) - element<T>(4)));
        EXPECT_TRUE(is_zero(a(zero + 1, zero + 1) - element<T>(n == 2 ? 2 : 2 - 4)));  // order 2 ends there
      }
}

// Smith's way of dividing, fused
template <class R>
complex<R> quotient_of(complex<R> x, complex<R> p) {
  // Scaling by the larger part avoids squares. For x = 10 + 5i and p = 4 + 2i, t = 0.5 and d = 5,
  // which gives 12.5 / 5 = 2.5 and (5 - 5) / 5 = 0.
  const bool real_larger = std::abs(p.re) >= std::abs(p.im);
  const R t = real_larger ? p.im / p.re : p.re / p.im, d = real_larger ? fma(p.im, t, p.re) : fma(p.re, t, p.im);
  return real_larger ? complex<R>{fma(x.im, t, x.re) / d, fma(-x.re, t, x.im) / d}
                     : complex<R>{fma(x.re, t, x.im) / d, fma(x.im, t, -x.re) / d};
}
template <class R>
R quotient_of(R x, R p) {
  return x / p;
}

// Multipliers are quotients, whatever the pivot's size.
TYPED_TEST(LuUnpivoted, every_shape_takes_the_same_steps) {
  using T = TypeParam;
  random_values random;
  for (auto [m, n] : {std::pair(3, 3),
                      {4, 4},
                      {5, 5},
                      {6, 6},
                      {8, 8},
                      {9, 9},
                      {12, 12},
                      {16, 16},
                      {17, 17},
                      {8, 3},
                      {3, 8},
                      {7, 12},
                      {16, 5},
                      {5, 17},
                      {41, 50}})
    for (int round = 0; round < 60; ++round) {
      SCOPED_TRACE(testing::Message() << m << " x " << n);
      test_matrix<T> a = filled<T>(
          m, n, round % 3, [&](int, int) { return round % 2 ? random.whole_value<T>(1) : random.real_value<T>(); });
      test_matrix<T> expected = a;
      eliminate_slowly(expected, [&](int k) {
        if constexpr (!is_complex<T>)
          if (m == 5 && n == 5 && k == 4) {  // the last element of order 5 takes its terms in two groups
            auto term = [&](int t, T sum) { return fma(expected(4, t), expected(t, 4), sum); };
            // Starts again from the untouched a(4, 4), discarding what the loop has subtracted, so
            // the factorization of a must come later. For the value 10 and products 1, 2, 3, 4 the
            // groups are 10 - 3 - 1 = 6 and 2 + 4 = 6, leaving 0.
            expected(4, 4) = -term(0, term(2, -a(4, 4))) - term(1, expected(4, 3) * expected(3, 4));
          }
        const T p = expected(k, k);
        // With a zero pivot the column stays undivided and still enters the products that follow.
        if (!is_zero(p))
          for (int i = k + 1; i < m; ++i) expected(i, k) = quotient_of(expected(i, k), p);
      });
      factor(a, 0);
      EXPECT_TRUE(equal_bits(expected, a));
    }
}

}  // namespace
}  // namespace qbr::test
