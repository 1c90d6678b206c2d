/*
 * Declares the C entry points that make, run and destroy kernels for one fixed matrix product, and
 * ties those of an element type to a trait, so that templates can reach them by type instead of by
 * name. An object comes from one of the two create functions; its kernel is fetched from it and
 * then called with that same object and the matrices, until destroy ends its life. The multiply
 * function asks for no object: it looks for a kernel by itself.
 */
#pragma once

#include "frame/export.h"
#include "frame/records/jit.h"

namespace qbr::gemm {

// Left without a definition, so that a type outside the list below fails to compile instead of
// finding no function at link time.
template <class T>
struct jit_exports;

// The specialization comes last in the macro because its members hold the addresses of the
// functions declared before it. p is the type's letter within the exported names.
#define QBR_DECLARE_JIT(p, T)                                                                                         \
  /* A transa of O, U or V means N, T or C with matrices by rows. */                                                  \
  QBR_EXPORT int qbr_blas_avx2_qbr_jit_create_##p##gemm(                                                              \
      jit_object<T>** slot, const char* transa, const char* transb, const int* m, const int* n, const int* k,         \
      const T* alpha, const int* lda, const int* ldb, const T* beta, const int* ldc);                                 \
  /* The layout is R or C: by rows or by columns. */                                                                  \
  QBR_EXPORT int qbr_blas_avx2_jit_create_x##p##gemm(                                                                 \
      jit_object<T>** slot, const char* layout, const char* transa, const char* transb, const int* m, const int* n,   \
      const int* k, const T* alpha, const int* lda, const int* ldb, const T* beta, const int* ldc);                   \
  QBR_EXPORT jit_kernel<T> qbr_blas_avx2_qbr_jit_get_##p##gemm_ptr(const jit_object<T>* object);                      \
  /* By columns, with a kernel that is kept for the next product of the same kind. */                                 \
  QBR_EXPORT void qbr_blas_avx2_qbr_##p##gemm_jit(const char* transa, const char* transb, const int* m, const int* n, \
                                                  const int* k, const T* alpha, const T* a, const int* lda,           \
                                                  const T* b, const int* ldb, const T* beta, T* c, const int* ldc);   \
  template <>                                                                                                         \
  struct jit_exports<T> {                                                                                             \
    static constexpr auto create = qbr_blas_avx2_qbr_jit_create_##p##gemm;                                            \
    static constexpr auto create_with_layout = qbr_blas_avx2_jit_create_x##p##gemm;                                   \
    static constexpr auto kernel = qbr_blas_avx2_qbr_jit_get_##p##gemm_ptr;                                           \
    static constexpr auto multiply = qbr_blas_avx2_qbr_##p##gemm_jit;                                                 \
  };
// Destroy stays outside the macro: it takes an object of whichever type as a plain pointer, so one
// function is enough.
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_JIT)
#undef QBR_DECLARE_JIT

QBR_EXPORT int qbr_blas_avx2_qbr_jit_destroy(void* object);

}  // namespace qbr::gemm
