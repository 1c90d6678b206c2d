/*
 * Checks symm_direct for symmetric and Hermitian matrices on either side of the product. With the
 * matrix on the left, left_column() works through a whole column of C, since each row also changes
 * the rows done before it; on the right, right_element() finds every element by itself. check()
 * builds the stored triangle together with the full matrix that it stands for, gives the full one
 * to the models and the stored one to the routine, and compares the results exactly.
 */
#include "blas/gemm/direct/whole_operation.h"
#include "tests/support/matrix.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

// One column of a product with the symmetric matrix on the left. `a` is full, b and c hold the column.
template <class R>
void left_column(bool upper, bool, R alpha, const test_matrix<R>& a, const std::vector<R>& b, R beta,
                 std::vector<R>& c) {
  const int m = a.rows;
  // How each row of a short column ends, in the order in which the rows are done.
  const std::string short_ends = m == 3   ? "cde"
                                 : m == 4 ? (upper ? "cddd" : "cddq")
                                 : m == 5 ? (upper ? "cddgf" : "cdddf")
                                          : "";
  for (int done = 0; done < m; ++done) {
    // The upper triangle is done from the top, the lower one from the bottom. The rows already
    // done are first to first + done - 1, and only for these does column i of the stored triangle
    // hold elements off the diagonal.
    const int i = upper ? done : m - 1 - done, first = upper ? 0 : i + 1;
    const R t = alpha * b[i], d = a(i, i), old = c[i];
    auto x = [&](int k) { return a(first + k, i); };
    auto y = [&](int k) { return b[first + k]; };
    // One element of the matrix serves twice: here it carries b[i] into a finished row, and in the
    // sum below it brings that row's b into row i. For the upper row 2, rows 0 and 1 are changed
    // and also summed.
    for (int k = 0; k < done; ++k) c[first + k] = fma(x(k), t, c[first + k]);

    auto with_beta = [&](R x) { return beta == 0 ? x : fma(beta, old, x); };
    if (short_ends.empty()) {
      const sum_shape s{
          .lanes = full_lanes<R>, .accumulators = 2, .block = 16, .whole_vectors = true, .fused_whole = true};
      const R sum = staged_model<R>(
          s, 0, done, [&](R sum, int k, bool fused) { return fused ? fma(x(k), y(k), sum) : sum + x(k) * y(k); });
      c[i] = with_beta(t * d) + alpha * sum;
      continue;
    }
    R sum = 0;
    bool begun = false;
    // The first product is rounded and the later ones are fused onto it.
    for (int k : {1, 0, 2, 3})  // the second partner comes first
      if (k < done) sum = begun ? fma(x(k), y(k), sum) : x(k) * y(k), begun = true;
    switch (short_ends[done]) {
      // The first row done has no partners, so there is no sum to add.
      case 'c':
        c[i] = with_beta(t * d);
        break;
      // A zero beta fuses the diagonal onto the rounded alpha * sum; otherwise alpha * sum is
      // fused last.
      case 'd':
        c[i] = beta == 0 ? fma(t, d, alpha * sum) : fma(alpha, sum, with_beta(t * d));
        break;
      case 'e':
        c[i] = with_beta(t * d) + alpha * sum;
        break;
      case 'f':
        c[i] = fma(t, d, with_beta(alpha * sum));
        break;
      // This differs from 'd' only for a zero beta, where alpha * sum is still the fused part.
      case 'g':
        c[i] = fma(alpha, sum, with_beta(t * d));
        break;
      // The sum from above is not used here. Products 0 and 1 form a pair, and the third is
      // multiplied by alpha separately.
      case 'q':
        c[i] = with_beta(t * d) + fma(alpha, fma(x(0), y(0), x(1) * y(1)), alpha * (x(2) * y(2)));
        break;
    }
  }
}

