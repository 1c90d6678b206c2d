/*
 * Subtracts products of matrices and solves triangular systems on top of that subtraction. The
 * terms are cut into blocks: strips of A are copied side by side, then each strip runs over a few
 * columns of C at a time. Sums go back to C between blocks, so the blocks must follow in the order
 * of the terms. The solve finishes one diagonal block, then subtracts its products from the rows
 * still to be solved.
 */
#include "blas/gemm/direct/elimination.h"

#include <algorithm>

#include "blas/gemm/small/triangle.h"
#include "blas/triangular_solve_left.h"
#include "simd/unrolled.h"

namespace qbr::gemm {

namespace {

// Rows of A, a few at a time, with the columns of B that leave them room in eight registers: of real numbers two
// vectors and three columns, of complex ones a vector, which is taken apart, and four.
template <class T>
struct strips {
  static constexpr int lanes = full_lanes<T>, vectors = is_complex<T> ? 1 : 2, height = vectors * lanes;
  static constexpr int columns = is_complex<T> ? 4 : 3;
  // With vectors of 32 bytes the copy takes 8 * 64 * 32 bytes, 16 KB, for real and complex
  // elements alike.
  static constexpr int most_terms = 64, most = 8 / vectors;  // strips in a copy that stays in the first cache
  using V = vec<T, lanes>;

  int k, rows;
  alignas(32) T copy[most][most_terms][height];

  // Real ones with the other sign, for steps that add.
  void read(const T* a, int lda) {
    for (int i = 0; i < rows; i += height, a += height) {
      auto* to = copy[i / height];
      const int left = rows - i;
      for (int p = 0; p < k; ++p)
#pragma GCC unroll 2
        for (int v = 0; v < height; v += lanes) {
          const T* from = a + p * lda + v;
          // Rows can run out before the second vector: with 4 lanes and 3 rows left its count is 3
          // - 4 = -1, here and in take_strip.
          const V x = left >= height ? load<lanes>(from) : load_first<lanes>(from, left - v);
          store(to[p] + v, is_complex<T> ? x : -x);
        }
    }
  }

  template <int Columns, bool Whole>
  QBR_INLINE void take_strip(const T (*a)[height], const T* b, int step, int ldb, T* c, int ldc, int left) const {
    V sums[Columns][vectors];
#pragma GCC unroll 4
    for (int j = 0; j < Columns; ++j)
#pragma GCC unroll 2
      for (int v = 0; v < vectors; ++v) {
        const T* from = c + j * ldc + v * lanes;
        sums[j][v] = Whole ? load<lanes>(from) : load_first<lanes>(from, left - v * lanes);
      }
    // The sums stay in registers over all k terms, and an element takes its products one by one;
    // partial sums joined at the end would round differently.
    for (const T(*const end)[height] = a + k; a != end; ++a, b += step) {
      V first = load<lanes>(*a);
      if constexpr (is_complex<T>) {
#pragma GCC unroll 4
        for (int j = 0; j < Columns; ++j)
          sums[j][0] = subtract_product(first, load_repeated<lanes>(b + j * ldb), sums[j][0]);
      } else {
        asm("" : "+x"(first));  // one load for all columns
#pragma GCC unroll 4
        for (int j = 0; j < Columns; ++j) {
          const V factor = broadcast<lanes>(b[j * ldb]);
          sums[j][0] = fma(first, factor, sums[j][0]);
          sums[j][1] = fma_from(*a + lanes, factor, sums[j][1]);
        }
      }
    }
#pragma GCC unroll 4
    for (int j = 0; j < Columns; ++j)
#pragma GCC unroll 2
      for (int v = 0; v < vectors; ++v) {
        T* to = c + j * ldc + v * lanes;
        if (Whole) store(to, sums[j][v]);
        else store_first(to, left - v * lanes, sums[j][v]);
      }
  }
  template <int Columns>
  void take(lane_count<Columns>, const T* b, int step, int ldb, T* c, int ldc) const {
    int i = 0;
    for (; rows - i >= height; i += height)
      take_strip<Columns, true>(copy[i / height], b, step, ldb, c + i, ldc, height);
    if (i < rows) take_strip<Columns, false>(copy[i / height], b, step, ldb, c + i, ldc, rows - i);
  }
};

}  // namespace

template <class T>
void subtract_in_order(int m, int n, int k, const T* a, int lda, const T* b, int step, int ldb, T* c, int ldc) {
  strips<T> s;
  for (; k > 0; k -= s.k, a += s.k * lda, b += s.k * step) {
    // 150 terms go in blocks of 64, 64 and 22. The loop's step reads s.k after the block, so it
    // must still hold the count just done.
    s.k = std::min(k, s.most_terms);
    for (int i = 0; i < m; i += s.rows) {
      s.rows = std::min(m - i, s.most * s.height);
      s.read(a + i, lda);
      auto take = [&](auto columns, int j) { s.take(columns, b + j * ldb, step, ldb, c + i + j * ldc, ldc); };
      int j = 0;
      for (; n - j >= s.columns; j += s.columns) take(lane_count<s.columns>{}, j);
      unrolled_order<s.columns - 1>(n - j, [&](auto rest) { take(rest, j); });
    }
  }
}

template <class T>
void solve_in_order(triangle u, bool unit, int m, int n, const T* a, int lda, T* b, int ldb) {
  constexpr int block = is_complex<T> ? 16 : 64;
  const bool lower = u == triangle::lower;
  // For 150 real rows a lower triangle is solved in rows 0 to 63, 64 to 127 and 128 to 149, an
  // upper one in 86 to 149, 22 to 85 and 0 to 21.
  for (int done = 0, now; done < m; done += now) {
    now = std::min(block, m - done);
    const int rest = m - done - now, first = lower ? done : rest, last = first + now - 1;
    const T* corner = a + first * (lda + 1);
    if constexpr (is_complex<T>) solve_by_columns<column_steps<T>>(u, unit, now, n, corner, lda, b + first, ldb);
    else solve_small_by_quotients(side::left, u, view::n, unit, now, n, corner, lda, b + first, ldb);
    // The rows just solved act on those below, first column first, or on those above, where the
    // negative steps take the last column first. After the last block rest is 0 and nothing is
    // subtracted.
    if (lower) subtract_in_order(rest, n, now, corner + now, lda, b + first, 1, ldb, b + first + now, ldb);
    else subtract_in_order(rest, n, now, a + last * lda, -lda, b + last, -1, ldb, b, ldb);
  }
}

#define INSTANTIATE(p, T)                                                                     \
  template void subtract_in_order(int, int, int, const T*, int, const T*, int, int, T*, int); \
  template void solve_in_order(triangle, bool, int, int, const T*, int, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
