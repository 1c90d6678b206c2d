/* Sparse matrices. A program makes a matrix around its arrays, may say what it intends and optimize, and multiplies and
 * solves.
 *
 *   qbr_sparse_matrix *a = NULL;   row i has the entries start[i] .. start[i + 1] - 1, all counted from 0
 *   const qbr_sparse_description whole = {QBR_SPARSE_GENERAL, QBR_SPARSE_FULL, QBR_SPARSE_NON_UNIT};
 *   qbr_sparse_d_create_csr_i4(&a, 0, n, n, start, start + 1, column, value);
 *   qbr_sparse_set_mv_hint_i4(a, QBR_SPARSE_PLAIN, whole, 1000);         if many products follow
 *   qbr_sparse_optimize_i4(a);
 *   qbr_sparse_d_mv_i4(a, QBR_SPARSE_PLAIN, whole, 1.0, x, 0.0, y);      y = A * x
 *   qbr_sparse_destroy_i4(a);
 *
 * Names begin with the type of the elements: s float, d double, c and z complex. Every routine returns a status.
 *
 * A matrix refers to the arrays of the program, which have to outlive it. Starts, rows and columns must stay as they
 * are. New values count at once, until optimize copies the matrix for a hint. From then on it has arrays of its own and
 * has to be told, whatever routine comes next, by set_value or update_values.
 *
 * Threads may share a matrix as long as none of them changes it: destroys or optimizes it, or gives it hints or
 * values.
 */
#ifndef QBR_SPARSE_H
#define QBR_SPARSE_H

#include "types.h"

/* Status */
enum {
  QBR_SPARSE_SUCCESS = 0,
  QBR_SPARSE_NULL_POINTER = 1,
  QBR_SPARSE_NO_MEMORY = 2,
  QBR_SPARSE_BAD_VALUE = 3, /* an argument that makes no sense, or a matrix of another element type */
  QBR_SPARSE_BROKEN = 5,    /* not a matrix, or no memory for its transposed in a product */
  QBR_SPARSE_UNSUPPORTED = 6
};
/* Operation: the matrix as it is, transposed, transposed and conjugated */
enum { QBR_SPARSE_PLAIN = 10, QBR_SPARSE_TRANSPOSED = 11, QBR_SPARSE_CONJUGATED = 12 };
/* Layout of dense matrices */
enum { QBR_SPARSE_BY_ROWS = 101, QBR_SPARSE_BY_COLUMNS = 102 };

typedef struct qbr_sparse_matrix qbr_sparse_matrix;

/* What the entries stand for. Of a symmetric, Hermitian or triangular matrix only the triangle `fill` is read. Several
 * entries in one place count as their sum; only products with a diagonal in rows, columns or blocks take the first. */
typedef struct {
  int type, fill, diagonal;
} qbr_sparse_description;
/* Type */
enum {
  QBR_SPARSE_GENERAL = 20,
  QBR_SPARSE_SYMMETRIC = 21,
  QBR_SPARSE_HERMITIAN = 22,
  QBR_SPARSE_TRIANGULAR = 23,
  QBR_SPARSE_DIAGONAL = 24,
  QBR_SPARSE_BLOCK_TRIANGULAR = 25, /* with whole blocks on the diagonal, like the next one */
  QBR_SPARSE_BLOCK_DIAGONAL = 26
};
/* Fill. FULL stands for both triangles, and for the upper one of a TRIANGULAR matrix. */
enum { QBR_SPARSE_LOWER = 40, QBR_SPARSE_UPPER = 41, QBR_SPARSE_FULL = 42 };
/* Diagonal: as stored, or all ones, whatever is stored */
enum { QBR_SPARSE_NON_UNIT = 50, QBR_SPARSE_UNIT = 51 };

/* ---- Make a matrix and release it. `base` is 0 or 1: what the first row, column and entry are called. There must be a
 * row and a column, and with entries in any order an entry. ---- */

