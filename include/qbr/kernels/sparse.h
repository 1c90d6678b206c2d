/* Sparse matrices as handles, and the products and solves behind them: the kernels below qbr/sparse.h, and relatives
 * that have no public routine. Programs link with -lqbr_avx2.
 *
 * First come the functions of qbr/sparse.h that the kernel module has, under the same names with _avx2 behind them.
 * What follows works on plain arrays, for a range of rows each, on the calling thread. Names tell the element type (s,
 * d, c, z), then the storage (csr rows, csc columns, bsr rows of square blocks), and the operation:
 *
 *   ng nt nblt   general matrix, triangle, triangle or diagonal of whole blocks     mv   times a vector
 *   ntl ntu ntd  lower triangle, upper one, diagonal                                mm   times a dense matrix
 *   dotmv        times a vector, and the inner product of both                      sv   solve, with several vectors sm
 *   symgs        a step of symmetric Gauss-Seidel                                   spmm, syrk, sypr   sparse products
 *
 * Arguments go by value, arrays by address. Rows `first` to `last` - 1 are worked on, counted from 0. `base` is 0 or 1:
 * what columns and places in `start` count from. Codes for operation, type, fill, diag are those of qbr/sparse.h;
 * blocks and dense matrices lie by rows for the layout 0, else by columns. Where an int is returned it is a status of
 * qbr/sparse.h. Nothing is checked. An argument called `unused` is not read. An array that comes one element early is
 * handed over by the address before its first element, which so has number 1.
 */
#ifndef QBR_KERNELS_SPARSE_H
#define QBR_KERNELS_SPARSE_H

#include "../sparse.h"

/* ---- Handles ---- */

/* Around the program's arrays, which are not copied */
QBR_API int QBR_CALL qbr_sparse_s_create_csr_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int* start, int* end, int* index, float* values);
/* The places of row r run from start[r] to end[r] - 1, less the base. With two separate arrays,
   rows may stand apart or in another order: for base 0, start {0, 3} and end {2, 4} give row 0 the
   places 0 and 1, leave place 2 unused, and give row 1 place 3. A program with the usual single
   array of rows + 1 starts passes it as `start`, and the address of its second element as `end`. */
QBR_API int QBR_CALL qbr_sparse_d_create_csr_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int* start, int* end, int* index, double* values);
/* One index goes with one complex element, so place k means index[k] and values[k], not a pair of
   floats 2k and 2k + 1. Nothing is copied, so these arrays have to live, and stay where they are,
   for as long as the handle is used. */
QBR_API int QBR_CALL qbr_sparse_c_create_csr_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int* start, int* end, int* index, qbr_complex_float* values);
/* The new handle is returned through the first argument, while convert, copy and the sparse
   products take `out` behind their inputs. The int that comes back is a status, so a caller looks
   at it before using *out. */
QBR_API int QBR_CALL qbr_sparse_z_create_csr_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int* start, int* end, int* index, qbr_complex_double* values);
/* From here on `start` and `end` have one element for each column, and `index` names rows. A
   matrix of 2 rows and 3 columns thus brings 3 starts here, but 2 when it is stored by rows;
   `rows` and `columns` keep their order in the argument list. */
QBR_API int QBR_CALL qbr_sparse_s_create_csc_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int* start, int* end, int* index, float* values);
/* The list of types is the same as for csr, so the compiler accepts one in place of the other.
   Arrays of A read by columns are those of the transposed matrix read by rows: a mix-up of the two
   functions gives a valid description of the wrong matrix, and for a square one not even the sizes
   tell. */
QBR_API int QBR_CALL qbr_sparse_d_create_csc_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int* start, int* end, int* index, double* values);
/* With base 1 both kinds of numbers shift together: the first row is written as 1 in `index`, and
   the first column begins with 1 in `start`. The base holds for the whole matrix, so an array of
   either kind that counts from 0 cannot be combined with one that counts from 1. */
QBR_API int QBR_CALL qbr_sparse_c_create_csc_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int* start, int* end, int* index, qbr_complex_float* values);
/* The arrays are not const because the handle keeps working on the program's own memory. A change
   that the program makes to a value there is a change to the matrix which the handle describes. */
QBR_API int QBR_CALL qbr_sparse_z_create_csc_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int* start, int* end, int* index, qbr_complex_double* values);
/* Here an index names a column of blocks, and each one owns block * block consecutive values. For
   block = 2, block k has the values 4k to 4k + 3; its element in row 0 and column 1 is 4k + 1 when
   blocks lie by rows, and 4k + 2 when they lie by columns. */
QBR_API int QBR_CALL qbr_sparse_s_create_bsr_i4_avx2(qbr_sparse_matrix** out, int base, int layout, int rows,
                                                     int columns, int block, int* start, int* end, int* index,
                                                     float* values);
/* Behind `out` come five plain ints: base, layout, rows, columns, block. Their order is easy to
   get wrong and no type protects it; `layout` stands before the sizes, `block` after them. */
QBR_API int QBR_CALL qbr_sparse_d_create_bsr_i4_avx2(qbr_sparse_matrix** out, int base, int layout, int rows,
                                                     int columns, int block, int* start, int* end, int* index,
                                                     double* values);
/* `start` and `end` count blocks, not values. With base 0, block = 3 and start[1] = 2, the second
   row of blocks begins at value 2 * 9 = 18. */
QBR_API int QBR_CALL qbr_sparse_c_create_bsr_i4_avx2(qbr_sparse_matrix** out, int base, int layout, int rows,
                                                     int columns, int block, int* start, int* end, int* index,
                                                     qbr_complex_float* values);
/* The blocks are square, so one number describes them. A matrix whose size is no multiple of
   `block` has to be filled up by the program before it comes here, as there is no argument for a
   shorter last block. */
QBR_API int QBR_CALL qbr_sparse_z_create_bsr_i4_avx2(qbr_sparse_matrix** out, int base, int layout, int rows,
                                                     int columns, int block, int* start, int* end, int* index,
                                                     qbr_complex_double* values);
QBR_API int QBR_CALL qbr_sparse_s_create_coo_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int entries, int* row, int* column, float* values);
/* Entry k is row[k], column[k] and values[k]; without an array of starts nothing says where a row
   ends, so `entries` gives the length of the three arrays. With base 1, the value 7 in the second
   row and first column is stored as row 2, column 1, value 7. */
QBR_API int QBR_CALL qbr_sparse_d_create_coo_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int entries, int* row, int* column, double* values);
/* Both index arrays count from `base`, rows as well as columns. In csr the row of an entry follows
   from its place, here it is written down for each entry, which costs one more int but leaves no
   need for entries of a row to stand together. */
QBR_API int QBR_CALL qbr_sparse_c_create_coo_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int entries, int* row, int* column, qbr_complex_float* values);
/* The handle is made around these three arrays as they are. The kernels further down work on rows,
   columns, blocks, slices or diagonals, so a matrix given this way has to be converted before
   plain arrays for them can be had; qbr_sparse_convert_csr_i4_avx2 below gives one in rows. */
QBR_API int QBR_CALL qbr_sparse_z_create_coo_i4_avx2(qbr_sparse_matrix** out, int base, int rows, int columns,
                                                     int entries, int* row, int* column, qbr_complex_double* values);
/* The arrays of a matrix; one entry changed; all values replaced */
QBR_API int QBR_CALL qbr_sparse_s_export_csr_i4_avx2(const qbr_sparse_matrix* h, int* base, int* rows, int* columns,
                                                     int** start, int** end, int** index, void** values);
/* Sizes come back through int*, the arrays as addresses through int** and void**. The caller
   supplies pointers to its own pointers and no room for entries. What it receives are the arrays
   of the matrix, so writing through them writes into the matrix itself. */
QBR_API int QBR_CALL qbr_sparse_d_export_csr_i4_avx2(const qbr_sparse_matrix* h, int* base, int* rows, int* columns,
                                                     int** start, int** end, int** index, void** values);
/* `values` is void** for the four element types alike. The letter in the name is therefore the one
   thing that says how to read the array: here as qbr_complex_float. The compiler does not notice a
   call with the letter of another type. */
QBR_API int QBR_CALL qbr_sparse_c_export_csr_i4_avx2(const qbr_sparse_matrix* h, int* base, int* rows, int* columns,
                                                     int** start, int** end, int** index, void** values);
/* `base` has to be read along with the arrays. If it comes back as 1, the first row begins at
   place start[0] - 1, and an index of 1 means column 0 for code that counts from 0. */
QBR_API int QBR_CALL qbr_sparse_z_export_csr_i4_avx2(const qbr_sparse_matrix* h, int* base, int* rows, int* columns,
                                                     int** start, int** end, int** index, void** values);
/* The storage is part of the name, not of the result. The arrays have the same shape as those of
   the csr version, but `start` and `end` run over columns here and `index` holds rows. */
QBR_API int QBR_CALL qbr_sparse_s_export_csc_i4_avx2(const qbr_sparse_matrix* h, int* base, int* rows, int* columns,
                                                     int** start, int** end, int** index, void** values);
/* `end` comes back in an array of its own, as it went in at creation. Code that assumes end[j] ==
   start[j + 1] is right for matrices without gaps, but not for those made from arrays that have
   them. */
QBR_API int QBR_CALL qbr_sparse_d_export_csc_i4_avx2(const qbr_sparse_matrix* h, int* base, int* rows, int* columns,
                                                     int** start, int** end, int** index, void** values);
/* The handle is const: asking for the arrays leaves the description of the matrix as it was. The
   addresses are good while the handle and the arrays behind it exist. */
QBR_API int QBR_CALL qbr_sparse_c_export_csc_i4_avx2(const qbr_sparse_matrix* h, int* base, int* rows, int* columns,
                                                     int** start, int** end, int** index, void** values);
/* The number of entries is not among the results. It follows from the arrays: the sum of end[j] -
   start[j] over the columns, which does not depend on the base. For start {1, 3} and end {3, 4} it
   is 2 + 1 = 3. */
QBR_API int QBR_CALL qbr_sparse_z_export_csc_i4_avx2(const qbr_sparse_matrix* h, int* base, int* rows, int* columns,
                                                     int** start, int** end, int** index, void** values);
/* Two more results than for csr: `layout` and `block`. Without them the values cannot be read, as
   block k begins at value k * block * block and the layout decides which of its elements follows
   the first one. */
QBR_API int QBR_CALL qbr_sparse_s_export_bsr_i4_avx2(const qbr_sparse_matrix* h, int* base, int* layout, int* rows,
                                                     int* columns, int* block, int** start, int** end, int** index,
                                                     void** values);
/* Results come in the order of the arguments at creation: base, layout, rows, columns, block, then
   the arrays. A wrapper can therefore hand them on to the function that makes a handle for blocks
   without sorting them. */
QBR_API int QBR_CALL qbr_sparse_d_export_bsr_i4_avx2(const qbr_sparse_matrix* h, int* base, int* layout, int* rows,
                                                     int* columns, int* block, int** start, int** end, int** index,
                                                     void** values);
/* An element of the full matrix is found in two steps. For block = 2 and base 0, row 5 is row 5 /
   2 = 2 of blocks and row 5 % 2 = 1 within them; the same division is made for the column, and
   `index` is searched for the block column. */
QBR_API int QBR_CALL qbr_sparse_c_export_bsr_i4_avx2(const qbr_sparse_matrix* h, int* base, int* layout, int* rows,
                                                     int* columns, int* block, int** start, int** end, int** index,
                                                     void** values);
/* The numbers in `start`, `end` and `index` count blocks in the four versions; multiplying them by
   the block size for `index`, or by its square for `start`, is left to the reader of the arrays. */
QBR_API int QBR_CALL qbr_sparse_z_export_bsr_i4_avx2(const qbr_sparse_matrix* h, int* base, int* layout, int* rows,
                                                     int* columns, int* block, int** start, int** end, int** index,
                                                     void** values);
/* Changes one value, so the handle is not const. The entry is named by its position in the matrix
   and not by its place in the arrays; finding the place is the work of this function. */
QBR_API int QBR_CALL qbr_sparse_s_set_value_i4_avx2(qbr_sparse_matrix* h, int row, int column, float value);
/* The new value goes by value and not by address, unlike the arrays of the update function below.
   What was prepared for a handle by optimize is derived from its values, so anyone who changes how
   values are set has to think of those derived data, too. */
QBR_API int QBR_CALL qbr_sparse_d_set_value_i4_avx2(qbr_sparse_matrix* h, int row, int column, double value);
/* A complex value is handed over as one argument of type qbr_complex_float. Its layout and
   QBR_CALL therefore have to be the same for the program and the module; a pair of floats in its
   place is another calling sequence. */
QBR_API int QBR_CALL qbr_sparse_c_set_value_i4_avx2(qbr_sparse_matrix* h, int row, int column, qbr_complex_float value);
/* An entry keeps its position here, and just its number changes. Putting an entry where the matrix
   had none would shift the arrays that follow, which are the program's own and have no spare room
   that the handle knows of. */
QBR_API int QBR_CALL qbr_sparse_z_set_value_i4_avx2(qbr_sparse_matrix* h, int row, int column,
                                                    qbr_complex_double value);
/* `count` gives the length of the three arrays, which belong together as in coo: element k says
   that the entry at rows[k] and columns[k] gets values[k]. */
QBR_API int QBR_CALL qbr_sparse_s_update_values_i4_avx2(qbr_sparse_matrix* h, int count, const int* rows,
                                                        const int* columns, float* values);
/* The positions are const and are read, not written. `values` is not const in the declaration, so
   a caller with constant data needs a cast or a copy. */
QBR_API int QBR_CALL qbr_sparse_d_update_values_i4_avx2(qbr_sparse_matrix* h, int count, const int* rows,
                                                        const int* columns, double* values);
/* One call in place of many with set_value. The positions decide where a number belongs, so they
   follow the same counting, from 0 or 1, as the matrix itself. */
QBR_API int QBR_CALL qbr_sparse_c_update_values_i4_avx2(qbr_sparse_matrix* h, int count, const int* rows,
                                                        const int* columns, qbr_complex_float* values);
/* The pattern of the matrix stays: where entries stand is not replaced, their numbers are. A
   matrix with another pattern needs a new handle. */
QBR_API int QBR_CALL qbr_sparse_z_update_values_i4_avx2(qbr_sparse_matrix* h, int count, const int* rows,
                                                        const int* columns, qbr_complex_double* values);
/* New matrices from old ones: in rows, in blocks, a copy */
QBR_API int QBR_CALL qbr_sparse_convert_csr_i4_avx2(qbr_sparse_matrix* h, int op, qbr_sparse_matrix** out);
/* `block` and `layout` describe the matrix that is wanted and not `h`. A block is stored whole, so
   positions without an entry become zeros: for block = 2, a single entry makes four values, three
   of them 0. A large block for scattered entries thus multiplies the memory. */
QBR_API int QBR_CALL qbr_sparse_convert_bsr_i4_avx2(qbr_sparse_matrix* h, int block, int layout, int op,
                                                    qbr_sparse_matrix** out);
/* The source is const here, while the two conversions take a handle that is not. The description
   goes by value. The result is a matrix of its own with its own handle, so the source and the copy
   are given up separately. */
QBR_API int QBR_CALL qbr_sparse_copy_i4_avx2(const qbr_sparse_matrix* h, qbr_sparse_description d,
                                             qbr_sparse_matrix** out);
/* Ends the life of a handle, and with it of everything that hints and optimize attached to it.
   Afterwards neither the handle nor an address that belonged to the handle may be used. Handles
   from conversions, copies and products each need a call of their own. */
QBR_API int QBR_CALL qbr_sparse_destroy_i4_avx2(qbr_sparse_matrix* h);
/* What the program intends, and the preparation for it */
QBR_API int QBR_CALL qbr_sparse_set_mv_hint_i4_avx2(qbr_sparse_matrix* h, int op, qbr_sparse_description d, int calls);
/* The hints have to come before optimize: they say which calls are expected, with which operation
   and description and how often, and optimize prepares for them. `calls` is an estimate that tells
   whether a preparation pays, not a limit. */
QBR_API int QBR_CALL qbr_sparse_set_dotmv_hint_i4_avx2(qbr_sparse_matrix* h, int op, qbr_sparse_description d,
                                                       int calls);
/* Products with a dense matrix need two more facts than those with a vector: `layout`, whether it
   lies by rows or by columns, and `size`, how many vectors it holds. Both influence which
   preparation is of use, so a hint for another layout or size describes another task. */
QBR_API int QBR_CALL qbr_sparse_set_mm_hint_i4_avx2(qbr_sparse_matrix* h, int op, qbr_sparse_description d, int layout,
                                                    int size, int calls);
/* Solves are announced apart from products since they need other data: an order of the rows in
   which everything a row needs is there, the places of the diagonal, and its reciprocals. The
   description says which triangle is meant and whether its diagonal is to be read. */
QBR_API int QBR_CALL qbr_sparse_set_sv_hint_i4_avx2(qbr_sparse_matrix* h, int op, qbr_sparse_description d, int calls);
/* The counterpart of the mm hint for solves with several right sides. It has the same arguments,
   so the two can be confused without a message from the compiler; the one asks for a product, the
   other for a triangle to be solved. */
QBR_API int QBR_CALL qbr_sparse_set_sm_hint_i4_avx2(qbr_sparse_matrix* h, int op, qbr_sparse_description d, int layout,
                                                    int size, int calls);
/* A step of symmetric Gauss-Seidel goes through both triangles and the diagonal. Kernels further
   down keep these three apart, which is what a preparation for this hint has to produce. */
QBR_API int QBR_CALL qbr_sparse_set_symgs_hint_i4_avx2(qbr_sparse_matrix* h, int op, qbr_sparse_description d,
                                                       int calls);
/* This smoother works with the diagonal, or with the inverses of diagonal blocks, besides the
   entries in rows. Its kernels take these as arrays of their own, so they have to be made before
   the first step. */
QBR_API int QBR_CALL qbr_sparse_set_lu_smoother_hint_i4_avx2(qbr_sparse_matrix* h, int op, qbr_sparse_description d,
                                                             int calls);
/* Memory is a property of the preparation as a whole and not of one operation, so this hint has
   neither an operation nor a description, just a code. */
QBR_API int QBR_CALL qbr_sparse_set_memory_hint_i4_avx2(qbr_sparse_matrix* h, int value);
/* As with the memory hint, a single code. It sits beside the other hints so that a program can
   give all of its intentions before the one call that acts on them. */
QBR_API int QBR_CALL qbr_sparse_set_qr_hint_i4_avx2(qbr_sparse_matrix* h, int value);
/* Acts on what the hints before it have said. The order for a program is: create, hints, optimize,
   then the repeated calls. Results are the same numbers up to rounding with or without it, as sums
   may be formed in another order; among the forms it keeps are the slices described further down. */
QBR_API int QBR_CALL qbr_sparse_optimize_i4_avx2(qbr_sparse_matrix* h);
/* op(A) * B, op(A) * op(B); op(A) * op(A)^T; op(A) * B * op(A)^T for a symmetric B. The second and the last one may do
 * it in stages. */
QBR_API int QBR_CALL qbr_sparse_spmm_i4_avx2(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b,
                                             qbr_sparse_matrix** out);
/* For each factor the operation, the description and the matrix stand together, in this order.
   `stage` allows the work to be split: the sizes and positions of the result first, its numbers
   later, so that a product with the same pattern can be computed again without counting anew. */
QBR_API int QBR_CALL qbr_sparse_sp2m_i4_avx2(int op_a, qbr_sparse_description da, qbr_sparse_matrix* a, int op_b,
                                             qbr_sparse_description db, qbr_sparse_matrix* b, int stage,
                                             qbr_sparse_matrix** out);
/* The result is symmetric, or Hermitian for complex numbers, so one triangle describes it; the
   kernels for it below work from the diagonal on. A caller that wants the full matrix has to
   mirror it. There is no stage here, the whole result comes from one call. */
QBR_API int QBR_CALL qbr_sparse_syrk_i4_avx2(int op, qbr_sparse_matrix* a, qbr_sparse_matrix** out);
/* Here `out` stands before `stage`, while sp2m has them the other way round. With op as the plain
   operation and A = {1, 2}, a single row, and the symmetric B with rows {1, 3} and {3, 5}, A * B
   is {7, 13} and the result 7 * 1 + 13 * 2 = 33. */
QBR_API int QBR_CALL qbr_sparse_sypr_i4_avx2(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b,
                                             qbr_sparse_description db, qbr_sparse_matrix** out, int stage);
/* op(A) * B into a dense matrix */
QBR_API int QBR_CALL qbr_sparse_s_spmmd_i4_avx2(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b, int layout,
                                                float* c, int ldc);
/* The caller provides `c`, as its size is known beforehand, unlike that of a sparse result.
   Element (i, j) is c[i * ldc + j] by rows and c[i + j * ldc] by columns: for ldc = 5, element (2,
   1) is c[11] or c[7]. */
QBR_API int QBR_CALL qbr_sparse_d_spmmd_i4_avx2(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b, int layout,
                                                double* c, int ldc);
/* `op` applies to A alone; a product with the transposed of B needs B converted first. ldc is at
   least the length of a row of the result if it lies by rows, or of a column if it lies by
   columns, or neighbouring ones overlap. */
QBR_API int QBR_CALL qbr_sparse_c_spmmd_i4_avx2(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b, int layout,
                                                qbr_complex_float* c, int ldc);
/* There is neither alpha nor beta, so `c` is a pure result here. The kernels of the same name
   further down compute single rows and can join older contents of C. */
QBR_API int QBR_CALL qbr_sparse_z_spmmd_i4_avx2(int op, qbr_sparse_matrix* a, qbr_sparse_matrix* b, int layout,
                                                qbr_complex_double* c, int ldc);
/* First values for the 128 parameters of eigenvalue routines; what went wrong with a matrix, which is nothing so far; a
 * trace of calls, which there is none of */
QBR_API int QBR_CALL qbr_sparse_ee_init_i4_avx2(int* parameters);
/* Gives what is known about a handle, which is const and stays unchanged. As nothing is recorded
   so far, a program learns about failures from the status that the functions return and not from
   here. */
QBR_API int QBR_CALL qbr_sparse_get_error_info_i4_avx2(const qbr_sparse_matrix* h, int* info);
/* Takes the mode and does not read it. A program may call it regardless of the module; a trace is
   not to be expected from it. */
QBR_API int QBR_CALL qbr_sparse_set_verbose_mode_i4_avx2(int unused);

/* ---- Products with a vector, rows as they are stored ---- */

/* Any operation and kind of matrix. Where each stored row, or column of csc, belongs to one element of y, as with a
 * diagonal it always does, this is y := alpha * op(A) * x + beta * y. Otherwise it only adds op(A) * x to y, anywhere
 * in it, without alpha and beta: for transposed products by rows, others by columns, and matrices of which one triangle
 * is stored. */
QBR_API int QBR_CALL qbr_sparse_s_csr_mv_def_ker_i4_avx2(int first, int last, int base, const int* start,
                                                         const int* end, const int* index, const float* value,
                                                         float alpha, float beta, const float* x, float* y,
                                                         int operation, int type, int fill, int diag);
/* An example for the two cases: let alpha = 2, beta = 3, y = 1, and let the entries of the row
   give 4. Where a stored row belongs to one element of y, it becomes 2 * 4 + 3 * 1 = 11. In the
   other case the call leaves 1 + 4 = 5, and the caller must bring in alpha and beta by itself. */
QBR_API int QBR_CALL qbr_sparse_d_csr_mv_def_ker_i4_avx2(int first, int last, int base, const int* start,
                                                         const int* end, const int* index, const double* value,
                                                         double alpha, double beta, const double* x, double* y,
                                                         int operation, int type, int fill, int diag);
/* With one triangle stored, an entry a at (i, j) stands for two: it adds a * x[j] to y[i] and a *
   x[i], or its conjugate counterpart, to y[j]. The second target can lie outside the rows `first`
   to `last` - 1. Two threads must therefore not share y in these cases. */
QBR_API int QBR_CALL qbr_sparse_c_csr_mv_def_ker_i4_avx2(int first, int last, int base, const int* start,
                                                         const int* end, const int* index,
                                                         const qbr_complex_float* value, qbr_complex_float alpha,
                                                         qbr_complex_float beta, const qbr_complex_float* x,
                                                         qbr_complex_float* y, int operation, int type, int fill,
                                                         int diag);
/* The way to use the adding cases with several threads: each one gets a cleared vector of its own
   for y, calls this for its range, and the csr_mv_merge kernels below then form alpha * sum + beta
   * y. With parts 1 and 3, alpha = 2, beta = 3 and y = 1 this gives 2 * 4 + 3 = 11. */
QBR_API int QBR_CALL qbr_sparse_z_csr_mv_def_ker_i4_avx2(int first, int last, int base, const int* start,
                                                         const int* end, const int* index,
                                                         const qbr_complex_double* value, qbr_complex_double alpha,
                                                         qbr_complex_double beta, const qbr_complex_double* x,
                                                         qbr_complex_double* y, int operation, int type, int fill,
                                                         int diag);
/* The range counts columns here. Untransposed, column j adds value * x[j] to the elements of y
   that `index` names, so this is one of the cases that leave out alpha and beta; transposed, it
   gathers one sum for y[j] and uses both. */
QBR_API int QBR_CALL qbr_sparse_s_csc_mv_def_ker_i4_avx2(int first, int last, int base, const int* start,
                                                         const int* end, const int* index, const float* value,
                                                         float alpha, float beta, const float* x, float* y,
                                                         int operation, int type, int fill, int diag);
/* The cases are mirrored against csr: what scatters there gathers here. Code that decides whether
   threads need vectors of their own must look at the storage and the operation together, not at
   the operation alone. */
QBR_API int QBR_CALL qbr_sparse_d_csc_mv_def_ker_i4_avx2(int first, int last, int base, const int* start,
                                                         const int* end, const int* index, const double* value,
                                                         double alpha, double beta, const double* x, double* y,
                                                         int operation, int type, int fill, int diag);
/* alpha and beta go by value between the matrix and the vectors, alpha first. The kernels without
   `def` in their names have beta, or an unread argument in its place, before alpha, and y before
   x. */
QBR_API int QBR_CALL qbr_sparse_c_csc_mv_def_ker_i4_avx2(int first, int last, int base, const int* start,
                                                         const int* end, const int* index,
                                                         const qbr_complex_float* value, qbr_complex_float alpha,
                                                         qbr_complex_float beta, const qbr_complex_float* x,
                                                         qbr_complex_float* y, int operation, int type, int fill,
                                                         int diag);
