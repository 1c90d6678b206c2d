/*
 * Checks products with full matrices, first for right values and then for the exact order of their
 * roundings. The first test uses whole numbers and a plain double loop, so any order of adding
 * gives the same result. The others use random real numbers and compare bits: for transposed
 * products order_of and complex_order_of describe how a column adds up, depending on its place in
 * a group and on the steps, and staged_model carries that out. The untransposed model spells out
 * for each row how the columns of a group are combined.
 */
#include "blas/level2/level2.h"
#include "tests/blas/level1/vectors.h"
#include "tests/support/matrix.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

template <class T>
class Gemv : public testing::Test {};
TYPED_TEST_SUITE(Gemv, element_types);

// Factors that keep whole numbers small.
template <class T>
T turn() {
  // Multiplying by -i or -1 moves or negates the parts of a number without making them larger.
  if constexpr (is_complex<T>) return {0, -1};
  else return -1;
}

TYPED_TEST(Gemv, exact_on_whole_numbers) {
  using T = TypeParam;
  random_values random;
  auto whole = [&](auto...) { return random.whole_value<T>(); };
  for (view op : {view::n, view::t, view::c})
    for (steps s : all_steps)
      for (int m : {0, 1, 3, 8, 17, 18, 38})
        for (int n : {0, 1, 3, 8, 15, 20})
          for (T alpha : {element<T>(0), element<T>(1), whole()})
            for (T beta : {element<T>(0), element<T>(1), turn<T>()}) {
              int terms = op == view::n ? n : m, rows = op == view::n ? m : n;
              test_matrix<T> a(m, n, whole);
              test_vector<T> x(terms, s.x, random), y(rows, s.y, random);
              for (int i = 0; i < terms; ++i) x.elements[i] = whole();
              // Without terms y keeps its values even for a zero beta, so it needs readable
              // numbers then.
              for (int i = 0; i < rows; ++i) y.elements[i] = is_zero(beta) && terms ? unread<T>() : whole();
              test_vector<T> expected = y;
              // Scaling has to finish before the first product is added. With step 0 all rows
              // share one element of y, and a joint loop would multiply sums already added by beta
              // again. That element is scaled once for each row, so a beta of -1 and 3 rows negate
              // it.
              if (terms)
                for (int i = 0; i < rows; ++i)
                  expected.elements[i] = is_zero(beta) ? T() : product(beta, expected.elements[i]);
              for (int i = 0; i < rows; ++i)
                for (int j = 0; j < terms; ++j) {
                  T aij = op == view::n ? a(i, j) : op == view::t ? a(j, i) : conj(a(j, i));
                  expected.elements[i] = expected.elements[i] + product(alpha, product(aij, x.elements[j]));
                }
              // A zero alpha must leave the matrix unread. The model above has used its elements,
              // so they can be replaced only now.
              if (is_zero(alpha)) std::fill(a.memory.begin(), a.memory.end(), unread<T>());
              level2::gemv(op, m, n, alpha, a.data(), a.ld, x.elements, beta, y.elements);
              ASSERT_TRUE(compare_values(expected.memory, y.memory))
                  << "op " << int(op) << ", m " << m << ", n " << n << ", steps " << s.x << ' ' << s.y << ", alpha "
                  << testing::PrintToString(alpha) << ", beta " << testing::PrintToString(beta);
            }
}

// Columns of a transposed product go in groups of four, a pair and a last one. Each place adds up in its own order.
template <class R>
sum_shape order_of(int column, bool x_unit, bool y_unit) {
  // Columns 0 to 3 stand for any place in a group of four, 4 and 5 for the pair, and 6 for the
  // last column. The pair has orders of its own just for doubles with a y of step 1; elsewhere it
  // adds up like the last column.
  if constexpr (std::is_same_v<R, float>) {
    if (column < 4) return {.lanes = 8, .accumulators = 1, .block = 8, .fused_rest = !(x_unit && y_unit)};
    return {.lanes = 8, .accumulators = 2, .block = 16};
  } else {
    if (column < 4) return {.lanes = 4, .accumulators = 1, .block = 4, .fused_rest = true};
    if (column == 4 && y_unit) return {4, 2, 16, true, all, !x_unit};
    if (column == 5 && y_unit) return {4, 1, 16, true, x_unit ? 0 : 1, !x_unit};
    return {4, 4, 16, x_unit};
  }
}

struct complex_order {
  int block;
  const char* splits;  // whose parts a product splits, those of a or of x: in the first row, in vectors, one by one
};
template <class R>
complex_order complex_order_of(int column, bool unit, view op) {
  // For floats with both steps 1 and view::t, a column of a four gets block 4 and "xaa": x is
  // split in the first row, a in all later ones.
  bool t = op == view::t, last = column == 6, four = column < 4;
  if (std::is_same_v<R, float>) {
    if (!unit) return {8, t ? "xaa" : last ? "xxx" : "xax"};
    return {four ? 4 : 8, last ? "axx" : four && t ? "xaa" : "xxx"};
  }
  if (!unit) return {last ? 8 : 4, t ? "aaa" : last ? "axx" : "aax"};
  if (t) return {four ? 2 : last ? 8 : 4, four ? "aaa" : "axx"};
  return {last ? 8 : 4, last ? "xxx" : "axx"};
}

