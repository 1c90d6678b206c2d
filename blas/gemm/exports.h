// What this folder exports and nothing inside the module calls, by element type: exports<double>::rank_one(...).
#pragma once

#include "frame/export.h"
#include "simd/element.h"

namespace qbr::gemm {

template <class T>
struct exports;
template <class R>
struct packed_exports;

// A product of depth one: x and y take the places of A and B, with the steps between their elements.
#define QBR_DECLARE_GEMM(p, T)                                                                                    \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemmger(const char* transa, const char* transb, const int* m, const int* n, \
                                              const T* alpha, const T* x, const int* incx, const T* y,            \
                                              const int* incy, const T* beta, T* c, const int* ldc);              \
  template <>                                                                                                     \
  struct exports<T> {                                                                                             \
    static constexpr auto rank_one = qbr_blas_avx2_x##p##gemmger;                                                 \
  };
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_GEMM)
#undef QBR_DECLARE_GEMM

// alpha * op(A) or alpha * op(B), as the identifier says, packed once for many products; and the bytes that takes. Then
// a product with a triangular matrix in packed storage, in place in B.
#define QBR_DECLARE_PACK(p, R)                                                                                         \
  QBR_EXPORT uint32_t qbr_blas_avx2_##p##gemm_pack_get_size(const char* identifier, const int* m, const int* n,        \
                                                            const int* k);                                             \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemm_pack(const char* identifier, const char* trans, const int* m, const int* n, \
                                                const int* k, const R* alpha, const R* from, const int* from_ld,       \
                                                R* to, const int* to_ld);                                              \
  QBR_EXPORT void qbr_blas_avx2_x##p##ptrmm(const char* side, const char* uplo, const char* transa, const char* diag,  \
                                            const int* m, const int* n, const R* alpha, const R* ap, R* b,             \
                                            const int* ldb);                                                           \
  template <>                                                                                                          \
  struct packed_exports<R> {                                                                                           \
    static constexpr auto size = qbr_blas_avx2_##p##gemm_pack_get_size;                                                \
    static constexpr auto trmm = qbr_blas_avx2_x##p##ptrmm;                                                            \
    static constexpr auto pack = qbr_blas_avx2_x##p##gemm_pack;                                                        \
  };
QBR_FOR_EACH_REAL(QBR_DECLARE_PACK)
#undef QBR_DECLARE_PACK

// The same for numbers of 8 and 16 bits, which are copied as they are; half precision alone takes alpha.
#define QBR_DECLARE_SHORT_PACK(name, E)                                                                                \
  QBR_EXPORT uint32_t qbr_blas_avx2_##name##_pack_get_size(const char* identifier, const int* m, const int* n,         \
                                                           const int* k);                                              \
  QBR_EXPORT void qbr_blas_avx2_x##name##_pack(const char* identifier, const char* trans, const int* m, const int* n,  \
                                               const int* k, const E* alpha, const E* from, const int* from_ld, E* to, \
                                               const int* to_ld);
QBR_DECLARE_SHORT_PACK(gemm_bf16bf16f32, uint16_t)
QBR_DECLARE_SHORT_PACK(gemm_s16s16s32, uint16_t)
QBR_DECLARE_SHORT_PACK(gemm_s8u8s32, uint8_t)
QBR_DECLARE_SHORT_PACK(hgemm, uint16_t)
#undef QBR_DECLARE_SHORT_PACK

}  // namespace qbr::gemm
