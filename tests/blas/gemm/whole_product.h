// Products of small whole numbers: exact in every order of summation, so that a plain sum is the truth.
#pragma once

#include <array>

#include "tests/support/matrix.h"

namespace qbr::test {

template <class T>
test_matrix<T> whole_numbers(int rows, int cols, unsigned seed) {
  random_values random(seed);
  return {rows, cols, [&](int, int) { return random.whole_value<T>(); }};
}

// 0, 1 and a factor that has to be applied.
template <class T>
std::array<T, 3> kinds_of_factor() {
  if constexpr (is_complex<T>) return {T{0, 0}, T{1, 0}, T{2, 1}};
  else return {T(0), T(1), T(2)};
}

// op(A) * op(B), an m x n matrix, by plain sums.
template <class T>
test_matrix<T> plain_product(view va, const test_matrix<T>& a, view vb, const test_matrix<T>& b, int m, int n, int k) {
  auto element = [](view v, const test_matrix<T>& x, int i, int j) {
    return v == view::n ? x(i, j) : v == view::t ? x(j, i) : conj(x(j, i));
  };
  return {m, n, [&](int i, int j) {
            T sum{};
            for (int p = 0; p < k; ++p) sum = sum + product(element(va, a, i, p), element(vb, b, p, j));
            return sum;
          }};
}

template <class T>
struct whole_product {
  view va, vb;
  int m, n, k;
  test_matrix<T> a, b, sums;

  whole_product(view va, view vb, int m, int n, int k)
      : whole_product(va, vb, whole_numbers<T>(va == view::n ? m : k, va == view::n ? k : m, 1),
                      whole_numbers<T>(vb == view::n ? k : n, vb == view::n ? n : k, 2)) {}
  whole_product(view va, view vb, const test_matrix<T>& a, const test_matrix<T>& b)
      : va(va),
        vb(vb),
        m(va == view::n ? a.rows : a.cols),
        n(vb == view::n ? b.cols : b.rows),
        k(va == view::n ? a.cols : a.rows),
        a(a),
        b(b),
        sums(plain_product(va, a, vb, b, m, n, k)) {}

  // Whether `run`, which takes the arguments of BLAS, computes alpha * op(A) * op(B) + beta * C. A factor of zero
  // hides NaN, and the signs of zeros don't count.
  template <class Run>
  testing::AssertionResult is_computed_by(Run run, T alpha, T beta) const {
    test_matrix<T> hidden_a(a.rows, a.cols), hidden_b(b.rows, b.cols), hidden_c(m, n);
    test_matrix<T> c = is_zero(beta) ? hidden_c : whole_numbers<T>(m, n, 3), expected = c;
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < m; ++i) {
        T sum = is_zero(alpha) ? T{} : product(alpha, sums(i, j));
        expected(i, j) = (is_zero(beta) ? sum : sum + product(beta, c(i, j))) + T{};
      }
    const test_matrix<T>&x = is_zero(alpha) ? hidden_a : a, &y = is_zero(alpha) ? hidden_b : b;
    run(va, vb, m, n, k, alpha, x.data(), x.ld, y.data(), y.ld, beta, c.data(), c.ld);
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < m; ++i) c(i, j) = c(i, j) + T{};
    if (c == expected) return testing::AssertionSuccess();
    return testing::AssertionFailure() << m << " x " << n << " x " << k << ", views " << int(va) << int(vb)
                                       << ", alpha " << testing::PrintToString(alpha) << ", beta "
                                       << testing::PrintToString(beta);
  }
};

}  // namespace qbr::test
