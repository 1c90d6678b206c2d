/*
 * Checks gem2v, which makes two products with one matrix in a single call: A * x1 goes to y1, and
 * the transposed matrix, conjugated if complex, times x2 goes to y2. On whole numbers two calls of
 * gemv give the expected vectors. With numbers that round, the second test follows the columns in
 * turn: each one is added to y1 and also summed with x2 for one element of y2, and order_of tells
 * how that sum is divided.
 */
#include "blas/level2/level2.h"
#include "tests/blas/level1/vectors.h"
#include "tests/support/matrix.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

template <class T>
constexpr auto gem2v = by_element<T>(qbr_blas_avx2_sgem2vu, qbr_blas_avx2_dgem2vu, qbr_blas_avx2_cgem2vc,
                                     qbr_blas_avx2_zgem2vc);

template <class T>
class TwoProducts : public testing::Test {};
TYPED_TEST_SUITE(TwoProducts, element_types);

TYPED_TEST(TwoProducts, are_two_products) {
  using T = TypeParam;
  random_values random;
  auto whole = [&](auto...) { return random.whole_value<T>(); };
  for (steps s : all_steps)
    for (int m : {0, 1, 5, 18})
      for (int n : {0, 1, 6, 7, 203, 805})  // complex products take another road in the middle of this range
        for (T alpha : {element<T>(0), whole()})
          for (T beta : {element<T>(0), element<T>(1), element<T>(-1)}) {
            test_matrix<T> a(m, n, whole);
            test_vector<T> x1(n, s.x, random), x2(m, s.y, random), y1(m, s.y, random), y2(n, s.x, random);
            for (int j = 0; j < n; ++j) x1.elements[j] = whole(), y2.elements[j] = whole();
            for (int i = 0; i < m; ++i) x2.elements[i] = whole(), y1.elements[i] = whole();
            // With beta 0 the old values may not be read. An empty matrix is left out, as one of
            // these two elements would not exist.
            if (m && n && is_zero(beta)) y1.elements[0] = y2.elements[n - 1] = unread<T>();
            test_vector<T> y1_expected = y1, y2_expected = y2;
            level2::gemv(view::n, m, n, alpha, a.data(), a.ld, x1.elements, beta, y1_expected.elements);
            level2::gemv(view::c, m, n, alpha, a.data(), a.ld, x2.elements, beta, y2_expected.elements);
            gem2v<T>(&m, &n, &alpha, a.data(), &a.ld, x1.memory, &s.x, x2.memory, &s.y, &beta, y1.memory, &s.y,
                     y2.memory, &s.x);
            ASSERT_TRUE(compare_values(y1_expected.memory, y1.memory) && compare_values(y2_expected.memory, y2.memory))
                << "m " << m << ", n " << n << ", steps " << s.x << ' ' << s.y << ", beta "
                << testing::PrintToString(beta);
          }
}

// The order of a column's sum with x2. For complex elements, `splits` names the factors whose parts are split, a or x,
// s for the sum or f for alpha: in vectors, in the rows left over, and in the sum times alpha.
struct order {
  sum_shape shape;
  const char* splits;
};
template <class T>
order order_of(int column, int n, bool unit) {
  // For n 11 and steps of 1, columns 0 to 7 go in fours, 8 and 9 as a pair, and 10 is the last one
  // alone. Real columns in fours fuse the rows left over, while a pair rounds their products
  // first.
  bool last = column == n - 1 && n % 2, four = unit && column < n / 4 * 4;
  constexpr int lanes = full_lanes<T>;
  if constexpr (!is_complex<T>) {
    if (last) return {{lanes, 2, 16, unit, all, true}, ""};
    return {{.lanes = lanes, .accumulators = 1, .block = lanes, .fused_rest = four}, ""};
  } else if constexpr (lanes == 4) {
    return {{4, 1, last ? 8 : 4}, unit ? (last ? "xxs" : "xas") : last ? "aas" : "aaf"};
  } else {
    return {{2, 1, last ? 4 : 2}, unit ? "xxf" : last ? "axf" : "axs"};
  }
}

TYPED_TEST(TwoProducts, keep_their_order) {
  using T = TypeParam;
  random_values random;
  auto any = [&](auto...) { return random.real_value<T>(); };
  for (int n : {7, 11}) {
    // Types with two lanes are tested at 807 and 811 columns, for which order_of describes their
    // sums. Both numbers stay odd, so there is still a last column alone.
    if (full_lanes<T> == 2) n += 800;
    for (steps s : {steps{1, 1}, {1, -2}, {2, 1}})
      for (int m : {1, 3, 7, 23}) {
        test_matrix<T> a(m, n, any);
        test_vector<T> x1(n, s.x, random), x2(m, s.x, random), y1(m, s.y, random), y2(n, s.y, random);
        test_vector<T> y1_expected = y1, y2_expected = y2;
        T alpha = any(), beta = element<T>(1);
        for (int j = 0; j < n; ++j) {
          auto [shape, splits] = order_of<T>(j, n, s.x == 1 && s.y == 1);
          // Alpha is multiplied into x1 before the column, but into the sum with x2 only after it
          // is complete. Moving either would change the rounding.
          T t = product(x1.elements[j], alpha), &yj = y2_expected.elements[j];
          for (int i = 0; i < m; ++i) {
            T& yi = y1_expected.elements[i];
            if constexpr (is_complex<T>) yi = yi + scaled(t, a(i, j));
            else yi = fma(t, a(i, j), yi);
          }
          // Rows from here on are left over and use the second letter of `splits`. With 23 rows
          // that is row 20 for blocks of 4 and row 16 for blocks of 8.
          int in_vectors = m / shape.block * shape.block;
          T sum = staged_model(shape, T{}, m, [&, splits = splits](T sum, int i, bool fused) {
            T aij = conj(a(i, j)), xi = x2.elements[i];
            if constexpr (is_complex<T>)
              return sum + (splits[i >= in_vectors] == 'a' ? product(aij, xi) : product(xi, aij));
            else return fused ? fma(aij, xi, sum) : sum + aij * xi;
          });
          // The factor whose parts are split stands first in the product, here as in the sum
          // above.
          if constexpr (is_complex<T>) yj = (splits[2] == 's' ? product(sum, alpha) : product(alpha, sum)) + yj;
          else yj = fma(alpha, sum, yj);
        }
        gem2v<T>(&m, &n, &alpha, a.data(), &a.ld, x1.memory, &s.x, x2.memory, &s.x, &beta, y1.memory, &s.y, y2.memory,
                 &s.y);
        EXPECT_TRUE(y1_expected == y1 && y2_expected == y2) << "m " << m << ", steps " << s.x << ' ' << s.y;
      }
  }
}

}  // namespace
}  // namespace qbr::test
