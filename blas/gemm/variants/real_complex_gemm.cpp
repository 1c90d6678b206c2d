// C := alpha * op(A) * op(B) + beta * C for a real A and complex B and C: one real product takes the real and the
// imaginary parts of alpha * op(B) side by side.
#include <array>

#include "blas/gemm/level3.h"
#include "blas/gemm/variants/real_complex.h"
#include "frame/core.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

// A zero factor clears without reading. Always the parts of C are split, unlike in `scaled`.
template <class R>
void scale(int m, int n, complex<R> factor, complex<R>* c, int ldc) {
  // Columns are handled one by one, so the gaps that ldc leaves between them stay untouched. A
  // negative m is raised to zero for the fill.
  for (int j = 0; j < n; ++j, c += ldc) {
    if (is_zero(factor)) std::fill_n(c, std::max(m, 0), complex<R>{});
    else
      in_steps(m, true, c,
               [=](auto lanes, int i) { store(c + i, product(load<lanes>(c + i), broadcast<lanes>(factor))); });
  }
}

// value(elements) for all elements of op(X), rows x columns, as two real matrices.
template <view V, class R, class Value>
void split(int rows, int columns, const complex<R>* x, int ldx, R* re, R* im, int ld, Value value) {
  // `value` sees the elements after any turning and conjugation by the view V. The results are
  // rows x columns for every view, both with the leading dimension ld.
  for_each_part<V>(rows, columns, x, ldx, [=](auto, int i, int j, auto e) {
    const auto v = value(e);
    store(re + i + j * ld, v.re);
    store(im + i + j * ld, v.im);
  });
}
constexpr auto same = [](auto e) { return e; };

// c(i, j) := value(pair (i, j) of the real matrices, address of c(i, j))
template <class R, class Value>
void merge(int m, int n, const R* re, const R* im, int ld, complex<R>* c, int ldc, bool apart, Value value) {
  // `value` gets the address of the element as well, so the caller decides whether the old C is
  // read at all.
  for (int j = 0; j < n; ++j)
    in_steps(m, apart, re, [=](auto lanes, int i) {
      complex<R>* cij = c + i + j * ldc;
      const int place = i + j * ld;
      store(cij, value(complex<vec<R, lanes>>{load<lanes>(re + place), load<lanes>(im + place)}, cij));
    });
}

// Where C lies over its own parts, each element is written before the next is read.
template <class R>
void merge_back(int m, int n, const R* re, const R* im, int ld, complex<R>* c, int ldc) {
  // A part ends after m + (n - 1) * ld numbers, as the last column has no gap behind it: 7 for m =
  // 3, n = 2 and ld = 4. It is apart from C if it ends before C starts or starts after C ends;
  // both parts must pass.
  auto apart = [=](const R* part) { return part + m + (n - 1) * ld <= &c->re || part >= &c[m + (n - 1) * ldc].re; };
  merge(m, n, re, im, ld, c, ldc, apart(re) && apart(im), [](auto e, const complex<R>*) { return e; });
}

// Four areas, each from a page's start on: two of 20,000,000 bytes and two of the size given. Null without memory.
template <uint32_t Small>
void* obtain_areas(std::array<char**, 4> areas) {
  constexpr uint32_t page = 4096, sizes[] = {20000000, 20000000, Small, Small};
  // Cleared before the allocation, so that the caller finds null in all four when there is no
  // memory.
  for (char** area : areas) *area = nullptr;
  // Rounding up to a page skips at most 4095 bytes for each area, which the four extra pages
  // cover.
  void* base = core::allocate(2 * (sizes[0] + Small) + 4 * page, 128);
  if (!base) return nullptr;
  auto next = reinterpret_cast<uintptr_t>(base);
  for (int i = 0; i < 4; ++i) {
    // After a first area at a page's start, the next address is 20,000,000 bytes on and is raised
    // to 20,000,768, the next multiple of 4096.
    next = (next + page - 1) / page * page;
    *areas[i] = reinterpret_cast<char*>(next);
    next += sizes[i];
  }
  // The block itself is returned, not the first area, which may start later: this is the pointer
  // to release.
  return base;
}

// ---- On the operands as they are stored ----

// How the sums of a transposed A add up.
template <class R, bool TransposedB, bool LastRow>
constexpr sum_shape dot_shape = std::is_same_v<R, float> ? (TransposedB ? sum_shape{4, 1, 8} : sum_shape{4, 2, 8})
                                : !TransposedB           ? sum_shape{2, 2, 4}
                                : LastRow                ? sum_shape{2, 1, 8}
                                                         : sum_shape{2, 1, 4};

