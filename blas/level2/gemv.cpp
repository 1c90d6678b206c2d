/*
 * Adds alpha times a full matrix, or its transpose or conjugate transpose, times x to y, after y
 * was scaled by beta. gemv sends a product, by its size, steps and element type, to plain loops,
 * to kernels that take few rows in registers, or to multiply_many for the rest. Without
 * transposition groups of columns are added to y; otherwise each column's sum with x goes to one
 * element of y. Scaling has to come first, since the kernels just add. How columns are grouped and
 * which steps are fused decides the last bits of a result, so the limits between these paths
 * matter as well.
 */
#include "blas/level2/column_sweeps.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

// y += alpha * A * x
template <class T>
void add_product(int m, int n, T alpha, const T* a, int lda, strided<const T> x, strided<T> y) {
  // Multiples of four rows suit only the contiguous loop of add_columns, which can end with half a
  // vector. Its loop for other steps moves by full vectors and would run past such a limit, so it
  // gets multiples of 16.
  bool whole_groups = y.contiguous() && (is_double<T> || x.contiguous());
  // With a step of 0 all rows are the same element of y, and each has to read what the one before
  // stored, so none go in vectors. For 23 rows of contiguous doubles this gives 20, for a y with
  // gaps 16.
  int whole = y.step == 0 ? 0 : is_complex<T> ? m - m % full_lanes<T> : whole_groups ? m & ~3 : m & ~15;
  int j = 0;
  // Takes as many groups of K columns as still fit and leaves j behind them for the next smaller
  // size. 15 columns go as 8, 4, 2, 1 for doubles with a contiguous y, otherwise as 4, 4, 4, 2, 1.
  auto columns_by = [&](auto count) {
    constexpr int K = count;
    for (; n - j >= K; j += K) {
      columns<K, T> group{a + j * lda, lda, {}};
#pragma GCC unroll 8
      for (int k = 0; k < K; ++k) group.factor[k] = product(x[j + k], alpha);
      add_columns(m, whole, group, y);
    }
  };
  if constexpr (std::is_same_v<T, double>)
    if (y.contiguous()) columns_by(lane_count<8>{});
  columns_by(lane_count<4>{});
  columns_by(lane_count<2>{});
  columns_by(lane_count<1>{});
}

// The same for less than 16 rows and columns: those rows of y that go in vectors stay in registers.
template <class R>
QBR_INLINE void add_small_product(int m, int n, R alpha, const R* a, int lda, strided<const R> x, strided<R> y) {
  // Rows behind this limit are taken singly: 11 contiguous rows give 8 in vectors and 3 left over.
  // If the steps do not allow vectors, it is 0 and all rows are left over.
  const int whole = y.contiguous() && (is_double<R> || x.contiguous()) ? m & ~3 : 0;
  int j = 0;
  // `first` is the row where vectors start. Passing `whole` skips them, so that only the rows left
  // over are added.
  auto columns_by = [&](auto count, int first) QBR_ALWAYS_INLINE {
    constexpr int K = count;
    for (; n - j >= K; j += K) {
      columns<K, R> group{a + j * lda, lda, {}};
      for (int k = 0; k < K; ++k) group.factor[k] = product(x[j + k], alpha);
      for (int i = first; i < whole; i += 4) store(y.first + i, group.add_all(i, load<4>(y.first + i)));
      for (int i = whole; i < m; ++i) y[i] = group.add_all_singly(i, y[i]);
    }
  };
  // A group of eight is finished here for all rows, and j moves behind it. There is at most one,
  // as n is below 16.
  if (is_double<R> && y.contiguous()) columns_by(lane_count<8>{}, 0);
  // The remaining columns for the rows in vectors. j must stay where it is, because the calls
  // below take the same columns again for the other rows.
  for (int i = 0; i < whole; i += 4) {
    auto sum = load<4>(y.first + i);
    for (int k = j; k < n; ++k) sum = add_scaled(product(x[k], alpha), load<4>(a + k * lda + i), sum);
    store(y.first + i, sum);
  }
  if (whole == m) return;
  columns_by(lane_count<4>{}, whole);
  columns_by(lane_count<1>{}, whole);
}

