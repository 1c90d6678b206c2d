// Many matrices in one call: the core library shares them among its threads.
#include "frame/core_trans.h"
#include "frame/export.h"
#include "trans/trans.h"

using qbr::core::trans;
using qbr::trans::copy_in_place;
using qbr::trans::copy_or_share;

#define EXPORT_BATCHES(p, T)                                                                                           \
  /* The ninth and the tenth word count the groups; the core library knows what the others mean. */                    \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##imatcopy_batch(uint32_t w1, uint32_t w2, uint32_t w3, uint32_t w4,           \
                                                         uint32_t w5, uint32_t w6, uint32_t w7, uint32_t w8,           \
                                                         uint32_t groups, uint32_t w10, uint32_t w11) {                \
    if (groups) trans<T>::groups_in_place(w1, w2, w3, w4, w5, w6, w7, w8, groups, w10, w11);                           \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##omatcopy_batch(uint32_t w1, uint32_t w2, uint32_t w3, uint32_t w4,           \
                                                         uint32_t w5, uint32_t w6, uint32_t w7, uint32_t w8,           \
                                                         uint32_t w9, uint32_t groups, uint32_t w11, uint32_t w12) {   \
    if (groups) trans<T>::groups(w1, w2, w3, w4, w5, w6, w7, w8, w9, groups, w11, w12);                                \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##imatcopy_batch_strided(char ordering, char op, uint32_t rows, uint32_t cols, \
                                                                 T alpha, T* a, uint32_t lda, uint32_t ldb,            \
                                                                 uint32_t distance, uint32_t count) {                  \
    if (count == 1) copy_in_place(ordering, op, rows, cols, alpha, a, lda, ldb);                                       \
    else if (count) trans<T>::batch_in_place(ordering, op, rows, cols, alpha, a, lda, ldb, distance, count);           \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##omatcopy_batch_strided(                                                      \
      char ordering, char op, uint32_t rows, uint32_t cols, T alpha, const T* a, uint32_t lda, uint32_t a_distance,    \
      T* b, uint32_t ldb, uint32_t b_distance, uint32_t count) {                                                       \
    if (count == 1) copy_or_share(ordering, op, rows, cols, alpha, a, lda, 1, b, ldb, 1);                              \
    else if (count) trans<T>::batch(ordering, op, rows, cols, alpha, a, lda, a_distance, b, ldb, b_distance, count);   \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_BATCHES)