/* Compressed rows: row i has the entries start[i] .. end[i] - 1 of column and value. */
QBR_API int QBR_CALL qbr_sparse_s_create_csr_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int* start,
                                                int* end, int* column, float* value);
QBR_API int QBR_CALL qbr_sparse_d_create_csr_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int* start,
                                                int* end, int* column, double* value);
QBR_API int QBR_CALL qbr_sparse_c_create_csr_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int* start,
                                                int* end, int* column, qbr_complex_float* value);
QBR_API int QBR_CALL qbr_sparse_z_create_csr_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int* start,
                                                int* end, int* column, qbr_complex_double* value);
/* Compressed columns */
QBR_API int QBR_CALL qbr_sparse_s_create_csc_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int* start,
                                                int* end, int* row, float* value);
QBR_API int QBR_CALL qbr_sparse_d_create_csc_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int* start,
                                                int* end, int* row, double* value);
QBR_API int QBR_CALL qbr_sparse_c_create_csc_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int* start,
                                                int* end, int* row, qbr_complex_float* value);
QBR_API int QBR_CALL qbr_sparse_z_create_csc_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int* start,
                                                int* end, int* row, qbr_complex_double* value);
/* Entries in any order */
QBR_API int QBR_CALL qbr_sparse_s_create_coo_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int entries,
                                                int* row, int* column, float* value);
QBR_API int QBR_CALL qbr_sparse_d_create_coo_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int entries,
                                                int* row, int* column, double* value);
QBR_API int QBR_CALL qbr_sparse_c_create_coo_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int entries,
                                                int* row, int* column, qbr_complex_float* value);
QBR_API int QBR_CALL qbr_sparse_z_create_coo_i4(qbr_sparse_matrix** out, int base, int rows, int columns, int entries,
                                                int* row, int* column, qbr_complex_double* value);
/* Rows of square blocks of order `block`: rows, columns, start, end and column count blocks. */
QBR_API int QBR_CALL qbr_sparse_s_create_bsr_i4(qbr_sparse_matrix** out, int base, int layout, int rows, int columns,
                                                int block, int* start, int* end, int* column, float* value);
QBR_API int QBR_CALL qbr_sparse_d_create_bsr_i4(qbr_sparse_matrix** out, int base, int layout, int rows, int columns,
                                                int block, int* start, int* end, int* column, double* value);
QBR_API int QBR_CALL qbr_sparse_c_create_bsr_i4(qbr_sparse_matrix** out, int base, int layout, int rows, int columns,
                                                int block, int* start, int* end, int* column, qbr_complex_float* value);
QBR_API int QBR_CALL qbr_sparse_z_create_bsr_i4(qbr_sparse_matrix** out, int base, int layout, int rows, int columns,
                                                int block, int* start, int* end, int* column,
                                                qbr_complex_double* value);
/* A copy with arrays of its own: all entries, whatever `d` says */
QBR_API int QBR_CALL qbr_sparse_copy_i4(const qbr_sparse_matrix* a, qbr_sparse_description d, qbr_sparse_matrix** out);
/* New matrices for op(A). Rows and columns have to be multiples of `block`, and blocks keep their layout. */
QBR_API int QBR_CALL qbr_sparse_convert_csr_i4(qbr_sparse_matrix* a, int op, qbr_sparse_matrix** out);
QBR_API int QBR_CALL qbr_sparse_convert_bsr_i4(qbr_sparse_matrix* a, int block, int layout, int op,
                                               qbr_sparse_matrix** out);
/* Releases the matrix, but not the program's arrays. Nothing notices that a destroyed matrix is used again. */
QBR_API int QBR_CALL qbr_sparse_destroy_i4(qbr_sparse_matrix* a);

/* ---- Read and change it ---- */

