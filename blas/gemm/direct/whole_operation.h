// Whole level-3 operations on operands as the caller stores them, without any packing: for small matrices, and for
// calls that get no work buffer. Arguments in the order of BLAS, as values. For real elements view::c means view::t.
#pragma once

#include "simd/element.h"

namespace qbr::gemm {

template <class T>
void gemm_direct(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
                 int ldc);
// Hermitian: the stored triangle is A, the other its conjugate, and the diagonal real.
template <class T, bool Hermitian>
void symm_direct(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
                 int ldc);

// Updates of one triangle of C.
template <class T>
void gemmt_direct(triangle u, view va, view vb, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta,
                  T* c, int ldc);
template <class T>
void syr2k_direct(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
                  int ldc);
template <class T>
void herk_direct(triangle u, view v, int n, int k, real_of<T> alpha, const T* a, int lda, real_of<T> beta, T* c,
                 int ldc);
template <class T>
void her2k_direct(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, real_of<T> beta,
                  T* c, int ldc);

// In place in B: alpha * op(A) * B or alpha * B * op(A), and the solution X of op(A) * X = alpha * B or of
// X * op(A) = alpha * B.
template <class T>
void trmm_direct(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb);
template <class T>
void trsm_direct(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb);

}  // namespace qbr::gemm
