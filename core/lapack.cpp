/*
 * Checks the arguments of the public LU and tridiagonal routines, then passes them on to a kernel
 * or to a template that gets the kernel as its parameter. Each routine writes info first: if that
 * is not 0 the call ends there, before the matrices are touched. From the size of the problem
 * choose picks the way; a kernel not yet found takes the template's, however small the problem.
 * Only dttrfb goes straight to its kernel at any size.
 */
#include <utility>

#include "core/arguments.h"
#include "core/kernels.h"
#include "core/shared_factors.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"

using namespace qbr::arguments;
using namespace qbr::blocks;

// Takes the kernel's type from the signature of a routine, which is not called for it. The object
// must be static, since choose and the templates take it by reference as a template argument.
#define KERNEL(run, routine, name)                           \
  static constinit decltype(qbr::kernel_like(routine)) run { \
    qbr::kernels, "qbr_lapack_ps_avx2_" name                 \
  }

// Numbers in the checks are the 1-based places of arguments, so they must follow the parameter
// list: in getrs ldb comes eighth, and a bad one gives info = -8. dttrsb swaps its own copies of
// the pointers, so the caller's stay as they were, and does so before choose, so that both ways
// get them in the same order.
#define LAPACK(p, T)                                                                                                  \
  QBR_JUMP void qbr_lapack_##p##getrf(const int* m, const int* n, T* a, const int* lda, int* ipiv, int* info) {       \
    KERNEL(run, qbr_lapack_##p##getrf, #p "getrf_small");                                                             \
    KERNEL(follow, qbr_lapack_ps_avx2_##p##getrf_follow, #p "getrf_follow");                                          \
    *info = -illegal(#p "getrf", size(1, m), size(2, n), rows(4, lda, *m));                                           \
    if (*info == 0) choose<run, factor<run, follow, T>>(least_to_factor <= *m * *n)(m, n, a, lda, ipiv, info);        \
  }                                                                                                                   \
  QBR_JUMP void qbr_lapack_##p##getrs(const char* trans, const int* n, const int* nrhs, const T* a, const int* lda,   \
                                      const int* ipiv, T* b, const int* ldb, int* info) {                             \
    KERNEL(run, qbr_lapack_##p##getrs, #p "getrs_small");                                                             \
    *info =                                                                                                           \
        -illegal(#p "getrs", letter(1, trans, "NTC"), size(2, n), size(3, nrhs), rows(5, lda, *n), rows(8, ldb, *n)); \
    if (*info == 0)                                                                                                   \
      choose<run, solve<run, T>>(least_to_solve <= *n * *nrhs)(trans, n, nrhs, a, lda, ipiv, b, ldb, info);           \
  }                                                                                                                   \
  QBR_JUMP void qbr_lapack_##p##dttrfb(const int* n, T* dl, T* d, const T* du, int* info) {                           \
    KERNEL(run, qbr_lapack_##p##dttrfb, #p "dttrfb");                                                                 \
    *info = -illegal(#p "dttrfb", size(1, n));                                                                        \
    if (*info == 0) run(n, dl, d, du, info);                                                                          \
  }                                                                                                                   \
  QBR_JUMP void qbr_lapack_##p##dttrsb(const char* trans, const int* n, const int* nrhs, const T* dl, const T* d,     \
                                       const T* du, T* b, const int* ldb, int* info) {                                \
    KERNEL(run, qbr_lapack_##p##dttrsb, "x" #p "dttrsb");                                                             \
    *info = -illegal(#p "dttrsb", letter(1, trans, "NTC"), size(2, n), size(3, nrhs), rows(8, ldb, *n));              \
    if (*info != 0) return;                                                                                           \
    /* For a transposed system the kernel takes dl and du in each other's place. */                                   \
    if (!qbr::is_letter(trans, 'N')) std::swap(dl, du);                                                               \
    choose<run, solve_tridiagonal<run, T>>(least_to_solve <= *n * *nrhs)(trans, n, nrhs, dl, d, du, b, ldb, info);    \
  }
// The prefix p goes into both the public name and the kernel's, so the two always match.
QBR_FOR_EACH_ELEMENT(LAPACK)
