// Lines and modes of a grid don't depend on each other: pieces of them run on as many threads as the problem allows.
#pragma once

#include <algorithm>
#include <atomic>

#include "core/threads.h"

namespace qbr::pde {

// Calls piece(i) for each i below count. False if one of them fails; the others may then be left out.
template <class Piece>
bool run_all(int threads, int count, const Piece& piece) {
  std::atomic<int> next{0};
  std::atomic<bool> fine{true};
  run_pieces(std::clamp(count, 1, std::max(threads, 1)), [&](int) {
    for (int i; fine && (i = next++) < count;)
      if (!piece(i)) fine = false;
  });
  return fine;
}

// The same for `size` neighbours in pieces of `width`: piece(first, count).
template <class Piece>
bool run_all(int threads, int size, int width, const Piece& piece) {
  return run_all(threads, (size + width - 1) / width,
                 [&](int i) { return piece(i * width, std::min(width, size - i * width)); });
}

}  // namespace qbr::pde
