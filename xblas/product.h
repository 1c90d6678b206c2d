// y := alpha * op(A) * x + beta * y with sums in a precision of the caller's choice. x may come in two parts, head and
// tail, which are multiplied separately.
//
// Rows lie in lanes. The sum of a row takes its terms in the order of the columns, so it has the same bits whatever
// rows are beside it.
#pragma once

#include <cstring>

#include "blas/strided.h"
#include "simd/unrolled.h"
#include "xblas/double_double.h"
#include "xblas/matrix.h"

namespace qbr::xblas {

template <class R>
QBR_INLINE R head(R v) {
  return v;
}
template <class R>
QBR_INLINE R head(double_double<R> v) {
  return v.head;
}
template <class T, class S>
QBR_INLINE void store_rounded(T* y, S v) {
  if constexpr (is_complex<T>) *y = {real_of<T>(head(v.re)), real_of<T>(head(v.im))};
  else *y = T(head(v));
}

// Sums over R, or over double_double<R>.
template <class T, class R, bool Extra, int Parts>
class matrix_vector_product {
  static constexpr int lanes = full_lanes<R>;
  using V = vec<R, lanes>;
  // Vectors of rows side by side, where one alone would wait for its own results.
  static constexpr int most_vectors = is_complex<T> ? (Extra ? 2 / Parts : 1) : 4 / Parts;
  // Only sums of plain real numbers know fused steps, and each has its place.
  static constexpr bool fuses = !Extra && !is_complex<T>;

  template <class V>
  using number = std::conditional_t<is_complex<T>, complex<V>, V>;
  template <class V>
  struct sums {
    number<std::conditional_t<Extra, double_double<V>, V>> part[Parts];
  };

 public:
  matrix_vector_product(const matrix<T>& m, T alpha, const T* const (&x)[Parts], int incx, T beta, strided<T> y)
      : m_(m),
        alpha_(widened<1>(&alpha, 1)),
        beta_(widened<1>(&beta, 1)),
        y_(y),
        incx_(incx),
        reads_y_(!is_zero(beta) || !(m.kind == shape::general || (Parts == 1 && is_one(alpha) && m.symmetric()))) {
    for (int p = 0; p < Parts; ++p) x_[p] = strided(x[p], m.columns, incx).first;
  }

  void run() {
    if (is_zero(alpha_) && (m_.kind == shape::general || (m_.symmetric() && Parts == 1))) return scale_y();
    add_products();
  }

  // Few rows have too little in common for lanes.
  static QBR_INLINE bool has_few_rows(const matrix<T>& m) {
    return !m.banded() && m.rows < (m.symmetric() ? 40 : is_complex<T> ? 11 : 14) && m.columns < 40;
  }
  // The same for them in plain loops; alpha is not zero. Exports take it in.
  QBR_INLINE void run_few() const {
    if constexpr (std::is_same_v<T, double>) return run_few_doubles();
    const int incx = incx_, down = m_.down, across = m_.across, columns = m_.columns, rows = m_.rows;
    const bool symmetric = m_.symmetric(), conjugated = m_.conjugated, left_conjugated = m_.left_conjugated;
    for (int i = 0; i < rows; ++i) {
      sums<R> s{};
      for (int p = 0; p < Parts; ++p) {
        auto sum = s.part[p];
        const T *x = x_[p], *a = m_.a + i * (symmetric ? across : down);
        auto add = [&](int count, int step, bool conjugated) QBR_ALWAYS_INLINE {
          for (; count > 0; --count, a += step, x += incx) {
            auto aj = widened<1>(a, 1);
            if (conjugated) aj = conj(aj);
            sum = sum + times(aj, widened<1>(x, 1));
          }
        };
        int left = 0;
        if (symmetric) {
          add(left = i, down, left_conjugated);
          if constexpr (is_complex<T>)
            if (m_.kind == shape::hermitian) {
              const auto x0 = widened<1>(x, 1);
              const R d = a->re;
              sum = {fma(d, x0.re, sum.re), fma(d, x0.im, sum.im)};
              a += across, x += incx, ++left;
            }
        }
        add(columns - left, across, conjugated);
        s.part[p] = sum;
      }
      store_rounded(&y_[i], finished<1>(s, &y_[i]));
    }
  }

