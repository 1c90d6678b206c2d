// Solves with A = L * D * L^H or A = U^H * D * U; D is real, and e lies beside the ones of L's or U's diagonal.
#include "frame/core/blas.h"
#include "frame/export.h"
#include "lapack/arithmetic.h"
#include "lapack/tridiagonal/columns.h"

namespace qbr::lapack {
namespace {

// factor * x - y, rounded once.
template <class V>
QBR_INLINE V scaled_difference(real_of<scalar_of<V>> factor, V x, V y) {
  // The factor is real, so one fused step scales the real and imaginary parts alike.
  if constexpr (is_complex<scalar_of<V>>) return {fma(factor, x.parts, -y.parts)};
  else return fma(factor, x, -y);
}

// Goes forward with one unit factor, then back with D and the other one in a single pass. With d =
// (2, 4), e = (0.5) and b = (2, 5), row 1 becomes 5 - 0.5 * 2 = 4; then x1 = 4 / 4 = 1 and x0 = 2
// / 2 - 0.5 * 1 = 0.5.
template <bool Upper, class T, class Columns>
void solve_columns(int n, const real_of<T>* d, const T* e, Columns b, const real_of<T>* reciprocals) {
  constexpr int lanes = Columns::count;
  auto divided = [&](int i) {
    // Wider groups come only with reciprocals, so just a single column has to test for null.
    if constexpr (lanes > 1) return reciprocals[i] * b[i];
    else if (reciprocals) return reciprocals[i] * b[i];
    else if constexpr (is_complex<T>) return T{b[i].re / d[i], b[i].im / d[i]};
    else return b[i] / d[i];
  };
  auto x = b[0];
  for (int i = 1; i < n; ++i)
    b.set(i, x = subtract_product(broadcast<lanes>(Upper ? conj(e[i - 1]) : e[i - 1]), x, b[i]));
  // The forward sweep leaves the rows undivided; the last one has no later row to subtract.
  b.set(n - 1, x = divided(n - 1));
  for (int i = n - 2; i >= 0; --i) {
    // The conjugate changes sides against the first sweep, as one unit factor is the conjugate
    // transpose of the other.
    auto factor = broadcast<lanes>(Upper ? e[i] : conj(e[i]));
    // Complex columns that are left over from the groups round once more than those.
    if constexpr (lanes == 1 && is_complex<T>) x = subtract_product(factor, x, divided(i));
    else if (lanes == 1 && !reciprocals) x = subtract_product(factor, x, divided(i));
    else x = scaled_difference(reciprocals[i], b[i], product(factor, x));
    b.set(i, x);
  }
}

template <bool Upper, class T>
void solve(int n, int nrhs, const real_of<T>* d, const T* e, T* b, int ldb) {
  // A single row has no e, and its elements lie ldb apart.
  if (n == 1) return core::scale(nrhs, 1 / d[0], b, ldb);
  if (n <= 0 || nrhs <= 0) return;
  solve_with_reciprocals(
      n, nrhs, b, ldb, [&](int i) { return 1 / d[i]; },
      [&](auto columns, const real_of<T>* reciprocals) { solve_columns<Upper>(n, d, e, columns, reciprocals); });
}

}  // namespace
}  // namespace qbr::lapack

// For real elements both forms use e alike, so there is no iuplo.
#define EXPORT_REAL(p, T)                                                                                    \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##ptts2(const int* n, const int* nrhs, const T* d, const T* e, T* b, \
                                                const int* ldb) {                                            \
    qbr::lapack::solve<false>(*n, *nrhs, d, e, b, *ldb);                                                     \
  }
#define EXPORT_COMPLEX(p, T)                                                                                    \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##ptts2(const int* iuplo, const int* n, const int* nrhs,                \
                                                const ::qbr::real_of<T>* d, const T* e, T* b, const int* ldb) { \
    (*iuplo == 1 ? qbr::lapack::solve<true, T> : qbr::lapack::solve<false, T>)(*n, *nrhs, d, e, b, *ldb);       \
  }
QBR_FOR_EACH_REAL(EXPORT_REAL)
QBR_FOR_EACH_COMPLEX(EXPORT_COMPLEX)
