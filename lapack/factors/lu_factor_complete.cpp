// A = P * L * U * Q with exchanges of rows and columns, in place. It never stops: a pivot that is too small for the
// matrix is replaced by the smallest that is not.
#include <algorithm>
#include <limits>

#include "frame/core/blas.h"
#include "frame/export.h"
#include "lapack/arithmetic.h"
#include "lapack/machine.h"
#include "simd/extended_precision.h"

namespace qbr::lapack {
namespace {

template <class R>
struct candidate {
  int row, column;
  R size;
};

// The last largest element, by columns, of rows and columns from i on; element (i, i) where all are NaN.
template <class T>
candidate<real_of<T>> largest(int i, int n, const T* a, int lda) {
  candidate<real_of<T>> found{i, i, 0};
  for (int column = i; column < n; ++column)
    for (int row = i; row < n; ++row) {
      const auto size = size_of(a[row + column * lda]);
      if (size >= found.size) found = {row, column, size};
    }
  return found;
}

// Returns 0, or the 1-based number of the last pivot that was replaced.
template <class T>
int factor(int n, T* a, int lda, int* ipiv, int* jpiv) {
  using R = real_of<T>;
  constexpr R smallest = safe_minimum<R> / epsilon<R>;
  auto at = [=](int i, int j) { return a + i + j * lda; };
  int info = 0;
  R threshold = smallest;
  for (int i = 0; i < n; ++i) {
    ipiv[i] = jpiv[i] = i + 1;
    if (i < n - 1) {
      const auto pivot = largest(i, n, a, lda);
      // The sum of two parts can be infinite where the matrix is not.
      if (i == 0) threshold = std::max(epsilon<R> * std::min(pivot.size, std::numeric_limits<R>::max()), smallest);
      if (pivot.row != i) core::swap(n, at(pivot.row, 0), lda, at(i, 0), lda);
      if (pivot.column != i) core::swap(n, at(0, pivot.column), 1, at(0, i), 1);
      ipiv[i] = pivot.row + 1, jpiv[i] = pivot.column + 1;
    }
    T& diagonal = *at(i, i);
    if ((n == 1 ? modulus(diagonal) : size_of(diagonal)) < threshold) {
      diagonal = element<T>(threshold);
      info = i + 1;
    }
    const int rest = n - i - 1;
    for (int row = i + 1; row < n; ++row) *at(row, i) = quotient(*at(row, i), diagonal);
    if (rest > 0) core::geru(rest, rest, -element<T>(1), at(i + 1, i), 1, at(i, i + 1), lda, at(i + 1, i + 1), lda);
  }
  return info;
}

}  // namespace
}  // namespace qbr::lapack

#define EXPORT(p, T)                                                                                                   \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getc2(const int* n, T* a, const int* lda, int* ipiv, int* jpiv, int* info) { \
    *info = qbr::with_exact_quotients<T>([=] { return qbr::lapack::factor(*n, a, *lda, ipiv, jpiv); });                \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
