// The steps that lead from a matrix to its eigenvalues and eigenvectors. Rows and columns count from 0; a block is a
// range of both.
#pragma once

#include "blas/elementwise.h"
#include "blas/range.h"

namespace qbr::lapack::eigen {

// By columns, a step of ld apart.
struct matrix {
  double* first;
  int ld;

  double& operator()(int i, int j) const { return first[i + j * ld]; }
  // The elements from (i, j) on, rightwards and downwards.
  strided<double> row(int i, int j) const { return {&(*this)(i, j), ld}; }
  strided<double> column(int i, int j) const { return {&(*this)(i, j), 1}; }
};

// Exchanges rows and columns until the eigenvalues outside of the block that it returns stand on the diagonal, with
// nothing but zeros below; then scales the block's rows and columns by powers of 2 to similar lengths. `record` gets a
// number for each row: the one that it changed places with, or inside of the block its factor. A NaN is reported and
// ends the scaling.
range balance(int n, matrix a, double* record);
// Turns eigenvectors of the balanced matrix into those of the matrix that it was.
void undo_balance(side s, int n, range b, const double* record, matrix v);

// H = Q^T * A * Q, which has only one diagonal of elements below the main one. Below that one there are the vectors of
// the reflectors that Q is made of, and tau has their factors. work: n elements.
void reduce_to_hessenberg(int n, range b, matrix a, double* tau, double* work);
void form_q(int n, range b, matrix h, const double* tau, matrix q);

// Turns H into T = Z^T * H * Z, upper triangular but for blocks of two rows, which belong to pairs of complex
// eigenvalues, the one with the positive imaginary part first. q becomes q * Z. If q has no elements, only the
// eigenvalues are right. Returns 0, or the number of eigenvalues up to the last one that was not found; those of the
// first rows, outside of the block, are right all the same.
int find_eigenvalues(int n, range b, matrix h, double* wr, double* wi, matrix q);

// v := v * X, where the columns of X are the eigenvectors of T; one column for a real one, and for a pair the real and
// the imaginary part of the first. Their largest element has the size 1, where a complex one counts |re| + |im|. work:
// 3 * n elements.
void right_eigenvectors(int n, matrix t, matrix v, double* work);
void left_eigenvectors(int n, matrix t, matrix v, double* work);

// (x, y) := (c*x + s*y, c*y - s*x)
struct rotation {
  double c, s;

  QBR_INLINE void apply(int n, strided<double> x, strided<double> y) const {
    update_both(n, x, y, [c = c, s = s](auto xi, auto yi) {
      return std::pair{fma(c, xi, s * yi), fma(c, yi, -(s * xi))};
    });
  }
};

}  // namespace qbr::lapack::eigen
