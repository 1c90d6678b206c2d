// What a program calls for one short row and nothing else: the way to its steps would take longer than they do.
#pragma once

#include "dft/engine/passes/direction.h"
#include "dft/engine/passes/short_rows.h"
#include "frame/records/dft.h"

namespace qbr::dft::engine {

// Called as (record, data) or (record, in, out).
template <int N, direction way, bool is_scaled, class R>
QBR_ENTRY QBR_PASS int run_only_row(dfti_node* d, const complex<R>* x, complex<R>* y) {
  if (d->placement == in_place || !y) y = const_cast<complex<R>*>(x);
  R scale;
  if constexpr (std::is_same_v<R, float>) scale = way == forward ? d->fwd_scale_f : d->bwd_scale_f;
  else scale = way == forward ? d->fwd_scale_legacy : d->bwd_scale_legacy;
  transform<N>([=](int j) QBR_ALWAYS_INLINE { return detail::load_number(x + j); },
               [=](int k, auto v) QBR_ALWAYS_INLINE {
                 if constexpr (is_scaled) v = v * broadcast<lanes_of<decltype(v)>>(scale);
                 detail::store_number(y + (way == forward ? k : (N - k) % N), v);
               });
  return done;
}

// Null where there is none.
template <class R>
__attribute__((visibility("hidden"))) dfti_entry only_row_of_length(int n, direction, bool is_scaled);

// Defines it.
#define QBR_ONLY_ROW_CASE(N) \
  case N:                    \
    return dfti_entry(run_only_row<N, way, is_scaled, row_number>);
#define QBR_ONLY_ROWS(R)                                                                            \
  template <direction way, bool is_scaled>                                                          \
  static dfti_entry only_row(int n) {                                                               \
    using row_number = R;                                                                           \
    switch (n) { QBR_FOR_EACH_ROW(QBR_ONLY_ROW_CASE) }                                              \
    return nullptr;                                                                                 \
  }                                                                                                 \
  template <>                                                                                       \
  dfti_entry only_row_of_length<R>(int n, direction way, bool is_scaled) {                          \
    if (way == forward) return (is_scaled ? only_row<forward, true> : only_row<forward, false>)(n); \
    return (is_scaled ? only_row<backward, true> : only_row<backward, false>)(n);                   \
  }

}  // namespace qbr::dft::engine
