// Copies of a matrix in another type of number, for products that take it.
#pragma once

#include "frame/core.h"
#include "simd/vector.h"

namespace qbr::gemm {

// to(i, j) := convert(lanes, address of from(i, j)), so many rows at a time or one.
template <int Lanes = 8, class From, class To, class Convert>
void convert_matrix(int rows, int columns, const From* from, int from_ld, To* to, int to_ld, Convert convert) {
  for (int j = 0; j < columns; ++j, from += from_ld, to += to_ld) {
    int i = 0;
    for (; rows - i >= Lanes; i += Lanes) store(to + i, convert(lane_count<Lanes>{}, from + i));
    for (; i < rows; ++i) store(to + i, convert(lane_count<1>{}, from + i));
  }
}

// A whole matrix in single precision, as long as the call lasts. Test its data: there may be no memory.
struct converted_matrix {
  int rows, columns, ld;
  core::buffer<float> data;

  converted_matrix(int rows, int columns)
      : rows(rows), columns(columns), ld((rows + 3) / 4 * 4), data(uint64_t(ld) * columns + 1, 4096) {}
};

}  // namespace qbr::gemm
