/* Copies of matrices, transposed and scaled: the kernels below qbr/trans.h, which has the same operations with checked
 * arguments. Programs link with -lqbr_avx2.
 *
 * Arguments go by value. `ordering` is R for matrices that lie by rows, C for columns; lda and ldb are the elements
 * from one to the next. `trans` is N for a matrix as it is, T transposed, R conjugated, C both. Nothing is checked.
 * Large copies are shared among the core library's threads.
 */
#ifndef QBR_KERNELS_TRANS_H
#define QBR_KERNELS_TRANS_H

#include "../types.h"

/* b := alpha * op(a) */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_somatcopy(char ordering, char trans, unsigned rows, unsigned cols, float alpha,
                                                   const float* a, unsigned lda, float* b, unsigned ldb);
/* A real number is its own conjugate, so for float and double R gives the result of N, and C that
   of T. The four letters differ in effect only for the complex kernels. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_domatcopy(char ordering, char trans, unsigned rows, unsigned cols,
                                                   double alpha, const double* a, unsigned lda, double* b,
                                                   unsigned ldb);
/* The conjugate belongs to op(a) and leaves alpha as it is. With alpha = (0,1) and an element
   (3,4), R makes it (3,-4) and then stores (4,3), while N stores (-4,3). */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_comatcopy(char ordering, char trans, unsigned rows, unsigned cols,
                                                   qbr_complex_float alpha, const qbr_complex_float* a, unsigned lda,
                                                   qbr_complex_float* b, unsigned ldb);
/* Distances count whole complex elements. By rows with lda 10, the element in row 2 and column 3,
   both from 0, is a[23]: the qbr_complex_double of that index, not the double. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_zomatcopy(char ordering, char trans, unsigned rows, unsigned cols,
                                                   qbr_complex_double alpha, const qbr_complex_double* a, unsigned lda,
                                                   qbr_complex_double* b, unsigned ldb);
/* The same with elements that lie a_step and b_step apart in their row or column; the second one on the calling thread
 */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_somatcopy2(char ordering, char trans, unsigned rows, unsigned cols,
                                                    float alpha, const float* a, unsigned lda, unsigned a_step,
                                                    float* b, unsigned ldb, unsigned b_step);
/* By rows, element (i, j) lies at i * lda + j * a_step, by columns at j * lda + i * a_step. For 2
   by 3 by rows with lda 8 and a_step 2, row 1 is at 8, 10 and 12. A step of 1 gives the layout of
   the plain copy. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_domatcopy2(char ordering, char trans, unsigned rows, unsigned cols,
                                                    double alpha, const double* a, unsigned lda, unsigned a_step,
                                                    double* b, unsigned ldb, unsigned b_step);
/* The two steps are independent, so a copy can also pack or spread. With a_step 4 and b_step 1, a
   row of three is read from 0, 4 and 8 and lands at 0, 1 and 2; with the steps exchanged it goes
   the other way. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_comatcopy2(char ordering, char trans, unsigned rows, unsigned cols,
                                                    qbr_complex_float alpha, const qbr_complex_float* a, unsigned lda,
                                                    unsigned a_step, qbr_complex_float* b, unsigned ldb,
                                                    unsigned b_step);
/* ldb must leave room for the step, or two results share a place. Three elements to a row with
   b_step 2 span five places, so an ldb of 5 keeps the rows apart, while with 4 the last of row 0
   and the first of row 1 both fall on 4. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_zomatcopy2(char ordering, char trans, unsigned rows, unsigned cols,
                                                    qbr_complex_double alpha, const qbr_complex_double* a, unsigned lda,
                                                    unsigned a_step, qbr_complex_double* b, unsigned ldb,
                                                    unsigned b_step);
/* The argument list is that of somatcopy2, so a caller that already spreads its work over threads
   of its own can change over by the name alone. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_somatcopy2_seq(char ordering, char trans, unsigned rows, unsigned cols,
                                                        float alpha, const float* a, unsigned lda, unsigned a_step,
                                                        float* b, unsigned ldb, unsigned b_step);
/* To split a copy by hand, give each thread a band of rows. By rows, the band from row k starts at
   a + k * lda; its result starts at b + k * ldb as it is, but at b + k * b_step when transposed.
   With k = 4, lda 10, ldb 12 and b_step 2 that is a + 40, and b + 48 or b + 8. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_domatcopy2_seq(char ordering, char trans, unsigned rows, unsigned cols,
                                                        double alpha, const double* a, unsigned lda, unsigned a_step,
                                                        double* b, unsigned ldb, unsigned b_step);
/* Offsets for such bands need a type wider than unsigned where that has 32 bits: 70000 * 70000
   wraps to 605032704 before it is added to the pointer. Convert one factor to size_t first. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_comatcopy2_seq(char ordering, char trans, unsigned rows, unsigned cols,
                                                        qbr_complex_float alpha, const qbr_complex_float* a,
                                                        unsigned lda, unsigned a_step, qbr_complex_float* b,
                                                        unsigned ldb, unsigned b_step);
/* Distances and steps are unsigned, so a matrix cannot be walked backwards. With 32 bits, a step
   of -1 arrives as 4294967295, a huge step forwards. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_zomatcopy2_seq(char ordering, char trans, unsigned rows, unsigned cols,
                                                        qbr_complex_double alpha, const qbr_complex_double* a,
                                                        unsigned lda, unsigned a_step, qbr_complex_double* b,
                                                        unsigned ldb, unsigned b_step);
/* a := alpha * op(a), with the distance lda before and ldb afterwards */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_simatcopy(char ordering, char trans, unsigned rows, unsigned cols, float alpha,
                                                   float* a, unsigned lda, unsigned ldb);
