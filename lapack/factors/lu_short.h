// LU factors of matrices with up to 16 rows, a column of which fills only some vectors.
//
// The steps work on a copy in which every row stays in its place, and only the numbers of rows are exchanged. A row
// whose pivot is found goes on through all steps with multipliers of zero; by then its elements of U are stored.
#pragma once

#include <algorithm>
#include <numeric>

#include "blas/column_updates.h"
#include "lapack/factors/short_column.h"

namespace qbr::lapack {

template <int Rows, bool Pivoted, class T>
class short_columns {
 public:
  QBR_INLINE short_columns(int m, int n, const T* a, int lda) : m_(m), n_(n) {
    for (int j = 0; j < n; ++j) at_[j].read(m, a + j * lda);
    column::each([&](int v) { left_[v] = column::numbers(v) < m; });
    if (Pivoted) std::iota(row_, row_ + Rows, 0), std::iota(place_, place_ + Rows, 0);
  }
  QBR_INLINE T& operator()(int i, int j) { return at_[j].rows[i]; }
  QBR_INLINE int row(int place) const { return Pivoted ? row_[place] : place; }

  // Where the row stands that has the first largest element of column k from place k on. A NaN is never larger, and
  // none is larger than a NaN in place k.
  QBR_INLINE int pivot_row(int k) const {
    auto larger = [](sizes a, sizes b) { return a > b ? a : b; };
    sizes size[vectors], best{};
    column::each([&](int v) {
      size[v] = (sizes)((marks)size_of(at_[k][v]) & left_[v]);
      best = larger(size[v], best);
    });
#pragma GCC unroll 4
    for (int step = parts * lanes / 2; step >= parts; step /= 2)
      best = larger(best, __builtin_shuffle(best, lane_numbers<mask_of<sizes>>() ^ step));
    uint32_t found = 0;
    column::each([&](int v) {
      const marks equal = (marks)(size[v] == best) & left_[v];
      found |= lane_bits((mask_of<sizes>)equal) << v * parts * lanes;
    });
    if (parts == 2) found &= 0x55555555;

    const auto diagonal = size_of(at_[k].rows[row_[k]]);
    if (diagonal != diagonal) return row_[k];
    int row = __builtin_ctz(found) / parts;
    while (found &= found - 1)
      if (const int other = __builtin_ctz(found) / parts; place_[other] < place_[row]) row = other;
    return row;
  }
  // Exchanges it with the row in place k and returns its place.
  QBR_INLINE int move_to(int k, int row) {
    const int place = place_[row], other = row_[k];
    row_[k] = row, place_[row] = k;
    row_[place] = other, place_[other] = place;
    return place;
  }

  // Row k of U goes to `a`, and the rows behind it take its products with the multipliers divide(column k).
  template <class Divide>
  QBR_INLINE void eliminate(int k, int pivot, T* a, int lda, Divide divide) {
    a[k + k * lda] = at_[k].rows[pivot];
    typename column::part multipliers[vectors];
    column::each([&](int v) {
      left_[v] &= column::numbers(v) != pivot;
      multipliers[v] = divide(column::keep(left_[v], at_[k][v]));
      at_[k].set(v, multipliers[v]);
    });
    for (int j = k + 1; j < n_; ++j) {
      column& x = at_[j];
      const T factor = x.rows[pivot];
      a[k + j * lda] = factor;
      column::each([&](int v) { x.set(v, subtract_product(multipliers[v], broadcast<lanes>(factor), x[v])); });
    }
  }

  // The columns of L, whose rows may have changed places until now
  QBR_INLINE void store_multipliers(T* a, int lda) {
    for (int k = 0; k < std::min(m_, n_); ++k)
      if (Pivoted)
        for (int i = k + 1; i < m_; ++i) a[i + k * lda] = at_[k].rows[row_[i]];
      else
        for (int i = k + 1; i < m_; i += lanes) store_first(a + i + k * lda, m_ - i, load<lanes>(at_[k].rows + i));
  }

 private:
  using column = short_column<Rows, T>;
  using marks = typename column::marks;
  static constexpr int lanes = column::lanes, vectors = column::vectors, parts = is_complex<T> ? 2 : 1;
  using sizes = vec<real_of<T>, parts * lanes>;

  const int m_, n_;
  column at_[most_short_rows<T> + 1];  // of the last one something may be read, but does not count
  marks left_[vectors];                // rows without a pivot
  int row_[Rows], place_[Rows];        // the row that exchanges have brought to a place, and the place of a row
};

}  // namespace qbr::lapack
