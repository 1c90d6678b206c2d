// Short lines of real numbers whose columns fill the lanes of one vector: a transform goes down the columns, then one
// across the lanes, and nothing waits in memory between them. The way back takes both steps in the other order.
#pragma once

#include "dft/engine/passes/short_rows.h"

namespace qbr::dft::engine {

// Sums z[c] for columns c < Columns lie in the lanes of their real and imaginary parts. Row k of them gives the outputs
// k + m*Rows, which are Z[m] = sum of z[c] * exp(-2*pi*i*c*m/Columns); those behind the middle of the spectrum have
// their conjugates before it. `back` finds the z[c] from the Z[m].
template <int Rows, int Columns>
struct across_lanes;

namespace detail {

// Two complex numbers in a vector.
template <class R>
QBR_INLINE auto load_two(const complex<R>* a, const complex<R>* b) {
  if constexpr (sizeof(R) == 8) return qbr::join(load<2>(&a->re), load<2>(&b->re));
  else return (vec<R, 4>)vec<double, 2>{load<1>((const double*)a), load<1>((const double*)b)};
}
template <class R, class V>
QBR_INLINE void store_two(complex<R>* a, complex<R>* b, V v) {
  if constexpr (sizeof(R) == 8) store(&a->re, lower_half(v)), store(&b->re, upper_half(v));
  else store((double*)a, ((vec<double, 2>)v)[0]), store((double*)b, ((vec<double, 2>)v)[1]);
}

// Four lanes of (a, b); of eight floats, the same in each half.
template <int A, int B, int C, int D, class V>
QBR_INLINE V choose_lanes(V a, V b) {
  if constexpr (lanes_of<V> == 4) return __builtin_shufflevector(a, b, A, B, C, D);
  else {
    constexpr auto lane = [](int i) { return i < 4 ? i : i + 4; };
    return __builtin_shufflevector(a, b, lane(A), lane(B), lane(C), lane(D), lane(A) + 4, lane(B) + 4, lane(C) + 4,
                                   lane(D) + 4);
  }
}
template <class V>
QBR_INLINE V fours(scalar_of<V> a, scalar_of<V> b, scalar_of<V> c, scalar_of<V> d) {
  if constexpr (lanes_of<V> == 4) return V{a, b, c, d};
  else return V{a, b, c, d, a, b, c, d};
}

// Four columns, or those of two rows side by side: Z[0] and Z[1], the conjugates of Z[2] and Z[3].
template <class V>
QBR_INLINE void across_four(V re, V im, V& first, V& rest) {
  V p, q;  // their sum is Z[0] and, but for a sign, Z[1]; their difference the others
  if constexpr (std::is_same_v<scalar_of<V>, float>) {
    const V lower = choose_lanes<0, 4, 1, 5>(re, im), upper = choose_lanes<2, 6, 3, 7>(re, im);
    const V sum = lower + upper, difference = lower - upper;
    p = choose_lanes<0, 1, 4, 5>(sum, difference);
    q = choose_lanes<2, 3, 7, 6>(sum, difference);
  } else {
    const V signs{1, 1, -1, -1}, a = fma(re, signs, window<2>(re, re)), b = fma(im, signs, window<2>(im, im));
    p = choose_lanes<0, 4, 2, 6>(a, b);
    q = choose_lanes<1, 5, 7, 3>(a, b);
  }
  first = fma(q, fours<V>(1, 1, 1, -1), p);
  rest = fma_add_subtract(q, fours<V>(-1, 1, -1, -1), p);
}
template <class V>
QBR_INLINE void back_across_four(V first, V rest, V& re, V& im) {
  const V sum = first + rest, difference = first - rest;
  re = fma(choose_lanes<2, 3, 2, 3>(sum, sum), fours<V>(1, -1, -1, 1), choose_lanes<0, 4, 0, 4>(sum, difference));
  im = fma(choose_lanes<3, 2, 3, 2>(difference, difference), fours<V>(1, 1, -1, -1),
           choose_lanes<5, 1, 5, 1>(sum, difference));
}

}  // namespace detail

template <int Rows>
struct across_lanes<Rows, 3> {
  static constexpr double sin60 = sine(1, 6);
  template <class R, class V>
  static QBR_INLINE void there(V re, V im, complex<R>* y, int k, int) {
    constexpr std::make_integer_sequence<int, lanes_of<V>> all_lanes;
    const V lower = detail::interleaved<false>(re, im, all_lanes), upper = detail::interleaved<true>(re, im, all_lanes);
    auto finish = [=](auto a, auto b, auto c) QBR_ALWAYS_INLINE {
      using P = decltype(a);
      const P sum = b + c, difference = detail::swapped_parts(b - c), middle = a - factor{0.5} * sum;
      detail::store_number(y + k, a + sum);
      detail::store_number(y + k + Rows, fma(difference, detail::alternate<P>(sin60, -sin60), middle));
      detail::store_number(y + Rows - k,
                           detail::fma_add_subtract(difference, detail::alternate<P>(-sin60, -sin60), middle));
    };
    if constexpr (sizeof(R) == 8) finish(lower_half(lower), lower_half(upper), upper_half(lower));
    else finish(lower, window<2>(lower, lower), upper);
  }
  template <class R, class V>
  static QBR_INLINE void back(const complex<R>* x, int k, V& re, V& im, int) {
    const auto a = detail::load_number(x + k), b = detail::load_number(x + k + Rows),
               c = detail::load_number(x + Rows - k);
    using P = std::remove_const_t<decltype(a)>;
    const P sum = b + c, difference = b - c;  // c is a conjugate: one part of each belongs to the other
    const auto imaginary = lane_numbers<mask_of<P>>() == 1;
    const P cosines = select<P>(imaginary, difference, sum);
    const P sines = detail::swapped_parts(select<P>(imaginary, sum, difference));
    const P zero = a + cosines, middle = a - factor{0.5} * cosines;
    const P one = fma(sines, detail::alternate<P>(-sin60, sin60), middle);
    const P two = fma(sines, detail::alternate<P>(sin60, -sin60), middle);
    if constexpr (sizeof(R) == 8) {
      const V even = qbr::join(zero, two), odd = qbr::join(one, one);
      re = __builtin_shufflevector(even, odd, 0, 4, 2, 6);
      im = __builtin_shufflevector(even, odd, 1, 5, 3, 7);
    } else {
      const V pairs = __builtin_shufflevector(zero, one, 0, 4, 1, 5);
      re = __builtin_shufflevector(pairs, two, 0, 1, 4, 5);
      im = __builtin_shufflevector(pairs, two, 2, 3, 5, 4);
    }
  }
};

// Eight floats are those of two lines, whose spectra lie `distance` numbers apart.
template <int Rows>
struct across_lanes<Rows, 4> {
  template <class R, class V>
  static QBR_INLINE void there(V re, V im, complex<R>* y, int k, int distance) {
    V first, rest;
    detail::across_four(re, im, first, rest);
    auto put = [=](V v, int a, int b) QBR_ALWAYS_INLINE {
      if constexpr (lanes_of<V> == 4) detail::store_two(y + a, y + b, v);
      else {
        complex<R>* const other = at_byte(y, distance * int(sizeof(R)));
        detail::store_two(y + a, y + b, lower_half(v)), detail::store_two(other + a, other + b, upper_half(v));
      }
    };
    put(first, k, k + Rows);
    if (2 * k < Rows) put(rest, 2 * Rows - k, Rows - k);
  }
  template <class R, class V>
  static QBR_INLINE void back(const complex<R>* x, int k, V& re, V& im, int distance) {
    auto get = [=](int a, int b) QBR_ALWAYS_INLINE {
      if constexpr (lanes_of<V> == 4) return detail::load_two(x + a, x + b);
      else {
        const complex<R>* const other = at_byte(x, distance * int(sizeof(R)));
        return qbr::join(detail::load_two(x + a, x + b), detail::load_two(other + a, other + b));
      }
    };
    detail::back_across_four(get(k, k + Rows), get(2 * Rows - k, Rows - k), re, im);
  }
};

// Of floats: even m from the sums of opposite lanes, odd ones from their differences, which turn by eighths.
template <int Rows>
struct across_lanes<Rows, 8> {
  using V = vec<float, 8>;
  static constexpr float eighth = cosine(1, 8);
  static constexpr V cosines{1, 1, 1, 1, 1, eighth, 0, -eighth}, sines{0, 0, 0, 0, 0, eighth, 1, eighth};
  static QBR_INLINE V join_halves(V v) { return fma(v, V{1, 1, 1, 1, -1, -1, -1, -1}, window<4>(v, v)); }

