/*
 * Solves systems from finished LU factors with getrs and compares the results with exact answers,
 * with formulas written out down to the rounding, and with the expected error reports. Calls that
 * solve something go through solve(), which overwrites the right side b with the solution. For the
 * rounding tests, expect_sums builds a factor that is the identity but for the terms of one row,
 * so that one element of b shows the order in which those terms were subtracted. Where the
 * division by pivots is under test, the factor comes from getrf itself.
 */
#include <numeric>
#include <vector>

#include "frame/core.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/lapack/factored.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(getrs, qbr_lapack_ps_avx2_, getrs_small)
QBR_BY_ELEMENT(getrf, qbr_lapack_ps_avx2_, getrf_small)

template <class T>
class LuSolve : public testing::Test {};
TYPED_TEST_SUITE(LuSolve, element_types);

// Starts info at 77, so that a call which leaves it unwritten cannot pass for a success.
template <class T>
int solve(const char* trans, const test_matrix<T>& factor, const int* ipiv, test_matrix<T>& b) {
  int info = 77;
  getrs<T>(trans, &factor.rows, &b.cols, factor.memory, &factor.ld, ipiv, b.memory, &b.ld, &info);
  return info;
}

TYPED_TEST(LuSolve, exact_systems_are_solved_exactly) {
  using T = TypeParam;
  random_values random;
  // Small letters and longer words are passed as well, since the first character decides.
  for (int n : {0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 17, 21})
    for (auto [letter, op] : {std::pair("N", view::n), {"transposed", view::t}, {"c", view::c}})
      for (int nrhs : {0, 1, 2, 5}) {
        SCOPED_TRACE(testing::Message() << "order " << n << ' ' << letter);
        factored<T> system(n, n, true, random, 2);
        test_matrix<T> x = filled<T>(n, nrhs, 1, [&](int, int) { return random.whole_value<T>(); });
        // b is computed from a known x of whole numbers, so the solver has to return exactly x.
        test_matrix<T> b = multiply(op, system.a, x, 1);
        EXPECT_EQ(solve(letter, system.factor, system.ipiv, b), 0);
        EXPECT_TRUE(equal(x, b));
      }
}

// One row of one sweep: value less the products of a[k] and x[k]. Rows and terms count from 1.
template <class T>
struct row_sum {
  const char* trans;
  int order, row;
  bool upper;  // the sweep with the upper triangle
  T (*expected)(T value, const T* a, const T* x);
};

template <class T>
void expect_sums(std::initializer_list<row_sum<T>> sums) {
  random_values random;
  for (auto& sum : sums)
    for (int round = 0; round < 20; ++round) {
      const int n = sum.order;
      // Ones on the diagonal and zeros elsewhere leave the other unknowns equal to their elements
      // of b, and an ipiv of 1, 2, 3 ... exchanges no rows.
      test_matrix<T> factor = filled<T>(n, n, 0, [&](int i, int j) { return element<T>(i == j); });
      guarded<int> ipiv(n);
      std::iota(ipiv.begin(), ipiv.end(), 1);
      test_matrix<T> b = filled<T>(n, 1, 0, [&](int, int) { return random.real_value<T>(); });
      std::vector<T> a(n + 1), x(n + 1);
      // Without transposition the lower triangle is solved downwards and the upper one upwards;
      // transposition swaps the two. For "T" with upper set, false != true is true, so row 5 of 5
      // takes terms 1 to 4. With upper unset, row 1 of 7 takes terms 2 to 7.
      const bool before = (*sum.trans == 'N') != sum.upper;  // the terms come from the rows above
      for (int k = before ? 1 : sum.row + 1; k <= (before ? sum.row - 1 : n); ++k) {
        a[k] = random.real_value<T>(), x[k] = b(k - 1, 0);
        (*sum.trans == 'N' ? factor(sum.row - 1, k - 1) : factor(k - 1, sum.row - 1)) = a[k];
        // The factor keeps the element as drawn, while the formula gets the conjugate that the
        // solver multiplies by.
        if (*sum.trans == 'C') a[k] = conj(a[k]);
      }
      // Has to come before solve, which replaces the element of b that the sum starts from.
      const T expected = sum.expected(b(sum.row - 1, 0), a.data(), x.data());
      solve(sum.trans, factor, ipiv, b);
      EXPECT_SAME_BITS(expected, b(sum.row - 1, 0)) << sum.trans << n << " row " << sum.row;
    }
}

