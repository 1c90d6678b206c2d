#include "blas/level1/level1.h"
#include "blas/level2/column_sweeps.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/hermitian_columns.h"
#include "blas/level2/level2.h"
#include "frame/core.h"
#include "frame/export.h"
#include "simd/unrolled.h"

namespace qbr::level2 {
namespace {

template <class R>
using vector_of = vec<R, full_lanes<R>>;

// y += alpha * A * x for K columns and m rows of A, and sums[k] += column k times x, lane by lane. Whole vectors of one
// column may go to its sum as rounded products.
template <int K, class R>
QBR_INLINE void add_rows(int m, R alpha, const R* a, int lda, const R* factors, const R* x, R* y,
                         vector_of<R> (&sums)[4], bool rounded) {
  constexpr int lanes = full_lanes<R>;
  vector_of<R> to[K];
  R factor[K][lanes];  // in memory: the loop needs all eight registers
  unrolled<K>([&](auto k) { to[k] = sums[k], store(factor[k], broadcast<lanes>(factors[k])); });
  auto add = [&](int i, bool rounded, auto load_rows) QBR_ALWAYS_INLINE {
    auto xi = load_rows(x + i), product = vector_of<R>{};
    asm("" : "+x"(xi));  // one load for all steps
    unrolled<K>([&](auto k) QBR_ALWAYS_INLINE {
      auto aik = load_rows(a + k * lda + i);
      asm("" : "+x"(aik));
      to[k] = K == 1 && rounded ? to[k] + xi * aik : fma(xi, aik, to[k]);
      product = fma_from(factor[k], aik, product);
    });
    return fma(alpha, product, load_rows(y + i));
  };
  int i = 0;
  for (; i <= m - lanes; i += lanes) store(y + i, add(i, rounded, [](const R* p) { return load<lanes>(p); }));
  if (i < m) {
    auto load_rest = [=](const R* p) { return load_first<lanes>(p, m - i); };
    unrolled<K>([&](auto k) { store(factor[k], load_rest(factor[k])); });  // it may be infinite, and the rest zeros
    store_first(y + i, m - i, add(i, false, load_rest));
  }
  unrolled<K>([&](auto k) { sums[k] = to[k]; });
}

// K elements, the other lanes +0. One by one unless they fill a vector: memory is slow to hand out together what was
// stored one by one.
template <int K, class R>
QBR_INLINE vector_of<R> load_some(strided<const R> x) {
  if (K == full_lanes<R> && x.contiguous()) return load<full_lanes<R>>(x.first);
  vector_of<R> v{};
#pragma GCC unroll 8
  for (int k = 0; k < K; ++k) v[k] = x[k];
  return v;
}
template <int K, class R>
QBR_INLINE void store_some(strided<R> y, vector_of<R> v) {
  if (K == full_lanes<R> && y.contiguous()) return store(y.first, v);
#pragma GCC unroll 8
  for (int k = 0; k < K; ++k) y[k] = v[k];
}

// Calls f(width) with a constant: unrolled_order(), but always inlined.
template <class R, class F>
QBR_INLINE void with_width(int width, F f) {
  unrolled<full_lanes<R>>([&](auto less_one) QBR_ALWAYS_INLINE {
    if (width == less_one + 1) f(lane_count<less_one + 1>{});
  });
}

// The same as add_rows where few rows lie outside of the square in row j: it needs no set-up.
template <bool Upper, int K, class R>
QBR_INLINE void add_few_rows(int n, int j, R alpha, const R* a, int lda, strided<const R> factors, strided<const R> x,
                             strided<R> y, vector_of<R> (&sums)[4]) {
  constexpr int lanes = full_lanes<R>;
  int i = Upper ? 0 : j + lanes;
  auto add = [&](auto rows) QBR_ALWAYS_INLINE {
    const vector_of<R> xi = load_some<rows>(x.from(i));
    vector_of<R> product{};
    unrolled<K>([&](auto k) QBR_ALWAYS_INLINE {
      const vector_of<R> aik = load_first<lanes>(a + k * lda + i, rows);
      sums[k] = fma(xi, aik, sums[k]);
      product = fma(keep_lanes(broadcast<lanes>(factors[k]), 0, rows), aik, product);
    });
    store_some<rows>(y.from(i), fma(alpha, product, load_some<rows, R>(y.from(i))));
  };
  for (; (Upper ? j : n) - i >= lanes; i += lanes) add(lane_count<lanes>{});
  if (!Upper) with_width<R>(n - i, add);
}

// Adds to y what columns j .. j + Width - 1 of the triangle and their mirror image have for it. At the diagonal lies a
// square, or only other rows count. `add_others` adds the rows outside of it, for some columns and their sums.
template <bool Upper, int Width, class R, class Others>
QBR_INLINE void add_columns_and_rows(bool at_diagonal, int j, R alpha, const R* a, int lda, strided<const R> x,
                                     strided<R> y, Others add_others) {
  using V = vector_of<R>;
  constexpr int lanes = full_lanes<R>;
  V total{}, xj = load_some<Width>(x.from(j));
  auto add_group = [&](auto from, auto count) QBR_ALWAYS_INLINE {
    constexpr int first = from, K = count;
    const R* const group = a + (j + first) * lda;
    // sum + factor * column k, in the rows that are stored. The others hold anything: as a factor it could be NaN, or
    // raise an exception.
    auto add_stored = [&](V sum, V factor, int k, bool with_diagonal) QBR_ALWAYS_INLINE {
      const int from = Upper ? 0 : first + k + !with_diagonal, to = Upper ? first + k + with_diagonal : Width;
      return fma(keep_lanes(factor, from, to), keep_lanes(load_first<lanes>(group + k * lda + j, to), from, to), sum);
    };
    V sums[4]{};
    auto add_square = [&]() QBR_ALWAYS_INLINE {
      unrolled<K>([&](auto k) QBR_ALWAYS_INLINE { sums[k] = add_stored(sums[k], xj, k, true); });
    };
    if (at_diagonal && !Upper) add_square();
    add_others(count, group, x.from(j + first), sums);
    if (at_diagonal && Upper) add_square();

    const vec<R, 4> columns = sum_pairs(sums[0], sums[1], sums[2], sums[3]), none{};
    V finished;
    if constexpr (is_double<R>) finished = columns;
    else finished = first ? join(none, columns) : join(columns, none);
    // The square's other terms follow the sums, from the last one on, or go before them.
    auto add_term = [&](int k)
                        QBR_ALWAYS_INLINE { total = add_stored(total, broadcast<lanes>(x[j + first + k]), k, false); };
    if (Upper ? first == 0 && (is_double<R> || Width < lanes) : Width == 2) {
      total = finished;
      if (at_diagonal) unrolled<K>([&](auto k) QBR_ALWAYS_INLINE { add_term(K - 1 - k); });
    } else {
      if (at_diagonal) unrolled<K>(add_term);
      total = finished + total;
    }
  };
  add_group(lane_count<0>{}, lane_count<std::min(4, Width)>{});
  if constexpr (Width > 4) add_group(lane_count<4>{}, lane_count<Width - 4>{});
  store_some<Width>(y.from(j), fma(alpha, total, load_some<Width, R>(y.from(j))));
}

// The same for many rows of the triangle.
template <bool Upper, class R>
void add_columns_and_rows(range r, int j, int width, R alpha, const R* a, int lda, const R* x, R* y, bool rounded) {
  const bool at_diagonal = r.first <= j && j < r.last;
  const range beside = !at_diagonal ? r : Upper ? range{r.first, j} : range{j + width, r.last};
  with_width<R>(width, [&](auto width) QBR_ALWAYS_INLINE {
    add_columns_and_rows<Upper, width>(at_diagonal, j, alpha, a, lda, strided(x, 1), strided(y, 1),
                                       [&](auto K, auto group, auto factors, auto& sums) QBR_ALWAYS_INLINE {
                                         add_rows<K>(beside.last - beside.first, alpha, group + beside.first, lda,
                                                     factors.first, x + beside.first, y + beside.first, sums, rounded);
                                       });
  });
}

// Adds to y what columns first .. last - 1 of the triangle and their mirror image have for it. The sums of columns are
// taken apart in blocks of rows. `rounded` says how a lone column is summed.
template <class R>
void add_columns_and_rows(triangle u, int n, int first, int last, int block, R alpha, const R* a, int lda, const R* x,
                          R* y, bool rounded = false) {
  constexpr int lanes = full_lanes<R>;
  bool upper = u == triangle::upper;
  auto add = upper ? add_columns_and_rows<true, R> : add_columns_and_rows<false, R>;
  for (int j = first; j < last; j += lanes) {
    int own = j / block * block;
    for (int i = upper ? 0 : own; i < (upper ? own + 1 : n); i += block)
      add({i, std::min(n, i + block)}, j, std::min(lanes, last - j), alpha, a, lda, x, y, rounded);
  }
}

template <class R>
QBR_INLINE void multiply_few(triangle u, int n, R alpha, const R* a, int lda, strided<const R> x, R beta,
                             strided<R> y) {
  constexpr int lanes = full_lanes<R>;
  times_beta_in_few(n, beta, y);
  if (is_zero(alpha)) return;
  with_shape(u == triangle::upper, [&]<bool Upper>() QBR_ALWAYS_INLINE {
    int j = 0;
    auto add_columns = [&](auto width) QBR_ALWAYS_INLINE {
      auto add_others = [&](auto K, auto group, auto factors, auto& sums) QBR_ALWAYS_INLINE {
        if (Upper || width == lanes) add_few_rows<Upper, K>(n, j, alpha, group, lda, factors, x, y, sums);
      };
      add_columns_and_rows<Upper, width>(true, j, alpha, a, lda, x, y, add_others);
    };
    for (; n - j >= lanes; j += lanes) add_columns(lane_count<lanes>{});
    with_width<R>(n - j, add_columns);
  });
}

template <class R>
void multiply_many(triangle u, int n, R alpha, const R* a, int lda, strided<const R> x, R beta, strided<R> y) {
  times_beta(y.step ? n : 1, beta, y);
  if (is_zero(alpha)) return;
  int block = n < int(9600 / sizeof(R)) ? n : 4096 / sizeof(R);
  auto add_product = [=](const R* x, R* y) { add_columns_and_rows(u, n, 0, n, block, alpha, a, lda, x, y); };
  if (x.contiguous() && y.contiguous()) return add_product(x.first, y.first);
  core::buffer<R> copies(2 * uint64_t(n), 64);
  if (core::check_ptr_and_warn(copies, is_double<R> ? "DSYMV" : "SSYMV"))
    return add_product_by_columns(stored_triangle<R>::full(u, n, a, lda), alpha, x, y);
  strided<R> x_copy(copies, 1), y_copy(copies + n, 1);
  copy(n, x, x_copy);
  copy(n, y, y_copy);
  add_product(x_copy.first, y_copy.first);
  copy(n, y_copy, y);
}

}  // namespace

template <class R>
QBR_INLINE void symv(triangle u, int n, R alpha, const R* a, int lda, std::type_identity_t<strided<const R>> x, R beta,
                     strided<R> y) {
  if (n <= 0) return;
  if (n > 48 || !y.step) return multiply_many(u, n, alpha, a, lda, x, beta, y);
  if (is_double<R> && x.contiguous() && y.contiguous())  // with steps that are constants
    return multiply_few<R>(u, n, alpha, a, lda, {x.first, 1}, beta, {y.first, 1});
  multiply_few<R>(u, n, alpha, a, lda, x, beta, y);
}

// Without a triangle there is no product. The second one adds columns `first` to `last`, counted from 1, with the rows
// that mirror them, or stores them in that part of y which they reach.
#define EXPORT(p, R)                                                                                                   \
  template void symv(triangle, int, R, const R*, int, strided<const R>, R, strided<R>);                                \
  QBR_EXPORT void qbr_blas_avx2_x##p##symv(const char* uplo, const int* n, const R* alpha, const R* a, const int* lda, \
                                           const R* x, const int* incx, const R* beta, R* y, const int* incy) {        \
    const R factor = is_letter(uplo, 'U') || is_letter(uplo, 'L') ? *alpha : R(0);                                     \
    symv(triangle_of(uplo), *n, factor, a, *lda, strided(x, *n, *incx), *beta, strided(y, *n, *incy));                 \
  }                                                                                                                    \
  QBR_EXPORT void qbr_blas_avx2_x##p##symv_kernel(const char* uplo, const int* n, const int* first, const int* last,   \
                                                  const R* alpha, const R* a, const int* lda, const R* x,              \
                                                  const int* stores, R* y) {                                           \
    bool upper = triangle_of(uplo) == triangle::upper;                                                                 \
    int from = upper ? 0 : *first - 1, to = upper ? *last : *n;                                                        \
    if (*stores) times_beta(to - from, R(0), strided(y + from, 1));                                                    \
    bool rounded = upper && *stores && *first == *last;                                                                \
    add_columns_and_rows(triangle_of(uplo), *n, *first - 1, *last, *n, *alpha, a, *lda, x, y, rounded);                \
  }
QBR_FOR_EACH_REAL(EXPORT)

}  // namespace qbr::level2