 private:
  // Sums of doubles have places for fused steps here, too. Those of both parts of x go together.
  QBR_INLINE void run_few_doubles() const {
    enum steps { plain, last_fused, all_fused };
    const int incx = incx_, down = m_.down, across = m_.across, columns = m_.columns, rows = m_.rows;
    const bool symmetric = m_.symmetric();
    auto row = [&]<steps Left, steps Right>(int i) QBR_ALWAYS_INLINE {
      const T *a = m_.a + i * (symmetric ? across : down), *x = x_[0], *x2 = x_[Parts - 1];
      T sum = 0, sum2 = 0;
      auto add = [&]<steps Steps>(int count, int step) QBR_ALWAYS_INLINE {
        auto add_term = [&](bool fused) QBR_ALWAYS_INLINE {
          sum = fused ? fma(*a, *x, sum) : sum + *a * *x;
          if (Parts == 2) sum2 = fused ? fma(*a, *x2, sum2) : sum2 + *a * *x2, x2 += incx;
          a += step, x += incx;
        };
        for (count -= Steps == last_fused; count > 0; --count) add_term(Steps == all_fused);
        if (Steps == last_fused) add_term(true);
      };
      if (symmetric) add.template operator()<Left>(i, down);
      add.template operator()<Right>(symmetric ? columns - i : columns, across);
      sums<R> s;
      s.part[0] = sum, s.part[Parts - 1] = Parts == 2 ? sum2 : sum;
      y_[i] = finished<1>(s, &y_[i]);
    };
    int i = 0;
    if (symmetric) {
      if constexpr (Parts == 1) {
        // Two rows at a time, for one alone would wait for its own sum.
        const T* x = x_[0];
        auto add = [&](T& sum, const T* a, int at, bool fused)
                       QBR_ALWAYS_INLINE { sum = fused ? fma(*a, x[at], sum) : sum + *a * x[at]; };
        const bool odd = rows % 2;
        for (; i + 1 < rows; i += 2) {
          const T *a = m_.a + i * across, *b = a + across;
          T sum = 0, next = 0;
          int at = 0;
          for (int j = 0; j < i; ++j, a += down, b += down, at += incx) add(sum, a, at, false), add(next, b, at, false);
          add(sum, a, at, false), add(next, b, at, true);
          a += across, b += down, at += incx;
          for (int j = i + 2; j < rows; ++j, a += across, b += across, at += incx)
            add(sum, a, at, false), add(next, b, at, false);
          add(sum, a, at, odd), add(next, b, at, !odd);
          y_[i] = finished<1>(sums<R>{{sum}}, &y_[i]);
          y_[i + 1] = finished<1>(sums<R>{{next}}, &y_[i + 1]);
        }
        if (odd) row.template operator()<plain, last_fused>(i);
      } else {
        auto run = [&]<steps Even, steps Odd>() QBR_ALWAYS_INLINE {
          for (; i < rows; ++i) {
            row.template operator()<plain, Even>(i);
            if (++i < rows) row.template operator()<last_fused, Odd>(i);
          }
        };
        rows % 2 ? run.template operator()<last_fused, plain>() : run.template operator()<plain, last_fused>();
      }
      return;
    }
    for (const int end = rows_fused(); i < end; ++i) row.template operator()<plain, all_fused>(i);
    if (columns % 2 && !unread())
      for (; i < rows; ++i) row.template operator()<plain, last_fused>(i);
    for (; i < rows; ++i) row.template operator()<plain, plain>(i);
  }

  // Products of two elements, and of a sum and an element.
  template <class A, class B>
  static QBR_INLINE auto times(A a, B b) {
    if constexpr (!Extra || !std::is_same_v<A, B>) return product(a, b);
    else if constexpr (std::is_same_v<real_of<T>, float>) return exact_short_product(a, b);
    else return exact_product(a, b);
  }
  // a * b + c, plain real numbers in one step.
  template <class A, class B, class C>
  static QBR_INLINE C times_add(A a, B b, C c) {
    if constexpr (!Extra && !is_complex<C>) return fma(a, b, c);
    else return c + times(a, b);
  }

  // Elements `step` apart; 0 repeats one.
  template <int N, class E>
  static QBR_INLINE vec<R, N> widened(const E* p, int step) {
    if constexpr (N == 1) return R(*p);
    else {
      if (step == 0) return broadcast<N>(R(*p));
      if constexpr (!std::is_same_v<E, R>)
        if (step == 1) return load_widened<N>(p);
      return __builtin_convertvector(step == 1 ? load<N>(p) : load_strided<N>(p, step), vec<R, N>);
    }
  }
  template <int N, class E>
  static QBR_INLINE complex<vec<R, N>> widened(const complex<E>* p, int step) {
    return {widened<N>(&p->re, 2 * step), widened<N>(&p->im, 2 * step)};
  }

  void scale_y() {
    for (int i = 0; i < m_.rows; ++i) {
      if (reads_y_) store_rounded(&y_[i], times(widened<1>(&y_[i], 1), beta_));
      else y_[i] = T{};
    }
  }

