/*
 * Adds to a matrix the products of one vector with another, or of a vector with itself in a
 * triangle, by adding multiples of x to its columns. The exported functions wrap pointers and
 * steps; her_share and ger then choose by size. Few rows go element by element through
 * add_multiples_to_few, more rows through near_copy and add_multiples. Both ways ask a prepare
 * function for a column's factor and whether the column is updated. For a complex triangle prepare
 * also writes the diagonal, so it has to run once per column. An lda of 0 means packed storage.
 */
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "blas/level2/rank_updates.h"
#include "blas/level2/stored_matrix.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

// Double complex columns are updated as by axpy where x has a step of 1. A zero factor ends that.
template <class T>
constexpr bool by_axpy = std::is_same_v<T, complex<double>>;

// A += x * factors; `prepare(j, factor)` tells whether column j is updated.
template <class T, class Prepare>
QBR_INLINE void add_multiples(const updated_matrix<T>& a, strided<const T> x, const Prepare& prepare) {
  if (x.contiguous()) {
    auto row = [=](auto lanes, int i) { return load<lanes>(x.first + i); };
    // prepare has to come first in this condition: it sets t, and in a complex triangle it updates
    // the diagonal even if the column is then left out.
    auto prepare_axpy = [=](int j, T& t) { return prepare(j, t) && !(by_axpy<T> && is_zero(t)); };
    auto update = [](T t, auto xi, auto aij) {
      if constexpr (is_complex<T> && !by_axpy<T>) return aij + scaled(t, xi);
      else return multiply_add(t, xi, aij);
    };
    // The factor and row functions are the same for both widths; one_by_one(a) decides whether
    // columns go singly or in fours.
    if (one_by_one(a)) update_columns<1, T>(a, prepare_axpy, row, update);
    else update_columns<4, T>(a, prepare_axpy, row, update);
  } else {
    // With a step, columns go singly and the bare prepare decides, so a double complex column
    // whose factor came out as zero is still updated here.
    auto row = [=](auto lanes, int i) { return load<lanes>(x, i); };
    update_columns<1, T>(a, prepare, row, [](T t, auto xi, auto aij) { return add_scaled(t, xi, aij); });
  }
}
template <class T, class Prepare>
QBR_INLINE void add_multiples_to_few(const updated_matrix<T>& a, strided<const T> x, const Prepare& prepare) {
  if constexpr (by_axpy<T>)
    if (x.contiguous())
      return update_few<T>(a, prepare, [=](T t, int i, T aij) QBR_ALWAYS_INLINE { return multiply_add(t, x[i], aij); });
  update_few<T>(a, prepare, [=](T t, int i, T aij) QBR_ALWAYS_INLINE { return add_scaled(t, x[i], aij); });
}

// The factor of a triangle's column j. The diagonal of a complex one is updated at once.
template <class T>
QBR_INLINE bool prepare(const updated_matrix<T>& a, real_of<T> alpha, strided<const T> x, bool skip_zeros, int j,
                        T& t) {
  // x is indexed by rows, so the factor comes from the row of the diagonal, not from the column
  // number j.
  const int d = a.diagonal(j);
  const T xj = x[d];
  t = alpha * conj(xj);
  const bool skipped = skip_zeros && is_zero(xj);
  if constexpr (is_complex<T>) {
    T& diagonal = a.column(j)[d];
    // The product is alpha * |xj|^2. With xj = 1+2i and alpha = 3, t is 3-6i and the product
    // 15+0i. The imaginary part is set to 0 even in a skipped column. The rows updated later must
    // leave out the diagonal, or it would be added twice.
    diagonal = {skipped ? diagonal.re : diagonal.re + product(xj, t).re, 0};
  }
  return !skipped;
}
// That of a general matrix with n columns
template <bool Conjugated, class T>
QBR_INLINE bool prepare(int n, T alpha, strided<const T> x, strided<const T> y, int j, T& t) {
  const T yj = Conjugated ? conj(y[j]) : y[j];
  // The factor is set even if the column is then left out. In single complex without conjugation,
  // with both steps 1 and n = 7, a zero y[0] leaves out column 0, but a zero y[4] does not leave
  // out column 4, as fewer than four columns remain there.
  t = scaled(alpha, yj);
  // Single precision without conjugation leaves out a zero column only as the first of four.
  if constexpr (std::is_same_v<T, complex<float>> && !Conjugated)
    return !is_zero(yj) || !x.contiguous() || !y.contiguous() || j % 4 || n - j < 4;
  // A real factor may vanish though yj is not zero: in single precision, alpha = 1e-30 and yj =
  // 1e-30 give 0. Such a column is left out too, while a complex one is judged here by yj alone.
  return !is_zero(yj) && (is_complex<T> || !is_zero(t));
}

