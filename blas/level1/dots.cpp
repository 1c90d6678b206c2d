/*
 * Forms sums of products of two vectors, with real, complex or widened elements. Complex vectors
 * go through dot_parts, which gathers partial sums that finished then combines, with or without
 * conjugation. Real ones pass pairs of factors to staged_sum, and dsdot and sdsdot widen floats so
 * as to add in double. Steps of 1 mostly have a path of their own, whose order of addition can
 * differ from the general one.
 */
#include "blas/level1/level1.h"
#include "blas/level1/part_sums.h"
#include "frame/export.h"

namespace qbr {

namespace {

template <class R>
QBR_INLINE part_sums<complex<R>> dot_parts(int n, strided<const complex<R>> x, strided<const complex<R>> y) {
  // If both vectors run backwards, the same elements meet when both run forwards. Steps of -1 and
  // -1 can thus use the contiguous path; with only one reversed, the pairs would change.
  if (x.step < 0 && y.step < 0) x = x.upwards(n), y = y.upwards(n);
  using T = complex<R>;
  // Up to three terms come together alike in both.
  if (x.contiguous() && y.contiguous() && n > 3)
    return halving_sum<2, part_sums<vec<T, full_lanes<T>>>>(n, [=](auto sums, int i) {
      // The width is taken from the type of the sums passed in, so one lambda serves whatever
      // widths halving_sum asks for.
      constexpr int lanes = lanes_of<decltype(sums)>;
      return add_products(sums, load<lanes>(x.first + i), load<lanes>(y.first + i));
    });
  return halving_sum<1, part_sums<vec<T, 2>>>(n, [=](auto sums, int i) {
    constexpr int lanes = lanes_of<decltype(sums)>;
    return add_products(sums, load<lanes>(x, i), load<lanes>(y, i));
  });
}

}  // namespace

template <class T>
QBR_INLINE T dotu(int n, strided<const T> x, std::type_identity_t<strided<const T>> y) {
  if constexpr (is_complex<T>) {
    // Conjugating x changes only how the partial sums are combined, so dotu and dotc share the
    // loop and differ in this flag.
    return finished<false>(dot_parts(n, x, y));
  } else {
    constexpr bool single = std::is_same_v<T, float>;
    // The shape fixes how the additions are grouped, so changing one changes the last bits of
    // results.
    constexpr sum_shape side_by_side = single ? sum_shape{8, 4, 32, true} : sum_shape{4, 4, 16, true};
    constexpr sum_shape apart = single ? sum_shape{4, 2, 8} : sum_shape{2, 4, 8};
    if (x.contiguous() && y.contiguous())
      return staged_sum<side_by_side>(T(0), n, [=](auto lanes, int i) {
        return factors{load<lanes>(x.first + i), load<lanes>(y.first + i)};
      });
    return staged_sum<apart>(T(0), n, [=](auto lanes, int i) { return factors{load<lanes>(x, i), load<lanes>(y, i)}; });
  }
}

template <class T>
QBR_INLINE T dotc(int n, strided<const T> x, std::type_identity_t<strided<const T>> y) {
  // A real number is its own conjugate, so both products are the same there.
  if constexpr (is_complex<T>) return finished<true>(dot_parts(n, x, y));
  else return dotu(n, x, y);
}

// Products of floats are exact in double.
double dsdot(int n, strided<const float> x, strided<const float> y) {
  if (x.step < 0 && y.step < 0) x = x.upwards(n), y = y.upwards(n);
  if (x.contiguous() && y.contiguous())
    return halving_sum<2, vec<double, 4>>(n, [=](auto sum, int i) {
      constexpr int lanes = lanes_of<decltype(sum)>;
      // Two significands of 24 bits give a product of at most 48, and double holds 53. Fusing
      // therefore saves no rounding, and each step gives the same as a separate multiplication and
      // addition.
      return fma(load_widened<lanes>(x.first + i), load_widened<lanes>(y.first + i), sum);
    });
  // The cast must come before the multiplication, or the product would be rounded to float first.
  return halving_sum<2, double>(n, [=](double sum, int i) { return sum + double(x[i]) * y[i]; });
}

// The start value joins the sum in double, and only the total is rounded to float. Starting from
// 16777216 with two products of 1 gives 16777218, whereas adding them singly in float would stay
// at 16777216.
float sdsdot(int n, float start, strided<const float> x, strided<const float> y) {
  return float(staged_sum<sum_shape{4, 2, 8}>(double(start), n, [=](auto lanes, int i) {
    return factors{load_widened<lanes>(&x[i], x.step), load_widened<lanes>(&y[i], y.step)};
  }));
}

#define INSTANTIATE(p, T)                                   \
  template T dotu(int, strided<const T>, strided<const T>); \
  template T dotc(int, strided<const T>, strided<const T>);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

#define EXPORT_REAL(p, R)                                                                                        \
  QBR_EXPORT R qbr_blas_avx2_x##p##dot(const int* n, const R* x, const int* incx, const R* y, const int* incy) { \
    return dotu(*n, strided(x, *n, *incx), strided(y, *n, *incy));                                               \
  }
QBR_FOR_EACH_REAL(EXPORT_REAL)

QBR_EXPORT double qbr_blas_avx2_xdsdot(const int* n, const float* x, const int* incx, const float* y, const int* incy) {
  return dsdot(*n, strided(x, *n, *incx), strided(y, *n, *incy));
}
QBR_EXPORT float qbr_blas_avx2_xsdsdot(const int* n, const float* start, const float* x, const int* incx,
                                       const float* y, const int* incy) {
  return sdsdot(*n, *start, strided(x, *n, *incx), strided(y, *n, *incy));
}

// Complex results are returned through a pointer that comes before the other arguments.
#define EXPORT_COMPLEX(p, C)                                                                                 \
  QBR_EXPORT void qbr_blas_avx2_x##p##dotu(C* result, const int* n, const C* x, const int* incx, const C* y, \
                                           const int* incy) {                                                \
    *result = dotu(*n, strided(x, *n, *incx), strided(y, *n, *incy));                                        \
  }                                                                                                          \
  QBR_EXPORT void qbr_blas_avx2_x##p##dotc(C* result, const int* n, const C* x, const int* incx, const C* y, \
                                           const int* incy) {                                                \
    *result = dotc(*n, strided(x, *n, *incx), strided(y, *n, *incy));                                        \
  }
QBR_FOR_EACH_COMPLEX(EXPORT_COMPLEX)

}  // namespace qbr