/* With `operation`, one of three forms is chosen: the matrix, its transposed, or its conjugate
   transposed. For complex numbers the last two differ: an entry 1 + 2i counts as 1 + 2i in the one
   and 1 - 2i in the other. */
QBR_API int QBR_CALL qbr_sparse_z_csc_mv_def_ker_i4_avx2(int first, int last, int base, const int* start,
                                                         const int* end, const int* index,
                                                         const qbr_complex_double* value, qbr_complex_double alpha,
                                                         qbr_complex_double beta, const qbr_complex_double* x,
                                                         qbr_complex_double* y, int operation, int type, int fill,
                                                         int diag);
/* `first` and `last` count rows of blocks. Row i of them covers the elements i * b to i * b + b -
   1 of y, and a block column j the same stretch of x: for b = 3, block row 2 works on y[6] to
   y[8]. Ranges for threads are thus cut at whole blocks. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_mv_def_ker_i4_avx2(int first, int last, int base, const int* starts,
                                                         const int* ends, const int* columns, const float* values,
                                                         float alpha, float beta, const float* x, float* y,
                                                         int operation, int type, int fill, int diag, int layout,
                                                         int b);
/* Layout and order of the blocks come last, behind the four codes; the rest of the list is that of
   csr. `fill` and `diag` concern the single elements: the diagonal of the matrix runs through the
   inside of the diagonal blocks. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_mv_def_ker_i4_avx2(int first, int last, int base, const int* starts,
                                                         const int* ends, const int* columns, const double* values,
                                                         double alpha, double beta, const double* x, double* y,
                                                         int operation, int type, int fill, int diag, int layout,
                                                         int b);
/* `starts`, `ends` and `columns` count blocks, and `base` applies to them. The values of the block
   at place k begin at (k - base) * b * b. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_mv_def_ker_i4_avx2(int first, int last, int base, const int* starts,
                                                         const int* ends, const int* columns,
                                                         const qbr_complex_float* values, qbr_complex_float alpha,
                                                         qbr_complex_float beta, const qbr_complex_float* x,
                                                         qbr_complex_float* y, int operation, int type, int fill,
                                                         int diag, int layout, int b);
/* For a symmetric matrix with one triangle stored, a block at (i, j) off the diagonal also acts as
   its transposed at (j, i). Reading a block by rows in place of by columns is just this
   transposition, so a wrong `layout` swaps the two contributions without any visible failure. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_mv_def_ker_i4_avx2(int first, int last, int base, const int* starts,
                                                         const int* ends, const int* columns,
                                                         const qbr_complex_double* values, qbr_complex_double alpha,
                                                         qbr_complex_double beta, const qbr_complex_double* x,
                                                         qbr_complex_double* y, int operation, int type, int fill,
                                                         int diag, int layout, int b);
/* y := alpha * A * x, and + beta * y. start, column, value and y begin with row `first`; x comes one element early
 * where columns count from 1. */
QBR_API void QBR_CALL qbr_sparse_s_csr_ng_n_mv_ker_i4_avx2(int first, int last, int unused, float unused2, float alpha,
                                                           float* y, const float* x, const float* value,
                                                           const int* start, const int* column);
/* There is no array of ends: a row stops where the next one begins, so `start` needs one element
   more than there are rows. start {10, 12, 15} means a row of 2 entries and one of 3. Matrices
   with gaps between rows have to go to the kernels that take `end`. */
QBR_API void QBR_CALL qbr_sparse_d_csr_ng_n_mv_ker_i4_avx2(int first, int last, int unused, double unused2,
                                                           double alpha, double* y, const double* x,
                                                           const double* value, const int* start, const int* column);
/* As the base is not read, the shift of x has to take its place. With columns that count from 1, x
   comes as the address of element 0 less one, so that column 1 leads to the first element. Passing
   the plain address there uses the neighbour of each element. */
QBR_API void QBR_CALL qbr_sparse_c_csr_ng_n_mv_ker_i4_avx2(int first, int last, int unused, qbr_complex_float unused2,
                                                           qbr_complex_float alpha, qbr_complex_float* y,
                                                           const qbr_complex_float* x, const qbr_complex_float* value,
                                                           const int* start, const int* column);
/* Only y at the rows of the range is written, so several threads may work on one y with ranges
   that do not overlap. To move on to another range, y, `start`, `column` and `value` are advanced
   together, while x stays. */
QBR_API void QBR_CALL qbr_sparse_z_csr_ng_n_mv_ker_i4_avx2(int first, int last, int unused, qbr_complex_double unused2,
                                                           qbr_complex_double alpha, qbr_complex_double* y,
                                                           const qbr_complex_double* x, const qbr_complex_double* value,
                                                           const int* start, const int* column);
/* The argument that is unread in the version without beta carries it here, so both have the same
   list and can be called through one type of pointer. beta stands before alpha. For an element y =
   4, a row sum of 3, alpha = 2 and beta = 0.5 the result is 6 + 2 = 8. */
QBR_API void QBR_CALL qbr_sparse_s_csr_ng_n_mv_ker_beta_i4_avx2(int first, int last, int unused, float beta,
                                                                float alpha, float* y, const float* x,
                                                                const float* value, const int* start,
                                                                const int* column);
/* Which of the two versions fits is the caller's decision: the one without beta sets y and takes
   no notice of its old contents, this one needs them. A y that has not been filled yet belongs to
   the first. */
QBR_API void QBR_CALL qbr_sparse_d_csr_ng_n_mv_ker_beta_i4_avx2(int first, int last, int unused, double beta,
                                                                double alpha, double* y, const double* x,
                                                                const double* value, const int* start,
                                                                const int* column);
/* The result of a row without entries is beta * y, not an untouched y. Empty rows have equal
   neighbours in `start`, as in {4, 4, 6}, where the first row is empty. */
QBR_API void QBR_CALL qbr_sparse_c_csr_ng_n_mv_ker_beta_i4_avx2(int first, int last, int unused, qbr_complex_float beta,
                                                                qbr_complex_float alpha, qbr_complex_float* y,
                                                                const qbr_complex_float* x,
                                                                const qbr_complex_float* value, const int* start,
                                                                const int* column);
/* x and y must not overlap: rows are written while later ones still read x at arbitrary columns,
   so a y inside x would feed new values into them. */
QBR_API void QBR_CALL qbr_sparse_z_csr_ng_n_mv_ker_beta_i4_avx2(int first, int last, int unused,
                                                                qbr_complex_double beta, qbr_complex_double alpha,
                                                                qbr_complex_double* y, const qbr_complex_double* x,
                                                                const qbr_complex_double* value, const int* start,
                                                                const int* column);
/* The same with *sum := x . y for these rows */
QBR_API void QBR_CALL qbr_sparse_s_csr_ng_n_dotmv_ker_i4_avx2(int first, int last, int base, float unused, float alpha,
                                                              float* y, float* sum, const float* x, const float* value,
                                                              const int* start, const int* column);
/* In contrast to the product alone, `base` is named as an argument here. x has two uses: at the
   columns of the entries, and at the rows themselves for the inner product, and these two ways of
   counting differ by the base. */
QBR_API void QBR_CALL qbr_sparse_d_csr_ng_n_dotmv_ker_i4_avx2(int first, int last, int base, double unused,
                                                              double alpha, double* y, double* sum, const double* x,
                                                              const double* value, const int* start, const int* column);
/* `sum` is set and not added to. For several ranges each call needs a place of its own, and the
   caller adds them up: with partial results 5 and 21 the inner product of the whole is 26. One
   shared place would keep the last one written. */
QBR_API void QBR_CALL qbr_sparse_c_csr_ng_n_dotmv_ker_i4_avx2(int first, int last, int base, qbr_complex_float unused,
                                                              qbr_complex_float alpha, qbr_complex_float* y,
                                                              qbr_complex_float* sum, const qbr_complex_float* x,
                                                              const qbr_complex_float* value, const int* start,
                                                              const int* column);
/* Both results come from one pass: y[i] is in a register when it is finished, and so is multiplied
   with x[i] at once, where a separate inner product would have to load both vectors again. This is
   the pattern of conjugate gradients, which needs A * p and p . A * p. */
QBR_API void QBR_CALL qbr_sparse_z_csr_ng_n_dotmv_ker_i4_avx2(int first, int last, int base, qbr_complex_double unused,
                                                              qbr_complex_double alpha, qbr_complex_double* y,
                                                              qbr_complex_double* sum, const qbr_complex_double* x,
                                                              const qbr_complex_double* value, const int* start,
                                                              const int* column);
/* Here the inner product is that of x with the new y, after alpha and beta have been brought in.
   With x = 1, a row sum of 3, alpha = 2, beta = 0.5 and an old y of 4 it is 1 * 8 and not 1 * 3. */
QBR_API void QBR_CALL qbr_sparse_s_csr_ng_n_dotmv_ker_beta_i4_avx2(int first, int last, int base, float beta,
                                                                   float alpha, float* y, float* sum, const float* x,
                                                                   const float* value, const int* start,
                                                                   const int* column);
/* The list differs from the plain product by `sum`, between y and x. All of the vectors are
   pointers to the same type, so a missing or misplaced one shifts the meaning of those behind it. */
QBR_API void QBR_CALL qbr_sparse_d_csr_ng_n_dotmv_ker_beta_i4_avx2(int first, int last, int base, double beta,
                                                                   double alpha, double* y, double* sum,
                                                                   const double* x, const double* value,
                                                                   const int* start, const int* column);
/* The inner product needs an x for each row as well as for each column, so the matrix has to be
   square, or at least x must reach as far as the rows do. */
QBR_API void QBR_CALL qbr_sparse_c_csr_ng_n_dotmv_ker_beta_i4_avx2(int first, int last, int base,
                                                                   qbr_complex_float beta, qbr_complex_float alpha,
                                                                   qbr_complex_float* y, qbr_complex_float* sum,
                                                                   const qbr_complex_float* x,
                                                                   const qbr_complex_float* value, const int* start,
                                                                   const int* column);
/* Sums of rounded numbers depend on their order. A caller that cuts the rows into other ranges
   gets an inner product that may differ in the last digits, although y is the same. */
QBR_API void QBR_CALL qbr_sparse_z_csr_ng_n_dotmv_ker_beta_i4_avx2(int first, int last, int base,
                                                                   qbr_complex_double beta, qbr_complex_double alpha,
                                                                   qbr_complex_double* y, qbr_complex_double* sum,
                                                                   const qbr_complex_double* x,
                                                                   const qbr_complex_double* value, const int* start,
                                                                   const int* column);
/* The same for entries that are all 1. Here start and y begin with row 0. */
QBR_API void QBR_CALL qbr_sparse_s_csr_ng_n_mv_ker_b_i4_avx2(int first, int last, int unused, float beta, float alpha,
                                                             float* y, const float* x, const int* start,
                                                             const int* column);
/* No array of values: a row sums the elements of x that its columns name. With columns 0 and 2, x
   = {5, 1, 7}, alpha = 2, beta = 1 and y = 1, the sum is 12 and y becomes 25. */
QBR_API void QBR_CALL qbr_sparse_d_csr_ng_n_mv_ker_b_i4_avx2(int first, int last, int unused, double beta, double alpha,
                                                             double* y, const double* x, const int* start,
                                                             const int* column);
/* Since `start` and y begin with row 0 here, they must not be advanced to the range as for the
   other kernels of this group. Row `first` is found inside by its number; advancing the arrays as
   well would count it twice. */
QBR_API void QBR_CALL qbr_sparse_c_csr_ng_n_mv_ker_b_i4_avx2(int first, int last, int unused, qbr_complex_float beta,
                                                             qbr_complex_float alpha, qbr_complex_float* y,
                                                             const qbr_complex_float* x, const int* start,
                                                             const int* column);
/* beta is read in this version, there is no second one without it. Complex entries of 1 have no
   imaginary part, so a row needs additions alone, and alpha is the one complex multiplication for
   it. */
QBR_API void QBR_CALL qbr_sparse_z_csr_ng_n_mv_ker_b_i4_avx2(int first, int last, int unused, qbr_complex_double beta,
                                                             qbr_complex_double alpha, qbr_complex_double* y,
                                                             const qbr_complex_double* x, const int* start,
                                                             const int* column);
/* y := alpha * A^T * x + beta * y for a whole matrix */
QBR_API void QBR_CALL qbr_sparse_s_csr_ng_t_mv_ker_i4_avx2(int rows, int columns, int base, float beta, float alpha,
                                                           float* y, const float* x, const float* value,
                                                           const int* start, const int* column);
/* Takes the sizes of the whole matrix in place of a range. x has `rows` elements and y has
   `columns`. Row i adds alpha * value * x[i] to y at its columns, so no element of y is finished
   before the last row. */
QBR_API void QBR_CALL qbr_sparse_d_csr_ng_t_mv_ker_i4_avx2(int rows, int columns, int base, double beta, double alpha,
                                                           double* y, const double* x, const double* value,
                                                           const int* start, const int* column);
/* beta has to meet the whole of y once, before or apart from the additions, as an element may
   receive many contributions or none. An element whose column has no entries still becomes beta *
   y. */
QBR_API void QBR_CALL qbr_sparse_c_csr_ng_t_mv_ker_i4_avx2(int rows, int columns, int base, qbr_complex_float beta,
                                                           qbr_complex_float alpha, qbr_complex_float* y,
                                                           const qbr_complex_float* x, const qbr_complex_float* value,
                                                           const int* start, const int* column);
/* An example: rows {2, 0} and {1, 3} with x = {1, 10} give 2 * 1 + 1 * 10 = 12 and 3 * 10 = 30 for
   alpha = 1 and beta = 0. The transposed is not conjugated: the letter in the name is t. */
QBR_API void QBR_CALL qbr_sparse_z_csr_ng_t_mv_ker_i4_avx2(int rows, int columns, int base, qbr_complex_double beta,
                                                           qbr_complex_double alpha, qbr_complex_double* y,
                                                           const qbr_complex_double* x, const qbr_complex_double* value,
                                                           const int* start, const int* column);
/* Blocks of order b: by rows (bsr0) or by columns (bsr1) */
QBR_API void QBR_CALL qbr_sparse_s_bsr0ng_n_mv_ker_i4_avx2(int first, int last, int b, int base, float beta,
                                                           float alpha, float* y, const float* x, const float* values,
                                                           const int* starts, const int* columns);
/* The digit in the name replaces the argument for the layout. A block with the values {1, 2, 3, 4}
   and x = {1, 1} gives 3 and 7 if it lies by rows, as for bsr0, but 4 and 6 if it lies by columns,
   as here. */
QBR_API void QBR_CALL qbr_sparse_s_bsr1ng_n_mv_ker_i4_avx2(int first, int last, int b, int base, float beta,
                                                           float alpha, float* y, const float* x, const float* values,
                                                           const int* starts, const int* columns);
/* b stands before `base`. Both are small ints, and b = 1 with base = 1 hides an exchange of the
   two until a matrix with larger blocks comes along. */
QBR_API void QBR_CALL qbr_sparse_d_bsr0ng_n_mv_ker_i4_avx2(int first, int last, int b, int base, double beta,
                                                           double alpha, double* y, const double* x,
                                                           const double* values, const int* starts, const int* columns);
/* By columns, a block times a piece of x is a sum of b columns, each multiplied by one element of
   x, which suits vector registers: no sum within a register is needed. By rows, each element of y
   is such a sum. */
QBR_API void QBR_CALL qbr_sparse_d_bsr1ng_n_mv_ker_i4_avx2(int first, int last, int b, int base, double beta,
                                                           double alpha, double* y, const double* x,
                                                           const double* values, const int* starts, const int* columns);
/* Rows are without gaps, as `starts` comes without ends. A range has (last - first) * b elements
   of y; `first` and `last` count rows of blocks. */
QBR_API void QBR_CALL qbr_sparse_c_bsr0ng_n_mv_ker_i4_avx2(int first, int last, int b, int base, qbr_complex_float beta,
                                                           qbr_complex_float alpha, qbr_complex_float* y,
                                                           const qbr_complex_float* x, const qbr_complex_float* values,
                                                           const int* starts, const int* columns);
/* beta is part of the list for the kernels with blocks, and there is no second version without it.
   It comes before alpha, as in the csr kernels, and y before x. */
QBR_API void QBR_CALL qbr_sparse_c_bsr1ng_n_mv_ker_i4_avx2(int first, int last, int b, int base, qbr_complex_float beta,
                                                           qbr_complex_float alpha, qbr_complex_float* y,
                                                           const qbr_complex_float* x, const qbr_complex_float* values,
                                                           const int* starts, const int* columns);
/* With blocks, one stored column number serves b * b values. For b = 4 this is one int for 16
   numbers, against one for each number in csr; the price is the zeros that fill up blocks which
   are not full. */
QBR_API void QBR_CALL qbr_sparse_z_bsr0ng_n_mv_ker_i4_avx2(int first, int last, int b, int base,
                                                           qbr_complex_double beta, qbr_complex_double alpha,
                                                           qbr_complex_double* y, const qbr_complex_double* x,
                                                           const qbr_complex_double* values, const int* starts,
                                                           const int* columns);
/* x needs b elements for each block column, also for the last one. A matrix that was filled up to
   whole blocks therefore needs an x and a y that are just as long. */
QBR_API void QBR_CALL qbr_sparse_z_bsr1ng_n_mv_ker_i4_avx2(int first, int last, int b, int base,
                                                           qbr_complex_double beta, qbr_complex_double alpha,
                                                           qbr_complex_double* y, const qbr_complex_double* x,
                                                           const qbr_complex_double* values, const int* starts,
                                                           const int* columns);
QBR_API void QBR_CALL qbr_sparse_s_bsr0nt_n_mv_ker_i4_avx2(int first, int last, int b, int base, float beta,
                                                           float alpha, float* y, const float* x, const float* values,
                                                           const int* starts, const int* columns, int type, int fill);
/* Compared with ng, the list ends with `type` and `fill`. Entries on the other side of the
   diagonal may be stored and are not to be counted, so a row's entries are judged by their columns
   and not taken as they come. */
QBR_API void QBR_CALL qbr_sparse_s_bsr1nt_n_mv_ker_i4_avx2(int first, int last, int b, int base, float beta,
                                                           float alpha, float* y, const float* x, const float* values,
                                                           const int* starts, const int* columns, int type, int fill);
/* In a diagonal block the border runs through the block. With b = 2, blocks by rows and the values
   {1, 2, 3, 4}, the lower triangle has 1, 3 and 4; the 2 lies above the diagonal and does not take
   part. */
QBR_API void QBR_CALL qbr_sparse_d_bsr0nt_n_mv_ker_i4_avx2(int first, int last, int b, int base, double beta,
                                                           double alpha, double* y, const double* x,
                                                           const double* values, const int* starts, const int* columns,
                                                           int type, int fill);
/* The elements of the border block change places with the layout: for the same values {1, 2, 3, 4}
   by columns, the lower triangle has 1, 2 and 4, and the 3 lies above the diagonal. */
QBR_API void QBR_CALL qbr_sparse_d_bsr1nt_n_mv_ker_i4_avx2(int first, int last, int b, int base, double beta,
                                                           double alpha, double* y, const double* x,
                                                           const double* values, const int* starts, const int* columns,
                                                           int type, int fill);
/* `type` says how the part that is read stands for the whole matrix, `fill` which part it is. The
   codes are those of the description, so a caller can hand its fields through unchanged. */
QBR_API void QBR_CALL qbr_sparse_c_bsr0nt_n_mv_ker_i4_avx2(int first, int last, int b, int base, qbr_complex_float beta,
                                                           qbr_complex_float alpha, qbr_complex_float* y,
                                                           const qbr_complex_float* x, const qbr_complex_float* values,
                                                           const int* starts, const int* columns, int type, int fill);
/* A range of rows still writes the matching stretch of y alone, as the entries are taken in rows
   and untransposed. Threads with separate ranges can share y here. */
QBR_API void QBR_CALL qbr_sparse_c_bsr1nt_n_mv_ker_i4_avx2(int first, int last, int b, int base, qbr_complex_float beta,
                                                           qbr_complex_float alpha, qbr_complex_float* y,
                                                           const qbr_complex_float* x, const qbr_complex_float* values,
                                                           const int* starts, const int* columns, int type, int fill);
/* For a triangle the diagonal can be stored or understood as ones. `diag` is not among the
   arguments here, so the choice has to be expressed by `type` or made before the call. */
QBR_API void QBR_CALL qbr_sparse_z_bsr0nt_n_mv_ker_i4_avx2(int first, int last, int b, int base,
                                                           qbr_complex_double beta, qbr_complex_double alpha,
                                                           qbr_complex_double* y, const qbr_complex_double* x,
                                                           const qbr_complex_double* values, const int* starts,
                                                           const int* columns, int type, int fill);
/* beta and alpha are complex and go by value before the pointers, so their size influences where
   the later arguments lie in registers or on the stack. A call through a pointer for another
   element type does not find them. */
QBR_API void QBR_CALL qbr_sparse_z_bsr1nt_n_mv_ker_i4_avx2(int first, int last, int b, int base,
                                                           qbr_complex_double beta, qbr_complex_double alpha,
                                                           qbr_complex_double* y, const qbr_complex_double* x,
                                                           const qbr_complex_double* values, const int* starts,
                                                           const int* columns, int type, int fill);
/* Here the border runs between blocks: a diagonal block belongs to the triangle as a whole. For b
   = 2 and the block {1, 2, 3, 4}, the four values count, also the one on the other side of the
   element diagonal. This is the difference to the kernels with nt. */
QBR_API void QBR_CALL qbr_sparse_s_bsr0nblt_n_mv_ker_i4_avx2(int first, int last, int b, int base, float beta,
                                                             float alpha, float* y, const float* x, const float* values,
                                                             const int* starts, const int* columns, int type, int fill,
                                                             int unused);
/* The last argument is not read. It keeps the list as long as that of a relative with one more
   code, so a caller still has to pass something. */
QBR_API void QBR_CALL qbr_sparse_s_bsr1nblt_n_mv_ker_i4_avx2(int first, int last, int b, int base, float beta,
                                                             float alpha, float* y, const float* x, const float* values,
                                                             const int* starts, const int* columns, int type, int fill,
                                                             int unused);
/* Whether a block belongs to the triangle depends on its block column alone: in block row 2, for
   the lower part, those with block columns 0, 1 and 2 count. With base 1 the stored column 3 means
   block column 2. */
QBR_API void QBR_CALL qbr_sparse_d_bsr0nblt_n_mv_ker_i4_avx2(int first, int last, int b, int base, double beta,
                                                             double alpha, double* y, const double* x,
                                                             const double* values, const int* starts,
                                                             const int* columns, int type, int fill, int unused);
/* Blocks in a row that lie outside the triangle are passed over and not expected to be absent, so
   the arrays of a full matrix can be used for its triangles without splitting them first. */
QBR_API void QBR_CALL qbr_sparse_d_bsr1nblt_n_mv_ker_i4_avx2(int first, int last, int b, int base, double beta,
                                                             double alpha, double* y, const double* x,
                                                             const double* values, const int* starts,
                                                             const int* columns, int type, int fill, int unused);
/* The diagonal alone is a case of its own, as the name stands for a triangle or a diagonal: one
   block of each row then counts, and y at a block row depends on x at the same block row. */
QBR_API void QBR_CALL qbr_sparse_c_bsr0nblt_n_mv_ker_i4_avx2(int first, int last, int b, int base,
                                                             qbr_complex_float beta, qbr_complex_float alpha,
                                                             qbr_complex_float* y, const qbr_complex_float* x,
                                                             const qbr_complex_float* values, const int* starts,
                                                             const int* columns, int type, int fill, int unused);
/* A sum of the strict lower, the diagonal and the strict upper blocks gives the full product. With
   nblt such a sum works out block by block; with nt the parts are cut inside the diagonal blocks,
   so parts of the two families must not be mixed. */
QBR_API void QBR_CALL qbr_sparse_c_bsr1nblt_n_mv_ker_i4_avx2(int first, int last, int b, int base,
                                                             qbr_complex_float beta, qbr_complex_float alpha,
                                                             qbr_complex_float* y, const qbr_complex_float* x,
                                                             const qbr_complex_float* values, const int* starts,
                                                             const int* columns, int type, int fill, int unused);
/* x and y have b elements for each row of blocks in the same way as for ng; the choice of blocks
   changes what is added and not where it goes. */
QBR_API void QBR_CALL qbr_sparse_z_bsr0nblt_n_mv_ker_i4_avx2(int first, int last, int b, int base,
                                                             qbr_complex_double beta, qbr_complex_double alpha,
                                                             qbr_complex_double* y, const qbr_complex_double* x,
                                                             const qbr_complex_double* values, const int* starts,
                                                             const int* columns, int type, int fill, int unused);
/* Since beta is applied in each call, a product that is put together from two parts for the same
   rows has to use beta once and 1 for the second part; otherwise the first part is scaled along
   with the old y. */
QBR_API void QBR_CALL qbr_sparse_z_bsr1nblt_n_mv_ker_i4_avx2(int first, int last, int b, int base,
                                                             qbr_complex_double beta, qbr_complex_double alpha,
                                                             qbr_complex_double* y, const qbr_complex_double* x,
                                                             const qbr_complex_double* values, const int* starts,
                                                             const int* columns, int type, int fill, int unused);
QBR_API int QBR_CALL qbr_sparse_s_bsr_ng_avx512_sp_mv_i4_avx2(int rows, int unused, int b, const int* starts,
                                                              const int* columns, const float* values, float alpha,
                                                              const float* x, float beta, float* y, int base,
                                                              int layout);
