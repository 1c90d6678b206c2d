/*
 * Factors symmetric matrices with sytrf_l and sytrf_u and checks the results, by hand-worked
 * values for tiny and zero pivots and by multiplying random factors back together. factor() picks
 * the routine for a triangle and overwrites the matrix in place, even through its const reference.
 * product_of_factors() then reads that triangle and ipiv and rebuilds the matrix. stored() puts
 * NaN into the other triangle, so that a stray read or write shows in the results.
 */
#include <cfenv>

#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

QBR_BY_REAL(sytrf_l, qbr_lapack_ps_avx2_, sytrf_l_small)
QBR_BY_REAL(sytrf_u, qbr_lapack_ps_avx2_, sytrf_u_small)

template <class T>
class SymmetricIndefinite : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(SymmetricIndefinite, real_elements);

// The stored triangle; nobody reads the other one.
template <class T>
test_matrix<T> stored(triangle u, const test_matrix<T>& a) {
  return filled<T>(a.rows, a.rows, 1,
                   [&](int i, int j) { return (u == triangle::lower ? i >= j : i <= j) ? a(i, j) : unread<T>(); });
}

template <class T>
int factor(triangle u, const test_matrix<T>& a, guarded<int>& ipiv) {
  int info = 77;
  (u == triangle::lower ? sytrf_l<T> : sytrf_u<T>)(u == triangle::lower ? "L" : "U", &a.rows, a.memory, &a.ld, ipiv,
                                                   &info);
  return info;
}

// The matrix with this factor: the steps of its elimination taken back, the last one first. Counts the kinds of pivots:
// one row or two, in place or exchanged.
template <class T>
test_matrix<T> product_of_factors(triangle u, const test_matrix<T>& f, const int* ipiv, int (&kinds)[4]) {
  // The lower triangle is eliminated from the first column on and the upper one from the last, so
  // the way back starts at the opposite end and walks against step.
  const int n = f.rows, step = u == triangle::lower ? 1 : -1;
  auto inside = [&](int i) { return i >= 0 && i < n; };
  test_matrix<T> a = filled<T>(n, n, 0, [](int, int) { return T(0); });
  for (int k = u == triangle::lower ? n - 1 : 0; inside(k); k -= step) {
    // Row last is the one that was exchanged with row p. A negative ipiv marks a block of two
    // rows, whose other row is reached by moving k once more.
    const int p = std::abs(ipiv[k]) - 1, last = k;
    a(k, k) = f(k, k);
    int columns[] = {k, k};
    if (ipiv[k] < 0) {
      k -= step;
      columns[0] = k;
      a(k, k) = f(k, k);
      a(k, last) = a(last, k) = f(last, k);
    }
    ++kinds[2 * (k != last) + (p != last)];
    // Rows and columns beyond the block take what the multipliers say.
    test_matrix<T> l = filled<T>(n, n, 0, [](int i, int j) { return T(i == j); });
    // For a single row both entries of columns are equal and the copy is merely repeated. Starting
    // beyond last leaves out f(last, k), which belongs to the pivot block and is no multiplier.
    for (int c : columns)
      for (int i = last + step; inside(i); i += step) l(i, c) = f(i, c);
    test_matrix<T> transposed = filled<T>(n, n, 0, [&](int i, int j) { return l(j, i); });
    test_matrix<T> next = multiply(view::n, multiply(view::n, l, a), transposed);
    // The exchange preceded the elimination, so it is undone after the product, in columns and
    // rows alike to keep the matrix symmetric.
    for (int i = 0; i < n; ++i) std::swap(next(i, last), next(i, p));
    for (int i = 0; i < n; ++i) std::swap(next(last, i), next(p, i));
    std::copy(next.memory.begin(), next.memory.end(), a.memory.begin());
  }
  return a;
}