template <class T>
void update_triangle(triangle u, int n, int more, real_of<T> alpha, strided<const T> x, T* a, int lda,
                     bool skip_zeros) {
  // This may replace x by a view of the copy, so it has to stand before the lambda below, which
  // captures x by value. The copy has a step of 2, so add_multiples still takes its way for
  // vectors with a step.
  const near_copy of_x(n + more, x);
  const auto matrix = updated_matrix<T>::of(u, a, lda, n, more);
  add_multiples(matrix, x, [=](int j, T& t) { return prepare(matrix, alpha, x, skip_zeros, j, t); });
}
template <bool Conjugated, class T>
void update_general(int m, int n, T alpha, strided<const T> x, strided<const T> y, T* a, int lda) {
  // Checked before the copy is made, which would serve no column. ger has already made sure that m
  // is positive.
  if (n <= 0) return;
  // x is walked again for the columns that are updated, whereas y gives one element per column and
  // is not worth a copy.
  const near_copy of_x(m, x);
  add_multiples<T>({updated_matrix<T>::general, a, lda, m, n}, x,
                   [=](int j, T& t) { return prepare<Conjugated>(n, alpha, x, y, j, t); });
}

}  // namespace

// A column that is left out for its zero factor does not see the infinities and NaNs of x.
template <class T>
QBR_INLINE void her_share(triangle u, int n, int more, real_of<T> alpha, strided<const T> x, T* a, int lda,
                          bool skip_zeros) {
  // Nothing is touched then, not even the imaginary parts of a complex diagonal.
  if (alpha == 0) return;
  // Real vectors pay earlier in a lower triangle, if the elements of x lie side by side.
  const int few = is_complex<T> ? 7 : u == triangle::lower && x.contiguous() ? 11 : 16;
  // The limit counts all rows of the share, with the `more` ones beside the triangle. For 12 rows
  // of a real matrix and an x with a step of 1, a lower triangle goes to update_triangle and an
  // upper one stays here.
  if (n + more > few) return update_triangle(u, n, more, alpha, x, a, lda, skip_zeros);
  // Upper is a constant inside the lambda, so the inlined loops can be built for one triangle at a
  // time.
  with_shape(u == triangle::upper, [=]<bool Upper>() QBR_ALWAYS_INLINE {
    const auto matrix = updated_matrix<T>::of(Upper ? triangle::upper : triangle::lower, a, lda, n, more);
    add_multiples_to_few(matrix, x,
                         [=](int j, T& t) QBR_ALWAYS_INLINE { return prepare(matrix, alpha, x, skip_zeros, j, t); });
  });
}

// T is deduced from a alone; the type_identity_t lets callers pass a strided<T> that converts to
// strided<const T>.
template <class T>
QBR_INLINE void her(triangle u, int n, real_of<T> alpha, std::type_identity_t<strided<const T>> x, T* a, int lda) {
  her_share(u, n, 0, alpha, strided<const T>(x), a, lda, true);
}