template <class T>
class RealLuSolve : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(RealLuSolve, real_elements);

// The formulas fix which products are fused and where partial sums meet. In row 4 of order 5,
// -fma(a[2], z[2], fma(a[3], z[3], -b)) is b less term 3 and then term 2, and term 1 goes last.
TYPED_TEST(RealLuSolve, rows_take_their_terms_in_the_stated_order) {
  using T = TypeParam;
  expect_sums<T>({
      {"N", 4, 4, false,
       [](T b, const T* a, const T* z) { return fma(-a[3], z[3], fma(-a[2], z[2], fma(-a[1], z[1], b))); }},
      {"N", 5, 4, false,
       [](T b, const T* a, const T* z) { return fma(-a[1], z[1], -fma(a[2], z[2], fma(a[3], z[3], -b))); }},
      {"N", 6, 5, false,
       [](T b, const T* a, const T* z) { return fma(-a[1], z[1], b) - fma(a[2], z[2], fma(a[3], z[3], a[4] * z[4])); }},
      {"N", 7, 7, false,
       [](T b, const T* a, const T* z) {
         // Odd terms gather in one sum and even terms in another that carries -b. Negating the
         // first and subtracting the second gives b less all six products.
         return -fma(a[1], z[1], fma(a[3], z[3], a[5] * z[5])) - fma(a[2], z[2], fma(a[4], z[4], fma(a[6], z[6], -b)));
       }},
      {"T", 5, 5, true,
       [](T b, const T* a, const T* y) {
         return -fma(a[1], y[1], fma(a[3], y[3], -b)) - fma(a[2], y[2], a[4] * y[4]);
       }},
      {"T", 7, 1, false,
       [](T b, const T* a, const T* z) {
         return -fma(a[7], z[7], fma(a[5], z[5], a[3] * z[3])) - fma(a[6], z[6], fma(a[4], z[4], fma(a[2], z[2], -b)));
       }},
      {"C", 8, 5, true,
       [](T b, const T* a, const T* y) {
         // Single precision subtracts the four terms one by one; double precision adds terms 2 and
         // 4 before it subtracts them.
         if (std::is_same_v<T, float>) return (((b - a[1] * y[1]) - a[2] * y[2]) - a[3] * y[3]) - a[4] * y[4];
         return ((b - a[1] * y[1]) - a[3] * y[3]) - (a[2] * y[2] + a[4] * y[4]);
       }},
  });
}

TYPED_TEST(RealLuSolve, sums_of_zeros_have_the_sign_of_their_last_minus) {
  using T = TypeParam;
  test_matrix<T> factor = filled<T>(5, 5, 0, [](int, int) { return T(1); }),
                 b = filled<T>(5, 1, 0, [](int, int) { return T(); });
  guarded<int> ipiv(5);
  std::iota(ipiv.begin(), ipiv.end(), 1);
  solve("N", factor, ipiv, b);
  // The formula for row 4 of order 5 explains index 3: fma(1, 0, -0) is +0, negating the sum gives
  // -0, and -0 less 0 stays -0. signbit is needed because -0 == 0.
  for (int i = 0; i < 5; ++i) EXPECT_EQ(std::signbit(b(i, 0)), i == 3) << i;
}

template <class T>
class ComplexLuSolve : public testing::Test {};
using complex_elements = testing::Types<complex<float>, complex<double>>;
TYPED_TEST_SUITE(ComplexLuSolve, complex_elements);

TYPED_TEST(ComplexLuSolve, rows_take_their_terms_in_the_stated_order) {
  using T = TypeParam;
  constexpr bool single = std::is_same_v<T, complex<float>>;
  expect_sums<T>({
      {"N", 3, 3, false,
       [](T b, const T* a, const T* z) {
         // Swapping the arguments of a complex product can change its last bits where a
         // multiplication is fused, so each precision states its own order.
         return single ? (b - product(a[1], z[1])) - product(a[2], z[2])
                       : (b - product(z[1], a[1])) - product(z[2], a[2]);
       }},
      {"N", 8, 3, false, [](T b, const T* a, const T* z) { return (b - product(a[1], z[1])) - product(a[2], z[2]); }},
      {"C", 6, 6, true,
       [](T b, const T* a, const T* y) {
         if (single)
           return (((b - product(a[1], y[1])) - product(a[3], y[3])) - (product(a[2], y[2]) + product(a[4], y[4]))) -
                  product(a[5], y[5]);
         for (int k = 1; k < 6; ++k) b = b - product(y[k], a[k]);
         return b;
       }},
      {"T", 9, 9, true,
       [](T b, const T* a, const T* y) {
         auto p = [=](int k) { return product(y[k], a[k]); };
         if (single) return ((b - p(1)) - p(5) - (p(3) + p(7))) - ((p(2) + p(6)) + (p(4) + p(8)));
         return (((b - p(1)) - p(3)) - p(5) - p(7)) - (((p(2) + p(4)) + p(6)) + p(8));
       }},
      {"C", 9, 1, false,
       [](T b, const T* a, const T* z) {
         // Row 1 takes terms 2 to 9, so p(1) stands for the product of a[2] and z[2].
         auto p = [=](int k) { return product(z[k + 1], a[k + 1]); };
         if (single) return ((b - p(1)) - p(5) - (p(3) + p(7))) - ((p(2) + p(6)) + (p(4) + p(8)));
         return (((b - p(1)) - p(3)) - (p(5) + p(7))) - ((p(2) + p(4)) + (p(6) + p(8)));
       }},
  });
}