/* The order of the arguments departs from its neighbours: the matrix comes first, then alpha and
   x, then beta and y, and base and layout at the end. It works on the whole matrix from row 0 on,
   and it returns a status where the kernels above return nothing. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ng_avx512_sp_mv_i4_avx2(int rows, int unused, int b, const int* starts,
                                                              const int* columns, const double* values, double alpha,
                                                              const double* x, double beta, double* y, int base,
                                                              int layout);
/* The name carries the processor that this form was named for as well as the module it stands in.
   What counts for a caller is the ending: it is the version of this module. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ng_avx512_sp_mv_i4_avx2(int rows, int unused, int b, const int* starts,
                                                              const int* columns, const qbr_complex_float* values,
                                                              qbr_complex_float alpha, const qbr_complex_float* x,
                                                              qbr_complex_float beta, qbr_complex_float* y, int base,
                                                              int layout);
/* `unused` stands where the number of columns would be expected, behind the rows. The product does
   not need it, as the columns of the entries lead to x directly. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ng_avx512_sp_mv_i4_avx2(int rows, int unused, int b, const int* starts,
                                                              const int* columns, const qbr_complex_double* values,
                                                              qbr_complex_double alpha, const qbr_complex_double* x,
                                                              qbr_complex_double beta, qbr_complex_double* y, int base,
                                                              int layout);
/* Partial results of several threads, `stride` elements apart: y := y + their sum, and alpha * sum + beta * y */
QBR_API void QBR_CALL qbr_sparse_s_csr_mv_merge1_i4_avx2(int first, int last, int stride, int count, const float* parts,
                                                         float* y);
/* Part t of element i is parts[t * stride + i]. For stride 100 and count 3, element 7 is the sum
   of parts[7], parts[107] and parts[207], added to y[7]. `stride` is at least the length of y, or
   the parts overlap. */
QBR_API void QBR_CALL qbr_sparse_d_csr_mv_merge1_i4_avx2(int first, int last, int stride, int count,
                                                         const double* parts, double* y);
/* The rows of the merge need not be those that the threads worked on: each range takes the same
   elements from all parts. The merge can itself be divided among threads by cutting y, but not
   before all parts are finished. */
QBR_API void QBR_CALL qbr_sparse_c_csr_mv_merge1_i4_avx2(int first, int last, int stride, int count,
                                                         const qbr_complex_float* parts, qbr_complex_float* y);
/* y is part of the sum, so it can be the vector of one of the threads, whose result then need not
   be copied. It must in that case not be listed among the parts, or it counts twice. */
QBR_API void QBR_CALL qbr_sparse_z_csr_mv_merge1_i4_avx2(int first, int last, int stride, int count,
                                                         const qbr_complex_double* parts, qbr_complex_double* y);
/* Unlike merge1, this one brings in alpha and beta, which the adding kernels leave out. alpha
   comes before beta here, other than in the ng_n kernels. */
QBR_API void QBR_CALL qbr_sparse_s_csr_mv_merge_i4_avx2(int first, int last, int stride, int count, float alpha,
                                                        float beta, const float* parts, float* y);
/* With `parts` holding 1, 2 and 4 for an element, alpha = 3, beta = 2 and y = 5, the result is 3 *
   7 + 2 * 5 = 31. */
QBR_API void QBR_CALL qbr_sparse_d_csr_mv_merge_i4_avx2(int first, int last, int stride, int count, double alpha,
                                                        double beta, const double* parts, double* y);
/* alpha multiplies the finished sum once for each element, which saves a multiplication per entry
   in the products before. The parts are const and keep their contents; for the next product the
   caller has to clear them. */
QBR_API void QBR_CALL qbr_sparse_c_csr_mv_merge_i4_avx2(int first, int last, int stride, int count,
                                                        qbr_complex_float alpha, qbr_complex_float beta,
                                                        const qbr_complex_float* parts, qbr_complex_float* y);
/* A caller uses one of the two, not both in turn: merge1 changes y to y + sum, and the scaling by
   beta would then also meet the new contributions. */
QBR_API void QBR_CALL qbr_sparse_z_csr_mv_merge_i4_avx2(int first, int last, int stride, int count,
                                                        qbr_complex_double alpha, qbr_complex_double beta,
                                                        const qbr_complex_double* parts, qbr_complex_double* y);

/* ---- C := alpha * A * B + beta * C with dense B and C: by columns (f), where B comes one element early if columns
 * count from 1; by rows (c); with blocks ---- */

QBR_API int QBR_CALL qbr_sparse_s_csr_ng_n_mm_f_ker_i4_avx2(int first, int last, int columns, float alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* end, const float* b, int ldb, float* c, int ldc,
                                                            float beta, int base);
/* Element (i, j) of a matrix by columns is c[i + j * ldc]. With columns that count from 1, B comes
   one element early: then b[column + j * ldb] is right without subtracting the base for each
   entry. */
QBR_API int QBR_CALL qbr_sparse_d_csr_ng_n_mm_f_ker_i4_avx2(int first, int last, int columns, double alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* end, const double* b, int ldb, double* c,
                                                            int ldc, double beta, int base);
/* The order of the arrays is value, column, start, end: `column` stands before `start`, the other
   way round than in the products with a vector. Both are const int*, so an exchange compiles. */
QBR_API int QBR_CALL qbr_sparse_c_csr_ng_n_mm_f_ker_i4_avx2(int first, int last, int columns, qbr_complex_float alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_float* b, int ldb, qbr_complex_float* c,
                                                            int ldc, qbr_complex_float beta, int base);
/* beta comes behind C and its ldc, far from alpha. Each element of C in the rows of the range
   becomes alpha * sum + beta * C, also for rows that have no entries. */
QBR_API int QBR_CALL qbr_sparse_z_csr_ng_n_mm_f_ker_i4_avx2(int first, int last, int columns, qbr_complex_double alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* end,
                                                            const qbr_complex_double* b, int ldb, qbr_complex_double* c,
                                                            int ldc, qbr_complex_double beta, int base);
/* By rows, an entry of A multiplies a whole row of B and adds it to a row of C, so the inner loop
   runs over neighbouring elements. By columns it has to step over the columns of A's entries
   instead. This is the reason for two kernels rather than one with a layout. */
QBR_API int QBR_CALL qbr_sparse_s_csr_ng_n_mm_c_ker_i4_avx2(int first, int last, int columns, float alpha,
                                                            const float* value, const int* column, const int* start,
                                                            const int* unused, const float* b, int ldb, float* c,
                                                            int ldc, float beta, int base);
/* `end` is replaced by an argument that is not read: a row of A ends where the next one begins.
   The kernel by columns takes real ends, so a matrix with gaps between its rows fits there, but
   not here. */
QBR_API int QBR_CALL qbr_sparse_d_csr_ng_n_mm_c_ker_i4_avx2(int first, int last, int columns, double alpha,
                                                            const double* value, const int* column, const int* start,
                                                            const int* unused, const double* b, int ldb, double* c,
                                                            int ldc, double beta, int base);
/* For columns that count from 1 the early address is described for the kernel by columns. By rows,
   a shift of B by one column would have to be ldb elements, not one; `base` is there for this
   purpose. */
QBR_API int QBR_CALL qbr_sparse_c_csr_ng_n_mm_c_ker_i4_avx2(int first, int last, int columns, qbr_complex_float alpha,
                                                            const qbr_complex_float* value, const int* column,
                                                            const int* start, const int* unused,
                                                            const qbr_complex_float* b, int ldb, qbr_complex_float* c,
                                                            int ldc, qbr_complex_float beta, int base);
/* ldb and ldc count elements and not bytes, also for complex numbers. By rows, ldc is at least the
   number of columns of C; the elements between that and ldc are not part of the matrix. */
QBR_API int QBR_CALL qbr_sparse_z_csr_ng_n_mm_c_ker_i4_avx2(int first, int last, int columns, qbr_complex_double alpha,
                                                            const qbr_complex_double* value, const int* column,
                                                            const int* start, const int* unused,
                                                            const qbr_complex_double* b, int ldb, qbr_complex_double* c,
                                                            int ldc, qbr_complex_double beta, int base);
/* Two layouts in one list: `layout` is that of the blocks inside A, `dense_layout` that of the two
   dense matrices. They are independent; blocks by columns can meet dense matrices by rows. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ng_n_mm_rows_i4_avx2(int first, int last, int unused, int n, int b, int layout,
                                                           const int* starts, const int* columns, const float* values,
                                                           float alpha, int dense_layout, const float* x, int ldx,
                                                           float beta, float* y, int ldy, int base);
/* The range counts rows of blocks, so block row i gives the rows i * b to i * b + b - 1 of the
   result. In a dense matrix by columns these rows are b neighbours within each column. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ng_n_mm_rows_i4_avx2(int first, int last, int unused, int n, int b, int layout,
                                                           const int* starts, const int* columns, const double* values,
                                                           double alpha, int dense_layout, const double* x, int ldx,
                                                           double beta, double* y, int ldy, int base);
/* n is placed before b, and an unread argument before both. `starts` comes without ends, so rows
   of blocks follow each other without gaps. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ng_n_mm_rows_i4_avx2(int first, int last, int unused, int n, int b, int layout,
                                                           const int* starts, const int* columns,
                                                           const qbr_complex_float* values, qbr_complex_float alpha,
                                                           int dense_layout, const qbr_complex_float* x, int ldx,
                                                           qbr_complex_float beta, qbr_complex_float* y, int ldy,
                                                           int base);
/* ldx and ldy count elements, not blocks. For b = 3 and 4 block columns of A, a dense matrix by
   columns has at least 12 rows and therefore an ldx of 12 or more. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ng_n_mm_rows_i4_avx2(int first, int last, int unused, int n, int b, int layout,
                                                           const int* starts, const int* columns,
                                                           const qbr_complex_double* values, qbr_complex_double alpha,
                                                           int dense_layout, const qbr_complex_double* x, int ldx,
                                                           qbr_complex_double beta, qbr_complex_double* y, int ldy,
                                                           int base);

/* ---- Solves with a triangle, one row at a time. The program drives the rows, in an order in which everything that a
 * row needs is there: row order[step]. diagonal[row] is the place of its first entry from the diagonal on. ---- */

/* y[row] := (alpha * b[row] - entries * y) / diagonal */
QBR_API int QBR_CALL qbr_sparse_s_csr_ntl_sv_ker_i4_avx2(int unit, int step, float alpha, const float* value,
                                                         const int* column, const int* start, const int* order,
                                                         const int* diagonal, const float* b, float* y, int base);
/* An example: a row has the entry 2 in column 0 and 4 on its diagonal; with alpha = 1, b = 10 and
   y[0] = 1 the result is (10 - 2 * 1) / 4 = 2. With a unit diagonal the division falls away, and
   it is 8. */
QBR_API int QBR_CALL qbr_sparse_d_csr_ntl_sv_ker_i4_avx2(int unit, int step, double alpha, const double* value,
                                                         const int* column, const int* start, const int* order,
                                                         const int* diagonal, const double* b, double* y, int base);
/* The lower part of a row are its entries from `start` up to, but not including, diagonal[row].
   This needs entries in ascending order of columns, or at least those left of the diagonal before
   the others; the kernel does not compare columns. */
QBR_API int QBR_CALL qbr_sparse_c_csr_ntl_sv_ker_i4_avx2(int unit, int step, qbr_complex_float alpha,
                                                         const qbr_complex_float* value, const int* column,
                                                         const int* start, const int* order, const int* diagonal,
                                                         const qbr_complex_float* b, qbr_complex_float* y, int base);
/* One call solves one row, so the caller owns the loop and can run rows at the same time that do
   not depend on each other. A row must not begin before the y of all its columns is written: with
   entries in rows 0 and 3, row 5 has to wait for both. */
QBR_API int QBR_CALL qbr_sparse_z_csr_ntl_sv_ker_i4_avx2(int unit, int step, qbr_complex_double alpha,
                                                         const qbr_complex_double* value, const int* column,
                                                         const int* start, const int* order, const int* diagonal,
                                                         const qbr_complex_double* b, qbr_complex_double* y, int base);
/* For the upper triangle the argument is `end`, where the lower one takes `start`: the entries
   behind diagonal[row] up to the end of the row are used. Both are const int* in the same
   position, so the wrong one is not noticed by the compiler. */
QBR_API int QBR_CALL qbr_sparse_s_csr_ntu_sv_ker_i4_avx2(int unit, int step, float alpha, const float* value,
                                                         const int* column, const int* end, const int* order,
                                                         const int* diagonal, const float* b, float* y, int base);
/* The order is the reverse kind: the last row has no entries behind its diagonal and can begin.
   `order` carries it, so `step` still counts upwards from 0, and order[0] is a row that needs no
   other. */
QBR_API int QBR_CALL qbr_sparse_d_csr_ntu_sv_ker_i4_avx2(int unit, int step, double alpha, const double* value,
                                                         const int* column, const int* end, const int* order,
                                                         const int* diagonal, const double* b, double* y, int base);
/* If a row has no diagonal entry, diagonal[row] is the place of the first entry behind it. With a
   unit diagonal that may be so; without one the kernel would divide by an entry that does not
   belong there, so the diagonal has to be stored. */
QBR_API int QBR_CALL qbr_sparse_c_csr_ntu_sv_ker_i4_avx2(int unit, int step, qbr_complex_float alpha,
                                                         const qbr_complex_float* value, const int* column,
                                                         const int* end, const int* order, const int* diagonal,
                                                         const qbr_complex_float* b, qbr_complex_float* y, int base);
/* `b` and y may differ or not, but y has to be the vector that earlier steps wrote into, as the
   sums read y at the columns. The complete result is spread over many calls, and alpha must be the
   same for all of them. */
QBR_API int QBR_CALL qbr_sparse_z_csr_ntu_sv_ker_i4_avx2(int unit, int step, qbr_complex_double alpha,
                                                         const qbr_complex_double* value, const int* column,
                                                         const int* end, const int* order, const int* diagonal,
                                                         const qbr_complex_double* b, qbr_complex_double* y, int base);
/* With the diagonal alone, and with its conjugate. The real ones of the second kind do nothing. */
QBR_API int QBR_CALL qbr_sparse_s_csr_ntd_sv_ker_i4_avx2(int unit, int row, float alpha, const float* value,
                                                         const void* unused, const void* unused2, const int* diagonal,
                                                         const float* b, float* y);
/* The second argument is the row itself here and not a step: rows do not depend on each other, so
   no order is needed. The list has unread pointers in place of the columns and the bounds. */
QBR_API int QBR_CALL qbr_sparse_d_csr_ntd_sv_ker_i4_avx2(int unit, int row, double alpha, const double* value,
                                                         const void* unused, const void* unused2, const int* diagonal,
                                                         const double* b, double* y);
/* The result is alpha * b / diagonal for the row: with alpha = 2, b = 6 and a diagonal of 4 it is
   3. With a unit diagonal it is alpha * b, and the stored value stays out of it. */
QBR_API int QBR_CALL qbr_sparse_c_csr_ntd_sv_ker_i4_avx2(int unit, int row, qbr_complex_float alpha,
                                                         const qbr_complex_float* value, const void* unused,
                                                         const void* unused2, const int* diagonal,
                                                         const qbr_complex_float* b, qbr_complex_float* y);
/* No base is handed over, other than for the triangles. A caller with numbers from 1 therefore has
   to look at how it prepares `diagonal` and not search for a missing argument. */
QBR_API int QBR_CALL qbr_sparse_z_csr_ntd_sv_ker_i4_avx2(int unit, int row, qbr_complex_double alpha,
                                                         const qbr_complex_double* value, const void* unused,
                                                         const void* unused2, const int* diagonal,
                                                         const qbr_complex_double* b, qbr_complex_double* y);
/* A real number is its own conjugate, so the solve with ntd already is the one that is needed.
   This name exists so that a table over the element types has no gap; it takes no arguments and
   leaves y as it is. */
QBR_API int QBR_CALL qbr_sparse_s_csr_ctd_sv_ker_i4_avx2(void);
/* Because it is declared with no arguments, a call with those of the complex version goes through
   a pointer of another type. A caller for real numbers is better served by choosing ntd before the
   call. */
QBR_API int QBR_CALL qbr_sparse_d_csr_ctd_sv_ker_i4_avx2(void);
/* Divides by the conjugate: for alpha * b = 2 and a diagonal of 1 + i the result is 2 / (1 - i) =
   1 + i, where ntd gives 2 / (1 + i) = 1 - i. It belongs to solves with the conjugate transposed
   matrix, whose diagonal is conjugated in place. */
QBR_API int QBR_CALL qbr_sparse_c_csr_ctd_sv_ker_i4_avx2(int unit, int row, qbr_complex_float alpha,
                                                         const qbr_complex_float* value, const void* unused,
                                                         const void* unused2, const int* diagonal,
                                                         const qbr_complex_float* b, qbr_complex_float* y);
/* Transposing moves no diagonal entry, so the same `diagonal` serves both kinds. For a plain
   transposed solve, without conjugation, ntd is the right one. */
QBR_API int QBR_CALL qbr_sparse_z_csr_ctd_sv_ker_i4_avx2(int unit, int row, qbr_complex_double alpha,
                                                         const qbr_complex_double* value, const void* unused,
                                                         const void* unused2, const int* diagonal,
                                                         const qbr_complex_double* b, qbr_complex_double* y);

/* What is prepared for solves with blocks */
typedef struct qbr_solve_record_s qbr_solve_record_s;
/* Filled once for a matrix and then read by the solves with blocks, which take it as const. The
   fields are found by their offset, so the order and the number of the pointers are part of the
   contract between the side that fills the record and the kernels: with pointers of 8 bytes,
   `reciprocals` lies at 72 and the record has 112 bytes. */
struct qbr_solve_record_s {
  /* Keeps the place of nine pointers that the kernels here do not look at. Removing or shortening
     it would move every field behind it. */
  const void* unread[9];
  /* Lets a solve with a triangle inside a block multiply where it would divide, which is faster
     and can be done for several numbers at once. They describe the values at the time of
     preparation: after a change to the diagonal they have to be made anew. */
  const float* reciprocals; /* of the diagonal elements */
  /* LAPACK's form is one square for both factors: the upper one with its diagonal, and below it
     the lower one, whose diagonal of ones is not stored. The block {4, 3; 8, 7} by rows becomes,
     after exchanging its rows, 8 and 7 in the first row, 0.5 and -0.5 in the second. */
  const float* factors;     /* of the diagonal blocks, as LAPACK leaves them */
  /* In LAPACK's counting, which starts from 1, pivot k says which row was exchanged with row k in
     step k. They are exchanges to be made one after the other, not a finished permutation: {2, 2}
     exchanges the two rows of a 2 by 2 block in the first step and does nothing in the second. */
  const int* pivots;        /* of these factors */
  /* Not read, but it separates `pivots` from `product` and so has to stay. */
  const void* unused;
  /* Code generated for one size of block. A record therefore belongs to one size; using it with
     another b would run a product of the wrong shape over the arrays. */
  const void* product; /* made for the blocks' size: qbr_blas_avx2_qbr_jit_create_sgemm */
};
typedef struct qbr_solve_record_d qbr_solve_record_d;
/* The same layout as for float, as pointers have one size whatever they point to. The separate
   type lets the compiler reject a record of the wrong precision, whose numbers would otherwise be
   misread. */
struct qbr_solve_record_d {
  /* Holds the place of fields that the kernels here leave alone; the offsets of those behind it
     depend on these nine pointers. */
  const void* unread[9];
  /* One reciprocal for each diagonal element of the matrix and not for each block: a row of blocks
     of order b has b of them. */
  const double* reciprocals; /* of the diagonal elements */
  /* Needed where the diagonal blocks count as whole blocks. A solve then goes through three steps:
     exchange the rows of the right side by the pivots, solve with the unit lower factor, solve
     with the upper one. */
  const double* factors;     /* of the diagonal blocks, as LAPACK leaves them */
  /* Belongs to `factors` and is of no use without it: the factors are those of the block with its
     rows exchanged, and a right side that is not exchanged in the same way gives another solution. */
  const int* pivots;         /* of these factors */
  const void* unused;
  /* Takes a product made for double; the record for float names the float routine. The pointer is
     void, so a mix-up of the two would not be seen by the compiler. */
  const void* product; /* made for the blocks' size: qbr_blas_avx2_qbr_jit_create_dgemm */
};
typedef struct qbr_solve_record_c qbr_solve_record_c;
/* For complex numbers the fields in front of `product` have the same meaning as in the real
   records, and the same offsets. */
struct qbr_solve_record_c {
  const void* unread[9];
  /* The reciprocal of a complex number is again one complex number: that of 1 + i is 0.5 - 0.5i.
     For a solve with conjugated values the conjugate of this one is right, so no second array is
     needed. */
  const qbr_complex_float* reciprocals; /* of the diagonal elements */
  /* The factors carry both triangles of each diagonal block, so the solve with the transposed
     block uses them as well, in the other order: first the upper factor transposed, then the lower
     one, and the exchanges last. */
  const qbr_complex_float* factors;     /* of the diagonal blocks, as LAPACK leaves them */
  /* For the transposed solve the exchanges are undone from the last to the first, as they were
     made in the opposite order. */
  const int* pivots;                    /* of these factors */
  const void* unused;
  /* Sits behind an unread pointer, as in the real records. Keeping the field here lets the four
     records share one shape. */
  const void* product;
};
typedef struct qbr_solve_record_z qbr_solve_record_z;
/* The fourth of the same shape. A new field can go behind `product` without moving the others;
   anywhere else it has to be added in all four and in the code that fills them. */
struct qbr_solve_record_z {
  const void* unread[9];
  /* Where the diagonal is understood as ones, these are not needed; a solve that is told so must
     not use them, as the stored diagonal may hold other numbers. */
  const qbr_complex_double* reciprocals; /* of the diagonal elements */
  /* Elements of the blocks lie by columns here, as LAPACK works, whatever the layout of the blocks
     in the matrix itself. */
  const qbr_complex_double* factors;     /* of the diagonal blocks, as LAPACK leaves them */
  /* Plain ints, as for the other element types: pivots count rows within a block, from 1 to its
     order. */
  const int* pivots;                     /* of these factors */
  const void* unused;
  /* Like its counterparts the last field, so the size of the record ends here. */
  const void* product;
};
/* The same for a row of blocks, number order[place]. `diagonals` count from 0, whatever the base. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ntl_sv_ker_i4_avx2(int unit, int place, int b, int layout, float alpha,
                                                         const float* values, const int* columns, const int* bounds,
                                                         const int* order, const int* diagonals, const float* x,
                                                         float* y, int base, const qbr_solve_record_s* prepared,
                                                         int type, int turned);
/* y at the block row becomes alpha * x less the products of the blocks with the finished parts of
   y, and is then solved with the triangle in the diagonal block. For b = 1 this is the same as the
   solve for a row of csr. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ntl_sv_ker_i4_avx2(int unit, int place, int b, int layout, double alpha,
                                                         const double* values, const int* columns, const int* bounds,
                                                         const int* order, const int* diagonals, const double* x,
                                                         double* y, int base, const qbr_solve_record_d* prepared,
                                                         int type, int turned);
/* Places in `bounds` and block columns carry the base, those in `diagonals` do not. With base 1, a
   row of blocks that begins with place 5 in `bounds` and has its diagonal block as the third one
   has 5 - 1 + 2 = 6 in `diagonals`. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ntl_sv_ker_i4_avx2(int unit, int place, int b, int layout,
                                                         qbr_complex_float alpha, const qbr_complex_float* values,
                                                         const int* columns, const int* bounds, const int* order,
                                                         const int* diagonals, const qbr_complex_float* x,
                                                         qbr_complex_float* y, int base,
                                                         const qbr_solve_record_c* prepared, int type, int turned);
/* Two orders meet here: that of the rows, which `order` gives, and that of the elements inside the
   diagonal block, which depend on each other from the top down in a lower triangle. Just the first
   one is in the hands of the caller. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ntl_sv_ker_i4_avx2(int unit, int place, int b, int layout,
                                                         qbr_complex_double alpha, const qbr_complex_double* values,
                                                         const int* columns, const int* bounds, const int* order,
                                                         const int* diagonals, const qbr_complex_double* x,
                                                         qbr_complex_double* y, int base,
                                                         const qbr_solve_record_z* prepared, int type, int turned);
/* For the upper triangle the rows come in an order that starts from the bottom, and inside the
   diagonal block the last element is found first, as it depends on none of the others in its
   block. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ntu_sv_ker_i4_avx2(int unit, int place, int b, int layout, float alpha,
                                                         const float* values, const int* columns, const int* bounds,
                                                         const int* order, const int* diagonals, const float* x,
                                                         float* y, int base, const qbr_solve_record_s* prepared,
                                                         int type, int turned);
/* The list is the same as for the lower triangle, including the neutral name `bounds`, so a caller
   can choose between the two by a pointer. Order, bounds and prepared data still have to be those
   of the triangle that is solved. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ntu_sv_ker_i4_avx2(int unit, int place, int b, int layout, double alpha,
                                                         const double* values, const int* columns, const int* bounds,
                                                         const int* order, const int* diagonals, const double* x,
                                                         double* y, int base, const qbr_solve_record_d* prepared,
                                                         int type, int turned);
/* `layout` describes the blocks in `values`. What is taken from `prepared` has its own form and
   does not follow the layout. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ntu_sv_ker_i4_avx2(int unit, int place, int b, int layout,
                                                         qbr_complex_float alpha, const qbr_complex_float* values,
                                                         const int* columns, const int* bounds, const int* order,
                                                         const int* diagonals, const qbr_complex_float* x,
                                                         qbr_complex_float* y, int base,
                                                         const qbr_solve_record_c* prepared, int type, int turned);
/* Different calls write different block rows of y, and read those that their columns name. Rows
   that do not need each other can be solved at the same time with one record, as it is const. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ntu_sv_ker_i4_avx2(int unit, int place, int b, int layout,
                                                         qbr_complex_double alpha, const qbr_complex_double* values,
                                                         const int* columns, const int* bounds, const int* order,
                                                         const int* diagonals, const qbr_complex_double* x,
                                                         qbr_complex_double* y, int base,
                                                         const qbr_solve_record_z* prepared, int type, int turned);
/* With diagonal block i alone, for one vector (`trans` is a letter, N or T) and for several, whose layout is
 * QBR_SPARSE_BY_ROWS or QBR_SPARSE_BY_COLUMNS */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ntd_sv_ker_i4_avx2(int trans, int i, int b, float alpha, int unused,
                                                         const float* x, float* y, const qbr_solve_record_s* prepared);
