// Lines and modes of a grid don't depend on each other: pieces of them run on as many threads as the problem allows.
#pragma once

#include <algorithm>
#include <atomic>

#include "core/threads.h"

namespace qbr::pde {

// Small grids stay in one thread's cache: each step would fetch them from those of others.
inline int useful_threads(int allowed, int points) {
  return points < 50000 ? 1 : std::clamp(points / 8192, 1, std::max(allowed, 1));
}

// Calls piece(i) for each i below count. False if one of them fails; the others may then be left out.
template <class Piece>
bool run_all(int threads, int count, const Piece& piece) {
  std::atomic<int> next{0};
  std::atomic<bool> fine{true};
  run_pieces(std::min(threads, count), [&](int) {
    for (int i; fine && (i = next++) < count;)
      if (!piece(i)) fine = false;
  });
  return fine;
}

// The same for `size` neighbours, in pieces of some `width`: piece(first, count).
template <class Piece>
bool run_all(int threads, int size, int width, const Piece& piece) {
  const int wanted = std::max(1, size / width), even = (size + wanted - 1) / wanted, pitch = (even + 7) / 8 * 8;
  return run_all(threads, (size + pitch - 1) / pitch,
                 [&](int i) { return piece(i * pitch, std::min(pitch, size - i * pitch)); });
}

}  // namespace qbr::pde
