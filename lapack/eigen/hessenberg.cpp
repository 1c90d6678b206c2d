/*
 * Reduces a block to one diagonal below the main one, a reflector per column, and builds the
 * product of the reflectors. The vectors stay below that diagonal and their factors in tau. The
 * second function reads both, so it must run before find_eigenvalues clears elements there.
 */
#include <algorithm>

#include "blas/column_updates.h"
#include "blas/level1/level1.h"
#include "lapack/eigen/steps.h"
#include "lapack/reflectors/reflector.h"

namespace qbr::lapack::eigen {

void reduce_to_hessenberg(int n, range b, matrix a, double* tau, double* work) {
  for (int k = b.first; k < b.last - 1; ++k) {
    const int size = b.last - k - 1;  // of the reflector, which begins in row k + 1
    double* v = &a(k + 1, k);
    tau[k] = make_reflector(*v, size - 1, v + 1);
    if (tau[k] == 0) continue;
    const double below_diagonal = std::exchange(*v, 1);
    // A := A * H
    std::fill(work, work + b.last, 0.0);
    // A balanced matrix has zeros in these columns from row b.last on, so b.last rows are enough.
    add_columns(b.last, size, &a(0, k + 1), a.ld, strided<const double>(v, 1), work,
                [](auto column, auto vj, auto sum) { return fma(vj, column, sum); });
    scal<double>(b.last, -tau[k], strided(work, 1));
    for (int j = 0; j < size; ++j)
      update_each(b.last, strided<const double>(work, 1), a.column(0, k + 1 + j),
                  [vj = v[j]](auto w, auto column) { return fma(vj, w, column); });
    // A := H * A
    apply_reflector(size, n - k - 1, v, tau[k], &a(k + 1, k + 1), a.ld);
    *v = below_diagonal;
  }
}

void form_q(int n, range b, matrix h, const double* tau, matrix q) {
  for (int j = 0; j < n; ++j)
    for (int i = 0; i < n; ++i) q(i, j) = i == j;
  // Reflector k stands in column k of h, and begins in row k + 1.
  for (int k = b.last - 2; k >= b.first; --k) {
    const int size = b.last - k - 1;
    // The later reflectors changed only columns further right, so this one still comes from the
    // identity, and its 1 serves as v[0]. In the end e1 - tau * v replaces v.
    double* v = &q(k + 1, k + 1);
    std::copy_n(&h(k + 2, k), size - 1, v + 1);
    if (tau[k] != 0) apply_reflector(size, size - 1, v, tau[k], v + q.ld, q.ld);
    scal<double>(size - 1, -tau[k], strided(v + 1, 1));
    *v = 1 - tau[k];
  }
}

}  // namespace qbr::lapack::eigen
