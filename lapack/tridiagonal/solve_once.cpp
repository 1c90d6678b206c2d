// A general tridiagonal system, factored and solved in one go with exchanges of adjacent rows.
#include <utility>

#include "frame/export.h"
#include "lapack/spaced.h"
#include "lapack/tridiagonal/upper_band.h"

namespace qbr::lapack {
namespace {

// Returns 0, or the 1-based row of a pivot that is zero; the rows before it are eliminated then, and b is not solved.
template <class T>
int solve(int n, int nrhs, T* dl, T* d, T* du, T* b, int ldb) {
  if (n <= 0) return 0;
  const spaced<T> with_b(n, nrhs, b, ldb);
  for (int i = 0; i < n - 1; ++i) {
    T pivot = d[i], below = dl[i];
    const bool exchanged = !(magnitude(pivot) >= magnitude(below));  // also with a NaN in either
    if (!exchanged && pivot == 0) return i + 1;
    if (exchanged) std::swap(pivot, below), std::swap(du[i], d[i + 1]);
    const T factor = below / pivot;
    d[i] = pivot;
    d[i + 1] = fnma(factor, du[i], d[i + 1]);
    if (i < n - 2) {
      dl[i] = exchanged ? du[i + 1] : 0;
      if (exchanged) du[i + 1] = -(factor * dl[i]);
    }
    for (int j = 0; j < nrhs; ++j) {
      T *x = b + i + j * ldb, *y = x + 1;
      if (exchanged) std::swap(*x, *y);
      *y = fnma(factor, *x, *y);
    }
  }
  if (d[n - 1] == 0) return n;
  for_column_groups(nrhs, b, ldb, [&](auto columns) {
    constexpr int lanes = columns.count;
    auto element = [](T x) { return broadcast<lanes>(x); };
    solve_upper_band<T>(n, {du, 1}, {dl, 1}, columns, element, [&](int i, auto x) { return x / element(d[i]); });
  });
  return 0;
}

}  // namespace
}  // namespace qbr::lapack

#define EXPORT_GTSV(p, T)                                                                                     \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##gtsv_small(const int* n, const int* nrhs, T* dl, T* d, T* du, T* b, \
                                                     const int* ldb, int* info) {                             \
    *info = qbr::lapack::solve(*n, *nrhs, dl, d, du, b, *ldb);                                                \
  }
QBR_FOR_EACH_REAL(EXPORT_GTSV)
