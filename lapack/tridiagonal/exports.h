// Tridiagonal systems as they leave the module; `tridiagonal<T>` names them for an element type.
//
// Every argument goes by address. dl, d and du are the diagonals from the lowest to the highest; b has nrhs columns.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

// Without row exchanges, for matrices that need none: dttrfb factors, xdttrsb solves with the factor, dtsvb does both.
// info is 0 or the 1-based row of a pivot that is zero or NaN.
//
// For a transposed system (trans T or C) xdttrsb takes the factor with dl and du in each other's place. The core
// library's public routine sees to that.
#define QBR_DECLARE_TWO_ENDED(p, T)                                                                              \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##dttrfb(const int* n, T* dl, T* d, const T* du, int* info);             \
  QBR_EXPORT void qbr_lapack_ps_avx2_x##p##dttrsb(const char* trans, const int* n, const int* nrhs, const T* dl, \
                                                  const T* d, const T* du, T* b, const int* ldb, int* info);     \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##dtsvb(const int* n, const int* nrhs, T* dl, T* d, const T* du, T* b,   \
                                                const int* ldb, int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_TWO_ENDED)

// Solves with the factor of a general matrix, made with exchanges of adjacent rows: ipiv(i) is i where there was none.
// itrans is 0 for A, 1 for the transposed, else for the conjugate transposed matrix.
#define QBR_DECLARE_GTTS2(p, T)                                                                                \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##gtts2(const int* itrans, const int* n, const int* nrhs, const T* dl, \
                                                const T* d, const T* du, const T* du2, const int* ipiv, T* b,  \
                                                const int* ldb);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_GTTS2)

// Solves with the factor of a positive definite matrix. iuplo is 1 where e lies above the diagonal.
#define QBR_DECLARE_PTTS2_REAL(p, T)                                                                         \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##ptts2(const int* n, const int* nrhs, const T* d, const T* e, T* b, \
                                                const int* ldb);
#define QBR_DECLARE_PTTS2_COMPLEX(p, T)                                                          \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##ptts2(const int* iuplo, const int* n, const int* nrhs, \
                                                const ::qbr::real_of<T>* d, const T* e, T* b, const int* ldb);
QBR_FOR_EACH_REAL(QBR_DECLARE_PTTS2_REAL)
QBR_FOR_EACH_COMPLEX(QBR_DECLARE_PTTS2_COMPLEX)

// Factors a general matrix and solves in one go. On return d, du and dl hold the three diagonals of U.
#define QBR_DECLARE_GTSV(p, T)                                                                                \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##gtsv_small(const int* n, const int* nrhs, T* dl, T* d, T* du, T* b, \
                                                     const int* ldb, int* info);
QBR_FOR_EACH_REAL(QBR_DECLARE_GTSV)

namespace qbr::lapack {

template <class T>
struct tridiagonal;
#define QBR_TRIDIAGONAL_FAMILY(p)                                 \
  static constexpr auto dttrfb = qbr_lapack_ps_avx2_##p##dttrfb;  \
  static constexpr auto dttrsb = qbr_lapack_ps_avx2_x##p##dttrsb; \
  static constexpr auto dtsvb = qbr_lapack_ps_avx2_##p##dtsvb;    \
  static constexpr auto gtts2 = qbr_lapack_ps_avx2_##p##gtts2;    \
  static constexpr auto ptts2 = qbr_lapack_ps_avx2_##p##ptts2;
#define QBR_REAL_TRIDIAGONAL(p, T)                                         \
  template <>                                                              \
  struct tridiagonal<T> {                                                  \
    QBR_TRIDIAGONAL_FAMILY(p)                                              \
    static constexpr auto gtsv_small = qbr_lapack_ps_avx2_##p##gtsv_small; \
  };
#define QBR_COMPLEX_TRIDIAGONAL(p, T) \
  template <>                         \
  struct tridiagonal<T> {             \
    QBR_TRIDIAGONAL_FAMILY(p)         \
  };
QBR_FOR_EACH_REAL(QBR_REAL_TRIDIAGONAL)
QBR_FOR_EACH_COMPLEX(QBR_COMPLEX_TRIDIAGONAL)

}  // namespace qbr::lapack
