/* Copies of matrices, transposed and scaled. Arguments go by value.
 *
 * `ordering` is R for matrices that lie by rows, C for columns; lda and ldb are the elements from one to the next.
 * `trans` is N for a matrix as it is, T transposed, R conjugated, C both. Letters may have either case. An illegal
 * argument is reported by its position (services.h), and nothing is written. All routines may run in several threads at
 * once.
 */
#ifndef QBR_TRANS_H
#define QBR_TRANS_H

#include "types.h"

/* b := alpha * op(a), where a has m rows and n columns and does not overlap b */
QBR_API void QBR_CALL qbr_trans_somatcopy(char ordering, char trans, int m, int n, float alpha, const float* a, int lda,
                                          float* b, int ldb);
/* With m = 2, n = 3, ordering C and trans T, a has columns of 2 and b columns of 3, so lda must be
   at least 2 and ldb at least 3. With ordering R the two bounds change places. */
QBR_API void QBR_CALL qbr_trans_domatcopy(char ordering, char trans, int m, int n, double alpha, const double* a,
                                          int lda, double* b, int ldb);
/* `alpha` goes by value as a pair of floats, 8 bytes on the stack. With the plain struct a caller
   fills in both members, and im = 0 scales by a real number; with a complex type of the language a
   real constant converts by itself. */
QBR_API void QBR_CALL qbr_trans_comatcopy(char ordering, char trans, int m, int n, qbr_complex_float alpha,
                                          const qbr_complex_float* a, int lda, qbr_complex_float* b, int ldb);
/* Here `alpha` takes 16 bytes, so `a` lies 32 bytes behind the start of the arguments, against 20
   in the float routine. A declaration in another language with the wrong element type shifts all
   that follows. */
QBR_API void QBR_CALL qbr_trans_zomatcopy(char ordering, char trans, int m, int n, qbr_complex_double alpha,
                                          const qbr_complex_double* a, int lda, qbr_complex_double* b, int ldb);
/* The same with elements that lie a_step and b_step apart in their row or column */
QBR_API void QBR_CALL qbr_trans_somatcopy2(char ordering, char trans, int m, int n, float alpha, const float* a,
                                           int lda, int a_step, float* b, int ldb, int b_step);
/* With ordering C, element (i, j) of a is a[i * a_step + j * lda]: for a_step = 2 and lda = 10,
   element (2, 3) is a[34]. Transposed with b_step = 1 and ldb = 4, it goes to b[3 * 1 + 2 * 4] =
   b[11]. */
QBR_API void QBR_CALL qbr_trans_domatcopy2(char ordering, char trans, int m, int n, double alpha, const double* a,
                                           int lda, int a_step, double* b, int ldb, int b_step);
/* Steps and distances count complex elements, not their parts: a_step = 1 means neighbours, 8
   bytes apart. */
QBR_API void QBR_CALL qbr_trans_comatcopy2(char ordering, char trans, int m, int n, qbr_complex_float alpha,
                                           const qbr_complex_float* a, int lda, int a_step, qbr_complex_float* b,
                                           int ldb, int b_step);
QBR_API void QBR_CALL qbr_trans_zomatcopy2(char ordering, char trans, int m, int n, qbr_complex_double alpha,
                                           const qbr_complex_double* a, int lda, int a_step, qbr_complex_double* b,
                                           int ldb, int b_step);
/* a := alpha * op(a), with the distance lda before and ldb afterwards */
QBR_API void QBR_CALL qbr_trans_simatcopy(char ordering, char trans, int m, int n, float alpha, float* a, int lda,
                                          int ldb);
/* The array must hold both forms. For m = 2, n = 3, ordering C and trans T, lda = 4 spans 2 * 4 +
   2 = 10 elements before and ldb = 5 spans 5 + 3 = 8 afterwards, so 10 are needed. */
QBR_API void QBR_CALL qbr_trans_dimatcopy(char ordering, char trans, int m, int n, double alpha, double* a, int lda,
                                          int ldb);
