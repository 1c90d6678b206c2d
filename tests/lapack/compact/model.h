// Compares compact factorizations, in every format and layout and in both arithmetics, with one written for a single
// matrix of numbers.
#pragma once

#include <vector>

#include "blas/compact/arithmetic.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/blas/compact/batch.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {

template <class T>
struct single_matrix {
  single_matrix(int rows, int columns) : rows(rows), columns(columns), numbers(rows * columns) {}
  T& operator()(int i, int j) { return numbers[i + j * rows]; }
  int rows, columns;
  std::vector<T> numbers;
};

// How a format rounds.
struct rounding {
  bool plain;      // as in the default format
  bool estimated;  // quotients and roots of real numbers
  bool whole;      // a pack fills a vector
};

template <class R>
R quotient(R a, R b, bool estimated) {
  if constexpr (sizeof(R) == 4)
    if (estimated) {
      R estimate = reciprocal_estimate(b);
      return a * (fma(-estimate, b, 2) * estimate);
    }
  return a / b;
}
template <class R>
R root(R x, bool estimated) {
  if constexpr (sizeof(R) == 4)
    if (estimated) {
      R y = std::abs(x) >= std::numeric_limits<R>::min() ? reciprocal_root_estimate(x) : 0, t = x * y;
      return t * fma(t, y, -3) * R(-0.5);
    }
  return std::sqrt(x);
}

// The reciprocal of a pivot.
template <class R>
R reciprocal(R p, rounding how) {
  return quotient(R(1), p, how.estimated);
}
template <class R>
complex<R> reciprocal(complex<R> p, rounding how) {
  if (how.plain) {
    R q = fma(p.re, p.re, p.im * p.im);
    return {p.re / q, (R(0) - p.im) / q};
  }
  if (std::abs(p.re) >= std::abs(p.im)) {
    R r = p.im / p.re, s = fma(p.im, r, p.re);
    return {1 / s, -r / s};
  }
  R r = p.re / p.im, s = fma(p.re, r, p.im);
  return {r / s, -1 / s};
}

// run(batch, layout, format, matrices) factors a batch, model(matrix, rounding) one matrix. The last pack is not full:
// its last place may hold anything afterwards.
template <class T, class Values, class Run, class Model>
void compare_with_model(int rows, int columns, Values values, Run run, Model model) {
  for (int processor : {0, 7})
    for (int format : {181, 182, 183})
      for (int layout : {compact::row_major, compact::column_major}) {
        SCOPED_TRACE(testing::Message() << rows << 'x' << columns << " format " << format << " layout " << layout
                                        << " processor " << processor);
        static int type;
        type = processor;
        replaced<int (*)()> detect(core::cpu_detect, [] { return type; });
        int nm = 31;
        batch<T> a(layout, format, nm, rows, columns, 1);
        a.fill(values);
        batch<T> expected = a;
        bool single = std::is_same_v<real_of<T>, float>;
        bool plain = format == 182 && processor == 7;
        rounding r{plain, single && !plain && format != 181, format != 181};
        for (int k = 0; k < nm; ++k) {
          single_matrix<T> one(rows, columns);
          for (int j = 0; j < columns; ++j)
            for (int i = 0; i < rows; ++i) one(i, j) = a.get(k, i, j);
          model(one, r);
          for (int j = 0; j < columns; ++j)
            for (int i = 0; i < rows; ++i) expected.set(k, i, j, one(i, j));
        }
        run(a, layout, format, nm);
        for (int j = 0; j < columns; ++j)
          for (int i = 0; i < rows; ++i) expected.set(nm, i, j, a.get(nm, i, j));
        ASSERT_TRUE(same_numbers(expected, a));
      }
}

}  // namespace qbr::test
