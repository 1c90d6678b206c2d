#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "blas/gemm/blocked/kernels/panel.h"

namespace qbr::gemm {

namespace {

template <class T, result Result, int Rows, int Cols>
QBR_INLINE void multiply_groups(int k, const T* a, const T* b, T* c, int ldc) {
  using sums = tile<T, Rows, Cols>;
  sums even;
  // A lone vector would wait for itself in every step: even and odd steps have sums of their own.
  if constexpr (sums::vectors == 1 && sums::factors == 2) {
    sums odd;
    for (; k >= 4; k -= 4)
#pragma GCC unroll 2
      for (int pair = 0; pair < 2; ++pair) {
        even.add(1, a, b);
        odd.add(1, a, b);
      }
    for (int j : {0, 1}) even.sum[j][0] += odd.sum[j][0];
  }
  sums::fetch(c, ldc);
  even.add(k, a, b);
  if constexpr (Result == result::add) even.add_to(c, ldc);
  else even.store(c, ldc);
}

}  // namespace

template <class T, result Result>
void micro_kernel(int m, int n, int k, const T* a, const T* b, T* c, int ldc) {
  for_each_group<block_sizes<T>.mr>(m, [=](auto height, int i) {
    auto multiply = [=](auto width, int j) QBR_ALWAYS_INLINE {
      multiply_groups<T, Result, height, width>(k, a + i * k, b + j * k, c + i + j * ldc, ldc);
    };
    // With one vector of rows, a call for each group of columns would cost as much as some steps.
    if constexpr (tile<T, height, 1>::vectors == 1) for_each_group<block_sizes<T>.nr>(n, multiply);
    else for_each_group<block_sizes<T>.nr>(n, [=](auto width, int j) { multiply(width, j); });
  });
}

#define INSTANTIATE(p, T)                                                                 \
  template void micro_kernel<T, result::add>(int, int, int, const T*, const T*, T*, int); \
  template void micro_kernel<T, result::store>(int, int, int, const T*, const T*, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
