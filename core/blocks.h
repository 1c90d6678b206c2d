// Large dense results, made in blocks on several threads. Each block is a smaller call of the same kernel.
//
// Borders lie between the groups of rows and columns that kernels take at once, and no block is so small that it would
// take another road than the whole. So every sum keeps its order, and the cut changes no bit.
#pragma once

#include <algorithm>
#include <cstdint>

#include "core/threads.h"
#include "simd/element.h"

namespace qbr::blocks {

struct part {
  int first, count;
};

// A side of the result, in so many parts of about the same length: whole groups of what kernels take at once.
struct parts {
  int length, count = 1, group = 2;
  part operator[](int i) const { return {border(i), border(i + 1) - border(i)}; }

 private:
  int border(int i) const {
    const int64_t groups = (length + group - 1) / group;
    return std::min(int(groups * i / count) * group, length);
  }
};
// As many as are wanted. Fewer, if they would be too short; a multiple, if each would need much work memory.
inline parts cut(int length, int wanted, int least, int most, int group = 2) {
  const int times = (length - 1) / (wanted * most) + 1;
  return {length, std::clamp(length / least, 1, times * wanted), group};
}

// Whether threads are free, and to multiply so many bytes takes longer than to wake them up.
inline bool worth_sharing(double bytes) {
  return threads_help(bytes / 160);
}

// Calls block(rows, columns) for each block, or once for the whole. The last ones may be a group longer, so they are
// first.
template <class Block>
void in_blocks(double bytes, parts rows, parts columns, const Block& block) {
  if (!worth_sharing(bytes)) return block(part{0, rows.length}, part{0, columns.length});
  const int last = rows.count * columns.count - 1;
  run_pieces(last + 1, [&](int i) { block(rows[(last - i) % rows.count], columns[(last - i) / rows.count]); });
}

// The same for one triangle of a square. Blocks on the diagonal have half the work, and come last. Where there is only
// one beside it, that is cut in two, if each half keeps so many columns.
template <class Block>
void in_triangle(double bytes, bool upper, parts sides, int least_columns, const Block& block) {
  if (!worth_sharing(bytes)) return block(part{0, sides.length}, part{0, sides.length});
  const int halves = sides.count == 2 && sides.length >= 4 * least_columns ? 2 : 1;
  const int beside = halves * sides.count * (sides.count - 1) / 2;
  run_pieces(beside + sides.count, [&](int i) {
    if (i >= beside) return block(sides[i - beside], sides[i - beside]);
    int near = i / halves, far = 1;
    while (near >= far) near -= far++;
    const part rows = sides[upper ? near : far], columns = sides[upper ? far : near];
    const part half = parts{columns.count, halves}[i % halves];
    block(rows, {columns.first + half.first, half.count});
  });
}

// What a public routine goes to: Shared with a large result, and at its first call; else the kernel. There is no
// branch, for behind one the compiler would copy all arguments to where they are.
template <auto& Kernel, auto Shared>
QBR_INLINE auto choose(bool large) {
  const auto found = Kernel.found();
  const uintptr_t mask = -uintptr_t(large | !found);
  return decltype(Kernel.found())((uintptr_t(found) & ~mask) | (uintptr_t(Shared) & mask));
}

}  // namespace qbr::blocks
