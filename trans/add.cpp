// y := alpha * op(a) + beta * op(b). y may be an operand that is not turned.
#include <utility>

#include "blas/elementwise.h"
#include "frame/export.h"
#include "simd/turned.h"
#include "trans/stores.h"
#include "trans/values.h"

namespace qbr::trans {

namespace {

// Adds two scaled matrices, each taken straight or turned, into a third. An exported function
// decodes the two operation letters and leaves y alone when a letter is invalid or a dimension is
// zero. The public add packs each operand into a term and orders the pair, so that the inner add
// needs just three loops: none turned, the second turned, both turned. Each loop forms sums and
// hands them to a put callback, which decides whether they are stored through the cache or past
// it.
template <class T>
struct term {
  operation op;
  T factor;
  const T* first;
  // Distance between the starts of neighbouring lines, in elements and not in bytes.
  int ld;
};

// first + second: a real sum rounds the second product and fuses the first. Each element of y is written once, right
// after what it may replace was read.
template <class T>
void add(int lines, int length, const term<T>& first, const term<T>& second, T* y, int ldy) {
  auto from = [](const term<T>& t) {
    return [p = t.first, ld = t.ld, sign = sign_of<T>(t.op)](auto lanes, int i, int j)
               QBR_ALWAYS_INLINE { return moved<T>{sign}(load<lanes>(p + i * ld + j)); };
  };
  // For turned operands: i counts lines of the operand itself, and the halves lie half_lanes<T>
  // lines apart.
  auto from_halves = [](const term<T>& t) {
    return [p = t.first, ld = t.ld, sign = sign_of<T>(t.op)](auto lanes, int i, int j)
               QBR_ALWAYS_INLINE { return moved<T>{sign}(load_halves<lanes>(p + i * ld + j, half_lanes<T> * ld)); };
  };
  const T s1 = first.factor, s2 = second.factor;
  auto sum = [=](auto lanes, auto x1, auto x2)
                 QBR_ALWAYS_INLINE { return add_scaled(broadcast<lanes>(s1), x1, scaled(broadcast<lanes>(s2), x2)); };
  // Three matrices beyond all caches are quicker without.
  const bool by_blocks =
      (collide<T>(second.ld) || collide<T>(ldy)) && int64_t(lines) * ldy * int(sizeof(T)) < 4 * large_result;
  auto add_positions = [=](int start, int end, auto put) QBR_ALWAYS_INLINE {
    // Testing the second alone is enough, because the caller swaps a lone turned operand there.
    if (!second.op.turned) {
      auto x1 = from(first), x2 = from(second);
      for (int i = 0; i < lines; ++i)
        in_vectors<T>(end - start, [=](auto lanes, int j) QBR_ALWAYS_INLINE {
          put(lanes, i, start + j, sum(lanes, x1(lanes, i, start + j), x2(lanes, i, start + j)));
        });
    } else if (!first.op.turned) {
      // The turned operand is read at line start + j, position i: for a y with 2 lines of 3 it has
      // 3 lines of 2.
      auto x1 = from(first), x2 = from_halves(second);
      turned<T>(
          end - start, lines, [=](auto lanes, int j, int i) QBR_ALWAYS_INLINE { return x2(lanes, start + j, i); },
          [=](auto lanes, int i, int j, auto v)
              QBR_ALWAYS_INLINE { put(lanes, i, start + j, sum(lanes, x1(lanes, i, start + j), v)); },
          by_blocks);
    } else {
      // Both are added as they lie, so that one sum is turned instead of two operands.
      auto x1 = from_halves(first), x2 = from_halves(second);
      turned<T>(
          end - start, lines,
          [=](auto lanes, int j, int i)
              QBR_ALWAYS_INLINE { return sum(lanes, x1(lanes, start + j, i), x2(lanes, start + j, i)); },
          [=](auto lanes, int i, int j, auto v) QBR_ALWAYS_INLINE { put(lanes, i, start + j, v); }, by_blocks);
    }
  };
  // If y is an operand, its cache lines were just read, so stores past the cache would save no
  // read.
  if (y == first.first || y == second.first) add_positions(0, length, usual_stores(y, ldy));
  else with_stores(lines, length, y, ldy, add_positions);
}

}  // namespace

template <class T>
void add(line_shape shape, operation of_a, T alpha, const T* a, int lda, operation of_b, T beta, const T* b, int ldb,
         T* y, int ldy) {
  // Whole terms are swapped, so factor and ld stay with their matrix.
  term<T> first{of_a, alpha, a, lda}, second{of_b, beta, b, ldb};
  // A turned operand comes second. Of two the first one does, unless one of them is called conjugated.
  if (of_a.turned && (!of_b.turned || (!of_a.conjugated && !of_b.conjugated))) std::swap(first, second);
  add(shape.lines, shape.length, first, second, y, ldy);
}

}  // namespace qbr::trans

using namespace qbr::trans;

// The explicit instantiation emits the public template, whose body is visible only here.
#define EXPORT_ADD(p, T)                                                                                        \
  template void qbr::trans::add(line_shape, operation, T, const T*, int, operation, T, const T*, int, T*, int); \
  /* Whatever is no C orders by rows. */                                                                        \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##omatadd(char ordering, char transa, char transb, uint32_t rows,       \
                                                  uint32_t cols, T alpha, const T* a, uint32_t lda, T beta,     \
                                                  const T* b, uint32_t ldb, T* y, uint32_t ldy) {               \
    const operation of_a = operation_of(transa), of_b = operation_of(transb);                                   \
    if (rows && cols && of_a.valid && of_b.valid)                                                               \
      add({ordering, rows, cols}, of_a, alpha, a, int(lda), of_b, beta, b, int(ldb), y, int(ldy));              \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_ADD)
