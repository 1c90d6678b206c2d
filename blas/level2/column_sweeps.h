// What all products of a matrix and a vector consist of: one walk down some neighbouring columns, which adds multiples
// of them to a vector or forms their sums with one.
//
// Groups of columns and the order within them are part of each result's bits; sizes of steps down the rows are not.
#pragma once

#include <algorithm>

#include "blas/elementwise.h"
#include "simd/held.h"
#include "simd/sums.h"

namespace qbr::level2 {

template <class T>
constexpr bool is_double = std::is_same_v<real_of<T>, double>;
template <class T>
constexpr bool is_double_complex = (is_complex<T> && is_double<T>);

// y := beta * y; a zero beta does not read y.
template <class T>
void times_beta(int n, T beta, strided<T> y) {
  if (is_one(beta)) return;
  if (is_zero(beta)) return update_each(n, y, [](auto yi) { return decltype(yi){}; });
  int whole = n & ~7;  // single complex elements behind the last eight are split, not beta
  update_each(whole, y, [=](auto yi) { return scaled(beta, yi); });
  for (int i = whole; i < n; ++i) y[i] = product(y[i], beta);
}

// K columns and the factor of each. In a packed triangle the step from column to column grows.
template <int K, class T, int Growth = 0>
struct columns {
  const T* first;
  int lda;
  T factor[K];

  const T* operator[](int k) const { return first + k * lda + Growth * (k * (k - 1) / 2); }

  // Rows i, i + 1, ... of column k, as many as y has lanes, times the column's factor, added to y.
  template <class V>
  QBR_INLINE V add(int k, int i, V y) const {
    constexpr int lanes = lanes_of<V>;
    return add_scaled(broadcast<lanes>(factor[k]), load<lanes>((*this)[k] + i), y);
  }
  // The same for columns k and l without y.
  template <class V>
  QBR_INLINE V pair(int k, int l, int i) const {
    constexpr int lanes = lanes_of<V>;
    return add<V>(l, i, load<lanes>((*this)[k] + i) * broadcast<lanes>(factor[k]));
  }

