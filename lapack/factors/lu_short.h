// LU factors of matrices with up to 16 rows, a column of which fills only some vectors.
//
// The steps work on a copy in which every row stays in its place, and only the numbers of rows are exchanged. A row
// whose pivot is found goes on through all steps with multipliers of zero; by then its elements of U are stored.
#pragma once

#include <algorithm>
#include <numeric>

#include "blas/column_updates.h"

namespace qbr::lapack {

template <class T>
constexpr int most_short_rows = is_complex<T> ? 12 : 16;

template <int Rows, bool Pivoted, class T>
class short_columns {
 public:
  QBR_INLINE short_columns(int m, int n, const T* a, int lda) : m_(m), n_(n) {
    for (int j = 0; j < n; ++j)
      each_vector([&](int v) { store(&at_[j][v * lanes], load_first<lanes>(a + j * lda + v * lanes, m - v * lanes)); });
    each_vector([&](int v) { left_[v] = numbers(v) < m; });
    if (Pivoted) std::iota(row_, row_ + Rows, 0), std::iota(place_, place_ + Rows, 0);
  }
  QBR_INLINE T& operator()(int i, int j) { return at_[j][i]; }
  QBR_INLINE int row(int place) const { return Pivoted ? row_[place] : place; }

  // Where the row stands that has the first largest element of column k from place k on. A NaN is never larger, and
  // none is larger than a NaN in place k.
  QBR_INLINE int pivot_row(int k) const {
    auto larger = [](sizes a, sizes b) { return a > b ? a : b; };
    sizes size[vectors], best{};
    each_vector([&](int v) {
      size[v] = (sizes)((marks)size_of(load<lanes>(&at_[k][v * lanes])) & left_[v]);
      best = larger(size[v], best);
    });
#pragma GCC unroll 4
    for (int step = parts * lanes / 2; step >= parts; step /= 2)
      best = larger(best, __builtin_shuffle(best, lane_numbers<mask_of<sizes>>() ^ step));
    uint32_t found = 0;
    each_vector([&](int v) {
      const marks equal = (marks)(size[v] == best) & left_[v];
      found |= lane_bits((mask_of<sizes>)equal) << v * parts * lanes;
    });
    if (parts == 2) found &= 0x55555555;

    const auto diagonal = size_of(at_[k][row_[k]]);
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
    a[k + k * lda] = at_[k][pivot];
    column multipliers[vectors];
    each_vector([&](int v) {
      left_[v] &= numbers(v) != pivot;
      multipliers[v] = std::bit_cast<column>(std::bit_cast<marks>(divide(load<lanes>(&at_[k][v * lanes]))) & left_[v]);
      store(&at_[k][v * lanes], multipliers[v]);
    });
    for (int j = k + 1; j < n_; ++j) {
      T* x = at_[j];
      const T factor = x[pivot];
      a[k + j * lda] = factor;
      each_vector([&](int v) {
        store(x + v * lanes, subtract_product(multipliers[v], broadcast<lanes>(factor), load<lanes>(x + v * lanes)));
      });
    }
  }

  // The columns of L, whose rows may have changed places until now
  QBR_INLINE void store_multipliers(T* a, int lda) {
    for (int k = 0; k < std::min(m_, n_); ++k)
      if (Pivoted)
        for (int i = k + 1; i < m_; ++i) a[i + k * lda] = at_[k][row_[i]];
      else
        for (int i = k + 1; i < m_; i += lanes) store_first(a + i + k * lda, m_ - i, load<lanes>(&at_[k][i]));
  }

 private:
  static constexpr int lanes = full_lanes<T>, vectors = Rows / lanes, parts = is_complex<T> ? 2 : 1;
  using column = vec<T, lanes>;
  using sizes = vec<real_of<T>, parts * lanes>;
  using marks = vec<int32_t, 8>;  // several to an element of more than 4 bytes

  template <class F>
  static QBR_INLINE void each_vector(F f) {
#pragma GCC unroll 8
    for (int v = 0; v < vectors; ++v) f(v);
  }
  // The rows to which the lanes of vector v belong
  static QBR_INLINE marks numbers(int v) {
    return lane_numbers<marks>() * lanes / 8 + v * lanes;
  }

  const int m_, n_;
  alignas(32) T at_[most_short_rows<T> + 1][Rows];  // the last one may be read, but does not count
  marks left_[vectors];                             // rows without a pivot
  int row_[Rows], place_[Rows];  // the row that exchanges have brought to a place, and the place of a row
};

}  // namespace qbr::lapack
