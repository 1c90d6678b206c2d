#include "core/lapack.h"

#include <utility>

#include "core/kernels.h"

#define KERNEL(routine, name)                                \
  static constinit decltype(qbr::kernel_like(routine)) run { \
    qbr::kernels, "qbr_lapack_ps_avx2_" name                 \
  }

#define LAPACK(p, T)                                                                                                  \
  void qbr_lapack_##p##getrf(const int* m, const int* n, T* a, const int* lda, int* ipiv, int* info) {                \
    KERNEL(qbr_lapack_##p##getrf, #p "getrf_small");                                                                  \
    run(m, n, a, lda, ipiv, info);                                                                                    \
  }                                                                                                                   \
  void qbr_lapack_##p##getrs(const char* trans, const int* n, const int* nrhs, const T* a, const int* lda,            \
                             const int* ipiv, T* b, const int* ldb, int* info) {                                      \
    KERNEL(qbr_lapack_##p##getrs, #p "getrs_small");                                                                  \
    run(trans, n, nrhs, a, lda, ipiv, b, ldb, info);                                                                  \
  }                                                                                                                   \
  void qbr_lapack_##p##dttrsb(const char* trans, const int* n, const int* nrhs, const T* dl, const T* d, const T* du, \
                              T* b, const int* ldb, int* info) {                                                      \
    KERNEL(qbr_lapack_##p##dttrsb, "x" #p "dttrsb");                                                                  \
    /* For a transposed system the kernel takes dl and du in each other's place. */                                   \
    if (!qbr::is_letter(trans, 'N')) std::swap(dl, du);                                                               \
    run(trans, n, nrhs, dl, d, du, b, ldb, info);                                                                     \
  }
QBR_FOR_EACH_ELEMENT(LAPACK)
