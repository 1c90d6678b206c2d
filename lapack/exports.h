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

// Without exchanges. info is 0 when the caller has cleared it.
#define QBR_DECLARE_UNPIVOTED_LU(p, T) \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrfnp_small(const int* m, const int* n, T* a, const int* lda, int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_UNPIVOTED_LU)

// With exchanges of rows and columns. info is the number of the last pivot that was replaced because it was too small.
#define QBR_DECLARE_COMPLETE_LU(p, T) \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getc2(const int* n, T* a, const int* lda, int* ipiv, int* jpiv, int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_COMPLETE_LU)

// The inverse from the factor of getrf_small or getrfnp_small. info is the number of the first zero on U's diagonal, or
// 0; lwork of -1 asks for the size of work, which every call stores in work(1).
#define QBR_DECLARE_INVERSE(p, T)                                                                                      \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getri_small(const int* n, T* a, const int* lda, const int* ipiv, T* work,    \
                                                      const int* lwork, int* info);                                    \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrinp_small(const int* n, T* a, const int* lda, T* work, const int* lwork, \
                                                        int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_INVERSE)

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

// A = Q * R. R replaces the upper triangle of A, and below it the reflectors H = I - tau * v * v^H, whose product is Q,
// keep their vectors v without the leading ones. lwork of -1 asks for the size of work, which also every other call
// stores in work(1). info is 0.
#define QBR_DECLARE_QR(p, T)                                                                                    \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##geqrf_small(const int* m, const int* n, T* a, const int* lda, T* tau, \
                                                      T* work, const int* lwork, int* info);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_QR)

// B := alpha * A + beta * B in one triangle of m by n matrices, also with beta zero. In lacpy3 B has only this
// triangle, column after column. Letters other than U and L name none.
#define QBR_DECLARE_SCALED_TRIANGLE(p, T)                                                                              \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lacpy2(const char* uplo, const int* m, const int* n, const T* a,             \
                                                 const int* lda, const T* alpha, T* b, const int* ldb, const T* beta); \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lacpy3(const char* uplo, const int* m, const int* n, const T* a,             \
                                                 const int* lda, const T* alpha, T* b, const T* beta);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_SCALED_TRIANGLE)

// A += alpha * x * transposed x, A a packed symmetric matrix. Letters other than U name the lower triangle.
QBR_EXPORT void qbr_lapack_ps_avx2_cspr(const char* uplo, const int* n, const qbr::complex<float>* alpha,
                                        const qbr::complex<float>* x, const int* incx, qbr::complex<float>* a);

// A = U * S * V^H for the square of order min(m, n) in the corner of A, whose diagonal becomes s, the largest first.
// With 'Y' u gets the first ncu columns of U, and vt the first nrvt rows of V^H; with 'N' nothing happens to them; with
// any other letter they take the products u * U and V^H * vt. work, lwork and rwork are not used, and info is 0.
#define QBR_DECLARE_SVD(p, T, ...)                                                                                 \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##gesvd_square_small(                                                      \
      const char* jobu, const char* jobvt, const int* m, const int* n, T* a, const int* lda, ::qbr::real_of<T>* s, \
      const int* ncu, T* u, const int* ldu, const int* nrvt, T* vt, const int* ldvt, T* work, const int* lwork,    \
      __VA_ARGS__ int* info);
#define QBR_DECLARE_REAL_SVD(p, T) QBR_DECLARE_SVD(p, T, )
#define QBR_DECLARE_COMPLEX_SVD(p, T) QBR_DECLARE_SVD(p, T, ::qbr::real_of<T>* rwork, )
QBR_FOR_EACH_REAL(QBR_DECLARE_REAL_SVD)
QBR_FOR_EACH_COMPLEX(QBR_DECLARE_COMPLEX_SVD)

// Eigenvalues wr + i*wi of a matrix without symmetry, and with 'V' its left or right eigenvectors, of length 1: a
// column for a real one; for a pair, first the one with the positive wi, the real and the imaginary part of the first's
// vector. info is 0, or the number of eigenvalues up to the last one that was not found; lwork of -1 asks for the size
// of work.
QBR_EXPORT void qbr_lapack_ps_avx2_dgeev_small(const char* jobvl, const char* jobvr, const int* n, double* a,
                                               const int* lda, double* wr, double* wi, double* vl, const int* ldvl,
                                               double* vr, const int* ldvr, double* work, const int* lwork, int* info);

namespace qbr::lapack {

template <class T>
struct dense;
#define QBR_DENSE_FAMILY(p)                                                              \
  static constexpr auto getrfnp_small = qbr_lapack_ps_avx2_##p##getrfnp_small;           \
  static constexpr auto getc2 = qbr_lapack_ps_avx2_##p##getc2;                           \
  static constexpr auto getri_small = qbr_lapack_ps_avx2_##p##getri_small;               \
  static constexpr auto getrinp_small = qbr_lapack_ps_avx2_##p##getrinp_small;           \
  static constexpr auto getrf_small = qbr_lapack_ps_avx2_##p##getrf_small;               \
  static constexpr auto getrs_small = qbr_lapack_ps_avx2_##p##getrs_small;               \
  static constexpr auto geqrf_small = qbr_lapack_ps_avx2_##p##geqrf_small;               \
  static constexpr auto gesvd_square_small = qbr_lapack_ps_avx2_##p##gesvd_square_small; \
  static constexpr auto potrf_small = qbr_lapack_ps_avx2_##p##potrf_small;               \
  static constexpr auto potrf_l_small = qbr_lapack_ps_avx2_##p##potrf_l_small;           \
  static constexpr auto potrf_u_small = qbr_lapack_ps_avx2_##p##potrf_u_small;           \
  static constexpr auto lacpy2 = qbr_lapack_ps_avx2_##p##lacpy2;                         \
  static constexpr auto lacpy3 = qbr_lapack_ps_avx2_##p##lacpy3;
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
