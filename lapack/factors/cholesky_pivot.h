// The pivots of a Cholesky factorization: real numbers, also on the diagonal of a complex matrix, whose imaginary parts
// are never read and become 0.
#pragma once

#include "simd/complex.h"

namespace qbr::lapack {

// Stores the pivot's root. A pivot that is not above 0, or NaN, is stored itself and ends the factorization: false.
template <class T>
QBR_INLINE bool take_root(real_of<T> pivot, T& diagonal) {
  const bool positive = pivot > 0;
  diagonal = element<T>(positive ? root(pivot) : pivot);
  return positive;
}

}  // namespace qbr::lapack
