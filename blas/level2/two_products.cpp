/*
 * Computes two matrix-vector products with one matrix: y1 becomes beta * y1 + alpha * A * x1, and
 * y2 becomes beta * y2 + alpha * A^T * x2, with A conjugated there if it is complex. Both results
 * are scaled by beta first. Then the columns of A are walked, each adding a multiple of itself to
 * y1 and giving its sum with x2 to y2. The size, the element type and the steps of the vectors
 * decide which walk is taken.
 */
#include "blas/level1/level1.h"
#include "blas/level1/part_sums.h"
#include "blas/level2/column_sweeps.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

// How a column's sum with x2 is formed: rows go into vectors by whole blocks. `vectors` and `rest` say of the products
// of those rows and of the rows left over whether they are fused with the sum, or, complex, split the matrix element
// and not x2. `alpha` says the same of the sum's own product with alpha.
struct sum_order {
  int block;
  bool vectors, rest, alpha;
};
template <class T>
constexpr sum_order order_of(bool unit, int columns) {
  // The walk takes fours, then twos, then one, so a group of one column is the last.
  bool last = columns == 1;
  // For real elements only four contiguous columns fuse the rows left over; groups of two or one
  // round product and sum separately there.
  if (!is_complex<T>) return {last && !unit ? all : full_lanes<T>, true, unit && !last && columns != 2, true};
  if (is_double<T>) return {last ? 4 : 2, !unit, false, unit || last};
  return {last ? 8 : 4, !unit, !unit || !last, !unit && !last};
}

// One walk over A for both products. Contiguous: all vectors have a step of 1.
template <bool Contiguous, class T>
QBR_INLINE void add_both(int m, int n, T alpha, const T* a, int lda, strided<const T> x1, strided<const T> x2,
                         strided<T> y1, strided<T> y2) {
  constexpr int lanes = full_lanes<T>;
  int j = 0;
  auto columns_by = [&](auto count) QBR_ALWAYS_INLINE {
    constexpr int K = count;
    constexpr sum_order order = order_of<T>(Contiguous, K);
    // Chosen at compile time by the width of xi: full vectors follow order.vectors, anything
    // narrower follows order.rest.
    auto add = [=](auto sum, auto aik, auto xi) QBR_ALWAYS_INLINE {
      constexpr bool first = lanes_of<decltype(xi)> == full_lanes<T> ? order.vectors : order.rest;
      if constexpr (is_complex<T>) return sum + (first ? conj_product(aik, xi) : product_conj(xi, aik));
      else return first ? fma(aik, xi, sum) : sum + aik * xi;
    };
    // j is shared by all calls of this lambda, so each width goes on where the wider one stopped:
    // n = 7 gives groups of 4, 2 and 1.
    for (; n - j >= K; j += K) {
      columns<K, T> group{a + j * lda, lda, {}};
      in_register<T> sums[K]{};
#pragma GCC unroll 4
      for (int k = 0; k < K; ++k) group.factor[k] = product(x1[j + k], alpha);
      // The mask rounds m down to whole blocks: with a block of 8, 21 rows give 16. If y1 has a
      // step of 0, all rows fall on one element, and lanes written together would lose each
      // other's sums, so no row goes into vectors.
      add_and_dot_columns<Contiguous>(sums, m, y1.step ? m & -order.block : 0, group, x2, y1, add);
#pragma GCC unroll 4
      for (int k = 0; k < K; ++k) {
        T& y = y2[j + k];
        const auto scale = in_one(alpha);
        if constexpr (is_complex<T>)
          put(&y, (order.alpha ? product(scale, sums[k]) : product(sums[k], scale)) + held(&y));
        else y = fma(alpha, sums[k], y);
      }
    }
  };
  columns_by(lane_count<4>{});
  columns_by(lane_count<2>{});
  // A single real column left over with at least 16 rows is read twice, first for y1 and then for
  // the sum with x2. The return keeps the group of one below from adding it again.
  if constexpr (!is_complex<T>)
    if (m >= 16 && j < n) {
      const columns<1, T> last{a + j * lda, lda, {alpha * x1[j]}};
      add_columns(m, y1.step ? m / lanes * lanes : 0, last, y1);
      constexpr sum_shape shape{lanes, 2, 16, Contiguous, all, true};
      y2[j] = fma(alpha, dot_column<shape>(T(0), m, last.first, x2), y2[j]);
      return;
    }
  columns_by(lane_count<1>{});
}

// Column by column, each read twice. A column whose factor is zero adds nothing, not even a NaN.
template <class T>
void add_both_by_columns(int m, int n, T alpha, const T* a, int lda, strided<const T> x1, strided<const T> x2,
                         strided<T> y1, strided<T> y2) {
  for (int j = 0; j < n; ++j) {
    strided<const T> column(a + j * lda, 1);
    axpy(m, product(x1[j], alpha), column, y1);
    y2[j] = multiply_add(alpha, dotc(m, column, x2), y2[j]);
  }
}

