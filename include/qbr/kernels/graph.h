/* Graphs as sparse matrices: products with vectors and other graphs over several kinds of addition and multiplication,
 * and what prepares them. They have no public routine: programs link with -lqbr_avx2.
 *
 * A graph of n nodes is a matrix in rows: the edges that leave node i go to columns[k] and have the values[k], for k
 * from starts[i] to starts[i + 1] - 1. Everything counts from 0.
 *
 *   qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i32_i32_avx2(0, n, y, x, 0, starts, columns);
 *
 * tells for each node how many of its edges lead to nodes for which x is 1, where it is 0 for all others. That is a
 * step of a search.
 *
 *   qbr_graph_mxv_min_plus_i32_min_def_i32_i32_i32_avx2(0, n, d, d, lengths, starts, columns);
 *
 * brings d nearer to the lengths of the shortest ways to node t: call it until d stays the same. At first d[t] is 0 and
 * all others are 1000000000, or another number so large that it leaves room for an edge more, as sums wrap. For ways
 * from node t the same arrays go to mxv_csc_min_plus_i32_def_i32_i32_i32.
 *
 *   qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i32_i32_avx2(
 *       0, n, starts, columns, 0, starts, columns, 0, copy_of_columns, triangles, 0);
 *
 * tells for each edge how many triangles it closes, in a graph whose nodes have only their edges to lower ones, in
 * ascending order. A name is made of
 *
 *   mxv       matrix times vector by rows, mxv_csc by columns; mxm matrix times matrix
 *   min_plus  addition and multiplication, which may be
 *               plus_times   as usual
 *               min_plus     the least sum: the shortest way over one edge more
 *               any_times    any one product: whether there is an edge at all
 *               plus_first, plus_second   the values of the first or the second operand alone
 *               any_pair     1 wherever there is an edge
 *   i32       the type of the results: i32 and i64 integers, fp32 float, bl bytes
 *   nomatval  the matrix has no values: products are those of the other operand. Of two matrices neither has any, and
 *             each product is 1. `values` is not read.
 *   min, plus at the end: results are joined with what y holds, instead of replacing it
 *   def_i64_i32_fp32   the types of starts, columns, and the values of matrices and vectors; fp64 is double
 *
 * Integers wrap; floats that become integers lose their fraction. Rows `begin` to `end` - 1 are worked on, so that
 * threads may share them. Arguments go by value, arrays by address. Nothing is checked. The result is 0 unless
 * something else is said.
 */
#ifndef QBR_KERNELS_GRAPH_H
#define QBR_KERNELS_GRAPH_H

#include "../types.h"

/* ---- y := A * x by rows. The arrays of the matrix and y begin with row `begin`, x with its first element. ---- */

/* The sum of the products */
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const unsigned char* x,
                                                                       const unsigned char* values, const int* starts,
                                                                       const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                         const float* x, const float* values,
                                                                         const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                         const double* x, const double* values,
                                                                         const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const int* x, const int* values,
                                                                        const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const qbr_int64* x, const qbr_int64* values,
                                                                        const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const unsigned char* x,
                                                                       const unsigned char* values, const int* starts,
                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                         const float* x, const float* values,
                                                                         const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                         const double* x, const double* values,
                                                                         const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const int* x, const int* values,
                                                                        const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const qbr_int64* x, const qbr_int64* values,
                                                                        const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const unsigned char* x,
                                                                       const unsigned char* values,
                                                                       const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                         const float* x, const float* values,
                                                                         const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                         const double* x, const double* values,
                                                                         const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const int* x, const int* values,
                                                                        const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const qbr_int64* x, const qbr_int64* values,
                                                                        const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const unsigned char* x,
                                                                       const unsigned char* values,
                                                                       const qbr_int64* starts,
                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                         const float* x, const float* values,
                                                                         const qbr_int64* starts,
                                                                         const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                         const double* x, const double* values,
                                                                         const qbr_int64* starts,
                                                                         const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const int* x, const int* values,
                                                                        const qbr_int64* starts,
                                                                        const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const qbr_int64* x, const qbr_int64* values,
                                                                        const qbr_int64* starts,
                                                                        const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const unsigned char* x,
                                                                                const unsigned char* values,
                                                                                const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  float* y, const float* x,
                                                                                  const float* values,
                                                                                  const int* starts,
                                                                                  const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  float* y, const double* x,
                                                                                  const double* values,
                                                                                  const int* starts,
                                                                                  const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const int* x,
                                                                                 const int* values, const int* starts,
                                                                                 const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const qbr_int64* x,
                                                                                 const qbr_int64* values,
                                                                                 const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const unsigned char* x,
                                                                                const unsigned char* values,
                                                                                const int* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  float* y, const float* x,
                                                                                  const float* values,
                                                                                  const int* starts,
                                                                                  const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  float* y, const double* x,
                                                                                  const double* values,
                                                                                  const int* starts,
                                                                                  const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const int* x,
                                                                                 const int* values, const int* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const qbr_int64* x,
                                                                                 const qbr_int64* values,
                                                                                 const int* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const unsigned char* x,
                                                                                const unsigned char* values,
                                                                                const qbr_int64* starts,
                                                                                const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  float* y, const float* x,
                                                                                  const float* values,
                                                                                  const qbr_int64* starts,
                                                                                  const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  float* y, const double* x,
                                                                                  const double* values,
                                                                                  const qbr_int64* starts,
                                                                                  const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const int* x,
                                                                                 const int* values,
                                                                                 const qbr_int64* starts,
                                                                                 const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const qbr_int64* x,
                                                                                 const qbr_int64* values,
                                                                                 const qbr_int64* starts,
                                                                                 const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const unsigned char* x,
                                                                                const unsigned char* values,
                                                                                const qbr_int64* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  float* y, const float* x,
                                                                                  const float* values,
                                                                                  const qbr_int64* starts,
                                                                                  const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  float* y, const double* x,
                                                                                  const double* values,
                                                                                  const qbr_int64* starts,
                                                                                  const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const int* x,
                                                                                 const int* values,
                                                                                 const qbr_int64* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const qbr_int64* x,
                                                                                 const qbr_int64* values,
                                                                                 const qbr_int64* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const unsigned char* x,
                                                                      const unsigned char* values, const int* starts,
                                                                      const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const float* x, const float* values,
                                                                        const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const double* x, const double* values,
                                                                        const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const int* x, const int* values,
                                                                       const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const qbr_int64* x, const qbr_int64* values,
                                                                       const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const unsigned char* x,
                                                                      const unsigned char* values, const int* starts,
                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const float* x, const float* values,
                                                                        const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const double* x, const double* values,
                                                                        const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const int* x, const int* values,
                                                                       const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const qbr_int64* x, const qbr_int64* values,
                                                                       const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const unsigned char* x,
                                                                      const unsigned char* values,
                                                                      const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const float* x, const float* values,
                                                                        const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const double* x, const double* values,
                                                                        const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const int* x, const int* values,
                                                                       const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const qbr_int64* x, const qbr_int64* values,
                                                                       const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const unsigned char* x,
                                                                      const unsigned char* values,
                                                                      const qbr_int64* starts,
                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const float* x, const float* values,
                                                                        const qbr_int64* starts,
                                                                        const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const double* x, const double* values,
                                                                        const qbr_int64* starts,
                                                                        const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const int* x, const int* values,
                                                                       const qbr_int64* starts,
                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const qbr_int64* x, const qbr_int64* values,
                                                                       const qbr_int64* starts,
                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const unsigned char* x,
                                                                               const unsigned char* values,
                                                                               const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const float* x, const float* values,
                                                                                 const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const double* x, const double* values,
                                                                                 const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const int* x, const int* values,
                                                                                const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const qbr_int64* x,
                                                                                const qbr_int64* values,
                                                                                const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const unsigned char* x,
                                                                               const unsigned char* values,
                                                                               const int* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const float* x, const float* values,
                                                                                 const int* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const double* x, const double* values,
                                                                                 const int* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const int* x, const int* values,
                                                                                const int* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const qbr_int64* x,
                                                                                const qbr_int64* values,
                                                                                const int* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const unsigned char* x,
                                                                               const unsigned char* values,
                                                                               const qbr_int64* starts,
                                                                               const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const float* x, const float* values,
                                                                                 const qbr_int64* starts,
                                                                                 const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const double* x, const double* values,
                                                                                 const qbr_int64* starts,
                                                                                 const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const int* x, const int* values,
                                                                                const qbr_int64* starts,
                                                                                const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const qbr_int64* x,
                                                                                const qbr_int64* values,
                                                                                const qbr_int64* starts,
                                                                                const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const unsigned char* x,
                                                                               const unsigned char* values,
                                                                               const qbr_int64* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const float* x, const float* values,
                                                                                 const qbr_int64* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const double* x, const double* values,
                                                                                 const qbr_int64* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const int* x, const int* values,
                                                                                const qbr_int64* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_i32_nomatval_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const qbr_int64* x,
                                                                                const qbr_int64* values,
                                                                                const qbr_int64* starts,
                                                                                const qbr_int64* columns);
/* The same, added to y */
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const unsigned char* x,
                                                                            const unsigned char* values,
                                                                            const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                              const float* x, const float* values,
                                                                              const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                              const double* x, const double* values,
                                                                              const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const int* x, const int* values,
                                                                             const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const qbr_int64* x,
                                                                             const qbr_int64* values, const int* starts,
                                                                             const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const unsigned char* x,
                                                                            const unsigned char* values,
                                                                            const int* starts,
                                                                            const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                              const float* x, const float* values,
                                                                              const int* starts,
                                                                              const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                              const double* x, const double* values,
                                                                              const int* starts,
                                                                              const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const int* x, const int* values,
                                                                             const int* starts,
                                                                             const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const qbr_int64* x,
                                                                             const qbr_int64* values, const int* starts,
                                                                             const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const unsigned char* x,
                                                                            const unsigned char* values,
                                                                            const qbr_int64* starts,
                                                                            const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                              const float* x, const float* values,
                                                                              const qbr_int64* starts,
                                                                              const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                              const double* x, const double* values,
                                                                              const qbr_int64* starts,
                                                                              const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const int* x, const int* values,
                                                                             const qbr_int64* starts,
                                                                             const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const qbr_int64* x,
                                                                             const qbr_int64* values,
                                                                             const qbr_int64* starts,
                                                                             const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const unsigned char* x,
                                                                            const unsigned char* values,
                                                                            const qbr_int64* starts,
                                                                            const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                              const float* x, const float* values,
                                                                              const qbr_int64* starts,
                                                                              const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                              const double* x, const double* values,
                                                                              const qbr_int64* starts,
                                                                              const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const int* x, const int* values,
                                                                             const qbr_int64* starts,
                                                                             const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_plus_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const qbr_int64* x,
                                                                             const qbr_int64* values,
                                                                             const qbr_int64* starts,
                                                                             const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const unsigned char* x,
                                                                                     const unsigned char* values,
                                                                                     const int* starts,
                                                                                     const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                       float* y, const float* x,
                                                                                       const float* values,
                                                                                       const int* starts,
                                                                                       const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                       float* y, const double* x,
                                                                                       const double* values,
                                                                                       const int* starts,
                                                                                       const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i32_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, float* y, const int* x, const int* values, const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const qbr_int64* x,
                                                                                      const qbr_int64* values,
                                                                                      const int* starts,
                                                                                      const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const unsigned char* x,
                                                                                     const unsigned char* values,
                                                                                     const int* starts,
                                                                                     const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                       float* y, const float* x,
                                                                                       const float* values,
                                                                                       const int* starts,
                                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                       float* y, const double* x,
                                                                                       const double* values,
                                                                                       const int* starts,
                                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const int* x,
                                                                                      const int* values,
                                                                                      const int* starts,
                                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const qbr_int64* x,
                                                                                      const qbr_int64* values,
                                                                                      const int* starts,
                                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const unsigned char* x,
                                                                                     const unsigned char* values,
                                                                                     const qbr_int64* starts,
                                                                                     const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                       float* y, const float* x,
                                                                                       const float* values,
                                                                                       const qbr_int64* starts,
                                                                                       const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                       float* y, const double* x,
                                                                                       const double* values,
                                                                                       const qbr_int64* starts,
                                                                                       const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const int* x,
                                                                                      const int* values,
                                                                                      const qbr_int64* starts,
                                                                                      const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const qbr_int64* x,
                                                                                      const qbr_int64* values,
                                                                                      const qbr_int64* starts,
                                                                                      const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const unsigned char* x,
                                                                                     const unsigned char* values,
                                                                                     const qbr_int64* starts,
                                                                                     const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                       float* y, const float* x,
                                                                                       const float* values,
                                                                                       const qbr_int64* starts,
                                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                       float* y, const double* x,
                                                                                       const double* values,
                                                                                       const qbr_int64* starts,
                                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const int* x,
                                                                                      const int* values,
                                                                                      const qbr_int64* starts,
                                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_plus_times_fp32_nomatval_plus_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const qbr_int64* x,
                                                                                      const qbr_int64* values,
                                                                                      const qbr_int64* starts,
                                                                                      const qbr_int64* columns);