// y += alpha * transposed A * x. A function of its own: inlined beside add_product it would cost that one registers.
template <class R>
[[gnu::noinline]] void add_dots(int m, int n, R alpha, const R* a, int lda, strided<const R> x, strided<R> y) {
  // Single precision with steps of 1 rounds the product and the sum separately in rows outside
  // full vectors; all other cases fuse them.
  bool fused_rest = is_double<R> || !x.contiguous() || !y.contiguous();
  // The first row is not counted, for its products start the sums. With 8 lanes and m = 20, 16 of
  // the other 19 rows go in vectors and 3 are left.
  int whole = (m - 1) / full_lanes<R> * full_lanes<R>, j = 0;
  auto add = [=](auto sum, auto aik, auto xi) {
    bool fused = lanes_of<decltype(sum)> == full_lanes<R> || fused_rest;
    return fused ? fma(aik, xi, sum) : sum + aik * xi;
  };
  for (; n - j >= 4; j += 4) {
    const R* first = a + j * lda;
    const columns<4, R> rest{first + 1, lda, {}};
    auto finish = [&](const auto& sums) QBR_ALWAYS_INLINE {
#pragma GCC unroll 4
      for (int k = 0; k < 4; ++k) y[j + k] = fma(alpha, sums[k], y[j + k]);
    };
    if constexpr (!is_double<R>)
      if (whole == 0 && m > 4) {
        const auto row = broadcast<4>(x[0]) * load_strided<4>(first, lda);
        finish(add_last_rows(row, m - 1, m - 1, rest, x.from(1), add));
        continue;
      }
    R sums[4];
#pragma GCC unroll 4
    // Starts from a product instead of zero, which needs m >= 1; gemv has returned before for
    // less.
    for (int k = 0; k < 4; ++k) sums[k] = x[0] * first[k * lda];
    dot_columns(sums, m - 1, whole, rest, x.from(1), add);
    finish(sums);
  }
  // Takes column j by itself and moves j on. Up to three columns are left for it, and the shape
  // has to be a constant.
  auto next = [&]<sum_shape S>() {
    const R* column = a + j * lda;
    y[j] = fma(alpha, dot_column<S>(x[0] * column[0], m - 1, column + 1, x.from(1)), y[j]);
    ++j;
  };
  if constexpr (!is_double<R>) {
    while (j < n) next.template operator()<sum_shape{8, 2, 16}>();
  } else if (x.contiguous()) {
    // Two of the columns left over have shapes of their own if y is contiguous; a third, or a
    // single one, takes the shape in the loop below.
    if (n - j >= 2 && y.contiguous()) {
      next.template operator()<sum_shape{4, 2, 16, true}>();
      next.template operator()<sum_shape{4, 1, 16, true, 0}>();
    }
    while (j < n) next.template operator()<sum_shape{4, 4, 16, true}>();
  } else {
    if (n - j >= 2 && y.contiguous()) {
      next.template operator()<sum_shape{4, 2, 16, true, all, true}>();
      next.template operator()<sum_shape{4, 1, 16, true, 1, true}>();
    }
    while (j < n) next.template operator()<sum_shape{4, 4, 16}>();
  }
}

// The same for less than 16 rows. Contiguous: x has a step of 1, and in single precision y too.
template <bool Contiguous, class R>
QBR_INLINE void add_small_dots(int m, int n, R alpha, const R* a, int lda, strided<const R> x, strided<R> y) {
  // Takes columns `first` to `last` in groups of K. Those from column `in_vectors` on have all
  // their rows added one by one.
  auto columns_by = [&](auto count, int first, int last, int in_vectors) QBR_ALWAYS_INLINE {
    constexpr int K = count;
    for (int j = first; j < last; j += K) {
      columns<K, R> group{a + j * lda, lda, {}};
      R sums[K];
#pragma GCC unroll 4
      for (int k = 0; k < K; ++k) sums[k] = x[0] * *group[k];
      ++group.first;
      // Rounds down to full vectors, as the lanes are a power of two: m = 12 with 4 lanes gives 11
      // & -4 = 8, and 3 rows are left.
      const int whole = j < in_vectors ? (m - 1) & -full_lanes<R> : 0;
      dot_columns(sums, m - 1, whole, group, x.from(1), [](auto sum, auto aik, auto xi) QBR_ALWAYS_INLINE {
        // Full vectors are fused in groups of four, and in single columns if x or y has gaps. Rows
        // left over are fused in groups of four at most, and there not for contiguous floats.
        constexpr bool fused =
            lanes_of<decltype(sum)> == full_lanes<R> ? K == 4 || !Contiguous : K == 4 && (is_double<R> || !Contiguous);
        return detail::add_terms<fused>(sum, factors{aik, xi});
      });
#pragma GCC unroll 4
      for (int k = 0; k < K; ++k) y[j + k] = fma(alpha, sums[k], y[j + k]);
    }
  };
  columns_by(lane_count<4>{}, 0, n & ~3, n);
  // The last columns, up to three, use vectors in double precision only. If x has gaps and y has
  // none, a pair does but an odd one does not: with n = 7, columns 4 and 5 but not 6.
  columns_by(lane_count<1>{}, n & ~3, n, !is_double<R> ? 0 : Contiguous ? n : y.contiguous() ? n & ~1 : 0);
}

