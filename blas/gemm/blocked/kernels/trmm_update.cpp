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
  constexpr int rows = sums::rows, parts = sums::parts;
#pragma GCC unroll 3
  for (int crossed = 0; crossed < sums::vectors; ++crossed)
    for (int step = 0; step < rows; ++step, a += Rows, b += Cols) {
      auto keep = [=](V v) {
        if constexpr (rows == 1) return v;
        else
          return U == triangle::upper ? keep_lanes(v, 0, parts * (step + 1))
                                      : keep_lanes(v, parts * step, parts * rows);
      };
#pragma GCC unroll 3
      for (int i = 0; i < sums::vectors; ++i) {
        if (U == triangle::upper ? i > crossed : i < crossed) continue;
        V ai = load_run<parts * rows>((const real_of<T>*)(a + i * rows));
        if (i == crossed) ai = keep(ai);
#pragma GCC unroll 2
        for (int j = 0; j < sums::factors; ++j) {
          V factor = broadcast<lanes_of<V>>(((const real_of<T>*)b)[j]);
          t.sum[j][i] = fma(ai, i == crossed ? keep(factor) : factor, t.sum[j][i]);
        }
      }
    }
}

}  // namespace

template <class T, triangle U>
void trmm_left(int m, int n, int k, const T* a, const T* b, T* c, int ldc, int position) {
  for_each_group<block_sizes<T>.mr>(m, [=](auto rows, int i) {
    const int diagonal = position + i;
    for_each_tile_row<T, rows>(n, [=](auto sums, int j) {
      const int first = U == triangle::upper ? diagonal : 0, stride = sums.cols * k;
      const T *from_a = a + i * k + first * rows, *from_b = b + j * k + first * sums.cols;
      T* x = c + i + j * ldc;
      sums.for_each([=](auto& t, int col) { t.fetch(x + col * ldc, ldc); });
      if (U == triangle::lower) sums.add(diagonal, from_a, from_b, stride);
      sums.for_each([=](auto& t, int col) { add_crossing_steps<U>(t, from_a, from_b + col * k); });
      from_a += rows * rows, from_b += rows * sums.cols;
      if (U == triangle::upper) sums.add(k - diagonal - rows, from_a, from_b, stride);
      sums.for_each([=](auto& t, int col) { t.store(x + col * ldc, ldc); });
    });
  });
}

template <class T, triangle U>
void trmm_right(int m, int n, int k, const T* a, const T* b, T* c, int ldc, int position) {
  for_each_group<block_sizes<T>.mr>(m, [=](auto rows, int i) {
    for_each_group<block_sizes<T>.nr>(n, [=](auto cols, int j) {
      tile<T, rows, cols> t;
      const int diagonal = position + j, first = U == triangle::upper ? 0 : diagonal;
      const T *from_a = a + i * k + first * rows, *from_b = b + j * k + first * cols;
      t.fetch(c + i + j * ldc, ldc);
      // The second column of a pair has one step more than the first, or one less.
      if constexpr (U == triangle::upper) {
        t.add(diagonal + 1, from_a, from_b);
        if constexpr (cols == 2) t.add_to_column(1, from_a, from_b);
      } else {
        if constexpr (cols == 2) {
          t.add_to_column(0, from_a, from_b);
          from_a += rows;
          from_b += cols;
        }
        t.add(k - diagonal - cols + 1, from_a, from_b);
      }
      t.store(c + i + j * ldc, ldc);
    });
  });
}

#define INSTANTIATE_TRIANGLE(T, U)                                                \
  template void trmm_left<T, U>(int, int, int, const T*, const T*, T*, int, int); \
  template void trmm_right<T, U>(int, int, int, const T*, const T*, T*, int, int);
#define INSTANTIATE(p, T) INSTANTIATE_TRIANGLE(T, triangle::upper) INSTANTIATE_TRIANGLE(T, triangle::lower)
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
