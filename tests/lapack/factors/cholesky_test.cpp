/*
 * Tests Cholesky factorization of real and complex matrices in both triangles. Two tests multiply
 * out a factor chosen beforehand and demand it back, whole or up to a pivot that is made to fail.
 * The tests on rounding instead recompute one element of the factor with its products, fused steps
 * and subtractions written out in order, and compare that with what the routine stores. One helper
 * runs the routine and hands back its status.
 */
#include "frame/public.h"
#include "lapack/factors/cholesky_pivot.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(potrf, qbr_lapack_ps_avx2_, potrf_small)
QBR_BY_ELEMENT(potrf_l, qbr_lapack_ps_avx2_, potrf_l_small)
QBR_BY_ELEMENT(potrf_u, qbr_lapack_ps_avx2_, potrf_u_small)

template <class T>
class Cholesky : public testing::Test {};
TYPED_TEST_SUITE(Cholesky, element_types);

template <class T>
using factorization = void (*)(const char*, const int*, T*, const int*, int*);

template <class T>
int factor(factorization<T> f, triangle u, const test_matrix<T>& a) {
  // A returned 77 means that the status was never written, which is what potrf_l and potrf_u are
  // expected to do on success; potrf has to set 0.
  int info = 77;
  // Only the first letter counts, in either case, so a word and a small letter are both tried. The
  // factor overwrites a, although the reference is const.
  f(u == triangle::upper ? "upper" : "l", &a.rows, a.memory, &a.ld, &info);
  return info;
}

// One triangle of a matrix and its factor L, or L^H above. Nobody reads the other triangle or imaginary diagonals.
template <class T>
struct positive {
  // u and l must stay declared before a: members are initialized in this order, and a is built
  // from l by seen(), which reads u.
  triangle u;
  test_matrix<T> l, a;

  positive(triangle u, int n, random_values& random)
      : u(u),
        l(filled<T>(n, n, 0,
                    [&](int i, int j) {
                      // The diagonal is made positive because a factor with a negative pivot gives
                      // the same matrix but would not come back from it.
                      return i < j   ? T{}
                             : i > j ? random.whole_value<T>(1)
                                     : element<T>(magnitude(pivot<real_of<T>>(random)));
                    })),
        a(seen(multiply(view::n, l, filled<T>(n, n, 0, [&](int i, int j) { return conj(l(j, i)); })))) {
    if constexpr (is_complex<T>)
      for (int i = 0; i < n; ++i) a(i, i).im = unread<real_of<T>>();
  }
  // The stored triangle of a matrix that is given by its lower one.
  test_matrix<T> seen(const test_matrix<T>& lower) const {
    // The gap of 1 makes the leading dimension n + 1, which is how order 127 gets its distance of
    // 128.
    return filled<T>(lower.rows, lower.rows, 1, [&](int i, int j) {
      if (u == triangle::lower) return i >= j ? lower(i, j) : unread<T>();
      // The upper triangle holds conjugates of the mirrored elements: 1 + 2i at (2, 0) becomes 1 -
      // 2i at (0, 2).
      return i <= j ? conj(lower(j, i)) : unread<T>();
    });
  }
};

TYPED_TEST(Cholesky, finds_exact_factors) {
  using T = TypeParam;
  random_values random;
  for (int n : {0, 1, 2, 3, 4, 5, 6, 9, 18, 35, 127, 210})  // the columns of order 127 lie 128 elements apart
    for (triangle u : {triangle::lower, triangle::upper})
      for (bool by_core : {false, true}) {
        SCOPED_TRACE(testing::Message() << "order " << n << (u == triangle::lower ? " lower" : " upper"));
        positive<T> system(u, n, random);
        auto f = !by_core ? potrf<T> : u == triangle::lower ? potrf_l<T> : potrf_u<T>;
        EXPECT_EQ(factor<T>(f, u, system.a), by_core ? 77 : 0);
        EXPECT_TRUE(equal(system.seen(system.l), system.a));
      }
}

TYPED_TEST(Cholesky, stops_at_a_pivot_that_is_not_positive) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  for (int n : {1, 2, 3, 4, 5, 6, 8, 18, 210})
    for (triangle u : {triangle::lower, triangle::upper}) {
      const positive<T> whole(u, n, random);
      // Takes every position up to order 8 and fewer beyond: steps of 3 for order 18, steps of 24
      // from 0 to 192 for order 210.
      for (int failing = 0; failing < n; failing += 1 + n / 9)
        for (R pivot : {R(0), R(-2), unread<R>()})
          for (bool by_core : {false, true}) {
            SCOPED_TRACE(testing::Message() << "order " << n << ", pivot " << failing);
            positive<T> system = whole;
            const R diagonal = real_part(system.l(failing, failing));
            T& entry = system.a(failing, failing);
            // Makes the pivot come out as the chosen value once the earlier columns are
            // subtracted. With 1 and 2 in the row of the factor the entry is 5; for pivot -2 it
            // becomes 5 - 4 - 2 = -1, and -1 - 1 = -2.
            entry = element<T>(real_part(entry) - diagonal * diagonal + pivot);
            // Columns before the failing one are finished, the failing diagonal holds the reduced
            // pivot without a root, and everything after it keeps its input value.
            test_matrix<T> expected = system.a, finished = system.seen(system.l);
            for (int j = 0; j < failing; ++j)
              for (int i = j; i < n; ++i)
                (u == triangle::lower ? expected(i, j) : expected(j, i)) =
                    u == triangle::lower ? finished(i, j) : finished(j, i);
            expected(failing, failing) = element<T>(pivot);
            auto f = !by_core ? potrf<T> : u == triangle::lower ? potrf_l<T> : potrf_u<T>;
            EXPECT_EQ(factor<T>(f, u, system.a), failing + 1);
            EXPECT_TRUE(equal(expected, system.a));
          }
    }
}

