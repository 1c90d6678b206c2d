/*
 * Checks complex products of small depth down to the last bit, signs of zeros included. The order
 * of the two factors in a complex multiplication changes its rounding, so a model states for each
 * element which order applies: it depends on the precision, the views, the depth, and the row's
 * and column's place in the matrix. One test runs the model over many shapes, one uses numbers
 * worked out by hand, and the others cover the missing product, the scaling of C and the way in
 * through the general entry.
 */
#include "blas/gemm/small/short_depth.h"

#include "blas/gemm/level3.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::gemm {

using test::guarded;
using test::random_values;

namespace {

template <class T>
class ShortDepth : public testing::Test {};
using complex_types = testing::Types<complex<float>, complex<double>>;
TYPED_TEST_SUITE(ShortDepth, complex_types);

constexpr view views[] = {view::n, view::t, view::c};

template <class T>
T seen(view v, const T* x, int ld, int i, int j) {
  T e = v == view::n ? x[i + j * ld] : x[j + i * ld];
  return v == view::c ? conj(e) : e;
}

// Rows come in groups of so many; what is left over, and every row where a group is 0, exchanges the factors of the
// product with alpha. First for columns in pairs, then for the last of an odd number. Single precision: always 4.
struct groups {
  int pair, last;
};
constexpr groups double_groups[3][3][3] = {
    // depth 2, 3; 4; from 6 on (5 is like 6, but never 0)
    {{{2, 4}, {2, 4}, {2, 2}}, {{2, 4}, {2, 4}, {2, 2}}, {{2, 4}, {2, 4}, {2, 2}}},  // A as stored, B n, t, c
    {{{2, 4}, {2, 4}, {0, 2}}, {{2, 4}, {2, 4}, {0, 2}}, {{2, 4}, {2, 4}, {2, 2}}},  // A transposed
    {{{2, 4}, {2, 2}, {2, 2}}, {{2, 4}, {2, 2}, {2, 2}}, {{2, 4}, {2, 2}, {2, 2}}},  // and conjugated
};

template <class T>
bool in_group(view va, view vb, int m, int n, int k, int i, int j) {
  groups g{4, 4};
  if (sizeof(T) == 16) {
    // Depth 1 does not get this far, as expected() settles it before. Depth 5 has no entry of its
    // own in the table and is set on the next line.
    g = double_groups[int(va)][int(vb)][k <= 3 ? 0 : k == 4 ? 1 : 2];
    if (k == 5) g = {2, 2};
  }
  int group = n % 2 && j == n - 1 ? g.last : g.pair;
  // With m = 5 and groups of 4, rows 0 to 3 are in a group and row 4 is left over; a group of 0
  // has no rows and must not be divided by.
  return group && i < m / group * group;
}

template <class T>
T expected(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T c, int i,
           int j) {
  constexpr bool single = sizeof(T) == 8;
  auto term = [&](int l) {
    T x = seen(va, a, lda, i, l), y = seen(vb, b, ldb, l, j);
    return single ? product(y, x) : product(x, y);
  };
  // With alpha 1 the terms go into c one after the other. Otherwise they are summed first and c is
  // added last, which rounds differently.
  if (is_one(alpha)) {
    for (int l = 0; l < k; ++l) c = c + term(l);
    return c;
  }
  if (k == 1) {
    T x = seen(va, a, lda, i, 0), y = seen(vb, b, ldb, 0, j);
    // A single step multiplies alpha into the element of B first, so the row groups play no part.
    T w = !single && vb == view::c ? product(alpha, y) : product(y, alpha);
    return c + (single ? product(w, x) : product(x, w));
  }
  // Starts from the first term and not from 0, because 0 + -0 is +0 and the sign would be lost.
  T sum = term(0);
  for (int l = 1; l < k; ++l) sum = sum + term(l);
  // The comparison with `single` turns the rule round for one precision: within a group single
  // precision takes alpha first and double precision the sum first, and left-over rows do the
  // opposite.
  return c + (in_group<T>(va, vb, m, n, k, i, j) != single ? product(sum, alpha) : product(alpha, sum));
}

TYPED_TEST(ShortDepth, every_element_has_its_stated_roundings) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  for (view va : views)
    for (view vb : views)
      for (int k = 1; k <= 10; ++k)
        for (int m : {3, 4, 5, 6, 7, 8, 9, 10})
          for (int n : {3, 4})
            for (T alpha : {T{1, -R(0)}, random.real_value<T>()}) {
              int lda = va == view::n ? m : k, ldb = vb == view::n ? k : n, ldc = m + 1;
              // c ends with the last row of the last column: 3 x 3 with ldc 4 has 11 elements, so
              // a write below that column falls outside the buffer.
              guarded<T> a(m * k), b(k * n), c(ldc * n - 1);
              for (T& x : a) x = random.real_value<T>();
              for (T& x : b) x = random.real_value<T>();
              std::vector<T> before(c.size());
              for (int j = 0; j < n; ++j)
                for (int i = 0; i < m; ++i) before[i + j * ldc] = c[i + j * ldc] = random.real_value<T>();
              gemm_short_depth<T>(va, vb, m, n, k, alpha, a, lda, b, ldb, T{1, 0}, c, ldc);
              SCOPED_TRACE(testing::Message() << int(va) << int(vb) << " m " << m << " n " << n << " k " << k);
              for (int j = 0; j < n; ++j)
                for (int i = 0; i < m; ++i)
                  ASSERT_TRUE(test::compare_bits(
                      expected(va, vb, m, n, k, alpha, a.data(), lda, b.data(), ldb, before[i + j * ldc], i, j),
                      c[i + j * ldc]));
              // The place between two columns still holds the NaN it began with, so nothing was
              // written there.
              for (int j = 1; j < n; ++j) EXPECT_TRUE(std::isnan(c[j * ldc - 1].re));
            }
}

