// Matrices for tests of factorizations and solves, made so that every step on them is exact, in whatever order.
#pragma once

#include "tests/support/matrix.h"

namespace qbr::test {

template <class T, class Value>
test_matrix<T> filled(int rows, int columns, int gap, Value value) {
  return {rows, columns, value, gap};
}

// op(a) * x
template <class T>
test_matrix<T> multiply(view op, const test_matrix<T>& a, const test_matrix<T>& x, int gap = 0) {
  return filled<T>(op == view::n ? a.rows : a.cols, x.cols, gap, [&](int i, int j) {
    T sum{};
    for (int k = 0; k < x.rows; ++k)
      sum = sum + product(op == view::n ? a(i, k) : op == view::t ? a(k, i) : conj(a(k, i)), x(k, j));
    return sum;
  });
}

// Equal values, and NaN in the same places.
template <class T>
testing::AssertionResult equal(const test_matrix<T>& expected, const test_matrix<T>& actual) {
  for (int i = 0; i < int(expected.memory.size()); ++i) {
    const T a = expected.memory[i], b = actual.memory[i];
    if (!same_value(a, b))
      return testing::AssertionFailure() << testing::PrintToString(b) << " in place of " << testing::PrintToString(a)
                                         << " in row " << i % expected.ld << ", column " << i / expected.ld;
  }
  return testing::AssertionSuccess();
}

// 0, 1/2, 1/4 or their negatives; both parts of complex elements.
template <class T>
T fraction(random_values& random) {
  using R = real_of<T>;
  auto one = [&] { return R(random.between(-1, 1)) / R(1 << random.between(1, 2)); };
  if constexpr (is_complex<T>) return {one(), one()};  // braces keep the order
  else return one();
}

// A number with an exact reciprocal: a power of two, for complex elements also times i or 1 + i.
template <class T>
T pivot(random_values& random) {
  using R = real_of<T>;
  R size = std::ldexp(R(random.between(0, 1) ? 1 : -1), random.between(-1, 1));
  if constexpr (is_complex<T>) {
    int parts = random.between(1, 3);
    return {parts & 1 ? size : 0, parts & 2 ? size : 0};
  } else {
    return size;
  }
}

}  // namespace qbr::test
