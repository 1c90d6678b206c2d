#include "blas/gemm/small/triangle.h"

#include "blas/gemm/blocked/kernels/panel.h"
#include "blas/gemm/columns/steps.h"
#include "blas/gemm/small/trmm_unrolled.h"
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
QBR_INLINE void store_few(T* p, int k, V v) {
  if constexpr (is_complex<T>) store_first(&p->re, 2 * k, v.parts);
  else store_first(p, k, v);
}
template <class T, class V>
QBR_INLINE void store_to_two(T* lower, T* upper, V v) {
  using R = real_of<T>;
  vec<R, full_lanes<R>> parts;
  std::memcpy(&parts, &v, sizeof v);
  store((R*)lower, lower_half(parts));
  store((R*)upper, upper_half(parts));
}

// Solved elements of some lines as the others take them. Complex ones come also times i, or -i for a conjugated factor:
// the parts of the factor follow one another.
template <class V>
struct solved {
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
  QBR_INLINE solved(V signs, V x) : x(x) {
    if constexpr (!is_complex<scalar_of<V>>) return;
    else if constexpr (lanes_of<V> == 1) turned = {flip_sign(x.im, signs.re), flip_sign(x.re, signs.im)};
    else turned = flip_sign(swap_parts(x), signs);
  }
  template <class T>
  QBR_INLINE V subtract_from(V sum, const T* factor) const {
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
  // The compiler would negate each factor before it goes to all lanes.
  template <class P>
  static QBR_INLINE P step(scalar_of<P> factor, P x, P sum) {
    const P f = broadcast<lanes_of<P>>(factor);
    if constexpr (lanes_of<P> == 1) return fnma(f, x, sum);
    else if constexpr (lanes_of<P> == 8) return (P)_mm256_fnmadd_ps((__m256)f, (__m256)x, (__m256)sum);
    else return (P)_mm256_fnmadd_pd((__m256d)f, (__m256d)x, (__m256d)sum);
  }
};

// A product adds up the elements of a line in their order: backwards where the triangle begins with the last one.
enum task { solve, multiply, multiply_backwards };

// A lower triangle, element (i, k) at a[i * row + k * column]. Lines of elements meet it, one in each lane of a vector:
// element i of them lies at x + i * step.
template <task What, class T>
struct small_triangle {
  static constexpr int full = full_lanes<T>, half = half_lanes<T>;
  static constexpr int parts = is_complex<T> ? 2 : 1;
  // Rows at a time, so that their sums stay in registers.
  static constexpr int most = !is_complex<T> ? 6 : What == solve ? 4 : 3;
  static constexpr int together = 16 / full;  // vectors of lines, whose chains of steps run side by side
  static constexpr int largest = largest_for_few_lines<T>;

  int order;
  const T* a;
  int row, column;
  bool conjugated, unit;
  const T* reciprocals;  // of the diagonal, for solves; null for quotients
  const T* alpha;        // by which the lines are multiplied before; null for 1

