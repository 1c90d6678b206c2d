/*
 * Tests LU factorization with complete pivoting, where both rows and columns are exchanged. A
 * small wrapper copies a matrix, factors the copy on construction and keeps the factor, both pivot
 * lists and the status for the tests to inspect. They rebuild the matrix from these, check which
 * of several equal candidates is chosen, and check how pivots that are too small get replaced.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/lapack/factored.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(getc2, qbr_lapack_ps_avx2_, getc2)

template <class T>
class LuComplete : public testing::Test {};
TYPED_TEST_SUITE(LuComplete, element_types);

template <class T>
struct result {
  test_matrix<T> factor;
  guarded<int> ipiv, jpiv;
  int info = 77;

  explicit result(const test_matrix<T>& a) : factor(a), ipiv(a.rows), jpiv(a.rows) {
    getc2<T>(&factor.rows, factor.memory, &factor.ld, ipiv, jpiv, &info);
  }
};

TYPED_TEST(LuComplete, factors_give_the_matrix_back) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  for (int n : {0, 1, 2, 3, 8, 20}) {
    test_matrix<T> a = filled<T>(n, n, 2, [&](int, int) { return random.real_value<T>(); });
    result<T> r(a);
    EXPECT_EQ(r.info, 0);
    test_matrix<T> l = filled<T>(n, n, 0, [&](int i, int j) { return i > j ? r.factor(i, j) : element<T>(i == j); });
    test_matrix<T> u = filled<T>(n, n, 0, [&](int i, int j) { return i <= j ? r.factor(i, j) : T{}; });
    test_matrix<T> back = multiply(view::n, l, u);
    // Exchanges are undone last step first. Within a step the order of row and column does not
    // matter.
    for (int k = n - 1; k >= 0; --k) {
      for (int i = 0; i < n; ++i) std::swap(back(i, k), back(i, r.jpiv[k] - 1));
      for (int j = 0; j < n; ++j) std::swap(back(k, j), back(r.ipiv[k] - 1, j));
    }
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < n; ++i) {
        EXPECT_LT(modulus(back(i, j) - a(i, j)), 100 * n * std::numeric_limits<R>::epsilon());
        // Size is the sum of the absolute parts, so a complex multiplier may reach a modulus of
        // sqrt(2), about 1.41, but not 1.5.
        EXPECT_LE(modulus(l(i, j)), R(1.5));  // no larger element was left
      }
  }
}

TYPED_TEST(LuComplete, chooses_the_last_largest_element) {
  using T = TypeParam;
  auto chosen = [](auto... values) {
    const T elements[] = {values...};
    // The values fill the matrix by columns, so (one, -two, two, one) puts -2 in row 2 of column 1
    // and 2 in row 1 of column 2; the latter comes last and wins.
    result<T> r(filled<T>(2, 2, 0, [&](int i, int j) { return elements[i + 2 * j]; }));
    return std::pair(r.ipiv[0], r.jpiv[0]);
  };
  const T two = element<T>(2), one = element<T>(1), nan = unread<T>();
  EXPECT_EQ(chosen(one, -two, two, one), std::pair(1, 2));
  EXPECT_EQ(chosen(one, one, one, one), std::pair(2, 2));
  EXPECT_EQ(chosen(one, two, nan, nan), std::pair(2, 1));
  // A NaN never beats a candidate, so with nothing else to choose there is no exchange.
  EXPECT_EQ(chosen(nan, nan, nan, nan), std::pair(1, 1));
  if constexpr (is_complex<T>) {
    // Both sizes are 2 and the later one wins; by modulus, 2 against 1.41, the first would.
    EXPECT_EQ(chosen(T{2, 0}, T{}, T{}, T{1, 1}), std::pair(2, 2));  // not by the modulus
  }
}

TYPED_TEST(LuComplete, replaces_pivots_that_are_too_small) {
  using T = TypeParam;
  using R = real_of<T>;
  const R epsilon = std::numeric_limits<R>::epsilon(), smallest = std::numeric_limits<R>::min() / epsilon;
  for (int n : {1, 2, 5}) {
    result<T> zero(filled<T>(n, n, 0, [](int, int) { return T{}; }));
    // The status names the last replaced pivot, not the first.
    EXPECT_EQ(zero.info, n);
    EXPECT_TRUE(
        equal(filled<T>(n, n, 0, [=](int i, int j) { return element<T>(i == j ? smallest : 0); }), zero.factor));
    // All remaining elements are equal zeros, so the last one, in row and column n, is chosen at
    // each step.
    for (int k = 0; k < n; ++k) EXPECT_TRUE(zero.ipiv[k] == n && zero.jpiv[k] == n);
  }
  // The first step leaves 1 - 1 = 0, which is replaced by epsilon times the largest element, 1.
  result<T> ones(filled<T>(2, 2, 0, [](int, int) { return element<T>(1); }));
  EXPECT_EQ(ones.info, 2);
  EXPECT_TRUE(is_zero(ones.factor(1, 1) - element<T>(epsilon)));
  if constexpr (is_complex<T>) {
    // The sum of a pivot's parts is infinite here; the threshold must not become so.
    const R large = std::numeric_limits<R>::max();
    result<T> r(filled<T>(2, 2, 0, [=](int i, int j) { return i == j ? T{large, large} : T{}; }));
    EXPECT_EQ(r.info, 0);
    EXPECT_SAME_BITS((T{large, large}), r.factor(1, 1));
    // The sum of the parts is 1.2 times the threshold, but the modulus only about 0.85 times, so
    // the pivot counts as too small.
    result<T> small(filled<T>(1, 1, 0, [=](int, int) { return T{R(0.6) * smallest, R(0.6) * smallest}; }));
    EXPECT_EQ(small.info, 1);  // order 1 goes by the modulus
  }
}

}  // namespace
}  // namespace qbr::test
