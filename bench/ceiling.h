// What this machine can do in a 32-bit process, measured in the same run as the kernels. Figures are shares of it:
// absolute times mean nothing on a shared machine.
#pragma once

#include <benchmark/benchmark.h>

#include "simd/element.h"

namespace qbr::bench {

// Operations a second in fused multiply-adds on full vectors, two for each lane.
double multiply_add_ceiling(bool single_precision);
// Bytes a second, read and written, in a copy of memory far beyond the caches.
double streaming_ceiling();

// `operations` and `bytes` are those of one iteration; complex multiply-adds count eight operations.
template <class T>
void report_operations(benchmark::State& state, double operations) {
  state.counters["share"] = benchmark::Counter(operations / multiply_add_ceiling(std::is_same_v<real_of<T>, float>),
                                               benchmark::Counter::kIsIterationInvariantRate);
}
inline void report_bytes(benchmark::State& state, double bytes) {
  state.counters["share"] =
      benchmark::Counter(bytes / streaming_ceiling(), benchmark::Counter::kIsIterationInvariantRate);
}

// Calls add.operator()<T>("s") and so on for all element types: a file whose benchmarks have no fixed list of names
// registers them so before the program starts.
template <class Add>
bool add_for_each_element(Add add) {
#define QBR_ADD(p, T) add.template operator()<T>(#p);
  QBR_FOR_EACH_ELEMENT(QBR_ADD)
#undef QBR_ADD
  return true;
}

}  // namespace qbr::bench
