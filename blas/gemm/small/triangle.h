// Products with a triangular matrix of small order, and solves, in place. The other dimension has no limit.
#pragma once

#include <limits>

#include "simd/element.h"

namespace qbr::gemm {

// Packing pays from here on. Solves round in another way there: these numbers decide last bits.
template <class T>
constexpr int largest_small_triangle = is_complex<T> ? 48 : 128;
// For few lines of B it pays later.
constexpr int few_lines = 16;
template <class T>
constexpr int largest_for_few_lines = std::is_same_v<T, complex<double>> ? 80 : 128;

// B := alpha * op(A) * B, or alpha * B * op(A) with A on the right. A zero alpha clears B and reads nothing. Each
// element is one sum in the order of its line, as on packed blocks. Real factors of order 10 at most have another one;
// there, with a unit diagonal and alpha 1, the line of B that only meets its 1 keeps its bits.
template <class T>
void trmm_small(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb);

// The solution of op(A) * X = alpha * B or X * op(A) = alpha * B, in place in B. Each element takes the solved ones in
// their order, then the reciprocal of its pivot; in a few lines of few real elements, the quotient. False, with B as it
// was, where such a reciprocal could be infinite.
template <class T>
bool trsm_small(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb);

// The same for an alpha of 1, where each element ends with the quotient by its pivot. float and double.
template <class R>
void solve_small_by_quotients(side s, triangle u, view v, bool unit, int m, int n, const R* a, int lda, R* b, int ldb);

// The reciprocal of such a pivot may be infinite: quotients do without it, as slow as they are.
template <class T>
bool is_subnormal(T x) {
  if constexpr (is_complex<T>) return is_subnormal(x.re) || is_subnormal(x.im);
  else return x != 0 && magnitude(x) < std::numeric_limits<T>::min();
}

}  // namespace qbr::gemm
