/*
 * Tests the singular value decomposition of the leading square of a matrix, by multiplying the
 * factors back and by checking that both sets of vectors are unitary. A small wrapper copies the
 * input and runs the kernel in its constructor, with or without vectors, so the values from both
 * ways can be compared. Further tests go to the ends of the number range, where sums, quotients or
 * lost digits could spoil the result. The last one reads the rotations out of the vectors and
 * repeats them to pin down which product is rounded.
 */
#include <cfenv>

#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(gesvd_square, qbr_lapack_ps_avx2_, gesvd_square_small)

template <class T>
class SmallSvd : public testing::Test {};
TYPED_TEST_SUITE(SmallSvd, element_types);

template <class T>
struct svd {
  using R = real_of<T>;
  // Overwritten by the kernel; the last test reads the rotated elements from here.
  test_matrix<T> a;
  guarded<R> s;

  // Without u and vt nothing that belongs to them is touched.
  explicit svd(const test_matrix<T>& matrix, char job = 'N', test_matrix<T>* u = nullptr, test_matrix<T>* vt = nullptr)
      : a(matrix), s(std::min(a.rows, a.cols)) {
    int info = 77;
    // The complex kernel takes one more pointer before info, so the pack holds one null or
    // nothing. The workspace pointers are null too: the kernel has to manage without them.
    auto call = [&](auto... rwork) {
      gesvd_square<T>(&job, &job, &a.rows, &a.cols, a.memory, &a.ld, s, u ? &u->cols : nullptr, u ? u->data() : nullptr,
                      u ? &u->ld : nullptr, vt ? &vt->rows : nullptr, vt ? vt->data() : nullptr, vt ? &vt->ld : nullptr,
                      nullptr, nullptr, rwork..., &info);
    };
    if constexpr (is_complex<T>) call(nullptr);
    else call();
    EXPECT_EQ(info, 0);
  }
};

// The product of the first columns of u, s and the first rows of vt.
template <class T>
test_matrix<T> product(const test_matrix<T>& u, const guarded<real_of<T>>& s, const test_matrix<T>& vt) {
  // The sum ends with the last singular value, so further columns of u or rows of vt do not count.
  return filled<T>(u.rows, vt.cols, 0, [&](int i, int j) {
    T sum{};
    for (int k = 0; k < int(s.size()); ++k) sum = sum + s[k] * qbr::product(u(i, k), vt(k, j));
    return sum;
  });
}
template <class T>
test_matrix<T> identity(int rows, int columns) {
  return filled<T>(rows, columns, 0, [](int i, int j) { return element<T>(i == j); });
}
template <class T>
test_matrix<T> conj_transposed(const test_matrix<T>& a) {
  return filled<T>(a.cols, a.rows, 0, [&](int i, int j) { return conj(a(j, i)); });
}

template <class T>
testing::AssertionResult close(const test_matrix<T>& expected, const test_matrix<T>& actual, real_of<T> size) {
  // The condition below is a negated <=, so a NaN counts as a difference; a plain > would let it
  // pass.
  for (int j = 0; j < expected.cols; ++j)
    for (int i = 0; i < expected.rows; ++i)
      if (!(modulus(expected(i, j) - actual(i, j)) <= 100 * std::numeric_limits<real_of<T>>::epsilon() * size))
        return testing::AssertionFailure()
               << testing::PrintToString(actual(i, j)) << " in place of " << testing::PrintToString(expected(i, j))
               << " in row " << i << ", column " << j;
  return testing::AssertionSuccess();
}

template <class T>
void expect_decomposition(const test_matrix<T>& a) {
  const int order = std::min(a.rows, a.cols);
  test_matrix<T> u(a.rows, a.rows, 1), vt(a.cols, a.cols, 1);
  const svd<T> result(a, 'Y', &u, &vt);
  // An empty matrix has no first value to read. The added 1 keeps the tolerance above zero for a
  // zero matrix.
  const real_of<T> size = order ? 1 + result.s[0] : 1;
  // What lies outside the leading square is expected to count as zero: for 2 x 3 the third column
  // must not influence the result, while vt is still a full 3 x 3 unitary matrix.
  test_matrix<T> corner = identity<T>(a.rows, a.cols);
  for (int i = 0; i < a.rows; ++i)
    for (int j = 0; j < a.cols; ++j) corner(i, j) = i < order && j < order ? a(i, j) : T{};
  EXPECT_TRUE(close(corner, product(u, result.s, vt), size));
  EXPECT_TRUE(close(identity<T>(a.rows, a.rows), multiply(view::n, u, conj_transposed(u)), 1));
  EXPECT_TRUE(close(identity<T>(a.cols, a.cols), multiply(view::n, vt, conj_transposed(vt)), 1));
  // Values descend and the last is not negative.
  for (int i = 0; i < order; ++i) EXPECT_GE(result.s[i], i + 1 < order ? result.s[i + 1] : 0);
  // Asking for vectors must not change the values.
  EXPECT_SAME_VALUES(result.s, svd<T>(a).s);
}

