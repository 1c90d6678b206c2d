// A convolution or correlation of arrays of up to seven dimensions: what a task and its operands say together.
#pragma once

#include <cstdint>

#include "frame/convolution_tasks.h"
#include "simd/complex.h"

namespace qbr::conv {

// The first dimension comes first. A negative stride stores its dimension backwards, from the same lowest address on.
template <class T>
struct operand {
  T* lowest;
  const int *length, *stride;
};

template <class T>
struct problem {
  bool convolution;
  int rank;
  operand<const T> x, y;
  operand<T> z;
  const int *start, *decimation;
};

// What is wrong with the arguments, first things first.
template <class T>
int check(const problem<T>& p) {
  if (p.rank < 1 || p.rank > most_dimensions) return wrong_rank;
  const bool line = p.rank == 1;  // there, lengths are looked at in between
  if (!p.x.lowest) return no_x;
  if (line && p.x.length[0] < 1) return wrong_x_length;
  if (!p.y.lowest) return no_y;
  if (line && p.y.length[0] < 1) return wrong_y_length;
  if (!p.z.lowest) return no_z;
  for (int d = 0; d < p.rank; ++d) {
    const int64_t nx = p.x.length[d], ny = p.y.length[d], nz = p.z.length[d];
    if (nx < 1) return wrong_x_length;
    if (ny < 1) return wrong_y_length;
    if (nz < 1) return wrong_z_length;
    if (!p.z.stride[d]) return wrong_z_stride;
    const int64_t first = p.convolution ? 0 : 1 - nx, last = first + nx + ny - 2;
    if (p.start[d] < first || p.start[d] > last) return wrong_start;
    if (p.decimation[d] < 1 || p.start[d] + (nz - 1) * p.decimation[d] > last) return wrong_end;
  }
  return done;
}

}  // namespace qbr::conv
