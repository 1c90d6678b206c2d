/*
 * Tests the inversion of a matrix from its LU factor, with and without row exchanges. A plain
 * step-by-step inversion serves as the model for the exact bits, and a product with the original
 * matrix checks that the result is an inverse at all. The remaining tests cover singular factors,
 * which must stay untouched, and the workspace query. A null ipiv selects the routine without
 * exchanges throughout.
 */
#include <vector>

#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/lapack/factored.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(getri, qbr_lapack_ps_avx2_, getri_small)
QBR_BY_ELEMENT(getrinp, qbr_lapack_ps_avx2_, getrinp_small)

template <class T>
class InverseFromLu : public testing::Test {};
TYPED_TEST_SUITE(InverseFromLu, element_types);

template <class T>
int invert(int n, T* a, int lda, const int* ipiv, T* work, int lwork = 0) {
  int info = 77;
  if (ipiv) getri<T>(&n, a, &lda, ipiv, work, &lwork, &info);
  else getrinp<T>(&n, a, &lda, work, &lwork, &info);
  return info;
}

// The steps one by one. After a factorization with exchanges each of them rounds.
template <class T>
void invert_slowly(test_matrix<T>& a, const int* ipiv) {
  // Rounding differs by element type and by routine, so the model has to follow each variant to
  // match it bit for bit.
  constexpr bool single = std::is_same_v<real_of<T>, float>;
  const int n = a.rows;
  auto times = [=](T x, T y) { return ipiv ? rounded_product(x, y) : product(x, y); };
  // Inverts U in place, column by column. For U = [2 1; 0 4] the diagonal becomes 0.5 and 0.25,
  // and the element above it 1 * 0.5 * -0.25 = -0.125.
  for (int j = 0; j < n; ++j) {
    if constexpr (is_complex<T>) {
      const T z = a(j, j);
      const bool real_larger = std::abs(z.re) >= std::abs(z.im);
      // Dividing the smaller part by the larger avoids squaring either. For z = 4 + 2i, r = 0.5
      // and e = 5, so the reciprocal is 0.2 - 0.1i.
      const auto r = real_larger ? z.im / z.re : z.re / z.im;
      const auto e =
          real_larger ? (ipiv ? z.re + r * z.im : fma(z.im, r, z.re)) : (ipiv ? z.im + r * z.re : fma(z.re, r, z.im));
      // 0 - r and -r differ only for a zero: r = +0 gives +0 here and -0 in the other branch.
      if (ipiv) a(j, j) = real_larger ? T{1 / e, (0 - r) / e} : T{(0 + r) / e, -1 / e};
      else a(j, j) = real_larger ? T{1 / e, -r / e} : T{r / e, -1 / e};
    } else {
      a(j, j) = 1 / a(j, j);
    }
    for (int k = 0; k < j; ++k) {
      // t must be read before a(k, j) is overwritten below; column k above its diagonal is already
      // inverted.
      const T t = a(k, j);
      for (int i = 0; i < k; ++i) {
        if (ipiv) a(i, j) = a(i, j) + rounded_product(t, a(i, k));
        else if constexpr (is_complex<T>) a(i, j) = a(i, j) + (single ? product(t, a(i, k)) : product(a(i, k), t));
        else a(i, j) = fma(t, a(i, k), a(i, j));
      }
      a(k, j) = times(a(k, k), t);
    }
    for (int i = 0; i < j; ++i) a(i, j) = times(a(i, j), -a(j, j));
  }
  // Solves X * L = inverse of U from the last column back, so that the columns k > j are final
  // when they are used. The multipliers are moved out first because X takes their place.
  for (int j = n - 1; j >= 0; --j) {
    std::vector<T> l(n);
    for (int k = j + 1; k < n; ++k) l[k] = a(k, j), a(k, j) = T{};
    for (int k = j + 1; k < n; ++k)
      for (int i = 0; i < n; ++i)
        a(i, j) = ipiv ? a(i, j) + rounded_product(-l[k], a(i, k)) : multiply_add(-l[k], a(i, k), a(i, j));
  }
  // Row exchanges of the matrix become column exchanges of its inverse, undone in reverse order.
  // The last pivot can only name itself, hence the start at n - 2.
  for (int j = n - 2; ipiv && j >= 0; --j)
    for (int i = 0; i < n; ++i) std::swap(a(i, j), a(i, ipiv[j] - 1));
}

