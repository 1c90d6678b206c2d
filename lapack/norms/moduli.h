// The moduli of many elements at once, and the largest of them.
#pragma once

#include "simd/complex.h"
#include "simd/extended_precision.h"

namespace qbr::lapack {

// |a|^2, which no single complex element brings out of the range of double.
QBR_INLINE vec<double, 4> squares(vec<float, 4> re, vec<float, 4> im) {
  const auto a = widened(re), b = widened(im);
  return a * a + b * b;
}

// The moduli of N neighbouring elements, also of those whose squares leave the range.
template <int N, class T>
QBR_INLINE vec<real_of<T>, N> moduli(const T* p) {
  using R = real_of<T>;
  if constexpr (!is_complex<T>) return magnitude(load<N>(p));
  else if constexpr (N == 1 && std::is_same_v<R, float>) return modulus(*p);
  else {
    const complex<vec<R, N>> x = load_parts<N>(p);
    if constexpr (std::is_same_v<R, float>) {
      auto half = [](auto re, auto im) { return __builtin_convertvector(root(squares(re, im)), vec<R, 4>); };
      return join(half(lower_half(x.re), lower_half(x.im)), half(upper_half(x.re), upper_half(x.im)));
    } else {
      const auto square = x.re * x.re + x.im * x.im;
      const auto in_range = ((square > 0x1p-900) & (square < 0x1p+1000)) | ((x.re == 0) & (x.im == 0));
      auto rare = [=](int i) { return in_extended_precision([=] { return modulus(p[i]); }); };
      if constexpr (N == 1) return in_range ? root(square) : rare(0);
      else if (lane_bits(in_range) == 15) return root(square);
      else return vec<R, N>{rare(0), rare(1), rare(2), rare(3)};
    }
  }
}

// A NaN is larger than all numbers. As integers, magnitudes have this order by themselves once a NaN has lost its sign.
template <class V>
QBR_INLINE V larger(V a, V b) {
  if constexpr (lanes_of<V> == 1) return a > b || a != a ? a : b;
  else {
    const auto x = detail::bits(a), y = detail::bits(b);
    return detail::from_bits<V>(x > y ? x : y);
  }
}

// The largest modulus of many vectors. Single complex elements are compared by their squares.
template <class T>
class largest {
  static constexpr bool by_squares = std::is_same_v<T, complex<float>>;
  using R = std::conditional_t<by_squares, double, real_of<T>>;
  static constexpr int lanes = full_lanes<real_of<T>>;
  using V = vec<R, full_lanes<R>>;

  static QBR_INLINE V sizes(const T* p) {
    if constexpr (by_squares) {
      const auto x = load_parts<lanes>(p);
      return larger(magnitude(squares(lower_half(x.re), lower_half(x.im))),
                    magnitude(squares(upper_half(x.re), upper_half(x.im))));
    } else {
      return magnitude(moduli<lanes>(p));
    }
  }

  // Most complex elements are told from larger ones by a rough square, without a root or a wider type.
  QBR_INLINE bool are_small(const T* x) const {
    auto rough = [x, limit = limit_](int i) {
      const auto parts = load<lanes / 2>(x + i).parts;
      const auto squares = parts * parts;
      return squares + detail::swapped_parts(squares) < broadcast<lanes>(limit);
    };
    return lane_bits((rough(0) & rough(lanes / 2)) & (rough(lanes) & rough(3 * lanes / 2))) == (1 << lanes) - 1;
  }
  QBR_INLINE void raise_limit() {
    const V all = larger(even_, odd_);
    auto half = larger(lower_half(all), upper_half(all));
    const R most = larger(R(half[0]), R(half[1])), square = by_squares ? most : most * most;
    limit_ = square > 0x1p-100 ? real_of<T>(square * (1 - 0x1p-18)) : 0;
  }

 public:
  QBR_INLINE void add(int n, const T* x) {
    int i = 0;
    for (; n - i >= 2 * lanes; i += 2 * lanes) {
      if constexpr (is_complex<T>)
        if (are_small(x + i)) continue;
      even_ = larger(even_, sizes(x + i));
      odd_ = larger(odd_, sizes(x + i + lanes));
      if constexpr (is_complex<T>) raise_limit();
    }
    if (n - i >= lanes) even_ = larger(even_, sizes(x + i)), i += lanes;
    for (; i < n; ++i) add(moduli<1>(x + i));
  }
  QBR_INLINE void add(real_of<T> size) { single_ = larger(single_, seed<lanes>(magnitude(size))); }
  real_of<T> value() const {
    const V all = larger(even_, odd_);
    R most = all[0];
    for (int l = 1; l < full_lanes<R>; ++l) most = larger(most, R(all[l]));
    return larger(real_of<T>(single_[0]), real_of<T>(by_squares ? root(most) : most));
  }

 private:
  V even_{}, odd_{};
  real_of<T> limit_ = 0;
  vec<real_of<T>, lanes> single_{};  // the first lane; a vector compares without a jump
};

template <class R>
R largest_of(int n, const R* sums) {
  largest<R> most;
  most.add(n, sums);
  return most.value();
}

}  // namespace qbr::lapack
