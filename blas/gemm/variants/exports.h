// Products for special operands, as callers reach them.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

namespace qbr::gemm {

// Complex products by three real ones.
template <class T>
struct gemm3m_exports;

// Declares a routine and its entry in gemm3m_exports together, so that templates can find the
// routine by element type: gemm3m_exports<T>::multiply. p is pasted into the symbol and T gives
// the argument types, so the two have to match. The declaration must come first, since the entry
// takes its address. The general template has no body, and a type without an entry therefore fails
// to compile.
#define QBR_DECLARE_GEMM3M(p, T)                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemm3m(const char* transa, const char* transb, const int* m, const int* n,   \
                                             const int* k, const T* alpha, const T* a, const int* lda, const T* b, \
                                             const int* ldb, const T* beta, T* c, const int* ldc);                 \
  template <>                                                                                                      \
  struct gemm3m_exports<T> {                                                                                       \
    static constexpr auto multiply = qbr_blas_avx2_x##p##gemm3m;                                                   \
  };
// gemm3m.cpp walks the same list to define these routines, but writes their signature out again. A
// change to the arguments has to be made in both places.
QBR_FOR_EACH_COMPLEX(QBR_DECLARE_GEMM3M)
#undef QBR_DECLARE_GEMM3M

// Matrices in bfloat16 with single-precision results, and in half precision throughout. The places without a name are
// those of offsets in the integer products.
QBR_EXPORT void qbr_blas_avx2_xgemm_bf16bf16f32(const char* transa, const char* transb, const char*, const int* m,
                                                const int* n, const int* k, const float* alpha, const uint16_t* a,
                                                const int* lda, const uint16_t*, const uint16_t* b, const int* ldb,
                                                const uint16_t*, const float* beta, float* c, const int* ldc);
// The uint16_t arrays carry bit patterns, not integers. A bfloat16 is the upper half of a float,
// so 1.0 is 0x3F80, and a plain conversion of that to float would give 16256. Only A and x have
// this form; alpha, beta and y are ordinary floats.
QBR_EXPORT void qbr_blas_avx2_xgemv_bf16bf16f32(const char* trans, const int* m, const int* n, const float* alpha,
                                                const uint16_t* a, const int* lda, const uint16_t* x, const int* incx,
                                                const float* beta, float* y, const int* incy);
// Here alpha and beta are half-precision patterns too, unlike the float factors of the bfloat16
// routines. A caller with a float factor has to convert it first: 1.0 is passed as 0x3C00, while
// the integer 1 would mean the smallest subnormal, 2 to the power of -24. There are no places for
// offsets, so the argument list differs from that of the bfloat16 product as well.
QBR_EXPORT void qbr_blas_avx2_xhgemm(const char* transa, const char* transb, const int* m, const int* n, const int* k,
                                     const uint16_t* alpha, const uint16_t* a, const int* lda, const uint16_t* b,
                                     const int* ldb, const uint16_t* beta, uint16_t* c, const int* ldc);
// The compiler cannot tell the two 16-bit formats apart, as both travel as uint16_t. The pattern
// 0x3F80 is 1.0 in bfloat16 but 1.875 in half precision, so data given to the wrong family yields
// wrong numbers without any error.
QBR_EXPORT void qbr_blas_avx2_xhgemv(const char* trans, const int* m, const int* n, const uint16_t* alpha,
                                     const uint16_t* a, const int* lda, const uint16_t* x, const int* incx,
                                     const uint16_t* beta, uint16_t* y, const int* incy);

// C := alpha * (op(A) + ao) * (op(B) + bo) + beta * C + oc, rounded and kept within 32 bits. offsetc says whether oc
// has a number for each column (R), each row (C) or all (F).
QBR_EXPORT void qbr_blas_avx2_xgemm_s16s16s32(const char* transa, const char* transb, const char* offsetc, const int* m,
                                              const int* n, const int* k, const float* alpha, const int16_t* a,
                                              const int* lda, const int16_t* ao, const int16_t* b, const int* ldb,
                                              const int16_t* bo, const float* beta, int32_t* c, const int* ldc,
                                              const int32_t* oc);
// The same formula with signed bytes in A and unsigned ones in B. The offset of B is signed
// nevertheless, and offsets are added, so a zero point of 128 is passed as -128. For single
// elements a = 3, ao = 1, b = 200 and bo = -128 the product is 4 * 72 = 288; with alpha = 0.5,
// beta = 0 and oc = 10 the result is 154.
QBR_EXPORT void qbr_blas_avx2_xgemm_s8u8s32(const char* transa, const char* transb, const char* offsetc, const int* m,
                                            const int* n, const int* k, const float* alpha, const int8_t* a,
                                            const int* lda, const int8_t* ao, const uint8_t* b, const int* ldb,
                                            const int8_t* bo, const float* beta, int32_t* c, const int* ldc,
                                            const int32_t* oc);
