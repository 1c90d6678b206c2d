// Solves with narrow triangular bands. They take single elements, for vectors would wait for those that were just
// stored.
#pragma once

#include "blas/level2/narrow_bands.h"

namespace qbr::level2 {

// Solves A * x = b. The terms of an element begin with the one that was solved first. Chained: as by axpy.
template <bool Chained, bool Unit, class T>
void solve_narrow(const stored_triangle<T>& a, strided<T> x) {
  const int side = a.upper ? 1 : -1;
  T last{};  // the element that was just solved: memory would be late with it
  for (int p = 0; p < a.n; ++p) {
    const int i = a.upper ? a.n - 1 - p : p;
    const T* diagonal = a.column(i) + i;
    T sum = load<1>(&x[i]);
    auto subtract = [&](T solved, int t) QBR_ALWAYS_INLINE {
      T aij = load<1>(diagonal + t * side * a.step);
      if constexpr (is_complex<T> && !Chained) sum = sum + scaled(-solved, aij);
      else sum = multiply_add(-solved, aij, sum);
    };
    const int terms = std::min(a.width, p);
    for (int t = terms; t > 1; --t) subtract(load<1>(&x[i + t * side]), t);
    if (terms > 0) subtract(last, 1);
    last = divide<view::n>(sum, *diagonal, Unit);
    store(&x[i], last);
  }
}

// One complex element in a vector, so that it is loaded and stored at once
template <class C>
using lone = std::conditional_t<is_double<C>, complexes<double, 1>, complexes<float, 2>>;
template <class C>
QBR_INLINE lone<C> load_lone(const C* p) {
  if constexpr (is_double<C>) return {load<2>(&p->re)};
  else return {(vec<float, 4>)seed<2>(load<1>((const double*)p))};
}
template <class C>
QBR_INLINE void store_lone(C* p, lone<C> v) {
  if constexpr (is_double<C>) store(&p->re, v.parts);
  else store((double*)p, ((vec<double, 2>)v.parts)[0]);
}

// Solves op(A) * x = b for a transposed A with sums as by level 1.
template <view Op, bool Contiguous, bool Unit, class C>
void solve_narrow_by_level1(const stored_triangle<C>& a, strided<C> x) {
  lone<C> last{};
  for (int p = 0; p < a.n; ++p) {
    const int j = a.upper ? p : a.n - 1 - p, m = std::min(a.width, p);
    const int first = a.upper ? -m : 1, nearest = a.upper ? m - 1 : 0;
    const C* column = a.column(j) + j;
    C* xj = &x[j];
    last = load_lone(xj) -
           sum_by_level1<Op, Contiguous>(
               m, [=](int i) QBR_ALWAYS_INLINE { return load_lone(column + first + i); },
               [=](int i) QBR_ALWAYS_INLINE { return i == nearest ? last : load_lone(xj + (first + i) * x.step); });
    if (!Unit) {
      C solved = divide<Op>(C{last.parts[0], last.parts[1]}, *column, false);
      last = load_lone(&solved);
    }
    store_lone(xj, last);
  }
}

// Solves op(A) * x = b for a transposed A.
template <view Op, bool Contiguous, bool Unit, class T>
void solve_transposed_narrow(const stored_triangle<T>& a, strided<T> x) {
  constexpr int lanes = full_lanes<T>;
  const int whole = std::min(a.n, a.width);  // the first column with all terms
  T last{};
  for (int p = 0; p < a.n; ++p) {
    const int j = a.upper ? p : a.n - 1 - p, m = std::min(a.width, p), first = a.upper ? -m : 1,
              nearest = a.upper ? -1 : 1;
    const T *diagonal = a.column(j) + j, *xj = &x[j];
    T sum = load<1>(xj);
    auto aij = [=](int i) QBR_ALWAYS_INLINE { return load<1>(diagonal + i); };
    auto xi = [=](int i) QBR_ALWAYS_INLINE { return i == nearest ? last : load<1>(xj + i * x.step); };
    auto subtract = [&]<sum_shape S>(int from, int count, int step) QBR_ALWAYS_INLINE {
      sum = staged_sums<S>(sum, count, [=](T s, int i, bool fused) QBR_ALWAYS_INLINE {
        const int row = from + i * step;
        if constexpr (is_complex<T>) return s + term<Op>(aij(row), -xi(row));
        else return fused ? fnma(aij(row), xi(row), s) : s - aij(row) * xi(row);
      });
    };
    constexpr sum_shape complex_shape{lanes, 1, 8};
    if constexpr (Contiguous) {
      constexpr sum_shape shape = is_complex<T> ? complex_shape : sum_shape{lanes, 1, lanes, false, 0};
      const bool second = (p - whole) % 2;
      if (p < whole || (!second && p == a.n - 1)) {
        subtract.template operator()<std::is_same_v<T, float> ? one_by_one : shape>(first, m, 1);
      } else if (m > 0) {
        // Of a pair, each column has a term apart: the first one that which only it has, the second one that which the
        // first one solved.
        const int farthest = a.upper ? -m : m, apart = !second ? farthest : a.upper ? -1 : 1;
        auto subtract_apart = [&] { sum = add_product<Op>(sum, aij(apart), -xi(apart)); };
        if (!a.upper && !second) subtract_apart();
        subtract.template operator()<shape>(first + (a.upper != second), m - 1, 1);
        if (a.upper || second) subtract_apart();
      }
    } else if (a.upper) {
      subtract.template operator()<is_complex<T> ? complex_shape : one_by_one>(first, m, 1);
    } else if constexpr (!is_complex<T>) {
      subtract.template operator()<sum_shape{lanes / 2, 16 / lanes, 8}>(m, m, -1);
    } else {
      if (Op == view::c) subtract.template operator()<complex_shape>(m, m, -1);
      else sum = subtract_dot_by_three(sum, m, diagonal + 1, strided<const T>(x.from(j + 1)));
    }
    last = divide<Op>(sum, *diagonal, Unit);
    store(&x[j], last);
  }
}

}  // namespace qbr::level2
