// Batches for tests of compact kernels: element by element from the description of the layout, at the end of a page
// that may not be read. What no matrix holds is NaN and must stay so.
#pragma once

#include <algorithm>
#include <cmath>
#include <vector>

#include "blas/compact/pack.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {

// Equal bits, but any NaN equals any other.
template <class T>
bool same_number(T a, T b) {
  if constexpr (is_complex<T>) return same_number(a.re, b.re) && same_number(a.im, b.im);
  else return same_bits(a, b) || (std::isnan(a) && std::isnan(b));
}

template <class T>
class batch {
 public:
  using real = real_of<T>;

  // `gap` elements of each column or row belong to no matrix.
  batch(int layout, int format, int nm, int rows, int columns, int gap = 0)
      : rows(rows),
        columns(columns),
        nm(nm),
        by_columns(layout == compact::column_major),
        ld((by_columns ? rows : columns) + gap),
        width(format < 181 || format > 183 ? 1 : (16 << (format - 181)) / int(sizeof(real))),
        numbers((nm + width - 1) / width * pack_size()) {}
  batch(const batch& other)
      : rows(other.rows),
        columns(other.columns),
        nm(other.nm),
        by_columns(other.by_columns),
        ld(other.ld),
        width(other.width),
        numbers(other.numbers.size()) {
    std::copy(other.numbers.begin(), other.numbers.end(), numbers.begin());
  }

  int pack_size() const { return (by_columns ? columns : rows) * ld * parts * width; }
  int full() const { return nm / width * width; }  // matrices in full packs

  T get(int matrix, int i, int j) const {
    const real* p = place(matrix, i, j);
    if constexpr (is_complex<T>) return {p[0], p[width]};
    else return *p;
  }
  void set(int matrix, int i, int j, T x) {
    real* p = place(matrix, i, j);
    if constexpr (is_complex<T>) p[0] = x.re, p[width] = x.im;
    else *p = x;
  }
  template <class Value>
  batch& fill(Value value) {
    for (int k = 0; k < nm; ++k)
      for (int j = 0; j < columns; ++j)
        for (int i = 0; i < rows; ++i) set(k, i, j, value(k, i, j));
    return *this;
  }

  const int rows, columns, nm;
  const bool by_columns;
  const int ld, width;
  guarded<real> numbers;

  static constexpr int parts = is_complex<T> ? 2 : 1;
  real* place(int matrix, int i, int j) const {
    int element = by_columns ? j * ld + i : i * ld + j;
    return numbers + matrix / width * pack_size() + element * parts * width + matrix % width;
  }
};

// One pack of equal matrices, given row by row.
template <class T>
batch<T> repeated(int format, int columns, std::vector<T> numbers) {
  int width = format == compact::format_128 ? 16 / sizeof(real_of<T>) : 32 / sizeof(real_of<T>);
  batch<T> a(compact::column_major, format, width, numbers.size() / columns, columns);
  a.fill([&](int, int i, int j) { return numbers[i * columns + j]; });
  return a;
}

// Numbers of all kinds: most matrices hold ordinary ones, some whole ones (so that sums cancel exactly), some a few
// zeros, infinities, NaN and subnormal numbers.
template <class T>
auto mixed_values(random_values& random) {
  return [&](int matrix, int, int) {
    auto one = [&]() -> real_of<T> {
      using R = real_of<T>;
      using limits = std::numeric_limits<R>;
      if (matrix % 3 == 0) return random.whole_value<R>(2);
      if (matrix % 3 == 2 && random.between(0, 40) == 0) {
        R special[] = {
            R(0), R(-0.0), limits::infinity(), -limits::infinity(), limits::quiet_NaN(), limits::denorm_min()};
        return special[random.between(0, 5)];
      }
      return random.real_value<R>();
    };
    if constexpr (is_complex<T>) {
      auto re = one();
      return T{re, one()};
    } else {
      return one();
    }
  };
}

// Every number of two batches, those between and behind the matrices included.
template <class T>
testing::AssertionResult same_numbers(const batch<T>& expected, const batch<T>& actual) {
  int lanes = expected.width * (is_complex<T> ? 2 : 1);
  for (int i = 0; i < int(expected.numbers.size()); ++i)
    if (!same_number(expected.numbers[i], actual.numbers[i]))
      return testing::AssertionFailure() << "number " << i % lanes << " of element " << i / lanes << " is "
                                         << testing::PrintToString(actual.numbers[i]) << ", not "
                                         << testing::PrintToString(expected.numbers[i]);
  return testing::AssertionSuccess();
}

}  // namespace qbr::test
