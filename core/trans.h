// The public copies of matrices of qbr_core.1. Arguments go by value.
//
// `ordering` is R for matrices that lie by rows, C for columns; lda and ldb are the distances from one to the next.
// `trans` is N for a matrix as it is, T transposed, R conjugated, C both. Letters may have either case.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

#define QBR_DECLARE_TRANS(p, T)                                                                                        \
  /* b := alpha * op(a), where a has m rows and n columns */                                                           \
  QBR_EXPORT void qbr_trans_##p##omatcopy(char ordering, char trans, int m, int n, T alpha, const T* a, int lda, T* b, \
                                          int ldb);                                                                    \
  /* The same with elements that lie a_step and b_step apart in their row or column */                                 \
  QBR_EXPORT void qbr_trans_##p##omatcopy2(char ordering, char trans, int m, int n, T alpha, const T* a, int lda,      \
                                           int a_step, T* b, int ldb, int b_step);                                     \
  /* a := alpha * op(a), with the distance lda before and ldb afterwards */                                            \
  QBR_EXPORT void qbr_trans_##p##imatcopy(char ordering, char trans, int m, int n, T alpha, T* a, int lda, int ldb);   \
  /* y := alpha * op(a) + beta * op(b), where y has m rows and n columns. It may be an operand that is not turned. */  \
  QBR_EXPORT void qbr_trans_##p##omatadd(char ordering, char transa, char transb, int m, int n, T alpha, const T* a,   \
                                         int lda, T beta, const T* b, int ldb, T* y, int ldy);                         \
                                                                                                                       \
  /* `count` matrices, each so many elements behind the one before */                                                  \
  QBR_EXPORT void qbr_trans_##p##omatcopy_batch_strided(char ordering, char trans, int m, int n, T alpha, const T* a,  \
                                                        int lda, int a_distance, T* b, int ldb, int b_distance,        \
                                                        int count);                                                    \
  QBR_EXPORT void qbr_trans_##p##imatcopy_batch_strided(char ordering, char trans, int m, int n, T alpha, T* a,        \
                                                        int lda, int ldb, int distance, int count);                    \
  /* Groups of sizes[g] matrices: those of a group have everything but their addresses in common. */                   \
  QBR_EXPORT void qbr_trans_##p##omatcopy_batch(char ordering, const char* trans, const int* m, const int* n,          \
                                                const T* alpha, const T* const* a, const int* lda, T* const* b,        \
                                                const int* ldb, int groups, const int* sizes);                         \
  QBR_EXPORT void qbr_trans_##p##imatcopy_batch(char ordering, const char* trans, const int* m, const int* n,          \
                                                const T* alpha, T* const* a, const int* lda, const int* ldb,           \
                                                int groups, const int* sizes);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_TRANS)
