// Copies of matrices, as they are or turned round their diagonal. A matrix is so many lines of neighbouring elements;
// whether these are its rows or its columns makes no difference here.
#pragma once

#include "simd/complex.h"

namespace qbr::trans {

// Letters N, T, R (conjugated) and C (both), in either case.
struct operation {
  bool valid, turned, conjugated;
};
inline operation operation_of(char letter) {
  const bool both = is_letter(&letter, 'C'), turned = both || is_letter(&letter, 'T'),
             conjugated = both || is_letter(&letter, 'R');
  return {turned || conjugated || is_letter(&letter, 'N'), turned, conjugated};
}

// Lines of a matrix whose ordering is R or C, for rows or columns.
struct line_shape {
  int lines, length;
  line_shape(char ordering, uint32_t rows, uint32_t cols)
      : lines(int(is_letter(&ordering, 'C') ? cols : rows)), length(int(is_letter(&ordering, 'C') ? rows : cols)) {}
};
inline bool is_ordering(char letter) {
  return is_letter(&letter, 'R') || is_letter(&letter, 'C');
}

// b := factor * op(a). Elements of a line lie a_step and b_step apart.
template <class T>
void copy(operation, line_shape, T factor, const T* a, int lda, int a_step, T* b, int ldb, int b_step);

// The same within one array, whose lines lie `from` elements apart before and `to` afterwards. Nothing but the result
// is written.
template <class T>
void copy_in_place(operation, line_shape, T factor, T* a, int from, int to);

// y := alpha * op(a) + beta * op(b), where the shape is that of y. It may be an operand that is not turned.
template <class T>
void add(line_shape, operation of_a, T alpha, const T* a, int lda, operation of_b, T beta, const T* b, int ldb, T* y,
         int ldy);

// Copies with letters and sizes as callers give them; unknown letters copy nothing. Many rows and columns of more than
// a first cache go to the core library, which has threads.
template <class T>
void copy_or_share(char ordering, char trans, uint32_t rows, uint32_t cols, T alpha, const T* a, uint32_t lda,
                   uint32_t a_step, T* b, uint32_t ldb, uint32_t b_step);
template <class T>
void copy_in_place(char ordering, char trans, uint32_t rows, uint32_t cols, T alpha, T* a, uint32_t lda, uint32_t ldb);

}  // namespace qbr::trans
