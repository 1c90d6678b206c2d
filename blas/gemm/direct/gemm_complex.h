// Complex matrix products, whole or in one triangle, on operands as the caller stores them. The order of every sum and
// the split factor of every product are part of the contract.
#pragma once

#include "blas/gemm/columns/steps.h"
#include "simd/sums.h"

namespace qbr::gemm {

namespace complex_gemm {

// Rows i, i + 1, ... of one column as dot products in one pass. `term(lanes, i, l)` returns products l, l + 1, ... of
// row i.
template <int Rows, int Block, class T, class Term>
QBR_INLINE void multiply_rows(int i, int k, T alpha, T beta, T* c, Term term) {
  constexpr int width = full_lanes<T>;
  vec<T, width> lanes[Rows]{};
  int l = 0;
  for (; k - l >= Block; l += Block)
#pragma GCC unroll 4
    for (int v = 0; v < Block; v += width)
#pragma GCC unroll 2
      for (int q = 0; q < Rows; ++q) lanes[q] = lanes[q] + term(lane_count<width>{}, i + q, l + v);
  T sums[Rows];
#pragma GCC unroll 2
  for (int q = 0; q < Rows; ++q) sums[q] = sum_halves(lanes[q]);
  for (; l < k; ++l)
#pragma GCC unroll 2
    for (int q = 0; q < Rows; ++q) sums[q] = sums[q] + term(lane_count<1>{}, i + q, l);
#pragma GCC unroll 2
  for (int q = 0; q < Rows; ++q) {
    T& x = c[i + q];
    x = is_zero(beta) ? scaled(alpha, sums[q]) : scaled(beta, x) + scaled(alpha, sums[q]);
  }
}

// Only the last of an odd number of rows takes eight products at a time where the others take four.
template <class T, class Term>
QBR_INLINE void multiply_column(range r, int k, T alpha, T beta, T* c, Term term) {
  int i = r.first;
  for (; i + 2 <= r.last; i += 2) multiply_rows<2, 2 * full_lanes<T>>(i, k, alpha, beta, c, term);
  if (i < r.last) multiply_rows<1, 8>(i, k, alpha, beta, c, term);
}

}  // namespace complex_gemm

// C := alpha * op(A) * op(B) + beta * C for the rows rows(j) of each column. Columns of op(A) are added to C one after
// the other, or each element is one dot product.
template <class T, class Rows>
void gemm_complex(view va, view vb, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
                  int ldc, bool by_columns, Rows rows) {
  using namespace complex_gemm;
  constexpr int most = 16;
  const int down = vb == view::n ? 1 : ldb, across = vb == view::n ? ldb : 1;

  for (int j = 0; j < n; ++j, b += across, c += ldc) {
    const range r = rows(j);
    if (by_columns) {
      apply_beta(r, beta, c);
      for (int l = 0; l < k; l += most) {
        const int steps = std::min(most, k - l);
        T factor[most];
        for (int t = 0; t < steps; ++t) factor[t] = scaled(alpha, seen_as(vb, b[(l + t) * down]));
        asm("" : "+m"(alpha));  // it waits in memory: the sums need all registers
        if (va == view::n)
          add_columns(r.count(), steps, a + r.first + l * lda, lda, strided<const T>(factor, 1), c + r.first,
                      [](auto x, auto f, auto y) { return add_scaled(f, x, y); });
        else
          for (int i = r.first; i < r.last; ++i)
            for (int t = 0; t < steps; ++t) c[i] = add_scaled(factor[t], a[l + t + i * lda], c[i]);
      }
      continue;
    }
    if (vb != view::n)
      multiply_column(r, k, alpha, beta, c, [=](auto lanes, int i, int l) {
        auto x = seen_as(va, load<lanes>(a + l + i * lda)), y = seen_as(vb, load_strided<lanes>(b + l * ldb, ldb));
        return lanes > 1 && va == view::t ? product(x, y) : product(y, x);
      });
    else if (va == view::t)
      multiply_column(r, k, alpha, beta, c, [=](auto lanes, int i, int l) {
        return product(load<lanes>(b + l), load<lanes>(a + l + i * lda));
      });
    else
      multiply_column(r, k, alpha, beta, c, [=](auto lanes, int i, int l) {
        return product(load<lanes>(b + l), conj(load<lanes>(a + l + i * lda)));
      });
  }
}

}  // namespace qbr::gemm
