// A column of a small matrix in whole vectors: steps of factorizations work on all its rows, wanted or not.
#pragma once

#include <bit>

#include "simd/complex.h"

namespace qbr::lapack {

template <class T>
constexpr int most_short_rows = is_complex<T> ? 12 : 16;

template <int Rows, class T>
struct short_column {
  static constexpr int lanes = full_lanes<T>, vectors = Rows / lanes;
  using part = vec<T, lanes>;
  using marks = vec<int32_t, 8>;  // of rows; several to an element of more than 4 bytes

  alignas(32) T rows[Rows];

  QBR_INLINE part operator[](int v) const { return load<lanes>(rows + v * lanes); }
  QBR_INLINE void set(int v, part x) { store(rows + v * lanes, x); }
  // The first n rows of a column in memory. Those behind them are +0.
  QBR_INLINE void read(int n, const T* x) {
    each([&](int v) { set(v, load_first<lanes>(x + v * lanes, n - v * lanes)); });
  }
  QBR_INLINE void write(int n, T* x) const {
    each([&](int v) { store_first(x + v * lanes, n - v * lanes, (*this)[v]); });
  }

  template <class F>
  static QBR_INLINE void each(F f) {
#pragma GCC unroll 8
    for (int v = 0; v < vectors; ++v) f(v);
  }
  // The rows in vector v
  static QBR_INLINE marks numbers(int v) {
    return lane_numbers<marks>() * lanes / 8 + v * lanes;
  }
  // x in the marked rows, +0 in the others
  static QBR_INLINE part keep(marks marked, part x) {
    return std::bit_cast<part>(marked & std::bit_cast<marks>(x));
  }
  // a in the marked rows, b in the others
  static QBR_INLINE part choose(marks marked, part a, part b) {
    return std::bit_cast<part>(marked ? std::bit_cast<marks>(a) : std::bit_cast<marks>(b));
  }
};

}  // namespace qbr::lapack
