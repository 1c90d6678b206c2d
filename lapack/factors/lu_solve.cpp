// Solves with a factor A = P * L * U.
#include <algorithm>
#include <numeric>

#include "blas/gemm/direct/elimination.h"
#include "blas/gemm/direct/whole_operation.h"
#include "blas/triangular_solve_left.h"
#include "frame/core.h"
#include "frame/export.h"
#include "lapack/arithmetic.h"
#include "lapack/factors/lu_solve_small.h"
#include "lapack/routine_name.h"
#include "simd/extended_precision.h"

namespace qbr::lapack {
namespace {

// Up to order 7 some products split the other factor, and conjugate transposed rows in single precision add up their
// first four terms in pairs.
template <class T, bool Small>
struct complex_solve_steps : column_steps<T> {
  static constexpr bool single = std::is_same_v<T, complex<float>>;
  // Small complex solves in double precision take one solved column at a time, the others
  // solved_at_once together.
  static constexpr int width = Small && !single ? 1 : solved_at_once;

  // With width 1 there is a single term, so the loop needs only the first element of x and the
  // first column of a.
  static void subtract_columns(int rows, int terms, const T* a, int lda, strided<const T> x, T* y) {
    if constexpr (width > 1) column_steps<T>::subtract_columns(rows, terms, a, lda, x, y);
    else
      for (int i = 0; i < rows; ++i) y[i] = y[i] - product(*x.first, a[i]);
  }
  // Takes n products of a row of the transposed or conjugate transposed factor from start. The
  // grouping of the terms is part of the rounded result.
  static T subtract_products(view v, T start, int n, const T* a, const T* x) {
    constexpr int lanes = full_lanes<T>;
    auto element = [=](int i) { return v == view::c ? conj(a[i]) : a[i]; };
    if constexpr (Small && single) {
      auto term = [=](int i) { return product(element(i), x[i]); };
      int i = 0;
      if (v == view::c && n == 4) return start - ((term(0) + term(2)) + (term(1) + term(3)));
      // For n = 6 this is ((start - t0) - t2) - (t1 + t3), and the loop then takes t4 and t5 one
      // by one.
      if (v == view::c && n > 4) start = ((start - term(0)) - term(2)) - (term(1) + term(3)), i = 4;
      for (; i < n; ++i) start = start - term(i);
      return start;
    } else if (v == view::t) {
      return lane_sum<lanes, 8>(start, n, [=](auto l, int i) { return -product(load<l>(x + i), load<l>(a + i)); });
    } else {
      return staged_sum<sum_shape{lanes, single ? 2 : 4, 8}>(
          start, n, [=](auto l, int i) { return -product(load<l>(x + i), conj(load<l>(a + i))); });
    }
  }
};

// Orders 1 to 7 of real matrices. rows[i] is the place from which row i comes.
template <int order, bool Transposed, class R>
void solve_fixed(int nrhs, const R* a, int lda, const int* ipiv, R* b, int ldb) {
  int rows[order];
  std::iota(rows, rows + order, 0);
  // The exchanges are played through on row numbers, in ascending order. With order 3 and ipiv =
  // {3, 3, 3}, rows goes from 0 1 2 to 2 1 0 and then to 2 0 1, so x takes b[2], b[0], b[1].
  for (int i = 0; i < order; ++i) std::swap(rows[i], rows[ipiv[i] - 1]);
  square<order, R> factor(a, lda);
  for (; nrhs > 0; --nrhs, b += ldb) {
    R x[order];
    for (int i = 0; i < order; ++i) x[i] = b[Transposed ? i : rows[i]];
    solve_column<order, Transposed>(factor, x);
    // The transposed product ends with the exchanges, so here the solution is scattered with the
    // same numbers that otherwise gather the right side. As x is a copy, no element of b is
    // overwritten before it is read.
    for (int i = 0; i < order; ++i) b[Transposed ? rows[i] : i] = x[i];
  }
}

// Solves in place in b, with one triangle after the other. Steps sets how many solved columns are
// taken together and how their products are added up.
template <class Steps, view V, class T>
void solve_any(int n, int nrhs, const T* a, int lda, const int* ipiv, T* b, int ldb) {
  // Only L has a diagonal of ones that is not stored, hence the comparison with triangle::lower
  // wherever a solver asks about it.
  auto solve_triangle = [=](triangle u) {
    // Many columns take the same steps side by side.
    if constexpr (!is_complex<T>) {
      if (nrhs >= 4) return gemm::trsm_direct<T>(side::left, u, V, u == triangle::lower, n, nrhs, 1, a, lda, b, ldb);
    } else if constexpr (V == view::n && Steps::width > 1) {
      if (nrhs >= 4 && n > 16) return gemm::solve_in_order(u, u == triangle::lower, n, nrhs, a, lda, b, ldb);
    }
    triangular_solve_left<Steps>(u, V, u == triangle::lower, n, nrhs, a, lda, b, ldb);
  };
  auto exchange_rows = [=](int i) {
    if (ipiv[i] - 1 != i)
      for (int j = 0; j < nrhs; ++j) std::swap(b[i + j * ldb], b[ipiv[i] - 1 + j * ldb]);
  };
  if constexpr (V == view::n) {
    // Each ipiv[i] counts rows as the earlier exchanges left them, so the order must ascend.
    for (int i = 0; i < n; ++i) exchange_rows(i);
    solve_triangle(triangle::lower);
    solve_triangle(triangle::upper);
  } else {
    // The transposed A is the transposed U times the transposed L times the transposed P: the
    // triangles change their order, and the exchanges are undone last, from the last one back to
    // the first.
    solve_triangle(triangle::upper);
    solve_triangle(triangle::lower);
    for (int i = n - 1; i >= 0; --i) exchange_rows(i);
  }
}

template <view V, class T>
void solve(int n, int nrhs, const T* a, int lda, const int* ipiv, T* b, int ldb) {
  constexpr int small = 7;
  if constexpr (is_complex<T>) {
    (n <= small ? solve_any<complex_solve_steps<T, true>, V, T>
                : solve_any<complex_solve_steps<T, false>, V, T>)(n, nrhs, a, lda, ipiv, b, ldb);
  } else {
    // For real elements the conjugate transposed view is the transposed one, so a single flag
    // covers both.
    auto fixed = [=](auto order) { solve_fixed<order, V != view::n>(nrhs, a, lda, ipiv, b, ldb); };
    if (!unrolled_order<small>(n, fixed)) solve_any<real_solve_steps<T>, V>(n, nrhs, a, lda, ipiv, b, ldb);
  }
}

// Returns 0, or the negative position of the first bad argument.
template <class T>
int solve(const char* trans, int n, int nrhs, const T* a, int lda, const int* ipiv, T* b, int ldb) {
  // The checks follow the order of the arguments, and the first that fails decides: with n = -1
  // and lda = 0 the result is -2.
  if (!is_letter(trans, 'N') && !is_letter(trans, 'T') && !is_letter(trans, 'C')) return -1;
  if (n < 0) return -2;
  if (nrhs < 0) return -3;
  if (lda < std::max(1, n)) return -5;
  if (ldb < std::max(1, n)) return -8;
  // This comes after the checks, so bad arguments are told even when there is nothing to solve.
  // Behind it n is at least 1.
  if (n == 0 || nrhs == 0) return 0;
  with_exact_quotients<T>(
      [=] { with_view<T>(view_of(trans), [=]<view V>() { solve<V>(n, nrhs, a, lda, ipiv, b, ldb); }); });
  return 0;
}

template <class T>
void report(int position) {
  // The 6 is the length of the name, one letter for the element type and the five of GETRS.
  constexpr routine_name name = name_of<T>("GETRS");
  core::xerbla(name.text, &position, 6);
}

}  // namespace
}  // namespace qbr::lapack

// info is stored before the report, which takes the position without its minus sign.
#define EXPORT(p, T)                                                                                                \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##getrs_small(const char* trans, const int* n, const int* nrhs, const T* a, \
                                                      const int* lda, const int* ipiv, T* b, const int* ldb,        \
                                                      int* info) {                                                  \
    *info = qbr::lapack::solve(trans, *n, *nrhs, a, *lda, ipiv, b, *ldb);                                           \
    if (*info != 0) qbr::lapack::report<T>(-*info);                                                                 \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