// Computes C column by column without any work memory. It serves small products and those for
// which no buffer could be had, so it must handle all views and factors by itself.
template <class R>
void multiply_unpacked(view va, view vb, int m, int n, int k, complex<R> alpha, const R* a, int lda,
                       const complex<R>* b, int ldb, complex<R> beta, complex<R>* c, int ldc) {
  using C = complex<R>;
  const bool turned_b = vb != view::n;
  for (int j = 0; j < n; ++j, c += ldc) {
    // Column j of op(B): a row of B with stride ldb if B is turned, else a column without gaps.
    // Conjugation is left to the code below.
    const strided<const C> x = turned_b ? strided(b + j, ldb) : strided(b + j * ldb, 1);
    // Two ways to the same product: either multiples of the columns of op(A) are added to C, or
    // each element is a sum along a stored column of A. A conjugated B always takes the first, so
    // the sums below need no conjugation.
    if (va == view::n || vb == view::c) {
      // Beta is applied beforehand, because `add_real_columns` only adds. A zero beta clears
      // without reading C.
      for (int i = 0; i < m && !is_one(beta); ++i) c[i] = is_zero(beta) ? C{} : scaled(beta, c[i]);
      const bool turned_a = va != view::n;
      // Turning A just swaps the two strides: the next row is then lda away and the next column 1.
      add_real_columns(
          m, k, a, turned_a ? lda : 1, turned_a ? 1 : lda,
          [=](int l) { return scaled(alpha, vb == view::c ? conj(x[l]) : x[l]); }, strided(c, 1));
      continue;
    }
    for (int i = 0; i < m; ++i) {
      const R* row = a + i * lda;
      // With a turned B and an odd m, the last row has a shape of its own: for m = 5 that is i =
      // 4. The shape sets the order of the additions, and with it the rounding.
      const C sum = !turned_b             ? real_by_complex_sum<dot_shape<R, false, false>>(C{}, k, row, x)
                    : i + 1 == m && m % 2 ? real_by_complex_sum<dot_shape<R, true, true>>(C{}, k, row, x)
                                          : real_by_complex_sum<dot_shape<R, true, false>>(C{}, k, row, x);
      const C with_alpha = scaled(alpha, sum);
      c[i] = is_zero(beta) ? with_alpha : scaled(beta, c[i]) + with_alpha;
    }
  }
}

// ---- With packed parts ----

constexpr int most_rows = 1000, most_columns = 192, most_steps = 192;

// Packs blocks of alpha * op(B) as real matrices of twice the width, multiplies them by A in one
// real product each, and merges the two halves of the sums into C.
template <class R>
void multiply(view va, view vb, int m, int n, int k, complex<R> alpha, const R* a, int lda, const complex<R>* b,
              int ldb, complex<R> beta, complex<R>* c, int ldc) {
  if (m <= 0 || n <= 0) return;
  // A and B are not read here, and with beta 1 neither is C.
  if (k <= 0 || is_zero(alpha)) {
    if (!is_one(beta)) scale(m, n, beta, c, ldc);
    return;
  }
  auto unpacked = [&] { multiply_unpacked(va, vb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc); };
  if (std::min({m, n, k}) < 4) return unpacked();
  // One block each: 2 * 192 * 192 = 73,728 numbers for B and 2 * 1000 * 192 = 384,000 for the
  // sums. If either is missing, the unpacked way gives the product, and C has not been touched
  // yet.
  core::buffer<R> parts(2 * most_steps * most_columns), sums(2 * most_rows * most_columns);
  if (!parts || !sums) return unpacked();

  // Packed as B is stored, real parts before imaginary ones; the real product turns them. Returns the leading
  // dimension.
  auto pack = [=, to = parts.data()](int p, int j, int steps, int columns) {
    auto value = [=](auto e) {
      constexpr int lanes = lanes_of<decltype(e.re)>;
      // A real alpha scales the parts separately. The full product would also form 0 * other part:
      // for alpha = 2 and e = (inf, 1) the imaginary part would be NaN instead of 2. A conjugated
      // B takes the full product for every alpha.
      if (vb == view::c) e.im = -e.im;
      else if (alpha.im == 0) return decltype(e){alpha.re * e.re, alpha.re * e.im};
      return product(all_lanes<lanes>(alpha), e);
    };
    // The imaginary parts follow as further columns, so the block is steps x 2 * columns.
    if (vb == view::n) {
      split<view::n>(steps, columns, b + p + j * ldb, ldb, to, to + steps * columns, steps, value);
      return steps;
    }
    // Here the imaginary parts lie below the real ones in each stored column. With 3 columns and 5
    // steps the block is 6 x 5, real parts in rows 0 to 2 and imaginary ones in 3 to 5; turned, it
    // is 5 x 6 as in the other case.
    split<view::n>(columns, steps, b + j + p * ldb, ldb, to, to + columns, 2 * columns, value);
    return 2 * columns;
  };
  for (int i = 0; i < m; i += most_rows)
    for (int j = 0; j < n; j += most_columns) {
      const int rows = std::min(most_rows, m - i), columns = std::min(most_columns, n - j);
      for (int p = 0; p < k; p += most_steps) {
        // The buffer holds a single block, so B is packed again for each group of rows.
        const int steps = std::min(most_steps, k - p), ld = pack(p, j, steps, columns);
        // R(p > 0) is 0 for the first steps, which overwrites what the buffer held, and 1
        // afterwards, which adds. Alpha and the conjugation are already in the packed block, hence
        // the factor 1.
        gemm(va, vb, rows, 2 * columns, steps, R(1), va == view::n ? a + i + p * lda : a + p + i * lda, lda,
             parts.data(), ld, R(p > 0), sums.data(), rows);
      }
      // Beta is applied once, after all steps have been summed. The imaginary sums start after
      // rows * columns numbers. The buffer never overlaps C, so `apart` is true.
      merge(rows, columns, sums.data(), sums + rows * columns, rows, c + i + j * ldc, ldc, true,
            [=](auto sum, const complex<R>* cij) {
              constexpr int lanes = lanes_of<decltype(sum.re)>;
              // The old C is not loaded for a zero beta, so a NaN in it does not survive.
              if (is_zero(beta)) return sum;
              const auto old = load_parts<lanes>(cij);
              return is_one(beta) ? old + sum : multiply_add(all_lanes<lanes>(beta), old, sum);
            });
    }
}

}  // namespace

