// A = L * L^H from the lower triangle or U^H * U from the upper one, in place; the other triangle is not touched.
//
// A pivot that is not above 0 ends the factorization: the columns of L, or rows of U, before it are finished, and
// everything behind it is as it was.
#include "blas/elementwise.h"
#include "blas/gemm/direct/elimination.h"
#include "blas/strided_parts.h"
#include "blas/triangular_solve_left.h"
#include "frame/export.h"
#include "lapack/factors/cholesky_pivot.h"
#include "lapack/factors/short_sums.h"
#include "lapack/spaced.h"

namespace qbr::lapack {
namespace {

// What elements are multiplied by once their pivot is finished. As a complex number it lets an infinite part of an
// element spoil the other one.
template <class T>
QBR_INLINE T inverse_of(T diagonal) {
  if constexpr (is_complex<T>) return {1 / diagonal.re, -real_of<T>(0)};
  else return 1 / diagonal;
}

// ---- Orders 1 to 5 in registers, where f[i][j] with i >= j is an element of L, or of U transposed ----

// The element less its products, without the division by the pivot. The groups of terms are part of the result.
template <int order, class R>
QBR_INLINE R reduced(const R (&f)[order][order], int i, int j) {
  if (j == 4) return short_sums{[&](int k) { return factors{f[i][k], f[j][k]}; }}.less_four(f[i][j]);
  R a = f[i][j];
#pragma GCC unroll 4
  for (int k = 0; k < j; ++k) a = fnma(f[i][k], f[j][k], a);
  return a;
}
template <int order, class R>
QBR_INLINE complex<R> reduced(const complex<R> (&f)[order][order], int i, int j) {
  const complex<R> a = f[i][j], *x = f[i], *c = f[j];
  if (j == 0) return a;
  if (j == 1) return multiply_add(-x[0], conj(c[0]), a);
  if (j == 4) {  // only the pivot
    R sum = fnma(x[3].im, x[3].im, fnma(x[2].im, x[2].im, a.re)) - fma(x[3].re, x[3].re, x[2].re * x[2].re);
    return {sum - (fma(x[1].im, x[1].im, x[0].im * x[0].im) + fma(x[1].re, x[1].re, x[0].re * x[0].re)), 0};
  }
  // Products with the real parts of c go one by one, those with its imaginary parts are added up by themselves.
  const int first = j == 2 ? 1 : 0, step = j == 2 ? -1 : 1;
  complex<R> sum = a, rest{};
#pragma GCC unroll 4
  for (int t = 0; t < j; ++t) {
    const int k = first + t * step;
    sum = {fnma(x[k].re, c[k].re, sum.re), fnma(x[k].im, c[k].re, sum.im)};
    if (t == 0) rest = {x[k].im * c[k].im, x[k].re * c[k].im};
    else rest = {fma(x[k].im, c[k].im, rest.re), fma(x[k].re, c[k].im, rest.im)};
  }
  return {sum.re - rest.re, sum.im + rest.im};
}

template <int order, class T>
QBR_INLINE T finished(const T (&f)[order][order], int i, int j, T inverse) {
  if constexpr (!is_complex<T>) {
    if (order == 5 && j == 3) {
      const T sum = fma(f[i][0], f[j][0], fma(f[i][2], f[j][2], -f[i][j]));
      return fma(-inverse, sum, -((f[i][1] * inverse) * f[j][1]));
    }
    if (order < 5 && j == order - 2) return reduced(f, i, j) / f[j][j];
  }
  return product(inverse, reduced(f, i, j));
}

// `row` and `column` lead from element to element of L in memory: the triangles differ in nothing else.
template <int order, class T>
int factor_fixed(T* a, int row, int column) {
  T f[order][order];
#pragma GCC unroll 8
  for (int i = 0; i < order; ++i)
#pragma GCC unroll 8
    for (int j = 0; j <= i; ++j) f[i][j] = a[i * row + j * column];
#pragma GCC unroll 8
  for (int j = 0; j < order; ++j) {
    const bool positive = take_root(real_part(reduced(f, j, j)), f[j][j]);
    a[j * (row + column)] = f[j][j];
    if (!positive) return j + 1;
    const T inverse = inverse_of(f[j][j]);
#pragma GCC unroll 8
    for (int i = j + 1; i < order; ++i) a[i * row + j * column] = f[i][j] = finished(f, i, j, inverse);
  }
  return 0;
}

// ---- Any order ----

template <triangle U, class T>
real_of<T> subtract_squares(real_of<T> pivot, int n, strided<const T> x) {
  if constexpr (is_complex<T>) {
    for (int k = 0; k < n; ++k) pivot -= fma(x[k].re, x[k].re, x[k].im * x[k].im);
    return pivot;
  } else {
    constexpr bool single = std::is_same_v<T, float>, lower = U == triangle::lower;
    constexpr sum_shape shape{.lanes = single && !lower ? 8 : 4,
                              .accumulators = single ? 2 : 4,
                              .block = single && lower ? 8 : 16,
                              .whole_vectors = !single && !lower,
                              .fused = single && !lower ? 0 : all};
    return staged_sum<shape>(pivot, n, [=](auto lanes, int k) {
      auto xk = load<lanes>(x, k);
      return factors{-xk, xk};
    });
  }
}

// value - conj(x) * y with every step rounded. The minus signs decide about the sign of a zero.
template <class V>
QBR_INLINE complex<V> subtract_conj_product(complex<V> x, complex<V> y, complex<V> value) {
  constexpr bool single = std::is_same_v<scalar_of<V>, float>;
  return {single ? (value.re - x.re * y.re) - x.im * y.im : -(x.im * y.im) - (x.re * y.re - value.re),
          (value.im + x.im * y.re) - x.re * y.im};
}

// value less the sum of conj(x_k) * y_k.
template <class T>
T subtract_products(T value, int n, const T* x, const T* y) {
  if constexpr (is_complex<T>) {
    for (int k = 0; k < n; ++k) value = subtract_conj_product(x[k], y[k], value);
    return value;
  } else {
    return real_solve_steps<T>::subtract_products(view::t, value, n, x, y);
  }
}

// From this order on, the work is cut into parts that stay in the cache. Complex rows of U always are.
constexpr int large = 200;

template <class T>
constexpr int columns_at_once = is_complex<T> ? full_lanes<real_of<T>> : 9;

// The first rows of U in some columns, where the columns before them are finished.
template <class R>
void finish_rows(int rows, const complex<R>* a, complex<R>* columns, int lda) {
  constexpr int lanes = columns_at_once<complex<R>>, kept = 128;
  auto everywhere = [](complex<R> x) { return complex{broadcast<lanes>(x.re), broadcast<lanes>(x.im)}; };
  complex<vec<R, lanes>> row[kept];  // side by side; what has no room is read again
  for (int j = 0; j < rows; ++j, a += lda) {
    auto sum = load_parts_strided<lanes>(columns + j, lda);
    int k = 0;
    for (; k < std::min(j, kept); ++k) sum = subtract_conj_product(everywhere(a[k]), row[k], sum);
    for (; k < j; ++k) sum = subtract_conj_product(everywhere(a[k]), load_parts_strided<lanes>(columns + k, lda), sum);
    sum = product(everywhere(inverse_of(a[j])), sum);
    store_parts_strided(columns + j, lda, sum);
    if (j < kept) row[j] = sum;
  }
}

template <class R>
void finish_rows(int rows, const R* a, R* columns, int lda) {
  for (int j = 0; j < rows; ++j, a += lda) {
    const R inverse = inverse_of(a[j]);
    finish_row<real_solve_steps<R>>(view::t, 0, j, a, j, columns_at_once<R>, columns, lda,
                                    [=](R x) { return inverse * x; });
  }
}

// y - x * conj(c)
template <class V>
QBR_INLINE V subtract_conj(V x, V c, V y) {
  if constexpr (is_complex<scalar_of<V>>) return multiply_add(-conj(c), x, y);
  else return subtract_product(x, c, y);
}

// Some elements of a column of L, from the products of `terms` columns and its pivot.
template <class T>
QBR_INLINE void finish_column(int rows, int terms, const T* a, int lda, strided<const T> factors, const T* pivot,
                              T* column) {
  add_columns(rows, terms, a, lda, factors, column, [](auto x, auto c, auto y) { return subtract_conj(x, c, y); });
  const T inverse = inverse_of(*pivot);
  update_each(rows, strided(column, 1), [=](auto x) { return product(broadcast<lanes_of<decltype(x)>>(inverse), x); });
}

constexpr int block_order = 32;

// The rows of L below a block on its diagonal, in the columns of this block that are finished. All take the products of
// the `first` columns before it together.
template <class R>
void finish_below(int rows, int first, int columns, const R* block, R* below, int lda) {
  constexpr int most_terms = 64;
  R factors[most_terms][block_order];  // side by side: where lda is a power of two, few of a row stay in the cache
  for (int k = 0, terms; k < first; k += terms) {
    terms = std::min(most_terms, first - k);
    for (int t = 0; t < terms; ++t) std::copy_n(block + (k + t) * lda, columns, factors[t]);
    gemm::subtract_in_order(rows, columns, terms, below + k * lda, lda, factors[0], block_order, 1, below + first * lda,
                            lda);
  }
  block += first * lda, below += first * lda;
  for (int j = 0; j < columns; ++j)
    finish_column(rows, j, below, lda, strided<const R>(block + j, lda), block + j * (lda + 1), below + j * lda);
}

// Where columns are too short for vectors
template <class T>
int factor_short_lower(int n, T* a, int lda) {
  for (int j = 0; j < n; ++j) {
    T* column = a + j * lda;
    const strided<const T> row(a + j, lda);
    if (!take_root(subtract_squares<triangle::lower>(real_part(column[j]), j, row), column[j])) return j + 1;
    const T inverse = inverse_of(column[j]);
    for (int i = j + 1; i < n; ++i) {
      T sum = column[i];
      for (int k = 0; k < j; ++k) sum = subtract_conj(a[i + k * lda], row[k], sum);
      column[i] = product(inverse, sum);
    }
  }
  return 0;
}

template <class T>
int factor_lower(int n, T* a, int lda) {
  const int order = is_complex<T> || n < large ? n : block_order;
  for (int first = 0, next; first < n; first = next) {
    next = std::min(first + order, n);
    int j = first;
    for (; j < next; ++j) {
      T* pivot = a + j * (lda + 1);
      const strided<const T> row(a + j, lda);
      if (!take_root(subtract_squares<triangle::lower>(real_part(*pivot), j, row), *pivot)) break;
      finish_column(next - j - 1, j, a + j + 1, lda, row, pivot, pivot + 1);
    }
    if constexpr (!is_complex<T>)
      if (next < n) finish_below(n - next, first, j - first, a + first, a + next, lda);
    if (j < next) return j + 1;
  }
  return 0;
}

// The triangle of U between two columns, where the rows above it are finished.
template <class T>
int factor_triangle(int first, int next, T* a, int lda) {
  for (int j = first; j < next; ++j) {
    T* column = a + j * lda;
    if (!take_root(subtract_squares<triangle::upper>(real_part(column[j]), j, strided<const T>(column, 1)), column[j]))
      return j + 1;
    const T inverse = inverse_of(column[j]);
    if constexpr (!is_complex<T>)
      if (j >= 8) {  // with fewer terms, columns have nothing from each other
        finish_row<real_solve_steps<T>>(view::t, 0, j, column, j, next - j - 1, column + lda, lda,
                                        [=](T x) { return inverse * x; });
        continue;
      }
    for (int c = j + 1; c < next; ++c) {
      T* other = a + c * lda;
      other[j] = product(inverse, subtract_products(other[j], j, column, other));
    }
  }
  return 0;
}

template <class T>
int factor_upper(int n, T* a, int lda) {
  constexpr int width = columns_at_once<T>;
  int info = 0;
  for (int first = 0, next = is_complex<T> || n >= large ? (n - 1) % width + 1 : n; first < n;
       first = next, next += width) {
    finish_rows(info == 0 ? first : info - 1, a, a + first * lda, lda);
    if (info == 0) info = factor_triangle(first, next, a, lda);
  }
  return info;
}

// A function of its own: the stack that it needs would cost the smallest matrices up to a quarter of their time.
template <class T>
[[gnu::noinline]] int factor_any(bool lower, int n, T* a, int lda) {
  if (lower && n <= 10) return factor_short_lower(n, a, lda);
  // Complex numbers of whole columns take longer to multiply than to read, wherever they lie.
  if (is_complex<T> && !lower) return factor_upper(n, a, lda);
  const spaced<T> with_a(lower ? triangle::lower : triangle::upper, n, a, lda);
  return lower ? factor_lower(n, a, lda) : factor_upper(n, a, lda);
}

template <class T>
int factor(bool lower, int n, T* a, int lda) {
  int info = 0;
  auto fixed = [&](auto order) { info = factor_fixed<order>(a, lower ? 1 : lda, lower ? lda : 1); };
  return unrolled_order<5>(n, fixed) ? info : factor_any(lower, n, a, lda);
}

}  // namespace
}  // namespace qbr::lapack

#define EXPORT(p, T)                                                                                        \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##potrf_small(const char* uplo, const int* n, T* a, const int* lda, \
                                                      int* info) {                                          \
    *info = qbr::lapack::factor(!qbr::is_letter(uplo, 'U'), *n, a, *lda);                                   \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
