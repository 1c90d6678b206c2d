// b := factor * op(a)
#include "blas/elementwise.h"
#include "frame/core/trans.h"
#include "frame/export.h"
#include "simd/turned.h"
#include "trans/stores.h"
#include "trans/values.h"

namespace qbr::trans {

namespace {

// Copies a matrix times a factor, straight or turned, into a separate result. copy chooses how a
// value is made, by moving or by multiplying, and which loop applies it: one over single elements,
// or vector loops for straight and turned copies. The value object is a template argument of these
// loops, so each pairing is compiled on its own. copy_or_share stands in front and gives large
// matrices to the core library. Here lines and length describe the source, so a turned result has
// length lines of lines elements.
template <class T, class Value>
void copy_turned(int lines, int length, Value value, const T* a, int lda, T* b, int ldb) {
  // Runs are positions in lines of b, which are lines of a here: first and end therefore select
  // source lines.
  with_stores(length, lines, b, ldb, [=](int first, int end, auto put) QBR_ALWAYS_INLINE {
    turned<T>(
        end - first, length,
        [=](auto lanes, int i, int j)
            QBR_ALWAYS_INLINE { return value(load_halves<lanes>(a + (first + i) * lda + j, half_lanes<T> * lda)); },
        [=](auto lanes, int j, int i, auto v) QBR_ALWAYS_INLINE { put(lanes, j, first + i, v); },
        collide<T>(lda) || collide<T>(ldb));
  });
}

template <class T, class Value>
void copy_straight(int lines, int length, Value value, const T* a, int lda, T* b, int ldb) {
  with_stores(lines, length, b, ldb, [=](int first, int end, auto put) QBR_ALWAYS_INLINE {
    for (int j = 0; j < lines; ++j)
      in_vectors<T>(end - first, [=](auto lanes, int i) QBR_ALWAYS_INLINE {
        // The source offset includes first, as a run may start behind the head that with_stores
        // split off.
        put(lanes, j, first + i, value(load<lanes>(a + j * lda + first + i)));
      });
  });
}

template <class T, class Value>
void copy_elements(operation op, int lines, int length, Value value, const T* a, int lda, int a_step, T* b, int ldb,
                   int b_step) {
  // With ldb 10 and b_step 2, source element (1, 3) lands at 1 * 2 + 3 * 10 = 32 if turned, and at
  // 1 * 10 + 3 * 2 = 16 if straight.
  const int line = op.turned ? b_step : ldb, position = op.turned ? ldb : b_step;
  auto copy_element = [=](int i, int j) QBR_ALWAYS_INLINE {
    store(b + i * line + j * position, value(load<1>(a + i * lda + j * a_step)));
  };
  // Declared outside the loops because the last one takes up what the blocks leave: of 20 lines, 0
  // to 15 go in two blocks and 16 to 19 singly.
  int i = 0;
  // Lines of the result that push each other out of the caches get eight elements each time.
  if (op.turned && ldb * sizeof(T) % 512 == 0)
    for (; lines - i >= 8; i += 8)
      for (int j = 0; j < length; ++j)
#pragma GCC unroll 8
        for (int l = 0; l < 8; ++l) copy_element(i + l, j);
  for (; i < lines; ++i)
    for (int j = 0; j < length; ++j) copy_element(i, j);
}

}  // namespace

template <class T>
void copy(operation op, line_shape shape, T factor, const T* a, int lda, int a_step, T* b, int ldb, int b_step) {
  const auto [lines, length] = shape;
  // Empty shapes leave b untouched.
  if (lines <= 0 || length <= 0) return;
  const T sign = sign_of<T>(op);
  // Dense means that neighbours in a line touch in both matrices; gaps between lines are still
  // allowed. The vector loops take no steps, so they depend on it.
  const bool dense = a_step == 1 && b_step == 1, conjugates = is_complex<T> && op.conjugated;
  // An infinity times 1 + 0i gets a NaN, so it matters where the factor 1 is left out.
  const bool moves = is_one(factor) && (op.turned || (!conjugates && dense && lda == length && ldb == length));
  auto with = [&](auto value) {
    if (!dense) copy_elements(op, lines, length, value, a, lda, a_step, b, ldb, b_step);
    else if (op.turned) copy_turned(lines, length, value, a, lda, b, ldb);
    else copy_straight(lines, length, value, a, lda, b, ldb);
  };
  if (moves) return with(moved<T>{sign});
  // The factor is not a plain one here, as those cases returned above. A 4 by 4 matrix goes
  // element by element, a 5 by 2 one on to the vectors.
  if constexpr (std::is_same_v<T, complex<float>>)  // small ones split the element
    if (op.turned && lines <= 4 && length <= 4)
      return copy_elements(op, lines, length, multiplied<T, false>{factor, sign}, a, lda, a_step, b, ldb, b_step);
  with(multiplied<T>{factor, sign});
}

template <class T>
void copy_or_share(char ordering, char trans, uint32_t rows, uint32_t cols, T alpha, const T* a, uint32_t lda,
                   uint32_t a_step, T* b, uint32_t ldb, uint32_t b_step) {
  // The product is taken in 64 bits, since 65536 * 65536 would wrap to 0 in 32. With elements of 8
  // bytes the limit is 4096: 64 by 64 stays here, 64 by 65 is passed on. A matrix with 16 rows or
  // columns stays, however long.
  if (rows > 16 && cols > 16 && uint64_t(rows) * cols > 32768 / sizeof(T))
    return core::trans<T>::copy(ordering, trans, rows, cols, alpha, a, lda, a_step, b, ldb, b_step);
  // An unknown operation or ordering leaves b as it was.
  const operation op = operation_of(trans);
  if (op.valid && is_ordering(ordering))
    copy(op, {ordering, rows, cols}, alpha, a, int(lda), int(a_step), b, int(ldb), int(b_step));
}

}  // namespace qbr::trans

