#include "blas/gemm/small/gemm_real.h"

#include <algorithm>
#include <array>

#include "blas/gemm/columns/scale.h"

namespace qbr::gemm {

namespace {

// One vector of A, one value of B and six sums fill the eight registers.
constexpr int tile_columns = 6;
constexpr int most_steps = 256;  // of k in one block

template <class R>
struct block {
  int m, n, k;
  R alpha;
  const R* a;  // op(A)(i, p) at i * a_row + p * a_step
  int a_row, a_step;
  const R* b;  // op(B)(p, j) at p * b_step + j * b_column
  int b_step, b_column;
  R beta;
  R* c;
  int ldc;
  part wanted;
};

// The product of some rows of op(A), step p at a + p * step, and some columns of op(B). The first `known` rows of C
// have their results already. Ends: instead, the last vector begins so many rows sooner, with the last of the one
// before.
template <bool TransposedB, int Lanes, int Vectors, int Columns, bool Ends = false, class R>
void tile(const block<R>& g, const R* a, int step, const R* b, R* c, int known) {
  using V = vec<R, Lanes>;
  auto row = [=](int v) { return v * Lanes - (Ends && v == Vectors - 1 ? known : 0); };
  // A constant step saves the register that the loop would lack.
  const int down = TransposedB ? g.b_step : 1, across = TransposedB ? 1 : g.b_column;
  V sums[Columns][Vectors]{};
  const R* b3 = b + 3 * across;
  for (int left = g.k; left > 0; --left, a += step, b += down, b3 += down) {
#pragma GCC unroll 8
    for (int v = 0; v < Vectors; ++v) {
      V rows = load<Lanes>(a + row(v));
      // Else the compiler keeps the values of B as well, and a sum has no register.
      if constexpr (Vectors > 1 && Columns > 1) asm("" : "+r"(b), "+x"(rows));
      else if constexpr (Columns > 1) asm("" : "+x"(rows));  // else it may load them again for each column
#pragma GCC unroll 8
      for (int j = 0; j < Columns; ++j)
        sums[j][v] = fma(rows, broadcast<Lanes>(j < 3 ? b[j * across] : b3[(j - 3) * across]), sums[j][v]);
    }
  }
  auto updated = [&, overwrite = is_zero(g.beta)](const R* old, auto sum) {
    constexpr int lanes = lanes_of<decltype(sum)>;
    return overwrite ? sum : sum + broadcast<lanes>(g.beta) * load<lanes>(old);
  };
#pragma GCC unroll 8
  for (int j = 0; j < Columns; ++j, c += g.ldc) {
    const V last = broadcast<Lanes>(g.alpha) * sums[j][Vectors - 1];
    if constexpr (Lanes > 1 && Vectors == 1)
      if (known) {
        int end = Lanes;
        if constexpr (sizeof(V) == 32)
          if (known <= Lanes / 2) store(c + Lanes / 2, updated(c + Lanes / 2, upper_half(last))), end = Lanes / 2;
        for (int l = known; l < end; ++l) c[l] = updated(c + l, last[l]);
        continue;
      }
    const V result = updated(c + row(Vectors - 1), last);  // while all of its rows are old
#pragma GCC unroll 8
    for (int v = 0; v < Vectors - 1; ++v)
      store(c + row(v), updated(c + row(v), broadcast<Lanes>(g.alpha) * sums[j][v]));
    store(c + row(Vectors - 1), result);
  }
}

// Lays the steps of a strip side by side, `next` from each to the following one.
template <int Lanes, class R>
void copy_strip(const block<R>& g, const R* a, R* copy, int next = Lanes) {
  int p = 0;
  if (g.a_row == 1) {
    for (; p < g.k; ++p) store(copy + p * next, load<Lanes>(a + p * g.a_step));
    return;
  }
  if constexpr (Lanes > 1)
    for (; p + Lanes <= g.k; p += Lanes) {
      vec<R, Lanes> square[Lanes];
#pragma GCC unroll 8
      for (int r = 0; r < Lanes; ++r) square[r] = load<Lanes>(a + r * g.a_row + p);
      transpose(square);
#pragma GCC unroll 8
      for (int r = 0; r < Lanes; ++r) store(copy + (p + r) * next, square[r]);
    }
  for (; p < g.k; ++p) store(copy + p * next, load_strided<Lanes>(a + p, g.a_row));
}

// Up to three columns: several strips at a time, as their sums have to wait for each other's steps. Returns how many
// rows are done: what is left fits into one strip. A function of its own, so that other shapes do without the large
// copy on their stack.
template <bool TransposedB, int Lanes, class R>
[[gnu::noinline]] int multiply_tall(const block<R>& g) {
  static constexpr std::array whole{tile<TransposedB, Lanes, 6, 1, false, R>, tile<TransposedB, Lanes, 3, 2, false, R>,
                                    tile<TransposedB, Lanes, 2, 3, false, R>, tile<TransposedB, Lanes, 4, 1, false, R>};
  static constexpr std::array one{tile<TransposedB, Lanes, 2, 1, true, R>, tile<TransposedB, Lanes, 3, 1, true, R>,
                                  tile<TransposedB, Lanes, 4, 1, true, R>, tile<TransposedB, Lanes, 5, 1, true, R>,
                                  tile<TransposedB, Lanes, 6, 1, true, R>};
  static constexpr std::array two{tile<TransposedB, Lanes, 2, 2, true, R>, tile<TransposedB, Lanes, 3, 2, true, R>};
  constexpr int most_copied = 4;  // more would not fit into small stacks
  const bool apart = g.a_row != 1;
  const int height = std::min(tile_columns / g.n, apart ? most_copied : tile_columns) * Lanes;
  alignas(32) R copy[most_steps * most_copied * Lanes];
  int i = 0;
  // Some strips, of which the last ends with these rows.
  auto take = [&](auto run, int strips, int rows) {
    const R* a = g.a + i * g.a_row;
    const int next = strips * Lanes;
    if (apart) {
      for (int s = 0; s < strips; ++s) {
        const int first = std::min(s * Lanes, rows - Lanes);
        copy_strip<Lanes>(g, a + first * g.a_row, copy + first, next);
      }
      a = copy;
    }
    run(g, a, apart ? next : g.a_step, g.b, g.c + i, next - rows);
    i += rows;
  };
  while (i + height <= g.m) take(whole[apart && g.n == 1 ? 3 : g.n - 1], height / Lanes, height);
  if (const int rest = g.m - i; rest > Lanes) {
    const int strips = (rest + Lanes - 1) / Lanes;
    take(g.n == 1   ? one[strips - 2]
         : g.n == 2 ? two[strips - 2]
                    : tile<TransposedB, Lanes, 2, 3, true, R>,
         strips, rest);
  }
  return i;
}

template <bool TransposedB, int Lanes, class R>
void multiply(const block<R>& g) {
  static constexpr std::array flat{tile<TransposedB, Lanes, 1, 1, false, R>, tile<TransposedB, Lanes, 1, 2, false, R>,
                                   tile<TransposedB, Lanes, 1, 3, false, R>, tile<TransposedB, Lanes, 1, 4, false, R>,
                                   tile<TransposedB, Lanes, 1, 5, false, R>, tile<TransposedB, Lanes, 1, 6, false, R>};
  int i = g.n <= 3 && g.m > Lanes ? multiply_tall<TransposedB, Lanes>(g) : 0;
  alignas(32) R copy[most_steps * Lanes];
  for (; i < g.m; i += Lanes) {
    const int first = std::min(i, g.m - Lanes);  // the last strip starts with rows of the one before
    const R* a = g.a + first * g.a_row;
    int step = g.a_step;
    if (g.a_row != 1 || g.n > 4 * tile_columns) copy_strip<Lanes>(g, a, copy), a = copy, step = Lanes;
    const int begin = g.wanted == part::upper ? first / tile_columns * tile_columns : 0;
    const int end = g.wanted == part::lower ? std::min(first + Lanes, g.n) : g.n;
    for (int j = begin; j < end; j += tile_columns)
      flat[std::min(tile_columns, g.n - j) - 1](g, a, step, g.b + j * g.b_column, g.c + first + j * g.ldc, i - first);
  }
}

template <bool TransposedB, class R>
auto any_height(int m) {
  constexpr int full = full_lanes<R>;
  return m >= full       ? multiply<TransposedB, full, R>
         : m >= full / 2 ? multiply<TransposedB, full / 2, R>
                         : multiply<TransposedB, 1, R>;
}

constexpr int flat_rows = 3, flat_columns = 96;

// Rows of C that would leave most of a vector empty, with enough work to earn back what it costs to turn them.
template <class R>
bool is_flat(bool tb, int m, int n, int k) {
  const bool fill_half = m == full_lanes<R> / 2;  // then it pays only where B need not be turned as well
  return m <= flat_rows && n >= 8 && k >= 16 && (tb || !fill_half);
}

// The transposed product: there the columns of C fill the vectors.
template <bool TransposedA, class R>
void multiply_flat(const block<R>& g) {
  constexpr int most = flat_columns + flat_columns / 2;
  R sums[flat_rows][most];
  const block<R> turned{.m = g.n,
                        .n = g.m,
                        .k = g.k,
                        .alpha = g.alpha,
                        .a = g.b,
                        .a_row = g.b_column,
                        .a_step = g.b_step,
                        .b = g.a,
                        .b_step = g.a_step,
                        .b_column = g.a_row,
                        .beta = 0,
                        .c = sums[0],
                        .ldc = most,
                        .wanted = part::whole};
  any_height<!TransposedA, R>(g.n)(turned);
  for (int j = 0; j < g.n; ++j)
    for (int i = 0; i < g.m; ++i) {
      R& c = g.c[i + j * g.ldc];
      c = is_zero(g.beta) ? sums[i][j] : sums[i][j] + g.beta * c;
    }
}

// Eight sums, folded to four, two and one as soon as fewer terms are left.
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

// The same for four columns of A at once
QBR_INLINE vec<float, 4> four_dots(int k, const float* a, int lda, const float* b) {
  vec<float, 8> sums[4]{};
  vec<float, 4> four[4];
  for (; k >= 8; k -= 8, a += 8, b += 8)
#pragma GCC unroll 4
    for (int r = 0; r < 4; ++r) sums[r] = fma(load<8>(a + r * lda), load<8>(b), sums[r]);
#pragma GCC unroll 4
  for (int r = 0; r < 4; ++r) four[r] = fold(sums[r]);
  if (k & 4) {
#pragma GCC unroll 4
    for (int r = 0; r < 4; ++r) four[r] = fma(load<4>(a + r * lda), load<4>(b), four[r]);
    a += 4, b += 4;
  }
  transpose(four);
  vec<float, 4> first = four[0] + four[1], second = four[2] + four[3];
  auto add = [&](vec<float, 4> sum) { return fma(load_strided<4>(a++, lda), broadcast<4>(*b++), sum); };
  if (k & 2) first = add(first), second = add(second);
  const vec<float, 4> sum = first + second;
  return k & 1 ? add(sum) : sum;
}

void multiply_by_dots(const block<float>& g) {
  for (int j = 0; j < g.n; ++j) {
    const float* b = g.b + j * g.b_column;
    float* c = g.c + j * g.ldc;
    auto finish = [&](float* to, auto sum) {
      sum = g.alpha * sum;
      store(to, is_zero(g.beta) ? sum : sum + g.beta * load<lanes_of<decltype(sum)>>(to));
    };
    if (g.m == 4) finish(c, four_dots(g.k, g.a, g.a_row, b));
    else
      for (int i = 0; i < g.m; ++i) finish(c + i, dot(g.k, g.a + i * g.a_row, b));
  }
}

// The next piece of what is left: `most` at a time, at the end two halves, or all that is left if it is not much more.
int piece(int left, int most, int at_once) {
  return left >= 2 * most ? most : left > at_once ? (left + 1) / 2 : left;
}

}  // namespace

template <class R>
void small_real_gemm(view va, view vb, int m, int n, int k, R alpha, const R* a, int lda, const R* b, int ldb, R beta,
                     R* c, int ldc, part wanted) {
  if (m <= 0 || n <= 0) return;
  if (k <= 0 || alpha == 0) {
    if (beta != 1) scale_block(m, n, beta, c, ldc);
    return;
  }
  const bool ta = va != view::n, tb = vb != view::n;
  const bool flat = is_flat<R>(tb, m, n, k);
  const int steps = tb ? 96 : ta && std::is_same_v<R, double> ? 192 : 256, columns = ta || flat ? flat_columns : 48;
  const bool tall = !ta && wanted == part::whole && m >= tile_columns * full_lanes<R>;
  auto run = flat ? (ta ? multiply_flat<true, R> : multiply_flat<false, R>)
             : tb ? any_height<true, R>(m)
                  : any_height<false, R>(m);
  if constexpr (std::is_same_v<R, float>)
    if (ta && !tb && m <= 4 && n <= 6) run = multiply_by_dots;

  block<R> g{m, n, k, alpha, a, ta ? lda : 1, ta ? 1 : lda, b, tb ? ldb : 1, tb ? 1 : ldb, beta, c, ldc, wanted};
  for (int p = 0; p < k; p += g.k, g.beta = 1) {
    g.k = piece(k - p, steps, steps);
    for (int j = 0; j < n; j += g.n) {
      g.n = piece(n - j, columns, columns + columns / 2);
      // Up to three columns that are left over do better apart, with more rows at a time.
      if (const int rest = g.n % tile_columns; g.n > tile_columns && rest <= 3 && tall) g.n -= rest;
      g.a = a + p * g.a_step;
      g.b = b + p * g.b_step + j * g.b_column;
      g.c = c + j * ldc;
      run(g);
    }
  }
}

#define INSTANTIATE(p, R) \
  template void small_real_gemm(view, view, int, int, int, R, const R*, int, const R*, int, R, R*, int, part);
QBR_FOR_EACH_REAL(INSTANTIATE)

}  // namespace qbr::gemm
