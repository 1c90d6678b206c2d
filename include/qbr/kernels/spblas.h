/* Classic sparse kernels on plain arrays: products and solves for each storage, kind of matrix and operation, sums,
 * products and conversions. They have no public routine: programs link with -lqbr_avx2. (qbr/sparse.h has matrices as
 * handles, which choose by themselves.)
 *
 * Most names are made of letters. qbr_spblas_avx2_dcsr0ntlnc__mvout_par is
 *
 *   d      the element type: s d c z
 *   csr    the storage: csr rows, coo single entries, dia diagonals, bsr rows of square blocks
 *   0      what the first row and column are called: 0 or 1
 *   n      the operation: n as it stands, t transposed, c conjugate transposed, s conjugated
 *   t      the kind: g general, t triangle, s symmetric, h Hermitian, a skew-symmetric, d diagonal
 *   l      the triangle that counts: l lower, u upper. Entries on the other side are not read.
 *   n      its diagonal: n as stored, u all ones, whatever is stored
 *   c      dense matrices: c by rows, f by columns
 *   mvout  what it does: mv a vector is multiplied, mm a dense matrix, sv solve for a vector, sm for a dense matrix
 *   par    may work on a part, which `first` and `last` name, counted from 1; seq: always the whole
 *
 * with _ where a letter says nothing. op(A) below is what the letters make of the stored matrix. A skew-symmetric one
 * is only conjugated by c.
 *
 *   const int first = 1;                          y = A * x for the m rows of A, which count from 0
 *   const double one = 1, zero = 0;
 *   qbr_spblas_avx2_dcsr0ng__c__mvout_par(&first, &m, 0, &n, &one, value, column, start, start + 1, x, y, &zero);
 *
 * Arguments go by address. m and n are rows and columns of the stored matrix where nothing else is said, `count` its
 * entries or diagonals. All but general matrices are square. Elements of a vector are neighbours. Kernels run on the
 * calling thread and check nothing. An argument called `unused` is not read: it may be anything, a null pointer too.
 */
#ifndef QBR_KERNELS_SPBLAS_H
#define QBR_KERNELS_SPBLAS_H

#include "../types.h"

/* ---- Rows (csr): row i has the entries start[i] .. end[i] - 1 of value and column, counted from start[0] ---- */

/* y := beta * y + alpha * op(A) * x. Of a part, `first` to `last` are rows; where they add to the whole of y
 * (transposed and half stored ones), each part needs a y of its own. Those with the letters nsun get x and y from row
 * `first` on, and n counts from there. */

