// How a convolution is cut into transforms.
#pragma once

#include <algorithm>
#include <cmath>

#include "conv/box.h"

namespace qbr::conv {

// The least length with no other factors than 2, 3 and 5; even from 16 on.
inline int64_t good_length(int64_t n) {
  if (n <= 16) return n;
  int64_t best = INT64_MAX;
  for (int64_t fives = 2; fives < best; fives *= 5)
    for (int64_t odd = fives; odd < best; odd *= 3) {
      int64_t length = odd;
      while (length < n) length *= 2;
      best = std::min(best, length);
    }
  return best;
}

// The results of a tile lie in one transform of the second operand, cut to what they need of it. Its wrapped end falls
// on results that belong to other tiles.
struct tiles {
  int rank;
  per_dimension transform, results, count;  // lengths; results of one tile; tiles

  double elements() const { return product(transform); }  // of a transform
  double all() const { return product(count); }

  // An estimate; the unit is a step of a transform. Each length has to be prepared, each call and row costs something.
  // Beyond the second cache, which also holds the spectra, elements take longer.
  static constexpr double least_cost = 20000;
  double cost() const {
    const double n = elements(), steps = n * (std::log2(n) + 2) * (n > (1 << 14) ? 1.4 : 1),
                 each = steps + 2000 + 300 * n / transform[0];
    double preparation = least_cost;
    for (int d = 0; d < rank; ++d) preparation += 8 * transform[d] * (std::log2(transform[d]) + 2);
    return preparation + each + all() * 2 * each;
  }

 private:
  double product(const per_dimension& of) const {
    double n = 1;
    for (int d = 0; d < rank; ++d) n *= of[d];
    return n;
  }
};

// `first` is the place of result 0 in the whole convolution of n1 and n2 elements.
inline tiles quickest_tiles(int rank, const int* n1, const int* n2, const int* nz, const int* first,
                            const int* decimation) {
  auto length = [](int64_t needed) { return int(std::min<int64_t>(good_length(needed), INT32_MAX)); };
  tiles t{rank, {}, {}, {}};
  for (int d = 0; d < rank; ++d) {
    const int64_t a = first[d], b = a + int64_t(nz[d] - 1) * decimation[d];
    t.transform[d] = length(std::max({int64_t(n1[d]), int64_t(n2[d]), int64_t(n1[d]) + n2[d] - 1 - a, b + 1}));
    t.results[d] = nz[d];
    t.count[d] = 1;
  }
  // Twice as many each time, in the dimension where it costs least: each tile repeats n1 - 1 elements of its neighbour.
  tiles best = t, next = t;
  for (double least = t.cost(), cost = 0; cost < HUGE_VAL; t = next) {
    cost = HUGE_VAL;
    for (int d = 0; d < rank; ++d) {
      tiles more = t;
      more.count[d] *= 2;
      more.results[d] = (nz[d] - 1) / more.count[d] + 1;
      more.count[d] = (nz[d] - 1) / more.results[d] + 1;
      more.transform[d] = length(int64_t(more.results[d] - 1) * decimation[d] + n1[d]);
      if (more.transform[d] >= t.transform[d] || more.count[d] == t.count[d]) continue;
      if (const double c = more.cost(); c < cost) next = more, cost = c;
    }
    if (cost < least) best = next, least = cost;
  }
  return best;
}

}  // namespace qbr::conv
