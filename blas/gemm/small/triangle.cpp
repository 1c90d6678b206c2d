#include "blas/gemm/small/triangle.h"

#include "blas/gemm/columns/scale.h"
#include "frame/core.h"
#include "simd/extended_precision.h"
#include "simd/halves.h"
#include "simd/masks.h"
#include "simd/turned_copy.h"
#include "simd/unrolled.h"

namespace qbr::gemm {

namespace {

// Half a vector each.
template <class T>
QBR_INLINE vec<T, full_lanes<T>> load_from_two(const T* lower, const T* upper) {
  using R = real_of<T>;
  auto both = join(load<half_lanes<R>>((const R*)lower), load<half_lanes<R>>((const R*)upper));
  if constexpr (is_complex<T>) return {both};
  else return both;
}
// Complex elements as pairs of numbers, so that their other lanes raise no exception, either.
template <class T>
QBR_INLINE vec<T, full_lanes<T>> load_few(const T* p, int k) {
  if constexpr (is_complex<T>) return {load_first_quietly<2 * full_lanes<T>>(&p->re, 2 * k)};
  else return load_first_quietly<full_lanes<T>>(p, k);
}
template <class T, class V>
QBR_INLINE void store_to_two(T* lower, T* upper, V v) {
  using R = real_of<T>;
  vec<R, full_lanes<R>> parts;
  std::memcpy(&parts, &v, sizeof v);
  store((R*)lower, lower_half(parts));
  store((R*)upper, upper_half(parts));
}

// Elements of some lines as the rows of a triangle take them. Complex ones come also times i (-i for a conjugated
// factor): the parts of the factor follow one another.
template <bool Solve, class V>
struct taken {
  V x, turned;

  // The signs that times i, or -i, gives to the parts after their exchange.
  static QBR_INLINE V signs(bool conjugated) {
    if constexpr (!is_complex<scalar_of<V>>) return V{};
    else {
      using R = real_of<scalar_of<V>>;
      const R re = conjugated ? R(0) : -R(0), im = conjugated ? -R(0) : R(0);
      return broadcast<lanes_of<V>>(complex<R>{re, im});
    }
  }
  QBR_INLINE taken(V signs, V x) : x(x) {
    if constexpr (!is_complex<scalar_of<V>>) return;
    else if constexpr (lanes_of<V> == 1) turned = {flip_sign(x.im, signs.re), flip_sign(x.re, signs.im)};
    else turned = flip_sign(swap_parts(x), signs);
  }
  template <class T>
  QBR_INLINE V add_to(V sum, const T* factor) const {
    if constexpr (!is_complex<T>) {
      return step(*factor, x, sum);
    } else if constexpr (lanes_of<V> == 1) {
      sum = {step(factor->re, x.re, sum.re), step(factor->re, x.im, sum.im)};
      return {step(factor->im, turned.re, sum.re), step(factor->im, turned.im, sum.im)};
    } else {
      return {step(factor->im, turned.parts, step(factor->re, x.parts, sum.parts))};
    }
  }

 private:
  // Solves subtract. The compiler would negate each factor before it goes to all lanes.
  template <class P>
  static QBR_INLINE P step(scalar_of<P> factor, P x, P sum) {
    const P f = broadcast<lanes_of<P>>(factor);
    if constexpr (!Solve) return fma(f, x, sum);
    else if constexpr (lanes_of<P> == 1) return fnma(f, x, sum);
    else if constexpr (lanes_of<P> == 8) return (P)_mm256_fnmadd_ps((__m256)f, (__m256)x, (__m256)sum);
    else return (P)_mm256_fnmadd_pd((__m256d)f, (__m256d)x, (__m256d)sum);
  }
};

// A lower triangle, element (i, k) at a[i * row + k * column]. Lines of elements meet it, one in each lane of a vector:
// element i of them lies at x + i * step.
template <bool Solve, class T>
struct small_triangle {
  static constexpr int full = full_lanes<T>, half = half_lanes<T>;
  static constexpr int most = is_complex<T> ? 4 : 6;  // rows at a time, so that their sums stay in registers
  static constexpr int together = 16 / full;          // vectors of lines, whose chains of steps run side by side
  static constexpr int largest = largest_small_triangle<T>;

