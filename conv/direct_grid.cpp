// Direct sums of two and more dimensions.
#include <algorithm>

#include "conv/direct.h"
#include "conv/orders.h"
#include "simd/unrolled.h"

namespace qbr::conv {

namespace {

// The part of x that an output takes in one dimension, and where it lies on y. With several outputs side by side, what
// any of them takes, and the lag of the first one.
struct span {
  int lag, first, last;

  int count() const { return last - first + 1; }
};
using window = std::array<span, most_dimensions>;

// Lanes of `yes` where the mask is set, which may be for smaller numbers.
template <class V>
QBR_INLINE V where(auto mask, V yes, V no) {
  if constexpr (is_complex<scalar_of<V>>) return {where(mask, yes.parts, no.parts)};
  else if constexpr (sizeof mask == sizeof(V)) return select((mask_of<V>)mask, yes, no);
  else return select(__builtin_convertvector(mask, mask_of<V>), yes, no);
}

template <sum_shape order, bool unit, class T, class W>
struct grid {
  const sums<T>& s;
  const int x_step = s.x.step[0], y_step = s.y.step[0];

  span clip(int d, int k, int outputs = 1) const {
    const int lag = s.start[d] + k * s.decimation[d];
    return {lag, std::max(0, 1 - outputs - lag), std::min(s.y_length[d] - 1 - lag, s.x_length[d] - 1)};
  }

  // Calls body(x, y) with the first elements of the rows from `from` on, for each position in the outer dimensions, the
  // third one fastest. `lag` is that of the second dimension.
  template <class Body>
  QBR_INLINE void for_each_plane(const window& w, int from, int lag, Body body) const {
    const T *x = s.x.at(1, from), *y = s.y.at(1, from + lag);
    auto to_first = [&](int d) {
      x += w[d].first * s.x.step[d];
      y += (w[d].first + w[d].lag) * s.y.step[d];
    };
    to_first(0);
    if (s.rank == 2) return body(x, y);
    per_dimension at;
    for (int d = 2; d < s.rank; ++d) {
      to_first(d);
      at[d] = w[d].first;
    }
    for (;;) {
      body(x, y);
      int d = 2;
      for (; d < s.rank; ++d) {
        const int back = at[d] == w[d].last ? w[d].last - w[d].first : -1;
        at[d] -= back;
        x -= back * s.x.step[d];
        y -= back * s.y.step[d];
        if (back < 0) break;
      }
      if (d >= s.rank) return;
    }
  }

  // ---- Sums of N outputs side by side. With N > 1 these take all of x in the first dimension; or all of y, if rows of
  // y lie inside of those of x: then all lanes have the same of y, but each its own of x ----

  template <int N, bool inside = false>
  QBR_INLINE vec<W, N> x_at(const T* x, int i) const {
    if constexpr (inside) return qbr::reverse(read<W, N>(x + i));
    else return read_repeated<W, N>(x + i * (unit ? 1 : x_step));
  }
  template <int N, bool inside = false>
  QBR_INLINE vec<W, N> y_at(const T* y, int i) const {
    if constexpr (inside) return read_repeated<W, N>(y + i);
    else return read<W, N, (unit || N > 1)>(y + i * (unit || N > 1 ? 1 : y_step), y_step);
  }

  // One row of n terms.
  template <int N, bool inside = false>
  QBR_INLINE vec<W, N> with_row(vec<W, N> sum, const T* x, const T* y, int n) const {
    using V = vec<W, N>;
    auto xi = [&](int i) QBR_ALWAYS_INLINE { return x_at<N, inside>(x, i); };
    auto yi = [&](int i) QBR_ALWAYS_INLINE { return y_at<N, inside>(y, i); };
    if constexpr (is_complex<W>) {
      auto term = [&](int i) QBR_ALWAYS_INLINE { return product(yi(i), xi(i)); };
      if (n > 4) {
        if constexpr (N > 1 || order.accumulators == chains.accumulators)
          return staged_sums<order>(sum, n, [&](V s, int i, bool) QBR_ALWAYS_INLINE { return s + term(i); });
        else
          return staged_sum<order>(sum, n, [&](auto lanes, int i) QBR_ALWAYS_INLINE {
            return product(read<W, lanes, unit>(y + i * (unit ? 1 : y_step), y_step),
                           read<W, lanes, unit>(x + i * (unit ? 1 : x_step), x_step));
          });
      }
      for (int i = 0; i < n; ++i) sum = sum + term(i);
      return sum;
    } else {
      if (n == 1) return fma(xi(0), yi(0), sum);
      if (n <= 4) {
        V terms = xi(0) * yi(0);
        for (int i = 1; i < n; ++i) terms = fma(xi(i), yi(i), terms);
        return sum + terms;
      }
      if constexpr (N > 1)
        return staged_sums<order>(sum, n, [&](V s, int i, bool fused) QBR_ALWAYS_INLINE {
          return fused ? fma(xi(i), yi(i), s) : s + xi(i) * yi(i);
        });
      else
        return staged_sum<order>(sum, n, [&](auto lanes, int i) QBR_ALWAYS_INLINE {
          return factors{read<W, lanes, unit>(x + i * (unit ? 1 : x_step), x_step),
                         read<W, lanes, unit>(y + i * (unit ? 1 : y_step), y_step)};
        });
    }
  }

