// Loops that treat every element of a vector alike: whole vectors where the elements lie side by side, else one by one
// in ascending order, each step seeing what the one before stored. The function gets vectors and single elements.
#pragma once

#include "blas/strided.h"

namespace qbr {

// Calls step(lanes, i) until all n elements are done: whole vectors if they lie side by side, which then begin at a
// boundary of `target`, where elements are stored.
template <class T, class Step>
QBR_INLINE void in_steps(int n, bool side_by_side, const T* target, Step step) {
  constexpr int lanes = full_lanes<T>;
  int i = 0;
  if (side_by_side) {
    if (n >= 16 * lanes)
      for (int head = rows_to_boundary(target); i < head; ++i) step(lane_count<1>{}, i);
#pragma GCC unroll 4
    for (; i <= n - lanes; i += lanes) step(lane_count<lanes>{}, i);
  } else if (!is_complex<T> && n >= 16) {
    for (; i <= n - 4; i += 4)
#pragma GCC unroll 4
      for (int k = 0; k < 4; ++k) step(lane_count<1>{}, i + k);
  }
  for (; i < n; ++i) step(lane_count<1>{}, i);
}

// y_i := f(x_i, y_i)
template <class T, class F>
QBR_INLINE void update_each(int n, strided<const T> x, strided<T> y, F f) {
  in_steps(n, x.contiguous() && y.contiguous(), y.first,
           [=](auto lanes, int i) { store(&y[i], f(load<lanes>(&x[i]), load<lanes>(&y[i]))); });
}

// x_i := f(x_i)
template <class T, class F>
QBR_INLINE void update_each(int n, strided<T> x, F f) {
  update_each(n, strided<const T>(x), x, [=](auto xi, auto) { return f(xi); });
}

// (x_i, y_i) := f(x_i, y_i), a pair
template <class T, class F>
QBR_INLINE void update_both(int n, strided<T> x, strided<T> y, F f) {
  in_steps(n, x.contiguous() && y.contiguous(), y.first, [=](auto lanes, int i) {
    auto [xi, yi] = f(load<lanes>(&x[i]), load<lanes>(&y[i]));
    store(&x[i], xi);
    store(&y[i], yi);
  });
}

}  // namespace qbr