// The square of a pivot's modulus lies far outside the range of the elements.
TYPED_TEST(ComplexLuSolve, divides_by_very_large_and_small_pivots) {
  using T = TypeParam;
  using R = real_of<T>;
  for (R size : {std::sqrt(std::numeric_limits<R>::max()) * 1000, std::sqrt(std::numeric_limits<R>::min()) / 1000})
    for (int n : {2, 9}) {
      // The pivot size * (1 + i) has the squared modulus 2 * size * size, about 2e6 times the
      // largest number or 2e-6 times the smallest normal one.
      test_matrix<T> a = filled<T>(n, n, 0, [=](int i, int j) { return i == j ? T{size, size} : T{}; });
      // Makes the multiplier below the first pivot a quotient of two equal numbers, which has to
      // be 1.
      a(1, 0) = a(0, 0);
      guarded<int> ipiv(n);
      int info;
      getrf<T>(&n, &n, a.memory, &n, ipiv, &info);
      EXPECT_NEAR(a(1, 0).re, 1, 4 * std::numeric_limits<R>::epsilon());
      EXPECT_NEAR(a(1, 0).im, 0, 4 * std::numeric_limits<R>::epsilon());
      test_matrix<T> b = filled<T>(n, 1, 0, [=](int i, int) { return i == n - 1 ? T{size, 0} : T{}; });
      solve("N", a, ipiv, b);
      // size / (size * (1 + i)) = (1 - i) / 2, whatever the size.
      EXPECT_SAME_BITS((T{R(0.5), R(-0.5)}), b(n - 1, 0));
    }
}

// Lives outside the test because the lambda that fills it captures nothing.
std::string reported;

TYPED_TEST(LuSolve, reports_the_first_bad_argument) {
  using T = TypeParam;
  replaced report(core::xerbla, [](const char* name, const int* position, int length) {
    reported = std::string(name, length) + ' ' + std::to_string(*position);
  });
  const std::string letter = is_complex<T> ? (sizeof(T) == 8 ? "C" : "Z") : (sizeof(T) == 4 ? "S" : "D");
  // Arguments are checked in their order, so the first case reports 1 although n is negative too.
  // The byte 0xCE is 'N' with its top bit set and must not pass for it. An lda of 0 is refused
  // even at order 0, as the least value is max(1, n). Position 0 stands for a valid call on an
  // empty system.
  struct {
    const char* trans;
    int n, nrhs, lda, ldb, position;
  } cases[] = {{"X", -1, 1, 1, 1, 1}, {"\xce", 1, 1, 1, 1, 1}, {"N", -1, -1, 1, 1, 2}, {"t", 3, -1, 1, 3, 3},
               {"C", 0, 4, 0, 1, 5},  {"N", 3, 0, 3, 2, 8},    {"N", 0, 4, 1, 1, 0},   {"T", 3, 0, 3, 3, 0}};
  for (auto& c : cases) {
    int info = 77;
    reported.clear();
    // Both matrices and ipiv are null, since neither a refused call nor an empty system has a
    // reason to touch them.
    getrs<T>(c.trans, &c.n, &c.nrhs, nullptr, &c.lda, nullptr, nullptr, &c.ldb, &info);
    EXPECT_EQ(info, -c.position);
    EXPECT_EQ(reported, c.position ? letter + "GETRS " + std::to_string(c.position) : "");
  }
}

}  // namespace
}  // namespace qbr::test