/* A general matrix */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ng__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ng__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ng__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ng__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ng__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ng__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ng__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ng__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0tg__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0tg__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0tg__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0tg__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1tg__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1tg__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1tg__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1tg__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0sg__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0sg__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1sg__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1sg__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cg__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cg__c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cg__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cg__f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
/* A triangle */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntlnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntlnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntlnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntlnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntlnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntlnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntlnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntlnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stlnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stlnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stlnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stlnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttlnc__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttlnc__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttlnc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttlnc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttlnf__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttlnf__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttlnf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttlnf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttluc__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttluc__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttluc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttluc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttluf__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttluf__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttluf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttluf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttunc__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttunc__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttunc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttunc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttunf__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttunf__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttunf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttunf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttuuc__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttuuc__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttuuc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttuuc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttuuf__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttuuf__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttuuf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttuuf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctlnc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctlnc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctlnf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctlnf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctluc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctluc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctluf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctluf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctunc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctunc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctunf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctunf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctuuc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctuuc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctuuf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctuuf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
/* A symmetric matrix, of which one triangle is stored */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nslnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nslnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nslnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nslnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nslnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nslnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nslnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nslnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nsluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nsluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nsluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nsluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nsluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nsluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nsluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nsluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nsunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nsunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nsunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nsunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nsunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nsunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nsunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nsunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nsuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nsuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nsuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nsuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nsuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nsuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nsuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nsuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cslnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cslnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cslnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cslnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0csluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0csluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1csluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1csluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0csunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0csunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1csunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1csunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0csuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0csuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1csuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1csuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
/* A Hermitian one */
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhlnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhlnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhlnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhlnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thlnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thlnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thlnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thlnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thluc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thluf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thuuc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thuuf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
/* A skew-symmetric one */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nal_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nal_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nal_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nal_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nal_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nal_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nal_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nal_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nau_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nau_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nau_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nau_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nau_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            const float* x, float* y, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nau_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            const double* x, double* y, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nau_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nau_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cal_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cal_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cal_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cal_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cau_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cau_c__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cau_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cau_f__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
/* The diagonal alone */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nd_nc__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nd_nc__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nd_nc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nd_nc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nd_nf__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nd_nf__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nd_nf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nd_nf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nd_uc__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nd_uc__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nd_uc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nd_uc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nd_uf__mvout_seq(const int* m, const int* n, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* x, float* y,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nd_uf__mvout_seq(const int* m, const int* n, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* x, double* y,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nd_uf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nd_uf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cd_nc__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cd_nc__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cd_nf__mvout_seq(const int* m, const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* x, qbr_complex_float* y,
                                                            const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cd_nf__mvout_seq(const int* m, const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* x, qbr_complex_double* y,
                                                            const qbr_complex_double* beta);

/* The same for doubles without scalars: y := A * x, and y := y + A * x for a symmetric A of which one triangle is
 * stored. Rows lie one behind the other; the second function counts places in value and column from 0. */
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ng__f__gemvout_par(const int* first, const int* last, const int* unused,
                                                              const int* unused2, const int* unused3,
                                                              const double* value, const int* column, const int* start,
                                                              const int* unused4, const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsrsymmvs(const int* lower, const int* n, const double* value, const int* column,
                                                 const int* start, const double* x, double* y, const void* unused,
                                                 const int* base);
/* Add up what parts with a y of their own have computed. One part has worked in the result, the others in vectors. Here
 * elements `first` to `last` of `parts` - 1 vectors join y, `stride` elements from one vector to the next. */
QBR_API void QBR_CALL qbr_spblas_avx2_ssplit_par(const int* first, const int* last, const int* parts, const int* stride,
                                                 const float* vectors, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dsplit_par(const int* first, const int* last, const int* parts, const int* stride,
                                                 const double* vectors, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_csplit_par(const int* first, const int* last, const int* parts, const int* stride,
                                                 const qbr_complex_float* vectors, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zsplit_par(const int* first, const int* last, const int* parts, const int* stride,
                                                 const qbr_complex_double* vectors, qbr_complex_double* y);
/* For parts of a lower triangle, counted from 1: vectors[p - 1] is the address of that of part p, and the last part has
 * worked in the result. y is where block `part` of the result begins. All blocks have `length` elements. */
QBR_API void QBR_CALL qbr_spblas_avx2_ssplit_syml_par(const int* parts, const int* length, const int* part,
                                                      const int* unused, const float* const* vectors, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dsplit_syml_par(const int* parts, const int* length, const int* part,
                                                      const int* unused, const double* const* vectors, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_csplit_syml_par(const int* parts, const int* length, const int* part,
                                                      const int* unused, const qbr_complex_float* const* vectors,
                                                      qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zsplit_syml_par(const int* parts, const int* length, const int* part,
                                                      const int* unused, const qbr_complex_double* const* vectors,
                                                      qbr_complex_double* y);
/* For parts of an upper triangle, counted from 0: vectors[p] is the address of that of part p, which begins with the
 * part's first row, and part 0 has worked in the result. y is where block `part` of the result begins, with `length`
 * elements; those before it have `block`. */
QBR_API void QBR_CALL qbr_spblas_avx2_ssplit_symu_par(const int* length, const int* block, const int* part,
                                                      const int* unused, const float* const* vectors, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dsplit_symu_par(const int* length, const int* block, const int* part,
                                                      const int* unused, const double* const* vectors, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_csplit_symu_par(const int* length, const int* block, const int* part,
                                                      const int* unused, const qbr_complex_float* const* vectors,
                                                      qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zsplit_symu_par(const int* length, const int* block, const int* part,
                                                      const int* unused, const qbr_complex_double* const* vectors,
                                                      qbr_complex_double* y);

/* ---- Rows: C := beta * C + alpha * op(A) * B for columns `first` to `last` of B and C. The stored matrix has m rows
 * and k columns. A general one that is not transposed, with dense ones by rows, takes `first` to `last` as rows of C,
 * and n is the number of columns of B and C. ---- */

/* A general matrix */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ng__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ng__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ng__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ng__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ng__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ng__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ng__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ng__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ng__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ng__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ng__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ng__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ng__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ng__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ng__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ng__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0tg__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0tg__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0tg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0tg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0tg__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0tg__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0tg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0tg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1tg__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1tg__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1tg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1tg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1tg__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1tg__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1tg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1tg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0sg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0sg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0sg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0sg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1sg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1sg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1sg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1sg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
/* A triangle */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntlnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntlnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntlnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntlnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttlnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttlnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttlnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttlnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
/* A symmetric matrix, of which one triangle is stored */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nslnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nslnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nslnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nslnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nslnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nslnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nslnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nslnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nsluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nsluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nsluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nsluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nsluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nsluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nsluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nsluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nsluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nsluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nsluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nsluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nsluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nsluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nsluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nsluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nsunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nsunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nsunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nsunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nsunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nsunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nsunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nsunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nsunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nsunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nsunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nsunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nsunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nsunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nsunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nsunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nsuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nsuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nsuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nsuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nsuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nsuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nsuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nsuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nsuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nsuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nsuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nsuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nsuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nsuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nsuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nsuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0csluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0csluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0csluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0csluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1csluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1csluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1csluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1csluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0csunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0csunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0csunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0csunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1csunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1csunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1csunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1csunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0csuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0csuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0csuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0csuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1csuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1csuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1csuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1csuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
/* A Hermitian one */
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nhuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nhuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nhuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nhuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0thuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0thuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1thuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1thuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
/* A skew-symmetric one */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nal_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nal_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nal_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nal_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nau_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nau_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nau_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const float* alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, const int* ldb, float* c,
                                                            const int* ldc, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nau_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const int* k, const double* alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, const int* ldb, double* c,
                                                            const int* ldc, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* column, const int* start, const int* end, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const int* k, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* column, const int* start, const int* end, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
/* The diagonal alone, for n columns */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nd_nc__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const float* alpha, const float* value, const int* column,
                                                            const int* start, const int* end, const float* b,
                                                            const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nd_nc__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const double* alpha, const double* value, const int* column,
                                                            const int* start, const int* end, const double* b,
                                                            const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nd_nc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nd_nc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nd_nf__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const float* alpha, const float* value, const int* column,
                                                            const int* start, const int* end, const float* b,
                                                            const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nd_nf__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const double* alpha, const double* value, const int* column,
                                                            const int* start, const int* end, const double* b,
                                                            const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nd_nf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nd_nf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nd_nf__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const float* alpha, const float* value, const int* column,
                                                            const int* start, const int* end, const float* b,
                                                            const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nd_nf__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const double* alpha, const double* value, const int* column,
                                                            const int* start, const int* end, const double* b,
                                                            const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nd_nf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nd_nf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nd_nc__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const float* alpha, const float* value, const int* column,
                                                            const int* start, const int* end, const float* b,
                                                            const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nd_nc__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const double* alpha, const double* value, const int* column,
                                                            const int* start, const int* end, const double* b,
                                                            const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nd_nc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nd_nc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nd_uc__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const float* alpha, const float* value, const int* column,
                                                            const int* start, const int* end, const float* b,
                                                            const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nd_uc__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const double* alpha, const double* value, const int* column,
                                                            const int* start, const int* end, const double* b,
                                                            const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nd_uc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nd_uc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nd_uf__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const float* alpha, const float* value, const int* column,
                                                            const int* start, const int* end, const float* b,
                                                            const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nd_uf__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const double* alpha, const double* value, const int* column,
                                                            const int* start, const int* end, const double* b,
                                                            const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nd_uf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nd_uf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nd_uf__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const float* alpha, const float* value, const int* column,
                                                            const int* start, const int* end, const float* b,
                                                            const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nd_uf__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const double* alpha, const double* value, const int* column,
                                                            const int* start, const int* end, const double* b,
                                                            const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nd_uf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nd_uf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nd_uc__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const float* alpha, const float* value, const int* column,
                                                            const int* start, const int* end, const float* b,
                                                            const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nd_uc__mmout_seq(const int* m, const int* n, const int* unused,
                                                            const double* alpha, const double* value, const int* column,
                                                            const int* start, const int* end, const double* b,
                                                            const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nd_uc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nd_uc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cd_nc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cd_nc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cd_nf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cd_nf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cd_nf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cd_nf__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cd_nc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_float* alpha, const qbr_complex_float* value,
    const int* column, const int* start, const int* end, const qbr_complex_float* b, const int* ldb,
    qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cd_nc__mmout_seq(
    const int* m, const int* n, const int* unused, const qbr_complex_double* alpha, const qbr_complex_double* value,
    const int* column, const int* start, const int* end, const qbr_complex_double* b, const int* ldb,
    qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);

/* ---- Rows: solves op(A) * y = b in place, for a vector and for columns `first` to `last` of a dense matrix. Each row
 * must be sorted by column. `shift` is 0 for columns that count from the base. With the diagonal alone the solution is
 * multiplied by alpha; else alpha is not read. ---- */

/* A triangle */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntlnc__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntlnc__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntlnc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntlnc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntlnf__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntlnf__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntlnf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntlnf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntluc__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntluc__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntluc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntluc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntluf__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntluf__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntluf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntluf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntunc__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntunc__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntunc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntunc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntunf__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntunf__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntunf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntunf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntuuc__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntuuc__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntuuc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntuuc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntuuf__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntuuf__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntuuf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntuuf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttlnc__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttlnc__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttlnc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttlnc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttlnf__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttlnf__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttlnf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttlnf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttluc__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttluc__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttluc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttluc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttluf__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttluf__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttluf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttluf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttunc__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttunc__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttunc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttunc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttunf__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttunf__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttunf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttunf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttuuc__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttuuc__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttuuc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttuuc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttuuf__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttuuf__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttuuf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttuuf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stlnc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stlnc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stlnf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stlnf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stluc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stluc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stluf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stluf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stunc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stunc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stunf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stunf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stuuc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stuuc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stuuf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stuuf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctlnc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctlnc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctlnf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctlnf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctluc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctluc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctluf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctluf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctunc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctunc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctunf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctunf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctuuc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctuuc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctuuf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctuuf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ntuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ntuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ntuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ntuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0ttuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0ttuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ttuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ttuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1ttuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1ttuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ttuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ttuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0stuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0stuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1stuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1stuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0ctuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0ctuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1ctuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1ctuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
/* The diagonal alone */
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nd_nc__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nd_nc__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nd_nc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nd_nc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nd_nf__svout_seq(const int* m, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nd_nf__svout_seq(const int* m, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nd_nf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nd_nf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cd_nc__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cd_nc__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cd_nf__svout_seq(const int* m, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cd_nf__svout_seq(const int* m, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr0nd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr0nd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0nd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0nd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_scsr1nd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* column, const int* start, const int* end,
                                                            float* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsr1nd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* column, const int* start, const int* end,
                                                            double* b, const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1nd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1nd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr0cd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr0cd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsr1cd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_float* b,
                                                            const int* ldb, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsr1cd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end, qbr_complex_double* b,
                                                            const int* ldb, const int* shift);

/* ---- Single entries (coo): entry k is value[k] at row[k], column[k], in any order. One that is stored twice counts
 * twice. ---- */

/* y := y + alpha * op(A) * x. Of a part, `first` to `last` are entries where the matrix is half stored, or general and
 * counted from 1; others are always whole. With ones on the diagonal of a half stored matrix, every part adds all of
 * them. */

/* A general matrix */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ng__c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ng__c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ng__c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ng__c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ng__f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ng__f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ng__f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ng__f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sg__c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sg__c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sg__f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sg__f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* A triangle */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntlnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntlnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntlnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntlnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntlnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntlnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntlnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntlnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stlnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stlnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stlnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stlnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* A symmetric matrix, of which one triangle is stored */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nslnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nslnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nslnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nslnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nslnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nslnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nslnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nslnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nsluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nsluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nsluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nsluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nsluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nsluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nsluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nsluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nsunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nsunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nsunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nsunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nsunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nsunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nsunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nsunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nsuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nsuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nsuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nsuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nsuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nsuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nsuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nsuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sslnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sslnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sslnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sslnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ssluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ssluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ssluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ssluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ssunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ssunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ssunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ssunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ssuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ssuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ssuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ssuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* A Hermitian one */
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nhlnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nhlnc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nhlnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nhlnf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nhluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nhluc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nhluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nhluf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nhunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nhunc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nhunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nhunf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nhuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nhuuc__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nhuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nhuuf__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* A skew-symmetric one */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nal_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nal_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nal_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nal_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nal_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nal_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nal_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nal_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nau_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nau_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nau_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nau_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nau_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nau_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nau_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nau_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sal_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sal_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sal_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sal_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sau_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sau_c__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sau_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sau_f__mvout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* The diagonal alone */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nd_nc__mvout_seq(const int* unused, const int* unused2, const float* alpha,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nd_nc__mvout_seq(const int* unused, const int* unused2, const double* alpha,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nd_nc__mvout_seq(const int* unused, const int* unused2,
                                                            const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nd_nc__mvout_seq(const int* unused, const int* unused2,
                                                            const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nd_nf__mvout_seq(const int* unused, const int* unused2, const float* alpha,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nd_nf__mvout_seq(const int* unused, const int* unused2, const double* alpha,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nd_nf__mvout_seq(const int* unused, const int* unused2,
                                                            const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nd_nf__mvout_seq(const int* unused, const int* unused2,
                                                            const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nd_uc__mvout_seq(const int* m, const int* unused, const float* alpha,
                                                            const float* unused2, const int* unused3,
                                                            const int* unused4, const int* unused5, const float* x,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nd_uc__mvout_seq(const int* m, const int* unused, const double* alpha,
                                                            const double* unused2, const int* unused3,
                                                            const int* unused4, const int* unused5, const double* x,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nd_uc__mvout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* alpha,
                                                            const qbr_complex_float* unused2, const int* unused3,
                                                            const int* unused4, const int* unused5,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nd_uc__mvout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* alpha,
                                                            const qbr_complex_double* unused2, const int* unused3,
                                                            const int* unused4, const int* unused5,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nd_uf__mvout_seq(const int* m, const int* unused, const float* alpha,
                                                            const float* unused2, const int* unused3,
                                                            const int* unused4, const int* unused5, const float* x,
                                                            float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nd_uf__mvout_seq(const int* m, const int* unused, const double* alpha,
                                                            const double* unused2, const int* unused3,
                                                            const int* unused4, const int* unused5, const double* x,
                                                            double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nd_uf__mvout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* alpha,
                                                            const qbr_complex_float* unused2, const int* unused3,
                                                            const int* unused4, const int* unused5,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nd_uf__mvout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* alpha,
                                                            const qbr_complex_double* unused2, const int* unused3,
                                                            const int* unused4, const int* unused5,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sd_nc__mvout_seq(const int* unused, const int* unused2,
                                                            const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sd_nc__mvout_seq(const int* unused, const int* unused2,
                                                            const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sd_nf__mvout_seq(const int* unused, const int* unused2,
                                                            const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sd_nf__mvout_seq(const int* unused, const int* unused2,
                                                            const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);

/* C := beta * C + alpha * op(A) * B for columns `first` to `last` of B and C */

/* A general matrix */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ng__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ng__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ng__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ng__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ng__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ng__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ng__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ng__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sg__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
/* A triangle */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntlnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntlnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
/* A symmetric matrix, of which one triangle is stored */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nslnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nslnc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nslnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nslnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nsluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nsluc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nsluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nsluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nsluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nsluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nsluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nsluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nsunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nsunc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nsunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nsunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nsunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nsunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nsunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nsunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nsuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nsuuc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nsuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nsuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nsuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nsuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nsuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nsuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sslnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ssluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ssluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ssluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ssluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ssunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ssunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ssunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ssunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ssuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ssuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ssuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ssuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
/* A Hermitian one */
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nhlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nhlnc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nhlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nhlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nhluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nhluc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nhluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nhluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nhunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nhunc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nhunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nhunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nhuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nhuuc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nhuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nhuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
/* A skew-symmetric one */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nal_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nal_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nau_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nau_c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sal_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sau_c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
/* The diagonal alone */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nd_nc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nd_nc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nd_nc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nd_nc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nd_nf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nd_nf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nd_nf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nd_nf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nd_uc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nd_uc__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nd_uc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nd_uc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nd_uf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, float* c, const int* ldc,
                                                            const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nd_uf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, double* c, const int* ldc,
                                                            const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nd_uf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nd_uf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sd_nc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sd_nc__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sd_nf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, qbr_complex_float* c, const int* ldc, const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sd_nf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, qbr_complex_double* c, const int* ldc, const qbr_complex_double* beta);

/* The same with two work arrays of max(m, n) * last elements, for a B by columns: it becomes `stage`, by rows; the
 * products are added to `sums`, and what these hold then comes back in `stage`, by columns, max(m, n) elements from one
 * to the next. */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ng__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            const float* b, const int* ldb, const void* unused,
                                                            const void* unused2, float* stage, float* sums);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ng__c__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* row, const int* column, const int* count,
                                                            const double* b, const int* ldb, const void* unused,
                                                            const void* unused2, double* stage, double* sums);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ng__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* row, const int* column, const int* count, const qbr_complex_float* b,
    const int* ldb, const void* unused, const void* unused2, qbr_complex_float* stage, qbr_complex_float* sums);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ng__c__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_double* alpha,
    const qbr_complex_double* value, const int* row, const int* column, const int* count, const qbr_complex_double* b,
    const int* ldb, const void* unused, const void* unused2, qbr_complex_double* stage, qbr_complex_double* sums);

/* Solves op(A) * y = b in place, for a vector and for columns `first` to `last` of a dense matrix */

/* A triangle */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntlnc__svout_seq(const int* m, const int* unused, const float* unused2,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* unused3, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntlnc__svout_seq(const int* m, const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* unused3, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntlnc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntlnc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntlnf__svout_seq(const int* m, const int* unused, const float* unused2,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* unused3, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntlnf__svout_seq(const int* m, const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* unused3, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntlnf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntlnf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntluc__svout_seq(const int* m, const int* unused, const float* unused2,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* unused3, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntluc__svout_seq(const int* m, const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* unused3, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntluc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntluc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntluf__svout_seq(const int* m, const int* unused, const float* unused2,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* unused3, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntluf__svout_seq(const int* m, const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* unused3, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntluf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntluf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntunc__svout_seq(const int* m, const int* unused, const float* unused2,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* unused3, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntunc__svout_seq(const int* m, const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* unused3, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntunc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntunc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntunf__svout_seq(const int* m, const int* unused, const float* unused2,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* unused3, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntunf__svout_seq(const int* m, const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* unused3, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntunf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntunf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntuuc__svout_seq(const int* m, const int* unused, const float* unused2,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* unused3, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntuuc__svout_seq(const int* m, const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* unused3, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntuuc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntuuc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntuuf__svout_seq(const int* m, const int* unused, const float* unused2,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* unused3, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntuuf__svout_seq(const int* m, const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* unused3, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntuuf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntuuf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stlnc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stlnc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stlnf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stlnf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stluc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stluc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stluf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stluf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stunc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stunc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stunf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stunf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stuuc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stuuc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stuuf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stuuf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0ntuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0ntuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0ntuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0ntuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0stlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0stlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stlnc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1stlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1stlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0stluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0stluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stluc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1stluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1stluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stluf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0stunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0stunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stunc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1stunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1stunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stunf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0stuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0stuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0stuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0stuuc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1stuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1stuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1stuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1stuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
/* The diagonal alone */
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nd_nc__svout_seq(const int* m, const int* unused, const float* unused2,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* unused3, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nd_nc__svout_seq(const int* m, const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* unused3, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nd_nc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nd_nc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nd_nf__svout_seq(const int* m, const int* unused, const float* unused2,
                                                            const float* value, const int* row, const int* column,
                                                            const int* count, const float* unused3, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nd_nf__svout_seq(const int* m, const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, const double* unused3, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nd_nf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nd_nf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sd_nc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sd_nc__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sd_nf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_float* unused3, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sd_nf__svout_seq(const int* m, const int* unused,
                                                            const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count,
                                                            const qbr_complex_double* unused3, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo0nd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo0nd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0nd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0nd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scoo1nd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const float* unused2, const float* value,
                                                            const int* row, const int* column, const int* count,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcoo1nd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const double* unused2,
                                                            const double* value, const int* row, const int* column,
                                                            const int* count, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1nd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1nd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo0sd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo0sd_nc__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccoo1sd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_float* unused2,
                                                            const qbr_complex_float* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_float* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcoo1sd_nf__smout_par(const int* first, const int* last, const int* m,
                                                            const int* unused, const qbr_complex_double* unused2,
                                                            const qbr_complex_double* value, const int* row,
                                                            const int* column, const int* count, qbr_complex_double* c,
                                                            const int* ldc);

/* ---- Diagonals (dia): diagonal d is column d of value, lval elements from one to the next. Place i holds the element
 * of row i, column i + distance[d]. m and n are rows and columns of op(A). ---- */

/* y := y + alpha * op(A) * x */

/* A general matrix */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ng__f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ng__f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ng__f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ng__f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1tg__f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1tg__f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1tg__f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1tg__f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cg__f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cg__f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* A triangle */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* A symmetric matrix, of which one triangle is stored */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nslnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nslnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nslnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nslnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nsluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nsluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nsluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nsluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nsunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nsunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nsunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nsunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nsuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nsuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nsuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nsuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cslnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cslnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1csluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1csluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1csunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1csunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1csuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1csuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* A Hermitian one */
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nhlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nhlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nhluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nhluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nhunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nhunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nhuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nhuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1thlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1thlnf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1thluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1thluf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1thunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1thunf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1thuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1thuuf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* A skew-symmetric one */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nal_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nal_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nal_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nal_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nau_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nau_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nau_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nau_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cal_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cal_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cau_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cau_f__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* The diagonal alone */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nd_nf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nd_nf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nd_nf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nd_nf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cd_nf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cd_nf__mvout_par(const int* unused, const int* unused2, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* x, qbr_complex_double* y);

/* C := C + alpha * op(A) * B for columns `first` to `last` of B and C */

/* A general matrix */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ng__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ng__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ng__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ng__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1tg__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1tg__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1tg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1tg__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cg__f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cg__f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
/* A triangle */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
/* A symmetric matrix, of which one triangle is stored */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nslnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nslnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nslnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nsluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nsluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nsluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nsluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nsunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nsunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nsunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nsunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nsuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nsuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nsuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nsuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cslnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cslnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1csluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1csluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1csunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1csunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1csuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1csuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
/* A Hermitian one */
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nhlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nhlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nhluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nhluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nhunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nhunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nhuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nhuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1thlnf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1thlnf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1thluf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1thluf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1thunf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1thunf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1thuuf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1thuuf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
/* A skew-symmetric one. With t, l and u name the triangle of the transposed matrix. */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1tal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1tal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1tal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1tal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1tau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1tau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1tau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1tau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cal_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cal_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cau_f__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cau_f__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
/* The diagonal alone */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nd_nf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const float* alpha, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const float* b, const int* ldb, const float* unused,
                                                            float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nd_nf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const double* alpha, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            const double* b, const int* ldb, const double* unused,
                                                            double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nd_nf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nd_nf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cd_nf__mmout_par(
    const int* first, const int* last, const int* m, const int* n, const qbr_complex_float* alpha,
    const qbr_complex_float* value, const int* lval, const int* distance, const int* count, const qbr_complex_float* b,
    const int* ldb, const qbr_complex_float* unused, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cd_nf__mmout_par(const int* first, const int* last, const int* m,
                                                            const int* n, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            const qbr_complex_double* b, const int* ldb,
                                                            const qbr_complex_double* unused, qbr_complex_double* c,
                                                            const int* ldc);

/* Where the two triangles lie in a sorted list of diagonals, counted from 1: strict_first to strict_last beside the
 * main one, `from` to `to` with it. `missing` is -1 if a solve would have nothing to divide by. */
QBR_API void QBR_CALL qbr_spblas_avx2_find_diag_par_ln(const int* distance, const int* count, int* strict_first,
                                                       int* strict_last, int* from, int* to, int* missing);
QBR_API void QBR_CALL qbr_spblas_avx2_find_diag_par_lu(const int* distance, const int* count, int* strict_first,
                                                       int* strict_last, int* from, int* to, int* missing);
QBR_API void QBR_CALL qbr_spblas_avx2_find_diag_par_un(const int* distance, const int* count, int* strict_first,
                                                       int* strict_last, int* from, int* to, int* missing);
QBR_API void QBR_CALL qbr_spblas_avx2_find_diag_par_uu(const int* distance, const int* count, int* strict_first,
                                                       int* strict_last, int* from, int* to, int* missing);
/* Solves op(A) * x = b in place, for a vector and for columns `first` to `last` of a dense matrix. `from` to `to` are
 * the diagonals beside the main one, which is number `main`, all counted from 1: strict_first to strict_last of the
 * functions above, and their `to` for a lower triangle, their `from` for an upper one. */

/* A triangle */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntlnf__svout_seq(const int* m, const float* value, const int* lval,
                                                            const int* distance, float* x, const int* from,
                                                            const int* to, const int* unused, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntlnf__svout_seq(const int* m, const double* value, const int* lval,
                                                            const int* distance, double* x, const int* from,
                                                            const int* to, const int* unused, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntlnf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to, const int* unused,
                                                            const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntlnf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to, const int* unused,
                                                            const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntluf__svout_seq(const int* m, const float* value, const int* lval,
                                                            const int* distance, float* x, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntluf__svout_seq(const int* m, const double* value, const int* lval,
                                                            const int* distance, double* x, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntluf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntluf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntunf__svout_seq(const int* m, const float* value, const int* lval,
                                                            const int* distance, float* x, const int* from,
                                                            const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntunf__svout_seq(const int* m, const double* value, const int* lval,
                                                            const int* distance, double* x, const int* from,
                                                            const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntunf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntunf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntuuf__svout_seq(const int* m, const float* value, const int* lval,
                                                            const int* distance, float* x, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntuuf__svout_seq(const int* m, const double* value, const int* lval,
                                                            const int* distance, double* x, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntuuf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntuuf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttlnf__svout_seq(const int* m, const float* value, const int* lval,
                                                            const int* distance, float* x, const int* from,
                                                            const int* to, const int* unused, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttlnf__svout_seq(const int* m, const double* value, const int* lval,
                                                            const int* distance, double* x, const int* from,
                                                            const int* to, const int* unused, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttlnf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to, const int* unused,
                                                            const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttlnf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to, const int* unused,
                                                            const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttluf__svout_seq(const int* m, const float* value, const int* lval,
                                                            const int* distance, float* x, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttluf__svout_seq(const int* m, const double* value, const int* lval,
                                                            const int* distance, double* x, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttluf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttluf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttunf__svout_seq(const int* m, const float* value, const int* lval,
                                                            const int* distance, float* x, const int* from,
                                                            const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttunf__svout_seq(const int* m, const double* value, const int* lval,
                                                            const int* distance, double* x, const int* from,
                                                            const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttunf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttunf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttuuf__svout_seq(const int* m, const float* value, const int* lval,
                                                            const int* distance, float* x, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttuuf__svout_seq(const int* m, const double* value, const int* lval,
                                                            const int* distance, double* x, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttuuf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttuuf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctlnf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to, const int* unused,
                                                            const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctlnf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to, const int* unused,
                                                            const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctluf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctluf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctunf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctunf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctuuf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, qbr_complex_float* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctuuf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, qbr_complex_double* x,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const float* value, const int* lval, const int* distance,
                                                            const int* unused, float* x, const int* ldx,
                                                            const int* from, const int* to, const int* unused2,
                                                            const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const double* value, const int* lval, const int* distance,
                                                            const int* unused, double* x, const int* ldx,
                                                            const int* from, const int* to, const int* unused2,
                                                            const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to, const int* unused2, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to, const int* unused2, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const float* value, const int* lval, const int* distance,
                                                            const int* unused, float* x, const int* ldx,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const double* value, const int* lval, const int* distance,
                                                            const int* unused, double* x, const int* ldx,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntluf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const float* value, const int* lval, const int* distance,
                                                            const int* unused, float* x, const int* ldx,
                                                            const int* from, const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const double* value, const int* lval, const int* distance,
                                                            const int* unused, double* x, const int* ldx,
                                                            const int* from, const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntunf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const float* value, const int* lval, const int* distance,
                                                            const int* unused, float* x, const int* ldx,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const double* value, const int* lval, const int* distance,
                                                            const int* unused, double* x, const int* ldx,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ntuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const float* value, const int* lval, const int* distance,
                                                            const int* unused, float* x, const int* ldx,
                                                            const int* from, const int* to, const int* unused2,
                                                            const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const double* value, const int* lval, const int* distance,
                                                            const int* unused, double* x, const int* ldx,
                                                            const int* from, const int* to, const int* unused2,
                                                            const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to, const int* unused2, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to, const int* unused2, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttluf__smout_par(const int* first, const int* last, const int* m,
                                                            const float* value, const int* lval, const int* distance,
                                                            const int* unused, float* x, const int* ldx,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttluf__smout_par(const int* first, const int* last, const int* m,
                                                            const double* value, const int* lval, const int* distance,
                                                            const int* unused, double* x, const int* ldx,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttluf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttluf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttunf__smout_par(const int* first, const int* last, const int* m,
                                                            const float* value, const int* lval, const int* distance,
                                                            const int* unused, float* x, const int* ldx,
                                                            const int* from, const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttunf__smout_par(const int* first, const int* last, const int* m,
                                                            const double* value, const int* lval, const int* distance,
                                                            const int* unused, double* x, const int* ldx,
                                                            const int* from, const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttunf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttunf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1ttuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const float* value, const int* lval, const int* distance,
                                                            const int* unused, float* x, const int* ldx,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1ttuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const double* value, const int* lval, const int* distance,
                                                            const int* unused, double* x, const int* ldx,
                                                            const int* from, const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ttuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ttuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to, const int* unused2, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctlnf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to, const int* unused2, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctluf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctluf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctunf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctunf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to, const int* main);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1ctuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_float* x, const int* ldx, const int* from,
                                                            const int* to);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1ctuuf__smout_par(const int* first, const int* last, const int* m,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* unused,
                                                            qbr_complex_double* x, const int* ldx, const int* from,
                                                            const int* to);
/* The diagonal alone */
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nd_nf__svout_seq(const int* m, const float* value, const int* lval,
                                                            const int* distance, const int* count, float* x);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nd_nf__svout_seq(const int* m, const double* value, const int* lval,
                                                            const int* distance, const int* count, double* x);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nd_nf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            qbr_complex_float* x);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nd_nf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            qbr_complex_double* x);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cd_nf__svout_seq(const int* m, const qbr_complex_float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            qbr_complex_float* x);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cd_nf__svout_seq(const int* m, const qbr_complex_double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            qbr_complex_double* x);
QBR_API void QBR_CALL qbr_spblas_avx2_sdia1nd_nf__smout_seq(const int* m, const int* columns, const float* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            float* x, const int* ldx);
QBR_API void QBR_CALL qbr_spblas_avx2_ddia1nd_nf__smout_seq(const int* m, const int* columns, const double* value,
                                                            const int* lval, const int* distance, const int* count,
                                                            double* x, const int* ldx);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1nd_nf__smout_seq(const int* m, const int* columns,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count, qbr_complex_float* x,
                                                            const int* ldx);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1nd_nf__smout_seq(const int* m, const int* columns,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            qbr_complex_double* x, const int* ldx);
QBR_API void QBR_CALL qbr_spblas_avx2_cdia1cd_nf__smout_seq(const int* m, const int* columns,
                                                            const qbr_complex_float* value, const int* lval,
                                                            const int* distance, const int* count, qbr_complex_float* x,
                                                            const int* ldx);
QBR_API void QBR_CALL qbr_spblas_avx2_zdia1cd_nf__smout_seq(const int* m, const int* columns,
                                                            const qbr_complex_double* value, const int* lval,
                                                            const int* distance, const int* count,
                                                            qbr_complex_double* x, const int* ldx);

/* ---- Rows of square blocks (bsr) of order b. In base 0 blocks and dense matrices lie by rows, in base 1 by columns.
 * Names with cspblas have base 0. m, `first` and `last` count block rows. ---- */

/* y := beta * y + alpha * A * x in block rows `first` to `last` */
QBR_API void QBR_CALL qbr_spblas_avx2_sbsr0ng__c__gemvout_par(const int* first, const int* last, const int* unused,
                                                              const int* b, const float* alpha, const float* values,
                                                              const int* columns, const int* starts, const int* ends,
                                                              const float* x, const float* beta, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsr0ng__c__gemvout_par(const int* first, const int* last, const int* unused,
                                                              const int* b, const double* alpha, const double* values,
                                                              const int* columns, const int* starts, const int* ends,
                                                              const double* x, const double* beta, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsr0ng__c__gemvout_par(const int* first, const int* last, const int* unused,
                                                              const int* b, const qbr_complex_float* alpha,
                                                              const qbr_complex_float* values, const int* columns,
                                                              const int* starts, const int* ends,
                                                              const qbr_complex_float* x, const qbr_complex_float* beta,
                                                              qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsr0ng__c__gemvout_par(const int* first, const int* last, const int* unused,
                                                              const int* b, const qbr_complex_double* alpha,
                                                              const qbr_complex_double* values, const int* columns,
                                                              const int* starts, const int* ends,
                                                              const qbr_complex_double* x,
                                                              const qbr_complex_double* beta, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsr1ng__f__gemvout_par(const int* first, const int* last, const int* unused,
                                                              const int* b, const float* alpha, const float* values,
                                                              const int* columns, const int* starts, const int* ends,
                                                              const float* x, const float* beta, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsr1ng__f__gemvout_par(const int* first, const int* last, const int* unused,
                                                              const int* b, const double* alpha, const double* values,
                                                              const int* columns, const int* starts, const int* ends,
                                                              const double* x, const double* beta, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsr1ng__f__gemvout_par(const int* first, const int* last, const int* unused,
                                                              const int* b, const qbr_complex_float* alpha,
                                                              const qbr_complex_float* values, const int* columns,
                                                              const int* starts, const int* ends,
                                                              const qbr_complex_float* x, const qbr_complex_float* beta,
                                                              qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsr1ng__f__gemvout_par(const int* first, const int* last, const int* unused,
                                                              const int* b, const qbr_complex_double* alpha,
                                                              const qbr_complex_double* values, const int* columns,
                                                              const int* starts, const int* ends,
                                                              const qbr_complex_double* x,
                                                              const qbr_complex_double* beta, qbr_complex_double* y);
/* y := y + what these rows of one stored triangle of a symmetric matrix, and their mirror image, have for it. For the
 * upper triangle x and y begin with block row `first`. */
QBR_API void QBR_CALL qbr_spblas_avx2_sbsr0nslnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const float* alpha, const float* values,
                                                            const int* columns, const int* starts, const int* ends,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsr0nslnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const double* alpha, const double* values,
                                                            const int* columns, const int* starts, const int* ends,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsr0nslnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* values, const int* columns,
                                                            const int* starts, const int* ends,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsr0nslnc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* values, const int* columns,
                                                            const int* starts, const int* ends,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsr1nslnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const float* alpha, const float* values,
                                                            const int* columns, const int* starts, const int* ends,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsr1nslnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const double* alpha, const double* values,
                                                            const int* columns, const int* starts, const int* ends,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsr1nslnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* values, const int* columns,
                                                            const int* starts, const int* ends,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsr1nslnf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* values, const int* columns,
                                                            const int* starts, const int* ends,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsr0nsunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const float* alpha, const float* values,
                                                            const int* columns, const int* starts, const int* ends,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsr0nsunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const double* alpha, const double* values,
                                                            const int* columns, const int* starts, const int* ends,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsr0nsunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* values, const int* columns,
                                                            const int* starts, const int* ends,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsr0nsunc__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* values, const int* columns,
                                                            const int* starts, const int* ends,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsr1nsunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const float* alpha, const float* values,
                                                            const int* columns, const int* starts, const int* ends,
                                                            const float* x, float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsr1nsunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const double* alpha, const double* values,
                                                            const int* columns, const int* starts, const int* ends,
                                                            const double* x, double* y);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsr1nsunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const qbr_complex_float* alpha,
                                                            const qbr_complex_float* values, const int* columns,
                                                            const int* starts, const int* ends,
                                                            const qbr_complex_float* x, qbr_complex_float* y);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsr1nsunf__mvout_par(const int* first, const int* last, const int* unused,
                                                            const int* b, const qbr_complex_double* alpha,
                                                            const qbr_complex_double* values, const int* columns,
                                                            const int* starts, const int* ends,
                                                            const qbr_complex_double* x, qbr_complex_double* y);
/* Y := Y + alpha * op(A) * X for n columns of dense matrices; what op says depends on the kind of matrix:
 *
 *   gen   any matrix: 1 as it stands, 0 transposed, 2 conjugate transposed
 *   tr    a triangle: 1 as it stands, 0 transposed
 *   sym   symmetric: 0 and 1 as it stands, 2 conjugated
 *   her   Hermitian: 0 as it stands, 1 transposed, 2 the conjugate of the symmetric matrix with this triangle
 *   skew  skew-symmetric
 *   diag  the diagonal alone
 *
 * uplo 1 is the lower triangle, 0 the upper one. diag 1 means as stored; 0 means ones, for tr only where a block on the
 * diagonal is stored, and no diagonal for sym and her. In base 1 tr, skew and diag take a single column. `shift` is 0
 * for columns that count from the base. */
QBR_API void QBR_CALL qbr_spblas_avx2_sbsrmmgen(const int* op, const int* m, const int* n, const int* b,
                                                const float* alpha, const float* values, const int* columns,
                                                const int* starts, const int* ends, const float* x, const int* ldx,
                                                float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsrmmgen(const int* op, const int* m, const int* n, const int* b,
                                                const double* alpha, const double* values, const int* columns,
                                                const int* starts, const int* ends, const double* x, const int* ldx,
                                                double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsrmmgen(const int* op, const int* m, const int* n, const int* b,
                                                const qbr_complex_float* alpha, const qbr_complex_float* values,
                                                const int* columns, const int* starts, const int* ends,
                                                const qbr_complex_float* x, const int* ldx, qbr_complex_float* y,
                                                const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsrmmgen(const int* op, const int* m, const int* n, const int* b,
                                                const qbr_complex_double* alpha, const qbr_complex_double* values,
                                                const int* columns, const int* starts, const int* ends,
                                                const qbr_complex_double* x, const int* ldx, qbr_complex_double* y,
                                                const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_sbsrmmgen(const int* op, const int* m, const int* n, const int* b,
                                                        const float* alpha, const float* values, const int* columns,
                                                        const int* starts, const int* ends, const float* x,
                                                        const int* ldx, float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_dbsrmmgen(const int* op, const int* m, const int* n, const int* b,
                                                        const double* alpha, const double* values, const int* columns,
                                                        const int* starts, const int* ends, const double* x,
                                                        const int* ldx, double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_cbsrmmgen(const int* op, const int* m, const int* n, const int* b,
                                                        const qbr_complex_float* alpha, const qbr_complex_float* values,
                                                        const int* columns, const int* starts, const int* ends,
                                                        const qbr_complex_float* x, const int* ldx,
                                                        qbr_complex_float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_zbsrmmgen(const int* op, const int* m, const int* n, const int* b,
                                                        const qbr_complex_double* alpha,
                                                        const qbr_complex_double* values, const int* columns,
                                                        const int* starts, const int* ends, const qbr_complex_double* x,
                                                        const int* ldx, qbr_complex_double* y, const int* ldy,
                                                        const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsrmmtr(const int* op, const int* uplo, const int* diag, const int* m,
                                               const int* n, const int* b, const float* alpha, const float* values,
                                               const int* columns, const int* starts, const int* ends, const float* x,
                                               const int* ldx, float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsrmmtr(const int* op, const int* uplo, const int* diag, const int* m,
                                               const int* n, const int* b, const double* alpha, const double* values,
                                               const int* columns, const int* starts, const int* ends, const double* x,
                                               const int* ldx, double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsrmmtr(const int* op, const int* uplo, const int* diag, const int* m,
                                               const int* n, const int* b, const qbr_complex_float* alpha,
                                               const qbr_complex_float* values, const int* columns, const int* starts,
                                               const int* ends, const qbr_complex_float* x, const int* ldx,
                                               qbr_complex_float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsrmmtr(const int* op, const int* uplo, const int* diag, const int* m,
                                               const int* n, const int* b, const qbr_complex_double* alpha,
                                               const qbr_complex_double* values, const int* columns, const int* starts,
                                               const int* ends, const qbr_complex_double* x, const int* ldx,
                                               qbr_complex_double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_sbsrmmtr(const int* op, const int* uplo, const int* diag, const int* m,
                                                       const int* n, const int* b, const float* alpha,
                                                       const float* values, const int* columns, const int* starts,
                                                       const int* ends, const float* x, const int* ldx, float* y,
                                                       const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_dbsrmmtr(const int* op, const int* uplo, const int* diag, const int* m,
                                                       const int* n, const int* b, const double* alpha,
                                                       const double* values, const int* columns, const int* starts,
                                                       const int* ends, const double* x, const int* ldx, double* y,
                                                       const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_cbsrmmtr(const int* op, const int* uplo, const int* diag, const int* m,
                                                       const int* n, const int* b, const qbr_complex_float* alpha,
                                                       const qbr_complex_float* values, const int* columns,
                                                       const int* starts, const int* ends, const qbr_complex_float* x,
                                                       const int* ldx, qbr_complex_float* y, const int* ldy,
                                                       const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_zbsrmmtr(const int* op, const int* uplo, const int* diag, const int* m,
                                                       const int* n, const int* b, const qbr_complex_double* alpha,
                                                       const qbr_complex_double* values, const int* columns,
                                                       const int* starts, const int* ends, const qbr_complex_double* x,
                                                       const int* ldx, qbr_complex_double* y, const int* ldy,
                                                       const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsrmmsym(const int* op, const int* uplo, const int* diag, const int* m,
                                                const int* n, const int* b, const float* alpha, const float* values,
                                                const int* columns, const int* starts, const int* ends, const float* x,
                                                const int* ldx, float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsrmmsym(const int* op, const int* uplo, const int* diag, const int* m,
                                                const int* n, const int* b, const double* alpha, const double* values,
                                                const int* columns, const int* starts, const int* ends, const double* x,
                                                const int* ldx, double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsrmmsym(const int* op, const int* uplo, const int* diag, const int* m,
                                                const int* n, const int* b, const qbr_complex_float* alpha,
                                                const qbr_complex_float* values, const int* columns, const int* starts,
                                                const int* ends, const qbr_complex_float* x, const int* ldx,
                                                qbr_complex_float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsrmmsym(const int* op, const int* uplo, const int* diag, const int* m,
                                                const int* n, const int* b, const qbr_complex_double* alpha,
                                                const qbr_complex_double* values, const int* columns, const int* starts,
                                                const int* ends, const qbr_complex_double* x, const int* ldx,
                                                qbr_complex_double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_sbsrmmsym(const int* op, const int* uplo, const int* diag, const int* m,
                                                        const int* n, const int* b, const float* alpha,
                                                        const float* values, const int* columns, const int* starts,
                                                        const int* ends, const float* x, const int* ldx, float* y,
                                                        const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_dbsrmmsym(const int* op, const int* uplo, const int* diag, const int* m,
                                                        const int* n, const int* b, const double* alpha,
                                                        const double* values, const int* columns, const int* starts,
                                                        const int* ends, const double* x, const int* ldx, double* y,
                                                        const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_cbsrmmsym(const int* op, const int* uplo, const int* diag, const int* m,
                                                        const int* n, const int* b, const qbr_complex_float* alpha,
                                                        const qbr_complex_float* values, const int* columns,
                                                        const int* starts, const int* ends, const qbr_complex_float* x,
                                                        const int* ldx, qbr_complex_float* y, const int* ldy,
                                                        const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_zbsrmmsym(const int* op, const int* uplo, const int* diag, const int* m,
                                                        const int* n, const int* b, const qbr_complex_double* alpha,
                                                        const qbr_complex_double* values, const int* columns,
                                                        const int* starts, const int* ends, const qbr_complex_double* x,
                                                        const int* ldx, qbr_complex_double* y, const int* ldy,
                                                        const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsrmmher(const int* op, const int* uplo, const int* diag, const int* m,
                                                const int* n, const int* b, const qbr_complex_float* alpha,
                                                const qbr_complex_float* values, const int* columns, const int* starts,
                                                const int* ends, const qbr_complex_float* x, const int* ldx,
                                                qbr_complex_float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsrmmher(const int* op, const int* uplo, const int* diag, const int* m,
                                                const int* n, const int* b, const qbr_complex_double* alpha,
                                                const qbr_complex_double* values, const int* columns, const int* starts,
                                                const int* ends, const qbr_complex_double* x, const int* ldx,
                                                qbr_complex_double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_cbsrmmher(const int* op, const int* uplo, const int* diag, const int* m,
                                                        const int* n, const int* b, const qbr_complex_float* alpha,
                                                        const qbr_complex_float* values, const int* columns,
                                                        const int* starts, const int* ends, const qbr_complex_float* x,
                                                        const int* ldx, qbr_complex_float* y, const int* ldy,
                                                        const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_zbsrmmher(const int* op, const int* uplo, const int* diag, const int* m,
                                                        const int* n, const int* b, const qbr_complex_double* alpha,
                                                        const qbr_complex_double* values, const int* columns,
                                                        const int* starts, const int* ends, const qbr_complex_double* x,
                                                        const int* ldx, qbr_complex_double* y, const int* ldy,
                                                        const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsrmmskew(const int* uplo, const int* m, const int* n, const int* b,
                                                 const float* alpha, const float* values, const int* columns,
                                                 const int* starts, const int* ends, const float* x, const int* ldx,
                                                 float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsrmmskew(const int* uplo, const int* m, const int* n, const int* b,
                                                 const double* alpha, const double* values, const int* columns,
                                                 const int* starts, const int* ends, const double* x, const int* ldx,
                                                 double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsrmmskew(const int* uplo, const int* m, const int* n, const int* b,
                                                 const qbr_complex_float* alpha, const qbr_complex_float* values,
                                                 const int* columns, const int* starts, const int* ends,
                                                 const qbr_complex_float* x, const int* ldx, qbr_complex_float* y,
                                                 const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsrmmskew(const int* uplo, const int* m, const int* n, const int* b,
                                                 const qbr_complex_double* alpha, const qbr_complex_double* values,
                                                 const int* columns, const int* starts, const int* ends,
                                                 const qbr_complex_double* x, const int* ldx, qbr_complex_double* y,
                                                 const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_sbsrmmskew(const int* uplo, const int* m, const int* n, const int* b,
                                                         const float* alpha, const float* values, const int* columns,
                                                         const int* starts, const int* ends, const float* x,
                                                         const int* ldx, float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_dbsrmmskew(const int* uplo, const int* m, const int* n, const int* b,
                                                         const double* alpha, const double* values, const int* columns,
                                                         const int* starts, const int* ends, const double* x,
                                                         const int* ldx, double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_cbsrmmskew(const int* uplo, const int* m, const int* n, const int* b,
                                                         const qbr_complex_float* alpha,
                                                         const qbr_complex_float* values, const int* columns,
                                                         const int* starts, const int* ends, const qbr_complex_float* x,
                                                         const int* ldx, qbr_complex_float* y, const int* ldy,
                                                         const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_zbsrmmskew(const int* uplo, const int* m, const int* n, const int* b,
                                                         const qbr_complex_double* alpha,
                                                         const qbr_complex_double* values, const int* columns,
                                                         const int* starts, const int* ends,
                                                         const qbr_complex_double* x, const int* ldx,
                                                         qbr_complex_double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsrmmdiag(const int* diag, const int* m, const int* n, const int* b,
                                                 const float* alpha, const float* values, const int* columns,
                                                 const int* starts, const int* ends, const float* x, const int* ldx,
                                                 float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsrmmdiag(const int* diag, const int* m, const int* n, const int* b,
                                                 const double* alpha, const double* values, const int* columns,
                                                 const int* starts, const int* ends, const double* x, const int* ldx,
                                                 double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsrmmdiag(const int* diag, const int* m, const int* n, const int* b,
                                                 const qbr_complex_float* alpha, const qbr_complex_float* values,
                                                 const int* columns, const int* starts, const int* ends,
                                                 const qbr_complex_float* x, const int* ldx, qbr_complex_float* y,
                                                 const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsrmmdiag(const int* diag, const int* m, const int* n, const int* b,
                                                 const qbr_complex_double* alpha, const qbr_complex_double* values,
                                                 const int* columns, const int* starts, const int* ends,
                                                 const qbr_complex_double* x, const int* ldx, qbr_complex_double* y,
                                                 const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_sbsrmmdiag(const int* diag, const int* m, const int* n, const int* b,
                                                         const float* alpha, const float* values, const int* columns,
                                                         const int* starts, const int* ends, const float* x,
                                                         const int* ldx, float* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_dbsrmmdiag(const int* diag, const int* m, const int* n, const int* b,
                                                         const double* alpha, const double* values, const int* columns,
                                                         const int* starts, const int* ends, const double* x,
                                                         const int* ldx, double* y, const int* ldy, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_cbsrmmdiag(const int* diag, const int* m, const int* n, const int* b,
                                                         const qbr_complex_float* alpha,
                                                         const qbr_complex_float* values, const int* columns,
                                                         const int* starts, const int* ends, const qbr_complex_float* x,
                                                         const int* ldx, qbr_complex_float* y, const int* ldy,
                                                         const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cspblas_zbsrmmdiag(const int* diag, const int* m, const int* n, const int* b,
                                                         const qbr_complex_double* alpha,
                                                         const qbr_complex_double* values, const int* columns,
                                                         const int* starts, const int* ends,
                                                         const qbr_complex_double* x, const int* ldx,
                                                         qbr_complex_double* y, const int* ldy, const int* shift);
/* X := the inverse of the lower or the upper triangle times X, in place, with n columns. `nonunit` 0 takes the diagonal
 * as ones. bsc: `columns` holds the block rows of each block column, and the elements of a block lie the other way
 * round, in base 0 by columns, in base 1 by rows. */
QBR_API void QBR_CALL qbr_spblas_avx2_sbsr_gauss(const int* lower, const int* nonunit, const int* m, const int* n,
                                                 const int* b, const float* values, const int* columns,
                                                 const int* starts, const int* ends, float* x, const int* ldx,
                                                 const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsr_gauss(const int* lower, const int* nonunit, const int* m, const int* n,
                                                 const int* b, const double* values, const int* columns,
                                                 const int* starts, const int* ends, double* x, const int* ldx,
                                                 const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsr_gauss(const int* lower, const int* nonunit, const int* m, const int* n,
                                                 const int* b, const qbr_complex_float* values, const int* columns,
                                                 const int* starts, const int* ends, qbr_complex_float* x,
                                                 const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsr_gauss(const int* lower, const int* nonunit, const int* m, const int* n,
                                                 const int* b, const qbr_complex_double* values, const int* columns,
                                                 const int* starts, const int* ends, qbr_complex_double* x,
                                                 const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsr_cspblas_gauss(const int* lower, const int* nonunit, const int* m,
                                                         const int* n, const int* b, const float* values,
                                                         const int* columns, const int* starts, const int* ends,
                                                         float* x, const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsr_cspblas_gauss(const int* lower, const int* nonunit, const int* m,
                                                         const int* n, const int* b, const double* values,
                                                         const int* columns, const int* starts, const int* ends,
                                                         double* x, const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsr_cspblas_gauss(const int* lower, const int* nonunit, const int* m,
                                                         const int* n, const int* b, const qbr_complex_float* values,
                                                         const int* columns, const int* starts, const int* ends,
                                                         qbr_complex_float* x, const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsr_cspblas_gauss(const int* lower, const int* nonunit, const int* m,
                                                         const int* n, const int* b, const qbr_complex_double* values,
                                                         const int* columns, const int* starts, const int* ends,
                                                         qbr_complex_double* x, const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsc_gauss(const int* lower, const int* nonunit, const int* m, const int* n,
                                                 const int* b, const float* values, const int* columns,
                                                 const int* starts, const int* ends, float* x, const int* ldx,
                                                 const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsc_gauss(const int* lower, const int* nonunit, const int* m, const int* n,
                                                 const int* b, const double* values, const int* columns,
                                                 const int* starts, const int* ends, double* x, const int* ldx,
                                                 const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsc_gauss(const int* lower, const int* nonunit, const int* m, const int* n,
                                                 const int* b, const qbr_complex_float* values, const int* columns,
                                                 const int* starts, const int* ends, qbr_complex_float* x,
                                                 const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsc_gauss(const int* lower, const int* nonunit, const int* m, const int* n,
                                                 const int* b, const qbr_complex_double* values, const int* columns,
                                                 const int* starts, const int* ends, qbr_complex_double* x,
                                                 const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsc_cspblas_gauss(const int* lower, const int* nonunit, const int* m,
                                                         const int* n, const int* b, const float* values,
                                                         const int* columns, const int* starts, const int* ends,
                                                         float* x, const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsc_cspblas_gauss(const int* lower, const int* nonunit, const int* m,
                                                         const int* n, const int* b, const double* values,
                                                         const int* columns, const int* starts, const int* ends,
                                                         double* x, const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsc_cspblas_gauss(const int* lower, const int* nonunit, const int* m,
                                                         const int* n, const int* b, const qbr_complex_float* values,
                                                         const int* columns, const int* starts, const int* ends,
                                                         qbr_complex_float* x, const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsc_cspblas_gauss(const int* lower, const int* nonunit, const int* m,
                                                         const int* n, const int* b, const qbr_complex_double* values,
                                                         const int* columns, const int* starts, const int* ends,
                                                         qbr_complex_double* x, const int* ldx, const int* shift);
/* X divided by the diagonal; in base 1 only its first column */
QBR_API void QBR_CALL qbr_spblas_avx2_sbsr_invdiag(const int* m, const int* n, const int* b, const float* values,
                                                   const int* columns, const int* starts, const int* ends, float* x,
                                                   const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsr_invdiag(const int* m, const int* n, const int* b, const double* values,
                                                   const int* columns, const int* starts, const int* ends, double* x,
                                                   const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsr_invdiag(const int* m, const int* n, const int* b,
                                                   const qbr_complex_float* values, const int* columns,
                                                   const int* starts, const int* ends, qbr_complex_float* x,
                                                   const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsr_invdiag(const int* m, const int* n, const int* b,
                                                   const qbr_complex_double* values, const int* columns,
                                                   const int* starts, const int* ends, qbr_complex_double* x,
                                                   const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_sbsr_cspblas_invdiag(const int* m, const int* n, const int* b,
                                                           const float* values, const int* columns, const int* starts,
                                                           const int* ends, float* x, const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_dbsr_cspblas_invdiag(const int* m, const int* n, const int* b,
                                                           const double* values, const int* columns, const int* starts,
                                                           const int* ends, double* x, const int* ldx,
                                                           const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_cbsr_cspblas_invdiag(const int* m, const int* n, const int* b,
                                                           const qbr_complex_float* values, const int* columns,
                                                           const int* starts, const int* ends, qbr_complex_float* x,
                                                           const int* ldx, const int* shift);
QBR_API void QBR_CALL qbr_spblas_avx2_zbsr_cspblas_invdiag(const int* m, const int* n, const int* b,
                                                           const qbr_complex_double* values, const int* columns,
                                                           const int* starts, const int* ends, qbr_complex_double* x,
                                                           const int* ldx, const int* shift);

/* ---- Skyline storage (sky): of one triangle each row (lower) or column (upper) from its outermost entry up to the
 * diagonal, without gaps: elements start[i] to start[i + 1] - 1 of value, counted from start[0] ---- */

/* C := C + alpha * op(A) * B with a triangle, a skew-symmetric and a symmetric matrix, for n columns of B and C, which
 * lie by columns; then solves with a triangle for a vector. with_diagonal 0: products leave the diagonal out, solves
 * take ones. */
QBR_API void QBR_CALL qbr_spblas_avx2_sskymmgk(const int* transposed, const void* unused, const int* m, const int* n,
                                               const int* upper, const int* with_diagonal, const float* alpha,
                                               const float* value, const int* start, const float* b, const int* ldb,
                                               float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dskymmgk(const int* transposed, const void* unused, const int* m, const int* n,
                                               const int* upper, const int* with_diagonal, const double* alpha,
                                               const double* value, const int* start, const double* b, const int* ldb,
                                               double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cskymmgk(const int* transposed, const void* unused, const int* m, const int* n,
                                               const int* upper, const int* with_diagonal,
                                               const qbr_complex_float* alpha, const qbr_complex_float* value,
                                               const int* start, const qbr_complex_float* b, const int* ldb,
                                               qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zskymmgk(const int* transposed, const void* unused, const int* m, const int* n,
                                               const int* upper, const int* with_diagonal,
                                               const qbr_complex_double* alpha, const qbr_complex_double* value,
                                               const int* start, const qbr_complex_double* b, const int* ldb,
                                               qbr_complex_double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sskymmkk(const int* transposed, const void* unused, const int* m, const int* n,
                                               const int* upper, const float* alpha, const float* value,
                                               const int* start, const float* b, const int* ldb, float* c,
                                               const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dskymmkk(const int* transposed, const void* unused, const int* m, const int* n,
                                               const int* upper, const double* alpha, const double* value,
                                               const int* start, const double* b, const int* ldb, double* c,
                                               const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cskymmkk(const int* transposed, const void* unused, const int* m, const int* n,
                                               const int* upper, const qbr_complex_float* alpha,
                                               const qbr_complex_float* value, const int* start,
                                               const qbr_complex_float* b, const int* ldb, qbr_complex_float* c,
                                               const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zskymmkk(const int* transposed, const void* unused, const int* m, const int* n,
                                               const int* upper, const qbr_complex_double* alpha,
                                               const qbr_complex_double* value, const int* start,
                                               const qbr_complex_double* b, const int* ldb, qbr_complex_double* c,
                                               const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sskymmsk(const void* unused, const int* m, const int* n, const int* with_diagonal,
                                               const float* alpha, const float* value, const int* start, const float* b,
                                               const int* ldb, float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dskymmsk(const void* unused, const int* m, const int* n, const int* with_diagonal,
                                               const double* alpha, const double* value, const int* start,
                                               const double* b, const int* ldb, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_cskymmsk(const void* unused, const int* m, const int* n, const int* with_diagonal,
                                               const qbr_complex_float* alpha, const qbr_complex_float* value,
                                               const int* start, const qbr_complex_float* b, const int* ldb,
                                               qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zskymmsk(const void* unused, const int* m, const int* n, const int* with_diagonal,
                                               const qbr_complex_double* alpha, const qbr_complex_double* value,
                                               const int* start, const qbr_complex_double* b, const int* ldb,
                                               qbr_complex_double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_sskysvk(const int* transposed, const void* unused, const int* upper,
                                              const int* with_diagonal, const int* m, const float* value,
                                              const int* start, float* x);
QBR_API void QBR_CALL qbr_spblas_avx2_dskysvk(const int* transposed, const void* unused, const int* upper,
                                              const int* with_diagonal, const int* m, const double* value,
                                              const int* start, double* x);
QBR_API void QBR_CALL qbr_spblas_avx2_cskysvk(const int* transposed, const void* unused, const int* upper,
                                              const int* with_diagonal, const int* m, const qbr_complex_float* value,
                                              const int* start, qbr_complex_float* x);
QBR_API void QBR_CALL qbr_spblas_avx2_zskysvk(const int* transposed, const void* unused, const int* upper,
                                              const int* with_diagonal, const int* m, const qbr_complex_double* value,
                                              const int* start, qbr_complex_double* x);

/* ---- Two sparse matrices in rows: row i has the entries start[i] to start[i + 1] - 1. Columns and these places count
 * from 1. `request` 0 computes into arrays with room for `capacity` entries. 1 only counts: c_start[i + 1] gets the
 * number of entries of row i, or for A^T * B the place where row i + 1 starts. 2 computes behind row starts, which the
 * program has made of these numbers. `conjugate` 1 conjugates B in sums, A in products. info is 0, negative without
 * memory, or the number of the row that has no room. ---- */

/* C := A + beta * B for rows `first` to `last`, with the starts from row `first` on; then C := A + beta * B^T for m
 * rows of A and n of B. Rows must be sorted by column; `sort` 1 sorts those of A before, 2 those of B, 3 both. */
QBR_API void QBR_CALL qbr_spblas_avx2_smcsradd_notr(const int* first, const int* last, const int* request,
                                                    const int* sort, float* a, int* a_column, int* a_start,
                                                    const float* beta, float* b, int* b_column, int* b_start, float* c,
                                                    int* c_column, int* c_start, const int* capacity, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_dmcsradd_notr(const int* first, const int* last, const int* request,
                                                    const int* sort, double* a, int* a_column, int* a_start,
                                                    const double* beta, double* b, int* b_column, int* b_start,
                                                    double* c, int* c_column, int* c_start, const int* capacity,
                                                    int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_cmcsradd_notr(const int* first, const int* last, const int* request,
                                                    const int* sort, qbr_complex_float* a, int* a_column, int* a_start,
                                                    const qbr_complex_float* beta, qbr_complex_float* b, int* b_column,
                                                    int* b_start, qbr_complex_float* c, int* c_column, int* c_start,
                                                    const int* capacity, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_zmcsradd_notr(const int* first, const int* last, const int* request,
                                                    const int* sort, qbr_complex_double* a, int* a_column, int* a_start,
                                                    const qbr_complex_double* beta, qbr_complex_double* b,
                                                    int* b_column, int* b_start, qbr_complex_double* c, int* c_column,
                                                    int* c_start, const int* capacity, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_smcsradd_tr(const int* conjugate, const int* m, const int* n, const int* request,
                                                  const int* sort, float* a, int* a_column, int* a_start,
                                                  const float* beta, float* b, int* b_column, int* b_start, float* c,
                                                  int* c_column, int* c_start, const int* capacity, const int* unused,
                                                  int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_dmcsradd_tr(const int* conjugate, const int* m, const int* n, const int* request,
                                                  const int* sort, double* a, int* a_column, int* a_start,
                                                  const double* beta, double* b, int* b_column, int* b_start, double* c,
                                                  int* c_column, int* c_start, const int* capacity, const int* unused,
                                                  int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_cmcsradd_tr(const int* conjugate, const int* m, const int* n, const int* request,
                                                  const int* sort, qbr_complex_float* a, int* a_column, int* a_start,
                                                  const qbr_complex_float* beta, qbr_complex_float* b, int* b_column,
                                                  int* b_start, qbr_complex_float* c, int* c_column, int* c_start,
                                                  const int* capacity, const int* unused, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_zmcsradd_tr(const int* conjugate, const int* m, const int* n, const int* request,
                                                  const int* sort, qbr_complex_double* a, int* a_column, int* a_start,
                                                  const qbr_complex_double* beta, qbr_complex_double* b, int* b_column,
                                                  int* b_start, qbr_complex_double* c, int* c_column, int* c_start,
                                                  const int* capacity, const int* unused, int* info);
/* C := A * B in rows `first` to `last`, behind the `offset` entries of those before; then C := A^T * B for m rows of A
 * and B, the second one with sorted rows and without exact zeros. A has n columns, B has k. The first one sorts where
 * `sort` is 0 to 3, and lowers `work_count` to n / block_rows, but not below 1; the result depends on neither, and
 * block_rows must not be 0. */
QBR_API void QBR_CALL qbr_spblas_avx2_smcsr_notr(const int* first, const int* last, const int* k, const int* request,
                                                 const int* unused, const float* a, const int* a_column,
                                                 const int* a_start, const float* b, const int* b_column,
                                                 const int* b_start, float* c, int* c_column, int* c_start,
                                                 const int* capacity, const int* offset, const int* unused2, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_dmcsr_notr(const int* first, const int* last, const int* k, const int* request,
                                                 const int* unused, const double* a, const int* a_column,
                                                 const int* a_start, const double* b, const int* b_column,
                                                 const int* b_start, double* c, int* c_column, int* c_start,
                                                 const int* capacity, const int* offset, const int* unused2, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_cmcsr_notr(const int* first, const int* last, const int* k, const int* request,
                                                 const int* unused, const qbr_complex_float* a, const int* a_column,
                                                 const int* a_start, const qbr_complex_float* b, const int* b_column,
                                                 const int* b_start, qbr_complex_float* c, int* c_column, int* c_start,
                                                 const int* capacity, const int* offset, const int* unused2, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_zmcsr_notr(const int* first, const int* last, const int* k, const int* request,
                                                 const int* unused, const qbr_complex_double* a, const int* a_column,
                                                 const int* a_start, const qbr_complex_double* b, const int* b_column,
                                                 const int* b_start, qbr_complex_double* c, int* c_column, int* c_start,
                                                 const int* capacity, const int* offset, const int* unused2, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_smultcsr_trom(const int* conjugate, const int* m, const int* n, const int* k,
                                                    const int* request, const int* sort, const int* block_rows,
                                                    const float* a, const int* a_column, const int* a_start,
                                                    const float* b, const int* b_column, const int* b_start, float* c,
                                                    int* c_column, int* c_start, const int* capacity, int* work_count,
                                                    int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_dmultcsr_trom(const int* conjugate, const int* m, const int* n, const int* k,
                                                    const int* request, const int* sort, const int* block_rows,
                                                    const double* a, const int* a_column, const int* a_start,
                                                    const double* b, const int* b_column, const int* b_start, double* c,
                                                    int* c_column, int* c_start, const int* capacity, int* work_count,
                                                    int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_cmultcsr_trom(const int* conjugate, const int* m, const int* n, const int* k,
                                                    const int* request, const int* sort, const int* block_rows,
                                                    const qbr_complex_float* a, const int* a_column, const int* a_start,
                                                    const qbr_complex_float* b, const int* b_column, const int* b_start,
                                                    qbr_complex_float* c, int* c_column, int* c_start,
                                                    const int* capacity, int* work_count, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_zmultcsr_trom(const int* conjugate, const int* m, const int* n, const int* k,
                                                    const int* request, const int* sort, const int* block_rows,
                                                    const qbr_complex_double* a, const int* a_column,
                                                    const int* a_start, const qbr_complex_double* b,
                                                    const int* b_column, const int* b_start, qbr_complex_double* c,
                                                    int* c_column, int* c_start, const int* capacity, int* work_count,
                                                    int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_smultcsr_tr(const int* conjugate, const int* m, const int* n, const int* k,
                                                  const int* request, const int* unused, const float* a,
                                                  const int* a_column, const int* a_start, const float* b,
                                                  const int* b_column, const int* b_start, float* c, int* c_column,
                                                  int* c_start, const int* capacity, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_dmultcsr_tr(const int* conjugate, const int* m, const int* n, const int* k,
                                                  const int* request, const int* unused, const double* a,
                                                  const int* a_column, const int* a_start, const double* b,
                                                  const int* b_column, const int* b_start, double* c, int* c_column,
                                                  int* c_start, const int* capacity, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_cmultcsr_tr(const int* conjugate, const int* m, const int* n, const int* k,
                                                  const int* request, const int* unused, const qbr_complex_float* a,
                                                  const int* a_column, const int* a_start, const qbr_complex_float* b,
                                                  const int* b_column, const int* b_start, qbr_complex_float* c,
                                                  int* c_column, int* c_start, const int* capacity, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_zmultcsr_tr(const int* conjugate, const int* m, const int* n, const int* k,
                                                  const int* request, const int* unused, const qbr_complex_double* a,
                                                  const int* a_column, const int* a_start, const qbr_complex_double* b,
                                                  const int* b_column, const int* b_start, qbr_complex_double* c,
                                                  int* c_column, int* c_start, const int* capacity, int* info);
/* Into a dense C by columns, of which B has n: rows `first` to `last` of A * B, and A^T * B for m rows and k columns of
 * A */
QBR_API void QBR_CALL qbr_spblas_avx2_scsrmultd_ker(const int* conjugate, const int* first, const int* last,
                                                    const int* n, const float* a, const int* a_column,
                                                    const int* a_start, const float* b, const int* b_column,
                                                    const int* b_start, float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsrmultd_ker(const int* conjugate, const int* first, const int* last,
                                                    const int* n, const double* a, const int* a_column,
                                                    const int* a_start, const double* b, const int* b_column,
                                                    const int* b_start, double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsrmultd_ker(const int* conjugate, const int* first, const int* last,
                                                    const int* n, const qbr_complex_float* a, const int* a_column,
                                                    const int* a_start, const qbr_complex_float* b, const int* b_column,
                                                    const int* b_start, qbr_complex_float* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsrmultd_ker(const int* conjugate, const int* first, const int* last,
                                                    const int* n, const qbr_complex_double* a, const int* a_column,
                                                    const int* a_start, const qbr_complex_double* b,
                                                    const int* b_column, const int* b_start, qbr_complex_double* c,
                                                    const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_scsrmultd_ker_t(const int* conjugate, const int* m, const int* k, const int* n,
                                                      const float* a, const int* a_column, const int* a_start,
                                                      const float* b, const int* b_column, const int* b_start, float* c,
                                                      const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_dcsrmultd_ker_t(const int* conjugate, const int* m, const int* k, const int* n,
                                                      const double* a, const int* a_column, const int* a_start,
                                                      const double* b, const int* b_column, const int* b_start,
                                                      double* c, const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_ccsrmultd_ker_t(const int* conjugate, const int* m, const int* k, const int* n,
                                                      const qbr_complex_float* a, const int* a_column,
                                                      const int* a_start, const qbr_complex_float* b,
                                                      const int* b_column, const int* b_start, qbr_complex_float* c,
                                                      const int* ldc);
QBR_API void QBR_CALL qbr_spblas_avx2_zcsrmultd_ker_t(const int* conjugate, const int* m, const int* k, const int* n,
                                                      const qbr_complex_double* a, const int* a_column,
                                                      const int* a_start, const qbr_complex_double* b,
                                                      const int* b_column, const int* b_start, qbr_complex_double* c,
                                                      const int* ldc);
/* Sorts rows `first` to `last` by column. Places count from start[0], which is 0 or 1. */
QBR_API void QBR_CALL qbr_spblas_avx2_ssortrow(const int* first, const int* last, int* start, int* column,
                                               float* value);
QBR_API void QBR_CALL qbr_spblas_avx2_dsortrow(const int* first, const int* last, int* start, int* column,
                                               double* value);
QBR_API void QBR_CALL qbr_spblas_avx2_csortrow(const int* first, const int* last, int* start, int* column,
                                               qbr_complex_float* value);
QBR_API void QBR_CALL qbr_spblas_avx2_zsortrow(const int* first, const int* last, int* start, int* column,
                                               qbr_complex_double* value);

/* ---- From rows to other storages, or back where words[0] is not 0. words[1] is the base of the rows, words[2] that of
 * the other storage, words[4] the room for entries. info is 0 where everything had room; not all write it then, so set
 * it to 0 before. ---- */

/* Single entries, `entries` in number. words[5]: 1 rows only, 2 columns too, 3 values too; back: 1 where rows start, 2
 * values and columns as they come, else everything. words[0] 2 also sorts the rows. */
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_scsrcoo(const int* words, const int* m, float* value, int* column, int* start,
                                                  int* entries, float* coo_value, int* row, int* coo_column, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_dcsrcoo(const int* words, const int* m, double* value, int* column,
                                                  int* start, int* entries, double* coo_value, int* row,
                                                  int* coo_column, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_ccsrcoo(const int* words, const int* m, qbr_complex_float* value, int* column,
                                                  int* start, int* entries, qbr_complex_float* coo_value, int* row,
                                                  int* coo_column, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_zcsrcoo(const int* words, const int* m, qbr_complex_double* value,
                                                  int* column, int* start, int* entries, qbr_complex_double* coo_value,
                                                  int* row, int* coo_column, int* info);
/* Columns; with values where words[5] is not 0 */
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_scsrcsc(const int* words, const int* m, float* value, int* column, int* start,
                                                  float* csc_value, int* row, int* csc_start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_dcsrcsc(const int* words, const int* m, double* value, int* column,
                                                  int* start, double* csc_value, int* row, int* csc_start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_ccsrcsc(const int* words, const int* m, qbr_complex_float* value, int* column,
                                                  int* start, qbr_complex_float* csc_value, int* row, int* csc_start,
                                                  int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_zcsrcsc(const int* words, const int* m, qbr_complex_double* value,
                                                  int* column, int* start, qbr_complex_double* csc_value, int* row,
                                                  int* csc_start, int* info);
/* Square blocks, `step` elements from one to the next, by rows where words[2] is 0, else by columns. words[5] above 0:
 * everything, -1: only their number, in bsr_start[0], else all but values. Back, m counts block rows, and words[3] 1
 * leaves zeros out. */
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_scsrbsr(const int* words, const int* m, const int* block, const int* step,
                                                  float* value, int* column, int* start, float* bsr_value,
                                                  int* bsr_column, int* bsr_start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_dcsrbsr(const int* words, const int* m, const int* block, const int* step,
                                                  double* value, int* column, int* start, double* bsr_value,
                                                  int* bsr_column, int* bsr_start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_ccsrbsr(const int* words, const int* m, const int* block, const int* step,
                                                  qbr_complex_float* value, int* column, int* start,
                                                  qbr_complex_float* bsr_value, int* bsr_column, int* bsr_start,
                                                  int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_zcsrbsr(const int* words, const int* m, const int* block, const int* step,
                                                  qbr_complex_double* value, int* column, int* start,
                                                  qbr_complex_double* bsr_value, int* bsr_column, int* bsr_start,
                                                  int* info);
/* Diagonals, `step` elements from one to the next. words[5] 0 takes the `count` ones that `distance` names, 1 also
 * gives the entries beside them, 10 takes all diagonals that there are. Back, 0 leaves zeros out. */
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_scsrdia(const int* words, const int* m, float* value, int* column, int* start,
                                                  float* dia, const int* step, int* distance, int* count,
                                                  float* rest_value, int* rest_column, int* rest_start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_dcsrdia(const int* words, const int* m, double* value, int* column,
                                                  int* start, double* dia, const int* step, int* distance, int* count,
                                                  double* rest_value, int* rest_column, int* rest_start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_ccsrdia(const int* words, const int* m, qbr_complex_float* value, int* column,
                                                  int* start, qbr_complex_float* dia, const int* step, int* distance,
                                                  int* count, qbr_complex_float* rest_value, int* rest_column,
                                                  int* rest_start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_zcsrdia(const int* words, const int* m, qbr_complex_double* value,
                                                  int* column, int* start, qbr_complex_double* dia, const int* step,
                                                  int* distance, int* count, qbr_complex_double* rest_value,
                                                  int* rest_column, int* rest_start, int* info);
/* Skyline storage of the upper triangle where words[3] is not 0, else of the lower one. words[5] not 0: only where its
 * segments start */
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_scsrsky(const int* words, const int* m, float* value, int* column, int* start,
                                                  float* sky, int* sky_start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_dcsrsky(const int* words, const int* m, double* value, int* column,
                                                  int* start, double* sky, int* sky_start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_ccsrsky(const int* words, const int* m, qbr_complex_float* value, int* column,
                                                  int* start, qbr_complex_float* sky, int* sky_start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_zcsrsky(const int* words, const int* m, qbr_complex_double* value,
                                                  int* column, int* start, qbr_complex_double* sky, int* sky_start,
                                                  int* info);
/* A dense matrix to rows (job[0] is 0) and back (1). job[1] 0: it lies by rows; job[2] the base; job[3] 0 the lower
 * triangle, 1 the upper one, 2 everything; job[4] the room for entries; job[5] 0: only where rows start */
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_sdnscsr(const int* job, const int* m, const int* n, float* dense,
                                                  const int* ld, float* value, int* column, int* start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_ddnscsr(const int* job, const int* m, const int* n, double* dense,
                                                  const int* ld, double* value, int* column, int* start, int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_cdnscsr(const int* job, const int* m, const int* n, qbr_complex_float* dense,
                                                  const int* ld, qbr_complex_float* value, int* column, int* start,
                                                  int* info);
QBR_API void QBR_CALL qbr_spblas_avx2_qbr_zdnscsr(const int* job, const int* m, const int* n, qbr_complex_double* dense,
                                                  const int* ld, qbr_complex_double* value, int* column, int* start,
                                                  int* info);

/* ---- Helpers ---- */

/* to := beta * to + from for dense matrices */
QBR_API void QBR_CALL qbr_spblas_avx2_smatcopy(const int* m, const int* n, float* to, const int* to_step,
                                               const float* from, const int* from_step, const float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_dmatcopy(const int* m, const int* n, double* to, const int* to_step,
                                               const double* from, const int* from_step, const double* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_cmatcopy(const int* m, const int* n, qbr_complex_float* to, const int* to_step,
                                               const qbr_complex_float* from, const int* from_step,
                                               const qbr_complex_float* beta);
QBR_API void QBR_CALL qbr_spblas_avx2_zmatcopy(const int* m, const int* n, qbr_complex_double* to, const int* to_step,
                                               const qbr_complex_double* from, const int* from_step,
                                               const qbr_complex_double* beta);
/* *x := 1, *x := -*x, n zeros; whether *x is not zero */
QBR_API void QBR_CALL qbr_spblas_avx2_sones(float* x);
QBR_API void QBR_CALL qbr_spblas_avx2_dones(double* x);
QBR_API void QBR_CALL qbr_spblas_avx2_cones(qbr_complex_float* x);
QBR_API void QBR_CALL qbr_spblas_avx2_zones(qbr_complex_double* x);
QBR_API void QBR_CALL qbr_spblas_avx2_sneones(float* x);
QBR_API void QBR_CALL qbr_spblas_avx2_dneones(double* x);
QBR_API void QBR_CALL qbr_spblas_avx2_cneones(qbr_complex_float* x);
QBR_API void QBR_CALL qbr_spblas_avx2_zneones(qbr_complex_double* x);
QBR_API void QBR_CALL qbr_spblas_avx2_szeros(float* x, const int* n);
QBR_API void QBR_CALL qbr_spblas_avx2_dzeros(double* x, const int* n);
QBR_API void QBR_CALL qbr_spblas_avx2_czeros(qbr_complex_float* x, const int* n);
QBR_API void QBR_CALL qbr_spblas_avx2_zzeros(qbr_complex_double* x, const int* n);
QBR_API void QBR_CALL qbr_spblas_avx2_szerocheck(const float* x, int* nonzero);
QBR_API void QBR_CALL qbr_spblas_avx2_dzerocheck(const double* x, int* nonzero);
QBR_API void QBR_CALL qbr_spblas_avx2_czerocheck(const qbr_complex_float* x, int* nonzero);
QBR_API void QBR_CALL qbr_spblas_avx2_zzerocheck(const qbr_complex_double* x, int* nonzero);
/* Memory of the core library */
QBR_API void* QBR_CALL qbr_spblas_avx2_spmalloc(const unsigned* bytes);
QBR_API void QBR_CALL qbr_spblas_avx2_spfree(void** pointer);

#endif
