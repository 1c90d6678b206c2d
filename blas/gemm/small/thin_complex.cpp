#include "blas/gemm/small/thin_complex.h"

#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "blas/gemm/blocked/kernels/panel.h"
#include "blas/gemm/columns/scale.h"

namespace qbr::gemm {

namespace {

// A few rows or columns of C. Each is a line x of one factor times the other factor, the matrix: its element l takes
// matrix[l * across + p * down] * x[p] at step p. Where the matrix is view::n, `down` is 1, else `across`.
template <class T>
struct thin_product {
  int k;
  const T* matrix;
  int across, down;
  T* c;
  int next, next_line;
  bool clears;
  int lines;
  T x[most_thin_rows][largest_depth];

  // One group of elements. Rows add up even and odd steps apart, as the micro-kernel does for few; columns do where the
  // group fits into a vector.
  template <view V, bool Rows, int Lanes, int Vectors>
  QBR_INLINE void add_up(const T* factors, int l, T* to) const {
    using W = decltype(load_run<Lanes>(factors));
    using P = decltype(W::parts);
    struct sums {
      P re[Vectors]{}, im[Vectors]{};
    };
    const T* const first = matrix + l * across;
    auto step = [=, this](sums& s, const T& factor, const T* from) QBR_ALWAYS_INLINE {
      const P re = broadcast<lanes_of<P>>(factor.re), im = broadcast<lanes_of<P>>(factor.im);
      unrolled<Vectors>([&](auto v) QBR_ALWAYS_INLINE {
        W y;
        if constexpr (V == view::n && Lanes > 1) y = load_strided<Lanes>(from + v * Lanes * across, across);
        else y = load_run<Lanes>(from + v * Lanes);
        if constexpr (V == view::c) y = conj(y);
        s.re[v] = fma(re, y.parts, s.re[v]);
        s.im[v] = fma(im, y.parts, s.im[v]);
      });
    };
    // From step p on, the sums take one step each of every so many.
    auto take = [=, this](int p, int end, int every, auto&... each) QBR_ALWAYS_INLINE {
      for (const T* from = first + p * down; p < end; p += every, from += every * down) {
        int q = 0;
        ((step(each, factors[p + q], from + q * down), ++q), ...);
      }
    };
    sums s;
    const int in_pairs = Rows || Vectors == 1 ? k & ~3 : 0;
    if constexpr (Rows || Vectors == 1) {
      sums odd;
      if constexpr (Vectors == 1) {
        take(0, in_pairs, 2, s, odd);
      } else {  // together they would need more registers than there are
        take(0, in_pairs, 2, s);
        take(1, in_pairs, 2, odd);
      }
      for (int v = 0; v < Vectors; ++v) s.re[v] += odd.re[v], s.im[v] += odd.im[v];
    }
    take(in_pairs, k, 1, s);

    unrolled<Vectors>([&](auto v) QBR_ALWAYS_INLINE {
      W sum = W{s.re[v]} + times_i(W{s.im[v]});
      if constexpr (Lanes == 1) {
        store_run<1>(to, clears ? sum : load_run<1>(to) + sum);
      } else {
        if (!clears) sum = load_strided<Lanes>(to, next) + sum;
        store_strided(to, next, sum);
        to += Lanes * next;
      }
    });
  }
  template <view V, bool Rows>
  void run(int length) const {
    constexpr int vectors = Rows ? 2 : 3;
    for_each_group<vectors * full_lanes<T>>(length, [this](auto size, int l) {
      constexpr int lanes = std::min<int>(size, full_lanes<T>);
      for (int i = 0; i < lines; ++i) add_up<V, Rows, lanes, size / lanes>(x[i], l, c + l * next + i * next_line);
    });
  }
};

}  // namespace

template <class T>
void thin_complex_gemm(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta,
                       T* c, int ldc) {
  if (!is_zero(beta) && !is_one(beta)) scale_block(m, n, beta, c, ldc);
  const bool rows = m <= most_thin_rows;
  const view v = rows ? va : vb;
  const T* thin = rows ? a : b;
  const int ld = rows ? lda : ldb;
  const bool steps_apart = rows == (v == view::n);
  const int step = steps_apart ? ld : 1, line = steps_apart ? 1 : ld;

  thin_product<T> t;
  t.lines = rows ? m : n;
  t.next = rows ? ldc : 1, t.next_line = rows ? 1 : ldc, t.c = c;
  t.across = rows && vb == view::n ? ldb : 1, t.down = !rows ? lda : vb == view::n ? 1 : ldb;
  const int depth = product_depth(k);
  for (int p = 0; p < k; p += t.k) {
    t.k = std::min(depth, k - p);
    t.matrix = (rows ? b : a) + p * t.down;
    t.clears = p == 0 && is_zero(beta);
    with_view<T>(v, [&]<view V>() {
      const auto pack = rows ? pack_a<T, V> : pack_b<T, V>;
      for (int i = 0; i < t.lines; ++i) pack(t.k, 1, thin + p * step + i * line, ld, alpha, t.x[i]);
    });
    if (rows) with_view<T>(vb, [&]<view V>() { t.template run<V, true>(n); });
    else t.template run<view::t, false>(m);
  }
}

#define INSTANTIATE(p, T) \
  template void thin_complex_gemm(view, view, int, int, int, T, const T*, int, const T*, int, T, T*, int);
QBR_FOR_EACH_COMPLEX(INSTANTIATE)

}  // namespace qbr::gemm
