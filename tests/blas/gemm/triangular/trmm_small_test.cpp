/*
 * Checks the small triangular product for real elements, which overwrites B with alpha * op(A) * B
 * or alpha * B * op(A). A sweep over orders, shapes and factors compares it with a plain product
 * of a written-out triangle. A second test uses values that show the order of multiplication and
 * any operation on elements that need none.
 */
#include "blas/gemm/triangular/trmm_small.h"

#include "tests/blas/gemm/whole_product.h"

namespace qbr::test {
namespace {

template <class R>
class TrmmSmall : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(TrmmSmall, real_elements);

template <class R>
void check(side s, triangle u, view v, bool unit, int order, int lines, R alpha) {
  const bool left = s == side::left;
  const int m = left ? order : lines, n = left ? lines : order;
  test_matrix<R> stored(order, order), whole = whole_numbers<R>(order, order, 1), b = whole_numbers<R>(m, n, 2);
  for (int j = 0; j < order; ++j)
    for (int i = 0; i < order; ++i) {
      // Only what the routine may read is copied to stored. The rest becomes 0 or a unit diagonal
      // in whole, so the plain product needs to know nothing of triangles.
      if (i == j ? !unit : (i < j) == (u == triangle::upper)) stored(i, j) = whole(i, j);
      else whole(i, j) = i == j;
    }
  test_matrix<R> expected =
      left ? plain_product(v, whole, view::n, b, m, n, order) : plain_product(view::n, b, v, whole, m, n, order);
  // Whole numbers make the comparison exact however the terms are grouped.
  for (int j = 0; j < n; ++j)
    for (int i = 0; i < m; ++i) expected(i, j) = alpha == 0 ? 0 : alpha * expected(i, j) + R(0);
  gemm::trmm_small(s, u, v, unit, m, n, alpha, stored.data(), stored.ld, b.data(), b.ld);
  for (int j = 0; j < n; ++j)
    for (int i = 0; i < m; ++i) b(i, j) += R(0);  // the signs of zeros don't count
  ASSERT_TRUE(b == expected) << "side " << int(s) << ", triangle " << int(u) << ", view " << int(v) << ", unit " << unit
                             << ", order " << order << ", " << lines << " lines, alpha " << alpha;
}

TYPED_TEST(TrmmSmall, whole_numbers) {
  // Runs through each order up to the limit, so none of the sizes that the routine accepts is left
  // out.
  for (int order = 1; order <= gemm::largest_small_trmm; ++order)
    for (int lines : {1, 3, 5, 31, 70})
      for (side s : {side::left, side::right})
        for (triangle u : {triangle::upper, triangle::lower})
          for (view v : {view::n, view::t, view::c})
            for (bool unit : {false, true})
              for (TypeParam alpha : {0, 1, 3}) check(s, u, v, unit, order, lines, alpha);
}

// alpha meets A before B does, infinities in one line stay there, and a line that only meets a 1 keeps its bits.
TYPED_TEST(TrmmSmall, special_numbers) {
  using R = TypeParam;
  const R alpha = R(1.1), a = R(1.7), b = R(0.3), nan = unread<R>(), inf = std::numeric_limits<R>::infinity();
  for (side s : {side::left, side::right}) {
    R x = b;
    // The three factors round differently when grouped as alpha * (a * b), so equal bits prove the
    // grouping.
    gemm::trmm_small(s, triangle::upper, view::n, false, 1, 1, alpha, &a, 1, &x, 1);
    EXPECT_SAME_BITS(alpha * a * b, x);

    const R unit_triangle[] = {nan, 2, nan, nan};  // 1 0; 2 1
    const R kept = std::numeric_limits<R>::signaling_NaN();
    R line[] = {kept, kept};
    const int m = s == side::left ? 2 : 1;
    gemm::trmm_small(s, triangle::lower, view::n, true, m, 3 - m, R(1), unit_triangle, 2, line, m);
    // The untouched element is the first row from the left and the last column from the right.
    EXPECT_SAME_BITS(kept, line[s == side::right]);

    R square[] = {inf, 3, 4, 5};
    const R upper[] = {1, nan, 1, 1};
    // Stored by columns: the infinity reaches 9 only if rows or columns are mixed up, since A * B
    // adds 4 + 5 there. B * A does add inf + 4.
    const R by_side[][4] = {{inf, 3, 9, 5}, {inf, 3, inf, 8}};
    gemm::trmm_small(s, triangle::upper, view::n, false, 2, 2, R(1), upper, 2, square, 2);
    for (int i = 0; i < 4; ++i) EXPECT_EQ(square[i], by_side[int(s)][i]) << int(s) << ' ' << i;
  }
}

}  // namespace
}  // namespace qbr::test
