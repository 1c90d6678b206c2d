// The product of a vector and a symmetric or Hermitian matrix in any storage, column by column.
#pragma once

#include "blas/level2/stored_matrix.h"

namespace qbr::level2 {

// y += alpha * A * x. Columns are taken one after the other, or two at a time where they are real and the vectors have
// steps of 1.
template <class T>
void add_product_by_columns(const stored_triangle<T>& a, T alpha, std::type_identity_t<strided<const T>> x,
                            strided<T> y);

}  // namespace qbr::level2
