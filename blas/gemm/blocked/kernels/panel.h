// Walks over packed panels, and the loop in which level 3 spends its time: sums of products along their depth.
#pragma once

#include <algorithm>

#include "blas/gemm/blocked/kernels/block_sizes.h"
#include "simd/complex.h"
#include "simd/unrolled.h"

namespace qbr::gemm {

namespace detail {
template <int Size, class F>
QBR_INLINE void each_smaller_group(int count, int first, F& f) {
  if (count - first >= Size) {
    f(lane_count<Size>{}, first);
    first += Size;
  }
  if constexpr (Size > 1) each_smaller_group<Size / 2>(count, first, f);
}
template <int Size, int Largest, class F>
QBR_INLINE void each_smaller_group_backwards(int rest, int& end, F& f) {
  if constexpr (Size <= Largest) {
    if (rest & Size) f(lane_count<Size>{}, end -= Size);
    each_smaller_group_backwards<2 * Size, Largest>(rest, end, f);
  }
}
// The largest group that is not whole.
template <int Full>
constexpr int smaller_group = Full % 3 ? Full / 2 : Full / 3 * 2;
}  // namespace detail

// Calls f(size, first) for each group of a panel in order; `size` is a lane_count. Groups of `Full` rows or columns
// come first, then one for each binary digit of the remainder, the largest first.
template <int Full, class F>
QBR_INLINE void for_each_group(int count, F f) {
  int first = 0;
  for (; count - first >= Full; first += Full) f(lane_count<Full>{}, first);
  if constexpr (Full > 1) detail::each_smaller_group<detail::smaller_group<Full>>(count, first, f);
}

// The same groups from the last to the first.
template <int Full, class F>
QBR_INLINE void for_each_group_backwards(int count, F f) {
  int end = count;
  detail::each_smaller_group_backwards<1, detail::smaller_group<Full>>(count % Full, end, f);
  while (end > 0) f(lane_count<Full>{}, end -= Full);
}

// N elements of a panel in one vector. 8 bytes have no vector of their own: they fill 16 twice, as zeros would raise an
// exception beside an infinite factor.
template <int N, class T>
QBR_INLINE auto load_run(const T* p) {
  using R = real_of<T>;
  if constexpr (is_complex<T>) {
    auto parts = load_run<2 * N>((const R*)p);
    return complexes<R, lanes_of<decltype(parts)> / 2>{parts};
  } else if constexpr (N == 2 && sizeof(T) == 4) {
    return (vec<T, 4>)broadcast<2>(load<1>((const double*)p));
  } else {
    return load<N>(p);
  }
}
template <int N, class T, class V>
QBR_INLINE void store_run(T* p, V v) {
  if constexpr (is_complex<T>) store_run<2 * N>((real_of<T>*)p, v.parts);
  else if constexpr (N == 2 && sizeof(T) == 4) store((double*)p, ((vec<double, 2>)v)[0]);
  else store(p, v);
}

// The product of a row group and a column group, in registers: where level 3 spends its time. The parts of a complex
// element of B multiply A each on their own, and are put together at the end.
//
// Eight registers leave room for six sums, each waiting four cycles for its last step: three quarters of what the
// processor could do at most.
template <class T, int Rows, int Cols>
struct tile {
  using R = real_of<T>;
  static constexpr int parts = is_complex<T> ? 2 : 1;
  static constexpr int rows = std::min<int>(Rows, 32 / sizeof(T));  // in one vector
  static constexpr int vectors = Rows / rows, factors = parts * Cols;
  using V = decltype(load_run<parts * rows>((const R*)nullptr));

  V sum[factors][vectors]{};

  // Continues each sum by `steps` fused products, one after the other, and moves a and b past them.
  QBR_INLINE void add(int steps, const T*& a, const T*& b) {
    for (; steps > 0; --steps, a += Rows, b += Cols) {
      V factor[factors];
#pragma GCC unroll 2
      for (int j = 0; j < factors; ++j) factor[j] = broadcast<lanes_of<V>>(((const R*)b)[j]);
#pragma GCC unroll 3
      for (int i = 0; i < vectors; ++i)
#pragma GCC unroll 2
        for (int j = 0; j < factors; ++j) {
          auto* ai = (const R*)(a + i * rows);
          if constexpr (sizeof(V) == 32) sum[j][i] = fma_from(ai, factor[j], sum[j][i]);
          else sum[j][i] = fma(load_run<parts * rows>(ai), factor[j], sum[j][i]);
        }
    }
  }

