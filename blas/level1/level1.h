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

// The same with sums in double; sdsdot adds them to `start`.
double dsdot(int n, strided<const float> x, strided<const float> y);
float sdsdot(int n, float start, strided<const float> x, strided<const float> y);

// The sum of |x|, with |re| + |im| for complex elements.
template <class T>
real_of<T> asum(int n, strided<const T> x);
// The Euclidean norm. It overflows only where the result does.
template <class T>
real_of<T> nrm2(int n, strided<const T> x);

// The position, from 1, of the first element with the largest or smallest |x|, |re| + |im| for complex elements; a NaN
// goes before all others. 0 for no elements or a step below 1.
template <class T>
int iamax(int n, strided<const T> x);
template <class T>
int iamin(int n, strided<const T> x);

// (x, y) := (c*x + s*y, c*y - conj(s)*x). S is T or its real type.
template <class T, class S>
void rot(int n, strided<T> x, strided<T> y, real_of<T> c, S s);

// (x, y) := H * (x, y). The flag says what H is: -2 the identity, other negative ones [h11 h12; h21 h22], 0
// [1 h12; h21 1], any other [h11 1; -1 h22].
template <class R>
struct modified_rotation {
  R flag, h11, h21, h12, h22;
};
template <class R>
void rotm(int n, strided<R> x, strided<R> y, const modified_rotation<R>& h);

// The rotation that turns (a, b) into (r, 0). r goes to a; for real elements b gets the number from which c and s can
// be had again: s where |a| > |b|, else 1/c, or 1 for a zero c.
template <class R>
void rotg(R& a, R& b, R& c, R& s);
template <class R>
void rotg(complex<R>& a, complex<R> b, R& c, complex<R>& s);
// The modified rotation that turns (sqrt(d1)*x1, sqrt(d2)*y1) into (r, 0). Where there is none, everything becomes
// zero.
template <class R>
void rotmg(R& d1, R& d2, R& x1, R y1, modified_rotation<R>& h);

}  // namespace qbr