/* R conjugates and keeps the shape, so rows and columns stay m and n; T and C swap them, and ldb
   then has to suit the swapped shape. */
QBR_API void QBR_CALL qbr_trans_cimatcopy(char ordering, char trans, int m, int n, qbr_complex_float alpha,
                                          qbr_complex_float* a, int lda, int ldb);
/* `alpha` multiplies after the conjugation and is not conjugated itself: with trans R, alpha = i
   turns 1 + 2i into i * (1 - 2i) = 2 + i. */
QBR_API void QBR_CALL qbr_trans_zimatcopy(char ordering, char trans, int m, int n, qbr_complex_double alpha,
                                          qbr_complex_double* a, int lda, int ldb);
/* y := alpha * op(a) + beta * op(b), where y has m rows and n columns. It may be an operand that is not turned, with
 * the same distance. */
QBR_API void QBR_CALL qbr_trans_somatadd(char ordering, char transa, char transb, int m, int n, float alpha,
                                         const float* a, int lda, float beta, const float* b, int ldb, float* y,
                                         int ldy);
/* Unlike in the copies, m and n describe the result. For m = 2, n = 3 and transa T, a has 3 rows
   and 2 columns, so with ordering C lda must be at least 3, while ldy needs only 2. To work in
   place on a, transa must be N or R and ldy equal to lda. */
QBR_API void QBR_CALL qbr_trans_domatadd(char ordering, char transa, char transb, int m, int n, double alpha,
                                         const double* a, int lda, double beta, const double* b, int ldb, double* y,
                                         int ldy);
/* `beta` stands between lda and b, by value like alpha, and scales op(b) alone. */
QBR_API void QBR_CALL qbr_trans_comatadd(char ordering, char transa, char transb, int m, int n, qbr_complex_float alpha,
                                         const qbr_complex_float* a, int lda, qbr_complex_float beta,
                                         const qbr_complex_float* b, int ldb, qbr_complex_float* y, int ldy);
QBR_API void QBR_CALL qbr_trans_zomatadd(char ordering, char transa, char transb, int m, int n,
                                         qbr_complex_double alpha, const qbr_complex_double* a, int lda,
                                         qbr_complex_double beta, const qbr_complex_double* b, int ldb,
                                         qbr_complex_double* y, int ldy);
/* `count` matrices, each so many elements behind the one before */
QBR_API void QBR_CALL qbr_trans_somatcopy_batch_strided(char ordering, char trans, int m, int n, float alpha,
                                                        const float* a, int lda, int a_distance, float* b, int ldb,
                                                        int b_distance, int count);
/* Matrix k (from 0) begins at a + k * a_distance and b + k * b_distance. Matrices of 2 by 3 packed
   end to end have distances of 6, so number 2 begins at element 12. */
QBR_API void QBR_CALL qbr_trans_domatcopy_batch_strided(char ordering, char trans, int m, int n, double alpha,
                                                        const double* a, int lda, int a_distance, double* b, int ldb,
                                                        int b_distance, int count);
/* The distances count complex elements, as lda and ldb do; doubling them for the two parts would
   skip every other matrix of a packed batch. */
QBR_API void QBR_CALL qbr_trans_comatcopy_batch_strided(char ordering, char trans, int m, int n,
                                                        qbr_complex_float alpha, const qbr_complex_float* a, int lda,
                                                        int a_distance, qbr_complex_float* b, int ldb, int b_distance,
                                                        int count);
QBR_API void QBR_CALL qbr_trans_zomatcopy_batch_strided(char ordering, char trans, int m, int n,
                                                        qbr_complex_double alpha, const qbr_complex_double* a, int lda,
                                                        int a_distance, qbr_complex_double* b, int ldb, int b_distance,
                                                        int count);
/* One distance serves before and after, so it must leave room for the larger form of a matrix: 10
   elements for m = 2, n = 3, ordering C, trans T, lda = 4 and ldb = 5. Otherwise a result may run
   into a neighbour. */
