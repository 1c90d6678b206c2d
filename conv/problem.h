// A convolution or correlation of arrays of up to seven dimensions: what a task and its operands say together.
#pragma once

#include <cstdint>
#include <cstdlib>

#include "frame/records/convolution_routines.h"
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

// M(type of the data, type of the arithmetic)
#define QBR_FOR_EACH_CONVOLUTION(M)   \
  M(double, double)                   \
  M(float, double)                    \
  M(float, float)                     \
  M(complex<double>, complex<double>) \
  M(complex<float>, complex<double>)  \
  M(complex<float>, complex<float>)

// Products that end at the largest number: whether an operand is copied decides the last bits of the result.
inline uint64_t times(uint64_t a, uint64_t b) {
  uint64_t product;
  return __builtin_mul_overflow(a, b, &product) ? UINT64_MAX : product;
}
inline uint64_t elements(int rank, const int* length) {
  uint64_t n = 1;
  for (int d = 0; d < rank; ++d) n = times(n, length[d]);
  return n;
}

// Whether one array begins before the other one ends, and the other way round.
template <class T>
bool overlap(int rank, const operand<const T>& a, const operand<T>& b) {
  auto end = [rank](const auto& o) {
    const T* p = o.lowest + 1;
    for (int d = 0; d < rank; ++d) p += (o.length[d] - 1) * std::abs(o.stride[d]);
    return p;
  };
  return a.lowest < end(b) && b.lowest < end(a);
}

// Products, or steps of a transform. Fewer are done before another thread is awake.
constexpr uint64_t worth_sharing = 1'000'000;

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
