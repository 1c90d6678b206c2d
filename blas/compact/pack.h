// Compact batches: many small matrices of one shape, stored so that one vector holds the same element of several.
//
// A pack holds `width` matrices. Where an ordinary matrix has a number, a pack has an element of `width` numbers, one
// for each matrix; for complex matrices these are `width` real parts and then `width` imaginary parts. Leading
// dimensions count elements, and the packs of a batch follow one another.
//
// A kernel is the algorithm for one matrix, written over a(i, j) and a.set(i, j, x), and works on a strip at a time: as
// many matrices as a vector has lanes. Layout, transposition, triangle and side are only steps between elements.
#pragma once

#include <algorithm>

#include "simd/complex.h"
#include "simd/unrolled.h"

namespace qbr::compact {

// How callers name their options.
constexpr int row_major = 101, column_major = 102;
constexpr int not_transposed = 111, transposed = 112, conjugate_transposed = 113;
constexpr int upper = 121, lower = 122;
constexpr int non_unit = 131, unit = 132;
constexpr int left = 141, right = 142;
constexpr int format_128 = 181, format_256 = 182, format_512 = 183;

// Matrices in a pack: 16, 32 or 64 bytes of real numbers. 0 for an unknown format.
template <class T>
constexpr int pack_width(int format) {
  return format < format_128 || format > format_512 ? 0 : (16 << (format - format_128)) / sizeof(real_of<T>);
}

// `Lanes` matrices of a pack of `Width`, worked on together.
template <class T, int Lanes, int Width = Lanes>
struct strip {
  using number = T;
  using real = real_of<T>;
  using part = vec<real, Lanes>;
  using value = std::conditional_t<is_complex<T>, complex<part>, part>;
  static constexpr int lanes = Lanes;
  static constexpr int width = Width;
  // Several kernels round in another way where a pack fills no whole vector.
  static constexpr bool whole = sizeof(part) == 32;
  // Numbers in an element.
  using element = std::integral_constant<int, is_complex<T> ? 2 * Width : Width>;
};

// The matrices of a strip, seen as one. Down and Across are the steps to the next element in a column and in a row: a
// constant where a kernel shall be compiled for one layout, which leaves it more registers, else an int.
template <class S, class Down = int, class Across = int>
struct matrix {
  using value = typename S::value;
  typename S::real* first;
  Down down;
  Across across;

  QBR_INLINE value operator()(int i, int j) const {
    auto* p = first + i * down + j * across;
    if constexpr (std::is_same_v<value, typename S::part>) return load<S::lanes>(p);
    else return {load<S::lanes>(p), load<S::lanes>(p + S::width)};
  }
  QBR_INLINE void set(int i, int j, value x) const {
    auto* p = first + i * down + j * across;
    if constexpr (std::is_same_v<value, typename S::part>) store(p, x);
    else store(p, x.re), store(p + S::width, x.im);
  }
  // The part from (i, j) on. Take it before an inner loop: the compiler forgets where its address comes from, and so
  // finds the elements next to it by constant distances instead of an address for each.
  QBR_INLINE matrix from(int i, int j) const {
    auto* p = first + i * down + j * across;
    asm("" : "+r"(p));
    return {p, down, across};
  }
  QBR_INLINE matrix<S, Across, Down> transposed() const { return {first, across, down}; }
  // The first n rows, the last one first.
  matrix upside_down(int n) const { return {first + (n - 1) * down, -down, across}; }
  // With steps that are known when the kernel runs.
  matrix<S> generic() const { return {first, down, across}; }
};

// An argument of a call: in each pack `lines` columns of `ld` elements, or rows if it is read turned.
template <class R>
struct operand {
  R* first;
  int ld, lines;