/* No values, columns or bounds are in the list: the diagonal block is known through `prepared`
   alone, so the record has to be there and filled, also when nothing else of the solve was
   prepared. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ntd_sv_ker_i4_avx2(int trans, int i, int b, double alpha, int unused,
                                                         const double* x, double* y,
                                                         const qbr_solve_record_d* prepared);
/* `trans` is a character code in an int and not one of the operation codes of qbr/sparse.h. A
   caller that has such a code must translate it to the letter first. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ntd_sv_ker_i4_avx2(int trans, int i, int b, qbr_complex_float alpha, int unused,
                                                         const qbr_complex_float* x, qbr_complex_float* y,
                                                         const qbr_solve_record_c* prepared);
/* Block i concerns the elements i * b to i * b + b - 1 of x and y: for i = 2 and b = 4 these are 8
   to 11. Blocks are independent of each other, so i may run in any order or in several threads. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ntd_sv_ker_i4_avx2(int trans, int i, int b, qbr_complex_double alpha, int unused,
                                                         const qbr_complex_double* x, qbr_complex_double* y,
                                                         const qbr_solve_record_z* prepared);
/* The order of the arguments changes against the one for a single vector: i, then `rows`, then b,
   and no letter for the transposition. The list has no leading dimensions; the shape of x and y
   follows from the sizes given. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ntd_sm_ker_i4_avx2(int i, int rows, int b, int layout, int vectors, float alpha,
                                                         const float* x, float* y, const qbr_solve_record_s* prepared);
/* By rows, the vectors lie side by side, and the elements of one block form a rectangle without
   gaps. By columns, the b elements of one vector are neighbours and the next vector begins a
   column further on. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ntd_sm_ker_i4_avx2(int i, int rows, int b, int layout, int vectors, double alpha,
                                                         const double* x, double* y,
                                                         const qbr_solve_record_d* prepared);
/* The layout here takes QBR_SPARSE_BY_ROWS or QBR_SPARSE_BY_COLUMNS, while other kernels in this
   header take 0 for rows and something else for columns. A value that is right for the one is not
   to be passed on to the other without a look. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ntd_sm_ker_i4_avx2(int i, int rows, int b, int layout, int vectors,
                                                         qbr_complex_float alpha, const qbr_complex_float* x,
                                                         qbr_complex_float* y, const qbr_solve_record_c* prepared);
/* Several right sides share the factors and pivots of the block, so these are found once and used
   `vectors` times. The result for each vector is the same as from the kernel for one. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ntd_sm_ker_i4_avx2(int i, int rows, int b, int layout, int vectors,
                                                         qbr_complex_double alpha, const qbr_complex_double* x,
                                                         qbr_complex_double* y, const qbr_solve_record_z* prepared);
/* A whole solve with blocks, without anything prepared. `half` is a letter: L, U or D. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_nt_sv_noopt_i4_avx2(int rows, int b, int layout, float alpha, const float* values,
                                                          const int* columns, const int* starts, const int* ends,
                                                          const float* x, float* y, int diag, int base, int half);
/* For callers without hints and optimize: it needs neither an order nor places of the diagonal nor
   a record, and goes through all rows itself. What the prepared kernels look up has to be found
   here in each call, so it suits a single solve and not many. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_nt_sv_noopt_i4_avx2(int rows, int b, int layout, double alpha,
                                                          const double* values, const int* columns, const int* starts,
                                                          const int* ends, const double* x, double* y, int diag,
                                                          int base, int half);
/* `half` is L, U or D as a character and not the fill code; D solves with the diagonal alone. It
   is the last argument, behind `diag` and `base`, which are codes. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_nt_sv_noopt_i4_avx2(int rows, int b, int layout, qbr_complex_float alpha,
                                                          const qbr_complex_float* values, const int* columns,
                                                          const int* starts, const int* ends,
                                                          const qbr_complex_float* x, qbr_complex_float* y, int diag,
                                                          int base, int half);
/* With `starts` and `ends` both there, rows of blocks may have gaps between them, which the
   prepared solves with a single array of bounds take care of by their diagonal places. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_nt_sv_noopt_i4_avx2(int rows, int b, int layout, qbr_complex_double alpha,
                                                          const qbr_complex_double* values, const int* columns,
                                                          const int* starts, const int* ends,
                                                          const qbr_complex_double* x, qbr_complex_double* y, int diag,
                                                          int base, int half);

/* ---- Smoothers: steps towards the solution of A * x = b ---- */

/* A step of symmetric Gauss-Seidel, which starts from alpha * x, with the triangle `fill` of a symmetric matrix of n
 * rows; the second one also gives y := A * x */
QBR_API int QBR_CALL qbr_sparse_s_csr__g_n_symgs_def_i4_avx2(int n, int base, const float* value, const int* start,
                                                             const int* end, const int* column, float alpha,
                                                             const float* b, float* x, int unused, int fill);
/* A worked step: A has the rows {2, 1} and {1, 2}, b = {3, 3}, x starts from 0. Forward: x0 = 3 /
   2 = 1.5 and x1 = (3 - 1.5) / 2 = 0.75. Backward: x1 stays 0.75, and x0 = (3 - 0.75) / 2 = 1.125.
   The solution is {1, 1}. */
QBR_API int QBR_CALL qbr_sparse_d_csr__g_n_symgs_def_i4_avx2(int n, int base, const double* value, const int* start,
                                                             const int* end, const int* column, double alpha,
                                                             const double* b, double* x, int unused, int fill);
/* x is both start and result, so it has to be filled before the call; alpha = 0 starts from zero.
   The order of the rows matters: each uses what the rows before it have just found, and so rows
   cannot simply be divided among threads. */
QBR_API int QBR_CALL qbr_sparse_c_csr__g_n_symgs_def_i4_avx2(int n, int base, const qbr_complex_float* value,
                                                             const int* start, const int* end, const int* column,
                                                             qbr_complex_float alpha, const qbr_complex_float* b,
                                                             qbr_complex_float* x, int unused, int fill);
/* One triangle is stored, but a row needs its neighbours on both sides. The missing half follows
   from the symmetry: the entry (j, i) of the other triangle is the stored (i, j). The diagonal has
   to be there and different from 0, as each row is divided by it. */
QBR_API int QBR_CALL qbr_sparse_z_csr__g_n_symgs_def_i4_avx2(int n, int base, const qbr_complex_double* value,
                                                             const int* start, const int* end, const int* column,
                                                             qbr_complex_double alpha, const qbr_complex_double* b,
                                                             qbr_complex_double* x, int unused, int fill);
/* y is the product with the finished x. For the step worked out above with x = {1.125, 0.75} it is
   {2 * 1.125 + 0.75, 1.125 + 2 * 0.75} = {3, 2.625}; the first element equals b, as row 0 was the
   last to be solved. */
QBR_API int QBR_CALL qbr_sparse_s_csr__g_n_symgs_mv_def_i4_avx2(int n, int base, const float* value, const int* start,
                                                                const int* end, const int* column, float alpha,
                                                                const float* b, float* x, float* y, int unused,
                                                                int fill);
/* What the backward sweep has summed up for a row can serve for the product, too, so this costs
   less than a step followed by a product of its own. A program that checks the residual b - y
   after each step gains by it. */
QBR_API int QBR_CALL qbr_sparse_d_csr__g_n_symgs_mv_def_i4_avx2(int n, int base, const double* value, const int* start,
                                                                const int* end, const int* column, double alpha,
                                                                const double* b, double* x, double* y, int unused,
                                                                int fill);
/* y stands behind x and is pure output, so its old contents do not count. x, y and b have n
   elements each and must not overlap, since x changes while b is still read. */
QBR_API int QBR_CALL qbr_sparse_c_csr__g_n_symgs_mv_def_i4_avx2(int n, int base, const qbr_complex_float* value,
                                                                const int* start, const int* end, const int* column,
                                                                qbr_complex_float alpha, const qbr_complex_float* b,
                                                                qbr_complex_float* x, qbr_complex_float* y, int unused,
                                                                int fill);
/* `fill` is the last argument, behind one that is not read. It has to name the triangle that is
   really stored; entries outside it are not what the symmetric matrix is built from. */
QBR_API int QBR_CALL qbr_sparse_z_csr__g_n_symgs_mv_def_i4_avx2(int n, int base, const qbr_complex_double* value,
                                                                const int* start, const int* end, const int* column,
                                                                qbr_complex_double alpha, const qbr_complex_double* b,
                                                                qbr_complex_double* x, qbr_complex_double* y,
                                                                int unused, int fill);
/* Gauss-Seidel over rows whose diagonal stands apart: once forward, once backward, each row with what its neighbours
 * hold at that moment. All arrays begin with row `first`, and columns count from there: they may name neighbours before
 * it and behind the last row. The second one has short rows: `near` entries with offsets from the row itself, then
 * `far` ones with offsets from the end. */
QBR_API int QBR_CALL qbr_sparse_s_csr_lu_smoother_def_ker_i4_avx2(int first, int last, int unused,
                                                                  const float* diagonal, const float* value,
                                                                  const int* start, const int* column, float* y,
                                                                  const float* b);
/* Columns count from row `first`, so they may be negative: with first = 100, the column -1 means
   row 99, and y[-1] has to be a valid element. The caller places y in a longer vector that also
   holds the neighbours on both sides. */
QBR_API int QBR_CALL qbr_sparse_d_csr_lu_smoother_def_ker_i4_avx2(int first, int last, int unused,
                                                                  const double* diagonal, const double* value,
                                                                  const int* start, const int* column, double* y,
                                                                  const double* b);
/* The diagonal has an array of its own, and the rows in `value` hold the rest. A row that also
   contained its diagonal entry there would count it once more as a neighbour. */
QBR_API int QBR_CALL qbr_sparse_c_csr_lu_smoother_def_ker_i4_avx2(int first, int last, int unused,
                                                                  const qbr_complex_float* diagonal,
                                                                  const qbr_complex_float* value, const int* start,
                                                                  const int* column, qbr_complex_float* y,
                                                                  const qbr_complex_float* b);
/* The neighbours outside the range are read and not written. If other threads work on them at the
   same time, which values are met depends on timing; the sweep still moves towards the solution,
   but results are then not the same from run to run. */
QBR_API int QBR_CALL qbr_sparse_z_csr_lu_smoother_def_ker_i4_avx2(int first, int last, int unused,
                                                                  const qbr_complex_double* diagonal,
                                                                  const qbr_complex_double* value, const int* start,
                                                                  const int* column, qbr_complex_double* y,
                                                                  const qbr_complex_double* b);
/* Counts of one byte and offsets of two take less memory than ints: up to 255 entries of each kind
   in a row, and offsets from -32768 to 32767. Matrices with longer rows or farther neighbours need
   the version above. */
QBR_API int QBR_CALL qbr_sparse_s_csr_lu_smoother_opt_ker_i4_avx2(int n, int unused, const unsigned char* near,
                                                                  const unsigned char* far, const short* offset,
                                                                  const float* value, const float* diagonal, float* y,
                                                                  const float* b);
/* There is no array of starts: the place of a row follows from the counts before it. Forward the
   place grows by near + far of each row, backward it shrinks by the same, so the two sweeps have
   to go through the rows in order and without skipping one. */
QBR_API int QBR_CALL qbr_sparse_d_csr_lu_smoother_opt_ker_i4_avx2(int n, int unused, const unsigned char* near,
                                                                  const unsigned char* far, const short* offset,
                                                                  const double* value, const double* diagonal,
                                                                  double* y, const double* b);
/* In each row the near entries come first, then the far ones, in `offset` as in `value`. Near
   offsets are added to the row: row 5 with offset -2 reads y[3]. Far ones start from the end, so
   neighbours behind the last row stay within reach of a short, however long the range is. */
QBR_API int QBR_CALL qbr_sparse_c_csr_lu_smoother_opt_ker_i4_avx2(int n, int unused, const unsigned char* near,
                                                                  const unsigned char* far, const short* offset,
                                                                  const qbr_complex_float* value,
                                                                  const qbr_complex_float* diagonal,
                                                                  qbr_complex_float* y, const qbr_complex_float* b);
/* The arrays are in another order than in the version above: value before diagonal, and the rows
   are given by n alone. Both are pointers to the same type and can be exchanged unnoticed. */
QBR_API int QBR_CALL qbr_sparse_z_csr_lu_smoother_opt_ker_i4_avx2(int n, int unused, const unsigned char* near,
                                                                  const unsigned char* far, const short* offset,
                                                                  const qbr_complex_double* value,
                                                                  const qbr_complex_double* diagonal,
                                                                  qbr_complex_double* y, const qbr_complex_double* b);
/* The two sweeps for blocks, with the inverses D of the diagonal blocks given:
 *
 *   lower   r_i := r_i - sum(A_ij * y_j, j < i),  y_i := D_i * r_i
 *   upper   y_i := y_i - D_i * sum(A_ij * y_j, j > i),  x_i := x_i + y_i
 *
 * The lower one also sets y_0 := D_0 * r_0 in every call, whatever its rows. `width` is the number of block columns. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ng_lu_smoother_lower_solve_def_i4_avx2(int first, int last, const float* d, int b,
                                                                             int unused, const float* values,
                                                                             const int* starts, const int* columns,
                                                                             float* r, float* y);
/* An example with b = 1, A_10 = 1, D = 0.5 and r = {3, 3}: y_0 = 1.5, r_1 = 3 - 1 * 1.5 = 1.5 and
   y_1 = 0.75. r is changed on the way, so a caller that still needs the right side keeps a copy. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ng_lu_smoother_lower_solve_def_i4_avx2(int first, int last, const double* d,
                                                                             int b, int unused, const double* values,
                                                                             const int* starts, const int* columns,
                                                                             double* r, double* y);
/* As y_0 is set in every call, also one for the rows 5 to 8 reads D_0 and r_0. They have to be
   valid, and r_0 final, whatever the range; d, r and y therefore begin with block 0 and are not
   advanced to `first`. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ng_lu_smoother_lower_solve_def_i4_avx2(
    int first, int last, const qbr_complex_float* d, int b, int unused, const qbr_complex_float* values,
    const int* starts, const int* columns, qbr_complex_float* r, qbr_complex_float* y);
/* A row uses the y of rows above it, so these have to be finished: ranges follow each other from
   the top down. Blocks right of the diagonal may stand in the same arrays; they belong to the
   upper sweep. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ng_lu_smoother_lower_solve_def_i4_avx2(
    int first, int last, const qbr_complex_double* d, int b, int unused, const qbr_complex_double* values,
    const int* starts, const int* columns, qbr_complex_double* r, qbr_complex_double* y);
/* Continues from the y that the lower sweep left. With the numbers 1.5 and 0.75 from the example
   there, and A_01 = 1: y_1 stays 0.75, y_0 = 1.5 - 0.5 * 0.75 = 1.125, and both are added to x.
   Rows go from the bottom up, as each needs those below it. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ng_lu_smoother_upper_solve_def_i4_avx2(int first, int last, int width,
                                                                             const float* d, int b, int unused,
                                                                             const float* values, const int* starts,
                                                                             const int* columns, float* y, float* x);
/* x collects the corrections: it is added to and not set, so it holds the approximation that the
   residual r was computed from. Calling this sweep twice for one residual would add the correction
   twice. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ng_lu_smoother_upper_solve_def_i4_avx2(int first, int last, int width,
                                                                             const double* d, int b, int unused,
                                                                             const double* values, const int* starts,
                                                                             const int* columns, double* y, double* x);
/* y is changed, as well as x, and r is no longer needed. `width`, which the lower sweep has no
   argument for, bounds the block columns; they can be more than the rows of the range. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ng_lu_smoother_upper_solve_def_i4_avx2(
    int first, int last, int width, const qbr_complex_float* d, int b, int unused, const qbr_complex_float* values,
    const int* starts, const int* columns, qbr_complex_float* y, qbr_complex_float* x);
/* D is the inverse of each diagonal block, already computed, so the sweep multiplies and solves
   nothing. Both sweeps must get the same D, since the second undoes nothing of what the first has
   multiplied. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ng_lu_smoother_upper_solve_def_i4_avx2(
    int first, int last, int width, const qbr_complex_double* d, int b, int unused, const qbr_complex_double* values,
    const int* starts, const int* columns, qbr_complex_double* y, qbr_complex_double* x);
/* The same with packed blocks and a count for each row. The lower sweep of complex ones leaves D, and y_0, to the
 * caller. `work` has 2 * b elements, for complex ones b; the first b are zero before and after. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ng_fused_lower_solve_i4_avx2(int first, int last, const float* d, int b,
                                                                   int unused, int base, const float* values,
                                                                   const int* counts, const int* columns, float* r,
                                                                   float* y, const qbr_solve_record_s* prepared);
/* `counts` gives the number of blocks of each row in place of places, so a row is found by adding
   up the counts before it. For counts {2, 0, 3} the third row begins behind 2 blocks. The sweep
   itself is the one described above. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ng_fused_lower_solve_i4_avx2(int first, int last, const double* d, int b,
                                                                   int unused, int base, const double* values,
                                                                   const int* counts, const int* columns, double* r,
                                                                   double* y, const qbr_solve_record_d* prepared);
/* Not the same contract as for real numbers: the vector written is y and the one read is the const
   x, in that order, and the inverses are not used. After the call the caller has to multiply with
   D, row by row in the order of the sweep if later rows depend on it. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ng_fused_lower_solve_i4_avx2(int first, int last, const qbr_complex_float* unused,
                                                                   int b, int unused2, int base,
                                                                   const qbr_complex_float* values, const int* counts,
                                                                   const int* columns, qbr_complex_float* y,
                                                                   const qbr_complex_float* x);
/* No record of prepared data is taken, and the two unread arguments still have to be passed. y_0,
   which the real version sets in each call, is likewise the caller's business here. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ng_fused_lower_solve_i4_avx2(int first, int last,
                                                                   const qbr_complex_double* unused, int b, int unused2,
                                                                   int base, const qbr_complex_double* values,
                                                                   const int* counts, const int* columns,
                                                                   qbr_complex_double* y, const qbr_complex_double* x);
/* `work` is scratch room of the caller, 2 * b elements here. The first b are zero on entry and on
   return, so one array can serve a whole series of calls and has to be cleared once. Threads need
   one each. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ng_fused_upper_solve_i4_avx2(int first, int last, const float* d, int b,
                                                                   int unused, int base, const float* values,
                                                                   const int* counts, const int* columns, float* y,
                                                                   float* x, float* work,
                                                                   const qbr_solve_record_s* prepared);
/* In this list y comes before x, and both are changed: y as in the upper sweep above, x by adding
   it. Ranges go from the bottom up, after the lower sweep has finished the rows that are read. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ng_fused_upper_solve_i4_avx2(int first, int last, const double* d, int b,
                                                                   int unused, int base, const double* values,
                                                                   const int* counts, const int* columns, double* y,
                                                                   double* x, double* work,
                                                                   const qbr_solve_record_d* prepared);
/* For complex numbers the list has x before y, the reverse of the real one; both are pointers to
   the same type, so the compiler does not help. `work` has b elements here and no record follows
   it. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ng_fused_upper_solve_i4_avx2(int first, int last, const qbr_complex_float* d,
                                                                   int b, int unused, int base,
                                                                   const qbr_complex_float* values, const int* counts,
                                                                   const int* columns, qbr_complex_float* x,
                                                                   qbr_complex_float* y, qbr_complex_float* work);
/* D is read in this sweep, while the lower one for complex numbers does not use it. `base` applies
   to the block columns; `counts` are numbers of blocks and have no base. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ng_fused_upper_solve_i4_avx2(int first, int last, const qbr_complex_double* d,
                                                                   int b, int unused, int base,
                                                                   const qbr_complex_double* values, const int* counts,
                                                                   const int* columns, qbr_complex_double* x,
                                                                   qbr_complex_double* y, qbr_complex_double* work);
/* y := y + z - D * x */
QBR_API int QBR_CALL qbr_sparse_s_block_diag_mv_ker_i4_avx2(int first, int last, int b, const float* d, const float* x,
                                                            const float* z, float* y);
/* With b = 1, D = 2, x = 3, z = 10 and y = 1 the result is 1 + 10 - 6 = 5. This renews a residual
   without going through the whole matrix: when the off-diagonal sums are in y and z, the diagonal
   part is what is missing. */
QBR_API int QBR_CALL qbr_sparse_d_block_diag_mv_ker_i4_avx2(int first, int last, int b, const double* d,
                                                            const double* x, const double* z, double* y);
/* `d` holds one block for each row, b * b elements, without columns or starts, as a diagonal block
   has its own row as its column. The range counts rows of blocks. */
QBR_API int QBR_CALL qbr_sparse_c_block_diag_mv_ker_i4_avx2(int first, int last, int b, const qbr_complex_float* d,
                                                            const qbr_complex_float* x, const qbr_complex_float* z,
                                                            qbr_complex_float* y);
/* y appears on both sides, so its old contents matter; x and z are const. Ranges that do not
   overlap can be worked on at the same time. */
QBR_API int QBR_CALL qbr_sparse_z_block_diag_mv_ker_i4_avx2(int first, int last, int b, const qbr_complex_double* d,
                                                            const qbr_complex_double* x, const qbr_complex_double* z,
                                                            qbr_complex_double* y);

/* ---- Rows in slices, as optimize keeps them: the entries of `height` consecutive rows side by side, one of each row
 * in a slot. A row with fewer entries than its slice has slots is filled up with zeros whose column lies inside x. The
 * last slice has `short_rows` rows if that is above 0. ---- */

/* y := alpha * A * x + beta * y for slices of any height, 8 and 4 */
QBR_API void QBR_CALL qbr_sparse_s_xESB_SpMV_i4_avx2(int height, int first, int last, int short_rows, int unused,
                                                     const float* value, const int* column, const int* start,
                                                     const int* end, const float* x, float* y, int unused2, float alpha,
                                                     float beta);
/* Eight rows form a slice. If they have 2, 1, 3, 0, 3, 3, 2 and 1 entries, the slice has 3 slots
   and so 24 values, 9 of them zeros that fill up. Rows of similar length next to each other waste
   less. */
QBR_API void QBR_CALL qbr_sparse_s_xESB_SpMV_8_i4_avx2(int first, int last, int short_rows, int unused,
                                                       const float* value, const int* column, const int* start,
                                                       const int* end, const float* x, float* y, int unused2,
                                                       float alpha, float beta);
/* With height 4, ten rows make three slices, the last one with 2 rows and short_rows = 2. For
   eight rows there are two full slices, and short_rows is 0. y then ends with the last real row;
   nothing may be written behind it. */
QBR_API void QBR_CALL qbr_sparse_s_xESB_SpMV_4_i4_avx2(int first, int last, int short_rows, int unused,
                                                       const float* value, const int* column, const int* start,
                                                       const int* end, const float* x, float* y, int unused2,
                                                       float alpha, float beta);
/* The height as an argument comes first and shifts the others by one against the versions with 8
   and 4. Those can use a fixed number of registers for a slice, while this one has to loop over
   the height. */
QBR_API void QBR_CALL qbr_sparse_d_xESB_SpMV_i4_avx2(int height, int first, int last, int short_rows, int unused,
                                                     const double* value, const int* column, const int* start,
                                                     const int* end, const double* x, double* y, int unused2,
                                                     double alpha, double beta);
/* One slot is loaded at once, and so are the eight elements of x that its columns name. This is
   why a filling zero needs a valid column: x is read there although the product does not count. */
QBR_API void QBR_CALL qbr_sparse_d_xESB_SpMV_8_i4_avx2(int first, int last, int short_rows, int unused,
                                                       const double* value, const int* column, const int* start,
                                                       const int* end, const double* x, double* y, int unused2,
                                                       double alpha, double beta);
/* `start` and `end` belong to slices and not to rows; which row a value belongs to follows from
   its position in the slot. `first` and `last` count slices, too. */
QBR_API void QBR_CALL qbr_sparse_d_xESB_SpMV_4_i4_avx2(int first, int last, int short_rows, int unused,
                                                       const double* value, const int* column, const int* start,
                                                       const int* end, const double* x, double* y, int unused2,
                                                       double alpha, double beta);
/* Rows lie across the values: neighbours in memory belong to different rows, and the next entry of
   the same row is one height further on. For height 4, the entries of row 1 are at 1, 5, 9 and so
   on from the start of its slice. */
QBR_API void QBR_CALL qbr_sparse_c_xESB_SpMV_i4_avx2(int height, int first, int last, int short_rows, int unused,
                                                     const qbr_complex_float* value, const int* column,
                                                     const int* start, const int* end, const qbr_complex_float* x,
                                                     qbr_complex_float* y, int unused2, qbr_complex_float alpha,
                                                     qbr_complex_float beta);
/* alpha comes before beta and both after y, at the very end of the list, behind an argument that
   is not read. In the csr kernels they stand in front of the vectors. */
QBR_API void QBR_CALL qbr_sparse_c_xESB_SpMV_8_i4_avx2(int first, int last, int short_rows, int unused,
                                                       const qbr_complex_float* value, const int* column,
                                                       const int* start, const int* end, const qbr_complex_float* x,
                                                       qbr_complex_float* y, int unused2, qbr_complex_float alpha,
                                                       qbr_complex_float beta);
/* A value is a complex number as a whole; real and imaginary parts are not kept in separate slots.
   A slot of height 4 therefore has eight floats, one register of 256 bits. */
QBR_API void QBR_CALL qbr_sparse_c_xESB_SpMV_4_i4_avx2(int first, int last, int short_rows, int unused,
                                                       const qbr_complex_float* value, const int* column,
                                                       const int* start, const int* end, const qbr_complex_float* x,
                                                       qbr_complex_float* y, int unused2, qbr_complex_float alpha,
                                                       qbr_complex_float beta);
/* No argument gives the number of rows. It follows from the slices: height times the number of
   slices, with short_rows in place of the height for the last one if it is above 0. */
QBR_API void QBR_CALL qbr_sparse_z_xESB_SpMV_i4_avx2(int height, int first, int last, int short_rows, int unused,
                                                     const qbr_complex_double* value, const int* column,
                                                     const int* start, const int* end, const qbr_complex_double* x,
                                                     qbr_complex_double* y, int unused2, qbr_complex_double alpha,
                                                     qbr_complex_double beta);
/* The height is fixed in the data when they are arranged. Calling the version for another height
   reads the same arrays as other rows, without leaving them at once, so the mistake shows in the
   numbers and not in a crash. */
QBR_API void QBR_CALL qbr_sparse_z_xESB_SpMV_8_i4_avx2(int first, int last, int short_rows, int unused,
                                                       const qbr_complex_double* value, const int* column,
                                                       const int* start, const int* end, const qbr_complex_double* x,
                                                       qbr_complex_double* y, int unused2, qbr_complex_double alpha,
                                                       qbr_complex_double beta);