QBR_API void QBR_CALL qbr_trans_simatcopy_batch_strided(char ordering, char trans, int m, int n, float alpha, float* a,
                                                        int lda, int ldb, int distance, int count);
/* Shape, letters and `alpha` hold for the whole batch; matrices that differ in these need the
   routines with groups. */
QBR_API void QBR_CALL qbr_trans_dimatcopy_batch_strided(char ordering, char trans, int m, int n, double alpha,
                                                        double* a, int lda, int ldb, int distance, int count);
QBR_API void QBR_CALL qbr_trans_cimatcopy_batch_strided(char ordering, char trans, int m, int n,
                                                        qbr_complex_float alpha, qbr_complex_float* a, int lda, int ldb,
                                                        int distance, int count);
QBR_API void QBR_CALL qbr_trans_zimatcopy_batch_strided(char ordering, char trans, int m, int n,
                                                        qbr_complex_double alpha, qbr_complex_double* a, int lda,
                                                        int ldb, int distance, int count);
/* Groups of sizes[g] matrices: those of a group have everything but their addresses in common. */
QBR_API void QBR_CALL qbr_trans_somatcopy_batch(char ordering, const char* trans, const int* m, const int* n,
                                                const float* alpha, const float* const* a, const int* lda,
                                                float* const* b, const int* ldb, int groups, const int* sizes);
/* With sizes = {2, 3}, the arrays from trans to alpha, lda and ldb have 2 entries, but a and b
   have 5 addresses, group after group: group 1 uses a[2] to a[4]. C, unlike C++, wants a cast to
   pass a double** as `a`. */
QBR_API void QBR_CALL qbr_trans_domatcopy_batch(char ordering, const char* trans, const int* m, const int* n,
                                                const double* alpha, const double* const* a, const int* lda,
                                                double* const* b, const int* ldb, int groups, const int* sizes);
/* `alpha` goes by address here, an element for each group, whereas `ordering` is a single value
   that holds for all groups. */
QBR_API void QBR_CALL qbr_trans_comatcopy_batch(char ordering, const char* trans, const int* m, const int* n,
                                                const qbr_complex_float* alpha, const qbr_complex_float* const* a,
                                                const int* lda, qbr_complex_float* const* b, const int* ldb, int groups,
                                                const int* sizes);
/* The const in `b` protects the list of addresses, not the matrices, which are written. */
QBR_API void QBR_CALL qbr_trans_zomatcopy_batch(char ordering, const char* trans, const int* m, const int* n,
                                                const qbr_complex_double* alpha, const qbr_complex_double* const* a,
                                                const int* lda, qbr_complex_double* const* b, const int* ldb,
                                                int groups, const int* sizes);
/* `trans` is an array of letters, one for each group, and not a string: two groups need two
   letters and no terminator. */
QBR_API void QBR_CALL qbr_trans_simatcopy_batch(char ordering, const char* trans, const int* m, const int* n,
                                                const float* alpha, float* const* a, const int* lda, const int* ldb,
                                                int groups, const int* sizes);
/* Each matrix has one address for both its forms, so the memory behind a[i] must suit the lda as
   well as the ldb of its group. */
QBR_API void QBR_CALL qbr_trans_dimatcopy_batch(char ordering, const char* trans, const int* m, const int* n,
                                                const double* alpha, double* const* a, const int* lda, const int* ldb,
                                                int groups, const int* sizes);
QBR_API void QBR_CALL qbr_trans_cimatcopy_batch(char ordering, const char* trans, const int* m, const int* n,
                                                const qbr_complex_float* alpha, qbr_complex_float* const* a,
                                                const int* lda, const int* ldb, int groups, const int* sizes);
QBR_API void QBR_CALL qbr_trans_zimatcopy_batch(char ordering, const char* trans, const int* m, const int* n,
                                                const qbr_complex_double* alpha, qbr_complex_double* const* a,
                                                const int* lda, const int* ldb, int groups, const int* sizes);

#endif
