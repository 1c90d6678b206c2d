/*
 * Splits complex products and checks that an element comes out equal whether its row or column is
 * computed with the others or in a call of its own. One product of full size is the reference. Two
 * copies of the same old C are each filled by a large call and then a thin one, with the same
 * alpha and beta.
 */
#include "blas/gemm/level3.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

template <class T>
class ThinComplex : public testing::Test {};
using complex_types = testing::Types<complex<float>, complex<double>>;
TYPED_TEST_SUITE(ThinComplex, complex_types);

// Three rows or two columns that are made by themselves, behind whole groups of what packed blocks take at once.
TYPED_TEST(ThinComplex, lines_have_the_bits_that_they_have_in_a_larger_product) {
  using T = TypeParam;
  constexpr int m = 15, n = 5, k = 303;
  random_values random;
  auto any = [&](int, int) { return random.real_value<T>(); };
  const test_matrix<T> old(m, n, any);
  const T beta = random.real_value<T>();
  for (auto [va, vb] : {std::pair{view::n, view::n}, {view::n, view::t}, {view::c, view::c}}) {
    const test_matrix<T> a = va == view::n ? test_matrix<T>(m, k, any) : test_matrix<T>(k, m, any);
    const test_matrix<T> b = vb == view::n ? test_matrix<T>(k, n, any) : test_matrix<T>(n, k, any);
    // Unless the view is n, rows of the product belong to columns of the stored A and columns of
    // the product to rows of the stored B, so the offsets i and j move to the other index.
    auto multiply = [&, va = va, vb = vb](T alpha, int i, int rows, int j, int columns, const test_matrix<T>& c) {
      gemm::gemm(va, vb, rows, columns, k, alpha, va == view::n ? &a(i, 0) : &a(0, i), a.ld,
                 vb == view::n ? &b(0, j) : &b(j, 0), b.ld, beta, &c(i, j), c.ld);
    };
    for (T alpha : {element<T>(-1), random.real_value<T>()}) {
      test_matrix<T> whole = old, by_rows = old, by_columns = old;
      multiply(alpha, 0, m, 0, n, whole);
      // Rows 0 to 11 come first, then rows 12 to 14 alone.
      multiply(alpha, 0, m - 3, 0, n, by_rows);
      multiply(alpha, m - 3, 3, 0, n, by_rows);
      multiply(alpha, 0, m, 0, n - 2, by_columns);
      multiply(alpha, 0, m, n - 2, 2, by_columns);
      EXPECT_TRUE(by_rows == whole) << int(va) << int(vb);
      EXPECT_TRUE(by_columns == whole) << int(va) << int(vb);
    }
  }
}

}  // namespace
}  // namespace qbr::test
