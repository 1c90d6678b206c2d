// Products, updates and solves with one matrix and vectors. Matrices lie by columns, a step of lda apart.
//
// Results are the same bits at every address. They can differ between steps of 1 and others, where sums are formed in
// another order.
#pragma once

#include "blas/strided.h"

namespace qbr::level2 {

// y := alpha * op(A) * x + beta * y, A with m rows and n columns. With beta zero, y is not read; with alpha zero,
// neither A nor x is.
template <class T>
void gemv(view op, int m, int n, T alpha, const T* a, int lda, std::type_identity_t<strided<const T>> x, T beta,
          strided<T> y);

// The same with a band matrix: column j begins at a[j * lda] with the element `above` rows above the diagonal, and ends
// `below` rows below it. What lies outside of the matrix is not read.
template <class T>
void gbmv(view op, int m, int n, int below, int above, T alpha, const T* a, int lda,
          std::type_identity_t<strided<const T>> x, T beta, strided<T> y);

// Two products in one: y1 := alpha * A * x1 + beta * y1 and y2 := alpha * A^H * x2 + beta * y2
template <class T>
void gem2v(int m, int n, T alpha, const T* a, int lda, std::type_identity_t<strided<const T>> x1,
           std::type_identity_t<strided<const T>> x2, T beta, strided<T> y1, strided<T> y2);

// y := alpha * A * x + beta * y, A symmetric with one triangle stored.
template <class R>
void symv(triangle u, int n, R alpha, const R* a, int lda, std::type_identity_t<strided<const R>> x, R beta,
          strided<R> y);
// The same with a Hermitian A. The diagonal's imaginary parts are not read.
template <class T>
void hemv(triangle u, int n, T alpha, const T* a, int lda, std::type_identity_t<strided<const T>> x, T beta,
          strided<T> y);

// The same with a symmetric or Hermitian band that has `width` diagonals on either side of the main one. Column j
// begins at a[j * lda], with the diagonal of a lower triangle; that of an upper one lies `width` further on.
template <class T>
void hbmv(triangle u, int n, int width, T alpha, const T* a, int lda, std::type_identity_t<strided<const T>> x, T beta,
          strided<T> y);
// The same with a packed triangle.
template <class T>
void hpmv(triangle u, int n, T alpha, const T* a, std::type_identity_t<strided<const T>> x, T beta, strided<T> y);

// x := op(A) * x, A a triangle. The diagonal of a unit triangle is not read and counts as ones.
template <class T>
void trmv(triangle u, view op, bool unit, int n, const T* a, int lda, strided<T> x);
// One thread's share: x has m elements of the vector, `old` a copy of the n elements that they depend on, and a those m
// rows of op(A) without the zeros in front or behind.
template <class T>
void trmv_share(triangle u, view op, bool unit, int n, const T* a, int lda, strided<T> x, int m, const T* old);
// Solves op(A) * x = b; x holds b before. A zero on the diagonal is not looked for.
template <class T>
void trsv(triangle u, view op, bool unit, int n, const T* a, int lda, strided<T> x);

// The same with triangles that have `width` diagonals beside the main one. Column j begins at a[j * lda], with the
// diagonal of a lower triangle; that of an upper one lies `width` further on.
template <class T>
void tbmv(triangle u, view op, bool unit, int n, int width, const T* a, int lda, strided<T> x);
template <class T>
void tbsv(triangle u, view op, bool unit, int n, int width, const T* a, int lda, strided<T> x);
// The same with packed triangles, column behind column.
template <class T>
void tpmv(triangle u, view op, bool unit, int n, const T* a, strided<T> x);
template <class T>
void tpsv(triangle u, view op, bool unit, int n, const T* a, strided<T> x);

// A += alpha * x * transposed y; gerc with conj(y).
template <class T>
void geru(int m, int n, T alpha, std::type_identity_t<strided<const T>> x, std::type_identity_t<strided<const T>> y,
          T* a, int lda);
template <class T>
void gerc(int m, int n, T alpha, std::type_identity_t<strided<const T>> x, std::type_identity_t<strided<const T>> y,
          T* a, int lda);

// Updates of one triangle of a symmetric or Hermitian matrix; with lda 0 it is packed. The diagonal becomes real.
// A += alpha * x * x^H
template <class T>
void her(triangle u, int n, real_of<T> alpha, std::type_identity_t<strided<const T>> x, T* a, int lda);
// A += alpha * x * y^H + conj(alpha) * y * x^H
template <class T>
void her2(triangle u, int n, T alpha, std::type_identity_t<strided<const T>> x,
          std::type_identity_t<strided<const T>> y, T* a, int lda);

}  // namespace qbr::level2
