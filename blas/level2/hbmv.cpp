/*
 * Computes y := alpha * A * x + beta * y for a symmetric or Hermitian band with one triangle
 * stored. A stored element off the diagonal serves twice: its column adds to y, and its mirror
 * image goes to a sum that alpha multiplies afterwards. Real vectors with steps of 1 go through
 * pairs of columns, short vectors and narrow bands to multiply_few, the rest through single
 * columns. Except in multiply_few, which gets beta itself, y is scaled before any column is added.
 */
#include "blas/level2/column_sweeps.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/hermitian_columns.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

// What column j and its mirror image add to y. Contiguous: x and y have a step of 1.
template <bool Contiguous, class T>
void add_column_and_row(const stored_triangle<T>& a, int j, T alpha, strided<const T> x, strided<T> y) {
  const auto [first, last] = a.rows_of(j);
  const T *const column = a.column(j), factor = scaled(alpha, x[j]);
  // With upper A = (2 3; 3 5), x = (1, 10) and alpha = 1, column 1 adds 3 * 10 to y[0] and returns
  // 3 * 1; y[1] then gains 5 * 10 + 3.
  const T sum = add_and_dot_column<Contiguous>(first, last, column, factor, x, y);
  const real_of<T> diagonal = *(const real_of<T>*)(column + j);  // its imaginary part is not read
  y[j] = add_scaled(alpha, sum, multiply_add(diagonal, factor, y[j]));
}

// y += alpha * A * x for a real band, two columns at a time where both begin or end in the same row. In the middle, one
// has a row more than the other, and the element that couples them goes to both sums, not just to that of the left one.
template <bool Upper, class R>
QBR_INLINE void add_pairs_of_columns(int n, int width, R alpha, const R* a, int lda, const R* x, R* y) {
  const R* diagonal = Upper ? a + width : a;
  int j = 0;
  auto add_column = [&](int first, int last) QBR_ALWAYS_INLINE {
    const R factor = alpha * x[j];
    const R sum = add_and_dot_column<true, R>(first, last, diagonal - j, factor, {x, 1}, {y, 1});
    y[j] = fma(alpha, sum, fma(*diagonal, factor, y[j]));
    ++j, diagonal += lda;
  };
  // Takes columns j and j + 1 while both lie before `end`; an odd one is left to add_column.
  auto add_pairs = [&](int end, bool middle) QBR_ALWAYS_INLINE {
    for (; j + 1 < end; j += 2, diagonal += 2 * lda) {
      const R *left = diagonal - j, *right = left + lda - 1;  // where row 0 would lie
      const R coupling = Upper ? right[j] : left[j + 1], factor[] = {alpha * x[j], alpha * x[j + 1]};
      const R y_left = fma(left[j], factor[0], y[j]);
      const R y_right = fma(right[j + 1], factor[1], middle ? y[j + 1] : fma(coupling, factor[0], y[j + 1]));
      R sums[] = {coupling * x[j + 1], middle ? coupling * x[j] : 0};
      int i = Upper ? 0 : j + 2;
      const int last = Upper ? j : j + 1 + width;
      // The row that only one column has: an upper left column begins at j - width, a lower right
      // one ends at j + 1 + width. With width 3 and j = 4 these are rows 1 and 8. The call below
      // then gets only rows that both have.
      if (middle) {
        const int lone = Upper ? j - width : last;
        const R element = (Upper ? left : right)[lone];
        sums[!Upper] = fma(element, x[lone], sums[!Upper]);
        y[lone] = fma(element, factor[!Upper], y[lone]);
        if (Upper) i = lone + 1;
      }
      add_and_dot_pair(i, last, left, right, factor, x, y, sums);
      y[j] = fma(alpha, sums[0], y_left);
      y[j + 1] = fma(alpha, sums[1], y_right);
    }
  };
  // Pairs in the middle need a width of at least 1: without it no coupling element is stored, and
  // the lone row of an upper pair would be row j itself.
  if (width == 0)
    for (; j < n; ++j) y[j] = fma(alpha, R(0), fma(a[j * lda], alpha * x[j], y[j]));
  if (Upper) {
    // The first `width` columns of an upper band all begin in row 0. With width 3, columns 0 and 1
    // form a pair, column 2 goes alone, and the middle starts at column 3.
    const int corner = std::min(width, n);
    add_pairs(corner, false);
    if (j < corner) add_column(0, j);
  }
  // A lower pair needs row j + 1 + width to exist: for n = 10 and width 3, the last pair is
  // columns 4 and 5. A width of n or more leaves no lower pairs.
  add_pairs(Upper ? n : n - width, true);
  while (j < n) add_column(Upper ? j - width : j + 1, Upper ? j : std::min(n, j + 1 + width));
}