  // A general matrix fuses all steps of its first rows when y is not read, and then none; otherwise each run of an odd
  // number of terms ends with a fused one.
  bool unread() const { return m_.kind == shape::general && is_zero(beta_); }
  int rows_fused() const {
    const int group = (Parts == 2 ? 1 : 2) * lanes;
    return unread() && (Parts == 2 || is_one(alpha_)) ? m_.rows / group * group : 0;
  }

  void add_products() {
    const int rows_fused = this->rows_fused();
    last_fused_ = !unread();
    int i = 0;
    auto add_alone = [&](int end) {
      for (; i < end; ++i) all_fused_ = i < rows_fused, add_row(i);
    };
    // The first and last rows of a narrow band, and those of small ones, have too little in common for lanes.
    // Double-doubles take them in lanes all the same, and rows of more than a few real terms in several vectors.
    const int whole = std::min(m_.rows, m_.columns - m_.above) - m_.below, terms = m_.below + m_.above + 1;
    const bool narrow = m_.banded() && (Extra ? whole >= lanes && terms <= (is_complex<T> ? 16 : 6) : terms <= 16);
    if (narrow) {
      if (!Extra || m_.below == 1) add_alone(std::min(m_.rows, m_.below));
      while (i < std::min(m_.rows, m_.below)) i += add_rows<1>(i);
      add_narrow_rows(i);
    }
    if (!Extra && (narrow || (m_.banded() && m_.rows < 40 && m_.columns < 40))) add_alone(m_.rows);
    while (i < m_.rows) {
      all_fused_ = i < rows_fused;
      i += m_.rows - i >= most_vectors * lanes ? add_rows<most_vectors>(i) : add_rows<1>(i);
    }
  }

  // Of a narrow band, the rows from i on that have all diagonals, as far as they fill vectors
  void add_narrow_rows(int& i) {
    const int terms = m_.below + m_.above + 1, end = std::min(m_.rows, m_.columns - m_.above);
    const int incx = incx_, across = m_.across, down = m_.down, fused = fuses && terms % 2;
    const bool conjugated = m_.conjugated;
    const T* row = m_.at(i, 0);
    for (int at = (i - m_.below) * incx; end - i >= lanes; i += lanes, row += lanes * down, at += lanes * incx) {
      sums<V> s{};
      for (int j = 0; j < terms; ++j) {
        auto a = widened<lanes>(row + j * across, down);
        if (conjugated) a = conj(a);
        for (int p = 0; p < Parts; ++p)
          add_term(s.part[p], a, widened<lanes>(x_[p] + at + j * incx, incx), j == terms - fused);
      }
      finish_rows(s, i);
    }
  }
  // Row i without lanes
  void add_row(int i) {
    sums<R> s{};
    for (int p = 0; p < Parts; ++p) s.part[p] = row_sum(s.part[p], x_[p], i, 0, m_.end(i));
    store_rounded(&y_[i], finished<1>(s, &y_[i]));
  }

  // Finishes row i and those that go with it; returns their number.
  template <int K>
  int add_rows(int i) {
    // The last rows go together with some that are done.
    int top = std::clamp(m_.rows - K * lanes, 0, i), bottom = std::min(top + K * lanes, m_.rows);
    sums<V> s[K]{};
    if (bottom - top < lanes) add_apart(*s, top, m_.first(bottom - 1), m_.end(top));
    else add<K>(s, top, m_.first(bottom - 1), m_.end(top));
    if (top == i && bottom == top + K * lanes) {
      for (int k = 0; k < K; ++k) finish_rows(s[k], i + k * lanes);
      return K * lanes;
    }
    for (int r = i; r < bottom; ++r) {
      auto sum = lane(s[(r - top) / lanes], (r - top) % lanes);
      store_rounded(&y_[r], finished<1>(sum, &y_[r]));
    }
    return bottom - i;
  }

  // Stores a vector of rows from row i on. Double-doubles take so many steps that the code stands apart, once.
  QBR_INLINE void finish_rows(const sums<V>& s, int i) const {
    if constexpr (Extra) finish_apart(s, i);
    else finish_in_line(s, i);
  }
  [[gnu::noinline]] void finish_apart(const sums<V>& s, int i) const { finish_in_line(s, i); }
  QBR_INLINE void finish_in_line(const sums<V>& s, int i) const {
    T* y = &y_[i];
    auto result = finished<lanes>(s, y);
    if constexpr (is_complex<T>) {
      using E = vec<real_of<T>, lanes>;
      auto re = __builtin_convertvector(head(result.re), E), im = __builtin_convertvector(head(result.im), E);
#pragma GCC unroll 8
      for (int l = 0; l < lanes; ++l) y[l * y_.step] = {re[l], im[l]};
    } else {
      auto rounded = __builtin_convertvector(head(result), vec<T, lanes>);
      if (y_.step == 1) store(y, rounded);
      else store_strided(y, y_.step, rounded);
    }
  }

