// y := y + alpha*op(A)*x, and the same for every column of a dense matrix.
#include <algorithm>

#include "frame/core/blas.h"
#include "frame/export.h"
#include "spblas/dia/diagonals.h"
#include "spblas/names.h"

namespace qbr::spblas {

namespace {

// Calls run(value, i, o, count) for elements i .. i + count of the result, whose factors stand o further: what a used
// diagonal has in one tile. The order of the calls decides last bits.
template <class T, class Run>
QBR_INLINE void for_each_run(form f, int m, int n, diagonals<T> a, Run run) {
  // o is the column less the row in op(A), so a turned diagonal changes its sign.
  const bool turned = f.turned();
  const int row_tile = std::min(m, largest_row_tile), column_tile = std::min(n, largest_column_tile);
  auto reaches = [&](int o) { return o > -m && o < n; };
  // If no diagonal reaches into the matrix these stay, and r1 + highest is r1 - m, at most 0: no
  // column tile is visited.
  int lowest = n, highest = -m;
  for (int d = 0; d < a.count; ++d)
    if (const int o = turned ? -a.distance[d] : a.distance[d]; reaches(o))
      lowest = std::min(lowest, o), highest = std::max(highest, o);
  for (int r0 = 0, r1; r0 < m; r0 = r1) {
    // With m = 250 and a row_tile of 100 the tiles are 0 .. 100 and 100 .. 250: one can be almost
    // twice as large, but none is a small remainder.
    r1 = m - r0 < 2 * row_tile ? m : r0 + row_tile;  // the last tile takes the rest
    // Most tiles meet no diagonal: begin with the first that can.
    const int reached = std::max(0, std::min(r0 + lowest, n - 1));
    // The last column tile begins at (n / column_tile - 1) * column_tile, as it takes the rest
    // too. With n = 250, column_tile = 100 and reached = 230 the quotient 2 is cut to 1, and c0 is
    // 100.
    int c0 = std::min(reached / column_tile, n / column_tile - 1) * column_tile;
    // The last row of the tile, r1 - 1, meets the highest diagonal in column r1 - 1 + highest, so
    // tiles from r1 + highest on hold nothing.
    for (int c1; c0 < std::min(n, r1 + highest); c0 = c1) {
      c1 = n - c0 < 2 * column_tile ? n : c0 + column_tile;
      for (int d = 0; d < a.count; ++d) {
        const int o = turned ? -a.distance[d] : a.distance[d];
        // A transposed skew-symmetric matrix names the triangle of the transposed one.
        if (!reaches(o) || !f.uses(f.kind == 'a' ? o : a.distance[d])) continue;
        // Keeps the rows whose column i + o lies in this column tile. With both tiles 0 .. 100 and
        // o = 3 that is 0 .. 97; with o = -2 it is 2 .. 100.
        const int from = std::max(r0, c0 - o), to = std::min(r1, c1 - o);
        // Values are stored by the row of A, which is i + o when A is turned: for a stored
        // distance of 2, o is -2 and row 2 of the result takes the value of row 0.
        if (from < to) run(a.value + d * a.rows + (turned ? from + o : from), from, o, to - from);
      }
    }
  }
}

// y_i := y_i +- (alpha * v_i) * x_i
template <bool SplitsValue, class T>
void add_run(int n, const T* v, bool conjugated, bool minus, T alpha, const T* x, T* y) {
  auto each = [&](auto conjugated, auto minus) QBR_ALWAYS_INLINE {
    for_columns<T>(n, [&](auto lanes, int i) QBR_ALWAYS_INLINE {
      auto value = lanes.load(v + i);
      if constexpr (conjugated) value = conj(value);
      const auto t = scaled(broadcast<lanes_of<decltype(value)>>(alpha), value), xi = lanes.load(x + i);
      const auto split = SplitsValue ? t : xi, whole = SplitsValue ? xi : t;
      lanes.store(y + i, minus ? subtract_product(split, whole, lanes.load(y + i))
                               : add_product(split, whole, lanes.load(y + i)));
    });
  };
  constexpr std::true_type yes;
  constexpr std::false_type no;
  if (is_complex<T> && conjugated) minus ? each(yes, yes) : each(yes, no);
  else minus ? each(no, yes) : each(no, no);
}

template <bool Vector, class T>
void add_diagonals(form f, int m, int n, diagonals<T> a, T alpha, const T* b, int ldb, T* c, int ldc, int columns) {
  // Only matrices of complex<float> pass alpha * v as the first factor; vectors and other types
  // pass x first.
  constexpr bool splits_value = !Vector && std::is_same_v<T, complex<float>>;
  for_each_run(f, m, n, a, [&](const T* v, int i, int o, int count) {
    for (int j = 0; j < columns; ++j) {
      const T* x = b + j * ldb;
      T* y = c + j * ldc;
      auto direct = [&] { add_run<splits_value>(count, v, f.conjugated(), false, alpha, x + i + o, y + i); };
      // Element (i, i + o) also stands for (i + o, i): with i = 4 and o = 3, direct adds to y[4]
      // from x[7], and mirrored to y[7] from x[4]. So a row tile also writes outside of its own
      // rows, and tiles cannot run side by side on one y.
      auto mirrored = [&] {
        add_run<splits_value>(count, v, f.conjugated() != (f.kind == 'h'), f.kind == 'a', alpha, x + i, y + i + o);
      };
      // The main diagonal is its own mirror image and is added once, or it would count twice. For
      // kind 'h' it is taken as stored, without conjugation.
      if (!f.mirrored()) direct();
      else if (o == 0) add_run<splits_value>(count, v, f.kind != 'h' && f.conjugated(), false, alpha, x + i, y + i);
      // Matrices add the two terms of an element row by row: above the diagonal the mirrored one comes first.
      else if (!Vector && o > 0) mirrored(), direct();
      else direct(), mirrored();
    }
  });
}

// y := y + alpha*op(D)*x, where alpha joins x
template <form F, class T>
void add_main_diagonal(int m, diagonals<T> a, T alpha, const T* x, T* y) {
  // The search goes on after a hit: if distance 0 is listed twice, both diagonals are added, and
  // if it is missing, y stays as it is.
  for (int d = 0; d < a.count; ++d)
    if (a.distance[d] == 0)
      for_columns<T>(m, [&](auto lanes, int i) QBR_ALWAYS_INLINE {
        const auto v = conj_if(F.conjugated(), lanes.load(a.value + d * a.rows + i));
        const auto t = scaled(broadcast<lanes_of<decltype(v)>>(alpha), lanes.load(x + i));
        lanes.store(y + i, add_product(v, t, lanes.load(y + i)));
      });
}

}  // namespace

// Sizes below 1 must not get to add_diagonals: with n = 0 column_tile would be 0, and for_each_run
// divides by it. A unit diagonal is added first, as alpha * x.
#define VECTOR(p, T, letters, piece)                                                                                  \
  QBR_EXPORT void QBR_DIA_NAME(p, letters, piece)(const int*, const int*, const int* m, const int* n, const T* alpha, \
                                                  QBR_DIA_ARRAYS(T), const T* x, T* y) {                              \
    constexpr form f(#letters);                                                                                       \
    const diagonals<T> a{value, *lval, distance, *count};                                                             \
    if constexpr (f.kind == 'd') add_main_diagonal<f, T>(*m, a, *alpha, x, y);                                        \
    else if (*m > 0 && *n > 0) {                                                                                      \
      if (f.unit()) core::axpy(*m, *alpha, x, 1, y, 1);                                                               \
      add_diagonals<true, T>(f, *m, *n, a, *alpha, x, 0, y, 0, 1);                                                    \
    }                                                                                                                 \
  }
// Columns first .. last count from 1 and both belong: first = 3 and last = 5 move b and c on by
// two columns and handle three. For kind 'd' n is not read, and m stands for both sizes.
#define MATRIX(p, T, letters, piece)                                                                             \
  QBR_EXPORT void QBR_DIA_NAME(p, letters, piece)(const int* first, const int* last, const int* m, const int* n, \
                                                  const T* alpha, QBR_DIA_ARRAYS(T), const T* b, const int* ldb, \
                                                  const T*, T* c, const int* ldc) {                              \
    constexpr form f(#letters);                                                                                  \
    const int rows = f.kind == 'd' ? *m : *n;                                                                    \
    if (*m < 1 || rows < 1) return;                                                                              \
    b += (*first - 1) * *ldb, c += (*first - 1) * *ldc;                                                          \
    if (f.unit())                                                                                                \
      for (int j = 0; j <= *last - *first; ++j) core::axpy(*m, *alpha, b + j * *ldb, 1, c + j * *ldc, 1);        \
    add_diagonals<false, T>(f, *m, rows, {value, *lval, distance, *count}, *alpha, b, *ldb, c, *ldc,             \
                            *last - *first + 1);                                                                 \
  }
#define BOTH(FORMS, p, T, ok)                        \
  QBR_BY_COLUMNS(FORMS, VECTOR, p, T, ok, mvout_par) \
  QBR_BY_COLUMNS(FORMS, MATRIX, p, T, ok, mmout_par)
#define ALL(p, T)               \
  BOTH(QBR_WHOLE, p, T, ng)     \
  BOTH(QBR_WHOLE, p, T, tg)     \
  BOTH(QBR_TRIANGLES, p, T, nt) \
  BOTH(QBR_TRIANGLES, p, T, tt) \
  BOTH(QBR_TRIANGLES, p, T, ns) \
  BOTH(QBR_SIDES, p, T, na) BOTH(QBR_STORED, p, T, nd) QBR_BY_COLUMNS(QBR_SIDES, MATRIX, p, T, ta, mmout_par)
#define COMPLEX(p, T)           \
  BOTH(QBR_WHOLE, p, T, cg)     \
  BOTH(QBR_TRIANGLES, p, T, ct) \
  BOTH(QBR_TRIANGLES, p, T, cs) \
  BOTH(QBR_TRIANGLES, p, T, nh) BOTH(QBR_TRIANGLES, p, T, th) BOTH(QBR_SIDES, p, T, ca) BOTH(QBR_STORED, p, T, cd)
QBR_FOR_EACH_ELEMENT(ALL)
QBR_FOR_EACH_COMPLEX(COMPLEX)

}  // namespace qbr::spblas