  int order;
  const T* a;
  int row, column;
  bool conjugated, unit;
  const T* reciprocals;  // of the diagonal, for solves; null for quotients

  // Rows from `first` on.
  template <int Rows, class Lanes>
  QBR_INLINE void run_rows(Lanes lanes, int first, T* x, int step) const {
    using V = vec<T, lanes>;
    const T* factor = a + first * row;
    const T* const end = factor + first * column;
    T* const own = x + first * step;
    const V signs = taken<Solve, V>::signs(conjugated);
    V y[Rows];
    auto take = [&](auto from, V value) QBR_ALWAYS_INLINE {
      const taken<Solve, V> t(signs, value);
      const T* third = factor + 3 * row;
      unrolled<Rows - from>([&](auto r) QBR_ALWAYS_INLINE {
        constexpr int i = from + r;
        y[i] = t.add_to(y[i], i < 3 ? factor + i * row : third + (i - 3) * row);
      });
    };
    if constexpr (Solve) {
      unrolled<Rows>([&](auto i) QBR_ALWAYS_INLINE { y[i] = load<lanes>(own + i * step); });
    } else {
      factor = end + (Rows - 1) * column;
      unrolled<Rows>([&](auto later) QBR_ALWAYS_INLINE {
        constexpr int i = Rows - 1 - later;
        const V value = load<lanes>(own + i * step);
        y[i] = unit ? value : taken<Solve, V>(signs, value).add_to(V{}, factor + i * row);
        if constexpr (later > 0) take(lane_count<i + 1>{}, value);
        factor -= column;
      });
      factor = a + first * row;
    }
    for (const T* other = x; factor != end; factor += column, other += step) take(lane_count<0>{}, load<lanes>(other));
    unrolled<Rows>([&](auto i) QBR_ALWAYS_INLINE {
      if constexpr (Solve) {
        if (!unit) {
          if (is_complex<T> || reciprocals) y[i] = rounded_product(broadcast<lanes>(reciprocals[first + i]), y[i]);
          else if constexpr (!is_complex<T>) y[i] = y[i] / broadcast<lanes>(factor[i * row]);
        }
        if constexpr (i + 1 < Rows) take(lane_count<i + 1>{}, y[i]);
        factor += column;
      }
      store(own + i * step, y[i]);
    });
  }

  // `count` vectors of lines, `next` from one to the other. A solve begins with the first rows, a product with the
  // last ones: the others still need the elements as they were.
  template <class Lanes>
  void run(Lanes lanes, int count, int next, T* x, int step) const {
    const int rest = order % most;
    auto run_rest = [&] {
      unrolled_order<most - 1>(rest, [&](auto rows) {
        for (int l = 0; l < count; ++l) run_rows<rows>(lanes, 0, x + l * next, step);
      });
    };
    auto run_whole = [&](int first) {
      for (int l = 0; l < count; ++l) run_rows<most>(lanes, first, x + l * next, step);
    };
    if constexpr (Solve) {
      run_rest();
      for (int i = rest; i < order; i += most) run_whole(i);
    } else {
      for (int i = order - most; i >= rest; i -= most) run_whole(i);
      run_rest();
    }
  }
  void run_vectors(int count, T* x, int step) const { run(lane_count<full>{}, count, full, x, step); }

  // Lines side by side: element i of line l at b[l + i * step].
  [[gnu::noinline]] void run_adjacent(int lines, T* b, int step) const {
    alignas(32) T last[largest * full];
    const int whole = lines / full * full, rest = lines - whole;
    // Those that fill no vector are computed apart, with some of the others if there are any.
    const int first = std::max(lines - full, 0);
    if (rest)
      for (int i = 0; i < order; ++i)
        store(last + i * full, whole ? load<full>(b + first + i * step) : load_few(b + i * step, rest));
    for (int l = 0; l < whole; l += together * full) run_vectors(std::min(together, (whole - l) / full), b + l, step);
    if (!rest) return;
    run_vectors(1, last, full);
    for (int i = 0; i < order; ++i) {
      if (whole) store(b + first + i * step, load<full>(last + i * full));
      else std::copy_n(last + i * full, rest, b + i * step);
    }
  }