  // The terms of columns j to `to` in K vectors of rows: whole stretches together, the others in smaller pieces.
  template <int K>
  void add(sums<V>* s, int top, int j, int to) {
    auto together = [&](bool left, int end) {
      end = std::min(end, to);
      add_together<K>(s, top, left, j, end);
      j = std::max(j, end);
    };
    auto apart = [&](int end) {
      end = std::min(end, to);
      if (j >= end) return;
      if constexpr (K == 1) add_apart(*s, top, j, end);
      else
        for (int k = 0; k < K; ++k) add<1>(s + k, top + k * lanes, j, end);
      j = end;
    };
    int bottom = top + K * lanes - 1;
    bool alike = !m_.symmetric() && m_.first(top) == m_.first(bottom) && m_.end(top) == m_.end(bottom);
    int last = fuses && !alike;  // a term that is fused in some of the rows only
    apart(m_.first(top));
    if (m_.symmetric()) together(true, top - last), apart(bottom + 1);
    together(false, m_.end(bottom) - last);
    apart(to);
  }

  template <int K>
  void add_together(sums<V>* s, int top, bool left, int j, int to) {
    if (j >= to) return;
    bool near = (left ? m_.across : m_.down) == 1 && !m_.banded();
    auto with = [&](auto fused, int j, int to) {
      if (near) add_stretch<K, fused, true>(s, top, left, j, to);
      else add_stretch<K, fused, false>(s, top, left, j, to);
    };
    if constexpr (fuses) {
      int first_fused = all_fused_ ? j : to - (last_fused(top, left) == to - 1);
      with(std::false_type{}, j, first_fused);
      with(std::true_type{}, first_fused, to);
    } else {
      with(std::false_type{}, j, to);
    }
  }

  // Near: the rows of a column are neighbours, and all take the same x.
  template <int K, bool Fused, bool Near>
  void add_stretch(sums<V>* s, int top, bool left, int j, int to) {
    int down = Near ? 1 : left ? m_.across : m_.down, across = left ? m_.down : m_.across;
    int x_down = Near || !m_.banded() ? 0 : incx_;
    bool conjugated = left ? m_.left_conjugated : m_.conjugated;
    sums<V> sum[K];
    std::copy_n(s, K, sum);
    const T* a = left ? m_.at(j, top) : m_.at(top, j);
    int at = m_.partner(top, j) * incx_;
    // Where rows lie in one piece, squares of them are turned. Double-doubles would wait for each other here.
    if constexpr (!Near && fuses)
      if (across == 1 && x_down == 0)
        for (; to - j >= lanes; j += lanes, a += lanes, at += lanes * incx_)
          for (int k = 0; k < K; ++k) {
            V tile[lanes];
#pragma GCC unroll 8
            for (int r = 0; r < lanes; ++r) tile[r] = widened<lanes>(a + (k * lanes + r) * down, 1);
            transpose(tile);
#pragma GCC unroll 8
            for (int c = 0; c < lanes; ++c)
              for (int p = 0; p < Parts; ++p)
                add_term(sum[k].part[p], tile[c], widened<lanes>(x_[p] + at + c * incx_, 0), Fused);
          }
    for (; j < to; ++j, a += across, at += incx_)
#pragma GCC unroll 4
      for (int k = 0; k < K; ++k) {
        auto e = widened<lanes>(a + k * lanes * down, down);
        if (conjugated) e = conj(e);
#pragma GCC unroll 2
        for (int p = 0; p < Parts; ++p)
          add_term(sum[k].part[p], e, widened<lanes>(x_[p] + at + k * lanes * x_down, x_down), Fused);
      }
    std::copy_n(sum, K, s);
  }

  // Row by row, where they differ.
  void add_apart(sums<V>& s, int top, int from, int to) {
    for (int i = top; i < std::min(top + lanes, m_.rows); ++i) {
      auto sum = lane(s, i - top);
      for (int p = 0; p < Parts; ++p) sum.part[p] = row_sum(sum.part[p], x_[p], i, from, to);
      set_lane(s, i - top, sum);
    }
  }

