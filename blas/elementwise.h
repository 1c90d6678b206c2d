// Loops that treat every element of a vector alike: whole vectors where the elements lie side by side, else one by one
// in ascending order, each step seeing what the one before stored. The function gets vectors and single elements.
#pragma once

#include "blas/strided.h"

namespace qbr {

// y_i := f(x_i, y_i)
template <class T, class F>
QBR_INLINE void update_each(int n, strided<const T> x, strided<T> y, F f) {
  int i = 0;
  if (x.contiguous() && y.contiguous()) {
    constexpr int lanes = full_lanes<T>;
#pragma GCC unroll 4
    for (; i <= n - lanes; i += lanes) store(y.first + i, f(load<lanes>(x.first + i), load<lanes>(y.first + i)));
  }
  for (; i < n; ++i) store(&y[i], f(load<1>(&x[i]), load<1>(&y[i])));
}

// x_i := f(x_i)
template <class T, class F>
QBR_INLINE void update_each(int n, strided<T> x, F f) {
  update_each(n, strided<const T>(x), x, [=](auto xi, auto) { return f(xi); });
}

// (x_i, y_i) := f(x_i, y_i), a pair
template <class T, class F>
QBR_INLINE void update_both(int n, strided<T> x, strided<T> y, F f) {
  auto step = [&](auto lanes, int i) {
    auto [xi, yi] = f(load<lanes>(x.first + i * x.step), load<lanes>(y.first + i * y.step));
    store(x.first + i * x.step, xi);
    store(y.first + i * y.step, yi);
  };
  int i = 0;
  if (x.contiguous() && y.contiguous()) {
    constexpr int lanes = full_lanes<T>;
    for (; i <= n - lanes; i += lanes) step(lane_count<lanes>{}, i);
  }
  for (; i < n; ++i) step(lane_count<1>{}, i);
}

}  // namespace qbr
