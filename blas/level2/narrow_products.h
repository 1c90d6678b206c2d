// Products with narrow complex triangular bands: elements of the result stand in lanes, several at once.
#pragma once

#include "blas/level1/part_sums.h"
#include "blas/level2/band_columns.h"

namespace qbr::level2 {

// Sums that are added up as by level 1, one in each lane
template <class V>
struct level1_sums {
  part_sums<V> parts;

  friend QBR_INLINE level1_sums operator+(level1_sums a, level1_sums b) { return {a.parts + b.parts}; }
};
// The sum of a(i) * x(i), or with conj(a). Contiguous: as where both vectors have a step of 1.
template <view Op, bool Contiguous, class A, class X>
QBR_INLINE auto sum_by_level1(int m, A a, X x) {
  using V = decltype(a(0));
  using sums = level1_sums<V>;
  constexpr int most = Contiguous ? 2 * full_lanes<scalar_of<V>> : 2;
  auto add = [=](sums s, int i) QBR_ALWAYS_INLINE { return sums{add_products(s.parts, a(i), x(i))}; };
  sums total{};
  if (m < 4) {
    if (m > 0) total = add(total, 0);
    if (m > 1) total = total + add(sums{}, 1);
    if (m > 2) total = add(total, 2);
  } else {
    total = m < most ? halving_sum<most / 2, sums>(m, add) : halving_sum<most, sums>(m, add);
  }
  return finished<Op == view::c>(total.parts);
}

// Lanes of both in turn: the first one of `even`, the second one of `odd`
template <class V>
QBR_INLINE V alternate_lanes(V even, V odd) {
  return {
      select<decltype(even.parts)>(lane_numbers<mask_of<decltype(even.parts)>>() / 2 % 2 == 0, even.parts, odd.parts)};
}
// Elements `step` apart, every second one of them `shift` elements further.
template <int N, class T>
QBR_INLINE vec<T, N> load_alternate(const T* x, int step, int shift) {
  if constexpr (N == 1) return load<1>(x);
  else return alternate_lanes(load_strided<N>(x, step), load_strided<N>(x + shift, step));
}

// Number `s` of a row's terms, counted from the diagonal, when some single ones are followed by pairs in which the
// farther one goes first.
QBR_INLINE int term_in_pairs(int s, int terms, int singles) {
  if (s <= singles) return s;
  return (s - singles) % 2 == 0 ? s - 1 : std::min(s + 1, terms);
}

// x := A * x, the elements with all terms first. Chained: as by axpy, see add_column. In pairs: two neighbouring
// columns of a lower triangle go together, the left one first, and so do the terms of a row.
template <bool Chained, bool Contiguous, bool InPairs, class T>
void multiply_narrow(const stored_triangle<T>& a, bool unit, strided<T> x) {
  const int side = a.upper ? 1 : -1, next = side * a.step, lda = a.step + 1;
  // Element i and those behind it. The number of single terms changes from each to the next between 0 and 1.
  auto multiply = [=](auto lanes, int i, int terms, int singles) QBR_ALWAYS_INLINE {
    constexpr bool alternate = InPairs && lanes > 1;
    const T *diagonal = a.column(i) + i, *xi = &x[i];
    auto load_x = [=](int t) QBR_ALWAYS_INLINE { return load_from<lanes, Contiguous>(xi + t * side * x.step, x.step); };
    auto sum = load_x(0);
    if (!unit) sum = product(load_strided<lanes>(diagonal, lda), sum);
    for (int s = 1; s <= terms; ++s) {
      const int t = InPairs ? term_in_pairs(s, terms, singles) : s;
      const int other = alternate ? term_in_pairs(s, terms, !singles) : t;
      auto aij = load_alternate<lanes>(diagonal + t * next, lda, alternate ? (other - t) * next : 0);
      auto xj = load_x(t);
      if constexpr (alternate) xj = alternate_lanes(xj, load_x(other));
      if constexpr (!Chained) sum = sum + scaled(xj, aij);
      else sum = multiply_add(xj, aij, sum);
    }
    if (Contiguous) store(&x[i], sum);
    else store(x, i, sum);
  };
  constexpr int lanes = full_lanes<T>;
  for (int p = 0; p < a.n;) {
    const int behind = p + 1 - a.width;  // columns that are whole, of those which this element's first term is one of
    if (a.n - a.width - p >= lanes && (!InPairs || behind >= 0)) {
      p += lanes;
      multiply(lane_count<lanes>{}, a.upper ? p - lanes : a.n - p, a.width, (behind + lanes - 1) % 2);
    } else {
      const int terms = std::min(a.width, a.n - 1 - p);
      multiply(lane_count<1>{}, a.upper ? p : a.n - 1 - p, terms, std::min(terms, behind < 0 ? -behind : behind % 2));
      ++p;
    }
  }
}

// x := transposed A * x, or with conj(A), for as many of the elements with all terms as fill whole vectors. Returns
// their number.
template <view Op, bool Contiguous, class T>
int multiply_transposed_narrow(const stored_triangle<T>& a, bool unit, bool by_level1, strided<T> x) {
  using V = vec<T, full_lanes<T>>;
  constexpr int lanes = full_lanes<T>;
  const int m = a.width, lda = a.step + 1;
  int done = 0;
  for (; a.n - m - done >= lanes; done += lanes) {
    const int j = a.upper ? a.n - done - lanes : done;
    const T *diagonal = a.column(j) + j, *xj = &x[j];
    auto aij = [=](int i) QBR_ALWAYS_INLINE { return load_strided<lanes>(diagonal + i, lda); };
    auto xi = [=](int i) QBR_ALWAYS_INLINE { return load_from<lanes, Contiguous>(xj + i * x.step, x.step); };
    V sum = xi(0);
    if (!unit) {
      V d = Op == view::c ? conj(aij(0)) : aij(0);
      sum = a.upper || Op == view::c ? product(d, sum) : product(sum, d);
    }
    // In ascending order, and from the diagonal on
    auto upwards = [=](int i) QBR_ALWAYS_INLINE { return a.upper ? i - m : i + 1; };
    auto outwards = [=](int i) QBR_ALWAYS_INLINE { return a.upper ? -1 - i : i + 1; };
    auto product_of = [=](int i) QBR_ALWAYS_INLINE { return term<Op>(aij(i), xi(i)); };
    if (by_level1) {
      sum = sum + sum_by_level1<Op, Contiguous>(
                      m, [=](int i) QBR_ALWAYS_INLINE { return aij(upwards(i)); },
                      [=](int i) QBR_ALWAYS_INLINE { return xi(upwards(i)); });
    } else if (Contiguous) {
      constexpr sum_shape shape{lanes, 1, is_double<T> ? 4 : 8};
      sum = staged_sums<shape>(sum, m, [=](V s, int i, bool) QBR_ALWAYS_INLINE { return s + product_of(upwards(i)); });
    } else {
      sum = staged_sums<sum_shape{2, 1, 4}>(sum, m / 2, [=](V s, int i, bool) QBR_ALWAYS_INLINE {
        return s + (product_of(outwards(2 * i)) + product_of(outwards(2 * i + 1)));
      });
      if (m % 2) sum = sum + times<Op>(aij(outwards(m - 1)), xi(outwards(m - 1)));
    }
    if (Contiguous) store(&x[j], sum);
    else store(x, j, sum);
  }
  return done;
}

}  // namespace qbr::level2