// Element (row, column) of the factor, counted from 1, as the value a less the products of x = f(row, k) and
// c = f(column, k) for k < column; a pivot where both are the same.
template <class T>
struct element_sum {
  int order, row, column;
  triangle u;
  T (*expected)(T a, const T* x, const T* c);
};

// Embeds the element in a matrix that is otherwise the identity. Pivots before the column are 1
// and so is the column's own, so no division or root disturbs the sum under test.
template <class T>
void expect_sums(std::initializer_list<element_sum<T>> sums) {
  using R = real_of<T>;
  random_values random;
  for (auto& sum : sums)
    for (int round = 0; round < 20; ++round) {
      const bool lower = sum.u == triangle::lower;
      test_matrix<T> a(sum.order, sum.order, 0);
      auto f = [&](int i, int j) -> T& { return lower ? a(i - 1, j - 1) : a(j - 1, i - 1); };
      for (int i = 1; i <= sum.order; ++i)
        for (int j = 1; j <= i; ++j) f(i, j) = element<T>(i == j);
      // Index 0 stays unused, to count from 1 as the formulas do; the arrays therefore allow
      // columns up to 9.
      T x[9], c[9];
      R squares = 1;  // of the row of c, so that its pivot is 1
      for (int k = 1; k < sum.column; ++k) {
        f(sum.row, k) = x[k] = random.real_value<T>();
        if (sum.row == sum.column) continue;
        // Small whole numbers keep the squares exact: c = 2, 3 gives the diagonal 1 + 4 + 9 = 14,
        // which reduces to exactly 1.
        f(sum.column, k) = c[k] = random.whole_value<T>(7);
        squares += real_part(product(conj(c[k]), c[k]));
      }
      // For a pivot this is the same element as the one set below, so the value has to be written
      // second.
      f(sum.column, sum.column) = element<T>(squares);
      const T value = sum.row == sum.column ? element<T>(-1) : random.real_value<T>();  // a failing pivot is kept
      f(sum.row, sum.column) = value;
      const T expected = sum.expected(value, x, sum.row == sum.column ? x : c);
      factor<T>(potrf<T>, sum.u, a);
      EXPECT_TRUE(is_zero(expected - f(sum.row, sum.column)))
          << "order " << sum.order << " (" << sum.row << ", " << sum.column << ") " << (lower ? "lower" : "upper");
    }
}

template <class T>
class RealCholesky : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(RealCholesky, real_elements);

TYPED_TEST(RealCholesky, elements_take_their_terms_in_the_stated_order) {
  using T = TypeParam;
  constexpr triangle lower = triangle::lower, upper = triangle::upper;
  // For a = 10 and products 1, 2, 3 this runs 3 - 10 = -7, 1 - 7 = -6, then 6 - 2 = 4. The second
  // product is rounded alone and joins last.
  auto last_of_five = [](T a, const T* x, const T* c) {
    return fma(T(-1), fma(x[1], c[1], fma(x[3], c[3], -a)), -(x[2] * c[2]));
  };
  // Terms 1 and 3 are fused onto -a, terms 2 and 4 form a sum of their own, and one subtraction
  // joins the two.
  auto fifth_pivot = [](T a, const T* x, const T*) {
    return -fma(x[1], x[1], fma(x[3], x[3], -a)) - fma(x[2], x[2], x[4] * x[4]);
  };
  auto one_by_one = [](T a, const T* x, const T* c) {
    for (int k = 1; k <= 5; ++k) a = a - x[k] * c[k];
    return a;
  };
  // Terms 2 and 4 are added to each other before they are subtracted. Like one_by_one this uses
  // five terms, so it fits column 6 only.
  auto by_lanes = [](T a, const T* x, const T* c) {
    return (((a - x[1] * c[1]) - x[3] * c[3]) - (x[2] * c[2] + x[4] * c[4])) - x[5] * c[5];
  };
  // The unary plus in the table turns the lambdas into function pointers; without it the two
  // branches would have different types.
  constexpr bool single = std::is_same_v<T, float>;
  expect_sums<T>({
      {5, 5, 4, lower, last_of_five},
      {5, 5, 4, upper, last_of_five},
      {5, 5, 5, lower, fifth_pivot},
      {4, 4, 3, lower, [](T a, const T* x, const T* c) { return fma(-x[2], c[2], fma(-x[1], c[1], a)); }},
      {6, 6, 3, lower, [](T a, const T* x, const T* c) { return fma(-x[2], c[2], fma(-x[1], c[1], a)); }},
      {6, 6, 3, upper, [](T a, const T* x, const T* c) { return (a - x[1] * c[1]) - x[2] * c[2]; }},
      {6, 6, 6, lower, one_by_one},
      {6, 6, 6, upper, single ? +one_by_one : +by_lanes},
      {7, 7, 6, upper, single ? +one_by_one : +by_lanes},
  });
}