TYPED_TEST(SmallSvd, values_and_vectors_give_the_matrix_back) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  for (auto [m, n] :
       {std::pair{0, 3}, {1, 1}, {2, 2}, {3, 3}, {4, 4}, {5, 5}, {6, 6}, {3, 1}, {2, 3}, {5, 3}, {17, 17}}) {
    SCOPED_TRACE(testing::Message() << m << " x " << n);
    expect_decomposition(filled<T>(m, n, 1, [&](int, int) { return random.real_value<T>(); }));
  }
  // Singular values cannot be negative or complex, so the signs and the factor -i have to move
  // into the vectors. Two or three of the values also have the same size.
  T turned[3] = {element<T>(-3), element<T>(1), element<T>(3)};
  if constexpr (is_complex<T>) turned[1] = {0, -3};
  const R tiny = std::sqrt(std::numeric_limits<R>::min());
  SCOPED_TRACE("special matrices");
  for (int n : {2, 3}) {
    expect_decomposition(filled<T>(n, n, 0, [](int, int) { return T{}; }));
    // The diagonal is zero, and for order 3 the matrix is singular.
    expect_decomposition(filled<T>(n, n, 0, [](int i, int j) { return element<T>(i - j); }));
    // For order 3 the last two rows are equal, so one value is zero.
    expect_decomposition(filled<T>(n, n, 0, [](int i, int j) { return element<T>(i == 0 || j == 0); }));
    expect_decomposition(filled<T>(n, n, 0, [&](int i, int j) { return i == j ? turned[i] : T{}; }));
    // The square of `tiny` is the smallest normal number, so the first column all but vanishes
    // beside the others.
    expect_decomposition(
        filled<T>(n, n, 0, [&](int, int j) { return (j ? 1 : tiny * tiny) * random.real_value<T>(); }));
  }
  if constexpr (is_complex<T>) {  // on the way, two elements differ by little more than the smallest number
    const T a[4][4] = {{{-3, -3}, {}, {}, {}}, {{}, {}, {}, {0, 3}}, {{}, {1, 0}, {}, {-3, 0}}, {{0, 3}, {}, {}, {}}};
    expect_decomposition(filled<T>(4, 4, 0, [&](int i, int j) { return a[i][j]; }));
  }
}

TYPED_TEST(SmallSvd, other_letters_multiply_what_is_there) {
  using T = TypeParam;
  random_values random;
  auto any = [&](int, int) { return random.whole_value<T>(2); };
  for (int order : {1, 2, 3, 5}) {
    const test_matrix<T> a = filled<T>(order, order, 0, any);
    test_matrix<T> u = filled<T>(order, order, 1, any), vt = filled<T>(order, order, 1, any);
    // The small letter multiplies u from the right and vt from the left by the new vectors, so the
    // product of all three factors stays what it was before the call.
    const test_matrix<T> whole = multiply(view::n, u, multiply(view::n, a, vt));
    const svd<T> result(a, 'y', &u, &vt);
    EXPECT_TRUE(close(whole, product(u, result.s, vt), 100)) << "order " << order;
  }
}

TYPED_TEST(SmallSvd, sums_of_the_largest_numbers_stay_in_range) {
  using T = TypeParam;
  using R = real_of<T>;
  // For float this is 2^127: an element of 1.2 * 2^127 still fits, but the sum of two such
  // elements does not. As a power of two it scales without rounding, so the values must differ by
  // just this factor and the vectors not at all.
  const R largest = std::ldexp(R(1), std::numeric_limits<R>::max_exponent - 1);
  for (int order : {2, 3, 5}) {
    auto value = [](int i, int j) { return element<T>(i == j ? R(1.2) : R(0.1) / R(1 + i)); };
    test_matrix<T> u(order, order, 0), vt(order, order, 0), same_u(order, order, 0), same_vt(order, order, 0);
    svd<T> plain(filled<T>(order, order, 0, value), 'Y', &u, &vt);
    const svd<T> huge(filled<T>(order, order, 0, [&](int i, int j) { return largest * value(i, j); }), 'Y', &same_u,
                      &same_vt);
    for (R& s : plain.s) s *= largest;
    EXPECT_SAME_VALUES(plain.s, huge.s);
    EXPECT_TRUE(equal(u, same_u));
    EXPECT_TRUE(equal(vt, same_vt));
  }
}

