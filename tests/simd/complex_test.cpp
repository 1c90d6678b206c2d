/*
 * Compares complex vector operations with formulas for one number, mostly bit for bit, so a
 * changed order of roundings fails even where the value is nearly the same. Random or numbered
 * values are loaded into a vector, pass through one operation, and are stored and checked lane by
 * lane. The scalar forms of several operations are held to the same bits. The last test checks
 * scalar quotients and the modulus near the ends of the range.
 */
#include "simd/complex.h"

#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

template <class R>
class Complex : public testing::Test {};
using real_types = testing::Types<float, double>;
TYPED_TEST_SUITE(Complex, real_types);

// Each lane of a vector operation has the bits of the formula, written out for one number.
TYPED_TEST(Complex, products_have_their_stated_roundings) {
  using R = TypeParam;
  using C = complex<R>;
  constexpr int n = full_lanes<C>;
  random_values random;
  // Counts how often the two ways to split a product differ. Were it 0, the test could not tell
  // them apart.
  int scaled_differs = 0;
  for (int round = 0; round < 200; ++round) {
    C a[n], x[n], y[n];
    for (int l = 0; l < n; ++l)
      a[l] = random.real_value<C>(), x[l] = random.real_value<C>(), y[l] = random.real_value<C>();
    auto va = load<n>(a), vx = load<n>(x), vy = load<n>(y);
    auto product_lanes = product(va, vx), scaled_lanes = scaled(va, vx), added = multiply_add(va, vx, vy);
    for (int l = 0; l < n; ++l) {
      C s = a[l], w = x[l];
      // The second product of each part is rounded before the fma takes in the first one exactly.
      // Swapping the factors, as in split_second, changes which product of the imaginary part is
      // rounded; the real part stays the same.
      C split_first{fma(s.re, w.re, -(s.im * w.im)), fma(s.re, w.im, s.im * w.re)};
      C split_second{fma(w.re, s.re, -(w.im * s.im)), fma(w.re, s.im, w.im * s.re)};
      C sum{fma(-s.im, w.im, fma(s.re, w.re, y[l].re)), fma(s.im, w.re, fma(s.re, w.im, y[l].im))};
      C got[n];
      store(got, product_lanes);
      EXPECT_SAME_BITS(split_first, got[l]);
      EXPECT_SAME_BITS(split_first, product(s, w));
      store(got, scaled_lanes);
      // For float, scaled rounds as product does; for double it rounds like a product with its
      // factors swapped.
      EXPECT_SAME_BITS((sizeof(R) == 4 ? split_first : split_second), got[l]);
      EXPECT_SAME_BITS((sizeof(R) == 4 ? split_first : split_second), scaled(s, w));
      store(got, conj_product(va, vx));
      EXPECT_SAME_BITS(product(conj(s), w), got[l]);
      store(got, product_conj(va, vx));
      EXPECT_SAME_BITS(product(s, conj(w)), got[l]);
      store(got, added);
      EXPECT_SAME_BITS(sum, got[l]);
      EXPECT_SAME_BITS(sum, multiply_add(s, w, y[l]));
      scaled_differs += !same_bits(split_first, split_second);
    }
  }
  EXPECT_GT(scaled_differs, 0);
}

TYPED_TEST(Complex, parts_in_vectors_of_their_own) {
  using R = TypeParam;
  constexpr int n = full_lanes<R>;
  complex<R> x[n], got[n];
  for (int l = 0; l < n; ++l) x[l] = {R(l), R(l + 100)};
  complex<vec<R, n>> parts = load_parts<n>(x);
  for (int l = 0; l < n; ++l) EXPECT_TRUE(parts.re[l] == x[l].re && parts.im[l] == x[l].im) << l;
  store(got, parts);
  EXPECT_EQ(std::memcmp(x, got, sizeof x), 0);
}

