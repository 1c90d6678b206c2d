// Operations on the elements of a sparse vector, x[0] to x[n - 1], and those of a full one, y, at their places. Places
// are counted from 1 and may repeat: each step sees what the one before stored.
#pragma once

#include "simd/element.h"

namespace qbr {

// y := alpha*x + y
template <class T>
void axpyi(int n, T alpha, const T* x, const int* places, T* y);
// The sums of x*y and of conj(x)*y.
template <class T>
T dotui(int n, const T* x, const int* places, const T* y);
template <class T>
T dotci(int n, const T* x, const int* places, const T* y);
// x := y, x := y with zeros left behind, y := x
template <class T>
void gthr(int n, const T* y, T* x, const int* places);
template <class T>
void gthrz(int n, T* y, T* x, const int* places);
template <class T>
void sctr(int n, const T* x, const int* places, T* y);
// (x, y) := (c*x + s*y, c*y - s*x)
template <class R>
void roti(int n, R* x, const int* places, R* y, R c, R s);

}  // namespace qbr
