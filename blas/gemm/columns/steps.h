// Steps on whole columns, for products and solves that work on operands as the caller stores them.
#pragma once

#include "blas/column_updates.h"
#include "blas/gemm/columns/scale.h"
#include "blas/range.h"

namespace qbr::gemm {

// Elements of an operand that is transposed, or conjugated too.
template <class V>
QBR_INLINE V seen_as(view v, V elements) {
  if constexpr (is_complex<scalar_of<V>>) return v == view::c ? conj(elements) : elements;
  else return elements;
}

// The rows of column j that lie in a triangle of order n.
inline range triangle_rows(triangle u, int j, int n) {
  return u == triangle::upper ? range{0, j + 1} : range{j, n};
}

// Beta, a number like the elements or a real one, before anything is added.
template <class T, class Beta>
void apply_beta(range r, Beta beta, T* column) {
  if (is_zero(beta)) std::fill_n(column + r.first, std::max(r.count(), 0), T{});
  else if (!is_one(beta)) scal<Beta>(r.count(), beta, strided<T>(column + r.first, 1));
}

template <class T>
void add_column(range r, T factor, const T* from, T* to) {
  add_columns(r.count(), 1, from + r.first, 0, strided<const T>(&factor, 0), to + r.first,
              [](auto x, auto f, auto y) { return add_scaled(f, x, y); });
}

}  // namespace qbr::gemm