// `area_3` is the size in bytes of the third and the fourth area alike.
#define EXPORT_GEMM(q, T, area_3)                                                                                     \
  QBR_EXPORT void qbr_blas_avx2_x##q##gemm(const char* transa, const char* transb, const int* m, const int* n,        \
                                           const int* k, const T* alpha, const real_of<T>* a, const int* lda,         \
                                           const T* b, const int* ldb, const T* beta, T* c, const int* ldc) {         \
    multiply(view_of(transa), view_of(transb), *m, *n, *k, *alpha, a, *lda, b, *ldb, *beta, c, *ldc);                 \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_##q##gemm_mscale(const int* m, const int* n, const T* factor, T* c, const int* ldc) { \
    scale(*m, *n, *factor, c, *ldc);                                                                                  \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_##q##gemm_copyc_fwd(const int* m, const int* n, const T* c, const int* ldc,           \
                                                    real_of<T>* re, real_of<T>* im, const int* ld) {                  \
    split<view::n>(*m, *n, c, *ldc, re, im, *ld, same);                                                               \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_##q##gemm_copyc_bwd(const int* m, const int* n, T* c, const int* ldc,                 \
                                                    const real_of<T>* re, const real_of<T>* im, const int* ld) {      \
    merge_back(*m, *n, re, im, *ld, c, *ldc);                                                                         \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_##q##gemm_getbufs(const void*, const void*, const void*, void** base, char** area1,   \
                                                  char** area2, char** area3, char** area4) {                         \
    *base = obtain_areas<area_3>({area1, area2, area3, area4});                                                       \
  }
EXPORT_GEMM(dz, complex<double>, 5120000)
EXPORT_GEMM(sc, complex<float>, 2560000)

QBR_EXPORT void qbr_blas_avx2_dzgemm_freebufs(void* base) {
  // A null base, as left by a failed allocation, is accepted.
  if (base) core::deallocate(base);
}
// Both precisions get their block from the same allocator, so one function releases either.
QBR_EXPORT void qbr_blas_avx2_scgemm_freebufs(void*) __attribute__((alias("qbr_blas_avx2_dzgemm_freebufs")));

// alpha * op(B) as two real matrices, B itself where alpha is 1. In double precision only.
QBR_EXPORT void qbr_blas_avx2_dzgemm_copyb(const char* trans, const int* rows, const int* columns,
                                           const complex<double>* b, const int* ldb, double* re, double* im,
                                           const int* ld, const complex<double>* alpha) {
  // The number of rows and columns are those of op(B). Conjugation happens in `split`, before
  // `value` multiplies by alpha.
  auto copy = [=](auto value) {
    const view v = view_of(trans);
    const auto run = v == view::n   ? split<view::n, double, decltype(value)>
                     : v == view::t ? split<view::t, double, decltype(value)>
                                    : split<view::c, double, decltype(value)>;
    run(*rows, *columns, b, *ldb, re, im, *ld, value);
  };
  // With alpha 1 the elements are copied and not multiplied, so infinities and NaNs stay in the
  // part they came from.
  if (is_one(*alpha)) copy(same);
  else copy([alpha = *alpha](auto e) { return product(all_lanes<lanes_of<decltype(e.re)>>(alpha), e); });
}

}  // namespace qbr::gemm
