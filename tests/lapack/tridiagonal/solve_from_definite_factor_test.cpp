/*
 * Tests the solver for positive definite tridiagonal systems whose factorisation is already given
 * as a diagonal d and the off-diagonal e of a unit triangular factor. Right sides are built from a
 * known solution by multiplying the factors out, and the kernel has to return that solution
 * exactly, even when its request for memory fails. A second test uses two rows only, to show which
 * operations round in a few columns, in a group of four and in the column after it.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/core_replacement.h"
#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(ptts2, qbr_lapack_ps_avx2_, ptts2)

template <class T>
class TridiagonalDefinite : public testing::Test {};
TYPED_TEST_SUITE(TridiagonalDefinite, element_types);

// Only the complex kernel takes iuplo, which tells whether e belongs to the upper or the lower
// factor; for real elements both give the same system.
template <class T>
void solve(int iuplo, int n, int nrhs, const real_of<T>* d, const T* e, T* b, int ldb) {
  if constexpr (is_complex<T>) ptts2<T>(&iuplo, &n, &nrhs, d, e, b, &ldb);
  else ptts2<T>(&n, &nrhs, d, e, b, &ldb);
}

TYPED_TEST(TridiagonalDefinite, exact_systems_are_solved_exactly_with_and_without_memory) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  for (int n : {1, 2, 3, 17})
    for (int nrhs : {0, 1, 3, 4, 5, 10})
      for (int iuplo : {1, 0})
        for (int failing : {0, 1}) {
          SCOPED_TRACE(testing::Message() << "n " << n << ", nrhs " << nrhs << ", iuplo " << iuplo);
          guarded<R> d(n);
          // One row has no off-diagonal, so e is empty.
          guarded<T> e(n - 1);
          for (R& x : d) x = magnitude(pivot<R>(random));
          for (T& x : e) x = fraction<T>(random);
          // L, or U conjugate transposed, which is lower too
          test_matrix<T> lower = filled<T>(n, n, 0, [&](int i, int j) {
            return i == j ? element<T>(1) : i != j + 1 ? T{} : is_complex<T> && iuplo == 1 ? conj(e[j]) : e[j];
          });
          test_matrix<T> x = filled<T>(n, nrhs, 2, [&](int, int) { return random.whole_value<T>(); });
          // The right side is L * D * L^H * x, formed from the right: first L^H * x, then the rows
          // scaled by d, then L.
          test_matrix<T> half = multiply(view::c, lower, x);
          for (int j = 0; j < nrhs; ++j)
            for (int i = 0; i < n; ++i) half(i, j) = product(element<T>(d[i]), half(i, j));
          test_matrix<T> b = multiply(view::n, lower, half, 2);
          failing_memory memory(failing);
          solve<T>(iuplo, n, nrhs, d, e, b.memory, b.ld);
          EXPECT_TRUE(equal(x, b));
          // Memory is asked for once, and only with at least two rows and four columns; when it is
          // refused the solution must still be the same.
          EXPECT_EQ(memory.requests(), n > 1 && nrhs >= 4);
          EXPECT_EQ(memory.held(), 0);
        }
}

// What is rounded in the upper row of two: the quotient, the product with the reciprocal, or neither.
TYPED_TEST(TridiagonalDefinite, roundings_depend_on_the_place_among_the_columns) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  for (int round = 0; round < 50; ++round) {
    const R d[] = {random.real_value<R>(), random.real_value<R>()};
    const T e = random.real_value<T>(), top = random.real_value<T>(), bottom = random.real_value<T>();
    test_matrix<T> few = filled<T>(2, 3, 0, [&](int i, int) { return i ? bottom : top; });
    test_matrix<T> many = filled<T>(2, 5, 0, [&](int i, int) { return i ? bottom : top; });
    // Three columns form no group of four; five form one, with a single column left over.
    solve<T>(1, 2, 3, d, &e, few.memory, 2);
    solve<T>(1, 2, 5, d, &e, many.memory, 2);
    // Rounded by itself, so multiplying by it can differ in the last bit from dividing by d[0].
    // Forward elimination leaves the first row alone, so the upper result is top / d[0] minus e
    // times the finished lower one.
    const R w = 1 / d[0];
    if constexpr (is_complex<T>) {
      T p = product(e, few(1, 0)), q = product(e, many(1, 0));
      EXPECT_SAME_BITS((T{top.re / d[0] - p.re, top.im / d[0] - p.im}), few(0, 0));
      // Column 3 is in the group of four and fuses the product with the reciprocal; column 4
      // stands alone and rounds both products.
      EXPECT_SAME_BITS((T{fma(w, top.re, -q.re), fma(w, top.im, -q.im)}), many(0, 3));
      EXPECT_SAME_BITS((T{w * top.re - q.re, w * top.im - q.im}), many(0, 4));
    } else {
      EXPECT_SAME_BITS(fma(-e, few(1, 0), top / d[0]), few(0, 0));
      EXPECT_SAME_BITS(fma(w, top, -(e * many(1, 0))), many(0, 3));
      // Real elements round the same way in the group and in the column after it.
      EXPECT_SAME_BITS(many(0, 3), many(0, 4));
    }
  }
}

}  // namespace
}  // namespace qbr::test