/* Different slices write different rows of y, so a range of slices is a natural share for a
   thread. `short_rows` concerns the last slice and must not be given for a range that ends before
   it. */
QBR_API void QBR_CALL qbr_sparse_z_xESB_SpMV_4_i4_avx2(int first, int last, int short_rows, int unused,
                                                       const qbr_complex_double* value, const int* column,
                                                       const int* start, const int* end, const qbr_complex_double* x,
                                                       qbr_complex_double* y, int unused2, qbr_complex_double alpha,
                                                       qbr_complex_double beta);
/* The same with *dot := x . y */
QBR_API void QBR_CALL qbr_sparse_s_ESB_SpDOTMV_i4_avx2(int height, int first, int last, int short_rows, int unused,
                                                       const float* value, const int* column, const int* start,
                                                       const int* end, const float* x, float* y, float* dot,
                                                       int unused2, float alpha, float beta);
/* `dot` is set to the inner product and stands between y and an unread argument. With several
   ranges each call needs its own place, and the parts are added afterwards. */
QBR_API void QBR_CALL qbr_sparse_s_ESB_SpDOTMV_8_i4_avx2(int first, int last, int short_rows, int unused,
                                                         const float* value, const int* column, const int* start,
                                                         const int* end, const float* x, float* y, float* dot,
                                                         int unused2, float alpha, float beta);
/* Rows that are missing in a short last slice must not take part in the inner product: there is
   neither an x nor a y for them, so `short_rows` matters here for reading as well as for writing. */
QBR_API void QBR_CALL qbr_sparse_s_ESB_SpDOTMV_4_i4_avx2(int first, int last, int short_rows, int unused,
                                                         const float* value, const int* column, const int* start,
                                                         const int* end, const float* x, float* y, float* dot,
                                                         int unused2, float alpha, float beta);
/* The inner product uses the finished y, with alpha and beta in it. For x = 2, a row sum of 3,
   alpha = 1, beta = 1 and an old y of 1 it takes 2 * 4 = 8. */
QBR_API void QBR_CALL qbr_sparse_d_ESB_SpDOTMV_i4_avx2(int height, int first, int last, int short_rows, int unused,
                                                       const double* value, const int* column, const int* start,
                                                       const int* end, const double* x, double* y, double* dot,
                                                       int unused2, double alpha, double beta);
/* x is read at the columns and at the rows, so it has to cover both. In the product alone the rows
   do not matter for x. */
QBR_API void QBR_CALL qbr_sparse_d_ESB_SpDOTMV_8_i4_avx2(int first, int last, int short_rows, int unused,
                                                         const double* value, const int* column, const int* start,
                                                         const int* end, const double* x, double* y, double* dot,
                                                         int unused2, double alpha, double beta);
/* Partial sums for the inner product are kept in several lanes and joined at the end, as is usual
   for vector code. The last digits can therefore differ from those of a loop over single rows. */
QBR_API void QBR_CALL qbr_sparse_d_ESB_SpDOTMV_4_i4_avx2(int first, int last, int short_rows, int unused,
                                                         const double* value, const int* column, const int* start,
                                                         const int* end, const double* x, double* y, double* dot,
                                                         int unused2, double alpha, double beta);
/* `dot` points to one number, not to one for each slice or lane. A caller that hands out places to
   threads should keep them apart in memory, or the threads slow each other down by writing to one
   cache line. */
QBR_API void QBR_CALL qbr_sparse_c_ESB_SpDOTMV_i4_avx2(int height, int first, int last, int short_rows, int unused,
                                                       const qbr_complex_float* value, const int* column,
                                                       const int* start, const int* end, const qbr_complex_float* x,
                                                       qbr_complex_float* y, qbr_complex_float* dot, int unused2,
                                                       qbr_complex_float alpha, qbr_complex_float beta);
/* The arguments before `dot` are those of the product alone, the ones behind it are shifted by
   one. A pointer to the one kind must not be used for the other. */
QBR_API void QBR_CALL qbr_sparse_c_ESB_SpDOTMV_8_i4_avx2(int first, int last, int short_rows, int unused,
                                                         const qbr_complex_float* value, const int* column,
                                                         const int* start, const int* end, const qbr_complex_float* x,
                                                         qbr_complex_float* y, qbr_complex_float* dot, int unused2,
                                                         qbr_complex_float alpha, qbr_complex_float beta);
/* The data are the same as for the product without the inner product, so one arrangement of a
   matrix serves both. */
QBR_API void QBR_CALL qbr_sparse_c_ESB_SpDOTMV_4_i4_avx2(int first, int last, int short_rows, int unused,
                                                         const qbr_complex_float* value, const int* column,
                                                         const int* start, const int* end, const qbr_complex_float* x,
                                                         qbr_complex_float* y, qbr_complex_float* dot, int unused2,
                                                         qbr_complex_float alpha, qbr_complex_float beta);
/* An empty matrix row is a row of filling zeros here unless its slice has no slots at all. It
   gives beta * y and still adds its part to the inner product. */
QBR_API void QBR_CALL qbr_sparse_z_ESB_SpDOTMV_i4_avx2(int height, int first, int last, int short_rows, int unused,
                                                       const qbr_complex_double* value, const int* column,
                                                       const int* start, const int* end, const qbr_complex_double* x,
                                                       qbr_complex_double* y, qbr_complex_double* dot, int unused2,
                                                       qbr_complex_double alpha, qbr_complex_double beta);
/* `first` and `last` leave `start`, `end`, x and y where they are: the arguments address the whole
   matrix, and the range chooses slices in it. */
QBR_API void QBR_CALL qbr_sparse_z_ESB_SpDOTMV_8_i4_avx2(int first, int last, int short_rows, int unused,
                                                         const qbr_complex_double* value, const int* column,
                                                         const int* start, const int* end, const qbr_complex_double* x,
                                                         qbr_complex_double* y, qbr_complex_double* dot, int unused2,
                                                         qbr_complex_double alpha, qbr_complex_double beta);
/* For height 4 and complex doubles a slot fills 64 bytes, two registers of 256 bits. Fewer slots
   and rows fit into registers at once than for floats, which is one reason to have heights to
   choose from. */
QBR_API void QBR_CALL qbr_sparse_z_ESB_SpDOTMV_4_i4_avx2(int first, int last, int short_rows, int unused,
                                                         const qbr_complex_double* value, const int* column,
                                                         const int* start, const int* end, const qbr_complex_double* x,
                                                         qbr_complex_double* y, qbr_complex_double* dot, int unused2,
                                                         qbr_complex_double alpha, qbr_complex_double beta);
/* Where the triangles stand apart: y := one of them * x; y := y + (the other one + the diagonal) * x; both at once,
 * also with x . y added to *dot. `own` is x at the rows of y. */
QBR_API void QBR_CALL qbr_sparse_s_mv_fwd_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const float* value, const int* start, const float* x, float* y);
/* Sets y, while mv_bwd adds to it. The order is thus fixed: fwd for a row first, then bwd. The
   other way round, the first result is lost. alpha and beta are absent; the result is A * x
   itself. */
QBR_API void QBR_CALL qbr_sparse_d_mv_fwd_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const double* value, const int* start, const double* x,
                                                      double* y);
/* A slice ends where the next one begins, as there is no array of ends. `column` comes before
   `value` here, in contrast to the kernels above. */
QBR_API void QBR_CALL qbr_sparse_c_mv_fwd_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const qbr_complex_float* value, const int* start,
                                                      const qbr_complex_float* x, qbr_complex_float* y);
/* Starts from slice 0 and takes a number of them, in place of a range. A caller that wants a part
   moves `start` and y forward, and counts columns for x as before. */
QBR_API void QBR_CALL qbr_sparse_z_mv_fwd_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const qbr_complex_double* value, const int* start,
                                                      const qbr_complex_double* x, qbr_complex_double* y);
/* Example: A has the rows {2, 1} and {1, 2}, x = {1, 3}. The lower triangle gives y = {0, 1}. This
   step adds 2 * 1 + 1 * 3 = 5 and 2 * 3 = 6, which makes {5, 7}, the product of the whole matrix. */
QBR_API void QBR_CALL qbr_sparse_s_mv_bwd_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const float* value, const int* start, const float* x, float* y,
                                                      const float* own, const float* diagonal);
/* `own` is there because x is addressed by columns and y by rows, and the two need not begin at
   the same place. For the diagonal an x at the row itself is needed: own[i] goes with diagonal[i]
   and y[i]. */
QBR_API void QBR_CALL qbr_sparse_d_mv_bwd_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const double* value, const int* start, const double* x, double* y,
                                                      const double* own, const double* diagonal);
/* The diagonal has one element for each row and no slots, and is added here and not in mv_fwd.
   Using mv_fwd alone gives the product with a strict triangle. */
QBR_API void QBR_CALL qbr_sparse_c_mv_bwd_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const qbr_complex_float* value, const int* start,
                                                      const qbr_complex_float* x, qbr_complex_float* y,
                                                      const qbr_complex_float* own, const qbr_complex_float* diagonal);
/* `short_rows` applies to `own`, `diagonal` and y in the same way as to the slots: the last slice
   has this many rows if it is above 0. */
QBR_API void QBR_CALL qbr_sparse_z_mv_bwd_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const qbr_complex_double* value, const int* start,
                                                      const qbr_complex_double* x, qbr_complex_double* y,
                                                      const qbr_complex_double* own,
                                                      const qbr_complex_double* diagonal);
/* Two sets of arrays, one for each triangle: column, value, start and the same with a 2. They have
   the same slices but their own numbers of slots, as a row can have many entries on one side and
   few on the other. */
QBR_API void QBR_CALL qbr_sparse_s_mv_all_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const float* value, const int* start, const int* column2,
                                                      const float* value2, const int* start2, const float* x, float* y,
                                                      const float* own, const float* diagonal);
/* Does in one pass what fwd and bwd do in two, so a y is written once and not read back. Its old
   contents do not matter. */
QBR_API void QBR_CALL qbr_sparse_d_mv_all_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const double* value, const int* start, const int* column2,
                                                      const double* value2, const int* start2, const double* x,
                                                      double* y, const double* own, const double* diagonal);
/* Which triangle comes first makes no difference to the sum but for rounding; what matters is that
   each set keeps its own column, value and start together. */
QBR_API void QBR_CALL qbr_sparse_c_mv_all_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const qbr_complex_float* value, const int* start,
                                                      const int* column2, const qbr_complex_float* value2,
                                                      const int* start2, const qbr_complex_float* x,
                                                      qbr_complex_float* y, const qbr_complex_float* own,
                                                      const qbr_complex_float* diagonal);
/* No alpha, beta or base: the arrangement in slices is made by the library, with columns from 0 on
   or an x that is shifted to fit. The caller scales the result by itself if it has to. */
QBR_API void QBR_CALL qbr_sparse_z_mv_all_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                      const qbr_complex_double* value, const int* start,
                                                      const int* column2, const qbr_complex_double* value2,
                                                      const int* start2, const qbr_complex_double* x,
                                                      qbr_complex_double* y, const qbr_complex_double* own,
                                                      const qbr_complex_double* diagonal);
/* Adds to *dot and does not set it, other than the kernels with SpDOTMV. The caller clears it
   before the first call; then several calls build up one sum. For the example with x = {1, 3} and
   y = {5, 7} it grows by 5 + 21 = 26. */
QBR_API void QBR_CALL qbr_sparse_s_dotmv_all_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                         const float* value, const int* start, const int* column2,
                                                         const float* value2, const int* start2, const float* x,
                                                         float* y, const float* own, const float* diagonal, float* dot);
/* The inner product takes x from `own`, at the rows, and not from x at the columns. If `own` does
   not point to the matching piece of x, y is wrong as well, since the diagonal uses the same
   elements. */
QBR_API void QBR_CALL qbr_sparse_d_dotmv_all_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                         const double* value, const int* start, const int* column2,
                                                         const double* value2, const int* start2, const double* x,
                                                         double* y, const double* own, const double* diagonal,
                                                         double* dot);
/* Because *dot is read and written, two threads must not be given the same place, even if their
   rows are apart. */
QBR_API void QBR_CALL qbr_sparse_c_dotmv_all_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                         const qbr_complex_float* value, const int* start,
                                                         const int* column2, const qbr_complex_float* value2,
                                                         const int* start2, const qbr_complex_float* x,
                                                         qbr_complex_float* y, const qbr_complex_float* own,
                                                         const qbr_complex_float* diagonal, qbr_complex_float* dot);
/* `dot` is the last argument and the one addition to the list of mv_all; the rest has the same
   order, so both can be fed from one set of arrays. */
QBR_API void QBR_CALL qbr_sparse_z_dotmv_all_ker_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                         const qbr_complex_double* value, const int* start,
                                                         const int* column2, const qbr_complex_double* value2,
                                                         const int* start2, const qbr_complex_double* x,
                                                         qbr_complex_double* y, const qbr_complex_double* own,
                                                         const qbr_complex_double* diagonal, qbr_complex_double* dot);
/* Solves with the lower triangle from the top down, with the upper one from the bottom up. Entries inside a slice stand
 * apart, as a triangle in rows; `inverse` holds the reciprocals of the diagonal, which is all ones for the names with
 * u. */
QBR_API void QBR_CALL qbr_sparse_s_sv_fwd_ker_u_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                        const float* value, const int* start, const int* used,
                                                        int unused, const int* inside_start, const int* inside_column,
                                                        const float* inside_value, const float* b, const float* x,
                                                        float* out);
/* In a slice the rows are computed side by side, so an entry that leads to a row of the same slice
   would be read too early. Those entries stand apart, by rows. With height 4, the entry (6, 5) is
   inside the slice of rows 4 to 7, while (6, 2) is in the slots. */
QBR_API void QBR_CALL qbr_sparse_d_sv_fwd_ker_u_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                        const double* value, const int* start, const int* used,
                                                        int unused, const int* inside_start, const int* inside_column,
                                                        const double* inside_value, const double* b, const double* x,
                                                        double* out);
/* For each slice the work has two steps: take the slots off the right side for all its rows at
   once, then go through the inside triangle one row after the other, each with the results of
   those above it. */
QBR_API void QBR_CALL qbr_sparse_c_sv_fwd_ker_u_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                        const qbr_complex_float* value, const int* start,
                                                        const int* used, int unused, const int* inside_start,
                                                        const int* inside_column, const qbr_complex_float* inside_value,
                                                        const qbr_complex_float* b, const qbr_complex_float* x,
                                                        qbr_complex_float* out);
/* `inside_start` counts by rows, other than `start`, which counts by slices. The inside entries
   are few if the rows are arranged well, and the slower second step is then short. */
QBR_API void QBR_CALL qbr_sparse_z_sv_fwd_ker_u_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                        const qbr_complex_double* value, const int* start,
                                                        const int* used, int unused, const int* inside_start,
                                                        const int* inside_column,
                                                        const qbr_complex_double* inside_value,
                                                        const qbr_complex_double* b, const qbr_complex_double* x,
                                                        qbr_complex_double* out);
/* Compared with the version for ones, `inverse` is added at the end. The row is multiplied with it
   as the last step: for b = 10, a sum of 2 and a diagonal of 4, so an inverse of 0.25, the result
   is 8 * 0.25 = 2. */
QBR_API void QBR_CALL qbr_sparse_s_sv_fwd_ker_n_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                        const float* value, const int* start, const int* used,
                                                        int unused, const int* inside_start, const int* inside_column,
                                                        const float* inside_value, const float* b, const float* x,
                                                        float* out, const float* inverse);
/* The multiplication has to come before the next row of the slice uses the result: inside entries
   refer to finished solutions and not to right sides that still wait for their diagonal. */
QBR_API void QBR_CALL qbr_sparse_d_sv_fwd_ker_n_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                        const double* value, const int* start, const int* used,
                                                        int unused, const int* inside_start, const int* inside_column,
                                                        const double* inside_value, const double* b, const double* x,
                                                        double* out, const double* inverse);
/* The reciprocals are made beforehand, so a diagonal of 0 does not show up as a division here; it
   has to be found when `inverse` is filled. */
QBR_API void QBR_CALL qbr_sparse_c_sv_fwd_ker_n_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                        const qbr_complex_float* value, const int* start,
                                                        const int* used, int unused, const int* inside_start,
                                                        const int* inside_column, const qbr_complex_float* inside_value,
                                                        const qbr_complex_float* b, const qbr_complex_float* x,
                                                        qbr_complex_float* out, const qbr_complex_float* inverse);
/* x is const and `out` is not: what is read at the columns and what is written for the rows come
   as two addresses. The solve goes from slice 0 to the last one, and no slice can be begun before
   those it depends on are done. */
QBR_API void QBR_CALL qbr_sparse_z_sv_fwd_ker_n_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                        const qbr_complex_double* value, const int* start,
                                                        const int* used, int unused, const int* inside_start,
                                                        const int* inside_column,
                                                        const qbr_complex_double* inside_value,
                                                        const qbr_complex_double* b, const qbr_complex_double* x,
                                                        qbr_complex_double* out, const qbr_complex_double* inverse);
/* The backward version has no `used`: behind `start` the unread argument follows directly. Code
   that builds the argument list for both directions has to leave it out here. Slices run from the
   last to the first. */
QBR_API void QBR_CALL qbr_sparse_s_sv_bwd_ker0_u_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                         const float* value, const int* start, int unused,
                                                         const int* inside_start, const int* inside_column,
                                                         const float* inside_value, const float* b, const float* x,
                                                         float* out);
/* Inside a slice the direction turns, too: the last row is finished first, and inside entries lead
   to rows further down. For a slice of the rows 4 to 7, row 6 may need row 7 but not row 5. */
QBR_API void QBR_CALL qbr_sparse_d_sv_bwd_ker0_u_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                         const double* value, const int* start, int unused,
                                                         const int* inside_start, const int* inside_column,
                                                         const double* inside_value, const double* b, const double* x,
                                                         double* out);
/* A short last slice is the first one to be worked on here, so `short_rows` takes effect at the
   beginning and not at the end as in the forward solve. */
QBR_API void QBR_CALL qbr_sparse_c_sv_bwd_ker0_u_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                         const qbr_complex_float* value, const int* start, int unused,
                                                         const int* inside_start, const int* inside_column,
                                                         const qbr_complex_float* inside_value,
                                                         const qbr_complex_float* b, const qbr_complex_float* x,
                                                         qbr_complex_float* out);
/* The diagonal counts as ones, so nothing is divided and a stored diagonal, if there is one, is
   not looked at. Forward and backward versions must agree in this for a product of both triangles. */
QBR_API void QBR_CALL qbr_sparse_z_sv_bwd_ker0_u_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                         const qbr_complex_double* value, const int* start, int unused,
                                                         const int* inside_start, const int* inside_column,
                                                         const qbr_complex_double* inside_value,
                                                         const qbr_complex_double* b, const qbr_complex_double* x,
                                                         qbr_complex_double* out);
/* The name has no n or u, but the list ends with `inverse`: this is the version with a diagonal of
   its own. The one for ones is ker0_u. */
QBR_API void QBR_CALL qbr_sparse_s_sv_bwd_ker0_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const float* value, const int* start, int unused,
                                                       const int* inside_start, const int* inside_column,
                                                       const float* inside_value, const float* b, const float* x,
                                                       float* out, const float* inverse);
/* An example for the upper rows {2, 1} and {0, 4} with b = {4, 8}: row 1 gives 8 * 0.25 = 2, then
   row 0 gives (4 - 1 * 2) * 0.5 = 1. Row 0 could not have been first. */
QBR_API void QBR_CALL qbr_sparse_d_sv_bwd_ker0_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const double* value, const int* start, int unused,
                                                       const int* inside_start, const int* inside_column,
                                                       const double* inside_value, const double* b, const double* x,
                                                       double* out, const double* inverse);
/* A forward and a backward solve one after the other apply the inverse of L * U; `out` of the
   first is then `b` of the second. Both use their own slots, as each triangle is arranged by
   itself. */
QBR_API void QBR_CALL qbr_sparse_c_sv_bwd_ker0_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const qbr_complex_float* value, const int* start, int unused,
                                                       const int* inside_start, const int* inside_column,
                                                       const qbr_complex_float* inside_value,
                                                       const qbr_complex_float* b, const qbr_complex_float* x,
                                                       qbr_complex_float* out, const qbr_complex_float* inverse);
/* `inside_value` has the element type of the matrix, and inside entries leave out the diagonal,
   which is in `inverse`. An inside row may be empty, then the slots alone decide. */
QBR_API void QBR_CALL qbr_sparse_z_sv_bwd_ker0_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const qbr_complex_double* value, const int* start, int unused,
                                                       const int* inside_start, const int* inside_column,
                                                       const qbr_complex_double* inside_value,
                                                       const qbr_complex_double* b, const qbr_complex_double* x,
                                                       qbr_complex_double* out, const qbr_complex_double* inverse);
/* The same for Gauss-Seidel: the forward ones hand out residuals, the backward one its sums, which sv_fwd_ker1 then
 * takes off and clears */
QBR_API void QBR_CALL qbr_sparse_s_sv_fwd_ker0_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const float* value, const int* start, const int* used,
                                                       int unused, const int* inside_start, const int* inside_column,
                                                       const float* inside_value, const float* b, const float* x,
                                                       float* out, float* residual, const float* inverse);
/* `residual` stands between `out` and `inverse`. A caller that turns a plain solve into this one
   has to insert it there; all three are pointers to the same type. */
QBR_API void QBR_CALL qbr_sparse_d_sv_fwd_ker0_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const double* value, const int* start, const int* used,
                                                       int unused, const int* inside_start, const int* inside_column,
                                                       const double* inside_value, const double* b, const double* x,
                                                       double* out, double* residual, const double* inverse);
/* What is left of the right side after the sums were taken off is known on the way to the
   solution, so handing it out costs a store and no further product. */
QBR_API void QBR_CALL qbr_sparse_c_sv_fwd_ker0_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const qbr_complex_float* value, const int* start,
                                                       const int* used, int unused, const int* inside_start,
                                                       const int* inside_column, const qbr_complex_float* inside_value,
                                                       const qbr_complex_float* b, const qbr_complex_float* x,
                                                       qbr_complex_float* out, qbr_complex_float* residual,
                                                       const qbr_complex_float* inverse);
/* This is the forward half of a step when there are no sums from a sweep before it. The version
   ker1 is for the steps that follow one. */
QBR_API void QBR_CALL qbr_sparse_z_sv_fwd_ker0_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const qbr_complex_double* value, const int* start,
                                                       const int* used, int unused, const int* inside_start,
                                                       const int* inside_column, const qbr_complex_double* inside_value,
                                                       const qbr_complex_double* b, const qbr_complex_double* x,
                                                       qbr_complex_double* out, qbr_complex_double* residual,
                                                       const qbr_complex_double* inverse);
/* `sums` passes from one sweep to the next: bwd_ker1 fills it with what the upper triangle gives
   for each row, this one subtracts it from b, so the upper triangle need not be multiplied again.
   A step after the first thus costs about one product less. */
QBR_API void QBR_CALL qbr_sparse_s_sv_fwd_ker1_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const float* value, const int* start, const int* used,
                                                       int unused, const int* inside_start, const int* inside_column,
                                                       const float* inside_value, const float* b, const float* x,
                                                       float* out, float* residual, float* sums, const float* inverse);
/* `sums` is cleared after use and is therefore good for one forward sweep. A second one without a
   backward sweep in between would run with zeros, that is without the upper triangle. */
QBR_API void QBR_CALL qbr_sparse_d_sv_fwd_ker1_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const double* value, const int* start, const int* used,
                                                       int unused, const int* inside_start, const int* inside_column,
                                                       const double* inside_value, const double* b, const double* x,
                                                       double* out, double* residual, double* sums,
                                                       const double* inverse);
/* The list ends with residual, sums, inverse; the first two are written, the last is const. For
   the very first step sums of zeros have the effect of starting from x = 0. */
QBR_API void QBR_CALL qbr_sparse_c_sv_fwd_ker1_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const qbr_complex_float* value, const int* start,
                                                       const int* used, int unused, const int* inside_start,
                                                       const int* inside_column, const qbr_complex_float* inside_value,
                                                       const qbr_complex_float* b, const qbr_complex_float* x,
                                                       qbr_complex_float* out, qbr_complex_float* residual,
                                                       qbr_complex_float* sums, const qbr_complex_float* inverse);
/* Rows of `sums` have to match those of `out`. If the rows were rearranged for the slices, all of
   these vectors are in the rearranged order, and not in that of the program. */
QBR_API void QBR_CALL qbr_sparse_z_sv_fwd_ker1_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const qbr_complex_double* value, const int* start,
                                                       const int* used, int unused, const int* inside_start,
                                                       const int* inside_column, const qbr_complex_double* inside_value,
                                                       const qbr_complex_double* b, const qbr_complex_double* x,
                                                       qbr_complex_double* out, qbr_complex_double* residual,
                                                       qbr_complex_double* sums, const qbr_complex_double* inverse);
/* `sums` has one element for each row and stands between `out` and `inverse`. It is the product of
   the strict upper triangle with the new solution, which the solve needs anyway: for a row with b
   = 4, an entry 1 and a solution of 2 below it, the sum is 2. */
QBR_API void QBR_CALL qbr_sparse_s_sv_bwd_ker1_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const float* value, const int* start, int unused,
                                                       const int* inside_start, const int* inside_column,
                                                       const float* inside_value, const float* b, const float* x,
                                                       float* out, float* sums, const float* inverse);
/* The two sweeps have to be called in turn: backward fills the sums, forward empties them. Each
   forward sweep relies on the solution not having been changed in between, as the sums would then
   belong to an older x. */
QBR_API void QBR_CALL qbr_sparse_d_sv_bwd_ker1_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const double* value, const int* start, int unused,
                                                       const int* inside_start, const int* inside_column,
                                                       const double* inside_value, const double* b, const double* x,
                                                       double* out, double* sums, const double* inverse);
/* As in the other backward kernels, there is no `used` between `start` and the unread argument. */
QBR_API void QBR_CALL qbr_sparse_c_sv_bwd_ker1_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const qbr_complex_float* value, const int* start, int unused,
                                                       const int* inside_start, const int* inside_column,
                                                       const qbr_complex_float* inside_value,
                                                       const qbr_complex_float* b, const qbr_complex_float* x,
                                                       qbr_complex_float* out, qbr_complex_float* sums,
                                                       const qbr_complex_float* inverse);