template <class R>
void left_column(bool upper, bool hermitian, complex<R> alpha, const test_matrix<complex<R>>& a,
                 const std::vector<complex<R>>& b, complex<R> beta, std::vector<complex<R>>& c) {
  using T = complex<R>;
  constexpr bool single = std::is_same_v<R, float>;
  const int m = a.rows;
  const bool brief = m >= 3 && m <= 5;
  for (int done = 0; done < m; ++done) {
    const int i = upper ? done : m - 1 - done, first = upper ? 0 : i + 1;
    const T t = product(b[i], alpha), d = a(i, i), old = c[i];
    // The argument order decides how product() rounds, so single precision in longer columns has
    // its own.
    for (int k = first; k < first + done; ++k)
      c[k] = c[k] + (single && !brief ? product(t, a(k, i)) : product(a(k, i), t));

    constexpr int lanes = full_lanes<T>;
    const sum_shape shape = brief ? sum_shape{1, 1, 1} : sum_shape{lanes, 1, 2 * lanes};
    const T sum = staged_model<T>(shape, T{}, done, [&](T sum, int k, bool) {
      const bool in_lanes = !brief && k < done / shape.block * shape.block;
      const T x = hermitian ? conj(a(first + k, i)) : a(first + k, i), y = b[first + k];
      // Which factor comes first depends on precision, height, triangle and place. Double
      // precision goes by the kind of matrix alone. Single precision in short columns swaps only
      // in rows 1 and 2 of the upper triangle; for a Hermitian matrix this is the first partner
      // alone, and only below height 5.
      bool split_b;
      if (!single) split_b = hermitian;
      else if (!brief) split_b = hermitian && in_lanes;
      else if (!upper || i > 2) split_b = false;
      else split_b = hermitian ? m < 5 && k == 0 : true;
      return sum + (split_b ? product(y, x) : product(x, y));
    });
    const T last = single ? product(sum, alpha) : product(alpha, sum);
    const bool no_sum = brief && done == 0;
    T result;
    if (hermitian) {
      // Only the real part of a Hermitian diagonal takes part, fused into both parts of the
      // number.
      auto add_diagonal = [&](T x) { return T{fma(d.re, t.re, x.re), fma(d.re, t.im, x.im)}; };
      if (is_zero(beta)) result = add_diagonal(last);
      else result = add_diagonal(product(old, beta)) + last;
    } else {
      // In short single-precision columns the row done last swaps the factors of the diagonal
      // product; with height 3 this holds for the lower triangle only.
      const bool split_t = single && ((m == 3 && !upper) || m == 4 || m == 5) && done == m - 1;
      result = split_t ? product(t, d) : product(d, t);
      if (!is_zero(beta)) result = product(old, beta) + result;
      // The first row of a short column skips this addition. Longer columns add their empty sum
      // too, which can turn a negative zero into a positive one.
      if (!no_sum) result = result + last;
    }
    c[i] = result;
  }
}

// Element (i, j) of a product with the symmetric matrix on the right.
template <class T>
T right_element(bool hermitian, int i, int j, T alpha, const test_matrix<T>& a, const test_matrix<T>& b, T beta, T c) {
  const int n = a.rows;
  T factor = scaled(alpha, a(j, j));
  if constexpr (is_complex<T>) {
    if (hermitian) factor = a(j, j).re * alpha;
    // These are the rows after the last whole group of four: rows 8 and 9 of 10, or all of 3.
    const bool last_rows = std::is_same_v<T, complex<float>> && i >= b.rows / 4 * 4;
    T x = scaled(factor, b(i, j));
    if (!is_zero(beta)) x = scaled(beta, c) + x;
    // The diagonal column has been used already, so the others follow in rising order. With n = 3
    // and j = 1 the order is 1, 0, 2.
    for (int l = 0; l < n; ++l)
      if (l != j) {
        const T f = scaled(alpha, a(l, j));
        x = x + (last_rows ? product(b(i, l), f) : scaled(f, b(i, l)));
      }
    return x;
  } else {
    T x = factor * b(i, j);
    if (beta != 0) x = fma(beta, c, x);
    for (int l = 0; l < n; ++l)
      if (l != j) x = fma(alpha * a(l, j), b(i, l), x);
    return x;
  }
}