TYPED_TEST(InverseFromLu, every_order_takes_the_same_steps) {
  using T = TypeParam;
  random_values random;
  for (int n : {1, 2, 3, 4, 5, 6, 7, 8, 12, 19})
    for (bool pivoted : {false, true})
      for (int round = 0; round < 4; ++round) {
        SCOPED_TRACE(testing::Message() << "order " << n << (pivoted ? " pivoted" : ""));
        // Every second factor has many zeros.
        test_matrix<T> a = filled<T>(n, n, round / 2, [&](int i, int j) {
          return round % 2 && i != j ? random.whole_value<T>(1) : random.real_value<T>();
        });
        test_matrix<T> expected = a;
        guarded<int> ipiv(n);
        for (int j = 0; j < n; ++j) ipiv[j] = random.between(j + 1, n);
        // Up to order 6 a single element of workspace has to be enough.
        guarded<T> work(std::max(n > 6 ? n : 1, 1));
        const test_matrix<T> factor = a;
        invert_slowly(expected, pivoted ? ipiv.data() : nullptr);
        EXPECT_EQ(invert(n, a.memory.data(), a.ld, pivoted ? ipiv.data() : nullptr, work.data()), 0);
        EXPECT_TRUE(pivoted || n > 6 ? equal_bits(expected, a) : equal(expected, a));
        EXPECT_TRUE(is_zero(work[0] - element<T>(n)));
        // Column 0 is the last whose multipliers move to the workspace, so they are still there,
        // except that work[0] now tells the size.
        for (int i = 1; i < int(work.size()); ++i) EXPECT_SAME_BITS(factor(i, 0), work[i]);
      }
}

TYPED_TEST(InverseFromLu, gives_the_inverse) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  for (int n : {1, 2, 3, 5, 9, 16})
    for (bool pivoted : {false, true}) {
      factored<T> system(n, n, pivoted, random);
      guarded<T> work(n);
      invert(n, system.factor.memory.data(), n, pivoted ? system.ipiv.data() : nullptr, work.data());
      test_matrix<T> unit = multiply(view::n, system.factor, system.a);
      // The error bound grows with the largest element of the inverse, and is never taken below
      // that of 1.
      R largest = 1;
      for (const T& x : system.factor.memory) largest = std::max(largest, modulus(x));
      for (int j = 0; j < n; ++j)
        for (int i = 0; i < n; ++i)
          EXPECT_LT(modulus(unit(i, j) - element<T>(i == j)), 100 * n * largest * std::numeric_limits<R>::epsilon());
    }
}

TYPED_TEST(InverseFromLu, leaves_a_singular_factor_alone) {
  using T = TypeParam;
  using R = real_of<T>;
  for (int n : {1, 3, 6, 8})
    for (int zero = 0; zero < n; ++zero)
      for (const int* ipiv : {(const int*)nullptr, (const int*)&n}) {
        test_matrix<T> a =
            filled<T>(n, n, 0, [&](int i, int j) { return i == j && i >= zero ? element<T>(-R(0)) : unread<T>(); });
        const test_matrix<T> before = a;
        guarded<T> work(n);
        EXPECT_EQ(invert(n, a.memory.data(), n, ipiv, work.data()), zero + 1);
        EXPECT_TRUE(equal(before, a));
        EXPECT_TRUE(is_zero(work[0] - element<T>(n)));
      }
}

TYPED_TEST(InverseFromLu, tells_the_size_of_its_workspace) {
  using T = TypeParam;
  struct {
    int n, lwork, size, info;
  } cases[] = {{9, -1, 9, 77}, {0, -1, 1, 77}, {-3, -1, 1, 77}, {0, 5, 1, 77}, {-3, 5, 1, 0}};
  for (auto& c : cases) {
    guarded<T> work(1);
    // The matrix is null, so none of these calls may touch it. A query leaves the status at 77, as
    // does order 0; only the negative order with a real workspace size clears it.
    EXPECT_EQ(invert<T>(c.n, nullptr, 1, nullptr, work, c.lwork), c.info);
    EXPECT_TRUE(is_zero(work[0] - element<T>(c.size)));
  }
}

}  // namespace
}  // namespace qbr::test
