
/*
 * Checks the product of a packed triangle and a full matrix, formed in place, for both sides, both
 * triangles, turned or not, and with a unit diagonal or a stored one. The triangle is written
 * twice, as a full matrix with zeros for the plain product and column after column into the packed
 * buffer. One plain product then serves all values of alpha, which is exact because the entries
 * are whole numbers.
 */
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/gemm/whole_product.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {
namespace {

QBR_BY_REAL(ptrmm, qbr_blas_avx2_x, ptrmm)

template <class R>
class PackedTrmm : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(PackedTrmm, real_elements);

// Sizes around the blocks of the triangle and the pieces of what is finished, with and without a work buffer.
TYPED_TEST(PackedTrmm, whole_numbers) {
  using R = TypeParam;
  struct {
    int m, n;
  } shapes[] = {{1, 1}, {3, 140}, {4, 4}, {129, 7}, {6, 128}, {700, 5}, {1030, 4}, {4, 1200}};
  for (auto [m, n] : shapes)
    for (const char* side : {"L", "r"})
      for (const char* uplo : {"u", "L"})
        for (const char* trans : {"N", "t"})
          for (const char* diag : {"U", "N"}) {
            const bool left = *side == 'L', upper = *uplo == 'u', unit = *diag == 'U';
            const int order = left ? m : n;
            if (order > 200 && (left ? n : m) > 10) continue;
            const test_matrix<R> full = whole_numbers<R>(order, order, 1), b = whole_numbers<R>(m, n, 2);
            guarded<R> packed(order * (order + 1) / 2);
            R* next = packed.data();
            // Fills the buffer in the order it is read: an upper triangle of order 3 gives (0,0),
            // (0,1), (1,1), (0,2), (1,2), (2,2), six elements in all.
            for (int j = 0; j < order; ++j)
              for (int i = 0; i < order; ++i) {
                // A unit diagonal keeps its place in the buffer, but nothing is written there; a
                // routine that used it would get what `guarded` left.
                if (i == j && unit) full(i, i) = 1, ++next;
                else if (upper ? i <= j : i >= j) *next++ = full(i, j);
                else full(i, j) = 0;
              }
            const view v = view_of(trans);
            const test_matrix<R> product =
                left ? plain_product(v, full, view::n, b, m, n, m) : plain_product(view::n, b, v, full, m, n, n);
            for (R alpha : {R(0), R(1), R(2)})
              for (int failing_request : {0, 1}) {
                // Adding 0 turns -0 into +0: alpha 0 times -5 would otherwise be -0.
                test_matrix<R> result = b, expected(m, n, [&](int i, int j) { return alpha * product(i, j) + 0; });
                failing_memory memory(failing_request);
                ptrmm<R>(side, uplo, trans, diag, &m, &n, &alpha, packed.data(), result.data(), &result.ld);
                EXPECT_EQ(memory.held(), 0);
                for (int j = 0; j < n; ++j)
                  for (int i = 0; i < m; ++i) result(i, j) = result(i, j) + 0;  // the signs of zeros don't count
                EXPECT_TRUE(result == expected) << m << " x " << n << ' ' << side << uplo << trans << diag << " alpha "
                                                << alpha << ", failing request " << failing_request;
              }
          }
}

}  // namespace
}  // namespace qbr::test
