#include "blas/gemm/small/short_depth.h"

#include <algorithm>

#include "simd/complex.h"

namespace qbr::gemm {

namespace {

constexpr int most = 10;  // rows, columns and depth

template <class T>
struct small_product {
  int m, n, k;
  T alpha;
  const T* a;  // as stored, m x k
  int lda;
  const T* b;
  int down, across;  // from one element of op(B) to its neighbours
  T b_sign;          // 0 - 0i where B is conjugated
  // Rows before this multiply their sum by alpha, the others alpha by their sum, and the last bit can differ. The first
  // number is for columns in pairs, the second for the last of an odd number.
  int rows_sum_first[2];
};

// Columns of C in `Vectors` vectors of N rows each. The last vector ends with the column; rows that it shares with the
// one before get their value from that one.
template <int N, int Vectors, class T>
void add_product(const small_product<T>& p, T* c, int ldc) {
  using V = vec<T, N>;
  V alpha = broadcast<N>(p.alpha), b_sign = broadcast<N>(p.b_sign);
  bool alpha_one = is_one(p.alpha);
  auto row = [last = p.m - N](int v) { return v == Vectors - 1 ? last : v * N; };
  for (int j = 0; j < p.n; ++j, c += ldc) {
    V sum[Vectors];
#pragma GCC unroll 8
    for (int v = 0; v < Vectors; ++v) sum[v] = alpha_one ? load<N>(c + row(v)) : -V{};  // -0 + x is x, also for +0
    const T* a = p.a;
    const T* b = p.b + j * p.across;
    // Written out for a fixed depth, this loop takes half as long again: the addresses fill the registers.
#pragma GCC unroll 1
    for (int l = 0; l < p.k; ++l, a += p.lda, b += p.down) {
      V factor = flip_sign(load_repeated<N>(b), b_sign);
#pragma GCC unroll 8
      for (int v = 0; v < Vectors; ++v) {
        V x = load<N>(a + row(v));
        asm("" : "+x"(x.parts));  // one load for both its uses
        sum[v] = sum[v] + scaled(factor, x);
      }
    }
    if (!alpha_one) {
      int sum_first = p.rows_sum_first[j == p.n - 1 && p.n % 2];
#pragma GCC unroll 8
      for (int v = 0; v < Vectors; ++v)
        sum[v] = load<N>(c + row(v)) + (v * N < sum_first ? scaled(alpha, sum[v]) : scaled(sum[v], alpha));
    }
#pragma GCC unroll 8
    for (int v = Vectors - 1; v >= 0; --v) store(c + row(v), sum[v]);
  }
}

template <class T>
void scale(int m, int n, T beta, T* c, int ldc) {
  for (int j = 0; j < n; ++j, c += ldc)
    for (int i = 0; i < m; ++i) {
      bool split_beta = std::is_same_v<real_of<T>, float> && i < m / 8 * 8;
      c[i] = is_zero(beta) ? T{} : split_beta ? product(beta, c[i]) : product(c[i], beta);
    }
}

}  // namespace

template <class T>
void gemm_short_depth(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta,
                      T* c, int ldc) {
  using R = real_of<T>;
  constexpr bool single = std::is_same_v<R, float>;
  constexpr T conjugating{0, -R(0)};
  if (!is_one(beta)) scale(m, n, beta, c, ldc);
  if (is_zero(alpha) || k == 0) return;

  small_product<T> p{m, n, k, alpha, a, lda, b, 1, ldb, {}, {m & ~3, m & ~3}};
  if (vb != view::n) std::swap(p.down, p.across);
  if (vb == view::c) p.b_sign = conjugating;
  if (!single) {
    if (k > 4 || (k == 4 && va == view::c)) p.rows_sum_first[1] = m & ~1;
    p.rows_sum_first[0] = k >= 6 && va == view::t && vb != view::c ? 0 : m & ~1;
  }

  T by_columns[most * most];
  if (va != view::n) {
    auto sign = broadcast<2>(va == view::c ? conjugating : T{});
    for (int l = 0; l < k; ++l)
      for (int i = 0; i < m; i += 2) {
        int row = std::min(i, m - 2);
        store(by_columns + row + l * most, flip_sign(load_strided<2>(a + l + row * lda, lda), sign));
      }
    p.a = by_columns;
    p.lda = most;
  }

  // A single term takes alpha into B.
  T scaled_b[most];
  if (k == 1 && !is_one(alpha)) {
    for (int j = 0; j < n; ++j) {
      T x = b[j * p.across];
      if (vb == view::c) x = conj(x);
      scaled_b[j] = vb == view::c && !single ? product(alpha, x) : product(x, alpha);
    }
    p.b = scaled_b;
    p.across = 1;
    p.b_sign = {};
    p.alpha = {1, 0};
  }

  if constexpr (single) {
    if (m == 3) add_product<2, 2>(p, c, ldc);
    else if (m == 4) add_product<4, 1>(p, c, ldc);
    else if (m <= 8) add_product<4, 2>(p, c, ldc);
    else add_product<4, 3>(p, c, ldc);
  } else {
    if (m <= 4) add_product<2, 2>(p, c, ldc);
    else if (m <= 6) add_product<2, 3>(p, c, ldc);
    else if (m <= 8) add_product<2, 4>(p, c, ldc);
    else add_product<2, 5>(p, c, ldc);
  }
}
#define INSTANTIATE(p, T) \
  template void gemm_short_depth(view, view, int, int, int, T, const T*, int, const T*, int, T, T*, int);
QBR_FOR_EACH_COMPLEX(INSTANTIATE)

}  // namespace qbr::gemm