// One nonzero term x * y in all rows of three columns; the value of the first row and that of the last.
template <class T>
struct worked {
  view va, vb;
  int m, k;
  T alpha, x, y, rest_of_b, c, first, last;
};

template <class T>
void check(const worked<T>& w) {
  int lda = w.va == view::n ? w.m : w.k, ldb = w.vb == view::n ? w.k : 3;
  std::vector<T> a(w.m * w.k), b(3 * w.k, w.rest_of_b), c(w.m * 3, w.c);
  // Only step 0 of op(A) is nonzero, and row i of it lies at i or, turned, at i * lda. The sum
  // over k is then the one term x * y.
  for (int i = 0; i < w.m; ++i) a[w.va == view::n ? i : i * lda] = w.x;
  for (int j = 0; j < 3; ++j) b[w.vb == view::n ? j * ldb : j] = w.y;
  gemm_short_depth<T>(w.va, w.vb, w.m, 3, w.k, w.alpha, a.data(), lda, b.data(), ldb, T{1, 0}, c.data(), w.m);
  for (int j = 0; j < 3; ++j) {
    EXPECT_SAME_BITS(w.first, c[j * w.m]);
    EXPECT_SAME_BITS(w.last, c[j * w.m + w.m - 1]);
  }
}

// In the first case the exact imaginary part is (1 + 2^-23)^2 + 3 = 4 + 2^-22 + 2^-46. Rounded
// once, it is just above the middle and goes up to 4 + 2^-21. If the square is rounded first, to 1
// + 2^-22, the sum is a tie and goes to the even 4. In double precision, the square-like product
// loses its 2^-103 in the same way when rounded before 1 is taken off.
TEST(ShortDepth, numbers_worked_out_by_hand) {
  using C = complex<float>;
  using Z = complex<double>;
  constexpr view n = view::n, t = view::t, c = view::c;
  // The last row of five, and of three in double precision, multiplies alpha by its sum.
  check<C>({n,
            n,
            5,
            4,
            {1 + 0x1p-23f, 3},
            {1, 1 + 0x1p-23f},
            {1, 0},
            {},
            {},  //
            {-2 - 0x1p-21f, 4 + 0x1p-21f},
            {-2 - 0x1p-21f, 4}});
  check<C>({c,
            n,
            5,
            3,
            {1 + 0x1p-23f, 3},
            {1, -1 - 0x1p-23f},
            {1, 0},
            {},
            {},  //
            {-2 - 0x1p-21f, 4 + 0x1p-21f},
            {-2 - 0x1p-21f, 4}});
  check<Z>({n,
            t,
            3,
            10,
            {1, 1 + 0x1p-51},
            {1 + 0x1p-52, -1},
            {1, 0},
            {},
            {},  //
            {2 + 0x1p-50, 3 * 0x1p-52 + 0x1p-103},
            {2 + 0x1p-50, 3 * 0x1p-52}});
  // A conjugated zero keeps its place in the sum.
  check<C>({n, c, 5, 4, {1, 0}, {-0.f, 1}, {1, 0}, {1, -0.f}, {-0.f, 0}, {0, 1}, {0, 1}});
}

