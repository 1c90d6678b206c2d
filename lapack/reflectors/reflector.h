// Householder reflectors H = I - tau * v * v^H, where v begins with a 1.
#pragma once

#include "blas/elementwise.h"
#include "lapack/machine.h"
#include "lapack/norms/scaled_norm.h"
#include "simd/sums.h"

namespace qbr::lapack {

// Those of floats round every product before they add it.
template <class T>
constexpr bool reflectors_fuse = !std::is_same_v<T, float>;

namespace detail {
// The length of a vector that begins with alpha and goes on with a part of that length, with the sign that alpha has
// not.
template <class T>
QBR_INLINE real_of<T> opposite_length(T alpha, real_of<T> rest) {
  using R = real_of<T>;
  if constexpr (is_complex<T>) {
    auto larger = [](R a, R b) { return a > b ? a : b; };
    const R re = magnitude(alpha.re), im = magnitude(alpha.im), longest = larger(rest, larger(re, im));
    const R a = im / longest, b = re / longest, c = rest / longest;
    const R length = longest * root(fma(c, c, fma(b, b, a * a)));
    return alpha.re >= 0 ? -length : length;
  } else {
    const R length = hypotenuse<reflectors_fuse<T>>(alpha, rest);
    return alpha >= 0 ? -length : length;
  }
}

template <class T>
QBR_INLINE bool is_real(T x) {
  if constexpr (is_complex<T>) return x.im == 0;
  else return true;
}

// For a divisor whose real part is not smaller than the imaginary one.
template <class T>
QBR_INLINE T reciprocal_of(T divisor) {
  if constexpr (is_complex<T>) {
    const auto ratio = divisor.im / divisor.re, sum = fma(ratio, divisor.im, divisor.re);
    return {1 / sum, -ratio / sum};
  } else {
    return 1 / divisor;
  }
}
}  // namespace detail

// H^H * (alpha, x) = (beta, 0) with a real beta. Stores beta in alpha and the rest of v in x, and returns tau: 0 where
// nothing needs to be done. x is divided element by element, or multiplied by a reciprocal.
template <bool Divide = false, class T>
QBR_INLINE T make_reflector(T& alpha, int n, T* x) {
  using R = real_of<T>;
  constexpr R smallest = safe_minimum<R> / rounding_error<R>;
  const strided<T> rest(x, 1);
  const R length = scaled_norm<reflectors_fuse<T>, T>(n, rest);
  if (length == 0 && detail::is_real(alpha)) return {};
  R beta = detail::opposite_length(alpha, length);
  const bool tiny = magnitude(beta) < smallest;
  if (tiny) {  // one step brings even the smallest number back
    alpha = (1 / smallest) * alpha;
    update_each(n, rest, [](auto xi) { return (1 / smallest) * xi; });
    beta = detail::opposite_length(alpha, scaled_norm<reflectors_fuse<T>, T>(n, rest));
  }
  const T divisor = alpha - element<T>(beta);
  if constexpr (Divide) {
    update_each(n, rest, [=](auto xi) { return xi / divisor; });
  } else if (n > 0) {
    const T factor = detail::reciprocal_of(divisor);
    update_each(n, rest, [=](auto xi) { return product(broadcast<lanes_of<decltype(xi)>>(factor), xi); });
  }
  alpha = element<T>(tiny ? smallest * beta : beta);
  return -divisor / beta;
}

namespace detail {
template <class T>
QBR_INLINE T inner_product(int n, const T* v, const T* b) {
  if constexpr (is_complex<T>) {
    return lane_sum<4, 4>(T{}, n,
                          [=](auto lanes, int i) { return conj_product(load<lanes>(v + i), load<lanes>(b + i)); });
  } else {
    constexpr sum_shape shape = std::is_same_v<T, float>
                                    ? sum_shape{.lanes = 8, .accumulators = 1, .block = 8, .fused = 0}
                                    : sum_shape{.lanes = 4, .accumulators = 4, .block = 16, .whole_vectors = true};
    return staged_sum<shape>(T(0), n, [=](auto lanes, int i) {
      return factors{load<lanes>(v + i), load<lanes>(b + i)};
    });
  }
}

// Sums of double complex elements go row by row, so that lanes hold columns. A function of its own has the registers
// that this takes.
template <int Columns>
__attribute__((noinline)) void apply_by_rows(int m, const complex<double>* v, complex<double> tau, complex<double>* b,
                                             int ldb) {
  vec<complex<double>, Columns> with_re{}, with_im{};
  for (int i = 0; i < m; ++i) {
    auto row = load_strided<Columns>(b + i, ldb);
    with_re = multiply_add(v[i].re, row, with_re);
    with_im = multiply_add(v[i].im, row, with_im);
  }
  auto factor = -product(broadcast<Columns>(tau), with_re - times_i(with_im)), turned = times_i(factor);
  for (int i = 0; i < m; ++i) {
    auto row = load_strided<Columns>(b + i, ldb);
    store_strided(b + i, ldb, multiply_add(v[i].im, turned, multiply_add(v[i].re, factor, row)));
  }
}
}  // namespace detail

// B := B - tau * v * (v^H * B)
template <class T>
QBR_INLINE void apply_reflector(int m, int n, const T* v, T tau, T* b, int ldb) {
  if constexpr (std::is_same_v<T, complex<double>>) {
    for (; n >= 2; n -= 2, b += 2 * ldb) detail::apply_by_rows<2>(m, v, tau, b, ldb);
    if (n == 1) detail::apply_by_rows<1>(m, v, tau, b, ldb);
  } else {
    for (int j = 0; j < n; ++j, b += ldb) {
      const T factor = -product(tau, detail::inner_product(m, v, b));
      update_each(m, strided(v, 1), strided(b, 1), [=](auto vi, auto bi) {
        if constexpr (reflectors_fuse<T>) return multiply_add(broadcast<lanes_of<decltype(vi)>>(factor), vi, bi);
        else return bi + factor * vi;
      });
    }
  }
}

}  // namespace qbr::lapack
