/*
 * Adds alpha * x * y^H and its conjugate transpose to a full or packed triangle, without
 * conjugation for real types. Column j takes a multiple of x and one of y, which prepare derives
 * from the elements of both vectors in the diagonal's row. her2_share sends real vectors with
 * steps of 1 to update_pairs at any size. Others go by size to update_few or, through update_many
 * and its near copies, to add_both. These ways differ in the order of their additions, which
 * affects the last digits of a result.
 */
#include <cmath>

#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "blas/level2/rank_updates.h"
#include "blas/level2/stored_matrix.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

template <class T>
struct factors {
  // They are crossed: of_x multiplies the elements of x but is made from one of y, and of_y the
  // other way round.
  T of_x, of_y;
};
template <class V>
struct terms {
  // Elements of both vectors for the same rows, loaded once and then used for the columns that are
  // updated together.
  V x, y;
};

template <class T, int K, class Prepare, class F>
void add_both(updated_matrix<T> a, strided<const T> x, strided<const T> y, Prepare prepare, F f) {
  auto row = [=](auto lanes, int i) {
    // K > 1 reads straight from x.first and y.first and ignores the steps, so it may be used only
    // if both are 1.
    if constexpr (K > 1) return terms{load<lanes>(x.first + i), load<lanes>(y.first + i)};
    else return terms{load<lanes>(x, i), load<lanes>(y, i)};
  };
  // Falling back to single columns changes the width of the update but not `row`, which still
  // loads side by side because K is still 4.
  if (K == 4 && one_by_one(a)) update_columns<1, factors<T>>(a, prepare, row, f);
  else update_columns<K, factors<T>>(a, prepare, row, f);
}

// Whether column j is updated, and with what. The diagonal of a complex matrix is updated at once.
template <class T>
QBR_INLINE bool prepare(const updated_matrix<T>& a, T alpha, strided<const T> x, strided<const T> y, int j,
                        factors<T>& t) {
  const int d = a.diagonal(j);
  const T xj = x[d], yj = y[d];
  // One nonzero element is enough: with xj = 0 and yj = 2, of_y is zero but of_x still brings in
  // x.
  const bool updated = !is_zero(xj) || !is_zero(yj);
  t = {scaled(conj(yj), alpha), conj(product(xj, alpha))};
  if constexpr (is_complex<T>) {
    T& diagonal = a.column(j)[d];
    // Both products are conjugates of each other, so their sum is real. With xj = 1+i, yj = 2 and
    // alpha = i, the factors are 2i and -1-i, the products -2+2i and -2-2i, and the diagonal grows
    // by -4. A column that is left out still has its imaginary part cleared.
    diagonal = {updated ? diagonal.re + product(xj, t.of_x).re + product(yj, t.of_y).re : diagonal.re, 0};
  }
  return updated;
}

// Each element takes the terms with x and with y one after the other. That with y goes first in whole vectors.
template <class R>
void update_triangle(updated_matrix<R> a, R alpha, strided<const R> x, strided<const R> y) {
  // The lambda hides the function of the same name, hence the qualified call.
  auto prepare = [=](int j, factors<R>& t) QBR_ALWAYS_INLINE { return level2::prepare(a, alpha, x, y, j, t); };
  // Single rows take x first, as update_few does in her2_share; swapping the nesting would round
  // differently.
  add_both<R, 1>(a, x, y, prepare, [=](auto t, auto v, auto aij) {
    if constexpr (lanes_of<decltype(aij)> == 1) return fma(t.of_y, v.y, fma(t.of_x, v.x, aij));
    else return fma(t.of_x, v.x, fma(t.of_y, v.y, aij));
  });
}

