// Matrices as copies see them: lines of neighbouring elements, with NaN between them.
#pragma once

#include "tests/support/matrix.h"
#include "trans/stores.h"
#include "trans/trans.h"

namespace qbr::test {

constexpr char operations[] = {'N', 'T', 'R', 'C'};

// Around the sides of squares and the widths of strips, for elements of all sizes
constexpr int sides[] = {0, 1, 2, 3, 4, 5, 8, 13, 33, 70};

// A result of lines so far apart that it exceeds the cache, and so long that stores past it pay
constexpr int far_lines = 70;
template <class T>
constexpr int far_length = trans::large_share / (64 * sizeof(T)) + 3;
template <class T>
constexpr int far_ld = trans::large_result / (64 * sizeof(T));

// None, a few elements, or so many that lines push each other out of the caches
inline int some_gap(random_values& random, int length) {
  const int gaps[] = {0, 3, 512 - length};
  return gaps[random.between(0, 2)];
}

// A complex product with 1 may take the sign of a zero.
template <class T>
test_matrix<T> random_lines(random_values& random, int lines, int length, int gap) {
  auto value = [&](int, int) {
    T x = random.real_value<T>();
    if constexpr (is_complex<T>)
      if (!random.between(0, 3)) x.re = -real_of<T>(0);
    return x;
  };
  return {length, lines, value, gap};
}

// Element j of line i of op(a)
template <class T>
T element_of(const test_matrix<T>& a, trans::operation op, int i, int j) {
  const T x = op.turned ? a(i, j) : a(j, i);
  return op.conjugated ? conj(x) : x;
}

// alpha * x with the factor or the element split
template <class T>
T multiplied(bool splits_factor, T alpha, T x) {
  return splits_factor ? product(alpha, x) : product(x, alpha);
}

}  // namespace qbr::test
