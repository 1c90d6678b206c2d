// Bands of a few diagonals. In products, elements of the result stand in lanes, several at once; solves take single
// elements, for vectors would wait for those that were just stored. Each element has its terms in the order that it has
// in a wide band, which is walked column by column.
#pragma once

#include "blas/level1/part_sums.h"
#include "blas/level2/band_columns.h"

namespace qbr::level2 {

constexpr int narrow = 16;  // a band with fewer elements beside the diagonal

// x[0], x[step], ..; Contiguous: the step is 1.
template <int N, bool Contiguous, class T>
QBR_INLINE vec<T, N> load_from(const T* x, int step) {
  return Contiguous ? load<N>(x) : load_strided<N>(x, step);
}

// Lanes of both in turn: the first one of `even`, the second one of `odd`
template <class V>
QBR_INLINE V alternate_lanes(V even, V odd) {
  if constexpr (is_complex<scalar_of<V>>) {
    return {select<decltype(even.parts)>(lane_numbers<mask_of<decltype(even.parts)>>() / 2 % 2 == 0, even.parts,
                                         odd.parts)};
  } else {
    return select<V>(detail::alternate<mask_of<V>>(-1, 0), even, odd);
  }
}
// Elements `step` apart, every second one of them `shift` elements further.
template <int N, class T>
QBR_INLINE vec<T, N> load_alternate(const T* x, int step, int shift) {
  if constexpr (N == 1) return load<1>(x);
  else if constexpr (is_complex<T>) return alternate_lanes(load_strided<N>(x, step), load_strided<N>(x + shift, step));
  else
    return detail::collect<vec<T, N>>(
        x, [=](int l) { return l * step + l % 2 * shift; }, std::make_integer_sequence<int, N>{});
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
      if constexpr (is_complex<T> && !Chained) sum = sum + scaled(xj, aij);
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
    if constexpr (is_complex<T>) {
      auto product_of = [=](int i) QBR_ALWAYS_INLINE { return term<Op>(aij(i), xi(i)); };
      if (by_level1) {
        sum = sum + sum_by_level1<Op, Contiguous>(
                        m, [=](int i) QBR_ALWAYS_INLINE { return aij(upwards(i)); },
                        [=](int i) QBR_ALWAYS_INLINE { return xi(upwards(i)); });
      } else if (Contiguous) {
        constexpr sum_shape shape{lanes, 1, is_double<T> ? 4 : 8};
        sum =
            staged_sums<shape>(sum, m, [=](V s, int i, bool) QBR_ALWAYS_INLINE { return s + product_of(upwards(i)); });
      } else {
        sum = staged_sums<sum_shape{2, 1, 4}>(sum, m / 2, [=](V s, int i, bool) QBR_ALWAYS_INLINE {
          return s + (product_of(outwards(2 * i)) + product_of(outwards(2 * i + 1)));
        });
        if (m % 2) sum = sum + times<Op>(aij(outwards(m - 1)), xi(outwards(m - 1)));
      }
    } else {
      auto add = [=](auto row) QBR_ALWAYS_INLINE {
        return [=](V s, int i, bool fused)
                   QBR_ALWAYS_INLINE { return fused ? fma(aij(row(i)), xi(row(i)), s) : s + aij(row(i)) * xi(row(i)); };
      };
      if (Contiguous) sum = staged_sums<sum_shape{lanes, 1, lanes}>(sum, m, add(upwards));
      else if (a.upper) sum = staged_sums<sum_shape{lanes / 2, 16 / lanes, 8}>(sum, m, add(outwards));
      else sum = staged_sums<one_by_one>(sum, m, add(outwards));
    }
    if (Contiguous) store(&x[j], sum);
    else store(x, j, sum);
  }
  return done;
}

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