/* x, out and sums are three different roles even where x and out lead to the same vector: x is
   read at columns, `out` and `sums` are written at rows. */
QBR_API void QBR_CALL qbr_sparse_z_sv_bwd_ker1_i4_avx2(int height, int slices, int short_rows, const int* column,
                                                       const qbr_complex_double* value, const int* start, int unused,
                                                       const int* inside_start, const int* inside_column,
                                                       const qbr_complex_double* inside_value,
                                                       const qbr_complex_double* b, const qbr_complex_double* x,
                                                       qbr_complex_double* out, qbr_complex_double* sums,
                                                       const qbr_complex_double* inverse);
/* Products for it, by the records of an optimised handle */
QBR_API void QBR_CALL qbr_sparse_s_mv_symgs_ker_i4_avx2(const void* rows, const void* data, int type, int fill,
                                                        int unused, const float* x, float* y, int thread);
/* Records come as void pointers, so neither their type nor their element type is checked. They
   have to be those that belong to this handle and this letter. `thread` chooses the share of the
   rows that the call works on. */
QBR_API void QBR_CALL qbr_sparse_d_mv_symgs_ker_i4_avx2(const void* rows, const void* data, int type, int fill,
                                                        int unused, const double* x, double* y, int thread);
/* The caller starts the threads and gives each its number; together the calls cover the matrix. y
   is complete when the last of them has returned. */
QBR_API void QBR_CALL qbr_sparse_c_mv_symgs_ker_i4_avx2(const void* rows, const void* data, int type, int fill,
                                                        int unused, const qbr_complex_float* x, qbr_complex_float* y,
                                                        int thread);
/* `type` and `fill` choose what is multiplied, as the triangles and the diagonal stand apart in
   the records. They use the codes of the description. */
QBR_API void QBR_CALL qbr_sparse_z_mv_symgs_ker_i4_avx2(const void* rows, const void* data, int type, int fill,
                                                        int unused, const qbr_complex_double* x, qbr_complex_double* y,
                                                        int thread);
/* For one thread: the record of the division into shares is not read, and there is no number of a
   thread at the end. The remaining arguments are in the same order. */
QBR_API void QBR_CALL qbr_sparse_s_mv_symgs_ker_1thr_i4_avx2(const void* unused, const void* data, int type, int fill,
                                                             int unused2, const float* x, float* y);
/* The first argument still has to be passed although it is not read. `data` is the record that
   counts. */
QBR_API void QBR_CALL qbr_sparse_d_mv_symgs_ker_1thr_i4_avx2(const void* unused, const void* data, int type, int fill,
                                                             int unused2, const double* x, double* y);
/* x and y are in the order of the rows that the records describe. If they were rearranged for the
   sweeps, the vectors have to be as well before the call. */
QBR_API void QBR_CALL qbr_sparse_c_mv_symgs_ker_1thr_i4_avx2(const void* unused, const void* data, int type, int fill,
                                                             int unused2, const qbr_complex_float* x,
                                                             qbr_complex_float* y);
/* Products in the form of the sweeps avoid a second copy of the matrix in rows: a program that
   smooths and multiplies in turn keeps one arrangement for both. */
QBR_API void QBR_CALL qbr_sparse_z_mv_symgs_ker_1thr_i4_avx2(const void* unused, const void* data, int type, int fill,
                                                             int unused2, const qbr_complex_double* x,
                                                             qbr_complex_double* y);
/* The place for the inner product comes last, behind the number of the thread. Each thread covers
   its own rows, so the inner product of the whole is the sum over the threads. */
QBR_API void QBR_CALL qbr_sparse_s_dotmv_symgs_ker_i4_avx2(const void* rows, const void* data, int type, int fill,
                                                           int unused, const float* x, float* y, int thread,
                                                           float* dot);
/* The places for the threads should differ, as each call writes its own partial result. */
QBR_API void QBR_CALL qbr_sparse_d_dotmv_symgs_ker_i4_avx2(const void* rows, const void* data, int type, int fill,
                                                           int unused, const double* x, double* y, int thread,
                                                           double* dot);
/* In qbr's lists for complex numbers the result of an inner product is complex, too, and comes
   back through an address; nothing is returned by the function itself. */
QBR_API void QBR_CALL qbr_sparse_c_dotmv_symgs_ker_i4_avx2(const void* rows, const void* data, int type, int fill,
                                                           int unused, const qbr_complex_float* x, qbr_complex_float* y,
                                                           int thread, qbr_complex_float* dot);
/* x has to cover the columns of the share as well as its rows, since it is a factor in the product
   and in the inner product. */
QBR_API void QBR_CALL qbr_sparse_z_dotmv_symgs_ker_i4_avx2(const void* rows, const void* data, int type, int fill,
                                                           int unused, const qbr_complex_double* x,
                                                           qbr_complex_double* y, int thread, qbr_complex_double* dot);
/* The list is the one of the product for one thread, without a number of the thread and without a
   place for the inner product. */
QBR_API void QBR_CALL qbr_sparse_s_dotmv_symgs_ker_1thr_i4_avx2(const void* unused, const void* data, int type,
                                                                int fill, int unused2, const float* x, float* y);
/* Having the same list as mv_symgs_ker_1thr, it can be exchanged with that one through a pointer;
   the two differ in the name alone as far as the compiler can see. */
QBR_API void QBR_CALL qbr_sparse_d_dotmv_symgs_ker_1thr_i4_avx2(const void* unused, const void* data, int type,
                                                                int fill, int unused2, const double* x, double* y);
/* As in the product for one thread, the first pointer and one int are not read. */
QBR_API void QBR_CALL qbr_sparse_c_dotmv_symgs_ker_1thr_i4_avx2(const void* unused, const void* data, int type,
                                                                int fill, int unused2, const qbr_complex_float* x,
                                                                qbr_complex_float* y);
/* Type and fill have the same positions as in the version for several threads, so a caller can
   build both lists from the same start. */
QBR_API void QBR_CALL qbr_sparse_z_dotmv_symgs_ker_1thr_i4_avx2(const void* unused, const void* data, int type,
                                                                int fill, int unused2, const qbr_complex_double* x,
                                                                qbr_complex_double* y);
/* Solves with a dense triangle of order 8 or 64, stored by columns. x may be b. */
QBR_API void QBR_CALL qbr_sparse_s_dense_l_sv8x8_i4_avx2(const float* a, const float* b, float* x, const float* d);
/* The order is part of the name, and so is the distance of the columns: element (i, j) is a[i + 64
   * j], and the whole square has 4096 places. For order 8 it is a[i + 8 * j] in 64 places: element
   (2, 1) is a[10] there and a[66] here. */
QBR_API void QBR_CALL qbr_sparse_s_dense_l_sv64x64_i4_avx2(const float* a, const float* b, float* x, const float* d);
/* An upper triangle is solved from the bottom: x[7] first, then the rest with it. Stored by
   columns, each finished element takes its column off the right sides that remain, which works on
   neighbours in memory. */
QBR_API void QBR_CALL qbr_sparse_s_dense_u_sv8x8_i4_avx2(const float* a, const float* b, float* x, const float* d);
/* An element of x is written after its b has been read for the last time, which is what lets x and
   b be the same array. An x that overlaps b with a shift does not have this property. */
QBR_API void QBR_CALL qbr_sparse_s_dense_u_sv64x64_i4_avx2(const float* a, const float* b, float* x, const float* d);
/* A smaller triangle has to be filled up to order 8, with ones on the added diagonal and zeros
   elsewhere, since no size is taken. A part of a larger matrix must first be copied together, as
   there is no leading dimension. */
QBR_API void QBR_CALL qbr_sparse_d_dense_l_sv8x8_i4_avx2(const double* a, const double* b, double* x, const double* d);
/* Order 64 can be put together from eight triangles of order 8 and products with the squares below
   them. It is 64 * 65 / 2 = 2080 elements with the diagonal, of the 4096 that have a place. */
QBR_API void QBR_CALL qbr_sparse_d_dense_l_sv64x64_i4_avx2(const double* a, const double* b, double* x,
                                                           const double* d);
/* The places on the other side of the diagonal belong to the square and are skipped over, so the
   array has its full size even though half of it carries no information for the solve. */
QBR_API void QBR_CALL qbr_sparse_d_dense_u_sv8x8_i4_avx2(const double* a, const double* b, double* x, const double* d);
/* l and u in the names are the stored triangle as it lies in `a`. Stored by columns, an upper
   triangle has the elements (0, j) to (j, j) of column j, at 64 * j to 65 * j. */
QBR_API void QBR_CALL qbr_sparse_d_dense_u_sv64x64_i4_avx2(const double* a, const double* b, double* x,
                                                           const double* d);
/* The order of the arguments is the same for the sixteen functions: the triangle, the right side,
   the solution, and one more array. Just x is not const. */
QBR_API void QBR_CALL qbr_sparse_c_dense_l_sv8x8_i4_avx2(const qbr_complex_float* a, const qbr_complex_float* b,
                                                         qbr_complex_float* x, const qbr_complex_float* d);
/* For complex numbers an element counts once in the index: (i, j) is still a[i + 64 * j], with 8
   bytes each, so the square takes 32 KB. */
QBR_API void QBR_CALL qbr_sparse_c_dense_l_sv64x64_i4_avx2(const qbr_complex_float* a, const qbr_complex_float* b,
                                                           qbr_complex_float* x, const qbr_complex_float* d);
/* From the bottom up as in the real version: the last unknown has no other in its row, so it is
   found without a sum. */
QBR_API void QBR_CALL qbr_sparse_c_dense_u_sv8x8_i4_avx2(const qbr_complex_float* a, const qbr_complex_float* b,
                                                         qbr_complex_float* x, const qbr_complex_float* d);
/* Solves of this size fit the rows of a slice of the same height: the inside of a slice with many
   entries is treated as dense, and the search through columns falls away. */
QBR_API void QBR_CALL qbr_sparse_c_dense_u_sv64x64_i4_avx2(const qbr_complex_float* a, const qbr_complex_float* b,
                                                           qbr_complex_float* x, const qbr_complex_float* d);
/* A column of eight complex doubles takes 128 bytes, four registers of 256 bits. A step of the
   solve updates at most that much. */
QBR_API void QBR_CALL qbr_sparse_z_dense_l_sv8x8_i4_avx2(const qbr_complex_double* a, const qbr_complex_double* b,
                                                         qbr_complex_double* x, const qbr_complex_double* d);
/* With 16 bytes for an element the square has 64 KB. Such a triangle is worth its place when most
   of it is filled; a sparse one is better kept in rows. */
QBR_API void QBR_CALL qbr_sparse_z_dense_l_sv64x64_i4_avx2(const qbr_complex_double* a, const qbr_complex_double* b,
                                                           qbr_complex_double* x, const qbr_complex_double* d);
/* Nothing is returned: a diagonal that cannot be divided by gives infinities or NaN in x and no
   status. */
QBR_API void QBR_CALL qbr_sparse_z_dense_u_sv8x8_i4_avx2(const qbr_complex_double* a, const qbr_complex_double* b,
                                                         qbr_complex_double* x, const qbr_complex_double* d);
/* Solving with the lower and then the upper triangle needs no further array: x of the first call
   can be both b and x of the second. */
QBR_API void QBR_CALL qbr_sparse_z_dense_u_sv64x64_i4_avx2(const qbr_complex_double* a, const qbr_complex_double* b,
                                                           qbr_complex_double* x, const qbr_complex_double* d);
/* y := alpha * A * x + beta * y with a matrix kept by diagonals: rows in blocks of eight, and for each block the pieces
 * of the diagonals that cross it, eight values each */
QBR_API void QBR_CALL qbr_sparse_s_dia_mv_ker_i4_avx2(int blocks, int short_rows, int columns, const int* start,
                                                      const int* column, const float* value, float alpha, float beta,
                                                      const float* x, float* y);
/* One column number serves a piece of eight values, where csr stores one for each. The piece of
   the diagonal with the offset d in block k meets the elements of x from 8k + d on: for block 2
   and d = -1 these are 15 to 22, one for each row from 16 to 23. */
QBR_API void QBR_CALL qbr_sparse_d_dia_mv_ker_i4_avx2(int blocks, int short_rows, int columns, const int* start,
                                                      const int* column, const double* value, double alpha, double beta,
                                                      const double* x, double* y);
/* Near the corners a diagonal leaves the matrix: with the offset 1, the last row of a square
   matrix has no element on it. Such a piece is not complete, and x must not be read beyond its
   `columns` elements there. */
QBR_API void QBR_CALL qbr_sparse_c_dia_mv_ker_i4_avx2(int blocks, int short_rows, int columns, const int* start,
                                                      const int* column, const qbr_complex_float* value,
                                                      qbr_complex_float alpha, qbr_complex_float beta,
                                                      const qbr_complex_float* x, qbr_complex_float* y);
/* As the elements of x lie side by side, no single ones have to be gathered. This form pays for
   matrices with a few well filled diagonals, such as those from regular grids; for scattered
   entries nearly every piece would hold one number and seven zeros. */
QBR_API void QBR_CALL qbr_sparse_z_dia_mv_ker_i4_avx2(int blocks, int short_rows, int columns, const int* start,
                                                      const int* column, const qbr_complex_double* value,
                                                      qbr_complex_double alpha, qbr_complex_double beta,
                                                      const qbr_complex_double* x, qbr_complex_double* y);

/* ---- Sparse times sparse, into a dense matrix by rows (c) or columns (f) ---- */

/* One row of A * B; with alf times alpha. For rows of numbers and of blocks. By rows beta * C joins it, by columns C as
 * it is. Where stored numbers count from 1, what they lead to comes one element (or block) early. */
QBR_API int QBR_CALL qbr_sparse_s_csr_ng_n_spmmd_c_ker_i4_avx2(int a_count, const int* a_columns, const float* a_values,
                                                               int width, int offset, const float* values,
                                                               const int* b_start, const int* b_end,
                                                               const int* b_columns, float* c, float beta);
/* An example: the row of A has 2 in column 0 and 3 in column 1; row 0 of B has 1 in column 0, row
   1 has 4 in column 0 and 5 in column 2. The row of the product is {2 + 12, 0, 15} = {14, 0, 15}.
   With ldc = 10 these are added at c[0] and c[20]. */
QBR_API int QBR_CALL qbr_sparse_s_csr_ng_n_spmmd_f_ker_i4_avx2(int a_count, const int* a_columns, const float* a_values,
                                                               const float* values, const int* b_start,
                                                               const int* b_end, const int* b_columns, float* c,
                                                               int ldc);
/* By rows beta is an argument, as a row is one stretch of memory that can be scaled on the way. By
   columns there is none: there the caller brings beta into C before the first call. */
QBR_API int QBR_CALL qbr_sparse_d_csr_ng_n_spmmd_c_ker_i4_avx2(int a_count, const int* a_columns,
                                                               const double* a_values, int width, int offset,
                                                               const double* values, const int* b_start,
                                                               const int* b_end, const int* b_columns, double* c,
                                                               double beta);
/* `c` is the address of the first element of the row that is computed, and ldc the step to the
   next one in it. To go on with the next row, a caller adds 1 to c by columns, but ldc by rows. */
QBR_API int QBR_CALL qbr_sparse_d_csr_ng_n_spmmd_f_ker_i4_avx2(int a_count, const int* a_columns,
                                                               const double* a_values, const double* values,
                                                               const int* b_start, const int* b_end,
                                                               const int* b_columns, double* c, int ldc);
/* A row of A comes as a count and two arrays that begin with its first entry, not as the matrix
   with a row number. Of B the whole matrix is needed, since any of its rows can be named by
   `a_columns`. */
QBR_API int QBR_CALL qbr_sparse_c_csr_ng_n_spmmd_c_ker_i4_avx2(int a_count, const int* a_columns,
                                                               const qbr_complex_float* a_values, int width, int offset,
                                                               const qbr_complex_float* values, const int* b_start,
                                                               const int* b_end, const int* b_columns,
                                                               qbr_complex_float* c, qbr_complex_float beta);
/* Different rows of A write different elements of C, also by columns, so rows can be divided among
   threads. By columns the threads write neighbours in the same cache lines, however. */
QBR_API int QBR_CALL qbr_sparse_c_csr_ng_n_spmmd_f_ker_i4_avx2(int a_count, const int* a_columns,
                                                               const qbr_complex_float* a_values,
                                                               const qbr_complex_float* values, const int* b_start,
                                                               const int* b_end, const int* b_columns,
                                                               qbr_complex_float* c, int ldc);
/* With stored numbers from 1, `a_columns` leads to b_start, and b_start to `values`: both arrays
   have to come early, and c as well, as the columns of B lead to it. Shifting just one of them
   gives a result that is off by one in the others. */
QBR_API int QBR_CALL qbr_sparse_z_csr_ng_n_spmmd_c_ker_i4_avx2(int a_count, const int* a_columns,
                                                               const qbr_complex_double* a_values, int width,
                                                               int offset, const qbr_complex_double* values,
                                                               const int* b_start, const int* b_end,
                                                               const int* b_columns, qbr_complex_double* c,
                                                               qbr_complex_double beta);
/* `b_start` and `b_end` are separate, so B may have gaps between its rows. Each entry of the row
   of A costs a pass through one row of B; the number of multiplications is the sum of their
   lengths. */
QBR_API int QBR_CALL qbr_sparse_z_csr_ng_n_spmmd_f_ker_i4_avx2(int a_count, const int* a_columns,
                                                               const qbr_complex_double* a_values,
                                                               const qbr_complex_double* values, const int* b_start,
                                                               const int* b_end, const int* b_columns,
                                                               qbr_complex_double* c, int ldc);
/* The version with alpha has it at the very end, behind beta. The rest of the list is unchanged,
   so it differs from the plain one by one argument that a forgetful caller leaves undefined. */
QBR_API int QBR_CALL qbr_sparse_s_csr_ng_n_spmmd_alf_c_ker_i4_avx2(int a_count, const int* a_columns,
                                                                   const float* a_values, int width, int offset,
                                                                   const float* values, const int* b_start,
                                                                   const int* b_end, const int* b_columns, float* c,
                                                                   float beta, float alpha);
/* With alpha = 2 the row {14, 0, 15} of the example above adds 28, 0 and 30. C is not scaled, so
   its old contents stay in the sum. */
QBR_API int QBR_CALL qbr_sparse_s_csr_ng_n_spmmd_alf_f_ker_i4_avx2(int a_count, const int* a_columns,
                                                                   const float* a_values, const float* values,
                                                                   const int* b_start, const int* b_end,
                                                                   const int* b_columns, float* c, int ldc,
                                                                   float alpha);
/* alpha can be multiplied into each entry of A once, before it meets a row of B, which is cheaper
   than doing it for each product. */
QBR_API int QBR_CALL qbr_sparse_d_csr_ng_n_spmmd_alf_c_ker_i4_avx2(int a_count, const int* a_columns,
                                                                   const double* a_values, int width, int offset,
                                                                   const double* values, const int* b_start,
                                                                   const int* b_end, const int* b_columns, double* c,
                                                                   double beta, double alpha);
/* alpha follows ldc here and beta in the version by rows; in both it is the last argument. */
QBR_API int QBR_CALL qbr_sparse_d_csr_ng_n_spmmd_alf_f_ker_i4_avx2(int a_count, const int* a_columns,
                                                                   const double* a_values, const double* values,
                                                                   const int* b_start, const int* b_end,
                                                                   const int* b_columns, double* c, int ldc,
                                                                   double alpha);
/* Two complex numbers by value follow each other here, beta first and alpha second, against the
   order that the handle functions and merges use. */
QBR_API int QBR_CALL qbr_sparse_c_csr_ng_n_spmmd_alf_c_ker_i4_avx2(int a_count, const int* a_columns,
                                                                   const qbr_complex_float* a_values, int width,
                                                                   int offset, const qbr_complex_float* values,
                                                                   const int* b_start, const int* b_end,
                                                                   const int* b_columns, qbr_complex_float* c,
                                                                   qbr_complex_float beta, qbr_complex_float alpha);
/* alpha = 0 does not save the call its effect on the caller's side: the rule for C is that of a
   sum, so its old contents remain as they are. */
QBR_API int QBR_CALL qbr_sparse_c_csr_ng_n_spmmd_alf_f_ker_i4_avx2(
    int a_count, const int* a_columns, const qbr_complex_float* a_values, const qbr_complex_float* values,
    const int* b_start, const int* b_end, const int* b_columns, qbr_complex_float* c, int ldc, qbr_complex_float alpha);
/* For beta = 0 a caller that has not filled C must know whether old contents are multiplied or
   overwritten; a NaN times 0 is NaN. Clearing C first avoids the question. */
QBR_API int QBR_CALL qbr_sparse_z_csr_ng_n_spmmd_alf_c_ker_i4_avx2(int a_count, const int* a_columns,
                                                                   const qbr_complex_double* a_values, int width,
                                                                   int offset, const qbr_complex_double* values,
                                                                   const int* b_start, const int* b_end,
                                                                   const int* b_columns, qbr_complex_double* c,
                                                                   qbr_complex_double beta, qbr_complex_double alpha);
/* The chosen version depends on two things, the layout of C and whether alpha is 1. A table of
   four pointers per element type covers rows of numbers. */
QBR_API int QBR_CALL qbr_sparse_z_csr_ng_n_spmmd_alf_f_ker_i4_avx2(int a_count, const int* a_columns,
                                                                   const qbr_complex_double* a_values,
                                                                   const qbr_complex_double* values, const int* b_start,
                                                                   const int* b_end, const int* b_columns,
                                                                   qbr_complex_double* c, int ldc,
                                                                   qbr_complex_double alpha);
/* With blocks a row of A gives `size` rows of C, so ldc is needed also by rows, where the kernels
   for numbers do without it. It comes last, behind `size`. The layouts of the blocks in A and B
   are told separately and need not agree. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ng_n_spmmd_c_ker_i4_avx2(int a_count, const int* a_columns, const float* a_values,
                                                               int width, int offset, const float* values,
                                                               const int* b_start, const int* b_end,
                                                               const int* b_columns, float* c, float beta, float alpha,
                                                               int a_by_columns, int b_by_columns, int size, int ldc);
/* Here ldc is in the middle, behind c, as in the version for numbers, and `size` is last. alpha is
   part of the list in both layouts; there is no plain version without it for blocks. */
QBR_API int QBR_CALL qbr_sparse_s_bsr_ng_n_spmmd_f_ker_i4_avx2(int a_count, const int* a_columns, const float* a_values,
                                                               const float* values, const int* b_start,
                                                               const int* b_end, const int* b_columns, float* c,
                                                               int ldc, float alpha, int a_by_columns, int b_by_columns,
                                                               int size);
/* Columns and starts count blocks: block column j of B leads to the columns j * size to j * size +
   size - 1 of C, and block k to the values from k * size * size on. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ng_n_spmmd_c_ker_i4_avx2(int a_count, const int* a_columns,
                                                               const double* a_values, int width, int offset,
                                                               const double* values, const int* b_start,
                                                               const int* b_end, const int* b_columns, double* c,
                                                               double beta, double alpha, int a_by_columns,
                                                               int b_by_columns, int size, int ldc);
/* Where numbers count from 1, the arrays that they lead to come one block early, which for values
   is size * size elements and not one. For size = 3 this is a shift of 9. */
QBR_API int QBR_CALL qbr_sparse_d_bsr_ng_n_spmmd_f_ker_i4_avx2(int a_count, const int* a_columns,
                                                               const double* a_values, const double* values,
                                                               const int* b_start, const int* b_end,
                                                               const int* b_columns, double* c, int ldc, double alpha,
                                                               int a_by_columns, int b_by_columns, int size);
/* The product of two blocks is a small dense product with size * size * size multiplications. For
   size 4 these are 64 for one pair of column numbers that has to be read. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ng_n_spmmd_c_ker_i4_avx2(
    int a_count, const int* a_columns, const qbr_complex_float* a_values, int width, int offset,
    const qbr_complex_float* values, const int* b_start, const int* b_end, const int* b_columns, qbr_complex_float* c,
    qbr_complex_float beta, qbr_complex_float alpha, int a_by_columns, int b_by_columns, int size, int ldc);
/* A block by columns is its transposed by rows. If both flags are wrong, A and B enter as
   transposed blocks, and the result is not just the transposed of the right one, as the order of
   the factors stays. */
QBR_API int QBR_CALL qbr_sparse_c_bsr_ng_n_spmmd_f_ker_i4_avx2(int a_count, const int* a_columns,
                                                               const qbr_complex_float* a_values,
                                                               const qbr_complex_float* values, const int* b_start,
                                                               const int* b_end, const int* b_columns,
                                                               qbr_complex_float* c, int ldc, qbr_complex_float alpha,
                                                               int a_by_columns, int b_by_columns, int size);
/* beta and alpha go before the four ints that describe the blocks; in the version by columns there
   is alpha alone in that position. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ng_n_spmmd_c_ker_i4_avx2(
    int a_count, const int* a_columns, const qbr_complex_double* a_values, int width, int offset,
    const qbr_complex_double* values, const int* b_start, const int* b_end, const int* b_columns, qbr_complex_double* c,
    qbr_complex_double beta, qbr_complex_double alpha, int a_by_columns, int b_by_columns, int size, int ldc);
/* To move to the next row of blocks, a caller advances c by `size` elements when C lies by
   columns, and by size * ldc when it lies by rows. */
QBR_API int QBR_CALL qbr_sparse_z_bsr_ng_n_spmmd_f_ker_i4_avx2(int a_count, const int* a_columns,
                                                               const qbr_complex_double* a_values,
                                                               const qbr_complex_double* values, const int* b_start,
                                                               const int* b_end, const int* b_columns,
                                                               qbr_complex_double* c, int ldc, qbr_complex_double alpha,
                                                               int a_by_columns, int b_by_columns, int size);