/* The array must hold both layouts. A 2 by 3 matrix by rows with lda 3 takes 6 elements;
   transposed to 3 by 2 with ldb 4, its last element is at 2 * 4 + 1 = 9, so 10 are needed. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_dimatcopy(char ordering, char trans, unsigned rows, unsigned cols,
                                                   double alpha, double* a, unsigned lda, unsigned ldb);
/* Even without a transposition, elements move when lda and ldb differ. For 2 by 3 by rows, lda 3
   and ldb 5, row 1 goes from places 3 to 5 to places 5 to 7. Place 5 is in both, so it has to be
   read before it is overwritten. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_cimatcopy(char ordering, char trans, unsigned rows, unsigned cols,
                                                   qbr_complex_float alpha, qbr_complex_float* a, unsigned lda,
                                                   unsigned ldb);
/* For a square matrix with ldb equal to lda, a transposition exchanges (i, j) with (j, i). The
   diagonal keeps its place but not its value: under C with alpha 1, (2,5) becomes (2,-5). */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_zimatcopy(char ordering, char trans, unsigned rows, unsigned cols,
                                                   qbr_complex_double alpha, qbr_complex_double* a, unsigned lda,
                                                   unsigned ldb);
/* y := alpha * op(a) + beta * op(b). It may be an operand that is not turned, with the same distance. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_somatadd(char ordering, char transa, char transb, unsigned rows, unsigned cols,
                                                  float alpha, const float* a, unsigned lda, float beta, const float* b,
                                                  unsigned ldb, float* y, unsigned ldy);
/* An operand as it is, with the distance of y, feeds each result from the same place, so nothing
   is lost. A turned one would be overwritten too early: for {1, 2, 3, 4}, 2 by 2, storing the
   transposed 3 at place 1 destroys the 2 that place 2 still needs. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_domatadd(char ordering, char transa, char transb, unsigned rows, unsigned cols,
                                                  double alpha, const double* a, unsigned lda, double beta,
                                                  const double* b, unsigned ldb, double* y, unsigned ldy);
/* transa and transb are independent, but op(a) and op(b) must both have the shape of y. If y is 2
   by 3 and only b is transposed, a is stored as 2 by 3 and b as 3 by 2. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_comatadd(char ordering, char transa, char transb, unsigned rows, unsigned cols,
                                                  qbr_complex_float alpha, const qbr_complex_float* a, unsigned lda,
                                                  qbr_complex_float beta, const qbr_complex_float* b, unsigned ldb,
                                                  qbr_complex_float* y, unsigned ldy);
/* Both operands are only read, so a and b may be the same array. A square a with N and C, alpha
   and beta 1, gives a plus its conjugate transpose: a diagonal element (2,5) becomes (4,0). */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_zomatadd(char ordering, char transa, char transb, unsigned rows, unsigned cols,
                                                  qbr_complex_double alpha, const qbr_complex_double* a, unsigned lda,
                                                  qbr_complex_double beta, const qbr_complex_double* b, unsigned ldb,
                                                  qbr_complex_double* y, unsigned ldy);
