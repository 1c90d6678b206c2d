// a := factor * op(a), where the lines of the result may lie further apart or closer than those before.
#include <algorithm>

#include "blas/elementwise.h"
#include "frame/core/trans.h"
#include "frame/export.h"
#include "simd/turned.h"
#include "trans/exchange.h"
#include "trans/stores.h"
#include "trans/values.h"

namespace qbr::trans {

namespace {

// Lines that move towards the start go first, those that move towards the end last, so that nothing is overwritten
// before it is read.
template <class T, class Value>
void move_lines(int lines, int length, Value value, T* a, int from, int to) {
  constexpr int lanes = full_lanes<T>;
  auto step = [=](auto n, int j, int i) QBR_ALWAYS_INLINE { store(a + j * to + i, value(load<n>(a + j * from + i))); };
  if (from >= to) {
    for (int j = 0; j < lines; ++j) in_vectors<T>(length, [=](auto n, int i) QBR_ALWAYS_INLINE { step(n, j, i); });
    return;
  }
  for (int j = lines - 1; j >= 0; --j) {
    int i = length;
    for (; i >= lanes; i -= lanes) step(lane_count<lanes>{}, j, i - lanes);
    while (i > 0) step(lane_count<1>{}, j, --i);
  }
}

template <class T, class Value>
void turn_square(int n, Value value, T* a, int ld) {
  turn_tiles(n, a, ld, 0, 1, value);
  turn_rest(n, a, ld, value);
}

// Follows each element to its place, the one it finds there to the next, and so on. Slow: to know whether a round was
// made already, it is walked through until it comes by an earlier element.
template <class T, class Value>
void turn_by_rounds(int lines, int length, Value value, T* a, int from, int to) {
  auto next = [=](uint64_t p) { return p / uint32_t(from) + p % uint32_t(from) * uint32_t(to); };
  auto is_source = [=](uint64_t p) {
    return p % uint32_t(from) < uint32_t(length) && p / uint32_t(from) < uint32_t(lines);
  };
  for (int i = 0; i < lines; ++i)
    for (int j = 0; j < length; ++j) {
      const uint64_t start = uint64_t(i) * uint32_t(from) + j;
      uint64_t p = next(start);
      while (p > start || !is_source(p)) p = next(p);
      if (p != start) continue;
      T hand = load<1>(a + start);
      bool holds = true;
      do {
        p = next(p);
        const bool source = is_source(p);
        const T found = source ? load<1>(a + p) : T{};
        if (holds) store(a + p, value(hand));
        hand = found;
        holds = source;
      } while (p != start);
    }
}

template <class T, class Value>
void turn_through(T* result, int lines, int length, Value value, T* a, int from, int to) {
  turned<T>(
      lines, length,
      [=](auto lanes, int i, int j)
          QBR_ALWAYS_INLINE { return value(load_halves<lanes>(a + i * from + j, half_lanes<T> * from)); },
      usual_stores(result, lines), collide<T>(from) || collide<T>(lines));
  if (to == lines) {
    std::memcpy(a, result, lines * length * sizeof(T));
  } else {  // there may be many short ones: a call for each would take longer than all else
    for (int j = 0; j < length; ++j)
      in_vectors<T>(lines, [=, from = result + j * lines](auto n, int i)
                               QBR_ALWAYS_INLINE { store(a + j * to + i, load<n>(from + i)); });
  }
}

// Lines of p numbers, followed by as many of q, become lines of p + q.
template <class T>
void join_lines(int lines, int p, int q, T* a, T* work, int room) {
  if (lines < 2) return;
  if (lines * p <= room) {
    const T* behind = a + lines * p;
    auto append = [&](const T*& from, int length) QBR_ALWAYS_INLINE {
      in_vectors<T>(length, [=](auto n, int i) QBR_ALWAYS_INLINE { store(a + i, load<n>(from + i)); });
      a += length, from += length;
    };
    std::copy_n(a, lines * p, work);
    for (const T* first = work; lines--;) append(first, p), append(behind, q);
    return;
  }
  const int half = lines / 2;
  std::rotate(a + half * p, a + lines * p, a + lines * p + half * q);
  join_lines(half, p, q, a, work, room);
  join_lines(lines - half, p, q, a + half * (p + q), work, room);
}

// Without gaps, and with work memory for some of the lines.
template <class T, class Value>
void turn_in_parts(int lines, int length, Value value, T* a, T* work, int room) {
  if (lines * length <= room) return turn_through(work, lines, length, value, a, length, lines);
  if (lines == 1) return move_lines(1, length, value, a, length, length);
  const int half = lines / 2;
  turn_in_parts(half, length, value, a, work, room);
  turn_in_parts(lines - half, length, value, a + half * length, work, room);
  join_lines(length, half, lines - half, a, work, room);
}

template <class T, class Value>
void turn_lines(int lines, int length, Value value, T* a, int from, int to) {
  const uint64_t all = uint64_t(lines) * length;
  if (const core::buffer<T> result(all); result) return turn_through(result.data(), lines, length, value, a, from, to);
  if (from == length && to == lines)
    for (uint64_t room = all / 2; room > 0; room /= 2)
      if (const core::buffer<T> work(room); work) return turn_in_parts(lines, length, value, a, work.data(), int(room));
  turn_by_rounds(lines, length, value, a, from, to);
}

// Real numbers have nothing to conjugate.
template <class T>
bool only_turns(operation op) {
  return op.turned && !(is_complex<T> && op.conjugated);
}

// Squares without gaps, and all squares that are only turned, are worked on where they lie.
template <class T>
bool stays_square(operation op, uint32_t rows, uint32_t cols, uint32_t from, uint32_t to) {
  return rows == cols && from == to && (from == rows || only_turns<T>(op));
}

template <class T>
QBR_ENTRY void tiles_of_core(uint32_t n, T* a, uint32_t lda, uint32_t first, uint32_t step) {
  turn_tiles(int(n), a, int(lda), int(first), int(step), moved<T>{});
}

}  // namespace

template <class T>
void copy_in_place(operation op, line_shape shape, T factor, T* a, int from, int to) {
  const auto [lines, length] = shape;
  if (lines <= 0 || length <= 0) return;
  const T sign = sign_of<T>(op);
  const bool square = lines == length && from == to, stays = stays_square<T>(op, lines, length, from, to);
  auto with = [&](auto value) {
    if (!op.turned) move_lines(lines, length, value, a, from, to);
    else if (square) turn_square(lines, value, a, from);
    else turn_lines(lines, length, value, a, from, to);
  };
  if (stays && only_turns<T>(op) && is_one(factor)) {
    if (lines <= 256 || !core::trans<T>::turn_square(lines, a, from, tiles_of_core<T>))
      turn_square(lines, moved<T>{}, a, from);
  } else if constexpr (!is_complex<T>) {
    with(multiplied<T>{factor, sign});
  } else {
    // Off the squares the other factor is split, but for conjugated doubles.
    constexpr bool is_single = std::is_same_v<real_of<T>, float>;
    if (stays ? is_single : !is_single && only_turns<T>(op)) with(multiplied<T, true>{factor, sign});
    else with(multiplied<T, false>{factor, sign});
  }
}

template <class T>
void copy_in_place(char ordering, char trans, uint32_t rows, uint32_t cols, T alpha, T* a, uint32_t lda, uint32_t ldb) {
  const operation op = operation_of(trans);
  // The ordering of a square makes no difference, not even that it is unknown.
  if (op.valid && (is_ordering(ordering) || stays_square<T>(op, rows, cols, lda, ldb)))
    copy_in_place(op, {ordering, rows, cols}, alpha, a, int(lda), int(ldb));
}

}  // namespace qbr::trans

using namespace qbr::trans;

#define EXPORT_IN_PLACE(p, T)                                                                                        \
  template void qbr::trans::copy_in_place(operation, line_shape, T, T*, int, int);                                   \
  template void qbr::trans::copy_in_place(char, char, uint32_t, uint32_t, T, T*, uint32_t, uint32_t);                \
  QBR_EXPORT void qbr_trans_avx2_qbr_##p##imatcopy(char ordering, char trans, uint32_t rows, uint32_t cols, T alpha, \
                                                   T* a, uint32_t lda, uint32_t ldb) {                               \
    copy_in_place(ordering, trans, rows, cols, alpha, a, lda, ldb);                                                  \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_IN_PLACE)
