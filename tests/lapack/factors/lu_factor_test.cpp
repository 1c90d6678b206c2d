/*
 * Tests LU factorization with row exchanges. Matrices multiplied out from known factors must give
 * these back exactly, also when some pivots are zero. For random matrices a plain elimination,
 * which picks pivots and divides in the way the routine should, predicts each bit of the result.
 * Further tests single out the choice of a pivot, the rounding of multipliers and the absence of
 * overflow.
 */
#include <cfenv>
#include <vector>

#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/lapack/factored.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(getrf, qbr_lapack_ps_avx2_, getrf_small)

template <class T>
class LuFactor : public testing::Test {};
TYPED_TEST_SUITE(LuFactor, element_types);

template <class T>
int factor(test_matrix<T>& a, guarded<int>& ipiv) {
  // 77 is never a right answer here, so a status that was not written shows up.
  int info = 77;
  getrf<T>(&a.rows, &a.cols, a.memory, &a.ld, ipiv, &info);
  return info;
}

TYPED_TEST(LuFactor, finds_exact_factors) {
  using T = TypeParam;
  random_values random;
  for (auto [m, n] : {std::pair(0, 3),
                      {3, 0},
                      {2, 5},
                      {5, 2},
                      {7, 12},
                      {30, 6},
                      {1, 1},
                      {2, 2},
                      {3, 3},
                      {4, 4},
                      {5, 5},
                      {6, 6},
                      {7, 7},
                      {8, 8},
                      {9, 9},
                      {17, 17},
                      {37, 37}})
    for (int round = 0; round < 4; ++round) {
      SCOPED_TRACE(testing::Message() << m << " x " << n);
      // Every second round leaves a gap between the columns, so that the leading dimension differs
      // from the number of rows.
      factored<T> expected(m, n, true, random, round % 2);
      guarded<int> ipiv(expected.ipiv.size());
      EXPECT_EQ(factor(expected.a, ipiv), 0);
      EXPECT_TRUE(equal(expected.factor, expected.a));
      EXPECT_TRUE(std::equal(ipiv.begin(), ipiv.end(), expected.ipiv.begin()));
    }
}

TYPED_TEST(LuFactor, goes_on_behind_zero_pivots_and_names_the_first) {
  using T = TypeParam;
  random_values random;
  for (int n : {1, 2, 3, 4, 5, 6, 9})
    for (int zero = 0; zero < n; ++zero) {
      // Columns that depend on the ones before them: a zero pivot and nothing below it.
      factored<T> expected(n, n, false, random);
      // The copies only provide the shape; the loops below overwrite each element.
      test_matrix<T> l = expected.factor, u = expected.factor;
      // Clears every second column from its diagonal down. For n = 5 and zero = 1 that is columns
      // 1 and 3, and the status must still name only the first, as 2.
      for (int k = zero; k < n; k += 2)
        for (int i = k; i < n; ++i) expected.factor(i, k) = T{};
      for (int j = 0; j < n; ++j)
        for (int i = 0; i < n; ++i) {
          l(i, j) = i == j ? element<T>(1) : i > j ? expected.factor(i, j) : T{};
          u(i, j) = i <= j ? expected.factor(i, j) : T{};
        }
      // The matrix has to be multiplied out anew, since expected.a belongs to the factor before
      // its columns were cleared.
      test_matrix<T> a = multiply(view::n, l, u);
      guarded<int> ipiv(n);
      EXPECT_EQ(factor(a, ipiv), zero + 1);
      EXPECT_TRUE(equal(expected.factor, a)) << "order " << n << ", zero at " << zero;
    }
}

template <class R>
complex<R> inverse_of(complex<R> z) {
  // The reciprocal is conj(z) over the squared modulus: 3 + 4i gives 25 and 0.12 - 0.16i.
  const wider<R> re = z.re, im = z.im, square = re * re + im * im;
  // Float results are divided once and then rounded, while double ones are multiplied by a rounded
  // 1 / square. There 0 * re - im yields +0 for a zero im and positive re, where -im would yield
  // -0.
  if constexpr (std::is_same_v<R, float>) return {R(re / square), R(-im / square)};
  else return {R(re * (1 / square)), R((0 * re - im) * (1 / square))};
}
template <class R>
R inverse_of(R x) {
  return 1 / x;
}