// y := alpha * transposed A * x + beta * y with a k x m matrix of bytes. One of A and x is unsigned.
QBR_EXPORT void qbr_blas_avx2_xgemv_s8u8s32(const void*, const void*, const int* m, const int* k, const float* alpha,
                                            const uint8_t* a, const int* lda, const void*, const uint8_t* x,
                                            const void*, const void*, const float* beta, int32_t* y, const int* incy,
                                            const void*, int a_is_unsigned);

// Products of a real A with complex operands, and the routines with which the core library spreads them over threads.
template <class T>
struct real_complex_exports;

// A real A does not mix the two parts of a complex operand: 2 * (3 + 4i) is 6 + 8i, two real
// products. Hence the routines that split a matrix and merge it again; re and im share one ld
// there, apart from ldc. free_buffers takes only `base`, so whoever calls get_buffers has to keep
// that pointer besides the four areas. Notes inside the macro must be in the old C style, because
// a line comment would run on over the backslashes and swallow the rest.
#define QBR_DECLARE_REAL_COMPLEX(q, T)                                                                               \
  QBR_EXPORT void qbr_blas_avx2_x##q##gemm(const char* transa, const char* transb, const int* m, const int* n,       \
                                           const int* k, const T* alpha, const real_of<T>* a, const int* lda,        \
                                           const T* b, const int* ldb, const T* beta, T* c, const int* ldc);         \
  QBR_EXPORT void qbr_blas_avx2_##q##gemv(const char* trans, const int* m, const int* n, const T* alpha,             \
                                          const real_of<T>* a, const int* lda, const T* x, const int* incx,          \
                                          const T* beta, T* y, const int* incy);                                     \
  QBR_EXPORT void qbr_blas_avx2_##q##gemm_mscale(const int* m, const int* n, const T* factor, T* c, const int* ldc); \
  /* A complex matrix as two real ones, and back */                                                                  \
  QBR_EXPORT void qbr_blas_avx2_##q##gemm_copyc_fwd(const int* m, const int* n, const T* c, const int* ldc,          \
                                                    real_of<T>* re, real_of<T>* im, const int* ld);                  \
  QBR_EXPORT void qbr_blas_avx2_##q##gemm_copyc_bwd(const int* m, const int* n, T* c, const int* ldc,                \
                                                    const real_of<T>* re, const real_of<T>* im, const int* ld);      \
  QBR_EXPORT void qbr_blas_avx2_##q##gemm_getbufs(const void*, const void*, const void*, void** base, char** area1,  \
                                                  char** area2, char** area3, char** area4);                         \
  QBR_EXPORT void qbr_blas_avx2_##q##gemm_freebufs(void* base);                                                      \
  template <>                                                                                                        \
  struct real_complex_exports<T> {                                                                                   \
    static constexpr auto gemm = qbr_blas_avx2_x##q##gemm;                                                           \
    static constexpr auto gemv = qbr_blas_avx2_##q##gemv;                                                            \
    static constexpr auto scale = qbr_blas_avx2_##q##gemm_mscale;                                                    \
    static constexpr auto split = qbr_blas_avx2_##q##gemm_copyc_fwd;                                                 \
    static constexpr auto merge = qbr_blas_avx2_##q##gemm_copyc_bwd;                                                 \
    static constexpr auto get_buffers = qbr_blas_avx2_##q##gemm_getbufs;                                             \
    static constexpr auto free_buffers = qbr_blas_avx2_##q##gemm_freebufs;                                           \
  };
// The letters name the real type of A and then the complex type of the rest: float with
// complex<float>, double with complex<double>. The copy of B declared below exists here for dz
// alone, so it stands outside the macro, has no entry in real_complex_exports and is called by its
// own name.
QBR_DECLARE_REAL_COMPLEX(sc, complex<float>)
QBR_DECLARE_REAL_COMPLEX(dz, complex<double>)
#undef QBR_DECLARE_REAL_COMPLEX
QBR_EXPORT void qbr_blas_avx2_dzgemm_copyb(const char* trans, const int* rows, const int* columns,
                                           const complex<double>* b, const int* ldb, double* re, double* im,
                                           const int* ld, const complex<double>* alpha);

}  // namespace qbr::gemm