  static QBR_INLINE void there(V re, V im, complex<float>* y, int k, int) {
    V first, rest;
    re = join_halves(re), im = join_halves(im);
    detail::across_four(fma(im, sines, re * cosines), fma(-re, sines, im * cosines), first, rest);
    detail::store_two(y + k, y + k + 2 * Rows, lower_half(first));
    detail::store_two(y + k + Rows, y + k + 3 * Rows, upper_half(first));
    if (2 * k == Rows) return;
    detail::store_two(y + 4 * Rows - k, y + 2 * Rows - k, lower_half(rest));
    detail::store_two(y + 3 * Rows - k, y + Rows - k, upper_half(rest));
  }
  static QBR_INLINE void back(const complex<float>* x, int k, V& re, V& im, int) {
    V first = qbr::join(detail::load_two(x + k, x + k + 2 * Rows), detail::load_two(x + k + Rows, x + k + 3 * Rows));
    V rest = qbr::join(detail::load_two(x + 4 * Rows - k, x + 2 * Rows - k),
                       detail::load_two(x + 3 * Rows - k, x + Rows - k));
    if (k == 0) {  // numbers 0 and n/2 are real, whatever stands there
      const auto imaginary = lane_numbers<mask_of<V>>() == 1;
      first = select<V>(imaginary, V{}, first), rest = select<V>(imaginary, V{}, rest);
    }
    V a, b;
    detail::back_across_four(first, rest, a, b);
    re = join_halves(fma(-b, sines, a * cosines)), im = join_halves(fma(a, sines, b * cosines));
  }
};

namespace detail {

// One real number of each column, of one line or of two that lie `distance` apart. Behind three columns the last lane
// means nothing.
template <int Columns, int Lines, class R>
QBR_INLINE auto load_row(const R* p, int distance, bool last) {
  if constexpr (Lines == 2) return qbr::join(load<4>(p), load<4>(p + distance));
  else if constexpr (Columns != 3) return load<Columns>(p);
  else return last ? window<1>(load<4>(p - 1), vec<R, 4>{}) : load<4>(p);  // reads nothing behind the line
}
template <int Columns, int Lines, class R, class V>
QBR_INLINE void store_row(R* p, int distance, V v) {
  if constexpr (Lines == 2) store(p, lower_half(v)), store(p + distance, upper_half(v));
  else if constexpr (Columns != 3) store(p, v);
  else {
    if constexpr (sizeof(R) == 8) store(p, lower_half(v));
    else store((double*)p, ((vec<double, 2>)v)[0]);
    store(p + 2, v[2]);
  }
}

// exp(2*pi*i*c*k/N) for column c of row k, those of a second line behind those of the first.
template <int N, int Lanes, int Lines, class R, class Places>
struct lane_turns;
template <int N, int Lanes, int Lines, class R, int... I>
struct lane_turns<N, Lanes, Lines, R, std::integer_sequence<int, I...>> {
  static constexpr int angle(int i) { return i / Lanes * (i % (Lanes / Lines)); }
  static constexpr double c[] = {cosine(angle(I), N)...}, s[] = {sine(angle(I), N)...};
  alignas(32) static constexpr R cosines[] = {R(c[I])...}, sines[] = {R(s[I])...};
  alignas(32) static constexpr R sums[] = {R(c[I] + s[I])...}, differences[] = {R(c[I] - s[I])...};
};

}  // namespace detail

// Rows * Columns numbers; three columns have an odd number of rows. Two lines go together if they are floats in four
// columns.
template <int Rows, int Columns, class R, int Lines = 1>
struct columns_line {
  static_assert(Columns != 3 || Rows % 2 == 1);
  static constexpr int together = std::is_same_v<R, float> && Columns == 4 && Rows < 16 ? 2 : 1;
  static constexpr int lanes = Columns == 8 ? 8 : 4 * Lines;
  using V = vec<R, lanes>;
  using across = across_lanes<Rows, Columns>;
  using turns =
      detail::lane_turns<Rows * Columns, lanes, Lines, R, std::make_integer_sequence<int, (Rows / 2 + 1) * lanes>>;

