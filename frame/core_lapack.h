// The core library's solutions of small secular equations.
#pragma once

#include "frame/core.h"

namespace qbr::core {

template <class R>
struct secular;

// lasd5 solves the equation of two poles completely: `delta` and `work` get d - sigma and d + sigma.
//
// laed6 finds the zero nearest to 0 of c + sum(weights / (poles - t)) with three poles. It lies between the last two
// or, with origin_left 0, between the first two. `value` is that at 0; info is 0 unless it fails.
#define QBR_CORE_SECULAR(p, R)                                                                                      \
  template <>                                                                                                       \
  struct secular<R> {                                                                                               \
    static inline constinit function<void(const int* i, const R* d, const R* z, R* delta, const R* rho, R* sigma,   \
                                          R* work)>                                                                 \
        lasd5{"qbr_lapack_" #p "lasd5"};                                                                            \
    static inline constinit function<void(const int* iteration, const int* origin_left, const R* c, const R* poles, \
                                          const R* weights, const R* value, R* t, int* info)>                       \
        laed6{"qbr_lapack_" #p "laed6"};                                                                            \
  };
QBR_CORE_SECULAR(s, float)
QBR_CORE_SECULAR(d, double)
#undef QBR_CORE_SECULAR

}  // namespace qbr::core
