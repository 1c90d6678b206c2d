// What the blocked drivers ask of every element type. Packed operands only; alpha is already in the packed A.
//
// The group of h rows (w columns) that starts at row r (column j) of a panel occupies h*k (w*k) elements from r*k (j*k)
// on, k step by k step. Nothing is read beyond a panel.
#pragma once

#include "blas/gemm/blocked/kernels/block_sizes.h"

namespace qbr::gemm {

enum class result { add, store };  // store never reads C

// C (+)= A * B for m x k and k x n panels.
template <class T, result R>
void micro_kernel(int m, int n, int k, const T* a, const T* b, T* c, int ldc);

// The same for the elements of one triangle only; diag is the block's first row less its first column. Each has the
// bits that micro_kernel gives it. Hermitian: the diagonal's imaginary part becomes +0.
template <class T, result R, triangle U, bool Hermitian>
void triangle_kernel(int m, int n, int k, const T* a, const T* b, T* c, int ldc, int diag);

// Solves for a block of B in place, with the triangle packed negative and its diagonal inverted. U is the triangle of
// op(A). The solution also goes into the panel b (left) or a (right), from which later blocks take it.
template <class T, triangle U>
void trsm_left(int m, int n, int k, const T* a, T* b, T* c, int ldc, int solved);
template <class T, triangle U>
void trsm_right(int m, int n, int k, T* a, const T* b, T* c, int ldc, int solved);

// C = the product of a packed triangle and the other operand; only what lies in the triangle counts.
template <class T, triangle U>
void trmm_left(int m, int n, int k, const T* a, const T* b, T* c, int ldc, int position);
template <class T, triangle U>
void trmm_right(int m, int n, int k, const T* a, const T* b, T* c, int ldc, int position);

// scale * op(source) into a panel. A scale of 1 copies bits, -1 flips signs, anything else multiplies, a NaN too.
// view::c is there for complex elements only.
template <class T, view V>
void pack_a(int k, int m, const T* source, int ld, T scale, T* panel);
template <class T, view V>
void pack_b(int k, int n, const T* source, int ld, T scale, T* panel);

// The same for a block of a symmetric matrix of which only triangle U is stored: `count` rows of a left factor, or
// columns of a right one. The block's first step is number `diag` counted from its first row or column; `source` is the
// element of the whole matrix with the first step as its row and the first row or column as its column. Hermitian: the
// diagonal's imaginary parts are not read.
template <class T, side S, triangle U, bool Hermitian>
void pack_symmetric(int k, int count, const T* source, int ld, int diag, T scale, T* panel);

// The same for a block of a triangular matrix, of which op(A) fills triangle U. The block's first row (left) or column
// (right) meets the diagonal at step `diag`; `source` is its first element. What lies outside of the triangle is not
// written, but for the squares in which the diagonal crosses a group.
template <class T, side S, triangle U>
void pack_triangular(view v, int k, int count, const T* source, int ld, int diag, T scale, T* panel);

// Replaces the diagonal of a triangular block that was just packed: by ones, or each p by -1/p.
enum class diagonal { one, reciprocal };
template <class T, side S, diagonal D>
void set_diagonal(int k, int count, int diag, T* panel);

}  // namespace qbr::gemm
