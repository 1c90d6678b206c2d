// What this folder exports, by element type: factorizations<double>::lu(...). The arrays are described in
// blas/compact/pack.h; `info` is always 0.
#pragma once

#include "blas/compact/exports.h"

namespace qbr::compact {

// Left without a definition, so an element type that the list below does not cover fails to
// compile where it is used.
template <class T>
struct factorizations;

// Declares four functions for one prefix and element type, and a specialization whose members
// point to them. `auto` takes each pointer's type from the declaration, so a signature changed
// here must also change in the .cpp file that defines the function. The two functions with `work`
// first store the size they need in *work; with *lwork == -1 they return there and leave `ap` as
// it was. `inverse` expects a square matrix that already holds the factors in the form `lu` leaves
// them.
#define QBR_DECLARE_COMPACT_LAPACK(p, T)                                                                          \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrfnp_compact_ps(const int* layout, const int* m, const int* n,       \
                                                             real_of<T>* ap, const int* ldap, int* info,          \
                                                             const int* format, const int* nm);                   \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrinp_compact_ps(const int* layout, const int* n, real_of<T>* ap,     \
                                                             const int* ldap, real_of<T>* work, const int* lwork, \
                                                             int* info, const int* format, const int* nm);        \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##potrf_compact_ps(const int* layout, const int* uplo, const int* n,      \
                                                           real_of<T>* ap, const int* ldap, int* info,            \
                                                           const int* format, const int* nm);                     \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##geqrf_compact_ps(                                                       \
      const int* layout, const int* m, const int* n, real_of<T>* ap, const int* ldap, real_of<T>* tau,            \
      real_of<T>* work, const int* lwork, int* info, const int* format, const int* nm);                           \
  template <>                                                                                                     \
  struct factorizations<T> {                                                                                      \
    static constexpr auto lu = qbr_lapack_ps_avx2_##p##getrfnp_compact_ps;                                        \
    static constexpr auto cholesky = qbr_lapack_ps_avx2_##p##potrf_compact_ps;                                    \
    static constexpr auto qr = qbr_lapack_ps_avx2_##p##geqrf_compact_ps;                                          \
    static constexpr auto inverse = qbr_lapack_ps_avx2_##p##getrinp_compact_ps;                                   \
  };
// Expanded inside the namespace because an explicit specialization has to be declared in a
// namespace that encloses its template.
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_COMPACT_LAPACK)
#undef QBR_DECLARE_COMPACT_LAPACK

}  // namespace qbr::compact
