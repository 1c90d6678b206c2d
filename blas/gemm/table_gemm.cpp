#include "blas/gemm/table_gemm.h"

#include <algorithm>
#include <array>

#include "blas/gemm/scale.h"

namespace qbr::gemm {

namespace {

// One vector of A, one value of B and six sums fill the eight registers.
constexpr int tile_columns = 6;
constexpr int most_steps = 256;  // of k in one block

template <class R>
struct product {
  int m, n, k;
  R alpha;
  const R* a;
  int lda;
  const R* b;
  int ldb;
  R beta;
  R* c;
  int ldc;
};

// A strip of op(A): as many rows as a vector has lanes, step p at a + p * step. The first `known` of them belong to the
// strip before and keep their results.
template <class R>
struct strip {
  const R* a;
  int step, known;
};

template <int Lanes, bool TransposedB, int Columns, class R>
void tile(const product<R>& g, const strip<R>& s, const R* b, R* c) {
  using V = vec<R, Lanes>;
  const int down = TransposedB ? g.ldb : 1, across = TransposedB ? 1 : g.ldb;
  V sums[Columns]{};
  const R *a = s.a, *b3 = b + 3 * across;
  for (const R* end = b + g.k * down; b != end; a += s.step, b += down, b3 += down) {
    V rows = load<Lanes>(a);
#pragma GCC unroll 8
    for (int j = 0; j < Columns; ++j)
      sums[j] = fma(rows, broadcast<Lanes>(j < 3 ? b[j * across] : b3[(j - 3) * across]), sums[j]);
  }
  const V alpha = broadcast<Lanes>(g.alpha), beta = broadcast<Lanes>(g.beta);
  const bool overwrite = is_zero(g.beta);
#pragma GCC unroll 8
  for (int j = 0; j < Columns; ++j, c += g.ldc) {
    V sum = alpha * sums[j];
    if (!overwrite) sum = sum + beta * load<Lanes>(c);
    if constexpr (Lanes > 1)
      if (s.known) {
        using I = mask_of<V>;
        sum = select<V>(lane_numbers<I>() < broadcast<Lanes>(scalar_of<I>(s.known)), load<Lanes>(c), sum);
      }
    store(c, sum);
  }
}

template <int Lanes, bool TransposedB, class R, int... Columns>
constexpr auto tiles(std::integer_sequence<int, Columns...>) {
  return std::array{tile<Lanes, TransposedB, Columns + 1, R>...};
}

// Lays the steps of a strip side by side.
template <int Lanes, class R>
void transpose_strip(int k, const R* a, int lda, R* strip) {
  int p = 0;
  if constexpr (Lanes > 1)
    for (; p + Lanes <= k; p += Lanes) {
      vec<R, Lanes> square[Lanes];
#pragma GCC unroll 8
      for (int r = 0; r < Lanes; ++r) square[r] = load<Lanes>(a + r * lda + p);
      transpose(square);
#pragma GCC unroll 8
      for (int r = 0; r < Lanes; ++r) store(strip + (p + r) * Lanes, square[r]);
    }
  for (; p < k; ++p) store(strip + p * Lanes, load_strided<Lanes>(a + p, lda));
}

// In single precision a few dot products of columns have an order of their own: eight sums, folded to four, two and one
// as soon as fewer terms are left.
QBR_INLINE float dot(int k, const float* a, const float* b) {
  vec<float, 8> sums{};
  for (; k >= 8; k -= 8, a += 8, b += 8) sums = fma(load<8>(a), load<8>(b), sums);
  vec<float, 4> four = fold(sums);
  if (k & 4) four = fma(load<4>(a), load<4>(b), four), a += 4, b += 4;
  float first = four[0] + four[1], second = four[2] + four[3];
  if (k & 2) first = fma(a[0], b[0], first), second = fma(a[1], b[1], second), a += 2, b += 2;
  float sum = first + second;
  return k & 1 ? fma(*a, *b, sum) : sum;
}

void dots(const product<float>& g) {
  for (int j = 0; j < g.n; ++j)
    for (int i = 0; i < g.m; ++i) {
      float& c = g.c[i + j * g.ldc];
      float sum = g.alpha * dot(g.k, g.a + i * g.lda, g.b + j * g.ldb);
      c = is_zero(g.beta) ? sum : sum + g.beta * c;
    }
}

template <int Lanes, bool TransposedA, bool TransposedB, class R>
void block(const product<R>& g) {
  static constexpr auto kernels = tiles<Lanes, TransposedB, R>(std::make_integer_sequence<int, tile_columns>{});
  alignas(32) R copy[TransposedA ? most_steps * Lanes : 1];
  for (int i = 0; i < g.m; i += Lanes) {
    const int first = std::min(i, g.m - Lanes);
    strip<R> s{g.a + first * (TransposedA ? g.lda : 1), g.lda, i - first};
    if (TransposedA) {
      transpose_strip<Lanes>(g.k, s.a, g.lda, copy);
      s.a = copy, s.step = Lanes;
    }
    for (int j = 0; j < g.n; j += tile_columns)
      kernels[std::min(tile_columns, g.n - j) - 1](g, s, g.b + j * (TransposedB ? 1 : g.ldb), g.c + first + j * g.ldc);
  }
}

template <bool TransposedA, bool TransposedB, class R>
void any_height(const product<R>& g) {
  constexpr int full = full_lanes<R>;
  if constexpr (std::is_same_v<R, float> && TransposedA && !TransposedB)
    if (g.m <= 4 && g.n <= 6) return dots(g);
  if (g.m >= full) block<full, TransposedA, TransposedB>(g);
  else if (g.m >= full / 2) block<full / 2, TransposedA, TransposedB>(g);
  else block<1, TransposedA, TransposedB>(g);
}

// The next piece of what is left: `most` at a time, at the end two halves, or all that is left if it is not much more.
int piece(int left, int most, int at_once) {
  return left >= 2 * most ? most : left > at_once ? (left + 1) / 2 : left;
}

}  // namespace

template <class R>
void table_gemm(view va, view vb, int m, int n, int k, R alpha, const R* a, int lda, const R* b, int ldb, R beta, R* c,
                int ldc) {
  if (m <= 0 || n <= 0) return;
  if (k <= 0 || alpha == 0) {
    if (beta != 1) scale_block(m, n, beta, c, ldc);
    return;
  }
  const bool ta = va != view::n, tb = vb != view::n;
  const int steps = tb ? 96 : ta && sizeof(R) == 8 ? 192 : 256;
  const int columns = ta ? 96 : 48;
  const auto run = ta   ? tb ? any_height<true, true, R> : any_height<true, false, R>
                     : tb ? any_height<false, true, R>
                        : any_height<false, false, R>;
  for (int p = 0; p < k;) {
    const int pk = piece(k - p, steps, steps);
    for (int j = 0; j < n;) {
      const int nj = piece(n - j, columns, columns + columns / 2);
      run({m, nj, pk, alpha, a + p * (ta ? 1 : lda), lda, b + p * (tb ? ldb : 1) + j * (tb ? 1 : ldb), ldb,
           p ? R(1) : beta, c + j * ldc, ldc});
      j += nj;
    }
    p += pk;
  }
}

#define INSTANTIATE(p, R) \
  template void table_gemm(view, view, int, int, int, R, const R*, int, const R*, int, R, R*, int);
QBR_FOR_EACH_REAL(INSTANTIATE)

}  // namespace qbr::gemm