  // Rows of a product from `first` on. The parts of complex factors multiply each on their own, and are put together at
  // the end.
  template <int Rows, class Lanes>
  QBR_INLINE void multiply_rows(Lanes, int first, T* x, int step) const {
    using V = decltype(load_run<Lanes::value>(x));
    T* const own = x + first * step;
    auto read = [](const T* from) QBR_ALWAYS_INLINE {
      const V v = load_run<Lanes::value>(from);
      if constexpr (is_complex<T>) return v.parts;
      else return v;
    };
    using P = decltype(read(x));
    P sums[Rows][parts]{};
    const T* factor = a + first * row;
    auto add_to = [](P* sum, const T* f, P value) QBR_ALWAYS_INLINE {
      unrolled<parts>([&](auto p) QBR_ALWAYS_INLINE {
        sum[p] = fma(broadcast<lanes_of<P>>(((const real_of<T>*)f)[p]), value, sum[p]);
      });
    };
    auto add = [&](auto i, const T* f, P value) QBR_ALWAYS_INLINE { add_to(sums[i], f, value); };
    auto take = [&](auto from, P value) QBR_ALWAYS_INLINE {
      const T* third = factor + 3 * row;
      unrolled<Rows - from>([&](auto r) QBR_ALWAYS_INLINE {
        constexpr int i = from + r;
        add(lane_count<i>{}, i < 3 ? factor + i * row : third + (i - 3) * row, value);
      });
    };
    auto take_own = [&](auto k) QBR_ALWAYS_INLINE {
      const P value = read(own + k * step);
      if (unit) sums[k][0] = What == multiply_backwards ? value : sums[k][0] + value;
      else add(k, k < 3 ? factor + k * row : factor + 3 * row + (k - 3) * row, value);
      if constexpr (k + 1 < Rows) take(lane_count<k + 1>{}, value);
    };
    auto put = [&](auto i, const P* sums) QBR_ALWAYS_INLINE {
      P sum = sums[0];
      if constexpr (is_complex<T>) {  // plus the other one times i, or less that
        using namespace qbr::detail;
        const P one = broadcast<lanes_of<P>>(real_of<T>(1)), other = swapped_parts(sums[1]);
        sum = conjugated ? fma_add_subtract(one, sum, other) : fma_subtract_add(one, sum, other);
      }
      store_run<Lanes::value>(own + i * step, V{sum});
    };
    auto finish = [&](auto i) QBR_ALWAYS_INLINE { put(i, sums[i]); };
    if constexpr (is_complex<T> && What == multiply)
      if (!first) {  // row by row, as all elements have a register
        P x[Rows];
        unrolled<Rows>([&](auto k) QBR_ALWAYS_INLINE { x[k] = read(own + k * step); });
        return unrolled<Rows>([&](auto i) QBR_ALWAYS_INLINE {
          P sum[parts]{};
          unrolled<i>([&](auto k) QBR_ALWAYS_INLINE { add_to(sum, factor + i * row + k * column, x[k]); });
          if (unit) sum[0] += x[i];
          else add_to(sum, factor + i * (row + column), x[i]);
          put(i, sum);
        });
      }
    if constexpr (What == multiply_backwards) {
      factor += (first + Rows - 1) * column;
      unrolled<Rows>([&](auto later) QBR_ALWAYS_INLINE {
        take_own(lane_count<Rows - 1 - later>{});
        factor -= column;
      });
      const T* other = own;
      for (int k = first; k > 0; --k, factor -= column) take(lane_count<0>{}, read(other -= step));
      unrolled<Rows>(finish);
    } else {
      const T* other = x;
      for (int k = first; k > 0; --k, factor += column, other += step) take(lane_count<0>{}, read(other));
      unrolled<Rows>([&](auto k) QBR_ALWAYS_INLINE {
        take_own(lane_count<k>{});
        factor += column;
        finish(k);
      });
    }
  }

  // Rows of a solve from `first` on.
  template <int Rows, class Lanes>
  QBR_INLINE void solve_rows(Lanes lanes, int first, T* x, int step) const {
    using V = vec<T, lanes>;
    const T* factor = a + first * row;
    const T* const end = factor + first * column;
    T* const own = x + first * step;
    const V signs = solved<V>::signs(conjugated);
    V y[Rows];
    auto take = [&](auto from, V value) QBR_ALWAYS_INLINE {
      const solved<V> t(signs, value);
      const T* third = factor + 3 * row;
      unrolled<Rows - from>([&](auto r) QBR_ALWAYS_INLINE {
        constexpr int i = from + r;
        y[i] = t.subtract_from(y[i], i < 3 ? factor + i * row : third + (i - 3) * row);
      });
    };
    unrolled<Rows>([&](auto i) QBR_ALWAYS_INLINE { y[i] = load<lanes>(own + i * step); });
    for (const T* other = x; factor != end; factor += column, other += step) take(lane_count<0>{}, load<lanes>(other));
    unrolled<Rows>([&](auto i) QBR_ALWAYS_INLINE {
      if (!unit) {
        if (is_complex<T> || reciprocals) y[i] = rounded_product(broadcast<lanes>(reciprocals[first + i]), y[i]);
        else if constexpr (!is_complex<T>) y[i] = y[i] / broadcast<lanes>(factor[i * row]);
      }
      if constexpr (i + 1 < Rows) take(lane_count<i + 1>{}, y[i]);
      factor += column;
      store(own + i * step, y[i]);
    });
  }
  template <int Rows, class Lanes>
  QBR_INLINE void run_rows(Lanes lanes, int first, T* x, int step) const {
    if constexpr (What == solve) solve_rows<Rows>(lanes, first, x, step);
    else multiply_rows<Rows>(lanes, first, x, step);
  }

  template <class Lanes>
  [[gnu::noinline]] void scale(Lanes lanes, int count, int next, T* x, int step) const {
    if constexpr (lanes == 1)
      if (order >= 16 && std::abs(step) == 1)
        return scale_block(order, count, *alpha, step > 0 ? x : x - (order - 1), next);
    const auto factor = broadcast<lanes>(*alpha);
    for (int i = 0; i < order; ++i, x += step)
      for (int l = 0; l < count; ++l) store(x + l * next, scaled(factor, load<lanes>(x + l * next)));
  }