// With fewer, plain loops are quicker. Complex columns that short add up in the same order.
template <class T>
constexpr int few_diagonals = is_complex<T> ? 2 * full_lanes<T> : 20;

template <class T>
void multiply_many(triangle u, int n, int width, T alpha, const T* a, int lda, strided<const T> x, T beta,
                   strided<T> y) noexcept {
  // With alpha zero x must not be read, hence the length 0.
  const near_copy of_x(is_zero(alpha) ? 0 : n, x);
  const near_copy of_y(n, y);
  const auto matrix = stored_triangle<T>::band(u, n, width, a, lda);
  if (width < few_diagonals<T>) return multiply_few(matrix, alpha, x, beta, y);
  times_beta(n, beta, y);
  if (!is_zero(alpha)) add_product_by_columns(matrix, alpha, x, y);
}

}  // namespace

template <class T>
void add_product_by_columns(const stored_triangle<T>& a, T alpha, std::type_identity_t<strided<const T>> x,
                            strided<T> y) {
  if (is_complex<T> && x.contiguous() && y.contiguous())
    for (int j = 0; j < a.n; ++j) add_column_and_row<true>(a, j, alpha, x, y);
  else
    for (int j = 0; j < a.n; ++j) add_column_and_row<false>(a, j, alpha, x, y);
}

template <class T>
QBR_INLINE void hbmv(triangle u, int n, int width, T alpha, const T* a, int lda,
                     std::type_identity_t<strided<const T>> x, T beta, strided<T> y) {
  if (n <= 0 || (is_zero(alpha) && is_one(beta))) return;
  if constexpr (!is_complex<T>)
    if (x.contiguous() && y.contiguous()) {
      times_beta_in_few(n, beta, y);
      if (is_zero(alpha)) return;
      return with_shape(u == triangle::upper, [&]<bool Upper>() QBR_ALWAYS_INLINE {
        add_pairs_of_columns<Upper>(n, width, alpha, a, lda, x.first, y.first);
      });
    }
  const int few = !is_complex<T> || !x.contiguous() || !y.contiguous() ? 20 : is_double<T> ? 7 : 8;
  // For narrow bands multiply_many would end in multiply_few too, but set up the near copies
  // first.
  if (n <= few || (width < few_diagonals<T> && !crowded(n, x) && !crowded(n, y)))
    multiply_few(stored_triangle<T>::band(u, n, width, a, lda), alpha, x, beta, y);
  else multiply_many(u, n, width, alpha, a, lda, x, beta, y);
}

#define EXPORT(name, T)                                                                                          \
  template void add_product_by_columns(const stored_triangle<T>&, T, strided<const T>, strided<T>);              \
  template void hbmv(triangle, int, int, T, const T*, int, strided<const T>, T, strided<T>);                     \
  QBR_EXPORT void qbr_blas_avx2_##name(const char* uplo, const int* n, const int* k, const T* alpha, const T* a, \
                                       const int* lda, const T* x, const int* incx, const T* beta, T* y,         \
                                       const int* incy) {                                                        \
    hbmv(triangle_of(uplo), *n, *k, *alpha, a, *lda, strided(x, *n, *incx), *beta, strided(y, *n, *incy));       \
  }
EXPORT(ssbmv, float)
EXPORT(dsbmv, double)
EXPORT(chbmv, complex<float>)
EXPORT(zhbmv, complex<double>)

}  // namespace qbr::level2
