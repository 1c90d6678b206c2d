// Eigenvalues and eigenvectors of a small matrix without symmetry.
#include <algorithm>

#include "blas/level1/level1.h"
#include "frame/core.h"
#include "frame/export.h"
#include "lapack/eigen/steps.h"
#include "lapack/norms/rescale.h"
#include "lapack/norms/scaled_norm.h"
#include "lapack/spaced.h"

namespace qbr::lapack::eigen {
namespace {

// NaN if there is one.
double largest_size(int n, matrix a) {
  double size = 0;
  // Nothing compares greater than NaN, so once size is NaN it stays so, and solve then skips the
  // scaling.
  for (int j = 0; j < n; ++j)
    for (int i = 0; i < n; ++i)
      if (const double x = magnitude(a(i, j)); x > size || x != x) size = x;
  return size;
}

double norm(int n, strided<const double> x) {
  return scaled_norm<true, double>(n, x);
}

// Turns (x, y) into (r, 0); r has the sign of x if that is the larger one, else it is positive.
rotation turn_to_real(double x, double y) {
  if (y == 0) return {1, 0};
  if (x == 0) return {0, 1};
  const double length = root(fma(x, x, y * y)), c = x / length, s = y / length;
  // (-4, 3) gives c = -0.8 and s = 0.6; negated, they yield r = 0.8 * -4 - 0.6 * 3 = -5, while (3,
  // -4) keeps its pair and yields 5.
  return magnitude(x) >= magnitude(y) && c < 0 ? rotation{-c, -s} : rotation{c, s};
}

// Gives each vector the length 1, and a complex one a real number as its largest element.
void normalize(int n, const double* wi, matrix v) {
  for (int j = 0; j < n; ++j) {
    const strided<double> re = v.column(0, j);
    // A negative wi needs no step: its column is the imaginary part, which was handled together
    // with the column before.
    if (wi[j] == 0) {
      scal<double>(n, 1 / norm(n, re), re);
    } else if (wi[j] > 0) {
      const strided<double> im = v.column(0, j + 1);
      const double factor = 1 / hypotenuse(norm(n, re), norm(n, im));
      scal<double>(n, factor, re);
      scal<double>(n, factor, im);
      int largest = 0;
      double most = 0;
      for (int i = 0; i < n; ++i)
        if (const double square = fma(re[i], re[i], im[i] * im[i]); square > most) largest = i, most = square;
      // The same rotation for all elements multiplies the vector by a complex number of size 1, so
      // it remains an eigenvector of length 1.
      turn_to_real(re[largest], im[largest]).apply(n, re, im);
      // Rounding may have left a tiny rest here.
      im[largest] = 0;
    }
  }
}

// Returns info. A matrix of vectors that nobody wants has no elements.
int solve(int n, matrix a, double* wr, double* wi, matrix left, matrix right, double* work) {
  const spaced<double> with_a(n, n, a.first, a.ld), with_left(n, n, left.first, left.ld),
      with_right(n, n, right.first, right.ld);
  constexpr double low = 0x1p-459, high = 0x1p459;
  const double size = largest_size(n, a), target = size > high ? high : low;
  // Zero and NaN fail both tests, so such a matrix stays unscaled.
  const bool scaled = size > high || (size > 0 && size < low);
  if (scaled) rescale(size, target, n, n, a.first, a.ld);

  // The reduction needs 3 * n elements in all. The eigenvector steps take 3 * n from work + n on,
  // over tau, which form_q has finished with; record must survive until undo_balance.
  double *record = work, *tau = work + n, *rest = work + 2 * n;
  const range b = balance(n, a, record);
  reduce_to_hessenberg(n, b, a, tau, rest);
  const matrix q = left.first ? left : right;
  if (q.first) form_q(n, b, a, tau, q);
  const int unfound = find_eigenvalues(n, b, a, wr, wi, q);
  // Both sides start from the same q, so the copy must precede left_eigenvectors, which overwrites
  // left.
  if (left.first && right.first)
    for (int j = 0; j < n; ++j) std::copy_n(&left(0, j), n, &right(0, j));

  if (!unfound) {
    if (right.first) {
      right_eigenvectors(n, a, right, work + n);
      undo_balance(side::right, n, b, record, right);
      // Undoing the balance changes the lengths, so this comes last.
      normalize(n, wi, right);
    }
    if (left.first) {
      left_eigenvectors(n, a, left, work + n);
      undo_balance(side::left, n, b, record, left);
      normalize(n, wi, left);
    }
  }
  if (scaled)
    for (double* w : {wr, wi}) {
      // Only eigenvalues that were found go back to the old scale: with n = 6, b from 1 to 5 and
      // unfound = 3 these are w[3] to w[5], then w[0]. Eigenvectors don't depend on the scale.
      rescale(target, size, n - unfound, 1, w + unfound, n);
      if (unfound) rescale(target, size, b.first, 1, w, n);
    }
  return unfound;
}

}  // namespace
}  // namespace qbr::lapack::eigen

QBR_EXPORT void qbr_lapack_ps_avx2_dgeev_small(const char* jobvl, const char* jobvr, const int* n, double* a,
                                               const int* lda, double* wr, double* wi, double* vl, const int* ldvl,
                                               double* vr, const int* ldvr, double* work, const int* lwork, int* info) {
  using namespace qbr;
  const bool left = is_letter(jobvl, 'V'), right = is_letter(jobvr, 'V');
  const int needed = (left || right ? 4 : 3) * *n;
  *info = 0;
  // A query with -1 also lands here, since needed is at least 0 for a valid n.
  if (*lwork < needed) {
    *work = needed;
    if (*lwork == -1) return;
    // Counted from 1, lwork is the 13th argument.
    const int position = 13;
    *info = -position;
    core::xerbla("DGEEV", &position, 5);
    return;
  }
  if (*n == 0) return;
  using lapack::eigen::matrix;
  *info = lapack::eigen::solve(*n, {a, *lda}, wr, wi, left ? matrix{vl, *ldvl} : matrix{},
                               right ? matrix{vr, *ldvr} : matrix{}, work);
}
