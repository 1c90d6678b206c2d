// Products with symmetric and Hermitian matrices that take one column after the other.
#pragma once

#include "blas/level2/column_sweeps.h"
#include "blas/level2/stored_matrix.h"

namespace qbr::level2 {

// y += factor * column; returns the sum of conj(column) * x.
template <sum_shape S, bool Contiguous, class T>
QBR_INLINE T add_and_dot_column(int m, T factor, const T* column, strided<const T> x, strided<T> y) {
  return staged_sum<S>(T{}, m, [=](auto lanes, int i) {
    columns<1, T> a{column, 0, {factor}};
    auto xi = Contiguous ? load<lanes>(x.first + i) : load<lanes>(x, i);
    if (Contiguous) store(y.first + i, a.add(0, i, load<lanes>(y.first + i)));
    else store(y, i, a.add(0, i, load<lanes>(y, i)));
    return term<view::c>(load<lanes>(column + i), xi);
  });
}

// What column j and its mirror image add to y. Contiguous: x and y have a step of 1.
template <bool Contiguous, class T>
void add_column_and_row(const stored_triangle<T>& a, int j, T alpha, strided<const T> x, strided<T> y) {
  constexpr int lanes = full_lanes<T>;
  constexpr sum_shape shape = is_complex<T> ? Contiguous ? sum_shape{lanes, 1, 2 * lanes} : sum_shape{1, 1, 1}
                              : Contiguous ? sum_shape{lanes, 2, 16, true, all, true}
                                            : sum_shape{1, 2, 2, false, is_double<T> ? all : 0, false, true};
  const T* column = a.column(j);
  auto [first, last] = a.rows_of(j);
  T t = scaled(alpha, x[j]);
  T sum = add_and_dot_column<shape, Contiguous>(last - first, t, column + first, x.from(first), y.from(first));
  real_of<T> diagonal = *(const real_of<T>*)(column + j);
  T yj = multiply_add(diagonal, t, y[j]);
  if constexpr (is_complex<T>) y[j] = yj + scaled(alpha, sum);
  else y[j] = fma(alpha, sum, yj);
}

}  // namespace qbr::level2