TYPED_TEST(ShortDepth, without_a_product_c_is_scaled) {
  using T = TypeParam;
  using R = real_of<T>;
  constexpr R nan = std::numeric_limits<R>::quiet_NaN();
  // beta 0 clears even a NaN, whatever the sign of the zero. beta (2, 1) times (3, 4) is (6 - 4, 8
  // + 3) = (2, 11), and the last case adds 2 * (1, 1) to that for (4, 13).
  struct {
    T alpha;
    int k;
    T beta, c, expected;
  } cases[] = {{{0, -R(0)}, 3, {1, -R(0)}, {3, 4}, {3, 4}},
               {{2, 0}, 0, {1, 0}, {3, 4}, {3, 4}},
               {{0, 0}, 3, {-R(0), 0}, {nan, nan}, {0, 0}},
               {{0, 0}, 3, {2, 1}, {3, 4}, {2, 11}},
               {{2, 0}, 1, {2, 1}, {3, 4}, {4, 13}}};
  for (auto& w : cases) {
    T a[9], b[3];
    // Where alpha is 0, a holds values that must not be used, and its 9 places would be too few
    // for a depth of 3.
    for (T& x : a) x = is_zero(w.alpha) ? test::unread<T>() : T{1, 0};
    for (T& x : b) x = {1, 1};
    std::vector<T> c(27, w.c);
    gemm_short_depth<T>(view::n, view::n, 9, 3, w.k, w.alpha, a, 9, b, 1, w.beta, c.data(), 9);
    for (T& x : c) EXPECT_SAME_BITS(w.expected, x);
  }
}

TYPED_TEST(ShortDepth, products_up_to_ten_by_ten_by_ten_come_here) {
  using T = TypeParam;
  random_values random;
  T a[100], b[100], c[100], alpha = random.real_value<T>(), one{1, 0};
  for (int i = 0; i < 100; ++i) a[i] = random.real_value<T>(), b[i] = random.real_value<T>(), c[i] = {0, 0};
  // Both results start from the same zeros and all 100 places are compared, so with size 3 the
  // elements around the product count too.
  for (int size : {3, 10}) {
    std::vector<T> expected(c, c + 100), result = expected;
    gemm_short_depth<T>(view::n, view::c, size, size, size, alpha, a, 10, b, 10, one, expected.data(), 10);
    gemm<T>(view::n, view::c, size, size, size, alpha, a, 10, b, 10, one, result.data(), 10);
    for (int i = 0; i < 100; ++i) EXPECT_SAME_BITS(expected[i], result[i]);
  }
}

}  // namespace
}  // namespace qbr::gemm
