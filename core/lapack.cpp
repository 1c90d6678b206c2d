#include "core/lapack.h"

#include <utility>

#include "core/kernels.h"

// For a transposed system the kernel takes dl and du in each other's place.
#define DTTRSB(p, T)                                                                                                  \
  void qbr_lapack_##p##dttrsb(const char* trans, const int* n, const int* nrhs, const T* dl, const T* d, const T* du, \
                              T* b, const int* ldb, int* info) {                                                      \
    static constinit qbr::bound_function<decltype(qbr_lapack_##p##dttrsb)> run{qbr::kernels,                          \
                                                                               "qbr_lapack_ps_avx2_x" #p "dttrsb"};   \
    if (!qbr::is_letter(trans, 'N')) std::swap(dl, du);                                                               \
    run(trans, n, nrhs, dl, d, du, b, ldb, info);                                                                     \
  }
QBR_FOR_EACH_ELEMENT(DTTRSB)
