#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "blas/gemm/blocked/kernels/panel.h"
#include "simd/turned_copy.h"

namespace qbr::gemm {

namespace {

// A line is a row of a packed A or a column of a packed B. Each of the next two packs one group of them and stores
// value(x) for every element x.

// Lines side by side: step p of line l is source[l + p * ld].
template <int Lines, class T, class F>
QBR_INLINE void pack_adjacent_lines(int k, const T* source, int ld, F value, T* panel) {
  constexpr int n = std::min<int>(Lines, 32 / sizeof(T));
  for (int p = 0; p < k; ++p, source += ld, panel += Lines)
#pragma GCC unroll 3
    for (int l = 0; l < Lines; l += n) store_run<n>(panel + l, value(load_run<n>(source + l)));
}

// Lines that lie ld apart: step p of line l is source[p + l * ld].
template <int Lines, class T, class F>
QBR_INLINE void pack_distant_lines(int k, const T* source, int ld, F value, T* panel) {
  int p = 0;
  if constexpr (Lines == 1) {
    constexpr int n = 32 / sizeof(T);
    for (; k - p >= n; p += n) store(panel + p, value(load<n>(source + p)));
  } else if constexpr (Lines == 2 && std::is_same_v<T, float>) {
    for (; k - p >= 4; p += 4) {
      auto x = value(load<4>(source + p)), y = value(load<4>(source + ld + p));
      store(panel + 2 * p, __builtin_shufflevector(x, y, 0, 4, 1, 5));
      store(panel + 2 * p + 4, __builtin_shufflevector(x, y, 2, 6, 3, 7));
    }
  } else {
    constexpr int n = std::min<int>(std::min(Lines, 4), 32 / sizeof(T));
    for_each_square<n>(Lines, k, [=](int l, int p) {
      turn_square<T, n>(source + p + l * ld, ld, value, panel + l + p * Lines, Lines);
    });
    p = k - k % 8;
  }
  for (; p < k; ++p)
    for (int l = 0; l < Lines; ++l) store_run<1>(panel + l + p * Lines, value(load_run<1>(source + p + l * ld)));
}

// All columns of a B panel when they lie side by side. A whole column group moves as one unit.
template <class T, class F>
void pack_adjacent_columns(int k, int n, const T* source, int ld, F value, T* panel) {
  using unit = complex<real_of<T>>;
  constexpr int nr = block_sizes<T>.nr, side = 32 / sizeof(unit);
  static_assert(sizeof(unit) == nr * sizeof(T));
  for_each_square<side>(n / nr, k, [=](int group, int p) {
    int j = group * nr;
    turn_square<unit, side>(source + j + p * ld, ld, value, panel + j * k + p * nr, k * nr);
  });
  for_each_group<nr>(n, [=](auto cols, int j) {
    int p = j < n - n % (side * nr) ? k - k % 8 : 0;
    pack_adjacent_lines<cols>(k - p, source + j + p * ld, ld, value, panel + j * k + p * cols);
  });
}

template <int Full, bool Adjacent, class T, class F>
void pack_lines(int k, int count, const T* source, int ld, F value, T* panel) {
  if constexpr (Adjacent && Full == block_sizes<T>.nr) return pack_adjacent_columns(k, count, source, ld, value, panel);
  for_each_group<Full>(count, [=](auto lines, int first) {
    if constexpr (Adjacent) pack_adjacent_lines<lines>(k, source + first, ld, value, panel + first * k);
    else pack_distant_lines<lines>(k, source + first * ld, ld, value, panel + first * k);
  });
}

template <int Full, bool Adjacent, bool Conjugated, class T>
void pack(int k, int count, const T* source, int ld, T scale, T* panel) {
  auto pack_as = [=](auto scaled) {
    auto value = [=](auto x) {
      if constexpr (Conjugated) return scaled(conj(x));
      else return scaled(x);
    };
    pack_lines<Full, Adjacent>(k, count, source, ld, value, panel);
  };
  if (is_one(scale)) pack_as([](auto x) { return x; });
  else if (is_one(-scale)) pack_as([](auto x) { return -x; });
  else if constexpr (is_complex<T>) pack_as([=](auto x) { return scale.re * x + scale.im * times_i(x); });
  else pack_as([=](auto x) { return scale * x; });
}

}  // namespace

template <class T, view V>
void pack_a(int k, int m, const T* source, int ld, T scale, T* panel) {
  pack<block_sizes<T>.mr, V == view::n, V == view::c && is_complex<T>>(k, m, source, ld, scale, panel);
}

template <class T, view V>
void pack_b(int k, int n, const T* source, int ld, T scale, T* panel) {
  pack<block_sizes<T>.nr, V != view::n, V == view::c && is_complex<T>>(k, n, source, ld, scale, panel);
}

#define INSTANTIATE_VIEW(T, V)                                \
  template void pack_a<T, V>(int, int, const T*, int, T, T*); \
  template void pack_b<T, V>(int, int, const T*, int, T, T*);
#define INSTANTIATE(p, T) INSTANTIATE_VIEW(T, view::n) INSTANTIATE_VIEW(T, view::t)
QBR_FOR_EACH_ELEMENT(INSTANTIATE)
#define INSTANTIATE_CONJUGATE(p, T) INSTANTIATE_VIEW(T, view::c)
QBR_FOR_EACH_COMPLEX(INSTANTIATE_CONJUGATE)

}  // namespace qbr::gemm