/* Rows of the upper triangle of A * T + beta * C, T the transposed of A with ascending rows. `passed`: entries of each
 * row of T that lie left of row `first`. beta = 0 does not clear infinities and NaN. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_syrkd_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, int t_base,
                                                                const float* t_values, const int* t_columns,
                                                                const int* t_start, const int* t_end, int* passed,
                                                                float beta, float* c, int ldc);
/* Element (i, j) with i <= j is c[i + j * ldc] here and c[i * ldc + j] in the version with c. The
   elements with i > j are not part of the result; a caller that wants the full matrix copies them
   from the other half. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_syrkd_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, int t_base,
                                                                const float* t_values, const int* t_columns,
                                                                const int* t_start, const int* t_end, int* passed,
                                                                float beta, float* c, int ldc);
/* `passed` lets a row of T be entered right at the diagonal. If row k of T has the columns 0, 2
   and 5, then for first = 2 its value is 1, as column 0 lies left. Row 2 of the result uses 2 and
   5, and for the next row the entry 2 has been passed, too. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_syrkd_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const double* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, int t_base,
                                                                const double* t_values, const int* t_columns,
                                                                const int* t_start, const int* t_end, int* passed,
                                                                double beta, double* c, int ldc);
/* An entry (i, k) of A means an entry (k, i) of T, so when row i comes to row k of T, the first
   entry not yet passed is column i itself. That is why one step forward for each visit is enough.
   It rests on ascending rows of T and on rows being taken in order. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_syrkd_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const double* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, int t_base,
                                                                const double* t_values, const int* t_columns,
                                                                const int* t_start, const int* t_end, int* passed,
                                                                double beta, double* c, int ldc);
/* `passed` is changed along the way and belongs to one range. Threads need an array each, filled
   for their own `first`; a second run over the same range has to begin with the first values
   again. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_syrkd_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const qbr_complex_float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, int t_base,
                                                                const qbr_complex_float* t_values, const int* t_columns,
                                                                const int* t_start, const int* t_end, int* passed,
                                                                qbr_complex_float beta, qbr_complex_float* c, int ldc);
/* A and T have a base each, so a matrix that counts from 1 can be combined with a transposed that
   the library has made counting from 0. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_syrkd_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const qbr_complex_float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, int t_base,
                                                                const qbr_complex_float* t_values, const int* t_columns,
                                                                const int* t_start, const int* t_end, int* passed,
                                                                qbr_complex_float beta, qbr_complex_float* c, int ldc);
/* T is handed over ready, with its own values: whether they are conjugated is decided where T is
   made. For A * A^H the values in T have to be the conjugates. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_syrkd_c_ker_i4_avx2(
    int first, int last, int n, int a_base, const qbr_complex_double* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const qbr_complex_double* t_values, const int* t_columns,
    const int* t_start, const int* t_end, int* passed, qbr_complex_double beta, qbr_complex_double* c, int ldc);
/* The rows of the upper triangle get shorter: of n = 4 rows, row 0 has 4 elements and row 3 has
   one. Equal numbers of rows are therefore unequal shares of work for threads. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_syrkd_f_ker_i4_avx2(
    int first, int last, int n, int a_base, const qbr_complex_double* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const qbr_complex_double* t_values, const int* t_columns,
    const int* t_start, const int* t_end, int* passed, qbr_complex_double beta, qbr_complex_double* c, int ldc);
/* alpha comes before beta here, in contrast to the spmmd kernels. It multiplies the products and
   not the old C. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_syrkd_alf_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                    const float* a_values, const int* a_columns,
                                                                    const int* a_start, const int* a_end, int t_base,
                                                                    const float* t_values, const int* t_columns,
                                                                    const int* t_start, const int* t_end, int* passed,
                                                                    float alpha, float beta, float* c, int ldc);
/* With A = {1, 2} as a single row, alpha = 3, beta = 2 and C = 1 the result is 3 * (1 + 4) + 2 * 1
   = 17. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_syrkd_alf_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                    const float* a_values, const int* a_columns,
                                                                    const int* a_start, const int* a_end, int t_base,
                                                                    const float* t_values, const int* t_columns,
                                                                    const int* t_start, const int* t_end, int* passed,
                                                                    float alpha, float beta, float* c, int ldc);
/* n is the order of C and so the number of rows of A; the number of its columns is not asked for,
   as the entries lead to the rows of T. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_syrkd_alf_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                    const double* a_values, const int* a_columns,
                                                                    const int* a_start, const int* a_end, int t_base,
                                                                    const double* t_values, const int* t_columns,
                                                                    const int* t_start, const int* t_end, int* passed,
                                                                    double alpha, double beta, double* c, int ldc);
/* The scaling by beta meets the elements of the upper triangle in the rows of the range, so ranges
   that cover the rows once scale C once. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_syrkd_alf_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                    const double* a_values, const int* a_columns,
                                                                    const int* a_start, const int* a_end, int t_base,
                                                                    const double* t_values, const int* t_columns,
                                                                    const int* t_start, const int* t_end, int* passed,
                                                                    double alpha, double beta, double* c, int ldc);
/* a_start and a_end are separate arrays, as are those of T, so neither matrix has to be without
   gaps. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_syrkd_alf_c_ker_i4_avx2(
    int first, int last, int n, int a_base, const qbr_complex_float* a_values, const int* a_columns, const int* a_start,
    const int* a_end, int t_base, const qbr_complex_float* t_values, const int* t_columns, const int* t_start,
    const int* t_end, int* passed, qbr_complex_float alpha, qbr_complex_float beta, qbr_complex_float* c, int ldc);
/* By columns a row of C is spread over memory with the step ldc, so each row touches n - i
   different columns. By rows the same elements are neighbours, which is the quicker case for this
   way of computing. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_syrkd_alf_f_ker_i4_avx2(
    int first, int last, int n, int a_base, const qbr_complex_float* a_values, const int* a_columns, const int* a_start,
    const int* a_end, int t_base, const qbr_complex_float* t_values, const int* t_columns, const int* t_start,
    const int* t_end, int* passed, qbr_complex_float alpha, qbr_complex_float beta, qbr_complex_float* c, int ldc);
/* On the diagonal of A * A^H the exact result is real, |a|^2 summed up. The kernel treats these
   elements like the others, and the imaginary parts come out as the products give them. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_syrkd_alf_c_ker_i4_avx2(
    int first, int last, int n, int a_base, const qbr_complex_double* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const qbr_complex_double* t_values, const int* t_columns,
    const int* t_start, const int* t_end, int* passed, qbr_complex_double alpha, qbr_complex_double beta,
    qbr_complex_double* c, int ldc);
/* A wrong or unsorted T is not noticed. Entries left of the diagonal would then be added to
   elements below it, or parts of the upper triangle be left out. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_syrkd_alf_f_ker_i4_avx2(
    int first, int last, int n, int a_base, const qbr_complex_double* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const qbr_complex_double* t_values, const int* t_columns,
    const int* t_start, const int* t_end, int* passed, qbr_complex_double alpha, qbr_complex_double beta,
    qbr_complex_double* c, int ldc);
/* The upper triangle of A^H * A + beta * C, one outer product for each row of A. What these give below the diagonal is
 * added there, too. beta meets the whole triangle in every call: it is 1 for all ranges of rows but the first. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_t_syrkd_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, float beta,
                                                                float* c, int ldc);
/* No transposed matrix is needed: a row with 2 in column 0 and 3 in column 2 adds 4 to (0, 0), 6
   to (0, 2) and 9 to (2, 2). The order n of C is the number of columns of A here, not that of its
   rows. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_t_syrkd_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, float beta,
                                                                float* c, int ldc);
/* Different rows of A write the same elements of C. Threads must not work on one C at the same
   time with this kernel; each needs a C of its own, to be added up later, in contrast to the
   version g_n. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_t_syrkd_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const double* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, double beta,
                                                                double* c, int ldc);
/* If two calls for two halves of the rows both used beta = 0.5, the old C would count 0.25 times
   and the first half of the products 0.5 times. Hence beta for the first range and 1 for the
   others. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_t_syrkd_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const double* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, double beta,
                                                                double* c, int ldc);
/* For complex numbers the first factor is conjugated: a row with i in column 0 and 1 in column 1
   adds conj(i) * 1 = -i to (0, 1). On the diagonal this gives |a|^2. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_t_syrkd_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const qbr_complex_float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end,
                                                                qbr_complex_float beta, qbr_complex_float* c, int ldc);
/* As elements below the diagonal may be changed, a caller that keeps other data there, for example
   a second triangle in the same square, has to store them elsewhere. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_t_syrkd_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const qbr_complex_float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end,
                                                                qbr_complex_float beta, qbr_complex_float* c, int ldc);
/* The cost of a row grows with the square of its length: 10 entries make 55 products for the upper
   triangle, 1000 make about half a million. One nearly full row can take longer than all others
   together. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_t_syrkd_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const qbr_complex_double* a_values,
                                                                const int* a_columns, const int* a_start,
                                                                const int* a_end, qbr_complex_double beta,
                                                                qbr_complex_double* c, int ldc);
/* The range may be empty, with first = last, and beta still meets the triangle: such a call is a
   way to scale C without adding to it. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_t_syrkd_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                const qbr_complex_double* a_values,
                                                                const int* a_columns, const int* a_start,
                                                                const int* a_end, qbr_complex_double beta,
                                                                qbr_complex_double* c, int ldc);
/* alpha stands before beta, behind the arrays of A. It goes with the products; for the ranges
   after the first, alpha keeps its value while beta becomes 1. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_t_syrkd_alf_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                    const float* a_values, const int* a_columns,
                                                                    const int* a_start, const int* a_end, float alpha,
                                                                    float beta, float* c, int ldc);
/* Columns less a_base are used as rows and as columns of C, so C has to be at least as large as
   the highest column that occurs. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_t_syrkd_alf_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                    const float* a_values, const int* a_columns,
                                                                    const int* a_start, const int* a_end, float alpha,
                                                                    float beta, float* c, int ldc);
/* An example with alpha = 2, beta = 1 and C = 0: the row with 2 in column 0 and 3 in column 2 adds
   8, 12 and 18 to (0, 0), (0, 2) and (2, 2). */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_t_syrkd_alf_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                    const double* a_values, const int* a_columns,
                                                                    const int* a_start, const int* a_end, double alpha,
                                                                    double beta, double* c, int ldc);
/* The rows of A need not be sorted for the sum to be right, since each pair of entries leads to
   its element by the two columns. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_t_syrkd_alf_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                    const double* a_values, const int* a_columns,
                                                                    const int* a_start, const int* a_end, double alpha,
                                                                    double beta, double* c, int ldc);
/* Both scalars are complex. A result that is to stay Hermitian needs a real alpha and a real beta;
   the kernel does not demand it. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_t_syrkd_alf_c_ker_i4_avx2(
    int first, int last, int n, int a_base, const qbr_complex_float* a_values, const int* a_columns, const int* a_start,
    const int* a_end, qbr_complex_float alpha, qbr_complex_float beta, qbr_complex_float* c, int ldc);
/* ldc is the distance of columns here, and of rows in the version with c; it is at least n in
   both. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_t_syrkd_alf_f_ker_i4_avx2(
    int first, int last, int n, int a_base, const qbr_complex_float* a_values, const int* a_columns, const int* a_start,
    const int* a_end, qbr_complex_float alpha, qbr_complex_float beta, qbr_complex_float* c, int ldc);
/* Repeated columns in a row of A are simply further entries: each is paired with the others, which
   gives the same as one entry with their sum, apart from rounding. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_t_syrkd_alf_c_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                    const qbr_complex_double* a_values,
                                                                    const int* a_columns, const int* a_start,
                                                                    const int* a_end, qbr_complex_double alpha,
                                                                    qbr_complex_double beta, qbr_complex_double* c,
                                                                    int ldc);
/* Compared with g_n this version trades the transposed matrix for a C that cannot be shared. Which
   one is better depends on whether T is there anyway and on how large C is. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_t_syrkd_alf_f_ker_i4_avx2(int first, int last, int n, int a_base,
                                                                    const qbr_complex_double* a_values,
                                                                    const int* a_columns, const int* a_start,
                                                                    const int* a_end, qbr_complex_double alpha,
                                                                    qbr_complex_double beta, qbr_complex_double* c,
                                                                    int ldc);
/* Rows of the upper triangle of alpha * A * B * A^H + beta * C for a dense B, of which the upper triangle is read. `w`
 * has room for a row. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_syprd_c_ker_i4_avx2(int first, int last, int n, int inner, int a_base,
                                                                const float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, const float* b,
                                                                int ldb, float alpha, float beta, float* c, int ldc,
                                                                float* w);
/* A row of A * B is formed first and then multiplied with the rows of A^H. With the row {1, 2} of
   A and B with the rows {1, 3} and {3, 5} this is {7, 13}, and with the same row again 7 + 26 =
   33. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_syprd_f_ker_i4_avx2(int first, int last, int n, int inner, int a_base,
                                                                const float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, const float* b,
                                                                int ldb, float alpha, float beta, float* c, int ldc,
                                                                float* w);
/* Since just the upper triangle of B is read, the element (1, 0) is taken from (0, 1). The lower
   half of the array may hold anything, but it still has its place. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_syprd_c_ker_i4_avx2(int first, int last, int n, int inner, int a_base,
                                                                const double* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, const double* b,
                                                                int ldb, double alpha, double beta, double* c, int ldc,
                                                                double* w);
/* A has n rows and `inner` columns, and B the order `inner`, so ldb is at least `inner` and ldc at
   least n. The two sizes stand next to each other and are easily exchanged when they are equal in
   the first tests. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_syprd_f_ker_i4_avx2(int first, int last, int n, int inner, int a_base,
                                                                const double* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end, const double* b,
                                                                int ldb, double alpha, double beta, double* c, int ldc,
                                                                double* w);
/* For complex numbers the missing half of a Hermitian B is the conjugate: (1, 0) is conj of (0,
   1). The diagonal of such a matrix is real. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_syprd_c_ker_i4_avx2(int first, int last, int n, int inner, int a_base,
                                                                const qbr_complex_float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end,
                                                                const qbr_complex_float* b, int ldb,
                                                                qbr_complex_float alpha, qbr_complex_float beta,
                                                                qbr_complex_float* c, int ldc, qbr_complex_float* w);
/* The letter at the end is for the dense matrices. Of the symmetric kernels for dense results this
   is the one that takes A once and needs no transposed: the rows of A serve as the conjugated
   columns of A^H. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_syprd_f_ker_i4_avx2(int first, int last, int n, int inner, int a_base,
                                                                const qbr_complex_float* a_values, const int* a_columns,
                                                                const int* a_start, const int* a_end,
                                                                const qbr_complex_float* b, int ldb,
                                                                qbr_complex_float alpha, qbr_complex_float beta,
                                                                qbr_complex_float* c, int ldc, qbr_complex_float* w);
/* Rows of the result do not depend on each other, so ranges can go to several threads if each has
   its own `w`. They share A and B, which are const. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_syprd_c_ker_i4_avx2(int first, int last, int n, int inner, int a_base,
                                                                const qbr_complex_double* a_values,
                                                                const int* a_columns, const int* a_start,
                                                                const int* a_end, const qbr_complex_double* b, int ldb,
                                                                qbr_complex_double alpha, qbr_complex_double beta,
                                                                qbr_complex_double* c, int ldc, qbr_complex_double* w);
/* The row of A * B is computed anew for each row of A and is as long as B is wide, however few
   entries A has; the work therefore grows with rows * inner even for a very sparse A. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_syprd_f_ker_i4_avx2(int first, int last, int n, int inner, int a_base,
                                                                const qbr_complex_double* a_values,
                                                                const int* a_columns, const int* a_start,
                                                                const int* a_end, const qbr_complex_double* b, int ldb,
                                                                qbr_complex_double alpha, qbr_complex_double beta,
                                                                qbr_complex_double* c, int ldc, qbr_complex_double* w);

/* ---- Sparse times sparse, row by row into arrays that have room for them: count first, then compute. Markers hold a
 * negative number for each column of every factor but A. spmm uses stored numbers as they are: where they count from 1,
 * what they lead to, `marker` too, comes one element (or block) early. ---- */

/* How many entries each row of A * B, A * T from the diagonal on, and A * B * R from the diagonal on will have: row i
 * in counts[i + 1]. The last two add to what is there, and leave marks, `passed` and `skips` that the next pass must
 * not see. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_spmm_notr_row_struct_i4_avx2(int first, int last, int* marks,
                                                                         const int* a_start, const int* a_end,
                                                                         const char* a_values, const int* a_columns,
                                                                         const int* b_start, const int* b_end,
                                                                         const int* b_columns, int* counts);
/* Row i is counted in counts[i + 1], so that adding up in place gives the starts: with counts {0,
   3, 0, 2} the sums {0, 3, 3, 5} say that row 0 has the places 0 to 2, row 1 none, and row 2 the
   places 3 and 4. For base 1, counts[0] begins as 1. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_spmm_notr_row_struct_i4_avx2(int first, int last, int* marks,
                                                                         const int* a_start, const int* a_end,
                                                                         const char* a_values, const int* a_columns,
                                                                         const int* b_start, const int* b_end,
                                                                         const int* b_columns, int* counts);
/* The values are passed as char and the four versions have one and the same list: how many entries
   a row gets depends on where entries stand, not on their numbers. Products that cancel to 0 still
   count as entries. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_spmm_notr_row_struct_i4_avx2(int first, int last, int* marks,
                                                                         const int* a_start, const int* a_end,
                                                                         const char* a_values, const int* a_columns,
                                                                         const int* b_start, const int* b_end,
                                                                         const int* b_columns, int* counts);
/* `marks` remembers for a column in which row it was last seen, so a column that several rows of B
   bring is counted once, and nothing has to be cleared between rows. It starts negative, as 0 is
   the number of a real row. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_spmm_notr_row_struct_i4_avx2(int first, int last, int* marks,
                                                                         const int* a_start, const int* a_end,
                                                                         const char* a_values, const int* a_columns,
                                                                         const int* b_start, const int* b_end,
                                                                         const int* b_columns, int* counts);
/* In this list `marks` and `passed` come first, before the range, in contrast to spmm. The counts
   are added to, so they have to be zero before the first call. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_syrk_notr_struct_i4_avx2(int* marks, int* passed, int first, int last,
                                                                     int a_base, const char* a_values,
                                                                     const int* a_columns, const int* a_start,
                                                                     const int* a_end, int t_base, const char* t_values,
                                                                     const int* t_columns, const int* t_start,
                                                                     const int* t_end, int* counts);
/* For each row the entries from the diagonal on are counted, which `passed` makes possible without
   comparing columns. It moves on as in the dense kernels, so it must be set back before the pass
   that computes. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_syrk_notr_struct_i4_avx2(int* marks, int* passed, int first, int last,
                                                                     int a_base, const char* a_values,
                                                                     const int* a_columns, const int* a_start,
                                                                     const int* a_end, int t_base, const char* t_values,
                                                                     const int* t_columns, const int* t_start,
                                                                     const int* t_end, int* counts);
/* Ranges for threads need their own `marks` and `passed`, while `counts` can be shared: each row
   writes its own element. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_syrk_notr_struct_i4_avx2(int* marks, int* passed, int first, int last,
                                                                     int a_base, const char* a_values,
                                                                     const int* a_columns, const int* a_start,
                                                                     const int* a_end, int t_base, const char* t_values,
                                                                     const int* t_columns, const int* t_start,
                                                                     const int* t_end, int* counts);
/* Both matrices have a base here, and it is subtracted inside. The early addresses that spmm asks
   for are not used in this family. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_syrk_notr_struct_i4_avx2(int* marks, int* passed, int first, int last,
                                                                     int a_base, const char* a_values,
                                                                     const int* a_columns, const int* a_start,
                                                                     const int* a_end, int t_base, const char* t_values,
                                                                     const int* t_columns, const int* t_start,
                                                                     const int* t_end, int* counts);
/* Three factors in two steps: the columns of a row of A * B are collected in `list`, then the rows
   of R that they name are counted from the diagonal on. `skips` has a place for each row of R and
   says how much of it lies left of the diagonal. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_sypr_notr_row_struct_i4_avx2(
    int* marks, int* list, int* skips, int first, int last, int a_base, const char* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int b_base, const char* b_values, const int* b_columns, const int* b_start,
    const int* b_end, int r_base, const char* r_values, const int* r_columns, const int* r_start, const int* r_end,
    int* counts, int* work);
/* R is the transposed of A in the product that the handle function forms, and comes as a matrix of
   its own with its own base. It needs ascending rows, since `skips` just moves forward. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_sypr_notr_row_struct_i4_avx2(
    int* marks, int* list, int* skips, int first, int last, int a_base, const char* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int b_base, const char* b_values, const int* b_columns, const int* b_start,
    const int* b_end, int r_base, const char* r_values, const int* r_columns, const int* r_start, const int* r_end,
    int* counts, int* work);
/* The first pass leaves `skips` beyond the entries that the second one needs from the start.
   Setting it back to 0 and the marks to a negative number between the passes is part of the
   sequence. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_sypr_notr_row_struct_i4_avx2(
    int* marks, int* list, int* skips, int first, int last, int a_base, const char* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int b_base, const char* b_values, const int* b_columns, const int* b_start,
    const int* b_end, int r_base, const char* r_values, const int* r_columns, const int* r_start, const int* r_end,
    int* counts, int* work);
/* `work` is the last argument and has no counterpart in the kernels that compute. `marks`, `list`,
   `skips` and `work` are scratch room, so each thread brings its own. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_sypr_notr_row_struct_i4_avx2(
    int* marks, int* list, int* skips, int first, int last, int a_base, const char* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int b_base, const char* b_values, const int* b_columns, const int* b_start,
    const int* b_end, int r_base, const char* r_values, const int* r_columns, const int* r_start, const int* r_end,
    int* counts, int* work);
/* Rows of A * B: columns and values, columns alone (pattern), values for columns that are there (values). `late_zeros`:
 * columns that do not stand in the first row of B that is used start from +0 in place of -0. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_spmm_notr_row_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns);
/* A marker tells for a column where in the row of the result it already is. The first product for
   a column takes a new place, later ones are added there. The columns of the result therefore
   stand in the order in which they are met and not sorted. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_spmm_notr_row_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns);
/* The zeros matter because -0 + a is a for every a, also for a = -0, while +0 + -0 is +0. Starting
   from -0 keeps the sign of a product that is a negative zero; starting from +0 loses it. Other
   numbers come out the same. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_spmm_notr_row_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns);
/* c_start has to be final before the call, from the counting pass. It says where each row begins,
   so rows can be computed in several threads at once, each with a marker of its own. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_spmm_notr_row_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns);
/* Writes the columns and no values, though the list is the same as for the full kernel. This is
   the first half of work in stages: the pattern is kept and filled with numbers later. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_spmm_notr_row_pattern_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns);
/* The second half: it needs c_columns filled for these rows, reads them to set up the marker, and
   computes the values. It can be repeated for matrices with new numbers and the same pattern,
   without counting again. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_spmm_notr_row_values_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns);
/* A pattern made for float serves for double as well, as columns have no precision. What differs
   between the two versions is the type of the pointers for values. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_spmm_notr_row_pattern_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns);
/* The columns that are there have to include each one that the product leads to. One that is
   missing has no place, and its marker would point to nothing sensible. Additional ones keep the
   zero they start with. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_spmm_notr_row_values_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns);
/* Order within a row is decided here. If the columns are sorted after this pass and before the
   values are computed, the values follow the sorted order, since the marker is filled from the
   columns as they stand. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_spmm_notr_row_pattern_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns);
/* `late_zeros` plays its part in the values: whether a column stands in the first row of B that is
   used decides which zero it starts from. It makes results agree to the last bit with those of the
   kernel that does both at once. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_spmm_notr_row_values_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns);
/* c_base is what the written columns count from, b_base what those of B do. They may differ, and
   the difference is added to each column that is copied. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_spmm_notr_row_pattern_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns);
/* For numbers from 1, b_start is reached through `a_columns` as it is written and so comes one
   element early; the same goes for the arrays that `a_start` and `b_start` lead to. Forgetting one
   of them moves the whole product by one row or column. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_spmm_notr_row_values_i4_avx2(
    int unused, int late_zeros, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns);
/* The same for blocks of order `size`, by rows (r) or columns (c) in A, B and the result. To `marker` lead the columns
 * as they are written: it comes early where those of the result count from 1. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_spmm_notr_row_rrr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns, int size);
/* The three letters are the layouts of A, B and the result. By rows a block product adds rows of
   B's block, multiplied by elements of A's, to rows of the result. This one takes A by columns and
   still writes the result by rows. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_spmm_notr_row_crr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns, int size);
/* A by rows, B by columns, the result by rows. An element of the result is then the inner product
   of two stretches of neighbours, one from each block. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_spmm_notr_row_rcr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns, int size);
/* The case of blocks by columns throughout. There are four combinations: the result is by rows in
   the three where at least one of the factors is, and by columns here. A result in another layout
   has to be converted. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_spmm_notr_row_ccc_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns, int size);
/* `size` is the last argument; a block has size * size values, in A, B and the result. c_start
   counts blocks, so the room for values is the number of blocks times this square: 10 blocks of
   order 3 take 90. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_spmm_notr_row_rrr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns, int size);
/* The two first ints are not read, while numbers use the second one for the choice of zeros. The
   remaining list is the same but for `size`. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_spmm_notr_row_crr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns, int size);
/* The marker works for blocks as for numbers: it tells which block of the row a column has. A new
   block must be cleared or set by its first product, and later ones add to it. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_spmm_notr_row_rcr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns, int size);
/* The counting pass for numbers fits here, too: its arrays say where entries stand, whether these
   are numbers or blocks. There is no kernel of its own for counting blocks. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_spmm_notr_row_ccc_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns, int size);
/* A block that comes out as zeros is kept: the pattern follows from the positions of the factors. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_spmm_notr_row_rrr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns, int size);
/* The kernels do not look at a layout at run time. The caller picks the name by the layouts of the
   factors, and then knows from it how the result lies. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_spmm_notr_row_crr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns, int size);
/* In terms of the whole matrix, block (i, j) of the result has the rows i * size to i * size +
   size - 1. The range `first` to `last` counts such rows of blocks. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_spmm_notr_row_rcr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns, int size);
/* With early addresses for numbers that count from 1, values shift by a whole block: size * size
   elements. For size 2 that is 4, and 1 is wrong although it looks like the case of single
   numbers. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_spmm_notr_row_ccc_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns, int size);
/* c_values and c_columns are both written, in the order of first appearance. Sorting a row
   afterwards means moving whole blocks along with their column numbers. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_spmm_notr_row_rrr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns, int size);
/* Complex blocks are multiplied without conjugation: the plain operation is meant. For other
   operations a factor is prepared as a matrix of its own first. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_spmm_notr_row_crr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns, int size);
/* The arrays of the factors are const and can be shared by threads; `marker` cannot, as it
   describes the row that is just being computed. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_spmm_notr_row_rcr_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns, int size);
/* The same matrix may be A and B, for a square. The result has to be somewhere else, since rows of
   B are read until the last row is finished. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_spmm_notr_row_ccc_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns, int size);
/* From here on the names end with values: c_columns is input and holds the pattern, c_values the
   output. The list is the same as for the kernels that do both, so the caller has to know that the
   columns must be there. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_spmm_notr_row_rrr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns, int size);
/* There are no kernels for the pattern of blocks, since it is the same as that of numbers at the
   same positions: the csr ones named pattern serve, with starts and columns of the blocks. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_spmm_notr_row_crr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns, int size);
/* Layouts enter in the values alone; one pattern is good for the four combinations of letters. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_spmm_notr_row_rcr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns, int size);
/* As each block of the row exists before the first product, all of them have to begin with zeros.
   Blocks that no product reaches stay zero. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_spmm_notr_row_ccc_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const float* b_values, int b_base, int c_base, const int* c_start, float* c_values, int* c_columns, int size);
/* Renewing the values for a pattern that is known saves the counting and the search for places,
   but each product of blocks is computed again in full. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_spmm_notr_row_rrr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns, int size);
/* The pattern must come from factors with the same positions. If A or B has got a new block in the
   meantime, the product leads to a column without a place in the row. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_spmm_notr_row_crr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns, int size);
/* c_start must be the one that the pattern was made with, including its base; c_base alone does
   not describe where the rows begin. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_spmm_notr_row_rcr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns, int size);
/* Results do not depend on how the rows are divided among threads: each row is computed by itself,
   with its products in the order of the entries of A. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_spmm_notr_row_ccc_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const double* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const double* b_values, int b_base, int c_base, const int* c_start, double* c_values, int* c_columns, int size);
/* The marker has to hold negative numbers before the call, and the columns of the result are its
   index as they are written, with their base. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_spmm_notr_row_rrr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns, int size);
/* `size` has to be the one of A, B and the result alike; a product of matrices with different
   block sizes needs a conversion before it. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_spmm_notr_row_crr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns, int size);
/* c_columns is declared as int* though it is read here, to keep one type of pointer for both kinds
   of kernels. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_spmm_notr_row_rcr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns, int size);
/* Blocks by columns in the three matrices: the columns of the result's block are sums of columns
   of A's block. Code that treats the three as transposed blocks by rows has to exchange the
   factors as well. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_spmm_notr_row_ccc_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_float* a_values, const int* a_columns, const int* b_start, const int* b_end, const int* b_columns,
    const qbr_complex_float* b_values, int b_base, int c_base, const int* c_start, qbr_complex_float* c_values,
    int* c_columns, int size);
/* For complex numbers nothing changes in the sequence: count, add up the counts, write the
   pattern, compute the values, and repeat the last step when the numbers change. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_spmm_notr_row_rrr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns, int size);
/* A is by columns and B by rows: each column of A's block meets the row of B's block with the same
   number, and the result by rows collects these outer products. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_spmm_notr_row_crr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns, int size);
/* As each element here is an inner product over `size` pairs, this combination profits least from
   wide registers and most from blocks that are a multiple of a register in length. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_spmm_notr_row_rcr_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns, int size);
/* The last of the kernels for general products of blocks. Those that follow compute one triangle
   of a symmetric result. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_spmm_notr_row_ccc_values_i4_avx2(
    int unused, int unused2, int first, int last, int* marker, const int* a_start, const int* a_end,
    const qbr_complex_double* a_values, const int* a_columns, const int* b_start, const int* b_end,
    const int* b_columns, const qbr_complex_double* b_values, int b_base, int c_base, const int* c_start,
    qbr_complex_double* c_values, int* c_columns, int size);
/* Rows of A * T from the diagonal on, T the transposed of A with ascending rows; for numbers and for blocks */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_syrk_notr_row_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const float* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const float* t_values, const int* t_columns, const int* t_start,
    const int* t_end, int c_base, float* c_values, int* c_columns, const int* c_start);