// How a column's sum with x is formed: rows go into vectors by whole blocks. A product splits the matrix element where
// this says so, else x: in the first row, in vectors, and in the rows left over.
struct sum_order {
  // Has to be a multiple of the lanes in a full vector, because dot_columns walks up to the limit
  // in such steps.
  int block;
  bool first, vectors, rest;
};
// For groups of four columns, pairs, and a last one; single and double, transposed and conjugate transposed, steps of
// any size and all of 1.
constexpr sum_order sum_orders[2][2][2][3] = {
    {{{{8, 0, 1, 1}, {8, 0, 1, 1}, {8, 0, 1, 1}}, {{4, 0, 1, 1}, {8, 0, 0, 0}, {8, 1, 0, 0}}},
     {{{8, 0, 1, 0}, {8, 0, 1, 0}, {8, 0, 0, 0}}, {{4, 0, 0, 0}, {8, 0, 0, 0}, {8, 1, 0, 0}}}},
    {{{{4, 1, 1, 1}, {4, 1, 1, 1}, {8, 1, 1, 1}}, {{2, 1, 1, 1}, {4, 1, 0, 0}, {8, 1, 0, 0}}},
     {{{4, 1, 1, 0}, {4, 1, 1, 0}, {8, 1, 0, 0}}, {{4, 1, 0, 0}, {4, 1, 0, 0}, {8, 0, 0, 0}}}}};

// y += alpha * transposed A * x, or with conj(A)
template <bool Conjugated, bool Contiguous, class R>
QBR_INLINE void add_dots(int m, int n, complex<R> alpha, const complex<R>* a, int lda, strided<const complex<R>> x,
                         strided<complex<R>> y) {
  using T = complex<R>;
  int j = 0;
  auto columns_by = [&]<int K, sum_order S>() QBR_ALWAYS_INLINE {
    // Both forms are the same product on paper but round differently. The conjugate is that of the
    // matrix element in either form.
    auto times = [](bool split_matrix, auto aik, auto xi) QBR_ALWAYS_INLINE {
      if (Conjugated) return split_matrix ? conj_product(aik, xi) : product_conj(xi, aik);
      return split_matrix ? product(aik, xi) : product(xi, aik);
    };
    for (; n - j >= K; j += K) {
      columns<K, T> group{a + j * lda, lda, {}};
      in_register<T> sums[K];
      const auto x0 = held(&x[0]);
#pragma GCC unroll 4
      for (int k = 0; k < K; ++k) sums[k] = times(S.first, held(group[k]), x0);
      ++group.first;
      // With m = 14 a block of 8 leaves 5 of the 13 rows behind the first for single steps, a
      // block of 4 leaves 1.
      dot_columns(sums, m - 1, (m - 1) / S.block * S.block, group, x.from(1),
                  [=](auto sum, auto aik, auto xi) QBR_ALWAYS_INLINE {
                    // The width of the sum tells rows in vectors from those left over, so one
                    // function serves both.
                    return sum + times(lanes_of<decltype(sum)> == full_lanes<T> ? S.vectors : S.rest, aik, xi);
                  });
      const auto factor = in_one(alpha);
#pragma GCC unroll 4
      for (int k = 0; k < K; ++k) {
        T& yj = y[j + k];
        // The first argument is the one that is split: alpha in double precision, the sum in
        // single.
        put(&yj, (is_double<R> ? product(factor, sums[k]) : product(sums[k], factor)) + held(&yj));
      }
    }
  };
  // Chosen at compile time, so that the orders can be template arguments and cost no branches in
  // the loops. Behind the groups of four at most one pair and one single column remain.
  constexpr auto& orders = sum_orders[is_double<R>][Conjugated][Contiguous];
  columns_by.template operator()<4, orders[0]>();
  columns_by.template operator()<2, orders[1]>();
  columns_by.template operator()<1, orders[2]>();
}

