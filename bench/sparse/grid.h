// The matrix of a square grid, each point with its four neighbours, by rows.
#pragma once

#include <vector>

#include "simd/element.h"

namespace qbr::bench {

template <class T>
struct grid {
  int n;
  std::vector<int> start{0}, column;
  std::vector<T> value;

  explicit grid(int side) : n(side * side) {
    for (int i = 0; i < n; ++i) {
      for (int j : {i - side, i - 1, i, i + 1, i + side})
        if (j >= 0 && j < n) column.push_back(j), value.push_back(element<T>(i == j ? 4 : -1));
      start.push_back(int(column.size()));
    }
  }
  double bytes() const { return double(column.size()) * (sizeof(int) + sizeof(T)); }
};

}  // namespace qbr::bench