// Pivots whose reciprocals overflow, alone and in a block of two rows.
TYPED_TEST(SymmetricIndefinite, tiny_matrices_have_finite_factors) {
  using T = TypeParam;
  const T t = 8 * std::numeric_limits<T>::denorm_min();
  guarded<int> ipiv(3);
  for (triangle u : {triangle::lower, triangle::upper}) {
    const int first = u == triangle::lower ? 0 : 2, last = 2 - first;
    const test_matrix<T> one = filled<T>(3, 3, 0, [&](int i, int j) { return i == j && i != first ? 3 * t : t; });
    std::feclearexcept(FE_ALL_EXCEPT);
    EXPECT_EQ(factor(u, one, ipiv), 0);
    EXPECT_FALSE(std::fetestexcept(FE_OVERFLOW));
    // The multipliers are t / t = 1, which leaves 3t - t = 2t on the diagonal and t - t = 0 beside
    // it.
    for (int i : {1, last}) {
      EXPECT_EQ(one(i, first), 1);
      EXPECT_EQ(one(i, i), 2 * t);
    }
    EXPECT_EQ(one(last, 1), 0);
  }
  // Zeros on the diagonal force the first two rows into one block, {{0, t}, {t, 0}}. Both
  // multipliers are 1, and the last element becomes 5t - 2t = 3t.
  const test_matrix<T> two = filled<T>(3, 3, 0, [&](int i, int j) { return i != j ? t : i == 2 ? 5 * t : 0; });
  EXPECT_EQ(factor(triangle::lower, two, ipiv), 0);
  EXPECT_EQ(ipiv[0], -2);
  EXPECT_EQ(two(2, 0), 1);
  EXPECT_EQ(two(2, 1), 1);
  EXPECT_EQ(two(2, 2), 3 * t);
}

TYPED_TEST(SymmetricIndefinite, a_zero_is_no_pivot_beside_tiny_elements) {
  using T = TypeParam;
  // tiny * tiny underflows to zero. A bound containing that product would compare 0 with 0 and
  // keep the zero as pivot; the 1 in row 2 has to be taken instead.
  const T tiny = std::numeric_limits<T>::min(), a[3][3] = {{0, tiny, 0}, {tiny, 1, 1}, {0, 1, 1}};
  test_matrix<T> f = filled<T>(3, 3, 0, [&](int i, int j) { return a[i][j]; });
  guarded<int> ipiv(3);
  EXPECT_EQ(factor(triangle::lower, f, ipiv), 0);
  EXPECT_EQ(ipiv[0], 2);
  EXPECT_EQ(f(1, 0), tiny);
  EXPECT_EQ(f(2, 0), 1);
}

TYPED_TEST(SymmetricIndefinite, factors_give_the_matrix_back) {
  using T = TypeParam;
  random_values random;
  int kinds[4] = {};
  for (int n : {1, 2, 3, 4, 7, 12, 23})
    for (triangle u : {triangle::lower, triangle::upper})
      for (int round = 0; round < 12; ++round) {
        // Small diagonals lead to blocks of two rows.
        test_matrix<T> a = filled<T>(n, n, 0, [&](int, int) { return random.whole_value<T>(9); });
        // Mirrors the upper half and draws the diagonal from 1 up to 3, 7, 11 or 15, depending on
        // the round.
        for (int j = 0; j < n; ++j)
          for (int i = 0; i <= j; ++i) a(i, j) = a(j, i) = i == j ? T(random.between(1, 3 + 4 * (round % 4))) : a(i, j);
        test_matrix<T> f = stored(u, a);
        guarded<int> ipiv(n);
        EXPECT_EQ(factor(u, f, ipiv), 0);
        test_matrix<T> back = product_of_factors(u, f, ipiv, kinds);
        for (int i = 0; i < n * n; ++i)
          EXPECT_NEAR(back.memory[i], a.memory[i], 200 * n * std::numeric_limits<T>::epsilon()) << "order " << n;
        // Only NaN differs from itself, so NaN must fill the unused triangle and appear nowhere
        // else.
        for (int j = 0; j < n; ++j)
          for (int i = 0; i < n; ++i) EXPECT_EQ(f(i, j) != f(i, j), u == triangle::lower ? i < j : i > j);
      }
  // Makes sure that the random matrices really led to each of the four kinds of pivots.
  for (int count : kinds) EXPECT_GT(count, 20);
}

TYPED_TEST(SymmetricIndefinite, names_the_first_zero_column_that_it_meets) {
  using T = TypeParam;
  for (triangle u : {triangle::lower, triangle::upper}) {
    const T diagonal[] = {1, 0, 2, 0};
    test_matrix<T> a = stored(u, filled<T>(4, 4, 0, [&](int i, int j) { return i == j ? diagonal[i] : 0; })), f = a;
    guarded<int> ipiv(4);
    // Elimination goes on after a zero column, and the result names the first one met: 2 from the
    // front, 4 from the back. A diagonal matrix is its own factor.
    EXPECT_EQ(factor(u, f, ipiv), u == triangle::lower ? 2 : 4);
    EXPECT_TRUE(equal(a, f));
    for (int i = 0; i < 4; ++i) EXPECT_EQ(ipiv[i], i + 1);
  }
}

}  // namespace
}  // namespace qbr::test
