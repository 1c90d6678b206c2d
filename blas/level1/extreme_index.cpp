#include <algorithm>
#include <limits>

#include "blas/level1/level1.h"
#include "frame/export.h"
#include "simd/unrolled.h"

namespace qbr {

namespace {

struct larger {
  template <class V>
  static QBR_INLINE auto compare(V a, V b) {
    return a > b;
  }
};
struct smaller {
  template <class V>
  static QBR_INLINE auto compare(V a, V b) {
    return a < b;
  }
};

// The lanes in which one of both is a NaN, in 32-byte vectors
template <class V>
QBR_INLINE mask_of<V> either_nan(V a, V b) {
  if constexpr (std::is_same_v<scalar_of<V>, float>)
    return (mask_of<V>)_mm256_cmp_ps((__m256)a, (__m256)b, _CMP_UNORD_Q);
  else return (mask_of<V>)_mm256_cmp_pd((__m256d)a, (__m256d)b, _CMP_UNORD_Q);
}

// The extreme of n sizes, or a NaN if there is one. A NaN also raises the processor's flag for invalid operations, as
// callers expect: > and < do that.
template <class Order, class T>
real_of<T> extreme_size(int n, const T* x) {
  using R = real_of<T>;
  using V = vec<R, full_lanes<R>>;
  constexpr int lanes = full_lanes<T>;
  R extreme = size_of(x[0]);
  bool has_nan = false;
  auto extreme_of = [](auto size, auto best) QBR_ALWAYS_INLINE { return Order::compare(size, best) ? size : best; };
  auto take = [=](auto& best, auto& nans, auto size) QBR_ALWAYS_INLINE {
    best = extreme_of(size, best);
    nans |= size != size;
  };
  if (n < lanes) {
    for (int i = 0; i < n; ++i) take(extreme, has_nan, size_of(x[i]));
  } else {
    V best = broadcast<full_lanes<R>>(extreme), second = best;
    mask_of<V> nans{};
    int i = 0;
    for (; n - i >= 2 * lanes; i += 2 * lanes) {
      const V size = size_of(load<lanes>(x + i)), next = size_of(load<lanes>(x + i + lanes));
      best = extreme_of(size, best);
      second = extreme_of(next, second);
      nans |= is_complex<T> ? either_nan(size, next) : (size != size) | (next != next);  // real ones gain nothing
    }
    take(best, nans, second);
    if (n - i > lanes) take(best, nans, size_of(load<lanes>(x + i)));
    if (i < n) take(best, nans, size_of(load<lanes>(x + n - lanes)));  // some of them again
    has_nan = lane_bits(nans);
    for (int l = 0; l < full_lanes<R>; ++l) take(extreme, has_nan, R(best[l]));
  }
  return has_nan ? std::numeric_limits<R>::quiet_NaN() : extreme;
}

// The first element of that size or with a NaN.
template <class T>
int first_of_size(real_of<T> size, int n, const T* x) {
  constexpr int lanes = full_lanes<T>;
  auto matches = [=](auto other) { return (other == size) | (other != other); };
  int i = 0;
  while (n - i >= lanes && !lane_bits(matches(size_of(load<lanes>(x + i))))) i += lanes;
  while (!matches(size_of(x[i]))) ++i;
  return i;
}

// One by one, for elements that are few or lie apart.
template <class Order, class T>
int extreme_index_singly(int n, strided<const T> x) {
  auto extreme = size_of(x[0]);
  int place = 0;
  for (int i = 0; i < n; ++i) {
    auto size = size_of(x[i]);
    if (Order::compare(size, extreme)) extreme = size, place = i;
    else if (size != size) return i + 1;
  }
  return place + 1;
}

// Looks for the extreme size piece by piece, and then for its place in the one piece that has it.
template <class Order, class T>
int extreme_index(int n, strided<const T> x) {
  if (n <= 0 || x.step <= 0) return 0;
  if (n == 1) return 1;
  if (n < 16 || !x.contiguous()) return extreme_index_singly<Order>(n, x);
  constexpr int most = 8192 / sizeof(T);
  auto count = [=](int from) { return std::min(n - from, most); };
  int place = 0;
  auto extreme = extreme_size<Order>(count(0), x.first);
  for (int from = most; from < n && extreme == extreme; from += most) {
    auto found = extreme_size<Order>(count(from), x.first + from);
    if (found != found || Order::compare(found, extreme)) extreme = found, place = from;
  }
  return place + first_of_size(extreme, count(place), x.first + place) + 1;
}

}  // namespace

template <class T>
int iamax(int n, strided<const T> x) {
  return extreme_index<larger>(n, x);
}
template <class T>
int iamin(int n, strided<const T> x) {
  return extreme_index<smaller>(n, x);
}

#define EXPORT(p, T)                                                                    \
  template int iamax(int, strided<const T>);                                            \
  template int iamin(int, strided<const T>);                                            \
  QBR_EXPORT int qbr_blas_avx2_xi##p##amax(const int* n, const T* x, const int* incx) { \
    return iamax(*n, strided(x, *incx));                                                \
  }                                                                                     \
  QBR_EXPORT int qbr_blas_avx2_xi##p##amin(const int* n, const T* x, const int* incx) { \
    return iamin(*n, strided(x, *incx));                                                \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

QBR_EXPORT float qbr_blas_avx2_scabs1(const complex<float>* x) {
  return size_of(*x);
}
QBR_EXPORT double qbr_blas_avx2_dcabs1(const complex<double>* x) {
  return size_of(*x);
}

}  // namespace qbr
