#include "blas/gemm/small/trmm_unrolled.h"

#include "blas/gemm/columns/scale.h"
#include "simd/turned_copy.h"
#include "simd/unrolled.h"

namespace qbr::gemm {

namespace {

// Line l of the other matrix has its element i at x[l + i * step]; the new one is the sum of factor[i][k] * element k
// for k up to i. All lines are alike, so they lie in the lanes of vectors.
template <class R>
struct small_triangle {
  R factor[largest_unrolled][largest_unrolled];
  bool keep_first;  // the first element stays what it is

  // One or two elements of some lines, the last of them given.
  template <int Last, int Rows, int Vectors, class Lanes>
  QBR_INLINE void multiply_rows(Lanes lanes, R* x, int step) const {
    using V = vec<R, lanes>;
    constexpr int first = Last - Rows + 1;
    V sum[Rows][Vectors];
    const R* element = x;
    unrolled<Last + 1>([&](auto k) QBR_ALWAYS_INLINE {
      unrolled<Vectors>([&](auto v) QBR_ALWAYS_INLINE {
        V old = load<lanes>(element + v * lanes);
        asm("" : "+x"(old));
        unrolled<Rows>([&](auto r) QBR_ALWAYS_INLINE {
          if constexpr (k == 0) sum[r][v] = factor[first + r][0] * old;
          else if constexpr (k <= first + r) sum[r][v] = fma(broadcast<lanes>(factor[first + r][k]), old, sum[r][v]);
        });
      });
      element += step;
      asm("" : "+r"(element));
    });
    R* to = x + first * step;
    unrolled<Rows>([&](auto r) QBR_ALWAYS_INLINE {
      unrolled<Vectors>([&](auto v) QBR_ALWAYS_INLINE { store(to + r * step + v * lanes, sum[r][v]); });
    });
  }
  // Elements up to the last, the later ones first: these need the old values of the others.
  template <int Last, int Vectors, class Lanes>
  QBR_INLINE void multiply_up_to(Lanes lanes, R* x, int step) const {
    if constexpr (Last > 1) {
      multiply_rows<Last, 2, Vectors>(lanes, x, step);
      multiply_up_to<Last - 2, Vectors>(lanes, x, step);
    } else if (!keep_first) {
      multiply_rows<Last, Last + 1, Vectors>(lanes, x, step);
    } else if constexpr (Last == 1) {
      multiply_rows<1, 1, Vectors>(lanes, x, step);
    }
  }

  template <int Order>
  void multiply(int lines, R* x, int step) const {
    constexpr int full = full_lanes<R>;
    int l = 0;
    for (; lines - l >= 2 * full; l += 2 * full) multiply_up_to<Order - 1, 2>(lane_count<full>{}, x + l, step);
    for (; lines - l >= full; l += full) multiply_up_to<Order - 1, 1>(lane_count<full>{}, x + l, step);
    for (; l < lines; ++l) multiply_up_to<Order - 1, 1>(lane_count<1>{}, x + l, step);
  }
};

}  // namespace

template <class R>
void trmm_unrolled(side s, triangle u, view v, bool unit, int m, int n, R alpha, const R* a, int lda, R* b, int ldb) {
  if (is_zero(alpha)) return scale_block(m, n, alpha, b, ldb);
  const bool left = s == side::left, turned = (v == view::n) != left;
  // A row of the triangle gives the factors of one new element. An upper one is read from its far corner.
  int row = turned ? lda : 1, column = turned ? 1 : lda;
  const bool upper = (u == triangle::upper) != turned;
  small_triangle<R> t;
  const int order = left ? m : n;
  t.keep_first = unit && is_one(alpha);
  auto multiply = [&](int lines, R* x, int step) {
    if (upper) x += (order - 1) * step, step = -step;
    unrolled_order<largest_unrolled>(order, [&](auto order) { t.template multiply<order>(lines, x, step); });
  };
  if (upper) a += (order - 1) * (lda + 1), row = -row, column = -column;
  for (int i = 0; i < order; ++i) {
    for (int k = 0; k < i; ++k) t.factor[i][k] = alpha * a[i * row + k * column];
    t.factor[i][i] = unit ? alpha : alpha * a[i * (row + column)];
  }

  if (!left) return multiply(m, b, ldb);
  // The lines are columns here: some of them at a time are turned.
  constexpr int most = 64;
  R lines[largest_unrolled * most];
  const int changed = m - t.keep_first, skipped = upper ? 0 : t.keep_first;
  for (int j = 0; j < n; j += most, b += most * ldb) {
    const int columns = std::min(most, n - j);
    copy_turned(columns, m, b, ldb, lines, most);
    multiply(columns, lines, most);
    copy_turned(changed, columns, lines + skipped * most, most, b + skipped, ldb);
  }
}

template void trmm_unrolled(side, triangle, view, bool, int, int, float, const float*, int, float*, int);
template void trmm_unrolled(side, triangle, view, bool, int, int, double, const double*, int, double*, int);

}  // namespace qbr::gemm
