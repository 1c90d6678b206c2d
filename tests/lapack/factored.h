// A matrix with the LU factor that it must get: multipliers of at most 1/2 below pivots that are powers of two, so that
// every step is exact and every choice of a pivot is clear.
#pragma once

#include <algorithm>

#include "tests/support/matrices.h"

namespace qbr::test {

template <class T>
struct factored {
  test_matrix<T> factor;
  guarded<int> ipiv;
  test_matrix<T> a;

  factored(int m, int n, bool exchanges, random_values& random, int gap = 0)
      : factor(filled<T>(m, n, gap,
                         [&](int i, int j) {
                           return i == j  ? pivot<T>(random)
                                  : i < j ? random.whole_value<T>(1)
                                          : product(element<T>(real_of<T>(0.5)), fraction<T>(random));
                         })),
        ipiv(std::min(m, n)),
        a(product_of_factors(gap)) {
    for (int k = int(ipiv.size()) - 1; k >= 0; --k) {
      ipiv[k] = 1 + (exchanges ? random.between(k, m - 1) : k);
      for (int j = 0; j < n; ++j) std::swap(a(k, j), a(ipiv[k] - 1, j));
    }
  }

 private:
  test_matrix<T> product_of_factors(int gap) const {
    const int m = factor.rows, n = factor.cols, k = std::min(m, n);
    test_matrix<T> l = filled<T>(m, k, 0, [&](int i, int j) {
      return i == j ? element<T>(1) : i > j ? factor(i, j) : T{};
    });
    test_matrix<T> u = filled<T>(k, n, 0, [&](int i, int j) { return i <= j ? factor(i, j) : T{}; });
    return multiply(view::n, l, u, gap);
  }
};

// Equal to the last bit, the signs of zeros included.
template <class T>
testing::AssertionResult equal_bits(const test_matrix<T>& expected, const test_matrix<T>& actual) {
  for (int i = 0; i < int(expected.memory.size()); ++i)
    if (auto result = compare_bits(expected.memory[i], actual.memory[i]); !result)
      return result << " in row " << i % expected.ld << ", column " << i / expected.ld;
  return testing::AssertionSuccess();
}

// The steps of an LU factorization one by one. finish_column(k) does what comes before the products.
template <class T, class Finish>
void eliminate_slowly(test_matrix<T>& a, Finish finish_column) {
  for (int k = 0; k < std::min(a.rows, a.cols); ++k) {
    finish_column(k);
    for (int j = k + 1; j < a.cols; ++j)
      for (int i = k + 1; i < a.rows; ++i) {
        if constexpr (is_complex<T>) a(i, j) = a(i, j) - product(a(i, k), a(k, j));
        else a(i, j) = fma(-a(i, k), a(k, j), a(i, j));
      }
  }
}

}  // namespace qbr::test