/* The arrays themselves, which stay the matrix's. For a matrix of the same format only. */
QBR_API int QBR_CALL qbr_sparse_s_export_csr_i4(const qbr_sparse_matrix* a, int* base, int* rows, int* columns,
                                                int** start, int** end, int** column, float** value);
QBR_API int QBR_CALL qbr_sparse_d_export_csr_i4(const qbr_sparse_matrix* a, int* base, int* rows, int* columns,
                                                int** start, int** end, int** column, double** value);
QBR_API int QBR_CALL qbr_sparse_c_export_csr_i4(const qbr_sparse_matrix* a, int* base, int* rows, int* columns,
                                                int** start, int** end, int** column, qbr_complex_float** value);
QBR_API int QBR_CALL qbr_sparse_z_export_csr_i4(const qbr_sparse_matrix* a, int* base, int* rows, int* columns,
                                                int** start, int** end, int** column, qbr_complex_double** value);
QBR_API int QBR_CALL qbr_sparse_s_export_csc_i4(const qbr_sparse_matrix* a, int* base, int* rows, int* columns,
                                                int** start, int** end, int** row, float** value);
QBR_API int QBR_CALL qbr_sparse_d_export_csc_i4(const qbr_sparse_matrix* a, int* base, int* rows, int* columns,
                                                int** start, int** end, int** row, double** value);
QBR_API int QBR_CALL qbr_sparse_c_export_csc_i4(const qbr_sparse_matrix* a, int* base, int* rows, int* columns,
                                                int** start, int** end, int** row, qbr_complex_float** value);
QBR_API int QBR_CALL qbr_sparse_z_export_csc_i4(const qbr_sparse_matrix* a, int* base, int* rows, int* columns,
                                                int** start, int** end, int** row, qbr_complex_double** value);
QBR_API int QBR_CALL qbr_sparse_s_export_bsr_i4(const qbr_sparse_matrix* a, int* base, int* layout, int* rows,
                                                int* columns, int* block, int** start, int** end, int** column,
                                                float** value);
QBR_API int QBR_CALL qbr_sparse_d_export_bsr_i4(const qbr_sparse_matrix* a, int* base, int* layout, int* rows,
                                                int* columns, int* block, int** start, int** end, int** column,
                                                double** value);
QBR_API int QBR_CALL qbr_sparse_c_export_bsr_i4(const qbr_sparse_matrix* a, int* base, int* layout, int* rows,
                                                int* columns, int* block, int** start, int** end, int** column,
                                                qbr_complex_float** value);
QBR_API int QBR_CALL qbr_sparse_z_export_bsr_i4(const qbr_sparse_matrix* a, int* base, int* layout, int* rows,
                                                int* columns, int* block, int** start, int** end, int** column,
                                                qbr_complex_double** value);
/* Another value for an entry that is stored, in the program's array, too, unless the matrix has its own. Row and column
 * count from the matrix's base. What optimize prepared is lost until its next call. */
QBR_API int QBR_CALL qbr_sparse_s_set_value_i4(qbr_sparse_matrix* a, int row, int column, float value);
QBR_API int QBR_CALL qbr_sparse_d_set_value_i4(qbr_sparse_matrix* a, int row, int column, double value);
QBR_API int QBR_CALL qbr_sparse_c_set_value_i4(qbr_sparse_matrix* a, int row, int column, qbr_complex_float value);
QBR_API int QBR_CALL qbr_sparse_z_set_value_i4(qbr_sparse_matrix* a, int row, int column, qbr_complex_double value);
/* Other values for all entries of a matrix in rows or in blocks: `count` numbers in their order, from another array or
 * the same one. Unless the matrix has arrays of its own, it refers to `value` from then on, in place of the old one.
 * `row` and `column` must be null. Forgets all hints. */
QBR_API int QBR_CALL qbr_sparse_s_update_values_i4(qbr_sparse_matrix* a, int count, const int* row, const int* column,
                                                   float* value);
