// All numbers in which the four element types differ at level 3.
#pragma once

#include "blas/gemm/drivers/records.h"

namespace qbr::gemm {

struct precision_numbers {
  int mr, nr;                    // register block: mr rows by nr columns, one k step at a time
  int unpacked_mr, unpacked_nr;  // register block of the kernels on unpacked operands
  int vector_length;             // elements in 32 bytes
  int min_m, min_n;              // below these the blocked road does not pay
  int max_mb, max_nb;            // caps of a block's rows and columns
};

template <class T>
constexpr precision_numbers precision{};
template <>
constexpr precision_numbers precision<float>{24, 2, 16, 6, 8, 12, 2, 10000, 384};
template <>
constexpr precision_numbers precision<double>{12, 2, 8, 6, 4, 8, 2, 5000, 192};
template <>
constexpr precision_numbers precision<complex<float>>{12, 1, 8, 3, 4, 8, 1, 5000, 192};
template <>
constexpr precision_numbers precision<complex<double>>{6, 1, 4, 3, 2, 6, 1, 2500, 96};

}  // namespace qbr::gemm