  // All columns added to y, as rows in vectors take them.
  template <class V>
  QBR_INLINE V add_all(int i, V y) const {
    if constexpr (K == 8) return (add(4, i, add(6, i, y)) + pair<V>(7, 5, i)) + (pair<V>(2, 0, i) + pair<V>(3, 1, i));
    else {
#pragma GCC unroll 4
      for (int k = 0; k < K; ++k) y = add(k, i, y);
      return y;
    }
  }
  // As the rows that are left over take them.
  QBR_INLINE T add_all_singly(int i, T y) const {
    if constexpr (is_complex<T> || K < 4) return add_all(i, y);
    else if constexpr (K == 4) return add(0, i, add(2, i, y)) + pair<T>(3, 1, i);
    else return (add(7, i, add(5, i, y)) + pair<T>(4, 6, i)) + (pair<T>(1, 3, i) + pair<T>(0, 2, i));
  }
};

// y += all columns; the first `whole` rows as rows in vectors take them. Where vectors begin at a 32-byte boundary of
// the matrix or of y they are hardly faster.
template <class Columns, class T>
QBR_INLINE void add_columns(int m, int whole, const Columns& a, strided<T> y) {
  constexpr int lanes = full_lanes<T>;
  int i = 0;
  if (y.contiguous()) {
#pragma GCC unroll 2
    for (; i <= whole - lanes; i += lanes) store(y.first + i, a.add_all(i, load<lanes>(y.first + i)));
    if constexpr (lanes == 8)
      if (i < whole) store(y.first + i, a.add_all(i, load<4>(y.first + i))), i += 4;
  } else {
    for (; i < whole; i += lanes) store(y, i, a.add_all(i, load<lanes>(y, i)));
  }
  for (; i < m; ++i) store(&y[i], a.add_all_singly(i, load<1>(&y[i])));
}

// Adds up K sums side by side. The first `whole` rows go into a vector for each sum, which starts with it in its first
// lane; the rest follow one by one. step(lanes, sums, i) adds the terms of rows i, i + 1, ...
template <int K, class T, class Step>
QBR_INLINE void sum_rows(T (&sums)[K], int m, int whole, Step step) {
  int i = 0;
  if (whole > 0) {
    constexpr int lanes = full_lanes<T>;
    vec<T, lanes> in_lanes[K];
#pragma GCC unroll 4
    for (int k = 0; k < K; ++k) in_lanes[k] = seed<lanes>(sums[k]);
#pragma GCC unroll 2
    for (; i < whole; i += lanes) step(lane_count<lanes>{}, in_lanes, i);
#pragma GCC unroll 4
    for (int k = 0; k < K; ++k) sums[k] = sum_halves(in_lanes[k]);
  }
  for (; i < m; ++i) step(lane_count<1>{}, sums, i);
}

// Adds the last `left` of m rows, where m is at least four, to the sums of four columns of floats, which stand side by
// side. `a` and x begin with the first row.
template <bool Backwards = false, int Growth, class Add>
QBR_INLINE vec<float, 4> add_last_rows(vec<float, 4> sums, int m, int left, const columns<4, float, Growth>& a,
                                       strided<const float> x, Add add) {
  while (left > 0) {
    const int done = std::max(4 - left, 0);  // less than four come with rows that are done
    const int first = Backwards ? left - 4 + done : m - left - done;
    vec<float, 4> rows[4];
#pragma GCC unroll 4
    for (int k = 0; k < 4; ++k) rows[k] = load<4>(a[k] + first);
    transpose(rows);
#pragma GCC unroll 4
    for (int i = 0; i < 4; ++i) {
      const int row = Backwards ? 3 - i : i;
      if (i >= done) sums = add(sums, rows[row], broadcast<4>(x[first + row]));
    }
    left -= 4;
  }
  return sums;
}

// sums[k] += column k times x. add(sum, a, x) returns sum + a * x. The first `whole` rows go in vectors; those left
// over are elements like the sums or, where these are held in registers, held as well. Behind whole vectors, those of
// four columns of floats stand side by side, in vectors of half the size. Backwards: from the last row to the first.
template <bool Backwards = false, int K, class S, class T, int Growth, class Add>
QBR_INLINE void dot_columns(S (&sums)[K], int m, int whole, columns<K, T, Growth> a, strided<const T> x, Add add) {
  constexpr bool in_registers = std::is_same_v<S, in_register<T>>;
  int i = 0;
  if (whole > 0) {
    constexpr int lanes = full_lanes<T>;
    auto in_turn = [](auto v) QBR_ALWAYS_INLINE {
      if constexpr (Backwards) return reverse(v);
      else return v;
    };
    auto sum = [&](auto load_x) QBR_ALWAYS_INLINE {
      vec<T, lanes> in_lanes[K];
#pragma GCC unroll 4
      for (int k = 0; k < K; ++k)
        if constexpr (in_registers) in_lanes[k] = seed<lanes>(in_two(sums[k]));
        else in_lanes[k] = seed<lanes>(sums[k]);
#pragma GCC unroll 2
      for (; i < whole; i += lanes) {
        const int row = Backwards ? m - lanes - i : i;
        const auto xi = in_turn(load_x(row));
#pragma GCC unroll 4
        for (int k = 0; k < K; ++k) in_lanes[k] = add(in_lanes[k], in_turn(load<lanes>(a[k] + row)), xi);
      }
      if constexpr (K == 4 && std::is_same_v<T, float>) {
        vec<float, 4> parts[4];
#pragma GCC unroll 4
        for (int k = 0; k < 4; ++k) parts[k] = fold(in_lanes[k]);
        transpose(parts);
        const auto all = add_last_rows<Backwards>((parts[0] + parts[2]) + (parts[1] + parts[3]), m, m - i, a, x, add);
#pragma GCC unroll 4
        for (int k = 0; k < 4; ++k) sums[k] = all[k];
        i = m;
      } else {
#pragma GCC unroll 4
        for (int k = 0; k < K; ++k)
          if constexpr (in_registers) sums[k] = in_one(sum_halves(in_lanes[k]));
          else sums[k] = sum_halves(in_lanes[k]);
      }
    };
    if (x.contiguous()) sum([=](int row) QBR_ALWAYS_INLINE { return load<lanes>(x.first + row); });
    else sum([=](int row) QBR_ALWAYS_INLINE { return load<lanes>(x, row); });
  }
  auto element = [](const T* p) QBR_ALWAYS_INLINE {
    if constexpr (in_registers) return held(p);
    else return *p;
  };
  const int next = Backwards ? -1 : 1, row = Backwards ? m - 1 - i : i;
  const T* xi = x.first + row * x.step;
  for (a.first += row; i < m; ++i, a.first += next, xi += next * x.step) {
#pragma GCC unroll 4
    for (int k = 0; k < K; ++k) sums[k] = add(sums[k], element(a[k]), element(xi));
  }
}

// Both in one walk: y += all columns, sums[k] += column k times x. Contiguous: x and y have a step of 1.
template <bool Contiguous, int K, class T, int Growth, class Add>
QBR_INLINE void add_and_dot_columns(in_register<T> (&sums)[K], int m, int whole, const columns<K, T, Growth>& a,
                                    strided<const T> x, strided<T> y, Add add) {
  int i = 0;
  if (whole > 0) {
    constexpr int lanes = full_lanes<T>;
    vec<T, lanes> in_lanes[K];
    unrolled<K>([&](auto k) QBR_ALWAYS_INLINE { in_lanes[k] = seed<lanes>(in_two(sums[k])); });
#pragma GCC unroll 2
    for (; i < whole; i += lanes) {
      const auto xi = Contiguous ? load<lanes>(x.first + i) : load<lanes>(x, i);
      auto yi = Contiguous ? load<lanes>(y.first + i) : load<lanes>(y, i);
      unrolled<K>([&](auto k) QBR_ALWAYS_INLINE {
        in_lanes[k] = add(in_lanes[k], load<lanes>(a[k] + i), xi);
        yi = a.add(k, i, yi);
      });
      if (Contiguous) store(y.first + i, yi);
      else store(y, i, yi);
    }
    unrolled<K>([&](auto k) QBR_ALWAYS_INLINE { sums[k] = in_one(sum_halves(in_lanes[k])); });
  }
  in_register<T> factor[K];
  unrolled<K>([&](auto k) QBR_ALWAYS_INLINE { factor[k] = in_one(a.factor[k]); });
  for (; i < m; ++i) {
    const auto xi = held(&x[i]);
    auto yi = held(&y[i]);
    unrolled<K>([&](auto k) QBR_ALWAYS_INLINE {
      const auto aik = held(a[k] + i);
      sums[k] = add(sums[k], aik, xi);
      yi = add_scaled(factor[k], aik, yi);
    });
    put(&y[i], yi);
  }
}

// a * x, or conj(a) * x, for a sum: real factors are left for it to fuse, complex products split x.
template <view Op, class V>
QBR_INLINE auto term(V a, V x) {
  if constexpr (!is_complex<scalar_of<V>>) return factors{a, x};
  else if constexpr (Op == view::c) return product_conj(x, a);
  else return product(x, a);
}
// The same by itself, added to a sum, and added with real factors in one fused step.
template <view Op, class V>
QBR_INLINE V times(V a, V x) {
  return detail::finished(term<Op>(a, x));
}
template <view Op, class V>
QBR_INLINE V add_term(V sum, V a, V x) {
  return detail::add_terms<false>(sum, term<Op>(a, x));
}
template <view Op, class V>
QBR_INLINE V add_fused_term(V sum, V a, V x) {
  return detail::add_terms<true>(sum, term<Op>(a, x));
}

// start + times(column, x) over m rows. Backwards: from the last one to the first.
template <sum_shape S, bool Backwards = false, class T, class Times>
QBR_INLINE T dot_column(T start, int m, const T* column, strided<const T> x, Times times) {
  auto sum = [=](auto load_x) QBR_ALWAYS_INLINE {
    return staged_sum<S>(start, m, [=](auto lanes, int i) QBR_ALWAYS_INLINE {
      return times(Backwards ? reverse(load<lanes>(column + m - lanes - i)) : load<lanes>(column + i),
                   load_x(lanes, i));
    });
  };
  if (Backwards)
    return sum([=](auto lanes, int i)
                   QBR_ALWAYS_INLINE { return load<lanes>(strided<const T>(&x[m - 1], -x.step), i); });
  if (x.contiguous()) return sum([=](auto lanes, int i) QBR_ALWAYS_INLINE { return load<lanes>(x.first + i); });
  return sum([=](auto lanes, int i) QBR_ALWAYS_INLINE { return load<lanes>(x, i); });
}
template <sum_shape S, class R>
QBR_INLINE R dot_column(R start, int m, const R* column, strided<const R> x) {
  return dot_column<S>(start, m, column, x, [](auto a, auto xi) { return factors{a, xi}; });
}

// sum - column * x from the last row on, spread over three sums
template <class T>
T subtract_dot_by_three(T sum, int m, const T* column, strided<const T> x) {
  T sums[3] = {sum};
  int left = m;
  auto subtract = [&](T& from) {
    --left;
    from = from - product(column[left], x[left]);
  };
  while (left >= 4)
    for (int s : {0, 1, 2, 1}) subtract(sums[s]);
  sum = m >= 4 ? (sums[0] + sums[1]) + sums[2] : sum;
  while (left > 0) subtract(sum);
  return sum;
}

}  // namespace qbr::level2
