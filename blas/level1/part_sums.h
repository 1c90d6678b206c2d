// Complex products whose parts are summed apart: like ones (re*re, im*im) and unlike ones. Conjugation only decides how
// they come together at the end.
#pragma once

#include "simd/sums.h"

namespace qbr {

template <class C>
struct part_sums {
  C like, unlike;

  friend QBR_INLINE part_sums operator+(part_sums a, part_sums b) { return {a.like + b.like, a.unlike + b.unlike}; }
  friend QBR_INLINE auto fold(part_sums v) { return part_sums<decltype(fold(v.like))>{fold(v.like), fold(v.unlike)}; }
};
namespace detail {
template <class C>
struct vector_traits<part_sums<C>> {
  using scalar = part_sums<scalar_of<C>>;
  static constexpr int lanes = lanes_of<C>;
};
}  // namespace detail

template <class R>
QBR_INLINE part_sums<complex<R>> add_products(part_sums<complex<R>> sums, complex<R> x, complex<R> y) {
  return {{fma(y.re, x.re, sums.like.re), fma(y.im, x.im, sums.like.im)},
          {fma(y.re, x.im, sums.unlike.re), fma(y.im, x.re, sums.unlike.im)}};
}
template <class R, int N>
QBR_INLINE part_sums<complexes<R, N>> add_products(part_sums<complexes<R, N>> sums, complexes<R, N> x,
                                                   complexes<R, N> y) {
  return {{fma(y.parts, x.parts, sums.like.parts)}, {fma(y.parts, swap_parts(x).parts, sums.unlike.parts)}};
}

// The sum of x * y, or that of conj(x) * y.
template <bool Conjugated, class R>
QBR_INLINE complex<R> finished(part_sums<complex<R>> s) {
  if (Conjugated) return {s.like.re + s.like.im, s.unlike.im - s.unlike.re};
  return {s.like.re - s.like.im, s.unlike.re + s.unlike.im};
}
template <bool Conjugated, class R, int N>
QBR_INLINE complexes<R, N> finished(part_sums<complexes<R, N>> s) {
  using P = vec<R, 2 * N>;
  P like = swap_parts(s.like).parts, unlike = swap_parts(s.unlike).parts;
  P re = Conjugated ? s.like.parts + like : s.like.parts - like;
  P im = Conjugated ? s.unlike.parts - unlike : s.unlike.parts + unlike;
  return {select<P>(detail::alternate<mask_of<P>>(-1, 0), re, im)};
}

}  // namespace qbr