template <class T>
class ComplexCholesky : public testing::Test {};
using complex_elements = testing::Types<complex<float>, complex<double>>;
TYPED_TEST_SUITE(ComplexCholesky, complex_elements);

TYPED_TEST(ComplexCholesky, elements_take_their_terms_in_the_stated_order) {
  using T = TypeParam;
  constexpr triangle lower = triangle::lower, upper = triangle::upper;
  // In both triangles the element is a less the products x * conj(c). For x = 1 + 2i and c = 3 +
  // 4i the product is 11 + 2i: 3 + 8 and 6 - 4.
  auto third = [](T a, const T* x, const T* c) {
    return T{-fma(c[1].re, x[1].re, fma(x[2].re, c[2].re, -a.re)) - fma(x[1].im, c[1].im, c[2].im * x[2].im),
             fma(c[1].im, x[1].re, x[2].re * c[2].im) - fma(x[1].im, c[1].re, fma(x[2].im, c[2].re, -a.im))};
  };
  expect_sums<T>({
      {3, 3, 2, lower,
       [](T a, const T* x, const T* c) {
         return T{fma(-x[1].im, c[1].im, fma(-x[1].re, c[1].re, a.re)),
                  fma(-x[1].im, c[1].re, fma(x[1].re, c[1].im, a.im))};
       }},
      {4, 4, 3, lower, third},
      {5, 5, 3, upper, third},
      {5, 5, 4, lower,
       [](T a, const T* x, const T* c) {
         return T{-fma(x[3].im, c[3].im, fma(c[2].im, x[2].im, c[1].im * x[1].im)) -
                      fma(x[3].re, c[3].re, fma(c[2].re, x[2].re, fma(x[1].re, c[1].re, -a.re))),
                  fma(x[3].re, c[3].im, fma(c[2].im, x[2].re, c[1].im * x[1].re)) -
                      fma(c[3].re, x[3].im, fma(c[2].re, x[2].im, fma(c[1].re, x[1].im, -a.im)))};
       }},
      {5, 5, 5, lower,
       [](T a, const T* f, const T*) {
         // A pivot is real, so only squares enter, terms 4 and 3 before 2 and 1.
         return element<T>(
             (-fma(f[4].im, f[4].im, fma(f[3].im, f[3].im, -a.re)) - fma(f[4].re, f[4].re, f[3].re * f[3].re)) -
             (fma(f[2].im, f[2].im, f[1].im * f[1].im) + fma(f[2].re, f[2].re, f[1].re * f[1].re)));
       }},
      {6, 6, 2, lower, [](T a, const T* x, const T* c) { return multiply_add(-conj(c[1]), x[1], a); }},
      {6, 6, 2, upper,
       [](T a, const T* y, const T* x) {
         // Here y holds the elements of the row and x those of the column, the reverse of the
         // cases above.
         return T{(a.re - x[1].re * y[1].re) - x[1].im * y[1].im, (a.im + x[1].im * y[1].re) - x[1].re * y[1].im};
       }},
  });
}

// Element (2, 3) of U, whose real part cancels: (1 + 0i) less (1 - 0i) * (1 + 1i)
TYPED_TEST(ComplexCholesky, a_zero_has_the_sign_of_its_sum) {
  using T = TypeParam;
  using R = real_of<T>;
  // The 8 at (2, 2) keeps the third pivot positive: 8 - 2 - 1 = 5.
  test_matrix<T> a = filled<T>(6, 6, 0, [](int i, int j) { return element<T>(i == j ? 8 : 0); });
  a(0, 0) = element<T>(1), a(0, 1) = {1, 0}, a(0, 2) = {1, 1};
  a(1, 1) = element<T>(2), a(1, 2) = {1, 0};
  EXPECT_EQ(factor<T>(potrf<T>, triangle::upper, a), 0);
  // A difference of equal numbers is +0 and its negation -0, so the sign shows which way round the
  // sum was formed.
  EXPECT_SAME_BITS((T{std::is_same_v<R, double> ? -R(0) : R(0), -1}), a(1, 2));
}

}  // namespace
}  // namespace qbr::test