/* The least sum of an edge and the element that it leads to; 2147483647 for a row without edges */
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                    const unsigned char* x, const unsigned char* values,
                                                                    const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const float* x, const float* values,
                                                                      const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const double* x, const double* values,
                                                                      const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const int* x, const int* values, const int* starts,
                                                                     const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const qbr_int64* x, const qbr_int64* values,
                                                                     const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                    const unsigned char* x, const unsigned char* values,
                                                                    const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const float* x, const float* values,
                                                                      const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const double* x, const double* values,
                                                                      const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const int* x, const int* values, const int* starts,
                                                                     const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const qbr_int64* x, const qbr_int64* values,
                                                                     const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                    const unsigned char* x, const unsigned char* values,
                                                                    const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const float* x, const float* values,
                                                                      const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const double* x, const double* values,
                                                                      const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const int* x, const int* values,
                                                                     const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const qbr_int64* x, const qbr_int64* values,
                                                                     const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                    const unsigned char* x, const unsigned char* values,
                                                                    const qbr_int64* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const float* x, const float* values,
                                                                      const qbr_int64* starts,
                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const double* x, const double* values,
                                                                      const qbr_int64* starts,
                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const int* x, const int* values,
                                                                     const qbr_int64* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const qbr_int64* x, const qbr_int64* values,
                                                                     const qbr_int64* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                             const unsigned char* x,
                                                                             const unsigned char* values,
                                                                             const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const float* x, const float* values,
                                                                               const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const double* x, const double* values,
                                                                               const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const int* x, const int* values,
                                                                              const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const qbr_int64* x,
                                                                              const qbr_int64* values,
                                                                              const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                             const unsigned char* x,
                                                                             const unsigned char* values,
                                                                             const int* starts,
                                                                             const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const float* x, const float* values,
                                                                               const int* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const double* x, const double* values,
                                                                               const int* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const int* x, const int* values,
                                                                              const int* starts,
                                                                              const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const qbr_int64* x,
                                                                              const qbr_int64* values,
                                                                              const int* starts,
                                                                              const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                             const unsigned char* x,
                                                                             const unsigned char* values,
                                                                             const qbr_int64* starts,
                                                                             const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const float* x, const float* values,
                                                                               const qbr_int64* starts,
                                                                               const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const double* x, const double* values,
                                                                               const qbr_int64* starts,
                                                                               const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const int* x, const int* values,
                                                                              const qbr_int64* starts,
                                                                              const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const qbr_int64* x,
                                                                              const qbr_int64* values,
                                                                              const qbr_int64* starts,
                                                                              const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                             const unsigned char* x,
                                                                             const unsigned char* values,
                                                                             const qbr_int64* starts,
                                                                             const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const float* x, const float* values,
                                                                               const qbr_int64* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const double* x, const double* values,
                                                                               const qbr_int64* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const int* x, const int* values,
                                                                              const qbr_int64* starts,
                                                                              const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const qbr_int64* x,
                                                                              const qbr_int64* values,
                                                                              const qbr_int64* starts,
                                                                              const qbr_int64* columns);
/* The same, or what y holds if that is less */
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const unsigned char* x,
                                                                        const unsigned char* values, const int* starts,
                                                                        const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const float* x, const float* values,
                                                                          const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const double* x, const double* values,
                                                                          const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const int* x, const int* values,
                                                                         const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const qbr_int64* x, const qbr_int64* values,
                                                                         const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const unsigned char* x,
                                                                        const unsigned char* values, const int* starts,
                                                                        const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const float* x, const float* values,
                                                                          const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const double* x, const double* values,
                                                                          const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const int* x, const int* values,
                                                                         const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const qbr_int64* x, const qbr_int64* values,
                                                                         const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const unsigned char* x,
                                                                        const unsigned char* values,
                                                                        const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const float* x, const float* values,
                                                                          const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const double* x, const double* values,
                                                                          const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const int* x, const int* values,
                                                                         const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const qbr_int64* x, const qbr_int64* values,
                                                                         const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const unsigned char* x,
                                                                        const unsigned char* values,
                                                                        const qbr_int64* starts,
                                                                        const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const float* x, const float* values,
                                                                          const qbr_int64* starts,
                                                                          const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const double* x, const double* values,
                                                                          const qbr_int64* starts,
                                                                          const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const int* x, const int* values,
                                                                         const qbr_int64* starts,
                                                                         const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_min_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const qbr_int64* x, const qbr_int64* values,
                                                                         const qbr_int64* starts,
                                                                         const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const unsigned char* x,
                                                                                 const unsigned char* values,
                                                                                 const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i32_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, int* y, const float* x, const float* values, const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const double* x,
                                                                                   const double* values,
                                                                                   const int* starts,
                                                                                   const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const int* x,
                                                                                  const int* values, const int* starts,
                                                                                  const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const qbr_int64* x,
                                                                                  const qbr_int64* values,
                                                                                  const int* starts,
                                                                                  const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const unsigned char* x,
                                                                                 const unsigned char* values,
                                                                                 const int* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const float* x,
                                                                                   const float* values,
                                                                                   const int* starts,
                                                                                   const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const double* x,
                                                                                   const double* values,
                                                                                   const int* starts,
                                                                                   const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const int* x,
                                                                                  const int* values, const int* starts,
                                                                                  const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const qbr_int64* x,
                                                                                  const qbr_int64* values,
                                                                                  const int* starts,
                                                                                  const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const unsigned char* x,
                                                                                 const unsigned char* values,
                                                                                 const qbr_int64* starts,
                                                                                 const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const float* x,
                                                                                   const float* values,
                                                                                   const qbr_int64* starts,
                                                                                   const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const double* x,
                                                                                   const double* values,
                                                                                   const qbr_int64* starts,
                                                                                   const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const int* x,
                                                                                  const int* values,
                                                                                  const qbr_int64* starts,
                                                                                  const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const qbr_int64* x,
                                                                                  const qbr_int64* values,
                                                                                  const qbr_int64* starts,
                                                                                  const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const unsigned char* x,
                                                                                 const unsigned char* values,
                                                                                 const qbr_int64* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const float* x,
                                                                                   const float* values,
                                                                                   const qbr_int64* starts,
                                                                                   const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const double* x,
                                                                                   const double* values,
                                                                                   const qbr_int64* starts,
                                                                                   const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const int* x,
                                                                                  const int* values,
                                                                                  const qbr_int64* starts,
                                                                                  const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_min_plus_i32_nomatval_min_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const qbr_int64* x,
                                                                                  const qbr_int64* values,
                                                                                  const qbr_int64* starts,
                                                                                  const qbr_int64* columns);
/* The product of the first edge; 0 for a row without edges */
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                      const unsigned char* x,
                                                                      const unsigned char* values, const int* starts,
                                                                      const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const float* x, const float* values,
                                                                        const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const double* x, const double* values,
                                                                        const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const int* x, const int* values,
                                                                       const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const qbr_int64* x, const qbr_int64* values,
                                                                       const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                      const unsigned char* x,
                                                                      const unsigned char* values, const int* starts,
                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const float* x, const float* values,
                                                                        const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const double* x, const double* values,
                                                                        const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const int* x, const int* values,
                                                                       const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const qbr_int64* x, const qbr_int64* values,
                                                                       const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                      const unsigned char* x,
                                                                      const unsigned char* values,
                                                                      const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const float* x, const float* values,
                                                                        const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const double* x, const double* values,
                                                                        const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const int* x, const int* values,
                                                                       const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const qbr_int64* x, const qbr_int64* values,
                                                                       const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                      const unsigned char* x,
                                                                      const unsigned char* values,
                                                                      const qbr_int64* starts,
                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const float* x, const float* values,
                                                                        const qbr_int64* starts,
                                                                        const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                        const double* x, const double* values,
                                                                        const qbr_int64* starts,
                                                                        const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const int* x, const int* values,
                                                                       const qbr_int64* starts,
                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                       const qbr_int64* x, const qbr_int64* values,
                                                                       const qbr_int64* starts,
                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                               const unsigned char* x,
                                                                               const unsigned char* values,
                                                                               const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const float* x,
                                                                                 const float* values, const int* starts,
                                                                                 const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const double* x,
                                                                                 const double* values,
                                                                                 const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const int* x,
                                                                                const int* values, const int* starts,
                                                                                const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const qbr_int64* x,
                                                                                const qbr_int64* values,
                                                                                const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                               const unsigned char* x,
                                                                               const unsigned char* values,
                                                                               const int* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const float* x,
                                                                                 const float* values, const int* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const double* x,
                                                                                 const double* values,
                                                                                 const int* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const int* x,
                                                                                const int* values, const int* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const qbr_int64* x,
                                                                                const qbr_int64* values,
                                                                                const int* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                               const unsigned char* x,
                                                                               const unsigned char* values,
                                                                               const qbr_int64* starts,
                                                                               const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const float* x,
                                                                                 const float* values,
                                                                                 const qbr_int64* starts,
                                                                                 const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const double* x,
                                                                                 const double* values,
                                                                                 const qbr_int64* starts,
                                                                                 const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const int* x,
                                                                                const int* values,
                                                                                const qbr_int64* starts,
                                                                                const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const qbr_int64* x,
                                                                                const qbr_int64* values,
                                                                                const qbr_int64* starts,
                                                                                const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                               const unsigned char* x,
                                                                               const unsigned char* values,
                                                                               const qbr_int64* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const float* x,
                                                                                 const float* values,
                                                                                 const qbr_int64* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                 float* y, const double* x,
                                                                                 const double* values,
                                                                                 const qbr_int64* starts,
                                                                                 const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const int* x,
                                                                                const int* values,
                                                                                const qbr_int64* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_fp32_nomatval_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                float* y, const qbr_int64* x,
                                                                                const qbr_int64* values,
                                                                                const qbr_int64* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const unsigned char* x,
                                                                     const unsigned char* values, const int* starts,
                                                                     const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const float* x, const float* values,
                                                                       const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const double* x, const double* values,
                                                                       const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const int* x, const int* values,
                                                                      const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const qbr_int64* x, const qbr_int64* values,
                                                                      const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const unsigned char* x,
                                                                     const unsigned char* values, const int* starts,
                                                                     const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const float* x, const float* values,
                                                                       const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const double* x, const double* values,
                                                                       const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const int* x, const int* values,
                                                                      const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const qbr_int64* x, const qbr_int64* values,
                                                                      const int* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const unsigned char* x,
                                                                     const unsigned char* values,
                                                                     const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const float* x, const float* values,
                                                                       const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const double* x, const double* values,
                                                                       const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const int* x, const int* values,
                                                                      const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const qbr_int64* x, const qbr_int64* values,
                                                                      const qbr_int64* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                     const unsigned char* x,
                                                                     const unsigned char* values,
                                                                     const qbr_int64* starts, const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const float* x, const float* values,
                                                                       const qbr_int64* starts,
                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                       const double* x, const double* values,
                                                                       const qbr_int64* starts,
                                                                       const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const int* x, const int* values,
                                                                      const qbr_int64* starts,
                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                      const qbr_int64* x, const qbr_int64* values,
                                                                      const qbr_int64* starts,
                                                                      const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const unsigned char* x,
                                                                              const unsigned char* values,
                                                                              const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const float* x, const float* values,
                                                                                const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const double* x, const double* values,
                                                                                const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const int* x, const int* values,
                                                                               const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const qbr_int64* x,
                                                                               const qbr_int64* values,
                                                                               const int* starts, const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const unsigned char* x,
                                                                              const unsigned char* values,
                                                                              const int* starts,
                                                                              const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const float* x, const float* values,
                                                                                const int* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const double* x, const double* values,
                                                                                const int* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const int* x, const int* values,
                                                                               const int* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const qbr_int64* x,
                                                                               const qbr_int64* values,
                                                                               const int* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const unsigned char* x,
                                                                              const unsigned char* values,
                                                                              const qbr_int64* starts,
                                                                              const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const float* x, const float* values,
                                                                                const qbr_int64* starts,
                                                                                const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const double* x, const double* values,
                                                                                const qbr_int64* starts,
                                                                                const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const int* x, const int* values,
                                                                               const qbr_int64* starts,
                                                                               const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const qbr_int64* x,
                                                                               const qbr_int64* values,
                                                                               const qbr_int64* starts,
                                                                               const int* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                              const unsigned char* x,
                                                                              const unsigned char* values,
                                                                              const qbr_int64* starts,
                                                                              const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const float* x, const float* values,
                                                                                const qbr_int64* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                const double* x, const double* values,
                                                                                const qbr_int64* starts,
                                                                                const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const int* x, const int* values,
                                                                               const qbr_int64* starts,
                                                                               const qbr_int64* columns);
QBR_API int QBR_CALL qbr_graph_mxv_any_times_i32_nomatval_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                               const qbr_int64* x,
                                                                               const qbr_int64* values,
                                                                               const qbr_int64* starts,
                                                                               const qbr_int64* columns);

/* ---- y := y + A * x by columns: the matrix holds the edges that arrive at each node, and each of them acts on its row
 * of y. The arrays of the matrix and x begin with column `begin`, y with its first element. ---- */

QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const unsigned char* x,
                                                                           const unsigned char* values,
                                                                           const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const float* x, const float* values,
                                                                             const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const double* x, const double* values,
                                                                             const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const int* x, const int* values,
                                                                            const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const qbr_int64* x, const qbr_int64* values,
                                                                            const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const unsigned char* x,
                                                                           const unsigned char* values,
                                                                           const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const float* x, const float* values,
                                                                             const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const double* x, const double* values,
                                                                             const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const int* x, const int* values,
                                                                            const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const qbr_int64* x, const qbr_int64* values,
                                                                            const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const unsigned char* x,
                                                                           const unsigned char* values,
                                                                           const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const float* x, const float* values,
                                                                             const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const double* x, const double* values,
                                                                             const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const int* x, const int* values,
                                                                            const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const qbr_int64* x, const qbr_int64* values,
                                                                            const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const unsigned char* x,
                                                                           const unsigned char* values,
                                                                           const qbr_int64* starts,
                                                                           const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const float* x, const float* values,
                                                                             const qbr_int64* starts,
                                                                             const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                             const double* x, const double* values,
                                                                             const qbr_int64* starts,
                                                                             const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const int* x, const int* values,
                                                                            const qbr_int64* starts,
                                                                            const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const qbr_int64* x, const qbr_int64* values,
                                                                            const qbr_int64* starts,
                                                                            const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const unsigned char* x,
                                                                                    const unsigned char* values,
                                                                                    const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i32_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, float* y, const float* x, const float* values, const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const double* x,
                                                                                      const double* values,
                                                                                      const int* starts,
                                                                                      const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i32_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, float* y, const int* x, const int* values, const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const qbr_int64* x,
                                                                                     const qbr_int64* values,
                                                                                     const int* starts,
                                                                                     const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const unsigned char* x,
                                                                                    const unsigned char* values,
                                                                                    const int* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const float* x,
                                                                                      const float* values,
                                                                                      const int* starts,
                                                                                      const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const double* x,
                                                                                      const double* values,
                                                                                      const int* starts,
                                                                                      const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const int* x,
                                                                                     const int* values,
                                                                                     const int* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const qbr_int64* x,
                                                                                     const qbr_int64* values,
                                                                                     const int* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const unsigned char* x,
                                                                                    const unsigned char* values,
                                                                                    const qbr_int64* starts,
                                                                                    const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const float* x,
                                                                                      const float* values,
                                                                                      const qbr_int64* starts,
                                                                                      const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const double* x,
                                                                                      const double* values,
                                                                                      const qbr_int64* starts,
                                                                                      const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const int* x,
                                                                                     const int* values,
                                                                                     const qbr_int64* starts,
                                                                                     const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const qbr_int64* x,
                                                                                     const qbr_int64* values,
                                                                                     const qbr_int64* starts,
                                                                                     const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const unsigned char* x,
                                                                                    const unsigned char* values,
                                                                                    const qbr_int64* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const float* x,
                                                                                      const float* values,
                                                                                      const qbr_int64* starts,
                                                                                      const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                      float* y, const double* x,
                                                                                      const double* values,
                                                                                      const qbr_int64* starts,
                                                                                      const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const int* x,
                                                                                     const int* values,
                                                                                     const qbr_int64* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_fp32_nomatval_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const qbr_int64* x,
                                                                                     const qbr_int64* values,
                                                                                     const qbr_int64* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const unsigned char* x,
                                                                          const unsigned char* values,
                                                                          const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                            const float* x, const float* values,
                                                                            const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                            const double* x, const double* values,
                                                                            const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const int* x, const int* values,
                                                                           const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const qbr_int64* x, const qbr_int64* values,
                                                                           const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const unsigned char* x,
                                                                          const unsigned char* values,
                                                                          const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                            const float* x, const float* values,
                                                                            const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                            const double* x, const double* values,
                                                                            const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const int* x, const int* values,
                                                                           const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const qbr_int64* x, const qbr_int64* values,
                                                                           const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const unsigned char* x,
                                                                          const unsigned char* values,
                                                                          const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                            const float* x, const float* values,
                                                                            const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                            const double* x, const double* values,
                                                                            const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const int* x, const int* values,
                                                                           const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const qbr_int64* x, const qbr_int64* values,
                                                                           const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const unsigned char* x,
                                                                          const unsigned char* values,
                                                                          const qbr_int64* starts,
                                                                          const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                            const float* x, const float* values,
                                                                            const qbr_int64* starts,
                                                                            const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                            const double* x, const double* values,
                                                                            const qbr_int64* starts,
                                                                            const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const int* x, const int* values,
                                                                           const qbr_int64* starts,
                                                                           const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const qbr_int64* x, const qbr_int64* values,
                                                                           const qbr_int64* starts,
                                                                           const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const unsigned char* x,
                                                                                   const unsigned char* values,
                                                                                   const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i32_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, int* y, const float* x, const float* values, const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i32_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, int* y, const double* x, const double* values, const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const int* x,
                                                                                    const int* values,
                                                                                    const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const qbr_int64* x,
                                                                                    const qbr_int64* values,
                                                                                    const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const unsigned char* x,
                                                                                   const unsigned char* values,
                                                                                   const int* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     int* y, const float* x,
                                                                                     const float* values,
                                                                                     const int* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     int* y, const double* x,
                                                                                     const double* values,
                                                                                     const int* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i32_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, int* y, const int* x, const int* values, const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const qbr_int64* x,
                                                                                    const qbr_int64* values,
                                                                                    const int* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const unsigned char* x,
                                                                                   const unsigned char* values,
                                                                                   const qbr_int64* starts,
                                                                                   const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     int* y, const float* x,
                                                                                     const float* values,
                                                                                     const qbr_int64* starts,
                                                                                     const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     int* y, const double* x,
                                                                                     const double* values,
                                                                                     const qbr_int64* starts,
                                                                                     const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i64_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, int* y, const int* x, const int* values, const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const qbr_int64* x,
                                                                                    const qbr_int64* values,
                                                                                    const qbr_int64* starts,
                                                                                    const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const unsigned char* x,
                                                                                   const unsigned char* values,
                                                                                   const qbr_int64* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     int* y, const float* x,
                                                                                     const float* values,
                                                                                     const qbr_int64* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     int* y, const double* x,
                                                                                     const double* values,
                                                                                     const qbr_int64* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const int* x,
                                                                                    const int* values,
                                                                                    const qbr_int64* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_plus_times_i32_nomatval_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const qbr_int64* x,
                                                                                    const qbr_int64* values,
                                                                                    const qbr_int64* starts,
                                                                                    const qbr_int64* rows);
/* The least of y and the sums */
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const unsigned char* x,
                                                                        const unsigned char* values, const int* starts,
                                                                        const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const float* x, const float* values,
                                                                          const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const double* x, const double* values,
                                                                          const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const int* x, const int* values,
                                                                         const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const qbr_int64* x, const qbr_int64* values,
                                                                         const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const unsigned char* x,
                                                                        const unsigned char* values, const int* starts,
                                                                        const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const float* x, const float* values,
                                                                          const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const double* x, const double* values,
                                                                          const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const int* x, const int* values,
                                                                         const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const qbr_int64* x, const qbr_int64* values,
                                                                         const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const unsigned char* x,
                                                                        const unsigned char* values,
                                                                        const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const float* x, const float* values,
                                                                          const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const double* x, const double* values,
                                                                          const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const int* x, const int* values,
                                                                         const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const qbr_int64* x, const qbr_int64* values,
                                                                         const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                        const unsigned char* x,
                                                                        const unsigned char* values,
                                                                        const qbr_int64* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const float* x, const float* values,
                                                                          const qbr_int64* starts,
                                                                          const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const double* x, const double* values,
                                                                          const qbr_int64* starts,
                                                                          const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const int* x, const int* values,
                                                                         const qbr_int64* starts,
                                                                         const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const qbr_int64* x, const qbr_int64* values,
                                                                         const qbr_int64* starts,
                                                                         const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const unsigned char* x,
                                                                                 const unsigned char* values,
                                                                                 const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const float* x,
                                                                                   const float* values,
                                                                                   const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const double* x,
                                                                                   const double* values,
                                                                                   const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const int* x,
                                                                                  const int* values, const int* starts,
                                                                                  const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const qbr_int64* x,
                                                                                  const qbr_int64* values,
                                                                                  const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const unsigned char* x,
                                                                                 const unsigned char* values,
                                                                                 const int* starts,
                                                                                 const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const float* x,
                                                                                   const float* values,
                                                                                   const int* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const double* x,
                                                                                   const double* values,
                                                                                   const int* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const int* x,
                                                                                  const int* values, const int* starts,
                                                                                  const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const qbr_int64* x,
                                                                                  const qbr_int64* values,
                                                                                  const int* starts,
                                                                                  const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const unsigned char* x,
                                                                                 const unsigned char* values,
                                                                                 const qbr_int64* starts,
                                                                                 const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const float* x,
                                                                                   const float* values,
                                                                                   const qbr_int64* starts,
                                                                                   const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const double* x,
                                                                                   const double* values,
                                                                                   const qbr_int64* starts,
                                                                                   const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i64_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, int* y, const int* x, const int* values, const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const qbr_int64* x,
                                                                                  const qbr_int64* values,
                                                                                  const qbr_int64* starts,
                                                                                  const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                                 const unsigned char* x,
                                                                                 const unsigned char* values,
                                                                                 const qbr_int64* starts,
                                                                                 const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const float* x,
                                                                                   const float* values,
                                                                                   const qbr_int64* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const double* x,
                                                                                   const double* values,
                                                                                   const qbr_int64* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const int* x,
                                                                                  const int* values,
                                                                                  const qbr_int64* starts,
                                                                                  const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_min_plus_i32_nomatval_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const qbr_int64* x,
                                                                                  const qbr_int64* values,
                                                                                  const qbr_int64* starts,
                                                                                  const qbr_int64* rows);
/* The last product. Rows without edges keep what y holds. */
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                          const unsigned char* x,
                                                                          const unsigned char* values,
                                                                          const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const float* x, const float* values,
                                                                            const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const double* x, const double* values,
                                                                            const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const int* x, const int* values,
                                                                           const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const qbr_int64* x, const qbr_int64* values,
                                                                           const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                          const unsigned char* x,
                                                                          const unsigned char* values,
                                                                          const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const float* x, const float* values,
                                                                            const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const double* x, const double* values,
                                                                            const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const int* x, const int* values,
                                                                           const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const qbr_int64* x, const qbr_int64* values,
                                                                           const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                          const unsigned char* x,
                                                                          const unsigned char* values,
                                                                          const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const float* x, const float* values,
                                                                            const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const double* x, const double* values,
                                                                            const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const int* x, const int* values,
                                                                           const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const qbr_int64* x, const qbr_int64* values,
                                                                           const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                          const unsigned char* x,
                                                                          const unsigned char* values,
                                                                          const qbr_int64* starts,
                                                                          const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const float* x, const float* values,
                                                                            const qbr_int64* starts,
                                                                            const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                            const double* x, const double* values,
                                                                            const qbr_int64* starts,
                                                                            const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const int* x, const int* values,
                                                                           const qbr_int64* starts,
                                                                           const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, float* y,
                                                                           const qbr_int64* x, const qbr_int64* values,
                                                                           const qbr_int64* starts,
                                                                           const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   float* y, const unsigned char* x,
                                                                                   const unsigned char* values,
                                                                                   const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i32_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, float* y, const float* x, const float* values, const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const double* x,
                                                                                     const double* values,
                                                                                     const int* starts,
                                                                                     const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const int* x,
                                                                                    const int* values,
                                                                                    const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const qbr_int64* x,
                                                                                    const qbr_int64* values,
                                                                                    const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   float* y, const unsigned char* x,
                                                                                   const unsigned char* values,
                                                                                   const int* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const float* x,
                                                                                     const float* values,
                                                                                     const int* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const double* x,
                                                                                     const double* values,
                                                                                     const int* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const int* x,
                                                                                    const int* values,
                                                                                    const int* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const qbr_int64* x,
                                                                                    const qbr_int64* values,
                                                                                    const int* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   float* y, const unsigned char* x,
                                                                                   const unsigned char* values,
                                                                                   const qbr_int64* starts,
                                                                                   const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const float* x,
                                                                                     const float* values,
                                                                                     const qbr_int64* starts,
                                                                                     const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const double* x,
                                                                                     const double* values,
                                                                                     const qbr_int64* starts,
                                                                                     const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const int* x,
                                                                                    const int* values,
                                                                                    const qbr_int64* starts,
                                                                                    const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const qbr_int64* x,
                                                                                    const qbr_int64* values,
                                                                                    const qbr_int64* starts,
                                                                                    const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   float* y, const unsigned char* x,
                                                                                   const unsigned char* values,
                                                                                   const qbr_int64* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const float* x,
                                                                                     const float* values,
                                                                                     const qbr_int64* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                     float* y, const double* x,
                                                                                     const double* values,
                                                                                     const qbr_int64* starts,
                                                                                     const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const int* x,
                                                                                    const int* values,
                                                                                    const qbr_int64* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_fp32_nomatval_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    float* y, const qbr_int64* x,
                                                                                    const qbr_int64* values,
                                                                                    const qbr_int64* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const unsigned char* x,
                                                                         const unsigned char* values, const int* starts,
                                                                         const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const float* x, const float* values,
                                                                           const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const double* x, const double* values,
                                                                           const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const int* x, const int* values,
                                                                          const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const qbr_int64* x, const qbr_int64* values,
                                                                          const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const unsigned char* x,
                                                                         const unsigned char* values, const int* starts,
                                                                         const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const float* x, const float* values,
                                                                           const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const double* x, const double* values,
                                                                           const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const int* x, const int* values,
                                                                          const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const qbr_int64* x, const qbr_int64* values,
                                                                          const int* starts, const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const unsigned char* x,
                                                                         const unsigned char* values,
                                                                         const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const float* x, const float* values,
                                                                           const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const double* x, const double* values,
                                                                           const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const int* x, const int* values,
                                                                          const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const qbr_int64* x, const qbr_int64* values,
                                                                          const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                         const unsigned char* x,
                                                                         const unsigned char* values,
                                                                         const qbr_int64* starts,
                                                                         const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const float* x, const float* values,
                                                                           const qbr_int64* starts,
                                                                           const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                           const double* x, const double* values,
                                                                           const qbr_int64* starts,
                                                                           const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const int* x, const int* values,
                                                                          const qbr_int64* starts,
                                                                          const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, int* y,
                                                                          const qbr_int64* x, const qbr_int64* values,
                                                                          const qbr_int64* starts,
                                                                          const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const unsigned char* x,
                                                                                  const unsigned char* values,
                                                                                  const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const float* x,
                                                                                    const float* values,
                                                                                    const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const double* x,
                                                                                    const double* values,
                                                                                    const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const int* x,
                                                                                   const int* values, const int* starts,
                                                                                   const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const qbr_int64* x,
                                                                                   const qbr_int64* values,
                                                                                   const int* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const unsigned char* x,
                                                                                  const unsigned char* values,
                                                                                  const int* starts,
                                                                                  const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const float* x,
                                                                                    const float* values,
                                                                                    const int* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const double* x,
                                                                                    const double* values,
                                                                                    const int* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const int* x,
                                                                                   const int* values, const int* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const qbr_int64* x,
                                                                                   const qbr_int64* values,
                                                                                   const int* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const unsigned char* x,
                                                                                  const unsigned char* values,
                                                                                  const qbr_int64* starts,
                                                                                  const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const float* x,
                                                                                    const float* values,
                                                                                    const qbr_int64* starts,
                                                                                    const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const double* x,
                                                                                    const double* values,
                                                                                    const qbr_int64* starts,
                                                                                    const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i64_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, int* y, const int* x, const int* values, const qbr_int64* starts, const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const qbr_int64* x,
                                                                                   const qbr_int64* values,
                                                                                   const qbr_int64* starts,
                                                                                   const int* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                  int* y, const unsigned char* x,
                                                                                  const unsigned char* values,
                                                                                  const qbr_int64* starts,
                                                                                  const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const float* x,
                                                                                    const float* values,
                                                                                    const qbr_int64* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                    int* y, const double* x,
                                                                                    const double* values,
                                                                                    const qbr_int64* starts,
                                                                                    const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const int* x,
                                                                                   const int* values,
                                                                                   const qbr_int64* starts,
                                                                                   const qbr_int64* rows);
