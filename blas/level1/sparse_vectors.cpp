/*
 * Combines the packed elements of x with those elements of y that a list of places selects. Loops
 * that write to y go through the list in order, one element at a time, because a place may come up
 * again. The dot products only read y, so they gather several elements at once and differ by type
 * in how they group the additions. The macros at the end instantiate the templates and export
 * them.
 */
#include "blas/level1/sparse_vectors.h"

#include "frame/export.h"
#include "simd/sums.h"

namespace qbr {

template <class T>
void axpyi(int n, T alpha, const T* x, const int* places, T* y) {
  // With a zero alpha, y is left alone even where x holds NaN or infinity.
  if (is_zero(alpha)) return;
  for (int i = 0; i < n; ++i) {
    // For places {2, 2}, x = {1, 10}, alpha = 1 and y[1] = 5, the steps store 6 and then 16.
    // Reading both elements before storing would lose one of the terms.
    T& yi = y[places[i] - 1];
    yi = add_scaled(alpha, x[i], yi);
  }
}

template <class T>
T dotui(int n, const T* x, const int* places, const T* y) {
  if constexpr (!is_complex<T>) {
    constexpr sum_shape shape = std::is_same_v<T, float> ? sum_shape{8, 2, 16} : sum_shape{2, 4, 8};
    // With y - 1 as the base, the one-based places serve as indices unchanged.
    return staged_sum<shape>(T(0), n, [=](auto lanes, int i) {
      return factors{gather<lanes>(y - 1, places + i), load<lanes>(x + i)};
    });
  } else if constexpr (std::is_same_v<real_of<T>, float>) {
    return lane_sum<4, 8>(T{}, n, [=](auto lanes, int i) {
      auto xi = load<lanes>(x + i), yi = gather<lanes>(y - 1, places + i);
      return lanes > 1 ? product(xi, yi) : product(yi, xi);
    });
  } else {
    auto term = [=](auto lanes, int i) { return product(gather<lanes>(y - 1, places + i), load<lanes>(x + i)); };
    // In each round, terms i and i + 1 go to first, i + 2 and i + 3 to second. With n = 7, one
    // round takes terms 0 to 3 and the last loop adds 4, 5 and 6 singly.
    vec<T, 2> first{}, second{};
    int i = 0;
    for (; n - i >= 4; i += 4) {
      first = first + term(lane_count<2>{}, i);
      second = second + term(lane_count<2>{}, i + 2);
    }
    T sums[4];
    store(sums, first), store(sums + 2, second);
    // The order of these additions is part of the result, as another grouping could round
    // differently. For n < 4 all four are still zero.
    T sum = sums[0] + sums[1] + sums[2] + sums[3];
    for (; i < n; ++i) sum = sum + term(lane_count<1>{}, i);
    return sum;
  }
}

// The conjugate is taken of x, not of y: a single term with x = i and y = i gives 1, where dotui
// gives -1.
template <class T>
T dotci(int n, const T* x, const int* places, const T* y) {
  return lane_sum<full_lanes<T>, 8>(
      T{}, n, [=](auto lanes, int i) { return product(gather<lanes>(y - 1, places + i), conj(load<lanes>(x + i))); });
}

template <class T>
void gthr(int n, const T* y, T* x, const int* places) {
#pragma GCC unroll 4
  for (int i = 0; i < n; ++i) x[i] = y[places[i] - 1];
}
// Reading and clearing belong to the same step, so a repeated place yields its value once and 0
// afterwards: places {3, 3} with y[2] = 7 give x = {7, 0}.
template <class T>
void gthrz(int n, T* y, T* x, const int* places) {
  // Both parts of a complex element move at once.
  using R = std::conditional_t<sizeof(T) == 4, float, double>;
  // A complex<float> moves as one double and a complex<double> as two; float and double move as
  // themselves.
  constexpr int lanes = sizeof(T) / sizeof(R);
#pragma GCC unroll 4
  for (int i = 0; i < n; ++i) {
    R* yi = (R*)(y + places[i] - 1);
    store((R*)(x + i), load<lanes>(yi));
    store(yi, vec<R, lanes>{});
  }
}
template <class T>
void sctr(int n, const T* x, const int* places, T* y) {
#pragma GCC unroll 4
  // Where a place repeats, the last x[i] meant for it remains.
  for (int i = 0; i < n; ++i) y[places[i] - 1] = x[i];
}

template <class R>
void roti(int n, R* x, const int* places, R* y, R c, R s) {
  if (c == 1 && s == 0) return;
  for (int i = 0; i < n; ++i) {
    // xi is a copy because x[i] is overwritten before the second formula needs its old value. yi
    // is a reference, still old while x[i] is computed.
    R xi = x[i], &yi = y[places[i] - 1];
    x[i] = fma(c, xi, s * yi);
    yi = fma(-s, xi, c * yi);
  }
}

// dotui is instantiated here for each element type but exported further down, where real sums are
// returned and complex ones stored through result.
#define EXPORT(p, T)                                                                                            \
  QBR_EXPORT void qbr_blas_avx2_##p##axpyi(const int* n, const T* alpha, const T* x, const int* places, T* y) { \
    axpyi(*n, *alpha, x, places, y);                                                                            \
  }                                                                                                             \
  QBR_EXPORT void qbr_blas_avx2_##p##gthr(const int* n, const T* y, T* x, const int* places) {                  \
    gthr(*n, y, x, places);                                                                                     \
  }                                                                                                             \
  QBR_EXPORT void qbr_blas_avx2_##p##gthrz(const int* n, T* y, T* x, const int* places) {                       \
    gthrz(*n, y, x, places);                                                                                    \
  }                                                                                                             \
  QBR_EXPORT void qbr_blas_avx2_##p##sctr(const int* n, const T* x, const int* places, T* y) {                  \
    sctr(*n, x, places, y);                                                                                     \
  }                                                                                                             \
  template void axpyi(int, T, const T*, const int*, T*);                                                        \
  template T dotui(int, const T*, const int*, const T*);                                                        \
  template void gthr(int, const T*, T*, const int*);                                                            \
  template void gthrz(int, T*, T*, const int*);                                                                 \
  template void sctr(int, const T*, const int*, T*);
QBR_FOR_EACH_ELEMENT(EXPORT)

#define EXPORT_REAL(p, R)                                                                                        \
  QBR_EXPORT R qbr_blas_avx2_##p##doti(const int* n, const R* x, const int* places, const R* y) {                \
    return dotui(*n, x, places, y);                                                                              \
  }                                                                                                              \
  QBR_EXPORT void qbr_blas_avx2_##p##roti(const int* n, R* x, const int* places, R* y, const R* c, const R* s) { \
    roti(*n, x, places, y, *c, *s);                                                                              \
  }                                                                                                              \
  template void roti(int, R*, const int*, R*, R, R);
QBR_FOR_EACH_REAL(EXPORT_REAL)

#define EXPORT_COMPLEX(p, C)                                                                                     \
  QBR_EXPORT void qbr_blas_avx2_##p##dotui(C* result, const int* n, const C* x, const int* places, const C* y) { \
    *result = dotui(*n, x, places, y);                                                                           \
  }                                                                                                              \
  QBR_EXPORT void qbr_blas_avx2_##p##dotci(C* result, const int* n, const C* x, const int* places, const C* y) { \
    *result = dotci(*n, x, places, y);                                                                           \
  }                                                                                                              \
  template C dotci(int, const C*, const int*, const C*);
QBR_FOR_EACH_COMPLEX(EXPORT_COMPLEX)

}  // namespace qbr
