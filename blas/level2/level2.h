// Products, updates and solves with one matrix and vectors. Matrices lie by columns, a step of lda apart.
#pragma once

#include "blas/strided.h"

namespace qbr::level2 {

// y := alpha * op(A) * x + beta * y, A with m rows and n columns. With beta zero, y is not read; with alpha zero,
// neither A nor x is.
template <class T>
void gemv(view op, int m, int n, T alpha, const T* a, int lda, std::type_identity_t<strided<const T>> x, T beta,
          strided<T> y);

}  // namespace qbr::level2