// The same for vectors with steps of 1: two columns at a time, unless one of them is left out. The term with y goes
// first in whole vectors of a pair, but not in a packed triangle.
template <bool Upper, bool Packed, class R>
QBR_INLINE void update_pairs(const updated_matrix<R>& a, R alpha, strided<const R> x, strided<const R> y) {
  constexpr int lanes = full_lanes<R>;
  constexpr lane_count<1> one;
  constexpr lane_count<4> four;
  for (int j = 0; j < a.columns; j += 2) {
    factors<R> t, u;
    // Both pointers are indexed by row. In a packed lower triangle the next column starts one row
    // lower, so its pointer lies one less than a column's length ahead: for 4 columns and j = 0,
    // next is column + 3, and next[1] is the element right behind column[3].
    R *column = a.column(j), *next = column + (!Packed ? a.lda : Upper ? j + 1 : a.columns - 1 - j);
    int i = a.from(j), end = a.to(j);
    // Rows of both columns, or of the first one
    auto add_rows = [&](auto lanes, int i, bool both, bool y_first) QBR_ALWAYS_INLINE {
      const auto xi = load<lanes>(x.first + i), yi = load<lanes>(y.first + i);
      auto add = [=](const factors<R>& t, R* a) QBR_ALWAYS_INLINE {
        const auto t_x = broadcast<lanes>(t.of_x), t_y = broadcast<lanes>(t.of_y), old = load<lanes>(a);
        // The inner fma is the one that is added first.
        store(a, y_first ? fma(t_x, xi, fma(t_y, yi, old)) : fma(t_y, yi, fma(t_x, xi, old)));
      };
      add(t, column + i);
      if (both) add(u, next + i);
    };
    const bool alone = j + 1 == a.columns, updated = prepare(a, alpha, x, y, j, t);
    // The test of `alone` guards the call: with an odd number of columns there is no column j + 1
    // to prepare at the end.
    if (!alone && prepare(a, alpha, x, y, j + 1, u)) {
      if (updated) {
        // Row j belongs to the first column only; from row j + 1 on the two columns of a lower
        // triangle share their rows.
        if (!Upper) add_rows(one, i++, false, false);
        for (; end - i >= lanes; i += lanes) add_rows(lane_count<lanes>{}, i, true, !Packed);
        // Applies where a full vector has eight lanes. Of 15 shared rows, eight go in a full
        // vector, four here and three singly; these last seven take x first even in a full matrix.
        if (lanes > 4 && end - i >= 4) add_rows(four, i, true, false), i += 4;
        for (; i < end; ++i) add_rows(one, i, true, false);
        if (!Upper) continue;
        // An upper column is one row longer than the one before it. That row, the diagonal of the
        // second column, is left to the loops at the end.
        end = i + 1;
      } else {
        // The first column is left out, so the second one goes alone over its own range of rows.
        i = a.from(j + 1), end = a.to(j + 1);
      }
      t = u, column = next;
    } else if (!updated) {
      // Reached if neither column is updated. If just the first one is, its factors and rows are
      // already set for the loops at the end.
      continue;
    } else if (!Upper && !Packed && alone) {
      // This diagonal element takes both products at once, unless that of x and y leaves the range of numbers.
      const R xi = x.first[i], yi = y.first[i], once = xi * yi;
      // Both are tested, as the doubling can overflow by itself: in single precision 2^100 * 2^27
      // is still normal, but twice that is infinite.
      if (std::isnormal(once) && std::isnormal(2 * once)) [[likely]] {
        column[i] = fma(2 * once, alpha, column[i]);
      } else {
        // A tiny product lacks a digit: not it is doubled, but the factor that stays in range.
        const R twice = std::abs(xi) < 1 ? 2 * xi * yi : 2 * yi * xi;
        const bool fits = std::isnormal(twice) || is_zero(xi) || is_zero(yi);
        // In that example `twice` is infinite as well, so the product is added in two steps. With
        // alpha = 2^-10, of_x is 2^17 and each step adds 2^117. For real numbers x's term equals
        // y's on the diagonal, so of_x serves for both.
        column[i] = fits ? fma(twice, alpha, column[i]) : fma(t.of_x, xi, fma(t.of_x, xi, column[i]));
      }
      // The diagonal is done; the loops below go on with the rows under it, if the share has more
      // of them.
      ++i;
    }
    // Single columns use four lanes, not full vectors, and take x first throughout.
    for (; end - i >= 4; i += 4) add_rows(four, i, false, false);
    for (; i < end; ++i) add_rows(one, i, false, false);
  }
}

// Each element takes both products at once, or one after the other if the vectors' elements lie side by side.
template <class R>
void update_triangle(updated_matrix<complex<R>> a, complex<R> alpha, strided<const complex<R>> x,
                     strided<const complex<R>> y) {
  using T = complex<R>;
  // The two groupings below round differently. In single precision, a real part of 1 that takes
  // two terms of 2^-24 one after the other stays 1, but it becomes 1 + 2^-23 if the terms are
  // added together first.
  auto prepare = [=](int j, factors<T>& t) QBR_ALWAYS_INLINE { return level2::prepare(a, alpha, x, y, j, t); };
  if (x.contiguous() && y.contiguous())
    add_both<T, 4>(a, x, y, prepare,
                   [](auto t, auto v, auto aij) { return aij + scaled(t.of_x, v.x) + scaled(t.of_y, v.y); });
  else
    add_both<T, 1>(a, x, y, prepare,
                   [](auto t, auto v, auto aij) { return aij + (scaled(t.of_x, v.x) + scaled(t.of_y, v.y)); });
}

template <class T>
void update_many(const updated_matrix<T>& a, T alpha, strided<const T> x, strided<const T> y) noexcept {
  // Both views are parameters by value, so pointing them to copies does not affect the caller. The
  // copies last until update_triangle has returned.
  const near_copy of_x(a.rows, x), of_y(a.rows, y);
  update_triangle(a, alpha, x, y);
}

}  // namespace

