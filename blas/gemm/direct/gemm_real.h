// Real matrix products on operands as the caller stores them. The order of every sum is part of the contract.
#pragma once

#include "blas/gemm/columns/scale.h"
#include "blas/gemm/direct/real_dots.h"

namespace qbr::gemm {

namespace real_gemm {

// The sums of the rows of one vector in one or two columns. Every step is done when the next begins: there are
// registers for three of these pairs.
template <int Columns, int Lanes, class R>
struct sums {
  using V = vec<R, Lanes>;
  V x, y;

  QBR_INLINE sums hold() {
    if constexpr (Columns == 2) asm volatile("" : "+x"(x), "+x"(y));
    return *this;
  }
  static QBR_INLINE sums of(const R* c, int ldc) { return {load<Lanes>(c), Columns == 2 ? load<Lanes>(c + ldc) : V{}}; }
  QBR_INLINE void write(R* c, int ldc) const {
    store(c, x);
    if constexpr (Columns == 2) store(c + ldc, y);
  }
  // Rows times one factor for each column, rounded or fused to these sums.
  static QBR_INLINE sums product(const R* rows, const R* factor) {
    V a = load<Lanes>(rows);
    if constexpr (Columns == 2) asm("" : "+x"(a));
    return sums{a * broadcast<Lanes>(factor[0]), Columns == 2 ? a * broadcast<Lanes>(factor[1]) : V{}}.hold();
  }
  QBR_INLINE sums add(const R* rows, const R* factor) const {
    V a = load<Lanes>(rows);
    if constexpr (Columns == 2) asm("" : "+x"(a));
    return sums{fma(a, broadcast<Lanes>(factor[0]), x), Columns == 2 ? fma(a, broadcast<Lanes>(factor[1]), y) : V{}}
        .hold();
  }
  friend QBR_INLINE sums operator+(sums a, sums b) { return sums{a.x + b.x, Columns == 2 ? a.y + b.y : V{}}.hold(); }
};

// C += A * factors for the rows of one vector, k steps in blocks of 8, 4, 2 and 1. Rows that fill a vector add up in
// another order than those left over.
template <int Columns, bool WholeVector, int Lanes, class R>
QBR_INLINE void add_steps(int k, const R* a, int lda, const R (*f)[2], R* c, int ldc) {
  using S = sums<Columns, Lanes, R>;
  constexpr bool odd_first = !WholeVector && Columns == 1;
  constexpr int t0 = odd_first ? 1 : 2, t1 = odd_first ? 3 : 0, t2 = odd_first ? 0 : 3, t3 = odd_first ? 2 : 1;
  S x = S::of(c, ldc);
  for (; k >= 8; k -= 8, a += 8 * lda, f += 8) {
    if constexpr (!WholeVector && Columns == 2) {
      S rest = S::product(a + 3 * lda, f[3]).add(a + lda, f[1]);
      x = x.add(a + 2 * lda, f[2]).add(a, f[0]) + rest;
      rest = S::product(a + 7 * lda, f[7]).add(a + 5 * lda, f[5]);
      x = x.add(a + 6 * lda, f[6]).add(a + 4 * lda, f[4]) + rest;
    } else {
      S four = S::product(a + t0 * lda, f[t0]).add(a + t1 * lda, f[t1]);
      four = four + S::product(a + t2 * lda, f[t2]).add(a + t3 * lda, f[t3]);
      const R* a4 = a + 4 * lda;
      S rest = S::product(a4 + t2 * lda, f[4 + t2]).add(a4 + t3 * lda, f[4 + t3]);
      x = x.add(a4 + t0 * lda, f[4 + t0]).add(a4 + t1 * lda, f[4 + t1]) + rest;
      x = x + four;
    }
  }
  if (k & 4) {
    if constexpr (WholeVector || (Lanes > 1 && Columns == 1))
      x = x.add(a, f[0]).add(a + lda, f[1]).add(a + 2 * lda, f[2]).add(a + 3 * lda, f[3]);
    else x = x.add(a + 2 * lda, f[2]).add(a, f[0]) + S::product(a + 3 * lda, f[3]).add(a + lda, f[1]);
    a += 4 * lda, f += 4;
  }
  if (k & 2) x = x.add(a, f[0]).add(a + lda, f[1]), a += 2 * lda, f += 2;
  if (k & 1) x = x.add(a, f[0]);
  x.write(c, ldc);
}

// op(B)(p, j) lies at b + p * down + j * across.
template <int Columns, class R>
void add_columns(int m, int k, R alpha, const R* a, int lda, const R* b, int down, int across, R* c, int ldc) {
  constexpr int width = full_lanes<R>, most = 64;
  for (; k > 0; k -= most, a += most * lda) {
    const int steps = std::min(k, most);
    R factor[most][2];
    for (int t = 0; t < steps; ++t, b += down)
      for (int j = 0; j < Columns; ++j) factor[t][j] = alpha * b[j * across];
    int i = 0;
    for (; i + width <= m; i += width) add_steps<Columns, true, width>(steps, a + i, lda, factor, c + i, ldc);
    if constexpr (width == 8)
      if (i + 4 <= m) add_steps<Columns, false, 4>(steps, a + i, lda, factor, c + i, ldc), i += 4;
    for (; i < m; ++i) add_steps<Columns, false, 1>(steps, a + i, lda, factor, c + i, ldc);
  }
}

// A column of A times a row of B, four products at a time: one is rounded, the others are fused to it in a given order.
template <class R>
struct crossed_dot {
  int k;
  const R *a, *b;
  int ldb;