// Turns the view and the steps into template constants. A step other than 1 in either vector is
// enough for the general form.
template <class R>
QBR_INLINE void add_dots(view op, int m, int n, complex<R> alpha, const complex<R>* a, int lda,
                         strided<const complex<R>> x, strided<complex<R>> y) {
  const bool unit = x.contiguous() && y.contiguous();
  if (op == view::t) {
    if (unit) add_dots<false, true>(m, n, alpha, a, lda, x, y);
    else add_dots<false, false>(m, n, alpha, a, lda, x, y);
  } else {
    if (unit) add_dots<true, true>(m, n, alpha, a, lda, x, y);
    else add_dots<true, false>(m, n, alpha, a, lda, x, y);
  }
}

template <class T>
void multiply_many(view op, int m, int n, T alpha, const T* a, int lda, strided<const T> x, T beta,
                   strided<T> y) noexcept {
  times_beta(op == view::n ? m : n, beta, y);
  // y is scaled already, so this is the complete result, and neither A nor x is read.
  if (is_zero(alpha)) return;
  if (op == view::n) {
    const near_copy of_y(m, y);
    return add_product(m, n, alpha, a, lda, x, y);
  }
  const near_copy of_x(m, x);
  if constexpr (!is_complex<T>) {
    add_dots(m, n, alpha, a, lda, x, y);
  } else {
    add_dots(op, m, n, alpha, a, lda, x, y);
  }
}

// Gives multiply_few the same access as a band matrix has, except that every column has all m
// rows.
template <class T>
struct full_matrix {
  int m, n;
  const T* a;
  int lda;

  const T* column(int j) const { return a + j * lda; }
  range rows_of(int) const { return {0, m}; }
};

}  // namespace

// x is kept out of the deduction of T, so that a vector of mutable elements can be passed and
// converted. Without rows or columns y stays as it is, even where beta is zero.
template <class T>
QBR_INLINE void gemv(view op, int m, int n, T alpha, const T* a, int lda, std::type_identity_t<strided<const T>> x,
                     T beta, strided<T> y) {
  if (m <= 0 || n <= 0 || (is_zero(alpha) && is_one(beta))) return;
  const int larger = std::max(m, n);
  if constexpr (!is_complex<T>) {
    const bool contiguous = x.contiguous() && y.contiguous();
    // Where there is one order only, plain loops are as quick.
    const bool plain = op == view::n ? n < 4 && (n == 1 || m < 4 || !contiguous)
                                     : m <= full_lanes<T> && (n < 4 || (!is_double<T> && contiguous));
    if (larger < 16 && !plain) {
      times_beta_in_few(op == view::n ? m : n, beta, y);
      if (is_zero(alpha)) return;
      if (op == view::n) add_small_product<T>(m, n, alpha, a, lda, x, y);
      else if (is_double<T> ? x.contiguous() : contiguous) add_small_dots<true, T>(m, n, alpha, a, lda, x, y);
      else add_small_dots<false, T>(m, n, alpha, a, lda, x, y);
      return;
    }
  } else if (op != view::n && larger < 8) {
    times_beta_in_few(n, beta, y);
    if (!is_zero(alpha)) add_dots(op, m, n, alpha, a, lda, x, y);
    return;
  }
  if (larger <= (is_complex<T> ? 6 : 10)) multiply_few(full_matrix<T>{m, n, a, lda}, op, alpha, x, beta, y);
  else multiply_many(op, m, n, alpha, a, lda, x, beta, y);
}

// Instantiates gemv for an element type and defines its exported entry, which takes all arguments
// by pointer. Transposition swaps the lengths: for m = 3 and n = 5, x then has 3 elements and y
// has 5.
#define EXPORT(p, T)                                                                                                  \
  template void gemv(view, int, int, T, const T*, int, strided<const T>, T, strided<T>);                              \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemv(const char* trans, const int* m, const int* n, const T* alpha, const T* a, \
                                           const int* lda, const T* x, const int* incx, const T* beta, T* y,          \
                                           const int* incy) {                                                         \
    view op = view_of(trans);                                                                                         \
    int rows = op == view::n ? *m : *n, terms = op == view::n ? *n : *m;                                              \
    gemv(op, *m, *n, *alpha, a, *lda, strided(x, terms, *incx), *beta, strided(y, rows, *incy));                      \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::level2