/* `count` matrices, each so many elements behind the one before */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_somatcopy_batch_strided(char ordering, char op, unsigned rows, unsigned cols,
                                                                 float alpha, const float* a, unsigned lda,
                                                                 unsigned a_distance, float* b, unsigned ldb,
                                                                 unsigned b_distance, unsigned count);
/* Matrix k starts at a + k * a_distance and b + k * b_distance, counted in elements. With
   a_distance 8 and count 3 the sources start at 0, 8 and 16; for 2 by 3 by rows with lda 4, the
   last element read is 16 + 4 + 2 = 22. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_domatcopy_batch_strided(char ordering, char op, unsigned rows, unsigned cols,
                                                                 double alpha, const double* a, unsigned lda,
                                                                 unsigned a_distance, double* b, unsigned ldb,
                                                                 unsigned b_distance, unsigned count);
/* b_distance has to cover a whole result, whose shape may differ from the source. A 2 by 3 source
   transposed by rows with ldb 2 fills 6 places, so 6 packs the results tightly, while 5 lays the
   first element of one over the last of the one before. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_comatcopy_batch_strided(char ordering, char op, unsigned rows, unsigned cols,
                                                                 qbr_complex_float alpha, const qbr_complex_float* a,
                                                                 unsigned lda, unsigned a_distance,
                                                                 qbr_complex_float* b, unsigned ldb,
                                                                 unsigned b_distance, unsigned count);
/* One op, one alpha and one shape serve the whole batch. Matrices that differ in these, or lie at
   irregular addresses, need the groups further down. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_zomatcopy_batch_strided(char ordering, char op, unsigned rows, unsigned cols,
                                                                 qbr_complex_double alpha, const qbr_complex_double* a,
                                                                 unsigned lda, unsigned a_distance,
                                                                 qbr_complex_double* b, unsigned ldb,
                                                                 unsigned b_distance, unsigned count);
/* The single distance holds before and afterwards, so it must span the larger layout. For 2 by 3
   by rows with lda 3, transposed with ldb 4, that is 10 places and not the 6 of the source. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_simatcopy_batch_strided(char ordering, char op, unsigned rows, unsigned cols,
                                                                 float alpha, float* a, unsigned lda, unsigned ldb,
                                                                 unsigned distance, unsigned count);
/* The array needs (count - 1) * distance elements plus the larger extent of one matrix: with count
   3, distance 10 and extent 10, that makes 30. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_dimatcopy_batch_strided(char ordering, char op, unsigned rows, unsigned cols,
                                                                 double alpha, double* a, unsigned lda, unsigned ldb,
                                                                 unsigned distance, unsigned count);
/* lda and ldb change the layout inside a matrix, not where it starts: matrix k stays at k *
   distance. To move the matrices closer together, use the form with a separate b and b_distance. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_cimatcopy_batch_strided(char ordering, char op, unsigned rows, unsigned cols,
                                                                 qbr_complex_float alpha, qbr_complex_float* a,
                                                                 unsigned lda, unsigned ldb, unsigned distance,
                                                                 unsigned count);
QBR_API void QBR_CALL qbr_trans_avx2_qbr_zimatcopy_batch_strided(char ordering, char op, unsigned rows, unsigned cols,
                                                                 qbr_complex_double alpha, qbr_complex_double* a,
                                                                 unsigned lda, unsigned ldb, unsigned distance,
                                                                 unsigned count);
/* Groups of sizes[g] matrices: those of a group have everything but their addresses in common. `reserved` means
 * nothing. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_somatcopy_batch(char ordering, const char* ops, const unsigned* rows,
                                                         const unsigned* cols, const float* alpha,
                                                         const float* const* a, const unsigned* lda, float* const* b,
                                                         const unsigned* ldb, unsigned groups, const unsigned* sizes,
                                                         unsigned reserved);
/* ops, rows, cols, alpha, lda, ldb and sizes have one entry for each group, a and b one address
   for each matrix, group after group. With sizes {2, 3}, a holds five addresses: the first two use
   entry 0 of the other arrays, the next three entry 1. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_domatcopy_batch(char ordering, const char* ops, const unsigned* rows,
                                                         const unsigned* cols, const double* alpha,
                                                         const double* const* a, const unsigned* lda, double* const* b,
                                                         const unsigned* ldb, unsigned groups, const unsigned* sizes,
                                                         unsigned reserved);
/* In C, a qbr_complex_float** does not convert by itself to the type of a, so a table of writable
   matrices needs a cast there; C++ converts it. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_comatcopy_batch(char ordering, const char* ops, const unsigned* rows,
                                                         const unsigned* cols, const qbr_complex_float* alpha,
                                                         const qbr_complex_float* const* a, const unsigned* lda,
                                                         qbr_complex_float* const* b, const unsigned* ldb,
                                                         unsigned groups, const unsigned* sizes, unsigned reserved);
/* ordering is a single value for all groups, so matrices by rows and by columns need separate
   calls. ops is counted by groups and needs no closing zero. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_zomatcopy_batch(char ordering, const char* ops, const unsigned* rows,
                                                         const unsigned* cols, const qbr_complex_double* alpha,
                                                         const qbr_complex_double* const* a, const unsigned* lda,
                                                         qbr_complex_double* const* b, const unsigned* ldb,
                                                         unsigned groups, const unsigned* sizes, unsigned reserved);
/* One table of addresses serves as source and result. Its const protects the addresses, not the
   elements they point to, which are overwritten. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_simatcopy_batch(char ordering, const char* ops, const unsigned* rows,
                                                         const unsigned* cols, const float* alpha, float* const* a,
                                                         const unsigned* lda, const unsigned* ldb, unsigned groups,
                                                         const unsigned* sizes, unsigned reserved);
/* Each array must be large enough for both layouts of its own group, as lda and ldb may differ
   from one group to the next. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_dimatcopy_batch(char ordering, const char* ops, const unsigned* rows,
                                                         const unsigned* cols, const double* alpha, double* const* a,
                                                         const unsigned* lda, const unsigned* ldb, unsigned groups,
                                                         const unsigned* sizes, unsigned reserved);
/* An address should appear once in the table, and the arrays should not overlap: otherwise one
   entry would take as input what another has already transposed or scaled. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_cimatcopy_batch(char ordering, const char* ops, const unsigned* rows,
                                                         const unsigned* cols, const qbr_complex_float* alpha,
                                                         qbr_complex_float* const* a, const unsigned* lda,
                                                         const unsigned* ldb, unsigned groups, const unsigned* sizes,
                                                         unsigned reserved);
/* Matrices with nothing in common can still go in one call as groups of one: sizes is then all
   ones, and the tables for each group are as long as the table of addresses. */
QBR_API void QBR_CALL qbr_trans_avx2_qbr_zimatcopy_batch(char ordering, const char* ops, const unsigned* rows,
                                                         const unsigned* cols, const qbr_complex_double* alpha,
                                                         qbr_complex_double* const* a, const unsigned* lda,
                                                         const unsigned* ldb, unsigned groups, const unsigned* sizes,
                                                         unsigned reserved);

#endif
