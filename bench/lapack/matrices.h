#pragma once

#include <vector>

#include "bench/ceiling.h"
#include "lapack/exports.h"

namespace qbr::bench {

// A square matrix of random elements between -1 and 1.
template <class T>
std::vector<T> square(int n) {
  std::vector<T> a(n * n);
  auto* x = reinterpret_cast<real_of<T>*>(a.data());
  unsigned bits = 1;
  for (size_t i = 0; i < sizeof(T) / sizeof *x * a.size(); ++i)
    x[i] = int(bits = bits * 1664525 + 1013904223) / real_of<T>(1u << 31);
  return a;
}

// So many multiply-adds, times the cube of the order.
template <class T>
void report_cube(benchmark::State& state, double multiply_adds) {
  const double n = state.range(0);
  report_operations<T>(state, (is_complex<T> ? 8 : 2) * multiply_adds * n * n * n);
}

}  // namespace qbr::bench