  // ---- The same where some of the outputs lack terms, since rows of y begin or end there ----

  template <int N>
  bool in_part(const window& w) const {
    return N > 1 && (w[0].lag < 0 || w[0].lag + N - 1 + s.x_length[0] > s.y_length[0]);
  }
  template <int N>
  bool is_inside(const window& w) const {
    return w[0].lag <= 1 - N && s.y_length[0] - w[0].lag <= s.x_length[0];
  }
  // The lanes l for which a row of y has an element `place` + l, in 32-bit words of T.
  template <int N>
  QBR_INLINE auto present(int place) const {
    constexpr int each = sizeof(T) / 4, words = N * each;
    using M = vec<int32_t, words>;
    const M at = lane_numbers<M>() / each + broadcast<words>(place);
    return (at >= 0) & (at < broadcast<words>(s.y_length[0]));
  }
  // Reads nothing in the other lanes.
  template <int N>
  static QBR_INLINE vec<W, N> read_where(auto mask, const T* y) {
    vec<W, N> result;
    if constexpr (sizeof mask == 32) {
      const __m256i words = _mm256_maskload_epi32((const int*)y, (__m256i)mask);
      std::memcpy(&result, &words, sizeof result);
    } else {
      const __m256d widened = _mm256_cvtps_pd((__m128)_mm_maskload_epi32((const int*)y, (__m128i)mask));
      std::memcpy(&result, &widened, sizeof result);
    }
    return result;
  }
  // Fewer terms than fill a vector are added in turn, but for the first four.
  static constexpr int few =
      std::max(4, is_complex<W> ? 0 : (order.whole_vectors ? order.second_lanes() : order.block) - 1);
  // Up to `few` terms for each output; the first one of the row lies on element `place` of y in lane 0.
  template <int N>
  QBR_INLINE vec<W, N> with_part_of_row(vec<W, N> sum, const T* x, const T* y, int n, int place) const {
    using V = vec<W, N>;
    if constexpr (is_complex<W>) {
      for (int i = 0; i < n; ++i) {
        const auto mask = present<N>(place + i);
        sum = where(mask, sum + product(read_where<N>(mask, y + i), x_at<N>(x, i)), sum);
      }
      return sum;
    } else {
      V terms = -V{}, only = sum, in_turn = sum, count{};
      for (int i = 0; i < n; ++i) {
        const auto mask = present<N>(place + i);
        const V xi = x_at<N>(x, i), yi = read_where<N>(mask, y + i);
        only = where(mask, fma(xi, yi, sum), only);
        terms = where(mask, fma(xi, yi, terms), terms);
        if (few > 4) in_turn = where(mask, in_turn + xi * yi, in_turn);
        count = where(mask, count + 1, count);
      }
      const V up_to_four = select(count == 1, only, sum + terms);
      return few > 4 ? select(count > 4, in_turn, up_to_four) : up_to_four;
    }
  }

  // Rows from `from` to `to` of N outputs, at least one: those of a plane add up first.
  template <int N, bool inside = false>
  __attribute__((noinline)) void add_rows(const window& w, int from, int to, int lag, vec<W, N>* total) const {
    const int n = inside ? s.y_length[0] : w[0].count(), place = w[0].lag + w[0].first;
    const bool some_lack_terms = !inside && in_part<N>(w);
    if (some_lack_terms && std::min(s.x_length[0], s.y_length[0]) > few)
      return add_rows_one_by_one<N>(w, from, to, lag, total);
    for_each_plane(w, from, lag, [&](const T* x, const T* y) QBR_ALWAYS_INLINE {
      if (inside) x -= N - 1 + place, y -= place;
      vec<W, N> sum{};
      for (int r = from; r <= to; ++r, x += s.x.step[1], y += s.y.step[1]) {
        if constexpr (N > 1)
          if (some_lack_terms) {
            sum = with_part_of_row<N>(sum, x, y, n, place);
            continue;
          }
        sum = with_row<N, inside>(sum, x, y, n);
      }
      *total = *total + sum;
    });
  }
  template <int N>
  void add_rows_one_by_one(const window& w, int from, int to, int lag, vec<W, N>* total) const {
    W each[N];
    store(each, *total);
    window own = w;
    const int k = w[0].lag - s.start[0];
    for (int l = 0; l < N && k + l < s.z_length[0]; ++l) {
      own[0] = clip(0, k + l);
      add_rows<1>(own, from, to, lag, &each[l]);
    }
    *total = load<N>(each);
  }

