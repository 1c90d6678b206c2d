/*
 * Checks triangular products and solves on small orders against plain loops. Products of whole
 * numbers are compared with a full matrix product in which the unstored half is written out as
 * zeros and ones, for each routine that accepts the order. Solves are compared with a loop that
 * repeats the expected order of operations, so that even the last bits have to agree. Further
 * tests feed infinities, NaN and subnormal pivots, where a needless operation shows in the result
 * or in the floating-point flags.
 */
#include "blas/gemm/small/triangle.h"

#include <cfenv>

#include "blas/gemm/level3.h"
#include "blas/gemm/small/trmm_unrolled.h"
#include "tests/blas/gemm/whole_product.h"

namespace qbr::test {
namespace {

template <class T>
class SmallTriangle : public testing::Test {};
TYPED_TEST_SUITE(SmallTriangle, element_types);

template <class R>
class RealSmallTriangle : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(RealSmallTriangle, real_elements);

// With which it can be computed.
template <class T>
auto products(int order) {
  // The unrolled routine joins only for real types and orders up to its limit, so callers must
  // pass the order they are going to use.
  std::vector<decltype(&gemm::trmm_small<T>)> all{gemm::trmm_small<T>};
  if constexpr (!is_complex<T>)
    if (order <= gemm::largest_unrolled) all.push_back(gemm::trmm_unrolled<T>);
  return all;
}

template <class T>
void check_product(side s, triangle u, view v, bool unit, int order, int lines, T alpha) {
  const bool left = s == side::left;
  const int m = left ? order : lines, n = left ? lines : order;
  // Order 23 gets a gap of 233, which makes 256 together with the order.
  const int gap = order > 12 ? 256 - order : 1;  // columns so far apart are brought together first
  test_matrix<T> stored(order, order, gap), whole = whole_numbers<T>(order, order, 1), b = whole_numbers<T>(m, n, 2);
  for (int j = 0; j < order; ++j)
    for (int i = 0; i < order; ++i) {
      // An element of the triangle goes to both matrices. Anything else is left unset in stored
      // and becomes 0 or, on the diagonal, 1 in whole. With a unit diagonal the stored diagonal
      // stays unset too, so a routine that reads it gives a wrong product.
      if (i == j ? !unit : (i < j) == (u == triangle::upper)) stored(i, j) = whole(i, j);
      else whole(i, j) = element<T>(i == j);
    }
  test_matrix<T> expected =
      left ? plain_product(v, whole, view::n, b, m, n, order) : plain_product(view::n, b, v, whole, m, n, order);
  // A zero alpha gives plain zeros without a multiplication. Adding T{} turns -0 into +0, as is
  // done to x below.
  for (int j = 0; j < n; ++j)
    for (int i = 0; i < m; ++i) expected(i, j) = is_zero(alpha) ? T{} : product(alpha, expected(i, j)) + T{};
  for (auto multiply : products<T>(order)) {
    test_matrix<T> x = b;
    multiply(s, u, v, unit, m, n, alpha, stored.data(), stored.ld, x.data(), x.ld);
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < m; ++i) x(i, j) = x(i, j) + T{};  // the signs of zeros don't count
    ASSERT_TRUE(x == expected) << "side " << int(s) << ", triangle " << int(u) << ", view " << int(v) << ", unit "
                               << unit << ", order " << order << ", " << lines << " lines, alpha "
                               << testing::PrintToString(alpha);
  }
}

// The steps are part of the expected bits: complex<float> divides each part in double, while
// complex<double> takes one long double inverse and multiplies both parts by it.
template <class T>
T reciprocal(T d) {
  if constexpr (!is_complex<T>) {
    return 1 / d;
  } else if constexpr (std::is_same_v<real_of<T>, float>) {
    const double re = d.re, im = d.im, square = re * re + im * im;
    return {float(re / square), float(-im / square)};
  } else {
    const long double re = d.re, im = d.im, inverse = 1 / (re * re + im * im);
    return {double(re * inverse), double(-im * inverse)};
  }
}

TYPED_TEST(SmallTriangle, products_of_whole_numbers) {
  for (int order : {1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 23})
    for (int lines : {1, 3, 5, 31, 70})
      for (side s : {side::left, side::right})
        for (triangle u : {triangle::upper, triangle::lower})
          for (view v : {view::n, view::t, view::c})
            for (bool unit : {false, true})
              for (TypeParam alpha : kinds_of_factor<TypeParam>()) check_product(s, u, v, unit, order, lines, alpha);
}

// alpha meets A before B does, infinities in one line stay there, and a line that only meets a 1 keeps its bits.
TYPED_TEST(RealSmallTriangle, special_numbers) {
  using R = TypeParam;
  const R alpha = R(1.1), a = R(1.7), b = R(0.3), nan = unread<R>(), inf = std::numeric_limits<R>::infinity();
  for (auto multiply : products<R>(2))
    for (side s : {side::left, side::right}) {
      R x = b;
      multiply(s, triangle::upper, view::n, false, 1, 1, alpha, &a, 1, &x, 1);
      EXPECT_SAME_BITS(alpha * a * b, x);

      // From the left, the first row of the result is 1 * line[0]. From the right, the second
      // column is 1 * line[1]. That element must still be a signalling NaN, which arithmetic would
      // make quiet. The other one also takes 2 times its neighbour and isn't checked.
      const R unit_triangle[] = {nan, 2, nan, nan};  // 1 0; 2 1
      const R kept = std::numeric_limits<R>::signaling_NaN();
      R line[] = {kept, kept};
      const int m = s == side::left ? 2 : 1;
      multiply(s, triangle::lower, view::n, true, m, 3 - m, R(1), unit_triangle, 2, line, m);
      EXPECT_SAME_BITS(kept, line[s == side::right]);

      // By columns, B is inf 4; 3 5 and A is 1 1; 0 1. A * B has 4 + 5 = 9 in its second column,
      // away from the infinity, while B * A adds inf + 4 there and gets 3 + 5 = 8 below.
      R square[] = {inf, 3, 4, 5};
      const R upper[] = {1, nan, 1, 1};
      const R by_side[][4] = {{inf, 3, 9, 5}, {inf, 3, inf, 8}};
      multiply(s, triangle::upper, view::n, false, 2, 2, R(1), upper, 2, square, 2);
      for (int i = 0; i < 4; ++i) EXPECT_EQ(square[i], by_side[int(s)][i]) << int(s) << ' ' << i;
    }
}

TYPED_TEST(SmallTriangle, infinite_factors_of_few_lines_raise_no_exception) {
  using T = TypeParam;
  constexpr int order = 7, lines = 2;
  T one = element<T>(1), a[order * order], b[order * lines];
  if constexpr (is_complex<T>) one.im = 1;
  std::fill_n(a, order * order, one);
  std::fill_n(b, order * lines, one);
  a[0] = std::numeric_limits<real_of<T>>::infinity() * one;
  // With an infinite imaginary part too, (1 + i) * a[0] would itself subtract infinities. With 1
  // there, FE_INVALID can only come from operations that the product doesn't need, such as
  // infinity times a filling zero.
  if constexpr (is_complex<T>) a[0].im = 1;
  std::feclearexcept(FE_ALL_EXCEPT);
  gemm::trmm_small(side::right, triangle::upper, view::n, false, lines, order, element<T>(1), a, order, b, lines);
  EXPECT_FALSE(std::fetestexcept(FE_INVALID));
}

// Each element of B takes the solved unknowns one by one, then the reciprocal of the pivot. It is the quotient where a
// pivot is subnormal, and for few real unknowns in a few lines. No other size, nor side or position changes its bits.
template <class T>
void check_order_of_solving(bool subnormal) {
  random_values random;
  auto any = [&](int, int) { return random.real_value<T>(); };
  for (int order : {3, 8, 47, 64})
    for (int others : {2, 8, 27})
      for (side s : {side::left, side::right})
        for (triangle u : {triangle::upper, triangle::lower})
          for (view v : {view::n, view::t, view::c}) {
            const bool few = others <= gemm::few_lines;
            // Larger orders are checked only for few lines on the left.
            if (order > gemm::largest_small_triangle<T> && !(few && s == side::left)) continue;
            const bool quotients = subnormal || (!is_complex<T> && few && order < full_lanes<T>);
            // Left, upper and view n is solved from the last unknown to the first. Changing one of
            // the three turns the direction round, and changing two restores it.
            const bool left = s == side::left, forwards = left != ((u == triangle::upper) == (v == view::n));
            test_matrix<T> a(order, order, any, 256 - order), b(left ? order : others, left ? others : order, any);
            // The subnormal pivot belongs to the unknown that is solved last, so its huge quotient
            // enters no other unknown.
            const int last = forwards ? order - 1 : 0;
            if (subnormal) a(last, last) = element<T>(std::numeric_limits<real_of<T>>::min() / 2);
            test_matrix<T> x = b;
            // Gives the coefficient of a solved unknown in the equation of another. On the right
            // the unknowns are columns of X, so the indices are exchanged compared with the left,
            // and a transposed view exchanges them once more.
            auto factor = [&](int unknown, int solved) {
              const T f = left == (v == view::n) ? a(unknown, solved) : a(solved, unknown);
              return v == view::c ? conj(f) : f;
            };
            for (int l = 0; l < others; ++l)
              for (int i = 0; i < order; ++i) {
                const int unknown = forwards ? i : order - 1 - i;
                T& y = left ? x(unknown, l) : x(l, unknown);
                // Each step rounds, so the solved unknowns have to be taken in the order in which
                // they were found.
                for (int k = 0; k < i; ++k) {
                  const int solved = forwards ? k : order - 1 - k;
                  y = multiply_add(-factor(unknown, solved), left ? x(solved, l) : x(l, solved), y);
                }
                const T pivot = factor(unknown, unknown);
                // Complex elements reach only the reciprocal, because the subnormal case is run
                // for real types alone.
                if (!quotients) y = rounded_product(reciprocal(pivot), y);
                else if constexpr (!is_complex<T>) y = y / pivot;
              }
            gemm::trsm(s, u, v, false, b.rows, b.cols, element<T>(1), a.data(), a.ld, b.data(), b.ld);
            EXPECT_TRUE(x == b) << "side " << int(s) << ", triangle " << int(u) << ", view " << int(v) << ", order "
                                << order << ", " << others << " lines";
          }
}

TYPED_TEST(SmallTriangle, order_of_solving) {
  check_order_of_solving<TypeParam>(false);
}
TYPED_TEST(RealSmallTriangle, order_of_solving_with_a_subnormal_pivot) {
  check_order_of_solving<TypeParam>(true);
}

}  // namespace
}  // namespace qbr::test
