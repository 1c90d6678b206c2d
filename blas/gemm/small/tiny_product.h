// Products of so few terms that everything but plain loops costs more than the terms.
#pragma once

#include "blas/gemm/columns/steps.h"

namespace qbr::gemm {

template <class T>
constexpr int largest_tiny = is_complex<T> ? 2 : 3;

// C := alpha * op(A) * op(B) + beta * C in the rows rows(j) of each column; beta 0 never reads C.
template <class T, class Rows>
void tiny_product(view va, view vb, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
                  int ldc, Rows rows) {
  const int row = va == view::n ? 1 : lda, step = va == view::n ? lda : 1;
  const int down = vb == view::n ? 1 : ldb, across = vb == view::n ? ldb : 1;
  const bool plain = is_one(alpha), clears = is_zero(beta), adds = is_one(beta);
  for (int j = 0; j < n; ++j, b += across, c += ldc) {
    const range r = rows(j);
    for (int i = r.first; i < r.last; ++i) {
      T sum{};
      for (int l = 0; l < k; ++l) sum = multiply_add(seen_as(va, a[i * row + l * step]), seen_as(vb, b[l * down]), sum);
      if (!plain) sum = scaled(alpha, sum);
      c[i] = clears ? sum : adds ? sum + c[i] : sum + scaled(beta, c[i]);
    }
  }
}

// The same with two or three terms that lie side by side in both factors, which single precision adds up in lanes. In a
// function of its own: other tiny products would take a quarter more time.
[[gnu::noinline]] inline void tiny_dots(int m, int n, int k, float alpha, const float* a, int lda, const float* b,
                                        int ldb, float beta, float* c, int ldc) {
  for (int j = 0; j < n; ++j, b += ldb, c += ldc)
    for (int i = 0; i < m; ++i) {
      const float* x = a + i * lda;
      float sum = multiply_add(x[0], b[0], 0.f) + multiply_add(x[1], b[1], 0.f);
      if (k > 2) sum = multiply_add(x[2], b[2], sum);
      c[i] = beta == 0 ? alpha * sum : alpha * sum + beta * c[i];
    }
}

}  // namespace qbr::gemm