  // `count` vectors of lines, `next` from one to the other. A solve begins with the first rows, a product with the
  // last ones: the others still need the elements as they were.
  template <class Lanes>
  void run(Lanes lanes, int count, int next, T* x, int step) const {
    if (alpha) scale(lanes, count, next, x, step);
    const int rest = order % most;
    auto run_rest = [&] {
      unrolled_order<most - 1>(rest, [&](auto rows) {
        for (int l = 0; l < count; ++l) run_rows<rows>(lanes, 0, x + l * next, step);
      });
    };
    auto run_whole = [&](int first) {
      for (int l = 0; l < count; ++l) run_rows<most>(lanes, first, x + l * next, step);
    };
    if constexpr (What == solve) {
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
      else store_few(b + i * step, rest, load<full>(last + i * full));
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
template <task What, class T>
[[gnu::noinline]] void run_on_copy(small_triangle<What, T> t, side s, bool backwards, int lines, T* b, int ldb) {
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
template <task What, class T>
QBR_INLINE void run(side s, triangle u, view v, bool unit, int m, int n, const T* alpha, const T* a, int lda,
                    const T* reciprocals, T* b, int ldb) {
  const bool left = s == side::left, turned = (v == view::n) != left, backwards = (u == triangle::upper) != turned;
  const int order = left ? m : n, lines = left ? n : m;
  int row = turned ? lda : 1, column = turned ? 1 : lda;
  if (backwards) a += (order - 1) * (lda + 1), row = -row, column = -column;
  auto run_as = [=](auto task) QBR_ALWAYS_INLINE {
    const small_triangle<task, T> t{order, a, row, column, v == view::c, unit, reciprocals, alpha};
    if (!turned && lda * int(sizeof(T)) % crowded == 0 && order > 12 && lines >= 16)
      run_on_copy(t, s, backwards, lines, b, ldb);
    else t.run(s, backwards, lines, b, ldb);
  };
  if constexpr (What != multiply) run_as(std::integral_constant<task, What>{});
  else if (backwards) run_as(std::integral_constant<task, multiply_backwards>{});
  else run_as(std::integral_constant<task, multiply>{});
}

// Nothing fixes an order for so few real elements: backwards takes a little less time.
template <class T>
constexpr task multiply_few = is_complex<T> ? multiply : multiply_backwards;

// alpha goes into the elements of A.
template <class T>
[[gnu::noinline]] void multiply_scaled(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a,
                                       int lda, T* b, int ldb) {
  const int order = s == side::left ? m : n;
  T scaled_a[largest_unrolled * largest_unrolled];
  if (v == view::c) alpha = conj(alpha);
  for (int j = 0; j < order; ++j) {
    const range r = triangle_rows(u, j, order);
    for (int i = r.first; i < r.last; ++i)
      scaled_a[i + j * order] = i == j && unit ? alpha : scaled(alpha, a[i + j * lda]);
  }
  run<multiply_few<T>>(s, u, v, false, m, n, (const T*)nullptr, scaled_a, order, (const T*)nullptr, b, ldb);
}

}  // namespace

template <class T>
void trmm_small(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  if (is_zero(alpha)) return scale_block(m, n, alpha, b, ldb);
  const T* const factor = is_one(alpha) ? nullptr : &alpha;
  const int order = s == side::left ? m : n, lines = s == side::left ? n : m;
  if (order <= largest_unrolled) {
    constexpr int many = 4;  // times the order: then a complex alpha, too, takes less time in A than in B
    if (factor && (!is_complex<T> || lines > many * order))
      return multiply_scaled(s, u, v, unit, m, n, alpha, a, lda, b, ldb);
    if (!is_complex<T>) return run<multiply_few<T>>(s, u, v, unit, m, n, factor, a, lda, (const T*)nullptr, b, ldb);
  }
  run<multiply>(s, u, v, unit, m, n, factor, a, lda, (const T*)nullptr, b, ldb);
}

template <class T>
bool trsm_small(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  if (is_zero(alpha)) return scale_block(m, n, alpha, b, ldb), true;
  const int order = s == side::left ? m : n, lines = s == side::left ? n : m;
  T reciprocals[largest_for_few_lines<T>];
  const bool by_quotients = !is_complex<T> && order < full_lanes<T> && lines <= few_lines;
  if (!unit && !by_quotients) {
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
  run<solve>(s, u, v, unit, m, n, is_one(alpha) ? nullptr : &alpha, a, lda, by_quotients ? nullptr : reciprocals, b,
             ldb);
  return true;
}

template <class R>
void solve_small_by_quotients(side s, triangle u, view v, bool unit, int m, int n, const R* a, int lda, R* b, int ldb) {
  run<solve>(s, u, v, unit, m, n, (const R*)nullptr, a, lda, (const R*)nullptr, b, ldb);
}
#define INSTANTIATE_REAL(p, R) \
  template void solve_small_by_quotients(side, triangle, view, bool, int, int, const R*, int, R*, int);
QBR_FOR_EACH_REAL(INSTANTIATE_REAL)

#define INSTANTIATE(p, T)                                                                    \
  template void trmm_small(side, triangle, view, bool, int, int, T, const T*, int, T*, int); \
  template bool trsm_small(side, triangle, view, bool, int, int, T, const T*, int, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
