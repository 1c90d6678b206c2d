// The four element types, and how callers name operations on them.
//
// Most functions exist as x<p>name with p = s, d, c, z. Write the function once as a template over the element, and
// its exports with one FOR_EACH_... line.
#pragma once

#include "simd/lanes.h"

namespace qbr {

// A complex number as callers store it. There is no operator* on purpose: which factor is split decides the last bit
// of the imaginary part, so products are written `product(split, whole)` (simd/complex.h).
template <class R>
struct complex {
  R re, im;
};

#define QBR_FOR_EACH_REAL(M) M(s, float) M(d, double)
#define QBR_FOR_EACH_COMPLEX(M) M(c, ::qbr::complex<float>) M(z, ::qbr::complex<double>)
#define QBR_FOR_EACH_ELEMENT(M) QBR_FOR_EACH_REAL(M) QBR_FOR_EACH_COMPLEX(M)

namespace detail {
template <class T>
struct element_traits {
  using real = T;
  static constexpr bool complex = false;
};
template <class R>
struct element_traits<complex<R>> {
  using real = R;
  static constexpr bool complex = true;
};
}  // namespace detail

template <class T>
using real_of = typename detail::element_traits<T>::real;
template <class T>
constexpr bool is_complex = detail::element_traits<T>::complex;

// The type in which quotients are formed before they are rounded once.
template <class R>
using wider = std::conditional_t<std::is_same_v<R, float>, double, long double>;

template <class T>
QBR_INLINE bool is_zero(T x) {
  if constexpr (is_complex<T>) return x.re == 0 && x.im == 0;
  else return x == 0;
}
template <class T>
QBR_INLINE bool is_one(T x) {
  if constexpr (is_complex<T>) return x.re == 1 && x.im == 0;
  else return x == 1;
}

// A plain number as an element of any type.
template <class T>
QBR_INLINE T element(real_of<T> re) {
  if constexpr (is_complex<T>) return {re, 0};
  else return re;
}

template <class T>
QBR_INLINE real_of<T> real_part(T x) {
  if constexpr (is_complex<T>) return x.re;
  else return x;
}

// ---- Option letters. Only the first character counts, in either case; each choice has one that every other letter
// stands for. ----

inline bool is_letter(const char* option, char upper_case) {
  return (*option & ~0x20) == upper_case;
}

// How an operand is read: as stored, transposed, conjugate transposed.
enum class view { n, t, c };

inline view view_of(const char* option) {
  return is_letter(option, 'N') ? view::n : is_letter(option, 'T') ? view::t : view::c;
}
// Runs f with it as a constant: `[&]<view Op>() { .. }`. Of real elements there is one transposition.
template <class T, class F>
QBR_INLINE auto with_view(view op, const F& f) {
  if (op == view::n) return f.template operator()<view::n>();
  if constexpr (is_complex<T>)
    if (op == view::c) return f.template operator()<view::c>();
  return f.template operator()<view::t>();
}

enum class triangle { upper, lower };
enum class side { left, right };

inline triangle triangle_of(const char* option) {
  return is_letter(option, 'U') ? triangle::upper : triangle::lower;
}
inline side side_of(const char* option) {
  return is_letter(option, 'L') ? side::left : side::right;
}
inline bool is_unit(const char* diag) {
  return !is_letter(diag, 'N');
}

}  // namespace qbr