  // Calls f(lines, i, to) for each square of elements: it begins with number i of its lines, and at `to` in x. The last
  // square of a line has some elements of the one before; the last line stands in for those that are missing.
  template <class F>
  QBR_INLINE void for_each_square(int lines, T* b, int ld, T* x, F f) const {
    for (int l = 0; l < lines; l += full, b += full * ld, x += full) {
      T* line[full];
      for (int k = 0; k < full; ++k) line[k] = b + std::min(k, lines - l - 1) * ld;
      for (int i = 0; i < order; i += half) {
        const int at = std::min(i, order - half);
        f(line, at, x + at * together * full);
      }
    }
  }

  // Element i of line l at b[i + l * ld]; `backwards`, element 0 is the last one. Orders from half a vector on.
  [[gnu::noinline]] void run_distant(int lines, T* b, int ld, bool backwards) const {
    constexpr int ldx = together * full;
    alignas(32) T x[largest * ldx];
    using squares = vec<T, full>[half];
    for (; lines > 0; lines -= ldx, b += ldx * ld) {
      const int now = std::min(lines, ldx);
      const bool whole = now == ldx && order % half == 0;
      if (whole) copy_turned(ldx, order, b, ld, x, ldx);
      else
        for_each_square(now, b, ld, x, [](auto& line, int i, T* to) QBR_ALWAYS_INLINE {
          squares v;
#pragma GCC unroll 4
          for (int k = 0; k < half; ++k) v[k] = load_from_two(line[k] + i, line[k + half] + i);
          turn_halves(v);
#pragma GCC unroll 4
          for (int k = 0; k < half; ++k) store(to + k * ldx, v[k]);
        });
      run_vectors((now + full - 1) / full, backwards ? x + (order - 1) * ldx : x, backwards ? -ldx : ldx);
      if (whole) copy_turned(order, ldx, x, ldx, b, ld);
      else
        for_each_square(now, b, ld, x, [](auto& line, int i, T* from) QBR_ALWAYS_INLINE {
          squares v;
#pragma GCC unroll 4
          for (int k = 0; k < half; ++k) v[k] = load<full>(from + k * ldx);
          turn_halves(v);
#pragma GCC unroll 4
          for (int k = 0; k < half; ++k) store_to_two(line[k] + i, line[k + half] + i, v[k]);
        });
    }
  }

