/*
 * Balances a matrix by similarity transformations and carries eigenvectors of the result back to
 * the original matrix. Exchanges first move rows and columns that isolate an eigenvalue to the
 * ends; powers of two then even out the row and column lengths of the block between them. `record`
 * links both halves: outside the block it holds the index exchanged with, inside it the scale
 * factor. Undoing needs the same record and the range that balancing returned.
 */
#include <algorithm>

#include "blas/level1/level1.h"
#include "frame/core.h"
#include "lapack/eigen/steps.h"
#include "lapack/norms/scaled_norm.h"

namespace qbr::lapack::eigen {
namespace {

// Element number `skipped` does not count.
bool only_zeros(int n, strided<const double> x, int skipped) {
  for (int i = 0; i < n; ++i)
    if (i != skipped && x[i] != 0) return false;
  return true;
}

// The first element with the largest magnitude. A NaN is never larger.
int largest(int n, strided<const double> x) {
  int found = 0;
  double size = 0;
  for (int i = 0; i < n; ++i)
    if (magnitude(x[i]) > size) found = i, size = magnitude(x[i]);
  return found;
}

range isolate_eigenvalues(int n, matrix a, double* record) {
  range b{0, n};
  // Swaps rows as well as columns, which keeps the eigenvalues. The parts left out hold only zeros
  // in both.
  auto exchange = [&](int i, int j) {
    record[j] = i;
    if (i == j) return;
    qbr::swap(b.last, a.column(0, i), a.column(0, j));
    qbr::swap(n - b.first, a.row(i, b.first), a.row(j, b.first));
  };
  for (int i = n - 1; i >= 0; --i)
    if (only_zeros(b.last, a.row(i, 0), i)) {
      exchange(i, b.last - 1);
      if (b.last == 1) return b;
      // Starts again from the new last row, since a smaller block can make rows qualify that did
      // not before.
      i = --b.last;
    }
  for (int i = 0; i < b.last; ++i)
    if (only_zeros(b.count(), a.column(b.first, i), i - b.first)) {
      exchange(i, b.first);
      i = b.first++;
    }
  return b;
}

// A row and the column that crosses it.
struct cross {
  double column, row;            // lengths inside of the block
  double column_most, row_most;  // largest elements, also outside
};

// The factor for the column, and divisor for the row, that brings their lengths together; 1 if there is little to gain.
double balancing_factor(cross c) {
  constexpr double smallest = 0x1p-970, largest = 0x1p969;
  const double before = c.column + c.row;
  double factor = 1;
  auto step = [&](double up, double down) {
    factor *= up;
    c = {c.column * up, c.row * down, c.column_most * up, c.row_most * down};
  };
  // Column 1 and row 16 become 2 and 8, then 4 and 4, so the factor is 4. The limits keep the
  // factor and the largest elements away from overflow and underflow.
  while (c.column < c.row / 2 && std::max({factor, c.column, c.column_most}) < largest &&
         std::min(c.row / 2, c.row_most) > smallest)
    step(2, 0.5);
  while (c.column / 2 >= c.row && std::max(c.row, c.row_most) < largest &&
         std::min({factor, c.column / 2, c.column_most}) > smallest)
    step(0.5, 2);
  return c.column + c.row >= 0.95 * before ? 1 : factor;
}

bool leaves_range(double scale, double factor) {
  // Divides the limit by the factor, as the product itself could overflow.
  return factor < 1 ? scale < 1 && scale * factor <= 0x1p-970 : scale > 1 && scale >= 0x1p970 / factor;
}

}  // namespace

range balance(int n, matrix a, double* record) {
  const range b = isolate_eigenvalues(n, a, record);
  if (b.last == 1) return b;
  std::fill(record + b.first, record + b.last, 1.0);
  const int size = b.count();
  for (bool changed = true; changed;) {
    changed = false;
    for (int i = b.first; i < b.last; ++i) {
      const strided<double> column = a.column(0, i), row = a.row(i, b.first);
      cross c{scaled_norm<true, double>(size, column.from(b.first)), scaled_norm<true, double>(size, row), 0, 0};
      if (c.column == 0 || c.row == 0) continue;
      // True only for a NaN.
      if (c.column + c.row != c.column + c.row) {
        const int position = 3;
        core::xerbla("DGEBAL", &position, 6);
        return b;
      }
      // Looks beyond the block, because the scaling below covers these longer parts too.
      c.column_most = magnitude(column[largest(b.last, column)]);
      c.row_most = magnitude(row[largest(n - b.first, row)]);
      const double factor = balancing_factor(c);
      if (factor == 1 || leaves_range(record[i], factor)) continue;
      record[i] *= factor;
      // The diagonal element lies in both row and column, so it ends up unchanged.
      scal<double>(n - b.first, 1 / factor, row);
      scal<double>(b.last, factor, column);
      changed = true;
    }
  }
  return b;
}

void undo_balance(side s, int n, range b, const double* record, matrix v) {
  // A block of one is skipped: if it is row 0, record[0] can hold an index, not a factor.
  if (b.count() > 1)
    for (int i = b.first; i < b.last; ++i) scal<double>(n, s == side::right ? record[i] : 1 / record[i], v.row(i, 0));
  auto exchange = [&](int i) { qbr::swap(n, v.row(i, 0), v.row(int(record[i]), 0)); };
  // Exchanges are undone in reverse: the front ones were made last, from 0 upwards, and the rear
  // ones from n - 1 downwards.
  for (int i = b.first - 1; i >= 0; --i) exchange(i);
  for (int i = b.last; i < n; ++i) exchange(i);
}

}  // namespace qbr::lapack::eigen