  static QBR_INLINE void there(const R* x, R* y, int x_distance = 0, int y_distance = 0) {
    // From the last to the first, so that output k is c + i*s.
    const auto reversed = indexed([=](int j) QBR_ALWAYS_INLINE {
      return detail::load_row<Columns, Lines>(x + (j ? Rows - j : 0) * Columns, x_distance, j == 1);
    });
    network<Rows>::run(reversed, [&](int place, V c, auto... sine) QBR_ALWAYS_INLINE {
      const bool upper = 2 * place > Rows;
      const int k = upper ? Rows - place : place;
      V re = c, im{};
      if (k > 0) {
        const V cosines = load<lanes>(turns::cosines + k * lanes), sines = load<lanes>(turns::sines + k * lanes);
        if constexpr (sizeof...(sine) == 0) re = c * cosines, im = -c * sines;
        else {
          const V s = upper ? -(sine, ...) : (sine, ...);
          re = fma(s, sines, c * cosines), im = fma(-c, sines, s * cosines);
        }
      }
      across::there(re, im, reinterpret_cast<complex<R>*>(y), k, y_distance);
    });
  }
  static QBR_INLINE void back(const R* x, R* y, int x_distance = 0, int y_distance = 0) {
    V rows[Rows];  // of the sums of R-I at k and R+I at Rows-k; see rows_to_real
    unrolled<Rows / 2 + 1>([&](auto k) QBR_ALWAYS_INLINE {
      V re, im;
      across::back(reinterpret_cast<const complex<R>*>(x), k, re, im, x_distance);
      if constexpr (k == 0) rows[0] = re;
      else {
        const V sums = load<lanes>(turns::sums + k * lanes), differences = load<lanes>(turns::differences + k * lanes);
        rows[Rows - k] = fma(re, sums, im * differences);
        rows[k] = fma(-im, sums, re * differences);
      }
    });
    network<Rows>::run(rows, [&](int j, V c, auto... sine) QBR_ALWAYS_INLINE {
      auto put = [=](int row, V v)
                     QBR_ALWAYS_INLINE { detail::store_row<Columns, Lines>(y + row * Columns, y_distance, v); };
      if constexpr (sizeof...(sine) == 0) put(j, c);
      else put(j, c + (sine, ...)), put(Rows - j, c - (sine, ...));
    });
  }
};

}  // namespace qbr::dft::engine