  template <class S>
  QBR_INLINE S row_sum(S sum, const T* x, int i, int from, int to) const {
    int j = std::max(from, m_.first(i)), end = std::min(to, m_.end(i));
    const int incx = incx_;
    x += m_.partner(i, j) * incx;
    auto add = [&](int end, bool left) QBR_ALWAYS_INLINE {
      if (j >= end) return;
      const T *a = left ? m_.at(j, i) : m_.at(i, j), *xj = x;
      const int across = left ? m_.down : m_.across;
      const bool conjugated = left ? m_.left_conjugated : m_.conjugated, banded = m_.banded();
      // All terms of a row are fused, none, or the last one.
      int plain = end - j, fused = 0;
      if (fuses) fused = all_fused_ ? plain : last_fused(i, left) == end - 1;
      plain -= fused;
      S s = sum;
      if constexpr (is_complex<T>) {
        if (!left && m_.kind == shape::hermitian && i == j) {
          auto aj = widened<1>(a, 1), x0 = widened<1>(xj, 1);
          s = {times_add(aj.re, x0.re, s.re), times_add(aj.re, x0.im, s.im)};
          a += across, xj += incx, --plain;
        }
      }
      for (; plain > 0; --plain, a += across, xj += incx) {
        auto aj = widened<1>(a, 1), x0 = widened<1>(xj, 1);
        if (conjugated) aj = conj(aj);
        if (is_complex<T> && banded) std::swap(aj, x0);  // a band splits x
        s = s + times(aj, x0);
      }
      for (; fused > 0; --fused, a += across, xj += incx) s = times_add(widened<1>(a, 1), widened<1>(xj, 1), s);
      sum = s, x = xj, j = end;
    };
    if (m_.symmetric()) add(std::min(end, i), true);
    add(end, false);
    return sum;
  }

  // The column of the only fused term to the left of the diagonal, or from it on; -1 without one.
  int last_fused(int i, bool left) const {
    int first = m_.symmetric() && !left ? i : m_.first(i), end = left ? i : m_.end(i);
    return last_fused_ && (end - first) % 2 ? end - 1 : -1;
  }

  template <class S, class W>
  QBR_INLINE void add_term(S& sum, W a, W x, bool fused) const {
    if (is_complex<T> && m_.banded()) std::swap(a, x);  // a band splits x
    sum = fused ? times_add(a, x, sum) : sum + times(a, x);
  }

  // alpha * sum + beta * y, for one row or several. A y that does not count is not even read: it may hold anything.
  template <int Rows, class S>
  QBR_INLINE auto finished(const S& s, const T* y) const {
    auto old = [=, this] { return widened<Rows>(y, y_.step); };
    using N = decltype(old());
    const N alpha = spread<N>(alpha_), beta = spread<N>(beta_);
    auto first = s.part[0], last = s.part[Parts - 1];
    bool one = is_one(alpha_);
    auto plus_y = [&](auto s) { return m_.banded() ? times_add(beta, old(), s) : times_add(old(), beta, s); };
    auto scaled_plus_y = [&](auto s) {
      if constexpr (fuses) return fma(s, alpha, old() * beta);
      else return plus_y(times(s, alpha));
    };
    if constexpr (Parts == 2) {
      if (m_.symmetric()) return scaled_plus_y(first + last);
      auto both = one && m_.kind == shape::general ? first + last : times_add(first, alpha, times(last, alpha));
      return reads_y_ ? plus_y(both) : both;
    } else {
      if (!reads_y_) return one ? first : times(first, alpha);
      return one && m_.symmetric() ? plus_y(first) : scaled_plus_y(first);
    }
  }
  // The same number in all lanes of N.
  template <class N>
  static QBR_INLINE N spread(number<R> v) {
    if constexpr (std::is_same_v<N, number<R>>) return v;
    else if constexpr (is_complex<T>) return {broadcast<lanes>(v.re), broadcast<lanes>(v.im)};
    else return broadcast<lanes>(v);
  }

  // One row of the lanes.
  static sums<R> lane(const sums<V>& s, int l) {
    sums<R> one;
    for (unsigned q = 0; q < sizeof one / sizeof(R); ++q)
      std::memcpy((R*)&one + q, (const R*)&s + q * lanes + l, sizeof(R));
    return one;
  }
  static void set_lane(sums<V>& s, int l, const sums<R>& one) {
    for (unsigned q = 0; q < sizeof one / sizeof(R); ++q)
      std::memcpy((R*)&s + q * lanes + l, (const R*)&one + q, sizeof(R));
  }

  const matrix<T>& m_;
  number<R> alpha_, beta_;
  strided<T> y_;
  int incx_;
  const bool reads_y_;
  const T* x_[Parts];
  bool all_fused_, last_fused_;
};

}  // namespace qbr::xblas
