#include "blas/level2/band_columns.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "blas/level2/stored_matrix.h"
#include "frame/export.h"
#include "simd/extended_precision.h"

namespace qbr::level2 {
namespace {

// Solves op(A) * x = b for a transposed A column by column, the shortest first. From each element goes the sum over the
// rows that were solved before.
template <view Op, class T>
void solve_transposed(const stored_triangle<T>& a, bool unit, bool by_level1, strided<T> x) {
  constexpr int lanes = full_lanes<T>;
  auto minus = [](auto a, auto xi) { return term<Op>(a, -xi); };
  int cut = std::min(a.n, a.width);  // columns that are not whole
  for (int p = 0; p < a.n; ++p) {
    int j = a.column_number(p, a.upper);
    const T* column = a.column(j);
    auto [first, last] = a.rows_of(j);
    T sum = x[j];
    if (is_double_complex<T> || by_level1) {
      sum = sum - dot_by_level1<Op>(last - first, column + first, strided<const T>(x.from(first)));
    } else {
      bool odd = (p - cut) % 2;
      place at = !x.contiguous()                     ? place::apart
                 : p < cut || (!odd && p == a.n - 1) ? place::alone
                 : odd                               ? place::second
                                                     : place::first;
      // Each column of a pair has one row apart from the sum: the first one the row that only it has, the second one
      // that which the first one solved.
      int apart = -1;
      if (at >= place::first && first < last) apart = a.upper == (at == place::first) ? first++ : --last;
      auto subtract_apart = [&] {
        if (apart >= 0) sum = add_fused_term<Op>(sum, column[apart], -x[apart]);
      };
      bool apart_first = !a.upper && at == place::first;
      if (apart_first) subtract_apart();
      int m = last - first;
      strided<const T> rows = x.from(first);
      if (a.upper || x.contiguous()) sum = dot_column(at, sum, m, column + first, rows, minus);
      else if (!is_complex<T>)
        sum = dot_column<sum_shape{lanes / 2, 16 / lanes, 8}, true>(sum, m, column + first, rows, minus);
      else if (Op == view::c)
        sum = dot_column<order_of<T>(place::apart, false), true>(sum, m, column + first, rows, minus);
      else sum = subtract_dot_by_three(sum, m, column + first, rows);
      if (!apart_first) subtract_apart();
    }
    x[j] = divide<Op>(sum, column[j], unit);
  }
}

template <class T>
void solve_many(triangle u, view op, bool unit, int n, int width, const T* a, int lda, strided<T> x) noexcept {
  const near_copy of_x(n, x);
  const auto matrix = stored_triangle<T>::band(u, n, width, a, lda);
  if (std::min(n, width) <= few_to_solve<T>(u, op, n, x.contiguous())) return solve_few(matrix, op, unit, x);
  with_exact_quotients<T>([&] {
    with_view<T>(op, [&]<view Op>() {
      // Complex ones are solved as by level 1, a call for each column, from these orders on. Transposed double complex
      // ones always are.
      if constexpr (Op == view::n) {
        const bool by_level1 = is_double_complex<T> && (matrix.upper || n >= 400);
        (by_level1 ? solve_by_columns<is_complex<T>, T> : solve_by_columns<false, T>)(matrix, unit, x);
      } else {
        solve_transposed<Op>(matrix, unit, is_complex<T> && n >= 500, x);
      }
    });
  });
}

}  // namespace

template <class T>
QBR_INLINE void tbsv(triangle u, view op, bool unit, int n, int width, const T* a, int lda, strided<T> x) {
  if (width == 0 && op == view::n) op = view::t;  // where no element waits for another one
  if (n <= 20 || (width <= few_to_solve<T>(u, op, n, x.contiguous()) && !crowded(n, x)))
    solve_few(stored_triangle<T>::band(u, n, width, a, lda), op, unit, x);
  else solve_many(u, op, unit, n, width, a, lda, x);
}

#define EXPORT(p, T)                                                                                           \
  template void tbsv(triangle, view, bool, int, int, const T*, int, strided<T>);                               \
  QBR_EXPORT void qbr_blas_avx2_##p##tbsv(const char* uplo, const char* trans, const char* diag, const int* n, \
                                          const int* k, const T* a, const int* lda, T* x, const int* incx) {   \
    tbsv(triangle_of(uplo), view_of(trans), is_unit(diag), *n, *k, a, *lda, strided(x, *n, *incx));            \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::level2
