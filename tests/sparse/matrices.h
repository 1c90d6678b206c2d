// Sparse matrices for tests, with what they mean as dense ones.
#pragma once

#include <vector>

#include "frame/records/sparse.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {

using sparse::description;
using sparse::handle;

// The public routines by element type: mv<double>(..).
QBR_BY_ELEMENT(create_coo, qbr_sparse_, _create_coo_i4)
QBR_BY_ELEMENT(create_csr, qbr_sparse_, _create_csr_i4)
QBR_BY_ELEMENT(create_csc, qbr_sparse_, _create_csc_i4)
QBR_BY_ELEMENT(create_bsr, qbr_sparse_, _create_bsr_i4)
QBR_BY_ELEMENT(export_csr, qbr_sparse_, _export_csr_i4)
QBR_BY_ELEMENT(export_csc, qbr_sparse_, _export_csc_i4)
QBR_BY_ELEMENT(export_bsr, qbr_sparse_, _export_bsr_i4)
QBR_BY_ELEMENT(set_value, qbr_sparse_, _set_value_i4)
QBR_BY_ELEMENT(update_values, qbr_sparse_, _update_values_i4)
QBR_BY_ELEMENT(mv, qbr_sparse_, _mv_i4)
QBR_BY_ELEMENT(dotmv, qbr_sparse_, _dotmv_i4)
QBR_BY_ELEMENT(trsv, qbr_sparse_, _trsv_i4)
QBR_BY_ELEMENT(mm, qbr_sparse_, _mm_i4)

template <class T>
T times(T a, T b) {
  if constexpr (is_complex<T>) return rounded_product(a, b);
  else return a * b;
}

// By rows.
template <class T>
struct dense {
  int rows, columns;
  std::vector<T> value;
  // The elements are value-initialised, so a new matrix is zero: the product adds onto that, and
  // meaning() leaves it where nothing counts.
  dense(int rows, int columns) : rows(rows), columns(columns), value(rows * columns) {}
  T& operator()(int i, int j) { return value[i * columns + j]; }
  const T& operator()(int i, int j) const { return value[i * columns + j]; }
};

template <class T>
dense<T> with_operation(const dense<T>& a, int op) {
  // Any op but plain transposes, and conjugated also takes the conjugate. A 2 by 3 matrix becomes
  // 3 by 2, with a(0, 2) at t(2, 0).
  if (op == sparse::plain) return a;
  dense<T> t(a.columns, a.rows);
  for (int i = 0; i < a.rows; ++i)
    for (int j = 0; j < a.columns; ++j) t(j, i) = op == sparse::conjugated ? conj(a(i, j)) : a(i, j);
  return t;
}

template <class T>
dense<T> operator*(const dense<T>& a, const dense<T>& b) {
  // a.columns has to equal b.rows, since k runs over both.
  dense<T> c(a.rows, b.columns);
  for (int i = 0; i < a.rows; ++i)
    for (int k = 0; k < a.columns; ++k)
      for (int j = 0; j < b.columns; ++j) c(i, j) = c(i, j) + times(a(i, k), b(k, j));
  return c;
}

// Whether a description reads entry (i, j).
inline bool counts(description d, int i, int j) {
  using namespace sparse;
  // General comes first because its fill and diagonal have no say.
  if (d.type == general) return true;
  if (i == j) return d.diagonal == non_unit;
  if (d.type == diagonal || d.type == block_diagonal) return false;
  const bool triangle = d.type == triangular || d.type == block_triangular;
  // Symmetric and Hermitian kinds with a full fill read both halves. Otherwise one strict triangle
  // counts, and a fill other than lower is taken as upper.
  if (!triangle && d.fill == full) return true;
  return d.fill == lower ? j < i : j > i;
}

// The matrix that stored entries stand for.
template <class T>
dense<T> meaning(const dense<T>& a, description d) {
  using namespace sparse;
  dense<T> m(a.rows, a.columns);
  for (int i = 0; i < a.rows; ++i)
    for (int j = 0; j < a.columns; ++j) {
      // With a lower fill, (0, 2) does not count and takes its value from (2, 0). With a full fill
      // nothing is mirrored, as both halves count by themselves.
      const bool mirrored = (d.type == symmetric || d.type == hermitian) && !counts(d, i, j) && i != j;
      if (counts(d, i, j)) m(i, j) = a(i, j);
      else if (mirrored) m(i, j) = d.type == hermitian ? conj(a(j, i)) : a(j, i);
      else if (i == j && d.type != general) m(i, j) = element<T>(1);
    }
  return m;
}

