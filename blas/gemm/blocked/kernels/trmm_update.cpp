/*
 * Multiplies a packed triangle by packed B, or packed B by a packed triangle, and writes the
 * result to C. Each tile sums the steps that all its rows or columns share with plain additions,
 * and treats the few steps around the diagonal apart, because there each row or column takes a
 * different number of them. The order along k is kept: the lower triangle on the left and the
 * upper one on the right end at the diagonal, the other two begin there.
 */
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "blas/gemm/blocked/kernels/panel.h"

namespace qbr::gemm {

namespace {

// The steps at which the diagonal crosses the rows of a tile: row i takes those from number i on, or those up to it.
// What the others would multiply may be infinite, so they multiply zeros.
template <triangle U, class T, int Rows, int Cols>
QBR_INLINE void add_crossing_steps(tile<T, Rows, Cols>& t, const T* a, const T* b) {
  using sums = tile<T, Rows, Cols>;
  using V = typename sums::V;
  // A vector holds `rows` elements of `parts` real numbers each, so lanes are counted in real
  // numbers.
  constexpr int rows = sums::rows, parts = sums::parts;
#pragma GCC unroll 3
  for (int crossed = 0; crossed < sums::vectors; ++crossed)
    for (int step = 0; step < rows; ++step, a += Rows, b += Cols) {
      // With 8 rows in vectors of 4, step 5 has crossed 1 and step 1. The upper triangle then
      // keeps rows 4 and 5 of the second vector, the lower one rows 5 to 7.
      auto keep = [=](V v) {
        if constexpr (rows == 1) return v;
        else
          return U == triangle::upper ? keep_lanes(v, 0, parts * (step + 1))
                                      : keep_lanes(v, parts * step, parts * rows);
      };
#pragma GCC unroll 3
      for (int i = 0; i < sums::vectors; ++i) {
        // These vectors have no row that takes this step, and those on the other side of the
        // crossed one take it whole.
        if (U == triangle::upper ? i > crossed : i < crossed) continue;
        V ai = load_run<parts * rows>((const real_of<T>*)(a + i * rows));
        if (i == crossed) ai = keep(ai);
#pragma GCC unroll 2
        for (int j = 0; j < sums::factors; ++j) {
          V factor = broadcast<lanes_of<V>>(((const real_of<T>*)b)[j]);
          // The factor is masked like the elements of A, since zero times an infinite factor would
          // put a NaN into rows that don't take the step.
          t.sum[j][i] = fma(ai, i == crossed ? keep(factor) : factor, t.sum[j][i]);
        }
      }
    }
}

}  // namespace

template <class T, triangle U>
void trmm_left(int m, int n, int k, const T* a, const T* b, T* c, int ldc, int position) {
  for_each_group<block_sizes<T>.mr>(m, [=](auto rows, int i) {
    // The step at which the first of these rows has its diagonal element. With k 12, diagonal 4
    // and 4 rows, the upper triangle takes steps 4 to 11 and the lower one steps 0 to 7.
    const int diagonal = position + i;
    for_each_tile_row<T, rows>(n, [=](auto sums, int j) {
      const int first = U == triangle::upper ? diagonal : 0, stride = sums.cols * k;
      const T *from_a = a + i * k + first * rows, *from_b = b + j * k + first * sums.cols;
      T* x = c + i + j * ldc;
      sums.for_each([=](auto& t, int col) { t.fetch(x + col * ldc, ldc); });
      // The crossing steps come next, so both pointers have to stand at step `diagonal` after
      // this.
      if (U == triangle::lower) sums.add(diagonal, from_a, from_b, stride);
      sums.for_each([=](auto& t, int col) { add_crossing_steps<U>(t, from_a, from_b + col * k); });
      from_a += rows * rows, from_b += rows * sums.cols;
      if (U == triangle::upper) sums.add(k - diagonal - rows, from_a, from_b, stride);
      // The old elements of x count only through the packed copy, so they are overwritten and not
      // added to.
      sums.for_each([=](auto& t, int col) { t.store(x + col * ldc, ldc); });
    });
  });
}

template <class T, triangle U>
void trmm_right(int m, int n, int k, const T* a, const T* b, T* c, int ldc, int position) {
  for_each_group<block_sizes<T>.mr>(m, [=](auto rows, int i) {
    for_each_tile_row<T, rows>(n, [=](auto sums, int j) {
      constexpr int cols = sums.cols;
      const int diagonal = position + j, stride = cols * k;
      // Where all of these columns have their steps: before the first diagonal element, or from the last one on.
      const int first = U == triangle::upper ? 0 : diagonal + sums.columns - 1;
      const T *from_a = a + i * k, *from_b = b + j * k;
      T* x = c + i + j * ldc;
      sums.for_each([=](auto& t, int col) { t.fetch(x + col * ldc, ldc); });
      if constexpr (U == triangle::upper) sums.add(diagonal, from_a, from_b, stride);
      // The second column of a pair has one step more than the first, or one less.
      sums.for_each([=](auto& t, int col) {
        // The upper triangle goes on from where the shared sum ended, the lower one starts at the
        // diagonal element of this tile's first column.
        const int own = U == triangle::upper ? 0 : diagonal + col;
        const T *at = from_a + own * rows, *factors = from_b + col * k + own * cols;
        if constexpr (U == triangle::upper) {
          // With four columns in pairs, the tile at col 2 takes 3 more steps for both its columns,
          // and then a fourth for the second one.
          t.add(col + 1, at, factors);
          if constexpr (cols == 2) t.add_to_column(1, at, factors);
        } else {
          if constexpr (cols == 2) t.add_to_column(0, at, factors), at += rows, factors += cols;
          // The steps left before the shared ones. With diagonal 0 and four columns in pairs,
          // first is 3: the tile at col 0 takes step 0 for one column and steps 1 and 2 for both,
          // the tile at col 2 has none left here.
          t.add(first - own - cols + 1, at, factors);
        }
      });
      if constexpr (U == triangle::lower) {
        // The tiles moved copies of the pointers, so these still stand at step 0.
        from_a += first * rows, from_b += first * cols;
        sums.add(k - first, from_a, from_b, stride);
      }
      sums.for_each([=](auto& t, int col) { t.store(x + col * ldc, ldc); });
    });
  });
}

#define INSTANTIATE_TRIANGLE(T, U)                                                \
  template void trmm_left<T, U>(int, int, int, const T*, const T*, T*, int, int); \
  template void trmm_right<T, U>(int, int, int, const T*, const T*, T*, int, int);
#define INSTANTIATE(p, T) INSTANTIATE_TRIANGLE(T, triangle::upper) INSTANTIATE_TRIANGLE(T, triangle::lower)
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
