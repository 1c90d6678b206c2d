// Level-3 BLAS as kernels call it: arguments in the order of BLAS, as values. Each takes the fastest road for its size:
// small/    little work, on operands as stored
// blocked/  much work, on packed blocks in a work buffer
// direct/   the rest, and every call that gets no buffer
#pragma once

#include "simd/element.h"

namespace qbr::gemm {

// C := alpha * op(A) * op(B) + beta * C
template <class T>
void gemm(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
          int ldc);

// C := alpha * A * B + beta * C, or B * A for the right side, with one triangle of the symmetric A stored. hemm: the
// other triangle is its conjugate, and the diagonal's imaginary parts are not read.
template <class T>
void symm(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c, int ldc);
template <class T>
void hemm(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c, int ldc);

// One triangle of a square C, the other neither read nor written. gemmt: the product of any two matrices.
template <class T>
void gemmt(triangle u, view va, view vb, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
           int ldc);
// view::n: A * transposed A, and A * transposed B plus its mirror; else transposed A * A, and so on.
template <class T>
void syrk(triangle u, view v, int n, int k, T alpha, const T* a, int lda, T beta, T* c, int ldc);
template <class T>
void syr2k(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c, int ldc);
// The same with conjugates; the diagonal of C becomes real.
template <class T>
void herk(triangle u, view v, int n, int k, real_of<T> alpha, const T* a, int lda, real_of<T> beta, T* c, int ldc);
template <class T>
void her2k(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, real_of<T> beta, T* c,
           int ldc);

// In place in B: alpha * op(A) * B or alpha * B * op(A), and the solution X of op(A) * X = alpha * B or of
// X * op(A) = alpha * B.
template <class T>
void trmm(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb);
template <class T>
void trsm(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb);

}  // namespace qbr::gemm
