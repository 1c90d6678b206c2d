// Zeros for whole arrays, by bytes: complex numbers one by one take up to four times as long.
#pragma once

#include <cstddef>
#include <cstring>

namespace qbr::spblas {

template <class T>
void clear(T* x, ptrdiff_t n) {
  if (n > 0) std::memset(static_cast<void*>(x), 0, size_t(n) * sizeof(T));
}

}  // namespace qbr::spblas
