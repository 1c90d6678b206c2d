/*
 * Multiplies a vector in place by a triangular band matrix, its transpose or its conjugate
 * transpose. The result overwrites x as it grows, so the order of columns is what keeps it right:
 * each step must find the old values of the elements it still multiplies. Small orders, and real
 * matrices with few diagonals unless x is crowded, go straight to multiply_few. The others pass
 * through multiply_many, which describes the band as a stored_triangle and chooses between adding
 * columns and taking dot products.
 */
#include <climits>

#include "blas/level2/band_columns.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/narrow_products.h"
#include "blas/level2/near_copy.h"
#include "blas/level2/stored_matrix.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

// From this order on, complex triangles are multiplied as by level 1, a call for each column.
template <class T>
constexpr int by_level1_from(bool upper, bool transposed) {
  if (!is_complex<T>) return INT_MAX;
  if (is_double<T>) return upper && !transposed ? 900 : 128;
  // A limit of 0 takes in every order, so the test for `pairs` in multiply finds no use for pairs
  // there.
  return upper ? (transposed ? 500 : INT_MAX) : (transposed ? INT_MAX : 0);
}

// x := A * x, from the shortest columns on
template <bool ByLevel1, class T>
void multiply(const stored_triangle<T>& a, bool unit, strided<T> x) {
  // Whole columns of a lower triangle go in pairs: rows that both have take the left one first. Single complex ones all
  // go as by level 1.
  constexpr bool pairs = !ByLevel1 && by_level1_from<T>(false, false) > 0;
  // With one element beside the diagonal, neighbouring columns have no row in common, and a pair
  // would gain nothing.
  const bool in_pairs = pairs && !a.upper && x.contiguous() && a.width > 1;
  if constexpr (is_complex<T>)
    if (a.width < narrow)
      return (in_pairs         ? multiply_narrow<ByLevel1, true, pairs, T>
              : x.contiguous() ? multiply_narrow<ByLevel1, true, false, T>
                               : multiply_narrow<ByLevel1, false, false, T>)(a, unit, x);
  // Column j changes only rows that were visited before, so x[j] is still the old value when it
  // serves as factor. It is scaled by the diagonal last for the same reason.
  for (int p = 0; p < a.n; ++p) {
    int j = a.column_number(p, a.upper);
    auto add = [&](int j, int first, int last) {
      add_column<ByLevel1>(last - first, x[j], a.column(j) + first, x.from(first));
    };
    auto [first, last] = a.rows_of(j);
    // With n = 5 and width = 2, p = 2 is column 2: column 1 first adds its row 3, then column 2
    // its rows 3 and 4. At p = 3 column 1 is `left` and adds only row 2, which had to wait because
    // column 2 needed the old x[2].
    bool paired = in_pairs && p >= a.width, left = paired && (p - a.width) % 2;
    if (paired && !left && j > 0) add(j - 1, first, a.rows_of(j - 1).last);
    add(j, first, left ? std::min(first + 1, last) : last);
    if (!unit) x[j] = product(a.column(j)[j], x[j]);
  }
}

