// All lines of a grid along one axis.
#pragma once

#include "core/pde/pieces.h"
#include "frame/core.h"
#include "simd/turned_copy.h"

namespace qbr::pde {

// Points of a grid as it is stored, x fastest.
struct grid_shape {
  int points[3];

  int step(int axis) const { return axis == 0 ? 1 : axis == 1 ? points[0] : points[0] * points[1]; }
  int count() const { return step(2) * points[2]; }
};

// Where the grid holds unknowns only, lines are completed: `first_value` and `first_mode` say what its first point is.
template <class R, class Line>
bool transform_lines(bool forward, const Line& line, int threads, R* grid, grid_shape shape, int axis, int n,
                     int first_value, int first_mode) {
  const int stored = shape.points[axis], step = shape.step(axis), lines = shape.count() / stored;
  auto run = [&](R* f, R* work) { return forward ? line.forward(f, work) : line.backward(f, work); };
  if (step == 1 && stored == n + 1) {
    return run_all(threads, lines, std::max(1, 16384 / stored), [&](int first, int count) {
      core::buffer<R> work(line.work());
      if (!work) return false;
      for (int l = first; l < first + count; ++l)
        if (!run(grid + l * stored, work)) return false;
      return true;
    });
  }

  // Neighbours that share a cache line are transformed in a block.
  constexpr int width = 64 / sizeof(R);
  const int pitch = (n + 1) | 1, in = forward ? first_value : first_mode, out = forward ? first_mode : first_value;
  const bool turns = step > 1;  // else lines follow one another
  const int neighbours = turns ? step : lines, in_row = (neighbours + width - 1) / width;
  return run_all(threads, lines / neighbours * in_row, [&](int piece) {
    const int first = piece % in_row * width, count = std::min(width, neighbours - first);
    R* from = turns ? grid + piece / in_row * step * stored + first : grid + first * stored;
    core::buffer<R> block(uint64_t(width) * pitch + line.work());
    if (!block) return false;
    if (stored <= n) std::fill(block.data(), block + width * pitch, R(0));
    if (turns) copy_turned(stored, count, from, step, block + in, pitch);
    else
      for (int l = 0; l < count; ++l) std::copy_n(from + l * stored, stored, block + l * pitch + in);
    for (int l = 0; l < count; ++l) {
      R* f = block + l * pitch;
      if (forward && stored == n && Line::closes) f[n] = f[0];
      if (!run(f, block + width * pitch)) return false;
    }
    if (turns) copy_turned(count, stored, block + out, pitch, from, step);
    else
      for (int l = 0; l < count; ++l) std::copy_n(block + l * pitch + out, stored, from + l * stored);
    return true;
  });
}

}  // namespace qbr::pde
