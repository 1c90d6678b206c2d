// Arrays of several dimensions, as lines along each of them.
#pragma once

#include "dft/drivers/lines.h"

namespace qbr::dft {

struct dimension {
  int length, from, to;  // steps in elements of the array that is read, and of the one that is written
};

struct grid {
  int rank = 0;
  dimension dims[most_dimensions + 1];  // one more: of a batch

  void add(dimension d) { dims[rank++] = d; }
  dimension remove(int k) {
    const dimension removed = dims[k];
    for (--rank; k < rank; ++k) dims[k] = dims[k + 1];
    return removed;
  }
  // The dimension with the smallest step where it is written.
  int nearest() const {
    int k = 0;
    for (int i = 1; i < rank; ++i)
      if (dims[i].to < dims[k].to) k = i;
    return k;
  }
  // Takes out the dimensions that go on where d ends, and makes it longer by them.
  dimension join(dimension d) {
    while (rank && dims[0].from == d.from * d.length && dims[0].to == d.to * d.length) d.length *= remove(0).length;
    return d;
  }
  uint64_t elements() const {
    uint64_t product = 1;
    for (int k = 0; k < rank; ++k) product *= dims[k].length;
    return product;
  }
  // Its planes are not worth a call each.
  bool is_small() const { return elements() <= 4096; }
  grid first(int n) const {
    grid g = *this;
    g.rank = std::min(rank, n);
    return g;
  }
  // The same, read where it was written.
  grid written() const {
    grid g = *this;
    for (dimension& d : g.dims) d.from = d.to;
    return g;
  }
  // Written without gaps.
  grid dense() const {
    grid g = *this;
    int step = 1;
    for (int k = 0; k < rank; ++k) {
      g.dims[k].to = step;
      step *= dims[k].length;
    }
    return g;
  }
  // The last dimension, or the one before if that is `along`, has only so many indices.
  grid limited(int count, int along) const {
    grid g = *this;
    g.dims[along == rank - 1 ? rank - 2 : rank - 1].length = count;
    return g;
  }
};

// Calls visit(offset to read at, offset to write at) for all indices of the dimensions from `lowest` on, the lowest
// fastest, until it returns a status.
template <class Visit>
int for_each_index(const grid& g, int lowest, const Visit& visit, int from, int to) {
  if (g.rank <= lowest) return visit(from, to);
  grid inner = g;
  const dimension outermost = inner.remove(g.rank - 1);
  for (int i = 0; i < outermost.length; ++i)
    if (int status = for_each_index(inner, lowest, visit, from + i * outermost.from, to + i * outermost.to))
      return status;
  return done;
}
template <class Visit>
QBR_INLINE int for_each_index(const grid& g, int lowest, const Visit& visit) {
  return g.rank <= lowest ? visit(0, 0) : for_each_index(g, lowest, visit, 0, 0);
}

// The same, with shares of the longest of these dimensions for all helpers.
template <class Visit>
int share_indices(const team* helpers, const grid& g, int lowest, const Visit& visit) {
  if (g.rank <= lowest) return visit(0, 0);
  int k = lowest;
  for (int i = lowest; i < g.rank; ++i)
    if (g.dims[i].length > g.dims[k].length) k = i;
  const dimension split = g.dims[k];
  return share(helpers, split.length, 1, [&](int first, int end) {
    grid part = g;
    part.dims[k].length = end - first;
    return for_each_index(part, lowest, visit, first * split.from, first * split.to);
  });
}

// All lines along one dimension.
template <class From, class To>
int transform_along(int k, grid g, From from, int n, To to, int m, const stage<typename From::real>& run) {
  const dimension along = g.remove(k);
  for (int i = g.rank - 1; i >= 0; --i)
    if (g.dims[i].length == 1) g.remove(i);
  const dimension beside = g.rank ? g.join(g.remove(g.nearest())) : dimension{1, 0, 0};  // lines side by side
  const auto each = g.rank ? run.alone() : run;
  return share_indices(run.with.helpers, g, 0, [&](int in, int out) {
    return transform_lines(beside.length, from.at(in).lines(along.from, beside.from), n,
                           to.at(out).lines(along.to, beside.to), m, each);
  });
}
template <class Array>
int transform_along(int k, const grid& g, Array data, const stage<typename Array::real>& run) {
  const int n = g.dims[k].length;
  return transform_along(k, g.written(), data, n, data, n, run);
}

// Complex lines along dimension k, which the record describes, and along each further one before `end`.
template <class R>
int transform_from(int k, int end, const grid& g, complex_array<R> data, dfti_node* record, direction way,
                   resources with) {
  int status = done;
  for (; record && k < end && !status; ++k, record = record->child)
    if (g.dims[k].length > 1) status = transform_along(k, g, data, complex_stage<R>(record, way, with));
  return status;
}

// Calls transform(grid, array) for results in rows of complex values, where further dimensions are quickest. Results
// that belong elsewhere get there from a copy; without memory for it they are transformed where they lie, to the same
// numbers.
template <class R, class Transform>
int transform_in_rows(const team* helpers, const grid& g, complex_array<R> out, const Transform& transform) {
  const bool in_rows = g.rank < 2 || (out.unit == 2 && g.dims[0].to == 1);
  const scratch<R> copy(in_rows ? 0 : 2 * g.elements());
  if (in_rows || !copy) return transform(g, out);
  const grid dense = g.dense();
  if (int status = transform(dense, complex_array<R>(copy))) return status;
  grid back = g;
  for (int k = 0; k < g.rank; ++k) back.dims[k].from = dense.dims[k].to;
  const dimension rows = back.remove(0), beside = back.remove(back.nearest());
  return share(helpers, beside.length, 8, [&](int first, int end) {
    return for_each_index(back, 0, [&](int from, int to) {
      out.at(to)
          .lines(rows.to, beside.to)
          .write(first, end - first, rows.length, copy + 2 * (from + first * beside.from), 2 * beside.from);
      return int(done);
    });
  });
}

}  // namespace qbr::dft
