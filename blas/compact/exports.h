// What this folder exports, by element type: exports<double>::gemm(...). The layout is described in pack.h.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

namespace qbr::compact {

// How callers name their options.
constexpr int row_major = 101, column_major = 102;
// For real elements gemm treats the two transposed values alike, and it reads a value it does not
// know as not transposed. pack.h defines these constants too, in the same namespace, so a source
// file can include only one of the two headers and a changed value belongs in both.
constexpr int not_transposed = 111, transposed = 112, conjugate_transposed = 113;
constexpr int upper = 121, lower = 122;
constexpr int non_unit = 131, unit = 132;
constexpr int left = 141, right = 142;
// These must stay consecutive: pack_width shifts 16 bytes by format - format_128, so 183 gives 16
// << 2 = 64 bytes, which is 8 doubles or 16 floats.
constexpr int format_128 = 181, format_256 = 182, format_512 = 183;

// Left undefined, so that an element type without a specialization below fails to compile.
template <class T>
struct exports;

// The signatures repeat those in convert.cpp and gemm.cpp and have to change with them. Packs are
// passed as real numbers even for complex T, because real and imaginary parts lie apart in them.
// nm counts matrices: with 10 of double in format_256, pack fills two packs of 4 and completes a
// third with identities, while gemm given 10 works on 10 / 4 = 2 packs.
#define QBR_DECLARE_COMPACT(p, T)                                                                                      \
  QBR_EXPORT void qbr_blas_avx2_x##p##gepack_compact(int layout, int rows, int columns, const T* const* a, int lda,    \
                                                     real_of<T>* ap, int ldap, int format, int nm);                    \
  QBR_EXPORT void qbr_blas_avx2_x##p##geunpack_compact(int layout, int rows, int columns, T* const* a, int lda,        \
                                                       const real_of<T>* ap, int ldap, int format, int nm);            \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemm_compact(int layout, int transa, int transb, int m, int n, int k, T alpha,   \
                                                   const real_of<T>* a, int lda, const real_of<T>* b, int ldb, T beta, \
                                                   real_of<T>* c, int ldc, int format, int nm);                        \
  QBR_EXPORT void qbr_blas_avx2_x##p##trsm_compact(int layout, int side, int uplo, int transa, int diag, int m, int n, \
                                                   T alpha, const real_of<T>* a, int lda, real_of<T>* b, int ldb,      \
                                                   int format, int nm);                                                \
  template <>                                                                                                          \
  struct exports<T> {                                                                                                  \
    static constexpr auto pack = qbr_blas_avx2_x##p##gepack_compact;                                                   \
    static constexpr auto unpack = qbr_blas_avx2_x##p##geunpack_compact;                                               \
    static constexpr auto gemm = qbr_blas_avx2_x##p##gemm_compact;                                                     \
    static constexpr auto trsm = qbr_blas_avx2_x##p##trsm_compact;                                                     \
  };
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_COMPACT)
#undef QBR_DECLARE_COMPACT

}  // namespace qbr::compact