QBR_API int QBR_CALL qbr_sparse_d_update_values_i4(qbr_sparse_matrix* a, int count, const int* row, const int* column,
                                                   double* value);
QBR_API int QBR_CALL qbr_sparse_c_update_values_i4(qbr_sparse_matrix* a, int count, const int* row, const int* column,
                                                   qbr_complex_float* value);
QBR_API int QBR_CALL qbr_sparse_z_update_values_i4(qbr_sparse_matrix* a, int count, const int* row, const int* column,
                                                   qbr_complex_double* value);

/* ---- Say what comes, then let the matrix prepare for it: one in rows, or in blocks, which take no hint for dotmv.
 * `calls`: about how many. `size`: columns of the dense matrix. sv is for trsv. ---- */

QBR_API int QBR_CALL qbr_sparse_set_mv_hint_i4(qbr_sparse_matrix* a, int op, qbr_sparse_description d, int calls);
QBR_API int QBR_CALL qbr_sparse_set_dotmv_hint_i4(qbr_sparse_matrix* a, int op, qbr_sparse_description d, int calls);
QBR_API int QBR_CALL qbr_sparse_set_sv_hint_i4(qbr_sparse_matrix* a, int op, qbr_sparse_description d, int calls);
QBR_API int QBR_CALL qbr_sparse_set_mm_hint_i4(qbr_sparse_matrix* a, int op, qbr_sparse_description d, int layout,
                                               int size, int calls);
/* With NO_COPIES optimize copies nothing, and prepares nothing. */
enum { QBR_SPARSE_NO_COPIES = 80, QBR_SPARSE_MAY_COPY = 81 /* as at first */ };
QBR_API int QBR_CALL qbr_sparse_set_memory_hint_i4(qbr_sparse_matrix* a, int value);
QBR_API int QBR_CALL qbr_sparse_optimize_i4(qbr_sparse_matrix* a);

/* ---- Multiply and solve. With beta = 0 the result need not be set before. It must not overlap what is multiplied, but
 * trsv may solve in place. Products take every format, solves rows, columns, and rows of blocks. ---- */

/* y := alpha * op(A) * x + beta * y */
QBR_API int QBR_CALL qbr_sparse_s_mv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d, float alpha,
                                        const float* x, float beta, float* y);
QBR_API int QBR_CALL qbr_sparse_d_mv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d, double alpha,
                                        const double* x, double beta, double* y);
QBR_API int QBR_CALL qbr_sparse_c_mv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d,
                                        qbr_complex_float alpha, const qbr_complex_float* x, qbr_complex_float beta,
                                        qbr_complex_float* y);
QBR_API int QBR_CALL qbr_sparse_z_mv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d,
                                        qbr_complex_double alpha, const qbr_complex_double* x, qbr_complex_double beta,
                                        qbr_complex_double* y);
/* The same, and *dot := x . y */
QBR_API int QBR_CALL qbr_sparse_s_dotmv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d, float alpha,
                                           const float* x, float beta, float* y, float* dot);
QBR_API int QBR_CALL qbr_sparse_d_dotmv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d, double alpha,
                                           const double* x, double beta, double* y, double* dot);
QBR_API int QBR_CALL qbr_sparse_c_dotmv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d,
                                           qbr_complex_float alpha, const qbr_complex_float* x, qbr_complex_float beta,
                                           qbr_complex_float* y, qbr_complex_float* dot);
QBR_API int QBR_CALL qbr_sparse_z_dotmv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d,
                                           qbr_complex_double alpha, const qbr_complex_double* x,
                                           qbr_complex_double beta, qbr_complex_double* y, qbr_complex_double* dot);
/* Solves op(A) * x = alpha * b for a triangular or diagonal matrix, which needs all its diagonal entries, and none that
 * is 0, unless they are UNIT. Where one is missing, the status is BAD_VALUE, and x may be written in part. Other
 * systems take many steps, as of conjugate gradients: a product and two such solves each. */