  QBR_INLINE void run(side s, bool backwards, int lines, T* b, int ldb) const {
    const bool left = s == side::left;
    const int line = left ? ldb : 1, step = left ? 1 : ldb;
    T* const first = backwards ? b + (order - 1) * step : b;
    constexpr int few = is_complex<T> ? 3 : 5;
    if ((lines == 1 && !is_complex<T>) || (left && order < half) || (order <= few && lines <= few))
      run(lane_count<1>{}, lines, line, first, backwards ? -step : step);
    else if (left) run_distant(lines, b, ldb, backwards);
    else run_adjacent(lines, first, backwards ? -step : step);
  }
};

// Columns that lie so many bytes apart fall on the same few lines of the cache. For many lines of B they come together.
constexpr int crowded = 1024;
template <bool Solve, class T>
[[gnu::noinline]] void run_on_copy(small_triangle<Solve, T> t, side s, bool backwards, int lines, T* b, int ldb) {
  const int n = t.order;
  core::buffer<T> copy(n * n);
  if (copy) {
    for (int k = 0; k < n; ++k) {
      const int first = k + t.unit;
      const T* from = t.a + k * t.column + first * t.row;
      if (t.row < 0) std::copy_n(from - (n - 1 - first), n - first, copy + (n - 1 - k) * n);
      else std::copy_n(from, n - first, copy + first + k * n);
    }
    t.a = t.row < 0 ? copy + n * n - 1 : copy;
    t.column = t.row * n;
  }
  t.run(s, backwards, lines, b, ldb);
}

// op(A) as a lower triangle: an upper one is read from its far corner, and so are the lines that meet it.
template <bool Solve, class T>
QBR_INLINE void run(side s, triangle u, view v, bool unit, int m, int n, const T* a, int lda, const T* reciprocals,
                    T* b, int ldb) {
  const bool left = s == side::left, turned = (v == view::n) != left, backwards = (u == triangle::upper) != turned;
  const int order = left ? m : n, lines = left ? n : m;
  int row = turned ? lda : 1, column = turned ? 1 : lda;
  if (backwards) a += (order - 1) * (lda + 1), row = -row, column = -column;
  const small_triangle<Solve, T> t{order, a, row, column, v == view::c, unit, reciprocals};
  if (!turned && lda * int(sizeof(T)) % crowded == 0 && order > 12 && lines >= 16)
    run_on_copy(t, s, backwards, lines, b, ldb);
  else t.run(s, backwards, lines, b, ldb);
}

constexpr int largest_scaled = 16;

// alpha goes into the elements of A.
template <class T>
[[gnu::noinline]] void multiply_scaled(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a,
                                       int lda, T* b, int ldb) {
  const int order = s == side::left ? m : n;
  T scaled_a[largest_scaled * largest_scaled];
  if (v == view::c) alpha = conj(alpha);
  for (int j = 0; j < order; ++j) {
    const int first = u == triangle::upper ? 0 : j, last = u == triangle::upper ? j : order - 1;
    for (int i = first; i <= last; ++i)
      scaled_a[i + j * order] = i == j && unit ? alpha : scaled(alpha, a[i + j * lda]);
  }
  run<false>(s, u, v, false, m, n, scaled_a, order, (const T*)nullptr, b, ldb);
}

}  // namespace

template <class T>
void trmm_small(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  if (is_zero(alpha)) return scale_block(m, n, alpha, b, ldb);
  if (!is_one(alpha)) {
    if ((s == side::left ? m : n) <= largest_scaled) return multiply_scaled(s, u, v, unit, m, n, alpha, a, lda, b, ldb);
    scale_block(m, n, alpha, b, ldb);
  }
  run<false>(s, u, v, unit, m, n, a, lda, (const T*)nullptr, b, ldb);
}

template <class T>
bool trsm_small(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  if (is_zero(alpha)) return scale_block(m, n, alpha, b, ldb), true;
  const int order = s == side::left ? m : n;
  T reciprocals[largest_small_triangle<T>];
  if (!unit) {
    const bool backwards = (s == side::left) == ((u == triangle::upper) == (v == view::n));
    bool usable = true;
    with_exact_quotients<T>([&] {
      for (int i = 0; i < order; ++i) {
        const T d = a[i * (lda + 1)];
        if (is_subnormal(d)) return void(usable = false);  // before its reciprocal overflows
        reciprocals[backwards ? order - 1 - i : i] = divided(element<T>(1), v == view::c ? conj(d) : d);
      }
    });
    if (!usable) return false;
  }
  if (!is_one(alpha)) scale_block(m, n, alpha, b, ldb);
  run<true>(s, u, v, unit, m, n, a, lda, reciprocals, b, ldb);
  return true;
}

template <class R>
void solve_small_by_quotients(side s, triangle u, view v, bool unit, int m, int n, const R* a, int lda, R* b, int ldb) {
  run<true>(s, u, v, unit, m, n, a, lda, (const R*)nullptr, b, ldb);
}
#define INSTANTIATE_REAL(p, R) \
  template void solve_small_by_quotients(side, triangle, view, bool, int, int, const R*, int, R*, int);
QBR_FOR_EACH_REAL(INSTANTIATE_REAL)

#define INSTANTIATE(p, T)                                                                    \
  template void trmm_small(side, triangle, view, bool, int, int, T, const T*, int, T*, int); \
  template bool trsm_small(side, triangle, view, bool, int, int, T, const T*, int, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
