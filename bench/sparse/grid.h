// The matrix of a square grid, each point with its four neighbours, by rows.
#pragma once

#include "bench/measure.h"

namespace qbr::bench {

template <class T>
struct grid {
  int side, n;
  array<int> start{0}, column;
  array<T> value;

  explicit grid(int side) : side(side), n(side * side) {
    for (int i = 0; i < n; ++i) {
      for (int j : {i - side, i - 1, i, i + 1, i + side})
        if (j >= 0 && j < n) column.push_back(j), value.push_back(element<T>(i == j ? 4 : -1));
      start.push_back(int(column.size()));
    }
  }
};

// What one product or solve does with the entries of a matrix
template <class T, int indices = 1>
cost each_read(double entries) {
  return elements<char>(entries, sizeof(T) + indices * sizeof(int));
}
template <class T>
cost times_16_columns(double entries) {
  return multiply_adds<T>(entries, 16);
}
inline cost only_listed(double) {
  return time_only;
}

// A grid in the caches and one beyond them. body(grid, x, y, time)
template <class T>
void measure_grid(const std::string& kind, cost (*entries)(double), auto body) {
  const int columns = entries == times_16_columns<T> ? 16 : 1;
  for (int side : {60, columns == 1 ? 1500 : 500})
    measure<T>(name(kind, "/grid_", side, 'x', side), entries(5. * side * side), [=](stopwatch& time) {
      grid<T> a(side);
      array<T> x(a.n * columns, element<T>(1)), y(x);
      body(a, x.data(), y.data(), time);
    });
}

}  // namespace qbr::bench