// Compressed arrays of a dense matrix, the last of each right before an unreadable page. Entries that a description
// leaves out hold NaN. With gaps, lines lie apart and in reversed order.
template <class T>
struct compressed {
  int base, lines;
  // For each line, the place across it, counted from 0, and the value.
  std::vector<std::vector<std::pair<int, T>>> entries;
  guarded<int> start, index;
  guarded<int> end_array;
  guarded<T> value;
  std::vector<int> line;  // of each entry, for coordinates
  bool gaps;

  compressed(const dense<T>& a, const std::vector<char>& pattern, bool by_columns, int base, bool gaps,
             description d = {sparse::general, 0, 0})
      : compressed(list(a, pattern, by_columns, d), base, gaps) {}
  // Members are set up in the order of their declaration: lines takes the size before the move
  // empties rows, and count() needs entries to be there already. In the initialisers gaps is the
  // parameter, as the member comes last.
  compressed(std::vector<std::vector<std::pair<int, T>>> rows, int base, bool gaps)
      : base(base),
        lines(int(rows.size())),
        entries(std::move(rows)),
        start(lines + !gaps),
        index(count() + gaps * lines),
        end_array(gaps ? lines : 0),
        value(count() + gaps * lines),
        gaps(gaps) {
    int at = 0;
    for (int k = 0; k < lines; ++k) {
      const int i = gaps ? lines - 1 - k : k;
      at += gaps;
      start[i] = at + base;
      for (auto& [other, v] : entries[i]) {
        index[at] = other + base;
        value[at++] = v;
        // This gets no slot for a gap, so it matches index and value place by place only without
        // gaps.
        line.push_back(i + base);
      }
      (gaps ? end_array[i] : start[i + 1]) = at + base;
    }
  }
  // Without gaps a line ends where the next one starts, so the ends are the starts moved by one.
  int* end() { return gaps ? end_array.data() : start + 1; }

 private:
  int count() const {
    int n = 0;
    for (auto& row : entries) n += int(row.size());
    return n;
  }
  static std::vector<std::vector<std::pair<int, T>>> list(const dense<T>& a, const std::vector<char>& pattern,
                                                          bool by_columns, description d) {
    // The walk goes row by row in either case, so numbers within a line ascend, for columns too.
    std::vector<std::vector<std::pair<int, T>>> all(by_columns ? a.columns : a.rows);
    for (int i = 0; i < a.rows; ++i)
      for (int j = 0; j < a.columns; ++j)
        if (pattern[i * a.columns + j])
          all[by_columns ? j : i].push_back({by_columns ? i : j, counts(d, i, j) ? a(i, j) : unread<T>()});
    return all;
  }
};

// Whole numbers in a random pattern. Symmetric kinds get both halves, so that every way to read them agrees; the
// diagonal of Hermitian ones is real.
template <class T>
struct sample {
  dense<T> a;
  std::vector<char> pattern;

  sample(random_values& random, int rows, int columns, int percent, int type = sparse::general)
      : a(rows, columns), pattern(rows * columns) {
    using namespace sparse;
    // These kinds need rows == columns, because the lower half is read back from the upper one.
    const bool both = type == symmetric || type == hermitian;
    for (int i = 0; i < rows; ++i)
      for (int j = 0; j < columns; ++j) {
        // Row j was filled before row i, so the partner above the diagonal is already final.
        if (both && j < i) {
          pattern[i * columns + j] = pattern[j * columns + i];
          a(i, j) = type == hermitian ? conj(a(j, i)) : a(j, i);
          continue;
        }
        pattern[i * columns + j] = random.between(1, 100) <= percent;
        // Places outside the pattern stay zero, so a is at once the source of the stored entries
        // and their dense meaning.
        if (pattern[i * columns + j]) a(i, j) = random.whole_value<T>(3);
        if (type == hermitian && i == j) a(i, j) = element<T>(real_part(a(i, j)));
      }
  }
};

template <class T>
int create(handle** out, compressed<T>& c, int storage, int rows, int columns) {
  // Coordinates take the count from line, which has one element for each entry.
  if (storage == sparse::coo)
    return create_coo<T>(out, c.base, rows, columns, int(c.line.size()), c.line.data(), c.index, c.value);
  // Any storage but coo and csc is built by rows. The caller passes the size of the matrix and
  // must have compressed it along the matching direction.
  auto run = storage == sparse::csc ? create_csc<T> : create_csr<T>;
  return run(out, c.base, rows, columns, c.start, c.end(), c.index, c.value);
}

// Releases a handle at the end of the scope.
struct owned {
  handle* h = nullptr;
  ~owned() {
    if (h) qbr_sparse_destroy_i4(h);
  }
  operator handle*() const { return h; }
  handle* operator->() const { return h; }
  // Lets an owned stand where a routine wants a handle** to fill in. What it receives is destroyed
  // at the end of the scope.
  handle** operator&() { return &h; }
};

}  // namespace qbr::test
