/*
 * Updates strided vectors in place: adding multiples, scaling, copying and swapping. Each function
 * returns at once for n <= 0 and otherwise, as a rule, hands a lambda to update_each or
 * update_both, which apply it to the elements. Contiguous copies and real sums into a single
 * element take paths of their own. The macros export the functions with arguments passed by
 * pointer.
 */
#include <cstring>

#include "blas/elementwise.h"
#include "blas/level1/level1.h"
#include "frame/export.h"
#include "simd/sums.h"

namespace qbr {

// T is deduced from alpha and y alone, so x may be anything that converts to strided<const T>.
template <class T>
QBR_INLINE void axpy(int n, T alpha, std::type_identity_t<strided<const T>> x, strided<T> y) {
  if (n <= 0 || is_zero(alpha)) return;
  if constexpr (!is_complex<T>) {
    if (y.step == 0) {  // one element takes the whole sum
      // The terms are added to the old value of that element, which is stored once at the end. For
      // alpha = 2, x = {1, 2, 3} and an old value of 10, it becomes 22.
      constexpr sum_shape shape = std::is_same_v<T, float>
                                      ? sum_shape{8, 2, 16}
                                      : sum_shape{.lanes = 4, .accumulators = 4, .block = 16, .whole_vectors = true};
      *y.first = staged_sum<shape>(*y.first, n, [=](auto lanes, int i) {
        return factors{broadcast<lanes>(alpha), load<lanes>(x, i)};
      });
      return;
    }
  }
  update_each(n, x, y, [=](auto xi, auto yi) { return multiply_add(alpha, xi, yi); });
}

template <class T>
QBR_INLINE void axpby(int n, T alpha, std::type_identity_t<strided<const T>> x, T beta, strided<T> y) {
  // A zero alpha alone is no reason to return: y must still be multiplied by beta, or cleared.
  if (n <= 0 || (is_zero(alpha) && is_one(beta))) return;
  auto times_alpha = [=](auto xi) { return product(xi, broadcast<lanes_of<decltype(xi)>>(alpha)); };
  if (!is_zero(beta)) {
    // Which product is rounded first depends on the type: complex elements start from alpha*x,
    // real ones from beta*y. For alpha = 2, beta = 3, x = 1 and y = 4, both ways lead to 14.
    update_each(n, x, y, [=](auto xi, auto yi) {
      if constexpr (is_complex<T>) return multiply_add(beta, yi, times_alpha(xi));
      else return fma(alpha, xi, beta * yi);
    });
  } else if (x.contiguous() && y.contiguous()) {
    // With a zero beta, here and in the branch below, the old y is ignored rather than multiplied,
    // so a NaN in it does not survive.
    update_each(n, x, y, [=](auto xi, auto) { return scaled(alpha, xi); });
  } else {  // the other form of the product
    update_each(n, x, y, [=](auto xi, auto) { return times_alpha(xi); });
  }
}

// No alpha is treated specially: even 0 and 1 go through the multiplication.
template <class T>
QBR_INLINE void scal(int n, std::type_identity_t<T> alpha, strided<T> x) {
  if (n <= 0) [[unlikely]]
    return;
  x = x.upwards(n);
  // The last of an odd number of strided elements always splits the element.
  bool apart = is_complex<T> && !x.contiguous() && n % 2;
  // Of five strided complex elements, update_each gets four and x[4] is multiplied by itself
  // below. With n = 1 it gets none.
  update_each(n - apart, x, [=](auto xi) { return scaled(alpha, xi); });
  if constexpr (is_complex<T>)
    if (apart) x[n - 1] = product(x[n - 1], alpha);
}

// A real alpha multiplies the two parts separately, without the cross products of a complex one: 2
// times (1, -3) is (2, -6).
template <class R>
QBR_INLINE void scal(int n, std::type_identity_t<R> alpha, strided<complex<R>> x) {
  if (n <= 0) [[unlikely]]
    return;
  update_each(n, x.upwards(n), [=](auto xi) { return alpha * xi; });
}

template <class T>
QBR_INLINE void copy(int n, std::type_identity_t<strided<const T>> x, strided<T> y) {
  if (n <= 0) [[unlikely]]
    return;
  // memmove also copes with overlapping vectors. The test above matters here, since a negative n
  // would turn into a huge size.
  if (x.contiguous() && y.contiguous()) std::memmove(y.first, x.first, n * sizeof(T));
  else update_each(n, x, y, [](auto xi, auto) { return xi; });
}

template <class T>
QBR_INLINE void swap(int n, strided<T> x, strided<T> y) {
  if (n <= 0) [[unlikely]]
    return;
  // The lambda holds both old elements and returns them in reverse order, so no buffer is needed.
  update_both(n, x, y, [](auto xi, auto yi) { return std::pair{yi, xi}; });
}

// strided<complex<R>> fits both scal templates, so the explicit argument chooses between them:
// scal<T> takes alpha as a T, while scal<R> further down takes a real alpha for a complex vector.
#define EXPORT(p, T)                                                                                                  \
  template void axpy(int, T, strided<const T>, strided<T>);                                                           \
  template void axpby(int, T, strided<const T>, T, strided<T>);                                                       \
  template void scal<T>(int, T, strided<T>);                                                                          \
  template void copy(int, strided<const T>, strided<T>);                                                              \
  template void swap(int, strided<T>, strided<T>);                                                                    \
  QBR_EXPORT void qbr_blas_avx2_x##p##axpy(const int* n, const T* alpha, const T* x, const int* incx, T* y,           \
                                           const int* incy) {                                                         \
    axpy(*n, *alpha, strided(x, *n, *incx), strided(y, *n, *incy));                                                   \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_x##p##axpby(const int* n, const T* alpha, const T* x, const int* incx, const T* beta, \
                                            T* y, const int* incy) {                                                  \
    axpby(*n, *alpha, strided(x, *n, *incx), *beta, strided(y, *n, *incy));                                           \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_x##p##scal(const int* n, const T* alpha, T* x, const int* incx) {                     \
    scal<T>(*n, *alpha, strided(x, *n, *incx));                                                                       \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_x##p##copy(const int* n, const T* x, const int* incx, T* y, const int* incy) {        \
    copy(*n, strided(x, *n, *incx), strided(y, *n, *incy));                                                           \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_x##p##swap(const int* n, T* x, const int* incx, T* y, const int* incy) {              \
    swap(*n, strided(x, *n, *incx), strided(y, *n, *incy));                                                           \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

#define EXPORT_REAL_SCAL(name, R)                                                                       \
  template void scal<R>(int, R, strided<complex<R>>);                                                   \
  QBR_EXPORT void qbr_blas_avx2_x##name(const int* n, const R* alpha, complex<R>* x, const int* incx) { \
    scal<R>(*n, *alpha, strided(x, *n, *incx));                                                         \
  }
EXPORT_REAL_SCAL(csscal, float)
EXPORT_REAL_SCAL(zdscal, double)

}  // namespace qbr
