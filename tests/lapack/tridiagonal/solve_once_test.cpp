/*
 * Builds tridiagonal systems backwards from the pivots that elimination with row exchanges should
 * meet, then checks both the solution and what the solver leaves in the three diagonals. The
 * matrix and right-hand side are formed before the call, because the call overwrites the
 * diagonals. A second test places a zero pivot at each position and expects an early stop.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

QBR_BY_REAL(gtsv, qbr_lapack_ps_avx2_, gtsv_small)

template <class T>
class TridiagonalOnce : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(TridiagonalOnce, real_elements);

TYPED_TEST(TridiagonalOnce, exact_systems_are_solved_exactly) {
  using T = TypeParam;
  random_values random;
  for (int n : {1, 2, 3, 4, 9, 30})
    for (int nrhs : {0, 1, 2, 5, 9}) {
      SCOPED_TRACE(testing::Message() << "n " << n << ", nrhs " << nrhs);
      // Each row is chosen so that the elimination meets a power of two, with an exchange or without.
      guarded<T> dl(n - 1), d(n), du(n - 1), u(n), u1(n - 1), u2(n - 1);
      T left = pivot<T>(random), right = random.whole_value<T>();  // the row that is carried down
      d[0] = left;
      for (int i = 0; i < n - 1; ++i) {
        if (i == 0) du[0] = right;
        const T next = i < n - 2 ? random.whole_value<T>() : 0, new_pivot = pivot<T>(random);
        if (i < n - 2) du[i + 1] = next;
        // An exchange, since the element below is twice the pivot; the multiplier is then 1/2.
        // With left = 2, right = 3, new_pivot = 4 and next = 6, dl is 4 and d is -2, so the
        // carried row becomes 3 - (-2) / 2 = 4, followed by 0 - 6 / 2 = -3.
        if (random.between(0, 1)) {
          dl[i] = 2 * left;
          d[i + 1] = 2 * (right - new_pivot);
          u[i] = dl[i], u1[i] = d[i + 1], u2[i] = next;
          right = -next / 2;
        } else {
          // No exchange, which needs a factor of magnitude at most 1. Elimination takes factor *
          // right off again and leaves new_pivot; nothing fills the second superdiagonal.
          const T factor = fraction<T>(random);
          dl[i] = factor * left;
          d[i + 1] = new_pivot + factor * right;
          u[i] = left, u1[i] = right, u2[i] = 0;
          right = next;
        }
        left = new_pivot;
      }
      u[n - 1] = left;
      if (n > 1) u2[n - 2] = dl[n - 2];  // not written
      test_matrix<T> a = filled<T>(n, n, 0, [&](int i, int j) {
        return i == j ? d[i] : i == j + 1 ? dl[j] : i + 1 == j ? du[i] : 0;
      });
      test_matrix<T> x = filled<T>(n, nrhs, 2, [&](int, int) { return random.whole_value<T>(); });
      test_matrix<T> b = multiply(view::n, a, x, 2);
      int info = 77;
      gtsv<T>(&n, &nrhs, dl, d, du, b.memory, &b.ld, &info);
      EXPECT_EQ(info, 0);
      EXPECT_TRUE(equal(x, b));
      for (int i = 0; i < n; ++i) EXPECT_EQ(d[i], u[i]);
      for (int i = 0; i < n - 1; ++i) EXPECT_TRUE(du[i] == u1[i] && dl[i] == u2[i]);
    }
}

TYPED_TEST(TridiagonalOnce, stops_at_a_zero_pivot) {
  using T = TypeParam;
  for (int n = 1; n <= 4; ++n)
    for (int zero = 0; zero < n; ++zero) {
      const int nrhs = 2;
      guarded<T> dl(n - 1, T(0)), d(n, T(1)), du(n - 1, T(2)), b(2 * n, T(3));
      d[zero] = T(-0.0);
      int info = 77;
      gtsv<T>(&n, &nrhs, dl, d, du, b, &n, &info);
      EXPECT_EQ(info, zero + 1);
      // Zeros below the diagonal make the forward steps harmless to b, so another value than 3
      // would mean that back substitution had begun.
      for (T x : b) EXPECT_EQ(x, T(3));
    }
}

}  // namespace
}  // namespace qbr::test
