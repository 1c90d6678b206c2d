// Elements at equal steps in each dimension, and the one copy that gathers, reverses, thins out, pads and rounds.
#pragma once

#include <array>
#include <cstring>

#include "conv/problem.h"

namespace qbr::conv {

using per_dimension = std::array<int, most_dimensions>;

template <class T>
struct box {
  T* first;  // element 0 in every dimension
  per_dimension step;

  T* at(int dimension, int i) const { return first + i * step[dimension]; }
};

template <class T>
box<T> box_of(int rank, const operand<T>& o) {
  box<T> b{o.lowest, {}};
  for (int d = 0; d < rank; ++d) {
    b.step[d] = o.stride[d];
    if (b.step[d] < 0) b.first = b.at(d, 1 - o.length[d]);
  }
  return b;
}
template <class T>
void reverse(int rank, const int* length, box<T>& b) {
  for (int d = 0; d < rank; ++d) {
    b.first = b.at(d, length[d] - 1);
    b.step[d] = -b.step[d];
  }
}
// Without gaps, the first dimension side by side.
template <class T>
box<T> dense_box(int rank, const int* length, T* first) {
  box<T> b{first, {}};
  for (int d = 0, step = 1; d < rank; step *= length[d++]) b.step[d] = step;
  return b;
}

// Rounded or widened; real to real, complex to complex.
template <class To, class From>
QBR_INLINE To converted(From x) {
  using R = real_of<To>;
  if constexpr (std::is_same_v<To, From>) return x;
  else if constexpr (is_complex<From>) return {R(x.re), R(x.im)};
  else return R(x);
}

template <class To, class From>
void copy_line(int n, const From* from, int from_step, To* to, int to_step) {
  if constexpr (std::is_same_v<std::remove_const_t<From>, To>)
    if (from_step == 1 && to_step == 1) {
      std::memcpy(to, from, n * sizeof(To));
      return;
    }
  if (to_step == 1)
    for (int i = 0; i < n; ++i) store(to + i, converted<To>(load<1>(from + i * from_step)));
  else
    for (int i = 0; i < n; ++i) store(to + i * to_step, converted<To>(load<1>(from + i * from_step)));
}

// to[k] := from[k] for all k below `count`, counted from places inside of both.
template <class To, class From>
void copy_box(int rank, const int* count, const box<From>& from, const box<To>& to, int from_place = 0,
              int to_place = 0) {
  const int d = rank - 1;
  if (d == 0) return copy_line(count[0], from.first + from_place, from.step[0], to.first + to_place, to.step[0]);
  for (int k = 0; k < count[d]; ++k)
    copy_box(d, count, from, to, from_place + k * from.step[d], to_place + k * to.step[d]);
}

}  // namespace qbr::conv
