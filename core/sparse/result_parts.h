// Sums whose terms go to elements all over the result, on several threads. Each makes a part of the result, from all
// the work that adds to it, in memory of its own. So every element is summed up in the order in which one thread would
// do it.
#pragma once

#include "core/sparse/matrix.h"

namespace qbr::sparse {

struct element_range {
  int first = INT32_MAX, last = 0;  // behind the last
  void include(int i) {
    first = std::min(first, i);
    last = std::max(last, i + 1);
  }
  // Each index less the base, eight at a time: a product looks at all that its matrix holds.
  void include(const int* index, int count, int base) {
    vec<int, 8> least = broadcast<8>(INT32_MAX), most = broadcast<8>(INT32_MIN);
    int p = 0;
    for (; count - p >= 8; p += 8) {
      const vec<int, 8> k = load<8>(index + p);
      least = select<vec<int, 8>>(k < least, k, least);
      most = select<vec<int, 8>>(k > most, k, most);
    }
    for (int l = 0; l < 8 && p; ++l) include(least[l] - base), include(most[l] - base);
    for (; p < count; ++p) include(index[p] - base);
  }
  int length() const { return std::max(last - first, 0); }
};

struct result_part {
  int first_piece, last_piece;  // of the work
  element_range own, touched;
};

constexpr int most_pieces = 128;
inline int pieces_of_work(int64_t entries) {
  return entries < 300000 || thread_count() < 2 ? 1 : most_pieces;
}

// Calls sum(part, memory) for parts that make up the result; the elements touched have their places in `memory`.
// reach(piece) tells to which elements a piece of the work adds. False, and nothing done, where most pieces add to most
// parts, or without memory.
template <class T, class Reach, class Sum>
bool in_result_parts(int n, int pieces, const Reach& reach, const Sum& sum) {
  constexpr int most_parts = 16;
  const int parts = std::min(thread_count(), most_parts);
  if (reach(pieces / 2).length() > n / 2) return false;  // soon seen in most such matrices
  element_range reached[most_pieces];
  run_pieces(pieces, [&](int i) { reached[i] = reach(i); });
  result_part part[most_parts];
  uint64_t length = 0, at[most_parts];
  for (int p = 0; p < parts; ++p) {
    const element_range own{int(int64_t(n) * p / parts), int(int64_t(n) * (p + 1) / parts)};
    part[p] = {pieces, 0, own, own};
    for (int i = 0; i < pieces; ++i)
      if (reached[i].first < own.last && reached[i].last > own.first) {
        part[p].first_piece = std::min(part[p].first_piece, i);
        part[p].last_piece = i + 1;
      }
    for (int i = part[p].first_piece; i < part[p].last_piece; ++i)
      if (reached[i].length()) part[p].touched.include(reached[i].first), part[p].touched.include(reached[i].last - 1);
    if (part[p].last_piece - part[p].first_piece > pieces * 5 / 8) return false;  // two threads get half and some more
    at[p] = length;
    length += part[p].touched.length();
  }
  const core::buffer<T> memory(length);
  if (!memory) return false;
  run_pieces(parts, [&](int p) { sum(part[p], memory + at[p] - part[p].touched.first); });
  return true;
}

}  // namespace qbr::sparse
