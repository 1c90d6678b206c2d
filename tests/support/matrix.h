// Matrices for tests. The last element lies right before an unreadable page; the gap below each column holds NaN that
// nobody may read and that must still be there afterwards.
#pragma once

#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {

template <class T>
struct test_matrix {
  int rows, cols, ld;
  guarded<T> memory;

  // value(i, j) for each element; without it the elements hold NaN too.
  test_matrix(int rows, int cols, int gap = 1)
      : rows(rows), cols(cols), ld(rows + gap), memory(rows && cols ? ld * (cols - 1) + rows : 0) {}
  template <class Value>
  requires(!std::is_integral_v<Value>) test_matrix(int rows, int cols, Value value, int gap = 1)
      : test_matrix(rows, cols, gap) {
    for (int j = 0; j < cols; ++j)
      for (int i = 0; i < rows; ++i) (*this)(i, j) = value(i, j);
  }
  test_matrix(const test_matrix& other) : test_matrix(other.rows, other.cols, other.ld - other.rows) {
    std::memcpy(memory.data(), other.memory.data(), memory.size() * sizeof(T));
  }

  T* data() const { return memory.data(); }
  T& operator()(int i, int j) const { return memory.data()[i + j * ld]; }
  // Of all bits, those in the gaps included.
  bool operator==(const test_matrix& other) const {
    return std::memcmp(memory.data(), other.memory.data(), memory.size() * sizeof(T)) == 0;
  }
};

}  // namespace qbr::test