using namespace qbr::trans;

// The instantiation of copy_or_share also serves trans/batch.cpp, which calls it for batches of
// one. The _seq function calls copy directly, so no size sends it to the core library.
#define EXPORT_COPIES(p, T)                                                                                           \
  template void qbr::trans::copy(operation, line_shape, T, const T*, int, int, T*, int, int);                         \
  template void qbr::trans::copy_or_share(char, char, uint32_t, uint32_t, T, const T*, uint32_t, uint32_t, T*,        \
                                          uint32_t, uint32_t);                                                        \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##omatcopy(char ordering, char trans, uint32_t rows, uint32_t cols, T alpha,  \
                                                   const T* a, uint32_t lda, T* b, uint32_t ldb) {                    \
    copy_or_share(ordering, trans, rows, cols, alpha, a, lda, 1, b, ldb, 1);                                          \
  }                                                                                                                   \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##omatcopy2(char ordering, char trans, uint32_t rows, uint32_t cols, T alpha, \
                                                    const T* a, uint32_t lda, uint32_t a_step, T* b, uint32_t ldb,    \
                                                    uint32_t b_step) {                                                \
    copy_or_share(ordering, trans, rows, cols, alpha, a, lda, a_step, b, ldb, b_step);                                \
  }                                                                                                                   \
  /* The whole copy on the calling thread */                                                                          \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##omatcopy2_seq(char ordering, char trans, uint32_t rows, uint32_t cols,      \
                                                        T alpha, const T* a, uint32_t lda, uint32_t a_step, T* b,     \
                                                        uint32_t ldb, uint32_t b_step) {                              \
    const operation op = operation_of(trans);                                                                         \
    if (op.valid && is_ordering(ordering))                                                                            \
      copy(op, {ordering, rows, cols}, alpha, a, int(lda), int(a_step), b, int(ldb), int(b_step));                    \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_COPIES)
