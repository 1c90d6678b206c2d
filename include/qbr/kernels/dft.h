/* Fourier transforms: the drivers and pieces below qbr/dft.h, for programs that share a transform among threads of
 * their own. Everybody else calls qbr/dft.h, which is as fast. Programs link with -lqbr_avx2.
 *
 * A record `d` is a descriptor of qbr/dft.h, committed there. Addresses lead to the first element of the first
 * transform; lengths, steps and placement stand in the record. `work` may be null: then a call finds memory for itself.
 * What returns an int returns a status of qbr/dft.h. An argument called `unused` is not read. Nothing is checked.
 *
 * Names say what is transformed into what: s and d are reals, c and z complex values in single and double precision.
 * Half spectra of reals lie in n / 2 + 1 complex values (sc forward, cs backward; dz, zd) or packed in reals (s, d
 * alone).
 */
#ifndef QBR_KERNELS_DFT_H
#define QBR_KERNELS_DFT_H

#include "../dft.h"

/* Transforms one line that lies side by side, in place when both addresses are equal, and returns a status */
typedef int(QBR_CALL* qbr_dfti_kernel)(const void* from, void* to, void* record, void* work);

/* ---- Whole transforms of a record: `count` of them, one after the other, on the calling thread ---- */

/* Complex to complex, in place and out of place */
QBR_API int QBR_CALL qbr_dft_avx2_xcforward(void* d, void* data, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xzforward(void* d, void* data, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xcbackward(void* d, void* data, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xzbackward(void* d, void* data, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xcforward_out(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xzforward_out(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xcbackward_out(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xzbackward_out(void* d, const void* in, void* out, int count, void* work);
/* Reals to half spectra in complex values, and back */
QBR_API int QBR_CALL qbr_dft_avx2_xscforward(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xdzforward(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xcsbackward(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xzdbackward(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xscforward_out(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xdzforward_out(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xcsbackward_out(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xzdbackward_out(void* d, const void* in, void* out, int count, void* work);
/* Reals to packed half spectra, and back */
QBR_API int QBR_CALL qbr_dft_avx2_xsforward(void* d, void* data, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xdforward(void* d, void* data, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xsbackward(void* d, void* data, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xdbackward(void* d, void* data, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xsforward_out(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xdforward_out(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xsbackward_out(void* d, const void* in, void* out, int count, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xdbackward_out(void* d, const void* in, void* out, int count, void* work);

/* ---- Planes with steps of their own: along the first and the second dimension, in the input and the output ---- */

QBR_API int QBR_CALL qbr_dft_avx2_xcdft2d(void* data, const int* step0, const int* step1, qbr_dfti_kernel rows,
                                          qbr_dfti_kernel columns, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xzdft2d(void* data, const int* step0, const int* step1, qbr_dfti_kernel rows,
                                          qbr_dfti_kernel columns, void* d, void* work);
/* To and from half spectra in complex values */
QBR_API int QBR_CALL qbr_dft_avx2_xsccdft2d(void* in, void* out, const int* in0, const int* in1, const int* out0,
                                            const int* out1, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xdzzdft2d(void* in, void* out, const int* in0, const int* in1, const int* out0,
                                            const int* out1, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xccsdft2d(void* in, void* out, const int* in0, const int* in1, const int* out0,
                                            const int* out1, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xzzddft2d(void* in, void* out, const int* in0, const int* in1, const int* out0,
                                            const int* out1, void* d, void* work);
/* To and from packed half spectra */
QBR_API int QBR_CALL qbr_dft_avx2_xscdft2d(const void* in, void* out, const int* in0, const int* in1, const int* out0,
                                           const int* out1, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xdzdft2d(const void* in, void* out, const int* in0, const int* in1, const int* out0,
                                           const int* out1, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xcsdft2d(const void* in, void* out, const int* in0, const int* in1, const int* out0,
                                           const int* out1, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_xzddft2d(const void* in, void* out, const int* in0, const int* in1, const int* out0,
                                           const int* out1, void* d, void* work);

/* ---- Pieces: `count` lines of a plane with the kernel of a record, `step` between the elements of a line and
 * `distance` between lines. The outcome goes to *status. ---- */

/* Rows of complex values, in place and out of place; columns */
QBR_API void QBR_CALL qbr_dft_avx2_c2_c_dft(void* data, const int* step, const int* distance, const int* count,
                                            qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_z2_c_dft(void* data, const int* step, const int* distance, const int* count,
                                            qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_c2_c_out_dft(void* in, void* out, const int* in_step, const int* in_distance,
                                                const int* out_step, const int* out_distance, const int* count,
                                                qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_z2_c_out_dft(void* in, void* out, const int* in_step, const int* in_distance,
                                                const int* out_step, const int* out_distance, const int* count,
                                                qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_c2_r_dft(void* data, const int* distance, const int* step, const int* count,
                                            qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_z2_r_dft(void* data, const int* distance, const int* step, const int* count,
                                            qbr_dfti_kernel kernel, void* d, int* status, void* work);
/* Rows of reals to rows of complex values; complex columns to pairs of columns of reals */
QBR_API void QBR_CALL qbr_dft_avx2_ssc2_c_out_dft(void* in, void* out, const int* in_step, const int* in_distance,
                                                  const int* out_step, const int* out_distance, const int* count,
                                                  qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_ddz2_c_out_dft(void* in, void* out, const int* in_step, const int* in_distance,
                                                  const int* out_step, const int* out_distance, const int* count,
                                                  qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_ccs2_r_out_dft(void* in, void* out, const int* count, qbr_dfti_kernel kernel,
                                                  void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_zzd2_r_out_dft(void* in, void* out, const int* count, qbr_dfti_kernel kernel,
                                                  void* d, int* status, void* work);
/* Rows of reals to packed ones, and back; packed ones in which complex columns were transformed */
QBR_API void QBR_CALL qbr_dft_avx2_sc2_c_dft(void* data, const int* step, const int* distance, const int* count,
                                             qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_dz2_c_dft(void* data, const int* step, const int* distance, const int* count,
                                             qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_cs2_c_dft(void* data, const int* step, const int* distance, const int* count,
                                             qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_zd2_c_dft(void* data, const int* step, const int* distance, const int* count,
                                             qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_ccs2_c_dft(void* data, const int* step, const int* distance, const int* count,
                                              qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_zzd2_c_dft(void* data, const int* step, const int* distance, const int* count,
                                              qbr_dfti_kernel kernel, void* d, int* status, void* work);
/* Complex columns between packed rows, as pairs of columns of reals */
QBR_API void QBR_CALL qbr_dft_avx2_sc2_r_dft(void* data, const int* step0, const int* step1, const int* count,
                                             qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_dz2_r_dft(void* data, const int* step0, const int* step1, const int* count,
                                             qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_cs2_r_dft(void* data, const int* step0, const int* step1, const int* count,
                                             qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_zd2_r_dft(void* data, const int* step0, const int* step1, const int* count,
                                             qbr_dfti_kernel kernel, void* d, int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_cs2_r_out_dft(void* in, void* out, const int* count, qbr_dfti_kernel kernel, void* d,
                                                 int* status, void* work);
QBR_API void QBR_CALL qbr_dft_avx2_zd2_r_out_dft(void* in, void* out, const int* count, qbr_dfti_kernel kernel, void* d,
                                                 int* status, void* work);

/* ---- Pieces of arrays with more dimensions: first planes, then lines along each further dimension, number `along`. A
 * count restricts the last dimension, or the one before if the lines run along the last. ---- */

QBR_API int QBR_CALL qbr_dft_avx2_c2_nd_par(void* data, const int* count, qbr_dfti_kernel rows, qbr_dfti_kernel columns,
                                            void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_z2_nd_par(void* data, const int* count, qbr_dfti_kernel rows, qbr_dfti_kernel columns,
                                            void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_c2_nd_out_par(void* in, void* out, const int* count, qbr_dfti_kernel rows,
                                                qbr_dfti_kernel columns, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_z2_nd_out_par(void* in, void* out, const int* count, qbr_dfti_kernel rows,
                                                qbr_dfti_kernel columns, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_c1_nd_par(void* data, const int* count, const int* along, void* d,
                                            qbr_dfti_kernel kernel, void* record, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_z1_nd_par(void* data, const int* count, const int* along, void* d,
                                            qbr_dfti_kernel kernel, void* record, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_c1_nd_out_par(void* data, const int* count, const int* along, void* d,
                                                qbr_dfti_kernel kernel, void* record, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_z1_nd_out_par(void* data, const int* count, const int* along, void* d,
                                                qbr_dfti_kernel kernel, void* record, void* work);
/* Reals to half spectra in complex values */
QBR_API int QBR_CALL qbr_dft_avx2_ssc2_nd_out_par(void* in, void* out, const int* count, qbr_dfti_kernel unused,
                                                  qbr_dfti_kernel unused2, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_ddz2_nd_out_par(void* in, void* out, const int* count, qbr_dfti_kernel unused,
                                                  qbr_dfti_kernel unused2, void* d, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_ssc1_nd_out_par(void* data, const int* count, const int* along, void* d,
                                                  qbr_dfti_kernel kernel, void* record, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_ddz1_nd_out_par(void* data, const int* count, const int* along, void* d,
                                                  qbr_dfti_kernel kernel, void* record, void* work);
/* And back: the last dimension from the input to where the spectrum waits, the others there, then planes */
QBR_API int QBR_CALL qbr_dft_avx2_ccs1_nd_out_par(void* in, void* out, const int* count, const int* along,
                                                  qbr_dfti_kernel kernel, void* d, void* record, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_zzd1_nd_out_par(void* in, void* out, const int* count, const int* along,
                                                  qbr_dfti_kernel kernel, void* d, void* record, void* work);
QBR_API int QBR_CALL qbr_dft_avx2_ccs2_nd_out_par(void* in, void* out, const int* count, void* d, void* unused,
                                                  void* work);
QBR_API int QBR_CALL qbr_dft_avx2_zzd2_nd_out_par(void* in, void* out, const int* count, void* d, void* unused,
                                                  void* work);

/* ---- Very long lines as tables of n1 columns: transforms along the columns with a turn of every number, then along
 * the rows ---- */

/* Tables for d, the record of a line. Without memory `top`, usually d itself, is no longer committed. */
QBR_API int QBR_CALL qbr_dft_avx2_xc_init_data_1d_via_2d(void* d, void* top);
QBR_API int QBR_CALL qbr_dft_avx2_xz_init_data_1d_via_2d(void* d, void* top);
/* Some columns, from the first on; some rows */
QBR_API int QBR_CALL qbr_dft_avx2_xc_4step_1_2(void* d, int n1, int step, void* in, void* out, qbr_dfti_kernel kernel,
                                               int count, void* work, void* data, int first_column, int way);
QBR_API int QBR_CALL qbr_dft_avx2_xz_4step_1_2(void* d, int n1, int step, void* in, void* out, qbr_dfti_kernel kernel,
                                               int count, void* work, void* data, int first_column, int way);
QBR_API int QBR_CALL qbr_dft_avx2_xc_4step_3(void* data, int step, int length, int unused, qbr_dfti_kernel kernel,
                                             int count, void* sub, void* work, float scale);
QBR_API int QBR_CALL qbr_dft_avx2_xz_4step_3(void* data, int step, int length, int unused, qbr_dfti_kernel kernel,
                                             int count, void* sub, void* work, double scale);

/* ---- Records. `context` is null, or memory of the caller, if the first record of the process has some: records then
 * come from the first cursor, which moves on at every request, also when there is no buffer and it only counts bytes.
 * Tables and work memory are the library's. ---- */

typedef struct qbr_dfti_mem_cursor qbr_dfti_mem_cursor;
struct qbr_dfti_mem_cursor {
  char* next;
  int has_buffer;
};
typedef struct qbr_dfti_memctx qbr_dfti_memctx;
struct qbr_dfti_memctx {
  qbr_dfti_mem_cursor* records;
  qbr_dfti_mem_cursor* tables;
  qbr_dfti_mem_cursor* work;
  int reuse; /* 1: the record exists already, and only the cursors move */
};

/* A new record for one length or several: c complex, r reals. qbr_dft_dfticommitdescriptor commits it. */
QBR_API int QBR_CALL qbr_dft_avx2_dfti_create_sc1d(void** out, int length, qbr_dfti_memctx* context);
QBR_API int QBR_CALL qbr_dft_avx2_dfti_create_dc1d(void** out, int length, qbr_dfti_memctx* context);
QBR_API int QBR_CALL qbr_dft_avx2_dfti_create_scmd(void** out, int rank, const int* lengths, qbr_dfti_memctx* context);
QBR_API int QBR_CALL qbr_dft_avx2_dfti_create_dcmd(void** out, int rank, const int* lengths, qbr_dfti_memctx* context);
QBR_API int QBR_CALL qbr_dft_avx2_dfti_create_sr1d(void** out, int length, qbr_dfti_memctx* context);
QBR_API int QBR_CALL qbr_dft_avx2_dfti_create_dr1d(void** out, int length, qbr_dfti_memctx* context);
QBR_API int QBR_CALL qbr_dft_avx2_dfti_create_srmd(void** out, int rank, const int* lengths, qbr_dfti_memctx* context);
QBR_API int QBR_CALL qbr_dft_avx2_dfti_create_drmd(void** out, int rank, const int* lengths, qbr_dfti_memctx* context);
/* The same for any precision (35 single, 36 double) and domain (32 complex, 33 real); it then needs one of these, which
 * say who computes it */
QBR_API int QBR_CALL qbr_dft_avx2_dfti_create_node(void** out, int precision, int domain, int rank, const int* lengths,
                                                   qbr_dfti_memctx* context);
QBR_API void QBR_CALL qbr_dft_avx2_dfti_set_bkdlist_sc1d(void** d);
QBR_API void QBR_CALL qbr_dft_avx2_dfti_set_bkdlist_dc1d(void** d);
QBR_API void QBR_CALL qbr_dft_avx2_dfti_set_bkdlist_scmd(void** d);
QBR_API void QBR_CALL qbr_dft_avx2_dfti_set_bkdlist_dcmd(void** d);
QBR_API void QBR_CALL qbr_dft_avx2_dfti_set_bkdlist_sr1d(void** d);
QBR_API void QBR_CALL qbr_dft_avx2_dfti_set_bkdlist_dr1d(void** d);
QBR_API void QBR_CALL qbr_dft_avx2_dfti_set_bkdlist_srmd(void** d);
QBR_API void QBR_CALL qbr_dft_avx2_dfti_set_bkdlist_drmd(void** d);
/* Commits a record that the core library has filled */
QBR_API int QBR_CALL qbr_dft_avx2_commit_descriptor_core_s_c2c_1d(void* d);
QBR_API int QBR_CALL qbr_dft_avx2_commit_descriptor_core_d_c2c_1d(void* d);
QBR_API int QBR_CALL qbr_dft_avx2_commit_descriptor_core_s_c2c_md(void* d);
QBR_API int QBR_CALL qbr_dft_avx2_commit_descriptor_core_d_c2c_md(void* d);
QBR_API int QBR_CALL qbr_dft_avx2_commit_descriptor_core_s_r2c_1d(void* d);
QBR_API int QBR_CALL qbr_dft_avx2_commit_descriptor_core_d_r2c_1d(void* d);
QBR_API int QBR_CALL qbr_dft_avx2_commit_descriptor_core_s_r2c_md(void* d);
QBR_API int QBR_CALL qbr_dft_avx2_commit_descriptor_core_d_r2c_md(void* d);
/* Prints a line about a record; the version of this part */
QBR_API void QBR_CALL qbr_dft_avx2_dfti_verbose(const void* d);
QBR_API int QBR_CALL qbr_dft_avx2_dfti_get_version_string(char* out, int size);

/* ---- Copies: y := x, x := factor * x, and the columns of a block to lines ---- */

QBR_API void QBR_CALL qbr_dft_avx2_dft_scopy(const int* n, const float* x, const int* step_x, float* y,
                                             const int* step_y);
QBR_API void QBR_CALL qbr_dft_avx2_dft_dcopy(const int* n, const double* x, const int* step_x, double* y,
                                             const int* step_y);
QBR_API void QBR_CALL qbr_dft_avx2_dft_ccopy(const int* n, const qbr_complex_float* x, const int* step_x,
                                             qbr_complex_float* y, const int* step_y);
QBR_API void QBR_CALL qbr_dft_avx2_dft_zcopy(const int* n, const qbr_complex_double* x, const int* step_x,
                                             qbr_complex_double* y, const int* step_y);
QBR_API void QBR_CALL qbr_dft_avx2_dft_csscal(const int* n, const float* factor, qbr_complex_float* x, const int* step);
QBR_API void QBR_CALL qbr_dft_avx2_dft_zdscal(const int* n, const double* factor, qbr_complex_double* x,
                                              const int* step);
QBR_API void QBR_CALL qbr_dft_avx2_scatter_c_c(int m, int n, const qbr_complex_float* block, int ld,
                                               qbr_complex_float* out, int step, int distance);
QBR_API void QBR_CALL qbr_dft_avx2_scatter_z_z(int m, int n, const qbr_complex_double* block, int ld,
                                               qbr_complex_double* out, int step, int distance);

/* ---- Transforms of 2^m complex numbers in pieces. Nothing in the library calls them, but other programs do: tables,
 * the order of the numbers and what is left to the caller are as these programs know them. ---- */

/* Puts numbers into bit-reversed order, or back */
QBR_API void QBR_CALL qbr_dft_avx2_cbitrevh(float* x, const int* n, const void* unused, const float* unused2);
QBR_API void QBR_CALL qbr_dft_avx2_zbitrevh(double* x, const int* n, const void* unused, const double* unused2);
QBR_API void QBR_CALL qbr_dft_avx2_cbitrevn(float* x, const int* n, const void* unused, const float* unused2);
QBR_API void QBR_CALL qbr_dft_avx2_zbitrevn(double* x, const int* n, const void* unused, const double* unused2);
QBR_API void QBR_CALL qbr_dft_avx2_cbitrevs(float* x, const int* n, const void* unused, const float* table);
/* All stages inside piece number `index` of 2^cuts, forward and backward; the same for medium lengths with the scale */
QBR_API void QBR_CALL qbr_dft_avx2_c1d_parh(float* x, const int* unused, const void* unused2, const float* table,
                                            const int* cuts, const int* order, const int* index);
QBR_API void QBR_CALL qbr_dft_avx2_z1d_parh(double* x, const int* unused, const void* unused2, const double* table,
                                            const int* cuts, const int* order, const int* index);
QBR_API void QBR_CALL qbr_dft_avx2_c1d_parfh(float* x, const int* unused, const void* unused2, const float* table,
                                             const int* cuts, const int* order, const int* index);
QBR_API void QBR_CALL qbr_dft_avx2_z1d_parfh(double* x, const int* unused, const void* unused2, const double* table,
                                             const int* cuts, const int* order, const int* index);
QBR_API void QBR_CALL qbr_dft_avx2_c1d_par(float* x, const int* unused, const void* unused2, const float* table,
                                           const int* cuts, const int* order, const float* scale);
QBR_API void QBR_CALL qbr_dft_avx2_z1d_par(double* x, const int* unused, const void* unused2, const double* table,
                                           const int* cuts, const int* order, const double* scale);
QBR_API void QBR_CALL qbr_dft_avx2_c1d_parf_dft(float* x, const void* unused, const void* unused2, const float* table,
                                                const int* cuts, const float* scale, const int* order);
QBR_API void QBR_CALL qbr_dft_avx2_z1d_parf_dft(double* x, const void* unused, const void* unused2, const double* table,
                                                const int* cuts, const double* scale, const int* order);
/* Stages of large span, forward (b) and backward (ib); with the scale at the caller's end */
QBR_API void QBR_CALL qbr_dft_avx2_cr22b0h(float* x, const int* length, const float* turns, const int* unused,
                                           const int* stages);
QBR_API void QBR_CALL qbr_dft_avx2_zr22b0h(double* x, const int* length, const double* turns, const int* unused,
                                           const int* stages);
QBR_API void QBR_CALL qbr_dft_avx2_cr22ib0f(float* x, const int* span, const float* turns, const int* unused,
                                            const int* stages);
QBR_API void QBR_CALL qbr_dft_avx2_zr22ib0f(double* x, const int* span, const double* turns, const int* unused,
                                            const int* stages);
QBR_API void QBR_CALL qbr_dft_avx2_cr22b0sh(float* x, const int* length, const float* turns, const int* unused,
                                            const int* stages, const float* scale);
QBR_API void QBR_CALL qbr_dft_avx2_zr22b0sh(double* x, const int* length, const double* turns, const int* unused,
                                            const int* stages, const double* scale);
QBR_API void QBR_CALL qbr_dft_avx2_cr22ibff(float* x, const int* span, const float* turns, const int* unused,
                                            const int* stages, const float* scale);
QBR_API void QBR_CALL qbr_dft_avx2_zr22ibff(double* x, const int* span, const double* turns, const int* unused,
                                            const int* stages, const double* scale);
/* Stages of medium lengths, forward and backward, in which each element has its turn by its place in its group */
QBR_API void QBR_CALL qbr_dft_avx2_crad2bs(float* x, const int* start, const int* span, const int* stages,
                                           const float* turns, const int* unused, const int* unused2,
                                           const void* unused3, const int* unused4);
QBR_API void QBR_CALL qbr_dft_avx2_zrad2bs(double* x, const int* start, const int* span, const int* stages,
                                           const double* turns, const int* unused, const int* unused2,
                                           const void* unused3, const int* unused4);
QBR_API void QBR_CALL qbr_dft_avx2_cr2ibrev(float* x, const int* half, const int* unused, const float* turns,
                                            const int* unused2, const int* stages);
QBR_API void QBR_CALL qbr_dft_avx2_zr2ibrev(double* x, const int* half, const int* unused, const double* turns,
                                            const int* unused2, const int* stages);
/* Builds the table of a record */
QBR_API int QBR_CALL qbr_dft_avx2_c_fft_init(void* record, void* owner);
/* These do nothing. */
QBR_API void QBR_CALL qbr_dft_avx2_c1d_parfh_dft(void);
QBR_API void QBR_CALL qbr_dft_avx2_z1d_parfh_dft(void);

#endif