template <class T>
QBR_INLINE void her2_share(triangle u, int n, int more, T alpha, strided<const T> x, strided<const T> y, T* a,
                           int lda) {
  // An alpha of zero leaves the matrix as it is, including the imaginary parts of a complex
  // diagonal.
  if (is_zero(alpha)) return;
  if constexpr (!is_complex<T>)
    if (x.contiguous() && y.contiguous())
      return with_shape(u == triangle::upper, [=]<bool Upper>() QBR_ALWAYS_INLINE {
        const auto matrix = updated_matrix<T>::of(Upper ? triangle::upper : triangle::lower, a, lda, n, more);
        // An lda of 0 marks a packed triangle, for which update_pairs finds the next column by its
        // length.
        if (lda) update_pairs<Upper, false>(matrix, alpha, x, y);
        else update_pairs<Upper, true>(matrix, alpha, x, y);
      });
  // Real vectors come this far only if at least one has a step other than 1. The limit counts all
  // rows, those beside the triangle included.
  if (n + more > (is_complex<T> ? 8 : 20)) return update_many(updated_matrix<T>::of(u, a, lda, n, more), alpha, x, y);
  with_shape(u == triangle::upper, [=]<bool Upper>() QBR_ALWAYS_INLINE {
    const auto matrix = updated_matrix<T>::of(Upper ? triangle::upper : triangle::lower, a, lda, n, more);
    auto factors_of = [=](int j, factors<T>& t) QBR_ALWAYS_INLINE { return prepare(matrix, alpha, x, y, j, t); };
    // Takes just the formula for one element, so that the cases below differ in nothing but their
    // order of additions. They match the single rows of the two update_triangle functions, so
    // crossing the size limit does not change the order there.
    auto update = [=](auto add) QBR_ALWAYS_INLINE {
      update_few<factors<T>>(matrix, factors_of, [=](const factors<T>& t, int i, T aij) QBR_ALWAYS_INLINE {
        return add(aij, t, x[i], y[i]);
      });
    };
    if constexpr (!is_complex<T>)
      update([](T a, const factors<T>& t, T xi, T yi) { return fma(t.of_y, yi, fma(t.of_x, xi, a)); });
    else if (x.contiguous() && y.contiguous())
      update([](T a, const factors<T>& t, T xi, T yi) { return a + scaled(t.of_x, xi) + scaled(t.of_y, yi); });
    else update([](T a, const factors<T>& t, T xi, T yi) { return a + (scaled(t.of_x, xi) + scaled(t.of_y, yi)); });
  });
}
template <class T>
QBR_INLINE void her2(triangle u, int n, T alpha, std::type_identity_t<strided<const T>> x,
                     std::type_identity_t<strided<const T>> y, T* a, int lda) {
  // A whole triangle is a share without further rows.
  her2_share(u, n, 0, alpha, strided<const T>(x), strided<const T>(y), a, lda);
}

// Gives the instantiation and both exported forms of one type; the packed form has no lda of its
// own and passes 0.
#define EXPORT(full, packed, T)                                                                                       \
  template void her2(triangle, int, T, strided<const T>, strided<const T>, T*, int);                                  \
  QBR_EXPORT void qbr_blas_avx2_##full(const char* uplo, const int* n, const T* alpha, const T* x, const int* incx,   \
                                       const T* y, const int* incy, T* a, const int* lda) {                           \
    her2(triangle_of(uplo), *n, *alpha, strided(x, *n, *incx), strided(y, *n, *incy), a, *lda);                       \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_##packed(const char* uplo, const int* n, const T* alpha, const T* x, const int* incx, \
                                         const T* y, const int* incy, T* a) {                                         \
    her2(triangle_of(uplo), *n, *alpha, strided(x, *n, *incx), strided(y, *n, *incy), a, 0);                          \
  }
EXPORT(xssyr2, sspr2, float)
EXPORT(xdsyr2, dspr2, double)
EXPORT(cher2, chpr2, complex<float>)
EXPORT(zher2, zhpr2, complex<double>)

#define EXPORT_SHARE(p, R)                                                                                       \
  QBR_EXPORT void qbr_blas_avx2_x##p##syr2_in_thread(const char* uplo, const int* n, const R* alpha, const R* x, \
                                                     const int* incx, const R* y, const int* incy, R* a,         \
                                                     const int* lda, const int* more) {                          \
    int rows = *n + *more;                                                                                       \
    her2_share(triangle_of(uplo), *n, *more, *alpha, strided(x, rows, *incx), strided(y, rows, *incy), a, *lda); \
  }
QBR_FOR_EACH_REAL(EXPORT_SHARE)

}  // namespace qbr::level2
