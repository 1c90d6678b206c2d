// What a program calls for one short row and nothing else: the way to its steps would take longer than they do.
#pragma once

#include "dft/engine/entry.h"
#include "dft/engine/passes/direction.h"
#include "dft/engine/passes/short_real_lines.h"

namespace qbr::dft::engine {

namespace detail {

template <int N, direction way, bool is_scaled, class R>
QBR_INLINE void run_only_row(R scale, const complex<R>* x, complex<R>* y) {
  transform<N>([=](int j) QBR_ALWAYS_INLINE { return load_number(x + j); },
               [=](int k, auto v) QBR_ALWAYS_INLINE {
                 if constexpr (is_scaled) v = v * broadcast<lanes_of<decltype(v)>>(scale);
                 store_number(y + (way == forward ? k : (N - k) % N), v);
               });
}
template <int N, direction way, bool is_scaled, class R>
QBR_INLINE void run_only_row(R scale, const R* x, R* y) {
  using steps = decltype(steps_of_line<N, R>());
  if constexpr (way == forward) steps::there(x, y);
  else steps::back(x, y);
  // One by one, as some rows are stored: a vector would wait until its numbers are in the cache.
  if constexpr (is_scaled)
    unrolled<way == forward ? N / 2 * 2 + 2 : N>([=](auto i) QBR_ALWAYS_INLINE { y[i] *= scale; });
}

}  // namespace detail

// Complex values, or reals and half their spectrum.
template <int N, direction way, bool is_scaled, class T>
QBR_INLINE int run_only_row(dfti_node* d, const T* x, T* y) {
  real_of<T> scale;
  if constexpr (std::is_same_v<real_of<T>, float>) scale = way == forward ? d->fwd_scale_f : d->bwd_scale_f;
  else scale = way == forward ? d->fwd_scale_legacy : d->bwd_scale_legacy;
  detail::run_only_row<N, way, is_scaled>(scale, x, y);
  if constexpr (!is_complex<T> && way == backward)
    if (leaves_zero(*d)) y[N] = 0;
  return done;
}

// Null where there is none.
template <class T>
__attribute__((visibility("hidden"))) dfti_compute* only_row_of_length(int n, direction, bool is_scaled);

// Defines it.
#define QBR_ONLY_ROW_CASE(N) \
  case N:                    \
    return with_output<row_number, run_only_row<N, way, is_scaled, row_number>>;
#define QBR_ONLY_ROWS(T)                                                                            \
  template <direction way, bool is_scaled>                                                          \
  static dfti_compute* only_row(int n) {                                                            \
    using row_number = T;                                                                           \
    switch (n) { QBR_FOR_EACH_ROW(QBR_ONLY_ROW_CASE) QBR_FOR_EACH_LONGER_ROW(QBR_ONLY_ROW_CASE) }   \
    return nullptr;                                                                                 \
  }                                                                                                 \
  template <>                                                                                       \
  dfti_compute* only_row_of_length<T>(int n, direction way, bool is_scaled) {                       \
    if (way == forward) return (is_scaled ? only_row<forward, true> : only_row<forward, false>)(n); \
    return (is_scaled ? only_row<backward, true> : only_row<backward, false>)(n);                   \
  }

}  // namespace qbr::dft::engine