TYPED_TEST(Gemv, transposed_keeps_its_order) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  auto any = [&](auto...) { return random.real_value<T>(); };
  for (view op : {view::t, view::c})
    for (steps s : all_steps)
      for (auto [m, n] : {std::pair{1, 7}, {2, 7}, {5, 7}, {9, 7}, {17, 7}, {23, 7}, {40, 7}, {5, 19}, {7, 19}}) {
        test_matrix<T> a(m, n, any);
        test_vector<T> x(m, s.x, random), y(n, s.y, random), expected = y;
        T alpha = any();
        for (int j = 0; j < n; ++j) {
          // This needs an n that is 3 more than a multiple of four, so that a pair and a last
          // column follow the fours. For n 19, columns 0 to 15 become 0, and 16, 17 and 18 become
          // 4, 5 and 6.
          const int column = j < n - 3 ? 0 : j - (n - 7);
          T& yj = expected.elements[j];
          if constexpr (is_complex<T>) {
            auto [block, splits] = complex_order_of<R>(column, s.x == 1 && s.y == 1, op);
            auto term = [&](int i) {
              T aij = op == view::c ? conj(a(i, j)) : a(i, j), xi = x.elements[i];
              // With m 7 and block 4, row 0 starts the sum, rows 1 to 4 go in vectors because 6 /
              // 4 * 4 is 4, and rows 5 and 6 go one by one.
              int place = i == 0 ? 0 : i <= (m - 1) / block * block ? 1 : 2;
              return splits[place] == 'a' ? product(aij, xi) : product(xi, aij);
            };
            T sum = staged_model<T>({full_lanes<T>, 1, block}, term(0), m - 1,
                                    [&](T sum, int i, bool) { return sum + term(i + 1); });
            yj = (std::is_same_v<R, float> ? product(sum, alpha) : product(alpha, sum)) + yj;
          } else {
            // Row 0 is the start value, a rounded product, so the model counts m - 1 further rows
            // and its index i means row i + 1.
            T sum = staged_model<T>(order_of<T>(column, s.x == 1, s.y == 1), a(0, j) * x.elements[0], m - 1,
                                    [&](T sum, int i, bool fused) {
                                      T aij = a(i + 1, j), xi = x.elements[i + 1];
                                      return fused ? fma(aij, xi, sum) : sum + aij * xi;
                                    });
            yj = fma(alpha, sum, yj);
          }
        }
        level2::gemv(op, m, n, alpha, a.data(), a.ld, x.elements, element<T>(1), y.elements);
        ASSERT_TRUE(expected == y) << "op " << int(op) << ", " << m << " x " << n << ", steps " << s.x << ' ' << s.y;
      }
}

// Real rows in vectors take the columns of a group in another order than those left over.
TYPED_TEST(Gemv, keeps_its_order) {
  using T = TypeParam;
  constexpr bool is_double = std::is_same_v<T, double>;
  random_values random;
  auto any = [&](auto...) { return random.real_value<T>(); };
  for (auto [m, n] : {std::pair{7, 9}, {39, 15}})
    for (steps s : all_steps) {
      // With step 0 every row would add to the same element, and this model, which finishes one
      // row before the next, doesn't describe that order.
      if (s.y == 0) continue;
      test_matrix<T> a(m, n, any);
      test_vector<T> x(n, s.x, random), y(m, s.y, random), expected = y;
      T alpha = any();
      bool unit = s.y == 1 && (s.x == 1 || is_double);
      for (int i = 0; i < m; ++i) {
        T& sum = expected.elements[i];
        int j = 0;
        if constexpr (is_complex<T>) {
          for (; j < n; ++j) sum = sum + scaled(product(x.elements[j], alpha), a(i, j));
        } else {
          // Of 39 rows, 36 go in vectors in the unit case and 32 otherwise; the rest take the
          // order for rows left over.
          bool in_vectors = i < (unit ? m & ~3 : m & ~15);
          auto term = [&](int k) { return (alpha * x.elements[j + k]) * a(i, j + k); };
          auto add = [&](T to, int k) { return fma(alpha * x.elements[j + k], a(i, j + k), to); };
          // Doubles with a y of step 1 take eight columns at once, in two halves that are added at
          // the end. Setting j to 8 relies on n being at least 8, which 9 and 15 are.
          if (is_double && s.y == 1) {
            sum = in_vectors ? (add(add(sum, 6), 4) + add(term(7), 5)) + (add(term(2), 0) + add(term(3), 1))
                             : (add(add(sum, 5), 7) + add(term(4), 6)) + (add(term(1), 3) + add(term(0), 2));
            j = 8;
          }
          // Of 15 columns, floats take three groups of four and then 3 single ones; doubles with a
          // y of step 1 have 7 left here, one group and 3 single ones.
          for (; j + 4 <= n; j += 4)
            sum = in_vectors ? add(add(add(add(sum, 0), 1), 2), 3) : add(add(sum, 2), 0) + add(term(3), 1);
          for (; j < n; ++j) sum = add(sum, 0);
        }
      }
      level2::gemv(view::n, m, n, alpha, a.data(), a.ld, x.elements, element<T>(1), y.elements);
      EXPECT_TRUE(expected == y) << "m " << m << ", steps " << s.x << ' ' << s.y;
    }
}

}  // namespace
}  // namespace qbr::test
