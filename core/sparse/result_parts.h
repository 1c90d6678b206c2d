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
  bool holds(int i) const { return i >= first && i < last; }
};

struct result_part {
  int first_piece, last_piece;  // of the work
  element_range own, touched;
};

constexpr int most_pieces = 128;
inline int pieces_of_work(int64_t entries) {
  return entries < 300000 || thread_count() < 2 ? 1 : most_pieces;
}

// A matrix's lines as pieces of work. They add to the elements that their entries name, to those with the lines' own
// numbers, or to both.
class line_pieces {
 public:
  enum { named = 1, own = 2 };
  // `terms`: how many each number of the matrix gives
  line_pieces(const compressed_matrix& m, int lines, int reached, int terms = 1)
      : m_(m),
        lines_(lines),
        reached_(reached),
        entries_(m.three_arrays ? m.start[lines] - m.start[0] : 0),
        count_(pieces_of_work(entries_ * m.block * m.block * terms)) {}

  int count() const { return count_; }
  int first_line(int piece) const {
    if (piece == 0 || piece == count_) return piece ? lines_ : 0;
    const int* const start = m_.start;
    return int(std::lower_bound(start, start + lines_, start[0] + int(entries_ * piece / count_)) - start);
  }
  element_range reach(int piece) const {
    const int first = first_line(piece), last = first_line(piece + 1);
    element_range r;
    if (reached_ & own && first < last) r.include(first), r.include(last - 1);
    if (reached_ & named) r.include(m_.index + m_.start[first] - m_.base, m_.start[last] - m_.start[first], m_.base);
    return r.length() ? element_range{r.first * m_.block, r.last * m_.block} : r;
  }

 private:
  const compressed_matrix& m_;
  int lines_, reached_;
  int64_t entries_;
  int count_;
};

// The parts that make up a result, by the pieces of the work that add to them. reach(piece) tells to which elements a
// piece adds, which may be quickly found `alone`. None where most pieces add to most parts.
class result_parts {
 public:
  template <class Reach>
  result_parts(int n, int pieces, const Reach& reach, bool alone = false) {
    const int parts = std::min(thread_count(), most);
    if (pieces == 1 || reach(pieces / 2).length() > n / 2) return;  // soon seen in most such matrices
    element_range reached[most_pieces];
    for (int i = 0; alone && i < pieces; ++i) reached[i] = reach(i);
    if (!alone) run_pieces(pieces, [&](int i) { reached[i] = reach(i); });
    for (int p = 0; p < parts; ++p) {
      const element_range own{int(int64_t(n) * p / parts), int(int64_t(n) * (p + 1) / parts)};
      part_[p] = {pieces, 0, own, own};
      for (int i = 0; i < pieces; ++i)
        if (reached[i].first < own.last && reached[i].last > own.first) {
          part_[p].first_piece = std::min(part_[p].first_piece, i);
          part_[p].last_piece = i + 1;
        }
      for (int i = part_[p].first_piece; i < part_[p].last_piece; ++i)
        if (reached[i].length())
          part_[p].touched.include(reached[i].first), part_[p].touched.include(reached[i].last - 1);
      if (part_[p].last_piece - part_[p].first_piece > pieces * 5 / 8) return;  // two threads get half and some more
    }
    count_ = parts;
  }
  int count() const { return count_; }
  const result_part& operator[](int p) const { return part_[p]; }

 private:
  static constexpr int most = 16;
  int count_ = 0;
  result_part part_[most];
};

// Calls sum(part, memory) for each part; the elements touched have their places in `memory`. False, and nothing done,
// without parts or memory.
template <class T, class Reach, class Sum>
bool in_result_parts(int n, int pieces, const Reach& reach, const Sum& sum) {
  const result_parts parts(n, pieces, reach);
  uint64_t length = 0;
  for (int p = 0; p < parts.count(); ++p) length += parts[p].touched.length();
  const core::buffer<T> memory(length);
  if (!parts.count() || !memory) return false;
  run_pieces(parts.count(), [&](int p) {
    uint64_t at = 0;
    for (int i = 0; i < p; ++i) at += parts[i].touched.length();
    sum(parts[p], memory + at - parts[p].touched.first);
  });
  return true;
}

}  // namespace qbr::sparse