QBR_API int QBR_CALL qbr_sparse_s_trsv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d, float alpha,
                                          const float* b, float* x);
QBR_API int QBR_CALL qbr_sparse_d_trsv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d, double alpha,
                                          const double* b, double* x);
QBR_API int QBR_CALL qbr_sparse_c_trsv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d,
                                          qbr_complex_float alpha, const qbr_complex_float* b, qbr_complex_float* x);
QBR_API int QBR_CALL qbr_sparse_z_trsv_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d,
                                          qbr_complex_double alpha, const qbr_complex_double* b, qbr_complex_double* x);
/* C := alpha * op(A) * B + beta * C for dense B and C with so many columns. ldb and ldc are the elements from one row
 * (by rows) or column (by columns) to the next. */
QBR_API int QBR_CALL qbr_sparse_s_mm_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d, int layout,
                                        float alpha, const float* b, int columns, int ldb, float beta, float* c,
                                        int ldc);
QBR_API int QBR_CALL qbr_sparse_d_mm_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d, int layout,
                                        double alpha, const double* b, int columns, int ldb, double beta, double* c,
                                        int ldc);
QBR_API int QBR_CALL qbr_sparse_c_mm_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d, int layout,
                                        qbr_complex_float alpha, const qbr_complex_float* b, int columns, int ldb,
                                        qbr_complex_float beta, qbr_complex_float* c, int ldc);
QBR_API int QBR_CALL qbr_sparse_z_mm_i4(const qbr_sparse_matrix* a, int op, qbr_sparse_description d, int layout,
                                        qbr_complex_double alpha, const qbr_complex_double* b, int columns, int ldb,
                                        qbr_complex_double beta, qbr_complex_double* c, int ldc);

/* ---- Products and sums of sparse matrices. New ones (out) have the format of A and are the caller's to destroy; their
 * rows list the columns in no particular order.
 *
 * Both matrices have the same format, or for spmm, sp2m and spmmd one has rows and the other one columns. syrk and sypr
 * take rows or blocks, syrkd and syprd rows. Blocks for spmmd lie by rows and count from 0, or lie by columns and count
 * from 1. None takes entries in any order: convert_csr makes rows of them. ---- */

/* What a call for a product adds: all of it, its row starts, all that is missing, rows and columns without values, or
 * columns to the row starts that are there. */
enum {
  QBR_SPARSE_ALL_AT_ONCE = 90,
  QBR_SPARSE_ROW_STARTS = 91,
  QBR_SPARSE_ALL_THE_REST = 92,
  QBR_SPARSE_WITHOUT_VALUES = 93,
  QBR_SPARSE_COLUMNS_TO_STARTS = 94
};
/* out := op(A) * B */
QBR_API int QBR_CALL qbr_sparse_spmm_i4(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b, qbr_sparse_matrix** out);
/* out := op(A) * op(B), in stages. Both descriptions must be general. */
QBR_API int QBR_CALL qbr_sparse_sp2m_i4(int opa, qbr_sparse_description da, qbr_sparse_matrix* a, int opb,
                                        qbr_sparse_description db, qbr_sparse_matrix* b, int stage,
                                        qbr_sparse_matrix** out);
/* Upper triangles of products: op(A) * op(A)^H, and in stages op(A) * B * op(A)^H for a Hermitian B, or with op(A)^T
 * for a symmetric one. `db` names the triangle of B that is read. */
QBR_API int QBR_CALL qbr_sparse_syrk_i4(int op, qbr_sparse_matrix* a, qbr_sparse_matrix** out);
QBR_API int QBR_CALL qbr_sparse_sypr_i4(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b, qbr_sparse_description db,
                                        qbr_sparse_matrix** out, int stage);
/* C := op(A) * B for a dense C */
QBR_API int QBR_CALL qbr_sparse_s_spmmd_i4(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b, int layout, float* c,
                                           int ldc);
