// Operations on vectors. x and y must not overlap, unless they are the same elements or one of the steps is zero.
//
// Results are the same bits at every address. They can differ between steps of 1 and others, where a sum is formed in
// another order.
#pragma once

#include "blas/strided.h"

namespace qbr {

// y := alpha*x + y. A zero alpha touches nothing, not even a NaN in x.
template <class T>
void axpy(int n, T alpha, std::type_identity_t<strided<const T>> x, strided<T> y);

// y := alpha*x + beta*y. With beta zero, y is not read. A zero alpha is a factor like any other, except with beta one.
template <class T>
void axpby(int n, T alpha, std::type_identity_t<strided<const T>> x, T beta, strided<T> y);

// x := alpha*x, for every alpha: an infinity times zero is a NaN.
template <class T>
void scal(int n, std::type_identity_t<T> alpha, strided<T> x);
// A real factor for complex elements.
template <class R>
void scal(int n, std::type_identity_t<R> alpha, strided<complex<R>> x);

// These move bits: a signalling NaN stays what it is.
template <class T>
void copy(int n, std::type_identity_t<strided<const T>> x, strided<T> y);
template <class T>
void swap(int n, strided<T> x, strided<T> y);

// The sum of x*y, and that of conj(x)*y, which is the same for real elements.
template <class T>
T dotu(int n, strided<const T> x, std::type_identity_t<strided<const T>> y);
template <class T>
T dotc(int n, strided<const T> x, std::type_identity_t<strided<const T>> y);

}  // namespace qbr
