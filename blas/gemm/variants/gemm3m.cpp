// Complex products by three real ones: with T1 = Ar*Br, T2 = Ai*Bi and T3 = (Ar + Ai)*(Br + Bi), the real part is
// T1 - T2 and the imaginary part T3 - T1 - T2.
#include "blas/gemm/columns/scale.h"
#include "blas/gemm/level3.h"
#include "blas/gemm/variants/parts.h"
#include "frame/core.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

// These bound the blocks and size the buffers: the three parts of a block of A take at most 3 *
// 1000 * 128 = 384000 numbers, and those of B as many.
constexpr int most_rows = 1000, most_columns = 1000, most_steps = 128;

// Three real matrices, one after the other.
template <class R>
struct panels {
  R* first;
  // Counted in numbers and fixed for the largest block, so a smaller matrix leaves a gap before
  // the next. Nothing is owned here; the buffers must outlive the panels.
  int distance;
  R* operator[](int i) const { return first + i * distance; }
};

// Real parts, imaginary parts and their sums of op(X), each rows x columns without gaps.
template <view V, class R>
void split(int rows, int columns, const complex<R>* x, int ld, R* re, R* im, R* sum) {
  for_each_part<V>(rows, columns, x, ld, [=](auto, int i, int j, auto e) {
    const int place = i + j * rows;
    store(re + place, e.re);
    store(im + place, e.im);
    // The sum is formed from the parts as op(X) has them, so for a conjugated operand the
    // imaginary part enters negated.
    store(sum + place, e.re + e.im);
  });
}

template <class R>
void split(view v, int rows, int columns, const complex<R>* x, int ld, panels<R> to) {
  const auto run = v == view::n ? split<view::n, R> : v == view::t ? split<view::t, R> : split<view::c, R>;
  run(rows, columns, x, ld, to[0], to[1], to[2]);
}

// C := alpha * (T1 - T2, T3 - T1 - T2) + beta * C
template <class R>
void combine(int rows, int columns, complex<R> alpha, panels<R> t, complex<R> beta, complex<R>* c, int ldc) {
  // With beta zero C is never read, so a NaN or unset value in it cannot reach the result.
  const bool clear = is_zero(beta);
  for (int j = 0; j < columns; ++j)
    in_steps(rows, true, t.first, [=](auto lanes, int i) {
      using V = vec<R, lanes>;
      auto product_number = [=](int p) { return load<lanes>(t[p] + i + j * rows); };
      // For (1 + 2i) * (3 + 4i) the products are 3, 8 and 3 * 7 = 21, which gives 3 - 8 = -5 and
      // 21 - 3 - 8 = 10. The order of the subtractions decides the last bits.
      const V re = product_number(0) - product_number(1),
              im = (product_number(2) - product_number(0)) - product_number(1);
      const complex<V> a = all_lanes<lanes>(alpha), b = all_lanes<lanes>(beta);
      complex<R>* cij = c + i + j * ldc;
      if (clear) return store(cij, product(a, complex<V>{re, im}));
      const complex<V> x = load_parts<lanes>(cij);
      // This is alpha * (re, im) + beta * x written out by parts; the grouping into fused
      // operations settles the rounding.
      store(cij, complex<V>{fma(b.re, x.re, -(a.im * im)) - fma(b.im, x.im, -(a.re * re)),
                            fma(b.im, x.re, a.im * re) + fma(b.re, x.im, a.re * im)});
    });
}

