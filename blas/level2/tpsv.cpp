/*
 * Solves a packed triangular system in place: x holds the right-hand side and then the solution.
 * Systems with n up to 16 go to solve_few. Larger ones are mostly solved four elements at a time,
 * by the square at the diagonal together with the rows outside it, whose products are subtracted
 * before the square in transposed systems and after it in the others. Strided double complex
 * systems take paths of their own in extended precision. The order of the terms, and which factor
 * of a complex product is split, affect the rounding.
 */
#include "blas/column_updates.h"
#include "blas/level2/band_columns.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "blas/level2/stored_matrix.h"
#include "frame/export.h"
#include "simd/extended_precision.h"
#include "simd/sums.h"

namespace qbr::level2 {
namespace {

// How the last of some elements of a square takes those solved before it, counted from the first one.
template <class T>
constexpr term_order order_of(int number, bool upper, bool transposed, bool contiguous, bool unit) {
  // Numbers follow the order of solving, not the rows. In an upper triangle that is not
  // transposed, number 2 is row 1, and its terms 0 and 1 belong to columns 3 and 2. An entry has
  // to name s and every smaller number once, or the element would be solved from an incomplete
  // right-hand side.
  if (number < 2) return number ? "s&0" : "s";
  if (transposed || (upper && contiguous)) return number == 2 ? "s&0&1" : "s&0&1&2";
  if (upper) return number == 2 ? "s&1&0" : "s&1&2&0";
  if (is_double_complex<T> && unit) return number == 2 ? "s&0&1" : "s&0&2&1";
  return number == 2 ? "s&1&0" : "s&2&1&0";
}
// Whether the product of such an element, number `term`, splits that of the matrix.
template <class T>
constexpr bool splits_matrix(view op, bool unit, int row, int term) {
  // What is left is single complex elements that are not conjugated. With view::n, elements 1 and
  // 2 split the matrix and 3 does not. Transposed, 3 does for its three terms, 2 does except for
  // term 1 in a unit triangle, and 1 does not. For real elements minus ignores the answer.
  if (is_double_complex<T> || op == view::c) return true;
  return op == view::n ? row < 3 : row == 3 || (row == 2 && !(term == 1 && unit));
}

// -a * x, or with conj(a), for a sum. Real factors are left for it to fuse.
template <view Op, class V>
QBR_INLINE auto minus(V a, V x, bool split_matrix) {
  if constexpr (!is_complex<scalar_of<V>>) return term<Op>(a, -x);
  else return !split_matrix ? term<Op>(a, -x) : Op == view::c ? conj_product(a, -x) : product(a, -x);
}

// Single rows split the elements of the matrix.
template <class T, int Growth>
struct solved_columns : columns<4, T, Growth> {
  // The factors are solved elements with their sign already changed, so adding the products
  // subtracts them. This hides the method of the same name in columns.
  QBR_INLINE T add_all_singly(int i, T y) const {
    if constexpr (is_complex<T>) {
#pragma GCC unroll 4
      for (int k = 0; k < 4; ++k) y = y + product((*this)[k][i], this->factor[k]);
      return y;
    } else {
      return columns<4, T, Growth>::add_all_singly(i, y);
    }
  }
};

// Solves for the four elements at a square of op(A). No others are left in their sums.
template <bool Upper, view Op, bool Contiguous, class T, int Growth>
QBR_INLINE void solve_square(T (&x)[4], const columns<4, T, Growth>& square, bool unit) {
  constexpr bool transposed = Op != view::n;
  // Number 0 is the element that depends on no other one: row 0 if the triangle is upper and
  // transposed or lower and not transposed, else row 3. The rows must run in this order, because a
  // later one takes x[other] as solved and divided.
  constexpr auto place = [](int number) { return Upper == transposed ? number : 3 - number; };
  unrolled<4>([&](auto number) {
    constexpr int row = place(number);
    auto sum = [&]<term_order Order>() {
      return sum_terms<Order>(x[row], [&](auto k) {
        constexpr int other = place(k);
        return minus<Op>(transposed ? square[row][other] : square[other][row], x[other],
                         splits_matrix<T>(Op, unit, number, k));
      });
    };
    constexpr term_order order = order_of<T>(number, Upper, transposed, Contiguous, false);
    constexpr term_order order_in_unit = order_of<T>(number, Upper, transposed, Contiguous, true);
    if constexpr (order == order_in_unit) x[row] = sum.template operator()<order>();
    else x[row] = unit ? sum.template operator()<order_in_unit>() : sum.template operator()<order>();
    x[row] = divide<Op>(x[row], square[row][row], unit);
  });
}

// Solves op(A) * x = b, four elements at a time. Those that are left over belong to the shortest columns.
template <bool Upper, view Op, bool Contiguous, class T>
void solve(const stored_triangle<T>& a, bool unit, strided<T> x) {
  constexpr bool transposed = Op != view::n, from_first = Upper == transposed;
  constexpr int growth = Upper ? 1 : -1, lanes = full_lanes<T>;
  if (x.contiguous() != Contiguous) __builtin_unreachable();

  auto solve_four = [&](int j) {
    int first = Upper ? 0 : j + 4, m = Upper ? j : a.n - first;  // the rows outside the square
    T solved[4];
#pragma GCC unroll 4
    for (int k = 0; k < 4; ++k) solved[k] = x[j + k];
    solved_columns<T, growth> block{{a.column(j) + first, a.step_from(j), {}}};
    // In a transposed system the rows outside the square are solved already, so their products
    // leave the right-hand sides before the square is solved. Otherwise those rows still wait for
    // these four elements and take them last.
    if constexpr (transposed)
      dot_columns<!Upper>(
          solved, m, m - m % lanes, block, strided<const T>(x.from(first)), [=](auto sum, auto a, auto xi) {
            constexpr bool in_vectors = lanes_of<decltype(sum)> == full_lanes<T>, upwards = Upper && Contiguous;
            constexpr bool fused = in_vectors || is_double<T> || !upwards;
            bool split_matrix =
                in_vectors ? Op == view::t || !upwards : Op == view::t && Upper && !(is_double_complex<T> && unit);
            return detail::add_terms<fused>(sum, minus<Op>(a, xi, split_matrix));
          });
    solve_square<Upper, Op, Contiguous>(solved, columns<4, T, growth>{a.column(j) + j, block.lda, {}}, unit);
#pragma GCC unroll 4
    // The factors have to be in place before add_columns runs, as the block starts with empty
    // ones.
    for (int k = 0; k < 4; ++k) {
      x[j + k] = solved[k];
      block.factor[k] = -solved[k];
    }
    if (!transposed) add_columns(m, !Contiguous ? 0 : is_complex<T> ? m - m % lanes : m & ~3, block, x.from(first));
  };
  auto solve_one = [&](int j) {
    auto [first, last] = a.rows_of(j);
    const T* column = a.column(j);
    if constexpr (transposed) {
      bool upwards = Upper || (is_double_complex<T> && unit);
      T sum = x[j];
      for (int i = 0; i < last - first; ++i) {
        int row = upwards ? first + i : last - 1 - i;
        sum = sum - times<Op>(column[row], x[row]);
      }
      x[j] = divide<Op>(sum, column[j], unit);
    } else {
      x[j] = divide<Op>(x[j], column[j], unit);
      for (int i = first; i < last; ++i) x[i] = subtract_product(column[i], x[j], x[i]);
    }
  };

  // With n = 18 and an upper triangle, a transposed system solves elements 0 and 1 singly and then
  // the fours at 2, 6, 10 and 14. Without transposing the fours come first, at 14, 10, 6 and 2,
  // and then elements 1 and 0.
  int rest = a.n % 4;
  auto place = [&](int number, int count) { return from_first ? number : a.n - count - number; };
  if (transposed)
    for (int i = 0; i < rest; ++i) solve_one(place(i, 1));
  for (int i = transposed ? rest : 0; i <= a.n - 4; i += 4) solve_four(place(i, 4));
  if (!transposed)
    for (int i = a.n - rest; i < a.n; ++i) solve_one(place(i, 1));
}

// From each element goes the sum over those solved before, the first one in front. Two sums take its terms two by two.
template <view Op>
void solve_strided(const stored_triangle<complex<double>>& a, bool unit, strided<complex<double>> x) {
  using T = complex<double>;
  for (int p = 0; p < a.n; ++p) {
    int j = a.column_number(p, a.upper);
    const T* column = a.column(j);
    int first = a.upper ? 0 : a.n - 1, step = a.upper ? 1 : -1;
    strided<const T> rows(column + first, step), solved(&x[first], x.step * step);
    T sum = staged_sum<sum_shape{2, 1, 8}>(x[j], p, [=](auto lanes, int i) {
      if constexpr (lanes == 1) {
        bool last_alone = p % 2 && i == p - 1;
        return minus<Op>(rows[i], solved[i], Op == view::t && !last_alone);
      } else {
        // With two lanes, i = 0 takes elements 0 and 2, i = 2 takes 1 and 3, i = 4 takes 4 and 6,
        // and i = 6 takes 5 and 7. One sum thus gets 0, 1, 4, 5 and the other 2, 3, 6, 7. Whole
        // groups of four are needed, or elements would be missed.
        int from = i / 4 * 4 + i / 2 % 2;
        auto every_other = [=](strided<const T> v) { return load<lanes>(strided<const T>(&v[from], 2 * v.step), 0); };
        return minus<Op>(every_other(rows), every_other(solved), true);
      }
    });
    x[j] = divide<Op>(sum, column[j], unit);
  }
}

template <class T>
void solve_many(triangle u, view op, bool unit, int n, const T* a, strided<T> x) noexcept {
  // The choices by x.contiguous() have to come after this line, and of_x must live until the
  // system is solved.
  const near_copy of_x(n, x);
  const auto matrix = stored_triangle<T>::packed(u, n, a);
  if constexpr (is_double_complex<T>)
    if (!x.contiguous()) {
      auto solve = op == view::n   ? solve_by_columns<false, T>
                   : op == view::t ? solve_strided<view::t>
                                   : solve_strided<view::c>;
      return in_extended_precision([&] { solve(matrix, unit, x); });
    }
  // Strided double complex systems have returned above, so for that type both choices name the
  // contiguous solver and no strided one is instantiated.
  with_triangle<T>(matrix.upper, op, [&]<bool Upper, view Op>() {
    // Double complex elements that come here lie side by side.
    auto run = x.contiguous() ? solve<Upper, Op, true, T> : solve<Upper, Op, is_double_complex<T>, T>;
    with_exact_quotients<T>([&] { run(matrix, unit, x); });
  });
}

}  // namespace

template <class T>
QBR_INLINE void tpsv(triangle u, view op, bool unit, int n, const T* a, strided<T> x) {
  if (n > 16) return solve_many(u, op, unit, n, a, x);
  solve_few(stored_triangle<T>::packed(u, n, a), op, unit, x);
}

#define EXPORT(p, T)                                                                                           \
  template void tpsv(triangle, view, bool, int, const T*, strided<T>);                                         \
  QBR_EXPORT void qbr_blas_avx2_##p##tpsv(const char* uplo, const char* trans, const char* diag, const int* n, \
                                          const T* a, T* x, const int* incx) {                                 \
    tpsv(triangle_of(uplo), view_of(trans), is_unit(diag), *n, a, strided(x, *n, *incx));                      \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::level2
