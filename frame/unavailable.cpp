// Entries of features that this processor level does not have. They do nothing: programs find them by name.
#include <cstdint>

#include "frame/export.h"

// Defines exported functions with empty bodies, so that a search for their names succeeds. The
// macros below collect names that differ only in a type letter or a kind and paste that part in.
// The functions declare no parameters and write nothing, so whatever a caller wanted filled keeps
// its old contents. Two entries at the end differ: they return a number.
#define DOES_NOTHING(name) \
  QBR_EXPORT void name() {}

// The letter lands in two patterns: s gives qbr_blas_avx2_sgemm_get_kernel, but
// qbr_blas_avx2_xsgemm_par for the last one.
#define GEMM_SETTINGS(p)                                   \
  DOES_NOTHING(qbr_blas_avx2_##p##gemm_get_blks_size)      \
  DOES_NOTHING(qbr_blas_avx2_##p##gemm_get_bufs_size)      \
  DOES_NOTHING(qbr_blas_avx2_##p##gemm_get_kernel)         \
  DOES_NOTHING(qbr_blas_avx2_##p##gemm_get_optimal_kernel) \
  DOES_NOTHING(qbr_blas_avx2_##p##gemm_num_kernels)        \
  DOES_NOTHING(qbr_blas_avx2_##p##gemm_set_blks_size)      \
  DOES_NOTHING(qbr_blas_avx2_##p##gemm_zero_desc)          \
  DOES_NOTHING(qbr_blas_avx2_x##p##gemm_par)
// No semicolon follows, since each use expands to complete function definitions.
GEMM_SETTINGS(s)
GEMM_SETTINGS(d)
GEMM_SETTINGS(c)
GEMM_SETTINGS(z)

#define GEMM_BDZ(p)                                  \
  DOES_NOTHING(qbr_blas_avx2_##p##gemm_blk_info_bdz) \
  DOES_NOTHING(qbr_blas_avx2_x##p##gemm_bdz)
GEMM_BDZ(s)
GEMM_BDZ(c)
GEMM_BDZ(z)

#define LOW_PRECISION_GEMM(kind)                              \
  DOES_NOTHING(qbr_blas_avx2_##kind##_initialize_buffers)     \
  DOES_NOTHING(qbr_blas_avx2_##kind##_initialize_kernel_info) \
  DOES_NOTHING(qbr_blas_avx2_##kind##_map_thread_to_kernel)
LOW_PRECISION_GEMM(gemm_bf16bf16f32)
LOW_PRECISION_GEMM(gemm_s16s16s32)
LOW_PRECISION_GEMM(gemm_s8u8s32)
LOW_PRECISION_GEMM(hgemm)

DOES_NOTHING(qbr_dft_avx2_c1d_parfh_dft)
DOES_NOTHING(qbr_dft_avx2_z1d_parfh_dft)

#define SPARSE_TRIANGULAR_SOLVES(p)                            \
  DOES_NOTHING(qbr_sparse_##p##_sv_bwd_ker0_high_opt_i4_avx2)  \
  DOES_NOTHING(qbr_sparse_##p##_sv_bwd_ker1_high_opt_i4_avx2)  \
  DOES_NOTHING(qbr_sparse_##p##_sv_esb_bwd_ker0_1thr_i4_avx2)  \
  DOES_NOTHING(qbr_sparse_##p##_sv_esb_fwd_ker_n_1thr_i4_avx2) \
  DOES_NOTHING(qbr_sparse_##p##_sv_fwd_ker0_high_opt_i4_avx2)  \
  DOES_NOTHING(qbr_sparse_##p##_sv_fwd_ker1_high_opt_i4_avx2)  \
  DOES_NOTHING(qbr_sparse_##p##_sv_fwd_ker_n_high_opt_i4_avx2)
SPARSE_TRIANGULAR_SOLVES(s)
SPARSE_TRIANGULAR_SOLVES(d)
SPARSE_TRIANGULAR_SOLVES(c)
SPARSE_TRIANGULAR_SOLVES(z)

DOES_NOTHING(qbr_sparse_d_void_foo_i4_avx2)
DOES_NOTHING(qbr_sparse_s_void_foo_i4_avx2)

QBR_EXPORT int32_t qbr_sparse_d_csr_ctd_sv_ker_i4_avx2() {
  // This entry has a result, so it needs a defined one: a caller that reads it gets 0.
  return 0;
}
QBR_EXPORT int32_t qbr_sparse_s_csr_ctd_sv_ker_i4_avx2() {
  return 0;
}