  template <int N>
  QBR_INLINE void put(T* z, int count, vec<W, N> sums) const {
    if (count == N) return write(z, s.z.step[0], sums);
    T each[N];
    write(each, 1, sums);
    for (int l = 0; l < count; ++l) store(z + l * s.z.step[0], each[l]);
  }

  // Four outputs along the second dimension, `count` along the first one.
  template <int N, bool inside = false>
  void add_up_block(const window& w, const span (&rows)[4], T* z, int count = N) const {
    using V = vec<W, N>;
    const int from = rows[0].first, to = rows[3].last, apart = s.decimation[1] * s.y.step[1];
    V sum[4];
#pragma GCC unroll 4
    for (V& zero : sum) zero = V{};
    const int n = inside ? s.y_length[0] : w[0].count(), place = w[0].lag + w[0].first;
    const bool some_lack_terms = !inside && in_part<N>(w);
    if (from <= to)
      for_each_plane(w, from, rows[0].lag, [&](const T* x, const T* y) QBR_ALWAYS_INLINE {
        if (inside) x -= N - 1 + place, y -= place;
        V all[4] = {sum[0], sum[1], sum[2], sum[3]};
        for (int row = from; row <= to; ++row, x += s.x.step[1], y += s.y.step[1])
          for (int i = 0; i < n; ++i) {
            const V xi = x_at<N, inside>(x, i);
            if constexpr (N > 1)
              if (some_lack_terms) {
                const auto mask = present<N>(place + i);
#pragma GCC unroll 4
                for (int r = 0; r < 4; ++r)
                  all[r] = where(mask, add_product(xi, read_where<N>(mask, y + r * apart + i), all[r]), all[r]);
                continue;
              }
#pragma GCC unroll 4
            for (int r = 0; r < 4; ++r) all[r] = add_product(xi, y_at<N, inside>(y + r * apart, i), all[r]);
          }
#pragma GCC unroll 4
        for (int r = 0; r < 4; ++r) sum[r] = all[r];
      });
    for (int r = 0; r < 4; ++r) {
      auto add_alone = [&](int first, int last) QBR_ALWAYS_INLINE {
        if (first <= last) add_rows<N, inside>(w, first, last, rows[r].lag, &sum[r]);
      };
      add_alone(rows[r].first, from <= to ? from - 1 : rows[r].last);
      if (from <= to) add_alone(to + 1, rows[r].last);
      put<N>(z + r * s.z.step[1], count, sum[r]);
    }
  }
  template <int N, bool inside = false>
  void add_up_one(const window& w, const span& rows, T* z, int count = N) const {
    vec<W, N> sum{};
    add_rows<N, inside>(w, rows.first, rows.last, rows.lag, &sum);
    put<N>(z, count, sum);
  }

  // ---- Outputs whose block takes all of x in the first two dimensions: one running sum each ----

