// Many matrices in one call: the core library shares them among its threads.
#include "frame/core/trans.h"
#include "frame/export.h"
#include "trans/trans.h"

using qbr::core::trans;
using qbr::trans::copy_in_place;
using qbr::trans::copy_or_share;

// Exports four batch functions per element type: groups of matrices given by arrays of pointers,
// and equally spaced matrices, each in place or into a separate result. Grouped calls go to the
// core library unless there are no groups, in which case nothing is touched. Strided calls with a
// count of one skip the batch code and take the path of a single matrix, where the distances play
// no part; a count of zero does nothing. Operations, sizes and orderings are passed on unchecked,
// so checking them is left to the functions called.
#define EXPORT_BATCHES(p, T)                                                                                           \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##imatcopy_batch(                                                              \
      char ordering, const char* ops, const uint32_t* rows, const uint32_t* cols, const T* alpha, T* const* a,         \
      const uint32_t* lda, const uint32_t* ldb, uint32_t groups, const uint32_t* sizes, uint32_t reserved) {           \
    if (groups) trans<T>::groups_in_place(ordering, ops, rows, cols, alpha, a, lda, ldb, groups, sizes, reserved);     \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##omatcopy_batch(char ordering, const char* ops, const uint32_t* rows,         \
                                                         const uint32_t* cols, const T* alpha, const T* const* a,      \
                                                         const uint32_t* lda, T* const* b, const uint32_t* ldb,        \
                                                         uint32_t groups, const uint32_t* sizes, uint32_t reserved) {  \
    if (groups) trans<T>::groups(ordering, ops, rows, cols, alpha, a, lda, b, ldb, groups, sizes, reserved);           \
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
// A single matrix may still reach the core library, since copy_or_share passes large ones on. The
// literal 1s given to it are steps between neighbouring elements of a line, not distances between
// matrices: a batch of one is always dense in that sense.
QBR_FOR_EACH_ELEMENT(EXPORT_BATCHES)