QBR_API int QBR_CALL qbr_graph_mxv_csc_any_times_i32_nomatval_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                                   int* y, const qbr_int64* x,
                                                                                   const qbr_int64* values,
                                                                                   const qbr_int64* starts,
                                                                                   const qbr_int64* rows);
/* For threads that each had a y of their own, `stride` elements apart in `buffers`: joins `count` of them with y,
 * elements `begin` to `end` - 1. any: the last that is not zero; min: the least; plus: the sum */
QBR_API int QBR_CALL qbr_graph_merge_any_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                             int count, const unsigned char* buffers, unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                             int count, const unsigned char* buffers, unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                             int count, const unsigned char* buffers, unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                             int count, const unsigned char* buffers, unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_any_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                             int count, const unsigned char* buffers, unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                             int count, const unsigned char* buffers, unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                             int count, const unsigned char* buffers, unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                             int count, const unsigned char* buffers, unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_min_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const unsigned char* buffers,
                                                              unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                                int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                                int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const unsigned char* buffers,
                                                              unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                                int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                                int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const unsigned char* buffers,
                                                              unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                                int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                                int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const qbr_int64* buffers, qbr_int64* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                              int count, const unsigned char* buffers,
                                                              unsigned char* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i64_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                                int count, const float* buffers, float* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i64_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                                int count, const double* buffers, double* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i64_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const int* buffers, int* y);
QBR_API int QBR_CALL qbr_graph_merge_plus_def_i64_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, qbr_int64 stride,
                                                               int count, const qbr_int64* buffers, qbr_int64* y);

/* ---- C := A * B, in two phases ---- */

