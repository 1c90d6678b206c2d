// Graph kernels by their names: kernel<int, R, C, V>("mxv_plus_times_fp32") has the types' letters at its end.
#pragma once

#include <gtest/gtest.h>

#include "graph/types.h"
#include "tests/support/exports.h"

namespace qbr::test {

using namespace graph;

template <class T>
constexpr const char* letters = std::is_same_v<T, bl>     ? "bl"
                                : std::is_same_v<T, fp32> ? "fp32"
                                : std::is_same_v<T, fp64> ? "fp64"
                                : std::is_same_v<T, i32>  ? "i32"
                                                          : "i64";

// Called with the arguments' own types, which must be those of the kernel.
template <class Result, class R, class C, class V>
auto kernel(const std::string& family) {
  const std::string name = "qbr_graph_" + family + "_def_" + letters<R> + "_" + letters<C> + "_" + letters<V> + "_avx2";
  return [address = find_kernel<void()>(name)](auto... arguments) {
    return reinterpret_cast<Result (*)(decltype(arguments)...)>(address)(arguments...);
  };
}

// Calls check.operator()<R, C, V>() for all types of starts, indices and values.
template <class Check>
void for_each_type(Check check) {
#define QBR_CHECK(R, C, V)                \
  {                                       \
    SCOPED_TRACE(#R " " #C " " #V);       \
    check.template operator()<R, C, V>(); \
  }
  QBR_GRAPH_OF_TYPES(QBR_CHECK)
#undef QBR_CHECK
}

}  // namespace qbr::test
