/*
 * Runs the triangle kernel with the diagonal at every offset across a block and compares the
 * result with a mask laid over one micro-kernel call. Both kernels get the same panels and the
 * same old contents, apart from elements that the triangle kernel must not use.
 */
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

using gemm::result;

// The elements of the triangle have the bits of a micro-kernel call on the whole block; the others stay what they are.
template <class T, result Result, triangle U, bool Hermitian>
void check(int m, int n, int k) {
  random_values random;
  guarded<T> a(m * k), b(k * n);
  for (T& x : a) x = random.real_value<T>();
  for (T& x : b) x = random.real_value<T>();
  test_matrix<T> before(m, n, [&](int, int) { return random.real_value<T>(); }), whole = before;
  gemm::micro_kernel<T, Result>(m, n, k, a, b, whole.data(), whole.ld);
  // Row i meets the diagonal at column i + diag. The first offset puts the whole block in the
  // upper triangle and the last one puts it all in the lower, so full and empty triangles are
  // covered too.
  for (int diag = -m - 1; diag <= n + 1; ++diag) {
    test_matrix<T> c = before, expected = before;
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < m; ++i) {
        if (U == triangle::upper ? i + diag > j : i + diag < j) continue;
        expected(i, j) = whole(i, j);
        // Storing must not depend on the old value, so that value is made unread; adding still
        // needs it.
        if (Result == result::store) c(i, j) = unread<T>();
        if constexpr (Hermitian)
          if (i + diag == j) {
            // A Hermitian diagonal is real: the kernel has to write an imaginary part of 0
            // whatever the old one was, even when it adds.
            expected(i, j).im = 0;
            c(i, j).im = unread<T>().im;
          }
      }
    gemm::triangle_kernel<T, Result, U, Hermitian>(m, n, k, a, b, c.data(), c.ld, diag);
    EXPECT_TRUE(c == expected) << m << " x " << n << ", triangle " << int(U) << ", diagonal at " << diag;
  }
}

template <class T, bool Hermitian>
void check_all() {
  constexpr int mr = gemm::block_sizes<T>.mr;
  struct {
    int m, n;
  } shapes[] = {{1, 1}, {mr, 5}, {mr + 5, mr + 3}, {2 * mr + 1, 4}};
  for (auto s : shapes) {
    check<T, result::add, triangle::upper, Hermitian>(s.m, s.n, 9);
    check<T, result::add, triangle::lower, Hermitian>(s.m, s.n, 9);
    check<T, result::store, triangle::upper, Hermitian>(s.m, s.n, 9);
    check<T, result::store, triangle::lower, Hermitian>(s.m, s.n, 9);
  }
}

template <class T>
class TriangleKernel : public testing::Test {};
using element_types = testing::Types<float, double, complex<float>, complex<double>>;
TYPED_TEST_SUITE(TriangleKernel, element_types);

TYPED_TEST(TriangleKernel, writes_what_the_micro_kernel_would) {
  check_all<TypeParam, false>();
  if constexpr (is_complex<TypeParam>) check_all<TypeParam, true>();
}

}  // namespace
}  // namespace qbr::test
