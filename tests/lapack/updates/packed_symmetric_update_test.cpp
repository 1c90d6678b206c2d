/*
 * Checks the packed symmetric rank-one update against sums worked out element by element. Whole
 * operands keep the comparison free of rounding, and a second test hands the routine an infinite
 * element to see which columns it leaves alone.
 */
#include <algorithm>
#include <limits>

#include "blas/strided.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

using T = complex<float>;

TEST(PackedSymmetricUpdate, exact_on_whole_numbers) {
  random_values random;
  for (const char* uplo : {"u", "L", " "})
    for (int step : {1, 2, -1, 0})
      for (int n : {-1, 0, 1, 3, 14}) {
        const bool upper = *uplo == 'u';
        const int length = n > 0 ? (n - 1) * std::abs(step) + 1 : 0, size = std::max(n * (n + 1) / 2, 0);
        guarded<T> memory(length), a(size), expected(size);
        const strided<T> x(memory.data(), n, step);
        for (int i = 0; i < n; ++i) x[i] = random.whole_value<T>();
        const T alpha = random.whole_value<T>();
        // Columns lie one after the other in a packed triangle: for n 3, element (1, 1) is at p 2
        // in an upper one and at p 3 in a lower one.
        for (int j = 0, p = 0; j < n; ++j)
          for (int i = upper ? 0 : j; i < (upper ? j + 1 : n); ++i, ++p) {
            a[p] = random.whole_value<T>();
            expected[p] = a[p] + product(alpha, product(x[i], x[j]));
          }
        qbr_lapack_ps_avx2_cspr(uplo, &n, &alpha, memory, &step, a);
        EXPECT_SAME_VALUES(expected, a) << uplo << ", n " << n << ", step " << step;
      }
}

TEST(PackedSymmetricUpdate, leaves_columns_without_a_share) {
  const float infinity = std::numeric_limits<float>::infinity();
  // Infinity times the zero in x would give NaN, so a[1] keeps its bits only if column 0 is
  // skipped and not multiplied out.
  const T x[] = {{0, -0.0f}, {infinity, 1}}, alpha{1, 0}, zero{};
  const int n = 2, step = 1;
  T a[] = {{1, 2}, {3, 4}, {5, 6}};
  qbr_lapack_ps_avx2_cspr("L", &n, &zero, x, &step, a);
  EXPECT_SAME_BITS((T{5, 6}), a[2]);
  qbr_lapack_ps_avx2_cspr("L", &n, &alpha, x, &step, a);
  EXPECT_SAME_BITS((T{1, 2}), a[0]);
  EXPECT_SAME_BITS((T{3, 4}), a[1]);
  EXPECT_FALSE(same_bits(T{5, 6}, a[2]));
}

}  // namespace
}  // namespace qbr::test
