// Values for tests, and how they are compared.
#pragma once

#include <gtest/gtest.h>

#include <cstring>
#include <random>

#include "simd/complex.h"

namespace qbr {
template <class R>
void PrintTo(complex<R> v, std::ostream* out) {
  *out << '(' << testing::PrintToString(v.re) << ", " << testing::PrintToString(v.im) << ')';
}
}  // namespace qbr

namespace qbr::test {

using element_types = testing::Types<float, double, complex<float>, complex<double>>;

// Equal to the last bit, the sign of a zero included.
template <class T>
bool same_bits(const T& a, const T& b) {
  return std::memcmp(&a, &b, sizeof(T)) == 0;
}

template <class T>
testing::AssertionResult compare_bits(const T& expected, const T& actual) {
  if (same_bits(expected, actual)) return testing::AssertionSuccess();
  return testing::AssertionFailure() << testing::PrintToString(actual) << " has not the bits of "
                                     << testing::PrintToString(expected);
}

#define EXPECT_SAME_BITS(expected, actual) EXPECT_TRUE(::qbr::test::compare_bits(expected, actual))

// Equal values, zeros of either sign among them, and NaN in the same places.
template <class T>
bool same_value(const T& a, const T& b) {
  if constexpr (is_complex<T>) return same_value(a.re, b.re) && same_value(a.im, b.im);
  else return a == b || (a != a && b != b);
}
template <class Expected, class Actual>
testing::AssertionResult compare_values(const Expected& expected, const Actual& actual) {
  for (size_t i = 0; i < expected.size(); ++i)
    if (!same_value(expected.begin()[i], actual.begin()[i]))
      return testing::AssertionFailure() << testing::PrintToString(actual.begin()[i]) << " in place of "
                                         << testing::PrintToString(expected.begin()[i]) << " at " << i;
  return testing::AssertionSuccess();
}

// Of two arrays.
#define EXPECT_SAME_VALUES(expected, actual) EXPECT_TRUE(::qbr::test::compare_values(expected, actual))

// The same values in every run.
class random_values {
 public:
  explicit random_values(unsigned seed = 1) : engine_(seed) {}

  // Full mantissas, magnitudes from 1/8 to 8, both signs.
  template <class T>
  T real_value() {
    using R = real_of<T>;
    auto one = [&] {
      R v = std::ldexp(std::uniform_real_distribution<R>(1, 2)(engine_), int(engine_() % 6) - 3);
      return engine_() % 2 ? v : -v;
    };
    if constexpr (is_complex<T>) return {one(), one()};  // braces keep the order
    else return one();
  }

  // Whole numbers from -size to size: sums and products of a few thousand are exact in every order.
  template <class T>
  T whole_value(int size = 4) {
    using R = real_of<T>;
    auto one = [&] { return R(int(engine_() % unsigned(2 * size + 1)) - size); };
    if constexpr (is_complex<T>) return {one(), one()};  // braces keep the order
    else return one();
  }

  int between(int low, int high) { return low + int(engine_() % unsigned(high - low + 1)); }

 private:
  std::mt19937 engine_;
};

}  // namespace qbr::test
