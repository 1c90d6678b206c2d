// How LU factors exchange rows.
#pragma once

#include <utility>

namespace qbr {

// In each of n columns, elements `from` up to `to` change places one after the other with those that ipiv names,
// counted from 1.
template <class T>
void exchange_rows(int n, T* a, int lda, const int* ipiv, int from, int to) {
  for (int j = 0; j < n; ++j)
    for (int k = from; k < to; ++k) std::swap(a[k + j * lda], a[ipiv[k] - 1 + j * lda]);
}

}  // namespace qbr