QBR_API int QBR_CALL qbr_sparse_d_spmmd_i4(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b, int layout, double* c,
                                           int ldc);
QBR_API int QBR_CALL qbr_sparse_c_spmmd_i4(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b, int layout,
                                           qbr_complex_float* c, int ldc);
QBR_API int QBR_CALL qbr_sparse_z_spmmd_i4(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b, int layout,
                                           qbr_complex_double* c, int ldc);
/* out := alpha * op(A) + B */
QBR_API int QBR_CALL qbr_sparse_s_add_i4(int op, qbr_sparse_matrix* a, float alpha, qbr_sparse_matrix* b,
                                         qbr_sparse_matrix** out);
QBR_API int QBR_CALL qbr_sparse_d_add_i4(int op, qbr_sparse_matrix* a, double alpha, qbr_sparse_matrix* b,
                                         qbr_sparse_matrix** out);
QBR_API int QBR_CALL qbr_sparse_c_add_i4(int op, qbr_sparse_matrix* a, qbr_complex_float alpha, qbr_sparse_matrix* b,
                                         qbr_sparse_matrix** out);
QBR_API int QBR_CALL qbr_sparse_z_add_i4(int op, qbr_sparse_matrix* a, qbr_complex_double alpha, qbr_sparse_matrix* b,
                                         qbr_sparse_matrix** out);
/* The upper triangle of a dense C := alpha * op(A) * op(A)^H + beta * C */
QBR_API int QBR_CALL qbr_sparse_s_syrkd_i4(int op, qbr_sparse_matrix* a, float alpha, float beta, float* c, int layout,
                                           int ldc);
QBR_API int QBR_CALL qbr_sparse_d_syrkd_i4(int op, qbr_sparse_matrix* a, double alpha, double beta, double* c,
                                           int layout, int ldc);
QBR_API int QBR_CALL qbr_sparse_c_syrkd_i4(int op, qbr_sparse_matrix* a, qbr_complex_float alpha,
                                           qbr_complex_float beta, qbr_complex_float* c, int layout, int ldc);
QBR_API int QBR_CALL qbr_sparse_z_syrkd_i4(int op, qbr_sparse_matrix* a, qbr_complex_double alpha,
                                           qbr_complex_double beta, qbr_complex_double* c, int layout, int ldc);
/* The same with alpha * op(A) * B * op(A)^H, for a dense B in the same layout of which the upper triangle is read */
QBR_API int QBR_CALL qbr_sparse_s_syprd_i4(int op, qbr_sparse_matrix* a, const float* b, int ldb, float alpha,
                                           float beta, float* c, int layout, int ldc);
QBR_API int QBR_CALL qbr_sparse_d_syprd_i4(int op, qbr_sparse_matrix* a, const double* b, int ldb, double alpha,
                                           double beta, double* c, int layout, int ldc);
QBR_API int QBR_CALL qbr_sparse_c_syprd_i4(int op, qbr_sparse_matrix* a, const qbr_complex_float* b, int ldb,
                                           qbr_complex_float alpha, qbr_complex_float beta, qbr_complex_float* c,
                                           int layout, int ldc);
QBR_API int QBR_CALL qbr_sparse_z_syprd_i4(int op, qbr_sparse_matrix* a, const qbr_complex_double* b, int ldb,
                                           qbr_complex_double alpha, qbr_complex_double beta, qbr_complex_double* c,
                                           int layout, int ldc);

/* ---- The rest: first values for the 128 parameters of eigenvalue routines; what went wrong with a matrix, which is
 * nothing so far, so that `info` stays as it is; a trace of calls, which there is none of. ---- */

QBR_API int QBR_CALL qbr_sparse_ee_init_i4(int* parameters);
QBR_API int QBR_CALL qbr_sparse_get_error_info_i4(const qbr_sparse_matrix* a, int* info);
QBR_API int QBR_CALL qbr_sparse_set_verbose_mode_i4(int mode);

#endif
