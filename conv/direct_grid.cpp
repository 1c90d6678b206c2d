// Direct sums of two and more dimensions.
#include <algorithm>

#include "conv/direct.h"
#include "conv/orders.h"
#include "simd/unrolled.h"

namespace qbr::conv {

namespace {

// The part of x that an output takes, and where it lies on y.
struct window {
  per_dimension lag, first, last;
};

template <sum_shape order, bool unit, class T, class W>
struct grid {
  const sums<T>& s;
  const int x_step = s.x.step[0], y_step = s.y.step[0];

  void clip(window& w, int d, int k) const {
    const int lag = w.lag[d] = s.start[d] + k * s.decimation[d];
    w.first[d] = std::max(0, -lag);
    w.last[d] = std::min(s.y_length[d] - 1 - lag, s.x_length[d] - 1);
  }

  // Calls body(x, y) with the first elements of the rows from `from` on, for each position in the outer dimensions, the
  // third one fastest. `lag` is that of the second dimension.
  template <class Body>
  QBR_INLINE void for_each_plane(const window& w, int from, int lag, Body body) const {
    const T *x = s.x.at(1, from), *y = s.y.at(1, from + lag);
    auto to_first = [&](int d) {
      x += w.first[d] * s.x.step[d];
      y += (w.first[d] + w.lag[d]) * s.y.step[d];
    };
    to_first(0);
    if (s.rank == 2) return body(x, y);
    per_dimension at;
    for (int d = 2; d < s.rank; ++d) {
      to_first(d);
      at[d] = w.first[d];
    }
    for (;;) {
      body(x, y);
      int d = 2;
      for (; d < s.rank; ++d) {
        const int back = at[d] == w.last[d] ? w.last[d] - w.first[d] : -1;
        at[d] -= back;
        x -= back * s.x.step[d];
        y -= back * s.y.step[d];
        if (back < 0) break;
      }
      if (d >= s.rank) return;
    }
  }

  // ---- Sums of N outputs side by side. With N > 1 these take all of x in the first dimension ----

  template <int N>
  QBR_INLINE vec<W, N> x_at(const T* x, int i) const {
    return broadcast<N>(read<W, 1>(x + i * (unit ? 1 : x_step)));
  }
  template <int N>
  QBR_INLINE vec<W, N> y_at(const T* y, int i) const {
    return read<W, N, (unit || N > 1)>(y + i * (unit || N > 1 ? 1 : y_step), y_step);
  }

