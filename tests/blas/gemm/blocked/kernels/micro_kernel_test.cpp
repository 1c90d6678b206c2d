/*
 * Runs the micro-kernel on random packed panels and compares every element, bit for bit, with a
 * scalar sum formed in the same order. The storing and the adding form get the same panels.
 */
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "tests/blas/gemm/blocked/kernels/panels.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

using gemm::result;

// Short row groups with a full column group have split sums.
template <class T>
T expected_product(const T* a, const T* b, int i, int j, int m, int n, int k) {
  // Four rows of doubles take 32 bytes and are split if their column group is full; eight rows are
  // not.
  bool split =
      in_a<T>(i, 0, m, k).group_lines * sizeof(T) <= 32 && in_b<T>(0, j, n, k).group_lines == gemm::block_sizes<T>.nr;
  return panel_sum<T>(
      0, k, split, [=](int p) { return a[in_a<T>(i, p, m, k).index]; },
      [=](int p) { return b[in_b<T>(p, j, n, k).index]; });
}

template <class T>
class MicroKernel : public testing::Test {};
TYPED_TEST_SUITE(MicroKernel, element_types);

TYPED_TEST(MicroKernel, sums_in_the_stated_order) {
  using T = TypeParam;
  random_values random;
  constexpr int mr = gemm::block_sizes<T>.mr;
  for (int m : {1, 2, 3, 4, 8, 16, mr - 1, mr, 2 * mr - 1})
    for (int n : {1, 2, 3})
      for (int k : {0, 1, 3, 4, 9, 134}) {
        SCOPED_TRACE(testing::Message() << m << " x " << n << " x " << k);
        int ldc = m + 2;
        // The last column has no gap behind it: m = 3 and n = 2 give ldc = 5 and 8 elements.
        guarded<T> a(m * k), b(k * n), stored(ldc * (n - 1) + m), added(ldc * (n - 1) + m);
        for (T& x : a) x = random.real_value<T>();
        for (T& x : b) x = random.real_value<T>();
        for (int j = 0; j < n; ++j)
          for (int i = 0; i < m; ++i) added[i + j * ldc] = random.real_value<T>();
        guarded<T> before(added.size());
        std::copy(added.begin(), added.end(), before.begin());

        gemm::micro_kernel<T, result::store>(m, n, k, a, b, stored, ldc);
        gemm::micro_kernel<T, result::add>(m, n, k, a, b, added, ldc);
        for (int at = 0; at < int(stored.size()); ++at) {
          int i = at % ldc, j = at / ldc;
          // Rows from m on are the gaps between columns, which must keep the unread value. With k
          // = 0 the sum is 0, so the storing form has to write zeros.
          T product = i < m ? expected_product<T>(a, b, i, j, m, n, k) : unread<T>();
          EXPECT_SAME_BITS(product, stored[at]) << i << ", " << j;
          // The whole product is summed first and then added to the old value; a chain that began
          // with the old value would round differently.
          EXPECT_SAME_BITS(i < m ? before[at] + product : product, added[at]) << i << ", " << j;
        }
      }
}

}  // namespace
}  // namespace qbr::test
