/*
 * Checks the two exported functions for packed operands: the size to reserve for one, and the
 * packing itself. A packed operand is expected to be an ordinary matrix by columns that is already
 * transposed and multiplied by alpha, so it can be compared element by element.
 */
#include "blas/gemm/exports.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

TEST(PackInterface, sizes) {
  // Sizes too large for the result must stop at UINT32_MAX rather than wrap round. Either case of
  // the letter is accepted, and C, which names neither factor, gives 0.
  struct {
    const char* identifier;
    int m, n, k;
    uint32_t in_double, in_single;
  } cases[] = {{"A", 1000, 7, 1000, 9484032, 5322496},
               {"b", 7, 1000, 1000, 9483136, 5321600},
               {"a", 256, 1, 1, 833280, 1652480},
               {"A", 1 << 22, 1, 1, UINT32_MAX, UINT32_MAX},
               {"A", INT_MAX, 1, INT_MAX, UINT32_MAX, UINT32_MAX},
               {"C", 10, 10, 10, 0, 0}};
  for (auto& c : cases) {
    EXPECT_EQ(gemm::packed_exports<double>::size(c.identifier, &c.m, &c.n, &c.k), c.in_double) << c.m;
    EXPECT_EQ(gemm::packed_exports<float>::size(c.identifier, &c.m, &c.n, &c.k), c.in_single) << c.m;
  }
}

template <class R>
class PackedOperand : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(PackedOperand, real_elements);

TYPED_TEST(PackedOperand, is_a_scaled_matrix_by_columns) {
  using R = TypeParam;
  random_values random;
  auto value = [&](int, int) { return random.real_value<R>(); };
  struct {
    int m, n, k;
  } shapes[] = {{1, 2, 3}, {9, 21, 16}, {35, 4, 18}};
  for (auto s : shapes)
    for (const char* identifier : {"A", "b"})
      for (const char* trans : {"N", "t"}) {
        const bool of_a = *identifier == 'A', turned = *trans == 't';
        // A is m x k and B is k x n, so {9, 21, 16} gives 9 x 16 and 16 x 21. The source has these
        // sizes swapped when it is transposed.
        const int rows = of_a ? s.m : s.k, columns = of_a ? s.k : s.n;
        const test_matrix<R> from(turned ? columns : rows, turned ? rows : columns, value);
        const R alpha = R(1.3);
        test_matrix<R> to(rows, columns, 5),
            expected(
                rows, columns, [&](int i, int j) { return alpha * (turned ? from(j, i) : from(i, j)); }, 5);
        gemm::packed_exports<R>::pack(identifier, trans, &s.m, &s.n, &s.k, &alpha, from.data(), &from.ld, to.data(),
                                      &to.ld);
        EXPECT_TRUE(to == expected) << identifier << trans << ' ' << rows << " x " << columns;
      }
}

}  // namespace
}  // namespace qbr::test
