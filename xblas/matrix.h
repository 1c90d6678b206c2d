// op(A) as the extended-precision products read it: row by row.
#pragma once

#include <algorithm>
#include <cstdint>

#include "simd/element.h"

namespace qbr::xblas {

enum class shape { none, general, band, symmetric, hermitian };

template <class T>
struct matrix {
  shape kind = shape::none;
  int rows = 0, columns = 0;
  const T* a = nullptr;
  int down = 0, across = 0;  // from one element to the next in its column, in its row
  bool conjugated = false;
  // A symmetric matrix holds what is left of the diagonal with rows and columns exchanged.
  bool left_conjugated = false;
  bool unnamed_triangle = false;  // read as the lower one, conjugated as the upper one
  // The columns of a band are counted from its lowest diagonal, so that neighbouring rows hold the same ones.
  int below = 0, above = 0;
  int64_t origin = 0;  // where element (0, 0) would lie

  bool symmetric() const { return kind == shape::symmetric || kind == shape::hermitian; }
  bool banded() const { return kind == shape::band; }

  int first(int i) const { return banded() ? std::max(0, below - i) : 0; }
  int end(int i) const { return banded() ? std::min(below + above + 1, columns + below - i) : columns; }
  // The element of x that meets (i, j).
  int partner(int i, int j) const { return banded() ? i + j - below : j; }
  const T* at(int i, int j) const { return a + intptr_t(origin + int64_t(i) * down + int64_t(j) * across); }
};

}  // namespace qbr::xblas