template <class T, bool Hermitian>
void check() {
  random_values random;
  auto value = [&](int, int) { return random.real_value<T>(); };
  T alpha = element<T>(-1.7), other = element<T>(0.3);
  if constexpr (is_complex<T>) alpha.im = 0.9, other.im = -1.1;
  // Heights 3, 4 and 5 reach the short columns on the left; the others take the staged sums.
  for (auto [m, n] : {std::pair{1, 1}, {2, 7}, {3, 3}, {4, 5}, {5, 4}, {6, 10}, {10, 6}, {9, 9}, {37, 2}, {2, 35}})
    for (side s : {side::left, side::right})
      for (triangle u : {triangle::upper, triangle::lower})
        for (T beta : {element<T>(0), element<T>(1), other}) {
          const int order = s == side::left ? m : n;
          const bool upper = u == triangle::upper;
          test_matrix<T> stored(order, order), full(order, order), b(m, n, value);
          for (int j = 0; j < order; ++j)
            for (int i = 0; i <= j; ++i) {
              const T x = value(i, j);
              (upper ? stored(i, j) : stored(j, i)) = x;
              // The stored element keeps its value and its mirror image gets the conjugate, so the
              // triangle decides which of the two is conjugated.
              full(i, j) = Hermitian && !upper ? conj(x) : x;
              full(j, i) = Hermitian && upper ? conj(x) : x;
              // The stored diagonal has an imaginary part that must not be read; the model sees
              // zero there.
              if constexpr (Hermitian)
                if (i == j) stored(i, i).im = unread<T>().im, full(i, i).im = 0;
            }
          test_matrix<T> c = is_zero(beta) ? test_matrix<T>(m, n) : test_matrix<T>(m, n, value), expected = c;
          for (int j = 0; j < n; ++j) {
            // y starts as the old column of c. The left model changes it as it goes, the right one
            // replaces each element once.
            std::vector<T> x(&b(0, j), &b(0, j) + m), y(&c(0, j), &c(0, j) + m);
            if (s == side::left) left_column(upper, Hermitian, alpha, full, x, beta, y);
            else
              for (int i = 0; i < m; ++i) y[i] = right_element(Hermitian, i, j, alpha, full, b, beta, y[i]);
            std::copy(y.begin(), y.end(), &expected(0, j));
          }
          gemm::symm_direct<T, Hermitian>(s, u, m, n, alpha, stored.data(), stored.ld, b.data(), b.ld, beta, c.data(),
                                          c.ld);
          EXPECT_TRUE(c == expected) << m << " x " << n << ", side " << int(s) << ", triangle " << int(u) << ", beta "
                                     << testing::PrintToString(beta);
        }
}

template <class T>
class DirectSymm : public testing::Test {};
TYPED_TEST_SUITE(DirectSymm, element_types);

TYPED_TEST(DirectSymm, sums_in_the_stated_order) {
  check<TypeParam, false>();
  if constexpr (is_complex<TypeParam>) check<TypeParam, true>();
}

TYPED_TEST(DirectSymm, a_zero_factor_reads_only_c) {
  using T = TypeParam;
  const T nan = unread<T>();
  test_matrix<T> c(5, 3);
  auto run = [&](T beta) {
    gemm::symm_direct<T, false>(side::left, triangle::upper, 5, 3, T{}, &nan, 5, &nan, 5, beta, c.data(), c.ld);
  };
  run(T{});
  EXPECT_TRUE(c == test_matrix<T>(5, 3, [](int, int) { return T{}; }));
  // With a beta of one c must keep even the bits of this nan. Doubling afterwards makes 3 into 6.
  c(4, 2) = element<T>(3), c(0, 0) = nan;
  run(element<T>(1));
  EXPECT_SAME_BITS(nan, c(0, 0));
  run(element<T>(2));
  EXPECT_SAME_BITS(element<T>(6), c(4, 2));
  // With no rows the null pointers must not be followed.
  gemm::symm_direct<T, false>(side::right, triangle::upper, 0, 3, element<T>(1), nullptr, 3, nullptr, 1, element<T>(1),
                              nullptr, 1);
}

}  // namespace
}  // namespace qbr::test
