// Matrices for tests of factorizations and solves, made so that every step on them is exact, in whatever order.
#pragma once

#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {

// By columns, with a gap below each that holds NaN and must keep it.
template <class T>
struct matrix {
  int rows, columns, ld;
  guarded<T> data;

  matrix(int rows, int columns, int gap = 0)
      : rows(rows), columns(columns), ld(rows + gap), data(columns > 0 ? ld * (columns - 1) + rows : 0) {}
  matrix(const matrix& other) : matrix(other.rows, other.columns, other.ld - other.rows) {
    std::copy(other.data.begin(), other.data.end(), data.begin());
  }
  T& operator()(int i, int j) const { return data[i + j * ld]; }
};

template <class T, class Value>
matrix<T> filled(int rows, int columns, int gap, Value value) {
  matrix<T> m(rows, columns, gap);
  for (int j = 0; j < columns; ++j)
    for (int i = 0; i < rows; ++i) m(i, j) = value(i, j);
  return m;
}

// op(a) * x
template <class T>
matrix<T> multiply(view op, const matrix<T>& a, const matrix<T>& x, int gap = 0) {
  return filled<T>(op == view::n ? a.rows : a.columns, x.columns, gap, [&](int i, int j) {
    T sum{};
    for (int k = 0; k < x.rows; ++k)
      sum = sum + product(op == view::n ? a(i, k) : op == view::t ? a(k, i) : conj(a(k, i)), x(k, j));
    return sum;
  });
}

// Equal values, and NaN in the same places.
template <class T>
testing::AssertionResult equal(const matrix<T>& expected, const matrix<T>& actual) {
  auto same = [](auto a, auto b) { return a == b || (a != a && b != b); };
  for (int i = 0; i < int(expected.data.size()); ++i) {
    const T a = expected.data[i], b = actual.data[i];
    bool equal;
    if constexpr (is_complex<T>) equal = same(a.re, b.re) && same(a.im, b.im);
    else equal = same(a, b);
    if (!equal)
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
  if constexpr (is_complex<T>) {
    R re = one();
    return {re, one()};
  } else {
    return one();
  }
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

template <class T>
class AllElements : public testing::Test {};
using all_elements = testing::Types<float, double, complex<float>, complex<double>>;
TYPED_TEST_SUITE(AllElements, all_elements);

}  // namespace qbr::test
