#include "blas/gemm/small/gemm_complex.h"

#include <algorithm>

#include "simd/complex.h"
#include "simd/unrolled.h"

namespace qbr::gemm {

namespace {

// Rows of op(A) in one vector, step p at a + p * step, with some columns of op(B), element (p, j) at
// b + p * down + j * across. The parts of B multiply the rows each on their own and are put together at the end.
template <class T>
struct strip {
  static constexpr int lanes = full_lanes<T>, most_columns = 3;  // six sums, a vector of A and one of B
  using V = vec<T, lanes>;
  using P = vec<real_of<T>, 2 * lanes>;

  int rows, k;
  const T* a;
  int step, down, across;
  bool conjugated;  // op(B)
  T alpha, beta;
  int ldc;

  template <int Columns>
  void multiply(lane_count<Columns>, const T* b, T* c) const {
    P sums[Columns][2]{};
    const T *from = a, *const end = a + k * step;
    do {  // the end may be the beginning: addresses wrap round at 4 GB
      P x = load<lanes>(from).parts;
      asm("" : "+x"(x));
      unrolled<Columns>([&](auto j) QBR_ALWAYS_INLINE {
        const T* factor = b + j * across;
        sums[j][0] = fma(broadcast<2 * lanes>(factor->re), x, sums[j][0]);
        sums[j][1] = fma(broadcast<2 * lanes>(factor->im), x, sums[j][1]);
      });
      from += step, b += down;
    } while (from != end);
    const V whole_alpha = broadcast<lanes>(alpha), whole_beta = broadcast<lanes>(beta);
    const bool plain = is_one(alpha), clears = is_zero(beta), adds = is_one(beta);
    unrolled<Columns>([&](auto j) QBR_ALWAYS_INLINE {
      const V turned = times_i(V{sums[j][1]});
      V sum = conjugated ? V{sums[j][0]} - turned : V{sums[j][0]} + turned;
      if (!plain) sum = scaled(whole_alpha, sum);
      T* to = c + j * ldc;
      if (rows == lanes) {
        if (!clears) sum = sum + (adds ? load<lanes>(to) : scaled(whole_beta, load<lanes>(to)));
        store(to, sum);
      } else {
        T single[lanes];
        store(single, sum);
        for (int i = 0; i < rows; ++i) to[i] = clears ? single[i] : single[i] + (adds ? to[i] : scaled(beta, to[i]));
      }
    });
  }
};

}  // namespace

template <class T>
void small_complex_gemm(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb,
                        T beta, T* c, int ldc) {
  constexpr int lanes = full_lanes<T>, most = strip<T>::most_columns;
  const int down = vb == view::n ? 1 : ldb, across = vb == view::n ? ldb : 1;
  alignas(32) T copy[largest_small_depth * lanes];
  strip<T> s{lanes, k, a, lda, down, across, vb == view::c, alpha, beta, ldc};
  for (int i = 0; i < m; i += lanes) {
    s.rows = std::min(lanes, m - i);
    if (va == view::n && s.rows == lanes) {
      s.a = a + i;
    } else {
      // The last row stands in for those that are missing.
      const int row = va == view::n ? 1 : lda, next = va == view::n ? lda : 1;
      for (int l = 0; l < lanes; ++l) {
        const T* from = a + (i + std::min(l, s.rows - 1)) * row;
        for (int p = 0; p < k; ++p) copy[l + p * lanes] = va == view::c ? conj(from[p * next]) : from[p * next];
      }
      s.a = copy, s.step = lanes;
    }
    int j = 0;
    for (; n - j >= most; j += most) s.multiply(lane_count<most>{}, b + j * across, c + i + j * ldc);
    unrolled_order<most - 1>(n - j, [&](auto rest) { s.multiply(rest, b + j * across, c + i + j * ldc); });
  }
}

#define INSTANTIATE(p, T) \
  template void small_complex_gemm(view, view, int, int, int, T, const T*, int, const T*, int, T, T*, int);
QBR_FOR_EACH_COMPLEX(INSTANTIATE)

}  // namespace qbr::gemm
