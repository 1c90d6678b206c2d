// Lines of some dozen numbers, and a few longer ones: both passes in one function, in which every step is known.
#pragma once

#include "dft/engine/passes/layout.h"
#include "dft/engine/passes/passes.h"

namespace qbr::dft::engine {

namespace detail {

// Transforms down the columns of x, at least two, into rows of y, `step` bytes apart from the second one on.
template <int Rows, int Columns, class R>
QBR_INLINE void run_short_columns(const complex<R>* x, complex<R>* y, places rows) {
  // Next to three columns of floats a fourth one is read and written, but never used.
  constexpr int w = Columns == 2 ? 2 : wide<R>;
  constexpr bool one_more = Columns < w;
#pragma GCC unroll 1
  for (int left = Columns; left > 0; left -= w, x += w, y += w) {
    if (!one_more && left < w) x -= w - left, y -= w - left;
    QBR_STEP(rows.step);
    transform<Rows>(
        [=](int j) {
          if (!one_more || j < Rows - 1) return load<2 * w>(&x[j * Columns].re);
          const auto v = load<2 * w>(&x[j * Columns - 1].re);  // the array ends with its last row
          return window<2>(v, v);
        },
        [=](int k, auto v) { store(&at_byte(y, k ? k * rows.step : rows.zero)->re, v); });
  }
}

}  // namespace detail

// The steps are those of two passes. p.turns and p.out are those of the last one.
template <int Rows, int Columns, class R>
QBR_PASS void run_short_line(const pass& p, const complex<R>* x, complex<R>* y, int count, int next_in, int next_out) {
  constexpr int w = wide<R>, row = (Columns + w - 1) / w * w + 32 / sizeof(R) / 2;
  alignas(32) char room[Rows * row * sizeof(complex<R>)];
  complex<R>* const work = reinterpret_cast<complex<R>*>(room);
  places out = p.out;
  const places rows = counted<R>(out.base ? backward : forward, Rows, row);
  for (; count > 0; --count, x += next_in, y += next_out) {
    detail::run_short_columns<Rows, Columns>(x, at_byte(work, rows.base), rows);
    const turn<R>* t = static_cast<const turn<R>*>(p.turns);
    const complex<R>* from = work;
    complex<R>* to = at_byte(y, out.base);
#pragma GCC unroll 1
    for (int left = Rows; left > 0; left -= w, from += w * row, to += w, t += Columns) {
      if (left < w) from -= (w - left) * row, to -= w - left;
      QBR_STEP(out.step);
      transform_turned<Columns, w>(from, row, t,
                                   [=](int k, auto v) { store(&at_byte(to, k ? k * out.step : out.zero)->re, v); });
    }
  }
}

// ---- Those that exist: length, rows, columns ----

// clang-format off
#define QBR_FOR_EACH_SHORT_LINE(M)                                                                                   \
  M(21, 7, 3) M(22, 11, 2) M(25, 5, 5) M(26, 13, 2) M(27, 9, 3) M(28, 7, 4) M(30, 6, 5) M(33, 11, 3) M(35, 7, 5)     \
  M(36, 6, 6) M(39, 13, 3) M(40, 10, 4) M(42, 7, 6) M(44, 11, 4) M(45, 9, 5) M(48, 12, 4) M(49, 7, 7) M(50, 10, 5)   \
  M(52, 13, 4) M(54, 9, 6) M(55, 11, 5) M(56, 14, 4) M(60, 10, 6) M(63, 7, 9) M(64, 8, 8) M(80, 10, 8) M(96, 12, 8)  \
  M(100, 10, 10) M(112, 14, 8) M(128, 16, 8)
// clang-format on

struct line_factors {
  int rows = 0, columns = 0;
};
constexpr line_factors factors_of_short_line(int n) {
  switch (n) {
#define QBR_CASE(N, rows, columns) \
  case N:                          \
    return {rows, columns};
    QBR_FOR_EACH_SHORT_LINE(QBR_CASE)
#undef QBR_CASE
  }
  return {};
}

template <class R>
pass_function<R> short_line_of_length(int n);

// Defines it.
#define QBR_SHORT_LINE_CASE(N, rows, columns) \
  case N:                                     \
    return run_short_line<rows, columns, row_number>;
#define QBR_SHORT_LINES(R)                                      \
  template <>                                                   \
  pass_function<R> short_line_of_length<R>(int n) {             \
    using row_number = R;                                       \
    switch (n) { QBR_FOR_EACH_SHORT_LINE(QBR_SHORT_LINE_CASE) } \
    return nullptr;                                             \
  }

}  // namespace qbr::dft::engine
