// Small dense factorizations and solves as they leave the module; `dense<T>` names them for an element type.
//
// Every argument goes by address, matrices by columns.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

// With exchanges of rows: getrf factors, getrs solves with the factor. info is the number of the first zero pivot, or
// 0; in getrs it is 0 or the negative position of a bad argument.
#define QBR_DECLARE_LU(p, T)                                                                                        \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrf_small(const int* m, const int* n, T* a, const int* lda, int* ipiv,  \
                                                      int* info);                                                   \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrs_small(const char* trans, const int* n, const int* nrhs, const T* a, \
                                                      const int* lda, const int* ipiv, T* b, const int* ldb,        \
                                                      int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_LU)

// Cholesky factors of the triangle that uplo names, or of the lower (l) or upper (u) one. info is 0 or the number of
// the first pivot that is not above 0; the two others write it only in this case.
#define QBR_DECLARE_CHOLESKY(p, T)                                                                            \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##potrf_small(const char* uplo, const int* n, T* a, const int* lda,   \
                                                      int* info);                                             \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##potrf_l_small(const char* uplo, const int* n, T* a, const int* lda, \
                                                        int* info);                                           \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##potrf_u_small(const char* uplo, const int* n, T* a, const int* lda, \
                                                        int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_CHOLESKY)

// Factors of a symmetric indefinite matrix with exchanges of rows and columns, from its lower or upper triangle.
// ipiv(k) > 0 is the row that changed places with row k, a block of its own; two equal negative ones belong to a block
// of two rows, whose inner row changed places. info is 0 or the number of the first zero column met.
#define QBR_DECLARE_SYTRF(p, T)                                                                               \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##sytrf_l_small(const char* uplo, const int* n, T* a, const int* lda, \
                                                        int* ipiv, int* info);                                \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##sytrf_u_small(const char* uplo, const int* n, T* a, const int* lda, \
                                                        int* ipiv, int* info);
QBR_FOR_EACH_REAL(QBR_DECLARE_SYTRF)

namespace qbr::lapack {

template <class T>
struct dense;
#define QBR_DENSE_FAMILY(p)                                                    \
  static constexpr auto getrf_small = qbr_lapack_ps_avx2_##p##getrf_small;     \
  static constexpr auto getrs_small = qbr_lapack_ps_avx2_##p##getrs_small;     \
  static constexpr auto potrf_small = qbr_lapack_ps_avx2_##p##potrf_small;     \
  static constexpr auto potrf_l_small = qbr_lapack_ps_avx2_##p##potrf_l_small; \
  static constexpr auto potrf_u_small = qbr_lapack_ps_avx2_##p##potrf_u_small;
#define QBR_REAL_DENSE(p, T)                                                     \
  template <>                                                                    \
  struct dense<T> {                                                              \
    QBR_DENSE_FAMILY(p)                                                          \
    static constexpr auto sytrf_l_small = qbr_lapack_ps_avx2_##p##sytrf_l_small; \
    static constexpr auto sytrf_u_small = qbr_lapack_ps_avx2_##p##sytrf_u_small; \
  };
#define QBR_COMPLEX_DENSE(p, T) \
  template <>                   \
  struct dense<T> {             \
    QBR_DENSE_FAMILY(p)         \
  };
QBR_FOR_EACH_REAL(QBR_REAL_DENSE)
QBR_FOR_EACH_COMPLEX(QBR_COMPLEX_DENSE)

}  // namespace qbr::lapack
