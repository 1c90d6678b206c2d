/*
 * Checks the direct triangular product and solve for exact equality with a model that works
 * element by element. The test fills a triangle twice, once as stored and once with the view
 * applied, lets triangular_model overwrite a copy of B, runs the tested routine on B itself and
 * compares the two. The model fixes the order of operations and the choice between fused and
 * separate roundings as well as the mathematics, so a change in how a routine sums or scales has
 * to be made here too.
 */
#include "blas/gemm/direct/whole_operation.h"
#include "tests/support/matrix.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

template <class T>
constexpr bool single_complex = std::is_same_v<T, complex<float>>;

// Real types get a single rounding from fma. Complex ones round the product first, and
// split_factor chooses which operand leads it, because the two orders need not round alike.
template <class T>
T subtract_scaled(bool split_factor, T factor, T element, T from) {
  if constexpr (is_complex<T>) return from - (split_factor ? product(factor, element) : product(element, factor));
  else return fma(-factor, element, from);
}

// Numbers from..to - 1, or those downwards from to - 1.
std::vector<int> range(int from, int to, bool down = false) {
  std::vector<int> r;
  // range(0, 3, true) gives 2, 1, 0, and from >= to gives an empty vector, so callers need no
  // check at the ends of the triangle.
  for (int i = from; i < to; ++i) r.push_back(down ? to - 1 - (i - from) : i);
  return r;
}

// The classic loops, element by element. `a` is op(A), of which one triangle counts.
template <class T>
struct triangular_model {
  // With transposed set, op(A) fills the opposite triangle: upper then means that a(i, l) counts
  // for l < i.
  bool left, upper, transposed, unit;  // upper: the stored triangle
  T alpha;
  const test_matrix<T>& a;
  const test_matrix<T>& b;

  void dot(T& t, int i, int j, T sign) const {
    constexpr int lanes = full_lanes<T>;
    // Covers row i of op(A) without its diagonal. With 5 rows, i = 1 and a lower triangle, first
    // is 2 and count 3, so elements 2, 3 and 4 take part.
    const int first = upper ? 0 : i + 1, count = upper ? i : a.rows - 1 - i;
    const sum_shape s =
        is_complex<T> ? sum_shape{lanes, 1, 8} : sum_shape{lanes, 16 / lanes, 16, std::is_same_v<T, double>};
    t = staged_model<T>(s, t, count, [&](T sum, int l, bool fused) {
      // The sign goes into the element of A, so the solve subtracts by adding negated terms and
      // shares its summing with the multiplication.
      const T x = product(sign, a(i, first + l)), y = b(first + l, j);
      if constexpr (is_complex<T>) return sum + product(y, x);
      else return fused ? fma(x, y, sum) : sum + x * y;
    });
  }

  void multiply() const {
    const int m = b.rows, n = b.cols;
    const T one = element<T>(1);
    if (left)
      for (int j = 0; j < n; ++j)
        if (!transposed)
          for (int k : range(0, m, !upper)) {
            // A real zero in B skips the whole step: b(k, j) stays as it is and column k of A is
            // not used. Complex types have no such shortcut.
            if (!is_complex<T> && is_zero(b(k, j))) continue;
            const T t = scaled(alpha, b(k, j));
            for (int i : upper ? range(0, k) : range(k + 1, m)) b(i, j) = add_scaled(t, a(i, k), b(i, j));
            b(k, j) = unit ? t : product(t, a(k, k));
          }
        else
          for (int i : range(0, m, upper)) {
            // For an upper triangle the rows run downwards, because row i needs the rows before it
            // while they still hold their old values. Alpha multiplies the finished sum once.
            T t = unit ? b(i, j) : product(b(i, j), a(i, i));
            dot(t, i, j, one);
            b(i, j) = scaled(alpha, t);
          }
    else if (!transposed)
      for (int j : range(0, n, upper)) {
        // Alpha and the diagonal element are joined first, so each element of the column is
        // rounded once for both.
        const T t = unit ? alpha : scaled(alpha, a(j, j));
        for (int i = 0; i < m; ++i) b(i, j) = scaled(t, b(i, j));
        for (int k : upper ? range(0, j) : range(j + 1, n))
          for (int i = 0; i < m; ++i) b(i, j) = add_scaled(scaled(alpha, a(k, j)), b(i, k), b(i, j));
      }
    else
      for (int k : range(0, n, !upper)) {
        for (int j : upper ? range(0, k) : range(k + 1, n))
          for (int i = 0; i < m; ++i) b(i, j) = add_scaled(scaled(alpha, a(k, j)), b(i, k), b(i, j));
        // Column k is scaled only after it has been added to the others, which need its old
        // values.
        const T t = unit ? alpha : scaled(alpha, a(k, k));
        for (int i = 0; i < m && !is_one(t); ++i) b(i, k) = scaled(t, b(i, k));
      }
  }

