/*
 * Solves triangular systems in place and compares what replaces the right sides in b. One test
 * builds b from a chosen x and must get x back, one solves the same columns together and singly
 * and compares the results, and one puts columns very far apart.
 */
#include "blas/triangular_solve_left.h"

#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

template <class T>
class TriangularSolve : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(TriangularSolve, real_elements);

TYPED_TEST(TriangularSolve, exact_systems_are_solved_exactly) {
  using T = TypeParam;
  random_values random;
  for (int m : {0, 1, 2, 7, 16, 17, 21, 40, 97})
    for (triangle u : {triangle::upper, triangle::lower})
      for (view v : {view::n, view::t})
        for (bool unit : {false, true}) {
          auto inside = [&](int i, int j) { return u == triangle::upper ? i < j : i > j; };
          test_matrix<T> full = filled<T>(m, m, 0, [&](int i, int j) {
            return inside(i, j) ? random.whole_value<T>(1) / 4 : i != j ? T(0) : unit ? T(1) : pivot<T>(random);
          });
          // Only the given triangle may be read, so the rest of a holds unread values, and so does
          // the diagonal when it counts as ones. For m = 2, upper and unit, a(0, 1) is the only
          // real entry.
          test_matrix<T> a = filled<T>(
              m, m, 3, [&](int i, int j) { return inside(i, j) || (i == j && !unit) ? full(i, j) : unread<T>(); });
          test_matrix<T> x = filled<T>(m, 3, 2, [&](int, int) { return random.whole_value<T>(); });
          test_matrix<T> b = multiply(v, full, x, 2);
          triangular_solve_left<real_solve_steps<T>>(u, v, unit, m, 3, a.memory.data(), a.ld, b.memory.data(), b.ld);
          EXPECT_TRUE(equal(x, b)) << "order " << m;
        }
}

TYPED_TEST(TriangularSolve, columns_have_the_last_bits_that_they_have_alone) {
  using T = TypeParam;
  random_values random;
  const int n = 7;
  for (int m : {3, 5, 16, 23, 40, 97})
    for (triangle u : {triangle::upper, triangle::lower}) {
      const test_matrix<T> a = filled<T>(m, m, 0, [&](int i, int j) { return i == j ? T(m) : random.real_value<T>(); });
      test_matrix<T> together = filled<T>(m, n, 2, [&](int, int) { return random.real_value<T>(); }), alone = together;
      // alone starts as a copy of together, so its ld serves both.
      auto solve = [&](int columns, T* b) {
        triangular_solve_left<real_solve_steps<T>>(u, view::t, false, m, columns, a.memory.data(), a.ld, b, alone.ld);
      };
      solve(n, together.memory.data());
      for (int j = 0; j < n; ++j) solve(1, &alone(0, j));
      EXPECT_TRUE(alone == together) << "order " << m;
    }
}

TYPED_TEST(TriangularSolve, columns_4_gb_apart) {
  using T = TypeParam;
  const T a = 2;
  T b = 6;
  // The distance is 2^30 floats or 2^29 doubles, which fits an int, but it is 2^32 bytes, whose
  // low 32 bits are all zero. There is one column, so a single b is enough.
  triangular_solve_left<real_solve_steps<T>>(triangle::upper, view::t, false, 1, 1, &a, 1, &b,
                                             int((uint64_t(1) << 32) / sizeof(T)));
  EXPECT_EQ(b, 3);
}

}  // namespace
}  // namespace qbr::test