// x := transposed A * x, or with conj(A), from the longest columns on
template <view Op, class T>
void multiply_transposed(stored_triangle<T> a, bool unit, bool by_level1, strided<T> x) {
  if constexpr (is_complex<T>)
    if (a.width < narrow && a.n - a.width >= full_lanes<T>) {
      int done = (x.contiguous() ? multiply_transposed_narrow<Op, true, T>
                                 : multiply_transposed_narrow<Op, false, T>)(a, unit, by_level1, x);
      // The columns done are the first ones of a lower triangle, so matrix and vector now start at
      // element (done, done). In a band step + 1 is lda, the way from one diagonal element to the
      // next. Of an upper triangle the last ones are done, and a smaller n is enough.
      if (!a.upper) a.a += done * (a.step + 1), x = x.from(done);
      a.n -= done;
    }
  auto times = [](auto a, auto xi) { return term<Op>(a, xi); };
  // Only whole columns are paired, and they come first in this walk: n = 10 and width = 3 give 7
  // of them, so 6 go in pairs and the last 4 columns alone.
  int paired = std::max(0, a.n - a.width) & ~1;
  for (int p = 0; p < a.n; ++p) {
    int j = a.column_number(p, !a.upper);
    auto [first, last] = a.rows_of(j);
    int m = last - first;
    const T* column = a.column(j) + first;
    strided<const T> rows = x.from(first);
    T sum = x[j];
    if (!unit) {
      T diagonal = a.column(j)[j];
      if (Op == view::c) diagonal = conj(diagonal);
      sum = a.upper || Op == view::c ? product(diagonal, sum) : product(sum, diagonal);
    }
    if (by_level1) {
      // Here the dot product is summed by itself and then added, while the other branches carry on
      // from the diagonal's term.
      sum = sum + dot_by_level1<Op>(m, column, rows);
    } else if (x.contiguous()) {
      place at = p >= paired ? place::alone : p % 2 ? place::second : place::first;
      sum = dot_column<true>(at, sum, m, column, rows, times);
    } else if (is_complex<T>) {  // from the diagonal on
      // In an upper triangle the row next to the diagonal is the last one, so both pointers start
      // there and both steps are negated.
      if (a.upper) sum = dot_row_pairs<Op>(sum, m, strided<const T>(column + m - 1, -1), {&rows[m - 1], -x.step});
      else sum = dot_row_pairs<Op>(sum, m, strided<const T>(column, 1), rows);
    } else if (a.upper) {
      constexpr int lanes = full_lanes<T> / 2;
      sum = dot_column<sum_shape{lanes, 8 / lanes, 8}, true>(sum, m, column, rows, times);
    } else {
      sum = dot_column(place::apart, sum, m, column, rows, times);
    }
    x[j] = sum;
  }
}

// Vectors make only complex products with a few diagonals quicker.
template <class T>
constexpr bool few_diagonals(int width) {
  return !is_complex<T> && width < 28;
}

template <class T>
void multiply_many(triangle u, view op, bool unit, int n, int width, const T* a, int lda, strided<T> x) noexcept {
  const near_copy of_x(n, x);
  const auto matrix = stored_triangle<T>::band(u, n, width, a, lda);
  // Real matrices get here only if x is crowded and n is above 20, as tbmv has handled the rest.
  if (few_diagonals<T>(width)) return multiply_few(matrix, op, unit, x);
  const bool by_level1 = n >= by_level1_from<T>(matrix.upper, op != view::n);
  with_view<T>(op, [&]<view Op>() {
    if constexpr (Op != view::n) multiply_transposed<Op>(matrix, unit, by_level1, x);
    else (by_level1 ? multiply<is_complex<T>, T> : multiply<false, T>)(matrix, unit, x);
  });
}

}  // namespace

template <class T>
QBR_INLINE void tbmv(triangle u, view op, bool unit, int n, int width, const T* a, int lda, strided<T> x) {
  if (n <= 20 || (few_diagonals<T>(width) && !crowded(n, x)))
    multiply_few(stored_triangle<T>::band(u, n, width, a, lda), op, unit, x);
  else multiply_many(u, op, unit, n, width, a, lda, x);
}

#define EXPORT(p, T)                                                                                           \
  template void tbmv(triangle, view, bool, int, int, const T*, int, strided<T>);                               \
  QBR_EXPORT void qbr_blas_avx2_##p##tbmv(const char* uplo, const char* trans, const char* diag, const int* n, \
                                          const int* k, const T* a, const int* lda, T* x, const int* incx) {   \
    tbmv(triangle_of(uplo), view_of(trans), is_unit(diag), *n, *k, a, *lda, strided(x, *n, *incx));            \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::level2
