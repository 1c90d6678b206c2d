// The ways in which real dot products on operands as stored add up.
#pragma once

#include "simd/sums.h"

namespace qbr::gemm {

// Two neighbours of a result are summed in one pass, the first with two sets of fused sums, the second with one set and
// rounded products.
template <class R>
constexpr sum_shape first_of_pair{.lanes = full_lanes<R>, .accumulators = 2, .block = 16, .whole_vectors = true};
template <class R>
constexpr sum_shape second_of_pair{
    .lanes = full_lanes<R>, .accumulators = 1, .block = 16, .whole_vectors = true, .fused = 0};
template <class R>
constexpr sum_shape alone{.lanes = full_lanes<R>,
                          .accumulators = 16 / full_lanes<R>,
                          .block = 16,
                          .whole_vectors = std::is_same_v<R, double>};

template <sum_shape S, class R>
QBR_INLINE R dot(int k, const R* a, const R* b) {
  return staged_sum<S>(R(0), k, [=](auto lanes, int p) { return factors{load<lanes>(a + p), load<lanes>(b + p)}; });
}

}  // namespace qbr::gemm
