/*
 * Starts from a made-up LU factor, multiplies it out to the tridiagonal matrix it belongs to, and
 * checks that the kernel recovers a known solution from right-hand sides built with that matrix.
 * Two further tests take arbitrary values and compare bits: a block of columns against the same
 * columns solved singly, and chosen elements against a short model of the arithmetic. Where
 * `failing_memory` is used, it must exist before the solve that it is to affect.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/core_replacement.h"
#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(gtts2, qbr_lapack_ps_avx2_, gtts2)

template <class T>
class TridiagonalLu : public testing::Test {};
TYPED_TEST_SUITE(TridiagonalLu, element_types);

template <class T>
struct lu {
  int n;
  guarded<T> dl, d, du, du2;
  guarded<int> ipiv;

  // For n = 1 the length n - 2 would be negative, hence the max. Pivot entries are one-based:
  // ipiv[i] is i + 1 where the row stayed and i + 2 where it changed places with the next.
  lu(int n, auto multiplier, auto diagonal, auto above, random_values& random)
      : n(n), dl(n - 1), d(n), du(n - 1), du2(std::max(n - 2, 0)), ipiv(n) {
    for (T& x : dl) x = multiplier();
    for (T& x : d) x = diagonal();
    for (T& x : du) x = above();
    for (T& x : du2) x = above();
    for (int i = 0; i < n; ++i) ipiv[i] = i + 1 + random.between(0, 1);
  }
  void solve(int itrans, int nrhs, T* b, int ldb) const { gtts2<T>(&itrans, &n, &nrhs, dl, d, du, du2, ipiv, b, &ldb); }
  // The matrix with this factor: the steps of its elimination taken back.
  test_matrix<T> product() const {
    test_matrix<T> a = filled<T>(n, n, 0, [&](int i, int j) {
      return i == j ? d[i] : i + 1 == j ? du[i] : i + 2 == j ? du2[i] : T{};
    });
    // Going back up, the multiple is added first and the exchange undone after it. With d = {2,
    // 4}, du = {1}, dl = {0.5} and ipiv[0] = 2, row 1 becomes 0.5 * (2, 1) + (0, 4) = (1, 4.5),
    // and the exchange leaves the rows (1, 4.5) and (2, 1).
    for (int i = n - 2; i >= 0; --i)
      for (int j = 0; j < n; ++j) {
        // The qualified name is needed because the member product() hides the free function.
        a(i + 1, j) = a(i + 1, j) + qbr::product(dl[i], a(i, j));
        if (ipiv[i] != i + 1) std::swap(a(i, j), a(i + 1, j));
      }
    return a;
  }
};

TYPED_TEST(TridiagonalLu, exact_systems_are_solved_exactly_with_and_without_memory) {
  using T = TypeParam;
  random_values random;
  for (int n : {1, 2, 3, 4, 17}) {
    lu<T> factor(
        n, [&] { return fraction<T>(random); }, [&] { return pivot<T>(random); },
        [&] { return random.whole_value<T>(2); }, random);
    test_matrix<T> a = factor.product();
    for (int nrhs : {0, 1, 3, 4, 5, 9})
      for (int itrans : {0, 1, 2})
        for (int failing : {0, 1}) {
          SCOPED_TRACE(testing::Message() << "n " << n << ", nrhs " << nrhs << ", itrans " << itrans);
          failing_memory memory(failing);
          test_matrix<T> x = filled<T>(n, nrhs, 2, [&](int, int) { return random.whole_value<T>(); });
          test_matrix<T> b = multiply(itrans == 0 ? view::n : itrans == 1 ? view::t : view::c, a, x, 2);
          factor.solve(itrans, nrhs, b.memory, b.ld);
          EXPECT_TRUE(equal(x, b));
          // One request from four columns on, counted even when it is refused.
          EXPECT_EQ(memory.requests(), nrhs >= 4);
          EXPECT_EQ(memory.held(), 0);
        }
  }
}

TYPED_TEST(TridiagonalLu, columns_without_reciprocals_have_the_bits_of_a_single_one) {
  using T = TypeParam;
  random_values random;
  auto value = [&] { return random.real_value<T>(); };
  const int n = 9, nrhs = 5;
  lu<T> factor(n, value, value, value, random);
  for (int itrans : {0, 1, 2}) {
    test_matrix<T> b = filled<T>(n, nrhs, 0, [&](int, int) { return value(); }), alone = b;
    for (int j = 0; j < nrhs; ++j) factor.solve(itrans, 1, &alone(0, j), n);
    {
      failing_memory memory(1);
      factor.solve(itrans, nrhs, b.memory, n);
    }
    for (int i = 0; i < n * nrhs; ++i) EXPECT_SAME_BITS(alone.memory[i], b.memory[i]);
  }
}

// With reciprocals all rows are multiplied, but for the last row but one in complex columns beyond a multiple of four.
TYPED_TEST(TridiagonalLu, the_fifth_column_divides_once) {
  using T = TypeParam;
  random_values random;
  auto value = [&] { return random.real_value<T>(); };
  const int n = 2, nrhs = 5;
  int differs = 0;
  for (int round = 0; round < 50; ++round) {
    lu<T> factor(
        n, [] { return T{}; }, value, value, random);
    // With zero multipliers and no exchange the forward sweep leaves b unchanged, so the model
    // below needs just the back substitution.
    factor.ipiv[0] = 1;
    const T top = value(), bottom = value();
    test_matrix<T> b = filled<T>(n, nrhs, 0, [&](int i, int) { return i ? bottom : top; });
    factor.solve(0, nrhs, b.memory, n);
    const T last = product(bottom, quotient(element<T>(1), factor.d[1]));
    const T rest = [&] {
      if constexpr (is_complex<T>) return top - product(last, factor.du[0]);
      else return fma(-last, factor.du[0], top);
    }();
    const T multiplied = product(rest, quotient(element<T>(1), factor.d[0])), divided = quotient(rest, factor.d[0]);
    EXPECT_SAME_BITS(multiplied, b(0, 0));
    EXPECT_SAME_BITS((is_complex<T> ? divided : multiplied), b(0, 4));
    differs += !same_bits(multiplied, divided);
  }
  // Unless the two ways differ in some round, the checks above could not tell a division from a
  // multiplication.
  EXPECT_GT(differs, 0);
}

}  // namespace
}  // namespace qbr::test
