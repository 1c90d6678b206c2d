/*
 * Solves triangular systems in place, with the triangle on the left or on the right of the
 * unknowns. For each group of rows or columns, a tile first sums the products with what is already
 * solved, and then the small triangle on the diagonal is solved. The solution goes both to C and
 * into the packed panel of the unknowns, from which later groups read it, so the groups must run
 * in the order of solving. Sums are added to the right side, not subtracted, so the packed
 * triangle has to hold its elements negated, and reciprocals on its diagonal.
 */
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "blas/gemm/blocked/kernels/panel.h"
#include "blas/gemm/blocked/kernels/substitution.h"
#include "simd/turned_copy.h"

namespace qbr::gemm {

namespace {

// y / d, where the panel holds 1 / d.
template <class V>
QBR_INLINE V times_reciprocal(scalar_of<V> reciprocal, V y) {
  // For a complex r this is r.im * (i * y) + r.re * y.
  if constexpr (is_complex<scalar_of<V>>) return multiply_add(reciprocal.im, times_i(y), reciprocal.re * y);
  else return broadcast<lanes_of<V>>(reciprocal) * y;
}

// Has to be a multiple of nr, because b + j * k is the start of a group only for such j, and of
// the vector length, because substitute works in whole vectors.
constexpr int columns_at_once = 32;

// Solves for the rows of one group in some columns of B, which have taken all that other groups have solved. The first
// row lies at step `position` of its group of the triangle, and of the panel that gets the solution too.
template <triangle U, int Rows, class T>
void solve_rows(int columns, int k, int position, const T* group, T* panel, T* x, int ldx) {
  // Rows turn into lines that lie side by side.
  constexpr int ld = columns_at_once, last = U == triangle::upper ? Rows - 1 : 0, step = U == triangle::upper ? -1 : 1;
  T lines[Rows * ld];
  // With 5 columns and vectors of 4, substitute runs through 8 lines, so the 3 without a column
  // must hold something defined.
  if (columns < ld) std::fill_n(lines, Rows * ld, T{});
  copy_turned(columns, Rows, x, ldx, lines, ld);
  // It starts at the diagonal element of the row solved first. For an upper triangle of 4 rows
  // that is row 3 at step position + 3, and from there rows, steps and lines all run backwards.
  substitute<Rows, step>(0, group + (position + last) * Rows + last, columns, lines + last * ld, step * ld,
                         [](const T* reciprocal, auto y) { return times_reciprocal(*reciprocal, y); });
  copy_turned(Rows, columns, lines, ld, x, ldx);
  // Row r of the solution becomes step position + r of the panel, in the layout that the sums of
  // later groups read.
  for_each_group<block_sizes<T>.nr>(columns, [&](auto cols, int j) {
    for (int r = 0; r < Rows; ++r)
      store_run<cols>(panel + j * k + (position + r) * cols, load_run<cols>(lines + r * ld + j));
  });
}

}  // namespace

template <class T, triangle U>
void trsm_left(int m, int n, int k, const T* a, T* b, T* c, int ldc, int solved) {
  constexpr int mr = block_sizes<T>.mr;
  constexpr bool upper = U == triangle::upper;
  auto solve_group = [=](auto rows, int i) {
    // Steps solved earlier are the last ones of an upper triangle and the first ones of a lower
    // one. With k 12, solved 4, m 8 and groups of 4, the upper triangle begins at i 4 with
    // position 4 and 4 terms, then has position 0 and 8 terms.
    const int position = upper ? k - solved - m + i : solved + i;
    const int first = upper ? position + rows : 0, terms = upper ? k - first : position;
    const T* group = a + i * k;
    for (int j = 0; j < n; j += columns_at_once) {
      const int columns = std::min(columns_at_once, n - j);
      T* x = c + i + j * ldc;
      for_each_tile_row<T, rows>(columns, [=](auto sums, int col) {
        const T *from_a = group + first * rows, *from_b = b + (j + col) * k + first * sums.cols;
        sums.for_each([=](auto& t, int next) { t.fetch(x + (col + next) * ldc, ldc); });
        sums.add(terms, from_a, from_b, sums.cols * k);
        // The right side in x must be complete before solve_rows, which knows only the triangle of
        // its own group.
        sums.for_each([=](auto& t, int next) { t.add_to(x + (col + next) * ldc, ldc); });
      });
      solve_rows<U, rows>(columns, k, position, group, b + j * k, x, ldc);
    }
  };
  // An upper row needs the rows below it, so the last group goes first.
  if (upper) for_each_group_backwards<mr>(m, solve_group);
  else for_each_group<mr>(m, solve_group);
}

template <class T, triangle U>
void trsm_right(int m, int n, int k, T* a, const T* b, T* c, int ldc, int solved) {
  constexpr int mr = block_sizes<T>.mr;
  constexpr bool upper = U == triangle::upper;
  for_each_group<mr>(m, [=](auto rows, int i) {
    T* panel = a + i * k;
    // The columns of a group, whose sums are complete.
    auto solve = [=](auto& sums, auto cols, int j) QBR_ALWAYS_INLINE {
      const int position = upper ? solved + j : k - solved - n + j;
      T* x = c + i + j * ldc;
      // The diagonal block of the group: cols steps of cols elements, so its diagonal elements are
      // cols + 1 apart.
      const T* square = b + j * k + position * cols;
      constexpr int solved_first = upper ? 0 : cols - 1, other = cols - 1 - solved_first;
      unrolled<sums.vectors>([&](auto v) QBR_ALWAYS_INLINE {
        auto right_side = [&](int col) QBR_ALWAYS_INLINE {
          return load_run<sums.rows>(x + v * sums.rows + col * ldc) + sums.product(v, col);
        };
        auto solve = [&](int col, auto y) QBR_ALWAYS_INLINE {
          y = times_reciprocal(square[col * (cols + 1)], y);
          store_run<sums.rows>(x + v * sums.rows + col * ldc, y);
          store_run<sums.rows>(panel + (position + col) * rows + v * sums.rows, y);
          return y;
        };
        auto y = solve(solved_first, right_side(solved_first));
        if constexpr (cols == 2) {
          // In a pair, the upper triangle solves column 0 first and takes square[1] here, the
          // lower one solves column 1 first and takes square[2].
          auto factor = broadcast<lanes_of<decltype(y)>>(square[solved_first * cols + other]);
          solve(other, fma(factor, y, right_side(other)));
        }
      });
    };
    if constexpr (upper) {
      for_each_tile_row<T, rows>(n, [=](auto sums, int j) {
        const T *from_a = panel, *from_b = b + j * k;
        sums.for_each([=](auto& t, int next) { t.fetch(c + i + (j + next) * ldc, ldc); });
        sums.add(solved + j, from_a, from_b, sums.cols * k);
        sums.for_each([=](auto& t, int next) {
          // The shared sum ends before column j. The tile at `next` still lacks columns j to j +
          // next - 1, which the tiles before it have just written to the panel, so the tiles have
          // to go from left to right.
          const T *just_solved = from_a, *factors = from_b + next * k;
          t.add(next, just_solved, factors);
          solve(t, lane_count<sums.cols>{}, j + next);
        });
      });
    } else {  // each sum begins with the column that was solved last
      for_each_group_backwards<block_sizes<T>.nr>(n, [=](auto cols, int j) {
        // The step after this group's own. With k and n 6, solved 0 and pairs, j 4 has no terms,
        // and j 2 has the two steps from 4 on.
        const int first = k - solved - n + j + cols;
        const T *from_a = panel + first * rows, *from_b = b + j * k + first * cols;
        tile<T, rows, cols> sums;
        sums.fetch(c + i + j * ldc, ldc);
        sums.add(k - first, from_a, from_b);
        solve(sums, cols, j);
      });
    }
  });
}

#define INSTANTIATE_TRIANGLE(T, U)                                          \
  template void trsm_left<T, U>(int, int, int, const T*, T*, T*, int, int); \
  template void trsm_right<T, U>(int, int, int, T*, const T*, T*, int, int);
#define INSTANTIATE(p, T) INSTANTIATE_TRIANGLE(T, triangle::upper) INSTANTIATE_TRIANGLE(T, triangle::lower)
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
