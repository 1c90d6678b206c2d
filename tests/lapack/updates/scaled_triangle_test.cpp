/*
 * Checks two routines that replace b by alpha times a plus beta times b within one triangle, the
 * first on a full matrix and the second on a packed target. One pass over the columns builds both
 * expected results, so the packed elements are the chosen ones of the full matrix in the same
 * order.
 */
#include <vector>

#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(lacpy2, qbr_lapack_ps_avx2_, lacpy2)
QBR_BY_ELEMENT(lacpy3, qbr_lapack_ps_avx2_, lacpy3)

template <class T>
class ScaledTriangle : public testing::Test {};
TYPED_TEST_SUITE(ScaledTriangle, element_types);

TYPED_TEST(ScaledTriangle, full_and_packed) {
  using T = TypeParam;
  random_values random;
  auto any = [&](auto...) { return random.real_value<T>(); };
  const T alpha = any(), beta = any();
  for (const char* uplo : {"U", "l", "N"})
    for (auto [m, n] : {std::pair{0, 3}, {3, 0}, {1, 1}, {3, 5}, {19, 18}, {18, 40}, {40, 3}}) {
      SCOPED_TRACE(testing::Message() << uplo << ", " << m << " by " << n);
      // An uplo of N chooses nothing, which leaves the full matrix as it was and the packed one
      // empty. Upper 3 by 5 chooses 1, 2, 3, 3 and 3 elements per column, 12 in all.
      auto chosen = [&](int i, int j) { return *uplo == 'U' ? i <= j : *uplo == 'l' && i >= j; };
      auto in_triangle = [&](int i, int j) { return chosen(i, j) ? any() : unread<T>(); };
      const test_matrix<T> a(m, n, in_triangle), b(m, n, in_triangle, 2);
      test_matrix<T> expected = b, full = b;
      std::vector<T> packed, packed_expected;
      for (int j = 0; j < n; ++j)
        for (int i = 0; i < m; ++i)
          if (chosen(i, j)) {
            // Real elements round the product with beta and the final sum in one step, so the
            // expected value must do so too.
            if constexpr (is_complex<T>) expected(i, j) = scaled(beta, b(i, j)) + scaled(alpha, a(i, j));
            else expected(i, j) = fma(beta, b(i, j), alpha * a(i, j));
            packed.push_back(b(i, j)), packed_expected.push_back(expected(i, j));
          }
      lacpy2<T>(uplo, &m, &n, a.data(), &a.ld, &alpha, full.data(), &full.ld, &beta);
      EXPECT_TRUE(expected == full);
      guarded<T> target(packed.size()), target_expected(packed.size());
      std::copy(packed.begin(), packed.end(), target.begin());
      std::copy(packed_expected.begin(), packed_expected.end(), target_expected.begin());
      lacpy3<T>(uplo, &m, &n, a.data(), &a.ld, &alpha, target, &beta);
      EXPECT_SAME_VALUES(target_expected, target);
    }
}

}  // namespace
}  // namespace qbr::test
