/*
 * Checks the routines that make plane rotations, mostly by what the rotations do: the second
 * component vanishes, the length stays, and c and s together have the length 1. Inputs range from
 * subnormal numbers to the largest, where plain squares would vanish or overflow. What `rotmg`
 * makes is tried by handing its five numbers to `rotm`.
 */
#include <cfenv>
#include <cmath>

#include "blas/level1/level1.h"
#include "tests/blas/level1/vectors.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(rotg, qbr_blas_avx2_, rotg)
QBR_BY_REAL(rotmg, qbr_blas_avx2_, rotmg)
QBR_BY_REAL(rotm, qbr_blas_avx2_x, rotm)

template <class R>
using limits = std::numeric_limits<R>;

template <class R>
class Generators : public testing::Test {
 protected:
  // From the smallest number to the largest. The square of the third one is zero, that of the fifth one is not.
  std::vector<R> sizes() const {
    // Squares overflow above this root, and its reciprocal marks the small end: (4 / root)^2 is
    // still normal, while (1 / root / 64)^2 is subnormal and has lost digits.
    R root = std::sqrt(limits<R>::max());
    return {3 * limits<R>::denorm_min(),
            limits<R>::min(),
            std::sqrt(limits<R>::denorm_min()) / 4,
            1 / root / 64,
            4 / root,
            R(0.6),
            1,
            3,
            root,
            limits<R>::max()};
  }
};
TYPED_TEST_SUITE(Generators, real_types);

TYPED_TEST(Generators, rotg_of_known_triangles) {
  using R = TypeParam;
  struct {
    // `r` replaces a, and `again` replaces b as the one number from which c and s can be regained:
    // s if |a| > |b|, as for -4 and 3; else 1 / c, as for 3 and 4; 1 if c is 0, and 0 if a and b
    // are both zero.
    R a, b, r, again, c, s;
  } cases[] = {{3, 4, 5, 1 / R(0.6), 0.6, 0.8},
               {-4, 3, -5, -0.6, 0.8, -0.6},
               {0, 0, 0, 0, 1, 0},
               {0, 2, 2, 1, 0, 1},
               {0.3, 0.4, 0.5, 1 / R(0.6), 0.6, 0.8},
               {1, -1, -M_SQRT2, -M_SQRT2, -M_SQRT1_2, M_SQRT1_2}};
  for (auto t : cases) {
    R c, s;
    rotg<R>(&t.a, &t.b, &c, &s);
    R close = 4 * limits<R>::epsilon();
    EXPECT_NEAR(t.a, t.r, 5 * close);
    EXPECT_NEAR(t.b, t.again, close);
    EXPECT_NEAR(c, t.c, close);
    EXPECT_NEAR(s, t.s, close);
  }
}

TYPED_TEST(Generators, rotations_annihilate_at_every_size) {
  using R = TypeParam;
  R eps = limits<R>::epsilon();
  for (R x : this->sizes())
    for (R y : this->sizes()) {
      SCOPED_TRACE(testing::Message() << x << ' ' << y);
      // a is -x, so the term -s * a of the second component becomes s * x below.
      R a = -x, b = y, c, s;
      rotg<R>(&a, &b, &c, &s);
      long double length = std::hypot((long double)x, (long double)y);
      EXPECT_NEAR(c * c + s * s, 1, 4 * eps);
      EXPECT_LE(std::abs((long double)c * y + (long double)s * x), 4 * eps * length);
      // Where the length itself does not fit, infinity is the right answer; near the bottom, one
      // subnormal step is allowed besides the relative error.
      if (length > limits<R>::max()) EXPECT_EQ(std::abs(a), limits<R>::infinity());
      else EXPECT_NEAR(std::abs(a), length, 4 * eps * length + limits<R>::denorm_min());

      complex<R> p{x, -x / 2}, q{y / 4, y}, t;
      complex<R> before = p;
      rotg<complex<R>>(&p, &q, &c, &t);
      EXPECT_NEAR(c * c + t.re * t.re + t.im * t.im, 1, 8 * eps);
      // The second component, c * q - conj(t) * p with the old p, has to vanish.
      long double re = (long double)c * q.re - ((long double)t.re * before.re + (long double)t.im * before.im);
      long double im = (long double)c * q.im - ((long double)t.re * before.im - (long double)t.im * before.re);
      EXPECT_LE(std::hypot(re, im), 8 * eps * length);
      re = (long double)c * before.re + (long double)t.re * q.re - (long double)t.im * q.im;
      im = (long double)c * before.im + (long double)t.re * q.im + (long double)t.im * q.re;
      if (std::hypot(re, im) <= limits<R>::max()) {
        EXPECT_LE(std::hypot(re - p.re, im - p.im), 8 * eps * length + 4 * limits<R>::denorm_min());
      }
    }
}

