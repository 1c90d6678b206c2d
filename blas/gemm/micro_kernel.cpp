#include "blas/gemm/kernel_set.h"
#include "blas/gemm/panel.h"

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
  // C is far away when its products are ready, unless it is fetched now.
  if constexpr (sums::vectors > 1)
#pragma GCC unroll 2
    for (int j = 0; j < Cols; ++j)
#pragma GCC unroll 3
      for (int byte : {0, 64, int(Rows * sizeof(T)) - 1}) __builtin_prefetch((char*)(c + j * ldc) + byte, 1);
  even.add(k, a, b);

#pragma GCC unroll 2
  for (int j = 0; j < Cols; ++j, c += ldc)
#pragma GCC unroll 3
    for (int i = 0; i < sums::vectors; ++i) {
      T* at = c + i * sums::rows;
      auto value = even.product(i, j);
      if constexpr (Result == result::add) value = load_run<sums::rows>(at) + value;
      store_run<sums::rows>(at, value);
    }
}

}  // namespace

template <class T, result Result>
void micro_kernel(int m, int n, int k, const T* a, const T* b, T* c, int ldc) {
  for_each_group<precision<T>.mr>(m, [=](auto height, int i) {
    for_each_group<precision<T>.nr>(n, [=](auto width, int j) {
      multiply_groups<T, Result, height, width>(k, a + i * k, b + j * k, c + i + j * ldc, ldc);
    });
  });
}

#define INSTANTIATE(p, T)                                                                 \
  template void micro_kernel<T, result::add>(int, int, int, const T*, const T*, T*, int); \
  template void micro_kernel<T, result::store>(int, int, int, const T*, const T*, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