  // One more product in column j alone. Real elements.
  QBR_INLINE void add_to_column(int j, const T* a, const T* b) {
    V factor = broadcast<lanes_of<V>>(b[j]);
#pragma GCC unroll 3
    for (int i = 0; i < vectors; ++i) sum[j][i] = fma(load_run<rows>(a + i * rows), factor, sum[j][i]);
  }

  // Rows from i * rows on of column j.
  QBR_INLINE auto product(int i, int j) const {
    if constexpr (is_complex<T>) {
      using C = complexes<R, lanes_of<V> / 2>;
      return C{sum[0][i]} + times_i(C{sum[1][i]});
    } else {
      return sum[j][i];
    }
  }

  // Calls f(place, products) for each vector of the block c.
  template <class F>
  QBR_INLINE void for_each_vector(T* c, int ldc, F f) const {
#pragma GCC unroll 2
    for (int j = 0; j < Cols; ++j)
#pragma GCC unroll 3
      for (int i = 0; i < vectors; ++i) f(c + i * rows + j * ldc, product(i, j));
  }
  QBR_INLINE void store(T* c, int ldc) const {
    for_each_vector(c, ldc, [](T* at, auto products) { store_run<rows>(at, products); });
  }
  QBR_INLINE void add_to(T* c, int ldc) const {
    for_each_vector(c, ldc, [](T* at, auto products) { store_run<rows>(at, load_run<rows>(at) + products); });
  }

  // C is far away when its products are ready, unless it is fetched before.
  static QBR_INLINE void fetch(const T* c, int ldc) {
    if constexpr (vectors > 1)
#pragma GCC unroll 2
      for (int j = 0; j < Cols; ++j)
#pragma GCC unroll 3
        for (int byte : {0, 64, int(Rows * sizeof(T)) - 1}) __builtin_prefetch((const char*)(c + j * ldc) + byte, 1);
  }
};

// Some column groups with one row group. `stride` leads from one to the next in their panel.
template <class T, int Rows, int Cols, int Groups>
struct tile_row {
  static constexpr int cols = Cols;  // in one group
  static constexpr int columns = Groups * Cols;
  tile<T, Rows, Cols> tiles[Groups];

  QBR_INLINE void add(int steps, const T*& a, const T*& b, int stride) {
    if constexpr (Groups == 1) {
      tiles[0].add(steps, a, b);
    } else {
      using one = tile<T, Rows, Cols>;
      for (; steps > 0; --steps, a += Rows, b += Cols) {
        auto rows = load_run<one::parts * Rows>((const real_of<T>*)a);
        asm("" : "+x"(rows));  // one load for all columns
        unrolled<Groups>([&](auto g) QBR_ALWAYS_INLINE {
          auto* factor = (const real_of<T>*)(b + g * stride);
#pragma GCC unroll 2
          for (int j = 0; j < one::factors; ++j)
            tiles[g].sum[j][0] = fma(rows, broadcast<lanes_of<decltype(rows)>>(factor[j]), tiles[g].sum[j][0]);
        });
      }
    }
  }
  // Calls f(tile, column) for each.
  template <class F>
  QBR_INLINE void for_each(F f) {
    unrolled<Groups>([&](auto g) QBR_ALWAYS_INLINE { f(tiles[g], g * Cols); });
  }
};

// Calls f(tiles, column) with sums for all column groups. The few sums of low row groups would wait for each step, so
// these take three column groups at a time.
template <class T, int Rows, class F>
QBR_INLINE void for_each_tile_row(int columns, F f) {
  constexpr int nr = block_sizes<T>.nr, together = tile<T, Rows, nr>::vectors == 1 ? 3 : 1;
  int j = 0;
  for (; columns - j >= together * nr; j += together * nr) f(tile_row<T, Rows, nr, together>{}, j);
  for_each_group<nr>(columns - j, [=](auto cols, int rest) { f(tile_row<T, Rows, cols, 1>{}, j + rest); });
}

}  // namespace qbr::gemm