  void solve() const {
    const int m = b.rows, n = b.cols;
    constexpr bool single = single_complex<T>;
    auto divide = [&](T& x, int i) {
      if (!unit) x = quotient(x, a(i, i));
    };
    auto scale = [&](int j) {
      for (int i = 0; i < m && !is_one(alpha); ++i) b(i, j) = scaled(alpha, b(i, j));
    };
    if (left)
      for (int j = 0; j < n; ++j)
        if (!transposed) {
          scale(j);
          for (int k : range(0, m, upper)) {
            divide(b(k, j), k);
            const auto rows = upper ? range(0, k) : range(k + 1, m);
            // For complex<float> the operand order changes after the last full group of 8 rows,
            // counted from the start of the range. With m = 13, k = 2 and a lower triangle, rows 3
            // to 10 are in the group and 11 and 12 are not.
            const int whole = int(rows.size()) / 8 * 8;
            for (int i : rows) b(i, j) = subtract_scaled(single && i - rows[0] < whole, b(k, j), a(i, k), b(i, j));
          }
        } else {
          for (int i : range(0, m, !upper)) {
            T t = scaled(alpha, b(i, j));
            // Rows already solved are subtracted from the scaled right side, so the loop visits
            // them in the order in which dot needs them.
            dot(t, i, j, element<T>(-1));
            divide(t, i);
            b(i, j) = t;
          }
        }
    else if (!transposed)
      for (int j : range(0, n, !upper)) {
        scale(j);
        for (int k : upper ? range(0, j) : range(j + 1, n))
          for (int i = 0; i < m; ++i) b(i, j) = subtract_scaled(single, a(k, j), b(i, k), b(i, j));
        for (int i = 0; i < m; ++i) divide(b(i, j), j);
      }
    else
      for (int k : range(0, n, upper)) {
        for (int i = 0; i < m; ++i) divide(b(i, k), k);
        const auto targets = upper ? range(0, k) : range(k + 1, n);
        for (int j : targets) {
          // Targets go in pairs, and the last of an odd number stands alone with groups of 8 rows
          // instead of 4. With m = 14 and targets 0, 1, 2, the first two columns switch at row 12
          // and the last at row 8.
          const bool alone = targets.size() % 2 && j == targets.back();
          const int whole = alone ? m / 8 * 8 : m / 4 * 4;
          for (int i = 0; i < m; ++i) b(i, j) = subtract_scaled(single && i < whole, a(k, j), b(i, k), b(i, j));
        }
        // Alpha comes last here: the other columns were reduced by the unscaled solution.
        scale(k);
      }
  }
};

template <class T>
class DirectTriangular : public testing::Test {};
TYPED_TEST_SUITE(DirectTriangular, element_types);

TYPED_TEST(DirectTriangular, every_element_has_its_stated_roundings) {
  using T = TypeParam;
  random_values random;
  auto value = [&](int, int) { return random.real_value<T>(); };
  T other = element<T>(-1.7);
  if constexpr (is_complex<T>) other.im = 0.9;
  for (auto [m, n] : {std::pair{1, 1}, {5, 3}, {14, 6}, {38, 2}, {3, 19}, {13, 12}, {130, 2}})
    for (side s : {side::left, side::right})
      for (triangle u : {triangle::upper, triangle::lower})
        for (view v : {view::n, view::t, view::c})
          for (bool unit : {false, true})
            for (T alpha : {element<T>(1), other})
              for (bool solve : {false, true}) {
                const int order = s == side::left ? m : n;
                test_matrix<T> stored(order, order), a(order, order), b(m, n, value);
                for (int j = 0; j < order; ++j)
                  for (int i = 0; i < order; ++i) {
                    if (u == triangle::upper ? i > j : i < j) continue;
                    if (i == j && unit) continue;
                    // Small enough that nothing overflows.
                    const T x = i == j ? value(i, j) : scaled(element<T>(real_of<T>(1) / order), value(i, j));
                    stored(i, j) = x;
                    (v == view::n ? a(i, j) : a(j, i)) = v == view::c ? conj(x) : x;
                  }
                // Makes the multiplication meet its shortcut for a zero in B.
                b(0, 0) = T{};
                test_matrix<T> expected = b;
                const triangular_model<T> model{s == side::left, u == triangle::upper, v != view::n, unit, alpha, a,
                                                expected};
                solve ? model.solve() : model.multiply();
                (solve ? gemm::trsm_direct<T> : gemm::trmm_direct<T>)(s, u, v, unit, m, n, alpha, stored.data(),
                                                                      stored.ld, b.data(), b.ld);
                EXPECT_TRUE(b == expected) << (solve ? "solve " : "multiply ") << m << " x " << n << ", side " << int(s)
                                           << ", triangle " << int(u) << ", view " << int(v) << ", unit " << unit
                                           << ", alpha " << testing::PrintToString(alpha);
              }
}

TYPED_TEST(DirectTriangular, a_zero_factor_clears_without_reading) {
  using T = TypeParam;
  // A minus zero must count as zero too. A points to this one value although its order is 5 or 3,
  // so the operand must not be touched.
  const T nan = unread<T>(), zero = element<T>(-real_of<T>(0));
  for (auto run : {gemm::trsm_direct<T>, gemm::trmm_direct<T>})
    for (side s : {side::left, side::right}) {
      test_matrix<T> b(5, 3);
      run(s, triangle::upper, view::t, false, 5, 3, zero, &nan, 5, b.data(), b.ld);
      EXPECT_TRUE(b == test_matrix<T>(5, 3, [](int, int) { return T{}; }));
    }
}

}  // namespace
}  // namespace qbr::test