/* c_start comes last here, behind the columns, where spmm has it before the values. The marker and
   `passed` come first. The order of the arguments follows the family and not the meaning. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_syrk_notr_row_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const double* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const double* t_values, const int* t_columns, const int* t_start,
    const int* t_end, int c_base, double* c_values, int* c_columns, const int* c_start);
/* The first entry that a row gets need not be its diagonal: columns appear in the order of the
   products. Each is at or right of the diagonal, as the entries of T left of it are passed over. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_syrk_notr_row_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const qbr_complex_float* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const qbr_complex_float* t_values, const int* t_columns,
    const int* t_start, const int* t_end, int c_base, qbr_complex_float* c_values, int* c_columns, const int* c_start);
/* `passed` has to begin as in the counting pass, with the number of entries in each row of T that
   lie left of row `first`; for first = 0 these are zeros. After the call it belongs to row `last`,
   so the next range can go on with it. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_syrk_notr_row_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const qbr_complex_double* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const qbr_complex_double* t_values, const int* t_columns,
    const int* t_start, const int* t_end, int c_base, qbr_complex_double* c_values, int* c_columns, const int* c_start);
/* With blocks, T's blocks have to be the transposed ones, not just their positions. A diagonal
   block of the result is symmetric in itself and is stored whole, unlike the blocks below the
   diagonal, which are left out. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_syrk_notr_rr_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const float* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const float* t_values, const int* t_columns, const int* t_start,
    const int* t_end, int c_base, float* c_values, int* c_columns, const int* c_start, int size);
/* Here the blocks lie by columns. A and T have the same layout in both kernels, rr and cc; there
   is none for mixed ones, since T is made by the library and can follow A. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_syrk_notr_cc_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const float* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const float* t_values, const int* t_columns, const int* t_start,
    const int* t_end, int c_base, float* c_values, int* c_columns, const int* c_start, int size);
/* `size` comes behind c_start as the last argument. `passed` counts blocks, as do the starts and
   the columns. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_syrk_notr_rr_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const double* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const double* t_values, const int* t_columns, const int* t_start,
    const int* t_end, int c_base, double* c_values, int* c_columns, const int* c_start, int size);
/* Room for values is size * size for each block that was counted. The counting kernel for numbers
   gives the number of blocks if it gets the positions of the blocks. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_syrk_notr_cc_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const double* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const double* t_values, const int* t_columns, const int* t_start,
    const int* t_end, int c_base, double* c_values, int* c_columns, const int* c_start, int size);
/* For a Hermitian result, T carries conjugated blocks. The kernel multiplies what it is given and
   does not conjugate. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_syrk_notr_rr_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const qbr_complex_float* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const qbr_complex_float* t_values, const int* t_columns,
    const int* t_start, const int* t_end, int c_base, qbr_complex_float* c_values, int* c_columns, const int* c_start,
    int size);
/* Just the layout differs from rr; positions, `passed` and marker develop in the same way, so
   scratch arrays prepared for one fit the other. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_syrk_notr_cc_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const qbr_complex_float* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const qbr_complex_float* t_values, const int* t_columns,
    const int* t_start, const int* t_end, int c_base, qbr_complex_float* c_values, int* c_columns, const int* c_start,
    int size);
/* a_base, t_base and c_base are independent. Subtracting them inside means that no array comes
   early in this family. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_syrk_notr_rr_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const qbr_complex_double* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const qbr_complex_double* t_values, const int* t_columns,
    const int* t_start, const int* t_end, int c_base, qbr_complex_double* c_values, int* c_columns, const int* c_start,
    int size);
/* Rows of blocks near the top have more blocks from the diagonal on than those at the bottom, so
   equal ranges are not equal work for threads. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_syrk_notr_cc_i4_avx2(
    int* marker, int* passed, int first, int last, int a_base, const qbr_complex_double* a_values, const int* a_columns,
    const int* a_start, const int* a_end, int t_base, const qbr_complex_double* t_values, const int* t_columns,
    const int* t_start, const int* t_end, int c_base, qbr_complex_double* c_values, int* c_columns, const int* c_start,
    int size);
/* Rows of A * B * R from the diagonal on. `list` and `sums` hold a row of A * B; `skips`, 0 at first, grows with the
 * rows. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_sypr_notr_row_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int unused, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start);
/* In the step from A * B to the result, each column in `list` names a row of R, and `sums` has the
   number that it is multiplied with. `sums` is indexed so that the next row of A can begin anew,
   which is why it is scratch room and not a result. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_sypr_notr_row_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int unused, int a_base,
    const double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values,
    int* c_columns, const int* c_start);
/* `skips` says how many entries of a row of R lie left of the current row. It grows with the rows,
   so it has to start from 0 with row 0, and rows must be taken upwards. With a row of R that has
   the columns 1 and 4, it is 0 for row 1, 1 for row 3 and 2 for row 6. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_sypr_notr_row_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int unused, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start);
/* B is symmetric but has to be given here with both triangles for a full row of A * B; the kernel
   sees a general matrix. A triangle alone would give half of the sums. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_sypr_notr_row_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int unused, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start);
/* Writes the columns of the result from the diagonal on, and no values. It goes through the same
   two steps as the full kernel, with positions in place of numbers, and moves `skips` as well. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_sypr_notr_row_pattern_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int unused, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start);
/* Needs the columns from the pattern kernel and `skips` set back to 0 in between, as the pattern
   pass has moved it to the end of the rows. */
QBR_API void QBR_CALL qbr_sparse_s_csr__g_n_sypr_notr_row_values_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int unused, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start);
/* The first marker use is for columns of B, the second for columns of R, so the marker has to be
   long enough for the wider one and hold negative numbers for both. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_sypr_notr_row_pattern_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int unused, int a_base,
    const double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values,
    int* c_columns, const int* c_start);
/* An entry of the result is a sum over pairs, A's entry times B's times R's. Forming the row of A
   * B first means that each number of it is computed once, though several columns of the result
   use it. */
QBR_API void QBR_CALL qbr_sparse_d_csr__g_n_sypr_notr_row_values_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int unused, int a_base,
    const double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values,
    int* c_columns, const int* c_start);
/* `sums` is in the list but concerns numbers, not positions. The four variants for one element
   type share one list so that a caller can choose by a pointer. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_sypr_notr_row_pattern_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int unused, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start);
/* c_base applies to the columns that were written by the pattern pass; both passes must get the
   same one. */
QBR_API void QBR_CALL qbr_sparse_c_csr__g_n_sypr_notr_row_values_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int unused, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start);
/* R is usually A transposed, and conjugated for complex numbers. The kernel treats it as an
   independent matrix: with any other R the upper triangle of A * B * R is computed, and the lower
   one cannot be had by mirroring. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_sypr_notr_row_pattern_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int unused, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start);
/* Threads need their own marker, list, sums and skips. A thread that begins in the middle has to
   bring `skips` to the state for its first row, since it starts from 0 with row 0. */
QBR_API void QBR_CALL qbr_sparse_z_csr__g_n_sypr_notr_row_values_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int unused, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start);
/* Between `last` and `a_base` the unread int of the csr versions is missing here. The lists
   therefore differ in the middle as well as by `size` at the end. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_sypr_notr_rr_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start, int size);
/* The factors may have different layouts: the two letters tell them, and there is a kernel for
   each of the four pairs. No flag is read at run time. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_sypr_notr_cr_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start, int size);
/* `sums` holds blocks here: size * size elements for each block column of a row of A * B. For 100
   block columns of order 4 this is 1600 elements, not 100. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_sypr_notr_rc_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start, int size);
/* Both letters are c. As the name has two letters for more than two matrices, the layouts of the
   others follow from the pair and cannot be chosen freely. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_sypr_notr_cc_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start, int size);
/* The diagonal blocks of the result are computed whole, and rounding can make their two halves
   differ in the last digits. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_sypr_notr_rr_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int a_base, const double* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const double* b_values,
    const int* b_columns, const int* b_start, const int* b_end, int r_base, const double* r_values,
    const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values, int* c_columns,
    const int* c_start, int size);
/* `list` and `skips` count blocks and are as long as for a matrix of numbers with the same
   positions; just `sums` and the values grow with the size. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_sypr_notr_cr_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int a_base, const double* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const double* b_values,
    const int* b_columns, const int* b_start, const int* b_end, int r_base, const double* r_values,
    const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values, int* c_columns,
    const int* c_start, int size);
/* The order of the products cannot be exchanged for blocks: it is A's block times B's, and that
   times R's. For numbers the order would not matter. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_sypr_notr_rc_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int a_base, const double* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const double* b_values,
    const int* b_columns, const int* b_start, const int* b_end, int r_base, const double* r_values,
    const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values, int* c_columns,
    const int* c_start, int size);
/* The result begins with zeros for each new block and collects one product for each column in
   `list` whose row in R has that block column. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_sypr_notr_cc_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int a_base, const double* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const double* b_values,
    const int* b_columns, const int* b_start, const int* b_end, int r_base, const double* r_values,
    const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values, int* c_columns,
    const int* c_start, int size);
/* Starts come in pairs, start and end, for the three factors. The result has c_start alone, as its
   rows follow each other without gaps. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_sypr_notr_rr_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start, int size);
/* Room for c_columns and c_values comes from the caller, after the counting pass with the
   positions of blocks. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_sypr_notr_cr_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start, int size);
/* An example with size 1 is that for numbers: the row {1, 2} of A with B = {1, 3; 3, 5} gives the
   sums 7 and 13, and with R holding 1 and 2 in one column the entry 33. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_sypr_notr_rc_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start, int size);
/* `skips` passes over blocks that lie wholly left of the diagonal block. The diagonal block itself
   always counts, with its lower half, too. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_sypr_notr_cc_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start, int size);
/* The sequence for threads is that of the csr kernels: scratch arrays for each thread, shared
   factors, and rows of the result that do not overlap. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_sypr_notr_rr_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start, int size);
/* The bases of A, B, R and the result are separate arguments; mixing factors that count from 0 and
   from 1 is possible without changing their arrays. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_sypr_notr_cr_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start, int size);
/* Complex blocks take 16 * size * size bytes each; for size 4 a block has 256 bytes, and `sums`
   for a wide B soon outgrows the caches. The columns in `list` limit what is really touched. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_sypr_notr_rc_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start, int size);
/* The last of the kernels that find positions and values together; the ones below keep positions
   fixed. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_sypr_notr_cc_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start, int size);
/* c_columns has to be filled for these rows. The pattern for blocks comes from the csr kernel
   named pattern, which sees the positions of the blocks as those of numbers. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_sypr_notr_rr_values_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start, int size);
/* `skips` starts from 0 here, too: computing values goes through the rows of R in the same way as
   finding the pattern. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_sypr_notr_cr_values_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start, int size);
/* When A changes its numbers, R has to be renewed from it before this call, or the product mixes
   an old and a new A. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_sypr_notr_rc_values_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start, int size);
/* Nothing reports a column that is missing in the pattern; the caller vouches for the positions
   being those of the product. */
QBR_API void QBR_CALL qbr_sparse_s_bsr__g_n_sypr_notr_cc_values_i4_avx2(
    int* marker, int* list, float* sums, int* skips, int first, int last, int a_base, const float* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const float* b_values, const int* b_columns,
    const int* b_start, const int* b_end, int r_base, const float* r_values, const int* r_columns, const int* r_start,
    const int* r_end, int c_base, float* c_values, int* c_columns, const int* c_start, int size);
/* The arguments are those of the kernel without values in its name, so a switch between a first
   and a later computation is a change of the pointer. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_sypr_notr_rr_values_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int a_base, const double* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const double* b_values,
    const int* b_columns, const int* b_start, const int* b_end, int r_base, const double* r_values,
    const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values, int* c_columns,
    const int* c_start, int size);
/* For a changed layout of a factor another kernel is needed but no new pattern, as positions do
   not depend on it. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_sypr_notr_cr_values_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int a_base, const double* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const double* b_values,
    const int* b_columns, const int* b_start, const int* b_end, int r_base, const double* r_values,
    const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values, int* c_columns,
    const int* c_start, int size);
/* The values of each row are written anew and not added to what c_values held before, so the array
   need not be cleared by the caller. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_sypr_notr_rc_values_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int a_base, const double* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const double* b_values,
    const int* b_columns, const int* b_start, const int* b_end, int r_base, const double* r_values,
    const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values, int* c_columns,
    const int* c_start, int size);
/* Where blocks lie by columns, those of R = A^H can be had from A's by conjugating and reading
   them by rows, but this family has no mixed kernel between A and R, so they are stored
   transposed. */
QBR_API void QBR_CALL qbr_sparse_d_bsr__g_n_sypr_notr_cc_values_i4_avx2(
    int* marker, int* list, double* sums, int* skips, int first, int last, int a_base, const double* a_values,
    const int* a_columns, const int* a_start, const int* a_end, int b_base, const double* b_values,
    const int* b_columns, const int* b_start, const int* b_end, int r_base, const double* r_values,
    const int* r_columns, const int* r_start, const int* r_end, int c_base, double* c_values, int* c_columns,
    const int* c_start, int size);
/* If the pattern was sorted in between, the marker finds the new places by the columns; blocks are
   then written in the sorted order. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_sypr_notr_rr_values_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start, int size);
/* As in the real versions the layouts are part of the name, and `size` is the last argument. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_sypr_notr_cr_values_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start, int size);
/* B's role is that of the middle factor; it enters with its full rows of blocks, not with one
   triangle. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_sypr_notr_rc_values_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start, int size);
/* The marker is left with traces of the rows that were computed. Before it is used for another
   matrix or a new pass it has to be filled with negative numbers again. */
QBR_API void QBR_CALL qbr_sparse_c_bsr__g_n_sypr_notr_cc_values_i4_avx2(
    int* marker, int* list, qbr_complex_float* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_float* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_float* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_float* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_float* c_values, int* c_columns, const int* c_start, int size);
/* Renewing values is the common case in methods that change the numbers of a matrix and keep its
   grid, as with coarse matrices in multigrid, where R * A * P is formed again and again. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_sypr_notr_rr_values_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start, int size);
/* Sums of a row are cleared or set anew for each row of A; a share of rows can therefore be
   computed again by itself, given the right `skips`. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_sypr_notr_cr_values_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start, int size);
/* The order of scratch arrays is marker, list, sums, skips: ints, ints, numbers, ints. Two
   neighbours of type int* can be exchanged without a message from the compiler. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_sypr_notr_rc_values_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start, int size);
/* The last one of the products of sparse matrices. What follows adds two matrices row by row. */
QBR_API void QBR_CALL qbr_sparse_z_bsr__g_n_sypr_notr_cc_values_i4_avx2(
    int* marker, int* list, qbr_complex_double* sums, int* skips, int first, int last, int a_base,
    const qbr_complex_double* a_values, const int* a_columns, const int* a_start, const int* a_end, int b_base,
    const qbr_complex_double* b_values, const int* b_columns, const int* b_start, const int* b_end, int r_base,
    const qbr_complex_double* r_values, const int* r_columns, const int* r_start, const int* r_end, int c_base,
    qbr_complex_double* c_values, int* c_columns, const int* c_start, int size);
/* One row of alpha * A + B: from ascending rows, where `end` stands above every column, or with a marker of zeros */
QBR_API void QBR_CALL qbr_sparse_s_add_sorted_ker_i4_avx2(int block, int end, int base_a, int base_b, int base_c,
                                                          int layout_a, int layout_b, int layout_c, const int* a_start,
                                                          const int* a_end, const int* a_columns, const float* a_values,
                                                          const int* b_start, const int* b_end, const int* b_columns,
                                                          const float* b_values, int* columns, float* values,
                                                          float alpha);
/* Goes through both rows together and takes the smaller column each time. With A having the
   columns 0 and 3, B 3 and 5, the result has 0, 3 and 5, where 3 holds alpha * a + b. A row that
   is used up stands at `end`, which is above every column, so the other one wins each comparison. */
QBR_API void QBR_CALL qbr_sparse_d_add_sorted_ker_i4_avx2(int block, int end, int base_a, int base_b, int base_c,
                                                          int layout_a, int layout_b, int layout_c, const int* a_start,
                                                          const int* a_end, const int* a_columns,
                                                          const double* a_values, const int* b_start, const int* b_end,
                                                          const int* b_columns, const double* b_values, int* columns,
                                                          double* values, double alpha);
/* Both rows must be ascending. If one is not, a column that both have can be met at different
   times, and it then appears twice in the result. */
QBR_API void QBR_CALL qbr_sparse_c_add_sorted_ker_i4_avx2(int block, int end, int base_a, int base_b, int base_c,
                                                          int layout_a, int layout_b, int layout_c, const int* a_start,
                                                          const int* a_end, const int* a_columns,
                                                          const qbr_complex_float* a_values, const int* b_start,
                                                          const int* b_end, const int* b_columns,
                                                          const qbr_complex_float* b_values, int* columns,
                                                          qbr_complex_float* values, qbr_complex_float alpha);
/* alpha multiplies A alone; B enters as it is. For alpha = -1 the result is B - A. The columns of
   the result are ascending, so it can be the input of another sum. */
QBR_API void QBR_CALL qbr_sparse_z_add_sorted_ker_i4_avx2(int block, int end, int base_a, int base_b, int base_c,
                                                          int layout_a, int layout_b, int layout_c, const int* a_start,
                                                          const int* a_end, const int* a_columns,
                                                          const qbr_complex_double* a_values, const int* b_start,
                                                          const int* b_end, const int* b_columns,
                                                          const qbr_complex_double* b_values, int* columns,
                                                          qbr_complex_double* values, qbr_complex_double alpha);
/* Rows may have their entries in any order. The marker tells where a column of A was put, so that
   B's entry for the same column is added there. It starts with zeros and not with negative numbers
   as those of the products, so the arrays cannot be exchanged between them. */
QBR_API void QBR_CALL qbr_sparse_s_add_unsorted_ker_i4_avx2(int block, int end, int base_a, int base_b, int base_c,
                                                            int layout_a, int layout_b, int layout_c,
                                                            const int* a_start, const int* a_end, const int* a_columns,
                                                            const float* a_values, const int* b_start, const int* b_end,
                                                            const int* b_columns, const float* b_values, int* columns,
                                                            float* values, float alpha, int* marker);
/* The columns of the result come in the order of A's row, then those that just B has. For A with 3
   and 0 and B with 5 and 3 this is 3, 0 and 5, unsorted like the input. */
QBR_API void QBR_CALL qbr_sparse_d_add_unsorted_ker_i4_avx2(int block, int end, int base_a, int base_b, int base_c,
                                                            int layout_a, int layout_b, int layout_c,
                                                            const int* a_start, const int* a_end, const int* a_columns,
                                                            const double* a_values, const int* b_start,
                                                            const int* b_end, const int* b_columns,
                                                            const double* b_values, int* columns, double* values,
                                                            double alpha, int* marker);
/* For blocks, `block` is their order, and three layouts are given: A, B and the result may differ.
   If a layout differs from that of the result, the block is transposed on the way in. For numbers
   the block is 1, and the layouts have no effect. */
QBR_API void QBR_CALL qbr_sparse_c_add_unsorted_ker_i4_avx2(
    int block, int end, int base_a, int base_b, int base_c, int layout_a, int layout_b, int layout_c,
    const int* a_start, const int* a_end, const int* a_columns, const qbr_complex_float* a_values, const int* b_start,
    const int* b_end, const int* b_columns, const qbr_complex_float* b_values, int* columns, qbr_complex_float* values,
    qbr_complex_float alpha, int* marker);
/* Of the result there is neither a start nor a count in the list: `columns` and `values` point to
   where the row goes, and its room must have been found by a count before. At most it has as many
   entries as both rows together. */
QBR_API void QBR_CALL qbr_sparse_z_add_unsorted_ker_i4_avx2(
    int block, int end, int base_a, int base_b, int base_c, int layout_a, int layout_b, int layout_c,
    const int* a_start, const int* a_end, const int* a_columns, const qbr_complex_double* a_values, const int* b_start,
    const int* b_end, const int* b_columns, const qbr_complex_double* b_values, int* columns,
    qbr_complex_double* values, qbr_complex_double alpha, int* marker);

/* ---- These do nothing: modules for other processors have them. ---- */

QBR_API void QBR_CALL qbr_sparse_s_sv_bwd_ker0_high_opt_i4_avx2(void);
/* No arguments are declared, while the kernels without high_opt in their names take long lists. It
   must not be reached in place of one of them: the outputs would keep their old contents, without
   any sign of it. */
QBR_API void QBR_CALL qbr_sparse_s_sv_bwd_ker1_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_s_sv_fwd_ker0_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_s_sv_fwd_ker1_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_s_sv_fwd_ker_n_high_opt_i4_avx2(void);
/* The names are complete for the four element types, so a table that is filled by name finds an
   address for each. An address is no proof that the kernel works here; which ones to call is
   decided by the module, not by the table. */
QBR_API void QBR_CALL qbr_sparse_d_sv_bwd_ker0_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_d_sv_bwd_ker1_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_d_sv_fwd_ker0_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_d_sv_fwd_ker1_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_d_sv_fwd_ker_n_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_c_sv_bwd_ker0_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_c_sv_bwd_ker1_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_c_sv_fwd_ker0_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_c_sv_fwd_ker1_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_c_sv_fwd_ker_n_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_z_sv_bwd_ker0_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_z_sv_bwd_ker1_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_z_sv_fwd_ker0_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_z_sv_fwd_ker1_high_opt_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_z_sv_fwd_ker_n_high_opt_i4_avx2(void);
/* The same holds for those with esb and 1thr: solves for slices are done in this module by the
   sv_fwd and sv_bwd kernels above, which do take arguments. */
QBR_API void QBR_CALL qbr_sparse_s_sv_esb_bwd_ker0_1thr_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_d_sv_esb_bwd_ker0_1thr_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_c_sv_esb_bwd_ker0_1thr_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_z_sv_esb_bwd_ker0_1thr_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_s_sv_esb_fwd_ker_n_1thr_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_d_sv_esb_fwd_ker_n_1thr_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_c_sv_esb_fwd_ker_n_1thr_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_z_sv_esb_fwd_ker_n_1thr_i4_avx2(void);
/* Does nothing by its very name, a place holder for entries in a table that must not be null.
   There is one for float and one for double, none for complex numbers. */
QBR_API void QBR_CALL qbr_sparse_s_void_foo_i4_avx2(void);
QBR_API void QBR_CALL qbr_sparse_d_void_foo_i4_avx2(void);

#endif