  // One row of n terms.
  template <int N>
  QBR_INLINE vec<W, N> with_row(vec<W, N> sum, const T* x, const T* y, int n) const {
    using V = vec<W, N>;
    auto xi = [&](int i) QBR_ALWAYS_INLINE { return x_at<N>(x, i); };
    auto yi = [&](int i) QBR_ALWAYS_INLINE { return y_at<N>(y, i); };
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

  // Rows from `from` to `to` of one output: those of a plane add up first.
  template <int N>
  __attribute__((noinline)) void add_rows(const window& w, int from, int to, int lag, vec<W, N>* total) const {
    if (to < from) return;
    const int n = w.last[0] - w.first[0] + 1;
    for_each_plane(w, from, lag, [&](const T* x, const T* y) QBR_ALWAYS_INLINE {
      vec<W, N> sum{};
      for (int r = from; r <= to; ++r, x += s.x.step[1], y += s.y.step[1]) sum = with_row<N>(sum, x, y, n);
      *total = *total + sum;
    });
  }

  // Four outputs along the second dimension.
  template <int N>
  void add_up_block(const window& w, int k, T* z) const {
    using V = vec<W, N>;
    window own[4];
    for (int r = 0; r < 4; ++r) clip(own[r], 1, k + r);
    const int from = own[0].first[1], to = own[3].last[1], apart = s.decimation[1] * s.y.step[1];
    V sum[4]{};
    const int n = w.last[0] - w.first[0] + 1;
    if (from <= to)
      for_each_plane(w, from, own[0].lag[1], [&](const T* x, const T* y) QBR_ALWAYS_INLINE {
        V all[4] = {sum[0], sum[1], sum[2], sum[3]};
        for (int row = from; row <= to; ++row, x += s.x.step[1], y += s.y.step[1])
          for (int i = 0; i < n; ++i) {
            const V xi = x_at<N>(x, i);
#pragma GCC unroll 4
            for (int r = 0; r < 4; ++r) {
              const V yi = y_at<N>(y + r * apart, i);
              if constexpr (is_complex<W>) all[r] = all[r] + product(xi, yi);
              else all[r] = fma(xi, yi, all[r]);
            }
          }
#pragma GCC unroll 4
        for (int r = 0; r < 4; ++r) sum[r] = all[r];
      });
    for (int r = 0; r < 4; ++r) {
      const int first = own[r].first[1], last = own[r].last[1], lag = own[r].lag[1];
      if (from <= to) {
        add_rows<N>(w, first, from - 1, lag, &sum[r]);
        add_rows<N>(w, to + 1, last, lag, &sum[r]);
      } else {
        add_rows<N>(w, first, last, lag, &sum[r]);
      }
      write(z + r * s.z.step[1], s.z.step[0], sum[r]);
    }
  }
  template <int N>
  void add_up_one(const window& w, int k, T* z) const {
    window own;
    clip(own, 1, k);
    vec<W, N> sum{};
    add_rows<N>(w, own.first[1], own.last[1], own.lag[1], &sum);
    write(z, s.z.step[0], sum);
  }

  // Vectors of outputs whose block takes all of x in the first two dimensions: one running sum each. Returns how many
  // of `count` outputs that are.
  __attribute__((noinline)) int add_up_whole(const window& w, int lag, int count, T* z) const {
    constexpr int lanes = full_lanes<W>, vectors = is_complex<W> ? 2 : 6;
    const int nx = s.x_length[0], rows = s.x_length[1], x_row = s.x.step[1], y_row = s.y.step[1], z_step = s.z.step[0];
    int k = 0;
    for (; count - k >= vectors * lanes; k += vectors * lanes) {
      vec<W, lanes> sum[vectors]{};
      for_each_plane(w, 0, lag, [&](const T* x, const T* y) QBR_ALWAYS_INLINE {
        y += k;
        for (int r = 0; r < rows; ++r, x += x_row, y += y_row)
          for (int i = 0; i < nx; ++i) {
            const auto xi = x_at<lanes>(x, i);
#pragma GCC unroll 8
            for (int v = 0; v < vectors; ++v) {
              const auto yi = y_at<lanes>(y + v * lanes, i);
              if constexpr (is_complex<W>) sum[v] = sum[v] + product(xi, yi);
              else sum[v] = fma(xi, yi, sum[v]);
            }
          }
      });
#pragma GCC unroll 8
      for (int v = 0; v < vectors; ++v) write(z + (k + v * lanes) * z_step, z_step, sum[v]);
    }
    return k;
  }

  void add_up_plane(window& w, T* plane) const {
    constexpr int lanes = full_lanes<W>;
    // Outputs that take all of x in the first dimension.
    const int inner = std::max(0, -s.start[0]),
              end = std::min(s.z_length[0], s.y_length[0] - s.x_length[0] - s.start[0] + 1);
    const bool in_lanes = s.decimation[0] == 1 && y_step == 1;
    for (int k1 = 0; k1 < s.z_length[1];) {
      const bool four = s.z_length[1] - k1 >= 4;
      const int lag = s.start[1] + k1 * s.decimation[1], last_lag = lag + 3 * s.decimation[1];
      const bool whole = four && lag >= 0 && last_lag + s.x_length[1] <= s.y_length[1];
      for (int k0 = 0; k0 < s.z_length[0];) {
        clip(w, 0, k0);
        T* const z = plane + k0 * s.z.step[0] + k1 * s.z.step[1];
        int count = 0;
        if (in_lanes && k0 >= inner && end - k0 >= lanes) {
          if (whole)
            for (int r = 0; r < 4; ++r)
              count = add_up_whole(w, lag + r * s.decimation[1], end - k0, z + r * s.z.step[1]);
          if (!count) {
            count = lanes;
            if (four) add_up_block<lanes>(w, k1, z);
            else add_up_one<lanes>(w, k1, z);
          }
        } else {
          count = 1;
          if (four) add_up_block<1>(w, k1, z);
          else add_up_one<1>(w, k1, z);
        }
        k0 += count;
      }
      k1 += four ? 4 : 1;
    }
  }

  void run() const {
    per_dimension k{};
    window w{};
    for (int d = 0; d < s.rank;) {
      T* plane = s.z.first;
      for (d = 2; d < s.rank; ++d) {
        clip(w, d, k[d]);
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