// The same for up to three rows.
template <class T>
QBR_INLINE void add_both_by_short_columns(int m, int n, T alpha, const T* a, int lda, strided<const T> x1,
                                          strided<const T> x2, strided<T> y1, strided<T> y2) {
  using sums = part_sums<in_register<T>>;
  for (int j = 0; j < n; ++j) {
    const T factor = product(x1[j], alpha);
    sums sum{};
    for (int i = 0; i < m; ++i) {
      const auto aij = held(a + j * lda + i), xi = held(&x2[i]);
      // The product of row 1 is formed on its own and then added, while rows 0 and 2 go straight
      // into the running sum. This order decides the last bits.
      sum = i == 1 ? sum + add_products(sums{}, aij, xi) : add_products(sum, aij, xi);
      // A zero factor leaves y1 untouched, so a NaN in the column does not reach it; the sum for
      // y2 still takes the element.
      if (!is_zero(factor)) put(&y1[i], multiply_add(in_one(factor), aij, held(&y1[i])));
    }
    put(&y2[j], multiply_add(in_one(alpha), finished<true>(sum), held(&y2[j])));
  }
}

template <class... Vectors>
QBR_INLINE bool all_contiguous(Vectors... vectors) {
  // A step of -1 does not count as contiguous, and one vector with another step sends all four
  // through the strided walk.
  return (vectors.contiguous() && ...);
}
template <class T>
QBR_INLINE void add_both(int m, int n, T alpha, const T* a, int lda, strided<const T> x1, strided<const T> x2,
                         strided<T> y1, strided<T> y2) {
  if (all_contiguous(x1, x2, y1, y2)) add_both<true>(m, n, alpha, a, lda, x1, x2, y1, y2);
  else add_both<false>(m, n, alpha, a, lda, x1, x2, y1, y2);
}

template <class T>
void multiply_many(int m, int n, T alpha, const T* a, int lda, strided<const T> x1, strided<const T> x2, T beta,
                   strided<T> y1, strided<T> y2) noexcept {
  // Real elements never go by columns. Complex floats do so for n from 201 to 999, complex doubles
  // for n up to 799.
  bool by_columns = is_complex<T> && (is_double<T> ? n < 800 : n > 200 && n < 1000);
  if (by_columns && !is_zero(beta) && !is_one(beta)) {
    scal<T>(m, beta, y1);
    scal<T>(n, beta, y2);
  } else {
    times_beta(m, beta, y1);
    times_beta(n, beta, y2);
  }
  // This comes after the scaling, since a zero alpha must still leave beta * y in both results.
  if (is_zero(alpha)) return;
  // Both are made after y1 has been scaled and stay alive until the walk has returned.
  const near_copy of_x2(m, x2);
  const near_copy of_y1(m, y1);
  if (by_columns) add_both_by_columns(m, n, alpha, a, lda, x1, x2, y1, y2);
  else add_both(m, n, alpha, a, lda, x1, x2, y1, y2);
}

}  // namespace

// T is deduced from the other arguments and not from x1 and x2, so a writable strided<T> converts
// to read access for them.
template <class T>
QBR_INLINE void gem2v(int m, int n, T alpha, const T* a, int lda, std::type_identity_t<strided<const T>> x1,
                      std::type_identity_t<strided<const T>> x2, T beta, strided<T> y1, strided<T> y2) {
  // An empty dimension leaves both results as they are, even the one that has elements: with m = 0
  // and n = 5, y2 is not scaled by beta.
  if (m <= 0 || n <= 0 || (is_zero(alpha) && is_one(beta))) return;
  // The larger dimension decides, so 8 x 1 already counts as many. What remains has at most 7 rows
  // and columns, or 3 for complex doubles, which is the limit that the short columns rely on.
  if (std::max(m, n) > (is_double_complex<T> ? 3 : 7)) return multiply_many(m, n, alpha, a, lda, x1, x2, beta, y1, y2);
  times_beta_in_few(m, beta, y1);
  times_beta_in_few(n, beta, y2);
  if (is_zero(alpha)) return;
  if constexpr (is_double_complex<T>) {
    add_both_by_short_columns(m, n, alpha, a, lda, x1, x2, y1, y2);
  } else if (is_complex<T> || m >= full_lanes<T> || all_contiguous(x1, x2, y1, y2)) {
    add_both(m, n, alpha, a, lda, x1, x2, y1, y2);
  } else {  // in the same order, and quicker
    for (int j = 0; j < n; ++j)
      y2[j] = add_scaled(alpha, add_and_dot(m, product(x1[j], alpha), a + j * lda, x2, y1), y2[j]);
  }
}

// x1 and y2 have n elements, x2 and y1 have m. A negative step starts at the far end: three
// elements with a step of -2 begin at offset 4 and end at offset 0.
#define EXPORT(name, T)                                                                                              \
  template void gem2v(int, int, T, const T*, int, strided<const T>, strided<const T>, T, strided<T>, strided<T>);    \
  QBR_EXPORT void qbr_blas_avx2_##name(const int* m, const int* n, const T* alpha, const T* a, const int* lda,       \
                                       const T* x1, const int* incx1, const T* x2, const int* incx2, const T* beta,  \
                                       T* y1, const int* incy1, T* y2, const int* incy2) {                           \
    gem2v(*m, *n, *alpha, a, *lda, strided(x1, *n, *incx1), strided(x2, *m, *incx2), *beta, strided(y1, *m, *incy1), \
          strided(y2, *n, *incy2));                                                                                  \
  }
EXPORT(sgem2vu, float)
EXPORT(dgem2vu, double)
EXPORT(cgem2vc, complex<float>)
EXPORT(zgem2vc, complex<double>)

}  // namespace qbr::level2