template <class R>
void gemm3m(view va, view vb, int m, int n, int k, complex<R> alpha, const complex<R>* a, int lda, const complex<R>* b,
            int ldb, complex<R> beta, complex<R>* c, int ldc) {
  if (m <= 0 || n <= 0) return;
  if (k <= 0 || is_zero(alpha)) return scale_block(m, n, beta, c, ldc);
  auto by_four_products = [&] { gemm(va, vb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc); };
  // Thin products go to the ordinary complex gemm, before any buffer is requested.
  if (std::min({m, n, k}) <= 8) return by_four_products();

  const char* name = std::is_same_v<R, float> ? "CGEMM3M" : "ZGEMM3M";
  const int height = std::min(m, most_rows);
  // `products` spans all n columns of one band of rows, because its sums are complete only after
  // the last block of k.
  core::buffer<R> a_parts(3 * most_rows * most_steps), b_parts(3 * most_steps * most_columns),
      products(3ull * height * n);
  auto missing = [=](R* area) { return core::check_ptr_and_warn(area, name) != 0; };
  // C is still untouched at this point, so the ordinary product can take over with the full beta.
  if (missing(a_parts) || missing(b_parts) || missing(products)) return by_four_products();
  const panels<R> op_a{a_parts, most_rows * most_steps}, op_b{b_parts, most_steps * most_columns},
      t{products, height * n};

  for (int i = 0; i < m; i += most_rows) {
    const int rows = std::min(most_rows, m - i);
    // For k = 300 the blocks have 128, 128 and 44 steps.
    for (int p = 0; p < k; p += most_steps) {
      const int steps = std::min(most_steps, k - p);
      // One split of A serves all column blocks of B below.
      split(va, rows, steps, va == view::n ? a + i + p * lda : a + p + i * lda, lda, op_a);
      for (int j = 0; j < n; j += most_columns) {
        const int columns = std::min(most_columns, n - j);
        split(vb, steps, columns, vb == view::n ? b + p + j * ldb : b + j + p * ldb, ldb, op_b);
        // The factor R(p > 0) is 0 for the first block of k, which overwrites old sums, and 1 for
        // later ones, which add to them.
        for (int part = 0; part < 3; ++part)
          gemm(view::n, view::n, rows, columns, steps, R(1), op_a[part], rows, op_b[part], steps, R(p > 0),
               t[part] + j * rows, rows);
      }
    }
    // beta must be applied once for each band, hence after the loop over k. `rows` is also the
    // column distance with which t was filled.
    combine(rows, n, alpha, t, beta, c + i, ldc);
  }
}

}  // namespace

// A copy of either operand, rows x columns from (first_row, first_column) of op(X) on.
#define EXPORT_COPY(p, R, letter, v)                                                                               \
  QBR_EXPORT void qbr_blas_avx2_##p##gemm3m_copya##letter(int rows, int columns, const complex<R>* x, int ld,      \
                                                          int first_row, int first_column, R* re, R* im, R* sum) { \
    const bool turned = v != view::n;                                                                              \
    x += turned ? first_column + first_row * ld : first_row + first_column * ld;                                   \
    split<v>(rows, columns, x, ld, re, im, sum);                                                                   \
  }                                                                                                                \
  QBR_EXPORT void qbr_blas_avx2_##p##gemm3m_copyb##letter(int, int, const complex<R>*, int, int, int, R*, R*, R*)  \
      __attribute__((alias("qbr_blas_avx2_" #p "gemm3m_copya" #letter)));
// The copies for A and B are one function under two names, as split treats both alike. Their
// offsets count in op(X): row 2, column 3 with ld 10 is element 2 + 30 = 32 of x, or 3 + 20 = 23
// when turned.
#define EXPORT_GEMM3M(p, T)                                                                                        \
  EXPORT_COPY(p, real_of<T>, n, view::n)                                                                           \
  EXPORT_COPY(p, real_of<T>, t, view::t)                                                                           \
  EXPORT_COPY(p, real_of<T>, c, view::c)                                                                           \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemm3m(const char* transa, const char* transb, const int* m, const int* n,   \
                                             const int* k, const T* alpha, const T* a, const int* lda, const T* b, \
                                             const int* ldb, const T* beta, T* c, const int* ldc) {                \
    gemm3m(view_of(transa), view_of(transb), *m, *n, *k, *alpha, a, *lda, b, *ldb, *beta, c, *ldc);                \
  }
QBR_FOR_EACH_COMPLEX(EXPORT_GEMM3M)

}  // namespace qbr::gemm
