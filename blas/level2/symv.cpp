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

// Adds to y what columns j .. j + width - 1 of the triangle, cut to some rows, and their mirror image have for it. A
// vector has at least as many lanes.
template <bool Upper, class R>
void add_columns_and_rows(range r, int j, int width, R alpha, const R* a, int lda, const R* x, R* y, bool rounded) {
  using V = vector_of<R>;
  constexpr int lanes = full_lanes<R>;
  bool at_diagonal = r.first <= j && j < r.last;
  range beside = !at_diagonal ? r : Upper ? range{r.first, j} : range{j + width, r.last};
  V total{}, xj = load_first<lanes>(x + j, width);
  auto add_group = [&](auto from, auto count) {
    constexpr int k = from, K = count;
    const R* first = a + (j + k) * lda;
    // sum + factor * column c, in the rows that are stored. The others hold anything: as a factor it could be NaN, or
    // raise an exception.
    auto add_stored = [=](V sum, V factor, int c, bool with_diagonal) QBR_ALWAYS_INLINE {
      auto row = lane_numbers<mask_of<V>>();
      auto stored = Upper ? row < k + c + with_diagonal : (row > k + c - with_diagonal) & detail::first_lanes<V>(width);
      V column = select<V>(stored, load_first<lanes>(first + c * lda + j, width), V{});
      return select<V>(stored, fma(select<V>(stored, factor, V{}), column, sum), sum);
    };
    V sums[4]{};
    auto add_square = [&]() QBR_ALWAYS_INLINE {
      unrolled<K>([&](auto c) QBR_ALWAYS_INLINE { sums[c] = add_stored(sums[c], xj, c, true); });
    };
    if (at_diagonal && !Upper) add_square();
    add_rows<K>(beside.last - beside.first, alpha, first + beside.first, lda, x + j + k, x + beside.first,
                y + beside.first, sums, rounded);
    if (at_diagonal && Upper) add_square();

    vec<R, 4> columns = sum_pairs(sums[0], sums[1], sums[2], sums[3]), none{};
    V finished;
    if constexpr (is_double<R>) finished = columns;
    else finished = k ? join(none, columns) : join(columns, none);
    // The square's other terms follow the sums, from the last one on, or go before them.
    auto add_term = [&](int c)
                        QBR_ALWAYS_INLINE { total = add_stored(total, broadcast<lanes>(x[j + k + c]), c, false); };
    if (Upper ? k == 0 && (is_double<R> || width < lanes) : width == 2) {
      total = finished;
      if (at_diagonal) unrolled<K>([&](auto c) { add_term(K - 1 - c); });
    } else {
      if (at_diagonal) unrolled<K>(add_term);
      total = finished + total;
    }
  };
  unrolled<lanes / 4>([&](auto group) {
    constexpr int k = 4 * group;
    if (width > k) unrolled_order<4>(std::min(4, width - k), [&](auto K) { add_group(lane_count<k>{}, K); });
  });
  store_first(y + j, width, fma(alpha, total, load_first<lanes>(y + j, width)));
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
void multiply_many(triangle u, int n, R alpha, const R* a, int lda, strided<const R> x, R beta, strided<R> y) {
  times_beta(y.step ? n : 1, beta, y);
  if (is_zero(alpha)) return;
  int block = n < int(9600 / sizeof(R)) ? n : 4096 / sizeof(R);
  auto add_product = [=](const R* x, R* y) { add_columns_and_rows(u, n, 0, n, block, alpha, a, lda, x, y); };
  if (x.contiguous() && y.contiguous()) return add_product(x.first, y.first);
  auto add_to_copies = [=](R* copies) {
    strided<R> x_copy(copies, 1), y_copy(copies + n, 1);
    copy(n, x, x_copy);
    copy(n, y, y_copy);
    add_product(x_copy.first, y_copy.first);
    copy(n, y_copy, y);
  };
  constexpr int few = 32;
  if (n <= few) {
    R copies[2 * few];
    return add_to_copies(copies);
  }
  core::buffer<R> copies(2 * uint64_t(n), 64);
  if (core::check_ptr_and_warn(copies, is_double<R> ? "DSYMV" : "SSYMV"))
    return add_product_by_columns(stored_triangle<R>::full(u, n, a, lda), alpha, x, y);
  add_to_copies(copies);
}

}  // namespace

template <class R>
QBR_INLINE void symv(triangle u, int n, R alpha, const R* a, int lda, std::type_identity_t<strided<const R>> x, R beta,
                     strided<R> y) {
  if (n <= 0) return;
  if (n <= 10 && y.step) multiply_few(stored_triangle<R>::full(u, n, a, lda), alpha, x, beta, y);
  else multiply_many(u, n, alpha, a, lda, x, beta, y);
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
