/*
 * Compares the index of the largest and of the smallest absolute value with a plain search, over
 * short and long vectors, and watches the processor's exception flags. Indices count from 1, 0
 * means that nothing was searched, and the first NaN wins over any number.
 */
#include "tests/blas/level1/vectors.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(iamax, qbr_blas_avx2_xi, amax)
QBR_BY_ELEMENT(iamin, qbr_blas_avx2_xi, amin)

template <class T>
class ExtremeIndex : public testing::Test {
 protected:
  static real_of<T> size(T v) {
    if constexpr (is_complex<T>) return std::abs(v.re) + std::abs(v.im);
    else return std::abs(v);
  }
  // The first NaN, else the first of the largest or the smallest.
  static int model(int n, strided<T> x, bool largest) {
    int best = 0;
    for (int i = 0; i < n; ++i) {
      auto s = size(x[i]), b = size(x[best]);
      if (s != s) return i + 1;
      // Strict comparisons leave the earliest of equals in place.
      if (largest ? s > b : s < b) best = i;
    }
    return n > 0 ? best + 1 : 0;
  }
  static void check(int n, strided<T> x) {
    EXPECT_EQ(call(iamax<T>, n, x), model(n, x, true)) << "n " << n << ", step " << x.step;
    EXPECT_EQ(call(iamin<T>, n, x), model(n, x, false)) << "n " << n << ", step " << x.step;
  }
};
TYPED_TEST_SUITE(ExtremeIndex, element_types);

TYPED_TEST(ExtremeIndex, finds_the_first_everywhere) {
  using T = TypeParam;
  random_values random;
  for (int step : {1, 3}) {
    for (int n : {0, 1, 2, 3, 5, 9, 33, 70}) {
      test_vector<T> x(n, step, random);
      for (int i = 0; i < n; ++i) x.elements[i] = random.whole_value<T>(20);  // many equal ones
      this->check(n, x.elements);
      for (int i = 0; i < n; ++i) {
        T before = x.elements[i];
        // -50 shows that the sign is dropped, 0 is a smallest element that may not be the first,
        // and NaN has to win from any place.
        for (real_of<T> extreme : {real_of<T>(-50), real_of<T>(0), unread<real_of<T>>()}) {
          x.elements[i] = element<T>(extreme);
          this->check(n, x.elements);
        }
        x.elements[i] = before;
      }
    }
    for (int n : {4097, 4099, 5000}) {  // they are searched in pieces, the last of which may be short
      test_vector<T> x(n, step, random);
      // From the back to the front, so that each new 100 precedes the equal ones already there and
      // the answer has to move.
      for (int i : {n - 1, 3000, 2000, 300, 0}) {
        x.elements[i] = element<T>(100);
        this->check(n, x.elements);
        x.elements[i] = unread<T>();
        this->check(n, x.elements);
        x.elements[i] = element<T>(100);
      }
    }
  }
}

TYPED_TEST(ExtremeIndex, nothing_to_search) {
  using T = TypeParam;
  T x[5]{};
  for (int step : {0, -1}) EXPECT_EQ(call(iamax<T>, 5, strided<const T>(x, step)), 0);
  // One element is its own extreme, so the null pointer is not followed.
  EXPECT_EQ(call(iamax<T>, 1, strided<const T>(nullptr, 1)), 1);
}

TYPED_TEST(ExtremeIndex, a_nan_is_told_by_the_processors_flag) {
  using T = TypeParam;
  constexpr unsigned invalid = 1, overflow = 8;
  T x[40]{};
  unsigned before = _mm_getcsr();
  for (int n : {2, 40})
    for (bool nan : {false, true}) {
      x[1] = nan ? unread<T>() : T{};
      // The low six bits are the sticky flags. Overflow is set beforehand to show that the search
      // leaves it alone and adds invalid just for a NaN.
      _mm_setcsr((before & ~63u) | overflow);
      call(iamax<T>, n, strided<const T>(x, 1));
      EXPECT_EQ(_mm_getcsr() & 63, nan ? invalid | overflow : overflow);
    }
  _mm_setcsr(before);
}

}  // namespace
}  // namespace qbr::test