TYPED_TEST(SmallSvd, tiny_elements_keep_their_digits) {
  using T = TypeParam;
  using R = real_of<T>;
  const R least = std::numeric_limits<R>::min();
  // A matrix with 3 on the diagonal and 2 beside it has the values 3 + 2 = 5 and 3 - 2 = 1, here
  // in units of the smallest normal number.
  const svd<T> tiny(filled<T>(2, 2, 0, [=](int i, int j) { return element<T>((i == j ? 3 : 2) * least); }));
  EXPECT_NEAR(tiny.s[0] / least, 5, 1e-5);
  EXPECT_NEAR(tiny.s[1] / least, 1, 1e-5);
  if constexpr (is_complex<T>) {  // a column of subnormal numbers beside an ordinary one
    const R d = std::numeric_limits<R>::denorm_min();
    const T a[2][2] = {{{d, d}, {1, 0}}, {{d, 0}, {R(0.5), 0}}};
    test_matrix<T> u(2, 2, 0), vt(2, 2, 0);
    const svd<T> mixed(filled<T>(2, 2, 0, [&](int i, int j) { return a[i][j]; }), 'Y', &u, &vt);
    // The ordinary column alone sets the first value: 1 + 0.25 under the root. The other is almost
    // zero, yet its vectors must still be orthogonal to the first.
    EXPECT_NEAR(mixed.s[0], std::sqrt(R(1.25)), 1e-5);
    EXPECT_TRUE(close(identity<T>(2, 2), multiply(view::n, u, conj_transposed(u)), 1));
  }
}

TYPED_TEST(SmallSvd, elements_of_very_different_sizes_raise_no_overflow) {
  using T = TypeParam;
  using R = real_of<T>;
  // For float the elements are 2^-68 and 2^60, for double 2^-516 and 2^508. The larger divided by
  // the smaller is 2^128 or 2^1024, just out of range.
  const R root = std::sqrt(std::numeric_limits<R>::min()), first_row[] = {root / 32, 1 / root / 8};
  // The flags stay set until cleared, so those of earlier work would be seen below.
  std::feclearexcept(FE_ALL_EXCEPT);
  const svd<T> result(filled<T>(2, 2, 0, [&](int i, int j) { return element<T>(i ? 0 : first_row[j]); }));
  EXPECT_FALSE(std::fetestexcept(FE_OVERFLOW));
  EXPECT_EQ(result.s[0], first_row[1]);
}

// One rotation from each side; what they were is seen in u and vt. Square matrices of small order round the other
// product of each row.
TYPED_TEST(SmallSvd, rotations_round_one_product_first) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  for (int round = 0; round < 20; ++round)
    for (int n : {2, 3}) {
      const R a[2][2] = {{8 + magnitude(random.real_value<R>()), -magnitude(random.real_value<R>()) / 8},
                         {0, magnitude(random.real_value<R>()) / 8}};
      test_matrix<T> u(2, 2, 0), vt(n, n, 0);
      // The third column must not be used, so it holds a value that would show in the results.
      const svd<T> result(filled<T>(2, n, 0, [&](int i, int j) { return j < 2 ? element<T>(a[i][j]) : unread<T>(); }),
                          'Y', &u, &vt);
      // The matrix is real and u and vt start afresh, so their first columns are the cosine and
      // sine of the left and of the right rotation.
      const R c = real_part(u(0, 0)), s = real_part(u(1, 0)), c2 = real_part(vt(0, 0)), s2 = real_part(vt(1, 0));
      R rows[2][2];
      for (int j = 0; j < 2; ++j) {
        const R x = a[0][j], y = a[1][j];
        // A square matrix keeps the product with the upper row unrounded, the wide one that with
        // the lower row.
        rows[0][j] = n == 2 ? fma(c, x, s * y) : fma(s, y, c * x);
        rows[1][j] = n == 2 ? fma(-s, x, c * y) : fma(c, y, -(s * x));
      }
      for (int i = 0; i < 2; ++i) {
        // The right rotation works on the rounded rows, so the left one has to be finished first.
        // Here the product with the first column is the unrounded one for both shapes.
        EXPECT_EQ(fma(c2, rows[i][0], -(s2 * rows[i][1])), real_part(result.a(i, 0)));
        EXPECT_EQ(fma(s2, rows[i][0], c2 * rows[i][1]), real_part(result.a(i, 1)));
      }
    }
}

}  // namespace
}  // namespace qbr::test