  template <int vectors>
  QBR_INLINE void add_up_whole(const window& w, int lag, int k, T* z) const {
    constexpr int lanes = full_lanes<W>;
    const int nx = s.x_length[0], rows = s.x_length[1], x_row = s.x.step[1], y_row = s.y.step[1], z_step = s.z.step[0];
    vec<W, lanes> sum[vectors]{};
    for_each_plane(w, 0, lag, [&](const T* x, const T* y) QBR_ALWAYS_INLINE {
      y += k;
      for (int r = 0; r < rows; ++r, x += x_row, y += y_row)
        for (int i = 0; i < nx; ++i) {
          const auto xi = x_at<lanes>(x, i);
#pragma GCC unroll 8
          for (int v = 0; v < vectors; ++v) sum[v] = add_product(xi, y_at<lanes>(y + v * lanes, i), sum[v]);
        }
    });
#pragma GCC unroll 8
    for (int v = 0; v < vectors; ++v) write(z + (k + v * lanes) * z_step, z_step, sum[v]);
  }
  // As many of `count` as fill some vectors; returns how many.
  __attribute__((noinline)) int add_up_whole(const window& w, int lag, int count, T* z) const {
    constexpr int lanes = full_lanes<W>, most = is_complex<W> ? 4 : 6;
    int k = 0;
    for (; count - k >= most * lanes; k += most * lanes) add_up_whole<most>(w, lag, k, z);
    for (; count - k >= 2 * lanes; k += 2 * lanes) add_up_whole<2>(w, lag, k, z);
    return k;
  }
  // The same where only every step-th output is asked for: vectors find those in between, too.
  int add_up_and_thin_out(const window& w, int lag, int count, int step, T* z) const {
    constexpr int lanes = full_lanes<W>, most = 12 * lanes;
    const int between = s.y_length[0] - s.x_length[0] - w[0].lag + 1;
    if (between < 4 * lanes) return 0;
    T all[most];
    sums<T> whole = s;
    whole.z.step[0] = 1;
    const int found = grid{whole}.add_up_whole(w, lag, std::min(between, most), all);
    count = std::min(count, (found + step - 1) / step);
    for (int k = 0; k < count; ++k) store(z + k * s.z.step[0], all[k * step]);
    return count;
  }

  void add_up_plane(window& w, T* plane) const {
    constexpr int lanes = full_lanes<W>;
    // Outputs that take all of x in the first dimension.
    const int inner = std::max(0, -s.start[0]),
              end = std::min(s.z_length[0], s.y_length[0] - s.x_length[0] - s.start[0] + 1);
    const int step = s.decimation[0];
    const bool in_lanes = step == 1 && y_step == 1, thins_out = !in_lanes && step <= lanes && y_step == 1;
    // The last vector starts earlier if it can: what lies behind its outputs takes time and may raise exceptions.
    const int last = in_lanes && end == s.z_length[0] && end - lanes >= inner ? end - lanes : end;
    for (int k1 = 0; k1 < s.z_length[1];) {
      const bool four = s.z_length[1] - k1 >= 4;
      span rows[4];
      for (int r = 0; r < (four ? 4 : 1); ++r) rows[r] = clip(1, k1 + r);
      const bool whole = four && rows[0].lag >= 0 && rows[3].lag + s.x_length[1] <= s.y_length[1];
      for (int k0 = 0; k0 < s.z_length[0];) {
        const int side_by_side = in_lanes ? std::min(lanes, s.z_length[0] - k0) : 1;
        w[0] = clip(0, k0, side_by_side);
        T* const z = plane + k0 * s.z.step[0] + k1 * s.z.step[1];
        int count = 0;
        if (whole && in_lanes && k0 >= inner)
          for (int r = 0; r < 4; ++r) count = add_up_whole(w, rows[r].lag, end - k0, z + r * s.z.step[1]);
        else if (whole && thins_out && w[0].lag >= 0)
          for (int r = 0; r < 4; ++r)
            count = add_up_and_thin_out(w, rows[r].lag, s.z_length[0] - k0, step, z + r * s.z.step[1]);
        if (!count) {
          count = side_by_side;
          if (in_lanes && unit && is_inside<lanes>(w))
            four ? add_up_block<lanes, unit>(w, rows, z, count) : add_up_one<lanes, unit>(w, rows[0], z, count);
          else if (in_lanes) four ? add_up_block<lanes>(w, rows, z, count) : add_up_one<lanes>(w, rows[0], z, count);
          else four ? add_up_block<1>(w, rows, z) : add_up_one<1>(w, rows[0], z);
        }
        k0 += count;
        if (k0 > last && k0 < end) k0 = last;
      }
      k1 += four ? 4 : 1;
    }
  }

  void run() const {
    per_dimension k{};
    window w;
    for (int d = 0; d < s.rank;) {
      T* plane = s.z.first;
      for (d = 2; d < s.rank; ++d) {
        w[d] = clip(d, k[d]);
        plane += k[d] * s.z.step[d];
      }
      add_up_plane(w, plane);
      for (d = 2; d < s.rank && ++k[d] == s.z_length[d]; ++d) k[d] = 0;
    }
  }
};

}  // namespace

template <class T, class W>
void add_up_grid(const sums<T>& s) {
  if (s.unit()) grid<order_of_row<T, W>(true), true, T, W>{s}.run();
  else grid<order_of_row<T, W>(false), false, T, W>{s}.run();
}

#define INSTANCE(T, W) template void add_up_grid<T, W>(const sums<T>&);
QBR_FOR_EACH_CONVOLUTION(INSTANCE)

}  // namespace qbr::conv
