/*
 * Checks the values that the block kernels for symmetric and Hermitian matrices give: a
 * matrix-vector product, a rank-two update and a rank-2k update, each limited to a few columns at
 * one end of the stored triangle. Inputs are whole numbers, so plain loops give the expected
 * result exactly, whatever order the kernels add in. What a kernel should not use is filled with
 * NaN, which would spread into the result if it were read. The block shapes are run with both
 * answers of a replaced query function.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/core_replacement.h"
#include "tests/support/matrix.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

template <class T>
constexpr auto hemv_nb = by_element<T>(qbr_lapack_ps_avx2_ssymv_nb, qbr_lapack_ps_avx2_dsymv_nb,
                                       qbr_lapack_ps_avx2_chemv_nb, qbr_lapack_ps_avx2_zhemv_nb);
template <class T>
constexpr auto her2_nb = by_element<T>(qbr_lapack_ps_avx2_ssyr2_nb, qbr_lapack_ps_avx2_dsyr2_nb,
                                       qbr_lapack_ps_avx2_cher2_nb, qbr_lapack_ps_avx2_zher2_nb);
template <class T>
constexpr auto her2k_nb = by_element<T>(qbr_lapack_ps_avx2_ssyr2k_nb, qbr_lapack_ps_avx2_dsyr2k_nb,
                                        qbr_lapack_ps_avx2_cher2k_nb, qbr_lapack_ps_avx2_zher2k_nb);

template <class T>
class EndBlock : public testing::Test {};
TYPED_TEST_SUITE(EndBlock, element_types);

struct end_block {
  bool upper;
  int n, nb;

  const char* uplo() const { return upper ? "u" : "l"; }
  // A block wider than the matrix, such as n = 6 and nb = 9, covers all columns; nb = 0 covers
  // none.
  bool has_column(int j) const { return upper ? j >= n - nb : j < nb; }
};

int answer;
// Reads a global, because the replacement is a plain function and can carry no state of its own.
int answer_query(int) {
  return answer;
}

// Calls check(block) with both answers of the core library.
void for_each_block(auto check) {
  replaced query(core::cbwr_get, answer_query);
  for (answer = 0; answer < 2; ++answer)
    for (bool upper : {false, true})
      for (auto [n, nb] : {std::pair{0, 1}, {3, 0}, {1, 1}, {2, 2}, {9, 6}, {20, 1}, {23, 7}, {24, 24}, {6, 9}}) {
        SCOPED_TRACE(testing::Message() << (upper ? "upper, " : "lower, ") << n << ' ' << nb << ", answer " << answer);
        check(end_block{upper, n, nb});
      }
}

// The stored triangle of the block's columns; everything else holds NaN.
template <class T>
test_matrix<T> stored(end_block b, auto value) {
  return test_matrix<T>(b.n, b.n, [=](int i, int j) {
    return b.has_column(j) && (b.upper ? i <= j : i >= j) ? value(i, j) : unread<T>();
  });
}

template <class T>
void hide_imaginary_diagonal(const test_matrix<T>& a) {
  // Complex types only; the matrix is const, but its elements can still be written.
  if constexpr (is_complex<T>)
    for (int i = 0; i < a.rows; ++i) a(i, i).im = unread<real_of<T>>();
}

TYPED_TEST(EndBlock, products_are_exact_on_whole_numbers) {
  using T = TypeParam;
  for_each_block([](end_block b) {
    random_values random;
    auto whole = [&](auto...) { return random.whole_value<T>(); };
    test_matrix<T> a = stored<T>(b, whole), x(b.n, 1, whole, 0);
    hide_imaginary_diagonal(a);
    // The full matrix seen through its stored half. It is asked only for pairs with i or j in the
    // block, and for those the stored one of the two mirrored elements lies in the block as well.
    auto element_of = [&](int i, int j) {
      if (i == j) return element<T>(real_part(a(i, i)));
      return b.upper == (i < j) ? a(i, j) : conj(a(j, i));
    };
    for (T beta : {T{}, element<T>(1), whole()}) {
      T alpha = whole();
      // With beta = 0 the old y is NaN: it has to be overwritten, since 0 times NaN would still be
      // NaN.
      test_matrix<T> y(
          b.n, 1, [&](int, int) { return is_zero(beta) ? unread<T>() : whole(); }, 0),
          expected = y;
      // With no columns in the block y stays as it is and beta is not applied, even when it is
      // zero.
      for (int i = 0; i < b.n && b.nb > 0; ++i) {
        T sum{};
        for (int j = 0; j < b.n; ++j)
          if (b.has_column(i) || b.has_column(j)) sum = sum + product(element_of(i, j), x(j, 0));
        expected(i, 0) = is_zero(beta) ? product(alpha, sum) : product(beta, y(i, 0)) + product(alpha, sum);
      }
      // The null pointer stands where the kernel must not read an argument, here between x and
      // beta.
      hemv_nb<T>(b.uplo(), &b.n, &b.nb, &alpha, a.data(), &a.ld, x.data(), nullptr, &beta, y.data());
      EXPECT_SAME_VALUES(expected.memory, y.memory);
    }
  });
}

TYPED_TEST(EndBlock, updates_are_exact_on_whole_numbers) {
  using T = TypeParam;
  for_each_block([](end_block b) {
    random_values random;
    auto whole = [&](auto...) { return random.whole_value<T>(); };
    // `before` keeps readable numbers for the expected values, while the kernel gets the copy
    // whose diagonal has NaN as imaginary part.
    test_matrix<T> before = stored<T>(b, whole), after = before;
    hide_imaginary_diagonal(after);
    const T alpha = whole();
    test_matrix<T> x(b.n, 1, whole, 0), y(b.n, 1, whole, 0);
    her2_nb<T>(b.uplo(), &b.n, &b.nb, &alpha, x.data(), nullptr, y.data(), nullptr, after.data(), &after.ld);
    test_matrix<T> expected = stored<T>(b, [&](int i, int j) {
      T sum = before(i, j) + product(alpha, product(x(i, 0), conj(y(j, 0)))) +
              product(conj(alpha), product(y(i, 0), conj(x(j, 0))));
      // The NaN on the diagonal must be replaced by zero, not carried along.
      return i == j ? element<T>(real_part(sum)) : sum;
    });
    EXPECT_SAME_VALUES(expected.memory, after.memory);
    for (int k : {0, 1, 3, 4, 13}) {  // of 13 columns 1024 elements apart a copy is made
      // p has columns 1024 elements apart when k is 13. c starts from `before`, whose imaginary
      // diagonal is readable.
      test_matrix<T> p(b.n, k, whole, k == 13 ? 1024 - b.n : 1), q(b.n, k, whole, 2), c = before;
      test_matrix<T> c_expected = stored<T>(b, [&](int i, int j) {
        T sum = before(i, j);
        for (int l = 0; l < k; ++l) sum = sum - product(p(i, l), conj(q(j, l))) - product(q(i, l), conj(p(j, l)));
        // Unlike the rank-two update, this keeps the imaginary part of the diagonal: there the two
        // products are conjugates of each other, so their sum is real and changes just the real
        // part.
        return sum;
      });
      her2k_nb<T>(b.uplo(), nullptr, &b.n, &k, &b.nb, nullptr, p.data(), &p.ld, q.data(), &q.ld, nullptr, c.data(),
                  &c.ld);
      EXPECT_SAME_VALUES(c_expected.memory, c.memory);
    }
  });
}

}  // namespace
}  // namespace qbr::test
