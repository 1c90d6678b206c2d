/*
 * Checks gemm_mscale, which multiplies an m x n block by beta in place, against a result worked
 * out element by element with scaled().
 */
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/gemm/whole_product.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(scale, qbr_blas_avx2_, gemm_mscale)

template <class T>
class ScaledBlock : public testing::Test {};
TYPED_TEST_SUITE(ScaledBlock, element_types);

// A zero does not read what it clears.
TYPED_TEST(ScaledBlock, whole_numbers) {
  using T = TypeParam;
  // The last two shapes have no rows or no columns, so there the call has nothing to change.
  for (auto [m, n] : {std::pair{17, 5}, {3, 1}, {0, 2}, {2, 0}})
    for (T beta : kinds_of_factor<T>()) {
      const test_matrix<T> old = whole_numbers<T>(m, n, 1);
      // For a zero beta the old numbers are not copied into c.
      test_matrix<T> c = is_zero(beta) ? test_matrix<T>(m, n) : old, expected = c;
      for (int j = 0; j < n; ++j)
        for (int i = 0; i < m; ++i) expected(i, j) = is_zero(beta) ? T{} : scaled(beta, old(i, j));
      scale<T>(&m, &n, &beta, c.data(), &c.ld);
      EXPECT_TRUE(c == expected) << m << " x " << n << " times " << testing::PrintToString(beta);
    }
}

}  // namespace
}  // namespace qbr::test