/* counts[i + 1] := the entries that row i of C will have; summed up they are c_starts. `marks` has an element for each
 * column of B, 0 at first. */
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i32_i32_bl_avx2(qbr_int64 begin, qbr_int64 end, const int* a_starts,
                                                                  const int* a_columns, const int* b_starts,
                                                                  const int* b_columns, int* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i32_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end, const int* a_starts,
                                                                    const int* a_columns, const int* b_starts,
                                                                    const int* b_columns, int* counts,
                                                                    qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i32_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end, const int* a_starts,
                                                                    const int* a_columns, const int* b_starts,
                                                                    const int* b_columns, int* counts,
                                                                    qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i32_i32_i32_avx2(qbr_int64 begin, qbr_int64 end, const int* a_starts,
                                                                   const int* a_columns, const int* b_starts,
                                                                   const int* b_columns, int* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i32_i32_i64_avx2(qbr_int64 begin, qbr_int64 end, const int* a_starts,
                                                                   const int* a_columns, const int* b_starts,
                                                                   const int* b_columns, int* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i32_i64_bl_avx2(qbr_int64 begin, qbr_int64 end, const int* a_starts,
                                                                  const qbr_int64* a_columns, const int* b_starts,
                                                                  const qbr_int64* b_columns, int* counts,
                                                                  qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i32_i64_fp32_avx2(qbr_int64 begin, qbr_int64 end, const int* a_starts,
                                                                    const qbr_int64* a_columns, const int* b_starts,
                                                                    const qbr_int64* b_columns, int* counts,
                                                                    qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i32_i64_fp64_avx2(qbr_int64 begin, qbr_int64 end, const int* a_starts,
                                                                    const qbr_int64* a_columns, const int* b_starts,
                                                                    const qbr_int64* b_columns, int* counts,
                                                                    qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i32_i64_i32_avx2(qbr_int64 begin, qbr_int64 end, const int* a_starts,
                                                                   const qbr_int64* a_columns, const int* b_starts,
                                                                   const qbr_int64* b_columns, int* counts,
                                                                   qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i32_i64_i64_avx2(qbr_int64 begin, qbr_int64 end, const int* a_starts,
                                                                   const qbr_int64* a_columns, const int* b_starts,
                                                                   const qbr_int64* b_columns, int* counts,
                                                                   qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i64_i32_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                  const qbr_int64* a_starts, const int* a_columns,
                                                                  const qbr_int64* b_starts, const int* b_columns,
                                                                  qbr_int64* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i64_i32_fp32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                    const qbr_int64* a_starts, const int* a_columns,
                                                                    const qbr_int64* b_starts, const int* b_columns,
                                                                    qbr_int64* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i64_i32_fp64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                    const qbr_int64* a_starts, const int* a_columns,
                                                                    const qbr_int64* b_starts, const int* b_columns,
                                                                    qbr_int64* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i64_i32_i32_avx2(qbr_int64 begin, qbr_int64 end,
                                                                   const qbr_int64* a_starts, const int* a_columns,
                                                                   const qbr_int64* b_starts, const int* b_columns,
                                                                   qbr_int64* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i64_i32_i64_avx2(qbr_int64 begin, qbr_int64 end,
                                                                   const qbr_int64* a_starts, const int* a_columns,
                                                                   const qbr_int64* b_starts, const int* b_columns,
                                                                   qbr_int64* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i64_i64_bl_avx2(qbr_int64 begin, qbr_int64 end,
                                                                  const qbr_int64* a_starts, const qbr_int64* a_columns,
                                                                  const qbr_int64* b_starts, const qbr_int64* b_columns,
                                                                  qbr_int64* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i64_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* b_starts,
    const qbr_int64* b_columns, qbr_int64* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i64_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* b_starts,
    const qbr_int64* b_columns, qbr_int64* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i64_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* b_starts,
    const qbr_int64* b_columns, qbr_int64* counts, qbr_int64* marks);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase1_def_i64_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* b_starts,
    const qbr_int64* b_columns, qbr_int64* counts, qbr_int64* marks);
/* The rows of C, with ascending columns. `marks` has an element for each column of B. They are lower than `base` at
 * first, as those of the first phase are than end + 1, and base + c_starts[end] is above all of them afterwards. */
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const unsigned char* a,
    const int* b_starts, const int* b_columns, const unsigned char* b, const int* c_starts, int* c_columns, float* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const float* a, const int* b_starts,
    const int* b_columns, const float* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const double* a, const int* b_starts,
    const int* b_columns, const double* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const int* a, const int* b_starts,
    const int* b_columns, const int* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const qbr_int64* a, const int* b_starts,
    const int* b_columns, const qbr_int64* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const int* b_starts, const qbr_int64* b_columns, const unsigned char* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const float* a,
    const int* b_starts, const qbr_int64* b_columns, const float* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const double* a,
    const int* b_starts, const qbr_int64* b_columns, const double* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const int* a, const int* b_starts,
    const qbr_int64* b_columns, const int* b, const int* c_starts, qbr_int64* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const int* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i64_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const int* b_columns, const unsigned char* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i64_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const float* a,
    const qbr_int64* b_starts, const int* b_columns, const float* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i64_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const double* a,
    const qbr_int64* b_starts, const int* b_columns, const double* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i64_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const int* a,
    const qbr_int64* b_starts, const int* b_columns, const int* b, const qbr_int64* c_starts, int* c_columns, float* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i64_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const int* b_columns, const qbr_int64* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i64_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const unsigned char* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i64_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const float* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i64_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const double* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i64_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const int* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i64_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i32_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const unsigned char* a,
    const int* b_starts, const int* b_columns, const unsigned char* b, const int* c_starts, int* c_columns, int* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i32_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const float* a, const int* b_starts,
    const int* b_columns, const float* b, const int* c_starts, int* c_columns, int* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i32_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const double* a, const int* b_starts,
    const int* b_columns, const double* b, const int* c_starts, int* c_columns, int* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i32_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const int* a, const int* b_starts,
    const int* b_columns, const int* b, const int* c_starts, int* c_columns, int* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i32_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const qbr_int64* a, const int* b_starts,
    const int* b_columns, const qbr_int64* b, const int* c_starts, int* c_columns, int* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i32_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const int* b_starts, const qbr_int64* b_columns, const unsigned char* b, const int* c_starts, qbr_int64* c_columns,
    int* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i32_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const float* a,
    const int* b_starts, const qbr_int64* b_columns, const float* b, const int* c_starts, qbr_int64* c_columns, int* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i32_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const double* a,
    const int* b_starts, const qbr_int64* b_columns, const double* b, const int* c_starts, qbr_int64* c_columns, int* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i32_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const int* a, const int* b_starts,
    const qbr_int64* b_columns, const int* b, const int* c_starts, qbr_int64* c_columns, int* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i32_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const int* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const int* c_starts, qbr_int64* c_columns,
    int* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i64_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const int* b_columns, const unsigned char* b, const qbr_int64* c_starts, int* c_columns,
    int* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i64_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const float* a,
    const qbr_int64* b_starts, const int* b_columns, const float* b, const qbr_int64* c_starts, int* c_columns, int* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i64_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const double* a,
    const qbr_int64* b_starts, const int* b_columns, const double* b, const qbr_int64* c_starts, int* c_columns, int* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i64_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const int* a,
    const qbr_int64* b_starts, const int* b_columns, const int* b, const qbr_int64* c_starts, int* c_columns, int* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i64_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const int* b_columns, const qbr_int64* b, const qbr_int64* c_starts, int* c_columns,
    int* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i64_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const unsigned char* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, int* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i64_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const float* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, int* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i64_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const double* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, int* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i64_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const int* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, int* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i32_def_i64_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, int* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i32_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const unsigned char* a,
    const int* b_starts, const int* b_columns, const unsigned char* b, const int* c_starts, int* c_columns,
    qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i32_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const float* a, const int* b_starts,
    const int* b_columns, const float* b, const int* c_starts, int* c_columns, qbr_int64* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i32_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const double* a, const int* b_starts,
    const int* b_columns, const double* b, const int* c_starts, int* c_columns, qbr_int64* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i32_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const int* a, const int* b_starts,
    const int* b_columns, const int* b, const int* c_starts, int* c_columns, qbr_int64* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i32_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const qbr_int64* a, const int* b_starts,
    const int* b_columns, const qbr_int64* b, const int* c_starts, int* c_columns, qbr_int64* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i32_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const int* b_starts, const qbr_int64* b_columns, const unsigned char* b, const int* c_starts, qbr_int64* c_columns,
    qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i32_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const float* a,
    const int* b_starts, const qbr_int64* b_columns, const float* b, const int* c_starts, qbr_int64* c_columns,
    qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i32_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const double* a,
    const int* b_starts, const qbr_int64* b_columns, const double* b, const int* c_starts, qbr_int64* c_columns,
    qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i32_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const int* a, const int* b_starts,
    const qbr_int64* b_columns, const int* b, const int* c_starts, qbr_int64* c_columns, qbr_int64* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i32_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const int* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const int* c_starts, qbr_int64* c_columns,
    qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i64_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const int* b_columns, const unsigned char* b, const qbr_int64* c_starts, int* c_columns,
    qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i64_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const float* a,
    const qbr_int64* b_starts, const int* b_columns, const float* b, const qbr_int64* c_starts, int* c_columns,
    qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i64_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const double* a,
    const qbr_int64* b_starts, const int* b_columns, const double* b, const qbr_int64* c_starts, int* c_columns,
    qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i64_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const int* a,
    const qbr_int64* b_starts, const int* b_columns, const int* b, const qbr_int64* c_starts, int* c_columns,
    qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i64_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const int* b_columns, const qbr_int64* b, const qbr_int64* c_starts, int* c_columns,
    qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i64_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const unsigned char* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i64_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const float* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i64_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const double* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i64_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const int* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_times_i64_def_i64_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, qbr_int64* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i32_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const unsigned char* a,
    const int* b_starts, const int* b_columns, const unsigned char* b, const int* c_starts, int* c_columns, float* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i32_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const float* a, const int* b_starts,
    const int* b_columns, const float* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i32_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const double* a, const int* b_starts,
    const int* b_columns, const double* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i32_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const int* a, const int* b_starts,
    const int* b_columns, const int* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i32_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const qbr_int64* a, const int* b_starts,
    const int* b_columns, const qbr_int64* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i32_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const int* b_starts, const qbr_int64* b_columns, const unsigned char* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i32_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const float* a,
    const int* b_starts, const qbr_int64* b_columns, const float* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i32_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const double* a,
    const int* b_starts, const qbr_int64* b_columns, const double* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i32_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const int* a, const int* b_starts,
    const qbr_int64* b_columns, const int* b, const int* c_starts, qbr_int64* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i32_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const int* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i64_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const int* b_columns, const unsigned char* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i64_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const float* a,
    const qbr_int64* b_starts, const int* b_columns, const float* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i64_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const double* a,
    const qbr_int64* b_starts, const int* b_columns, const double* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i64_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const int* a,
    const qbr_int64* b_starts, const int* b_columns, const int* b, const qbr_int64* c_starts, int* c_columns, float* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i64_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const int* b_columns, const qbr_int64* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i64_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const unsigned char* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i64_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const float* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i64_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const double* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i64_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const int* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_first_fp32_def_i64_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i32_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const unsigned char* a,
    const int* b_starts, const int* b_columns, const unsigned char* b, const int* c_starts, int* c_columns, float* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i32_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const float* a, const int* b_starts,
    const int* b_columns, const float* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i32_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const double* a, const int* b_starts,
    const int* b_columns, const double* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i32_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const int* a, const int* b_starts,
    const int* b_columns, const int* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i32_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const qbr_int64* a, const int* b_starts,
    const int* b_columns, const qbr_int64* b, const int* c_starts, int* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i32_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const int* b_starts, const qbr_int64* b_columns, const unsigned char* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i32_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const float* a,
    const int* b_starts, const qbr_int64* b_columns, const float* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i32_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const double* a,
    const int* b_starts, const qbr_int64* b_columns, const double* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i32_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const int* a, const int* b_starts,
    const qbr_int64* b_columns, const int* b, const int* c_starts, qbr_int64* c_columns, float* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i32_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const int* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const int* c_starts, qbr_int64* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i64_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const int* b_columns, const unsigned char* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i64_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const float* a,
    const qbr_int64* b_starts, const int* b_columns, const float* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i64_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const double* a,
    const qbr_int64* b_starts, const int* b_columns, const double* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i64_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const int* a,
    const qbr_int64* b_starts, const int* b_columns, const int* b, const qbr_int64* c_starts, int* c_columns, float* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i64_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const int* b_columns, const qbr_int64* b, const qbr_int64* c_starts, int* c_columns,
    float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i64_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const unsigned char* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i64_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const float* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i64_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const double* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i64_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const int* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_plus_second_fp32_def_i64_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, float* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i32_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const unsigned char* a,
    const int* b_starts, const int* b_columns, const unsigned char* b, const int* c_starts, int* c_columns,
    unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i32_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const float* a, const int* b_starts,
    const int* b_columns, const float* b, const int* c_starts, int* c_columns, unsigned char* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i32_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const double* a, const int* b_starts,
    const int* b_columns, const double* b, const int* c_starts, int* c_columns, unsigned char* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i32_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const int* a, const int* b_starts,
    const int* b_columns, const int* b, const int* c_starts, int* c_columns, unsigned char* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i32_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const int* a_columns, const qbr_int64* a, const int* b_starts,
    const int* b_columns, const qbr_int64* b, const int* c_starts, int* c_columns, unsigned char* c, qbr_int64* marks,
    qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i32_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const int* b_starts, const qbr_int64* b_columns, const unsigned char* b, const int* c_starts, qbr_int64* c_columns,
    unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i32_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const float* a,
    const int* b_starts, const qbr_int64* b_columns, const float* b, const int* c_starts, qbr_int64* c_columns,
    unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i32_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const double* a,
    const int* b_starts, const qbr_int64* b_columns, const double* b, const int* c_starts, qbr_int64* c_columns,
    unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i32_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const int* a, const int* b_starts,
    const qbr_int64* b_columns, const int* b, const int* c_starts, qbr_int64* c_columns, unsigned char* c,
    qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i32_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const int* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const int* c_starts, qbr_int64* c_columns,
    unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i64_i32_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const int* b_columns, const unsigned char* b, const qbr_int64* c_starts, int* c_columns,
    unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i64_i32_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const float* a,
    const qbr_int64* b_starts, const int* b_columns, const float* b, const qbr_int64* c_starts, int* c_columns,
    unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i64_i32_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const double* a,
    const qbr_int64* b_starts, const int* b_columns, const double* b, const qbr_int64* c_starts, int* c_columns,
    unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i64_i32_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const int* a,
    const qbr_int64* b_starts, const int* b_columns, const int* b, const qbr_int64* c_starts, int* c_columns,
    unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i64_i32_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const int* b_columns, const qbr_int64* b, const qbr_int64* c_starts, int* c_columns,
    unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i64_i64_bl_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const unsigned char* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const unsigned char* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i64_i64_fp32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const float* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i64_i64_fp64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const double* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i64_i64_i32_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const int* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, unsigned char* c, qbr_int64* marks, qbr_int64 base);
QBR_API int QBR_CALL qbr_graph_mxm_gus_phase2_any_pair_bl_def_i64_i64_i64_avx2(
    qbr_int64 begin, qbr_int64 end, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a,
    const qbr_int64* b_starts, const qbr_int64* b_columns, const qbr_int64* b, const qbr_int64* c_starts,
    qbr_int64* c_columns, unsigned char* c, qbr_int64* marks, qbr_int64 base);

/* ---- C<M> := A * B where a mask M names the entries that are wanted: each is the product of a row of A with a column
 * of B, which therefore comes by columns. Both need their entries in ascending order, or some are missed. With `drop`,
 * entries without a common node get the complement of their column, ~column, and the result is their number. Rows
 * `first` to `last` - 1 are worked on. ---- */

/* The mask is A itself. `columns` and `values` begin with row `first`; columns hold a copy of those of A. nomaskval:
 * with `drop`, entries count whatever `values` holds; else those whose value is 0 before are dropped. */
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i32_i32_bl_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const unsigned char* a_values, const int* b_starts,
    const int* b_rows, const unsigned char* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i32_i32_fp32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const float* a_values, const int* b_starts,
    const int* b_rows, const float* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i32_i32_fp64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const double* a_values, const int* b_starts,
    const int* b_rows, const double* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i32_i32_i32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const int* a_values, const int* b_starts,
    const int* b_rows, const int* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i32_i32_i64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const qbr_int64* a_values, const int* b_starts,
    const int* b_rows, const qbr_int64* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a_values,
    const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const float* a_values,
    const int* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const double* a_values,
    const int* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const int* a_values,
    const int* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i64_i32_bl_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a_values,
    const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i64_i32_fp32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const float* a_values,
    const qbr_int64* b_starts, const int* b_rows, const float* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i64_i32_fp64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const double* a_values,
    const qbr_int64* b_starts, const int* b_rows, const double* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i64_i32_i32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const int* a_values,
    const qbr_int64* b_starts, const int* b_rows, const int* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i64_i32_i64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i32_i32_bl_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const unsigned char* a_values, const int* b_starts,
    const int* b_rows, const unsigned char* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i32_i32_fp32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const float* a_values, const int* b_starts,
    const int* b_rows, const float* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i32_i32_fp64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const double* a_values, const int* b_starts,
    const int* b_rows, const double* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i32_i32_i32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const int* a_values, const int* b_starts,
    const int* b_rows, const int* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i32_i32_i64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const qbr_int64* a_values, const int* b_starts,
    const int* b_rows, const qbr_int64* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a_values,
    const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const float* a_values,
    const int* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const double* a_values,
    const int* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const int* a_values,
    const int* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i64_i32_bl_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a_values,
    const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values, int* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i64_i32_fp32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const float* a_values,
    const qbr_int64* b_starts, const int* b_rows, const float* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i64_i32_fp64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const double* a_values,
    const qbr_int64* b_starts, const int* b_rows, const double* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i64_i32_i32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const int* a_values,
    const qbr_int64* b_starts, const int* b_rows, const int* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i64_i32_i64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns,
    qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i32_i32_bl_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const unsigned char* a_values, const int* b_starts,
    const int* b_rows, const unsigned char* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i32_i32_fp32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const float* a_values, const int* b_starts,
    const int* b_rows, const float* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i32_i32_fp64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const double* a_values, const int* b_starts,
    const int* b_rows, const double* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i32_i32_i32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const int* a_values, const int* b_starts,
    const int* b_rows, const int* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i32_i32_i64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const qbr_int64* a_values, const int* b_starts,
    const int* b_rows, const qbr_int64* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a_values,
    const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const float* a_values,
    const int* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const double* a_values,
    const int* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const int* a_values,
    const int* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i64_i32_bl_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a_values,
    const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i64_i32_fp32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const float* a_values,
    const qbr_int64* b_starts, const int* b_rows, const float* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i64_i32_fp64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const double* a_values,
    const qbr_int64* b_starts, const int* b_rows, const double* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i64_i32_i32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const int* a_values,
    const qbr_int64* b_starts, const int* b_rows, const int* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i64_i32_i64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i32_i32_bl_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const unsigned char* a_values, const int* b_starts,
    const int* b_rows, const unsigned char* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i32_i32_fp32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const float* a_values, const int* b_starts,
    const int* b_rows, const float* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i32_i32_fp64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const double* a_values, const int* b_starts,
    const int* b_rows, const double* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i32_i32_i32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const int* a_values, const int* b_starts,
    const int* b_rows, const int* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i32_i32_i64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const qbr_int64* a_values, const int* b_starts,
    const int* b_rows, const qbr_int64* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a_values,
    const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const float* a_values,
    const int* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const double* a_values,
    const int* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const int* a_values,
    const int* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i64_i32_bl_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a_values,
    const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values, int* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i64_i32_fp32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const float* a_values,
    const qbr_int64* b_starts, const int* b_rows, const float* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i64_i32_fp64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const double* a_values,
    const qbr_int64* b_starts, const int* b_rows, const double* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i64_i32_i32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const int* a_values,
    const qbr_int64* b_starts, const int* b_rows, const int* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i64_i32_i64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns,
    qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i32_i32_bl_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const unsigned char* a_values, const int* b_starts,
    const int* b_rows, const unsigned char* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i32_i32_fp32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const float* a_values, const int* b_starts,
    const int* b_rows, const float* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i32_i32_fp64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const double* a_values, const int* b_starts,
    const int* b_rows, const double* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i32_i32_i32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const int* a_values, const int* b_starts,
    const int* b_rows, const int* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i32_i32_i64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const qbr_int64* a_values, const int* b_starts,
    const int* b_rows, const qbr_int64* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a_values,
    const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const float* a_values,
    const int* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const double* a_values,
    const int* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const int* a_values,
    const int* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i64_i32_bl_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a_values,
    const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i64_i32_fp32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const float* a_values,
    const qbr_int64* b_starts, const int* b_rows, const float* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i64_i32_fp64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const double* a_values,
    const qbr_int64* b_starts, const int* b_rows, const double* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i64_i32_i32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const int* a_values,
    const qbr_int64* b_starts, const int* b_rows, const int* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i64_i32_i64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomaskval_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i32_i32_bl_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const unsigned char* a_values, const int* b_starts,
    const int* b_rows, const unsigned char* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i32_i32_fp32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const float* a_values, const int* b_starts,
    const int* b_rows, const float* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i32_i32_fp64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const double* a_values, const int* b_starts,
    const int* b_rows, const double* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i32_i32_i32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const int* a_values, const int* b_starts,
    const int* b_rows, const int* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i32_i32_i64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const qbr_int64* a_values, const int* b_starts,
    const int* b_rows, const qbr_int64* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a_values,
    const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const float* a_values,
    const int* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const double* a_values,
    const int* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const int* a_values,
    const int* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i64_i32_bl_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a_values,
    const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values, int* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i64_i32_fp32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const float* a_values,
    const qbr_int64* b_starts, const int* b_rows, const float* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i64_i32_fp64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const double* a_values,
    const qbr_int64* b_starts, const int* b_rows, const double* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i64_i32_i32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const int* a_values,
    const qbr_int64* b_starts, const int* b_rows, const int* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i64_i32_i64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomaskval_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns,
    qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i32_bl_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const unsigned char* a_values, const int* b_starts,
    const int* b_rows, const unsigned char* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i32_fp32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const float* a_values, const int* b_starts,
    const int* b_rows, const float* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i32_fp64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const double* a_values, const int* b_starts,
    const int* b_rows, const double* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i32_i32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const int* a_values, const int* b_starts,
    const int* b_rows, const int* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i32_i64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const qbr_int64* a_values, const int* b_starts,
    const int* b_rows, const qbr_int64* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a_values,
    const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const float* a_values,
    const int* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const double* a_values,
    const int* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const int* a_values,
    const int* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i64_i32_bl_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a_values,
    const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i64_i32_fp32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const float* a_values,
    const qbr_int64* b_starts, const int* b_rows, const float* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i64_i32_fp64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const double* a_values,
    const qbr_int64* b_starts, const int* b_rows, const double* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i64_i32_i32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const int* a_values,
    const qbr_int64* b_starts, const int* b_rows, const int* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i64_i32_i64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i32_nomatval_nomaskval_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i32_i32_bl_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const unsigned char* a_values, const int* b_starts,
    const int* b_rows, const unsigned char* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i32_i32_fp32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const float* a_values, const int* b_starts,
    const int* b_rows, const float* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i32_i32_fp64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const double* a_values, const int* b_starts,
    const int* b_rows, const double* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i32_i32_i32_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const int* a_values, const int* b_starts,
    const int* b_rows, const int* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i32_i32_i64_avx2(
    int first, int last, const int* a_starts, const int* a_columns, const qbr_int64* a_values, const int* b_starts,
    const int* b_rows, const qbr_int64* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const unsigned char* a_values,
    const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const float* a_values,
    const int* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const double* a_values,
    const int* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const int* a_values,
    const int* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const int* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i64_i32_bl_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const unsigned char* a_values,
    const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values, int* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i64_i32_fp32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const float* a_values,
    const qbr_int64* b_starts, const int* b_rows, const float* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i64_i32_fp64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const double* a_values,
    const qbr_int64* b_starts, const int* b_rows, const double* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i64_i32_i32_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const int* a_values,
    const qbr_int64* b_starts, const int* b_rows, const int* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i64_i32_i64_avx2(
    int first, int last, const qbr_int64* a_starts, const int* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const float* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const double* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const int* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values, qbr_int64* columns, qbr_int64* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_aliased_phase2_plus_times_i64_nomatval_nomaskval_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, const qbr_int64* a_starts, const qbr_int64* a_columns, const qbr_int64* a_values,
    const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values, qbr_int64* columns,
    qbr_int64* values, int drop);
/* Any mask, with rows of its own in mask_starts and `columns`, and in `values` where mask_valued is not 0. Where A or B
 * has no values, their address is null. */
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i32_i32_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns,
    const unsigned char* a_values, const int* b_starts, const int* b_rows, const unsigned char* b_values,
    const int* mask_starts, int* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i32_i32_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns, const float* a_values,
    const int* b_starts, const int* b_rows, const float* b_values, const int* mask_starts, int* columns, float* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i32_i32_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns, const double* a_values,
    const int* b_starts, const int* b_rows, const double* b_values, const int* mask_starts, int* columns, float* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i32_i32_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns, const int* a_values,
    const int* b_starts, const int* b_rows, const int* b_values, const int* mask_starts, int* columns, float* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i32_i32_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns,
    const qbr_int64* a_values, const int* b_starts, const int* b_rows, const qbr_int64* b_values,
    const int* mask_starts, int* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    const int* mask_starts, qbr_int64* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const float* a_values, const int* b_starts, const qbr_int64* b_rows, const float* b_values, const int* mask_starts,
    qbr_int64* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const double* a_values, const int* b_starts, const qbr_int64* b_rows, const double* b_values,
    const int* mask_starts, qbr_int64* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const int* a_values, const int* b_starts, const qbr_int64* b_rows, const int* b_values, const int* mask_starts,
    qbr_int64* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const qbr_int64* a_values, const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values,
    const int* mask_starts, qbr_int64* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i64_i32_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values,
    const qbr_int64* mask_starts, int* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i64_i32_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const float* a_values, const qbr_int64* b_starts, const int* b_rows, const float* b_values,
    const qbr_int64* mask_starts, int* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i64_i32_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const double* a_values, const qbr_int64* b_starts, const int* b_rows, const double* b_values,
    const qbr_int64* mask_starts, int* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i64_i32_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const int* a_values, const qbr_int64* b_starts, const int* b_rows, const int* b_values,
    const qbr_int64* mask_starts, int* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i64_i32_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const qbr_int64* a_values, const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values,
    const qbr_int64* mask_starts, int* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const float* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const double* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const int* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_fp32_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const qbr_int64* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, float* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i32_i32_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns,
    const unsigned char* a_values, const int* b_starts, const int* b_rows, const unsigned char* b_values,
    const int* mask_starts, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i32_i32_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns, const float* a_values,
    const int* b_starts, const int* b_rows, const float* b_values, const int* mask_starts, int* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i32_i32_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns, const double* a_values,
    const int* b_starts, const int* b_rows, const double* b_values, const int* mask_starts, int* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i32_i32_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns, const int* a_values,
    const int* b_starts, const int* b_rows, const int* b_values, const int* mask_starts, int* columns, int* values,
    int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i32_i32_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns,
    const qbr_int64* a_values, const int* b_starts, const int* b_rows, const qbr_int64* b_values,
    const int* mask_starts, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    const int* mask_starts, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const float* a_values, const int* b_starts, const qbr_int64* b_rows, const float* b_values, const int* mask_starts,
    qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const double* a_values, const int* b_starts, const qbr_int64* b_rows, const double* b_values,
    const int* mask_starts, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const int* a_values, const int* b_starts, const qbr_int64* b_rows, const int* b_values, const int* mask_starts,
    qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const qbr_int64* a_values, const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values,
    const int* mask_starts, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i64_i32_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values,
    const qbr_int64* mask_starts, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i64_i32_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const float* a_values, const qbr_int64* b_starts, const int* b_rows, const float* b_values,
    const qbr_int64* mask_starts, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i64_i32_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const double* a_values, const qbr_int64* b_starts, const int* b_rows, const double* b_values,
    const qbr_int64* mask_starts, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i64_i32_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const int* a_values, const qbr_int64* b_starts, const int* b_rows, const int* b_values,
    const qbr_int64* mask_starts, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i64_i32_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const qbr_int64* a_values, const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values,
    const qbr_int64* mask_starts, int* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const float* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const double* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const int* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i32_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const qbr_int64* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, int* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i32_i32_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns,
    const unsigned char* a_values, const int* b_starts, const int* b_rows, const unsigned char* b_values,
    const int* mask_starts, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i32_i32_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns, const float* a_values,
    const int* b_starts, const int* b_rows, const float* b_values, const int* mask_starts, int* columns,
    qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i32_i32_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns, const double* a_values,
    const int* b_starts, const int* b_rows, const double* b_values, const int* mask_starts, int* columns,
    qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i32_i32_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns, const int* a_values,
    const int* b_starts, const int* b_rows, const int* b_values, const int* mask_starts, int* columns,
    qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i32_i32_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const int* a_columns,
    const qbr_int64* a_values, const int* b_starts, const int* b_rows, const qbr_int64* b_values,
    const int* mask_starts, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i32_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const int* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    const int* mask_starts, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i32_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const float* a_values, const int* b_starts, const qbr_int64* b_rows, const float* b_values, const int* mask_starts,
    qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i32_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const double* a_values, const int* b_starts, const qbr_int64* b_rows, const double* b_values,
    const int* mask_starts, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i32_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const int* a_values, const int* b_starts, const qbr_int64* b_rows, const int* b_values, const int* mask_starts,
    qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i32_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const int* a_starts, const qbr_int64* a_columns,
    const qbr_int64* a_values, const int* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values,
    const int* mask_starts, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i64_i32_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const int* b_rows, const unsigned char* b_values,
    const qbr_int64* mask_starts, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i64_i32_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const float* a_values, const qbr_int64* b_starts, const int* b_rows, const float* b_values,
    const qbr_int64* mask_starts, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i64_i32_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const double* a_values, const qbr_int64* b_starts, const int* b_rows, const double* b_values,
    const qbr_int64* mask_starts, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i64_i32_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const int* a_values, const qbr_int64* b_starts, const int* b_rows, const int* b_values,
    const qbr_int64* mask_starts, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i64_i32_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const int* a_columns,
    const qbr_int64* a_values, const qbr_int64* b_starts, const int* b_rows, const qbr_int64* b_values,
    const qbr_int64* mask_starts, int* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i64_i64_bl_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const unsigned char* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const unsigned char* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i64_i64_fp32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const float* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const float* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i64_i64_fp64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const double* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const double* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i64_i64_i32_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const int* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const int* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, qbr_int64* values, int drop);
QBR_API qbr_uint64 QBR_CALL qbr_graph_mxm_dot_fallback_phase2_plus_times_i64_def_i64_i64_i64_avx2(
    qbr_int64 first, qbr_int64 last, int mask_valued, const qbr_int64* a_starts, const qbr_int64* a_columns,
    const qbr_int64* a_values, const qbr_int64* b_starts, const qbr_int64* b_rows, const qbr_int64* b_values,
    const qbr_int64* mask_starts, qbr_int64* columns, qbr_int64* values, int drop);
/* Products of a sparse vector x, whose elements `indices` names, with the rows of A that have the same numbers */
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i32_i32_bl_avx2(qbr_int64 count, const int* indices,
                                                                               const unsigned char* x,
                                                                               const int* starts, const int* columns,
                                                                               const unsigned char* values,
                                                                               int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i32_i32_fp32_avx2(qbr_int64 count, const int* indices,
                                                                                 const float* x, const int* starts,
                                                                                 const int* columns,
                                                                                 const float* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i32_i32_fp64_avx2(qbr_int64 count, const int* indices,
                                                                                 const double* x, const int* starts,
                                                                                 const int* columns,
                                                                                 const double* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i32_i32_i32_avx2(qbr_int64 count, const int* indices,
                                                                                const int* x, const int* starts,
                                                                                const int* columns, const int* values,
                                                                                int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i32_i32_i64_avx2(qbr_int64 count, const int* indices,
                                                                                const qbr_int64* x, const int* starts,
                                                                                const int* columns,
                                                                                const qbr_int64* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i32_i64_bl_avx2(
    qbr_int64 count, const qbr_int64* indices, const unsigned char* x, const int* starts, const qbr_int64* columns,
    const unsigned char* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i32_i64_fp32_avx2(qbr_int64 count,
                                                                                 const qbr_int64* indices,
                                                                                 const float* x, const int* starts,
                                                                                 const qbr_int64* columns,
                                                                                 const float* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i32_i64_fp64_avx2(qbr_int64 count,
                                                                                 const qbr_int64* indices,
                                                                                 const double* x, const int* starts,
                                                                                 const qbr_int64* columns,
                                                                                 const double* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i32_i64_i32_avx2(qbr_int64 count,
                                                                                const qbr_int64* indices, const int* x,
                                                                                const int* starts,
                                                                                const qbr_int64* columns,
                                                                                const int* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i32_i64_i64_avx2(qbr_int64 count,
                                                                                const qbr_int64* indices,
                                                                                const qbr_int64* x, const int* starts,
                                                                                const qbr_int64* columns,
                                                                                const qbr_int64* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i64_i32_bl_avx2(
    qbr_int64 count, const int* indices, const unsigned char* x, const qbr_int64* starts, const int* columns,
    const unsigned char* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i64_i32_fp32_avx2(qbr_int64 count, const int* indices,
                                                                                 const float* x,
                                                                                 const qbr_int64* starts,
                                                                                 const int* columns,
                                                                                 const float* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i64_i32_fp64_avx2(qbr_int64 count, const int* indices,
                                                                                 const double* x,
                                                                                 const qbr_int64* starts,
                                                                                 const int* columns,
                                                                                 const double* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i64_i32_i32_avx2(qbr_int64 count, const int* indices,
                                                                                const int* x, const qbr_int64* starts,
                                                                                const int* columns, const int* values,
                                                                                int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i64_i32_i64_avx2(qbr_int64 count, const int* indices,
                                                                                const qbr_int64* x,
                                                                                const qbr_int64* starts,
                                                                                const int* columns,
                                                                                const qbr_int64* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i64_i64_bl_avx2(
    qbr_int64 count, const qbr_int64* indices, const unsigned char* x, const qbr_int64* starts,
    const qbr_int64* columns, const unsigned char* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i64_i64_fp32_avx2(
    qbr_int64 count, const qbr_int64* indices, const float* x, const qbr_int64* starts, const qbr_int64* columns,
    const float* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i64_i64_fp64_avx2(
    qbr_int64 count, const qbr_int64* indices, const double* x, const qbr_int64* starts, const qbr_int64* columns,
    const double* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i64_i64_i32_avx2(qbr_int64 count,
                                                                                const qbr_int64* indices, const int* x,
                                                                                const qbr_int64* starts,
                                                                                const qbr_int64* columns,
                                                                                const int* values, int* result);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_sparse_dot_def_i64_i64_i64_avx2(
    qbr_int64 count, const qbr_int64* indices, const qbr_int64* x, const qbr_int64* starts, const qbr_int64* columns,
    const qbr_int64* values, int* result);

/* ---- Rows in blocks that share one list of columns ---- */

/* Cuts rows into blocks: a row joins one when its first column, last column and length lie nearer than `tolerance` to
 * those of the block's first row. Empty rows at the beginning belong to none. `blocks` gets the first row of each, then
 * `rows`: it has room for rows + 1. */
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i32_i32_bl_avx2(qbr_int64 rows, const int* starts,
                                                                             const int* columns, int* blocks,
                                                                             qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i32_i32_fp32_avx2(qbr_int64 rows, const int* starts,
                                                                               const int* columns, int* blocks,
                                                                               qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i32_i32_fp64_avx2(qbr_int64 rows, const int* starts,
                                                                               const int* columns, int* blocks,
                                                                               qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i32_i32_i32_avx2(qbr_int64 rows, const int* starts,
                                                                              const int* columns, int* blocks,
                                                                              qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i32_i32_i64_avx2(qbr_int64 rows, const int* starts,
                                                                              const int* columns, int* blocks,
                                                                              qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i32_i64_bl_avx2(qbr_int64 rows, const int* starts,
                                                                             const qbr_int64* columns, int* blocks,
                                                                             qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i32_i64_fp32_avx2(qbr_int64 rows, const int* starts,
                                                                               const qbr_int64* columns, int* blocks,
                                                                               qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i32_i64_fp64_avx2(qbr_int64 rows, const int* starts,
                                                                               const qbr_int64* columns, int* blocks,
                                                                               qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i32_i64_i32_avx2(qbr_int64 rows, const int* starts,
                                                                              const qbr_int64* columns, int* blocks,
                                                                              qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i32_i64_i64_avx2(qbr_int64 rows, const int* starts,
                                                                              const qbr_int64* columns, int* blocks,
                                                                              qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i64_i32_bl_avx2(qbr_int64 rows, const qbr_int64* starts,
                                                                             const int* columns, qbr_int64* blocks,
                                                                             qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i64_i32_fp32_avx2(qbr_int64 rows, const qbr_int64* starts,
                                                                               const int* columns, qbr_int64* blocks,
                                                                               qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i64_i32_fp64_avx2(qbr_int64 rows, const qbr_int64* starts,
                                                                               const int* columns, qbr_int64* blocks,
                                                                               qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i64_i32_i32_avx2(qbr_int64 rows, const qbr_int64* starts,
                                                                              const int* columns, qbr_int64* blocks,
                                                                              qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i64_i32_i64_avx2(qbr_int64 rows, const qbr_int64* starts,
                                                                              const int* columns, qbr_int64* blocks,
                                                                              qbr_int64* count, qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i64_i64_bl_avx2(qbr_int64 rows, const qbr_int64* starts,
                                                                             const qbr_int64* columns,
                                                                             qbr_int64* blocks, qbr_int64* count,
                                                                             qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i64_i64_fp32_avx2(qbr_int64 rows, const qbr_int64* starts,
                                                                               const qbr_int64* columns,
                                                                               qbr_int64* blocks, qbr_int64* count,
                                                                               qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i64_i64_fp64_avx2(qbr_int64 rows, const qbr_int64* starts,
                                                                               const qbr_int64* columns,
                                                                               qbr_int64* blocks, qbr_int64* count,
                                                                               qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i64_i64_i32_avx2(qbr_int64 rows, const qbr_int64* starts,
                                                                              const qbr_int64* columns,
                                                                              qbr_int64* blocks, qbr_int64* count,
                                                                              qbr_int64 tolerance);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_row_blocking_def_i64_i64_i64_avx2(qbr_int64 rows, const qbr_int64* starts,
                                                                              const qbr_int64* columns,
                                                                              qbr_int64* blocks, qbr_int64* count,
                                                                              qbr_int64 tolerance);
/* How large the blocks will be. One of several rows keeps at most as many columns as the longest row of all has, and
 * 2 * margin more: others are lost with their values. 1 where memory lacks or there would be too many values; then
 * nothing is written. */
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i32_i32_bl_avx2(
    qbr_int64 rows, const int* starts, const int* columns, const int* blocks, qbr_int64 count, qbr_int64 margin,
    int* column_starts, int* value_starts, qbr_int64* most_values, qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i32_i32_fp32_avx2(
    qbr_int64 rows, const int* starts, const int* columns, const int* blocks, qbr_int64 count, qbr_int64 margin,
    int* column_starts, int* value_starts, qbr_int64* most_values, qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i32_i32_fp64_avx2(
    qbr_int64 rows, const int* starts, const int* columns, const int* blocks, qbr_int64 count, qbr_int64 margin,
    int* column_starts, int* value_starts, qbr_int64* most_values, qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i32_i32_i32_avx2(
    qbr_int64 rows, const int* starts, const int* columns, const int* blocks, qbr_int64 count, qbr_int64 margin,
    int* column_starts, int* value_starts, qbr_int64* most_values, qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i32_i32_i64_avx2(
    qbr_int64 rows, const int* starts, const int* columns, const int* blocks, qbr_int64 count, qbr_int64 margin,
    int* column_starts, int* value_starts, qbr_int64* most_values, qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i32_i64_bl_avx2(
    qbr_int64 rows, const int* starts, const qbr_int64* columns, const int* blocks, qbr_int64 count, qbr_int64 margin,
    int* column_starts, int* value_starts, qbr_int64* most_values, qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i32_i64_fp32_avx2(
    qbr_int64 rows, const int* starts, const qbr_int64* columns, const int* blocks, qbr_int64 count, qbr_int64 margin,
    int* column_starts, int* value_starts, qbr_int64* most_values, qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i32_i64_fp64_avx2(
    qbr_int64 rows, const int* starts, const qbr_int64* columns, const int* blocks, qbr_int64 count, qbr_int64 margin,
    int* column_starts, int* value_starts, qbr_int64* most_values, qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i32_i64_i32_avx2(
    qbr_int64 rows, const int* starts, const qbr_int64* columns, const int* blocks, qbr_int64 count, qbr_int64 margin,
    int* column_starts, int* value_starts, qbr_int64* most_values, qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i32_i64_i64_avx2(
    qbr_int64 rows, const int* starts, const qbr_int64* columns, const int* blocks, qbr_int64 count, qbr_int64 margin,
    int* column_starts, int* value_starts, qbr_int64* most_values, qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i64_i32_bl_avx2(
    qbr_int64 rows, const qbr_int64* starts, const int* columns, const qbr_int64* blocks, qbr_int64 count,
    qbr_int64 margin, qbr_int64* column_starts, qbr_int64* value_starts, qbr_int64* most_values,
    qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i64_i32_fp32_avx2(
    qbr_int64 rows, const qbr_int64* starts, const int* columns, const qbr_int64* blocks, qbr_int64 count,
    qbr_int64 margin, qbr_int64* column_starts, qbr_int64* value_starts, qbr_int64* most_values,
    qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i64_i32_fp64_avx2(
    qbr_int64 rows, const qbr_int64* starts, const int* columns, const qbr_int64* blocks, qbr_int64 count,
    qbr_int64 margin, qbr_int64* column_starts, qbr_int64* value_starts, qbr_int64* most_values,
    qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i64_i32_i32_avx2(
    qbr_int64 rows, const qbr_int64* starts, const int* columns, const qbr_int64* blocks, qbr_int64 count,
    qbr_int64 margin, qbr_int64* column_starts, qbr_int64* value_starts, qbr_int64* most_values,
    qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i64_i32_i64_avx2(
    qbr_int64 rows, const qbr_int64* starts, const int* columns, const qbr_int64* blocks, qbr_int64 count,
    qbr_int64 margin, qbr_int64* column_starts, qbr_int64* value_starts, qbr_int64* most_values,
    qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i64_i64_bl_avx2(
    qbr_int64 rows, const qbr_int64* starts, const qbr_int64* columns, const qbr_int64* blocks, qbr_int64 count,
    qbr_int64 margin, qbr_int64* column_starts, qbr_int64* value_starts, qbr_int64* most_values,
    qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i64_i64_fp32_avx2(
    qbr_int64 rows, const qbr_int64* starts, const qbr_int64* columns, const qbr_int64* blocks, qbr_int64 count,
    qbr_int64 margin, qbr_int64* column_starts, qbr_int64* value_starts, qbr_int64* most_values,
    qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i64_i64_fp64_avx2(
    qbr_int64 rows, const qbr_int64* starts, const qbr_int64* columns, const qbr_int64* blocks, qbr_int64 count,
    qbr_int64 margin, qbr_int64* column_starts, qbr_int64* value_starts, qbr_int64* most_values,
    qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i64_i64_i32_avx2(
    qbr_int64 rows, const qbr_int64* starts, const qbr_int64* columns, const qbr_int64* blocks, qbr_int64 count,
    qbr_int64 margin, qbr_int64* column_starts, qbr_int64* value_starts, qbr_int64* most_values,
    qbr_int64* most_columns, qbr_int64* most_rows);
QBR_API int QBR_CALL qbr_graph_vbsr_compute_ia_arrays_def_i64_i64_i64_avx2(
    qbr_int64 rows, const qbr_int64* starts, const qbr_int64* columns, const qbr_int64* blocks, qbr_int64 count,
    qbr_int64 margin, qbr_int64* column_starts, qbr_int64* value_starts, qbr_int64* most_values,
    qbr_int64* most_columns, qbr_int64* most_rows);
/* The columns and values of one block, with two lists of work memory. `starts` begins with the block's first row,
 * `columns` and `values` with the matrix's first entry. */
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i32_i32_bl_avx2(qbr_int64 rows, qbr_int64 width, const int* starts,
                                                                   const int* columns, const unsigned char* values,
                                                                   int* one, int* other, int* list,
                                                                   unsigned char* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i32_i32_fp32_avx2(qbr_int64 rows, qbr_int64 width, const int* starts,
                                                                     const int* columns, const float* values, int* one,
                                                                     int* other, int* list, float* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i32_i32_fp64_avx2(qbr_int64 rows, qbr_int64 width, const int* starts,
                                                                     const int* columns, const double* values, int* one,
                                                                     int* other, int* list, double* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i32_i32_i32_avx2(qbr_int64 rows, qbr_int64 width, const int* starts,
                                                                    const int* columns, const int* values, int* one,
                                                                    int* other, int* list, int* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i32_i32_i64_avx2(qbr_int64 rows, qbr_int64 width, const int* starts,
                                                                    const int* columns, const qbr_int64* values,
                                                                    int* one, int* other, int* list, qbr_int64* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i32_i64_bl_avx2(qbr_int64 rows, qbr_int64 width, const int* starts,
                                                                   const qbr_int64* columns,
                                                                   const unsigned char* values, qbr_int64* one,
                                                                   qbr_int64* other, qbr_int64* list,
                                                                   unsigned char* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i32_i64_fp32_avx2(qbr_int64 rows, qbr_int64 width, const int* starts,
                                                                     const qbr_int64* columns, const float* values,
                                                                     qbr_int64* one, qbr_int64* other, qbr_int64* list,
                                                                     float* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i32_i64_fp64_avx2(qbr_int64 rows, qbr_int64 width, const int* starts,
                                                                     const qbr_int64* columns, const double* values,
                                                                     qbr_int64* one, qbr_int64* other, qbr_int64* list,
                                                                     double* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i32_i64_i32_avx2(qbr_int64 rows, qbr_int64 width, const int* starts,
                                                                    const qbr_int64* columns, const int* values,
                                                                    qbr_int64* one, qbr_int64* other, qbr_int64* list,
                                                                    int* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i32_i64_i64_avx2(qbr_int64 rows, qbr_int64 width, const int* starts,
                                                                    const qbr_int64* columns, const qbr_int64* values,
                                                                    qbr_int64* one, qbr_int64* other, qbr_int64* list,
                                                                    qbr_int64* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i64_i32_bl_avx2(qbr_int64 rows, qbr_int64 width,
                                                                   const qbr_int64* starts, const int* columns,
                                                                   const unsigned char* values, int* one, int* other,
                                                                   int* list, unsigned char* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i64_i32_fp32_avx2(qbr_int64 rows, qbr_int64 width,
                                                                     const qbr_int64* starts, const int* columns,
                                                                     const float* values, int* one, int* other,
                                                                     int* list, float* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i64_i32_fp64_avx2(qbr_int64 rows, qbr_int64 width,
                                                                     const qbr_int64* starts, const int* columns,
                                                                     const double* values, int* one, int* other,
                                                                     int* list, double* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i64_i32_i32_avx2(qbr_int64 rows, qbr_int64 width,
                                                                    const qbr_int64* starts, const int* columns,
                                                                    const int* values, int* one, int* other, int* list,
                                                                    int* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i64_i32_i64_avx2(qbr_int64 rows, qbr_int64 width,
                                                                    const qbr_int64* starts, const int* columns,
                                                                    const qbr_int64* values, int* one, int* other,
                                                                    int* list, qbr_int64* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i64_i64_bl_avx2(qbr_int64 rows, qbr_int64 width,
                                                                   const qbr_int64* starts, const qbr_int64* columns,
                                                                   const unsigned char* values, qbr_int64* one,
                                                                   qbr_int64* other, qbr_int64* list,
                                                                   unsigned char* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i64_i64_fp32_avx2(qbr_int64 rows, qbr_int64 width,
                                                                     const qbr_int64* starts, const qbr_int64* columns,
                                                                     const float* values, qbr_int64* one,
                                                                     qbr_int64* other, qbr_int64* list, float* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i64_i64_fp64_avx2(qbr_int64 rows, qbr_int64 width,
                                                                     const qbr_int64* starts, const qbr_int64* columns,
                                                                     const double* values, qbr_int64* one,
                                                                     qbr_int64* other, qbr_int64* list, double* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i64_i64_i32_avx2(qbr_int64 rows, qbr_int64 width,
                                                                    const qbr_int64* starts, const qbr_int64* columns,
                                                                    const int* values, qbr_int64* one, qbr_int64* other,
                                                                    qbr_int64* list, int* block);
QBR_API int QBR_CALL qbr_graph_vbsr_fill_block_def_i64_i64_i64_avx2(qbr_int64 rows, qbr_int64 width,
                                                                    const qbr_int64* starts, const qbr_int64* columns,
                                                                    const qbr_int64* values, qbr_int64* one,
                                                                    qbr_int64* other, qbr_int64* list,
                                                                    qbr_int64* block);
/* As sparse_dot, for a block of `height` rows with one list of `width` columns. out_starts begins with the block's
 * first row, out_columns and `out` with the first entry of all. */
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i32_i32_bl_avx2(
    qbr_int64 width, qbr_int64 height, const int* list, const unsigned char* block, const int* starts,
    const int* columns, const unsigned char* values, int* cursor, int* sums, const int* out_starts,
    const int* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i32_i32_fp32_avx2(
    qbr_int64 width, qbr_int64 height, const int* list, const float* block, const int* starts, const int* columns,
    const float* values, int* cursor, int* sums, const int* out_starts, const int* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i32_i32_fp64_avx2(
    qbr_int64 width, qbr_int64 height, const int* list, const double* block, const int* starts, const int* columns,
    const double* values, int* cursor, int* sums, const int* out_starts, const int* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i32_i32_i32_avx2(
    qbr_int64 width, qbr_int64 height, const int* list, const int* block, const int* starts, const int* columns,
    const int* values, int* cursor, int* sums, const int* out_starts, const int* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i32_i32_i64_avx2(
    qbr_int64 width, qbr_int64 height, const int* list, const qbr_int64* block, const int* starts, const int* columns,
    const qbr_int64* values, int* cursor, int* sums, const int* out_starts, const int* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i32_i64_bl_avx2(
    qbr_int64 width, qbr_int64 height, const qbr_int64* list, const unsigned char* block, const int* starts,
    const qbr_int64* columns, const unsigned char* values, qbr_int64* cursor, int* sums, const int* out_starts,
    const qbr_int64* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i32_i64_fp32_avx2(
    qbr_int64 width, qbr_int64 height, const qbr_int64* list, const float* block, const int* starts,
    const qbr_int64* columns, const float* values, qbr_int64* cursor, int* sums, const int* out_starts,
    const qbr_int64* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i32_i64_fp64_avx2(
    qbr_int64 width, qbr_int64 height, const qbr_int64* list, const double* block, const int* starts,
    const qbr_int64* columns, const double* values, qbr_int64* cursor, int* sums, const int* out_starts,
    const qbr_int64* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i32_i64_i32_avx2(
    qbr_int64 width, qbr_int64 height, const qbr_int64* list, const int* block, const int* starts,
    const qbr_int64* columns, const int* values, qbr_int64* cursor, int* sums, const int* out_starts,
    const qbr_int64* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i32_i64_i64_avx2(
    qbr_int64 width, qbr_int64 height, const qbr_int64* list, const qbr_int64* block, const int* starts,
    const qbr_int64* columns, const qbr_int64* values, qbr_int64* cursor, int* sums, const int* out_starts,
    const qbr_int64* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i64_i32_bl_avx2(
    qbr_int64 width, qbr_int64 height, const int* list, const unsigned char* block, const qbr_int64* starts,
    const int* columns, const unsigned char* values, int* cursor, int* sums, const qbr_int64* out_starts,
    const int* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i64_i32_fp32_avx2(
    qbr_int64 width, qbr_int64 height, const int* list, const float* block, const qbr_int64* starts, const int* columns,
    const float* values, int* cursor, int* sums, const qbr_int64* out_starts, const int* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i64_i32_fp64_avx2(
    qbr_int64 width, qbr_int64 height, const int* list, const double* block, const qbr_int64* starts,
    const int* columns, const double* values, int* cursor, int* sums, const qbr_int64* out_starts,
    const int* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i64_i32_i32_avx2(
    qbr_int64 width, qbr_int64 height, const int* list, const int* block, const qbr_int64* starts, const int* columns,
    const int* values, int* cursor, int* sums, const qbr_int64* out_starts, const int* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i64_i32_i64_avx2(
    qbr_int64 width, qbr_int64 height, const int* list, const qbr_int64* block, const qbr_int64* starts,
    const int* columns, const qbr_int64* values, int* cursor, int* sums, const qbr_int64* out_starts,
    const int* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i64_i64_bl_avx2(
    qbr_int64 width, qbr_int64 height, const qbr_int64* list, const unsigned char* block, const qbr_int64* starts,
    const qbr_int64* columns, const unsigned char* values, qbr_int64* cursor, int* sums, const qbr_int64* out_starts,
    const qbr_int64* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i64_i64_fp32_avx2(
    qbr_int64 width, qbr_int64 height, const qbr_int64* list, const float* block, const qbr_int64* starts,
    const qbr_int64* columns, const float* values, qbr_int64* cursor, int* sums, const qbr_int64* out_starts,
    const qbr_int64* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i64_i64_fp64_avx2(
    qbr_int64 width, qbr_int64 height, const qbr_int64* list, const double* block, const qbr_int64* starts,
    const qbr_int64* columns, const double* values, qbr_int64* cursor, int* sums, const qbr_int64* out_starts,
    const qbr_int64* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i64_i64_i32_avx2(
    qbr_int64 width, qbr_int64 height, const qbr_int64* list, const int* block, const qbr_int64* starts,
    const qbr_int64* columns, const int* values, qbr_int64* cursor, int* sums, const qbr_int64* out_starts,
    const qbr_int64* out_columns, int* out);
QBR_API int QBR_CALL qbr_graph_plus_times_int32_vbsr_sparse_dot_def_i64_i64_i64_avx2(
    qbr_int64 width, qbr_int64 height, const qbr_int64* list, const qbr_int64* block, const qbr_int64* starts,
    const qbr_int64* columns, const qbr_int64* values, qbr_int64* cursor, int* sums, const qbr_int64* out_starts,
    const qbr_int64* out_columns, int* out);

/* ---- Helpers ---- */

/* Shares rows out: part k gets the rows bounds[k] to bounds[k + 1] - 1, with about as many entries each. *empty becomes
 * the number of rows without entries, if it is not null. */
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i32_i32_bl_avx2(qbr_int64 rows, int parts, const int* starts,
                                                                          qbr_int64* bounds, qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i32_i32_fp32_avx2(qbr_int64 rows, int parts,
                                                                            const int* starts, qbr_int64* bounds,
                                                                            qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i32_i32_fp64_avx2(qbr_int64 rows, int parts,
                                                                            const int* starts, qbr_int64* bounds,
                                                                            qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i32_i32_i32_avx2(qbr_int64 rows, int parts, const int* starts,
                                                                           qbr_int64* bounds, qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i32_i32_i64_avx2(qbr_int64 rows, int parts, const int* starts,
                                                                           qbr_int64* bounds, qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i32_i64_bl_avx2(qbr_int64 rows, int parts, const int* starts,
                                                                          qbr_int64* bounds, qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i32_i64_fp32_avx2(qbr_int64 rows, int parts,
                                                                            const int* starts, qbr_int64* bounds,
                                                                            qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i32_i64_fp64_avx2(qbr_int64 rows, int parts,
                                                                            const int* starts, qbr_int64* bounds,
                                                                            qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i32_i64_i32_avx2(qbr_int64 rows, int parts, const int* starts,
                                                                           qbr_int64* bounds, qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i32_i64_i64_avx2(qbr_int64 rows, int parts, const int* starts,
                                                                           qbr_int64* bounds, qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i64_i32_bl_avx2(qbr_int64 rows, int parts,
                                                                          const qbr_int64* starts, qbr_int64* bounds,
                                                                          qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i64_i32_fp32_avx2(qbr_int64 rows, int parts,
                                                                            const qbr_int64* starts, qbr_int64* bounds,
                                                                            qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i64_i32_fp64_avx2(qbr_int64 rows, int parts,
                                                                            const qbr_int64* starts, qbr_int64* bounds,
                                                                            qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i64_i32_i32_avx2(qbr_int64 rows, int parts,
                                                                           const qbr_int64* starts, qbr_int64* bounds,
                                                                           qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i64_i32_i64_avx2(qbr_int64 rows, int parts,
                                                                           const qbr_int64* starts, qbr_int64* bounds,
                                                                           qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i64_i64_bl_avx2(qbr_int64 rows, int parts,
                                                                          const qbr_int64* starts, qbr_int64* bounds,
                                                                          qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i64_i64_fp32_avx2(qbr_int64 rows, int parts,
                                                                            const qbr_int64* starts, qbr_int64* bounds,
                                                                            qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i64_i64_fp64_avx2(qbr_int64 rows, int parts,
                                                                            const qbr_int64* starts, qbr_int64* bounds,
                                                                            qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i64_i64_i32_avx2(qbr_int64 rows, int parts,
                                                                           const qbr_int64* starts, qbr_int64* bounds,
                                                                           qbr_int64* empty);
QBR_API int QBR_CALL qbr_graph_compute_work_balancing_def_i64_i64_i64_avx2(qbr_int64 rows, int parts,
                                                                           const qbr_int64* starts, qbr_int64* bounds,
                                                                           qbr_int64* empty);
/* Whether an ascending list has the key; *position is the number of entries up to and with it */
QBR_API int QBR_CALL qbr_graph_binary_search_def_i32_i32_bl_avx2(int key, int n, const int* list, int* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i32_i32_fp32_avx2(int key, int n, const int* list, int* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i32_i32_fp64_avx2(int key, int n, const int* list, int* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i32_i32_i32_avx2(int key, int n, const int* list, int* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i32_i32_i64_avx2(int key, int n, const int* list, int* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i32_i64_bl_avx2(qbr_int64 key, qbr_int64 n, const qbr_int64* list,
                                                                 qbr_int64* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i32_i64_fp32_avx2(qbr_int64 key, qbr_int64 n, const qbr_int64* list,
                                                                   qbr_int64* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i32_i64_fp64_avx2(qbr_int64 key, qbr_int64 n, const qbr_int64* list,
                                                                   qbr_int64* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i32_i64_i32_avx2(qbr_int64 key, qbr_int64 n, const qbr_int64* list,
                                                                  qbr_int64* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i32_i64_i64_avx2(qbr_int64 key, qbr_int64 n, const qbr_int64* list,
                                                                  qbr_int64* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i64_i32_bl_avx2(int key, int n, const int* list, int* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i64_i32_fp32_avx2(int key, int n, const int* list, int* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i64_i32_fp64_avx2(int key, int n, const int* list, int* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i64_i32_i32_avx2(int key, int n, const int* list, int* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i64_i32_i64_avx2(int key, int n, const int* list, int* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i64_i64_bl_avx2(qbr_int64 key, qbr_int64 n, const qbr_int64* list,
                                                                 qbr_int64* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i64_i64_fp32_avx2(qbr_int64 key, qbr_int64 n, const qbr_int64* list,
                                                                   qbr_int64* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i64_i64_fp64_avx2(qbr_int64 key, qbr_int64 n, const qbr_int64* list,
                                                                   qbr_int64* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i64_i64_i32_avx2(qbr_int64 key, qbr_int64 n, const qbr_int64* list,
                                                                  qbr_int64* position);
QBR_API int QBR_CALL qbr_graph_binary_search_def_i64_i64_i64_avx2(qbr_int64 key, qbr_int64 n, const qbr_int64* list,
                                                                  qbr_int64* position);
/* Sorts keys, and keys with values beside them; the second ones keep equal keys in their order and suit short lists */
QBR_API int QBR_CALL qbr_graph_sort1_def_i32_i32_bl_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i32_i32_fp32_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i32_i32_fp64_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i32_i32_i32_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i32_i32_i64_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i32_i64_bl_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i32_i64_fp32_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i32_i64_fp64_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i32_i64_i32_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i32_i64_i64_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i64_i32_bl_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i64_i32_fp32_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i64_i32_fp64_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i64_i32_i32_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i64_i32_i64_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i64_i64_bl_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i64_i64_fp32_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i64_i64_fp64_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i64_i64_i32_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_sort1_def_i64_i64_i64_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_sort2_def_i32_i32_bl_avx2(qbr_int64 n, int* keys, unsigned char* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i32_i32_fp32_avx2(qbr_int64 n, int* keys, float* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i32_i32_fp64_avx2(qbr_int64 n, int* keys, double* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i32_i32_i32_avx2(qbr_int64 n, int* keys, int* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i32_i32_i64_avx2(qbr_int64 n, int* keys, qbr_int64* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i32_i64_bl_avx2(qbr_int64 n, qbr_int64* keys, unsigned char* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i32_i64_fp32_avx2(qbr_int64 n, qbr_int64* keys, float* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i32_i64_fp64_avx2(qbr_int64 n, qbr_int64* keys, double* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i32_i64_i32_avx2(qbr_int64 n, qbr_int64* keys, int* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i32_i64_i64_avx2(qbr_int64 n, qbr_int64* keys, qbr_int64* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i64_i32_bl_avx2(qbr_int64 n, int* keys, unsigned char* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i64_i32_fp32_avx2(qbr_int64 n, int* keys, float* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i64_i32_fp64_avx2(qbr_int64 n, int* keys, double* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i64_i32_i32_avx2(qbr_int64 n, int* keys, int* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i64_i32_i64_avx2(qbr_int64 n, int* keys, qbr_int64* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i64_i64_bl_avx2(qbr_int64 n, qbr_int64* keys, unsigned char* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i64_i64_fp32_avx2(qbr_int64 n, qbr_int64* keys, float* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i64_i64_fp64_avx2(qbr_int64 n, qbr_int64* keys, double* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i64_i64_i32_avx2(qbr_int64 n, qbr_int64* keys, int* values);
QBR_API int QBR_CALL qbr_graph_sort2_def_i64_i64_i64_avx2(qbr_int64 n, qbr_int64* keys, qbr_int64* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i32_i32_bl_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i32_i32_fp32_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i32_i32_fp64_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i32_i32_i32_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i32_i32_i64_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i32_i64_bl_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i32_i64_fp32_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i32_i64_fp64_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i32_i64_i32_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i32_i64_i64_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i64_i32_bl_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i64_i32_fp32_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i64_i32_fp64_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i64_i32_i32_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i64_i32_i64_avx2(qbr_int64 n, int* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i64_i64_bl_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i64_i64_fp32_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i64_i64_fp64_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i64_i64_i32_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort1_def_i64_i64_i64_avx2(qbr_int64 n, qbr_int64* keys);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i32_i32_bl_avx2(qbr_int64 n, int* keys, unsigned char* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i32_i32_fp32_avx2(qbr_int64 n, int* keys, float* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i32_i32_fp64_avx2(qbr_int64 n, int* keys, double* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i32_i32_i32_avx2(qbr_int64 n, int* keys, int* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i32_i32_i64_avx2(qbr_int64 n, int* keys, qbr_int64* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i32_i64_bl_avx2(qbr_int64 n, qbr_int64* keys, unsigned char* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i32_i64_fp32_avx2(qbr_int64 n, qbr_int64* keys, float* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i32_i64_fp64_avx2(qbr_int64 n, qbr_int64* keys, double* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i32_i64_i32_avx2(qbr_int64 n, qbr_int64* keys, int* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i32_i64_i64_avx2(qbr_int64 n, qbr_int64* keys, qbr_int64* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i64_i32_bl_avx2(qbr_int64 n, int* keys, unsigned char* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i64_i32_fp32_avx2(qbr_int64 n, int* keys, float* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i64_i32_fp64_avx2(qbr_int64 n, int* keys, double* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i64_i32_i32_avx2(qbr_int64 n, int* keys, int* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i64_i32_i64_avx2(qbr_int64 n, int* keys, qbr_int64* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i64_i64_bl_avx2(qbr_int64 n, qbr_int64* keys, unsigned char* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i64_i64_fp32_avx2(qbr_int64 n, qbr_int64* keys, float* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i64_i64_fp64_avx2(qbr_int64 n, qbr_int64* keys, double* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i64_i64_i32_avx2(qbr_int64 n, qbr_int64* keys, int* values);
QBR_API int QBR_CALL qbr_graph_insertion_sort2_def_i64_i64_i64_avx2(qbr_int64 n, qbr_int64* keys, qbr_int64* values);

#endif