  template <class S>
  matrix<S, typename S::element> columns(S, int pack, int lane) const {
    typename S::element element;
    return {const_cast<std::remove_const_t<R>*>(first) + pack * lines * ld * element + lane, element, ld * element};
  }
  template <class S>
  auto rows(S strip, int pack, int lane) const {
    return columns(strip, pack, lane).transposed();
  }
};

// Calls body(strip, pack, lane) for the strips of all packs; a pack of format 512 has two. The whole kernel becomes one
// function: its steps are too many for the compiler to inline them unasked.
template <class S, class Body>
__attribute__((flatten, noinline)) void each_strip(S strip, int packs, Body body) {
  for (int pack = 0; pack < packs; ++pack)
    for (int lane = 0; lane < S::width; lane += S::lanes) body(strip, pack, lane);
}

// The same for the full packs of a call, on which BLAS operations work. False for a format whose packs are smaller than
// a vector.
template <class T, class Body>
bool full_wide_packs(int format, int nm, Body body) {
  constexpr int full = full_lanes<real_of<T>>;
  if (format == format_256) each_strip(strip<T, full>{}, nm / full, body);
  else if (format == format_512) each_strip(strip<T, full, 2 * full>{}, nm / (2 * full), body);
  else return false;
  return true;
}

// Each matrix is a pack in an unknown format.
template <class T, class Body>
void full_packs(int format, int nm, Body body) {
  constexpr int half = full_lanes<real_of<T>> / 2;
  if (full_wide_packs<T>(format, nm, body)) return;
  if (format == format_128) each_strip(strip<T, half>{}, nm / half, body);
  else each_strip(strip<T, 1>{}, nm, body);
}

// The inner loop of every kernel here. x(i, 0), for i = 0 .. n-1, takes the terms a(i, k) * b(0, k) for k = 0 ..
// terms-1: it becomes finish(x), where x = start(x(i, 0)) at first and then x = add(x, a(i, k), b(0, k)) for each term.
template <class X, class A, class B, class Start, class Add, class Finish>
QBR_INLINE void each_sum(X x, int n, int terms, A a, B b, Start start, Add add, Finish finish) {
  // Several sums stay in registers together.
  auto some = [&]<int... R>(std::integer_sequence<int, R...>, int i) {
    auto x_here = x.from(i, 0);
    auto a_here = a.from(i, 0);
    typename X::value sum[] = {start(x_here(R, 0))...};
    for (int k = 0; k < terms; ++k) ((sum[R] = add(sum[R], a_here(R, k), b(0, k))), ...);
    (x_here.set(R, 0, finish(sum[R])), ...);
  };
  constexpr int together = is_complex<typename X::value> ? 1 : 4;
  int i = 0;
  for (; n - i >= together; i += together) some(std::make_integer_sequence<int, together>{}, i);
  if (n - i == 3) some(std::make_integer_sequence<int, 3>{}, i);
  if (n - i == 2) some(std::make_integer_sequence<int, 2>{}, i);
  if (n - i == 1) some(std::make_integer_sequence<int, 1>{}, i);
}

// The same for N terms that are added up on their own, the last one first: x becomes add(x, their sum).
template <int N, class X, class A, class B, class Add>
QBR_INLINE void each_partial_sum(X x, int n, A a, B b, Add add) {
  typename X::value factor[N];
#pragma GCC unroll 4
  for (int k = 0; k < N; ++k) factor[k] = b(0, k);
  for (int i = 0; i < n; ++i) {
    auto sum = a(i, N - 1) * factor[N - 1];
#pragma GCC unroll 4
    for (int k = N - 2; k >= 0; --k) sum = fma(a(i, k), factor[k], sum);
    x.set(i, 0, add(x(i, 0), sum));
  }
}

// One number of the call, alpha for instance, for every matrix.
template <class V, class T>
QBR_INLINE V in_all_lanes(T x) {
  if constexpr (is_complex<V>) return {broadcast<lanes_of<real_of<V>>>(x.re), broadcast<lanes_of<real_of<V>>>(x.im)};
  else return broadcast<lanes_of<V>>(x);
}

// For sums without a special start or finish.
constexpr auto as_it_is = [](auto x) { return x; };

}  // namespace qbr::compact