  // Those of group g, or of g and g + 1 side by side.
  template <int Lanes>
  QBR_INLINE vec<R, Lanes> four(lane_count<Lanes>, int g, int first, int second, int third, int fourth) const {
    auto x = [&](int t) { return load_strided<Lanes>(a + 4 * g + t, 4); };
    auto y = [&](int t) { return load_strided<Lanes>(b + (4 * g + t) * ldb, 4 * ldb); };
    return fma(x(fourth), y(fourth), fma(x(third), y(third), fma(x(second), y(second), x(first) * y(first))));
  }
  QBR_INLINE R add_rest(R sum) const {
    for (int p = k & ~3; p < k; ++p) sum = sum + a[p] * b[p * ldb];
    return sum;
  }
  R in_pair() const {
    R sum = 0;
    for (int g = 0; g < k / 4; ++g) sum = sum + four(lane_count<1>{}, g, 2, 3, 1, 0);
    return add_rest(sum);
  }
  R alone() const {
    constexpr sum_shape shape = std::is_same_v<R, float>
                                    ? sum_shape{1, 1, 1}
                                    : sum_shape{.lanes = 2, .accumulators = 2, .block = 8, .whole_vectors = true};
    const int in_blocks = k / 4 / shape.block * shape.block;
    return add_rest(staged_sum<shape>(R(0), k / 4, [&](auto lanes, int g) {
      return lanes == 1 || g < in_blocks ? four(lanes, g, 1, 0, 2, 3) : four(lanes, g, 3, 2, 1, 0);
    }));
  }
};

template <class R>
QBR_INLINE void finish(R alpha, R sum, R beta, R& x) {
  sum = alpha * sum;
  x = beta == 0 ? sum : fma(beta, x, sum);
}

// C := alpha * transpose(A) * B + beta * C. In a function of its own: compiled together with the other products, short
// sums take up to a third more time.
template <class R>
[[gnu::noinline]] void multiply_dots(int m, int n, int k, R alpha, const R* a, int lda, const R* b, int ldb, R beta,
                                     R* c, int ldc) {
  const int paired = n & ~1;
  constexpr sum_shape of_four{
      .lanes = full_lanes<R>, .accumulators = 1, .block = full_lanes<R>, .fused_rest = std::is_same_v<R, double>};
  for (int j = 0; j < paired; j += 2)
    for (int i = 0; i < m; ++i) {
      finish(alpha, dot<first_of_pair<R>>(k, a + i * lda, b + j * ldb), beta, c[i + j * ldc]);
      finish(alpha, dot<second_of_pair<R>>(k, a + i * lda, b + (j + 1) * ldb), beta, c[i + (j + 1) * ldc]);
    }
  if (n > paired)
    for (int i = 0; i < m; ++i) {
      const R *x = a + i * lda, *y = b + paired * ldb;
      finish(alpha, i < (m & ~3) ? dot<of_four>(k, x, y) : dot<alone<R>>(k, x, y), beta, c[i + paired * ldc]);
    }
}

}  // namespace real_gemm

template <class R>
void gemm_real(bool ta, bool tb, int m, int n, int k, R alpha, const R* a, int lda, const R* b, int ldb, R beta, R* c,
               int ldc) {
  using namespace real_gemm;
  const int paired = n & ~1;  // an odd last column adds up in its own ways
  const int across = tb ? 1 : ldb;
  if (!ta) {
    if (beta != 1) scale_block(m, n, beta, c, ldc);
    const int down = tb ? ldb : 1;
    for (int j = 0; j < paired; j += 2)
      add_columns<2>(m, k, alpha, a, lda, b + j * across, down, across, c + j * ldc, ldc);
    if (n > paired) add_columns<1>(m, k, alpha, a, lda, b + paired * across, down, across, c + paired * ldc, ldc);
    return;
  }
  if (tb) {
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < m; ++i) {
        crossed_dot<R> d{k, a + i * lda, b + j, ldb};
        finish(alpha, j < paired ? d.in_pair() : d.alone(), beta, c[i + j * ldc]);
      }
    return;
  }
  multiply_dots(m, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
}

}  // namespace qbr::gemm