template <bool Conjugated, class T>
QBR_INLINE void ger(int m, int n, T alpha, strided<const T> x, strided<const T> y, T* a, int lda) {
  if (m <= 0 || is_zero(alpha)) return;
  // The length of a column decides, not the number of columns: a matrix with 3 rows and 1000
  // columns goes element by element.
  if (m > (is_complex<T> ? 3 : 6)) return update_general<Conjugated>(m, n, alpha, x, y, a, lda);
  add_multiples_to_few<T>({updated_matrix<T>::general, a, lda, m, n}, x,
                          [=](int j, T& t) QBR_ALWAYS_INLINE { return prepare<Conjugated>(n, alpha, x, y, j, t); });
}
template <class T>
QBR_INLINE void geru(int m, int n, T alpha, std::type_identity_t<strided<const T>> x,
                     std::type_identity_t<strided<const T>> y, T* a, int lda) {
  ger<false>(m, n, alpha, x, y, a, lda);
}
template <class T>
QBR_INLINE void gerc(int m, int n, T alpha, std::type_identity_t<strided<const T>> x,
                     std::type_identity_t<strided<const T>> y, T* a, int lda) {
  // For real types this is the same as geru, as there is nothing to conjugate.
  ger<is_complex<T>>(m, n, alpha, x, y, a, lda);
}

// The templates are defined in this source file, so they are instantiated explicitly for callers
// elsewhere to link to.
#define INSTANTIATE(p, T)                                                       \
  template void her(triangle, int, real_of<T>, strided<const T>, T*, int);      \
  template void geru(int, int, T, strided<const T>, strided<const T>, T*, int); \
  template void gerc(int, int, T, strided<const T>, strided<const T>, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

#define EXPORT_GENERAL(name, form, T)                                                                            \
  QBR_EXPORT void qbr_blas_avx2_x##name(const int* m, const int* n, const T* alpha, const T* x, const int* incx, \
                                        const T* y, const int* incy, T* a, const int* lda) {                     \
    form(*m, *n, *alpha, strided(x, *m, *incx), strided(y, *n, *incy), a, *lda);                                 \
  }
EXPORT_GENERAL(sger, geru, float)
EXPORT_GENERAL(dger, geru, double)
EXPORT_GENERAL(cgeru, geru, complex<float>)
EXPORT_GENERAL(cgerc, gerc, complex<float>)
EXPORT_GENERAL(zgeru, geru, complex<double>)
EXPORT_GENERAL(zgerc, gerc, complex<double>)

#define EXPORT_TRIANGLE(full, packed, T)                                                                      \
  QBR_EXPORT void qbr_blas_avx2_##full(const char* uplo, const int* n, const real_of<T>* alpha, const T* x,   \
                                       const int* incx, T* a, const int* lda) {                               \
    her(triangle_of(uplo), *n, *alpha, strided(x, *n, *incx), a, *lda);                                       \
  }                                                                                                           \
  QBR_EXPORT void qbr_blas_avx2_##packed(const char* uplo, const int* n, const real_of<T>* alpha, const T* x, \
                                         const int* incx, T* a) {                                             \
    her(triangle_of(uplo), *n, *alpha, strided(x, *n, *incx), a, 0);                                          \
  }
EXPORT_TRIANGLE(xssyr, sspr, float)
EXPORT_TRIANGLE(xdsyr, dspr, double)
EXPORT_TRIANGLE(cher, chpr, complex<float>)
EXPORT_TRIANGLE(zher, zhpr, complex<double>)

// The upper columns of a share are never skipped.
#define EXPORT_SHARE(p, R)                                                                                      \
  QBR_EXPORT void qbr_blas_avx2_x##p##syr_in_thread(const char* uplo, const int* n, const R* alpha, const R* x, \
                                                    const int* incx, R* a, const int* lda, const int* more) {   \
    triangle u = triangle_of(uplo);                                                                             \
    her_share(u, *n, *more, *alpha, strided(x, *n + *more, *incx), a, *lda, u == triangle::lower);              \
  }
QBR_FOR_EACH_REAL(EXPORT_SHARE)

}  // namespace qbr::level2
