// Short lines of real numbers: both passes in one function, in which every step is known.
#pragma once

#include "dft/engine/passes/real_pass.h"
#include "dft/engine/passes/short_rows.h"

namespace qbr::dft::engine {

// n = rows * columns. Between the passes there are rows/2 + 1 rows, of which `together` fill a vector.
struct short_real_factors {
  int rows = 0, columns = 0;
  int half() const { return rows / 2 + 1; }
};
template <class R>
constexpr int short_rows_together(int rows) {
  return rows / 2 + 1 < wide<R> ? 2 : wide<R>;
}

template <int Rows, int Columns, class R>
struct short_real_line {
  static constexpr int w = wide<R>, half = Rows / 2 + 1, together = short_rows_together<R>(Rows);
  static constexpr int lanes = Columns < full_lanes<R> ? w : full_lanes<R>;
  static constexpr int row = (Columns + w - 1) / w * w + 32 / sizeof(R) / 2;
  using element = complex<R>;

  static QBR_PASS void run(const turn<R>* turns, const R* x, int x_distance, R* y, int y_distance, int count) {
    alignas(32) char room[half * row * sizeof(element)];
    element* const work = reinterpret_cast<element*>(room);
    for (; count > 0; --count, x += x_distance, y += y_distance) {
      first_real_pass<Rows, lanes>(x, Columns * int(sizeof(R)), work, row, Columns);
      last_real_pass<Columns, together>(work, row, turns, reinterpret_cast<element*>(y), Rows, half);
    }
  }
  static QBR_PASS void back(const turn<R>* turns, const R* x, int x_distance, R* y, int y_distance, int count) {
    alignas(32) char room[half * row * sizeof(element)];
    element* const work = reinterpret_cast<element*>(room);
    for (; count > 0; --count, x += x_distance, y += y_distance) {
      first_pass_to_real<Columns, together>(reinterpret_cast<const element*>(x), Rows, turns, work, row, half);
      last_pass_to_real<Rows, lanes>(work, row, y, Columns * int(sizeof(R)), Columns);
    }
  }
};

// ---- Those that exist: length, rows, columns ----

// clang-format off
#define QBR_FOR_EACH_SHORT_REAL_LINE(M)                                                                              \
  M(18, 3, 6) M(20, 5, 4) M(21, 3, 7) M(22, 11, 2) M(24, 6, 4) M(25, 5, 5) M(26, 13, 2) M(27, 3, 9) M(28, 7, 4)      \
  M(30, 6, 5) M(32, 8, 4) M(33, 3, 11) M(35, 7, 5) M(36, 6, 6) M(39, 3, 13) M(40, 10, 4) M(42, 7, 6)                 \
  M(44, 11, 4) M(45, 3, 15) M(48, 6, 8) M(49, 7, 7) M(50, 10, 5) M(52, 13, 4) M(54, 6, 9) M(55, 11, 5)               \
  M(56, 7, 8) M(60, 15, 4) M(63, 7, 9) M(64, 16, 4) M(65, 13, 5) M(75, 15, 5) M(125, 25, 5)
// clang-format on

template <class R>
struct short_real {
  real_rows_function<R> run = nullptr;
  short_real_factors factors{};
};
template <class R>
short_real<R> short_real_of_length(int n, bool back);

// Two columns of floats fill no vector.
template <int Rows, int Columns, class R>
short_real<R> choose_short_real(bool back) {
  using steps = short_real_line<Rows, Columns, R>;
  constexpr short_real_factors factors{Rows, Columns};
  if constexpr (Columns >= wide<R>) return {back ? steps::back : steps::run, factors};
  else return {};
}

// Defines it.
#define QBR_SHORT_REAL_CASE(N, rows, columns) \
  case N:                                     \
    return choose_short_real<rows, columns, row_number>(back);
#define QBR_SHORT_REAL_LINES(R)                                      \
  template <>                                                        \
  short_real<R> short_real_of_length<R>(int n, bool back) {          \
    using row_number = R;                                            \
    switch (n) { QBR_FOR_EACH_SHORT_REAL_LINE(QBR_SHORT_REAL_CASE) } \
    return {};                                                       \
  }

}  // namespace qbr::dft::engine
