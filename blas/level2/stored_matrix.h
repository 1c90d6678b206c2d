// Matrices in band and packed storage: element (i, j) lies at column(j)[i] in all of them.
#pragma once

#include <algorithm>

#include "blas/range.h"
#include "blas/strided.h"
#include "simd/unrolled.h"

namespace qbr::level2 {

template <class T>
struct general_band {
  int m, n, below, above;
  const T* a;
  int lda;

  const T* column(int j) const { return a + above + j * (lda - 1); }
  range rows_of(int j) const { return {std::max(0, j - above), std::min(m, j + below + 1)}; }
};

// One triangle: a band, packed, or with all its columns a step of lda apart.
template <class T>
struct stored_triangle {
  bool upper;
  int n;
  int width;  // a column has at most so many elements beside the diagonal
  const T* a;
  int step;    // from element (0, 0) to (0, 1)
  int growth;  // of that step from column to column

  static stored_triangle band(triangle u, int n, int width, const T* a, int lda) {
    bool upper = u == triangle::upper;
    return {upper, n, width, upper ? a + width : a, lda - 1, 0};
  }
  static stored_triangle packed(triangle u, int n, const T* a) {
    bool upper = u == triangle::upper;
    return {upper, n, n, a, upper ? 1 : n - 1, upper ? 1 : -1};
  }
  static stored_triangle full(triangle u, int n, const T* a, int lda) {
    return {u == triangle::upper, n, n, a, lda, 0};
  }

  const T* column(int j) const { return a + j * step + growth * (j * (j - 1) / 2); }
  int step_from(int j) const { return step + growth * j; }  // from column j to the next
  // Without the diagonal.
  range rows_of(int j) const {
    return upper ? range{std::max(0, j - width), j} : range{j + 1, j + 1 + std::min(width, n - 1 - j)};
  }

  // The column that is number p from the first or from the last one on, for a walk over all of them.
  QBR_INLINE int column_number(int p, bool from_first) const {
    if (from_first) return p;
    int j = n - 1 - p;
    if (j > 0) {
      // Hardware foresees a walk from the last column to the first only if it also runs backwards in each of them.
      auto [first, last] = rows_of(j - 1);
      const T* next = column(j - 1);
      for (int i = last - 1; i >= first; i -= 64 / int(sizeof(T))) _mm_prefetch((const char*)(next + i), _MM_HINT_T0);
    }
    return j;
  }
};

// Run f with what decides about a loop as constants: which triangle it is, and how it is read (with_view).
template <class F>
QBR_INLINE void with_shape(bool upper, const F& f) {
  upper ? f.template operator()<true>() : f.template operator()<false>();
}
template <class T, class F>
QBR_INLINE void with_triangle(bool upper, view op, const F& f) {
  with_view<T>(op, [&]<view Op>() QBR_ALWAYS_INLINE {
    with_shape(upper, [&]<bool Upper>() QBR_ALWAYS_INLINE { f.template operator()<Upper, Op>(); });
  });
}

}  // namespace qbr::level2