// Fails when the compiler fuses products in vectors of its own making.
TYPED_TEST(Complex, a_rounded_product_rounds_every_step) {
  using R = TypeParam;
  using C = complex<R>;
  constexpr int n = full_lanes<C>;
  random_values random;
  for (int round = 0; round < 50; ++round) {
    C a[n], x[n], one_by_one[n], together[n];
    for (int l = 0; l < n; ++l) a[l] = random.real_value<C>(), x[l] = random.real_value<C>();
    for (int l = 0; l < n; ++l) one_by_one[l] = rounded_product(a[l], x[l]);
    store(together, rounded_product(load<n>(a), load<n>(x)));
    for (int l = 0; l < n; ++l) {
      // Volatile forces each product to be rounded on its own, so the expected value cannot be
      // fused with the sum that follows.
      volatile R rr = a[l].re * x[l].re, ii = a[l].im * x[l].im, ri = a[l].re * x[l].im, ir = a[l].im * x[l].re;
      EXPECT_SAME_BITS((C{rr - ii, ri + ir}), one_by_one[l]);
      EXPECT_SAME_BITS((C{rr - ii, ri + ir}), together[l]);
    }
  }
}

TYPED_TEST(Complex, lanes_move_whole) {
  using R = TypeParam;
  using C = complex<R>;
  constexpr int n = full_lanes<C>;
  C x[n], got[n];
  for (int l = 0; l < n; ++l) x[l] = {R(l + 1), R(-l - 1)};
  // The array ends at the last lane stored: with n = 4 it has 10 elements, and the lanes lie at 0,
  // 3, 6 and 9. Loading from the end with step -3 gives them in reverse.
  guarded<C> spread(3 * (n - 1) + 1);
  store_strided(spread.data(), 3, load<n>(x));
  store(got, load_strided<n>(spread.end() - 1, -3));
  for (int l = 0; l < n; ++l) EXPECT_SAME_BITS(x[n - 1 - l], got[l]);
  store(got, reverse(load<n>(x)));
  for (int l = 0; l < n; ++l) EXPECT_SAME_BITS(x[n - 1 - l], got[l]);
  store(got, conj(load<n>(x)));
  for (int l = 0; l < n; ++l) EXPECT_SAME_BITS(conj(x[l]), got[l]);
  // Only the sign bit of the imaginary part is set in the mask, so flipping by it is the same as
  // conj.
  store(got, flip_sign(load<n>(x), broadcast<n>(C{0, -R(0)})));
  for (int l = 0; l < n; ++l) EXPECT_SAME_BITS(conj(x[l]), got[l]);
  store(got, load_repeated<n>(x + 1));
  for (int l = 0; l < n; ++l) EXPECT_SAME_BITS(x[1], got[l]);
  // The range is half open: 1, 2 keeps lane 1 alone.
  store(got, keep_lanes(load<n>(x), 1, 2));
  for (int l = 0; l < n; ++l) EXPECT_SAME_BITS((l == 1 ? x[1] : C{}), got[l]);
  store(got, seed<n>(x[1]));
  for (int l = 0; l < n; ++l) EXPECT_SAME_BITS((l == 0 ? x[1] : C{}), got[l]);
  guarded<C> two(1, x[0]);
  store_first(two.data(), 1, load_first<n>(two.data(), 1) + load<n>(x));
  EXPECT_SAME_BITS((C{2, -2}), two[0]);
  // Lanes half a vector apart are added first. The remainders keep the indices inside x when n is
  // 2, where that branch is compiled but not taken.
  C sum = n == 2 ? x[0] + x[1] : (x[0] + x[2 % n]) + (x[1] + x[3 % n]);
  EXPECT_SAME_BITS(sum, sum_halves(load<n>(x)));
}

TYPED_TEST(Complex, quotients_do_not_leave_the_range_early) {
  using R = TypeParam;
  using C = complex<R>;
  // For float this is 2^126, whose square overflows, while the square of its reciprocal vanishes.
  // The numbers are 5 and 3+4i times size/4, so the quotient is 0.6-0.8i and the modulus 5 times
  // size/4 at each size.
  const R large = std::ldexp(R(1), std::numeric_limits<R>::max_exponent - 2);
  for (R size : {large, 1 / large, R(3)}) {
    C q{3 * (size / 4), 4 * (size / 4)}, p{5 * (size / 4), 0};
    EXPECT_SAME_BITS((C{R(0.6), R(-0.8)}), quotient(p, q));
    C near = quotient_by_reciprocal(p, q);
    EXPECT_NEAR(near.re, R(0.6), std::numeric_limits<R>::epsilon());
    EXPECT_SAME_BITS(5 * (size / 4), modulus(q));
  }
}

}  // namespace
}  // namespace qbr::test