TYPED_TEST(Generators, complex_rotg_of_nothing) {
  using R = TypeParam;
  // With a = 0, b moves over with its bits, the NaN included, and c = 0, s = 1.
  complex<R> a{0, 0}, b{1, unread<R>()}, s;
  R c;
  rotg<complex<R>>(&a, &b, &c, &s);
  EXPECT_SAME_BITS(b, a);
  EXPECT_EQ(c, 0);
  EXPECT_EQ(s.re, 1);
}

TYPED_TEST(Generators, complex_rotg_raises_no_overflow_for_large_numbers) {
  using R = TypeParam;
  // The length, about 1.41 / 8 of the largest number, fits, though the squares of the large parts
  // do not.
  const R large = limits<R>::max() / 8;
  complex<R> a{large, 1}, s;
  const complex<R> b{1, large};
  R c;
  std::feclearexcept(FE_ALL_EXCEPT);
  rotg<complex<R>>(&a, &b, &c, &s);
  EXPECT_FALSE(std::fetestexcept(FE_OVERFLOW | FE_INVALID));
}

TYPED_TEST(Generators, rotmg_annihilates_and_keeps_the_length) {
  using R = TypeParam;
  R nan = unread<R>();
  for (R d1 : {R(1e-12), R(0.5), R(3), R(1e9)})
    for (R d2 : {R(2e-12), R(0.7), R(2e9), R(-1e-13)})
      for (R x1 : {R(2), R(-0.1)}) {
        SCOPED_TRACE(testing::Message() << d1 << ' ' << d2 << ' ' << x1);
        R y1 = 1.5, new_d1 = d1, new_d2 = d2, new_x1 = x1;
        // Entries that the flag leaves undefined stay NaN and would spoil x and y if `rotm` used
        // them.
        modified_rotation<R> h{nan, nan, nan, nan, nan};
        rotmg<R>(&new_d1, &new_d2, &new_x1, &y1, &h.flag);
        // A refusal is right only if d1 * x1^2 + d2 * y1^2 is negative: d1 = 1e-12, d2 = -1e-13,
        // x1 = -0.1 and y1 = 1.5 give 1e-14 - 2.25e-13.
        if (h.flag == -1 && h.h11 == 0 && h.h22 == 0) {
          EXPECT_LT(d1 * x1 * x1 + d2 * y1 * y1, 0);
          continue;
        }
        R x = x1, y = y1;
        call(rotm<R>, 1, strided(&x, 1), strided(&y, 1), &h.flag);
        EXPECT_NEAR(x, new_x1, 1e-5 * std::abs(new_x1));
        EXPECT_NEAR(y / new_x1, 0, 1e-5);
        double length = double(d1) * x1 * x1 + double(d2) * y1 * y1;
        // The weighted sum of squares is what a modified rotation preserves, and with y gone the
        // first term carries it alone.
        EXPECT_NEAR(new_d1 * double(new_x1) * new_x1, length, 1e-5 * length);
      }
}

TYPED_TEST(Generators, rotmg_ends_where_there_is_no_rotation) {
  using R = TypeParam;
  R inf = limits<R>::infinity(), least = limits<R>::min(), nan = unread<R>();
  struct {
    R d1, d2, x1, y1, flag;
  } cases[] = {{-1, 1, 1, 1, -1},  {1, 0, 1, 1, -2},    {1, 1, 1, 0, -2},         {inf, 1, 1, 1, -1},
               {1, inf, 1, 1, -1}, {1, -inf, 1, 1, -1}, {least, least, 1, 1, -1}, {1, R(-1.0001), R(1), 1, -1},
               {0, 1, 1, 1, 1}};
  for (auto t : cases) {
    const bool negative = t.d1 < 0 || t.d2 < 0;
    modified_rotation<R> h{nan, nan, nan, nan, nan};
    rotmg<R>(&t.d1, &t.d2, &t.x1, &t.y1, &h.flag);
    EXPECT_EQ(h.flag, t.flag) << t.d1 << ' ' << t.d2;
    // Flag -2 stands for the identity and writes no entry, so the NaN is still there.
    EXPECT_EQ(h.h11 != h.h11, t.flag == -2);
    if (negative) {
      for (R v : {t.d1, t.d2, t.x1, h.h11, h.h21, h.h12, h.h22}) EXPECT_EQ(v, 0);
    }
  }
}

}  // namespace
}  // namespace qbr::test