TYPED_TEST(LuFactor, every_shape_takes_the_same_steps) {
  using T = TypeParam;
  random_values random;
  for (auto [m, n] :
       {std::pair(2, 2), {3, 3},   {4, 4}, {5, 5}, {6, 6},  {7, 7},  {8, 8},  {9, 9},  {12, 12}, {13, 13},
        {16, 16},        {17, 17}, {8, 3}, {3, 8}, {7, 12}, {12, 7}, {16, 5}, {5, 17}, {41, 50}, {140, 130}})
    for (int round = 0; round < 20; ++round) {
      SCOPED_TRACE(testing::Message() << m << " x " << n);
      // Every second matrix has many zeros and equal elements.
      test_matrix<T> a = filled<T>(
          m, n, round % 3, [&](int, int) { return round % 2 ? random.whole_value<T>(1) : random.real_value<T>(); });
      test_matrix<T> expected = a;
      std::vector<int> exchanges;
      eliminate_slowly(expected, [&](int k) {
        // Starting at the diagonal and asking for a strictly larger size keeps the first of equal
        // candidates.
        int pivot = k;
        for (int i = k + 1; i < m; ++i)
          if (size_of(expected(i, k)) > size_of(expected(pivot, k))) pivot = i;
        // Recorded before the early return, because a step with a zero pivot also needs its entry
        // in ipiv.
        exchanges.push_back(pivot + 1);
        if (is_zero(expected(pivot, k))) return;
        // Whole rows are exchanged, including the multipliers already stored to the left of the
        // pivot.
        for (int j = 0; j < n; ++j) std::swap(expected(k, j), expected(pivot, j));
        const T divisor = expected(k, k);
        for (int i = k + 1; i < m; ++i) {
          T& x = expected(i, k);
          // Real square matrices up to order 4 divide in the last column that has a multiplier;
          // elsewhere the reciprocal is used, which rounds twice.
          if (!is_complex<T> && m == n && n <= 4 && k == n - 2) x = quotient(x, divisor);
          else x = scaled(inverse_of(divisor), x);
        }
      });
      guarded<int> ipiv(exchanges.size());
      factor(a, ipiv);
      EXPECT_TRUE(equal_bits(expected, a));
      EXPECT_TRUE(std::equal(ipiv.begin(), ipiv.end(), exchanges.begin()));
    }
}

// What stands above a pivot is not divided by it.
TYPED_TEST(LuFactor, tiny_pivots_raise_no_overflow) {
  using T = TypeParam;
  using R = real_of<T>;
  const R large = std::sqrt(std::numeric_limits<R>::max());
  for (int n : {2, 5, 6}) {
    test_matrix<T> a = filled<T>(n, n, 0, [](int i, int j) { return element<T>(i == j); });
    // The reciprocal of this pivot is 4 * large, still finite, but multiplied by the large element
    // above it would give 4 times the greatest number and overflow.
    a(0, 1) = element<T>(large), a(1, 1) = element<T>(1 / large / 4);
    guarded<int> ipiv(n);
    // Flags raised by earlier work would otherwise be mistaken for the routine's own.
    std::feclearexcept(FE_ALL_EXCEPT);
    EXPECT_EQ(factor(a, ipiv), 0);
    EXPECT_FALSE(std::fetestexcept(FE_OVERFLOW)) << "order " << n;
  }
}

// The first of equal candidates wins, and a NaN is never chosen.
TYPED_TEST(LuFactor, chooses_the_first_largest_pivot) {
  using T = TypeParam;
  using R = real_of<T>;
  for (int m : {3, 5, 40})
    for (int largest = 0; largest < m; ++largest)
      for (bool nan : {false, true}) {
        test_matrix<T> a = filled<T>(m, m == 40 ? 1 : m, 0, [&](int i, int) { return element<T>(i % 2 ? 1 : -1); });
        // Both have size 2, so the earlier, negative one must win; if they fall on the same row
        // the second assignment stands and the answer is unchanged.
        a(largest, 0) = element<T>(-2);
        a(m - 1, 0) = element<T>(2);
        if (nan && largest > 0) a(largest - 1, 0) = unread<T>();
        guarded<int> ipiv(a.cols);
        factor(a, ipiv);
        // For largest = 1 the NaN lies in the first row, where the search starts. Nothing compares
        // greater than it, so the first row stays.
        EXPECT_EQ(ipiv[0], nan && largest == 1 ? 1 : largest + 1);
      }
  if constexpr (is_complex<T>) {  // not the modulus counts
    test_matrix<T> a(2, 1);
    guarded<int> ipiv(1);
    // The sizes are 3.5 and 2 + 2 = 4, which selects row 2, although its modulus is only about
    // 2.83.
    a(0, 0) = {R(3.5), 0}, a(1, 0) = {2, -2};
    factor(a, ipiv);
    EXPECT_EQ(ipiv[0], 2);
  }
}

TYPED_TEST(LuFactor, multiplies_by_the_reciprocal_of_a_pivot_unless_it_is_tiny) {
  using T = TypeParam;
  using R = real_of<T>;
  const R tiny = std::numeric_limits<R>::min();
  // Returns the multiplier in row 1 of column 0. The rest of the matrix is zero, and the pivots
  // used here exceed the element below, so no exchange interferes.
  auto multiplier = [](int rows, T pivot, T below) {
    test_matrix<T> a = filled<T>(rows, rows, 0, [&](int i, int j) {
      return j ? T{} : i == 0 ? pivot : i == 1 ? below : T{};
    });
    guarded<int> ipiv(rows);
    factor(a, ipiv);
    return a(1, 0);
  };
  const R tenth = R(1) / 10;
  for (int rows = 2; rows <= 9; ++rows) {
    // Up to order 4, the last multiplier of a real matrix is a quotient.
    const R expected = rows == 2 && !is_complex<T> ? R(3) / 10 : 3 * tenth;
    EXPECT_TRUE(is_zero(multiplier(rows, element<T>(10), element<T>(3)) - element<T>(expected)));
    // Both numbers are subnormal and their squares underflow in their own precision, yet the
    // multiplier must be exactly 0.5.
    EXPECT_TRUE(is_zero(multiplier(rows, element<T>(tiny / 2), element<T>(tiny / 4)) - element<T>(R(0.5))));
  }
}

}  // namespace
}  // namespace qbr::test
