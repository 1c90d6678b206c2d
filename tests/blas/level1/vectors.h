// Vectors for the tests of level 1: random elements between NaNs, and every kind of step.
#pragma once

#include <limits>
#include <tuple>

#include "blas/strided.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {

using real_types = testing::Types<float, double>;
using complex_types = testing::Types<complex<float>, complex<double>>;
template <class T>
struct test_vector {
  int n;
  guarded<T> memory;
  strided<T> elements;

  test_vector(int n, int step, random_values& random)
      : n(n), memory(n > 0 ? 1 + (n - 1) * std::abs(step) : 0), elements(memory.data(), n, step) {
    for (int i = 0; i < n; ++i) elements[i] = random.template real_value<T>();
  }
  test_vector(const test_vector& other)
      : n(other.n), memory(other.memory.size()), elements(memory.data(), n, other.elements.step) {
    std::memcpy(memory.data(), other.memory.data(), memory.size() * sizeof(T));
  }
  bool operator==(const test_vector& other) const {
    return std::memcmp(memory.data(), other.memory.data(), memory.size() * sizeof(T)) == 0;
  }
};

// Calls an export for n elements: values go in by their addresses, vectors by their arrays and steps.
template <class... Arguments>
auto call(auto exported, int n, const Arguments&... arguments) {
  auto passed = [n]<class A>(const A& a) {
    if constexpr (std::is_pointer_v<A>) return std::tuple(a);
    else if constexpr (requires { a.step; }) return std::tuple(a.upwards(n).first, &a.step);
    else return std::tuple(&a);
  };
  return std::apply(exported, std::tuple_cat(std::tuple(&n), passed(arguments)...));
}

struct steps {
  int x, y;
};
constexpr steps all_steps[] = {{1, 1}, {2, 1}, {1, -2}, {-1, -1}, {-256, 256}, {0, 1}, {1, 0}};

// The lowest number, for no elements either; every length around the borders of vectors and blocks; some longer ones.
constexpr int first_length = std::numeric_limits<int>::min();
inline int next_length(int n) {
  return n == first_length ? -1 : n < 80 ? n + 1 : n + 57;
}

// Calls check(n, x, y) for many lengths.
template <class T>
void with_vectors(steps s, auto check) {
  random_values random;
  for (int n = -1; n < 200; n = next_length(n)) {
    test_vector<T> x(n, s.x, random), y(n, s.y, random);
    SCOPED_TRACE(testing::Message() << "n " << n << ", steps " << s.x << ' ' << s.y);
    check(n, x.elements, y.elements);
  }
}

// `run` must leave the same memory as `each` called for one pair of elements after the other.
template <class T>
void compare_updates(steps s, auto run, auto each) {
  random_values random;
  for (int n = first_length; n < 200; n = next_length(n)) {
    test_vector<T> x(n, s.x, random), y(n, s.y, random), x_expected = x, y_expected = y;
    run(n, x.elements, y.elements);
    for (int i = 0; i < n; ++i) each(x_expected.elements[i], y_expected.elements[i]);
    EXPECT_TRUE(x == x_expected && y == y_expected) << "n " << n << ", steps " << s.x << ' ' << s.y;
  }
}

}  // namespace qbr::test
